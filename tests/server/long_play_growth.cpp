/*
 * Collects rewards and turns pearls, spirit and equipment into a stronger staff, then decides who
 * works and who rests. The steps read the state that loadHome put into user() and send one request
 * for each decision. takeRewards leaves the current roadmap goal for isGoal, and setTeams leaves
 * tiredWithoutBed for spend, so both must run before those in a day. The kind of player decides
 * much here: the careless one rests nobody and leaves gear alone, and the thrifty one buys
 * packages instead of drawing.
 */
#include "data/tables/challenges.h"
#include "data/tables/general.h"
#include "data/tables/items.h"
#include "data/tables/staffs.h"
#include "long_play.h"
#include "player/holdings/equipment_requests.h"

void LongPlay::takeRewards() {
    for (int group : {1, 2, 3, 4})
        if (auto got = ask<ApiName::ChallengeReceiveEach>({.challenge_group = group})) {
            // A challenge can bring several rewards; the set counts it once in rewards.
            std::set<int> ids;
            for (auto& reward : got->received_rewards) {
                ids.insert(reward.challenge_id);
                if (reward.reward_type >= 11 && reward.reward_type < 20) {
                    static const std::map<int, const char*> what{{11, "story"},       {12, "woods open"},
                                                                 {13, "second team"}, {14, "market goods"},
                                                                 {15, "world map"},   {16, "branches"}};
                    // Types 17 to 19 pass the test above but have no entry, so at() throws on them
                    // instead of letting them go unnoticed.
                    news.push_back(what.at(reward.reward_type));
                    if (reward.reward_type == 11) ask<ApiName::ScenarioRead>({reward.item_id.value_or(0)});
                }
            }
            rewards += int(ids.size());
            for (int id : ids)
                if (auto* row = DataManager::GetChallengesMaster(id); row->challenge_group > 2)
                    challengesDone.insert(id);
        }
    // Taking a reward can move the road on, so the state is fetched again after each one. The loop
    // ends at a goal that is not achieved, has no progress entry or whose reward is refused, and
    // that goal stays in roadmap. Progress of 3 and 10 makes the text "/3/10".
    for (;;) {
        auto roads = ask<ApiName::RoadmapGet>();
        if (!roads) break;
        const int present = RoadmapStatus::PresentMilestone(roads->received_roadmap_ids);
        roadmap = present;
        auto* goal = findBy(roads->roadmap_progresses, &Definition::RoadmapProgress::id, present);
        roadmapText.clear();
        if (goal)
            for (auto& p : goal->progresses) roadmapText += "/" + std::to_string(p.progress);
        if (!goal || !goal->achieved || !ask<ApiName::RoadmapReceive>({present})) break;
        news.push_back("goal " + std::to_string(present) + " reached");
    }
    if (auto tray = ask<ApiName::TrayGet>(); tray && !tray->gifts.empty()) ask<ApiName::TrayReceiveEach>();
}

int LongPlay::strength(const StaffData& staff) {
    int sum = 0;
    for (int i = 1; i <= 9; ++i) sum += staff.Abilities[AbilityType(i)];
    return sum;
}

bool LongPlay::onTheWay(int id) const {
    auto at = staffShift.find(id);
    // Staff without an entry in staffShift count as being at home.
    return at != staffShift.end() &&
           (at->second == StaffShiftType::Explorer || at->second == StaffShiftType::AreaExplore);
}

void LongPlay::growStaff() {
    // A copy, so that changes to the staff list during the requests cannot disturb the loop. Each
    // person is looked at once, so somebody who joins here is promoted on a later day at the
    // earliest.
    for (auto staff : std::vector(user().StaffRoom.StaffList())) {
        auto* row = DataManager::GetStaffsMaster(staff.StaffId);
        if (!staff.IsJoined()) {
            if (staff.Spirit >= DataManager::GetRaritiesMaster(row->initial_rarity)->required_joined_spirit)
                ask<ApiName::StaffJoin>({staff.StaffId});
        } else if (auto* next = DataManager::GetRaritiesMaster(staff.Rarity + 1);
                   next && staff.Spirit >= next->required_promoted_spirit)
            if (ask<ApiName::StaffPromote>({staff.StaffId}))
                news.push_back("promoted " + Word::StaffName(staff.StaffId)), ++promotions;
    }
    // Gifts for the host.
    for (auto& gift : std::vector(user().ItemInventory.GetLikeabilityItems())) // used up, it leaves the list
        if (gift.ItemCount > 0)
            ask<ApiName::StaffIncreaseLikeability>(
                {.staff_id = 1, .likeability_items = {{.item_id = gift.ItemMasterId, .count = gift.ItemCount}}});
    // Equipment for whoever has none.
    for (auto& piece : user().EquipmentInventory.GetCanEquipList()) {
        // The tens digit of EnhanceType is compared with the job number: 21 / 10 = 2 fits staff
        // whose job type is 2.
        const int place = int(piece->EnhanceType) / 10;
        if (piece->StaffId > 0) continue;
        for (auto& staff : user().StaffRoom.StaffList())
            if (staff.IsJoined() && !staff.IsEquipped() && int(jobOf(staff.StaffId)) == place) {
                ask<ApiName::EquipmentEquip>({piece->EquipmentId, staff.StaffId});
                break;
            }
    }
}

void LongPlay::draw() {
    if (_kind == Kind::Thrifty) return;
    // The loop relies on the balance in user() falling with each draw; it ends below 300 or at a
    // refusal. draws picks the gacha in turn: 2 first, then 3, then 2 again.
    while (user().Currency.Diamond() >= 300) {
        auto drawn = ask<ApiName::GachaDraw>({draws % 2 ? 3 : 2, int(GachaDrawType::Consecutive)});
        if (!drawn) return;
        ++draws;
        news.push_back("ten draws");
    }
}

void LongPlay::setTeams() {
    auto& slots = user().UnlockedSlot;
    const auto places = [](auto slots) { return int(std::ranges::count_if(slots, &DataSlot::IsAvailable)); };
    List<std::optional<int>> cooks{std::vector<std::optional<int>>(4)}, sellers{std::vector<std::optional<int>>(4)};
    std::vector<StaffData> all;
    for (auto& staff : user().StaffRoom.StaffList())
        if (staff.IsJoined() && !onTheWay(staff.StaffId)) all.push_back(staff);
    const bool careless = _kind == Kind::Careless;
    std::vector<int> inBed;
    tiredWithoutBed = 0;
    if (!careless) { // the most tired rest, as long as somebody is left to cook and to sell
        auto tired = all;
        std::erase_if(tired, [](auto& staff) { return staff.Health >= 45; });
        std::ranges::sort(tired, {}, &StaffData::HealthRate);
        for (auto& staff : tired) {
            // The count includes the tired person. Of two tired cooks the first finds 2 and goes
            // to bed; the second finds 1 and keeps working. Explorers are exempt, since no deck
            // side depends on them.
            const int others = int(std::ranges::count_if(all, [&](auto& other) {
                return jobOf(other.StaffId) == jobOf(staff.StaffId) && !contains(inBed, other.StaffId);
            }));
            if (others < 2 && jobOf(staff.StaffId) != StaffJobType::Explorer) continue;
            // Whoever finds no bed stays in all and may still be put to work below.
            if (int(inBed.size()) < user().BreakRoom.Capacity) inBed.push_back(staff.StaffId);
            else ++tiredWithoutBed;
        }
        std::erase_if(all, [&](auto& staff) { return contains(inBed, staff.StaffId); });
    }
    workers = 0;
    for (auto [job, side, capacity] : {std::tuple(StaffJobType::Cook, &cooks, places(slots.CookDeckSlot())),
                                       {StaffJobType::Seller, &sellers, places(slots.SellerDeckSlot())}}) {
        std::vector<StaffData> team;
        for (auto& staff : all)
            if (jobOf(staff.StaffId) == job) team.push_back(staff);
        // The 1000 puts fit staff ahead of exhausted ones: health 20 with strength 50 gives 1050,
        // health 19 with strength 80 only 99. Among the fit, strength alone decides.
        std::ranges::sort(team, std::ranges::greater{}, [&](auto& staff) {
            return (careless || staff.Health >= 20 ? 1000 : staff.Health) + strength(staff);
        });
        for (int i = 0; i < std::min(int(team.size()), capacity); ++i) {
            // The first place is filled whatever the health, so that a side with staff and an open
            // place does not stand empty.
            if (i > 0 && !careless && team[size_t(i)].Health < 15) break;
            (*side)[size_t(i)] = team[size_t(i)].StaffId;
            ++workers;
        }
    }
    ask<ApiName::DeckBuild>({user().StaffRoom.GetDeck().Id, "", cooks, sellers});
    user().StaffRoom.GetDeck().UpdateDeck(1, "", cooks, sellers);
    if (careless) return;
    // An empty bed is for whoever has nothing to do.
    for (auto& staff : all)
        if (int(inBed.size()) < user().BreakRoom.Capacity && staff.HealthRate() < 0.95f &&
            !contains(cooks, std::optional(staff.StaffId)) && !contains(sellers, std::optional(staff.StaffId)))
            inBed.push_back(staff.StaffId);
    // Unused beds stay empty optionals. inBed cannot outgrow the list, because both places that
    // add to it check the capacity first.
    List<std::optional<int>> beds{std::vector<std::optional<int>>(size_t(user().BreakRoom.Capacity))};
    for (size_t i = 0; i < inBed.size(); ++i) beds[i] = inBed[i];
    if (!inBed.empty()) ask<ApiName::BreakroomBulkEnter>({beds});
    resting = int(inBed.size());
}
void LongPlay::tuneGear() {
    if (_kind == Kind::Careless) return;
    auto& gear = user().EquipmentInventory;
    for (auto& worn : std::vector(gear.GetEquipList())) {
        if (!worn->IsEquipped() || worn->IsPromoted || worn->IsMaxPlusValue()) continue;
        std::vector<int> materials;
        // Material must be of the same group and no rarer than the worn piece, and favourites are
        // spared.
        for (auto& piece : gear.GetCanUseForEnhanceList())
            if (!piece->IsFavorite && piece->GroupId == worn->GroupId && piece->Rarity <= worn->Rarity &&
                int(materials.size()) < DataManager::General().max_equipment_material_count)
                materials.push_back(piece->EquipmentId);
        if (!materials.empty() && finish(RequestReinforce(worn->EquipmentId, materials, {}, 0))) ++tuned;
    }
    std::vector<int> spare;
    for (auto& piece : gear.GetCanSellList())
        if (piece->Rarity <= 2) spare.push_back(piece->EquipmentId);
    // Nothing is sold up to 30 pieces; with 31, all of them go at once.
    if (spare.size() > 30) finish(RequestSellEquipments(spare));
}

void LongPlay::amuse() {
    auto* basket = DataManager::GetCurrencyShopsMaster(1); // it has coins for whoever is left without any
    if (coins() == 0 && user().Currency.Diamond() >= basket->required_pearl) ask<ApiName::ShopBuy>({basket->id});
    if (_kind != Kind::Thrifty || user().Currency.Diamond() < 500) return; // pearls have another use, too
    if (auto shop = ask<ApiName::ShopGet>())
        for (auto& package : shop->available_packages) {
            auto* row = DataManager::GetCurrencyShopsMaster(package.shop_id);
            // A stock_count of 0 sets no limit; with 3, a package already bought three times is
            // passed over. The balance is read again for each package and 300 pearls must remain,
            // so a price of 250 needs 550.
            if ((row->stock_count == 0 || package.bought_count < row->stock_count) &&
                user().Currency.Diamond() >= row->required_pearl + 300)
                ask<ApiName::ShopBuy>({row->id});
        }
}
