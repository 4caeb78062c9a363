// How the content plays over weeks, day by day.
#include "data/date_util.h"
#include "data/tables/challenges.h"
#include "long_play.h"
#include <cstdio>
#include <ctime>
#include <fstream>

static constexpr auto Help =
    R"(weeks [careful|careless|thrifty] [--days 60] [--login 6] [--content build/content] [--seed 1]
  --login N          game days between two visits
  --from 2026-01-28  the real day of the first visit
  --ruined yes       begins without a coin and without a dish
  --keep FILE        saves the player's state after the last day, for playtest --player
)";

int main(int argc, char** argv) {
    // Only options that are read as a number or a path have a default. --ruined and --keep work by
    // being present at all, so they must not be listed here.
    std::map<std::string, std::string> options{
        {"--days", "60"}, {"--login", "6"}, {"--content", "build/content"}, {"--seed", "1"}};
    Kind kind = Kind::Careful;
    // An option takes the next word as its value, whatever it is. That is why --ruined needs a
    // word after it, and an option at the very end prints the help and returns 2.
    for (int i = 1; i < argc; ++i) {
        const std::string word = argv[i];
        if (word == "careless") kind = Kind::Careless;
        else if (word == "thrifty") kind = Kind::Thrifty;
        else if (word.starts_with("--") && i + 1 < argc) options[word] = argv[++i];
        else if (word != "careful") return std::fputs(Help, stderr), 2;
    }
    Server server({"--test", "--login-bonuses"}, std::filesystem::absolute(options["--content"]));
    RecordedOutside world;
    // The game's requests are answered by the server object in this process, and world keeps them
    // for the count at the end.
    world.answer = [&](const HttpRequest& request) { return server.answer(request); };
    LongPlay player(server, kind, std::stoi(options["--seed"]), std::stoi(options["--login"]));
    // The braces set the time fields to zero, which this format leaves alone, so timegm gives
    // midnight UTC and the clock starts at 09:00 UTC of that day. Without --from the text is
    // empty, strptime refuses it and the clock stays as it was.
    if (std::tm from{}; strptime(options["--from"].c_str(), "%Y-%m-%d", &from)) {
        player.clock = timegm(&from) + 9 * 3600;
        player.advance(0);
    }
    // The login comes before the state is read, so what it brings is part of the text that is
    // changed and posted back.
    if (options.contains("--ruined")) {
        player.login();
        std::string all = server.ask("GET", "/test/player").body;
        // Works on the JSON as text and replaces each place that fits: "coin":1500 becomes
        // "coin":0. The patterns expect no space after the colon, and those for lists stop at the
        // first closing bracket, so they suit only lists without another list inside.
        for (auto [from, to] : {std::pair(R"("coin":\d+)", R"("coin":0)"),
                                {R"("free_amount":\d+)", R"("free_amount":0)"},
                                {R"("foods":\[[^\]]*\])", R"("foods":[])"},
                                {R"("slots":\[[^\]]*\])", R"("slots":[])"}})
            all = std::regex_replace(all, std::regex(from), to);
        server.ask("POST", "/test/player", all);
    }
    std::printf("day login s/wd w t |  coins restocking | revenue served lost sold left | health workers beds | "
                "lv dishes staff | tasks goal pearls | new\n");
    int drought = 0, longest = 0;
    for (int i = 0; i < std::stoi(options["--days"]); ++i) {
        const auto d = player.playDay();
        // Days in a row without news: with news on days 1 and 5 only, it reaches 3 on day 4 and
        // falls back to 0 on day 5.
        drought = d.news.empty() ? drought + 1 : 0;
        longest = std::max(longest, drought);
        // The values follow the columns of the heading printed above the loop, so a new column has
        // to be added in the heading, the format and the arguments alike.
        std::printf(
            "%3d %3d %d/%d %d %d | %6d %6d | %6d %4d %3d %4d %4d | %3d%% %d %d | %2d %2d %2d | %3d %d%s %4d | %s%s\n",
            d.number, d.login, d.season, d.weekday, d.weather, d.trend, d.coins, d.restocking, d.revenue, d.served,
            d.lost, d.sold, d.left, d.health, d.workers, d.resting, d.level, d.dishes, d.staff, d.rewards, d.goal,
            d.goalProgress.c_str(), d.pearls, d.opened ? "" : "COULD NOT OPEN ", d.news.c_str());
    }
    if (options.contains("--keep"))
        std::ofstream(options["--keep"]) << server.ask("GET", "/test/player").body << "\n";
    std::printf(
        "longest time without anything new: %d days; ten-draws %d, promotions %d, tuned %d\ntasks never done:",
        longest, player.draws, player.promotions, player.tuned);
    // Looks at the clock as it stands after the last day: a task that was open only earlier in the
    // run is not listed, and groups up to 2 are left out.
    for (auto& row : DataManager::Master.Challenges)
        if (row.challenge_group > 2 && DateUtil::IsOpen(row, player.clock) && !player.challengesDone.contains(row.id))
            std::printf(" %d", row.id);
    std::printf("\nrefused:");
    for (auto& [what, times] : player.refused) std::printf(" %s x%d;", what.c_str(), times);
    std::printf("\ncoins spent:");
    for (auto& [what, price] : player.spent) std::printf(" %s %d;", what.c_str(), price);
    // The part from the question mark on is cut off, so requests that differ only in their query
    // count as one address.
    std::set<std::string> paths;
    for (auto& request : world.requests) paths.insert(request.url.substr(0, request.url.find('?')));
    std::printf("\nrequests: %zu to %zu addresses; messages: %zu\n", world.requests.size(), paths.size(),
                world.messages.size());
}
