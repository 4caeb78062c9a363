import QtQuick

// Two lights that swell and fade, one after the other.
Item {
    id: root
    required property Item first
    required property Item second
    property int firstDuration: 660
    property int secondDuration: 330
    property int interval: 500
    SequentialAnimation {
        loops: Animation.Infinite; running: root.visible
        NumberAnimation { target: root.first; property: "opacity"; from: 0; to: 1; duration: root.firstDuration }
        NumberAnimation { target: root.second; property: "opacity"; from: 0; to: 1; duration: root.secondDuration }
        NumberAnimation { target: root.second; property: "opacity"; to: 0; duration: root.secondDuration }
        NumberAnimation { target: root.first; property: "opacity"; to: 0; duration: root.firstDuration }
        PauseAnimation { duration: root.interval }
    }
}
