import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

VoiceTestChoice {
    width: 420; height: 72
    _text: words
    _previous: previous
    _next: next
    RoundIcon { id: previous; icon: "mark-left"; width: 72; height: 72 }
    Label { id: words; size: Theme.small; fit: true; anchors { fill: parent; leftMargin: 80; rightMargin: 80 } horizontalAlignment: Text.AlignHCenter }
    RoundIcon { id: next; icon: "mark-right"; width: 72; height: 72; anchors.right: parent.right }
}
