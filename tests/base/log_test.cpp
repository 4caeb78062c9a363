/*
 * Logs 2003 lines and expects the first 1003 to have been dropped, which leaves 1004 to 2003.
 */
#include "base/log.h"
#include <gtest/gtest.h>

TEST(RecentLines, KeepTheLatestThousandInTheirOrder) {
    RecentLines lines;
    for (int i = 1; i <= 2003; ++i) lines.Log(std::to_string(i));
    const auto logs = lines.Logs();
    ASSERT_EQ(logs.size(), 1000u);
    EXPECT_EQ(logs.front(), "1004");
    EXPECT_EQ(logs.back(), "2003");
    lines.Clear();
    EXPECT_TRUE(lines.Logs().empty());
}
