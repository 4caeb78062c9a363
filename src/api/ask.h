#pragma once
// One bare request to the game server. While it runs the connecting sign shows and touches rest; it is sent once.
// Nothing of its answer reaches the player's records: that is what `send` is for (player/send.h). Only two answers
// wait for a moment of their own, the home's and that of a day's end.
#include "base/json.h"
#include "base/task.h"
#include "endpoints.h"
#include "query.h"

enum class RequestResult { Success, NetworkError, ServerError, Maintenance, Cancel };

struct SendOptions {
    bool PreventErrorDialog = false; // the caller tells the player what the server refused
    bool PreventMaintenanceDialog = false;
    bool Silent = false;    // nobody is told: it will be sent again
    bool Unread = false;    // nobody reads the answer: it may be empty
    bool Connecting = true; // false: something else covers the wait
    int Timeout = 10;       // seconds
    CancelToken Cancel;     // the wait throws Cancelled
};

struct RequestOutcome {
    RequestResult Result = RequestResult::Success;
    ApiErrorCode ErrorCode = ApiErrorCode::None; // of a ServerError
    explicit operator bool() const { return Result == RequestResult::Success; }
};

template <class Response> struct Answer : RequestOutcome {
    Response response;
    const Response* operator->() const { return &response; }
    const Response& operator*() const { return response; }
};

// The standard message of a server error, for a caller that has prevented it and met a code it does not know.
void ShowErrorDialog(const RequestOutcome& outcome);

// `content` is the body of a POST, the query of a GET. `says`: an answer without a body is none.
Task<RequestOutcome> exchange(ApiName api, std::string content, JsonOut response, bool says, SendOptions options);

template <ApiName api> Task<Answer<ResponseOf<api>>> ask(RequestOf<api> request = {}, SendOptions options = {}) {
    const bool posts = apiInfo(api).method == ApiMethod::Post;
    const Nulls nulls = api == ApiName::RestaurantFinish ? Nulls::LeftOut : Nulls::Written; // as servers expect it
    Answer<ResponseOf<api>> answer;
    static_cast<RequestOutcome&>(answer) =
        co_await exchange(api, posts ? toJson(request, nulls) : queryOf(request), answer.response,
                          !ResponseOf<api>::fields().empty(), std::move(options));
    if (!answer) answer.response = {}; // what was read before the fault
    co_return answer;
}
