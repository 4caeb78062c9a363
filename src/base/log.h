#pragma once
#include <sstream>
#include <string>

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
