#include "signature.h"
#include <openssl/sha.h>

static std::string sha256(const std::string& text) {
    unsigned char digest[SHA256_DIGEST_LENGTH];
    SHA256(reinterpret_cast<const unsigned char*>(text.data()), text.size(), digest);
    std::string hex;
    for (unsigned char byte : digest) {
        hex += "0123456789abcdef"[byte >> 4];
        hex += "0123456789abcdef"[byte & 15];
    }
    return hex;
}

std::string signRequest(std::string_view path, std::string_view body) {
    std::string text(path);
    text += body;
    for (int round = 0; round < 12; ++round) text = sha256(text + TARVIK_REQUEST_KEY);
    return text;
}
