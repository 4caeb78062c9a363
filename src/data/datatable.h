#pragma once
#include "base/describe.h"
#include "base/find.h"
#include <algorithm>
#include <memory>
#include <utility>
#include <vector>

// What every row tells of itself, as far as it has the member.
template <class Row> int32_t DataOpenTimeStamp(const Row& row) {
    if constexpr (requires { row.started_at; }) return row.started_at;
    else return 0;
}
template <class Row> int32_t DataCloseTimeStamp(const Row& row) {
    if constexpr (requires { row.finished_at; }) return row.finished_at;
    else return 0;
}
template <class Row> int32_t DataPriority(const Row& row) {
    if constexpr (requires { row.priority; }) return row.priority;
    else return row.id;
}
template <class Row> int32_t DataVersion(const Row& row) {
    if constexpr (requires { row.version; }) return row.version;
    else return 0;
}

template <class Row> std::string ToString(const Row& row) { // for logs
    std::string text = describe(row);
    text.replace(text.size() - 2, 2, ", Key = " + std::to_string(row.id));
    const std::pair<const char*, int32_t> more[] = {{"DataOpenTimeStamp", DataOpenTimeStamp(row)},
                                                    {"DataCloseTimeStamp", DataCloseTimeStamp(row)},
                                                    {"DataPriority", DataPriority(row)},
                                                    {"DataVersion", DataVersion(row)}};
    for (auto& [name, value] : more) text.append(", ").append(name).append(" = ").append(std::to_string(value));
    return text + " }";
}

// Finds rows by their id. Of equal ids the last row counts.
class IdIndex {
public:
    void add(int id) { _places.emplace_back(id, int(_places.size())); }
    void finish();          // after the last one
    int find(int id) const; // the place of the row, or -1

private:
    std::vector<std::pair<int, int>> _places;
};

// The rows of one master table as they were delivered. It is replaced as a whole and never changed; rows stay valid
// after that, since screens may still show them.
template <class Row> class Datatable {
public:
    Datatable() : Datatable(std::vector<Row>{}) {}
    explicit Datatable(std::vector<Row> rows) : _rows(std::make_shared<const std::vector<Row>>(std::move(rows))) {
        for (auto& row : *_rows) _ids.add(row.id);
        _ids.finish();
    }
    const Row* ByID(int id) const {
        const int at = _ids.find(id);
        return at < 0 ? nullptr : &(*_rows)[size_t(at)];
    }
    bool Exist(int id) const { return _ids.find(id) >= 0; }
    int Count() const { return int(_rows->size()); }

    auto begin() const { return _rows->begin(); }
    auto end() const { return _rows->end(); }
    size_t size() const { return _rows->size(); }
    bool empty() const { return _rows->empty(); }
    const Row& front() const { return _rows->front(); }
    const Row& back() const { return _rows->back(); }
    const Row& operator[](size_t i) const { return (*_rows)[i]; }
    const std::vector<Row>& RawData() const { return *_rows; }

    // The versions of rows that the server has not yet counted for this player.
    List<int> CalculateRequiredVersions(const std::vector<int>& prechecked) const {
        List<int> required;
        for (auto& row : *_rows) {
            const int version = DataVersion(row);
            if (version != 0 && !contains(prechecked, version)) addOnce(required, version);
        }
        return required;
    }
    bool IsContainsNewVersion(int prechecked) const {
        return std::any_of(_rows->begin(), _rows->end(), [&](auto& row) { return DataVersion(row) > prechecked; });
    }

    void replace(Datatable next) {
        _retired.push_back(_rows);
        _rows = next._rows;
        _ids = std::move(next._ids);
    }

private:
    std::shared_ptr<const std::vector<Row>> _rows;
    IdIndex _ids;
    std::vector<std::shared_ptr<const std::vector<Row>>> _retired;
};
