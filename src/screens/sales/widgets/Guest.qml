import QtQuick
import Tarvik as C
import "../../../ui"
import "../../../ui/widgets"

C.NaviCustomer {
    id: root
    property Item above                            // above all figures
    _sdCharacter: figure
    _emote: emote
    _dish: dish
    Image { source: Theme.skin("ground"); width: 150; height: 40; x: -75; y: -22 }
    C.SdCharacter { id: figure; size: 1.3; Image { id: dish; width: 66; height: 66; sourceSize: Qt.size(66, 66); x: -33; y: -112 } }
    Item {
        id: emote                                  // stands where the guest stands
        property string name                       // "smiling-face-with-hearts", "hourglass-not-done", "anger-symbol"
        parent: root.above
        Plate {
            look: "bubble"; x: 38; y: -262; width: 84; height: 80
            scale: emote.visible ? 1 : .3
            Behavior on scale { NumberAnimation { duration: Theme.spring; easing { type: Easing.OutBack; overshoot: 2 } } }
            Picture { name: emote.name; size: 58; anchors.centerIn: parent }
        }
    }
}
