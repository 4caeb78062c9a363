pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"
import "widgets"

// The bookcase. Large books for the main story; everyone has a book; recipes, first days and events stand by themselves.
C.StoryMenuView {
    id: root
    readonly property var covers: ["off", "blue", "gold", "green", "pink", "red", "violet"] // by country
    property bool locked: false                    // chapters follow that wait for the last one here
    anchors.fill: parent
    _buttonGroup: tabs
    _backButton: back
    _characterObject: everyone
    _recipeObject: recipes
    _characterTabs: countries
    _recipeTabs: categories
    _mainChapterBadge: mainBadge
    _characterBadge: characterBadge
    _scrollersCanvasGroup: bookcase
    _eventEmpty: eventEmpty
    _mainChapterScroller: chapterList
    _characterScroller: characterList
    _recipeScroller: recipeList
    _tutorialScroller: firstDays
    _eventScroller: eventList
    component OnShelf: Appear { anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 36 } }
    component Rows: Scroller { anchors.fill: parent }
    component Idle: Item {                         // where a board is still empty
        property alias who: sleeper.who
        property alias size: sleeper.size
        width: parent.width
        Person { id: sleeper; size: 290; x: parent.width * .63; anchors { bottom: parent.bottom; bottomMargin: 22 } }
        Picture { name: "open-book"; size: sleeper.size * .45; x: sleeper.x + sleeper.size * .9; anchors { bottom: parent.bottom; bottomMargin: 18 } }
    }
    Image { anchors.fill: parent; source: Theme.background("pantry"); fillMode: Image.PreserveAspectCrop }
    UIBack { id: back; x: 36; y: 28; title: C.Game.text("ui_stories") }
    C.UIButtonGroup {
        id: tabs
        x: 90; width: tabRow.width; height: tabRow.height; anchors { bottom: bookcase.top; bottomMargin: -8 }
        Row {
            id: tabRow
            spacing: 8
            UITab { objectName: "Main"; width: 270; icon: "open-book"; text: C.Game.text("ui_story_menu_main"); Badge { id: mainBadge; count: -1; anchors { right: parent.right; top: parent.top; margins: -6 } } }
            UITab { objectName: "Character"; width: 250; icon: "smiling-face-with-hearts"; text: C.Game.text("ui_story_menu_character"); Badge { id: characterBadge; count: -1; anchors { right: parent.right; top: parent.top; margins: -6 } } }
            UITab { objectName: "Recipe"; width: 240; icon: "cooking"; text: C.Game.text("ui_story_menu_recipe") }
            UITab { objectName: "Tutorial"; width: 300; icon: "house-with-garden"; text: C.Game.text("ui_story_menu_tutorial") }
            UITab { objectName: "Event"; width: 240; icon: "circus-tent"; text: C.Game.text("ui_story_menu_event") }
        }
    }
    Bookcase {
        id: bookcase
        anchors { fill: parent; leftMargin: 36; rightMargin: 36; topMargin: 240; bottomMargin: 36 }
        list: [null, chapters, characterRows, recipeRows, firstRows, eventRows][root.tab]
        row: [0, 760, 330, 330, 760, 384][root.tab]
        above: root.tab === 2 || root.tab === 3 ? 104 : 0
        C.ScrollerCellContainer {
            id: chapterList
            anchors { fill: parent; leftMargin: 50; rightMargin: 30 }
            _scroller: chapters
            _cellSize: 560
            _cellPrefab: Component {
                C.StoryMenuMainChapterCell {
                    id: chapter
                    property int chapter: 1
                    height: chapterList.height
                    _touchArea: book
                    _thumbnail: thumbnail
                    _number: number
                    _title: title
                    _badge: badge
                    Pressable {
                        id: book
                        width: 560; height: 640; y: 76
                        BookCover { look: ["red", "blue", "gold", "green", "violet", "pink"][(chapter.chapter + 5) % 6] }
                        OutlineText { id: number; size: 50; family: Theme.title; weight: Font.Normal; edge: Theme.edge.wood; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: 12 } y: 30 }
                        Rectangle { x: 54; y: 108; width: parent.width - 92; height: 312; radius: 22; color: Theme.paper; Image { id: thumbnail; width: parent.width - 14; height: parent.height - 14; sourceSize: Qt.size(900, 600); fillMode: Image.PreserveAspectCrop; anchors.centerIn: parent } }
                        OutlineText { id: title; size: 60; fit: true; width: Math.min(implicitWidth, parent.width - 90); edge: Theme.edge.wood; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: 12 } y: 468 }
                        Badge { id: badge; count: -1; scale: 1.3; anchors { right: parent.right; top: parent.top; margins: -6 } }
                    }
                }
            }
            Rows { id: chapters; horizontal: true; spacing: 56 }
            Item {                                 // behind the last chapter
                x: chapters.contentWidth + 40 - chapters.view.contentX; width: 480; height: 720; visible: x < parent.width
                Person { id: writer; who: "kurumi"; size: 430; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: 30; bottom: parent.bottom; bottomMargin: -12 } }
                Says { text: C.Game.text(root.locked ? "ui_story_menu_later" : "ui_story_menu_next"); width: 420; tail: .3; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: 40; bottom: writer.top; bottomMargin: -36 } }
            }
        }
        Item {
            id: everyone
            anchors.fill: parent
            C.UIButtonGroup {
                id: countries
                x: 40; y: 18; width: 1400; height: 76
                Row {
                    spacing: 14
                    Choice { objectName: "All"; text: C.Game.text("ui_all") }
                    Choice { objectName: "Country1"; icon: "sprite/country01Icon"; text: interactable ? "" : C.Game.text("ui_season1") }
                    Choice { objectName: "Country2"; icon: "sprite/country02Icon"; text: interactable ? "" : C.Game.text("ui_season2") }
                    Choice { objectName: "Country3"; icon: "sprite/country03Icon"; text: interactable ? "" : C.Game.text("ui_season3") }
                    Choice { objectName: "Country4"; icon: "sprite/country04Icon"; text: interactable ? "" : C.Game.text("ui_season4") }
                    Choice { objectName: "Country5"; icon: "sprite/country05Icon"; text: interactable ? "" : C.Game.text("ui_season5") }
                    Choice { objectName: "Country6"; icon: "sprite/country06Icon"; text: interactable ? "" : C.Game.text("ui_season6") }
                }
            }
            C.ScrollerGridCellContainer {
                id: characterList
                anchors { fill: parent; leftMargin: 30; rightMargin: 30; topMargin: 104 }
                _scroller: characterRows
                _gridCount: 6
                _gridCellSize: Qt.size(width / 6, 330)
                _cellPrefab: Component {
                    C.StoryMenuCharacterCell {
                        id: character
                        property int country: 1
                        _touchArea: person
                        _countryBase: countryBase
                        _staffImage: face
                        _staffName: person.caption
                        _badge: news
                        OnShelf {
                            width: 262; height: 274
                            StoryBook {
                                id: person
                                look: root.covers[character.country]; width: 262; height: 274; part: .7; letters: 32
                                Image { id: countryBase; anchors.fill: parent; sourceSize: Qt.size(300, 300); fillMode: Image.PreserveAspectCrop }
                                Item { anchors.fill: parent; clip: true; Image { id: face; width: parent.height * 1.04; height: width; sourceSize: Qt.size(width, height); anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -height * .04 } } }
                            }
                            Badge { id: news; count: -1; anchors { right: parent.right; top: parent.top; margins: -10 } }
                        }
                    }
                }
                Rows { id: characterRows }
            }
        }
        Item {
            id: recipes
            anchors.fill: parent
            C.UIButtonGroup {
                id: categories
                x: 40; y: 18; width: 1400; height: 76
                Row {
                    spacing: 14
                    Choice { objectName: "All"; text: C.Game.text("ui_all") }
                    Choice { objectName: "Japanese"; text: C.Game.text("ui_japanese") }
                    Choice { objectName: "Oriental"; text: C.Game.text("ui_oriental") }
                    Choice { objectName: "Western"; text: C.Game.text("ui_western") }
                }
            }
            Idle { who: "goma"; height: 434 + 330; visible: recipeRows.contentHeight < 331 }
            C.ScrollerGridCellContainer {
                id: recipeList
                anchors { fill: parent; leftMargin: 30; rightMargin: 30; topMargin: 104 }
                _scroller: recipeRows
                _gridCount: 5
                _gridCellSize: Qt.size(width / 5, 330)
                _cellPrefab: Component {
                    C.StoryMenuRecipeCell {
                        _button: dish
                        _base: dish.scene
                        _title: dish.caption
                        _newMark: dish.newMark
                        _locked: dish.lock
                        _food: food
                        OnShelf { width: 318; height: 274; StoryBook { id: dish; look: "gold"; width: 318; height: 274; part: .52; letters: 28; Image { id: food; width: 132; height: 132; sourceSize: Qt.size(264, 264); fillMode: Image.PreserveAspectFit; anchors.centerIn: parent } } }
                    }
                }
                Rows { id: recipeRows }
            }
        }
        Idle { who: "chai"; visible: root.tab === 4 && firstRows.contentHeight < 761; height: 760; size: 420 }
        C.ScrollerGridCellContainer {
            id: firstDays
            anchors { fill: parent; leftMargin: 30; rightMargin: 30 }
            _scroller: firstRows
            _gridCount: 3
            _gridCellSize: Qt.size(500, 760)
            _cellPrefab: Component { StoryMenuScenarioCell { book { width: 430; height: 560; letters: 46; part: .62 } } }
            Rows { id: firstRows }
        }
        Idle { who: "rusk"; visible: root.tab === 5 && !eventEmpty.visible && eventRows.contentHeight < 385; height: 768 }
        C.ScrollerGridCellContainer {
            id: eventList
            anchors { fill: parent; leftMargin: 30; rightMargin: 30 }
            _scroller: eventRows
            _gridCount: 2
            _gridCellSize: Qt.size(width / 2, 384)
            _cellPrefab: Component {
                C.StoryMenuEventCell {
                    _touchArea: event
                    _image: image
                    _title: eventTitle
                    Pressable {
                        id: event
                        width: 820; height: 280; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 36 }
                        Skin { name: "card" }
                        Image { id: image; width: parent.width - 24; height: parent.height - 24; anchors.centerIn: parent; sourceSize: Qt.size(1600, 520); fillMode: Image.PreserveAspectCrop }
                        OutlineText { id: eventTitle; size: 58; fit: true; width: Math.min(implicitWidth, 350); family: Theme.title; weight: Font.Normal; edge: Theme.edge.wood; x: 46; anchors.verticalCenter: parent.verticalCenter }
                    }
                }
            }
            Rows { id: eventRows }
            Item {
                id: eventEmpty
                anchors.fill: parent
                Person { id: waiting; who: "rusk"; size: 290; x: 560; y: 384 - 38 - size }
                Says { text: C.Game.text("ui_story_menu_event_empty"); width: 560; tail: .12; x: 760; y: 110 - height / 2 }
            }
        }
    }
    Person { who: "yuzu"; size: 200; anchors { right: bookcase.right; rightMargin: 110; bottom: bookcase.top; bottomMargin: -22 } } // cats find the best place
}
