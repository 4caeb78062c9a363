import QtQuick
import Tarvik as C
import ".."

// A day of the forecast.
C.UIWeather {
    implicitWidth: 132
    implicitHeight: 168
    _weekDay: day
    _weatherIcon: icon
    _weather: words
    Plate { look: "slot"; anchors.fill: parent }
    Label { id: day; size: Theme.small; font.weight: Font.Black; anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: 8 } }
    Image { id: icon; width: 76; height: 76; sourceSize: Qt.size(152, 152); anchors.centerIn: parent; anchors.verticalCenterOffset: 2 }
    Label { id: words; size: Theme.tiny; color: Theme.inkSoft; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 10 } }
}
