/*
 * Answers the game's requests. answer turns exceptions into refusals; serve sends each path to the
 * test orders, the content files or play. play checks the request, loads the player, runs the rule
 * registered for that API on a copy and saves the copy if it changed. Rules reach the server's
 * state through world(), and the time through outside.now, which the constructor sets. Tests can
 * shift the clock, order faults, announce maintenance, load dice and edit the player.
 */
#include "game_server.h"
#include "api/app_environment.h"
#include "api/signature.h"
#include "base/json.h"
#include "base/log.h"
#include "base/outside.h"
#include "rules/chance.h"
#include "rules/rules.h"
#include <chrono>
#include <map>

// Set by the constructor of GameServer; world() must not be called before that.
static const World* current = nullptr;
const World& world() { return *current; }

static std::map<ApiName, RuleRun>& rules() {
    // Built at the first call, so addRule also works from static initializers, whichever file's
    // run first.
    static std::map<ApiName, RuleRun> all;
    return all;
}
// A second rule for the same API replaces the first.
void addRule(ApiName api, RuleRun run) { rules()[api] = run; }

GameServer::GameServer(Store& store, Content& content, ServerOptions options)
    : _store(store), _world{.content = content, .options = options} {
    current = &_world;
    // Replaces the clock for the whole process. clockShift is read at each call, so a shift works
    // at once.
    outside.now = [this] {
        const auto device = std::chrono::system_clock::now().time_since_epoch();
        return std::chrono::duration_cast<std::chrono::seconds>(device).count() + clockShift;
    };
}

void GameServer::listeningOn(int port) { _world.address = "http://127.0.0.1:" + std::to_string(port); }

static std::optional<ApiName> apiAt(const std::string& path) {
    static const auto paths = [] {
        std::map<std::string_view, ApiName> all;
        // The index becomes the ApiName, so the registry must stand in the order of the enum.
        for (size_t i = 0; i < apiRegistry().size(); ++i) all[apiRegistry()[i].path] = ApiName(i);
        return all;
    }();
    auto at = paths.find(path);
    return at == paths.end() ? std::nullopt : std::optional(at->second);
}

Reply GameServer::answer(const Asked& asked) {
    try {
        return serve(asked);
    } catch (const std::exception& error) { // what could not be saved did not happen
        logError(asked.path, ": ", error.what());
        return refusal(_store.isFull() ? ApiErrorCode::NoRoomToSave : ApiErrorCode::UnexpectedRecordError, 500);
    }
}

// The order matters: test orders are answered during maintenance too, or a test could not end it.
// Files also stay available then; only API calls get the 503.
Reply GameServer::serve(const Asked& asked) {
    if (_world.options.test && asked.path.starts_with("/test/")) return forTests(asked);
    const auto api = apiAt(asked.path);
    if (!api) {
        if (maintenanceUntil && asked.path == AppEnvironment::MaintenanceRoot())
            return {.body = std::to_string(*maintenanceUntil), .type = "text/plain"};
        return asked.method == "POST" ? Reply{.status = 404, .type = "text/plain"} : _world.content.file(asked);
    }
    if (maintenanceUntil) return {.status = 503};
    Reply reply = play(*api, asked);
    if (updateRequired) reply.headers.emplace_back("X-Application-Update-Required", "true");
    return reply;
}

static int numberIn(const Asked& asked, std::string_view header, int otherwise) {
    auto* text = asked.header(header);
    // A missing header counts as the current version. Text that is not a number gives 0, which
    // play reads as no version given.
    return text ? std::atoi(text->c_str()) : otherwise;
}

static bool beginsSession(ApiName api) {
    return api == ApiName::AccountRegister || api == ApiName::AccountLogin || api == ApiName::MigrationMigrate;
}

std::optional<Player> GameServer::playerFor(ApiName api, const Asked& asked) {
    std::string openId;
    // Draws ten digits, the first not 0, until no stored player has them. Nothing is stored yet:
    // play saves the player once the rule has filled it in.
    if (api == ApiName::AccountRegister) {
        do openId = randomText(1, "123456789") + randomText(9, "0123456789");
        while (_store.load(openId));
        return Player{.open_id = openId};
    }
    if (api == ApiName::AccountLogin) {
        Request::AccountLogin request;
        if (fromJson(asked.body, request)) openId = request.open_id;
    } else if (api == ApiName::MigrationMigrate) {
        Request::MigrationMigrate request;
        if (fromJson(asked.body, request)) openId = request.open_id;
    } else {
        openId = _store.loggedIn(); // no request after the login says who asks
    }
    const auto state = _store.load(openId);
    Player player;
    if (!state || !fromJson(*state, player)) return {};
    return player;
}

// What the request carries: the body, or the query of a GET in the same form.
static std::string contentOf(const Asked& asked) {
    if (asked.method != "GET") return asked.body;
    std::string json = "{";
    for (size_t at = 0; at < asked.query.size();) {
        const size_t end = std::min(asked.query.find('&', at), asked.query.size()), sign = asked.query.find('=', at);
        // A piece without "=" is left out: in a&b=1 the first piece ends at 1 while the next "="
        // is at 3.
        if (sign < end) {
            const std::string key = asked.query.substr(at, sign - at),
                              value = asked.query.substr(sign + 1, end - sign - 1);
            const bool number = !value.empty() && value.find_first_not_of("0123456789") == std::string::npos;
            json += str(json.size() > 1 ? "," : "", toJson(key), ":", number ? value : toJson(value));
        }
        at = end + 1;
    }
    return json + "}";
}

// Every check that can refuse comes before the rule, the cheap ones before the player is loaded.
// The player is a copy of the stored record, so whatever returns early leaves the store as it was.
Reply GameServer::play(ApiName api, const Asked& asked) {
    using enum ApiErrorCode;
    const auto& info = apiInfo(api);
    if (asked.method != (info.method == ApiMethod::Get ? "GET" : "POST"))
        return refusal(RequestSchemaValidationFailed, 404);
    if (asked.header("origin")) return refusal(ApiAccessForbidden, 403); // a page in somebody's browser
    auto* signature = asked.header(SignatureHeader);
    if (!signature || *signature != signRequest(info.path, asked.body))
        return refusal(RequestHeaderHashValidationFailed, 401);
    const auto rule = rules().find(api);
    if (rule == rules().end()) return refusal(ApiAccessForbidden, 403);

    // Content changes only at the start of a session, not between two requests of a running one.
    // The versions below are read afterwards, so they are those of the refreshed content.
    if (beginsSession(api)) _world.content.refresh();
    const int tables = _world.content.archiveUpdatedAt, bundles = _world.content.bundles.updated_at;
    _world.tablesUpdatedAt = numberIn(asked, "X-Datatable-Updated-At", tables);
    _world.bundlesUpdatedAt = numberIn(asked, "X-Asset-Updated-At", bundles);
    auto player = playerFor(api, asked);
    if (!player) return refusal(api == ApiName::MigrationMigrate ? MigrationFailed : UserNotFound);
    // A new login brings all of these up to date; a story that was read before it is told first.
    if (!beginsSession(api) && api != ApiName::ResourceMetadata && api != ApiName::ScenarioRead) {
        // Any difference counts, not only a lower number: held 100 against 120 is refused, and so
        // is 130.
        const auto isOld = [](int held, int newest) { return held != 0 && held != newest; }; // 0: it does not say
        if (isOld(_world.tablesUpdatedAt, tables)) return refusal(ServerResourceUpdateRequired);
        if (isOld(_world.bundlesUpdatedAt, bundles)) return refusal(AssetVersionUpdateRequired);
        // The day that was played is booked first: nobody plays it twice because it is past midnight.
        if (player->login_day != today() && api != ApiName::RestaurantFinish) return refusal(LoggedInDateChanged);
    }

    // Copied before the stamina is mended, so that the mending alone is enough to have the player
    // saved.
    const Player before = *player;
    mendStamina(*player);
    Reply reply;
    // An error leaves before the save, so changes that the rule had already made to the copy are
    // dropped.
    if (auto error = rule->second(contentOf(asked), *player, reply.body); error != None) return refusal(error);
    if (*player != before) _store.save(player->open_id, toJson(*player));
    // Comes after the save: if that throws, the earlier player stays logged in.
    if (api == ApiName::AccountLogin && _store.loggedIn() != player->open_id) _store.setLoggedIn(player->open_id);
    return reply;
}

// Tests

RECORD(ClockOrder, (std::optional<int>, now), (int, advance))
RECORD(MaintenanceOrder, (int, until))
RECORD(UpdateOrder, (bool, required))
RECORD(DiceOrder, (List<int>, percents))
RECORD(RehearsalOrder, (std::string, path), (std::string, body), (List<int>, percents))

Reply GameServer::forTests(const Asked& asked) {
    // Cuts off the six characters of /test/, so /test/clock becomes clock.
    const std::string what = asked.path.substr(6);
    if (what == "clock") {
        ClockOrder order;
        if (!fromJson(asked.body, order)) return {.status = 400};
        // With the clock at 1000, now 1500 adds 500 to the shift. An advance of 60 then comes on
        // top and the answer is 1560. Without now only the advance counts.
        if (order.now) clockShift += *order.now - outside.now();
        clockShift += order.advance;
        return {.body = str("{\"now\":", outside.now(), "}")};
    }
    if (what == "fault") { // without a kind: no more faults
        Fault fault;
        if (!fromJson(asked.body, fault)) return {.status = 400};
        if (fault.kind.empty()) faults.clear();
        else faults.add(fault);
        return {.body = "{}"};
    }
    if (what == "maintenance") {
        MaintenanceOrder order;
        if (!fromJson(asked.body, order)) return {.status = 400};
        // Zero or less ends the maintenance.
        maintenanceUntil = order.until > 0 ? std::optional(order.until) : std::nullopt;
        return {.body = "{}"};
    }
    if (what == "update") {
        UpdateOrder order;
        if (!fromJson(asked.body, order)) return {.status = 400};
        updateRequired = order.required;
        return {.body = "{}"};
    }
    if (what == "dice") {
        DiceOrder order;
        if (!fromJson(asked.body, order)) return {.status = 400};
        loadDice(order.percents);
        return {.body = "{}"};
    }
    if (what == "player") { // read it, change it, write it back
        const std::string openId = _store.loggedIn();
        if (asked.method == "GET") return {.body = _store.load(openId).value_or("{}")};
        Player player;
        // The record must belong to the player who is logged in, so a test cannot write one
        // account's state over another's.
        if (!fromJson(asked.body, player) || player.open_id != openId) return {.status = 400};
        _store.save(openId, toJson(player));
        return {.body = "{}"};
    }
    if (what == "rehearsal") { // the real request may follow; the same chances lie ready for it
        RehearsalOrder order;
        const auto state = _store.load(_store.loggedIn());
        Player player;
        if (!state || !fromJson(*state, player) || !fromJson(asked.body, order)) return {.status = 400};
        const auto api = apiAt(order.path);
        if (!api || !rules().contains(*api)) return {.status = 400};
        std::string answer;
        // Loaded twice: the rule may use these up, and the second loading puts the same ones back
        // for the request that follows.
        loadDice(order.percents);
        const auto error = rules()[*api](order.body, player, answer);
        loadDice(order.percents);
        // Nothing is saved, the changed player is only shown. After an error the stored text is
        // returned, since the rule may have changed part of the copy.
        return {.body = error == ApiErrorCode::None ? toJson(player) : *state};
    }
    if (what == "newcomer") { // new accounts begin with this state
        Player player;
        // Parsed only to check it; what is kept is the text as it came.
        if (!fromJson(asked.body, player)) return {.status = 400};
        _world.newcomer = asked.body;
        return {.body = "{}"};
    }
    return {.status = 404};
}
