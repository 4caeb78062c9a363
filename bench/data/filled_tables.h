/*
 * Makes a large archive of master data in memory. For each entry of MASTER_TABLES, filledArchive
 * has filledRows create the rows, lets Filler visit their members, and stores them as JSON under
 * the table's name.
 */
#pragma once
#include "base/json.h"
#include "data/data_manager.h"
#include "data/tables/all.h"

// Tables with as many rows as a game in its fifth year has, and something in every member.
struct Filler : Visitor {
    // Numbers and texts draw on the same counter, which runs on from row to row, so neighbouring
    // members differ.
    int64_t next = 0;
    void number(int64_t& n, int) override { n = ++next % 100'000; }
    void text(std::string& s) override { s = "asset_" + std::to_string(++next % 1000); }
    bool filled(bool, bool) override { return true; }
    void list(void* list, const Items& items) override {
        for (int i = 0; i < 3; i++) items.visit(*this, items.add(list));
    }
    // Dictionaries stay empty.
    void dictionary(void*, const Entries&) override {}
    void record(void* p, const Fields& fields, bool) override {
        for (auto& field : fields)
            if (field.visit) field.visit(*this, static_cast<char*>(p) + field.at);
    }
};

template <class Row> std::vector<Row> filledRows(size_t count) {
    std::vector<Row> rows(count);
    Filler filler;
    for (auto& row : rows) visit<Row>(filler, &row);
    return rows;
}

template <class Row> struct TableFile { // as it lies in the archive
    using Rows = std::vector<Row>;
    RECORD_MEMBERS(TableFile, (Rows, data))
};

inline RemoteMasterData filledArchive(size_t rows) {
    // Divides the wanted rows evenly, rounding down: 100,000 give 1,515 per table.
    constexpr size_t tables = 66;
    RemoteMasterData archive;
#define X(Row, name, Member)                                                                                         \
    archive.tables.emplace_back(name, toJson(TableFile<Row>{filledRows<Row>(rows / tables)}));
    MASTER_TABLES(X)
#undef X
    return archive;
}
