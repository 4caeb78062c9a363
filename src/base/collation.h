#pragma once
#include <string>

// Texts as readers of a language order and find them.
int compareTexts(const std::string& a, const std::string& b, const std::string& language); // below 0: a comes first
bool containsText(const std::string& text, const std::string& part); // in small or capital letters, in either kana
