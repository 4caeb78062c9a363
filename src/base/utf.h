#pragma once
#include <string>
#include <string_view>

// Texts are UTF-8; some lengths count in units of UTF-16, as the players' screens always did.
size_t utf16Length(std::string_view text);
std::string fromUtf16(const char* bytes, size_t units);
