#include "prefabs.h"
#include <map>

static std::map<Prefab, PrefabRegister::Entry>& entries() { // filled before main
    static std::map<Prefab, PrefabRegister::Entry> map;
    return map;
}

bool PrefabRegister::Add(Prefab key, Entry entry) { return entries().emplace(key, std::move(entry)).second; }

const PrefabRegister::Entry* PrefabRegister::Find(Prefab key) {
    auto at = entries().find(key);
    return at == entries().end() ? nullptr : &at->second;
}

std::string PrefabRegister::Name(Prefab key) {
    static const char* names[] = {
#define X(name) #name,
        PREFABS(X)
#undef X
    };
    return names[int(key)];
}

std::vector<Prefab> PrefabRegister::Keys() {
    std::vector<Prefab> keys;
    for (auto& [key, entry] : entries()) keys.push_back(key);
    return keys;
}
