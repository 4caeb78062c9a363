import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// The album. One stands in the light, the little ones go about their day in a peep-show.
CollectionRoomView {
    id: root
    anchors.fill: parent
    _uiBack: uiBack
    _changeCustomer: changeCustomer
    _changeEmotion: changeEmotion
    _changePose: changePose
    _showJoinScenario: showJoinScenario
    _displayFullscreenOutfit: displayFullscreenOutfit
    _showJoinAnimation: showJoinAnimation
    _staffJobTabGroup: staffJobTabGroup
    _staffContainer: staffContainer
    _staffStanding: staffStanding
    _gachaResultCard: gachaResultCard
    _spiritIcon: spiritIcon
    _nobody: nobody
    _gridCellContainer: gridCellContainer
    _staffFigure: staffFigure
    _customer: customer

    component GridCell: StaffViewerGridCell {
        id: cell
        _touchArea: area
        _selectFrame: chosen
        _icon: icon
        _frame: frame
        Pressable {
            id: area
            anchors.fill: parent
            Skin { name: chosen.visible ? "card_on" : "card" }
            Item { clip: true; anchors { fill: parent; margins: 12 } Picture { id: frame; size: 230; anchors.centerIn: parent } } // its paper, without the rim
            Picture { id: icon; size: 146; anchors.centerIn: parent }
            Item { id: chosen; width: 54; height: 54; anchors { right: parent.right; bottom: parent.bottom; margins: -8 } Skin { name: "round_main" } Picture { name: "mark-check"; size: 42; anchors.centerIn: parent; anchors.verticalCenterOffset: -2 } }
        }
    }
    component Round: RoundIcon { width: 120; height: 120 }

    PlacePicture { anchors.fill: parent; place: "collection_room" }
    Image { source: Theme.skin("glow"); width: 1300; height: 1300; anchors { horizontalCenter: staffStanding.horizontalCenter; verticalCenter: parent.verticalCenter } opacity: .6 }
    Lively { id: staffStanding; size: 980; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: -130; bottom: parent.bottom; bottomMargin: 10 } }

    Item {
        id: staffContainer
        anchors.fill: parent
        Pressable { id: showJoinAnimation; x: 52; y: 172; width: 290; height: 384; GachaResultCard { id: gachaResultCard } }
        Picture { id: spiritIcon; size: 104; x: 310; y: 476 } // beside the longest name
        Column {
            spacing: 54; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: 252; bottom: parent.bottom; bottomMargin: 84 }
            Round { id: changeEmotion; icon: "smiling-face-with-hearts"; text: Game.text("ui_album_emotion") }
            Round { id: changePose; icon: "performing-arts"; text: Game.text("ui_album_pose") }
            Round { id: displayFullscreenOutfit; icon: "magnifying-glass-tilted-left"; text: Game.text("ui_album_closer") }
        }
        PushButton { id: showJoinScenario; kind: "plain"; icon: "open-book"; text: Game.text("ui_album_join_story"); size: 32; compact: true; width: 420; height: 88; x: 36; y: 580 }
    }
    Item {                                         // a peep-show of the kitchen
        x: 36; width: 420; height: 330; anchors { bottom: parent.bottom; bottomMargin: 36 }
        Item {
            anchors { fill: parent; margins: 14 } clip: true
            Image { source: Theme.background("hall"); height: 560; width: 996; x: -80; y: -130 }
            SdCharacter { id: staffFigure; size: 1.25; x: staffFigure.visible ? 130 : 0; y: 236 }
            SdCharacter { id: customer; size: 1.25; x: staffFigure.visible ? 290 : 196; y: 290; Behavior on x { NumberAnimation { duration: 300 } } }
        }
        Rectangle { anchors.fill: parent; radius: 30; color: "transparent"; border { width: 16; color: Theme.wood } }
        Rectangle { anchors { fill: parent; margins: 5 } radius: 26; color: "transparent"; border { width: 4; color: "#dca06a" } }
        RoundIcon { id: changeCustomer; icon: "clockwise-vertical-arrows"; width: 92; height: 92; anchors { right: parent.right; top: parent.top; margins: -16 } }
    }
    UIButtonGroup {
        id: staffJobTabGroup
        width: 520; height: 92; anchors { left: board.left; leftMargin: 12; bottom: board.top; bottomMargin: -16 }
        Row {
            spacing: 4
            UITab { objectName: "All"; text: Game.text("ui_all_staff"); width: 138 }
            UITab { objectName: "Cook"; icon: "sprite/staffCook"; width: 122 }
            UITab { objectName: "Seller"; icon: "sprite/staffSeller"; width: 122 }
            UITab { objectName: "Explorer"; icon: "sprite/staffExplorer"; width: 122 }
        }
    }
    Plate {
        id: board
        width: 580; anchors { right: parent.right; rightMargin: Theme.edgeGap; top: parent.top; topMargin: 140; bottom: parent.bottom; bottomMargin: 36 }
        ScrollerGridCellContainer {
            id: gridCellContainer
            anchors { fill: parent; margins: 14; leftMargin: 24 }
            _scroller: faces
            _gridCount: 3
            _gridCellSize: Qt.size(162, 162)
            _cellMargin: 18
            _cellPrefab: Component { GridCell {} }
            Scroller { id: faces; anchors.fill: parent; padding: 12 }
        }
        ScrollMark { list: faces; anchors { right: gridCellContainer.right; rightMargin: -4; top: gridCellContainer.top; bottom: gridCellContainer.bottom } }
        Message { id: nobody; text: Game.text("ui_album_empty"); width: 480; anchors.centerIn: parent; color: Theme.inkSoft; size: 34 }
    }
    UIBack { id: uiBack; x: 36; y: 28; title: Game.text("ui_album") }
}
