/*
 * Finds censored words in a name by searching a reduced form of it. Convert drops spaces and
 * separators and maps each remaining unit through plain; ValidateName then looks for each listed
 * word in the result.
 */
#include "name_validator.h"
#include "data/data_manager.h"
#include "data/tables/general.h"
#include <unicode/uchar.h>
#include <unicode/unistr.h>

static bool separates(char16_t c) {
    return u_isUWhiteSpace(c) || std::u16string_view(u"-\uFF0E.,\u3001|").find(c) != std::u16string_view::npos;
}

static char16_t plain(char16_t c) {
    // For example, 0x30AB becomes 0x304B, the same syllable in hiragana.
    if ((c >= 0x30A1 && c <= 0x30F3) || c == 0x315C) c -= 0x60; // katakana to hiragana
    const bool wide = (c >= 0xFF21 && c <= 0xFF3A) || (c >= 0xFF41 && c <= 0xFF5A) || (c >= 0xFF10 && c <= 0xFF19);
    // Full-width Latin letters and digits lie 0xFEE0 above ASCII: 0xFF21 becomes 0x41, the letter
    // A. Case is kept.
    return wide ? c - 0xFEE0 : c;
}

std::string NameValidator::Convert(const std::string& text) {
    const auto units = icu::UnicodeString::fromUTF8(text);
    icu::UnicodeString converted;
    for (int i = 0; i < units.length(); ++i)
        if (!separates(units[i])) converted += plain(units[i]);
    std::string utf8;
    return converted.toUTF8String(utf8);
}

NameValidator::RestrictLevel NameValidator::ValidateName(const std::string& name) {
    const auto converted = Convert(name);
    int level = -1;
    // The highest level found wins, so 0 and 1 together give Prohibition. Words are compared as
    // they stand in the table and match only if written in the converted form.
    for (auto& row : DataManager::Master.CensoredWords)
        if (converted.find(row.word) != std::string::npos) level = std::max(level, row.restrict_level);
    return level == 0 ? RestrictLevel::Warning : level == 1 ? RestrictLevel::Prohibition : RestrictLevel::None;
}

bool NameValidator::IsEmptyName(const std::string& text) {
    const auto units = icu::UnicodeString::fromUTF8(text);
    for (int i = 0; i < units.length(); ++i)
        if (!u_isUWhiteSpace(units[i])) return false;
    return true;
}
