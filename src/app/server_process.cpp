#include "server_process.h"

std::string ServerProcess::start(const Options& o) {
    QStringList arguments{"--port",
                          "0",
                          "--with-parent",
                          "--content",
                          QString::fromStdString(o.content),
                          "--data",
                          QString::fromStdString(o.data)};
    if (o.fresh) arguments << "--fresh";
    if (o.test) arguments << "--test";
    if (o.tutorial) arguments << "--tutorial";
    if (o.loginBonuses) arguments << "--login-bonuses";
    _process.setProcessChannelMode(QProcess::ForwardedErrorChannel);
    _process.start(QString::fromStdString(o.program), arguments);
    if (!_process.waitForStarted())
        return "The game server " + o.program + " cannot be started. Build it first with ./play.";
    QByteArray line;
    while (!line.contains('\n') && _process.waitForReadyRead(15000)) line += _process.readLine();
    const int port = line.trimmed().split(' ').last().split(':').last().toInt();
    if (port == 0) return "The game server did not start; its reason stands above.";
    _address = "http://127.0.0.1:" + std::to_string(port);
    return {};
}

void ServerProcess::stop() {
    if (_process.state() == QProcess::NotRunning) return;
    _process.terminate();
    if (!_process.waitForFinished(3000)) _process.kill();
}
