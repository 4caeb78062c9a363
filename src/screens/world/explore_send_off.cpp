/*
 * Shows the team on its way over a picture of the place. Play fills the figures, starts the
 * animation and waits frame by frame until it stops; skipping finishes the animator and so ends
 * the same wait.
 */
#include "explore_send_off.h"
#include "engine/sprite_manager.h"
#include "player/views/staff_cell_data.h"
#include "player/views/world_view_data.h"
#include "ui/controls/icons.h"
#include "ui/shell/overlay.h"
#include "ui/sounds.h"

void ExploreSendOff::created() {
    _skip->OnClick().subscribe(mine, [this] { _animator->finish(); });
    connect(this, &ExploreSendOff::arrived, this, [this] {
        for (auto* member : _team) member->Play("WelCome");
    });
}

Task<> ExploreSendOff::Play(std::shared_ptr<ExploreCellData> place) {
    const auto& team = place->ExploreStaffDataList;
    setSprite(_picture, SpriteManager::Instance().GetExplorablePoint(place->ExploreId));
    // Goes over the figures, not the team: with four figures and a team of two, the last two get
    // an empty asset.
    for (size_t i = 0; i < size_t(_team.size()); ++i)
        _team[qsizetype(i)]->Show(i < team.size() ? team[i]->StaffAsset : "", "MoveFront");
    _count = int(team.size());
    emit changed();
    playSound("set_off");
    _animator->play("Show");
    while (_animator->running()) co_await nextFrame();
}

Task<> ShowSendOff(std::shared_ptr<ExploreCellData> place) {
    const Overlay<ExploreSendOff> show("screens/world/ExploreSendOff.qml");
    if (!show) co_return;
    // Holds until the function returns, so the back key cannot close anything while the picture
    // plays.
    IgnoreBackKeyScope back;
    co_await on(show->mine, show->Play(std::move(place)));
}

#include "moc_explore_send_off.cpp"
