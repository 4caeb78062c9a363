#include "log.h"
#include <cstdio>
#include <set>

void writeLog(LogLevel level, const std::string& line) {
    static const char* names[] = {"info", "warning", "error"};
    std::fprintf(stderr, "%s: %s\n", names[int(level)], line.c_str());
}

void warnOnce(const std::string& line) {
    static std::set<std::string> seen;
    if (seen.insert(line).second) writeLog(LogLevel::Warning, line);
}
