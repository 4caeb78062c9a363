#pragma once
#include "player/word.h"
#include <string>
#include <vector>

// An entry of any list of stories.
struct StoryMenuScenarioData {
    StoryMenuScenarioData(int scenarioId, std::string assetId, bool isRead, int episodeNumber, bool isLocked)
        : ScenarioId(scenarioId), AssetId(std::move(assetId)), ScenarioTitle(Word::ScenarioTitle(scenarioId)),
          IsRead(isRead), EpisodeNumber(episodeNumber), IsLocked(isLocked) {}
    int ScenarioId;
    std::string AssetId, ScenarioTitle;
    bool IsRead;
    int EpisodeNumber; // in its chapter, from 1; 0 elsewhere
    bool IsNew = false, IsLocked;
};

// A line that the host says at home. Each face shows from its time on, in milliseconds of the clip.
struct HomeSerifData {
    int Id = 0;
    int Type = 0;
    std::vector<int> FaceTimes{0};
    std::vector<std::string> Faces{"normal"};
    std::string StandingId = "normal";
    int Priority = 0;
    std::string VoiceAsset;
    int PartCount() const { return int(FaceTimes.size()); }
};
