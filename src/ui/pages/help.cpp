/*
 * Runs the paged help dialog, the button that opens it, a hint bubble and a scrolling container.
 * The button hands its page templates to the dialog, where each turn of a page goes through
 * show(), which closes the old page and builds the new one.
 */
#include "help.h"
#include "data/text_manager.h"
#include "engine/templates.h"
#include "player/user_manager.h"
#include "ui/text.h"
#include <algorithm>

void UIHelp::created() {
    DialogOf::created();
    View->_previous->OnClickAsObservableSingle().subscribe(mine, [this] { ToPrevious(); });
    View->_next->OnClickAsObservableSingle().subscribe(mine, [this] { ToNext(); });
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}

void UIHelp::SetImages(const QList<QQmlComponent*>& images) {
    // Adds to the pages already there and does not replace them.
    _images += images;
    View->_page->setVisible(images.size() > 1);
}

void UIHelp::show(int index) {
    const int last = std::max(0, int(_images.size()) - 1);
    // Keeps the index in range: with three pages, a request for 3 stays at 2, shows "3/3" and
    // hides the next button.
    _currentIndex = std::clamp(index, 0, last);
    View->_previous->setVisible(_currentIndex > 0);
    View->_next->setVisible(_currentIndex < last);
    setText(View->_pageNumber, std::to_string(_currentIndex + 1) + "/" + std::to_string(_images.size()));
    close(_shown);
    _shown = _images.isEmpty() ? nullptr : Templates::make(_images[_currentIndex], View->_helpImage);
}

void UIHelpButton::created() {
    // Asked only once, when the button is made: one created during the tutorial gets no click
    // handler later.
    if (!UserManager::Instance().IsTutorialFinished) return; // the guide explains
    OnClickAsObservableSingle().subscribe(mine, [this] { ShowHelp(); });
}

void UIHelpButton::ShowHelp() {
    GlobalCanvas::MainStack()->Push<UIHelp>(Prefab::Help, {.fullScreen = true})->SetImages(_images);
}

void TipsLayer::created() {
    setVisible(false);
    // The layer is shown again and again, so its blocker must answer more than one touch.
    _blocker->_oneShot = false;
    _blocker->OnClick().subscribe(mine, [this] { Hide(); });
}

void TipsLayer::ShowTips(const std::string& key, QPointF position) {
    setText(_body, TextManager::Get(key));
    // From the middle to the top left corner: a bubble of 200 by 80 at (300, 100) is placed at
    // (200, 60).
    _tips->setPosition(position - QPointF(_tips->width(), _tips->height()) / 2);
    setVisible(true);
}

QQuickItem* UIScroller::AddObject(QQmlComponent* prefab) { return Templates::make(prefab, _contents); }

void UIScroller::ClearContents() {
    // childItems() returns a list of its own, so closing objects does not disturb the loop.
    for (auto* object : _contents->childItems()) close(object);
}

PREFAB(Help, "ui/templates/Help.qml", UIHelp)
#include "moc_help.cpp"
