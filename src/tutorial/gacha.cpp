/*
 * Plays the scripted draw: the gacha screen with its one free draw, then the result screen with
 * the new staff member. A GachaResult step on the first screen opens the second, which is given
 * the same step and runs its DataList. There a nested GachaResult step starts the portrait, the
 * join story and the card.
 */
#include "controller.h"
#include "data/data_manager.h"
#include "data/tables/scenarios.h"
#include "data/tables/staffs.h"
#include "screens/recruit/gacha_result.h"
#include "screens/recruit/gacha_view.h"
#include "screens/story/open.h"
#include "ui/motion/effects.h"
#include "ui/shell/overlay.h"

// The draw's cards. Who has come was settled by the script.
class TutorialGachaResultController : public TutorialController<GachaResultView> {
public:
    // Set by the opener before ProcessTutorial(), as ShowResult() takes the pictures from here
    // without a check. Kept in the screen, so they last as long as it does.
    std::unique_ptr<JoinAssets> Assets;
    void UpdateView() override {}
    Task<> OnProcessGuide(const TutorialData&) override { co_await nextFrame(); }
    Task<> OnProcessTutorial(const TutorialData& data) override {
        if (data.TutorialType == TutorialType::GachaResult) co_await ShowResult();
    }

protected:
    void Init() override {
        // Data is the step that opened this screen, and its Id names the staff member. An unknown
        // id leaves the result data at its defaults.
        if (const auto* staff = DataManager::GetStaffsMaster(Data->Id)) {
            _gachaResultStaff = resultStaff(*staff, 0, true);
            if (const auto* story = DataManager::GetScenariosMaster(staff->join_scenario_id))
                _gachaResultStaff.ScenarioAsset = story->asset_id;
        }
        View->InitResult({_gachaResultStaff});
    }

private:
    // The portrait stays under the join story and is hidden only afterwards, so that the card
    // appears next. The step ends with the first tap to close.
    Task<> ShowResult() {
        auto* portrait =
            GlobalCanvas::MainStack()->Push<StaffJoinPortrait>(Prefab::StaffJoinPortrait, {.fullScreen = true});
        portrait->SetStaff(Assets->pictures, {}, _gachaResultStaff);
        portrait->HideSkip();
        co_await portrait->ShowAnimation();
        co_await PlayStoryAsync(_gachaResultStaff.ScenarioAsset);
        portrait->HideBase();
        co_await View->ShowContainer();
        View->ShowTapToClose();
        co_await first(View->OnClickTapToClose());
    }
    GachaResultStaffData _gachaResultStaff;
};

// One draw for nothing.
class TutorialGachaController : public TutorialController<GachaView>, ICellContainerDelegate {
public:
    void UpdateView() override {
        // The model's loaded assets are merged first, since the banner takes its pictures from
        // View->AssetLoader.
        View->AssetLoader.Merge(Model->AssetLoader);
        View->UpdateEvent(_gachaEventData);
        View->_normalConsecutiveDraw->setVisible(false);
        View->_normalSingleDraw->SetIsFreeLabel(true);
        View->_normalSingleDraw->SetPositionCenter();
        View->SetPearlCount(0);
        View->_scroller->ReloadScroller(true);
    }
    Task<> OnProcessGuide(const TutorialData& guideData) override {
        if (guideData.UiGuideType == TutorialUIGuideType::Back) co_await TutorialHelper::ShowTapGuide(View->_uiBack);
        if (guideData.UiGuideType == TutorialUIGuideType::GachaDraw)
            co_await TutorialHelper::ShowTapGuide(View->_normalSingleDraw->_drawButton);
    }
    Task<> OnProcessTutorial(const TutorialData& data) override {
        if (data.TutorialType == TutorialType::GachaResult) co_await ShowGachaResult(data);
    }

protected:
    void Init() override {
        // Fetched here because UpdateView(), which runs right after Init(), already shows it.
        _gachaEventData = Model->GetGachaEventData();
        View->setProperty("host", TutorialMasterData::StaffCookAsset.c_str()); // Kurumi is the one who comes
        View->_scroller->Delegate = this;
        View->_scroller->SetScrollable(false);
        // Must be read before the music changes; ShowGachaResult() puts this clip back at the end.
        _defaultBgm = AudioManager::Instance().CurrentClip();
        music(View->_gachaBgm);
    }

private:
    static void music(const QString& name) {
        AudioManager::Instance().ChangeBgm(AudioClip::builtIn(name.toStdString()));
    }

    // Goes from the draw's animation to the result screen under a white overlay, waits for that
    // screen's script, then hides it and restores the music.
    Task<> ShowGachaResult(const TutorialData& data) {
        music(View->_gachaInBgm);
        co_await View->PrepareGachaResult(GachaAnimation::One, 1);
        co_await View->ShowGachaResult();
        TutorialGachaResultController* result;
        Call<> shown;
        {
            // Touches are blocked and the white lies on top only within this block. Both must be
            // gone before `shown` is awaited, since the result screen waits for a tap.
            const BlockerScope noTouches;
            const Overlay<FadeEffect> white("ui/templates/LoadingWhiteout.qml");
            white->setOpacity(1);
            View->DestroyAnimationInstances();
            auto assets = std::make_unique<JoinAssets>();
            // Loaded before the result screen is pushed, so the portrait does not have to wait for
            // its pictures.
            if (const auto* staff = DataManager::GetStaffsMaster(data.Id)) co_await assets->load({staff});
            result = AddTutorialView<TutorialGachaResultController>(Prefab::GachaResultViewController, true);
            result->Assets = std::move(assets);
            // Started here but awaited after the block, so the script runs on behind the white.
            shown = result->ProcessTutorial(data, *Model);
            // Once another screen, such as the portrait, lies on top of the result, the white can
            // fade. The check for done() ends the wait if the script finishes or fails without
            // opening one.
            co_await until([&] { return shown.done() || GlobalCanvas::MainStack()->Top() != result; });
            co_await white->PlayOutEffectAsync(0.5); // somebody stands at the door
        }
        co_await shown;
        result->HideBase();
        AudioManager::Instance().ChangeBgm(_defaultBgm);
    }
    int NumberOfData(Scroller*) override { return 1; }
    void CellUpdated(Scroller*, CellView* cell, int) override {
        auto* banner = static_cast<GachaBanner*>(cell);
        banner->SetBanner(_gachaEventData, View->AssetLoader);
        // The only banner, so it is shown as selected.
        banner->SelectCell(true);
    }
    AudioClip _defaultBgm;
    GachaEventData _gachaEventData;
};

TUTORIAL_VIEW(Gacha, GachaViewController, true, TutorialGachaController)
