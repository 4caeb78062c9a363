import QtQuick
import Tarvik
import "../ui"
import "../ui/widgets"

// Every widget in its states, for `playtest`.
BaseView {
    anchors.fill: parent
    Image { anchors.fill: parent; source: Theme.background("pantry"); fillMode: Image.PreserveAspectCrop }
    PushButton { x: 100; y: 100; text: "Open" }
}
