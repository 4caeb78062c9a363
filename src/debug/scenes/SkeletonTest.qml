import QtQuick
import Tarvik
import "../../ui"

SkeletonTestView { anchors.fill: parent; Rectangle { anchors.fill: parent; color: Theme.sand } }
