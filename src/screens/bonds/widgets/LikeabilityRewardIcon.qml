import QtQuick
import Tarvik as C
import "../../../ui/widgets"

// What a bond level brings: a thing with its count, or a picture that stands for more health, a line or a story.
C.LikeabilityRewardIcon {
    id: root
    width: 108; height: width
    _rewardIcon: rewardIcon
    _rewardNoCountIcon: rewardNoCountIcon
    UIItemIcon { id: rewardIcon; anchors.fill: parent }
    UIItemIcon { id: rewardNoCountIcon; anchors.fill: parent }
}
