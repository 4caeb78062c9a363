#include "ui/controllers.h"

PREFAB_ITEM(WidgetPage, "debug/WidgetPage.qml")
