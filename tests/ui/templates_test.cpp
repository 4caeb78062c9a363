/*
 * Opens every template that has a key, then walks through the widget page and its buttons for
 * dialogs and covers. Templates are made straight into the window, hidden and shown again, and so
 * are the parts they keep as components. Dialogs are opened by their buttons and sent back, and
 * each must leave the stack, the overlays and the counts empty before the next one comes.
 */
#include "debug/widget_page.h"
#include "interface.h"
#include "ui/shell/scenes.h"

// Buttons without a name are left out, since the finger finds them by name.
static void collect(QQuickItem* item, std::vector<QString>& names) {
    if (qobject_cast<UIButton*>(item) && !item->objectName().isEmpty()) names.push_back(item->objectName());
    for (auto* child : item->childItems()) collect(child, names);
}

// An item in Qt Quick reads as visible only if all its parents are, so hiding the outermost one
// brings this to zero and showing it must bring back the same number.
static int shown(const QQuickItem* item) {
    int count = item->isVisible();
    for (auto* child : item->childItems()) count += shown(child);
    return count;
}

// Nothing may wait for something inside itself to show: it would never come back.
static void hideForAMoment(QQuickItem* item, const std::string& name) {
    const int before = shown(item);
    item->setVisible(false);
    item->setVisible(true);
    EXPECT_EQ(shown(item), before) << name;
}

static void collectPrefabs(QQuickItem* item, std::vector<QQmlComponent*>& prefabs) {
    const auto* type = item->metaObject();
    // Goes through the inherited properties too. Those that begin with an underscore and hold a
    // component are parts that a view makes at need.
    for (int i = 0; i < type->propertyCount(); i++)
        if (const auto part = type->property(i); part.name()[0] == '_')
            if (auto* prefab = part.read(item).value<QQmlComponent*>()) prefabs.push_back(prefab);
    for (auto* child : item->childItems()) collectPrefabs(child, prefabs);
}

// Not on a stack: each template must load with all the parts that its view asks for, and live through some frames.
TEST_F(Ui, EveryTemplateOpens) {
    // Keys may share a file, and the set opens each file once. The story player is added by hand.
    std::set<QString> files{"screens/story/StoryPlayer.qml"};
    for (auto& key : PrefabKey::All()) files.insert(key.File);
    for (auto& file : files) {
        const std::string name = file.toStdString();
        auto* item = Templates::make(file, game.window.contentItem());
        ASSERT_TRUE(item) << name;
        game.frames.test(3);
        hideForAMoment(item, name);
        std::vector<QQmlComponent*> prefabs;
        collectPrefabs(item, prefabs);
        for (auto* prefab : prefabs)
            if (auto* part = Templates::make(prefab, item)) hideForAMoment(part, "a part of " + name);
        close(item);
    }
}

TEST_F(Ui, EveryWidgetShowsWhatItIsGiven) {
    game.open(Prefab::WidgetPage);
    game.frames.test(2);
    auto* page = static_cast<WidgetPage*>(SceneTransitionManager::Instance().Scene()->controllers()[0].get());
    for (int i = 1; i <= page->pages(); i++) {
        finger.tap("WidgetPageView._next");
        finger.step(0.5);
    }
    EXPECT_TRUE(finger.shows("WidgetPageView._next"));
}

TEST_F(Ui, EveryDialogAndCoverComesAndGoes) {
    game.open(Prefab::WidgetPage);
    game.frames.test(2);
    finger.tap("WidgetPageView._previous"); // the last page has a button for each
    finger.step(0.2);
    std::vector<QString> names;
    auto* canvas = GlobalCanvas::Instance();
    collect(canvas->_sceneContainer, names);
    // Without this an empty list would let the loop below pass with nothing tried.
    ASSERT_GT(names.size(), 15u);
    for (auto& name : names) {
        finger.tap(name);
        finger.step(0.6);
        finger.back();
        const auto calm = [&] {
            return stack->Empty() && canvas->_overlayContainer->childItems().isEmpty() && EnableTouchEvent();
        };
        // Leaving takes a while and differs from one to the next, so up to 300 frames may pass,
        // but no more than are needed.
        for (int frame = 0; frame < 300 && !calm(); frame++) game.frames.test(1);
        EXPECT_TRUE(calm()) << name.toStdString();
        EXPECT_EQ(GlobalCanvas::counts(), GlobalCanvas::Counts()) << name.toStdString();
    }
}
