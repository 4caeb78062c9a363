import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// One dish of the cook book; as long as nobody knows it, its shadow.
C.CookBookCell {
    id: root
    _touchArea: touch
    _contents: contents
    _lockedCover: lockedCover
    _foodIcon: foodIcon
    _foodName: foodName
    _favorite: favorite
    _typeBadge: typeBadge
    _numberText: numberText
    Pressable {
        id: touch
        anchors { fill: parent; rightMargin: 6; bottomMargin: 18 }
        Item {
            id: contents
            anchors.fill: parent
            Plate { look: "card"; anchors.fill: parent }
            Picture { id: foodIcon; size: 112; anchors.horizontalCenter: parent.horizontalCenter; y: 32 }
            Label { id: foodName; size: 24; wrapMode: Text.Wrap; maximumLineCount: 2; lineHeight: .9; width: parent.width - 10; x: 5; height: 68; horizontalAlignment: Text.AlignHCenter; anchors { bottom: parent.bottom; bottomMargin: 4 } }
            Picture { id: favorite; name: "pink-heart"; size: 44; anchors { right: parent.right; top: parent.top; margins: 10 } }
        }
        Item {
            id: lockedCover
            property int food: 0
            anchors.fill: parent
            Plate { look: "slot"; anchors.fill: parent; opacity: .75 }
            Image { source: lockedCover.food ? C.Game.picture("pantry/shadow/" + lockedCover.food) : ""; width: 112; height: 112; opacity: .8; anchors.horizontalCenter: parent.horizontalCenter; y: 32 }
            Label { text: "???"; size: 28; color: Theme.inkOff; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 16 } }
        }
        Row {
            x: 10; y: 10; spacing: 6
            UITypeIcon { id: typeBadge; width: 38; height: 38 }
            Label { id: numberText; size: 26; color: Theme.inkSoft; height: 38 }
        }
    }
}
