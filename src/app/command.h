#pragma once
#include <QDir>
#include <QGuiApplication>
#include <string>

// What the commands that open a game have in common. Each check gives one sentence that says what to do, or nothing.
void prepareQt(); // before the application is made

// For tests, scripts and benchmarks: nothing shows, unless QT_QPA_PLATFORM names a place for it.
class HeadlessApplication : public QGuiApplication {
public:
    HeadlessApplication(int& argc, char** argv);
};

std::string checkLanguage(const QString& language);
std::string checkFolder(const QDir& folder); // makes it, too

// Scripts, tests and benchmarks play on a day of their own, whatever today is: so many seconds lie between the two.
// Time goes on from there, also in a later game that has the same folder.
int64_t secondsToScriptDay(const std::string& folder);

int fail(const std::string& why);
