/*
 * Expands the endpoint and error lists into a constant array and a switch, so lookups need no
 * set-up and the returned views and references stay valid for the whole run.
 */
#include "endpoints.h"

std::span<const ApiInfo> apiRegistry() {
#define ENDPOINT(name, method, path) {#name, ApiMethod::method, path},
    static constexpr ApiInfo all[] = {ENDPOINTS(ENDPOINT)};
#undef ENDPOINT
    return all;
}

const ApiInfo& apiInfo(ApiName api) { return apiRegistry()[size_t(api)]; }

std::string_view errorName(ApiErrorCode code) {
    switch (code) {
#define ERROR(code, name)                                                                                            \
    case ApiErrorCode::name: return #name;
        API_ERRORS(ERROR)
#undef ERROR
    case ApiErrorCode::None: break;
    }
    return {};
}
