#include "http_server.h"
#include <QHttpServerRequest>
#include <QTcpServer>
#include <QTcpSocket>
#include <QTimer>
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

static std::string methodName(QHttpServerRequest::Method method) {
    switch (method) {
    case QHttpServerRequest::Method::Get: return "GET";
    case QHttpServerRequest::Method::Head: return "HEAD";
    case QHttpServerRequest::Method::Post: return "POST";
    default: return {};
    }
}

int HttpServer::start(int port) {
    auto* listener = new QTcpServer(this);
    if (!listener->listen(QHostAddress::LocalHost, quint16(port))) return 0;
    // Without these, requests above 16 KB and some answers wait 40 ms for an acknowledgement.
    int on = 1, size = 1400;
    const int socket = int(listener->socketDescriptor());
    setsockopt(socket, IPPROTO_TCP, TCP_NODELAY, &on, sizeof on);
    setsockopt(socket, IPPROTO_TCP, TCP_MAXSEG, &size, sizeof size);
    bind(listener);
    return listener->serverPort();
}

static QByteArray written(const Reply& reply, bool withBody) {
    QByteArray out = "HTTP/1.1 " + QByteArray::number(reply.status) + ' ' + reason(reply.status) + "\r\n";
    if (reply.status != 304) {
        out += "Content-Type: " + QByteArray::fromStdString(reply.type) + "\r\n";
        out += "Content-Length: " + QByteArray::number(qint64(reply.body.size())) + "\r\n";
    }
    for (auto& [name, value] : reply.headers) out += QByteArray::fromStdString(name + ": " + value + "\r\n");
    out += "\r\n";
    return withBody ? out.append(reply.body.data(), qsizetype(reply.body.size())) : out;
}

bool HttpServer::handleRequest(const QHttpServerRequest& request, QTcpSocket* socket) {
    Asked asked{methodName(request.method()),
                request.url().path().toStdString(),
                request.url().query().toStdString(),
                request.body().toStdString(),
                {}};
    for (auto& [name, value] : request.headers()) asked.headers.emplace_back(name.toStdString(), value.toStdString());

    const Fault fault = _faults.take(asked.path);
    if (fault.kind == "lost") {
        socket->abort();
        return true;
    }
    Reply reply = fault.prevents() ? fault.reply() : _answer(asked);
    if (fault.kind == "death") std::raise(SIGKILL);
    if (fault.kind == "silence") return true;
    if (fault.kind == "empty") reply.body.clear();
    if (fault.kind == "garbage") reply.body = "<html>Please sign in to this network.</html>";

    const QByteArray bytes = written(reply, asked.method != "HEAD");
    if (fault.kind == "cut") {
        socket->write(bytes.left(bytes.size() - qsizetype(reply.body.size()) + qMax(0, fault.after)));
        socket->disconnectFromHost();
    } else if (fault.kind == "delay") {
        QTimer::singleShot(fault.milliseconds, socket, [socket, bytes] { socket->write(bytes); });
    } else {
        socket->write(bytes);
    }
    return true;
}
