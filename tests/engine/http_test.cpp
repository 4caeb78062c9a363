/*
 * Sends requests through httpSend to a QTcpServer that lives in the same thread and event loop as
 * the client. The server writes the current reply for whatever arrives, except on sockets in deaf,
 * which stay open and never answer. ask() starts the request and pumps the event loop until an
 * answer is there, because neither side could move otherwise.
 */
#include "engine/http.h"
#include <QCoreApplication>
#include <QTcpServer>
#include <QTcpSocket>
#include <gtest/gtest.h>

namespace {
struct Http : testing::Test {
    QTcpServer server;
    std::string reply = "HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\nhi";
    std::set<QTcpSocket*> deaf; // connections that still stand, and nobody listens at the other end
    // The clock that the engine reads through outside.uptime; it moves only when a test adds to
    // it.
    double now = 0;

    Http() {
        outside.uptime = [this] { return now; };
        EXPECT_TRUE(server.listen(QHostAddress::LocalHost));
        QObject::connect(&server, &QTcpServer::newConnection, &server, [&] {
            auto* socket = server.nextPendingConnection();
            QObject::connect(socket, &QTcpSocket::readyRead, socket, [=, this] {
                // A socket stays deaf for good once it was asked for /silence, so a later request
                // sent over the same connection would get no answer either.
                if (socket->readAll().contains("/silence")) deaf.insert(socket);
                if (!deaf.contains(socket)) socket->write(reply.c_str());
            });
        });
    }
    HttpAnswer ask(std::string method, std::string path, int timeout = 3) {
        std::optional<HttpAnswer> answer;
        Owner owner;
        // The lambda captures nothing: the closure is gone after this statement, while the
        // coroutine may still be suspended. The request is moved into the coroutine's frame, and
        // the answer outlives it because the loop below waits.
        owner.start([](HttpRequest request,
                       auto& answer) -> Task<> {
            answer = co_await httpSend(std::move(request));
        }({.method = method,
                                     .url = "http://127.0.0.1:" + std::to_string(server.serverPort()) + path,
                                     .timeout = timeout},
                                     answer));
        while (!answer) QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents);
        return *answer;
    }
};
} // namespace

TEST_F(Http, AskingForTheHeadOfAPageWaitsForNoBody) {
    // The reply promises 5000 bytes and sends none, so a client that waited for them would end in
    // a time-out instead of Answered.
    reply = "HTTP/1.1 200 OK\r\nLast-Modified: today\r\nContent-Length: 5000\r\n\r\n";
    const auto answer = ask("HEAD", "/");
    ASSERT_EQ(answer.kind, HttpAnswer::Answered);
    EXPECT_EQ(*answer.header("last-modified"), "today");
}

TEST_F(Http, TimeOutsLeaveNobodyDeaf) { // the engine has six connections for a server
    // Seven is one more than the six: if a timed-out request kept its connection, the plain
    // request after the loop would find none free, or would reuse a deaf one.
    for (int i = 0; i < 7; ++i) EXPECT_EQ(ask("POST", "/silence", 1).kind, HttpAnswer::NoAnswer);
    EXPECT_EQ(ask("POST", "/").body, "hi");
}

TEST_F(Http, NothingIsSentIntoAConnectionThatMayHaveDied) {
    EXPECT_EQ(ask("POST", "/").body, "hi");
    // Sockets accepted by the server are its children, so this finds the connection that the first
    // request left open. A second request over it would stay unanswered; a new connection is not
    // in the set and gets its "hi".
    for (auto* socket : server.findChildren<QTcpSocket*>()) deaf.insert(socket);
    now += 60; // a sales day: nothing was asked meanwhile
    EXPECT_EQ(ask("POST", "/").body, "hi");
}
