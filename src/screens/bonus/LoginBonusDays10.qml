pragma ComponentBehavior: Bound
import QtQuick

// Up to ten days.
LoginBonus {
    id: root
    board: Qt.rect(186, 290, 1360, 616); ribbon: Qt.point(864, 202)
    _cells: [d1, d2, d3, d4, d5, d6, d7, d8, d9, d10]
    component Day: BonusDay { board: root }
    Day { id: d1; place: 0 }
    Day { id: d2; place: 1 }
    Day { id: d3; place: 2 }
    Day { id: d4; place: 3 }
    Day { id: d5; place: 4 }
    Day { id: d6; place: 5 }
    Day { id: d7; place: 6 }
    Day { id: d8; place: 7 }
    Day { id: d9; place: 8 }
    Day { id: d10; place: 9 }
}
