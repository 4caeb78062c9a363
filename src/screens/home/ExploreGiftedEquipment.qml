pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui/widgets"

// Gear that explorers bring when there is no room for more: it waits among the gifts.
Report {
    title: C.Game.text("ui_report_equipment"); _place: "explorable_point/explorable_points_bg_4"
    who: "0304003"; says: "ui_report_equipment"
    rows: list.length
    _scrollerCellContainer: list
    RewardList { id: list; _cellSize: 156; _cellPrefab: Component { ReportRewardEquipmentCell { _itemCount: null; width: list.width } } }
}
