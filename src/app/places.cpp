/*
 * Works out each path from the running program's folder, one level up, whenever it is asked for. A
 * path comes back even when nothing lies there, so callers learn that only on use.
 */
#include "places.h"
#include <QCoreApplication>
#include <filesystem>

static std::string place(const char* part) { // without links: messages name the file to mend
    const std::filesystem::path folder = QCoreApplication::applicationDirPath().toStdString();
    return std::filesystem::weakly_canonical(folder / ".." / part).string();
}

std::string Places::content() { return place("share/tarvik/content"); }
std::string Places::templates() { return place("share/tarvik/templates"); }
std::string Places::server() { return place("libexec/tarvik-server"); }
