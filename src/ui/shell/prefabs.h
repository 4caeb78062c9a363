#pragma once
#include "ui/living.h"

// A screen, dialog, scene or shared widget that code opens by name. The name stands beside the class, the template
// beside what the class does:
//   store.h     PREFAB_KEYS(StoreViewController)
//   store.cpp   PREFAB(StoreViewController, "screens/pantry/Store.qml", StoreViewController)
// Who opens it includes that header, or says PREFAB_KEYS itself where the name is all it needs.
// What is opened without a template, and a name that is given twice, do not link.
struct PrefabKey {
    const char* Name;
    const char* File;
    std::unique_ptr<Controller> (*Make)(); // none: a template without a controller
    bool operator==(const PrefabKey&) const = default;
    static std::vector<PrefabKey>& All(); // filled before main
};

// clang-format off
#define PREFAB_KEYS(...) namespace Prefab { extern const PrefabKey __VA_ARGS__; }
#define PREFAB_ENTRY(key, file, make)                                                                                \
    PREFAB_KEYS(key)                                                                                                 \
    constinit const PrefabKey Prefab::key{#key, file, make};                                                         \
    static const bool prefab##key = (PrefabKey::All().push_back(Prefab::key), true);
#define PREFAB(key, file, Class)                                                                                     \
    PREFAB_ENTRY(key, file, [] { return std::unique_ptr<Controller>(new ::Class); })
#define PREFAB_ITEM(key, file) PREFAB_ENTRY(key, file, nullptr)
// clang-format on
