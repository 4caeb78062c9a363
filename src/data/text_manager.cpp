/*
 * Holds one process-wide map from key to text, which Get and HasKey read and Load replaces as a
 * whole. New texts take a path of three steps: Read merges the JSON files of an archive into one
 * list, SaveLocalFile stores it under the language's suffix, and Load reads it back together with
 * the built-in texts. Until Load runs, a saved update changes nothing that Get returns.
 */
#include "text_manager.h"
#include "base/files.h"
#include "base/log.h"
#include "local_data.h"
#include <cstdio>
#include <unordered_map>
#include <unordered_set>

namespace {
using Texts = TextManager::Texts;
RECORD(TextFile, (Texts, data))

std::unordered_map<std::string, std::string>& table() {
    static std::unordered_map<std::string, std::string> table;
    return table;
}

// Lines "key<TAB>text", a line break written as \n.
Texts builtIn(const std::string& suffix) {
    Texts texts;
    const std::string file = files::read(outside.builtinFolder + "/text_" + suffix + ".txt").value_or("");
    for (size_t at = 0; at < file.size();) {
        // The last line may lack a line break; the end is then the file's size, and the next start
        // lies beyond it, which ends the loop.
        const size_t end = std::min(file.find('\n', at), file.size());
        const std::string line = file.substr(at, end - at);
        at = end + 1;
        // Only the first tab separates; later ones belong to the text. A line without a tab is
        // skipped.
        const size_t tab = line.find('\t');
        if (tab == std::string::npos) continue;
        std::string text;
        for (size_t i = tab + 1; i < line.size(); ++i) {
            // The four characters a, \, n, b become three, since the n is skipped below. A
            // backslash before any other letter stays as it is.
            const bool lineBreak = line[i] == '\\' && i + 1 < line.size() && line[i + 1] == 'n';
            text += lineBreak ? '\n' : line[i];
            i += lineBreak;
        }
        texts.entries.push_back({line.substr(0, tab), std::move(text)});
    }
    return texts;
}

std::string fileOf(const std::string& suffix) { return "text_" + suffix + ".ls"; }
} // namespace

std::string TextManager::Get(const std::string& key) {
    auto at = table().find(key);
    return at == table().end() ? "" : at->second;
}
bool TextManager::HasKey(const std::string& key) { return table().contains(key); }

std::string TextManager::Replace(std::string input, const std::string& name, const std::string& value) {
    const std::string place = "${" + name + "}";
    // The search goes on behind the inserted value, so a value that itself contains the place is
    // not replaced again and the loop ends.
    for (size_t at = 0; (at = input.find(place, at)) != std::string::npos; at += value.size())
        input.replace(at, place.size(), value);
    return input;
}
std::string TextManager::Replace(std::string input, const std::string& name, int value) {
    return Replace(std::move(input), name, std::to_string(value));
}

std::string TextManager::Replace(std::string input, const std::string& name, float value, int numberOfDigits) {
    char text[64];
    std::snprintf(text, sizeof text, "%.*f", numberOfDigits, double(value));
    return Replace(std::move(input), name, std::string(text));
}

void TextManager::Load(const std::string& suffix) {
    // The built-in texts lie beneath, so that a message newer than the last update has its words, too.
    std::unordered_map<std::string, std::string> next;
    // emplace keeps the entry that is already there, so the order of the two loops decides: the
    // saved texts go first and win over built-in ones with the same key.
    for (auto& [key, text] : LocalData::Load<Texts>(fileOf(suffix), LocalSavePath::FolderMaster))
        next.emplace(key, text);
    for (auto& [key, text] : builtIn(suffix)) next.emplace(key, text);
    if (next.empty()) return logError("no texts for the language ", suffix);
    table() = std::move(next);
}

std::optional<Texts> TextManager::Read(const std::vector<std::string>& jsons) {
    std::unordered_set<std::string> known;
    Texts all;
    for (auto& json : jsons) {
        TextFile file;
        // One damaged file discards the whole result, also what earlier files gave.
        if (!fromJson(json, file, Strings::OrNothing)) {
            logError("a file of texts is damaged");
            return {};
        }
        // The set copies the key before the entry is moved away. It spans all files, so the first
        // text of a key stays.
        for (auto& entry : file.data.entries)
            if (known.insert(entry.key).second) all.entries.push_back(std::move(entry));
    }
    return all;
}

bool TextManager::SaveLocalFile(const Texts& texts, const std::string& suffix) {
    // No texts count as success and nothing is written, so a file saved earlier stays in place.
    return texts.entries.empty() || LocalData::Save(texts, fileOf(suffix), LocalSavePath::FolderMaster, false);
}
