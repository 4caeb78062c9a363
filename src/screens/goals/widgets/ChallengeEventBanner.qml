pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

// The events of the day at home, under the banner of the draws.
C.ChallengeEventBanner {
    id: root
    width: 528; height: 165
    _scroller: ring
    _time: time
    _eventClosed: eventClosed
    BannerRing {
        id: ring
        anchors.fill: parent
        _bannerPrefab: Component {
            C.ChallengeEventBannerCell {
                width: ring.width; height: root.height
                _badge: badge
                _bannerImage: bannerImage
                _defaultText: defaultText
                SpringBody {
                    button: ring
                    Skin { name: "card" }
                    Image { id: bannerImage; anchors.fill: parent; sourceSize: Qt.size(960, 300) }
                    OutlineText { id: defaultText; size: 46; fit: true; width: Math.min(implicitWidth, 320); x: 26; y: 62 }
                    UIBadge { id: badge; anchors { right: parent.right; top: parent.top; margins: -12 } }
                }
            }
        }
    }
    Item {                                         // rests while the ring turns
        x: 14; y: -16; opacity: ring.moving && ring.count > 1 ? 0 : 1
        Behavior on opacity { NumberAnimation { duration: Theme.fade / 2 } }
        Tag { id: time; property string value; kind: "wood"; size: Theme.tiny; text: C.Game.text("ui_time_left", { time: value }) }
        Tag { id: eventClosed; kind: "danger"; size: Theme.tiny; text: C.Game.text("ui_challenge_event_closed") }
    }
}
