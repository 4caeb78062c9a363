import QtQuick
import Tarvik as C
import "../../ui/widgets"
import "widgets"

// "We're open!" The one whose voice is heard jumps up beside the sign.
DoorSign {
    id: root
    before: C.Game.text("ui_sign_back_soon")
    after: C.Game.text("ui_sign_open")
    line: C.Game.text("ui_sales_opening")
    _staff: staff
    _guests: []
    StaffStandingImage { id: staff; size: 820; x: root.width / 2 - 900; y: root.height - 750 + 900 * root.up }
}
