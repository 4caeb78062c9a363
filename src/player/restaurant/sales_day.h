#pragma once
#include "home_report.h"
#include "transition_sales.h"

// The two ends of a sales day.

namespace Response {
struct RestaurantFinish;
}

// The next day as the player has prepared it: all but the token, the seed and the stories.
TransitionSales GetSaleParameter();
std::vector<DecorationObjectData> CreateDecorationObjectDataList(); // what is placed in the restaurant

HomeReportData CreateHomeReport(const Response::RestaurantFinish& day);
HomeReportData KeptHomeReport();               // of a day after which the game ended before a home had told it
void ForgetTreasure(const std::string& token); // it was opened: a night that is told again has it no more
