/*
 * Splits the album into a model with the lists and the selection, a view with the named QML parts,
 * and a controller that joins them. The model knows nothing of the view and speaks through its
 * streams: one for a new selection, one for a new pose or face of the same person, and others for
 * the tab and the guest. The controller is also the grid's delegate and reads the filtered list
 * directly. A separate dialog shows the current picture on the full screen.
 */
#pragma once
#include "engine/bundles.h"
#include "pan_zoom.h"
#include "player/stories/scenario_status.h"
#include "ui/controls/list.h"
#include "ui/restaurant/figure.h"
#include "ui/shell/controllers.h"
#include "ui/shell/dialogs.h"
#include "ui/staff/lively.h"
#include "ui/staff/result_card.h"

class CollectionRoomModel : public BaseModel {
public:
    struct StaffAssetData { // one of the staff, with their poses and faces
        // Points to a row of the master table and is not owned here.
        const StaffsMaster* Master;
        std::string Name;
        // Pairs of a standing and its faces. Empty when the table has no pictures for this person,
        // in which case "normal" stands in for both names.
        std::vector<std::pair<std::string, std::vector<std::string>>> _pictures;
        // Positions in _pictures and in the faces of that standing. _faceIndex has a meaning for
        // the current standing alone, so the two must change together.
        size_t _standingIndex = 0, _faceIndex = 0;
        bool HasJoinScenario = false;
        std::string CurrentStanding() const { return _pictures.empty() ? "normal" : _pictures[_standingIndex].first; }
        std::string CurrentFace() const;
        bool HasMultipleStandings() const { return _pictures.size() > 1; }
        // Counts the faces of the current standing, so the answer can differ from pose to pose.
        bool HasMultipleFaces() const { return !_pictures.empty() && _pictures[_standingIndex].second.size() > 1; }
        void ChangeNextStanding();
        void ChangeNextFace();
        void ResetOutfit() { _standingIndex = _faceIndex = 0; }
    };
    // Input for Init, to be filled beforehand.
    std::vector<int> StaffIdList, ReadScenarioIds;
    int CustomerPoolId = 1;
    // The staff of the current tab, as pointers into _staffsAssets. ChangeTab rebuilds it, and an
    // index from the grid refers to this list.
    std::vector<StaffAssetData*> StaffAssetFilterList;

    Stream<std::string> OnChangeCustomer() const { return _onChangeCustomer; }
    Stream<StaffAssetData*> OnChangeStaff() const { return _onChangeStaff; } // null: nobody on this tab
    Stream<StaffAssetData*> OnUpdateStaff() const { return _onUpdateStaff; }
    Stream<int> OnChangeJobType() const { return _onChangeJobType; }
    StaffAssetData* CurrentStaffAssetData() const;
    bool IsSelected(int index) const { return index == _selectedStaffIndex; }

    void Init() override;
    void SelectStaff(int index);
    void ChangeTab(int jobType); // 0: everybody
    void ChangeNextCustomer();
    void ChangeStanding();
    void ChangeEmotion();

private:
    // Owns the staff data. It must not grow or be reordered once a tab has been applied, because
    // the filtered list and the pushed events point at its elements.
    std::vector<StaffAssetData> _staffsAssets;
    std::vector<std::string> _customers;
    // Position in StaffAssetFilterList. -1 means that nobody has been selected yet, and ChangeTab
    // returns to it to force a fresh selection.
    int _selectedStaffIndex = -1;
    size_t _customerIndex = 0;
    Subject<std::string> _onChangeCustomer;
    Subject<StaffAssetData*> _onChangeStaff, _onUpdateStaff;
    Subject<int> _onChangeJobType;
};

class StaffViewerGridCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _icon)
    PART(QQuickItem, _frame)
public:
    using SelectableCell::SelectableCell;
};

class CollectionRoomView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIBack, _uiBack)
    PART(UIButton, _changeCustomer)
    PART(UIButton, _changeEmotion)
    PART(UIButton, _changePose)
    PART(UIButton, _showJoinScenario)
    PART(UIButton, _displayFullscreenOutfit)
    PART(UIButton, _showJoinAnimation) // the card
    PART(UIButtonGroup, _staffJobTabGroup)
    PART(QQuickItem, _staffContainer)
    PART(Lively, _staffStanding)
    PART(GachaResultCard, _gachaResultCard)
    PART(QQuickItem, _spiritIcon)
    PART(QQuickItem, _nobody)
    PART(ScrollerGridCellContainer, _gridCellContainer)
    PART(SdCharacter, _staffFigure)
    PART(SdCharacter, _customer)
public:
    using BaseView::BaseView;
    void Init() override;
};

// The album. One stands in the light, the little ones go about their day.
class CollectionRoomViewController : public ViewController<CollectionRoomModel, CollectionRoomView>,
                                     ICellContainerDelegate {
public:
    void Setup(int customerPoolId, std::vector<int> staffList, std::vector<int> readScenarioIds);
    int NumberOfData(Scroller*) override { return int(Model->StaffAssetFilterList.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

protected:
    void SubscribeEvent() override;
    // Matches the tab 0 that the model's Init applies.
    void OnStart() override { View->_staffJobTabGroup->SetActiveButton("All"); }

private:
    using Staff = CollectionRoomModel::StaffAssetData;
    Task<> LoadStaff(Staff* staff);
    Task<> LoadOutfit(Staff* staff);
    Task<> LoadCustomer(std::string asset);
    Task<> ShowJoinPortrait();
    Task<> act(SdCharacter* figure, std::vector<const char*> animations, CancelToken cancel);
    void OpenFullScreen();
    AssetBundleLoader<Figure> _sdCharacterLoader;
    // Kept apart so that choosing other staff does not interrupt the guest's animations, and the
    // other way round.
    CancelSource _staffActs, _customerActs;
};

class StaffFullScreenOutfitView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(StaffStandingImage, _staffImage)
    PART(ImagePanZoom, _availableArea)
public:
    using BaseView::BaseView;
};

// The picture, as large as the screen and larger.
class StaffFullScreenOutfit : public DialogOf<StaffFullScreenOutfitView, UIStackBase> {
public:
    void created() override {
        DialogOf::created();
        View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    }
};

PREFAB_KEYS(CollectionRoomViewController, StaffFullScreenOutfit)
