/*
 * Checks that a chat post counts as taken only when status 200 comes with a JSON body whose ok is
 * true, and that two reports with the same title get separate files.
 */
#include "base/files.h"
#include "debug/report.h"
#include "support/recorded_outside.h"
#include <gtest/gtest.h>

TEST(Reports, CountAsTakenOnlyIfTheServiceSaysSo) {
    RecordedOutside world;
    SlackConnect::SlackApiRoot = "http://chat.test/api/";
    SlackConnect service("token", "channel");
    std::vector<bool> taken;
    Owner mine;
    service.OnPostMessage().subscribe(mine, [&](bool ok) { taken.push_back(ok); });
    // Neither half is enough alone: 200 with ok false fails, and so does 500 with ok true. Each
    // send must report exactly once, or the five results would not line up.
    for (auto& answer : std::vector<HttpAnswer>{{HttpAnswer::Answered, 200, {}, R"({"ok":true})"},
                                                {HttpAnswer::Answered, 200, {}, R"({"ok":false})"},
                                                {HttpAnswer::Answered, 200, {}, "<html>"},
                                                {HttpAnswer::Answered, 500, {}, R"({"ok":true})"},
                                                {HttpAnswer::NoAnswer}}) {
        world.answer = [&](auto&) { return answer; };
        service.SendMessage("cold soup");
    }
    EXPECT_EQ(taken, (std::vector{true, false, false, false, false}));
}

TEST(Reports, InFilesReplaceNoOther) {
    RecordedOutside world;
    const QImage picture(8, 8, QImage::Format_RGB32);
    const auto first = WriteReport("Day 3", "the log", "cold soup", {}),
               second = WriteReport("Day 3", "", "", picture);
    EXPECT_NE(first, second);
    EXPECT_NE(files::read(first).value_or("").find("the log"), std::string::npos);
    // The picture lies beside its report, under the same name with the last four characters
    // replaced by .jpg.
    EXPECT_TRUE(files::exists(second.substr(0, second.size() - 4) + ".jpg"));
}
