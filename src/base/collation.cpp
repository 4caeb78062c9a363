/*
 * Orders and searches texts with ICU collators, which are built on first use and kept for the life
 * of the process. Both functions take theirs from collator().
 */
#include "collation.h"
#include <map>
#include <memory>
#include <unicode/coll.h>
#include <unicode/stsearch.h>
#include <unicode/tblcoll.h>

static icu::RuleBasedCollator& collator(const std::string& language, icu::Collator::ECollationStrength strength) {
    // Strength belongs to the key because it is set on the shared collator itself: one strength
    // per language would change the other's comparisons.
    static std::map<std::pair<std::string, int>, std::unique_ptr<icu::RuleBasedCollator>> all;
    auto& one = all[{language, strength}];
    if (!one) {
        UErrorCode status = U_ZERO_ERROR;
        one.reset(dynamic_cast<icu::RuleBasedCollator*>(
            icu::Collator::createInstance(icu::Locale(language.c_str()), status)));
        one->setStrength(strength);
    }
    return *one;
}

int compareTexts(const std::string& a, const std::string& b, const std::string& language) {
    UErrorCode status = U_ZERO_ERROR;
    return collator(language, icu::Collator::TERTIARY).compareUTF8(a, b, status);
}

bool containsText(const std::string& text, const std::string& part) {
    // ICU refuses an empty pattern, which would otherwise read as not found.
    if (part.empty()) return true;
    UErrorCode status = U_ZERO_ERROR;
    // Secondary strength passes over differences of case and of hiragana and katakana, but still
    // tells accents and voicing marks apart.
    icu::StringSearch search(icu::UnicodeString::fromUTF8(part), icu::UnicodeString::fromUTF8(text),
                             &collator("ja", icu::Collator::SECONDARY), nullptr, status);
    return U_SUCCESS(status) && search.first(status) != USEARCH_DONE;
}
