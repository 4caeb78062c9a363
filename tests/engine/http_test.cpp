#include "engine/http.h"
#include <QCoreApplication>
#include <QTcpServer>
#include <QTcpSocket>
#include <gtest/gtest.h>

static Task<> ask(std::string url, std::optional<HttpAnswer>& answer) {
    answer = co_await httpSend({.method = "HEAD", .url = url, .timeout = 3});
}

TEST(Http, AskingForTheHeadOfAPageWaitsForNoBody) {
    QTcpServer server;
    ASSERT_TRUE(server.listen(QHostAddress::LocalHost));
    QObject::connect(&server, &QTcpServer::newConnection, &server, [&] {
        auto* socket = server.nextPendingConnection();
        QObject::connect(socket, &QTcpSocket::readyRead, socket, [socket] {
            socket->write("HTTP/1.1 200 OK\r\nLast-Modified: today\r\nContent-Length: 5000\r\n\r\n");
        });
    });
    std::optional<HttpAnswer> answer;
    Owner owner;
    owner.start(ask("http://127.0.0.1:" + std::to_string(server.serverPort()) + "/", answer));
    while (!answer) QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents);
    ASSERT_EQ(answer->kind, HttpAnswer::Answered);
    EXPECT_EQ(*answer->header("last-modified"), "today");
}
