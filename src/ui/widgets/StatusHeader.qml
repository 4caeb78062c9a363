import QtQuick
import Tarvik as C
import ".."

// Date, weather and what people want today: the upper left corner.
C.StatusHeader {
    implicitWidth: row.width + 56
    implicitHeight: 80
    _day: day
    _weekDay: weekDay
    _seasonIcon: season
    _weatherIcon: weather
    _weatherText: weatherText
    _trendIcon: trend
    _trendText: trendText
    Skin { name: "pill" }
    Row {
        id: row
        x: 28
        height: parent.height - 4
        spacing: 12
        Image { id: season; width: 52; height: 52; sourceSize: Qt.size(104, 104); anchors.verticalCenter: parent.verticalCenter }
        Label { id: day; size: 34; font.weight: Font.Black; anchors.verticalCenter: parent.verticalCenter }
        Label { id: weekDay; size: Theme.small; anchors.verticalCenter: parent.verticalCenter }
        Item { width: 8; height: 1 }
        Image { id: weather; width: 56; height: 56; sourceSize: Qt.size(112, 112); anchors.verticalCenter: parent.verticalCenter }
        Label { id: weatherText; size: Theme.small; anchors.verticalCenter: parent.verticalCenter }
        Item { width: 8; height: 1 }
        UITypeIcon { id: trend; anchors.verticalCenter: parent.verticalCenter }
        Label { id: trendText; size: Theme.small; color: Theme.inkBad; anchors.verticalCenter: parent.verticalCenter }
    }
}
