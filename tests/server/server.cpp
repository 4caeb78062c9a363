/*
 * Starts the server program as a child process and talks HTTP to it over the loopback address.
 * start() learns the port from the child's first line of output, and ask() opens a connection of
 * its own for each request, so it can be used while another connection is still open. signedAsk()
 * and answer() build on ask(), one for typed records, the other for the game's own HTTP requests.
 * The data folder outlives kill(), so a later start() finds what the killed server had stored.
 */
#include "server.h"
#include <arpa/inet.h>
#include <csignal>
#include <sstream>
#include <stdexcept>
#include <sys/socket.h>
#include <sys/wait.h>
#include <unistd.h>

static pid_t launch(const std::vector<std::string>& options, int output, bool errorsToo) {
    const pid_t child = fork();
    if (child) return child;
    // Runs in the child only, so the tests keep their own time zone while the server counts its
    // days in UTC.
    setenv("TZ", "UTC", 1);
    dup2(output, 1);
    if (errorsToo) dup2(output, 2);
    std::vector<char*> arguments{const_cast<char*>(TARVIK_SERVER)};
    for (auto& option : options) arguments.push_back(const_cast<char*>(option.c_str()));
    // execv finds the end of the arguments by this null pointer.
    arguments.push_back(nullptr);
    execv(TARVIK_SERVER, arguments.data());
    // Reached only if execv fails. _exit leaves without running the exit handlers that the child
    // copied from the test process.
    _exit(127);
}

std::pair<int, std::string> runServer(const std::vector<std::string>& options) {
    int ends[2], status = 0;
    if (pipe(ends)) throw std::runtime_error("no pipe");
    const pid_t child = launch(options, ends[1], true);
    // The parent must give up its writing end, or read() would never report the end of the output.
    close(ends[1]);
    std::string said;
    char part[512];
    for (ssize_t got; (got = read(ends[0], part, sizeof part)) > 0;) said.append(part, size_t(got));
    close(ends[0]);
    // Waiting comes after reading: a child with more to say than the pipe holds would otherwise
    // block, and both would wait for ever.
    waitpid(child, &status, 0);
    return {WEXITSTATUS(status), said};
}

Server::Server(std::vector<std::string> o, std::filesystem::path c) : content(std::move(c)), options(std::move(o)) {
    if (content.empty()) makeContent(content = folder / "content");
    start();
}

Server::~Server() { kill(); }

void Server::start() {
    int ends[2];
    if (pipe(ends)) throw std::runtime_error("no pipe");
    auto all = options;
    all.insert(all.end(), {"--with-parent", "--data", (folder / "data").string(), "--content", content.string()});
    _process = launch(all, ends[1], false);
    close(ends[1]);
    firstLine.clear();
    // Reads byte by byte up to the line's end, since the server keeps running and the pipe does
    // not end.
    for (char c; read(ends[0], &c, 1) == 1 && c != '\n';) firstLine += c;
    close(ends[0]);
    // The port follows the last colon: a line ending in ":8080" gives 8080. Without a colon
    // rfind() + 1 wraps to 0, the whole line is converted, and text that is no number gives 0.
    port = std::atoi(firstLine.substr(firstLine.rfind(':') + 1).c_str());
    if (port == 0) throw std::runtime_error("the server did not start: " + firstLine);
    ask("POST", "/test/clock", R"({"now": 1699963200})"); // noon: no test runs into midnight
}

void Server::kill() {
    if (_process == 0) return;
    ::kill(_process, SIGKILL);
    // Reaps the child, so that it is gone, with its port and open files, before a new start().
    waitpid(_process, nullptr, 0);
    _process = 0;
}

int Server::connect() const {
    const int connection = socket(AF_INET, SOCK_STREAM, 0);
    sockaddr_in address{.sin_family = AF_INET,
                        .sin_port = htons(uint16_t(port)),
                        .sin_addr = {htonl(INADDR_LOOPBACK)},
                        .sin_zero = {}};
    timeval patience{.tv_sec = 2, .tv_usec = 0};
    // A silent server makes recv() fail after two seconds instead of hanging the test.
    setsockopt(connection, SOL_SOCKET, SO_RCVTIMEO, &patience, sizeof patience);
    if (::connect(connection, reinterpret_cast<sockaddr*>(&address), sizeof address) == 0) return connection;
    close(connection);
    return -1;
}

std::string Server::say(const std::vector<std::string>& pieces) {
    const int connection = connect();
    for (auto& piece : pieces) {
        ::send(connection, piece.data(), piece.size(), MSG_NOSIGNAL);
        ask("GET", "/"); // by its answer the piece was read
    }
    std::string heard;
    char part[4096];
    for (ssize_t got; (got = recv(connection, part, sizeof part, 0)) > 0;) heard.append(part, size_t(got));
    close(connection);
    return heard;
}

Heard Server::ask(const std::string& method, const std::string& path, const std::string& body,
                  const std::string& headers) {
    Heard heard;
    if (const int connection = connect(); connection >= 0) {
        const std::string request = method + " " + path +
                                    " HTTP/1.1\r\nHost: localhost\r\nContent-Length: " + std::to_string(body.size()) +
                                    "\r\n" + headers + "\r\n" + body;
        ::send(connection, request.data(), request.size(), MSG_NOSIGNAL);
        std::string all;
        size_t length = 0, start = std::string::npos;
        char part[65536];
        // Until the head is complete its length is unknown; from then on the announced body length
        // decides when to stop.
        while (start == std::string::npos || all.size() < start + length) {
            const ssize_t got = recv(connection, part, sizeof part, 0);
            if (got <= 0) break;
            all.append(part, size_t(got));
            if (start != std::string::npos) continue;
            if (const size_t end = all.find("\r\n\r\n"); end != std::string::npos) {
                start = end + 4;
                const size_t at = all.find("Content-Length: ");
                // Only a header inside the head counts, not the same words in a body. The answer
                // to HEAD announces a length but brings no body, so the length stays 0.
                if (at < end && method != "HEAD") length = size_t(std::atoll(all.c_str() + at + 16));
            }
        }
        if (start != std::string::npos) {
            heard = {.status = std::atoi(all.c_str() + 9), .head = all.substr(0, start), .body = all.substr(start)};
            heard.whole = heard.body.size() == length;
        }
        close(connection);
    }
    return heard;
}

std::string Server::signature(const std::string& path, const std::string& body) {
    return std::string(SignatureHeader) + ": " + signRequest(path, body) + "\r\n";
}

HttpAnswer Server::answer(const HttpRequest& request) {
    std::string headers;
    for (auto& [name, value] : request.headers) headers += name + ": " + value + "\r\n";
    const size_t path = request.url.find('/', request.url.find("://") + 3);
    const Heard heard = ask(request.method, request.url.substr(path), request.body, headers);
    if (heard.status == 0) return {};
    HttpAnswer answer{.kind = HttpAnswer::Answered, .status = heard.status, .body = heard.body};
    std::istringstream lines(heard.head);
    for (std::string line; std::getline(lines, line);)
        if (const size_t colon = line.find(": "); colon != std::string::npos)
            answer.headers.emplace_back(line.substr(0, colon), line.substr(colon + 2, line.size() - colon - 3));
    return answer;
}

Heard Server::signedAsk(ApiName api, std::string body, const std::string& query) {
    const auto& info = apiInfo(api);
    const bool get = info.method == ApiMethod::Get;
    if (get) body.clear();
    const std::string path(info.path);
    // The signature covers the path without the query, and for GET an empty body.
    return ask(get ? "GET" : "POST", path + query, body, signature(path, body));
}

void Server::fail(ApiName api, const Heard& heard) {
    throw std::runtime_error(std::string(apiInfo(api).name) + ": " + std::to_string(heard.status) + " " +
                             heard.body.substr(0, 500));
}

Response::AccountRegister Server::enter() {
    auto account = send<ApiName::AccountRegister>();
    send<ApiName::AccountLogin>({.open_id = account.open_id, .password = account.password});
    return account;
}
