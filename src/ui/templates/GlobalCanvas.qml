import QtQuick
import Tarvik
import ".."
import "../widgets"

// From below: scene, screens, guides, stories and their dialogs, covers, messages of the system, banners.
GlobalCanvas {
    id: root
    anchors.fill: parent
    _sceneContainer: scene
    _uiStack: screens
    _guideContainer: guides
    _storyContainer: stories
    _storyUIStack: storyDialogs
    _overlayContainer: overlays
    _fadingLayer: fading
    _blocker: blocker
    _connecting: connecting
    _systemUIStack: system
    _bannerContainer: banners
    LoadedAhead { pictures: root.shared() }        // what most screens show
    Item { id: scene; anchors.fill: parent }
    ScreenStack { id: screens }
    Item { id: guides; anchors.fill: parent }
    Item { id: stories; anchors.fill: parent }
    ScreenStack { id: storyDialogs }
    Item { id: overlays; anchors.fill: parent }
    Rectangle { id: fading; anchors.fill: parent; color: "white" }
    UIBlocker { id: blocker; anchors.fill: parent }
    ConnectingView {
        id: connecting
        anchors.fill: parent
        _animationView: busy
        UIBlocker { anchors.fill: parent }
        Busy { id: busy; anchors { right: parent.right; bottom: parent.bottom; margins: Theme.edgeGap } }
    }
    ScreenStack { id: system }
    Item { id: banners; anchors.fill: parent }
    function shared() {
        const all = ["badge", "board", "bubble", "card", "card_off", "card_on", "glow", "night", "pill", "plate", "ribbon",
                     "ribbon_gold", "ribbon_good", "slot", "tab_off", "tab_on", "tile", "well", "window"]
        for (const shape of ["btn", "small", "round", "tile"])
            for (const kind of ["danger", "good", "info", "love", "main", "off"]) all.push(shape + "_" + kind)
        for (const shape of ["btn", "small", "round"]) all.push(shape + "_plain", shape + "_wood")
        for (let rarity = 1; rarity <= 6; rarity++) all.push("rarity_" + rarity)
        return all.map(name => Theme.skin(name)).concat(["pantry", "kitchen"].map(name => Theme.background(name)))
    }
}
