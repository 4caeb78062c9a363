#pragma once
#include <optional>
#include <string>
#include <string_view>

namespace crypto {
std::string md5(std::string_view bytes); // in lower-case hexadecimal digits
std::string sha256(std::string_view bytes);
std::string randomBytes(size_t count);

std::string base64(std::string_view bytes);
std::optional<std::string> fromBase64(std::string_view text);

// Local files: AES-128-CBC under a key from the build's password and a fresh salt.
std::string encrypt(const std::string& plain);
std::optional<std::string> decrypt(std::string_view file);
} // namespace crypto
