import QtQuick
import ".."

// Date, weather and what people want today: the upper left corner.
Item {
    id: root
    property string date
    property string day
    property string weather: "sun"
    property string weatherText
    property string trend: "spaghetti"
    property string trendText
    implicitWidth: row.width + 56
    implicitHeight: 80
    Skin { name: "pill" }
    Row {
        id: row
        x: 28
        height: parent.height - 4
        spacing: 12
        Picture { name: "cherry-blossom"; size: 52; anchors.verticalCenter: parent.verticalCenter }
        Label { text: root.date; size: 34; font.weight: Font.Black; anchors.verticalCenter: parent.verticalCenter }
        Label { text: root.day; size: Theme.small; color: Theme.inkInfo; anchors.verticalCenter: parent.verticalCenter }
        Item { width: 8; height: 1 }
        Picture { name: root.weather; size: 56; anchors.verticalCenter: parent.verticalCenter }
        Label { text: root.weatherText; size: Theme.small; anchors.verticalCenter: parent.verticalCenter }
        Item { width: 8; height: 1 }
        Picture { name: root.trend; size: 54; anchors.verticalCenter: parent.verticalCenter }
        Label { text: root.trendText; size: Theme.small; color: Theme.inkBad; anchors.verticalCenter: parent.verticalCenter }
    }
}
