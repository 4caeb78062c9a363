#pragma once
#include "story_menu_bar.h"
#include "story_stage.h"

// Plays one story from its first page to its end: by touches, by itself, or past all that is left.
class StoryPlayer : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(StoryStage, _storyStage)
    PART(StoryLog, _storyLog)
    PART(TouchBlocker, _touchLayer)
    PART(StoryMenu, _storyMenu)
    PARTS(QQuickItem, _hideUis)
public:
    using BaseView::BaseView;
    using BaseView::Init;
    Call<> Init(std::string storyAsset, bool isTutorial, bool canSkip, std::string userName) {
        return on(mine, load(std::move(storyAsset), isTutorial, canSkip, std::move(userName)));
    }
    Call<> Init(StoryPtr storyData, std::string userName) {
        return on(mine, prepare(std::move(storyData), true, std::move(userName)));
    }
    Call<> LoadStoryAsync(bool keepBgm) { return on(mine, play(keepBgm)); } // at once, if there is no such story

protected:
    void created() override;

private:
    Task<> load(std::string storyAsset, bool isTutorial, bool canSkip, std::string userName);
    Task<> prepare(StoryPtr storyData, bool canSkip, std::string userName);
    Task<> play(bool keepBgm);
    Task<> DelayShowMenuAsync();
    Task<> ProcessStoryAsync();
    Task<> AutoPlayAsync(CancelToken cancel);
    void Process();
    void finish();
    void AskSkip();
    void OpenSettingDialog();

    StoryPtr _storyData;
    size_t _storyIndex = 0;
    bool _isStoryCompleted = false;
    CancelSource _next, _autoPlay; // waits for the next page, and for the first one by itself
    Observed<bool> _isAutoPlay, _isHideUi;
    AssetBundleLoader<StoryPtr> _storyLoader;
};
