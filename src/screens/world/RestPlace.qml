pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// One of the five places of the break room: somebody dozes, bathes or snacks in it, or it waits, or it is still packed.
C.RestPlace {
    id: place
    property int kind: 0                           // bed, bath, table, nest, chair
    readonly property string thing: ["bed", "bath", "kotatsu", "nest", "chair"][kind]
    readonly property bool sleeps: kind !== 2 && kind !== 4
    readonly property real unit: width / 400
    width: 356
    height: 480 * unit
    rest: ["Sleep", "Sleep", "Snack", "Sleep", "Drink"][kind]
    _guest: guest
    component Layer: Image { anchors.fill: parent; smooth: true }
    Item {
        anchors.fill: parent
        visible: place.open
        Image { source: C.Game.picture("world/ropes"); visible: place.kind === 3; width: parent.width; height: 700 * place.unit; anchors { bottom: parent.top; bottomMargin: -290 * place.unit } }
        Layer { source: C.Game.picture("world/" + place.thing + "_back") }
        Traveller {
            id: guest
            property real drop: 0
            size: (place.kind === 3 ? 280 : 330) * place.unit
            anchors.horizontalCenter: parent.horizontalCenter
            y: (place.glad ? 30 : [100, 110, 88, 134, 88][place.kind]) * place.unit + drop // up to the chin in blanket and foam
            onVisibleChanged: if (visible) falling.restart()
            NumberAnimation { id: falling; target: guest; property: "drop"; from: -260; to: 0; duration: 520; easing.type: Easing.OutBounce }
        }
        Layer { source: C.Game.picture("world/" + place.thing + "_front") }
        transform: Rotation {                      // the nest swings from the ceiling
            origin { x: place.width / 2; y: -130 }
            SequentialAnimation on angle {
                running: place.kind === 3 && place.visible; loops: Animation.Infinite
                NumberAnimation { from: -1.2; to: 1.2; duration: 2400; easing.type: Easing.InOutSine }
                NumberAnimation { from: 1.2; to: -1.2; duration: 2400; easing.type: Easing.InOutSine }
            }
        }
    }
    Burst {
        property real at
        t: at; x: place.width / 2; y: 190 * place.unit; picture: "green-heart"; count: 12; reach: 230; size: 64; visible: t > 0 && t < 1
        NumberAnimation on at { running: place.glad; from: .01; to: 1; duration: 1100 }
    }
    Image {                                        // steam over the bath
        source: C.Game.picture("world/steam"); visible: place.kind === 1 && place.open
        x: 210 * place.unit; width: 150 * place.unit; fillMode: Image.PreserveAspectFit
        SequentialAnimation on y { loops: Animation.Infinite; running: place.visible; NumberAnimation { from: 150 * place.unit; to: 90 * place.unit; duration: 2600 } }
        SequentialAnimation on opacity { loops: Animation.Infinite; running: place.visible; NumberAnimation { from: 0; to: .9; duration: 900 } NumberAnimation { to: 0; duration: 1700 } }
    }
    Repeater {                                     // z z z
        model: place.taken && place.sleeps && !place.glad ? 3 : 0
        OutlineText {
            id: z
            required property int index
            text: "z"; size: 30 + 10 * index; edge: Theme.edge.info; opacity: 0
            SequentialAnimation {
                running: place.visible; loops: Animation.Infinite
                PropertyAction { target: z; property: "opacity"; value: 0 }
                PauseAnimation { duration: 700 * z.index }
                ParallelAnimation {
                    NumberAnimation { target: z; property: "x"; from: 288 * place.unit; to: 350 * place.unit; duration: 2100 }
                    NumberAnimation { target: z; property: "y"; from: 130 * place.unit; to: 10 * place.unit; duration: 2100; easing.type: Easing.OutSine }
                    SequentialAnimation { NumberAnimation { target: z; property: "opacity"; to: 1; duration: 400 } PauseAnimation { duration: 900 } NumberAnimation { target: z; property: "opacity"; to: 0; duration: 800 } }
                }
                PauseAnimation { duration: 1400 - 700 * z.index }
            }
        }
    }
    Layer { source: C.Game.picture("world/parcel"); visible: !place.open; anchors.bottomMargin: 56 * place.unit; anchors.topMargin: -anchors.bottomMargin }
    UIUpDownAnimation {                            // free
        visible: place.open && !place.taken && !place.glad
        anchors.horizontalCenter: parent.horizontalCenter; y: 130 * place.unit; width: 116; height: 116
        Item { width: 116; height: 116; Skin { name: "round_main" } Picture { name: "mark-plus"; size: 78; anchors.centerIn: parent; anchors.verticalCenterOffset: -5 } }
    }
    Item {                                         // what the next one costs
        visible: !place.open && place.price
        width: 290; height: 104; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 4 }
        Skin { name: "btn_good" }
        OutlineText { text: place.price; size: Theme.label; fit: true; width: Math.min(implicitWidth, parent.width - 40); edge: Theme.edge.good; anchors { centerIn: parent; verticalCenterOffset: -5 } }
    }
}
