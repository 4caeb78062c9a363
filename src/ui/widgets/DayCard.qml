import QtQuick
import Tarvik as C
import ".."

C.DayCard {
    id: root
    implicitWidth: 620
    implicitHeight: 560
    _seasonIcon: season
    _weekday: weekday
    _day: day
    _weatherIcon: weather
    _weatherText: weatherText
    _trendIcon: trend
    _trendText: trendText
    Plate { look: "plate"; anchors.fill: parent }
    Image { id: season; width: 120; height: 120; x: 40; y: 40; sourceSize: Qt.size(240, 240) }
    Label { id: day; size: 190; font.weight: Font.Black; anchors.horizontalCenter: parent.horizontalCenter; y: 60 }
    Label { id: weekday; size: Theme.head; font.weight: Font.Black; anchors.horizontalCenter: parent.horizontalCenter; y: 290 }
    Row {
        anchors.horizontalCenter: parent.horizontalCenter
        y: 410; spacing: 16
        Image { id: weather; width: 88; height: 88; sourceSize: Qt.size(176, 176) }
        Label { id: weatherText; height: 88 }
        Item { width: 24; height: 1 }
        UITypeIcon { id: trend; anchors.verticalCenter: parent.verticalCenter }
        Label { id: trendText; height: 88; color: Theme.inkBad }
    }
}
