#pragma once
#include "base/outside.h"
#include <string_view>

// What stands before the body of a request. It knows no socket, so that the fuzzer can read it, too.
struct RequestHead {
    static constexpr size_t MaxSize = 64 << 10, MaxBody = 64 << 20;
    int status = 0; // 0: more of it has to come; 200: it is whole; else it is refused with this
    std::string method, target;
    HttpHeaders headers;
    size_t size = 0, body = 0; // bytes of each
    bool last = false;         // the client wants no more answers on this connection
};
RequestHead readHead(std::string_view bytes);
