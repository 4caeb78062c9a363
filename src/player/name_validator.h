#pragma once
#include <string>

// Whether a player may bear a name. Words are found in spite of another script, width or spacing.
namespace NameValidator {
constexpr int MaxLength = 10; // in units of UTF-16

enum class RestrictLevel { None = 0, Warning = 1, Prohibition = 2 };
RestrictLevel ValidateName(const std::string& name);

std::string Convert(const std::string& text); // the form in which names are compared
bool IsEmptyName(const std::string& text);    // nothing but spaces
} // namespace NameValidator
