#pragma once
#include <QGuiApplication>
#include <string>

// For tests, scripts and benchmarks: nothing shows, unless QT_QPA_PLATFORM names a place for it.
class HeadlessApplication : public QGuiApplication {
public:
    HeadlessApplication(int& argc, char** argv);
};

// Scripts, tests and benchmarks play on a day of their own, whatever today is: so many seconds lie between the two.
// Time goes on from there, also in a later game that has the same folder.
int64_t secondsToScriptDay(const std::string& folder);
