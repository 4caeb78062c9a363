#pragma once
#include <optional>
#include <string>
#include <utility>
#include <vector>

// All files of a ZIP archive in memory, in its order. None when it is damaged or would unpack to more than is sound.
std::optional<std::vector<std::pair<std::string, std::string>>> unzip(const std::string& archive);
