/*
 * Sends API calls through ask against a recorded world that hands back prepared HTTP answers and
 * keeps the requests, messages and returns to the title for inspection. A test sets world.answer
 * or world.silent first, starts the call on an Owner, then compares the decoded answer with what
 * the world recorded. The fixture loads a small text table beforehand, so a message can be
 * recognised by its key. Request text, signature, cancellation and the developers' mock switches
 * are covered along the same path.
 */
#include "api/application_status.h"
#include "api/ask.h"
#include "api/development.h"
#include "api/schema/all.h"
#include "api/signature.h"
#include "base/files.h"
#include "data/text_manager.h"
#include "support/recorded_outside.h"
#include <gtest/gtest.h>

// Stands for an answer that reached the game; a default HttpAnswer, as in the noAnswer case, means
// that nothing came back.
static HttpAnswer answered(int status, std::string body) {
    return {.kind = HttpAnswer::Answered, .status = status, .body = std::move(body)};
}

struct Sending : testing::Test {
    RecordedOutside world;
    Owner mine;

    Sending() { // every text is its own key
        // The texts are loaded from the built-in folder, so it has to point at the world's own
        // folder before the file is written and Load runs.
        outside.builtinFolder = outside.dataFolder;
        std::string texts;
        for (std::string key : {"def_api_error", "def_api_error_connection", "def_api_server_resource_update",
                                "def_maintenance", "def_require_update_app", "ui_change_day", "def_disk_full"})
            texts += key + "\t" + key + "\n";
        files::write(outside.builtinFolder + "/text_ja.txt", texts, false);
        TextManager::Load("ja");
    }

    Answer<Response::ShelfExpand> expand(SendOptions options = {}) {
        // The world answers at once, so the call is over before a single frame passes and its
        // result can be taken directly. With world.silent the check below would fail.
        auto call = on(mine, ask<ApiName::ShelfExpand>({.shelf_level_id = 3}, std::move(options)));
        EXPECT_TRUE(call.done());
        return call.await_resume();
    }
};

using enum RequestResult;

// One answer and what must come of it. The status decides together with the code: 2005 under 503
// is Maintenance with code 0, but under 404 it is ServerError 2005. A 200 whose body can't be read
// becomes 1003, while a 502 page that is not JSON keeps code 0 and a message without a code line.
struct Outcome {
    const char* name;
    HttpAnswer answer;
    RequestResult result;
    int code;
    std::string message; // empty: none
    // Whether the two Prevent options together keep the message away. A lost connection is told in
    // spite of them.
    bool preventable;
};

class Outcomes : public Sending, public testing::WithParamInterface<Outcome> {};

TEST_P(Outcomes, TellOnceAndLeadToTheTitle) {
    const auto& expected = GetParam();
    world.answer = [&](auto&) { return expected.answer; };
    const auto answer = expand();
    EXPECT_EQ(answer.Result, expected.result);
    EXPECT_EQ(int(answer.ErrorCode), expected.code);
    // The cutJson case holds a readable current_level of 3 before it breaks off, yet the answer
    // must show 0: nothing half read gets through.
    EXPECT_EQ(answer->current_level, expected.result == RequestResult::Success ? 3 : 0);
    EXPECT_EQ(world.requests.size(), 1u);
    EXPECT_EQ(world.connecting, 0);

    expand(); // fails beside the first: one message is enough
    const bool tells = !expected.message.empty();
    // The bool serves as a count here: one copy of the message if there is one, otherwise an empty
    // vector.
    EXPECT_EQ(world.messages, std::vector<std::string>(tells, expected.message));
    world.closeMessages();
    // Two calls have failed by now, but closing their one message leads to the title once.
    EXPECT_EQ(world.titles, tells);

    // Emptied so that the last check counts the third call alone.
    world.messages.clear();
    expand({.PreventErrorDialog = true, .PreventMaintenanceDialog = true});
    EXPECT_EQ(world.messages.size(), tells && !expected.preventable);
}

// clang-format off
INSTANTIATE_TEST_SUITE_P(, Outcomes, testing::Values(
    Outcome{"success", answered(200, R"({"current_level":3,"news":[1]})"), Success, 0, "", false},
    Outcome{"empty", answered(200, ""), ServerError, 1003, "def_api_error\n code: 1003", true},
    Outcome{"null", answered(200, "null"), ServerError, 1003, "def_api_error\n code: 1003", true},
    Outcome{"noAnswer", {}, NetworkError, 0, "def_api_error_connection", false},
    Outcome{"maintenance", answered(503, R"({"code":2005})"), Maintenance, 0, "def_maintenance", true},
    Outcome{"refused", answered(400, R"({"code":2116,"name":"CoinNotEnough"})"), ServerError, 2116,
            "def_api_error\n code: 2116", true},
    Outcome{"newDay", answered(400, R"({"code":2004})"), ServerError, 2004, "ui_change_day", true},
    Outcome{"oldGame", answered(404, R"({"code":2005})"), ServerError, 2005, "def_require_update_app", true},
    Outcome{"oldTables", answered(500, R"({"code":2007})"), ServerError, 2007,
            "def_api_server_resource_update", true},
    Outcome{"fullDisk", answered(500, R"({"code":1012})"), ServerError, 1012, "def_disk_full", true},
    Outcome{"errorPage", answered(502, "<html>"), ServerError, 0, "def_api_error", true},
    Outcome{"notJson", answered(200, "<html>"), ServerError, 1003, "def_api_error\n code: 1003", true},
    Outcome{"cutJson", answered(200, R"({"current_level":3,"items":{"coin":)"), ServerError, 1003,
            "def_api_error\n code: 1003", true}),
    [](auto& info) { return info.param.name; });
// clang-format on

TEST_F(Sending, NeedsNoAnswerThatNobodyReads) {
    // An empty body under 200 is error 1003 in the table above; Unread lets an empty one count as
    // success.
    world.answer = [](auto&) { return answered(204, ""); };
    EXPECT_TRUE(expand({.Unread = true}));
}

// Compares with a fixed result. The sending test below calls signRequest itself and would still
// agree if both sides changed together; this one would not.
TEST(Signature, IsTheOneThatServersKnow) {
    EXPECT_EQ(signRequest("/shelf/expand", R"({"shelf_level_id":3})", "0123456789abcdef0123456789abcdef"),
              "e8d85a4a8d7d0dc6813e9341a02e1e0d17c1a5fc303b0ef3e2765c7d9e9ea857");
}

TEST_F(Sending, SignsExactlyWhatItSends) {
    outside.bundlesUpdatedAt = [] { return 77; };
    expand();
    on(mine, ask<ApiName::GachaRate>({.gacha_id = 5}));
    // A space, a slash and a letter outside ASCII all need escaping in a query; ü becomes its two
    // UTF-8 bytes, %C3%BC.
    on(mine, ask<ApiName::ResourceMetadata>({.suffix = "a b/ü"}));
    on(mine, ask<ApiName::ShelfLoad>());
    const auto header = [](const HttpRequest& request, std::string_view name) {
        // A missing header reads as empty text, so it fails a comparison instead of dereferencing
        // null.
        auto* value = headerIn(request.headers, name);
        return value ? *value : "";
    };
    ASSERT_EQ(world.requests.size(), 4u);
    const auto &post = world.requests[0], &get = world.requests[1];
    EXPECT_EQ(post.method + " " + post.url + " " + post.body,
              R"(POST http://game.test/shelf/expand {"shelf_level_id":3})");
    // The path is signed without the host, and the body exactly as it was sent.
    EXPECT_EQ(header(post, SignatureHeader), signRequest("/shelf/expand", post.body));
    EXPECT_EQ(header(post, "X-Asset-Updated-At"), "77");
    EXPECT_EQ(post.timeout, 10);
    EXPECT_EQ(get.method + " " + get.url + " " + get.body, "GET http://game.test/gacha/rate?gacha_id=5 ");
    // A GET signs its path without the query, together with an empty body.
    EXPECT_EQ(header(get, SignatureHeader), signRequest("/gacha/rate", ""));
    EXPECT_EQ(world.requests[2].url, "http://game.test/resource/metadata?suffix=a%20b%2F%C3%BC");
    // A POST without fields still carries an empty object.
    EXPECT_EQ(world.requests[3].body, "{}");
}

TEST_F(Sending, BlocksWhileItWaitsAndCanBeCancelled) {
    world.silent = true;
    CancelSource source;
    auto call = on(mine, ask<ApiName::HomeGet>({}, {.Cancel = source.token()}));
    auto quiet = on(mine, ask<ApiName::HomeGet>({}, {.Connecting = false}));
    // Two calls are waiting, but the one with Connecting = false is not counted.
    EXPECT_EQ(world.connecting, 1);
    tasks::frame(1);
    EXPECT_FALSE(call.done());
    source.cancel();
    // The cancelled wait ends in a frame, so one has to pass before the call is done.
    tasks::frame(1);
    ASSERT_TRUE(call.done());
    EXPECT_THROW(call.await_resume(), Cancelled);
    // This call has no token and keeps waiting, which shows that the source reached only its own
    // call.
    EXPECT_FALSE(quiet.done());
    EXPECT_EQ(world.connecting, 0);
    EXPECT_TRUE(world.messages.empty());
}

TEST_F(Sending, ReadsWhetherTheGameIsTooOld) {
    auto reply = answered(200, "{}");
    // Sends once with the given header and returns the flag. The flag is shared state that
    // outlives the call, so the order of the three checks below matters.
    const auto after = [&](const char* header) {
        reply.headers = {{"x-application-update-required", header}};
        world.answer = [&](auto&) { return reply; };
        expand();
        return ApplicationStatus::ShouldUpdateApplication;
    };
    EXPECT_TRUE(after("is true, soon"));
    reply.status = 500;
    // The flag is still true from the call before.
    EXPECT_TRUE(after("false")); // a failure says nothing
    reply.status = 200;
    // Only lower-case "true" somewhere in the value sets the flag: "is true, soon" did, "True"
    // clears it.
    EXPECT_FALSE(after("True"));
}

TEST_F(Sending, SwitchesOfDevelopersLeaveTheGameAlone) {
    EditorProfile::SetEnableMock(true);
    EditorProfile::SetEnableMockApi(ApiName::DeckGet, true);
    EXPECT_TRUE(EditorProfile::UseMock(ApiName::HomeGet));
    // While the general switch is on, the switch of a single call works the other way round:
    // DeckGet, set to true, is not mocked, and the untouched HomeGet is.
    EXPECT_FALSE(EditorProfile::UseMock(ApiName::DeckGet));
    const auto home = EditorProfile::GetMockResponse<Response::HomeGet>(ApiName::HomeGet);
    EXPECT_EQ(home.now, outside.now());
    EXPECT_TRUE(home.items);
    EXPECT_EQ(home.staffs.size(), 12u);
    // UseMock is true for HomeGet, yet a real request goes out.
    on(mine, ask<ApiName::HomeGet>());
    EXPECT_EQ(world.requests.size(), 1u);
}
