#pragma once
#include "small_scenes.h"
#include "tutorial/guide.h"

class TutorialTestView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _tapTestButton)
    PART(UIButton, _longTouchTestButton)
    PART(UIButton, _swipeTestButton)
    PART(UIButton, _infoTestButton)
    PART(QQuickItem, _guideParent)
    PART(ScrollerCellContainer, _scroller)
    PART(UIButton, _targetButton)
    PART(UISlider, _targetSlider)
    PART(QQuickItem, _targetText)
public:
    using BaseView::BaseView;
};

// Each kind of guide over something to do it with. Slower than in the first days, to look at.
class TutorialTestScene : public TestScene<TutorialTestView>, ICellContainerDelegate {
public:
    int NumberOfData(Scroller*) override { return 5; }
    void CellUpdated(Scroller*, CellView*, int) override {}

protected:
    void Start() override;

private:
    Task<> ShowGuide(QQuickItem* target, UIGuideType guideType, Stream<> done);
    Task<> ShowLongTouchGuide();
};
