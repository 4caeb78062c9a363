/*
 * Writes the request and response record of each endpoint to JSON, reads it back and compares,
 * once filled and once with defaults. A visitor does the filling with a counter, so that swapped
 * or dropped members show up as a difference. Further tests pin how null and missing members are
 * read and that no two endpoints share a path.
 */
#include "api/endpoints.h"
#include "api/schema/all.h"
#include "base/json.h"
#include <gtest/gtest.h>
#include <set>

// Gives every member a value of its own, in lists and nested records too.
struct Filler : Visitor {
    int64_t next = 1;
    int depth = 0;
    // A one-byte member gets 1, a value that even a bool can hold.
    void number(int64_t& n, int bytes) override { n = bytes == 1 ? 1 : next++; }
    // The quotes and the line break force the writer to escape and the reader to undo it.
    void text(std::string& s) override { s = "text \"" + std::to_string(next++) + "\"\n"; }
    bool filled(bool, bool) override { return true; }
    void list(void* list, const Items& items) override {
        for (int i = 0; i < 2; ++i) items.visit(*this, items.add(list));
    }
    void dictionary(void*, const Entries&) override {}
    void record(void* p, const Fields& fields, bool) override {
        // The offset counts bytes from the start of the record, hence the char pointer.
        for (auto& field : fields) field.visit(*this, static_cast<char*>(p) + field.at);
    }
};

template <class T> void survives(const char* name) {
    T full, empty;
    Filler filler;
    visit<T>(filler, &full);
    for (const T* record : {&full, &empty}) {
        T read;
        const std::string json = toJson(*record);
        ASSERT_TRUE(fromJson(json, read)) << name << json;
        EXPECT_TRUE(read == *record) << name << json;
        EXPECT_EQ(toJson(read), json) << name;
    }
}

TEST(Schema, EveryRecordOfEveryEndpointIsReadBackAsItWasWritten){
// Whatever joins the ENDPOINTS list is tested without a change here; the name in the text tells
// which record failed.
#define ENDPOINT(name, method, path)                                                                                 \
    survives<Request::name>("request " #name);                                                                       \
    survives<Response::name>("response " #name);
    ENDPOINTS(ENDPOINT)
#undef ENDPOINT
}

TEST(Schema, RecordsAndListsMayBeMissingOrNull) {
    Response::HomeGet home;
    ASSERT_TRUE(fromJson(R"({"now":5,"staffs":null,"items":{"coin":7},"later":{"a":[1]}})", home));
    EXPECT_TRUE(home.staffs.empty());
    ASSERT_TRUE(home.items);
    EXPECT_FALSE(home.items->vc);
    Definition::Deck deck;
    ASSERT_TRUE(fromJson(R"({"cooks":[12,null,7]})", deck));
    // A null inside a list keeps its place, so 7 stays third.
    EXPECT_EQ(deck.cooks, (List<std::optional<int>>{12, std::nullopt, 7}));
}

TEST(Schema, EndpointsHaveOnePathEach) {
    std::set<std::string_view> paths;
    // insert reports false in second when the path is already there.
    for (auto& api : apiRegistry()) EXPECT_TRUE(paths.insert(api.path).second) << api.path;
    EXPECT_EQ(apiInfo(ApiName::ExplorationReceiveTreasure).path, "/exploration/receive");
    EXPECT_EQ(errorName(ApiErrorCode(3011)), "RestaurantTokenInvalid");
}
