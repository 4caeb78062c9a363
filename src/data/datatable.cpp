/*
 * Finds the place of a row by binary search in pairs of id and place, which finish must have
 * sorted first.
 */
#include "datatable.h"

void IdIndex::finish() {
    if (!std::is_sorted(_places.begin(), _places.end())) std::sort(_places.begin(), _places.end());
}

int IdIndex::find(int id) const {
    // INT32_MAX sorts behind the places of this id, so the pair before it is the last row with
    // that id: (7, 0) and (7, 3) give 3.
    const auto behind = std::upper_bound(_places.begin(), _places.end(), std::pair(id, INT32_MAX));
    return behind != _places.begin() && behind[-1].first == id ? behind[-1].second : -1;
}
