import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// One place at the table; x is its middle. Taking its reward lifts the cover, and a guest sits down.
RoadmapStand {
    id: stand
    _locationMark: mark
    _startLabel: start
    _storyLabel: story
    _house: house
    _dish: dish
    onServe: show.restart()
    onFinish: show.complete()
    readonly property var guest: ["guest_human_1", "guest_elf_1", "guest_ogre_1", "guest_young_2", "guest_elf_2", "guest_human_2", "guest_ogre_2", "guest_young_1"][(place + 8) % 8]
    function part(from, to) { return Math.max(0, Math.min(1, (served - from) / (to - from))) }
    function spring(t) { return 1 + 2.7 * Math.pow(t - 1, 3) + 1.7 * Math.pow(t - 1, 2) }
    Item {                                         // it all began at this door
        id: start
        Image { id: house; width: 640; height: 640; x: -800; y: -430; fillMode: Image.PreserveAspectFit }
        Tag { text: Game.text("ui_roadmap_start"); kind: "good"; size: 32; x: -560; y: 108 }
    }
    Image { source: Game.picture("goals/seat"); x: -130; y: -250; width: 260; height: 379 }
    SmallPerson { who: stand.guest; clip: "IdleFront"; size: 2.1; y: 55 + 340 * (1 - stand.spring(stand.part(.35, .7))); visible: stand.served > .35 }
    Table { x: -210; width: 420 }
    Item { x: -210; width: 420 * stand.part(0, .3); height: 300; clip: true; Table { width: 420; reached: true; laid: false } }
    Image { source: Game.picture("goals/plate"); x: -140; y: 24 }
    Image { id: dish; width: 136; height: 136; fillMode: Image.PreserveAspectFit; x: -68; y: -66; scale: stand.spring(stand.part(.2, .5)); transformOrigin: Item.Bottom; visible: stand.served > .2 }
    Image {
        source: Game.picture(stand.ready ? "goals/cover_gold" : "goals/cover")
        width: 236; height: 185; x: -118 + 260 * stand.part(0, .45); y: -124 - 420 * stand.part(0, .4); rotation: 50 * stand.part(0, .4)
        opacity: 1 - stand.part(.3, .45); visible: opacity
        SequentialAnimation on scale {             // it can hardly wait
            running: stand.ready; loops: Animation.Infinite
            NumberAnimation { to: 1.07; duration: 130 }
            NumberAnimation { to: 1; duration: 500; easing.type: Easing.OutBounce }
            PauseAnimation { duration: 900 }
        }
    }
    Burst { y: -70; picture: "sparkles"; count: 14; reach: 380; size: 76; t: stand.part(.08, .8); visible: stand.served > 0 && stand.served < 1 }
    Item {
        id: mark
        SmallPerson { who: "00101"; size: 1.65; x: -280; y: 172 }
        UIUpDownAnimation {
            visible: !stand.served; distance: 14; x: -140; y: -370; width: 280; height: 84
            Rectangle { width: 34; height: 34; rotation: 45; radius: 6; color: "#a9683c"; x: 123; y: 58 }
            Skin { name: "small_wood" }
            OutlineText { text: Game.text("ui_roadmap_here"); size: 36; edge: Theme.edge.wood; anchors.centerIn: parent; anchors.verticalCenterOffset: -4 }
        }
    }
    Tag { id: story; text: Game.text("ui_story"); kind: "info"; size: 32; anchors.horizontalCenter: parent.horizontalCenter; y: 112 }
    NumberAnimation { id: show; target: stand; property: "served"; from: 0; to: 1; duration: 1700 }
}
