#pragma once
// The world as a plain library sees it, with a record of what it was asked. HTTP answers come from `answer`;
// while `silent`, none comes. What is kept lies in a folder of its own.
#include "base/outside.h"
#include "temporary_folder.h"

struct RecordedOutside {
    std::vector<HttpRequest> requests;
    std::vector<std::string> messages;
    std::function<HttpAnswer(const HttpRequest&)> answer;
    bool silent = false;
    int connecting = 0; // signs that show now
    int titles = 0;     // ways back to the title
    TemporaryFolder folder;

    RecordedOutside() {
        outside.http = [this](HttpRequest request) { return serve(std::move(request)); };
        outside.connecting = [this] { return Held(new Sign(connecting)); };
        outside.systemMessage = [this](std::string text, std::function<void()> closed) {
            messages.push_back(std::move(text));
            _closed.push_back(std::move(closed));
        };
        outside.toTitle = [this] { ++titles; };
        outside.now = [] { return int64_t(1'700'000'000); };
        outside.uptime = [] { return tasks::seconds; };
        outside.bundlesUpdatedAt = [] { return 0; };
        outside.server = "http://game.test";
        outside.dataFolder = folder.path;
    }
    ~RecordedOutside() { outside = {}; }
    void closeMessages() {
        for (auto& closed : std::exchange(_closed, {})) closed();
    }

private:
    struct Sign : Scope {
        int& count;
        explicit Sign(int& c) : count(c) { ++count; }
        ~Sign() override { --count; }
    };
    Task<HttpAnswer> serve(HttpRequest request) {
        requests.push_back(request);
        while (silent) co_await nextFrame();
        co_return answer ? answer(request) : HttpAnswer{};
    }
    std::vector<std::function<void()>> _closed;
};
