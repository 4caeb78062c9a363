/*
 * Fixes the numbers by which the program's code tells apart seasons, foods, staff, items, goals
 * and list settings. The enums are scoped and int32_t wide, so a number gets in or out by a cast,
 * and a cast can yield a value that no enumerator names; a switch over them needs a default, as
 * SortSave::find has. Several enums list the same subjects in another order or at an offset, so a
 * value has to be translated between them, not cast. Zero is often None, but sometimes it is a
 * real choice, and some enums have no zero, so a zeroed field does not mean the same everywhere.
 */
#pragma once
#include <cstdint>

// clang-format off: many short values to a line
// Numbers of the master data, the server and the saved files: a value never changes its meaning.

// The calendar and the weather
enum class SeasonType : int32_t {
    // LikeabilitySerifType repeats these six under the same numbers. A seventh season would meet
    // its BazaarOpen, which is 7.
    Wintergrim = 1, Dullahan = 2, Galdiris = 3, Elindor = 4, KahoOchou = 5, MisakaiNoKuni = 6
};
// std::tm counts its weekdays from Sunday as 0. Monday to Saturday agree with these numbers, but
// Sunday is 7 here and needs translating.
enum class WeekDayType : int32_t {
    Monday = 1, Tuesday = 2, Wednesday = 3, Thursday = 4, Friday = 5, Saturday = 6, Sunday = 7
};
enum class WeatherType : int32_t { None = 0, Sunny = 1, Rainy = 2 };
enum class CalendarEventCategory : int32_t {
    // The week of the month is the value less 2: WeekDayOfFirstWeek is 3 and WeekDayOfFourthWeek
    // is 6.
    CalendarId = 1, WeekDay = 2, WeekDayOfFirstWeek = 3, WeekDayOfSecondWeek = 4, WeekDayOfThirdWeek = 5,
    WeekDayOfFourthWeek = 6, Biweekly = 7
};
enum class CalendarEventType : int32_t { Bazaar = 1, CollaborationBazaar = 2, Birthday = 3 };

// Foods and customers
enum class FoodCategory : int32_t { None = 0, Japanese = 1, Oriental = 2, Western = 3 };
enum class FoodType : int32_t { None = 0, Drink = 1, Snack = 2, SideDish = 3, MainDish = 4, Dessert = 5 };
enum class FoodAttributeType : int32_t { None = 0, CookEfficiency = 3, FoodPopularity = 4 };
enum class FoodAttributeConditionsType : int32_t { None = 0, Season = 1, WeekDay = 2, Weather = 3 };
// The numbers rise from SS to H, so sorting upwards puts SS before S and H last. None, being 0,
// would come before SS unless it is handled first.
enum class FoodPopularityRankType : int32_t {
    None = 0, SS = 1, S = 2, A = 3, B = 4, C = 5, D = 6, E = 7, F = 8, G = 9, H = 10
};
enum class RecipeTextType : int32_t { Default = 0, Inspiration = 1 };
enum class CustomerType : int32_t { Human = 1, HumanYoung = 2, Elf = 3, Ogre = 4 };
enum class FoodOperationRestrictType : int32_t {
    None = 0, Lock = 1, Disable = 2, DisableForShelf = 3, LimitReached = 4
};

// Staff
enum class StaffJobType : int32_t { None = 0, Cook = 1, Seller = 2, Explorer = 3 };
// Western is 2 and Oriental 3, the reverse of FoodCategory. A cast between the two would swap them
// and leave only Japanese right.
enum class AbilityType : int32_t {
    None = 0, Japanese = 1, Western = 2, Oriental = 3, Hospitality = 4, Popularity = 5, Catering = 6, Mind = 7,
    Technique = 8, Power = 9
};
// The nine abilities in AbilityType's order, in three groups of three with the group in the tens.
// From ability a the value is 11 + (a - 1) / 3 * 10 + (a - 1) % 3: Hospitality, 4, becomes 21, and
// Power, 9, becomes 33.
enum class EnhanceType : int32_t {
    None = 0, Japanese = 11, Western = 12, Oriental = 13, Hospitality = 21, Popularity = 22, Catering = 23, Mind = 31,
    Technique = 32, Power = 33
};
// Cook, Seller and Explorer have the same numbers as in StaffJobType; the values from 4 on have no
// job there.
enum class StaffShiftType : int32_t {
    None = 0, Cook = 1, Seller = 2, Explorer = 3, BreakRoom = 4, AreaExplore = 5, Franchise = 6
};
// Equipment takes 4 here, so the places after it stand one higher than in StaffShiftType:
// BreakRoom is 5 here and 4 there, Franchise 7 and 6.
enum class StaffSelectDeckType : int32_t {
    None = 0, CookDeck = 1, SellerDeck = 2, ExploreDeck = 3, Equipment = 4, BreakRoom = 5, AreaExplore = 6,
    Franchise = 7
};
enum class StaffRestrictType : int32_t {
    None = 0, InsufficientHp = 1, FullHp = 2, RequiredMind = 3, RequiredTechnique = 4, RequiredPower = 5
};
// The single boosts are AbilityType plus 1 and the party boosts AbilityType plus 11: Mind, 7,
// gives MindBoost 8 and PartyMindBoost 18. AllBoost, 11, stands between the two rows, so neither
// can grow without meeting a taken number.
enum class SkillType : int32_t {
    None = 0, JapaneseBoost = 2, WesternBoost = 3, OrientalBoost = 4, HospitalityBoost = 5, PopularityBoost = 6,
    CateringBoost = 7, MindBoost = 8, TechniqueBoost = 9, PowerBoost = 10, AllBoost = 11, PartyJapaneseBoost = 12,
    PartyWesternBoost = 13, PartyOrientalBoost = 14, PartyHospitalityBoost = 15, PartyPopularityBoost = 16,
    PartyCateringBoost = 17, PartyMindBoost = 18, PartyTechniqueBoost = 19, PartyPowerBoost = 20,
    ResetCustomerTime = 1001, AttractCustomer = 1002, AttractElf = 1003, AttractOgre = 1004, SupportCook = 1005,
    BlockDamage = 1006, PartySupportCook = 1007, ReputationInsurance = 1008, FoodPopularityBoost = 1009,
    // The cuisines follow AbilityType's order, with Western before Oriental, not FoodCategory's.
    // The five kinds of food are FoodType plus 1015: Drink, 1, gives 1016 and Dessert, 5, gives
    // 1020. No enumerator has 1015 itself.
    KeepTrend = 1010, RestaurantOverTime = 1011, OrderBoostJapanese = 1012, OrderBoostWestern = 1013,
    OrderBoostOriental = 1014, OrderBoostDrink = 1016, OrderBoostSnack = 1017, OrderBoostSideDish = 1018,
    OrderBoostMainDish = 1019, OrderBoostDessert = 1020, ExploreDropBoost2 = 2000, ExploreDropBoost3 = 2001,
    ExploreDropBoost4 = 2002, ExploreDropQuality = 2003, ExploreDropBoostAll = 2004, ExploreReduceDamage = 2005,
    ExploreDoubleDrop = 2006, ExploreTreasureBoost = 2007
};
// Zero is a real condition here: a field left at 0 reads as Always, not as a missing one.
enum class SkillConditionsType : int32_t {
    Always = 0, Day = 1, Weather = 2, MoreHealth = 3, LessHealth = 4, ConnectStaff = 5, TimePeriod = 1001,
    FoodCategory = 1002, FoodType = 1003, PopularRestaurant = 1004, NotPopularRestaurant = 1005, MultipleOrder = 1006,
    ExplorablePoint = 2001, LessHealthForExplorer = 2002
};
enum class SkillMultiType : int32_t { Addition = 1, Multiplication = 2 };
enum class LikeabilityRewardType : int32_t { None = 0, Parameter = 1, Item = 2, Voice = 3, Story = 4 };
// Values 1 to 6 are SeasonType's own numbers, and the weather is WeatherType plus 9: Rainy, 2,
// gives 11.
enum class LikeabilitySerifType : int32_t {
    Normal = 0, CalendarWintergrim = 1, CalendarDullahan = 2, CalendarGaldiris = 3, CalendarElindor = 4,
    CalendarKahoOchou = 5, CalendarMisakaiNoKuni = 6, BazaarOpen = 7, MiddleHealth = 8, LowHealth = 9,
    WeatherSunny = 10, WeatherRainy = 11, TimeSlot = 12
};
enum class StoryFaceType : int32_t { Normal = 1, Smile = 2, Blush = 3, Delicious = 4, Surprise = 5, Worry = 6 };

// What can be owned and bought
enum class ItemType : int32_t {
    // These numbers are not shared with CurrencyType or ChallengeRewardType. Coin is 1 here and 2
    // in CurrencyType.
    None = 0, Coin = 1, Gem = 2, Stamina = 3, GachaTicket = 11, SpecialGachaTicket = 12, EquipmentOrb = 13,
    StaffRecovery = 14, EquipmentGlue = 15, PassengerTicket = 16, StaffLikeability = 17, CookingSpeedBooster = 19,
    Food = 30, Equipment = 31, Exterior = 32, Decoration = 33, DecorationMaterial = 34, StaffCostume = 35, Staff = 40,
    Spirit = 41, ExplorationDestinationUnlocked = 50, ExplorationTeamUnlocked = 51, StoryUnlocked = 60, AdBlock = 70,
    Chip = 90, ExchangePoint = 100
};
// Zero is Debug, so a field that was never set cannot be told from one set to Debug.
enum class OriginType : int32_t { // why something is given
    Debug = 0, ShopPackage = 4, ExplorationReward = 21, ExplorationTreasure = 22, ChallengeReward = 31,
    FarmReward = 41, DailyLoginBonus = 51, SpecialLoginBonus = 52, StartDashLoginBonus = 53, ComeBackLoginBonus = 54,
    TutorialCompleted = 61, GachaDraw = 71, MovieHome = 81, RestaurantAutoStock = 91, RestaurantMorningStock = 92,
    RestaurantRevenue = 93, Bazaar = 101, FoodBuy = 111, FoodCraft = 112, EquipmentUnequip = 121,
    EquipmentReinforce = 122, EquipmentSell = 123, RoadmapReward = 131, AreaReward = 141, FranchiseBaseReward = 151,
    FranchiseCookReward = 152, FranchiseSellerReward = 153, FranchiseExplorerReward = 154, InitialFranchise = 155,
    InitialDecoration = 161, DecorationCraft = 162, StaffLikeability = 171, StaffPromote = 172, StaffJoin = 173,
    Exchange = 191, ExchangeExpiredPoint = 192, Distribution = 1001, PersonalGift = 1002
};
enum class GachaDrawType : int32_t {
    Single = 1, Consecutive = 2, PaidSingleOnceADay = 3, PaidSingle = 4, PaidConsecutive = 5, Ticket = 6
};
enum class CurrencyType : int32_t { Free = 1, Coin = 2, Pearl = 3, PaidPearl = 4 };
enum class ShopType : int32_t { Limited = 1, Diamond = 2, Booster = 3, Stamina = 4 };
enum class DecorationType : int32_t { Counter = 1, Stove = 2, Table = 3, Wall = 4, Floor = 5, OutsideWall = 6 };
enum class PremiumPassType : int32_t { None = 0, BypassAd = 1 };
enum class RewardedMovieType : int32_t {
    None = 0, BreakRoomSkip = 1, StaminaRecover = 2, ExploreSkip = 3, HomeReward = 4, RestaurantBoost = 5
};
enum class CoolDownType : int32_t { None = 0, GameDay = 1, RealTime = 2 };

// Goals and what they open
enum class ChallengeGroupType : int32_t { Daily = 1, Weekly = 2, Total = 3, Event = 4 };
enum class ChallengeType : int32_t {
    Shelf = 1, Explore = 2, PlayDays = 3, FoodSellCountSum = 4, FoodCategory = 5, FoodType = 6, RestaurantRank = 7,
    FarmRank = 8, Staff = 9, CookStaff = 10, SellerStaff = 11, ExploreStaff = 12, FoodSellCount = 13, TotalSales = 14,
    BestSales = 15, LoginDays = 16, Story = 17, UseItem = 18, Bazaar = 19, UnlockDeckCock = 20, UnlockDeckSeller = 21,
    UnlockShelf = 22, UnlockBreakroom = 23, EquipItem = 24, PromteStaff = 25, FavoriteStaff = 26, EditUserName = 27,
    PerfectSales = 28, ShortageCook = 29, ShortageSeller = 30, SalesWithStaff = 31, UnlockFranchisesSum = 32,
    FranchisesSellsSum = 33, FranchisesCook = 34, UseAreaTickets = 35, UseDecorationMaterials = 36,
    UnlockAreasSum = 37, GoalLikeLevel = 38, GetLikeValue = 39, UseLikeItemCount = 40
};
// A numbering of its own, apart from ItemType: Staff is 3 here and 40 there, while 3 there is
// Stamina.
enum class ChallengeRewardType : int32_t {
    Pearl = 1, Item = 2, Staff = 3, Spirit = 4, Stamina = 5, Equipment = 6, UnlockStory = 11, UnlockExplore = 12,
    UnlockExploreTeam = 13, UnlockBazaar = 14, UnlockAreaExplore = 15, UnlcokFranchise = 16, BypassMovie = 21
};
// The numbers grow with progress, and a zeroed status reads as InProgress.
enum class ChallengeStatusType : int32_t { InProgress = 0, Achieved = 1, Received = 2 };
// The roles stand one higher than in StaffJobType: Cook is 2 here and 1 there, and 1 here is
// Explore.
enum class UnlockedConditionType : int32_t { None = 0, Explore = 1, Cook = 2, Seller = 3, BreakRoom = 4, Shelf = 5 };
// The values match those of ChallengeType, which is why they have gaps. FoodSellCount is 4, the
// number of FoodSellCountSum there; ChallengeType::FoodSellCount is 13.
enum class RoadmapType : int32_t { Explore = 2, FoodSellCount = 4, FarmRank = 8, BestSales = 15 };
enum class ScenarioUsageType : int32_t { None = 0, Challenge = 1, Restaurant = 2, Staff = 3, Tutorial = 4 };
// Challenge is 4 and Staff 1 here, but 1 and 3 in ScenarioUsageType.
enum class ScenarioTriggerType : int32_t { Staff = 1, FoodItem = 2, Scenario = 3, Challenge = 4 };
enum class InGameTutorialType : int32_t { None = 0, Area = 1, Franchise = 2, Decoration = 3 };
enum class FranchiseStatusType : int32_t { Locked = 0, Open = 1, StaffAssigned = 2 };
enum class ExploreRestartType : int32_t { Restarted = 0, Disbanded = 1, DisbandedByLowHealth = 2 };

// Lists and settings
enum class SortGroupType : int32_t { Food = 0, Staff = 1, Equipment = 2, Explore = 3, EquipmentSell = 4 };
enum class SortType : int32_t {
    Date = 1, Name = 2, DataId = 3, Count = 101, SellCount = 102, SelPrice = 103, FoodCategory = 105, FoodType = 106,
    // From Japanese to Power the value is AbilityType plus 202: Catering, 6, gives 208.
    FoodPopularity = 107, FoodCookTime = 108, Health = 201, Rarity = 202, Japanese = 203, Western = 204,
    Oriental = 205, Hospitality = 206, Popularity = 207, Catering = 208, Mind = 209, Technique = 210, Power = 211,
    HealthActualValue = 212, Likeability = 213, EnhanceType = 301, EnhancedValue = 302, ExploreStatus = 401
};
// SortSave::GetSortSetting compares these numbers with the types in the master data's filter
// settings and drops a stored food filter that has no row there. The cuisines are AbilityType plus
// 103, so Oriental, 3, gives 106.
enum class FilterType : int32_t {
    None = 0, Exist = 101, Craftable = 102, NotCraftable = 103, Japanese = 104, Western = 105, Oriental = 106,
    Drink = 107, Souvenir = 108, SideDish = 109, MainDish = 110, Dessert = 111, RainDay = 114, Holiday = 115,
    SpringSeason = 116, SummerSeason = 117, AutumnSeason = 118, WinterSeason = 119, IncreasedPopularity = 120,
    // The days start with Sunday, unlike WeekDayType. From its day d the food filter is 125 + d %
    // 7: Monday gives 126 and Sunday, 7, gives 125. The day skills work the same way from 209.
    NormalPopularity = 121, SellUnder999 = 122, SellUnder150 = 123, EventFood = 124, SundayFood = 125,
    MondayFood = 126, TuesdayFood = 127, WednesdayFood = 128, ThursdayFood = 129, FridayFood = 130,
    SaturdayFood = 131, NewUnlockedCraft = 132, Favorite = 133, FoodCountry1 = 134, FoodCountry2 = 135,
    FoodCountry3 = 136, FoodCountry4 = 137, FoodCountry5 = 138, FoodCountry6 = 139, Cook = 201, Seller = 202,
    Explorer = 203, Skill = 204, Equipment = 205, NoEquipment = 206, RainyDaySkill = 207, SunnyDaySkill = 208,
    SundaySkill = 209, MondaySkill = 210, TuesdaySkill = 211, WednesdaySkill = 212, ThursdaySkill = 213,
    // The enhancements are AbilityType plus 300, not EnhanceType: Hospitality is 304 here and 21
    // there.
    FridaySkill = 214, SaturdaySkill = 215, SkillIsActive = 216, EnhanceJapanese = 301, EnhanceWestern = 302,
    EnhanceOriental = 303, EnhanceHospitality = 304, EnhancePopularity = 305, EnhanceCatering = 306,
    EnhanceMind = 307, EnhanceTechnique = 308, EnhancePower = 309, EquipmentSkill = 310, NoEquipmentSkill = 311,
    PromotedEquipment = 312, EquipmentRarity1 = 313, EquipmentRarity2 = 314, EquipmentRarity3 = 315,
    EquipmentRarity4 = 316, EquipmentRarity5 = 317, NormalExplorablePoint = 401, EventExplorablePoint = 402
};
// A value needs its own case in SortSave::find to have a stored setting. None and StaffSelect have
// no case there, so a setting given for them is not kept.
enum class SortSaveType : int32_t {
    None = 0, FoodStock = 1, Compost = 2, StaffList = 11, StaffEquipmentList = 12, StaffSelect = 13, StaffSpirit = 14,
    StaffSelectDeck = 15, StaffSelectBreakRoom = 16, StaffSelectExplore = 17, Equipment = 21, Explore = 22,
    EquipmentEnhance = 23, LargeArea = 24, Franchise = 25, EquipmentSell = 26
};
enum class SettingOptionType : int32_t {
    ResetAutoReserve = 1, OpenBazaarAfterSales = 2, EnableStoreOperationOption = 3
};
// clang-format on
