#pragma once
#include <QDir>
#include <string>

// What the commands that open a game have in common. Each check gives one sentence that says what to do, or nothing.
void prepareQt(); // before the application is made
std::string checkLanguage(const QString& language);
std::string checkFolder(const QDir& folder); // makes it, too

int fail(const std::string& why);
