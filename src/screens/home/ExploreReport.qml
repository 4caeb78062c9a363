import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// The explorers are back. Treasure first; gear has its own row.
Report {
    readonly property bool tired: disbandedReason.text
    who: tired ? "0304002" : "0304001"
    says: tired ? C.Game.text("ui_report_explore_says_tired") : C.Game.text("ui_report_explore_says")
    rows: list.length + (tired ? 56 : 0)
    _reportTitle: heading
    _scrollerCellContainer: list
    _disbandedReason: disbandedReason
    _equipmentCellPrefab: Component { ReportRewardEquipmentCell { width: list.width } }
    RewardList { id: list; anchors.bottomMargin: tired ? 56 : 0 }
    Label { id: disbandedReason; size: 32; anchors { bottom: parent.bottom; horizontalCenter: parent.horizontalCenter } }
}
