#include "utf.h"
#include <cstring>
#include <unicode/unistr.h>

size_t utf16Length(std::string_view text) {
    size_t n = 0;
    for (unsigned char c : text) n += (c & 0xC0) == 0x80 ? 0 : c >= 0xF0 ? 2 : 1; // each letter by its first byte
    return n;
}

std::string fromUtf16(const char* bytes, size_t units) {
    std::u16string text(units, 0);
    std::memcpy(text.data(), bytes, units * 2);
    std::string out;
    icu::UnicodeString(text.data(), int32_t(units)).toUTF8String(out);
    return out;
}
