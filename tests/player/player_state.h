#pragma once
// A player without a window, and a server that answers by path.
#include "api/schema/all.h"
#include "base/json.h"
#include "data/data_manager.h"
#include "data/local_data.h"
#include "player/user_manager.h"
#include "support/recorded_outside.h"
#include <gtest/gtest.h>

constexpr int64_t Now = 1'700'000'000;

class PlayerState : public testing::Test {
protected:
    RecordedOutside world;
    UserManager& user = start();

    UserManager& start() {
        outside.version = "2.0.0";
        DataManager::Master = {};
        auto& instance = UserManager::Instance();
        instance.Init();
        return instance;
    }

    // The server's answers by path; another path is a server error.
    void answer(std::vector<std::pair<std::string, std::string>> bodies) {
        world.answer = [bodies = std::move(bodies)](const HttpRequest& request) {
            for (auto& [path, body] : bodies)
                if (request.url.ends_with(path))
                    return HttpAnswer{.kind = HttpAnswer::Answered, .status = 200, .body = body};
            return HttpAnswer{.kind = HttpAnswer::Answered, .status = 400, .body = R"({"code": 1004})"};
        };
    }
};

// Some numbers and marks in one text, to be compared at once.
template <class... T> std::string line(const T&... parts) {
    std::string text;
    ((text += std::to_string(int(parts)) + " "), ...);
    return text;
}
