import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// Who can join or rise. Ready ones step forward: their button glows. A long touch opens the profile.
StaffSpiritView {
    id: root
    anchors.fill: parent
    _uiBack: uiBack
    _sortViewButton: sortViewButton
    _buttonGroup: buttonGroup
    _staffScroller: staffScroller

    component SpiritCell: StaffSpiritCell {
        id: cell
        readonly property bool joined: !cover.visible
        height: 788
        _jobIcon: jobIcon
        _countryBase: countryBase
        _countryIcon: countryIcon
        _staffImage: staffImage
        _rarity: rarity
        _name: name
        _spiritIcon: spiritIcon
        _spiritText: spiritText
        _spiritBar: spiritBar
        _joinButton: joinButton
        _promoteButton: promoteButton
        _cover: cover
        _progressNode: progressNode
        _maxNode: maxNode
        Item {
            width: 434; height: 788
            Skin { name: cell.enough ? "card_on" : "card" }
            Item {
                x: 14; y: 14; width: parent.width - 28; height: 480; clip: true
                Rectangle { anchors.fill: parent; gradient: Gradient { GradientStop { position: 0; color: Theme.jobPaper[cell.job][0] } GradientStop { position: 1; color: Theme.jobPaper[cell.job][1] } } }
                Picture { id: countryBase; size: 500; anchors.centerIn: parent; opacity: .5 }
                Image { source: Theme.skin("glow"); visible: cell.enough; anchors.centerIn: parent; width: 620; height: 620 }
                StaffStandingImage { id: staffImage; size: 530; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -70 } }
                Rectangle { id: cover; anchors.fill: parent; color: Theme.night; opacity: cell.enough ? .2 : .5 }
                Tag { visible: !cell.joined; text: cell.enough ? Game.text("ui_spirit_enough") : Game.text("ui_spirit_away"); kind: cell.enough ? "good" : "wood"; anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: 20 } }
                Rectangle { anchors { fill: parent; margins: -9 } radius: 28; color: "transparent"; border { width: 15; color: "#fffdf6" } }
            }
            Picture { id: jobIcon; size: 84; x: 6; y: 4 }
            Picture { id: countryIcon; size: 60; anchors { right: parent.right; top: parent.top; margins: 24 } }
            UIRarity { id: rarity; size: 62; opacity: cell.joined ? 1 : .6; anchors.horizontalCenter: parent.horizontalCenter; y: 458 }
            Label { id: name; size: 42; font.weight: Font.Black; width: parent.width; horizontalAlignment: Text.AlignHCenter; y: 520; height: 56 }
            Item {
                id: progressNode
                x: 22; y: 586; width: parent.width - 44; height: 70
                UIProgressBar { id: spiritBar; glide: 0; tints: [cell.enough ? "amber" : "blue"]; height: 44; anchors { left: parent.left; leftMargin: 40; right: parent.right; verticalCenter: parent.verticalCenter } }
                Picture { id: spiritIcon; size: 84; x: -8; anchors.verticalCenter: parent.verticalCenter }
                OutlineText { id: spiritText; size: 36; edge: cell.enough ? Theme.edge.main : Theme.edge.info; anchors.centerIn: spiritBar }
            }
            PushButton { id: joinButton; kind: "good"; text: Game.text("ui_staff_join"); width: 390; x: 22; y: 668 }
            PushButton { id: promoteButton; text: Game.text("ui_staff_promotion"); width: 390; x: 22; y: 668; icon: cell.enough ? "star" : "" }
            Column {
                id: maxNode
                anchors.horizontalCenter: parent.horizontalCenter; y: 596; spacing: 12
                Picture { name: "trophy"; size: 92; anchors.horizontalCenter: parent.horizontalCenter }
                Label { text: Game.text("ui_spirit_most"); size: 30; color: Theme.inkSoft; width: 390; fit: true; horizontalAlignment: Text.AlignHCenter }
            }
        }
    }
    Image { anchors.fill: parent; source: Theme.background("pantry"); fillMode: Image.PreserveAspectCrop }
    UIBack { id: uiBack; x: 36; y: 28; title: Game.text("ui_staff_promotion") }
    Label { text: Game.text("ui_spirit_how"); size: Theme.small; color: Theme.inkSoft; anchors { right: parent.right; rightMargin: 52 } y: 56 }
    JobTabs {
        id: buttonGroup; x: 72; anchors { bottom: board.top; bottomMargin: -8 }
        marks: [UIBadge.StaffSpiritCook, UIBadge.StaffSpiritSeller, UIBadge.StaffSpiritExplorer]
    }
    SortViewButton { id: sortViewButton; anchors { right: parent.right; rightMargin: 52; bottom: board.top; bottomMargin: 2 } }
    Plate {
        id: board
        anchors { fill: parent; topMargin: 232; leftMargin: Theme.edgeGap; rightMargin: Theme.edgeGap; bottomMargin: 24 }
        ScrollerCellContainer {
            id: staffScroller
            width: Math.min(staffs.contentWidth, parent.width - 8); height: Math.min(parent.height - 8, 830); anchors.centerIn: parent
            _scroller: staffs
            _cellSize: 434
            _cellPrefab: Component { SpiritCell { y: 14 } }
            Scroller { id: staffs; horizontal: true; spacing: 22; padding: 14; anchors { fill: parent; topMargin: 10 } }
        }
        Nothing { visible: staffs.empty; icon: "hot-beverage"; text: Game.text(sortViewButton.filtered ? "ui_filter_empty" : "ui_staff_nobody"); anchors.centerIn: parent }
    }
}
