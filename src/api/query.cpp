#include "query.h"
#include <cctype>

std::string escapeUrl(std::string_view text) {
    std::string out;
    for (unsigned char c : text) {
        if (c < 128 && (std::isalnum(c) || std::string_view("-._~").find(char(c)) != std::string_view::npos)) {
            out += char(c);
        } else {
            out += '%';
            out += "0123456789ABCDEF"[c >> 4];
            out += "0123456789ABCDEF"[c & 15];
        }
    }
    return out;
}

namespace {
struct QueryWriter : Visitor { // queries hold numbers and texts only
    std::string out;
    void number(int64_t& n, int) override { out += std::to_string(n); }
    void text(std::string& s) override { out += escapeUrl(s); }
    bool filled(bool is, bool) override { return is; }
    void list(void*, const Items&) override {}
    void dictionary(void*, const Entries&) override {}
    void record(void* p, const Fields& fields, bool) override {
        for (auto& field : fields) {
            out += out.empty() ? '?' : '&';
            (out += field.name) += '=';
            field.visit(*this, static_cast<char*>(p) + field.at);
        }
    }
};
} // namespace

std::string queryOf(const Fields& fields, const void* record) {
    QueryWriter writer;
    writer.record(const_cast<void*>(record), fields, false); // only read
    return writer.out;
}
