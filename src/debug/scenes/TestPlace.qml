import QtQuick
import Tarvik
import "../../ui/widgets"

TestStaffSlot {
    width: 200; height: 220
    _staffCell: cell
    _close: remove
    TestStaff { id: cell }
    CloseButton { id: remove; width: 60; height: 60 }
}
