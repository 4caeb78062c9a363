#pragma once
// One list of members makes a record: the struct, its equality and the table of fields that every job
// (JSON, cache bytes, hash, log text) walks. A job is one subclass of Visitor, compiled once for all records.
//
//   RECORD(SkillsMaster, (int, id), (std::string, asset), (int, kind, 1), (Gap, _3), (List<int>, args))
//
// A member is (type, name) or (type, name, default). A type with a comma in it needs an alias.
#include <algorithm>
#include <cstddef>
#include <cstdint>
#include <optional>
#include <stdexcept>
#include <string>
#include <string_view>
#include <type_traits>
#include <vector>

struct Visitor;
using Visit = void (*)(Visitor&, void*);

struct Field {
    std::string_view name;
    size_t at;
    Visit visit;    // none: an empty slot of the binary layout, kept for files of older versions
    size_t rawSize; // of a number whose bytes in memory are those of the binary layout; 0: any other member
};
using Fields = std::vector<Field>;

// A list that the other side left out is an empty one.
template <class T> using List = std::vector<T>;

// Insertion-ordered dictionary. Small by nature, so a plain list of pairs serves.
template <class K, class V> struct Dictionary {
    struct Entry {
        K key{};
        V value{};
        bool operator==(const Entry&) const = default;
    };
    std::vector<Entry> entries;

    V* find(const K& key) {
        for (auto& e : entries)
            if (e.key == key) return &e.value;
        return nullptr;
    }
    const V* find(const K& key) const { return const_cast<Dictionary*>(this)->find(key); }
    V& operator[](const K& key) {
        if (V* value = find(key)) return *value;
        return entries.emplace_back(Entry{key, {}}).value;
    }
    bool erase(const K& key) {
        return std::erase_if(entries, [&](auto& e) { return e.key == key; }) > 0;
    }
    size_t size() const { return entries.size(); }
    bool distinct() const {
        std::vector<const K*> keys;
        for (auto& e : entries) keys.push_back(&e.key);
        std::ranges::sort(keys, {}, [](auto* key) -> const K& { return *key; });
        return std::ranges::adjacent_find(keys, [](auto* a, auto* b) { return *a == *b; }) == keys.end();
    }
    auto begin() { return entries.begin(); }
    auto end() { return entries.end(); }
    auto begin() const { return entries.begin(); }
    auto end() const { return entries.end(); }
    bool operator==(const Dictionary&) const = default;
};

struct Items { // how a visitor walks a list without knowing its type
    size_t size;
    void* (*at)(void* list, size_t index);
    void* (*add)(void* list);
    void (*clear)(void* list);
    void (*reserve)(void* list, size_t size);
    Visit visit;
    size_t itemSize, rawSize;
};

struct Entries { // the same for a dictionary
    size_t size;
    void* (*key)(void* dictionary, size_t index);
    void* (*value)(void* dictionary, size_t index);
    void (*add)(void* dictionary);
    bool (*distinct)(void* dictionary); // no two keys are equal
    bool numericKey;
    Visit visitKey, visitValue;
};

struct Visitor {
    virtual ~Visitor() = default;
    virtual void number(int64_t& n, int bytes) = 0;
    virtual void text(std::string& s) = 0;
    virtual bool filled(bool is, bool record) = 0; // optional members: whether a value follows
    virtual void list(void* list, const Items& items) = 0;
    virtual void dictionary(void* dictionary, const Entries& entries) = 0;
    virtual void record(void* p, const Fields& fields, bool plain) = 0;
};

template <class T> constexpr size_t rawSizeOf =
    (std::is_integral_v<T> && sizeof(T) > 1) || std::is_enum_v<T> ? sizeof(T) : 0;

template <class T> void visit(Visitor& v, void* p) {
    T& m = *static_cast<T*>(p);
    if constexpr (requires { T::fields(); }) {
        v.record(p, T::fields(), requires { T::plainLayout; });
    } else if constexpr (std::is_same_v<T, std::string>) {
        v.text(m);
    } else if constexpr (requires { m.emplace_back(); }) {
        using E = typename T::value_type;
        v.list(p,
               {m.size(), [](void* l, size_t i) -> void* { return &(*static_cast<T*>(l))[i]; },
                [](void* l) -> void* { return &static_cast<T*>(l)->emplace_back(); },
                [](void* l) { static_cast<T*>(l)->clear(); },
                [](void* l, size_t size) { static_cast<T*>(l)->reserve(size); }, visit<E>, sizeof(E), rawSizeOf<E>});
    } else if constexpr (requires { typename T::Entry; }) {
        using E = typename T::Entry;
        v.dictionary(p, {m.size(), [](void* d, size_t i) -> void* { return &static_cast<T*>(d)->entries[i].key; },
                         [](void* d, size_t i) -> void* { return &static_cast<T*>(d)->entries[i].value; },
                         [](void* d) { static_cast<T*>(d)->entries.emplace_back(); },
                         [](void* d) { return static_cast<T*>(d)->distinct(); }, std::is_integral_v<decltype(E::key)>,
                         visit<decltype(E::key)>, visit<decltype(E::value)>});
    } else if constexpr (requires { m.has_value(); }) {
        using E = typename T::value_type;
        if (v.filled(m.has_value(), requires { E::fields(); })) ::visit<E>(v, m ? &*m : &m.emplace());
        else m.reset();
    } else {
        static_assert(std::is_integral_v<T> || std::is_enum_v<T>, "no record member of this type");
        int64_t n = int64_t(m);
        v.number(n, sizeof m);
        m = T(n);
        const bool fits = std::is_same_v<T, bool> || int64_t(m) == n || (std::is_unsigned_v<T> && n < 0);
        if (!fits) throw std::range_error("a number too large for its member");
    }
}

struct Gap { // an empty slot
    bool operator==(const Gap&) const = default;
};
template <class T> constexpr Visit visitOf = visit<T>;
template <> inline constexpr Visit visitOf<Gap> = nullptr;

// clang-format off
#define RECORD_ONCE(...) __VA_ARGS__
#define RECORD_MORE(...) RECORD_ONCE(RECORD_ONCE(RECORD_ONCE(RECORD_ONCE(__VA_ARGS__))))
#define RECORD_MOST(...) RECORD_MORE(RECORD_MORE(RECORD_MORE(RECORD_MORE(__VA_ARGS__))))
#define RECORD_MANY(...) RECORD_MOST(RECORD_MOST(RECORD_MOST(RECORD_MOST(__VA_ARGS__))))
#define RECORD_STEP(M, a, ...) M a __VA_OPT__(RECORD_NEXT RECORD_PAREN (M, __VA_ARGS__))
#define RECORD_NEXT() RECORD_STEP
#define RECORD_PAREN ()
#define RECORD_DECLARE(type, name, ...) type name{__VA_ARGS__};
#define RECORD_ENTRY(type, name, ...) {#name, offsetof(Self, name), visitOf<type>, rawSizeOf<type>},

// Members only, for a record that has functions of its own:
//   struct X { RECORD_MEMBERS(X, (int, a)) int twice() const; };
#define RECORD_MEMBERS(Name, ...)                                                                                    \
    using Self = Name;                                                                                               \
    [[maybe_unused]] static constexpr std::string_view recordName = #Name;                                           \
    RECORD_MANY(RECORD_STEP(RECORD_DECLARE, __VA_ARGS__))                                                            \
    static const Fields& fields() {                                                                                  \
        static const Fields f{RECORD_MANY(RECORD_STEP(RECORD_ENTRY, __VA_ARGS__))};                                  \
        return f;                                                                                                    \
    }                                                                                                                \
    bool operator==(const Name&) const = default;

#define RECORD(Name, ...) struct Name { RECORD_MEMBERS(Name, __VA_ARGS__) };

// A record without any member: {} in JSON.
#define EMPTY_RECORD(Name)                                                                                           \
    struct Name {                                                                                                    \
        static const Fields& fields() {                                                                              \
            static const Fields f;                                                                                   \
            return f;                                                                                                \
        }                                                                                                            \
        bool operator==(const Name&) const = default;                                                                \
    };
// clang-format on
