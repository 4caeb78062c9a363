/*
 * Reads a story from JSON, answers what its pages hold and edits those pages. A story comes in
 * through the StoryPtr asset type, which opens the file, hands its bytes to readStory and shares
 * the result as a const object. The gather methods then walk the pages for the assets to load, and
 * Find serves lookups by command and place. Adding through a page's own methods keeps a command
 * from standing twice at one place; readStory does not go through them, so the actions of a file
 * are kept as they stand.
 */
#include "story_data.h"
#include <QFile>
#include <QJsonArray>
#include <QJsonDocument>
#include <QJsonObject>
#include <algorithm>
#include <regex>

using enum StoryCommand;

// The pointer leads into Actions, so it holds only until the list is changed; null means the page
// lacks the command. When the command stands at several places, the first in the list is returned,
// whatever its place.
const StoryAction* StoryRecord::Find(StoryCommand command) const {
    auto found = std::ranges::find(Actions, command, &StoryAction::Command);
    return found == Actions.end() ? nullptr : &*found;
}
// Command and place must both match: StaffIn on the left does not answer for StaffIn on the right.
// Add relies on this to tell what is a duplicate.
const StoryAction* StoryRecord::Find(StoryCommand command, StoryPositionType position) const {
    auto found =
        std::ranges::find_if(Actions, [&](auto& a) { return a.Command == command && a.PositionType == position; });
    return found == Actions.end() ? nullptr : &*found;
}

// IntValue is 0 by default, which is no member of StoryInOutType or StoryNameType and means None
// in StoryBlackOutType. So these commands start at 1: a normal entry or exit, the default name, a
// plain blackout. Opacity is kept in percent, and GetOpacityFloat turns 100 into 1.0.
static StoryAction newAction(StoryCommand command, StoryPositionType position) {
    StoryAction action{.Command = command, .PositionType = position};
    if (command == StaffIn || command == StaffOut || command == StaffName || command == BlackOut) action.IntValue = 1;
    if (command == StaffOpacity) action.IntValue = 100;
    if (command == OutsideName) action.IntValue = int(StoryNameType::UserName);
    return action;
}
// A second action for the same command and place is dropped and the first stays unchanged. The
// argument is returned either way, as a copy, so the result does not tell whether it was stored,
// and changing it does not change the page.
StoryAction StoryRecord::Add(StoryAction action) {
    if (!IsExist(action.Command, action.PositionType)) Actions.push_back(action);
    return action;
}
StoryAction StoryRecord::AddNewAction(StoryCommand command, StoryPositionType position) {
    return Add(newAction(command, position));
}
// The key takes the first four characters and pads them with zeros: "1234567" gives
// "scenario_name_1234000". A shorter name is used whole, because substr stops at the end of the
// string.
void StoryRecord::AddNameAction(StoryPositionType position, const std::string& baseCharacter) {
    auto action = newAction(StaffName, position);
    action.TextKey = "scenario_name_" + baseCharacter.substr(0, 4) + "000";
    Add(action);
}
StoryAction StoryRecord::AddFaceAction(StoryPositionType position, const std::string& baseCharacter,
                                       const std::string& standing, const std::string& face) {
    auto action = newAction(StaffFace, position);
    action.BaseAsset = baseCharacter, action.StandingAsset = standing, action.FaceAsset = face;
    return Add(action);
}
void StoryRecord::RemoveAction(StoryCommand command, StoryPositionType position) {
    const auto remove = [&](StoryCommand of) {
        return std::erase_if(Actions, [&](auto& a) { return a.Command == of && a.PositionType == position; });
    };
    // The face and name go only if an entry or swap was really removed: asking for an absent
    // StaffIn leaves a lone StaffFace in place. Other commands, such as StaffFlip, take away just
    // themselves.
    if (remove(command) == 0 || (command != StaffIn && command != StaffSwap)) return;
    remove(StaffFace);
    remove(StaffName);
}

std::string StoryRecord::ActionList() const {
    std::string all;
    for (auto& action : Actions) all += (all.empty() ? "" : ",") + CommandText(action);
    return all;
}
std::string StoryRecord::CommandText(const StoryAction& a) {
    // None ends in the last branch too and reads as the center.
    const std::string place = a.PositionType == StoryPositionType::Left    ? "(左)"
                              : a.PositionType == StoryPositionType::Right ? "(右)"
                                                                           : "(中央)";
    const std::string invalid = "不正なコマンド";
    // BlackOut and PlayBgm need IntValue to find their text: 4 and 5 are the curtain and its
    // cancel, while music has two ways to start (1, 2) and two to stop (3, 4). A value without a
    // text, such as BlackOutTime, and a command without a case, such as Voice, both give the
    // invalid text.
    switch (a.Command) {
    case ChatText: return "チャット" + place;
    case StaffIn: return "立絵入り" + place;
    case StaffOut: return "立絵退き" + place;
    case StaffName: return "キャラ名" + place;
    case StaffFace: return "立絵" + place;
    case CenterFoodShow: return "中央表示 (料理)";
    case CenterHide: return "中央非表示";
    case StaffFlip: return "反転" + place;
    case BlackOut:
        return a.IntValue == 1   ? "暗転"
               : a.IntValue == 2 ? "暗転解除"
               : a.IntValue == 4 ? "暗転(横)"
               : a.IntValue == 5 ? "暗転解除(横)"
                                 : invalid;
    case PlayBgm:
        return a.IntValue == 1 || a.IntValue == 2   ? "BGM再生"
               : a.IntValue == 3 || a.IntValue == 4 ? "BGM停止"
                                                    : invalid;
    case ChangeBackGround: return "背景変更";
    case CenterImageShow: return "中央表示 (画像)";
    case StaffSwap: return "立絵入れ替え" + place;
    case StaffStamping: return "スタンピング" + place;
    case CenterOriginalImageShow: return "中央表示 (元サイズ画像)";
    default: return invalid;
    }
}

// The name function returns the asset of an action, or an empty optional to leave the action out;
// an empty string still counts as a name. Searching the vector itself removes duplicates while
// keeping the order of first use, which a std::set would lose.
template <class F> static std::vector<std::string> gather(const StoryData& story, StoryCommand command, F name) {
    std::vector<std::string> all;
    for (auto& page : story.StoryRecords)
        for (auto& action : page.Actions)
            if (action.Command == command)
                if (std::optional<std::string> one = name(action); one && std::ranges::find(all, *one) == all.end())
                    all.push_back(*one);
    return all;
}
std::vector<std::string> StoryData::GatherCharacterAssets() const {
    return gather(*this, StaffFace, [](auto& a) { return a.BaseAsset; });
}
std::vector<std::string> StoryData::GatherBackgroundAssets() const {
    return gather(*this, ChangeBackGround, [](auto& a) { return a.StringValue; });
}
std::vector<std::string> StoryData::GatherBgmAssets() const {
    return gather(*this, PlayBgm, [](auto& a) { return a.BaseAsset; });
}
std::vector<std::string> StoryData::GatherPartVoiceAssets() const {
    // The group holds the digits before the underscore: "100201_05" gives "100201", so voices that
    // share this number lead to one entry. Being static, the expression is compiled once.
    static const std::regex form("([0-9]+)_[0-9]+");
    return gather(*this, Voice, [](auto& a) -> std::optional<std::string> {
        if (a.template GetType<StoryVoiceType>() != StoryVoiceType::PartVoice) return {};
        std::smatch match;
        return std::regex_search(a.StringValue, match, form) ? match[1].str() : "";
    });
}
// Food shown by CenterFoodShow does not count here.
bool StoryData::HasDisplayCenterImage() const {
    return std::ranges::any_of(StoryRecords, [](auto& page) {
        return page.IsExist(CenterImageShow) || page.IsExist(CenterOriginalImageShow);
    });
}
void StoryData::Move(int oldIndex, int newIndex) {
    // The page is moved out first because RemoveRecord destroys its slot. newIndex counts in the
    // list after the removal, so it is where the page ends up: with A, B, C, moving 0 to 2 leaves
    // B, C, then inserts at the end for B, C, A. Both indices must be in range; nothing checks
    // them.
    StoryRecord page = std::move(StoryRecords[size_t(oldIndex)]);
    RemoveRecord(oldIndex);
    InsertRecord(newIndex) = std::move(page);
}

std::optional<StoryData> readStory(const QByteArray& json) {
    const QJsonObject root = QJsonDocument::fromJson(json).object();
    // Broken JSON yields an empty object and so ends here as well. An empty array passes and gives
    // a story without pages.
    if (!root["StoryRecords"].isArray()) return {};
    StoryData story{.ScenarioId = root["ScenarioId"].toInt(), .IsBubbleChat = root["IsBubbleChat"].toBool()};
    for (const auto& one : root["StoryRecords"].toArray()) {
        const QJsonObject page = one.toObject();
        // The reference stays good through the inner loop because the next AddRecord, which may
        // reallocate the pages, comes only with the next page.
        StoryRecord& record = story.AddRecord();
        record.AutoPlay = page["AutoPlay"].toBool();
        for (const auto& each : page["Actions"].toArray()) {
            const QJsonObject a = each.toObject();
            const auto text = [&](const char* key) { return a[key].toString().toStdString(); };
            // Absent fields become 0 or an empty string, but an absent PositionType becomes 3, the
            // Center, matching the default of StoryAction. A written 0 stays None. Numbers are
            // cast to the enums without a range check, so users of Command must cope with unknown
            // values.
            record.Actions.push_back({.Command = StoryCommand(a["Command"].toInt()),
                                      .PositionType = StoryPositionType(a["PositionType"].toInt(3)),
                                      .StringValue = text("StringValue"),
                                      .IntValue = a["IntValue"].toInt(),
                                      .IntValue2 = a["IntValue2"].toInt(),
                                      .TextKey = text("TextKey"),
                                      .FloatValue = float(a["FloatValue"].toDouble()),
                                      .FloatValue2 = float(a["FloatValue2"].toDouble()),
                                      .BaseAsset = text("BaseAsset"),
                                      .FaceAsset = text("FaceAsset"),
                                      .StandingAsset = text("StandingAsset")});
        }
    }
    return story;
}

StoryPtr AssetType<StoryPtr>::read(const Bundle&, const QString& path, const std::string& name) {
    QFile file(path);
    auto story = file.open(QFile::ReadOnly) ? readStory(file.readAll()) : std::nullopt;
    // A file that cannot be opened and one that holds no story both end as a null pointer.
    if (!story) return {};
    story->Name = name;
    return std::make_shared<const StoryData>(std::move(*story));
}
