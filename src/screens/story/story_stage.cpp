/*
 * Loads what a story needs and turns the actions of a page into timed acts on the stage. load()
 * has to finish first, since the acts take their pictures, sounds and the user's name from what it
 * stores. process() sorts a page's actions, starts them so that they overlap and waits for them;
 * act() and its helpers give each one a start, a step by progress and an end. Names, assets and
 * images kept per place carry over from one action to later ones, also across pages. A cancelled
 * act still runs its end, so a page cut short leaves the stage as a watched one does.
 */
#include "story_stage.h"
#include "base/find.h"
#include "base/log.h"
#include "data/asset_bundles.h"
#include "data/data_manager.h"
#include "data/tables/staffs.h"
#include "data/text_manager.h"
#include "engine/sprite_manager.h"
#include "engine/worker.h"
#include "player/word.h"
#include "ui/text.h"
#include <cmath>
#include <set>

using enum StoryCommand;

// Quick at first, then slowing: 0.5 gives 0.75.
static double outQuad(double t) { return t * (2 - t); }
// Passes its goal and comes back: about 1.09 at 0.5, then 1 at the end.
static double outBack(double t) { return 1 - (1 - t) * (1 - t) * (2.70158 * (1 - t) - 1.70158); }

Task<> StoryAct::run(CancelToken cancel) const {
    if (before) before();
    try {
        // An act of length 0 still takes one frame. A negative length passes over both this and
        // the loop and goes straight on to finish.
        if (duration == 0) co_await nextFrame(cancel);
        const double begun = tasks::seconds;
        // The small margin saves an extra frame when rounding leaves the time a hair short of the
        // end. Progress is worked out before the wait, so update starts with 0 and does not get 1;
        // the end state is up to finish.
        for (double t = 0; t < duration - 1e-6; t = tasks::seconds - begun) {
            co_await nextFrame(cancel);
            if (update) update(t / duration);
        }
    } catch (const Cancelled&) {}
    // Reached after a cancel too, as that is caught above. This is what puts a skipped act into
    // its final state; other exceptions pass by it.
    if (finish) finish();
}

// ---- covers and sounds

void StoryBlackOut::SetBlackOutType(StoryBlackOutType type) {
    using enum StoryBlackOutType;
    // These types choose no cover, so the one shown before stays as it is.
    if (type == None || type == Instant || type > BlackOutTimeCancel) return;
    // Relies on the order of the enum: from BlackOutTime on the types use the time cover, those
    // below it the curtain.
    _blackOutTime->setVisible(type >= BlackOutTime);
    _blackOutCurtain->setVisible(type < BlackOutTime);
}

void StoryBlackOut::SetProgress(StoryBlackOutType type, double progress) {
    using enum StoryBlackOutType;
    // The cancelling types run the same way backwards: a progress of 0.25 gives 0.75.
    const double value =
        type == Cancel || type == BlackOutCurtainCancel || type == BlackOutTimeCancel ? 1 - progress : progress;
    if (type == StoryBlackOutType::BlackOut || type == Cancel) {
        // A plain blackout fades a fully drawn curtain, while the curtain types draw an opaque
        // one. Both set opacity and progress, so nothing is left over from the other kind.
        _blackOutCurtain->setOpacity(value);
        _blackOutCurtain->setProperty("progress", 1);
    } else if (type == BlackOutCurtain || type == BlackOutCurtainCancel) {
        _blackOutCurtain->setOpacity(1);
        _blackOutCurtain->setProperty("progress", value);
    } else if (type == BlackOutTime || type == BlackOutTimeCancel) _blackOutTime->SetScale(1 - value);
    // At 0 the whole cover is hidden and not merely transparent.
    setVisible(value > 0);
}

Task<> StoryAudio::fade(double duration, float from, float to, CancelToken cancel) {
    if (to > 0) _audioSource.play();
    const double begun = tasks::seconds;
    // A duration of 0 passes over the loop and sets the final volume at once.
    for (double t = 0; t < duration; t = tasks::seconds - begun) {
        _audioSource.setVolume(std::lerp(from, to, float(t / duration)));
        // If a newer fade cancels this one, the wait throws, and neither the final volume nor the
        // stop below disturbs the new sound.
        co_await nextFrame(cancel);
    }
    _audioSource.setVolume(to);
    if (to <= 0) _audioSource.stop();
}
void StoryAudio::PlayAmbientSound(const AudioClip& clip, double fadeDuration) {
    if (!clip) return;
    // Ends a fade still running; two at once would both set the volume.
    _fade.renew();
    _audioSource.setClip(clip);
    _tasks.start(fade(fadeDuration, 0, 1, _fade.token()));
}
void StoryAudio::Stop(double fadeDuration) {
    _fade.renew();
    _tasks.start(fade(fadeDuration, 1, 0, _fade.token()));
}
void StoryAudio::PlayVoice(const AudioClip& clip) {
    // Without a clip the source is left alone, so a sound already playing goes on.
    if (!clip) return;
    _audioSource.setClip(clip);
    _audioSource.play();
}

// ---- the stage

void StoryStage::Init(double storyTextSpeed) {
    OneCharDuration = storyTextSpeed;
    for (auto* each : {_left, _center, _right}) each->Reset();
    _chat->Reset();
    _chat->SetChatWindowAlpha(0); // until a ChatTransition shows it
    _bubbleChat->Reset();
    _backGround->setVisible(false);
    _uiCameraRig->Init();
}

void StoryStage::Clear() {
    for (auto* each : {_left, _center, _right}) each->SetDisplay(false);
    _chat->SetChatWindowAlpha(0);
}

StoryStaff* StoryStage::staff(StoryPositionType position) const {
    // A position that is neither left nor right counts as the centre.
    return position == StoryPositionType::Left ? _left : position == StoryPositionType::Right ? _right : _center;
}

Task<> StoryStage::load(StoryPtr story, std::string userName) {
    const auto characters = story->GatherCharacterAssets(), places = story->GatherBackgroundAssets();
    for (auto& id : characters) co_await _sprites.LoadAllAssetAsync(AssetBundleName::ScenarioCharacter(id));
    for (auto& id : places)
        if (!id.empty()) co_await _sprites.LoadAllAssetAsync(AssetBundleName::BackgroundName(id));
    if (story->HasDisplayCenterImage()) co_await _sprites.LoadAllAssetAsync(AssetBundleName::ScenarioDisplay);
    // The calls are collected first and awaited afterwards, so the sounds load side by side,
    // unlike the sprites above.
    std::vector<Call<>> sounds;
    for (auto& id : story->GatherPartVoiceAssets())
        sounds.push_back(_clips.LoadAllAssetAsync(AssetBundleName::PartVoiceName(id)));
    for (auto& sound : sounds) co_await sound;
    std::vector<Call<AudioClip>> music;
    for (auto& id : story->GatherBgmAssets())
        music.push_back(_clips.LoadAssetAsync(AssetBundleName::ScenarioBgmAssetBundleName(id), id));
    for (auto& tune : music) co_await tune;
    co_await _clips.LoadAllAssetAsync(AssetBundleName::ScenarioSe);

    // All are decoded at once, on other threads: no change of a face costs a frame.
    std::set<std::string> names(places.begin(), places.end());
    for (auto& page : story->StoryRecords)
        for (auto& a : page.Actions)
            if (a.Command == StaffFace) {
                names.insert("sc_" + a.BaseAsset + "_base_" + a.StandingAsset);
                names.insert("sc_" + a.BaseAsset + "_" + a.FaceAsset);
            }
    std::map<std::string, Call<QImage>> decoding;
    // The set holds a name once however many pages use it, so a picture is decoded once. A name
    // without a sprite is passed over here and reported by picture() when an action asks for it.
    for (auto& name : names)
        if (const Sprite sprite = _sprites.GetAsset(name); !sprite.empty())
            decoding[name] = inBackground([file = sprite.source.mid(3)] {
                // Converted on the worker too, into the format Qt's painter handles best, so that
                // no conversion is left for the moment of drawing.
                return QImage(file).convertToFormat(QImage::Format_ARGB32_Premultiplied);
            });
    for (auto& [name, image] : decoding) _pictures[name] = co_await image;
    _story = story;
    // A name is only a name, whatever somebody has written into it: <Mia> is no tag.
    _userName.clear();
    for (char c : userName) _userName += c == '<' ? "‹" : c == '>' ? "›" : std::string(1, c);
    emit bubblesChanged();
}

// Configured when its turn comes, in the order of the page; a command reads what an earlier one has set.
Task<> StoryStage::start(const StoryAction& action, const StoryRecord& record) {
    // Building the act can already change the stage: a name or a face is stored here, before the
    // first wait, and so is ready for the actions started after it.
    const StoryAct act = this->act(action, record);
    co_await act.run(_record.token());
}

Task<> StoryStage::process(const StoryRecord& record) {
    // Resets the flag on every way out, an exception included. StoryPlayer::Process() reads it to
    // choose between hurrying this page and starting the next.
    struct Running {
        bool& is;
        ~Running() { is = false; }
    } running{IsProcessing = true};
    // A fresh token for this page; with one already cancelled the acts would jump to their ends at
    // once.
    _record.renew();
    // Points into the record's own actions, so the record must stay unchanged while the page runs.
    std::vector<const StoryAction*> order;
    for (auto& action : record.Actions) order.push_back(&action);
    // Higher command values start first, and equal ones keep the order of the script. The values
    // of the enum therefore decide which action finds the results of which.
    std::ranges::stable_sort(order, std::greater{}, &StoryAction::Command);
    std::vector<Call<>> acts;
    for (auto* action : order) {
        const bool ofSwap =
            action->Command == StaffFace || action->Command == StaffFlip || action->Command == StaffOpacity;
        if (ofSwap && record.IsExist(StaffSwap, action->PositionType)) continue; // it belongs to the newcomer
        // Started here and awaited below, so the acts overlap and the page lasts as long as its
        // longest one.
        acts.push_back(on(mine, start(*action, record)));
    }
    for (auto& act : acts) {
        try {
            // An error in one act is logged and the others are still awaited. A cancel is passed
            // on, since run() has already dealt with the one that hurries a page.
            co_await act;
        } catch (const Cancelled&) { throw; } catch (const std::exception& problem) {
            logError("story ", _story->ScenarioId, ": ", problem.what()); // the story goes on
        }
    }
}

void StoryStage::lacks(const std::string& name) const {
    // An empty name means that the action has no asset, which is not worth a warning.
    if (!name.empty()) logWarning("the story ", _story->Name, " lacks ", name);
}
QImage StoryStage::picture(const std::string& name) const {
    auto found = _pictures.find(name);
    // Warns and gives a null image, so a missing picture does not stop the page.
    if (found == _pictures.end()) return lacks(name), QImage();
    return found->second;
}
Sprite StoryStage::sprite(const std::string& name) const {
    if (!_sprites.IsLoaded(name)) lacks(name);
    return _sprites.GetAsset(name);
}
AudioClip StoryStage::clip(const std::string& name) const {
    if (!_clips.IsLoaded(name)) lacks(name);
    return _clips.GetAsset(name);
}
std::string StoryStage::text(const std::string& key) const {
    if (!TextManager::HasKey(key)) lacks(key);
    return TextManager::Get(key);
}

std::string StoryStage::nameOf(const StoryAction& a) const {
    switch (a.GetType<StoryNameType>()) {
    // The key is looked up for this type alone; the others take a fixed text, the script's own or
    // the user's name.
    case StoryNameType::Default: return text(a.TextKey);
    case StoryNameType::Unknown: return "???";
    case StoryNameType::Custom: return a.StringValue;
    case StoryNameType::UserName: return _userName;
    }
    return "";
}
std::string StoryStage::lineOf(const StoryAction& a) const {
    return TextManager::Replace(text(a.ChatKey(_story->ScenarioId)), "username", _userName);
}

static std::function<void(double)> fading(StoryFadeType type, std::function<void(double)> set) {
    return [=](double p) {
        using enum StoryFadeType;
        // Needs the four types to lie next to each other in the enum. Another type leaves its
        // target untouched. FadeOut at 0.25 sets 0.75, while the instant types set 1 or 0 from the
        // first call on.
        if (type >= FadeIn && type <= InstantOut)
            set(type == FadeIn ? p : type == FadeOut ? 1 - p : type == InstantIn);
    };
}
static StoryAct shown(double duration, std::function<void(double)> set) {
    // The closing set(1) is needed because the steps stop short of 1.
    return {duration, [=] { set(0); }, set, [=] { set(1); }};
}

StoryAct StoryStage::appear(std::function<void()> show) {
    return {0.25,
            [=, this] {
                // The picture is put in place and shrunk to nothing before the first frame, then
                // grows a little past its size and settles.
                _chat->SetActiveCenter(true);
                show();
                _chat->SetCenterScale(0);
            },
            [this](double p) { _chat->SetCenterScale(outBack(p)); }, [this] { _chat->SetCenterScale(1); }};
}

StoryAct StoryStage::act(const StoryAction& a, const StoryRecord& record) {
    auto& audio = AudioManager::Instance();
    const auto soundType = a.GetType<StoryBGMType>();
    switch (a.Command) {
    case None:
    // Does nothing itself; say() looks the outside name up in the record.
    case OutsideName: return {.duration = -1};
    case ChatText: return bubbles() ? sayInBubble(a) : say(a, record);
    case CenterFoodShow:
        return appear(
            [this, icon = SpriteManager::Instance().GetFoodsIcon(a.BaseAsset)] { _chat->SetDisplaySprite(icon); });
    case CenterImageShow: return appear([this, picture = sprite(a.BaseAsset)] { _chat->SetDisplaySprite(picture); });
    case CenterOriginalImageShow:
        return appear([this, picture = sprite(a.BaseAsset), padding = QSizeF(a.FloatValue, a.FloatValue2)] {
            _chat->SetDisplayNativeSizeSprite(picture, padding);
        });
    case CenterHide:
        // The way in played backwards: the centre swells a little before it shrinks to nothing.
        return {0.25,
                [this, atOnce = record.IsExist(ChatText)] {
                    // If the page also has a text, the centre gives way at the start and not after
                    // the quarter second.
                    _chat->SetActiveCenter(!atOnce);
                    _chat->SetCenterScale(1);
                },
                [this](double p) { _chat->SetCenterScale(outBack(1 - p)); },
                [this] {
                    _chat->SetCenterScale(0);
                    _chat->SetActiveCenter(false);
                }};
    case BlackOut: {
        const auto type = a.GetType<StoryBlackOutType>();
        // Also called with 0 before the first frame, so a cancelling type begins fully covered.
        const auto set = [=, this](double p) { _blackOut->SetProgress(type, p); };
        return {0.5,
                [=, this] {
                    _blackOut->SetBlackOutType(type);
                    set(0);
                },
                set, [=] { set(1); }};
    }
    case FrontBlackOut:
        return shown(0.5,
                     fading(a.GetType<StoryFadeType>(), [this](double alpha) { _frontBlackOut->setOpacity(alpha); }));
    case WhiteOut:
        return shown(0.5, fading(a.GetType<StoryFadeType>(), [this](double alpha) { _whiteOut->setOpacity(alpha); }));
    case ChatTransition: {
        const auto type = a.GetType<StoryFadeType>();
        const auto set = fading(type, [this](double alpha) { _chat->SetChatWindowAlpha(alpha); });
        return {0.5, [=] { set(0); }, set,
                [=, this] {
                    set(1);
                    // Once the window has faded out, the old line is cleared; otherwise the next
                    // fade in would show it again.
                    if (type != StoryFadeType::FadeOut && type != StoryFadeType::InstantOut) return;
                    _chat->SetSpeaker("", 0, {});
                    _chat->SetText("");
                    _chat->SetEndMarkActive(false);
                }};
    }
    case ChangeBackGround:
        // The picture changes at the start; the half second merely keeps the page running. An
        // empty name hides the background.
        return {0.5, [this, name = a.StringValue] {
                    _backGround->setVisible(!name.empty());
                    if (!name.empty()) _backGround->Show(picture(name));
                }};
    case SepiaEffect:
        return {0, [this, on = a.IsOn()] {
                    _backGround->SetSepia(on);
                    for (auto* each : {_left, _center, _right}) each->SetSepia(on);
                }};
    case CameraZoom: return zoom(a);
    case CameraShake: return shake(a);
    case PlayBgm:
        return {0.5, [&audio, soundType, tune = clip(a.BaseAsset)] {
                    using enum StoryBGMType;
                    // A missing tune leaves the current music playing. Stopping needs no tune, so
                    // it is tested apart.
                    if ((soundType == CutIn || soundType == FadeIn) && tune)
                        audio.ChangeBgm(tune, soundType == CutIn);
                    if (soundType == CutOut || soundType == FadeOut) audio.StopBgm(soundType == CutOut);
                }};
    case PlaySe: return {0, [&audio, sound = clip(a.BaseAsset)] { audio.PlaySE(sound); }};
    case Voice:
        // Other voice types give an empty clip, which PlayVoice() ignores.
        return {0.5, [this, line = a.GetType<StoryVoiceType>() == StoryVoiceType::PartVoice
                                       ? clip(a.StringValue)
                                       : AudioClip()] { _voice.PlayVoice(line); }};
    case PlayAmbientSound1:
        return {0.5, [this, soundType, name = a.BaseAsset] {
                    // Two sounds are known here, and they start with a cut or a two second fade.
                    // The rain is drawn for "rain" alone: "rain_room" is heard but hides the
                    // drops.
                    if (name != "rain" && name != "rain_room") return;
                    if (soundType != StoryBGMType::CutIn && soundType != StoryBGMType::FadeIn) return;
                    _ambientSound.PlayAmbientSound(AudioClip::builtIn("ambient_" + name),
                                                   soundType == StoryBGMType::FadeIn ? 2 : 0);
                    _rain->setVisible(name == "rain");
                }};
    case StopAmbientSound:
        return {0.5, [this, soundType] {
                    _ambientSound.Stop(soundType == StoryBGMType::FadeOut ? 2 : 0);
                    _rain->setVisible(false);
                }};
    default: return actOfStaff(a, record);
    }
}

StoryAct StoryStage::actOfStaff(const StoryAction& a, const StoryRecord& record) {
    auto* who = staff(a.PositionType);
    // The slot for this place in _names, _assets and _images: 1 left, 2 right, 3 centre. say()
    // works it out the same way, and the two must agree.
    const auto place = size_t(who == _left ? 1 : who == _right ? 2 : 3);
    const bool instant = a.Instant();
    const QPointF out = who->GetOutPosition(a.OutPositionType());
    const auto move = [=](double there) { // 0 beyond the edge, 1 in place
        const QPointF in = who->InPosition();
        who->SetAnchoredPosition(out + (in - out) * std::clamp(there, 0., 1.));
    };
    // Stores the pictures without showing them; showImages() reads them when it runs. This lets a
    // swap prepare the newcomer while the old figure still stands there.
    const auto setImages = [=, this](const StoryAction& face) {
        _assets[place] = face.BaseAsset;
        _images[place] = {picture("sc_" + face.BaseAsset + "_base_" + face.StandingAsset),
                          picture("sc_" + face.BaseAsset + "_" + face.FaceAsset)};
    };
    const auto showImages = [=, this] { who->SetImages(_images[place].base, _images[place].face); };
    switch (a.Command) {
    // Done while the act is being built, so a text started later in the page finds the name.
    case StaffName: _names[place] = nameOf(a); return {};
    case StaffFace: setImages(a); return {0, showImages};
    case StaffIn: {
        const bool fades = !record.IsExist(StaffOpacity, a.PositionType); // else that alone drives it
        const auto finish = [=] {
            move(1);
            if (fades) who->SetAlpha(1);
        };
        return {0.5,
                [=, scale = a.IsSmall() ? 0.8 : 1.] {
                    who->SetScale(scale);
                    who->SetDisplay(true);
                    // An instant entry takes its end state here, and the steps then leave it
                    // alone. That finish runs again after the half second does no harm, as it sets
                    // the same values.
                    instant ? finish() : move(0);
                },
                [=](double p) {
                    if (instant) return;
                    if (fades) who->SetAlpha(outQuad(p));
                    move(outQuad(p));
                },
                finish};
    }
    case StaffOut: {
        const auto finish = [=] {
            move(0);
            who->SetDisplay(false);
            // Leaves the place ready for the next figure: hidden, transparent and not flipped.
            who->SetAlpha(0);
            who->SetFlip(false);
        };
        return {0.5, [=] { instant ? finish() : move(1); },
                [=, from = who->GetAlpha()](double p) {
                    if (instant) return;
                    // Starts from the opacity the figure had when the act was built: from 0.5,
                    // half way through, it is 0.5 * (1 - 0.75) = 0.125.
                    who->SetAlpha(from * (1 - outQuad(p)));
                    move(1 - outQuad(p));
                },
                finish};
    }
    case StaffSwap: {
        const auto* opacity = record.Find(StaffOpacity, a.PositionType);
        const auto* flip = record.Find(StaffFlip, a.PositionType);
        // process() leaves out the face, flip and opacity actions of this place, so they are
        // looked up here and applied to the newcomer. Without them it keeps the stored images,
        // stands unflipped and is fully opaque.
        if (const auto* face = record.Find(StaffFace, a.PositionType)) setImages(*face);
        const double alpha = opacity ? double(opacity->GetOpacityFloat()) : 1;
        // The flag is shared, because the step and the end each hold their own copy of this
        // function, and the change must happen once.
        const auto replace = [=, flipped = flip && flip->IsOn(), replaced = std::make_shared<bool>()] {
            if (std::exchange(*replaced, true)) return;
            showImages();
            who->SetFlip(flipped);
        };
        // Calls replace() as well, for a swap that is instant or cut short before its middle.
        const auto finish = [=] {
            move(1);
            who->SetDisplay(true);
            who->SetAlpha(alpha);
            replace();
        };
        return {0.7, [=] { instant ? finish() : move(1); },
                [=, from = who->GetAlpha()](double p) {
                    if (instant) return;
                    const bool comes = p >= 0.5;
                    if (comes) replace();
                    // Out in the first half, in during the second: p 0.25 gives 0.25 of the way
                    // in, 0.5 gives 0, where the images change unseen, and 0.75 gives 0.75.
                    const double there = comes ? outQuad(2 * p - 1) : 1 - outQuad(2 * p);
                    who->SetAlpha((comes ? alpha : from) * there);
                    move(there);
                },
                finish};
    }
    case StaffStamping:
        return {0.4,
                {},
                [=](double p) { // two hops
                    // Runs from 0 to 2 in each half of the act. The height is about 0.13 at phase
                    // 0.5, 1 at phase 1, which is 140 up, and falls again the same way.
                    const double phase = std::fmod(p, 0.5) * 4;
                    const double up =
                        phase < 1 ? 1 - std::sqrt(1 - phase * phase) : 1 - std::sqrt(1 - (phase - 2) * (phase - 2));
                    who->SetAnchoredPosition(who->InPosition() - QPointF(0, 140 * std::clamp(up, 0., 1.)));
                },
                [=] { move(1); }};
    case StaffOpacity: {
        const double to = double(a.GetOpacityFloat());
        // The start is the opacity at the time the act is built, so the change continues from what
        // is on the screen.
        return {0.2,
                {},
                [=, from = who->GetAlpha()](double p) { who->SetAlpha(std::lerp(from, to, p)); },
                [=] { who->SetAlpha(to); }};
    }
    case StaffFlip: return {0, [=, flipped = a.IsOn()] { who->SetFlip(flipped); }};
    case StaffGrayOut: return {0, [=, type = a.GetType<StoryStaffGrayOutType>()] { who->SetGrayOut(type); }};
    case StaffPositionOffset:
        return {0, [=, x = a.FloatValue, y = a.FloatValue2] {
                    // move() asks for the place in position when it is called, so the line below
                    // already goes to the new one.
                    who->SetInPositionByOffset(double(x), double(y));
                    move(1);
                }};
    default: return {.duration = -1}; // no command
    }
}

static StaffJobType jobOf(const std::string& staffAsset) {
    const auto* row = findBy(DataManager::Master.Staffs, &StaffsMaster::asset_id, staffAsset);
    // An asset without a row gets the default job type.
    return row ? StaffJobType(row->job_type) : StaffJobType{};
}

StoryAct StoryStage::say(const StoryAction& a, const StoryRecord& record) {
    auto* speaker = staff(a.PositionType);
    const auto place = size_t(speaker == _left ? 1 : speaker == _right ? 2 : 3);
    // A name from outside belongs to nobody on the stage: the line gets no asset for the log, no
    // moving mouth and position 0 in the chat.
    const auto* outside = record.Find(OutsideName);
    const std::string name = TextManager::Replace(outside ? nameOf(*outside) : _names[place], "username", _userName);
    const std::string asset = outside ? "" : _assets[place], text = lineOf(a);
    // Shared, so the functions of the act use the same laid out line, broken once as a whole.
    const auto line = std::make_shared<RevealedLine>();
    const auto talks = [=](bool on) {
        if (!outside) speaker->SetTalks(on);
    };
    _chat->SetTextSize(a.ChatFontSizeType());
    *line = RevealedLine(_chat->BreakLine(qt(text), a.ChatFontSizeType()));
    // A line of 40 at 0.05 seconds takes 2 seconds, and at half time 20 are shown. The speed is
    // read here, so a line already running keeps its own.
    return {OneCharDuration * double(line->Length()),
            [=, this] {
                _chat->SetSpeaker(name, outside ? 0 : speaker->InPosition().x(), jobOf(asset));
                _chat->SetText("");
                _chat->SetEndMarkActive(false);
                // Logged at the start, so a line that is skipped is in the log too.
                if (Log) Log->AddLog({name, text, asset});
                talks(true);
            },
            [=, this](double p) { _chat->SetText(line->Laid(qsizetype(double(line->Length()) * p))); },
            [=, this] {
                // The steps round down and stop short of the end; this shows the full line.
                _chat->SetText(line->Shown(line->Length()));
                _chat->SetEndMarkActive(true);
                talks(false);
            }};
}

StoryAct StoryStage::sayInBubble(const StoryAction& a) {
    return {0.25,
            [this, text = lineOf(a), position = a.PositionType] {
                // A bubble has no name, so the log gets the text alone.
                if (Log) Log->AddLog({"", text, ""});
                _bubbleChat->CreateNewChat(position);
                _bubbleChat->ActiveChat->SetText(text);
                // The text stays hidden while the bubble opens and appears at the end of the act.
                _bubbleChat->ActiveChat->SetTextShown(false);
                _bubbleChat->Update(0);
            },
            [this](double p) { _bubbleChat->Update(p); },
            [this] {
                _bubbleChat->ActiveChat->SetTextShown(true);
                _bubbleChat->Update(1);
            }};
}

// ---- the camera

StoryAct StoryStage::zoom(const StoryAction& a) {
    auto* rig = _uiCameraRig;
    // The starting scale and place are kept from when the act is built. Steps are worked out from
    // them and not from the moving camera, so errors do not add up.
    const double scale = rig->CurrentScale();
    const QPointF begin = rig->CurrentPosition;
    const auto type = a.GetType<StoryCameraZoomType>();
    if (type == StoryCameraZoomType::Reset) {
        const auto step = [=](double p) { rig->ResetViewProgress(scale, begin, p); };
        return {0.4, {}, step, [=] { step(1); }};
    }
    const auto* who = type == StoryCameraZoomType::StaffLeftFace     ? _left
                      : type == StoryCameraZoomType::StaffCenterFace ? _center
                      : type == StoryCameraZoomType::StaffRightFace  ? _right
                                                                     : nullptr;
    // A type that names no place aims at the middle of the stage. Both targets are in scene
    // coordinates.
    const QPointF target = who ? who->_staffFacePosition->mapToScene({}) : mapToScene(boundingRect().center());
    const double endScale = double(a.FloatValue);
    const QPointF end = rig->CalcZoomEndPosition(target, begin, scale, endScale);
    return {0.4,
            {},
            [=](double p) { rig->SetScaleAndPositionProgress(scale, endScale, begin, end, p); },
            [=] {
                rig->SetScale(endScale);
                rig->SetPosition(end);
            }};
}

// Perlin's noise in two dimensions, 0 to 1.
static double noise(double x, double y) {
    const auto slope = [](int x, int y, double dx, double dy) {
        // Gives a grid corner a fixed direction and returns how far the point lies along it.
        // Neighbouring cells get the same direction for a shared corner, so the noise has no jumps
        // between them. Unsigned numbers let the products wrap in a defined way, also for negative
        // corners.
        uint32_t h = uint32_t(x) * 374761393u + uint32_t(y) * 668265263u;
        h = (h ^ h >> 13) * 1274126177u;
        // The upper 24 bits become a fraction below 1 and so a part of the full circle.
        const double angle = double(h >> 8) / (1 << 24) * 2 * M_PI;
        return std::cos(angle) * dx + std::sin(angle) * dy;
    };
    // Flat at both ends, so the slope has no kink where two cells meet; 0.5 stays 0.5.
    const auto ease = [](double t) { return t * t * t * (t * (t * 6 - 15) + 10); };
    // Rounded down and not towards 0, so -0.5 belongs to cell -1 and dx stays between 0 and 1.
    const int left = int(std::floor(x)), top = int(std::floor(y));
    const double dx = x - left, dy = y - top;
    const double above = std::lerp(slope(left, top, dx, dy), slope(left + 1, top, dx - 1, dy), ease(dx));
    const double below =
        std::lerp(slope(left, top + 1, dx, dy - 1), slope(left + 1, top + 1, dx - 1, dy - 1), ease(dx));
    // The blend stays within 0.71 either way; divided by the root of 2 that is 0.5, so the result
    // fits 0 to 1. At a grid corner it is 0.5.
    return std::clamp(0.5 + std::lerp(above, below, ease(dy)) / std::sqrt(2), 0., 1.);
}

StoryAct StoryStage::shake(const StoryAction& a) {
    using enum StoryCameraShakeType;
    const auto type = a.GetType<StoryCameraShakeType>();
    // Another type moves nothing but still takes its half second of the page.
    if (type < PerlinNoiseXY || type > PerlinNoiseY) return {0.5};
    const auto step = [=, rig = _uiCameraRig, from = _uiCameraRig->CurrentPosition, begun = tasks::seconds,
                       amplitude = a.IntValue2, frequency = double(a.FloatValue)](double p) {
        // The reach shrinks to nothing: an amplitude of 20 allows 10 along an axis at half time.
        // At progress 1 the camera is exactly back where it began, and that is why the end can be
        // step(1).
        const double at = (tasks::seconds - begun) * frequency, far = (1 - p) * amplitude;
        // Noise is stretched to -1 to 1. The two axes read different rows of it, 0 and 10, so they
        // do not move in step.
        const double x = type == PerlinNoiseY ? 0 : 2 * noise(at, 0) - 1,
                     y = type == PerlinNoiseX ? 0 : 2 * noise(at, 10) - 1;
        rig->SetPositionWithoutClamp(from + QPointF(x, y) * far);
    };
    return {0.5, {}, step, [=] { step(1); }};
}

#include "moc_story_stage.cpp"
