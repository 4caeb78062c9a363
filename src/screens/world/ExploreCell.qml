import QtQuick
import Tarvik as C
import "../../ui/widgets"

// One place: what it may bring, and what the team must bring, or how to have it home sooner.
C.ExploreCell {
    id: cell
    width: 576
    height: 846
    _touchArea: touch
    _explorablePoint: explorablePoint
    _departed: departed
    _preparing: preparing
    _limitedTime: limitedTime
    _parameter: parameter
    _requiredMind: requiredMind
    _requiredTechnique: requiredTechnique
    _requiredPower: requiredPower
    _remainingDays: remainingDays
    _movie: movie
    _rewards: [r0, r1, r2, r3]
    Pressable {
        id: touch
        anchors.fill: parent
        Plate { anchors.fill: parent }
        ExplorablePoint { id: explorablePoint; width: parent.width - 28; x: 14; y: 14 }
        Tag { id: preparing; text: C.Game.text("ui_explore_preparing"); kind: "good"; size: 32; x: 30; y: 96 }
        Tag { id: limitedTime; size: 30; anchors { right: parent.right; top: parent.top; margins: 6 } } // the list cuts what stands out
        Grid {
            x: 24; anchors { top: explorablePoint.bottom; topMargin: 26 } columns: 2; columnSpacing: 12; rowSpacing: 18
            ExploreReward { id: r0 }
            ExploreReward { id: r1 }
            ExploreReward { id: r2 }
            ExploreReward { id: r3 }
        }
        Item {                                     // its buttons are drawn only: the whole card is one
            anchors { left: parent.left; right: parent.right; bottom: parent.bottom; margins: 20; bottomMargin: 18 } height: 224
            Row {
                id: parameter
                anchors.horizontalCenter: parent.horizontalCenter; spacing: 36
                AbilityNeed { id: requiredMind }
                AbilityNeed { id: requiredTechnique }
                AbilityNeed { id: requiredPower }
            }
            Item {                                 // the way home
                id: departed
                width: parent.width; height: 84
                Bar { value: cell.way; glide: 0; tint: "blue"; height: 36; anchors { left: parent.left; right: parent.right; leftMargin: 50; rightMargin: 50; verticalCenter: parent.verticalCenter } }
                Picture { name: "backpack"; size: 74; x: 4 }
                Picture { name: "house-with-garden"; size: 80; anchors.right: parent.right }
                Tag { id: remainingDays; kind: "info"; size: 32; anchors.centerIn: parent }
            }
            PushButton { enabled: false; visible: !explorablePoint.taken; icon: "compass"; text: C.Game.text("ui_explore_go"); width: parent.width; height: 116; anchors.bottom: parent.bottom }
            PushButton { enabled: false; visible: preparing.visible || (explorablePoint.away && !movie.visible); kind: "plain"; text: C.Game.text("ui_explore_see_team"); width: parent.width; height: 116; anchors.bottom: parent.bottom }
        }
    }
    RewarededMovieButton { id: movie; _defaultTitleKey: "ui_explore_movie"; height: 116; anchors { left: parent.left; right: parent.right; bottom: parent.bottom; margins: 20; bottomMargin: 18 } }
}
