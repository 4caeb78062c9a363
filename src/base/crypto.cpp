/*
 * Wraps OpenSSL for digests, random bytes, base64 and the encryption of local files. An encrypted
 * file is 16 bytes of salt, 16 of vector, then the cipher text, with some bytes of salt and vector
 * exchanged. encrypt() and decrypt() share keyFrom(), exchange() and run(), so a change to any of
 * these makes existing files unreadable.
 */
#include "crypto.h"
#include <algorithm>
#include <array>
#include <memory>
#include <openssl/evp.h>
#include <openssl/rand.h>
#include <stdexcept>

namespace {
using Block = std::array<unsigned char, 16>;
using Cipher = std::unique_ptr<EVP_CIPHER_CTX, decltype(&EVP_CIPHER_CTX_free)>;

// The same salt and password give the same key, so only the salt needs to be stored. The iteration
// count is part of the file format.
Block keyFrom(const Block& salt) {
    static constexpr std::string_view password = TARVIK_STORE_PASSWORD; // a setting of the build
    Block key;
    PKCS5_PBKDF2_HMAC_SHA1(password.data(), int(password.size()), salt.data(), int(salt.size()), 13, int(key.size()),
                           key.data());
    return key;
}

// Salt and vector lie in the file with some of their bytes exchanged; the same step turns them back.
void exchange(Block& salt, Block& vector) {
    // Each swap touches one index in both blocks, so a second call with the same places restores
    // them, whatever their order.
    for (int place : {TARVIK_STORE_EXCHANGED}) std::swap(salt[size_t(place)], vector[size_t(place)]);
}

// One whole text through the cipher; empty when it does not decrypt.
std::optional<std::string> run(bool encrypting, const Block& key, const Block& vector, std::string_view in) {
    Cipher cipher(EVP_CIPHER_CTX_new(), EVP_CIPHER_CTX_free);
    // Padding adds 1 to 16 bytes: 5 bytes become 16, and 16 become 32. One spare block is
    // therefore enough in either direction.
    std::string out(in.size() + 16, '\0');
    auto* to = reinterpret_cast<unsigned char*>(out.data());
    int first = 0, last = 0;
    // The final step writes behind what the update wrote, hence the offset. When decrypting it
    // also checks the padding, which is where a wrong key usually shows.
    if (!EVP_CipherInit_ex(cipher.get(), EVP_aes_128_cbc(), nullptr, key.data(), vector.data(), encrypting) ||
        !EVP_CipherUpdate(cipher.get(), to, &first, reinterpret_cast<const unsigned char*>(in.data()),
                          int(in.size())) ||
        !EVP_CipherFinal_ex(cipher.get(), to + first, &last))
        return {};
    // Cuts the spare room off; for decrypted text this also drops the padding.
    out.resize(size_t(first + last));
    return out;
}
} // namespace

namespace crypto {
static std::string digest(const EVP_MD* kind, std::string_view bytes) {
    std::array<unsigned char, EVP_MAX_MD_SIZE> digest;
    unsigned length = 0;
    EVP_Digest(bytes.data(), bytes.size(), digest.data(), &length, kind, nullptr);
    std::string hex;
    // High half first: byte 0x3f gives "3f".
    for (unsigned i = 0; i < length; ++i)
        (hex += "0123456789abcdef"[digest[i] >> 4]) += "0123456789abcdef"[digest[i] & 15];
    return hex;
}

std::string md5(std::string_view bytes) { return digest(EVP_md5(), bytes); }
std::string sha256(std::string_view bytes) { return digest(EVP_sha256(), bytes); }

std::string randomBytes(size_t count) {
    std::string bytes(count, '\0');
    if (RAND_bytes(reinterpret_cast<unsigned char*>(bytes.data()), int(count)) != 1)
        throw std::runtime_error("no random numbers");
    return bytes;
}

std::string base64(std::string_view bytes) {
    // Every 3 bytes begun take 4 characters: 5 bytes need (5 + 2) / 3 * 4 = 8, and 1 more for the
    // zero, which the resize cuts off again.
    std::string text((bytes.size() + 2) / 3 * 4 + 1, '\0'); // the library ends it with a zero
    text.resize(size_t(EVP_EncodeBlock(reinterpret_cast<unsigned char*>(text.data()),
                                       reinterpret_cast<const unsigned char*>(bytes.data()), int(bytes.size()))));
    return text;
}

std::optional<std::string> fromBase64(std::string_view text) {
    std::string bytes(text.size() / 4 * 3, '\0');
    // Text whose length is no multiple of 4 is refused here, because -1 can never equal the
    // expected size. Empty text passes and gives empty bytes.
    const int length = text.size() % 4
                           ? -1
                           : EVP_DecodeBlock(reinterpret_cast<unsigned char*>(bytes.data()),
                                             reinterpret_cast<const unsigned char*>(text.data()), int(text.size()));
    if (length != int(bytes.size())) return {};
    // The library decodes each '=' as zero bits and counts it in the length. "TQ==" yields 3
    // bytes, of which two are dropped, leaving "M".
    for (int i = 0; i < 2 && text.ends_with('='); i++, text.remove_suffix(1)) bytes.pop_back();
    return bytes;
}

std::string encrypt(const std::string& plain) {
    const std::string random = randomBytes(32);
    Block salt, vector;
    std::copy_n(random.begin(), 16, salt.begin());
    std::copy_n(random.begin() + 16, 16, vector.begin());
    const auto text = run(true, keyFrom(salt), vector, plain);
    if (!text) throw std::runtime_error("encryption failed");
    // Only after the key is derived and the text encrypted: both need the blocks as they were
    // drawn. decrypt() exchanges first for the same reason.
    exchange(salt, vector);
    return std::string(salt.begin(), salt.end()) + std::string(vector.begin(), vector.end()) + *text;
}

std::optional<std::string> decrypt(std::string_view file) {
    // Salt, vector and at least one cipher block make 48; even an empty text is padded to a whole
    // block. All three parts are multiples of 16.
    if (file.size() < 48 || file.size() % 16 != 0) return {};
    Block salt, vector;
    std::copy_n(file.begin(), 16, salt.begin());
    std::copy_n(file.begin() + 16, 16, vector.begin());
    exchange(salt, vector);
    return run(false, keyFrom(salt), vector, file.substr(32));
}
} // namespace crypto
