/*
 * Builds the one form of refusal: the error's number and name as JSON.
 */
#include "answers.h"
#include "base/json.h"

Reply refusal(ApiErrorCode code, int status) {
    const ApiError error{
        .code = int(code), .name = std::string(errorName(code)), .message = "The server refuses this request."};
    return {.status = status, .body = toJson(error)};
}
