/*
 * Finds the fault that the next request meets, and builds the replies of those that prevent an
 * answer.
 */
#include "faults.h"
#include "answers.h"
#include "http_server.h"

Reply Fault::reply() const {
    if (kind == "error") return refusal(ApiErrorCode(code), 500);
    return {.status = kind == "closed" ? 503 : 500};
}

Fault Faults::take(const std::string& path) {
    if (path.starts_with("/test/")) return {};
    for (auto at = _faults.begin(); at != _faults.end(); ++at) {
        if (at->path != "*" && at->path != path) continue;
        Fault fault = *at;
        // A fault with times 1 goes after this use; 0 or less is not counted down.
        if (at->times > 0 && --at->times == 0) _faults.erase(at);
        return fault;
    }
    return {};
}
