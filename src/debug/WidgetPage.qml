import QtQuick
import Tarvik
import "../ui"
import "../ui/widgets"
import "pages"

// Every widget and every dialog in its states, for `playtest`: open WidgetPage, tap _next.
WidgetPageView {
    id: root
    anchors.fill: parent
    _previous: previous
    _next: next
    _dots: dots
    _holder: holder
    _pages: [
        Component { Buttons {} }, Component { Values {} }, Component { Things {} }, Component { Food {} }, Component { People {} },
        Component { Places {} }, Component { Words {} }, Component { Lists {} }, Component { Motion {} }, Component { Dialogs {} }
    ]
    Image { anchors.fill: parent; source: Theme.background("pantry"); fillMode: Image.PreserveAspectCrop }
    Item { id: holder; width: 1920; height: 1080; anchors.centerIn: parent }
    Row {
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 16 }
        spacing: 24
        RoundIcon { id: previous; icon: "mark-left"; kind: "main"; width: 88; height: 88; sound: "page" }
        Dots { id: dots; anchors.verticalCenter: parent.verticalCenter }
        RoundIcon { id: next; icon: "mark-right"; kind: "main"; width: 88; height: 88; sound: "page" }
    }
}
