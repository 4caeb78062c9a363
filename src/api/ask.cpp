/*
 * Carries one request from its table row to an outcome. exchange builds the signed request,
 * sendOnce races it against cancelling, read sorts the answer into a result, and showMessage tells
 * the player unless the options prevent it. Failures come back as outcomes, while cancelling
 * leaves as the exception Cancelled and shows no message. The message's callback leads to the
 * title, and one message at a time stands for all that fail together.
 */
#include "ask.h"
#include "app_environment.h"
#include "application_status.h"
#include "base/log.h"
#include "base/outside.h"
#include "data/data_manager.h"
#include "data/text_manager.h"
#include "signature.h"

namespace {
HttpRequest makeRequest(const ApiInfo& api, std::string content, int timeout) {
    HttpRequest request{.url = AppEnvironment::GetApiRoot() + std::string(api.path), .timeout = timeout};
    if (api.method == ApiMethod::Post) {
        request.method = "POST";
        request.body = std::move(content);
        request.headers.emplace_back("Content-Type", "application/json; charset=utf-8");
    } else {
        request.url += content;
    }
    // Signed only now, because the signature takes the body, which has to be final.
    request.headers.emplace_back(SignatureHeader, signRequest(api.path, request.body));
    request.headers.emplace_back("X-Datatable-Updated-At", std::to_string(DataManager::UpdatedAt));
    request.headers.emplace_back("X-Asset-Updated-At", std::to_string(outside.bundlesUpdatedAt()));
    return request;
}

Task<> receive(HttpRequest request, HttpAnswer& answer) { answer = co_await outside.http(std::move(request)); }

Task<HttpAnswer> sendOnce(HttpRequest request, CancelToken cancel) {
    // Lives in this coroutine's frame, so receive can write to it by reference while the race is
    // awaited.
    HttpAnswer answer;
    std::vector<Task<>> either;
    either.push_back(receive(std::move(request), answer));
    // The condition is never true, so this task is in the race only for the sake of the token.
    if (cancel) either.push_back(until([] { return false; }, cancel));
    try {
        co_await firstOf(std::move(either));
    } catch (const std::exception& problem) {
        logError("HTTP: ", problem.what());
        // Nothing written before the exception may pass for a result.
        answer = {};
    }
    // Thrown outside the try, so the handler above cannot turn it into a network error.
    if (answer.kind == HttpAnswer::Cancelled) throw Cancelled{};
    co_return answer;
}

// The order matters: 503 is also at least 400 and would otherwise be read as a refusal. A status
// 400 with code 2004 becomes ServerError with LoggedInDateChanged.
RequestOutcome read(const HttpAnswer& answer, JsonOut response, bool says) {
    if (answer.kind != HttpAnswer::Answered) return {RequestResult::NetworkError};
    if (answer.status == 503) return {RequestResult::Maintenance};
    if (answer.status >= 400) {
        ApiError error;
        fromJson(answer.body, error); // whatever it says: the request was refused
        return {RequestResult::ServerError, ApiErrorCode(error.code)};
    }
    const bool silent = answer.body.empty() || answer.body.starts_with("null"); // as some servers write no record
    // A silent answer fails only if a record was expected; otherwise it succeeds and leaves the
    // response untouched. Any other body has to parse.
    if (silent ? says : !fromJson(answer.body, response))
        return {RequestResult::ServerError, ApiErrorCode::ResponseSchemaValidationFailed};
    ApplicationStatus::UpdateRemoteStatus(answer);
    return {};
}

std::string messageOf(const RequestOutcome& outcome) {
    if (outcome.Result == RequestResult::NetworkError) return TextManager::Get("def_api_error_connection");
    if (outcome.Result == RequestResult::Maintenance) return TextManager::Get("def_maintenance");
    switch (outcome.ErrorCode) {
    case ApiErrorCode::AssetVersionUpdateRequired:
    case ApiErrorCode::ServerResourceUpdateRequired: return TextManager::Get("def_api_server_resource_update");
    case ApiErrorCode::LoggedInDateChanged: return TextManager::Get("ui_change_day");
    case ApiErrorCode::ApplicationVersionUpdateRequired: return TextManager::Get("def_require_update_app");
    case ApiErrorCode::NoRoomToSave: return TextManager::Get("def_disk_full");
    case ApiErrorCode::None: return TextManager::Get("def_api_error"); // refused without a reason
    default: return str(TextManager::Get("def_api_error"), "\n code: ", int(outcome.ErrorCode));
    }
}

// A network error is held back by Silent alone; the other two options each cover their own result.
bool prevented(const RequestOutcome& outcome, const SendOptions& options) {
    return options.Silent || (outcome.Result == RequestResult::ServerError && options.PreventErrorDialog) ||
           (outcome.Result == RequestResult::Maintenance && options.PreventMaintenanceDialog);
}

void showMessage(const RequestOutcome& outcome) {
    static std::weak_ptr<int> shown; // as long as the message lives
    if (!shown.expired()) return;    // what failed beside it leads to the same place
    // The callback below holds the only lasting reference. When it is destroyed, the weak pointer
    // expires and the next failure may show a message again.
    auto message = std::make_shared<int>();
    shown = message;
    outside.systemMessage(messageOf(outcome), [message] { outside.toTitle(); });
}
} // namespace

void ShowErrorDialog(const RequestOutcome& outcome) {
    if (outcome.Result == RequestResult::ServerError) showMessage(outcome);
}

Task<RequestOutcome> exchange(ApiName name, std::string content, JsonOut response, bool says, SendOptions options) {
    const auto& api = apiInfo(name);
    Held connecting = options.Connecting ? outside.connecting() : nullptr;
    const auto answer = co_await sendOnce(makeRequest(api, std::move(content), options.Timeout), options.Cancel);
    connecting.reset(); // a message wants to be touched
    // Unread permits an empty body, but a body that does come still has to parse.
    const auto outcome = read(answer, response, says && !options.Unread);
    if (outcome) co_return outcome;
    if (answer.kind == HttpAnswer::NoAnswer) logWarning(api.path, ": no answer");
    else
        logWarning(api.path, ": status ", answer.status, ", code ", int(outcome.ErrorCode), " ",
                   errorName(outcome.ErrorCode));
    if (!prevented(outcome, options)) showMessage(outcome);
    co_return outcome;
}
