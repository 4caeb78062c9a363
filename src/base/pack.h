#pragma once
// The bytes of the game's local files. A record writes the length of each member, so that older and newer versions
// read each other's files; one with `plainLayout` writes its members back to back. Input is treated as hostile.
#include "json.h"

std::string pack(JsonIn value);
bool unpack(std::string_view bytes, JsonOut value); // false: damaged, or no value at all
