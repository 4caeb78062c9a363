import QtQuick
import "../widgets"

ConfirmPanel {}
