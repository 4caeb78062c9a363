#include "chance.h"
#include <random>

int randomBelow(int64_t n) {
    static std::mt19937_64 source{std::random_device{}()};
    return n < 1 ? 0 : int(std::uniform_int_distribution<int64_t>(0, n - 1)(source));
}
bool succeeds(int64_t chance, int of) { return randomBelow(of) < chance; }

std::string randomText(int length, std::string_view letters) {
    std::random_device source; // the system's own
    std::uniform_int_distribution<size_t> at(0, letters.size() - 1);
    std::string text;
    while (length-- > 0) text += letters[at(source)];
    return text;
}
