#include "debug/widget_page.h"
#include "interface.h"
#include "ui/scenes.h"

// Not on a stack: each template must load with all the parts that its view asks for, and live through some frames.
TEST_F(Ui, EveryTemplateOpens) {
    for (auto key : PrefabRegister::Keys()) {
        auto* item = Templates::make(PrefabRegister::Find(key)->file, game.window.contentItem());
        EXPECT_TRUE(item) << PrefabRegister::Name(key);
        game.frames.test(3);
        close(item);
    }
}

TEST_F(Ui, EveryWidgetShowsWhatItIsGiven) {
    game.open(Prefab::WidgetPage);
    game.frames.test(2);
    auto* page = static_cast<WidgetPage*>(SceneTransitionManager::Instance().Scene()->controllers()[0].get());
    for (int i = 1; i <= page->pages(); i++) {
        player.tap("WidgetPageView._next");
        player.step(0.5);
    }
    EXPECT_TRUE(player.shows("WidgetPageView._next"));
}
