/*
 * Reads and writes JSON through the visitors that records, lists and dictionaries accept.
 * fromJson() sets a Reader on the document's root; before each nested visit, `now` is moved to the
 * value to be read, and any fault is thrown and becomes false at the top. toJson() sends a Writer
 * over the data, which appends to one string. The parser goes forward only, so values have to be
 * read in the order in which they stand.
 */
#include "json.h"
#include <charconv>
#include <simdjson.h>
#include <utility>

using namespace simdjson;

namespace {
struct Malformed : std::exception {};

// Turns the parser's error codes into an exception, so the readers below need no checks of their
// own.
template <class T> T need(simdjson_result<T> result) {
    T value;
    if (std::move(result).get(value)) throw Malformed{};
    return value;
}

struct Reader : Visitor {
    ondemand::value now;
    Strings strings = Strings::Only;
    bool root = true;                    // the parser cannot ask the whole document whether it is null
    std::optional<std::string_view> key; // while a dictionary's key is read

    // The first call answers false without asking the parser and clears `root`; later calls look
    // at the value. fromJson() has already dealt with a null document.
    bool isNull() { return !std::exchange(root, false) && now.is_null(); }

    bool isEmptyArray() { // some servers write an empty dictionary so
        if (need(now.type()) != ondemand::json_type::array) return false;
        // An array with elements cannot stand for a dictionary, so it fails the whole reading.
        if (need(now.count_elements()) != 0) throw Malformed{};
        return true;
    }

    void number(int64_t& n, int) override {
        // Keys of a dictionary are always strings in JSON. The whole key has to be a number: "12"
        // is read, "12a" is refused.
        if (key) {
            const auto [end, fault] = std::from_chars(key->data(), key->data() + key->size(), n);
            if (fault != std::errc{} || end != key->data() + key->size()) throw Malformed{};
            return;
        }
        switch (need(now.type())) {
        case ondemand::json_type::null: n = 0; break;
        case ondemand::json_type::boolean: n = need(now.get_bool()); break;
        case ondemand::json_type::number: {
            // Numbers such as 3.0 or 1e3 are no integers to the parser; they are read as doubles
            // and cut toward zero, so 2.9 gives 2.
            if (!now.get_int64().get(n)) break;
            const double d = need(now.get_double());
            // The bounds lie just inside the 64-bit range, as converting a double beyond it is
            // undefined. Written this way, the test refuses NaN as well.
            if (!(d > -9e18 && d < 9e18)) throw Malformed{};
            n = int64_t(d);
            break;
        }
        default: throw Malformed{};
        }
    }
    void text(std::string& s) override {
        if (key) s = *key;
        else if (isNull() || (strings == Strings::OrNothing && need(now.type()) != ondemand::json_type::string))
            s.clear();
        else s = need(now.get_string());
    }
    bool filled(bool, bool) override { return !isNull(); }
    void list(void* list, const Items& items) override {
        // Null leaves the list as it was, while an empty array clears it.
        if (isNull()) return;
        items.clear(list);
        for (auto element : need(now.get_array())) {
            now = need(std::move(element));
            items.visit(*this, items.add(list));
        }
    }
    void dictionary(void* dictionary, const Entries& entries) override {
        if (isNull() || isEmptyArray()) return;
        // Unlike a list, a dictionary is not cleared here: new entries are placed after those it
        // already holds.
        size_t index = entries.size;
        for (auto entry : need(now.get_object())) {
            auto field = need(std::move(entry));
            entries.add(dictionary);
            // While `key` is set, number() and text() read from it instead of `now`. It must be
            // reset before the value is visited, or the value would be read from the key again.
            key = need(field.unescaped_key());
            entries.visitKey(*this, entries.key(dictionary, index));
            key.reset();
            now = field.value();
            entries.visitValue(*this, entries.value(dictionary, index++));
        }
    }
    void record(void* p, const Fields& fields, bool) override {
        if (isNull()) return;
        // The search starts behind the last match and wraps around. With fields A, B, C and the
        // input A, C, B, C leaves `next` at 3, so the search for B starts over at 0 and finds it
        // on the second try. Input in declared order matches at the first try.
        size_t next = 0; // most senders keep the declared order
        for (auto entry : need(now.get_object())) {
            auto field = need(std::move(entry));
            const std::string_view name = need(field.unescaped_key());
            for (size_t tried = 0; tried < fields.size(); ++tried) {
                const size_t i = next + tried < fields.size() ? next + tried : next + tried - fields.size();
                // A name that matches no field falls through the loop; its value stays unread and
                // the parser skips it.
                if (fields[i].name != name || !fields[i].visit) continue;
                now = field.value();
                fields[i].visit(*this, static_cast<char*>(p) + fields[i].at);
                next = i + 1;
                break;
            }
        }
    }
};

// Appends each value to `out`. `isNull` reports back to record() whether the field just visited
// came out as null, so that it can be taken away again.
struct Writer : Visitor {
    std::string out;
    Nulls nulls = Nulls::Written;
    bool isKey = false, isNull = false;

    void number(int64_t& n, int bytes) override {
        const std::string digits = bytes == 1 ? (n ? "true" : "false") : std::to_string(n);
        // JSON allows only strings as keys, so the number 7 is written as "7" there.
        out += isKey ? '"' + digits + '"' : digits;
    }
    void text(std::string& s) override {
        static const char* hex = "0123456789abcdef";
        out += '"';
        for (unsigned char c : s) {
            if (c == '"' || c == '\\') out += '\\', out += char(c);
            else if (c == '\n') out += "\\n";
            else if (c < 0x20) out += "\\u00", out += hex[c >> 4], out += hex[c & 15];
            else out += char(c);
        }
        out += '"';
    }
    bool filled(bool is, bool) override {
        isNull = !is;
        if (!is) out += "null";
        return is;
    }
    void list(void* list, const Items& items) override {
        out += '[';
        for (size_t i = 0; i < items.size; ++i) {
            if (i) out += ',';
            items.visit(*this, items.at(list, i));
        }
        out += ']';
        // A null as last element would otherwise mark the list itself as null, and record() would
        // drop the whole field.
        isNull = false;
    }
    void dictionary(void* dictionary, const Entries& entries) override {
        out += '{';
        for (size_t i = 0; i < entries.size; ++i) {
            if (i) out += ',';
            isKey = true;
            entries.visitKey(*this, entries.key(dictionary, i));
            isKey = false;
            out += ':';
            entries.visitValue(*this, entries.value(dictionary, i));
        }
        out += '}';
        isNull = false;
    }
    void record(void* p, const Fields& fields, bool) override {
        out += '{';
        bool first = true;
        for (auto& field : fields) {
            if (!field.visit) continue;
            // Taken before the comma, so that cutting back removes comma, name and null together.
            // With a = null and b = 2, `first` is still true after a is cut, and the result is
            // {"b":2} without a stray comma.
            const size_t start = out.size();
            if (!first) out += ',';
            out.append("\"").append(field.name).append("\":");
            isNull = false;
            field.visit(*this, static_cast<char*>(p) + field.at);
            if (isNull && nulls == Nulls::LeftOut) out.resize(start);
            else first = false;
        }
        out += '}';
        isNull = false;
    }
};
} // namespace

std::string toJson(JsonIn value, Nulls nulls) {
    Writer writer;
    writer.nulls = nulls;
    value.visit(writer, const_cast<void*>(value.data)); // a writer changes nothing
    return std::move(writer.out);
}

// A failure can come midway: members read before it keep their new values, so after false the
// target may be partly filled.
bool fromJson(std::string_view json, JsonOut value, Strings strings) {
    // Kept per thread to reuse its buffers; a parser can serve only one document at a time.
    thread_local ondemand::parser parser;
    // simdjson reads some bytes past the end of the text, so it needs a copy with room behind it.
    const padded_string padded(json);
    try {
        auto document = need(parser.iterate(padded));
        const auto type = need(document.type());
        if (type == ondemand::json_type::null) return true; // nothing is said
        // A bare number, text or truth value is refused as a document.
        if (type != ondemand::json_type::object && type != ondemand::json_type::array) return false;
        Reader reader;
        reader.now = need(document.get_value());
        reader.strings = strings;
        value.visit(reader, value.data);
        return document.current_location().error() == OUT_OF_BOUNDS; // nothing follows
    } catch (const std::exception&) { // of this reader, of the parser, or a number too large
        return false;
    }
}
