pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

TestUICameraView {
    id: root
    anchors.fill: parent
    _uiCameraRig: rig
    _targetObject: target
    Keys.onPressed: event => press(event.text.toUpperCase())
    Item {
        id: viewport
        anchors { fill: parent; margins: 100 } clip: true
        UICameraRig {
            id: rig
            width: 2400; height: 1350
            _rigRect: rig; _followRects: []; _viewportRect: viewport; _contentSizeRect: rig
            Image { anchors.fill: parent; source: Theme.background("street_day"); fillMode: Image.PreserveAspectCrop }
            Picture { id: target; name: "star"; x: 700; y: 400; size: 160 }
        }
    }
    Row { spacing: 20; x: 100; y: 10; Repeater { model: ["A", "S", "D", "F", "G", "H"]; PushButton { required property string modelData; text: modelData; kind: "plain"; compact: true; width: 120; onClicked: root.press(text) } } }
}
