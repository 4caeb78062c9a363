import QtQuick
import Tarvik as C
import ".."

// Somebody who came with a draw. Light and colour grow with the stars.
C.GachaResultCard {
    id: root
    readonly property bool rare: rarityStars.count > 2
    width: 290; height: 384
    _animator: clips
    _staffImage: staffImage
    _staffName: staffName
    _rarity: rarityStars
    _jobTypeIcon: jobTypeIcon
    _newMark: newMark
    _bonus: bonus
    _itemIcon: itemIcon
    _count: count
    C.UIAnimator {
        id: clips
        ParallelAnimation {
            objectName: "Show"
            NumberAnimation { target: body; property: "opacity"; to: 1; duration: Theme.fade / 2 }
            NumberAnimation { target: body; property: "scale"; from: .3; to: 1; duration: Theme.appear; easing { type: Easing.OutBack; overshoot: 2 } }
            NumberAnimation { target: rise; property: "y"; from: 120; to: 0; duration: Theme.appear; easing.type: Easing.OutCubic }
        }
    }
    Item {
        id: body
        width: root.width; height: root.height; opacity: 0
        transform: Translate { id: rise }
        Image { source: Theme.skin("glow"); visible: root.rare; anchors.centerIn: parent; width: 560; height: 620 }
        Skin { name: ["rarity_1", "rarity_1", "rarity_3", "rarity_5"][Math.min(3, rarityStars.count)] }
        Image { source: Theme.skin("rays"); visible: root.rare; width: 250; height: 250; x: 20; y: 20; opacity: .7 }
        Picture { id: staffImage; asynchronous: true; size: 272; x: 9; y: -6 }
        Rectangle { x: 12; y: 262; width: parent.width - 24; height: 106; radius: 18; color: Theme.paper }
        UIRarity { id: rarityStars; size: 56; anchors.horizontalCenter: parent.horizontalCenter; y: 236 }
        Label { id: staffName; size: 36; fit: true; width: parent.width - 50; horizontalAlignment: Text.AlignHCenter; font.weight: Font.Black; x: 25; y: 296; height: 60 }
        Picture { id: jobTypeIcon; asynchronous: true; size: 66; x: 8; y: 8 }
        Tag { id: newMark; text: C.Game.text("ui_new_staff"); kind: "danger"; anchors { right: parent.right; top: parent.top; margins: -12 } }
        Item {
            id: bonus
            width: 96; height: 96; anchors { right: parent.right; rightMargin: 4 } y: 160
            Picture { id: itemIcon; asynchronous: true; size: 92 }
            OutlineText { id: count; size: 32; edge: Theme.edge.wood; anchors { right: parent.right; bottom: parent.bottom; bottomMargin: -6 } }
        }
        UIEffectShine { visible: root.rare }
    }
}
