#pragma once
#include "data/enums.h"
#include "engine/bundles.h"

// One story: pages of commands that begin together. The content builder writes them out of content/stories.

enum class StoryCommand {
    None,
    ChatText,
    StaffIn,
    StaffOut,
    StaffName,
    StaffFace,
    CenterFoodShow,
    CenterHide,
    StaffFlip,
    BlackOut,
    PlayBgm,
    PlaySe,
    ChangeBackGround,
    CenterImageShow,
    StaffSwap,
    StaffStamping,
    PlayAmbientSound1,
    StopAmbientSound = 18,
    StaffOpacity,
    ChatTransition,
    CameraZoom,
    OutsideName,
    StaffGrayOut,
    StaffPositionOffset,
    Voice,
    CameraShake,
    SepiaEffect,
    FrontBlackOut,
    WhiteOut,
    CenterOriginalImageShow
};
enum class StoryPositionType { None, Left, Right, Center };
enum class StoryInOutType { Normal = 1, Instant };
enum class StoryOutPositionType { Left = 1, Right };
enum class StoryNameType { Default = 1, Unknown, Custom, UserName };
enum class StoryFontSizeType { Small = 1, Normal, Large };
enum class StoryBlackOutType {
    None,
    BlackOut,
    Cancel,
    Instant,
    BlackOutCurtain,
    BlackOutCurtainCancel,
    BlackOutTime,
    BlackOutTimeCancel
};
enum class StoryBGMType { None, CutIn, FadeIn, CutOut, FadeOut };
enum class StoryFadeType {
    None,
    FadeIn,
    FadeOut,
    InstantIn,
    InstantOut
}; // of the text window, the black and the white
enum class StoryCameraZoomType { None, Reset, StaffLeftFace, StaffCenterFace, StaffRightFace };
enum class StoryCameraShakeType { None, PerlinNoiseXY, PerlinNoiseX, PerlinNoiseY };
enum class StoryStaffGrayOutType { None = -1, DeleteGrayOut, GrayOutNormal, GrayOutBright };
enum class StoryVoiceType { None, PartVoice, FullVoice };

struct StoryAction {
    StoryCommand Command{};
    StoryPositionType PositionType = StoryPositionType::Center; // where somebody stands; of a line: its speaker
    std::string StringValue;
    int IntValue = 0, IntValue2 = 0; // what they mean depends on the command
    std::string TextKey;
    float FloatValue = 0, FloatValue2 = 0;
    std::string BaseAsset, FaceAsset, StandingAsset;

    template <class T> T GetType() const { return T(IntValue); }
    bool Instant() const { return GetType<StoryInOutType>() == StoryInOutType::Instant; }
    StoryOutPositionType OutPositionType() const { return StoryOutPositionType(IntValue2 == 0 ? 1 : IntValue2); }
    StoryFontSizeType ChatFontSizeType() const {
        return IntValue == 0 ? StoryFontSizeType::Normal : GetType<StoryFontSizeType>();
    }
    bool IsSmall() const { return StringValue == "s"; }
    bool IsOn() const { return IntValue == 1; } // mirrored, in sepia
    float GetOpacityFloat() const { return float(IntValue) / 100; }
    std::string ChatKey(int scenarioId) const { return "sc_" + std::to_string(scenarioId) + "_" + TextKey; }
    bool operator==(const StoryAction&) const = default;
};

struct StoryRecord { // a page
    std::vector<StoryAction> Actions;
    bool AutoPlay = false; // goes on by itself

    const StoryAction* Find(StoryCommand command) const;
    const StoryAction* Find(StoryCommand command, StoryPositionType position) const;
    bool IsExist(StoryCommand command) const { return Find(command); }
    bool IsExist(StoryCommand command, StoryPositionType position) const { return Find(command, position); }

    // For who writes stories. A page has each command once for each place.
    StoryAction Add(StoryAction action);
    StoryAction AddNewAction(StoryCommand command, StoryPositionType position);
    void AddNameAction(StoryPositionType position, const std::string& baseCharacter);
    StoryAction AddFaceAction(StoryPositionType position, const std::string& baseCharacter,
                              const std::string& standing, const std::string& face);
    void RemoveAction(StoryCommand command, StoryPositionType position); // who does not come needs no face or name
    std::string ActionList() const;
    static std::string CommandText(const StoryAction& action);
};

struct StoryData {
    std::vector<StoryRecord> StoryRecords;
    int ScenarioId = 0;
    bool IsBubbleChat = false;
    std::string Name; // of its asset

    // What has to be loaded, each once, in the order of its first use.
    std::vector<std::string> GatherCharacterAssets() const;
    std::vector<std::string> GatherBackgroundAssets() const;
    std::vector<std::string> GatherPartVoiceAssets() const; // the numbers of the bundles
    std::vector<std::string> GatherBgmAssets() const;
    bool HasDisplayCenterImage() const;
    bool IsValidScenarioId() const { return ScenarioId >= 10000 && ScenarioId <= 999999; }

    StoryRecord& AddRecord() { return StoryRecords.emplace_back(); }
    StoryRecord& InsertRecord(int index) { return *StoryRecords.emplace(StoryRecords.begin() + index); }
    void RemoveRecord(int index) { StoryRecords.erase(StoryRecords.begin() + index); }
    void Move(int oldIndex, int newIndex);
};

std::optional<StoryData> readStory(const QByteArray& json); // none: this is no story

using StoryPtr = std::shared_ptr<const StoryData>;
template <> struct AssetType<StoryPtr> {
    static QStringList endings() { return {"json"}; }
    static StoryPtr read(const Bundle& bundle, const QString& path, const std::string& name);
};
