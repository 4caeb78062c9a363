/*
 * Declares the decoration screen: cells for parts and materials, the craft board, the view with
 * its tabs and two lists, and the controller that joins them to the model. The view keeps the tab
 * buttons and whether the controls show; mode, category and selection are read from the model. The
 * controller also holds the borrowed room and where it came from.
 */
#pragma once
#include "decoration_model.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"
#include "ui/pages/help.h"
#include "ui/restaurant/camera.h"
#include "ui/restaurant/restaurant_scene.h"

// The restaurant as a picture on the wall, dressed under the finger.

class DecorationPartCell : public SelectableCell { // one part, to place or to craft
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _icon)
    PART(QQuickItem, _name)
    PART(QQuickItem, _placedMark)
    PART(QQuickItem, _badge)
public:
    using SelectableCell::SelectableCell;
    void SetEdit(const DecorationData& part);
    void SetCraft(const DecorationData& part, bool selected);
};

// Serves the craft board, the craft dialog and the inventory grid. The optional parts let a layout
// leave out what it has no use for, such as the cost where only owned amounts are listed.
class DecorationMaterialCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _icon)
    PART(QQuickItem, _count) // owned
    OPTIONAL_PART(QQuickItem, _cost)
    OPTIONAL_PART(QQuickItem, _name)
    OPTIONAL_PART(QQuickItem, _base)
public:
    using SelectableCell::SelectableCell;
    void SetMaterial(int itemId, int count);
    // Fills the owned count and the cost, and marks the count when it does not cover the cost.
    void SetMaterial(const DecorationMaterialData& material, int index);
};

class DecorationCraftBoard : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _name)
    PART(QQuickItem, _cost)
    PART(UIButton, _craft)
    PARTS(DecorationMaterialCell, _materials)
public:
    using LivingItem::LivingItem;
    void SetData(const DecorationData& part, const std::vector<DecorationMaterialData>& materials);
};

class DecorationView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(QQmlComponent, _tabPrefab)
    PART(QQuickItem, _tabBar)
    PART(ScrollerCellContainer, _editList)
    PART(ScrollerCellContainer, _craftList)
    PART(UIButton, _back)
    PART(UIButton, _bonus)
    PART(UIButton, _mode)
    PART(UIButton, _hideUi)
    PART(UIButton, _inventory)
    PART(QQuickItem, _modeLabel)
    PART(DecorationCraftBoard, _craftBoard)
    PART(QQuickItem, _coin)
    PART(QQuickItem, _nameBoard)
    PART(QQuickItem, _nameText)
    PART(QQuickItem, _nameNote)
    PART(UIHelpButton, _help)
    PART(QQuickItem, _uis) // all that "look" hides
    PART(CameraController, _camera)
public:
    using BaseView::BaseView;
    // Written by ShowUis alone, so that it agrees with what is on screen; the back key and clicks
    // on the picture depend on it.
    bool ShowingUi = true;
    Stream<int> OnClickTab() const { return _onClickTab; }
    void CreateCategoryTabs(const std::vector<std::pair<int, std::string>>& categories);
    void SetTabActive(int category);
    void SetTabBadges(const std::map<int, bool>& badges);
    void SetAllTabVisible(bool visible);
    void ChangeModeText(bool isEditMode);
    void ShowUis(bool isShow);
    void ShowRoom(QQuickItem* room); // in the frame

private:
    void AddTab(int category, const std::string& name);
    // Filled by AddTab, so a tab that could not be made has no entry.
    std::map<int, UIButton*> _tabs; // 0: all
    Subject<int> _onClickTab;
};

class DecorationViewController : public ViewController<DecorationModel, DecorationView>, ICellContainerDelegate {
public:
    // The room goes back here, so it returns however the screen is closed.
    ~DecorationViewController() override { giveBack(); }
    // The room itself moves into the frame until the screen closes.
    void SetData(QQuickItem* room, DecorationObjectList* decorations);
    // While the controls are hidden, the first press only brings them back; the next one leaves.
    void OnBackKey() override { View->ShowingUi ? Hide() : View->ShowUis(true); }
    int NumberOfData(Scroller* scroller) override;
    void CellUpdated(Scroller* scroller, CellView* cell, int dataIndex) override;

protected:
    void SubscribeEvent() override;
    void OnStart() override;

private:
    // Compares with the container's inner scroller, since that is what the delegate calls pass in.
    bool isEdit(Scroller* scroller) const { return scroller == View->_editList->_scroller; }
    void Hide();
    void giveBack();
    void showLists(bool keepPosition);
    void selectCraft(int index);
    void OpenCraftDialog();
    Task<> RequestCraft();
    Task<> introduce(InGameTutorialData tutorial);
    // Neither item is owned by the controller, and either may be destroyed first; the pointers
    // then turn null and giveBack does nothing. The old parent is kept because moving the room
    // loses it.
    QPointer<QQuickItem> _room, _home;
    // May turn null as well, so it is tested before each use.
    QPointer<DecorationObjectList> _decorations;
};

PREFAB_KEYS(DecorationViewController)
