#pragma once
#include <string>
#include <string_view>
#include <vector>

// Texts are UTF-8; some lengths count in units of UTF-16, as the players' screens always did.
size_t utf16Length(std::string_view text);
std::string fromUtf16(const char* bytes, size_t units);

// Where a reader of Japanese breathes inside a sentence, in units of UTF-16; other texts have none.
std::vector<int> phraseEnds(const std::string& text);
