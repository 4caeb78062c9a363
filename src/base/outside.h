#pragma once
// All that the plain libraries ask of the world. The game fills it at start-up; a test records what it was asked.
#include "task.h"
#include <cstdint>
#include <memory>
#include <string>
#include <utility>
#include <vector>

struct HttpRequest {
    std::string method = "GET", url;
    std::vector<std::pair<std::string, std::string>> headers;
    std::string body;
    int timeout = 10;           // seconds for the whole exchange; 0: none
    int silence = 0;            // seconds without a byte, for downloads; 0: none
    int64_t maxSize = 64 << 20; // bytes of an answer; more is a failure
};
struct HttpAnswer {
    enum Kind { Answered, NoAnswer, Cancelled } kind = NoAnswer; // Answered: whatever its status
    int status = 0;
    std::vector<std::pair<std::string, std::string>> headers; // names in lower case
    std::string body;
    const std::string* header(std::string_view name) const {
        for (auto& [key, value] : headers)
            if (key == name) return &value;
        return nullptr;
    }
};

struct Scope { // held while something lasts; whatever it began ends with it
    virtual ~Scope() = default;
};
using Held = std::shared_ptr<Scope>;

struct Outside {
    std::function<Task<HttpAnswer>(HttpRequest)> http;
    std::function<Held()> connecting;                                      // the sign, no touches, no back key
    std::function<void(std::string text, std::function<void()> closed)> systemMessage;
    std::function<void()> toTitle;
    std::function<int64_t()> now;      // the device's clock, Unix seconds
    std::function<double()> uptime;    // seconds since the start, never set back
    std::string dataFolder;            // where the game keeps its files
    std::string builtinFolder;         // what the game itself comes with: texts, pictures, sounds
    std::string server;                // address of the game server, without a slash at its end
    std::function<int()> bundlesUpdatedAt = [] { return 0; }; // time of the account's content bundles; 0: none
    std::function<bool(const std::string& name, const std::string& hash)> bundleCached; // whether this device holds it
    std::function<void()> clearBundles;    // forgets every downloaded bundle
    // Plays a story to its end, played through or skipped.
    std::function<Task<>(std::string asset, bool keepBgm)> playStory = [](std::string, bool) -> Task<> { co_return; };
    std::function<void(const std::vector<int>& challengeIds)> achievedBanners = [](auto&) {}; // one for each challenge
    std::function<void()> resetBanners = [] {};                                               // forgets those that wait
    std::function<void(const std::string& accountId)> analyticsUser = [](auto&) {};
    std::function<void(int before, int after)> discoveredFoods = [](int, int) {}; // for the milestones of analytics
    std::string version, deviceModel, systemVersion; // of the game, the device and its system
};
inline Outside outside;
