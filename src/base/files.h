#pragma once
#include <optional>
#include <string>

namespace files {
bool exists(const std::string& path);
std::optional<std::string> read(const std::string& path);
// Old or new, never half: written beside the file and then put in its place. False: nothing has changed.
bool write(const std::string& path, const std::string& bytes, bool flush);
void remove(const std::string& path);
} // namespace files
