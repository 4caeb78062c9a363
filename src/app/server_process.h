#pragma once
#include <QElapsedTimer>
#include <QProcess>
#include <string>

// The local game server, a process of its own that ends with this one. One that dies is started again at its address.
class ServerProcess {
public:
    struct Options {
        std::string data;
        bool fresh = false, test = false;
        int64_t ahead = 0;                           // seconds that its clock is ahead of the device's
        bool tutorial = false, loginBonuses = false; // as the server's --help tells
    };
    ServerProcess();
    // Empty when it runs; else one sentence that says why not.
    std::string start(const Options& options);
    std::string address() const { return "http://127.0.0.1:" + std::to_string(_port); }
    qint64 id() const { return _process.processId(); }
    void stop();
    ~ServerProcess() { stop(); }

private:
    std::string launch(int port); // 0: a free one
    void revive();
    Options _options;
    QProcess _process;
    QElapsedTimer _lives;
    int _port = 0;
};
