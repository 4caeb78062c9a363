/*
 * Declares a scene for trying out voices, in three parts. VoiceTestModel holds the chosen animal,
 * the current tab and the home line being edited, and announces changes through streams.
 * VoiceTestView only names the parts of the screen, and VoiceTestScene joins the two, loads the
 * clips and serves as delegate for lists. Lines of the home tab have their own data with faces and
 * times, apart from the plain asset names that the other tabs use.
 */
#pragma once
#include "player/views/story_view_data.h"
#include "screens/home/home_serif.h"
#include "ui/controls/controls.h"
#include "ui/controls/input.h"
#include "ui/controls/list.h"
#include "ui/restaurant/staff_standing.h"
#include "ui/shell/controllers.h"

// Listens to the voices of one animal, and finds out when its face changes in a line at home. Nothing is kept: what
// is worth it goes by the clipboard.

enum class VoiceTestTabType { TitleCall = 1, LoginBonus, Bazaar, Home, Join, Other };

class VoiceTestChoice : public LivingItem { // one of several words
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _text)
    PART(UIButton, _previous)
    PART(UIButton, _next)
public:
    using LivingItem::LivingItem;
    void SetOptions(std::vector<std::string> options);
    // Because OnChange stays silent here, the owner can bring the shown word into line with the
    // model without starting the change over again.
    void SetValue(int index); // without telling
    Stream<int> OnChange() const { return _onChange; }

protected:
    void created() override;

private:
    void turn(int by);
    std::vector<std::string> _options;
    // Starts at 0 even while there are no options, so 0 alone does not prove that an entry exists.
    int _index = 0;
    Subject<int> _onChange;
};

struct VoiceTestSelectableStaffData { // what an animal's portrait can show
    std::string AssetId;
    std::vector<std::string> Bases, Faces;
};

class VoiceTestModel : public BaseModel {
public:
    struct StaffDropdownData {
        int Id = 0;
        std::string StaffName, AssetId;
    };
    // The tabs count from 1, so a tab made from a plain 0 would match none of them.
    VoiceTestTabType CurrentTab = VoiceTestTabType::Home;
    std::vector<std::string> StaffBases, StaffFaces;
    std::vector<HomeSerifData> HomeVoiceDataList;
    HomeSerifData EditHomeSerif;

    // Takes over the list and announces nothing; whoever calls it on a running scene has to bring
    // the rest up to date.
    void SetData(std::vector<VoiceTestSelectableStaffData> staffs) { _selectableStaffData = std::move(staffs); }
    void Init() override;
    void ChangeStaff(int index);
    void ChangeTab(VoiceTestTabType tab);
    void EditHomeVoiceAsset(const std::string& asset);
    void AddHomeVoiceFace();
    void RemoveHomeVoiceFace();
    void CopyHomeVoiceDataToEdit(int row);
    void ChangeHomeVoiceFace(int row, int faceIndex);
    // The time arrives as the raw text of the input field, so reading a number from it is the
    // model's task.
    void ChangeHomeVoiceFaceTime(int row, const std::string& text);
    std::vector<std::string> StaffNames() const;
    // Not const, because looking up a tab that has no entry yet adds an empty list for it. The
    // reference stays good when other tabs are added later, since a map does not move its entries.
    const std::vector<std::string>& VoiceAssets() { return _voiceAssets[CurrentTab]; } // but of home

    Stream<StaffDropdownData> OnChangeStaff() const { return _onChangeStaff; }
    Stream<> OnChangeTab() const { return _onChangeTab; }
    Stream<> OnEditHomeVoice() const { return _onEditHomeVoice; }

private:
    std::vector<StaffDropdownData> _staffs;
    std::vector<VoiceTestSelectableStaffData> _selectableStaffData;
    std::map<VoiceTestTabType, std::vector<std::string>> _voiceAssets;
    // The subjects stay private and only their streams are handed out, so nobody but the model can
    // announce a change.
    Subject<StaffDropdownData> _onChangeStaff;
    Subject<> _onChangeTab, _onEditHomeVoice;
};

class VoiceTestHomeVoiceCell : public CellView {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _name)
    PART(UIButton, _play)
    PART(UIButton, _copyData)
public:
    using CellView::CellView;
};

class VoiceTestHomeVoiceEditCell : public CellView { // one face of the line that is being tuned
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _number)
    PART(UIInput, _msInputField)
    PART(VoiceTestChoice, _faceDropdown)
public:
    using CellView::CellView;
};

class VoiceTestView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(VoiceTestChoice, _characterDropdown)
    PART(VoiceTestChoice, _characterBaseDropdown)
    PART(UIInput, _homeVoiceAssetInputField)
    PART(UIButtonGroup, _tabs)
    PART(StaffStandingImage, _character)
    PART(ScrollerCellContainer, _voiceList)
    PART(ScrollerCellContainer, _homeVoiceList)
    PART(ScrollerCellContainer, _homeVoiceEditList)
    PART(QQuickItem, _homeVoiceTime)
    PART(QQuickItem, _homeVoiceMenu)
    PART(UIButton, _addHomeEditCell)
    PART(UIButton, _removeHomeEditCell)
    PART(UIButton, _copyHomeMilliseconds)
    PART(UIButton, _copyHomeFaces)
    PART(UIButton, _copyHomeVoiceAssetName)
    PART(UIButton, _playHomeVoice)
    PART(UIButton, _pauseHomeVoice)
public:
    using BaseView::BaseView;
    void HomeTabActive(bool isHome);
};

// The delegate base is inherited privately, so only the scene's own code can hand itself to a
// list.
class VoiceTestScene : public SceneController<VoiceTestModel, VoiceTestView>, ICellContainerDelegate {
public:
    // The view has three lists, and the scroller argument is what tells them apart.
    int NumberOfData(Scroller* scroller) override;
    void CellUpdated(Scroller* scroller, CellView* cell, int dataIndex) override;

protected:
    void OnAwake(TransitionParameter& parameter) override;
    void SubscribeEvent() override;
    void OnStart() override;

private:
    Task<> LoadCommonVoiceAsset();
    // The id is taken by value so that the coroutine keeps its own copy while it waits for the
    // bundle.
    Task<> LoadStaffVoiceAsset(std::string assetId);
    void ChangeStaff(const VoiceTestModel::StaffDropdownData& staff);
    void UpdateView();
    Task<> showTime();
    void VoicePlay(int row);
    void HomeVoicePlay(const HomeSerifData& line);
    // Two loaders, so that the voices of one animal can be exchanged while the common ones stay
    // loaded.
    AssetBundleLoader<AudioClip> _commonVoiceLoader, _staffVoiceLoader;
    HomeSerifController _homeSerifController; // lends its source to all other voices
};
