#pragma once
#include "base/log.h"
#include "base/record.h"

// What the player holds changes only by a list or record that was sent: a missing one is no empty one.
template <class T> bool given(const List<T>& list, const char* name) {
    if (!list.given) logWarningOnce("an answer came without its list ", name);
    return list.given;
}
template <class T> bool given(const std::optional<T>& record, const char* name) {
    if (!record) logWarningOnce("an answer came without its record ", name);
    return record.has_value();
}
