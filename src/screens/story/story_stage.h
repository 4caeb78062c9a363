#pragma once
#include "engine/audio.h"
#include "story_cast.h"
#include "story_chat.h"
#include "ui/motion/camera_rig.h"
#include "ui/shell/overlays.h"

// Goes over the stage while a scene changes: as a fade, a curtain or a wipe of time.
class StoryBlackOut : public QQuickItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _blackOutCurtain)
    PART(TransitionMask, _blackOutTime)
public:
    using QQuickItem::QQuickItem;
    void SetBlackOutType(StoryBlackOutType type);
    void SetProgress(StoryBlackOutType type, double progress);
};

// A source of the stage's own, which can fade.
class StoryAudio {
public:
    StoryAudio(AudioGroup group, bool loop) : _audioSource(group, loop) {}
    void PlayAmbientSound(const AudioClip& clip, double fadeDuration);
    void PlayVoice(const AudioClip& clip);
    void Stop(double fadeDuration);
    const AudioSource& Source() const { return _audioSource; }

private:
    Task<> fade(double duration, float from, float to, CancelToken cancel);
    AudioSource _audioSource;
    CancelSource _fade;
    Owner _tasks;
};

// What one command does. `finish` alone leaves the whole end state: a command that is cut short goes straight to it.
struct StoryAct {
    double duration = 0; // 0: one frame
    std::function<void()> before;
    std::function<void(double progress)> update; // the time at the start of the frame: 0 first, never 1
    std::function<void()> finish;
    Task<> run(CancelToken cancel) const;
};

// Shows one page of a story after the other.
class StoryStage : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(StoryPicture, _backGround)
    PART(QQuickItem, _rain)
    PART(StoryBlackOut, _blackOut)
    PART(StoryStaff, _left)
    PART(StoryStaff, _center)
    PART(StoryStaff, _right)
    PART(StoryChat, _chat)
    PART(StoryBubbleChat, _bubbleChat)
    PART(UICameraRig, _uiCameraRig)
    PART(QQuickItem, _frontBlackOut)
    PART(QQuickItem, _whiteOut)
    Q_PROPERTY(bool bubbles READ bubbles NOTIFY bubblesChanged) // the whole story is told in speech bubbles
public:
    using LivingItem::LivingItem;
    StoryLog* Log = nullptr;
    double OneCharDuration = 0.05;
    bool IsProcessing = false;
    StoryChat* Chat() const { return _chat; }
    bool bubbles() const { return _story && _story->IsBubbleChat; }

    void Init(double storyTextSpeed);
    void Clear(); // only the place stays
    Call<> Load(StoryPtr story, std::string userName) {
        return on(mine, load(std::move(story), std::move(userName)));
    }
    Call<> ProcessRecords(int recordIndex) { return on(mine, process(_story->StoryRecords[size_t(recordIndex)])); }
    void Skip() { _record.cancel(); } // every running command goes to its end

signals:
    void bubblesChanged();

private:
    struct Images {
        QImage base, face;
    };
    Task<> load(StoryPtr story, std::string userName);
    Task<> process(const StoryRecord& record);
    Task<> start(const StoryAction& action, const StoryRecord& record);
    StoryAct act(const StoryAction& action, const StoryRecord& record);
    StoryAct actOfStaff(const StoryAction& action, const StoryRecord& record);
    StoryAct say(const StoryAction& action, const StoryRecord& record);
    StoryAct sayInBubble(const StoryAction& action);
    StoryAct zoom(const StoryAction& action);
    StoryAct shake(const StoryAction& action);
    StoryAct appear(std::function<void()> show);
    StoryStaff* staff(StoryPositionType position) const;
    std::string nameOf(const StoryAction& action) const;
    std::string lineOf(const StoryAction& action) const;
    // What a story names and does not have leaves a line in the log, and the story goes on without it.
    QImage picture(const std::string& name) const;
    Sprite sprite(const std::string& name) const;
    AudioClip clip(const std::string& name) const;
    std::string text(const std::string& key) const;
    void lacks(const std::string& name) const;

    StoryPtr _story;
    std::string _userName;
    std::string _names[4], _assets[4]; // by place: both stay until another page changes them
    Images _images[4];
    std::map<std::string, QImage> _pictures;
    AssetBundleLoader<Sprite> _sprites;
    AssetBundleLoader<AudioClip> _clips;
    StoryAudio _ambientSound{AudioGroup::SE, true}, _voice{AudioGroup::Voice, false};
    CancelSource _record;
};
