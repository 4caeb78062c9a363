import QtQuick

// How somebody of the staff is: red is worn out, as they say themselves.
UIProgressBar { thresholds: [0, .2, .5]; tints: ["red", "amber", "green"] }
