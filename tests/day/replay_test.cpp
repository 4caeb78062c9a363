/*
 * Makes one test of each recorded day: plays it again and compares the outcome as JSON, so that a
 * failure shows both in readable form.
 */
#include "base/json.h"
#include "support/replay.h"
#include <filesystem>
#include <gtest/gtest.h>

// Every file of replays/ is a test: the day ends as it is written there.
static std::vector<std::string> recorded() {
    std::vector<std::string> files;
    for (auto& file : std::filesystem::directory_iterator(replay::folder())) files.push_back(file.path());
    // A directory is listed in no particular order; sorting keeps that of the tests stable.
    std::ranges::sort(files);
    return files;
}

class Replays : public testing::TestWithParam<std::string> {};

TEST_P(Replays, EndAsRecorded) {
    const auto replay = replay::read(GetParam());
    ASSERT_TRUE(replay);
    EXPECT_EQ(toJson(replay::play(*replay)), toJson(replay->outcome)) << replay->about;
}

INSTANTIATE_TEST_SUITE_P(Day, Replays, testing::ValuesIn(recorded()), [](auto& info) {
    std::string name = std::filesystem::path(info.param).stem();
    // GoogleTest allows only letters, digits and underscores in names.
    std::ranges::replace_if(name, [](char c) { return !std::isalnum(c); }, '_');
    return name;
});
