/*
 * Sends each line to standard error and to DebugLog, which keeps the latest ones in a ring. The
 * ring is guarded by a mutex.
 */
#include "log.h"
#include <algorithm>
#include <cstdio>
#include <set>
#include <utility>

void writeLog(LogLevel level, const std::string& line) {
    // Indexed by LogLevel, so the order must match the enum.
    static const char* names[] = {"info", "warning", "error"};
    std::fprintf(stderr, "%s: %s\n", names[int(level)], line.c_str());
    DebugLog.Log(line);
}

void warnOnce(const std::string& line) {
    static std::set<std::string> seen;
    // insert() reports true only for a line not seen before.
    if (seen.insert(line).second) writeLog(LogLevel::Warning, line);
}

void RecentLines::Log(const std::string& line) {
    const std::lock_guard lock(_mutex);
    if (_lines.size() < Most) _lines.push_back(line);
    else _lines[std::exchange(_oldest, (_oldest + 1) % Most)] = line;
}

void RecentLines::Clear() {
    const std::lock_guard lock(_mutex);
    _lines.clear();
    _oldest = 0;
}

std::vector<std::string> RecentLines::Logs() const {
    const std::lock_guard lock(_mutex);
    auto lines = _lines;
    // Rotates a copy so that the oldest line comes first; the ring stays as it is.
    std::ranges::rotate(lines, lines.begin() + long(_oldest));
    return lines;
}
