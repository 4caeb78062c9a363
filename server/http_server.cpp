/*
 * Reads requests from loopback connections, has the callback answer them and writes the answers
 * back as HTTP/1.1. A connection's readyRead leads to read, which takes whole requests off the
 * socket one after another and hands them to serve. Serve asks Faults first whether this answer is
 * to be spoilt, and how. A half-arrived request stays in the socket's own buffer, so nothing about
 * it is remembered between signals.
 */
#include "http_server.h"
#include "request_head.h"
#include <QTcpSocket>
#include <QTimer>
#include <QUrl>
#include <csignal>
#include <netinet/in.h>
#include <netinet/tcp.h>
#include <sys/socket.h>

static const char* reason(int status) {
    switch (status) {
    case 200: return "OK";
    case 304: return "Not Modified";
    case 400: return "Bad Request";
    case 404: return "Not Found";
    case 503: return "Service Unavailable";
    default: return status < 500 ? "Refused" : "Server Error";
    }
}

int HttpServer::start(int port) {
    if (!_listener.listen(QHostAddress::LocalHost, quint16(port))) return 0;
    // Without these, requests above 16 KB and some answers wait 40 ms for an acknowledgement.
    int on = 1, size = 1400;
    const int socket = int(_listener.socketDescriptor());
    setsockopt(socket, IPPROTO_TCP, TCP_NODELAY, &on, sizeof on);
    setsockopt(socket, IPPROTO_TCP, TCP_MAXSEG, &size, sizeof size);
    QObject::connect(&_listener, &QTcpServer::newConnection, [this] {
        while (auto* socket = _listener.nextPendingConnection()) {
            // Read waits until a request is there whole, so the buffer has to hold the largest
            // head and body together; with a smaller one it would wait for ever.
            socket->setReadBufferSize(RequestHead::MaxSize + RequestHead::MaxBody);
            QObject::connect(socket, &QTcpSocket::readyRead, [this, socket] { read(socket); });
            QObject::connect(socket, &QTcpSocket::disconnected, socket, &QObject::deleteLater);
        }
    });
    return _listener.serverPort();
}

static QByteArray written(const Reply& reply, bool withBody) {
    QByteArray out = "HTTP/1.1 " + QByteArray::number(reply.status) + ' ' + reason(reply.status) + "\r\n";
    // A 304 names no type or length and must come with an empty body, or the client would take
    // those bytes for its next answer.
    if (reply.status != 304) {
        out += "Content-Type: " + QByteArray::fromStdString(reply.type) + "\r\n";
        out += "Content-Length: " + QByteArray::number(qint64(reply.body.size())) + "\r\n";
    }
    for (auto& [name, value] : reply.headers) out += QByteArray::fromStdString(name + ": " + value + "\r\n");
    out += "\r\n";
    // A HEAD request still learns the length of the body that it does not get.
    return withBody ? out.append(reply.body.data(), qsizetype(reply.body.size())) : out;
}

static void send(QTcpSocket* socket, const QByteArray& bytes, bool last) {
    socket->write(bytes);
    // Qt closes the connection only after the bytes written so far have gone out.
    if (last) socket->disconnectFromHost();
}

void HttpServer::read(QTcpSocket* socket) {
    while (socket->state() == QTcpSocket::ConnectedState) {
        // Peek leaves the bytes where they are, so an unfinished head is parsed again from its
        // start when more arrives.
        const QByteArray start = socket->peek(RequestHead::MaxSize);
        const RequestHead head = readHead({start.data(), size_t(start.size())});
        if (head.status == 0) return;
        if (head.status != 200) return send(socket, written({.status = head.status}, true), true);
        // With a head of 120 bytes and a body of 50, nothing is taken before 170 are there.
        if (size_t(socket->bytesAvailable()) < head.size + head.body) return;
        socket->skip(qint64(head.size));
        const QUrl url = QUrl::fromEncoded(QByteArray::fromStdString(head.target));
        const std::string body = socket->read(qint64(head.body)).toStdString();
        serve({head.method, url.path().toStdString(), url.query().toStdString(), body, head.headers}, socket,
              head.last);
    }
}

void HttpServer::serve(const Asked& asked, QTcpSocket* socket, bool last) {
    const Fault fault = _faults.take(asked.path);
    // Before the rules run: the client gets no answer, and nothing has changed either.
    if (fault.kind == "lost") return socket->abort();
    Reply reply = fault.prevents() ? fault.reply() : _answer(asked);
    // After the rules have run: the change is made, but the client never hears of it.
    if (fault.kind == "death") std::raise(SIGKILL);
    if (fault.kind == "silence") return;
    if (fault.kind == "empty") reply.body.clear();
    if (fault.kind == "garbage") reply.body = "<html>Please sign in to this network.</html>";

    const QByteArray bytes = written(reply, asked.method != "HEAD");
    // The head still promises the full length. Of a body of 500 bytes with after at 100, the
    // client gets 100 and then the end of the connection.
    if (fault.kind == "cut")
        send(socket, bytes.left(bytes.size() - qsizetype(reply.body.size()) + qMax(0, fault.after)), true);
    else if (fault.kind == "delay")
        QTimer::singleShot(fault.milliseconds, socket, [=] { send(socket, bytes, last); });
    else send(socket, bytes, last);
}
