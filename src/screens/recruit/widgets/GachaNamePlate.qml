import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

// Who somebody is: the picture of the home country, stars, name, job.
C.GachaNamePlate {
    id: root
    property bool asynchronous: false              // it shows only later
    width: 560; height: 196
    _countryFrame: countryFrame
    _uiRarity: uiRarity
    _staffName: staffName
    _jobIcon: jobIcon
    _jobName: jobName
    Plate { anchors.fill: parent }
    Picture { id: countryFrame; size: 172; asynchronous: root.asynchronous; x: 12; y: 12 }
    Column {
        x: 206; width: parent.width - x - 24; anchors.verticalCenter: parent.verticalCenter; spacing: 2
        UIRarity { id: uiRarity; size: 50 }
        Label { id: staffName; size: Theme.head; fit: true; width: parent.width; height: 62; font.weight: Font.Black }
        Row {
            spacing: 10
            Picture { id: jobIcon; size: 44; asynchronous: root.asynchronous }
            Label { id: jobName; size: Theme.small; color: Theme.inkSoft; height: 44 }
        }
    }
}
