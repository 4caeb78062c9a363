pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui/widgets"

// The explorers are back. Treasure first; gear has its own row.
Report {
    property bool tired: false
    property int teller: 22                        // each of them has lines of their own
    who: "0304001"
    says: (tired ? "ui_report_tired_" : "ui_report_explore_") + teller
    rows: Math.max(list.length, 210) + (disbandedReason.text ? 56 : 0)
    _reportTitle: heading
    _scrollerCellContainer: list
    _disbandedReason: disbandedReason
    _equipmentCellPrefab: Component { ReportRewardEquipmentCell { width: list.width } }
    Nothing { visible: !list.length; icon: "footprints"; size: 130; text: C.Game.text("ui_report_explore_nothing"); anchors.horizontalCenter: parent.horizontalCenter }
    RewardList { id: list; anchors.bottomMargin: disbandedReason.text ? 56 : 0 }
    Label { id: disbandedReason; size: 32; anchors { bottom: parent.bottom; horizontalCenter: parent.horizontalCenter } }
}
