#pragma once
#include <string>

// The signature of a request over its path, without root and query, and its body exactly as sent. Client and server
// share the key: the build setting REQUEST_KEY.
std::string signRequest(std::string_view path, std::string_view body);
std::string signRequest(std::string_view path, std::string_view body, const std::string& key);
inline constexpr const char* SignatureHeader = "X-VARDOSK";
