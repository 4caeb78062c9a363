/*
 * Turns values into compact bytes and back by walking the field tables with visitors. pack() lets
 * Packer append to one string; unpack() lets Unpacker move a cursor through the input and throw on
 * what does not fit, which becomes false. Clear empties the members that a file lacks. Packer and
 * Unpacker must agree on lengths, padding and the mark for a missing record, so a change to one
 * needs its counterpart in the other.
 */
#include "pack.h"
#include "utf.h"
#include <cstdlib>
#include <cstring>
#include <tuple>
#include <utility>

// A member that a file lacks reads as 0 or as an empty text, whatever a new record begins with; lists and records
// keep what a new one has.
namespace {
// Stands where a record's member count would be. The reader accepts counts up to 249 only, so the
// two cannot be confused.
constexpr unsigned char NoObject = 255;
constexpr size_t MostSlots = 249;

struct Clear : Visitor {
    void number(int64_t& n, int) override { n = 0; }
    void text(std::string& s) override { s.clear(); }
    // False makes visit() reset the optional member.
    bool filled(bool, bool) override { return false; }
    void list(void*, const Items&) override {}
    void dictionary(void*, const Entries&) override {}
    void record(void*, const Fields&, bool) override {}
};

struct Packer : Visitor {
    std::string out;
    bool pad = false; // before an 8-byte value with a 4-byte key

    // Takes the lowest bytes of n as they lie in memory, which relies on a little-endian machine.
    void put(int64_t n, int bytes) { out.append(reinterpret_cast<const char*>(&n), size_t(bytes)); }
    void number(int64_t& n, int bytes) override {
        // The flag is dropped by the first number, whatever its size. A 4-byte key with an 8-byte
        // value thus takes 4 + 4 + 8 = 16 bytes.
        if (std::exchange(pad, false) && bytes == 8) put(0, 4);
        put(n, bytes);
    }
    void text(std::string& s) override {
        if (s.empty()) return put(0, 4);
        // The complement is negative and so marks UTF-8: "abc" gives -4, then 3 UTF-16 units, then
        // its three bytes.
        put(~int64_t(s.size()), 4);
        put(int64_t(utf16Length(s)), 4);
        out += s;
    }
    // The answer must be `is` itself, as true would make visit() create a value in an empty
    // optional. A missing text or list is written like an empty one and reads back as that.
    bool filled(bool is, bool record) override {
        if (!is) record ? put(NoObject, 1) : put(0, 4);
        return is;
    }
    void list(void* list, const Items& items) override {
        put(int64_t(items.size), 4);
        for (size_t i = 0; i < items.size; ++i) items.visit(*this, items.at(list, i));
    }
    void dictionary(void* dictionary, const Entries& entries) override {
        put(int64_t(entries.size), 4);
        for (size_t i = 0; i < entries.size; ++i) {
            const size_t start = out.size();
            entries.visitKey(*this, entries.key(dictionary, i));
            pad = entries.numericKey && out.size() == start + 4;
            entries.visitValue(*this, entries.value(dictionary, i));
            pad = false;
        }
    }
    // 100 is the single byte 0x64; 200 is 0x84 and two bytes; 40000 is 0x82 and four.
    static void length(std::string& to, size_t n) {
        const int bytes = n <= 127 ? 1 : n <= 32767 ? 2 : 4;
        if (bytes > 1) to += bytes == 2 ? '\x84' : '\x82';
        to.append(reinterpret_cast<const char*>(&n), size_t(bytes));
    }
    // The lengths stand before the members but are known only after them, so the head is inserted
    // last. An int of 5 and an empty text give 02 04 04, then 05 00 00 00, then four zero bytes.
    void record(void* p, const Fields& fields, bool plain) override {
        const size_t start = out.size();
        std::string head(1, char(fields.size()));
        for (auto& field : fields) {
            const size_t before = out.size();
            // An empty slot writes no bytes but still gets its length of 0, which keeps later
            // members in their places.
            if (field.visit) field.visit(*this, static_cast<char*>(p) + field.at);
            if (!plain) length(head, out.size() - before);
        }
        out.insert(start, head);
    }
};

struct Damaged : std::exception {};

// Copied, because the bytes may lie at an address that T's alignment forbids.
template <class T> T load(const char* from) {
    T n;
    std::memcpy(&n, from, sizeof n);
    return n;
}

struct Unpacker : Visitor {
    const char *at, *end;
    bool pad = false; // before an 8-byte value with a 4-byte key

    explicit Unpacker(std::string_view bytes) : at(bytes.data()), end(at + bytes.size()) {}
    size_t left() const { return size_t(end - at); }
    const char* take(size_t n) {
        // Compared with what is left, before the pointer moves, so a huge n cannot carry it past
        // the end.
        if (n > left()) throw Damaged{};
        return std::exchange(at, at + n);
    }
    int64_t get(int bytes) {
        const char* from = take(size_t(bytes));
        return bytes == 8   ? load<int64_t>(from)
               : bytes == 4 ? load<int32_t>(from)
               : bytes == 2 ? load<int16_t>(from)
                            : load<int8_t>(from);
    }
    void number(int64_t& n, int bytes) override {
        if (std::exchange(pad, false) && bytes == 8) take(4);
        n = get(bytes);
    }
    void text(std::string& s) override {
        const int64_t n = get(4);
        if (n == 0 || n == -1) return s.clear();
        if (n > 0) { // older files: UTF-16
            const char* units = take(size_t(n) * 2);
            s = fromUtf16(units, size_t(n));
            return;
        }
        take(4); // the length in UTF-16 units
        const size_t bytes = size_t(~n);
        s.assign(take(bytes), bytes);
    }
    bool filled(bool, bool record) override {
        // The byte is only looked at: unless it is the mark, it is the member count that record()
        // reads next.
        if (!record || left() == 0 || static_cast<unsigned char>(*at) != NoObject) return true;
        ++at;
        return false;
    }
    // -1 stands for no list at all; list() and dictionary() then leave the member as it was.
    int64_t count() {
        const int64_t n = get(4);
        if (n < -1 || n > int64_t(left())) throw Damaged{}; // each element takes a byte at least
        return n;
    }
    void list(void* list, const Items& items) override {
        const int64_t n = count();
        if (n < 0) return;
        items.clear(list);
        // No more memory than the bytes are worth, whatever the count says.
        items.reserve(list, std::min(size_t(n), 8 * left() / items.itemSize));
        // Such numbers have the same bytes in memory as in the file, so the visitor call for each
        // is spared.
        if (items.rawSize == 4) {
            for (int64_t i = 0; i < n; ++i) std::memcpy(items.add(list), take(4), 4);
            return;
        }
        for (int64_t i = 0; i < n; ++i) items.visit(*this, items.add(list));
    }
    void dictionary(void* dictionary, const Entries& entries) override {
        const int64_t n = count();
        // New entries go behind those already there, whereas list() clears first. A key that
        // repeats an existing one therefore fails below as well.
        size_t index = entries.size;
        for (int64_t i = 0; i < n; ++i, ++index) {
            entries.add(dictionary);
            const char* start = at;
            entries.visitKey(*this, entries.key(dictionary, index));
            pad = entries.numericKey && at == start + 4;
            entries.visitValue(*this, entries.value(dictionary, index));
            pad = false;
        }
        if (!entries.distinct(dictionary)) throw Damaged{};
    }
    size_t length() {
        const int first = static_cast<signed char>(*take(1));
        // Up to 127 the byte is the length itself. 0x84 reads as -124, which picks sizes[4], a
        // signed 2-byte length.
        if (first >= 0) return size_t(first);
        static constexpr int sizes[] = {-8, 8, -4, 4, -2, 2, -1, 1}; // behind the codes 0x80 to 0x87; below 0: signed
        if (first + 128 >= int(std::size(sizes))) throw Damaged{};
        const int bytes = sizes[first + 128];
        int64_t n = get(std::abs(bytes));
        // get() extends the sign, so the unsigned codes are turned back: FF FF behind 0x85 is
        // 65535, not -1.
        if (bytes == 4) n = uint32_t(n);
        if (bytes == 2) n = uint16_t(n);
        if (bytes == 1) n = uint8_t(n);
        if (n < 0) throw Damaged{};
        return size_t(n);
    }
    void record(void* p, const Fields& fields, bool plain) override {
        const size_t count = static_cast<unsigned char>(*take(1));
        if (count == NoObject) return;
        // Without lengths, unknown members cannot be skipped, so a plain record with more members
        // than are known here fails.
        if (count > MostSlots || (plain && count > fields.size())) throw Damaged{};
        const auto member = [p](const Field& field) { return static_cast<char*>(p) + field.at; };
        if (plain) {
            for (size_t i = 0; i < count; ++i) fields[i].visit(*this, member(fields[i]));
        } else {
            // The count checked above keeps this array within bounds.
            size_t lengths[MostSlots];
            for (size_t i = 0; i < count; ++i) lengths[i] = length();
            for (size_t i = 0; i < count; ++i) {
                const Field* field = i < fields.size() && fields[i].visit ? &fields[i] : nullptr;
                // Taken even for an unknown member or an empty slot, so that the cursor reaches
                // the next one.
                const char* bytes = take(lengths[i]);
                if (!field) continue;
                if (lengths[i] == 0) clear(*field, member(*field));
                else if (lengths[i] == 4 && field->rawSize == 4) std::memcpy(member(*field), bytes, 4); // as most are
                else within(bytes, lengths[i], *field, member(*field));
            }
        }
        for (size_t i = count; i < fields.size(); ++i) clear(fields[i], member(fields[i]));
    }
    static void clear(const Field& field, void* member) {
        Clear clear;
        if (field.visit) field.visit(clear, member);
    }
    void within(const char* bytes, size_t length, const Field& field, void* member) { // it never reads beyond its own
        // Narrowing the end keeps a damaged member out of its neighbours. Bytes it leaves unread
        // are skipped when the cursor returns. After a throw nothing is restored, as unpack() then
        // gives up.
        const auto behind = std::pair(at, end);
        at = bytes;
        end = bytes + length;
        field.visit(*this, member);
        std::tie(at, end) = behind;
    }
};
} // namespace

std::string pack(JsonIn value) {
    Packer packer;
    value.visit(packer, const_cast<void*>(value.data)); // a writer changes nothing
    return std::move(packer.out);
}

// On false the value may be partly overwritten.
bool unpack(std::string_view bytes, JsonOut value) {
    Unpacker unpacker(bytes);
    try {
        value.visit(unpacker, value.data);
    } catch (const std::exception&) { return false; }
    // There is no checksum: a wrong key passes the cipher now and then, and betrays itself by what is left over.
    return unpacker.left() == 0 && bytes != std::string_view("\xff");
}
