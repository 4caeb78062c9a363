import QtQuick
import Tarvik as C

// The day's dishes and both teams.
C.HomeSalesMenu {
    implicitWidth: 560
    implicitHeight: 524
    _plates: [p0, p1, p2, p3, p4, p5, p6, p7]
    _kitchens: [k0, k1, k2, k3]
    _floors: [f0, f1, f2, f3]
    Plate { look: "card"; anchors.fill: parent }
    Label { text: C.Game.text("ui_home_menu"); size: 30; font.weight: Font.Black; x: 26; y: 14 }
    Grid {
        x: 20; y: 62; columns: 4; spacing: 8
        HomeMenuPlate { id: p0 }
        HomeMenuPlate { id: p1 }
        HomeMenuPlate { id: p2 }
        HomeMenuPlate { id: p3 }
        HomeMenuPlate { id: p4 }
        HomeMenuPlate { id: p5 }
        HomeMenuPlate { id: p6 }
        HomeMenuPlate { id: p7 }
    }
    Row {
        x: 20; y: 334; spacing: 8
        Picture { name: "sprite/staffCook"; size: 56; anchors.verticalCenter: parent.verticalCenter }
        HomeTeamPlate { id: k0; width: 82; height: 82 }
        HomeTeamPlate { id: k1; width: 82; height: 82 }
        HomeTeamPlate { id: k2; width: 82; height: 82 }
        HomeTeamPlate { id: k3; width: 82; height: 82 }
    }
    Row {
        x: 20; y: 424; spacing: 8
        Picture { name: "sprite/staffSeller"; size: 56; anchors.verticalCenter: parent.verticalCenter }
        HomeTeamPlate { id: f0; width: 82; height: 82 }
        HomeTeamPlate { id: f1; width: 82; height: 82 }
        HomeTeamPlate { id: f2; width: 82; height: 82 }
        HomeTeamPlate { id: f3; width: 82; height: 82 }
    }
}
