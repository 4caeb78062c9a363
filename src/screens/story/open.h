#pragma once
#include "base/task.h"
#include "player/views/story_view_data.h"
#include <QPointer>
#include <functional>
#include <memory>
#include <string>

class StoryPlayer;

// Each plays a story over everything and ends with it, played through or skipped.
Task<> PlayStoryAsync(std::string asset, bool keepBgm = false);
Task<> PlayStoryAsyncWithTransition(std::string asset);                                // out of the dark
Task<> PlayTutorialStoryAsync(std::string asset, std::function<void()> prepared = {}); // cannot be skipped

// A player for one story, as long as this lives. One may be prepared while another still plays.
struct StoryPlaying {
    QPointer<StoryPlayer> player;
    StoryPlaying();
    ~StoryPlaying();
    StoryPlaying(const StoryPlaying&) = delete;
};

// Lets the player choose from the stories of somebody, or of an event. What `play` changes in the list shows when it
// has ended.
using StoryList = std::shared_ptr<std::vector<StoryMenuScenarioData>>;
using PlayStory = std::function<Task<>(StoryMenuScenarioData& story)>;
void OpenStoryList(const std::string& title, StoryList stories, PlayStory play, std::function<void()> closed = {});
