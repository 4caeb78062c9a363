#pragma once
#include "engine/audio.h"
#include "engine/sprite_manager.h"
#include "scenes.h"
#include "screen_tap.h"
#include "stack.h"

// A screen is a model, a view and a controller. The model holds data and tells of changes, the view draws and tells
// of touches, the controller ties them together.
class BaseModel {
public:
    virtual ~BaseModel() = default;
    virtual void Init() {}
    Owner mine;
};

// A screen on a stack. Whoever opens it may hand data to its model before it starts.
template <class TModel, class TView, class Base = UIStackBase> class ViewController : public Base {
public:
    TView* View = nullptr;
    std::unique_ptr<TModel> Model = std::make_unique<TModel>();
    bool accepts(BaseView* view) override { return dynamic_cast<TView*>(view); }

protected:
    void created() override { View = static_cast<TView*>(this->Root); }
    void started() override {
        View->Init();
        SubscribeEvent();
        Model->Init();
        OnStart();
    }
    virtual void SubscribeEvent() = 0;
    virtual void OnStart() {}
    void PlayOwnMusic(const char* tune) { // as long as the screen is open
        auto& audio = AudioManager::Instance();
        auto& closed = this->Container->OnPostHide;
        closed = [before = audio.CurrentClip(), then = std::move(closed)] {
            AudioManager::Instance().ChangeBgm(before);
            if (then) then();
        };
        audio.ChangeBgm(AudioClip::builtIn(tune));
    }
};

// The root of a scene: it loads its pictures and sounds before it starts.
template <class TModel, class TView> class SceneController : public Controller {
public:
    TView* View = nullptr;
    std::unique_ptr<TModel> Model = std::make_unique<TModel>();

protected:
    void created() override {
        View = dynamic_cast<TView*>(Root);
        OnAwake(TransitionParameter::Instance());
    }
    void started() override { mine.start(loadScene(start())); }
    virtual void OnAwake(TransitionParameter& parameter) = 0;
    virtual bool EnableTapEffect() const { return true; }
    virtual Task<> Load() { // the pictures and voices that every screen of a scene shares
        co_await SpriteManager::Instance().LoadIcon();
        co_await AudioManager::Instance().LoadSound();
    }
    virtual void SubscribeEvent() = 0;
    virtual void OnStart() = 0;
    virtual void OnPlayBGM() {}

private:
    Task<> start() {
        ScreenTap::SetEffectVisible(EnableTapEffect());
        SpriteManager::Instance().Clear();
        AudioManager::Instance().Clear();
        co_await Load();
        View->Init();
        SubscribeEvent();
        if constexpr (requires { Model->Init(); }) Model->Init(); // else OnAwake has given it what it needs
        OnStart();
        OnPlayBGM();
    }
};
