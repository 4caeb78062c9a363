#pragma once
#include "base/outside.h"
#include "faults.h"
#include <QAbstractHttpServer>
#include <functional>
#include <string>

struct Asked { // one request of a client
    std::string method, path, query, body;
    HttpHeaders headers;
    const std::string* header(std::string_view name) const { return headerIn(headers, name); }
};

struct Reply {
    int status = 200;
    std::string body;
    std::string type = "application/json; charset=utf-8";
    HttpHeaders headers;
};

// HTTP on the loopback address. Qt reads the requests; the answers are written here, so that a test can break them.
class HttpServer : public QAbstractHttpServer {
public:
    HttpServer(std::function<Reply(const Asked&)> answer, Faults& faults)
        : _answer(std::move(answer)), _faults(faults) {}
    int start(int port); // 0: a free one; returns the port, or 0 when it cannot be had

private:
    bool handleRequest(const QHttpServerRequest& request, QTcpSocket* socket) override;
    void missingHandler(const QHttpServerRequest&, QTcpSocket*) override {}
    std::function<Reply(const Asked&)> _answer;
    Faults& _faults;
};
