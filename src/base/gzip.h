#pragma once
#include <optional>
#include <string>
#include <string_view>

std::string gzip(std::string_view plain);
std::optional<std::string> gunzip(std::string_view compressed); // none: damaged, or more than 64 MB
