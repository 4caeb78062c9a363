/*
 * Creates accounts, logs them in, moves them to another device and tells the client whether its
 * tables and bundles are current. A rule changes the player that it is given and returns an Answer
 * or an error code. Registering and migrating both draw a new password, whose hash replaces the
 * old one, and the login compares against that hash. New players are built in newPlayer, from the
 * world's newcomer if there is one, else from the content and the tables.
 */
#include "base/crypto.h"
#include "data/tables/decorations.h"
#include "data/tables/general.h"
#include "data/tables/items.h"
#include "data/tables/scenarios.h"
#include "data/tables/staffs.h"
#include "player/staff/unlocked_slot.h"
#include "rules.h"
#include "world.h"

// The id is part of the hash, so a player whose open_id changes needs a new password as well.
// Another formula here would lock out everybody who is stored already.
static std::string hashPassword(const std::string& openId, const std::string& password) {
    return crypto::sha256(openId + ":" + password);
}

// The open_id has to be set before this. The previous password stops working at once.
static std::string newPassword(Player& player) { // the device keeps it; here only its hash stays
    const std::string password = randomText(32);
    player.password_hash = hashPassword(player.open_id, password);
    return password;
}

// The condition is the same for every bundle, so the list comes either whole or empty.
static Definition::Asset newBundles() { // nothing, with the same time, when the client has them all listed
    const auto& all = world().content.bundles;
    Definition::Asset some{.updated_at = all.updated_at};
    for (auto& bundle : all.values)
        if (world().bundlesUpdatedAt != all.updated_at) some.values.push_back(bundle);
    return some;
}

// How somebody came can be read in their room, even if the game ended before it was told.
static void rememberArrivals(Player& player) {
    // Members at level 0 and those without a joining scenario are passed over.
    for (auto& member : player.staffs)
        if (auto* staff = DataManager::GetStaffsMaster(*member.id);
            member.level > 0 && staff && staff->join_scenario_id > 0)
            addOnce(player.read_scenarios, staff->join_scenario_id);
}

static void rememberFirstDays(Player& player) { // nobody has to read them again
    for (auto& story : DataManager::Master.Scenarios)
        if (ScenarioUsageType(story.usage) == ScenarioUsageType::Tutorial) addOnce(player.read_scenarios, story.id);
    rememberArrivals(player);
}

static Player newPlayer(const std::string& openId) {
    Player player;
    if (fromJson(world().newcomer, player)) { // somebody who has played already
        // The id and the time of registration replace those that the newcomer's record brought
        // along.
        player.open_id = openId;
        player.registered_at = now();
        if (player.tutorial_completed) rememberFirstDays(player);
        changeStamina(player, DataManager::General().max_stamina);
        return player;
    }
    // Clears whatever the failed reading may have left behind.
    player = {};
    fromJson(world().content.newPlayer(), player);
    player.open_id = openId;
    player.registered_at = now();
    // Without the tutorial option, an account starts as if it had finished it, and its first
    // scenarios count as read further down.
    player.tutorial_completed = !world().options.tutorial;
    for (auto& row : DataManager::Master.InitialItems)
        if (row.in_shelf > 0) player.shelf.slots.push_back({.item_id = row.item_id, .count = row.item_count});
        else give(player, rolled(row.item_id, row.item_count), OriginType::Distribution);
    for (int exterior : DataManager::General().initial_exterior_item_ids)
        give(player, {.item = exterior}, OriginType::InitialFranchise);
    for (auto& decoration : DataManager::Master.Decorations)
        if (decoration.is_default > 0) {
            // A default decoration is both owned and put up; where decorationPlace knows no place
            // for its type, it is only owned.
            give(player, {.item = decoration.item_id}, OriginType::InitialDecoration);
            if (auto* place = decorationPlace(player, DecorationType(decoration.decoration_type)))
                *place = decoration.item_id;
        }
    // Goes over a copy, so that welcomeStaff may change the player's list without upsetting the
    // loop.
    for (auto& staff : List<Definition::StaffStatus>(player.staffs)) welcomeStaff(player, *staff.id);
    if (player.tutorial_completed) rememberFirstDays(player);
    // Both sides get their full number of slots, so that a slot can be reached by its index.
    for (auto* side : {&player.deck.deck.cooks, &player.deck.deck.sellers}) side->resize(UnlockedSlot::SlotCount);
    changeStamina(player, DataManager::General().max_stamina);
    return player;
}

RULE(AccountRegister) {
    // The player has to arrive with its open_id set. The rest of the record is replaced, so
    // registering again under the same id begins anew.
    player = newPlayer(player.open_id);
    return Answer{.asset_updated = true,
                  .resource_updated = true,
                  .open_id = player.open_id,
                  .password = newPassword(player),
                  .asset = world().content.bundles};
}

RULE(AccountLogin) {
    if (player.password_hash != hashPassword(request.open_id, request.password)) return ApiErrorCode::OpenIdInvalid;
    // The first login after a migration ends the move and uses up its code. Without a move, a code
    // that was drawn stays valid.
    if (std::exchange(player.moving, false)) player.migration_code.clear();
    player.login_day = today();
    beginPeriods(player);
    if (auto* level = DataManager::GetFarmLevelsMaster(player.farm.level)) // an update may ask more for it
        player.farm.composted = std::max(player.farm.composted, level->required_composted_count);
    if (player.tutorial_completed) rememberArrivals(player);
    // The same comparison as in newBundles, so the flag and the list agree.
    return Answer{.asset_updated = world().bundlesUpdatedAt != world().content.bundles.updated_at,
                  .resource_updated = world().tablesUpdatedAt != world().content.archiveUpdatedAt,
                  .tutorial_completed = player.tutorial_completed,
                  .open_id = request.open_id,
                  .password = request.password,
                  .nickname = player.nickname,
                  .virtual_currency = player.items.vc,
                  .asset = newBundles()};
}

RULE(AccountWhoami) { return Answer{.open_id = player.open_id}; }

RULE(ResourceMetadata) {
    const auto& content = world().content;
    return Answer{.updated = world().tablesUpdatedAt != content.archiveUpdatedAt,
                  .filesize = int(content.archive.size()),
                  .updated_at = content.archiveUpdatedAt,
                  .download_url = world().address + "/archive.zip",
                  .hashed_value = content.archiveHash};
}

// The transfer to another device. The old device's password works no more; the code does until the new device has
// logged in, or an answer that got lost would cost the account.

static std::optional<std::string> codeOf(const Player& player) {
    return player.migration_code.empty() ? std::nullopt : std::optional(player.migration_code);
}

RULE(MigrationGet) { return Answer{.migration_code = codeOf(player)}; }

RULE(MigrationUpdate) {
    // 32 signs in 12 places make 2^60 codes. A new code replaces the old one, which is void from
    // then on.
    player.migration_code = randomText(12, "ABCDEFGHJKLMNPQRSTUVWXYZ23456789"); // none that look alike
    return Answer{.migration_code = codeOf(player)};
}

RULE(MigrationCancel) {
    player.migration_code.clear();
    return Answer{};
}

RULE(MigrationMigrate) {
    // Without the first test, an empty code in the request would match a player who has none.
    if (player.migration_code.empty() || request.migration_code != player.migration_code)
        return ApiErrorCode::MigrationFailed;
    player.moving = true;
    // Migrating again with the same code draws another password, and only the latest one logs in.
    return Answer{.open_id = player.open_id, .password = newPassword(player)};
}

RULE(TutorialComplete) {
    // Exchange tells whether this is the first completion; a repeated request gets the same answer
    // and changes nothing.
    if (!std::exchange(player.tutorial_completed, true)) rememberFirstDays(player);
    return Answer{.tutorial_completed = true};
}

RULE(TutorialFinish) {
    addOnce(player.finished_tutorials, request.tutorial_id);
    return Answer{.finished_tutorial_ids = player.finished_tutorials};
}
