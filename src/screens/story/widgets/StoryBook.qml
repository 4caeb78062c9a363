pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../../ui"
import "../../../ui/widgets"

// A story on the shelf: its picture (what lies inside), its title, whether it is new or still a secret.
Pressable {
    id: root
    property string look: "red"
    property string secret                         // what opens it, on a locked one
    property int letters: 30
    property real part: .56                        // of the cover, for the picture
    property alias caption: caption
    property alias scene: scene
    property alias newMark: newMark
    property alias lock: lock
    default property alias picture: scene.data
    width: 270; height: 320
    BookCover { look: root.interactable ? root.look : "off" }
    Item { id: scene; x: 46; y: 18; width: parent.width - 74; height: parent.height * root.part - 14 }
    Picture { id: lock; visible: false; name: "locked"; size: scene.height * .62; anchors.centerIn: scene }
    Rectangle {
        x: 42; width: parent.width - 66; y: parent.height * root.part + 12; height: parent.height - y - 34
        radius: 12; color: lock.visible ? Theme.sand : Theme.paper; border { width: 2; color: "#b98450" }
        component Caption: Label {
            anchors { fill: parent; margins: 12; leftMargin: 4; rightMargin: 4 }
            size: root.letters; fit: true; wrapMode: text.includes(" ") ? Text.Wrap : Text.NoWrap; lineHeight: .98; horizontalAlignment: Text.AlignHCenter
        }
        Caption { id: caption; visible: !lock.visible }
        Caption { visible: lock.visible; text: root.inTwo(root.secret); wrapMode: Text.Wrap; color: Theme.inkSoft }
    }
    function inTwo(line) {                         // Japanese would break in the middle of a word
        const at = Game.breaks(line)[0]
        return at ? line.slice(0, at) + "\n" + line.slice(at) : line
    }
    Tag { id: newMark; visible: false; text: Game.text("ui_new"); kind: "danger"; anchors { right: parent.right; rightMargin: -6; top: parent.top; topMargin: -14 } }
}
