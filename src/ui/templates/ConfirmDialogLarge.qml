import QtQuick
import "../widgets"

ConfirmPanel { large: true }
