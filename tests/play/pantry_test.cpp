// Wild fingers in the pantry: what the shelves showed when they left is what the server keeps.
#include "engine/http.h"
#include "player/user_manager.h"
#include "restaurant.h"
#include "screens/pantry/store.h"
#include "ui/shell/canvas.h"
#include <QFile>
#include <QJsonArray>
#include <QJsonDocument>
#include <QJsonObject>
#include <QRegularExpression>
#include <map>
#include <random>

// The request is taken by value and lives in the coroutine's frame; the answer is a reference, so
// the caller's variable must outlive the task.
static Task<> hear(HttpRequest request, std::optional<HttpAnswer>& answer) {
    answer = co_await httpSend(std::move(request));
}

struct Pantry : Restaurant {
    // Asks the server directly, beside the game's own requests. The game is stepped while waiting,
    // since nothing else would drive the answer home. Another status than 200 fails the test but
    // still returns the body.
    std::string ask(const char* method, const char* path, std::string body = {}) {
        std::optional<HttpAnswer> answer;
        Owner mine;
        mine.start(hear({.method = method,
                         .url = server.address() + path,
                         .headers = {{"Content-Type", "application/json"}},
                         .body = std::move(body)},
                        answer));
        while (!answer) finger.step(0);
        EXPECT_EQ(answer->status, 200) << path;
        return answer->body;
    }
    using Pieces = std::map<int, int>; // by item
    // Counts of one item are summed over its places: 3 and 2 of item 101 become 5. A count of zero
    // makes no entry, because a map with {101, 0} would differ from one without 101.
    static void add(Pieces& pieces, int item, int count) {
        if (count) pieces[item] += count;
    }
    static Pieces read(const QJsonValue& items) {
        Pieces pieces;
        for (const QJsonValue item : items.toArray()) add(pieces, item["item_id"].toInt(), item["count"].toInt());
        return pieces;
    }
    // Mostly dishes and the buttons that move them, now and then whatever else can be touched; some touches are long.
    void touchAnything(std::mt19937& random) {
        // Takes the names from the lines of the printed screen that begin with [tap].
        static const QRegularExpression button("^\\[tap\\] ([\\w.]+)", QRegularExpression::MultilineOption);
        // One touch in six is held for 0.8 seconds, the others for 0.05.
        const double seconds = random() % 6 ? 0.05 : 0.8;
        QStringList names{"_operation1", "_operation10", "_operation50", "_operationMAX", "_plus", "_actionButton"};
        if (random() % 8 == 0) {
            names.clear();
            for (auto i = button.globalMatch(finger.print()); i.hasNext();) names << i.next().captured(1);
        }
        // The number runs from 0 to 7, and value() gives an empty name beyond the end of the list.
        // With the six usual names, 6 and 7 are such misses and become a touch at a random point;
        // of a longer list only the first eight can be chosen.
        const QString name = names.value(int(random() % 8));
        if (!name.isEmpty() && finger.reaches(name)) finger.tap(name, seconds);
        else finger.touch(QPointF(60 + random() % 1800, 260 + random() % 560), seconds);
    }
};

TEST_F(Pantry, ShelvesAgreeWithTheServerWhateverIsTouched) {
    ASSERT_EQ(problem, "");
    QFile state("tests/play/players/day_10.json");
    ASSERT_TRUE(state.open(QFile::ReadOnly));
    ask("POST", "/test/newcomer", state.readAll().toStdString());
    finger.arrive();
    // The seed is fixed and the numbers are cut with % instead of a standard distribution, whose
    // results may differ between libraries, so the same numbers come in each run.
    std::mt19937 random(7);
    auto* stack = GlobalCanvas::MainStack();
    auto& foods = UserManager::Instance().FoodInventory;
    Pieces before;
    int moved = 0;
    for (int visit = 0; visit < 6; visit++) {
        finger.tap("HomeView._store");
        // The touches may leave the pantry by themselves; an empty stack ends the visit early.
        for (int touches = 0; touches < 50 && !stack->Empty(); touches++) touchAnything(random);
        StoreViewController* store = nullptr;
        // Whatever lies on top of the pantry is closed one by one, at most fifty times, until the
        // pantry itself is on top or the stack is empty. In the latter case store stays null and
        // there is nothing on screen to compare.
        for (int i = 0; i < 50 && !stack->Empty() && !store; i++) {
            store = dynamic_cast<StoreViewController*>(stack->Top());
            if (!store) finger.back(), finger.step(0.3);
        }
        Pieces shown, stock;
        if (store) {
            finger.step(0.5); // until the last dialog has told what happened in it
            // The model is copied before the screens are closed. Afterwards store only tells
            // whether there was something to copy, and must not be followed any more.
            for (auto& shelf : store->Model->ShelfDataList()) add(shown, shelf.ItemId, shelf.Count);
            for (auto& food : store->Model->StockDataSource.Source()) add(stock, food->ItemId, food->Count);
            for (int i = 0; i < 50 && !stack->Empty(); i++) finger.back(), finger.step(0.2);
        }
        ASSERT_TRUE(stack->Empty()) << finger.print().toStdString();
        finger.step(1);

        const auto kept = QJsonDocument::fromJson(QByteArray::fromStdString(ask("GET", "/test/player"))).object();
        const auto shelf = kept["shelf"], items = kept["items"];
        const Pieces onServer = read(shelf["slots"]), inStock = read(items["foods"]);
        if (store) {
            EXPECT_EQ(shown, onServer) << "visit " << visit;
            EXPECT_EQ(stock, inStock) << "visit " << visit;
        }
        Pieces here;
        // The player's own inventory is compared after each visit, also when the fingers had left
        // the pantry before its model could be read.
        for (auto& place : foods.Shelves()) add(here, place.ItemId, place.Count);
        EXPECT_EQ(here, onServer);
        EXPECT_EQ(foods.Shelves().size(), size_t(shelf["capacity"].toInt()));
        EXPECT_EQ(foods.ShelfLevel, shelf["level"].toInt());
        EXPECT_EQ(UserManager::Instance().Currency.Coin(), items["coin"].toInt());
        // Counts the visits after which the server's shelves differ from the time before; the
        // first is measured against empty shelves.
        moved += onServer != before;
        before = onServer;
    }
    // Without this, a run in which no touch ever moved a dish would agree with the server and
    // pass.
    EXPECT_GT(moved, 3);
}
