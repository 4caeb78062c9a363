import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

Item {
    anchors.fill: parent
    UIBack { x: 36; y: 28; title: Game.text("ui_staff") }
    Row {
        x: 36; y: 170; spacing: 28
        StaffCard { who: "mocha"; name: Game.text("widgets_mocha"); level: 24; rarity: 4; health: .9; healthText: "90/100"; skill: Game.text("ui_skill")
            abilities: [{ icon: "rice-cake", value: 82, raised: true }, { icon: "shortcake", value: 64 }, { icon: "hot-beverage", value: 31 }] }
        StaffCard {}
        StaffCard { price: "12,000" }
    }
    Grid {
        x: 1390; y: 170; columns: 2; spacing: 22
        StaffCell { face: "mocha"; name: Game.text("widgets_mocha"); level: 24; rarity: 4; health: .9 }
        StaffCell { face: "yuzu"; name: Game.text("widgets_yuzu"); job: "seller"; level: 8; health: .25; chosen: true }
        StaffCell { face: "anzu"; name: Game.text("widgets_anzu"); job: "explorer"; level: 3; rarity: 7; health: .5 }
        StaffCell { face: "chai"; name: Game.text("widgets_chai"); job: "seller"; rarity: 1; health: 0 }
    }
    Row { x: 60; y: 884; spacing: 30; Face { who: "mocha"; rarity: 3; health: .8 } Face { who: "chai"; rarity: 5; health: .2 } Face { rarity: 1 } UIFaceIcon {} UIFaceIcon { objectName: "empty" } }
}
