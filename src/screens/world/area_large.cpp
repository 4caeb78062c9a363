/*
 * Draws the large map: the points on the picture, and the panel with requirements, reward and
 * explorer of one area. LoadArea makes the points and UpdateView fills them by AreaId, so new data
 * can be shown without making them again. A tapped point sends its id out through _onClickArea.
 * The panel is filled by SetArea and then by SetExplorerStatus, in that order, because the second
 * reads the requirement kept by the first.
 */
#include "area_large.h"
#include "base/find.h"
#include "data/text_manager.h"
#include "engine/sprite_manager.h"
#include "engine/templates.h"
#include "player/staff/abilities.h"
#include "player/word.h"
#include "ui/text.h"
#include <cmath>

// Turns Y round, as it grows upwards in the data and downwards on the screen: (0.2, 0.25) becomes
// (0.2, 0.75).
QPointF onMap(MapPosition position) { return {position.X, 1 - double(position.Y)}; }

void LargeAreaPoint::SetData(const SmallAreaProgressViewData& area, QPointF start) {
    AreaId = area.AreaId;
    setText(_name, area.AreaName);
    // Any status but UnLocked counts as locked, an area under exploration included.
    _isLocked = area.AreaStatus != AreaExploreStatus::UnLocked;
    _ready = area.AreaStatus == AreaExploreStatus::Locked && area.HasEnoughItem;
    _travels = area.AreaStatus == AreaExploreStatus::InProgress;
    _place = onMap(area.Position);
    _start = start;
    // The part of the journey already done: with 4 days required and 1 remaining it is 1 - 1/4 =
    // 0.75. The cast avoids integer division, and the test of RequiredDays keeps it from dividing
    // by zero.
    _way = _travels && area.RequiredDays > 0 ? 1 - double(area.RemainingDays) / area.RequiredDays : 0;
    _explorer->Show(area.StaffCellData->StaffAsset, _travels ? "MoveFront" : "WelCome");
    _days->setVisible(_travels);
    setText(_days, TextManager::ReplaceWithKey("ui_time_left", "time", Word::Days(area.RemainingDays)));
    emit changed();
}

void LargeAreaPoint::SetIsSelected(bool selected) {
    // An area that is already unlocked does not show as chosen.
    _chosen = selected && _isLocked;
    emit changed();
}

void LargeAreaInfo::SetArea(const SmallAreaProgressViewData& area) {
    _areaId = area.AreaId;
    _requiredType = area.RequiredAbilityType;
    _requiredValue = area.RequiredAbility;
    setText(_areaName, area.AreaName);
    setText(_requiredDays, Word::Days(area.RequiredDays));
    _requiredAbilityType->SetEnhanceType(enhancing(_requiredType));
    auto needs = TextManager::ReplaceWithKey("ui_area_needs", "name", Word::AbilityName(_requiredType));
    // The second of two replacements in one text: the name went in above, the value follows here.
    setText(_requiredAbility, TextManager::Replace(needs, "value", _requiredValue));
    const auto& fare = area.RequiredItem;
    // A journey without a fare hides the icon and shows a dash in place of the count.
    _requiredItemImage->setVisible(fare.ItemCount > 0);
    if (fare.ItemCount > 0) setSprite(_requiredItemImage, SpriteManager::Instance().GetItemIcon(fare.ItemMasterId));
    setText(_requiredItems, fare.ItemCount > 0 ? Word::CountCross(fare.ItemCount) : "−");
    setSprite(_rewardItemImage, SpriteManager::Instance().GetItemIcon(area.RewardItem.ItemMasterId));
    setText(_rewardItemName, Word::ItemName(area.RewardItem.ItemMasterId));
    setText(_rewardItemCount, Word::Count(area.RewardItem.ItemCount));
    _poor = area.AreaStatus == AreaExploreStatus::Locked && !area.HasEnoughItem;
    emit changed();
}

void LargeAreaInfo::SetExplorerStatus(AreaExploreStatus status, int remainingDays, const StaffCellData& staff) {
    const bool travels = status == AreaExploreStatus::InProgress, waits = status == AreaExploreStatus::Preparing;
    // Free means that nobody travels or prepares. This holds for an unlocked area too, so the
    // build button tests for Locked itself.
    _free = !travels && !waits;
    _buildExplore->setVisible(status == AreaExploreStatus::Locked);
    _cancel->setVisible(!_free);
    setText(_cancel, TextManager::Get(travels ? "ui_explore_call_back" : "ui_explore_call_off"));
    _remainingDays->setVisible(!_free);
    setText(_remainingDays, travels
                                ? TextManager::ReplaceWithKey("ui_area_departed", "time", Word::Days(remainingDays))
                                : TextManager::Get("ui_explore_preparing"));
    const bool somebody = !staff.IsEmpty();
    _buildExplore->setInteractable(somebody);
    _staffIcon->Show(somebody ? staff.StaffAsset : "", travels ? "MoveFront" : "WelCome");
    _staffCancel->setVisible(somebody && _free);
    setText(_staffName, staff.StaffName);
    // Only the required ability gets a demand: if Mind is needed at 50, Mind is set against 50 and
    // the other two against 0.
    const auto need = [&](AbilityType type) { return type == _requiredType ? _requiredValue : 0; };
    _mind->Set(AbilityType::Mind, need(AbilityType::Mind), staff.EnhancedAbilityA(), staff.IsAbilityAEnhanced());
    _technique->Set(AbilityType::Technique, need(AbilityType::Technique), staff.EnhancedAbilityB(),
                    staff.IsAbilityBEnhanced());
    _power->Set(AbilityType::Power, need(AbilityType::Power), staff.EnhancedAbilityC(), staff.IsAbilityCEnhanced());
    emit changed();
}

void LargeAreaView::LoadArea(const std::vector<SmallAreaProgressViewData>& areas, QQuickItem* container) {
    Clear();
    for (auto& area : areas) {
        if (area.AreaStatus == AreaExploreStatus::UnAvailable) continue;
        auto* point = Templates::make<LargeAreaPoint>(_pointPrefab, container);
        if (!point) continue;
        // Set at once, since UpdateView finds the data of a point by this id.
        point->AreaId = area.AreaId;
        point->OnClick().subscribe(point->mine, [this, point] { _onClickArea.push(point->AreaId); });
        _points.push_back(point);
    }
}

// The road to a country begins in the nearest town.
static QPointF nearestTown(const std::vector<SmallAreaProgressViewData>& areas, const SmallAreaProgressViewData& to) {
    // An offset from the area, not a place on the map. A null offset means that none was found
    // yet, and it is also the result when no town is unlocked. Manhattan length decides: (0.2,
    // 0.1) with 0.3 goes before (0.3, 0.1) with 0.4.
    QPointF nearest;
    for (auto& town : areas) {
        const QPointF from = onMap(town.Position) - onMap(to.Position);
        if (town.AreaStatus == AreaExploreStatus::UnLocked &&
            (nearest.isNull() || from.manhattanLength() < nearest.manhattanLength()))
            nearest = from;
    }
    return nearest;
}

void LargeAreaView::UpdateView(const std::vector<SmallAreaProgressViewData>& areas) {
    // The first area that asks for an item decides the ticket icon; if there is none, the icon
    // stays as it was.
    const auto journey = std::ranges::find_if(areas, [](auto& area) { return area.RequiredItem.ItemMasterId > 0; });
    if (journey != areas.end())
        setSprite(_ticketImage, SpriteManager::Instance().GetItemIcon(journey->RequiredItem.ItemMasterId));
    for (auto* point : _points)
        if (auto* area = findBy(areas, &SmallAreaProgressViewData::AreaId, point->AreaId))
            point->SetData(*area, nearestTown(areas, *area));
}

// An id that no point has clears the selection, which is how ClosePanel uses 0.
void LargeAreaView::SetSelected(int smallAreaId) {
    for (auto* point : _points) point->SetIsSelected(point->AreaId == smallAreaId);
}
void LargeAreaView::SetTicketCount(int count) { setText(_ticketCount, Word::FormatNumber(count)); }

#include "moc_area_large.cpp"
