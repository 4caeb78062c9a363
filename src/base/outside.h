#pragma once
// All that the plain libraries ask of the world. The game fills it at start-up; a test records what it was asked.
#include "task.h"
#include <cstdint>
#include <memory>
#include <string>
#include <utility>
#include <vector>

using HttpHeaders = std::vector<std::pair<std::string, std::string>>;
const std::string* headerIn(const HttpHeaders& headers, std::string_view name); // in small or capital letters

struct HttpRequest {
    std::string method = "GET", url;
    HttpHeaders headers;
    std::string body;
    int timeout = 10;           // seconds for the whole exchange; 0: none
    int silence = 0;            // seconds without a byte, for downloads; 0: none
    int64_t maxSize = 64 << 20; // bytes of an answer; more is a failure
};
struct HttpAnswer {
    enum Kind { Answered, NoAnswer, Cancelled } kind = NoAnswer; // Answered: whatever its status
    int status = 0;
    HttpHeaders headers;
    std::string body;
    const std::string* header(std::string_view name) const { return headerIn(headers, name); }
};

struct Scope { // held while something lasts; whatever it began ends with it
    virtual ~Scope() = default;
};
using Held = std::shared_ptr<Scope>;

struct Outside {
    std::function<Task<HttpAnswer>(HttpRequest)> http;
    std::function<Held()> connecting; // the sign, no touches, no back key
    std::function<void(std::string text, std::function<void()> closed)> systemMessage;
    std::function<void()> toTitle;
    std::function<int64_t()> now;   // the device's clock, Unix seconds
    std::function<double()> uptime; // seconds since the start, never set back

    std::string dataFolder;                          // where the game keeps its files
    std::string builtinFolder;                       // what the game itself comes with: texts, pictures, sounds
    std::string server;                              // address of the game server, without a slash at its end
    std::string version, deviceModel, systemVersion; // of the game, the device and its system

    // Content bundles: the time of the account's (0: none), whether this device holds one, and to forget them all.
    std::function<int()> bundlesUpdatedAt = [] { return 0; };
    std::function<bool(const std::string& name, const std::string& hash)> bundleCached;
    std::function<void()> clearBundles;

    // Plays a story to its end, played through or skipped.
    std::function<Task<>(std::string asset, bool keepBgm)> playStory = [](std::string, bool) -> Task<> { co_return; };
    // One banner for each achieved challenge.
    std::function<void(const std::vector<int>& challengeIds)> achievedBanners = [](auto&) {};
    // Another account plays now, or none: nothing of the one before shows or sounds on.
    std::function<void()> accountChanged = [] {};
    // For analytics: who plays, and how many foods are known.
    std::function<void(const std::string& accountId)> analyticsUser = [](auto&) {};
    std::function<void(int before, int after)> discoveredFoods = [](int, int) {};
};
inline Outside outside;
