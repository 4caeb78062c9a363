/*
 * Gives the screens their player-facing words through free functions. The lookups take an id or
 * value and read the text table at the time of the call, so a string that a view keeps does not
 * follow a later change of the table. Costs, challenges and roadmap entries build on those
 * lookups, while the functions from FormatNumber on work without the table.
 */
#pragma once
#include "data/enums.h"
#include "data/tables.h"
#include <string>
#include <vector>

// Declared only, since the functions below take them by reference; code that fills or reads one
// needs its full definition.
struct ItemViewData;
struct ServerRewardData;

// The answer of SkillText; Description is empty where there is no skill.
struct TextData {
    std::string Name, Description;
};

// From ids and values to the words of the text table. A key without a text gives nothing.
namespace Word {
std::string ItemName(int itemId);
std::string ItemDescription(int itemId);
// Takes the id of the food itself; a caller that holds an item id needs FoodNameByItemID.
std::string FoodName(int foodId);
std::string FoodNameByItemID(int itemId);
std::string FoodAttributeName(int attributeId);
std::string StaffName(int staffId);
std::string StaffNameSingleLine(int staffId);
std::string StaffJoinSerif(int staffId);
std::string CharacterName(int characterId);
std::string StaffJoin(int staffId);
std::string StaffDescription(int staffId);
std::string StaffFlavor(int staffId);
std::string StaffCostumeName(int costumeId);
std::string StaffCountryName(int country);
std::string StaffEquipping(int staffId);
std::string StaffLikeabilitySerif(int serifId, bool hasPart, int part);
std::string Season(int season);
std::string ShopProductName(int shopId);
std::string ShopProductDisplay(int shopId);
std::string SortText(int sortType);
std::string FilterText(int filterType);
// False means that the table has no such key; text is overwritten even then.
bool TryGetFilterText(int filterType, std::string& text);
std::string FilterCategoryText(int category);
std::string CalendarEventName(int eventId);
std::string CalendarEventDescription(int eventId);
std::string ExplorablePoint(int pointId);
std::string ScenarioTitle(int scenarioId);
std::string EventTitle(int eventId);
std::string StoryMainChapterTitle(int chapter);
std::string VoiceLabel(const std::string& voiceAsset);
std::string GachaEvent(int eventId);
std::string NewsTitle(int newsPopupId);
std::string NewsText(int newsPopupId);
std::string ChallengeHint(int challengeId);
std::string ChallengeTitleDifficulty(int difficulty);
std::string DecorationName(int decorationId);
std::string DecorationTypeName(int decorationType);
std::string DecorationBonusSkillDescription(int bonusId);
std::string DecorationBonusTitle(int targetCount);
std::string LargeAreaName(int largeAreaId);
std::string SmallAreaName(int smallAreaId);
std::string FranchiseName(int franchiseId);
TextData SkillText(int skillId);

std::string AbilityName(AbilityType type);
std::string EnhanceTypeString(EnhanceType type);
std::string EnhanceTypeLetter(EnhanceType type);
// These three name the abilities of a job in their fixed order, or give nothing for a job without
// abilities.
std::string AbilityA(StaffJobType job);
std::string AbilityB(StaffJobType job);
std::string AbilityC(StaffJobType job);
std::string FoodCategoryName(FoodCategory category);
std::string FoodCategoryLetter(FoodCategory category);
std::string FoodEventCategoryLetter();
std::string Trend(FoodCategory category);
std::string FoodTypeName(FoodType type);
std::string StaffJobName(StaffJobType job);
std::string Weather(WeatherType weather);
std::string Weekday(WeekDayType day);
std::string WeekdayShort(WeekDayType day);
std::string WeekdayMedium(WeekDayType day);
// defaultType decides only where sortType has no label of its own.
std::string SortFoodLabel(int sortType, int defaultType);
std::string CraftableText(bool craftable);
std::string PopularityText(int popularity);
std::string RewardName(const ServerRewardData& reward);
std::string RewardDescription(const ServerRewardData& reward);

std::string Cost(const ItemViewData& cost);
std::string UnlockText(const std::string& key, const ItemViewData& cost);
std::string Count(int count);
std::string Days(int days);

std::string Challenge(const ChallengesMaster& row);
// With fewer than two eventFoods the text is the same as from Challenge.
std::string ChallengeTitleEventFoods(const ChallengesMaster& row, const std::vector<int>& eventFoods);
std::string RoadmapTitle(int id, bool unlocked);
std::string RoadmapDescription(int id, bool unlocked);
// For a type that counts food sales, target is an item id; 0 asks for the sum.
std::string RoadmapTargetText(int type, int target);

std::string FormatNumber(int64_t value); // 1,234,567
std::string CountCross(int count);       // ×3
std::string PlusValueProgressText(int plusValue, int maxPlusValue);
std::string BpToPercentageText(int rate); // 2550: 25.5%
// Ten thousand parts per million make one percent: 12500 gives 1.25%.
std::string PpmToPercentageText(int rate);
std::string FormatFoodNumber(int foodNumber); // the last three digits
std::string TextColor(const std::string& colorCode, const std::string& text);
std::string JoinWithComma(const std::vector<std::string>& texts);
// Removes the tags but keeps what stands between them, even the words that MaskText would hide.
std::string DeleteRichTextFormat(const std::string& text);
std::string MaskText(const std::string& text); // hides what the player must not know yet
} // namespace Word
