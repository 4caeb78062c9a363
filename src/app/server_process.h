#pragma once
#include <QProcess>
#include <string>

// The local game server, a process of its own that ends with this one.
class ServerProcess {
public:
    struct Options {
        std::string program, data, content;
        bool fresh = false, test = false;
        bool tutorial = false, loginBonuses = false; // as the server's --help tells
    };
    // Empty when it runs; else one sentence that says why not.
    std::string start(const Options& options);
    std::string address() const { return _address; }
    void stop();
    ~ServerProcess() { stop(); }

private:
    QProcess _process;
    std::string _address;
};
