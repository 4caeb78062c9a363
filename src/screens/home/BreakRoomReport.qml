import QtQuick
import Tarvik as C
import "../../ui/widgets"

// Who got out of bed full of beans.
Report {
    title: C.Game.text("ui_select_full_health"); _place: "bg_break_room/break_room"
    who: "0104004"; says: "ui_report_breakroom"
    rows: 320
    _recoveredStaffs: recoveredStaffs
    _faces: faces
    _facePrefab: Component { HomeTeamPlate { width: 168; height: 168 } }
    Row { id: faces; spacing: 16; anchors.horizontalCenter: parent.horizontalCenter; y: 14 }
    Label { id: recoveredStaffs; size: 40; fit: true; font.weight: Font.Black; y: 224; width: parent.width; height: 90; wrapMode: Text.Wrap; horizontalAlignment: Text.AlignHCenter }
}
