#pragma once
#include "base/stream.h"
#include <cstdint>

// Coins and pearls; the headers of the screens watch both.
class CurrencyProperty {
public:
    const Observed<int>& Coin() const { return _coin; }
    const Observed<int>& Diamond() const { return _totalDiamond; } // free and paid pearls together
    int FreeDiamond() const { return _freeDiamond; }
    int PaidDiamond() const { return _paidDiamond; }

    void Set(int paidDiamond, int freeDiamond);
    void SetCoin(int64_t coin);

private:
    int _freeDiamond = 0, _paidDiamond = 0;
    Observed<int> _coin, _totalDiamond;
};
