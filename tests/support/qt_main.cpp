/*
 * Runs the tests under a QGuiApplication; the platform is chosen before that object exists,
 * because Qt reads QT_QPA_PLATFORM while constructing it.
 */
#include "app/command.h"
#include <QGuiApplication>
#include <QQuickWindow>
#include <gtest/gtest.h>

int main(int argc, char** argv) {
    testing::InitGoogleTest(&argc, argv);
    if (!qEnvironmentVariableIsSet("QT_QPA_PLATFORM")) qputenv("QT_QPA_PLATFORM", "offscreen");
    prepareQt();
    QGuiApplication app(argc, argv);
    if (app.platformName() == "offscreen") QQuickWindow::setGraphicsApi(QSGRendererInterface::Software);
    return RUN_ALL_TESTS();
}
