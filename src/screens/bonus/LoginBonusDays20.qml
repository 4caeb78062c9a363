pragma ComponentBehavior: Bound
import QtQuick

// Eleven to twenty days; the last one is twice as wide.
LoginBonus {
    id: root
    columns: 7; rows: 3; edge: "info"; board: Qt.rect(124, 236, 1446, 768); ribbon: Qt.point(846, 154)
    _cells: [d1, d2, d3, d4, d5, d6, d7, d8, d9, d10, d11, d12, d13, d14, d15, d16, d17, d18, d19, d20]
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
    Day { id: d11; place: 10 }
    Day { id: d12; place: 11 }
    Day { id: d13; place: 12 }
    Day { id: d14; place: 13 }
    Day { id: d15; place: 14 }
    Day { id: d16; place: 15 }
    Day { id: d17; place: 16 }
    Day { id: d18; place: 17 }
    Day { id: d19; place: 18 }
    Day { id: d20; place: 19; columns: 2 }
}
