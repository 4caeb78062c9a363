/*
 * Lists the voice lines of one person and plays the one that is tapped. SetData stores the lines
 * and the callback, then reloads the scroller, which asks CellUpdated for each row. A tap reaches
 * play, which marks the line, tells the callback, starts the sound and hands over to speak for the
 * caption and the face. The row in _playing links speak to the cells, so each change of it is
 * followed by a reload.
 */
#include "voices.h"
#include "data/asset_bundles.h"
#include "data/data_manager.h"
#include "data/tables/bonds.h"
#include "data/text_manager.h"
#include "engine/audio.h"
#include "player/word.h"
#include "rewards.h"
#include "ui/text.h"

void VoiceDialogCell::SetData(const VoiceDialogCellData& data, bool isPlaying) {
    _button->setInteractable(!data.IsLocked);
    // A locked line shows no title, only its mark and the bond level it belongs to.
    setText(_title, data.IsLocked ? "" : Word::VoiceLabel(data.VoiceAsset));
    _newMark->setVisible(!data.IsPlayed && !data.IsLocked);
    _lockedMark->setVisible(data.IsLocked);
    setText(_level, "Lv." + std::to_string(data.Level));
    // The member is written directly, so the signal must be emitted by hand for QML to notice.
    playing = isPlaying;
    emit playingChanged();
}

void VoiceDialog::created() {
    DialogOf::created();
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    View->_scroller->Delegate = this;
    View->_scroller->gridCellInstantiated = [this](SelectableCell* cell) {
        static_cast<VoiceDialogCell*>(cell)->OnClickButton().subscribe(mine, [this](int index) { play(index); });
    };
}

void VoiceDialog::SetData(const StaffCellData& staff, std::vector<VoiceDialogCellData> voices,
                          std::function<void(const VoiceDialogCellData&)> onSelectVoice) {
    View->_title->setProperty("name", qt(staff.StaffName));
    _voices = std::move(voices);
    _onSelectVoice = std::move(onSelectVoice);
    View->_emptyMark->setVisible(_voices.empty());
    const auto [outfit, standing] = outfitOf(staff);
    View->_staffStanding->LoadStaff(outfit, standing, "normal");
    View->_serif->setVisible(false);
    View->_scroller->ReloadScroller(true);
    _audioLoader.LoadAllAssetAsync(AssetBundleName::SerifVoiceBundleName(staff.StaffAsset));
}

void VoiceDialog::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    static_cast<VoiceDialogCell*>(cell)->SetData(_voices[size_t(dataIndex)], dataIndex == _playing);
}

void VoiceDialog::play(int index) {
    auto& voice = _voices[size_t(index)];
    // Marked before the callback and before the reload in speak, so both already see the line as
    // played and its new mark goes away.
    voice.IsPlayed = true;
    if (_onSelectVoice) _onSelectVoice(voice);
    AudioManager::Instance().PlayVoice(_audioLoader.GetAsset(voice.VoiceAsset));
    // The token is taken after renew(), so the wait of this line hangs on a token of its own.
    _speech.renew();
    mine.start(speak(index, _speech.token()));
}

// Ends by showing row -1, which equals no cell's index: the caption hides, the face returns to
// normal and no cell counts as playing.
Task<> VoiceDialog::speak(int index, CancelToken cancel) {
    const auto show = [this](int playing, const std::string& face) {
        _playing = playing;
        View->_serif->setVisible(playing >= 0);
        View->_staffStanding->_image->UpdateFace(face);
        View->_scroller->ReloadScroller(true);
    };
    const int id = _voices[size_t(index)].SerifId;
    auto* line = DataManager::GetLikeabilitySerifsMaster(id);
    setText(View->_serif, Word::StaffLikeabilitySerif(id, false, 0));
    // Only the first face of the line is used. A missing row or an empty face list falls back to
    // "normal".
    show(index, line && !line->face_ids.empty() ? line->face_ids.front() : "normal");
    co_await delay(TimeToRead, cancel);
    show(-1, "normal");
}

PREFAB(VoiceDialog, "screens/bonds/Voice.qml", VoiceDialog)
#include "moc_voices.cpp"
