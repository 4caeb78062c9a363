/*
 * Supplies the random numbers for draws and rolls, from a seeded generator or from a queue of
 * preset percents, which goes first while it lasts. succeeds() uses up a preset as randomBelow()
 * does; randomText() leaves the queue alone.
 */
#include "chance.h"
#include <algorithm>
#include <deque>
#include <random>

static std::deque<int> loaded;
void loadDice(std::span<const int> percents) { loaded.assign(percents.begin(), percents.end()); }

int randomBelow(int64_t n) {
    static std::mt19937_64 source{std::random_device{}()};
    if (n < 1) return 0;
    if (loaded.empty()) return int(std::uniform_int_distribution<int64_t>(0, n - 1)(source));
    // A preset of 50 with n = 10 gives 5; the limit of 99 keeps the result below n.
    const int64_t percent = std::clamp(loaded.front(), 0, 99);
    loaded.pop_front();
    return int(n * percent / 100);
}
bool succeeds(int64_t chance, int of) { return randomBelow(of) < chance; }

std::string randomText(int length, std::string_view letters) {
    std::random_device source; // the system's own
    std::uniform_int_distribution<size_t> at(0, letters.size() - 1);
    std::string text;
    while (length-- > 0) text += letters[at(source)];
    return text;
}
