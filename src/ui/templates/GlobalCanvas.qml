import QtQuick
import Tarvik
import ".."
import "../widgets"

// From below: scene, screens, guides, stories and their dialogs, covers, messages of the system, banners.
GlobalCanvas {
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
    LoadedAhead {}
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
}
