#pragma once
#include "api/ask.h"
#include "api/schema/progress.h"
#include "base/task.h"

// What the player takes. It is merged into the player's state even when the screen has gone meanwhile.
template <class T> using Received = Call<Answer<T>>;

Received<Response::ChallengeReceive> RequestReceiveChallenge(int challengeId);
Received<Response::RoadmapReceive> RequestReceiveRoadmap(int roadmapId);
