import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// The restaurant and its boss: a picture of the house, how large it has grown, its best days.
ProfileView {
    anchors.fill: parent
    _userName: userName
    _userId: userId
    _restaurantLevel: restaurantLevel
    _farmLevel: farmLevel
    _stock: stock
    _bestScoreDaily: bestScoreDaily
    _bestScoreMonthly: bestScoreMonthly
    _editName: editName
    _copyId: copyId
    _close: close
    _house: house
    _assistant: assistant
    component Fact: Plate {
        id: fact
        property string icon
        property string name
        property alias text: number.text
        look: "slot"; width: 236; height: 196
        Picture { name: fact.icon; size: 72; anchors.horizontalCenter: parent.horizontalCenter; y: 12 }
        Label { id: number; size: 52; font.weight: Font.Black; width: parent.width; horizontalAlignment: Text.AlignHCenter; y: 78 }
        Label { text: fact.name; size: Theme.small; color: Theme.inkSoft; width: parent.width - 16; x: 8; height: 40; fit: true; horizontalAlignment: Text.AlignHCenter; y: 146 }
    }
    component Best: Row {
        property string name
        property alias text: sum.text
        spacing: 20; height: 76
        Picture { name: "trophy"; size: 64; anchors.verticalCenter: parent.verticalCenter }
        Label { text: parent.name; size: 34; width: 300; height: parent.height; fit: true }
        Label { id: sum; size: 48; font.weight: Font.Black; width: 350; height: parent.height; horizontalAlignment: Text.AlignRight }
    }
    Panel {
        id: panel
        title: Game.text("ui_profile")
        width: 1480; height: 820; anchors { centerIn: parent; verticalCenterOffset: 24 }
        Image { id: house; width: 560; height: 560; x: -10; y: -40; fillMode: Image.PreserveAspectFit }
        StaffStandingImage { id: assistant; size: 330; x: 300; y: 236 }
        Plate {
            look: "slot"; y: 560; width: 560; height: 118
            Label { text: Game.text("ui_profile_id"); size: Theme.small; color: Theme.inkSoft; x: 26; y: 14 }
            Label { id: userId; size: 42; x: 26; y: 50 }
            PushButton { id: copyId; text: Game.text("ui_copy"); kind: "plain"; compact: true; width: 210; height: 88; anchors { right: parent.right; rightMargin: 16; verticalCenter: parent.verticalCenter } }
        }
        Item {
            x: 620; width: 760; height: parent.height
            Plate {
                look: "slot"; width: parent.width; height: 132
                Label { text: Game.text("ui_profile_name"); size: Theme.small; color: Theme.inkSoft; x: 30; y: 14 }
                Label { id: userName; size: 54; font.weight: Font.Black; x: 30; y: 50; width: 456; height: 70; fit: true }
                PushButton { id: editName; text: Game.text("ui_profile_rename"); icon: "pencil"; kind: "plain"; width: 240; height: 92; size: 32; anchors { right: parent.right; rightMargin: 18; verticalCenter: parent.verticalCenter } }
            }
            Row {
                y: 156; spacing: 26
                Fact { icon: "star"; name: Game.text("ui_restaurant_level"); id: restaurantLevel }
                Fact { id: farmLevel; icon: "seedling"; name: Game.text("roadmap_farm_rank") }
                Fact { id: stock; icon: "basket"; name: Game.text("ui_shelf_room") }
            }
            Best { id: bestScoreDaily; y: 404; name: Game.text("ui_profile_best_day") }
            Rectangle { y: 502; width: parent.width; height: 4; radius: 2; color: Theme.sand }
            Best { id: bestScoreMonthly; y: 530; name: Game.text("ui_profile_best_month") }
        }
    }
    CloseButton { id: close; of: panel }
}
