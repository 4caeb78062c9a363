#pragma once
#include "base/record.h"
#include <string>
#include <vector>

struct Language { // fixed for the whole run
    enum Type { English, Japanese };
    static inline std::string Current = "ja";
    static std::string GetDefaultSuffix() { return "ja"; }
    static bool IsValidSuffix(const std::string& suffix) { return suffix == "ja" || suffix == "en"; }
    static Type ConvertSuffixToType(const std::string& suffix) { return suffix == "ja" ? Japanese : English; }
    static std::string ConvertTypeToSuffix(Type type) { return type == Japanese ? "ja" : "en"; }
};

struct LocalizeFilter { // what shows in one language only
    Language::Type type = Language::Japanese;
    bool IsShown() const { return type == Language::ConvertSuffixToType(Language::GetDefaultSuffix()); }
};

// Every text that the game shows, by key, in the player's language. ${name} in a text is a place for a value.
class TextManager {
public:
    static std::string Get(const std::string& key); // empty when there is none
    static bool HasKey(const std::string& key);
    static std::string Replace(std::string input, const std::string& name, const std::string& value);
    static std::string Replace(std::string input, const std::string& name, int value);
    static std::string Replace(std::string input, const std::string& name, float value, int numberOfDigits);
    static std::string ReplaceWithKey(const std::string& key, const std::string& name, const std::string& value) {
        return Replace(Get(key), name, value);
    }
    static std::string ReplaceWithKey(const std::string& key, const std::string& name, int value) {
        return Replace(Get(key), name, value);
    }

    // From the last update, over what the game came with. A table without a text never takes the place of another.
    static void Load(const std::string& suffix);

    using Texts = Dictionary<std::string, std::string>;
    // Of the files in an archive an earlier one counts. None: one is damaged.
    static std::optional<Texts> Read(const std::vector<std::string>& jsons);
    static bool SaveLocalFile(const Texts& texts, const std::string& suffix);
};
