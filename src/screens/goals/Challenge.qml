pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// Tasks: four tabs, one list, and Rusk, who believes in you.
ChallengeView {
    id: root
    anchors.fill: parent
    _close: close
    _tabGroup: tabGroup
    _empty: empty
    _weeklyCompleteText: weeklyCompleteText
    _dailyCompleteText: dailyCompleteText
    _scrollerCellContainer: tasks.list
    _partCell: tasks.partCell
    _challengeTitle: tasks.title
    _challengeBeginnerTitle: tasks.beginnerTitle
    _helper: helper
    UIBlocker { anchors.fill: parent }
    Image { anchors.fill: parent; source: Theme.background("pantry"); fillMode: Image.PreserveAspectCrop }
    StaffStandingImage { id: helper; size: 760; x: -90; anchors { bottom: parent.bottom; bottomMargin: -110 } }
    component Note: Says { x: 44; y: root.height - 610 - height; width: 400; visible: false }
    Note { id: dailyCompleteText; text: Game.text("ui_challenge_daily_note") }
    Note { id: weeklyCompleteText; text: Game.text("ui_challenge_weekly_note") }
    UIButtonGroup {
        id: tabGroup; x: 520; y: 152; width: 1224; height: 92
        component Tab: UITab {
            property alias mark: badge._badgeType
            width: 300
            UIBadge { id: badge; anchors { right: parent.right; top: parent.top; margins: -6 } }
        }
        Row {
            spacing: 8
            Tab { objectName: "Daily"; text: Game.text("ui_challenge_daily"); mark: UIBadge.ChallengeDaily }
            Tab { objectName: "Weekly"; text: Game.text("ui_challenge_weekly"); mark: UIBadge.ChallengeWeekly }
            Tab { objectName: "Unlock"; text: Game.text("ui_challenge_unlock"); mark: UIBadge.ChallengeUnlock }
            Tab { objectName: "Total"; text: Game.text("ui_challenge_any_time"); mark: UIBadge.Challenge }
        }
    }
    Plate {
        anchors { fill: parent; leftMargin: 484; rightMargin: 36; topMargin: 240; bottomMargin: 36 }
        Tasks { id: tasks; anchors { fill: parent; margins: 24 } }
        Nothing { id: empty; visible: false; icon: "hot-beverage"; text: Game.text("ui_challenge_empty"); anchors.centerIn: parent }
    }
    UIBack { id: close; x: 36; y: 28; title: Game.text("ui_challenge") }
}
