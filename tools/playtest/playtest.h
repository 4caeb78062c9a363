#pragma once
#include "app/server_process.h"
#include "day_recorder.h"
#include "ledger.h"
#include "script_line.h"
#include <QJsonObject>
#include <map>
#include <span>

// Plays scripts in the real game, which asks a server of its own.
class Playtest {
public:
    Playtest(Game& game, ServerProcess& server, QString script);
    ~Playtest();
    void play(std::span<const Line> lines);
    void complain(const std::string& what); // and go on
    int waitFor(const std::string& url, const QJsonObject& what);

    // A script with errands, in which game and server die and go on. The folder outlives them.
    void playToTheLast(std::span<const Line> lines, const std::string& folder, int deaths, int days, unsigned seed);

    bool failed = false;

private:
    void perform(const Line& line);
    void repeat(const Line& line, std::span<const Line> lines);

    // The server's own door for tests, past the game.
    HttpAnswer waitFor(HttpRequest request);
    Task<HttpAnswer> sendFromGame(HttpRequest request);
    QJsonObject playerOf();
    void command(const Line& line);

    void failing(const Line& line, std::span<const Line> way);
    void failOnce(const std::string& path, const std::string& kind, std::span<const Line> way);
    void enter(std::span<const Line>& way); // does what precedes it, up to home
    void toTitle();

    void impatient(const Line& line, std::span<const Line> way);

    void errands(std::span<const Line> lines);
    void goHome();

    Game& _game;
    ServerProcess& _server;
    Finger _finger;
    QString _script; // its name
    DayRecorder _recorder;
    std::map<std::string, int> _asked; // how often the game has sent a request to each path
    double _latency = 0;               // seconds of the game that pass before each answer
    int _playing = 0;                  // the line
    std::unique_ptr<Ledger> _ledger;   // while game and server may die
    int _daysOfErrands = 1;
};
