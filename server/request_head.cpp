/*
 * Turns the bytes before a request's body into a RequestHead. It keeps nothing between calls:
 * while status is 0, the caller comes again with the same bytes and more. ReadHead takes the
 * request line apart and gives the lines after it to readField, until one yields a status other
 * than 200. The body is only measured here, not read.
 */
#include "request_head.h"
#include <algorithm>
#include <charconv>

static bool isToken(std::string_view text) {
    constexpr std::string_view known =
        "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789!#$%&'*+-.^_`|~";
    return !text.empty() && text.find_first_not_of(known) == std::string_view::npos;
}

// The argument is unsigned so that bytes above 127, as in UTF-8, do not count as negative and get
// refused.
static bool isControl(unsigned char c) { return (c < ' ' && c != '\t') || c == 127; }

static std::string small(std::string_view text) {
    std::string out(text);
    std::ranges::transform(out, out.begin(), [](unsigned char c) { return char(std::tolower(c)); });
    return out;
}

static int readField(std::string_view line, RequestHead& head) { // the status that it leads to
    const size_t colon = line.find(':');
    // A blank before the colon is refused, too, since it is not part of a token.
    if (colon == std::string_view::npos || !isToken(line.substr(0, colon))) return 400;
    const std::string name = small(line.substr(0, colon));
    // A value of nothing but blanks gives npos here; min turns that into an empty line.
    line.remove_prefix(std::min(line.find_first_not_of(" \t", colon + 1), line.size()));
    const std::string value(line.substr(0, line.find_last_not_of(" \t") + 1));
    if (std::ranges::any_of(value, isControl)) return 400;
    if (name == "transfer-encoding") return 411; // nobody sends a body in pieces
    // Or-ed, so that an HTTP/1.0 request stays the last one whatever this field says.
    if (name == "connection") head.last |= small(value) == "close";
    if (name == "content-length") {
        const char* end = value.data() + value.size();
        // "12a" stops before the end and gives 400, as does "-1". A number too large for size_t is
        // read to its end with a problem set, and gives 413.
        const auto [stop, problem] = std::from_chars(value.data(), end, head.body);
        if (value.empty() || stop != end || headerIn(head.headers, name))
            return 400; // two: where does the next begin?
        if (problem != std::errc() || head.body > RequestHead::MaxBody) return 413;
    }
    head.headers.emplace_back(name, value);
    return 200;
}

RequestHead readHead(std::string_view bytes) {
    RequestHead head;
    const size_t end = bytes.substr(0, RequestHead::MaxSize).find("\r\n\r\n");
    if (end == std::string_view::npos) {
        if (bytes.size() >= RequestHead::MaxSize) head.status = 431;
        return head;
    }
    head.size = end + 4;
    // One line end is kept so that the field lines all end alike. "GET / HTTP/1.1" with no fields
    // has end at 14 and size 18, and nothing is left after the request line.
    std::string_view rest = bytes.substr(0, end + 2);
    // Without the mark, the whole rest is taken. A method that ran on into the next line that way
    // contains a line end, and isToken refuses it.
    const auto upTo = [&rest](std::string_view mark) {
        const size_t at = std::min(rest.find(mark), rest.size());
        const std::string_view part = rest.substr(0, at);
        rest.remove_prefix(std::min(at + mark.size(), rest.size()));
        return part;
    };
    head.method = upTo(" ");
    head.target = upTo(" ");
    const std::string_view version = upTo("\r\n");
    head.last = version == "HTTP/1.0";
    const bool known = head.last || version == "HTTP/1.1";
    head.status = known && isToken(head.method) && std::ranges::none_of(head.target, isControl) ? 200 : 400;
    while (head.status == 200 && !rest.empty()) head.status = readField(upTo("\r\n"), head);
    return head;
}
