#include "utf.h"
#include <cstring>
#include <unicode/unistr.h>

static size_t unitsOf(unsigned char lead) { return (lead & 0xC0) == 0x80 ? 0 : lead >= 0xF0 ? 2 : 1; }

size_t utf16Length(std::string_view text) {
    size_t n = 0;
    for (unsigned char c : text) n += unitsOf(c);
    return n;
}

std::string firstUnits(std::string_view text, size_t units) {
    size_t at = 0, n = 0;
    for (; at < text.size(); at++) {
        n += unitsOf(static_cast<unsigned char>(text[at]));
        if (n > units) break;
    }
    return std::string(text.substr(0, at));
}

std::string fromUtf16(const char* bytes, size_t units) {
    std::u16string text(units, 0);
    std::memcpy(text.data(), bytes, units * 2);
    std::string out;
    icu::UnicodeString(text.data(), int32_t(units)).toUTF8String(out);
    return out;
}
