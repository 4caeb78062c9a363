/*
 * Measures and converts text between UTF-8 and UTF-16, and finds where a Japanese line may break.
 * utf16Length counts without decoding, while the other two go through ICU strings. phraseEnds
 * reuses one break iterator per thread and filters what it proposes. Its results are offsets into
 * the UTF-16 form, so they agree with utf16Length and not with byte positions in the std::string.
 */
#include "utf.h"
#include <algorithm>
#include <cstring>
#include <memory>
#include <unicode/brkiter.h>
#include <unicode/unistr.h>

size_t utf16Length(std::string_view text) {
    size_t n = 0;
    // Continuation bytes add 0. Lead bytes from 0xF0 start letters that need a surrogate pair, so
    // they add 2: "aあ😀" gives 1 + 1 + 2 = 4.
    for (unsigned char c : text) n += (c & 0xC0) == 0x80 ? 0 : c >= 0xF0 ? 2 : 1; // each letter by its first byte
    return n;
}

std::string fromUtf16(const char* bytes, size_t units) {
    std::u16string text(units, 0);
    // Copying works at odd addresses too, where a cast to char16_t would not. It reads two bytes
    // per unit, in the machine's own byte order.
    std::memcpy(text.data(), bytes, units * 2);
    std::string out;
    icu::UnicodeString(text.data(), int32_t(units)).toUTF8String(out);
    return out;
}

std::vector<int> phraseEnds(const std::string& text) {
    // Hiragana and 」 begin with byte 0xE3 in UTF-8, so a text without such high bytes could pass
    // no end through the filter below.
    if (std::ranges::none_of(text, [](unsigned char c) { return c >= 0xE3; })) return {}; // no Japanese in it
    // An iterator holds its text and position, so threads must not share one.
    thread_local const std::unique_ptr<icu::BreakIterator> phrases = [] { // all threads share what ICU has read
        UErrorCode error = U_ZERO_ERROR;
        const auto japanese = icu::Locale::forLanguageTag("ja-u-lw-phrase", error);
        return std::unique_ptr<icu::BreakIterator>(icu::BreakIterator::createLineInstance(japanese, error));
    }();
    std::vector<int> ends;
    if (!phrases) return ends;
    const auto letters = icu::UnicodeString::fromUTF8(text);
    const auto hiragana = [&](int at) { return letters[at] >= u'ぁ' && letters[at] <= u'ん'; };
    phrases->setText(letters);
    for (int at = phrases->first(); (at = phrases->next()) != icu::BreakIterator::DONE && at < letters.length();) {
        const char16_t last = letters[at - 1]; // the dictionary also ends phrases before a particle, or after お
        // In 今日は学校 a proposed end at 3 stays, since は is followed by a kanji. One at 2 is dropped
        // because 日 is not hiragana, and one at 1 in お茶 because of the お.
        if ((last == u'」' || hiragana(at - 1)) && !hiragana(at) && last != u'お' && last != u'ご')
            ends.push_back(at);
    }
    return ends;
}
