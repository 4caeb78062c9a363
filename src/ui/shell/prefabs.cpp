/*
 * Keeps one list of registered keys, built at the first call, so static initialisers can fill it
 * in whatever order they run.
 */
#include "prefabs.h"

std::vector<PrefabKey>& PrefabKey::All() {
    static std::vector<PrefabKey> all;
    return all;
}
