pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

// The more is sold, the higher the gold behind a dish; the bar is what is left.
C.SalesMenuBoard {
    id: board
    property bool result: false                    // the day is over: only what was sold counts
    readonly property int count: Math.max(1, row.children.length)
    readonly property real cell: Math.min(260, (width + 10) / count - 10)
    implicitHeight: 152
    _container: row
    _menu: Component {
        C.SalesMenuUI {
            id: menu
            readonly property bool empty: !stock && !board.result
            readonly property real look: width < 200 ? 70 : 86         // ten dishes are narrow
            readonly property real room: width - look - 20
            width: board.cell; height: 152
            _name: name
            _food: food
            SpringBody {
                button: menu
                Skin { name: menu.selected ? "card_on" : menu.empty ? "card_off" : "card" }
                Rectangle {
                    x: 10; y: 12; width: menu.look; height: 92; radius: 18; color: Theme.sand
                    Rectangle {
                        width: menu.look; height: 92 * menu.soldFill; y: 92 - height; radius: 18
                        gradient: Gradient { GradientStop { position: 0; color: "#ffe28a" } GradientStop { position: 1; color: Theme.main } }
                        Behavior on height { NumberAnimation { duration: 400 } }
                    }
                }
                Image { id: food; width: menu.look - 2; height: width; x: 11; y: 58 - width / 2; sourceSize: Qt.size(128, 128); opacity: menu.empty ? .35 : 1 }
                Label { text: menu.stock; visible: !board.result && !menu.empty; size: 46; font.weight: Font.Black; x: menu.look + 18; width: menu.room - 6; fit: true; height: 60; color: menu.stock < 10 ? Theme.inkBad : Theme.ink }
                Bar { value: menu.stockFill; visible: !board.result && !menu.empty; tint: menu.stock < 10 ? "red" : "green"; x: menu.look + 17; y: 58; width: menu.room - 10; height: 16 }
                Label { text: C.Game.text("ui_sold_out"); visible: menu.empty; size: 26; fit: true; wrapMode: Text.Wrap; color: Theme.inkBad; x: menu.look + 18; y: 6; width: menu.room - 6; height: 66; lineHeight: .9 }
                Row {
                    x: menu.look + 16; y: board.result ? 28 : 74; spacing: menu.width < 200 ? 1 : 4
                    Picture { name: "fork-and-knife-with-plate"; size: menu.width < 200 ? 26 : board.result ? 38 : 34; anchors.verticalCenter: parent.verticalCenter }
                    Label { text: menu.sold; size: board.result ? 44 : 28; fit: true; width: menu.room - (menu.width < 200 ? 35 : 46); height: board.result ? 60 : 36; font.weight: board.result ? Font.Black : Font.Bold; color: board.result ? Theme.ink : Theme.inkSoft }
                }
                Label { id: name; size: 24; fit: true; minimumPixelSize: 16; x: 8; y: 104; width: parent.width - 16; height: 38; horizontalAlignment: Text.AlignHCenter; color: Theme.inkSoft }
            }
        }
    }
    Row { id: row; anchors.horizontalCenter: parent.horizontalCenter; spacing: 10 }
}
