/*
 * Checks the server from outside, through real processes and sockets: its refusals at start,
 * signatures, the reading of raw requests, survival of a kill, ordered faults and the delivery of
 * files. Each test starts a server with its own temporary folder, so nothing carries over between
 * tests. Raw bytes go through say(), single requests through ask(), and typed records through
 * send() and refusal().
 */
#include "server.h"
#include <gtest/gtest.h>
#include <thread>

TEST(Server, StartsOnlyWithWhatItNeeds) {
    Server running;
    // The second folder keeps the causes apart: with its own data a rival can fail only over the
    // port, and with the shared data only over the data.
    const std::string content = (running.folder / "content").string(), other = (running.folder / "other").string();
    struct Case {
        std::vector<std::string> options;
        const char* says;
    };
    const Case cases[] = {
        {{"--content", content, "--data", other, "--port", std::to_string(running.port)}, "is taken"},
        {{"--content", content, "--data", (running.folder / "data").string()}, "Another game server is at work"},
        {{"--content", content, "--data", "/proc/nowhere"}, "cannot be used"},
        {{"--content", other, "--data", other}, "python3 content/build.py"},
        {{"--port", "many"}, "takes a number"}};
    // runServer() returns only when the process has ended, so each set of options must make the
    // server give up by itself, with exit code 1 and exactly one line of explanation.
    for (auto& [options, says] : cases) {
        const auto [code, said] = runServer(options);
        EXPECT_EQ(code, 1) << said;
        EXPECT_NE(said.find(says), std::string::npos) << said;
        EXPECT_EQ(std::ranges::count(said, '\n'), 1) << said;
    }
}

TEST(Server, AnswersOnlySignedRequestsOfKnownEndpoints) {
    Server server;
    server.enter();
    const std::string body = R"({"nickname":"Mia"})";
    const char* path = "/profile/update_nickname";
    EXPECT_EQ(server.ask("POST", path, body, Server::signature(path, body)).status, 200);
    // The signature belongs to the body with "Mia", so the same line sent with "Max" must be
    // refused.
    EXPECT_NE(
        server.ask("POST", path, R"({"nickname":"Max"})", Server::signature(path, body)).body.find("\"code\":1001"),
        std::string::npos);
    EXPECT_EQ(server.ask("POST", path, body).status, 401);
    // This signature fits its body, so the 400 comes from the broken JSON; likewise the 404 below
    // comes from the unknown path.
    EXPECT_EQ(server.ask("POST", path, "{", Server::signature(path, "{")).status, 400);
    EXPECT_EQ(server.ask("POST", "/nowhere", "{}", Server::signature("/nowhere", "{}")).status, 404);
    EXPECT_EQ(server.refusal<ApiName::ExchangeGet>(),
              ApiErrorCode::ApiAccessForbidden); // no rule: no invented success
    EXPECT_EQ(server.send<ApiName::AccountWhoami>().open_id.size(), 10u);
}

TEST(Server, ReadsRequestsInPiecesAndOneAfterTheOther) {
    Server server;
    const std::string news = "GET /notice/prod/ja/index.html HTTP/1.1\r\n", home = "GET /home HTTP/1.1\r\n";
    // The cuts fall inside the path and inside the JSON body, whose 13 bytes are {"advance":1}.
    // The second request follows that body in the same piece, so the server must stop at exactly
    // 13 bytes and keep the rest.
    const std::string heard = server.say({"POST /test/cl", "ock HTTP/1.1\r\nContent-Length: 13\r\n\r\n{\"adv",
                                          "ance\":1}" + home + "\r\n" + news + "Connection: close\r\n\r\n" + home});
    std::string statuses;
    for (size_t at = 0; (at = heard.find("HTTP/1.1 ", at)) != std::string::npos; at += 9)
        statuses += heard.substr(at + 9, 4);
    // The clock order gives 200, the unsigned /home 401 and the notice 200. The last /home comes
    // after "Connection: close" and gets no answer.
    EXPECT_EQ(statuses, "200 401 200 ") << heard;

    // Each request has a connection of its own. Contradictory or negative lengths give 400, a
    // length beyond 64 bits 413, a chunked body 411, a foreign Origin 403, and a head that runs on
    // for 70,000 bytes 431.
    for (auto& [request, status] :
         std::map<std::string, std::string>{{"hello\r\n\r\n", "400"},
                                            {news + "Content-Length: 0\r\nContent-Length: 9\r\n\r\n", "400"},
                                            {news + "Content-Length: -1\r\n\r\n", "400"},
                                            {news + "Content-Length: 99999999999999999999\r\n\r\n", "413"},
                                            {news + "Transfer-Encoding: chunked\r\n\r\n", "411"},
                                            {home + "Connection: close\r\nOrigin: http://a.page\r\n\r\n", "403"},
                                            {news + std::string(70000, 'x'), "431"}})
        EXPECT_EQ(server.say({request}).substr(0, 12), "HTTP/1.1 " + status) << request.substr(0, 100);
}

// Renames the player as fast as it can while a second thread kills the server, then restarts it on
// the same data and looks at which name was kept.
TEST(Server, LosesNothingItAnsweredWhenKilled) {
    Server server;
    const auto account = server.enter();
    for (int round = 0; round < 20; ++round) {
        int answered = 0;
        std::thread killer([&] {
            // The product is taken before the remainder, so the delay runs 3, 8, 13 up to 38
            // milliseconds and begins again at 3 in round 8.
            std::this_thread::sleep_for(std::chrono::milliseconds(3 + 5 * round % 40));
            server.kill();
        });
        for (int n = 1; n < 100000; ++n) {
            // The names grow through all rounds, as n stays below 100,000: the fifth name of round
            // 3 is 300005. A name left from an earlier round can therefore not pass for a new one.
            const std::string body = "{\"nickname\":\"" + std::to_string(round * 100000 + n) + "\"}",
                              path = "/profile/update_nickname";
            const auto heard = server.ask("POST", path, body, Server::signature(path, body));
            // An answer that was cut short does not count as given.
            if (heard.status != 200 || !heard.whole) break;
            answered = round * 100000 + n;
        }
        // The thread must be done before start(), since both change the process number.
        killer.join();
        server.start();
        const auto login =
            server.send<ApiName::AccountLogin>({.open_id = account.open_id, .password = account.password});
        const int kept = login.nickname.empty() ? 0 : std::stoi(login.nickname);
        // The kill may fall between storing a name and answering, so one name more than the last
        // answered is right; one less would be a loss. If no answer came in this round there is
        // nothing to compare.
        if (answered > 0) EXPECT_TRUE(kept == answered || kept == answered + 1) << kept << " after " << answered;
    }
}

TEST(Server, BreaksAnswersForTests) {
    Server server;
    server.enter();
    const auto home = [&] { return server.ask("GET", "/home", {}, Server::signature("/home")); };
    const auto fault = [&](const std::string& order) {
        EXPECT_EQ(server.ask("POST", "/test/fault", order).status, 200);
    };
    fault(R"({"path": "/home", "kind": "error", "code": 2004})");
    EXPECT_NE(home().body.find("2004"), std::string::npos);
    fault(R"({"path": "*", "kind": "closed"})");
    EXPECT_EQ(home().status, 503);
    fault(R"({"path": "/home", "kind": "bare"})");
    EXPECT_EQ(home().status, 500);
    fault(R"({"path": "/home", "kind": "empty"})");
    EXPECT_TRUE(home().body.empty());
    fault(R"({"path": "/home", "kind": "garbage"})");
    EXPECT_EQ(home().body[0], '<');
    fault(R"({"path": "/home", "kind": "cut", "after": 20})");
    const auto cut = home();
    EXPECT_EQ(cut.body.size(), 20u);
    // The head announces the full length, so ask() sees that 20 bytes are not the whole body.
    EXPECT_FALSE(cut.whole);
    fault(R"({"path": "/home", "kind": "lost"})");
    // Status 0 means that no complete head arrived.
    EXPECT_EQ(home().status, 0);
    fault(R"({"path": "/home", "kind": "delay", "milliseconds": 50, "times": 2})");
    // A delay of 50 milliseconds stays well within the two seconds that ask() waits for data.
    for (int i = 0; i < 3; ++i) EXPECT_EQ(home().status, 200);

    // Without "--test" the paths for ordering faults do not exist.
    Server strict({});
    EXPECT_EQ(strict.ask("POST", "/test/fault", R"({"path": "/home", "kind": "lost"})").status, 404);
}

TEST(Server, DeliversContentAndNothingElse) {
    Server server;
    EXPECT_EQ(server.ask("GET", "/bundles/prod/assets/android/food_icon-0a1b").body, "art");
    // Dots plain and percent-encoded, a file outside the public paths, a folder and a null byte:
    // all must look like files that are not there.
    for (const char* path :
         {"/bundles/prod/assets/android/../players/new.json", "/bundles/prod/assets/android/%2e%2e/players/new.json",
          "/players/new.json", "/notice/prod/../../../data/server.db", "/notice/prod/ja", "/notice/prod/%00"})
        EXPECT_EQ(server.ask("GET", path).status, 404) << path;

    const char* news = "/notice/prod/ja/index.html";
    const auto head = server.ask("HEAD", news);
    const size_t at = head.head.find("Last-Modified: ");
    ASSERT_NE(at, std::string::npos);
    // Cuts out the date between the 15 characters of "Last-Modified: " and the line's end, to send
    // it back exactly as the server wrote it.
    const std::string changed = head.head.substr(at + 15, head.head.find('\r', at) - at - 15);
    EXPECT_EQ(server.ask("HEAD", news, {}, "If-Modified-Since: " + changed + "\r\n").status, 304);
    EXPECT_EQ(server.ask("HEAD", news, {}, "If-Modified-Since: Mon, 01 Jan 2001 00:00:00 GMT\r\n").status, 200);

    server.ask("POST", "/test/maintenance", R"({"until": 1234})");
    EXPECT_EQ(server.ask("GET", "/notice/prod/maintenance.txt").body, "1234");
    // An unsigned /home would otherwise get 401, so maintenance is looked at before the signature,
    // while the notice above is still delivered.
    EXPECT_EQ(server.ask("GET", "/home").status, 503);
}
