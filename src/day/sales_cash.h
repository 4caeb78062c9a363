#pragma once
#include <algorithm>

// The takings of a day, and the coins that restocking may use.
class SalesCash {
public:
    explicit SalesCash(int cash = 0) : _cash(cash) {}
    int Earnings = 0;

    int AvailableCash() const { return _cash + Earnings - _reservedCost; }
    void AddEarnings(int coins) { Earnings += coins; }
    void AddReservedCost(int coins) { _reservedCost += coins; }
    int CalculateReserveCount(int cost, int reserveCount) const {
        return cost ? std::min(AvailableCash() / cost, reserveCount) : 0;
    }

private:
    int _cash, _reservedCost = 0;
};
