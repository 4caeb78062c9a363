#include "log.h"
#include <cstdio>

void writeLog(LogLevel level, const std::string& line) {
    static const char* names[] = {"info", "warning", "error"};
    std::fprintf(stderr, "%s: %s\n", names[int(level)], line.c_str());
}
