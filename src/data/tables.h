/*
 * Keeps one list of the master tables and turns it into forward declarations of their row types.
 * MASTER_TABLES takes the name of another macro and calls it once per table with the row type, the
 * archive name and the member, so code that defines its own three-argument macro can produce
 * declarations, members or loading steps from the same entries, in the same order. Nothing
 * separates the entries, so the macro passed in must bring its own semicolon or comma. The order
 * is not that of the archive names: "general_client" stands before "general", and sorting by that
 * column would move tables.
 */
#pragma once
// Only the names of the tables' rows: a new column compiles anew who reads that table. Include it from data/tables/.

// clang-format off
// The master tables in their fixed order: row type, name in the archive, member of DataTableProperty.
#define MASTER_TABLES(X)                                                                               \
    X(AreasMaster, "areas", Areas)                                                                     \
    X(CalendarEventPoolsMaster, "calendar_event_pools", CalendarEventPools)                            \
    X(CalendarEventsMaster, "calendar_events", CalendarEvents)                                         \
    X(CalendarsMaster, "calendars", Calendars)                                                         \
    X(CensoredWordsMaster, "censored_words", CensoredWords)                                            \
    X(ChallengeEventsMaster, "challenge_events", ChallengeEvents)                                      \
    X(ChallengeUnlockedConditionsMaster, "challenge_unlocked_conditions", ChallengeUnlockedConditions) \
    X(ChallengesMaster, "challenges", Challenges)                                                      \
    X(CurrenciesMaster, "currencies", Currencies)                                                      \
    X(CurrencyPoolsMaster, "currency_pools", CurrencyPools)                                            \
    X(CurrencyShopsMaster, "currency_shops", CurrencyShops)                                            \
    X(CustomerPoolsMaster, "customer_pools", CustomerPools)                                            \
    X(DecorationBonusesMaster, "decoration_bonuses", DecorationBonuses)                                \
    X(DecorationsMaster, "decorations", Decorations)                                                   \
    X(EquipmentGlueRatesMaster, "equipment_glue_rates", EquipmentGlueRates)                            \
    X(EquipmentMaterialRatesMaster, "equipment_material_rates", EquipmentMaterialRates)                \
    X(EquipmentRaritiesMaster, "equipment_rarities", EquipmentRarities)                                \
    X(EquipmentRatesMaster, "equipment_rates", EquipmentRates)                                         \
    X(EquipmentSkillPoolsMaster, "equipment_skill_pools", EquipmentSkillPools)                         \
    X(EquipmentsMaster, "equipments", Equipments)                                                      \
    X(ExplorablePointsMaster, "explorable_points", ExplorablePoints)                                   \
    X(ExplorationRewardRatePoolsMaster, "exploration_reward_rate_pools", ExplorationRewardRatePools)   \
    X(ExplorationTreasurePoolsMaster, "exploration_treasure_pools", ExplorationTreasurePools)          \
    X(FarmLevelsMaster, "farm_levels", FarmLevels)                                                     \
    X(FilterSettingsMaster, "filter_settings", FilterSettings)                                         \
    X(FoodAttributesMaster, "food_attributes", FoodAttributes)                                         \
    X(FoodCraftsMaster, "food_crafts", FoodCrafts)                                                     \
    X(FoodRecipesMaster, "food_recipes", FoodRecipes)                                                  \
    X(FoodsMaster, "foods", Foods)                                                                     \
    X(FranchisePopularitiesMaster, "franchise_popularities", FranchisePopularities)                    \
    X(FranchiseRewardPoolsMaster, "franchise_reward_pools", FranchiseRewardPools)                      \
    X(FranchisesMaster, "franchises", Franchises)                                                      \
    X(GachaEventsMaster, "gacha_events", GachaEvents)                                                  \
    X(GachaPoolsMaster, "gacha_pools", GachaPools)                                                     \
    X(GeneralClientMaster, "general_client", GeneralClient)                                            \
    X(GeneralMaster, "general", General)                                                               \
    X(InitialItemsMaster, "initial_items", InitialItems)                                               \
    X(ItemsMaster, "items", Items)                                                                     \
    X(LikeabilitiesMaster, "likeabilities", Likeabilities)                                             \
    X(LikeabilityItemsMaster, "likeability_items", LikeabilityItems)                                   \
    X(LikeabilityParametersMaster, "likeability_parameters", LikeabilityParameters)                    \
    X(LikeabilitySerifsMaster, "likeability_serifs", LikeabilitySerifs)                                \
    X(LoginBonusPoolsMaster, "login_bonus_pools", LoginBonusPools)                                     \
    X(LoginBonusesMaster, "login_bonuses", LoginBonuses)                                               \
    X(MoviesMaster, "movies", Movies)                                                                  \
    X(NewsPopupsMaster, "news_popups", NewsPopups)                                                     \
    X(PromotedStaffRewardsMaster, "promoted_staff_rewards", PromotedStaffRewards)                      \
    X(RaritiesMaster, "rarities", Rarities)                                                            \
    X(RoadmapsMaster, "roadmaps", Roadmaps)                                                            \
    X(ScenarioMainChaptersMaster, "scenario_main_chapters", ScenarioMainChapters)                      \
    X(ScenarioTriggersMaster, "scenario_triggers", ScenarioTriggers)                                   \
    X(ScenariosMaster, "scenarios", Scenarios)                                                         \
    X(ShelfLevelsMaster, "shelf_levels", ShelfLevels)                                                  \
    X(ShopLevelsMaster, "shop_levels", ShopLevels)                                                     \
    X(ShopOrderParametersMaster, "shop_order_parameters", ShopOrderParameters)                         \
    X(SkillConditionsMaster, "skill_conditions", SkillConditions)                                      \
    X(SkillsMaster, "skills", Skills)                                                                  \
    X(SortSettingsMaster, "sort_settings", SortSettings)                                               \
    X(StaffCostumesMaster, "staff_costumes", StaffCostumes)                                            \
    X(StaffParametersMaster, "staff_parameters", StaffParameters)                                      \
    X(StaffPicturesMaster, "staff_pictures", StaffPictures)                                            \
    X(StaffPositionsMaster, "staff_positions", StaffPositions)                                         \
    X(StaffsMaster, "staffs", Staffs)                                                                  \
    X(TrendPercentagesMaster, "trend_percentages", TrendPercentages)                                   \
    X(UnlockedConditionsMaster, "unlocked_conditions", UnlockedConditions)                             \
    X(WeatherTablesMaster, "weather_tables", WeatherTables)
// clang-format on

#define X(Row, name, Member) struct Row;
// Here X uses only the first argument and drops the other two: X(AreasMaster, "areas", Areas)
// becomes "struct AreasMaster;", and so on down to WeatherTablesMaster. The types stay incomplete,
// which is enough for pointers, references and function declarations; reading a column, taking
// sizeof or holding a row by value needs the header that defines the row. Repeating such a
// declaration before or after the full definition does no harm, so the order of the includes is
// free. X must be defined before this line, since the list expands here, and is dropped right
// after so that the short name is free for the next user of the list.
MASTER_TABLES(X)
#undef X
