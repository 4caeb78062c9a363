#pragma once
#include "base/outside.h"
#include "faults.h"
#include <QTcpServer>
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

// HTTP on the loopback address, read and written here, so that a test can break the answers.
class HttpServer {
public:
    HttpServer(std::function<Reply(const Asked&)> answer, Faults& faults)
        : _answer(std::move(answer)), _faults(faults) {}
    int start(int port); // 0: a free one; returns the port, or 0 when it cannot be had

private:
    void read(QTcpSocket* socket);
    void serve(const Asked& asked, QTcpSocket* socket, bool last); // last: closes the connection after the answer
    std::function<Reply(const Asked&)> _answer;
    Faults& _faults;
    QTcpServer _listener;
};
