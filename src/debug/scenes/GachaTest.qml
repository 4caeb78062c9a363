import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"
import "../../screens/goals/widgets"
import "../../screens/recruit/widgets"

GachaTestView {
    component Go: PushButton { kind: "plain"; width: 420 }
    anchors.fill: parent
    _reveals: [one, two, three]
    _join: join
    _gachaTest: all
    _gachaViewTest1: screen
    _playSampleScenario: story
    _changeInteractable: change
    _effectButtons: [effect1, effect2]
    _buttonTests: [test1, test2]
    _challengeEventBanner: events
    _root: root
    _revealAnimation: Component { GachaAnimation {} }
    Rectangle { anchors.fill: parent; color: Theme.sand }
    Grid {
        x: 60; y: 60; columns: 4; spacing: 24
        Go { id: one; text: "Show 1" } Go { id: two; text: "Show 2" } Go { id: three; text: "Show 3" } Go { id: join; text: "Joining" }
        Go { id: all; text: "Show and joining" } Go { id: screen; text: "Draw screen" } Go { id: story; text: "Story" } Go { id: change; text: "On, off" }
        Go { id: effect1; text: "A" } Go { id: effect2; text: "B" } Go { id: test1; text: "Test 1" } Go { id: test2; text: "Test 2" }
    }
    ChallengeEventBanner { id: events; x: 60; y: 500 }
    Item { id: root; anchors.fill: parent }
}
