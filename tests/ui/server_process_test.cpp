/*
 * Kills a running server process and checks that another takes its place at the same address.
 */
#include "app/server_process.h"
#include "support/temporary_folder.h"
#include <QCoreApplication>
#include <QThread>
#include <csignal>
#include <gtest/gtest.h>

TEST(ServerProcess, IsStartedAgainWhereItWasWhenItDies) {
    TemporaryFolder folder;
    ServerProcess server;
    ASSERT_EQ(server.start({.data = folder.path}), "");
    const auto address = server.address();
    const auto first = server.id();
    QThread::msleep(3100); // one that dies at once would only do so again
    kill(pid_t(first), SIGKILL);
    QElapsedTimer waited;
    waited.start();
    // The id may be 0 between the two processes, so neither that nor the old one ends the wait.
    // Events are handled meanwhile, and ten seconds are the limit.
    while ((server.id() == first || server.id() == 0) && waited.elapsed() < 10000)
        QCoreApplication::processEvents(QEventLoop::AllEvents, 50);
    EXPECT_NE(server.id(), 0);
    EXPECT_EQ(server.address(), address);
}
