/*
 * Checks that opting out deletes the events written so far and that later ones are no longer
 * written.
 */
#include "base/files.h"
#include "base/outside.h"
#include "engine/analytics.h"
#include "support/temporary_folder.h"
#include <gtest/gtest.h>

TEST(Analytics, WhoLeavesForGoodIsForgotten) {
    TemporaryFolder folder;
    outside.dataFolder = folder.path;
    outside.now = [] { return int64_t(1); };
    AnalyticsManager::Instance().Init("4711");
    AnalyticsManager::AfChangeDay();
    EXPECT_TRUE(files::exists(folder.path + "/events.log"));
    AnalyticsManager::Instance().OptOut();
    // Would bring the file back if events were still recorded.
    AnalyticsManager::AfChangeDay();
    EXPECT_FALSE(files::exists(folder.path + "/events.log"));
}
