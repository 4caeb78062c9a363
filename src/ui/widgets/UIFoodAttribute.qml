import QtQuick
import Tarvik as C

// When a dish sells well: a season, a kind of weather, or a day of the week.
C.UIFoodAttribute {
    id: root
    implicitWidth: 72
    implicitHeight: 72
    _countryIcon: season
    _weatherIcon: weather
    _weekDayText: day
    component Sign: Image { anchors.fill: parent; sourceSize: Qt.size(width * 2, height * 2); visible: false }
    Sign { id: season }
    Sign { id: weather }
    Label { id: day; visible: false; width: parent.width; height: parent.height; fit: true; font.weight: Font.Black; horizontalAlignment: Text.AlignHCenter }
}
