#pragma once
#include "app/server_process.h"
#include "base/outside.h"
#include "base/task.h"
#include <QJsonObject>

// Lets game and server die at moments that a seed chooses, and keeps the books meanwhile: before a request leaves,
// the server rehearses what it would make of the player. Whatever dies then, that has happened once or not at all.
class Ledger {
public:
    static constexpr const char* File = "/books.json"; // in a folder that outlives the process
    Ledger(ServerProcess& server, const std::string& folder, int deaths, unsigned seed);

    Task<HttpAnswer> send(HttpRequest request);
    void frame();
    Task<> compare(); // what the game shows with what the server knows

    // What the next process has to know.
    QJsonObject notes;
    void save();
    int deaths() const { return notes["deaths"].toInt(); }
    bool isOver() const { return deaths() >= _most; } // nobody dies any more
    int booked() const { return notes["booked"].toInt(); }
    QJsonObject player() const { return notes["player"].toObject(); } // as of the last request
    std::string fault;                                                // the first one; empty: all is well

private:
    enum Moment { Frame, Request, Answer };
    void plan();
    bool isDue(Moment moment);
    void die(int microseconds = 0);
    Task<QJsonObject> ask(std::string path, QJsonObject order = {});
    Task<> settle(bool heard);

    ServerProcess& _server;
    std::string _file;
    int _most;
    unsigned _seed;
    bool _booking = false, _serverDies = false, _gameDies = false;
    Moment _moment = Frame;
    int _left = 0, _late = 0;
};
