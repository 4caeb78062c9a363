#pragma once
#include "base/record.h"

// "?gacha_id=5" from the members of a record, or nothing from an empty one. Values are escaped as UTF-8.
std::string queryOf(const Fields& fields, const void* record);
template <class T> std::string queryOf(const T& record) { return queryOf(T::fields(), &record); }
std::string escapeUrl(std::string_view text);
