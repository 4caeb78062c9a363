import QtQuick
import Tarvik as C
import "../../ui/widgets"
import "widgets"

// Closing: lamp light, the last guests wave, the one whose voice is heard says good night.
DoorSign {
    id: root
    before: C.Game.text("ui_sign_open")
    after: C.Game.text("ui_sign_closed")
    line: C.Game.text("ui_sales_ending")
    tone: "#3a1746"; low: "#ffc9a0"; edge: "love"
    _staff: staff
    _guests: [g0, g1, g2, g3]
    StaffStandingImage { id: staff; size: 820; x: root.width / 2 - 900; y: root.height - 750 + 900 * root.up }
    C.SdCharacter { id: g0; size: 2; x: root.width / 2 + 320; y: root.height - 40 + 700 * root.up }
    C.SdCharacter { id: g1; size: 1.8; x: root.width / 2 + 500; y: root.height - 90 + 800 * root.up }
    C.SdCharacter { id: g2; size: 2; x: root.width / 2 + 680; y: root.height - 35 + 900 * root.up }
    C.SdCharacter { id: g3; size: 1.8; x: root.width / 2 + 840; y: root.height - 85 + 1000 * root.up }
}
