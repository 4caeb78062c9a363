#pragma once
#include <mutex>
#include <sstream>
#include <string>
#include <vector>

template <class... A> std::string str(const A&... parts) {
    std::ostringstream out;
    (out << ... << parts);
    return out.str();
}

enum class LogLevel { Info, Warning, Error };
void writeLog(LogLevel level, const std::string& line);
template <class... A> void logInfo(const A&... parts) { writeLog(LogLevel::Info, str(parts...)); }
template <class... A> void logWarning(const A&... parts) { writeLog(LogLevel::Warning, str(parts...)); }
void warnOnce(const std::string& line); // for what would come again and again
template <class... A> void logWarningOnce(const A&... parts) { warnOnce(str(parts...)); }
template <class... A> void logError(const A&... parts) { writeLog(LogLevel::Error, str(parts...)); }

// The latest lines, for reports out of the debug menu.
class RecentLines {
public:
    static constexpr size_t Most = 1000;
    void Log(const std::string& line);
    void Clear();
    std::vector<std::string> Logs() const; // the oldest first

private:
    mutable std::mutex _mutex; // workers log too
    std::vector<std::string> _lines;
    size_t _oldest = 0;
};
inline RecentLines DebugLog;         // everything that was logged
inline RecentLines RestaurantLogger; // of a sales day
