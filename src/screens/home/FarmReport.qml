import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// What the field gave over night.
Report {
    title: C.Game.text("ui_report_farm"); _place: "explorable_point/explorable_points_bg_5"
    who: "0304004"; says: "ui_report_farm"
    rows: list.length + 80
    _scrollerCellContainer: list
    _level: level
    Row {
        spacing: 14; anchors.horizontalCenter: parent.horizontalCenter
        Picture { name: "seedling"; size: 60 }
        Label { text: C.Game.text("roadmap_farm_rank"); size: 34; color: Theme.inkSoft; height: 60 }
        Label { id: level; size: 48; font.weight: Font.Black; height: 60 }
    }
    RewardList { id: list; anchors.topMargin: 76 }
}
