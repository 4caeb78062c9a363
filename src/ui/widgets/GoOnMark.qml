import QtQuick

// Somebody has spoken to the end: a tap goes on.
UIUpDownAnimation {
    width: 72; height: 72; distance: 12; interval: 900
    Skin { name: "round_main" }
    Picture { name: "mark-down"; asynchronous: true; size: 60; anchors.centerIn: parent; anchors.verticalCenterOffset: -3 }
}
