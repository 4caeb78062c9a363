/*
 * Stores the player's coins and pearls, narrowed to int for those who watch them.
 */
#include "currency_property.h"
#include "base/numbers.h"

void CurrencyProperty::Set(int paidDiamond, int freeDiamond) {
    _paidDiamond = paidDiamond;
    _freeDiamond = freeDiamond;
    // Added in 64 bits, since the sum of two int counts can overflow an int.
    _totalDiamond = toInt(int64_t(paidDiamond) + freeDiamond);
}

void CurrencyProperty::SetCoin(int64_t coin) { _coin = toInt(coin); }
