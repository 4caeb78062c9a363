import "../widgets"

// The purse over a full screen, where the home has its own.
CurrencyHeader { anchors { right: parent.right; rightMargin: 36 } y: 38 }
