import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// One chapter lies open; its parts, the newest first. Bookmarks lead to the other chapters.
C.StoryMenuMainEpisodeView {
    id: root
    anchors.fill: parent
    _tabScroller: tabList
    _episodeScroller: episodeList
    _backButton: back
    _background: background
    _staffStandingImage: staff
    C.UIBlocker { anchors.fill: parent }
    Image { anchors.fill: parent; source: Theme.background("pantry"); fillMode: Image.PreserveAspectCrop }
    Image { id: background; anchors.fill: parent; fillMode: Image.PreserveAspectCrop }
    StaffStandingImage { id: staff; size: 1130; anchors { horizontalCenter: parent.left; horizontalCenterOffset: Math.max(400, (parent.width - 1130) / 2); bottom: parent.bottom; bottomMargin: -150 } }
    UIBack { id: back; x: 36; y: 28; title: C.Game.text("ui_story_menu_main") }
    C.ScrollerCellContainer {
        id: tabList
        height: 124; anchors { left: page.left; leftMargin: 40; right: page.right; rightMargin: 40; bottom: page.top; bottomMargin: -8 }
        _scroller: tabs
        _cellSize: 400
        _cellPrefab: Component {
            C.StoryMenuMainEpisodeTabCell {
                height: 124
                _button: tab
                _number: number
                _title: title
                C.UIButton {
                    id: tab
                    anchors.fill: parent
                    BorderImage { source: Theme.skin(tab.interactable ? "tab_off" : "tab_on"); anchors { fill: parent; margins: -24; topMargin: tab.interactable ? -12 : -24 } border { left: 62; right: 62; top: 62; bottom: 26 } }
                    Label { id: number; size: Theme.small; color: tab.interactable ? "#fff3dc" : Theme.inkBad; anchors.horizontalCenter: parent.horizontalCenter; y: tab.interactable ? 22 : 16 }
                    OutlineText { id: title; size: 38; fit: true; width: Math.min(implicitWidth, 350); color: tab.interactable ? "white" : Theme.ink; thick: tab.interactable ? 3 : 0; edge: Theme.edge.wood; anchors.horizontalCenter: parent.horizontalCenter; y: tab.interactable ? 56 : 54 }
                }
            }
        }
        Scroller { id: tabs; anchors.fill: parent; horizontal: true; spacing: 8 }
    }
    Plate {
        id: page
        width: 1090; anchors { right: parent.right; rightMargin: 40; top: parent.top; topMargin: 190 }
        height: Math.min(parent.height - 230, episodes.contentHeight + 96)
        C.ScrollerCellContainer {
            id: episodeList
            anchors { fill: parent; margins: 30; leftMargin: 55; rightMargin: 40 }
            _scroller: episodes
            _cellSize: 148
            _cellPrefab: Component {
                C.StoryMenuMainEpisodeCell {
                    _touchArea: episode
                    _number: part
                    _title: name
                    _newMark: newMark
                    Pressable {
                        id: episode
                        width: 980; height: 148
                        Skin { name: newMark.visible ? "card_on" : "card" }
                        Item { width: 92; height: 92; x: 26; anchors.verticalCenter: parent.verticalCenter; Skin { name: newMark.visible ? "round_main" : "round_wood" } Picture { name: newMark.visible ? "mark-play" : "open-book"; size: 60; anchors { centerIn: parent; verticalCenterOffset: -4 } } }
                        Label { id: part; size: Theme.small; color: Theme.inkSoft; x: 146; y: 22 }
                        Label { id: name; size: 46; fit: true; width: parent.width - 340; height: 64; x: 146; y: 60 }
                        Tag { id: newMark; text: C.Game.text("ui_new"); kind: "danger"; size: 32; anchors { right: parent.right; rightMargin: 34; verticalCenter: parent.verticalCenter } }
                    }
                }
            }
            Scroller { id: episodes; anchors.fill: parent; spacing: 26; padding: 14 }
        }
    }
}
