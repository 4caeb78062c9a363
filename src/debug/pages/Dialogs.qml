import QtQuick
import Tarvik
import "../../ui/widgets"

// Each button shows what it is called after.
Item {
    anchors.fill: parent
    UIBack { x: 36; y: 28; title: Game.text("widgets_dialogs") }
    Grid {
        x: 36; y: 170; columns: 4; columnSpacing: 24; rowSpacing: 14
        Repeater {
            model: ["MessageDialog", "MessageWithTitleDialog", "MessageWithTitleDialogNoButton", "ConfirmDialog", "ConfirmDialogLarge",
                    "ConfirmWithTitleDialog", "ConfirmWithTitleDialogLarge", "ConfirmDialogWithItem", "AsyncMessageDialog", "AsyncConfirmDialog",
                    "UIWebView", "NewsPopup", "CurrencyShortage"]
            PushButton { required property string modelData; objectName: modelData; text: modelData.replace("Dialog", ""); width: 444; size: 32; kind: "plain" }
        }
        Repeater {
            model: ["Loading", "LoadingBlackout", "LoadingWhiteout", "TransitionCircle", "TransitionCurtain", "LoadingChangeDay",
                    "Connecting", "AppNotification", "Tips"]
            PushButton { required property string modelData; objectName: modelData; text: modelData; width: 444; size: 32; kind: "info" }
        }
    }
    TipsLayer {}
}
