import QtQuick
import ".."

// Reads the pictures that most screens share, in the background, and keeps them: no template waits for its plates.
Item {
    visible: false
    function plates() {
        const all = ["badge", "board", "bubble", "card", "card_off", "card_on", "glow", "night", "pill", "plate", "ribbon",
                     "ribbon_gold", "ribbon_good", "slot", "tab_off", "tab_on", "tile", "well", "window"]
        for (const shape of ["btn", "small", "round", "tile"])
            for (const kind of ["danger", "good", "info", "love", "main", "off"]) all.push(shape + "_" + kind)
        for (const shape of ["btn", "small", "round"]) all.push(shape + "_plain", shape + "_wood")
        for (let rarity = 1; rarity <= 6; rarity++) all.push("rarity_" + rarity)
        return all
    }
    component Ahead: Image { asynchronous: true }
    Repeater { model: plates(); Ahead { source: Theme.skin(modelData) } }
    Repeater { model: ["pantry", "kitchen"]; Ahead { source: Theme.background(modelData) } }
}
