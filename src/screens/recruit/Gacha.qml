pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"
import "widgets"

// The draw screen: who might come, on the ground of the event; the events left, the draws below.
GachaView {
    id: root
    anchors.fill: parent
    _uiBack: uiBack
    _gachaContainer: gachaContainer
    _infoButton: infoButton
    _pickupInfoButton: pickupInfoButton
    _normalContainer: normalContainer
    _paidContainer: paidContainer
    _pickUpCreative: pickUpCreative
    _pickUpCharacter: pickUpCharacter
    _normalSingleDraw: normalSingleDraw
    _normalConsecutiveDraw: normalConsecutiveDraw
    _paidSingleDraw: paidSingleDraw
    _paidConsecutiveDraw: paidConsecutiveDraw
    _noBonusBase: noBonusBase
    _bonusBase: bonusBase
    _pearlButton: pearlButton
    _pearlCount: pearlButton
    _backGroundImage: backGroundImage
    _scroller: scroller
    property string host: "00101"                  // waits for those who come
    _gachaAnimationPrefab: Component { GachaAnimation { host: root.host } }
    _gachaAnimationParent: gachaAnimationParent

    Image { source: Theme.background("interior_evening"); anchors.fill: parent; fillMode: Image.PreserveAspectCrop }
    Image { id: backGroundImage; anchors.fill: parent; fillMode: Image.PreserveAspectCrop }
    component Ground: Rectangle {                  // soft ground for the buttons
        id: ground
        property color tint: Theme.night
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
        height: 380
        gradient: Gradient { GradientStop { position: 0; color: "transparent" } GradientStop { position: 1; color: Qt.alpha(ground.tint, .74) } }
    }
    Ground { id: noBonusBase }
    Ground { id: bonusBase; tint: Theme.edge.main }
    Item {
        id: gachaContainer
        anchors { fill: parent; leftMargin: 600 }
        readonly property real middle: (width - 560) / 2 + 10
        Image { source: Theme.skin("rays"); width: 1300; height: 1300; x: parent.middle - 630; y: -180; opacity: .5 }
        Image { id: pickUpCreative; width: 1092; height: 840; sourceSize: Qt.size(1300, 1000); x: (parent.width - width) / 2; y: 84 }
        GachaPickUpCharacter {
            id: pickUpCharacter
            anchors.fill: parent
            _standing: standing
            _skillName: skillName
            _skillDescription: skillDescription
            _gachaNamePlate: gachaNamePlate
            StaffStandingImage { id: standing; size: 1000; x: gachaContainer.middle - width / 2; y: 96 }
            Column {
                spacing: 20
                anchors { right: parent.right; rightMargin: Theme.edgeGap; top: parent.top; topMargin: 180 }
                GachaNamePlate { id: gachaNamePlate }
                Plate {
                    width: 560; height: 190
                    Label { id: skillName; size: 36; font.weight: Font.Black; x: 28; y: 20 }
                    Label { id: skillDescription; size: Theme.small; color: Theme.inkSoft; wrapMode: Text.Wrap; verticalAlignment: Text.AlignTop; x: 28; y: 78; width: 504; height: 100 }
                }
                PushButton { id: pickupInfoButton; kind: "plain"; compact: true; icon: "open-book"; text: Game.text("ui_profile"); anchors.right: parent.right; height: 88 }
            }
        }
        Row {
            id: gachaButtons
            readonly property bool centered: normalSingleDraw.centered || normalConsecutiveDraw.centered
            spacing: 36
            x: centered ? (parent.width - width) / 2 : parent.width - width - Theme.edgeGap - 10
            anchors { bottom: parent.bottom; bottomMargin: 44 }
            RoundIcon { id: infoButton; icon: "mark-help"; kind: "info"; text: Game.text("ui_gacha_rate"); anchors.verticalCenter: parent.verticalCenter }
            Row {
                id: normalContainer
                spacing: 36
                GachaDrawButton { id: normalSingleDraw; text: Game.text("ui_gacha_once"); kind: "good" }
                GachaDrawButton { id: normalConsecutiveDraw; ten: true; text: Game.text("ui_gacha_ten") }
            }
            Row {
                id: paidContainer
                spacing: 36
                GachaDrawButton { id: paidSingleDraw; paid: true; text: Game.text("ui_gacha_once"); kind: "good" }
                GachaDrawButton { id: paidConsecutiveDraw; paid: true; ten: true; text: Game.text("ui_gacha_ten") }
            }
        }
    }
    ScrollerCellContainer {
        id: scroller
        x: Theme.edgeGap - 16; width: 560; anchors { top: parent.top; topMargin: 152; bottom: parent.bottom }
        _scroller: events
        _cellSize: 160
        _cellPrefab: Component { GachaBanner {} }
        Scroller { id: events; anchors.fill: parent; spacing: 30; padding: 20; view { leftMargin: 16; contentX: -16 } } // room for their frame
    }
    UIBack { id: uiBack; x: 36; y: 28; title: Game.text("ui_recruit") }
    Purse { id: pearlButton; icon: "pearl"; more: true; anchors { right: parent.right; top: parent.top; margins: 36; topMargin: 38 } }
    Item { id: gachaAnimationParent; anchors.fill: parent }
}
