// Plays recorded sales days without a window and prints how each ended; 1 when one ended differently than recorded.
//   build/replay tests/day/replays/*.json
// A copy of a file with other rows and the outcome printed for it is a new test.
#include "support/replay.h"
#include "base/json.h"
#include <cstdio>

int main(int count, char** files) {
    if (count < 2) return std::fprintf(stderr, "replay FILE…\n"), 2;
    int result = 0;
    for (int i = 1; i < count; ++i) {
        const auto replay = replay::read(files[i]);
        if (!replay) {
            std::fprintf(stderr, "%s: no replay\n", files[i]);
            result = 2;
            continue;
        }
        const auto outcome = replay::play(*replay);
        const bool same = outcome == replay->outcome;
        std::printf("%s%s\n  \"outcome\": %s\n", files[i], same ? "" : ": differs from its file",
                    toJson(outcome).c_str());
        if (!same) result = std::max(result, 1);
    }
    return result;
}
