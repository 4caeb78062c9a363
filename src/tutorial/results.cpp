#include "results.h"
#include "screens/story/open.h"

Task<> ShowFirstResult(SalesModel&) {
    for (auto* story : {"tutorial_scene16", "tutorial_scene17", "tutorial_scene18"})
        co_await PlayTutorialStoryAsync(story);
}
Task<> ShowSecondResult(SalesModel&) { co_return; }
