/*
 * Kills game, server or both at moments drawn from a seed, and checks that what a POST changes is
 * booked once or not at all. Before a POST leaves, send settles the last one, lets the server
 * rehearse the new one and writes the expected player to disk, so that a process started later can
 * still judge what happened. settle then holds the server's player against the books, and compare
 * holds the game's own figures against the server's. notes carries all this from one process to
 * the next.
 */
#include "ledger.h"
#include "base/files.h"
#include "base/log.h"
#include "engine/http.h"
#include "player/user_manager.h"
#include <QJsonArray>
#include <QJsonDocument>
#include <csignal>
#include <ctime>
#include <filesystem>
#include <random>

// Text that is no JSON object gives an empty object, which stands for new books in the constructor
// and for no answer in ask.
static QJsonObject parsed(const std::string& text) {
    return QJsonDocument::fromJson(QByteArray::fromStdString(text)).object();
}
// A QJsonDocument holds an array or an object at its top, so a bare value is wrapped: 5 is written
// as [5].
static std::string written(const QJsonValue& value) {
    return QJsonDocument(QJsonArray{value}).toJson(QJsonDocument::Compact).toStdString();
}

Ledger::Ledger(ServerProcess& server, const std::string& folder, int deaths, unsigned seed)
    : _server(server), _file(folder + File), _most(deaths), _seed(seed) {
    // Read before plan(), which needs the number of deaths so far.
    notes = parsed(files::read(_file).value_or("{}"));
    plan();
}

void Ledger::save() { files::write(_file, QJsonDocument(notes).toJson(QJsonDocument::Compact).toStdString(), false); }

// --- Death ------------------------------------------------------------------------------------

void Ledger::plan() {
    // Seed and number of deaths settle the whole plan, so a run can be repeated: seed 1 after two
    // deaths gives 10009. The modulo below avoids the library's distributions, whose results
    // differ between implementations.
    std::mt19937 random(_seed * 10007 + unsigned(deaths()));
    const auto below = [&](int n) { return int(random() % unsigned(n)); };
    const int who = below(3);
    // Of the three values of who, 0 kills the server alone, 1 the game alone and 2 both.
    _gameDies = who != 0;
    _serverDies = who != 1;
    _moment = Moment(below(3));
    // Counts occasions of the chosen moment: one of the next 600 frames, or one of the next three
    // requests or answers.
    _left = 1 + below(_moment == Frame ? 600 : 3);
    _late = below(3000);
}

bool Ledger::isDue(Moment moment) {
    // The order matters: _left goes down only at the chosen moment and while deaths remain. From 3
    // the third call is true; after that it is below zero, and the answer stays false until plan()
    // draws again.
    if (moment != _moment || isOver() || --_left != 0) return false;
    notes["deaths"] = deaths() + 1;
    // Has to be on disk before the kill, which leaves no time for it. Otherwise the next process
    // would count the same deaths and draw the same plan again.
    save();
    return true;
}

void Ledger::die(int microseconds) {
    // An id of 0 must not get through: kill would then signal the whole process group.
    if (_serverDies && _server.id() > 0) kill(pid_t(_server.id()), SIGKILL);
    // The game lives on without its server, so the next death is drawn here and not by a new
    // process.
    if (!_gameDies) return plan();
    if (microseconds == 0) std::raise(SIGKILL);
    sigevent event{}; // in the middle of whatever it does then
    event.sigev_notify = SIGEV_SIGNAL;
    event.sigev_signo = SIGKILL;
    timer_t timer;
    timer_create(CLOCK_MONOTONIC, &event, &timer);
    // The empty first part makes the timer go off once. The second must not be zero, which would
    // disarm it; frame() passes 1 to 3000 microseconds, at most 3,000,000 nanoseconds and so
    // within the allowed second.
    const itimerspec time{{}, {0, 1000L * microseconds}};
    timer_settime(timer, 0, &time, nullptr);
}

void Ledger::frame() {
    if (_server.id() == 0) std::raise(SIGKILL); // it died too young to be started again: the player closes the game
    if (isDue(Frame)) die(1 + _late);
}

// --- Books ------------------------------------------------------------------------------------

Task<QJsonObject> Ledger::ask(std::string path, QJsonObject order) {
    // An empty order makes a GET, any other a POST with JSON.
    HttpRequest request{.method = order.isEmpty() ? "GET" : "POST", .url = _server.address() + "/test/" + path};
    if (!order.isEmpty()) {
        request.headers = {{"Content-Type", "application/json"}};
        request.body = QJsonDocument(order).toJson(QJsonDocument::Compact).toStdString();
    }
    // Goes straight to httpSend and not through send, so the ledger's own questions are neither
    // booked nor counted as occasions to die.
    const auto answer = co_await httpSend(std::move(request));
    co_return answer.status == 200 ? parsed(answer.body) : QJsonObject();
}

// What no time and no login changes.
static QJsonObject owned(const QJsonObject& player) {
    QJsonObject all;
    for (auto* member : {"items", "equipments", "staffs", "likeabilities", "shelf", "food", "farm", "decoration",
                         "read_scenarios", "map", "reputation", "shop", "costume"})
        all[member] = player[member];
    // Of these three members a single part is compared; the rest of them may change unnoticed.
    all["day"] = player["day"]["number"];
    all["goals"] = player["progress"]["received_roadmaps"];
    all["gifts"] = player["gifts"]["box"];
    QJsonArray staffs;
    for (const QJsonValue one : player["staffs"].toArray()) {
        auto staff = one.toObject();
        staff.remove("joined_at");
        staffs << staff;
    }
    // Replaces the list that the loop above has copied whole.
    all["staffs"] = staffs;
    return all;
}

static std::string differences(const QJsonValue& expected, const QJsonValue& found, const std::string& name) {
    if (expected == found) return {};
    std::string all;
    if (expected.isObject() && found.isObject())
        for (auto& member : expected.toObject().keys())
            all += differences(expected[member], found[member], name + "." + member.toStdString());
    else if (expected.isArray() && found.isArray() && expected.toArray().size() == found.toArray().size())
        for (int i = 0; i < expected.toArray().size(); i++)
            all += differences(expected[i], found[i], name + "[" + std::to_string(i) + "]");
    // Nothing more exact was found inside: the kinds or the lengths differ, or found has a member
    // that expected lacks, since only the members of expected are walked through. Then both values
    // are written in full.
    return all.empty() ? "\n  " + name + ": " + written(expected) + ", but it is " + written(found) : all;
}

// With heard, the server has confirmed the request, and only the rehearsed player will do. Without
// it the old one is right, too. From 100 coins to a rehearsed 80, finding 100 is a fault only if
// heard, and finding 60 is one in both cases.
Task<> Ledger::settle(bool heard) {
    const auto now = co_await ask("player");
    if (now.isEmpty()) co_return; // nobody there; the next one who asks will hear
    const auto found = owned(now), before = owned(player()), after = owned(notes["next"].toObject());
    if (fault.empty() && !player().isEmpty() && found != after && (heard || found != before))
        fault =
            notes["path"].toString().toStdString() + " was not booked once:" + differences(after, found, "player");
    // From here on the present state is also the expected one, so until the next rehearsal nothing
    // owned may change.
    notes["player"] = notes["next"] = now;
    save();
}

Task<HttpAnswer> Ledger::send(HttpRequest request) {
    if (request.method != "POST") co_return co_await httpSend(std::move(request));
    // The notes have room for one rehearsal, so a second POST waits until the first is settled.
    co_await until([this] { return !_booking; });
    // Its destructor lowers the flag on each way out, also when something throws; else all later
    // requests would wait for ever.
    struct Booking {
        bool& on;
        explicit Booking(bool& flag) : on(flag) { on = true; }
        ~Booking() { on = false; }
    } booking(_booking);
    co_await settle(false);
    const QString path = QString::fromStdString(request.url.substr(_server.address().size()));
    if (path != "/register" && path != "/login") {
        QJsonArray percents;
        std::mt19937 random(_seed * 10007 + unsigned(booked()));
        for (int i = 0; i < 500; i++) percents << int(random() % 100);
        const auto next = co_await ask(
            "rehearsal", {{"path", path}, {"body", QString::fromStdString(request.body)}, {"percents", percents}});
        // Without a rehearsal the state that settle has noted stays the expected one.
        if (!next.isEmpty()) notes["next"] = next;
    }
    notes["path"] = path;
    notes["booked"] = booked() + 1;
    // Path and expectation must be on disk before the first chance to die below.
    save();

    if (isDue(Request)) die();
    // Decided before sending, because a server that shall die at its answer has to be told
    // beforehand.
    const bool lastWord = isDue(Answer);
    if (lastWord && _serverDies) co_await ask("fault", {{"path", path}, {"kind", "death"}});
    const auto answer = co_await httpSend(std::move(request));
    if (lastWord) die();
    // When no answer came, it stays open whether the request was booked; the settle before the
    // next request or in compare finds out.
    if (answer.kind == HttpAnswer::Answered) co_await settle(answer.status == 200);
    co_return answer;
}

// --- The game's own picture -------------------------------------------------------------------

using Counts = std::map<std::string, int64_t>;

static std::string numbered(const char* what, int id, const char* more = "") {
    return std::string(what) + " " + std::to_string(id) + more;
}

// Both name the same things in the same way.
static Counts known(const QJsonObject& player) {
    const auto items = player["items"].toObject();
    Counts all{{"coins", items["coin"].toInteger()},
               {"pearls", items["vc"]["free_amount"].toInt()},
               {"bought pearls", items["vc"]["paid_amount"].toInt()},
               {"orbs", items["equipment_orb"].toInt()},
               {"drinks", items["staff_recovery"].toInt()},
               {"boosters", items["cooking_speed_booster"].toInt()},
               {"day", player["day"]["number"].toInt()}};
    // Added up, because the same dish may lie in the store and on the shelf, or in several slots.
    for (auto list : {items["foods"], player["shelf"]["slots"]})
        for (const QJsonValue food : list.toArray())
            all[numbered("dish", food["item_id"].toInt())] += food["count"].toInt();
    for (auto* list : {"equipment_glues", "likeability_items", "decoration_materials"})
        for (const QJsonValue item : items[list].toArray())
            all[numbered("item", item["item_id"].toInt())] = item["count"].toInt();
    for (const QJsonValue gear : player["equipments"].toArray()) {
        const int id = gear["id"].toInt();
        all[numbered("gear", id)] = gear["item_id"].toInt();
        all[numbered("gear", id, " plus")] = gear["plus_value"].toInt();
        all[numbered("gear", id, " worn by")] = gear["staff_id"].toInt();
    }
    for (const QJsonValue staff : player["staffs"].toArray()) {
        const int id = staff["id"].toInt();
        all[numbered("staff", id)] = staff["level"].toInt();
        all[numbered("staff", id, " spirit")] = staff["spirit"].toInt();
        all[numbered("staff", id, " health")] = staff["hp"].toInt();
    }
    return all;
}

static Counts shown() {
    const auto& user = UserManager::Instance();
    const auto& items = user.ItemInventory;
    Counts all{{"coins", user.Currency.Coin()},
               {"pearls", user.Currency.FreeDiamond()},
               {"bought pearls", user.Currency.PaidDiamond()},
               {"orbs", items.EquipmentOrbCount},
               {"drinks", items.RecoverItemCount},
               {"boosters", items.BoosterItemCount},
               {"day", user.Restaurant.PlayDays}};
    for (auto& stock : user.FoodInventory.Stocks()) all[numbered("dish", stock.ItemId)] += stock.Count;
    for (auto& shelf : user.FoodInventory.Shelves()) all[numbered("dish", shelf.ItemId)] += shelf.Count;
    for (auto* list :
         {&items.GetEquipmentGlueDataList(), &items.GetLikeabilityItems(), &items.GetDecorationMaterials()})
        for (auto& item : *list) all[numbered("item", item.ItemMasterId)] = item.ItemCount;
    for (auto& gear : user.EquipmentInventory.GetEquipList()) {
        all[numbered("gear", gear->EquipmentId)] = gear->ItemId;
        all[numbered("gear", gear->EquipmentId, " plus")] = gear->PlusValue;
        all[numbered("gear", gear->EquipmentId, " worn by")] = gear->StaffId;
    }
    for (auto& staff : user.StaffRoom.StaffList()) {
        // What the server calls level is compared with the game's Rarity, so both go by the same
        // name.
        all[numbered("staff", staff.StaffId)] = staff.Rarity;
        all[numbered("staff", staff.StaffId, " spirit")] = staff.Spirit;
        all[numbered("staff", staff.StaffId, " health")] = staff.Health;
    }
    return all;
}

Task<> Ledger::compare() {
    co_await until([this] { return !_booking; });
    co_await settle(false);
    Counts game = shown(), server = known(player());
    std::string wrong;
    // Gives the server a 0 for what only the game knows, so that the next loop sees the names of
    // both. Two of dish 7 in the game alone are reported as "2 and 0", while a count of 0 equals a
    // missing one.
    for (auto& [name, ignored] : Counts(game)) server[name];
    for (auto& [name, count] : server)
        if (game[name] != count) wrong += str("\n  ", name, ": ", game[name], " and ", count);
    if (!wrong.empty()) wrong = "the game shows something else than the server knows:" + wrong;
    for (auto& file : std::filesystem::recursive_directory_iterator(outside.dataFolder))
        if (file.path().extension().string().starts_with(".damaged"))
            wrong += "\nunreadable: " + file.path().string();
    // An earlier fault stays, for later ones may just follow from it.
    if (fault.empty()) fault = wrong;
}
