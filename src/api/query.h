#pragma once
#include "base/record.h"

// "?gacha_id=5" from the members of a record, or nothing from an empty one. Values are escaped as UTF-8.
std::string queryOf(const Fields& fields, void* record);
std::string escapeUrl(std::string_view text);
