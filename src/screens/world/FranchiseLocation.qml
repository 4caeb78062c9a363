import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// A branch in its street: the house, who works there, and what it earns.
C.FranchiseLocation {
    id: location
    property Item map
    width: 330; height: 330
    x: place.x * map.width - width / 2; y: place.y * map.height - height
    _name: name
    _cost: cost
    _image: image
    _baseReward: baseReward
    _jobIcon: jobIcon
    _jobReward: jobReward
    _helper: helper
    SpringBody {
        button: location
        Image { source: Theme.skin("glow"); width: 560; height: 560; anchors.centerIn: parent; visible: location.chosen }
        Image { source: C.Game.picture("world/to_let"); visible: location.locked; anchors.fill: parent; smooth: true }
        Image { id: image; visible: !location.locked; anchors.fill: parent; smooth: true; transformOrigin: Item.Bottom }
        Traveller { id: helper; size: 190; x: 226; y: 132 }
        UIUpDownAnimation {                        // nobody helps here yet
            visible: !location.staffed && !location.locked; width: 92; height: 92; x: 246; y: 208
            Item { width: 92; height: 92; Skin { name: "round_main" } Picture { name: "mark-plus"; size: 62; anchors.centerIn: parent; anchors.verticalCenterOffset: -4 } }
        }
        Column {
            anchors { horizontalCenter: parent.horizontalCenter; top: parent.bottom; topMargin: -26 } spacing: -4
            OutlineText { id: name; size: 34; edge: Theme.edge.wood; anchors.horizontalCenter: parent.horizontalCenter }
            Item {
                visible: !location.locked
                width: sums.width + 44; height: 66; anchors.horizontalCenter: parent.horizontalCenter
                Skin { name: "pill" }
                Row {
                    id: sums
                    anchors { centerIn: parent; verticalCenterOffset: -2 } spacing: 8
                    Picture { name: "gold-coin"; size: 46 }
                    Label { id: baseReward; size: 34; font.weight: Font.Black; anchors.verticalCenter: parent.verticalCenter }
                    Image { id: jobIcon; width: 44; height: 44; visible: location.staffed }
                    Label { id: jobReward; visible: text; size: 34; font.weight: Font.Black; color: Theme.inkGood; anchors.verticalCenter: parent.verticalCenter }
                    Repeater { model: location.finds; Image { required property var modelData; source: modelData; width: 46; height: 46 } }
                }
            }
            Item {
                visible: location.locked
                width: 250; height: 72; anchors.horizontalCenter: parent.horizontalCenter
                Skin { name: "small_good" }
                Row {
                    anchors { centerIn: parent; verticalCenterOffset: -4 } spacing: 8
                    Picture { name: "gold-coin"; size: 46 }
                    OutlineText { id: cost; size: 34; edge: Theme.edge.good; anchors.verticalCenter: parent.verticalCenter }
                }
            }
        }
    }
    Burst { id: burst; x: location.width / 2; y: location.height / 2; picture: "party-popper"; count: 14; reach: 330; size: 84; visible: t > 0 && t < 1 }
    Ribbon { id: hurray; visible: location.fresh; text: C.Game.text("ui_sign_open"); look: "ribbon_gold"; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.top; bottomMargin: -6 } }
    ParallelAnimation {                            // the house jumps into its new clothes
        running: location.fresh
        SequentialAnimation {
            NumberAnimation { target: image; property: "scale"; from: .4; to: 1.12; duration: 260; easing.type: Easing.OutQuad }
            NumberAnimation { target: image; property: "scale"; to: 1; duration: 420; easing.type: Easing.OutBounce }
        }
        NumberAnimation { target: burst; property: "t"; from: .01; to: 1; duration: 1200 }
        NumberAnimation { target: hurray; property: "scale"; from: 0; to: 1; duration: Theme.appear; easing.type: Easing.OutBack }
    }
}
