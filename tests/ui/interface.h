/*
 * Gives each test a game in a 1920 by 1080 window, with its data in a temporary folder, and a
 * finger to play it with. From SetUp on, Qt messages other than debug ones are gathered; TearDown
 * adds the template lines of the debug log and fails the test if anything has come together.
 */
#pragma once
#include "base/log.h"
#include "engine/templates.h"
#include "support/finger.h"
#include "support/temporary_folder.h"
#include <gtest/gtest.h>

// The interface without a server. Whatever a template has to complain about fails the test.
struct Ui : testing::Test {
    // Stands before the game, which is built from its path and so is also destroyed before it.
    TemporaryFolder folder;
    Game game{{.data = folder.path, .window = {1920, 1080}}};
    Finger finger{game};
    UIStack* stack = GlobalCanvas::MainStack();

    void SetUp() override {
        complaints.clear();
        before = qInstallMessageHandler(listen);
        game.frames.test(2);
    }
    void TearDown() override {
        qInstallMessageHandler(before);
        for (auto& line : DebugLog.Logs())
            if (line.starts_with("template: ")) complaints += line + "\n";
        EXPECT_EQ(complaints, "");
    }

    // A piece of a template, shown in the middle of the window.
    template <class T> T* make(const char* source) {
        QQmlComponent component(&Templates::engine());
        component.setData(QByteArray("import QtQuick\nimport Tarvik as C\nimport \"widgets\"\n") + source,
                          QUrl::fromLocalFile(Templates::root + "/ui/test.qml"));
        auto* item = Templates::make<T>(&component, game.window.contentItem());
        if (item) item->setPosition({800, 400});
        finger.step(0.1);
        return item;
    }

private:
    static void listen(QtMsgType type, const QMessageLogContext&, const QString& text) {
        if (type != QtDebugMsg) complaints += text.toStdString() + "\n";
    }
    // Static, because the handler that Qt takes is a plain function pointer with no object behind
    // it.
    static inline std::string complaints;
    QtMessageHandler before = nullptr;
};
