/*
 * Turns ids, enumeration values and master rows into the words shown to the player. The lookups
 * join a key prefix with a number, or a shared enumeration word with a suffix, and ask TextManager
 * for the key; sentences also get names, counts or costs put into their placeholders. The helpers
 * of the unnamed namespace hold the rules for ids of zero, optional keys and values without a
 * word, and the public functions build on them and on each other. The last functions work on plain
 * strings: they format numbers, join lists and strip or mask markup.
 */
#include "word.h"
#include "base/utf.h"
#include "data/data_manager.h"
#include "data/tables/challenges.h"
#include "data/tables/foods.h"
#include "data/text_manager.h"
#include "staff/abilities.h"
#include "views/item_view_data.h"
#include <algorithm>
#include <cstdio>
#include <regex>

namespace {
std::string get(const std::string& key) { return TextManager::Get(key); }
std::string get(const std::string& pattern, int id) { return get(pattern + std::to_string(id)); }
// Id 0 stands for nobody or nothing here, so it gives an empty string without a lookup.
std::string getUnlessZero(const std::string& pattern, int id) { return id == 0 ? "" : get(pattern, id); }
// For texts that an id may lack: the key is checked first, and a missing one gives an empty
// string.
std::string getIfThere(const std::string& key) { return TextManager::HasKey(key) ? get(key) : ""; }
std::string with(const std::string& key, const std::string& name, const std::string& value) {
    return TextManager::ReplaceWithKey(key, name, value);
}

// The words that values of an enumeration share in their keys: ui_japanese, ui_japanese_short …
std::string abilityWord(EnhanceType type) {
    switch (type) {
    case EnhanceType::Japanese: return "ui_japanese";
    case EnhanceType::Western: return "ui_western";
    case EnhanceType::Oriental: return "ui_oriental";
    case EnhanceType::Hospitality: return "ui_hospitality";
    case EnhanceType::Popularity: return "ui_popularity";
    case EnhanceType::Catering: return "ui_catering";
    case EnhanceType::Mind: return "ui_mind";
    case EnhanceType::Technique: return "ui_technique";
    case EnhanceType::Power: return "ui_power";
    default: return "";
    }
}
std::string categoryWord(FoodCategory category) {
    switch (category) {
    case FoodCategory::Japanese: return "ui_japanese";
    case FoodCategory::Oriental: return "ui_oriental";
    case FoodCategory::Western: return "ui_western";
    default: return "";
    }
}
std::string weekdayWord(WeekDayType day) {
    // Place 0 is a filler, so that the value of the day is the index, from 1 for ui_monday to 7
    // for ui_sunday; the check below keeps other values from reading outside the array.
    static const char* words[] = {"",          "ui_monday",   "ui_tuesday", "ui_wednesday", "ui_thursday",
                                  "ui_friday", "ui_saturday", "ui_sunday"};
    return int(day) >= 1 && int(day) <= 7 ? words[int(day)] : "";
}
// Without the test for an empty word, a value that has none would look up the bare suffix, such as
// _short, as a key.
std::string suffixed(const std::string& word, const char* suffix) { return word.empty() ? "" : get(word + suffix); }

// One switch serves both texts of a reward, and name chooses between them, so a new type needs
// both its name and its description here. Types not listed give an empty string.
std::string rewardText(const ServerRewardData& reward, bool name) {
    constexpr int staminaItem = 3;
    const auto item = [name](int id) { return name ? Word::ItemName(id) : Word::ItemDescription(id); };
    const auto opened = [name](const char* what) {
        return get(std::string(name ? "ui_reward_name_" : "ui_reward_description_") + what);
    };
    switch (reward.RewardType()) {
    case ChallengeRewardType::Pearl:
    case ChallengeRewardType::Item:
    case ChallengeRewardType::Spirit:
    case ChallengeRewardType::Equipment: return item(reward.ItemViewData.ItemMasterId);
    case ChallengeRewardType::Stamina: return item(staminaItem);
    case ChallengeRewardType::Staff:
        return name ? Word::StaffName(reward.RewardId) : Word::StaffJoin(reward.RewardId);
    case ChallengeRewardType::UnlockStory: return opened("story");
    case ChallengeRewardType::UnlockExplore: return opened("explore");
    case ChallengeRewardType::UnlockExploreTeam: return opened("explore_team");
    case ChallengeRewardType::UnlockBazaar: return opened("bazaar");
    case ChallengeRewardType::UnlockAreaExplore: return opened("area");
    case ChallengeRewardType::UnlcokFranchise: return opened("franchise");
    default: return "";
    }
}

// Writes at most seven significant digits and no trailing zeros: 25.5 stays 25.5, and 30 gets no
// decimal point. From ten million on, this format changes to an exponent.
std::string shortNumber(float n) {
    char text[32];
    std::snprintf(text, sizeof text, "%.7g", double(n));
    return text;
}

template <class List, class F> std::string joined(const List& targets, F name) {
    std::vector<std::string> names;
    for (int target : targets) names.push_back(name(target));
    return Word::JoinWithComma(names);
}

// Gives what Challenge puts in the place of its targets. What the numbers in the list mean depends
// on the type of challenge: items, categories, food types, scenarios, events, staff or a bare
// number.
std::string challengeTargets(const ChallengesMaster& row) {
    const auto& targets = row.challenge_targets;
    // The types that take a single target read only this one. With an empty list it is 0, which
    // prints as 0 among the numbers and as nothing for staff.
    const int first = targets.empty() ? 0 : targets.front();
    switch (ChallengeType(row.challenge_type)) {
    case ChallengeType::Shelf:
    case ChallengeType::FoodSellCountSum:
        // An empty list means that any food counts, so a general wording replaces the names.
        return targets.empty() ? get("challenge_any_food") : joined(targets, Word::FoodNameByItemID);
    case ChallengeType::FoodCategory:
        return joined(targets, [](int t) { return Word::FoodCategoryName(FoodCategory(t)); });
    case ChallengeType::FoodType: return joined(targets, [](int t) { return Word::FoodTypeName(FoodType(t)); });
    case ChallengeType::RestaurantRank:
    case ChallengeType::FarmRank:
    case ChallengeType::Staff:
    case ChallengeType::CookStaff:
    case ChallengeType::SellerStaff:
    case ChallengeType::ExploreStaff:
    case ChallengeType::FoodSellCount:
    case ChallengeType::ShortageCook:
    case ChallengeType::ShortageSeller: return std::to_string(first);
    case ChallengeType::Story: return Word::ScenarioTitle(first);
    case ChallengeType::UseItem:
    case ChallengeType::UseDecorationMaterials: return joined(targets, Word::ItemName);
    case ChallengeType::Bazaar:
        return targets.empty() ? get("challenge_any_bazaar") : joined(targets, Word::CalendarEventName);
    case ChallengeType::SalesWithStaff:
    case ChallengeType::GoalLikeLevel:
    case ChallengeType::GetLikeValue: return Word::StaffName(first);
    default: return "";
    }
}
} // namespace

namespace Word {
std::string ItemName(int id) { return get("item_name_", id); }
std::string ItemDescription(int id) { return get("item_desc_", id); }
// The name belongs to the item of the food, so the food id is first changed into an item id. An
// unknown food falls back to item 0.
std::string FoodName(int id) {
    auto* food = DataManager::GetFoodsMaster(id);
    return ItemName(food ? food->item_id : 0);
}
std::string FoodNameByItemID(int id) { return ItemName(id); }
std::string FoodAttributeName(int id) { return getUnlessZero("food_attribute_", id); }
std::string StaffName(int id) { return getUnlessZero("staff_name_", id); }
std::string StaffNameSingleLine(int id) { return getUnlessZero("staff_name_singleline_", id); }
std::string StaffJoinSerif(int id) { return getUnlessZero("staff_join_serif_", id); }
std::string CharacterName(int id) { return getUnlessZero("character_name_", id); }
// Id 0 is caught before the sentence is built, which would otherwise have a gap where the name
// belongs.
std::string StaffJoin(int id) { return id == 0 ? "" : with("ui_staff_join_description", "staff", StaffName(id)); }
std::string StaffDescription(int id) { return get("staff_desc_", id); }
std::string StaffFlavor(int id) { return get("staff_persona", id); }
std::string StaffCostumeName(int id) { return get("staff_costume_", id); }
std::string StaffCountryName(int country) { return get("ui_staff_country_", country); }
std::string StaffEquipping(int id) { return with("ui_equipment_staff_equipping", "staff", StaffName(id)); }
std::string StaffLikeabilitySerif(int id, bool hasPart, int part) {
    return get("staff_serif_" + std::to_string(id) + (hasPart ? "_" + std::to_string(part) : ""));
}
std::string Season(int season) { return get("ui_season", season); }
std::string ShopProductName(int id) { return get("shop_", id); }
std::string ShopProductDisplay(int id) { return getIfThere("shop_desc_" + std::to_string(id)); }
std::string SortText(int type) { return get("sort_title_", type); }
std::string FilterText(int type) { return get("filter_title_", type); }
bool TryGetFilterText(int type, std::string& text) {
    text = FilterText(type);
    return TextManager::HasKey("filter_title_" + std::to_string(type));
}
std::string FilterCategoryText(int category) { return get("filter_category_", category); }
std::string CalendarEventName(int id) { return get("calendar_event_", id); }
std::string CalendarEventDescription(int id) { return get("calendar_event_desc_", id); }
std::string ExplorablePoint(int id) { return get("explorable_title_", id); }
std::string ScenarioTitle(int id) { return get("scenario_title_", id); }
std::string EventTitle(int id) { return get("event_title_", id); }
std::string StoryMainChapterTitle(int chapter) { return get("main_chapter_title_", chapter); }
std::string VoiceLabel(const std::string& asset) { return get("voice_label_" + asset); }
std::string GachaEvent(int id) { return get("gacha_event_", id); }
std::string NewsTitle(int id) { return getIfThere("news_popup_" + std::to_string(id)); }
std::string NewsText(int id) { return getIfThere("news_popup_desc_" + std::to_string(id)); }
std::string ChallengeHint(int id) { return getIfThere("challenge_hint_" + std::to_string(id)); }
std::string ChallengeTitleDifficulty(int difficulty) { return getUnlessZero("challenge_difficulty_", difficulty); }
std::string DecorationName(int id) { return get("decoration_name_", id); }
std::string DecorationTypeName(int type) { return get("decoration_category_", type); }
std::string DecorationBonusSkillDescription(int id) { return get("decoration_bonus_skill_description_", id); }
std::string DecorationBonusTitle(int count) { return with("decoration_bonus_title", "value", std::to_string(count)); }
std::string LargeAreaName(int id) { return get("large_area_", id); }
std::string SmallAreaName(int id) { return get("small_area_", id); }
std::string FranchiseName(int id) { return get("franchise_", id); }
TextData SkillText(int id) {
    // No skill, 0 or below, still gets a name to show, with an empty description.
    if (id <= 0) return {get("ui_no_skill"), ""};
    return {get("staff_skill_name_", id), get("staff_skill_desc_", id)};
}

std::string AbilityName(AbilityType type) { return EnhanceTypeString(enhancing(type)); }
// The empty suffix makes the word itself the key and still keeps the guard for types without one.
std::string EnhanceTypeString(EnhanceType type) { return suffixed(abilityWord(type), ""); }
std::string EnhanceTypeLetter(EnhanceType type) { return suffixed(abilityWord(type), "_short"); }
// place counts the abilities of a job from 0 to 2. The job is tested first, so abilityOf is not
// asked about one without abilities.
static std::string abilityName(StaffJobType job, int place) {
    return hasAbilities(job) ? AbilityName(abilityOf(job, place)) : "";
}
std::string AbilityA(StaffJobType job) { return abilityName(job, 0); }
std::string AbilityB(StaffJobType job) { return abilityName(job, 1); }
std::string AbilityC(StaffJobType job) { return abilityName(job, 2); }
std::string FoodCategoryName(FoodCategory category) { return suffixed(categoryWord(category), "_long"); }
std::string FoodCategoryLetter(FoodCategory category) { return suffixed(categoryWord(category), "_short"); }
std::string FoodEventCategoryLetter() { return get("ui_event_short"); }
// Uses the plain word as its key, where the name and the letter add _long or _short; a category
// without a word gets a text of its own instead of an empty string.
std::string Trend(FoodCategory category) {
    const auto word = categoryWord(category);
    return get(word.empty() ? "ui_trend_nothing" : word);
}
std::string FoodTypeName(FoodType type) {
    switch (type) {
    case FoodType::Drink: return get("ui_drink");
    case FoodType::Snack: return get("ui_snack");
    case FoodType::SideDish: return get("ui_side_dish");
    case FoodType::MainDish: return get("ui_main_dish");
    case FoodType::Dessert: return get("ui_dessert");
    default: return "";
    }
}
std::string StaffJobName(StaffJobType job) {
    switch (job) {
    case StaffJobType::Cook: return get("ui_staff_cook");
    case StaffJobType::Seller: return get("ui_staff_seller");
    case StaffJobType::Explorer: return get("ui_staff_explorer");
    default: return "";
    }
}
std::string Weather(WeatherType weather) {
    return weather == WeatherType::Sunny ? get("ui_sunny") : weather == WeatherType::Rainy ? get("ui_rainy") : "";
}
std::string Weekday(WeekDayType day) { return suffixed(weekdayWord(day), ""); }
std::string WeekdayShort(WeekDayType day) { return suffixed(weekdayWord(day), "_short"); }
std::string WeekdayMedium(WeekDayType day) { return suffixed(weekdayWord(day), "_medium"); }
std::string SortFoodLabel(int sortType, int defaultType) {
    switch (SortType(sortType)) {
    case SortType::SellCount: return get("ui_shelf_sell_count");
    case SortType::SelPrice: return get("ui_shelf_sell_price");
    case SortType::FoodPopularity: return get("ui_shelf_popularity");
    case SortType::FoodCookTime: return get("ui_shelf_cook_time");
    // Another sort type shows the label of the default: the sell count if that is the default
    // type, otherwise the price.
    default: return get(SortType(defaultType) == SortType::SellCount ? "ui_shelf_sell_count" : "ui_shelf_sell_price");
    }
}
std::string CraftableText(bool craftable) {
    return get(craftable ? "ui_food_detail_craftable" : "ui_food_detail_not_craftable");
}
std::string PopularityText(int popularity) {
    static const char* ranks[] = {"SS", "S", "A", "B", "C", "D", "E", "F", "G", "H"};
    const int rank = int(DataManager::FoodPopularityToRankType(popularity));
    // Ranks count from 1, hence the subtraction: 1 gives SS, 4 gives B, 10 gives H, and a value
    // outside that range gives a dash.
    return rank >= 1 && rank <= 10 ? ranks[rank - 1] : "-";
}
std::string RewardName(const ServerRewardData& reward) { return rewardText(reward, true); }
std::string RewardDescription(const ServerRewardData& reward) { return rewardText(reward, false); }

// Gems and coins come as a phrase with their count, and gems have a second wording for paid
// pearls; other types give the bare number with separators.
std::string Cost(const ItemViewData& cost) {
    const auto count = FormatNumber(cost.ItemCount);
    switch (ItemType(cost.ItemTypeInt)) {
    case ItemType::Gem: return with(cost.IsPaidPearl() ? "ui_paid_pearl_count" : "ui_pearl_count", "count", count);
    case ItemType::Coin: return with("ui_coin_count", "count", count);
    default: return count;
    }
}
std::string UnlockText(const std::string& key, const ItemViewData& cost) { return with(key, "cost", Cost(cost)); }
std::string Count(int count) { return with("ui_count", "count", FormatNumber(count)); }
std::string Days(int days) { return std::to_string(days) + get("ui_day"); }

std::string Challenge(const ChallengesMaster& row) {
    auto text = with("challenge_" + std::to_string(row.challenge_type), "value", FormatNumber(row.challenge_value));
    // The value is already filled in here, so the targets go into the finished string by a second
    // replacement. If there are none to name, the sentence stays as it is.
    if (const auto targets = challengeTargets(row); !targets.empty())
        text = TextManager::Replace(text, "targets", targets);
    return ChallengeTitleDifficulty(row.difficulty) + text;
}
std::string ChallengeTitleEventFoods(const ChallengesMaster& row, const std::vector<int>& eventFoods) {
    const bool sells = ChallengeType(row.challenge_type) == ChallengeType::FoodSellCountSum;
    // A single sentence for the whole group replaces the list of food names, but only for a summed
    // sale where both lists have at least two entries. With one target, Challenge names that food.
    if (!sells || eventFoods.size() < 2 || row.challenge_targets.size() < 2) return Challenge(row);
    return with("challenge_event_4", "value", FormatNumber(row.challenge_value));
}
// An unlocked text loses its tags and keeps its words. A locked one goes through MaskText, which
// hides the words inside m tags and leaves other tags alone.
static std::string masked(const std::string& text, bool unlocked) {
    return unlocked ? DeleteRichTextFormat(text) : MaskText(text);
}
std::string RoadmapTitle(int id, bool unlocked) { return masked(get("roadmap_title_", id), unlocked); }
std::string RoadmapDescription(int id, bool unlocked) { return masked(get("roadmap_text_", id), unlocked); }
std::string RoadmapTargetText(int type, int target) {
    // Target 0 stands for the sum whatever the type, so it is tested before the switch.
    if (target == 0) return get("roadmap_sum");
    switch (RoadmapType(type)) {
    case RoadmapType::Explore: return get("roadmap_explore");
    case RoadmapType::FoodSellCount: return ItemName(target);
    case RoadmapType::FarmRank: return get("roadmap_farm_rank");
    case RoadmapType::BestSales: return get("roadmap_sum");
    }
    return "";
}

std::string FormatNumber(int64_t value) {
    auto text = std::to_string(value);
    // Works from the right, so an insertion does not move the places still to come. The bound is 1
    // for negative values, which keeps a comma from following the sign: -123456 gets one at 4 and
    // stops at 1, giving -123,456.
    for (int at = int(text.size()) - 3; at > (value < 0); at -= 3) text.insert(size_t(at), ",");
    return text;
}
std::string CountCross(int count) { return "×" + FormatNumber(count); }
std::string PlusValueProgressText(int plusValue, int most) {
    return std::to_string(plusValue) + "/" + std::to_string(most);
}
std::string BpToPercentageText(int rate) { return shortNumber(float(rate) / 100) + "%"; }
std::string PpmToPercentageText(int rate) { return shortNumber(float(rate) / 10000) + "%"; }
std::string FormatFoodNumber(int number) {
    // Two zeros are enough padding, as the number has at least one digit: 7 becomes 007, 42 goes
    // through 0042 to 042, and 1234 through 001234 to 234.
    const auto text = "00" + std::to_string(number);
    return text.substr(text.size() - 3);
}
std::string TextColor(const std::string& code, const std::string& text) {
    return "<color=" + code + ">" + text + "</color>";
}
std::string JoinWithComma(const std::vector<std::string>& texts) {
    const char* comma = Language::Current == "ja" ? "、" : ", ";
    std::string out;
    // The first text is known by its address, so the loop must go by reference; a copy would not
    // match front and would get a leading comma. An empty list does not enter the loop, so front
    // is not called on it.
    for (auto& text : texts) out += (&text == &texts.front() ? "" : comma) + text;
    return out;
}
std::string DeleteRichTextFormat(const std::string& text) {
    std::string out;
    for (size_t at = 0; at < text.size();) {
        // A tag reaches from an opening angle bracket to the next closing one, whatever is inside.
        // If no closing one follows, the bracket is kept as ordinary text.
        const auto end = text[at] == '<' ? text.find('>', at) : std::string::npos;
        if (end == std::string::npos) out += text[at++];
        else at = end + 1;
    }
    return out;
}
std::string MaskText(const std::string& text) {
    // The marked text may not contain an opening angle bracket, so a match ends at its own closing
    // tag and cannot run on into the next span.
    static const std::regex span("<m>([^<]*)</m>");
    std::string out;
    auto from = text.begin();
    for (std::sregex_iterator i(text.begin(), text.end(), span), end; i != end; ++i) {
        out.append(from, text.begin() + i->position());
        std::string line;
        // The marks are counted by utf16Length and not by bytes, so a line is collected whole
        // before it is measured. Clearing it lets the next line start from nothing.
        const auto hide = [&] { out.append(utf16Length(line), '?'), line.clear(); };
        for (char c : i->str(1)) {
            if (c != '\n') line += c;
            else hide(), out += c;
        }
        // The last line has no line break after it to trigger hide, so it is written here; an
        // empty one adds nothing.
        hide();
        from = text.begin() + i->position() + i->length();
    }
    // Adds the rest after the last span, or the whole text if there was no span.
    return out.append(from, text.end());
}
} // namespace Word
