/*
 * Declares the dialog that replays voice lines, with its cell and the data of a row. The dialog
 * owns the list of lines and serves as the scroller's delegate, so cells get their data through
 * CellUpdated and send back only a row number. One index and one cancel source describe the line
 * being spoken.
 */
#pragma once
#include "player/staff/staff_room.h"
#include "ui/controls/list.h"
#include "ui/shell/dialogs.h"
#include "ui/staff/lively.h"

struct VoiceDialogCellData { // a line of somebody
    int SerifId = 0;
    std::string VoiceAsset;
    // The dialog sets IsPlayed on its own copy of the row; the caller hears of it through
    // onSelectVoice.
    bool IsPlayed = false, IsLocked = false;
    int Level = 0; // of the bond, that unlocks it
};

class VoiceDialogCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _button)
    PART(QQuickItem, _title)
    PART(QQuickItem, _newMark)
    PART(QQuickItem, _lockedMark)
    PART(QQuickItem, _level)
    Q_PROPERTY(bool playing MEMBER playing NOTIFY playingChanged)
public:
    using SelectableCell::SelectableCell;
    bool playing = false;
    Stream<int> OnClickButton() const {
        return _button->OnClickAsObservableSingle().select([this](const Unit&) { return dataIndex; });
    }
    void SetData(const VoiceDialogCellData& data, bool isPlaying);

signals:
    void playingChanged();
};

class VoiceDialogView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(QQuickItem, _title)
    PART(QQuickItem, _emptyMark)
    PART(ScrollerGridCellContainer, _scroller)
    PART(Lively, _staffStanding)
    PART(QQuickItem, _serif) // what is being said
public:
    using BaseView::BaseView;
};

// All that somebody has to say to the player. A tap, and it is said again.
class VoiceDialog : public DialogOf<VoiceDialogView, UIStackBase>, ICellContainerDelegate {
public:
    void created() override;
    void SetData(const StaffCellData& staff, std::vector<VoiceDialogCellData> voices,
                 std::function<void(const VoiceDialogCellData&)> onSelectVoice);
    int NumberOfData(Scroller*) override { return int(_voices.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

private:
    void play(int index);
    Task<> speak(int index, CancelToken cancel);
    std::vector<VoiceDialogCellData> _voices;
    // May be empty, which play checks. It receives a reference to the dialog's own row, so a
    // listener that wants the data after a later SetData must copy it.
    std::function<void(const VoiceDialogCellData&)> _onSelectVoice;
    AssetBundleLoader<AudioClip> _audioLoader;
    // Row of the line being spoken, or -1 for none. Rows start at 0, so -1 can never match a cell.
    int _playing = -1;
    CancelSource _speech;
};

PREFAB_KEYS(VoiceDialog)
