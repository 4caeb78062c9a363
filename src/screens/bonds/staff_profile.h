/*
 * Declares the profile dialog and its view, with one entry point for the bond and room view and
 * another for comparing ranks. Each goes through the private show before adding its own part.
 */
#pragma once
#include "data/tables.h"
#include "ui/restaurant/place_picture.h"
#include "ui/shell/dialogs.h"
#include "ui/staff/lively.h"
#include "ui/staff/profile_node.h"

class StaffProfileView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(Lively, _staffStanding)
    PART(PlacePicture, _country) // where they come from
    PART(StaffProfileNode, _profileNode)
    PART(StaffProfileNode, _profileNoEquipmentNode)
    PART(QQuickItem, _staffProfile)
    PART(QQuickItem, _like)
    PART(QQuickItem, _likeLevel)
    PART(QQuickItem, _likeValue)
    PART(QQuickItem, _plant)
    PART(UIButton, _characterRoomButton)
    PART(UIButton, _promoteRewardButton)
    PART(UIButtonGroup, _rarityTabGroup) // Rarity3 to Rarity6
public:
    using BaseView::BaseView;
};

// Everything about one of the staff.
class StaffProfileDialog : public DialogOf<StaffProfileView, UIStackBase> {
public:
    void created() override;
    void SetStaff(StaffCell staff, bool showCharacterRoom);
    void SetStaffNoJoin(StaffCell staff); // what each rank would bring
    void OnUncovered() override;          // their room may have been visited

private:
    void show(StaffCell staff, bool equipped);
    // Expects a tab name that ends in the rank's digit.
    void SetRarity(const std::string& tab);
    StaffCell _staff;
    // Keyed by rank and owning nothing: the values point into the master table. Only
    // SetStaffNoJoin fills it.
    std::map<int, const StaffParametersMaster*> _staffRarityParameters;
    // True only for joined staff whose caller allowed the room; it decides whether OnUncovered
    // reloads.
    bool _inRoomReach = false;
};

PREFAB_KEYS(StaffProfileDialog)
