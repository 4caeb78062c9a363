import QtQuick
import "../widgets"

ConfirmPanel { titled: true; large: true }
