import QtQuick
import Tarvik as C

// Dishes that were got ready before dawn.
Report {
    title: C.Game.text("ui_unlock_reserve"); _place: "bg_kitchen/kitchen"
    who: "0404001"; says: "ui_report_reserve"
    rows: list.length
    _scrollerCellContainer: list
    RewardList { id: list }
}
