import QtQuick
import Tarvik as C
import ".."

// A piece of gear in a list: picture, name, what it adds, its skill. What a list adds of its own stands on the right.
C.GearCard {
    id: root
    property bool chosen: false
    property real side: 0                          // room for the list's own things
    default property alias extra: extra.data
    implicitWidth: 870
    implicitHeight: 176
    _uiEquipmentIcon: uiEquipmentIcon; _nameText: nameText; _effectText: effectText
    _skillNameText: skillNameText; _plusValue: plusValue; _skillButton: skillButton
    SpringBody {
        id: body
        button: root
        opacity: root.interactable ? 1 : .5
        Skin { name: root.chosen ? "card_on" : "card" }
        UIEquipmentIcon { id: uiEquipmentIcon; x: 14; anchors.verticalCenter: parent.verticalCenter; width: 148; height: 148 }
        Item {
            anchors { left: uiEquipmentIcon.right; leftMargin: 18; right: parent.right; rightMargin: 20 + root.side; top: parent.top; bottom: parent.bottom }
            Label { id: nameText; y: 14; size: 33; font.weight: Font.Black; width: parent.width - plusValue.width - 14; fit: true; height: 44 }
            Label { id: plusValue; size: 26; color: Theme.inkSoft; y: 20; anchors.right: parent.right }
            EffectText { id: effectText; y: 58; size: 48 }
            SkillLine { id: skillNameText; y: 118; on: true; most: parent.width - 70 }
            RoundIcon { id: skillButton; kind: "info"; icon: "mark-help"; width: 56; height: 56; iconSize: 44; y: 108; anchors.right: parent.right }
        }
        Item { id: extra; width: root.side; anchors { right: parent.right; rightMargin: 12; top: parent.top; bottom: parent.bottom } }
    }
}
