import QtQuick
import Tarvik
import ".."

// A place of the team: the whole figure, level, stars, three abilities, health, skill.
Pressable {
    id: root
    property string who                            // empty: a free place
    property string name
    property string job: "cook"
    property int level: 1
    property int rarity: 3
    property real health: 1
    property string healthText
    property var abilities: []                     // [{ icon, value, raised }]
    property string skill
    property string price                          // given: a locked place
    implicitWidth: 420
    implicitHeight: 690
    Skin { name: root.who ? "card" : "card_off" }
    Rectangle {
        x: 14; y: 14; width: parent.width - 28; height: 356; radius: 18
        visible: root.who
        gradient: Gradient {
            GradientStop { position: 0; color: Theme.jobPaper[root.job][0] }
            GradientStop { position: 1; color: Theme.jobPaper[root.job][1] }
        }
        Image { source: Theme.skin("glow"); anchors.centerIn: parent; width: 420; height: 420; opacity: .7 }
        Person { who: root.who; size: 366; anchors.horizontalCenter: parent.horizontalCenter; y: -12 }
    }
    Column {
        visible: root.who
        x: 22; y: 340; width: parent.width - 44; spacing: 5
        Stars { count: root.rarity; size: 46; anchors.horizontalCenter: parent.horizontalCenter }
        Label { text: root.name; size: 38; font.weight: Font.Black; width: parent.width; horizontalAlignment: Text.AlignHCenter }
        Row {
            spacing: 8
            Repeater {
                model: root.abilities
                Plate {
                    look: "slot"; width: (root.width - 60) / 3; height: 80
                    Picture { name: modelData.icon; size: 46; x: 6; anchors.verticalCenter: parent.verticalCenter }
                    Label { text: modelData.value; size: 34; font.weight: Font.Black; color: modelData.raised ? Theme.inkGood : Theme.ink; anchors { right: parent.right; rightMargin: 10; verticalCenter: parent.verticalCenter } }
                }
            }
        }
        Item { width: 1; height: 2 }
        Bar { value: root.health; text: root.healthText; tint: value < .3 ? "red" : value < .6 ? "amber" : "green"; width: parent.width - 34; x: 34; height: 36; Picture { name: "green-heart"; size: 52; x: -36; y: -8 } }
        Label { text: root.skill; size: Theme.small; color: Theme.inkSoft; width: parent.width; horizontalAlignment: Text.AlignHCenter }
    }
    OutlineText { text: "Lv." + root.level; size: 42; x: 24; y: 18; visible: root.who }
    Picture { name: "locked"; size: 170; visible: root.price; anchors.centerIn: parent; anchors.verticalCenterOffset: -40 }
    Column {
        visible: !root.who && !root.price
        anchors.centerIn: parent; spacing: 20
        RoundIcon { icon: "mark-plus"; kind: "main"; width: 150; height: 150; anchors.horizontalCenter: parent.horizontalCenter }
        Label { text: Game.text("ui_choose_staff"); size: 34; color: Theme.inkSoft }
    }
    PushButton { visible: root.price; icon: "gold-coin"; text: root.price; kind: "good"; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 110 } }
}
