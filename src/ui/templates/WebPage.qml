import QtQuick
import Tarvik
import "../widgets"

WebPageView {
    id: root
    anchors.fill: parent
    _title: panel
    _page: page
    _closeButton: close
    _reloadButton: reload
    Panel {
        id: panel
        property alias text: panel.title
        anchors.centerIn: parent
        width: 1500; height: 940
        PageText { id: page; title: panel.title; anchors { fill: parent; bottomMargin: 20 } onLink: (url) => root.link(url) }
        Busy {
            anchors.centerIn: parent; visible: page.text === ""
            // Not a pause: it has to be unseen meanwhile.
            SequentialAnimation on opacity { NumberAnimation { from: 0; to: 0; duration: 400 } NumberAnimation { to: 1; duration: 150 } }
        }
    }
    RoundIcon { id: reload; icon: "clockwise-vertical-arrows"; anchors { right: close.left; rightMargin: 24; top: close.top } }
    RoundIcon { id: close; icon: "mark-close"; kind: "danger"; anchors { right: panel.right; top: panel.top; margins: -30 } }
}
