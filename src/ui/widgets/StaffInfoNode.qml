import QtQuick
import Tarvik as C
import ".."

// The card of one staff member, before the picture of the home country: who, how good, how fit.
C.StaffInfoNode {
    id: root
    property bool chosen: false
    property real foot: 0                          // free space below, for the owner's own line
    implicitWidth: 402
    implicitHeight: 560
    _frame: frame; _contents: contents
    _jobIcon: jobIcon; _countryIcon: countryIcon; _countryBase: countryBase; _staffImage: staffImage
    _abilityA: abilityA; _abilityB: abilityB; _abilityC: abilityC
    _healthBar: healthBar; _healthText: healthText
    _rarity: rarity; _smallRarity: smallRarity; _name: name
    _like: like; _likeLevel: likeLevel; _likeValue: likeValue
    Item { id: frame; anchors.fill: parent; Skin { name: root.chosen ? "card_on" : root.filled ? "card" : "card_off" } }
    Item {
        id: contents
        anchors { fill: parent; margins: 16; bottomMargin: 16 + root.foot }
        Item {
            anchors { left: parent.left; right: parent.right; top: parent.top; bottom: words.top; bottomMargin: 4 }
            clip: true
            Rectangle { anchors.fill: parent; gradient: Gradient { GradientStop { position: 0; color: Theme.jobPaper[root.job][0] } GradientStop { position: 1; color: Theme.jobPaper[root.job][1] } } }
            Image { id: countryBase; width: Math.max(parent.width, parent.height) + 20; height: width; anchors.centerIn: parent; opacity: .55 }
            Image { id: staffImage; height: Math.min(parent.height * 1.02, parent.width); width: height; fillMode: Image.PreserveAspectFit; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
            Rectangle { anchors { fill: parent; margins: -9 } radius: 28; color: "transparent"; border { width: 15; color: "#fffdf6" } }
            Rectangle { anchors.fill: parent; radius: 20; color: "transparent"; border { width: 5; color: Theme.job[root.job] } }
        }
        Image { id: jobIcon; width: 76; height: 76; x: -4; y: -4; sourceSize: Qt.size(152, 152) }
        UIRarity { id: smallRarity; size: Math.min(34, (parent.width - 140) / 5.2); x: (parent.width - width + 8) / 2; y: 8 } // six stand between the two signs
        Image { id: countryIcon; width: 54; height: 54; anchors { right: parent.right; top: parent.top; margins: 10 } sourceSize: Qt.size(108, 108) }
        Column {
            id: words
            anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
            spacing: 6
            Item {
                width: parent.width; height: 52
                Label { id: name; size: 38; font.weight: Font.Black; fit: true; width: Math.min(implicitWidth, parent.width); anchors.centerIn: parent }
                UIRarity { id: rarity; size: 52; anchors.centerIn: parent }
                Row {
                    id: like
                    spacing: 8; anchors.centerIn: parent
                    Picture { name: "pink-heart"; size: 46; anchors.verticalCenter: parent.verticalCenter }
                    Label { id: likeLevel; size: 38; font.weight: Font.Black; anchors.verticalCenter: parent.verticalCenter }
                    Label { id: likeValue; size: 26; color: Theme.inkSoft; anchors.verticalCenter: parent.verticalCenter }
                }
            }
            AbilityRow { id: abilityA; width: words.width }
            AbilityRow { id: abilityB; width: words.width }
            AbilityRow { id: abilityC; width: words.width }
            Item {
                width: parent.width; height: 40
                HealthBar { id: healthBar; glide: 0; height: 34; anchors { left: parent.left; leftMargin: 26; right: parent.right; verticalCenter: parent.verticalCenter } }
                OutlineText { id: healthText; size: 27; anchors.centerIn: healthBar }
                Picture { name: "green-heart"; size: 50; x: -4; anchors.verticalCenter: parent.verticalCenter }
            }
        }
    }
}
