/*
 * Runs the game server as a child process and learns its port from the first line it prints.
 * start() keeps the options and launches; when the process finishes, the handler launches it again
 * with the same options and port. _port links these steps: above 0 means the server is up and
 * wanted, and 0, during a launch or after stop(), keeps the handler from reviving it.
 */
#include "server_process.h"
#include "base/log.h"
#include "places.h"

ServerProcess::ServerProcess() {
    QObject::connect(&_process, &QProcess::readyReadStandardError, &_process,
                     [this] { std::fputs(_process.readAllStandardError().constData(), stderr); });
    QObject::connect(&_process, &QProcess::finished, &_process, [this] {
        if (_port > 0) revive();
    });
}

std::string ServerProcess::start(const Options& options) {
    _options = options;
    return launch(0);
}

std::string ServerProcess::launch(int port) {
    QStringList arguments{"--port",
                          QString::number(port),
                          "--with-parent",
                          "--content",
                          QString::fromStdString(Places::content()),
                          "--data",
                          QString::fromStdString(_options.data),
                          "--ahead",
                          QString::number(_options.ahead)};
    if (_options.fresh) arguments << "--fresh";
    if (_options.test) arguments << "--test";
    if (_options.tutorial) arguments << "--tutorial";
    if (_options.loginBonuses) arguments << "--login-bonuses";
    _port = 0;
    _lives.start();
    const std::string program = Places::server();
    _process.start(QString::fromStdString(program), arguments);
    if (!_process.waitForStarted())
        return "The game server " + program + " cannot be started. Build or install the game anew.";
    // With the signals blocked, the handler above cannot drain standard error, so its text is
    // still there for the failure message below.
    const QSignalBlocker starting(_process); // what it complains about until then belongs to the answer
    QByteArray line;
    while (!line.contains('\n') && _process.waitForReadyRead(15000)) line += _process.readLine();
    _port = line.trimmed().split(' ').last().split(':').last().toInt();
    if (_port == 0)
        return "The game server did not start. " + _process.readAllStandardError().trimmed().toStdString();
    return {};
}

void ServerProcess::revive() {
    // The old port is asked for again so that address() stays the same for its users. If the
    // launch fails, _port remains 0 and no further attempt follows.
    const int port = std::exchange(_port, 0);
    logError("the game server has ended");
    if (_lives.elapsed() < 3000) return; // it would do so again
    _options.fresh = false;              // its players are there still
    if (const auto problem = launch(port); !problem.empty()) logError(problem);
}

void ServerProcess::stop() {
    // Must come before terminate(), or the finished signal would start the server anew.
    _port = 0;
    if (_process.state() == QProcess::NotRunning) return;
    _process.terminate();
    if (!_process.waitForFinished(3000)) _process.kill();
}
