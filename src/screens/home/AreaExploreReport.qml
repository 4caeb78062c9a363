pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui/widgets"

// Back from a country of the world map: always one thing.
Report {
    property int teller: 23
    who: "0304002"; says: "ui_report_area_" + teller
    rows: 300
    _reportTitle: heading
    _scrollerCellContainer: list
    RewardList {
        id: list
        _cellSize: 300
        _cellPrefab: Component {
            C.ReportRewardItemCell {               // the same, but large
                width: list.width; height: 300
                _itemIcon: itemIcon
                _itemName: itemName
                _itemCount: itemCount
                _base: base
                Appear {
                    anchors.fill: parent; implicitWidth: 0; implicitHeight: 0; from: .4
                    Plate { id: base; look: "rarity_5"; width: 220; height: 220; anchors.horizontalCenter: parent.horizontalCenter; y: 6; Image { id: itemIcon; width: 170; height: 170; sourceSize: Qt.size(340, 340); fillMode: Image.PreserveAspectFit; anchors.centerIn: parent; anchors.verticalCenterOffset: -4 } }
                    Row { spacing: 18; anchors.horizontalCenter: parent.horizontalCenter; y: 232; Label { id: itemName; size: 38; height: 60 } Label { id: itemCount; size: 46; font.weight: Font.Black; height: 60 } }
                }
            }
        }
    }
}
