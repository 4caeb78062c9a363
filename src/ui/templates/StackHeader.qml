import "../widgets"

// The purse over a full screen, where the home has its own.
CurrencyHeader { anchors { right: parent ? parent.right : undefined; rightMargin: 36 } y: 38 }
