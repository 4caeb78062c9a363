import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"
import "widgets"

// How many of which gift. The one who gets them looks on, and the plant already shows how far they would take it.
StaffLikeabilityItemDialogView {
    id: root
    anchors.fill: parent
    _close: close
    _scroller: scroller
    _emptyMark: emptyMark
    _currentLevel: currentLevel
    _afterLevel: afterLevel
    _gain: gain
    _levelUpProgress: levelUpProgress
    _remainValue: remainValue
    _clearButton: clearButton
    _autoSelectButton: autoSelectButton
    _useButton: useButton
    _staffStanding: staffStanding
    _plant: plant

    component GiftCell: StaffLikeabilityItemDialogCell {
        id: cell
        width: 890; height: 144
        _selectFrame: frame
        _itemIcon: itemIcon
        _itemName: itemName
        _itemValue: itemValue
        _plus: plus
        _minus: minus
        _remainCount: remainCount
        _useCountInput: useCount
        Item { x: 10; width: 880; height: 122; y: 6; Skin { name: "card" } Item { id: frame; anchors.fill: parent; Skin { name: "card_on" } } }
        UIItemIcon { id: itemIcon; x: 28; y: 14; width: 104; height: 104 }
        Label { id: itemName; size: 36; font.weight: Font.Black; fit: true; x: 152; y: 20; width: 330; height: 52 }
        Row {
            x: 152; y: 72; height: 44; spacing: 6
            Picture { name: "pink-heart"; size: 36; anchors.verticalCenter: parent.verticalCenter }
            Label { id: itemValue; size: 32; color: Theme.inkLove; anchors.verticalCenter: parent.verticalCenter }
            Item { width: 16; height: 1 }
            Label { id: remainCount; property int value: 0; text: Game.text("ui_shop_limited_count", { count: value }); size: Theme.small; color: Theme.inkSoft; anchors.verticalCenter: parent.verticalCenter }
        }
        Row {
            spacing: 14; height: 88; x: 538; y: 23
            StepButton { id: minus; sign: "−" }
            Plate {
                look: "slot"; width: 124; height: 88
                TextInput {
                    id: useCount
                    anchors.fill: parent; inputMethodHints: Qt.ImhDigitsOnly; horizontalAlignment: Text.AlignHCenter; verticalAlignment: Text.AlignVCenter
                    maximumLength: 5
                    color: text === "0" ? Theme.inkOff : Theme.ink; font { family: Theme.text; pixelSize: Theme.head; weight: Font.Black }
                    onEditingFinished: cell.endEdit(text)
                    MouseArea {                    // what is typed takes the old number's place
                        anchors.fill: parent
                        onClicked: { useCount.forceActiveFocus(); useCount.selectAll() }
                    }
                }
            }
            StepButton { id: plus; sign: "+" }
        }
    }

    Panel {
        title: Game.text("ui_likeability_gift")
        width: 1640; height: 900; anchors { centerIn: parent; verticalCenterOffset: 30 }
        Item {
            width: 620; height: parent.height
            Plate { look: "well"; anchors { fill: parent; bottomMargin: 268 } }
            Item {                                 // the head may look over the edge
                y: -46; width: parent.width; height: parent.height - 268 + 46; clip: true
                StaffStandingImage { id: staffStanding; size: 960; x: -186; y: -130 }
                BondPlant { id: plant; size: 290; anchors { right: parent.right; rightMargin: -4; bottom: parent.bottom; bottomMargin: 10 } }
            }
            Item {
                anchors { left: parent.left; right: parent.right; bottom: parent.bottom; bottomMargin: 128 } height: 128
                Row {
                    height: 62; spacing: 12
                    Picture { name: "pink-heart"; size: 52; anchors.verticalCenter: parent.verticalCenter }
                    Label { text: Game.text("ui_likeability_level"); size: 32; anchors.verticalCenter: parent.verticalCenter }
                    Label { id: currentLevel; size: 44; font.weight: Font.Black; anchors.verticalCenter: parent.verticalCenter }
                    Label { text: "▶"; size: 26; color: Theme.love; anchors.verticalCenter: parent.verticalCenter }
                    Label { id: afterLevel; property bool raised: false; size: 56; font.weight: Font.Black; color: raised ? Theme.inkLove : Theme.ink; anchors.verticalCenter: parent.verticalCenter }
                }
                Label { id: gain; size: 40; font.weight: Font.Black; color: Theme.inkLove; anchors.right: parent.right; height: 62 }
                UIProgressBar { id: levelUpProgress; tints: ["pink"]; y: 72; width: parent.width - 190; height: 44 }
                Label { id: remainValue; property int value: 0; text: Game.text("ui_likeability_use_item_dialog_remain_value_right", { value: value }); size: 30; color: Theme.inkSoft; width: 174; fit: true; height: 44; y: 71; anchors.right: parent.right; horizontalAlignment: Text.AlignRight }
            }
        }
        ScrollerCellContainer {
            id: scroller
            x: 642; width: 910; height: 600
            _scroller: rows
            _cellSize: 144
            _cellPrefab: Component { GiftCell {} }
            Scroller { id: rows; anchors.fill: parent }
        }
        Nothing { id: emptyMark; text: Game.text("ui_likeability_gift_empty"); x: 652; y: 150 }
        Row {
            spacing: 24; anchors { left: parent.left; bottom: parent.bottom }
            PushButton { id: clearButton; text: Game.text("ui_clear"); kind: "plain"; width: 290 }
            PushButton { id: autoSelectButton; text: Game.text("ui_auto_select"); kind: "plain"; width: 290 }
        }
        PushButton { id: useButton; icon: "wrapped-gift"; text: Game.text("ui_give"); width: 520; height: 116; size: 48; anchors { right: parent.right; bottom: parent.bottom } }
        CloseButton { id: close; anchors { rightMargin: -74; topMargin: -102 } }
    }
}
