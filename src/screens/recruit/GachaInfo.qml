pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// The chances of a draw, and the pages that the law asks for.
GachaInfoView {
    id: root
    anchors.fill: parent
    _close: close
    _tabGroup: tabGroup
    _legalTabGroup: legalTabGroup
    _probabilityContainer: probabilityContainer
    _legalContainer: legalContainer
    _scroller: scroller
    _webView: webView
    _infoTextCell: Component {
        id: heading
        GachaInfoTextCell {
            width: rows.width
            _text: words
            Label { id: words; size: 34; font.weight: Font.Black; anchors { left: parent.left; leftMargin: 8; bottom: parent.bottom; bottomMargin: 10 } }
        }
    }
    component Rarity: Plate {
        id: one
        property int stars
        property alias text: rate.text
        look: "slot"; width: (rows.width - 40) / 3; height: 104; x: (3 - one.stars) * (width + 20)
        Stars { count: one.stars; size: 44; x: 24; anchors.verticalCenter: parent.verticalCenter }
        Label { id: rate; size: 42; font.weight: Font.Black; anchors { right: parent.right; rightMargin: 26; verticalCenter: parent.verticalCenter } }
    }
    _gachaRarityProbabilityCellPrefab: Component {
        GachaRarityProbability {
            width: rows.width
            _rarities: [first, second, third]
            Rarity { id: first; stars: 1 }
            Rarity { id: second; stars: 2 }
            Rarity { id: third; stars: 3 }
        }
    }
    _staffProbabilityCellPrefab: Component {
        GachaProbabilityCell {
            width: rows.width
            _face: face
            _rarity: rarity
            _jobType: jobType
            _staffName: staffName
            _jobName: jobName
            _probability: probability
            _pickUp: pickUp
            _base: base
            Rectangle { id: base; anchors.fill: parent; radius: 22; color: Theme.sand; opacity: .55 }
            Picture { id: face; size: 84; x: 16; y: 2 }
            Label { id: staffName; size: 34; x: 120; width: 330; height: parent.height }
            UIRarity { id: rarity; size: 40; x: 460; anchors.verticalCenter: parent.verticalCenter }
            Picture { id: jobType; size: 50; x: 630; anchors.verticalCenter: parent.verticalCenter }
            Label { id: jobName; size: Theme.small; color: Theme.inkSoft; x: 692; height: parent.height }
            Tag { id: pickUp; text: Game.text("ui_gacha_pickup"); kind: "danger"; size: Theme.tiny; anchors { right: parent.right; rightMargin: 190; verticalCenter: parent.verticalCenter } }
            Label { id: probability; size: 38; font.weight: Font.Black; height: parent.height; anchors { right: parent.right; rightMargin: 26 } }
        }
    }

    Panel {
        id: panel
        width: 1400; height: 880; anchors { centerIn: parent; verticalCenterOffset: 44 }
        Item {
            id: probabilityContainer
            anchors.fill: parent
            ScrollerCellContainer {
                id: scroller
                anchors.fill: parent
                _scroller: rows
                _cellPrefab: heading
                Scroller { id: rows; anchors { fill: parent; rightMargin: 34 } }
                ScrollMark { list: rows; height: rows.height; anchors.right: parent.right }
            }
        }
        Item {
            id: legalContainer
            anchors.fill: parent
            UIButtonGroup {
                id: legalTabGroup
                width: parent.width; height: 76
                component Law: Chip { on: !interactable }
                Row {
                    spacing: 16
                    Law { objectName: "Shikin"; text: Game.text("ui_gacha_law_payment") }
                    Law { objectName: "Tokutei"; text: Game.text("ui_gacha_law_trade") }
                }
            }
            Plate { look: "well"; anchors { fill: parent; topMargin: 100 } PageText { id: webView; anchors { fill: parent; margins: 30 } } }
        }
    }
    UIButtonGroup {
        id: tabGroup
        width: 600; height: 92
        anchors { left: panel.left; leftMargin: 60; bottom: panel.top; bottomMargin: -12 }
        Row {
            UITab { objectName: "Probability"; text: Game.text("ui_gacha_rate"); width: 300 }
            UITab { objectName: "Legal"; text: Game.text("ui_gacha_law"); width: 300 }
        }
    }
    CloseButton { id: close; of: panel }
}
