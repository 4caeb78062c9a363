#pragma once
// The rules of the game, one file for each feature. A rule gets a request and the player, and returns the answer or
// an error code:
//
//   RULE(FarmCompost) {
//       if (…) return ApiErrorCode::ItemNotCompostable;
//       player.farm.composted += count;
//       return Answer{.total_composted_count = player.farm.composted, .farm_level = player.farm.level};
//   }
//
// It works on a copy: what it changed counts only with an answer, so it may refuse in the middle of its work. The
// members that mean the same in every answer (items, staffs, equipments, shelves, stamina, read scenarios, moved
// challenges) are filled in afterwards; a rule never sets them.
#include "api/endpoints.h"
#include "api/schema/all.h"
#include "base/convert.h"
#include "base/find.h"
#include "base/json.h"
#include "base/numbers.h"
#include "base/utf.h"
#include "calendar.h"
#include "chance.h"
#include "data/data_manager.h"
#include "features.h"
#include "holdings.h"
#include "members.h"
#include "player.h"
#include "progress.h"
#include <variant>

template <class T> using Outcome = std::variant<T, ApiErrorCode>;

// Reads the request, keeps the rule, writes the answer.
using RuleRun = ApiErrorCode (*)(const std::string& request, Player& player, std::string& answer);
void addRule(ApiName api, RuleRun run);

// What means the same in every answer that has it: the player as he stands after the rule.
template <class Answer> void fillShared(Answer& answer, Player& player) {
    if constexpr (requires { answer.items = itemsOf(player); }) answer.items = itemsOf(player);
    if constexpr (requires { answer.vc = player.items.vc; }) answer.vc = player.items.vc;
    if constexpr (requires { answer.equipments; }) answer.equipments = player.equipments;
    if constexpr (requires { answer.staffs; }) answer.staffs = staffsOf(player);
    if constexpr (requires { answer.staff_statuses; }) answer.staff_statuses = staffsOf(player);
    if constexpr (requires { answer.shelves; }) answer.shelves = player.shelf.slots;
    if constexpr (requires { answer.read_scenarios; }) answer.read_scenarios = player.read_scenarios;
    if constexpr (requires { answer.stamina_recovered_at; }) {
        answer.current_stamina = stamina(player);
        answer.stamina_recovered_at = staminaFullAt(player);
    }
    if constexpr (requires { answer.updated_challenges = updatedChallenges(player); })
        answer.updated_challenges = updatedChallenges(player);
}

template <class In, class Out, Outcome<Out> (*rule)(const In&, Player&)>
ApiErrorCode runRule(const std::string& text, Player& player, std::string& answer) {
    In request;
    if (!fromJson(text, request)) return ApiErrorCode::RequestSchemaValidationFailed;
    auto outcome = rule(request, player);
    if (auto* error = std::get_if<ApiErrorCode>(&outcome)) return *error;
    Out& out = std::get<Out>(outcome);
    fillShared(out, player);
    answer = toJson(out);
    return ApiErrorCode::None;
}

#define RULE(name)                                                                                                   \
    namespace name##Rule {                                                                                           \
        using Answer = Response::name;                                                                               \
        static Outcome<Answer> run(const Request::name& request, Player& player);                                    \
        [[maybe_unused]] static const bool added =                                                                   \
            (addRule(ApiName::name, runRule<Request::name, Answer, run>), true);                                     \
    }                                                                                                                \
    Outcome<name##Rule::Answer> name##Rule::run([[maybe_unused]] const Request::name& request,                       \
                                                [[maybe_unused]] Player& player)
