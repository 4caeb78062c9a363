import QtQuick

// Lets its content bob.
Item {
    id: root
    property real distance: 10
    property int interval: 1500                    // up and down again
    default property alias content: body.data
    implicitWidth: body.childrenRect.width
    implicitHeight: body.childrenRect.height
    Item {
        id: body
        width: root.width; height: root.height
        SequentialAnimation on y {
            loops: Animation.Infinite; running: root.visible
            NumberAnimation { from: 0; to: -root.distance; duration: root.interval / 2; easing.type: Easing.InOutSine }
            NumberAnimation { to: 0; duration: root.interval / 2; easing.type: Easing.InOutSine }
        }
    }
}
