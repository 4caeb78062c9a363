#pragma once
// One request to the game server:
//
//   const auto answer = co_await send<ApiName::DeckBuild>({.deck_id = 1, .deck_name = name});
//   if (!answer) co_return; // the player was told, and is led back to the title
//   deck.UpdateDeck(answer->deck_id, answer->deck_name, …);
//
// By then the player's records have what means the same in every answer. A request that changes something runs on the
// player's owner: a closed screen only stops waiting. What else such an answer changes in the records has to follow
// in a task of that owner, too: onPlayer.
#include "api/ask.h"
#include "api/schema/definition.h"
#include "base/outside.h"
#include "user_manager.h"

// The counterpart of the server's fillShared.
template <class Response> void mergeAnswer(const Response& answer) {
    auto& user = player();
    if constexpr (requires { answer.stamina_recovered_at; })
        user.Stamina.Update(answer.current_stamina, answer.stamina_recovered_at);
    if constexpr (requires { answer.vc; })
        if (answer.vc) user.Currency.Set(answer.vc->paid_amount, answer.vc->free_amount);
    if constexpr (requires { user.UpdateResponseItems(answer.items); }) user.UpdateResponseItems(answer.items);
    if constexpr (requires { answer.staffs; }) user.UpdateResponseStaffs(answer.staffs);
    if constexpr (requires { answer.staff_statuses; }) user.UpdateResponseStaffs(answer.staff_statuses);
    if constexpr (requires { answer.equipments; }) user.UpdateEquipmentList(answer.equipments);
    if constexpr (requires { answer.read_scenarios; } && !std::is_same_v<Response, ::Response::HomeGet>)
        user.Scenario.UpdateReadScenarios(answer.read_scenarios); // a home may leave it out
    if constexpr (requires { user.UpdateChallengeNotifications(answer.updated_challenges); })
        user.UpdateChallengeNotifications(answer.updated_challenges);
    if constexpr (requires { answer.updated_roadmaps; }) user.UpdateRoadmap(answer.updated_roadmaps);
}

template <ApiName api> Task<Answer<ResponseOf<api>>> askAndMerge(RequestOf<api> request, SendOptions options) {
    const bool read = !options.Unread;
    auto answer = co_await ask<api>(std::move(request), std::move(options));
    if (answer && read) mergeAnswer(*answer);
    co_return answer;
}

template <ApiName api> Task<Answer<ResponseOf<api>>> send(RequestOf<api> request = {}, SendOptions options = {}) {
    if (apiInfo(api).method == ApiMethod::Get) // nobody else wants to know
        co_return co_await askAndMerge<api>(std::move(request), std::move(options));
    const Held connecting = options.Connecting ? outside.connecting() : nullptr; // as long as somebody waits
    options.Connecting = false;
    co_return co_await onPlayer(askAndMerge<api>(std::move(request), std::move(options)));
}
