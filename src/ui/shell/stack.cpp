/*
 * Stacks screens and dialogs, each a view in a DialogContainer, with its controller owned by the
 * view. push links the three and starts show; HideTop takes the container off the list at once and
 * leaves it to hide to animate, report and close it. Touches are blocked while either runs. Clear
 * drops everything without animation or reports to openers.
 */
#include "stack.h"
#include "base/log.h"
#include "engine/templates.h"
#include "ui/sounds.h"

void UIStackBase::HideBase() {
    if (ParentUIStack) ParentUIStack->HideTop();
}

void DialogContainer::AddContents(BaseView* view, UIStackBase* controller, bool playHideSe) {
    BackKeyListener = controller;
    ViewName = view->objectName();
    _blocker->_playHideSe = playHideSe;
    _blocker->OnClick().subscribe(mine, [this] { BackKeyListener->OnBackKey(); });
}

Task<> DialogContainer::Show() {
    _animator->play("DialogShow");
    co_await delay(_transitionDuration);
}

Task<> DialogContainer::Hide() {
    _animator->play("DialogHide");
    playSound("hide");
    co_await delay(_transitionDuration);
}

void UIStack::created() { _blocker->setVisible(false); }

UIStackBase* UIStack::Push(PrefabKey key, PushOptions options) {
    auto controller = key.Make ? key.Make() : nullptr;
    auto* stacked = dynamic_cast<UIStackBase*>(controller.get());
    // A key without Make, or one whose class is no UIStackBase, shows nothing and gives null.
    if (!stacked) return nullptr;
    // Released only after the cast has succeeded; the next line wraps the same object, so it keeps
    // a single owner.
    controller.release();
    return push(key, std::unique_ptr<UIStackBase>(stacked), std::move(options));
}

PREFAB_KEYS(CurrencyHeader)

UIStackBase* UIStack::push(PrefabKey key, std::unique_ptr<UIStackBase> controller, PushOptions options) {
    auto* container = Templates::make<DialogContainer>(
        options.fullScreen ? _fullScreenDialogContainerPrefab : _dialogContainerPrefab, _container);
    auto* view = container ? Templates::make<BaseView>(key.File, container->_base) : nullptr;
    if (!view || !controller->accepts(view)) {
        logError("no template for ", key.Name);
        close(container);
        // Openers fill what they get: they need an object, even where nothing can be shown.
        static std::vector<std::unique_ptr<UIStackBase>> lost;
        // Kept until the program ends, so the opener's pointer stays valid. Its ParentUIStack is
        // null, so HideBase does nothing.
        return lost.emplace_back(std::move(controller)).get();
    }
    // Count() does not include the new container yet: with a base of 0 the first gets 10 and the
    // second 20.
    container->setZ(_baseOrder + 10 * Count() + 10);
    view->setObjectName(key.Name);
    auto* content = controller.get();
    content->ParentUIStack = this;
    content->Container = container;
    view->add(std::move(controller));
    container->AddContents(view, content, options.hideSound);
    container->OnPostHide = std::move(options.onPostHide);
    if (options.currencyHeader)
        if (auto* item = Templates::make<BaseView>(Prefab::CurrencyHeader.File, container->_safeArea))
            _onHeaderInstantiated.push(item);
    // Read before the container joins the list, or both names in "push:A->B" would be the same.
    const auto previous = TopViewName();
    _containers.push_back(container);
    mine.start(show(container));
    _onStackPushed.push();
    _onStackChanged.push(str("push:", previous.toStdString(), "->", TopViewName().toStdString()));
    return content;
}

int UIStack::blockTouches() {
    TouchArea::forgetFingers();
    _blocker->setVisible(true);
    return ++_moves;
}

// Only the latest move lifts the blocker. If a show got 1 and a hide then got 2, the show ends
// with 1 against 2 and changes nothing; the hide ends with 2 and frees the touches.
void UIStack::allowTouches(int since) {
    if (since == _moves) _blocker->setVisible(false);
}

Task<> UIStack::show(DialogContainer* container) {
    const int since = blockTouches();
    co_await on(container->mine, container->Show()); // a clear ends the container: then this wait ends, too
    allowTouches(since);
}

void UIStack::HideTop() {
    if (Empty()) return;
    auto* container = _containers.back();
    // Off the list before the animation, so Top() and Count() already tell what is left and a
    // second HideTop takes the next one.
    _containers.pop_back();
    mine.start(hide(container));
}

Task<> UIStack::hide(DialogContainer* container) {
    // May be closed during the wait, so it is used afterwards only if it is still the top.
    auto* below = Top();
    const int since = blockTouches();
    co_await on(container->mine, container->Hide()); // ends with a clear, as above
    allowTouches(since);
    if (container->OnPostHide) container->OnPostHide();
    container->BackKeyListener->reportClosed();
    // Copied while the container is still there, for the event sent after it is closed.
    const auto name = container->ViewName.toStdString();
    close(container);
    if (below && below == Top()) below->OnUncovered(); // unless the next one lies above it, or it left, too
    _onStackPopped.push(Count());
    _onStackChanged.push(str("pop:", name, "->", TopViewName().toStdString()));
}

void UIStack::Clear() {
    const auto previous = TopViewName().toStdString();
    _containers.clear();
    for (auto* container : _container->childItems()) close(container); // those that are leaving, too
    // The waits in show and hide end with their containers and no longer reach allowTouches, so
    // the blocker is lifted here.
    _blocker->setVisible(false);
    _onStackPopped.push(0);
    _onStackChanged.push("clear:" + previous);
}

#include "moc_stack.cpp"
