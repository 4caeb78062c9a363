/*
 * Works with times as Unix seconds and turns them into text. SetServerTime pairs the server's time
 * with the uptime at that moment, and ServerUnixTime adds the uptime that has passed since. The
 * formatters divide seconds into units or break a moment into calendar fields, locally or in UTC.
 * HttpDate and FromHttpDate write and read the same header format, so that a stored time can go
 * out in a request and an answer's date can come back.
 */
#include "date_util.h"
#include "base/outside.h"
#include "text_manager.h"
#include <algorithm>
#include <cmath>
#include <cstdio>
#include <cstring>

namespace {
int64_t serverTime = 0, heardAt = 0;
bool heard = false;

// Without an uptime source this is 0, and then ServerUnixTime stays at the last time heard.
int64_t uptime() { return int64_t(outside.uptime ? outside.uptime() : 0); }

// `digits` is a least width, not a limit: 5 with two digits gives "05", while 123 stays "123".
std::string padded(int64_t n, int digits) {
    char text[24];
    std::snprintf(text, sizeof text, "%0*lld", digits, static_cast<long long>(n));
    return text;
}
std::string counted(int64_t n, const char* unit) { return std::to_string(n) + TextManager::Get(unit); }
} // namespace

namespace DateUtil {
void SetServerTime(int64_t time) {
    serverTime = time;
    heardAt = uptime();
    heard = true;
}
bool IsServerTimeUpdated() { return heard; }
int64_t UnixTimeNow() { return outside.now ? outside.now() : int64_t(std::time(nullptr)); }
// If 1000 was heard at uptime 50, the answer at uptime 80 is 1000 + 80 - 50 = 1030. The device's
// clock has no part in it once a time was heard.
int64_t ServerUnixTime() { return heard ? serverTime + uptime() - heardAt : UnixTimeNow(); }

bool IsOpen(int64_t startedAt, int64_t finishedAt, int64_t now) {
    return (startedAt == 0 || now >= startedAt) && (finishedAt == 0 || now <= finishedAt);
}

std::tm LocalTime(int64_t unixTime) {
    const std::time_t time = std::time_t(unixTime);
    std::tm local{};
    localtime_r(&time, &local);
    return local;
}

static std::tm universalTime(int64_t unixTime) {
    const std::time_t time = std::time_t(unixTime);
    std::tm universal{};
    gmtime_r(&time, &universal);
    return universal;
}

int64_t UnixTimeAtBeginningOfDay(int64_t time, int dayOffset) {
    std::tm day = LocalTime(time);
    day.tm_hour = day.tm_min = day.tm_sec = 0;
    // The day may leave its month: January 31 plus 1 is January 32, which mktime turns into
    // February 1. Adding 86400 seconds instead would miss midnight when the clocks change in
    // between.
    day.tm_mday += dayOffset;
    // Has mktime find out whether summer time holds on the new day, which may differ from the day
    // it started from.
    day.tm_isdst = -1;
    return int64_t(std::mktime(&day));
}

// Takes the smallest unit that `precision` allows and whose number still fits. The rounded number
// is what is tested: 3541 seconds rounded up would be 60 minutes, so the text says 1 hour.
std::string Format(int64_t seconds, bool roundUp, TimePrecision precision) {
    seconds = std::max<int64_t>(seconds, 0);
    const auto in = [=](int64_t unit) { return seconds / unit + (roundUp && seconds % unit ? 1 : 0); };
    if (precision == TimePrecision::Seconds && seconds <= 59) return counted(seconds, "ui_second");
    if (precision <= TimePrecision::Minutes && in(SECONDS_PER_MINUTE) <= 59)
        return counted(in(SECONDS_PER_MINUTE), "ui_minute");
    if (precision <= TimePrecision::Hours && in(SECONDS_PER_HOUR) <= 23)
        return counted(in(SECONDS_PER_HOUR), "ui_hour");
    return counted(in(SECONDS_PER_DAY), "ui_day");
}

std::string FormatDayOrHourMinute(int64_t seconds) {
    if (seconds >= SECONDS_PER_DAY) return counted(seconds / SECONDS_PER_DAY, "ui_day");
    const auto text = TextManager::ReplaceWithKey("ui_hour_minute", "hour", int(seconds / SECONDS_PER_HOUR));
    return TextManager::Replace(text, "minute", int(seconds % SECONDS_PER_HOUR / 60));
}

std::string FormatRemainingTimeFromTime(int64_t timeAt) {
    // The distance counts in both directions, so a moment that has passed gives the time since
    // then.
    const int64_t left = std::abs(timeAt - ServerUnixTime());
    return std::to_string(left % SECONDS_PER_DAY / SECONDS_PER_HOUR) + ":" + padded(left / 60 % 60, 2) + ":" +
           padded(left % 60, 2);
}

std::string FormatDateTime(int64_t unixTime, const std::string& format, bool universal) {
    const std::tm t = universal ? universalTime(unixTime) : LocalTime(unixTime);
    std::string out;
    for (size_t at = 0; at < format.size();) {
        const char c = format[at];
        // A run of one letter is one field and its length is the width: "mm" pads minute 5 to
        // "05", "m" does not. In the last run nothing else is found, and the end of the format
        // closes it.
        const size_t end = std::min(format.find_first_not_of(c, at), format.size());
        const int digits = int(end - at);
        switch (c) {
        case 'y': out += padded(digits <= 2 ? t.tm_year % 100 : t.tm_year + 1900, digits); break;
        case 'M': out += padded(t.tm_mon + 1, digits); break;
        case 'd': out += padded(t.tm_mday, digits); break;
        case 'H': out += padded(t.tm_hour, digits); break;
        case 'm': out += padded(t.tm_min, digits); break;
        case 's': out += padded(t.tm_sec, digits); break;
        default: out.append(format, at, size_t(digits));
        }
        at = end;
    }
    return out;
}

// The names of HTTP's dates are English, whatever the player speaks.
static const char* const days[] = {"Sun", "Mon", "Tue", "Wed", "Thu", "Fri", "Sat"};
static const char* const months[] = {"Jan", "Feb", "Mar", "Apr", "May", "Jun",
                                     "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"};

std::string HttpDate(int64_t unixTime) {
    const std::tm t = universalTime(unixTime);
    char text[40];
    std::snprintf(text, sizeof text, "%s, %02d %s %04d %02d:%02d:%02d GMT", days[t.tm_wday], t.tm_mday,
                  months[t.tm_mon], t.tm_year + 1900, t.tm_hour, t.tm_min, t.tm_sec);
    return text;
}

int64_t FromHttpDate(const std::string& text) {
    std::tm t{};
    char month[4] = {};
    // The weekday is skipped and not counted, so a full date yields six fields.
    if (std::sscanf(text.c_str(), "%*3s, %2d %3s %4d %2d:%2d:%2d GMT", &t.tm_mday, month, &t.tm_year, &t.tm_hour,
                    &t.tm_min, &t.tm_sec) != 6)
        return 0;
    const auto* found =
        std::find_if(std::begin(months), std::end(months), [&](auto* m) { return !std::strcmp(m, month); });
    if (found == std::end(months)) return 0;
    t.tm_mon = int(found - std::begin(months));
    t.tm_year -= 1900;
    // timegm reads the fields as UTC; mktime would shift them by the device's time zone.
    return int64_t(timegm(&t));
}
} // namespace DateUtil
