#pragma once
#include "api/schema/progress.h"
#include "base/task.h"

// What the player takes and buys. It is merged into the player's state even when the screen has gone meanwhile.
// Nothing is returned when it failed; the player was told then.
template <class T> using Received = Call<std::optional<T>>;

Received<Response::ChallengeReceive> RequestReceiveChallenge(int challengeId);
Received<Response::RoadmapReceive> RequestReceiveRoadmap(int roadmapId);
Received<Response::BazaarBuy> RequestBuyAtBazaar(int calendarEventId, int itemId, int count);
