#pragma once
#include "datatable.h"
#include <cstdint>
#include <ctime>
#include <string>

// "Now" is the server's time as last heard, advanced by the time that has really passed. Before the first answer it
// is the device's clock, which may be wrong. Times are Unix seconds; 0 is no bound.
namespace DateUtil {
constexpr int64_t SECONDS_PER_MINUTE = 60, SECONDS_PER_HOUR = 3600, SECONDS_PER_DAY = 86400;
enum class TimePrecision { Seconds, Minutes, Hours, Days };

void SetServerTime(int64_t serverTime);
int64_t ServerUnixTime();
int64_t UnixTimeNow(); // the device's clock
bool IsServerTimeUpdated();

bool IsOpen(int64_t startedAt, int64_t finishedAt, int64_t now); // both ends belong to the window
inline bool IsOpen(int64_t startedAt, int64_t now) { return IsOpen(startedAt, 0, now); }
template <class Row>
    requires requires(const Row& row) { row.id; }
bool IsOpen(const Row& row, int64_t now) {
    return IsOpen(DataOpenTimeStamp(row), DataCloseTimeStamp(row), now);
}

int64_t UnixTimeAtBeginningOfDay(int64_t time, int dayOffset); // local midnight
std::tm LocalTime(int64_t unixTime);

std::string Format(int64_t seconds, bool roundUp, TimePrecision precision = TimePrecision::Minutes); // "3 hours"
inline std::string RemainingTimeToString(int64_t seconds, bool roundUp) { return Format(seconds, roundUp); }
inline std::string RemainingTimeFromExpiredAt(int64_t expiredAt, bool roundUp) {
    return Format(expiredAt - ServerUnixTime(), roundUp);
}
std::string FormatDayOrHourMinute(int64_t seconds);
std::string FormatRemainingTimeFromTime(int64_t timeAt);                                         // 1:05:09
std::string FormatDateTime(int64_t unixTime, const std::string& format, bool universal = false); // "yyyy/M/d H:mm"
std::string HttpDate(int64_t unixTime);
int64_t FromHttpDate(const std::string& text); // 0: no date
} // namespace DateUtil
