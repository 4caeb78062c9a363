#pragma once
// Records from and to JSON. A number may be null (0), a text too (empty); unknown keys are passed over, missing ones
// leave their member as it is.
#include "record.h"

struct JsonIn { // any record, list or dictionary to write
    const void* data;
    Visit visit;
    template <class T> JsonIn(const T& value) : data(&value), visit(::visit<T>) {}
};
struct JsonOut { // any to read into
    void* data;
    Visit visit;
    void (*renew)(void* data);
    template <class T>
        requires(!std::is_same_v<std::remove_const_t<T>, JsonOut>)
    JsonOut(T& value) : data(&value), visit(::visit<T>), renew([](void* data) { *static_cast<T*>(data) = T{}; }) {}
};

enum class Nulls { Written, LeftOut };
std::string toJson(JsonIn value, Nulls nulls = Nulls::Written);
// False: the text is no JSON of this form. `OrNothing`: what stands where a text belongs reads as an empty one.
enum class Strings { Only, OrNothing };
bool fromJson(std::string_view json, JsonOut value, Strings strings = Strings::Only);
