/*
 * Tests the table where a piece of equipment is improved with other pieces, glue or orbs. Tuning
 * sets up tables and a bag of eight pieces and puts one of them on the table. The model offers
 * what fits, adds up the chances of what is chosen, and sends all of it with RequestEnhance. What
 * was chosen stays on the table after the answer until ClearTable is called, so the result can be
 * shown first.
 */
#include "data/tables/equipments.h"
#include "data/tables/general.h"
#include "data/tables/items.h"
#include "data/text_manager.h"
#include "player/player_state.h"
#include "screens/staff/equipment_enhance_material_model.h"

// A piece of rank 3 on the table; beside it lie others, worn, treasured, loved or of another kind.
struct Tuning : PlayerState {
    EquipmentEnhanceMaterialModel model;
    static constexpr int Best = 10;

    // For piece 1 only 2, 3 and 8 fit: 4 is worn by staff 8, 5 has rarity 4, 6 belongs to another
    // group and 7 is promoted.
    List<Definition::Equipment> gear(int plusValue = 2) {
        return {{.id = 1, .item_id = 203, .plus_value = plusValue},
                {.id = 2, .item_id = 203},
                {.id = 3, .item_id = 202, .favorite_mark = 1},
                {.id = 4, .item_id = 202, .staff_id = 8},
                {.id = 5, .item_id = 204},
                {.id = 6, .item_id = 205},
                {.id = 7, .item_id = 206},
                {.id = 8, .item_id = 203}};
    }
    // May be called again in the same test: it replaces tables, bag and table, so every case
    // starts from a full bag.
    void open(int id, int plusValue = 2) {
        DataManager::Master.General = Datatable<GeneralMaster>({{.id = 1,
                                                                 .max_equipment_material_count = 5,
                                                                 .max_equipment_plus_value = Best,
                                                                 .success_percentage_with_orb = 20}});
        DataManager::Master.Items = Datatable<ItemsMaster>({{.id = 13, .type = int(ItemType::EquipmentOrb)},
                                                            {.id = 15, .type = int(ItemType::EquipmentGlue)},
                                                            {.id = 16, .type = int(ItemType::EquipmentGlue)}});
        DataManager::Master.Equipments = Datatable<EquipmentsMaster>({
            {.id = 2, .item_id = 202, .rarity = 2, .group_id = 1},
            {.id = 3, .item_id = 203, .rarity = 3, .group_id = 1},
            {.id = 4, .item_id = 204, .rarity = 4, .group_id = 1},
            {.id = 5, .item_id = 205, .rarity = 3, .group_id = 2},
            {.id = 6, .item_id = 206, .rarity = 3, .is_promoted = 1, .group_id = 1},
        });
        // Rates are in hundredths of a percent, 6000 being 60%, while glue and orbs are given in
        // whole percent.
        DataManager::Master.EquipmentMaterialRates =
            Datatable<EquipmentMaterialRatesMaster>({{.id = 1, .rarity = 3, .material_rarity = 3, .rate = 6000},
                                                     {.id = 2, .rarity = 3, .material_rarity = 2, .rate = 1500}});
        // Glue 16 is an item as well but has no row here, so it cannot be chosen.
        DataManager::Master.EquipmentGlueRates =
            Datatable<EquipmentGlueRatesMaster>({{.id = 1, .item_id = 15, .percentage = 10}});
        user.UpdateEquipmentList(gear(plusValue));
        user.ItemInventory.EquipmentOrbCount = 4;
        model.SetData(
            {.Equipment = std::make_shared<EquipmentCellData>(user.EquipmentInventory.GetEquipmentCellData(id))});
        model.Init();
    }
    // The ids on offer in list order. SelectMaterial takes an index into this list, which shrinks
    // with every choice.
    std::string offered() const {
        std::string ids;
        for (auto& piece : model.SelectList) ids += std::to_string(piece->EquipmentId) + " ";
        return ids;
    }
    static ItemViewData glue(int id) { return {.ItemMasterId = id, .ItemCount = 1}; }
};

TEST_F(Tuning, ChancesAddUpWithoutAnEndAndGlueFallsWithTheLastPiece) {
    open(1);
    EXPECT_EQ(offered(), "2 3 8 "); // a loved one may go, too
    model.SelectGlue(glue(16));     // no chance is known for it
    EXPECT_FALSE(model.HasSelected());
    model.SelectMaterial(1);
    EXPECT_TRUE(model.CanSelectGlue());
    model.SelectGlue(glue(15));
    // Piece 3 gives 15% and the glue 10%. Glue is not counted among the five materials.
    EXPECT_EQ(model.Percentage() + " " + model.SelectedCountText(), "25% 1/5");
    EXPECT_FALSE(model.CanSelectGlue());
    EXPECT_EQ(offered(), "2 8 ");
    // Removing the only piece takes the glue off too, since glue alone improves nothing.
    model.Remove(0);
    EXPECT_EQ(model.Percentage() + " " + offered(), "0% 2 3 8 ");
    EXPECT_FALSE(model.HasSelected());

    model.SelectMaterial(0);
    EXPECT_TRUE(model.CanSelectMaterial());
    // The offer is now 3 and 8, so index 1 is piece 8. Two times 60% make 120%: the sum is not cut
    // at 100, but nothing more can be added from there.
    model.SelectMaterial(1);
    EXPECT_EQ(model.Percentage(), "120%");
    EXPECT_FALSE(model.CanSelectMaterial() || model.CanSelectGlue());
    model.RemoveAll();
    EXPECT_EQ(offered(), "2 3 8 ");
}

TEST_F(Tuning, ATreasuredPieceTakesOrbsAndAFinishedOneNothing) {
    open(7);
    // Piece 7 is promoted and takes orbs instead of pieces. Each of the four adds 20%, and each
    // choice leaves one fewer on offer.
    for (int left = 4; left > 0; left--) {
        EXPECT_EQ(int(model.SelectOrbs.size()), left);
        model.SelectMaterial(0);
    }
    EXPECT_EQ(model.Percentage(), "80%");
    EXPECT_TRUE(model.SelectEmpty());
    model.Remove(2);
    EXPECT_EQ(model.SelectOrbs.size(), 1u);
    // At the highest plus value nothing is offered, whatever lies in the bag.
    open(1, Best);
    EXPECT_TRUE(model.SelectEmpty());
}

TEST_F(Tuning, WhatWasPutInIsGoneWhetherOrNotItWorked) {
    const struct {
        bool succeeded;
        int plusValue;
        std::string message, now;
    } cases[] = {{false, 2, "ui_equipment_enhance_fail", "2"},
                 {true, 3, "ui_equipment_enhance_success", "3"},
                 {true, Best, "ui_equipment_enhance_success_max", "10"}};
    for (auto& c : cases) {
        open(1);
        // The bag as the server returns it: pieces 2 and 3 are used up in all cases, and only the
        // plus value depends on success.
        auto left = gear(c.plusValue);
        std::erase_if(left, [](auto& piece) { return piece.id == 2 || piece.id == 3; });
        answer(
            {{"/equipment/reinforce",
              toJson(Response::EquipmentReinforce{.succeeded = c.succeeded, .equipments = left}, Nulls::Written)}});
        model.SelectMaterial(0);
        // Index 0 again: piece 2 has left the offer and piece 3 has moved up.
        model.SelectMaterial(0);
        model.SelectGlue(glue(15));
        std::optional<EquipmentEnhanceMaterialModel::Outcome> outcome;
        model.mine.start(
            [](auto& table, auto& result) -> Task<> { result = co_await table.RequestEnhance(); }(model, outcome));
        ASSERT_TRUE(outcome);
        Request::EquipmentReinforce sent;
        ASSERT_TRUE(fromJson(world.requests.back().body, sent));
        // The chance is sent in hundredths of a percent: 6000 and 1500 for the pieces and 1000 for
        // the glue make 8500.
        EXPECT_EQ(sent,
                  (Request::EquipmentReinforce{
                      .equipment_id = 1, .glue_item_id = 15, .client_bp = 8500, .material_equipment_ids = {2, 3}}));
        EXPECT_EQ(outcome->succeeded, c.succeeded);
        EXPECT_EQ(outcome->message, TextManager::Get(c.message));
        // The piece on the table already has its new value here, though the chosen materials are
        // still shown.
        EXPECT_EQ(std::to_string(model.Equipment.Equipment->PlusValue), c.now);
        EXPECT_TRUE(model.HasSelected()); // the table tells nothing before the show is over
        model.ClearTable();
        EXPECT_FALSE(model.HasSelected());
        // Piece 8 is the only one left that fits, and at the highest value not even that is
        // offered.
        EXPECT_EQ(offered(), c.plusValue == Best ? "" : "8 ");
    }
    open(1);
    answer({});
    model.SelectMaterial(0);
    // Starts as true, so a request that never came to its end would fail the test as well.
    bool done = true;
    model.mine.start(
        [](auto& table, auto& result) -> Task<> { result = bool(co_await table.RequestEnhance()); }(model, done));
    EXPECT_FALSE(done); // the request failed: all is as it was
    EXPECT_TRUE(model.HasSelected());
}
