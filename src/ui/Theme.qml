pragma Singleton
import QtQuick
import Tarvik

// The one place for looks. Lengths are pixels of a 1920 x 1080 screen.
QtObject {
    // Ink and paper
    readonly property color ink: "#4e2a17"         // text on paper, 12 : 1
    readonly property color inkSoft: "#74472c"     // second rank text, 7 : 1; in hollows 5 : 1
    readonly property color inkGood: "#1f6a2c"     // coloured words and numbers, all above 5 : 1 on paper
    readonly property color inkBad: "#b5263f"
    readonly property color inkInfo: "#1f679f"
    readonly property color inkLove: "#ad2f6a"
    readonly property color inkOff: "#a08a74"      // what cannot be used
    readonly property color paper: "#fff8ea"
    readonly property color sand: "#f3dfbf"
    readonly property color wood: "#b5703f"
    readonly property color night: "#3a1a0c"       // veils behind dialogs, dark bars
    // Meaning
    readonly property color main: "#ffb638"        // the next step
    readonly property color good: "#5fb14e"        // gain, full, ready
    readonly property color danger: "#dc4a5c"      // loss, cannot be undone
    readonly property color info: "#3f92cf"        // help, cold facts
    readonly property color love: "#e3639a"        // likes, events
    readonly property color gold: "#ffc933"
    // Dark edges for white text, by kind of plate
    readonly property var edge: ({ main: "#a34a0c", good: "#2f6e34", danger: "#8f2338", info: "#235a8f",
                                   love: "#98305f", wood: "#5d3218", plain: "#ffffff", off: "#8d7860" })
    readonly property var fill: ({ green: ["#b9e377", "#5fb955"], amber: ["#ffd768", "#f9942b"], red: ["#ff9f88", "#dc4a5c"],
                                   blue: ["#9be0f5", "#4696d8"], pink: ["#ffc0d3", "#e3639a"] })
    readonly property var job: ({ cook: "#f0705c", seller: "#4fa9dc", explorer: "#63b457" })

    readonly property var jobPaper: ({ cook: ["#ffe9da", "#ffbfa6"], seller: ["#e2f5fc", "#a6d9f2"], explorer: ["#e9f7d9", "#b4df9c"] })
    readonly property var jobTitle: ({ All: "ui_all_staff", Cook: "filter_title_201", Seller: "filter_title_202", Explorer: "filter_title_203" }) // of lists: keys of texts

    // Type
    readonly property string text: "M PLUS 1"      // fonts-mplus
    readonly property string title: "RocknRoll One"// fonts-rocknroll
    readonly property int tiny: 24                 // only for marks on pictures
    readonly property int small: 28
    readonly property int body: 32
    readonly property int label: 38
    readonly property int head: 48
    readonly property int large: 64
    readonly property int huge: 104

    // Space, corners
    readonly property int s3: 24
    readonly property int s4: 40
    readonly property int edgeGap: 36              // screen edge to first widget
    readonly property int touch: 88                // least touch area
    readonly property int shadePad: 24             // clear pixels round every skin
    readonly property var radius: ({ btn: 40, small: 30, round: 52, plate: 28, card: 26, pill: 32, bubble: 44, well: 26,
                                     slot: 24, night: 30, rarity: 28, window: 48, tab: 36, badge: 23, tile: 34 })

    // Time, in milliseconds
    readonly property int press: 70
    readonly property int spring: 300
    readonly property int appear: 340
    readonly property int stagger: 45
    readonly property int fade: 200

    // Pictures
    function icon(name) { return name[0] === "@" ? cast(name.slice(1)) : Game.picture(name.includes("/") ? name : "icon/" + name) } // "@": one of the cast
    function cast(name) { return Game.picture("cast/" + name) }
    function skin(name) { return Game.picture("skin/" + name + (Game.scale > 1 ? "@2x" : "")) } // twice the dots for large windows
    function background(name) { return Game.picture("bg/" + name) }
    function corner(name) { return radius[name.split("_")[0]] || 30 }
}
