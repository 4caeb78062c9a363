/*
 * Turns a record into one line of text by sending a visitor through its fields. describe() puts
 * the name in front, and Describer appends each value to the same string, so nested records come
 * out inside the outer one's braces.
 */
#include "describe.h"

namespace {
std::string pascalCase(std::string_view name) { // position_x → PositionX
    std::string out;
    bool upper = true;
    for (char c : name) {
        // Only a to z are raised, by the fixed ASCII distance of 32; other characters pass
        // unchanged, and underscores vanish.
        if (c != '_') out += upper && c >= 'a' && c <= 'z' ? char(c - 32) : c;
        upper = c == '_';
    }
    return out;
}

struct Describer : Visitor {
    std::string out;
    // A width of one byte marks a truth value.
    void number(int64_t& n, int bytes) override { out += bytes > 1 ? std::to_string(n) : n ? "true" : "false"; }
    void text(std::string& s) override { out += s; }
    bool filled(bool is, bool) override { return is; }
    void list(void*, const Items&) override { out += "List"; }
    void dictionary(void*, const Entries&) override { out += "Dictionary"; }
    void record(void* p, const Fields& fields, bool) override {
        out += "{ ";
        for (auto& field : fields) {
            if (!field.visit) continue;
            out += pascalCase(field.name) + " = ";
            field.visit(*this, static_cast<char*>(p) + field.at);
            out += ", ";
        }
        // Every field leaves a separator behind, so just the last one has to go; a record without
        // fields has none.
        if (out.ends_with(", ")) out.erase(out.size() - 2);
        out += " }";
    }
};
} // namespace

std::string describe(std::string_view name, JsonIn record) {
    Describer describer;
    describer.out.append(name).append(" ");
    record.visit(describer, const_cast<void*>(record.data)); // a writer changes nothing
    return std::move(describer.out);
}
