#pragma once
#include "data/enums.h"
#include "player/restaurant/game_tick.h"

// The cooking booster: it can be started within some hours of the day, once, and lasts a while.
class SalesBoostModel {
public:
    SalesBoostModel(int gameSpeed, int beginHour, int endHour, int boostDurationHours, int stockCount)
        : _begin(GameTick::HourToTick(beginHour, gameSpeed)), _end(GameTick::HourToTick(endHour, gameSpeed)),
          _duration(GameTick::HourToTick(boostDurationHours, gameSpeed)), _stock(stockCount) {}

    bool IsBoosting = false;
    int BoostFinishedAt = 0;

    int BoostValue() const { return IsBoosting ? 2 : 1; }
    bool IsAvailable(int currentTick) const { return _stock > 0 && currentTick >= _begin && currentTick <= _end; }
    void StartBoost(int currentTick) {
        IsBoosting = true;
        _stock = 0;
        BoostFinishedAt = currentTick + _duration;
    }
    void FinishBoost() {
        IsBoosting = false;
        BoostFinishedAt = 0;
    }

private:
    int _begin, _end, _duration, _stock;
};

struct SalesBoosterItem { // what the player brought into the day
    ItemType Type;
    int Owned = 0, UsedCount = 0;
    int Count() const { return Owned - UsedCount; }
};
