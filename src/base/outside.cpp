/*
 * Finds an HTTP header by name in either case; the first match wins, and no match gives null.
 */
#include "outside.h"
#include <algorithm>
#include <cctype>

const std::string* headerIn(const HttpHeaders& headers, std::string_view name) {
    const auto same = [](unsigned char a, unsigned char b) { return std::tolower(a) == std::tolower(b); };
    for (auto& [key, value] : headers)
        if (std::ranges::equal(key, name, same)) return &value;
    return nullptr;
}
