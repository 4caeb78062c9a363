import QtQuick
import Tarvik
import "../../ui/widgets"

// The table between two places: cloth and flowers, or the plan in chalk.
RoadmapPath {
    id: path
    property bool laid: reached
    height: 300
    Image { source: Game.picture(path.reached ? "goals/table_done" : "goals/table_plan"); fillMode: Image.TileHorizontally; anchors.fill: parent; horizontalAlignment: Image.AlignLeft }
    Picture { name: "bouquet"; size: 96; visible: path.laid; x: path.width < 200 ? 22 : path.width - 118; y: -44 }
}
