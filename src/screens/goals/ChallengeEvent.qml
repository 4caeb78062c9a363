import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// One event: its picture and days to the left, its tasks to the right.
ChallengeEventView {
    id: root
    anchors.fill: parent
    _bannerImage: bannerImage
    _bannerTitle: bannerTitle
    _closeButton: closeButton
    _openContainer: openContainer
    _closeContainer: closeContainer
    _openDateText: openDateText
    _closeDateText: closeDateText
    _foodsContainer: foods
    _foods: [food1, food2, food3]
    _scroller: tasks.list
    _partCell: tasks.partCell
    _empty: empty
    _noticeButton: noticeButton
    _challengeTitle: tasks.title
    _challengeBeginnerTitle: tasks.beginnerTitle
    UIBlocker { anchors.fill: parent }
    Image { anchors.fill: parent; source: Theme.background("pantry"); fillMode: Image.PreserveAspectCrop }
    component Period: Plate {
        property string name
        property color tone: Theme.inkGood
        id: period; x: 36; y: 552; width: 660; height: 124
        Label { text: period.name; size: 32; color: period.tone; width: parent.width; horizontalAlignment: Text.AlignHCenter; y: 14 }
    }
    component Dates: Label { size: 36; width: 620; x: 20; y: 60; height: 50; fit: true; horizontalAlignment: Text.AlignHCenter }
    Image { id: bannerImage; x: 36; y: 164; width: 660; height: 372; fillMode: Image.PreserveAspectFit }
    Ribbon { id: bannerTitle; look: "ribbon_gold"; anchors { horizontalCenter: bannerImage.horizontalCenter; top: bannerImage.top; topMargin: -34 } }
    Period { id: openContainer; name: Game.text("ui_challenge_event_open"); Dates { id: openDateText } }
    Period { id: closeContainer; name: Game.text("ui_challenge_event_closed"); tone: Theme.inkBad; Dates { id: closeDateText } }
    Plate {                                        // the dishes that count
        id: foods; x: 36; y: 692; width: 660; height: 190
        Label { text: Game.text("ui_challenge_event_foods"); size: 34; width: parent.width - dishes.width - 88; height: parent.height; x: 34; wrapMode: Text.Wrap }
        Row {
            id: dishes
            anchors { right: parent.right; rightMargin: 34; verticalCenter: parent.verticalCenter } spacing: 14
            component Dish: UIItemIcon { width: 124; height: 124 }
            Dish { id: food1 }
            Dish { id: food2 }
            Dish { id: food3 }
        }
    }
    PushButton { id: noticeButton; text: Game.text("ui_details"); icon: "mark-help"; kind: "info"; width: 420; height: 112; anchors { horizontalCenter: bannerImage.horizontalCenter; bottom: parent.bottom; bottomMargin: 48 } }
    Plate {
        anchors { fill: parent; leftMargin: 728; rightMargin: 36; topMargin: 152; bottomMargin: 36 }
        Tasks { id: tasks; anchors { fill: parent; margins: 24 } }
        Nothing { id: empty; icon: "hot-beverage"; text: Game.text(closeContainer.visible ? "ui_challenge_event_empty" : "ui_challenge_empty"); anchors.centerIn: parent }
    }
    UIBack { id: closeButton; x: 36; y: 28; title: Game.text("ui_challenge_event") }
}
