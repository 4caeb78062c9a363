/*
 * Plays the scene between a tuning result and its message. ShowEnhancing opens an overlay, fills
 * it through SetData and awaits Play, while stage changes set off the sounds and the polisher's
 * pose. The outcome is passed in, not decided here.
 */
#include "equipment_enhance_show.h"
#include "engine/sprite_manager.h"
#include "ui/controls/icons.h"
#include "ui/shell/overlay.h"
#include "ui/sounds.h"

static constexpr auto Mocha = "0404001";

void EquipmentEnhanceShow::created() {
    _skip->OnClick().subscribe(mine, [this] { _animator->finish(); });
    connect(this, &EquipmentEnhanceShow::stageChanged, this, [this] {
        playSound(_stage == 1 ? "polish" : _worked ? "upgrade" : "flop");
        if (_stage != 2) return;
        _polisher->UpdateBase(_worked ? "cheer" : "normal");
        _polisher->UpdateFace(_worked ? "smile" : "worry");
    });
}

void EquipmentEnhanceShow::SetData(const EquipmentCellData& gear, const std::vector<EquipmentMaterialCellData>& used,
                                   bool worked) {
    auto& sprites = SpriteManager::Instance();
    for (auto& one : used)
        _used.push_back(one.IsItem() ? iconOf(one.ItemViewData).source
                                     : sprites.GetEquipmentIcon(one.EquipmentData.Asset).source);
    _picture = sprites.GetEquipmentIcon(gear.Asset).source;
    _rarity = gear.Rarity;
    _value = gear.PlusValue;
    _worked = worked;
    emit changed();
}

// The polisher is loaded before the animation starts. The wait checks the animator each frame, so
// a skip that finishes it ends the wait as well.
Task<> EquipmentEnhanceShow::Play() {
    co_await _polisher->LoadStaff(Mocha);
    playSound("whoosh");
    _animator->play("Show");
    while (_animator->running()) co_await nextFrame();
}

// Taken by value because the coroutine keeps its own copies in its frame; references could dangle
// while it is suspended.
Task<> ShowEnhancing(EquipmentCellData gear, std::vector<EquipmentMaterialCellData> used, bool worked) {
    const Overlay<EquipmentEnhanceShow> show("screens/staff/EquipmentEnhanceShow.qml");
    // Without an overlay the scene is left out and the caller simply carries on.
    if (!show) co_return;
    IgnoreBackKeyScope back;
    show->SetData(gear, used, worked);
    co_await on(show->mine, show->Play());
}

#include "moc_equipment_enhance_show.cpp"
