/*
 * Fills the small widget scenes and connects their inputs to visible or logged results. The list
 * scenes set themselves as delegate and then reload, while the camera scene turns keys into calls
 * on its rig and the area scene pushes a screen on the main stack. Subscriptions are bound to the
 * scene through mine.
 */
#include "small_scenes.h"
#include "base/log.h"
#include "screens/world/area.h"
#include "ui/controls/labels.h"

void UIPrefabScene::Start() {
    for (auto* list : {View->_vertical, View->_horizontal}) {
        list->Delegate = this;
        list->ReloadScroller(false);
    }
}
void UIPrefabScene::CellUpdated(Scroller* scroller, CellView* cell, int dataIndex) {
    // One delegate serves both lists, so the scroller decides the letter: index 3 of the
    // horizontal list reads H3.
    static_cast<TextCell*>(cell)->SetText(str(scroller == View->_vertical->_scroller ? "V" : "H", dataIndex));
}

// The mark is copied into both lambdas because they outlive this call. It separates the sources in
// the log: empty for the two loose cells, 2 for cells of the list.
void LongTouchTest::listen(LongTouchCell* cell, const std::string& mark) {
    cell->EnableLongTouch(true);
    cell->OnLongTouch().subscribe(mine, [mark](int index) { logInfo("LongTouch", mark, " index: ", index); });
    cell->OnSelectCell().subscribe(mine, [mark](int index) { logInfo("Select", mark, " index: ", index); });
}
void LongTouchTest::Start() {
    // These two cells stand outside the list, so their indexes are given by hand.
    View->_cell1->dataIndex = 0;
    View->_cell2->dataIndex = 1;
    for (auto* cell : {View->_cell1, View->_cell2}) listen(cell, "");
    View->_scroller->Delegate = this;
    // Set before the reload, so that cells created by it get their listeners too.
    View->_scroller->cellInstantiated = [this](SelectableCell* cell) {
        listen(static_cast<LongTouchCell*>(cell), "2");
    };
    View->_scroller->ReloadScroller(false);
}

void TestUICameraView::press(const QString& key) {
    auto& rig = *_uiCameraRig;
    const QPointF middle(_targetObject->width() / 2, _targetObject->height() / 2);
    const QPointF there = _targetObject->mapToScene(middle);
    if (key == "A") rig.SetScale(_scale);
    // The rig's own coordinates are needed here, less half its size: a middle at (500, 300) in a
    // rig of 800 by 600 gives (100, 0). The keys D, F and G pass the scene point instead.
    if (key == "S") rig.SetPosition(_targetObject->mapToItem(&rig, middle) - QPointF(rig.width(), rig.height()) / 2);
    if (key == "D") rig.Focus(there);
    if (key == "F") rig.MoveTo(there, _duration, true);
    if (key == "G") rig.ZoomAsync(there, _scale, _duration);
    if (key == "H") rig.ResetViewAsync(_duration);
}

void LargeAreaTestViewController::Start() {
    View->_openPopupRestaurantArea->OnClickAsObservableSingle().subscribe(mine, [] {
        GlobalCanvas::MainStack()
            ->Push<AreaViewController>(Prefab::AreaViewController, {.fullScreen = true})
            ->SetArea(0, 1);
    });
}

PREFAB(UIPrefabScene, "debug/scenes/UIPrefabScene.qml", UIPrefabScene)
PREFAB(LongTouchTest, "debug/scenes/LongTouchTest.qml", LongTouchTest)
PREFAB(TestUICamera, "debug/scenes/TestUICamera.qml", TestUICamera)
PREFAB(LargeAreaTest, "debug/scenes/LargeAreaTest.qml", LargeAreaTestViewController)
#include "moc_small_scenes.cpp"
