/*
 * Gives small debug scenes a common base and declares the scenes built on it. The base takes the
 * typed view from the root item when the scene is created, and on start it ends the loading state
 * and hands over to Start. Derived scenes use View there without a check, so creation has to come
 * first.
 */
#pragma once
#include "ui/controls/controls.h"
#include "ui/controls/list.h"
#include "ui/motion/camera_rig.h"
#include "ui/shell/controllers.h"

// Scenes with one widget each, to feel how it behaves.

// Of a scene without a model: it opens as soon as it is there.
template <class TView> class TestScene : public Controller {
public:
    TView* View = nullptr;
    // The cast is unchecked, so the root item of the scene's QML file has to be a TView.
    void created() override { View = static_cast<TView*>(Root); }

protected:
    // The shared loading flag is cleared before Start runs. A scene that loads something in Start
    // therefore has to show its own progress.
    void started() override {
        TransitionParameter::Instance().IsSceneLoading = false;
        Start();
    }
    virtual void Start() = 0;
};

class UIPrefabView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(ScrollerCellContainer, _vertical)
    PART(ScrollerCellContainer, _horizontal)
public:
    using BaseView::BaseView;
};
// The delegate base is private, by the default of class, so only the scene's own code can pass
// itself to a list as delegate.
class UIPrefabScene : public TestScene<UIPrefabView>, ICellContainerDelegate {
public:
    int NumberOfData(Scroller*) override { return 20; }
    void CellUpdated(Scroller* scroller, CellView* cell, int dataIndex) override;

protected:
    void Start() override;
};

class LongTouchTestView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(LongTouchCell, _cell1)
    PART(LongTouchCell, _cell2)
    PART(ScrollerCellContainer, _scroller)
public:
    using BaseView::BaseView;
};
class LongTouchTest : public TestScene<LongTouchTestView>, ICellContainerDelegate {
public:
    // The rows get no data, as CellUpdated is empty; they only need to exist to be touched.
    int NumberOfData(Scroller*) override { return 2; }
    void CellUpdated(Scroller*, CellView*, int) override {}

protected:
    void Start() override;

private:
    void listen(LongTouchCell* cell, const std::string& mark);
};

class TestUICameraView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UICameraRig, _uiCameraRig)
    PART(QQuickItem, _targetObject)
    SETTING(double, _scale, 1.4)
    SETTING(double, _duration, 1.4)
public:
    using BaseView::BaseView;
    // Called from QML with the key as text. The comparison is exact, so a lower-case letter does
    // nothing.
    Q_INVOKABLE void press(const QString& key); // A, S, D, F, G, H
};
class TestUICamera : public TestScene<TestUICameraView> {
protected:
    void Start() override {
        View->_uiCameraRig->Init();
        View->forceActiveFocus(); // for the keys
    }
};

class LargeAreaTestView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _openLargeArea) // opens nothing
    PART(UIButton, _openPopupRestaurantArea)
public:
    using BaseView::BaseView;
};
class LargeAreaTestViewController : public TestScene<LargeAreaTestView> {
protected:
    void Start() override;
};
