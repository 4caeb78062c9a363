#pragma once
// The real server with a small content of its own, and a client that speaks with it in records.
#include "api/endpoints.h"
#include "api/schema/all.h"
#include "api/signature.h"
#include "base/json.h"
#include "base/outside.h"
#include "support/temporary_folder.h"
#include <optional>
#include <string>
#include <sys/types.h>

struct Heard {
    int status = 0; // 0: no answer
    std::string head, body;
    bool whole = false; // as long as announced
};

class Server {
public:
    // `content`: what the content builder made; none: a small one of the tests' own.
    explicit Server(std::vector<std::string> options = {"--test"}, std::filesystem::path content = {});
    ~Server();
    void start();
    void kill(); // at once, as a power cut would
    Heard ask(const std::string& method, const std::string& path, const std::string& body = {},
              const std::string& headers = {});
    std::string say(const std::vector<std::string>& pieces); // one after the other; all that is heard until the end
    static std::string signature(const std::string& path, const std::string& body = {}); // as a line of the head
    HttpAnswer answer(const HttpRequest& request);                                       // of the game itself

    // A signed request; the answer must be there.
    template <ApiName api> ResponseOf<api> send(const RequestOf<api>& request = {}, const std::string& query = {}) {
        ResponseOf<api> answer;
        const Heard heard = signedAsk(api, toJson(request), query);
        if (heard.status != 200 || !fromJson(heard.body, answer)) fail(api, heard);
        return answer;
    }
    template <ApiName api> ApiErrorCode refusal(const RequestOf<api>& request = {}) { // none: it was accepted
        ApiError error;
        const Heard heard = signedAsk(api, toJson(request), {});
        if (heard.status != 200) fromJson(heard.body, error);
        return ApiErrorCode(error.code);
    }
    Response::AccountRegister enter(); // registers and logs in

    TemporaryFolder temporary;
    std::filesystem::path folder = temporary.path, content;
    std::vector<std::string> options;
    std::string firstLine;
    int port = 0;

private:
    int connect() const;
    Heard signedAsk(ApiName api, std::string body, const std::string& query);
    [[noreturn]] void fail(ApiName api, const Heard& heard);
    pid_t _process = 0;
};

void makeContent(const std::filesystem::path& folder, int updatedAt = 1000);
// Runs the server until it ends by itself; its exit code and what it said.
std::pair<int, std::string> runServer(const std::vector<std::string>& options);
