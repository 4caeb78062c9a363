import QtQuick
import Tarvik
import "../ui"

// A cook or waiter of the running day, in numbers.
DebugStaffCell {
    id: root
    component Words: Text { color: "white"; font { family: Theme.text; weight: Font.Medium; pixelSize: Theme.tiny } textFormat: Text.StyledText; wrapMode: Text.Wrap; lineHeight: .9 }
    width: 284; height: 412
    staffIcon: icon
    staffNameText: name
    statusText: status
    skillText: skill
    equipmentSkillText: gear
    Image { id: icon; width: 76; height: 76; fillMode: Image.PreserveAspectFit }
    Words { id: name; x: 84; width: 196; height: 76; verticalAlignment: Text.AlignVCenter }
    Column {
        y: 84; width: 280; spacing: 6
        Words { id: status; width: 280 }
        Words { id: skill; width: 280 }
        Words { id: gear; width: 280 }
    }
}
