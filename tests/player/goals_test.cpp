/*
 * Checks the reward a task shows, the refusal of names and the change to another account. The
 * first two put small tables into DataManager::Master and compare results case by case; the last
 * one works on real files in the data folder, because it is about what remains on disk when
 * writing fails.
 */
#include "data/tables/areas.h"
#include "data/tables/challenges.h"
#include "data/tables/foods.h"
#include "data/tables/general.h"
#include "data/tables/items.h"
#include "player/goals/challenge_helper.h"
#include "player/name_validator.h"
#include "player_state.h"

TEST_F(PlayerState, ATaskShowsItsMostImportantReward) {
    auto& master = DataManager::Master;
    master.Items =
        Datatable<ItemsMaster>({{.id = 2, .type = int(ItemType::Gem)}, {.id = 30005, .type = int(ItemType::Food)}});
    master.Foods = Datatable<FoodsMaster>({{.id = 5, .item_id = 30005}});
    // The task below has id 7, so the place it unlocks is 9; place 8 belongs to another task and
    // must not be picked.
    master.ExplorablePoints = Datatable<ExplorablePointsMaster>(
        {{.id = 8, .unlocked_challenge_id = 6}, {.id = 9, .unlocked_challenge_id = 7}});
    // For type 14 the shown id 3 comes from calendar_event_id of this row, and the icon 5 from the
    // food behind its item 30005.
    master.CalendarEventPools = Datatable<CalendarEventPoolsMaster>(
        {{.id = 1, .calendar_event_id = 3, .unlocked_challenge_id = 7, .item_id = 30005}});
    // The three lists are columns: the same index in each makes one reward.
    struct Case {
        List<int> types, values, counts;
        const char* shown; // kind, id, count, what the icon stands for
    };
    // The order of the columns does not decide: in the third case the second reward is shown. For
    // type 12 the id 9 comes from the table, and a count of 0 is shown as 1.
    const Case cases[] = {{{1, 12}, {2, 0}, {100, 0}, "12 9 1 0 "}, // a place goes before pearls
                          {{2, 6}, {30005, 2}, {4, 1}, "2 30005 4 5 "},
                          {{5, 1}, {3, 2}, {9, 10}, "1 2 10 0 "},
                          {{11}, {401}, {1}, "11 401 1 0 "},
                          {{14}, {0}, {1}, "14 3 1 5 "},
                          {{1, 2}, {2}, {1, 1}, "0 0 0 0 "}, // columns that do not fit
                          {{}, {}, {}, "0 0 0 0 "}};
    for (auto& c : cases) {
        const auto reward = ChallengeHelper::GetPrimaryRewardData({.id = 7,
                                                                   .challenge_reward_types = c.types,
                                                                   .challenge_reward_values = c.values,
                                                                   .challenge_reward_counts = c.counts});
        EXPECT_EQ(line(reward.RewardTypeInt, reward.RewardId, reward.RewardCount, reward.ItemViewData.Id), c.shown);
    }
}

TEST_F(PlayerState, NamesAreRefusedInEveryDisguise) {
    // The words are compared with the converted name. Level 1 prohibits, a word without a level
    // only warns, and level 2 has no effect on these names.
    DataManager::Master.CensoredWords =
        Datatable<CensoredWordsMaster>({{.id = 1, .word = "うんえい", .restrict_level = 1},
                                        {.id = 2, .word = "admin", .restrict_level = 1},
                                        {.id = 3, .word = "ねこ"},
                                        {.id = 4, .word = "old", .restrict_level = 2}});
    // Katakana becomes hiragana, and hyphen and space drop out; wide letters become narrow ones
    // but keep their case. That is why "Admin" passes while the wide and dotted "admin" does not.
    EXPECT_EQ(NameValidator::Convert("ア-イ ウ"), "あいう");
    EXPECT_EQ(NameValidator::Convert("ＡＢＣ１abc"), "ABC1abc");
    using enum NameValidator::RestrictLevel;
    // The middle dot is not dropped and breaks the word up, unlike the wide space. Where a name
    // holds both a warned and a prohibited word, the stricter result counts.
    const std::pair<const char*, NameValidator::RestrictLevel> cases[] = {
        {"ミナト", None},    {"ウン　エ・イ", None}, {"ウン　エイ", Prohibition},   {"ａd.m-in", Prohibition},
        {"Admin", None},     {"ネコ", Warning},      {"ネコうんえい", Prohibition}, {"old", None},
        {"🐈‍⬛", None}};
    for (auto& [name, level] : cases) EXPECT_EQ(NameValidator::ValidateName(name), level) << name;
    // The wide Japanese space counts as empty just like the ordinary one.
    EXPECT_TRUE(NameValidator::IsEmptyName(" 　"));
    EXPECT_FALSE(NameValidator::IsEmptyName(" 🐈"));
}

// The code of the transfer is used up by now: nothing but these credentials leads to the account.
TEST_F(PlayerState, AFullDiskCostsNobodyTheAccount) {
    user.Account.InitUserAccount("old", "secret");
    user.User.Profile.SavedTutorialCheckPoint = 7;
    user.User.Save();
    // A folder with something in it takes the name of the temporary file, so the account cannot be
    // saved.
    const auto inTheWay = outside.dataFolder + "/" + LocalSavePath::AccountSave + ".tmp";
    std::filesystem::create_directories(inTheWay + "/x");
    EXPECT_FALSE(user.MigrationUser("new", "other"));
    // Loaded from disk: a migration that failed must not have cleared the old player's save.
    EXPECT_EQ(LocalData::Load<UserSave>(LocalSavePath::UserSave).Profile.SavedTutorialCheckPoint, 7);
    std::filesystem::remove_all(inTheWay);
    // The same credentials work at the second try, and the password is then read back from the
    // file.
    EXPECT_TRUE(user.MigrationUser("new", "other"));
    EXPECT_EQ(AccountSave::Load().Password, "other");
}
