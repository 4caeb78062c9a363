#pragma once
#include <algorithm>
#include <cstdint>
#include <functional>
#include <span>
#include <string>

void loadDice(std::span<const int> percents); // for tests: how high the next ones fall, of 100
int randomBelow(int64_t n);                   // 0 to n - 1; 0 for n below 1
bool succeeds(int64_t chance, int of);        // an event of this chance
std::string randomText(int length, std::string_view letters = "0123456789abcdef"); // good enough for passwords

// One row, drawn by its weight; none when all weights are 0.
template <class Rows, class Weight> auto drawn(const Rows& rows, Weight weight) -> decltype(&*rows.begin()) {
    int64_t sum = 0;
    for (auto& row : rows) sum += std::max(0, std::invoke(weight, row));
    int64_t at = randomBelow(sum);
    for (auto& row : rows)
        if (const int w = std::max(0, std::invoke(weight, row)); at < w) return &row;
        else at -= w;
    return nullptr;
}
