/*
 * Signs a request by twelve SHA-256 rounds over path and body, each hashing the last result with
 * the key appended.
 */
#include "signature.h"
#include "base/crypto.h"

std::string signRequest(std::string_view path, std::string_view body) {
    return signRequest(path, body, TARVIK_REQUEST_KEY);
}

std::string signRequest(std::string_view path, std::string_view body, const std::string& key) {
    std::string text(path);
    text += body;
    for (int round = 0; round < 12; ++round) text = crypto::sha256(text + key);
    return text;
}
