#pragma once
#include "base/log.h"
#include "base/stream.h"
#include "data/data_manager.h"

// The chance of one sales day. Whatever changes the day's outcome is drawn here and in a fixed order, so that a day
// played again from the same input and seed ends the same, on every machine.
class RestaurantEngine {
public:
    const DataTableProperty* Master = nullptr;

    void Init(uint32_t seed, const DataTableProperty& master);
    bool Bernoulli(float probability);                         // certain outcomes cost no draw
    int RandomInt(int min, int max);                           // without max; a draw even when there is no choice
    template <class T> T* Random(const std::vector<T*>& list); // one draw for each element; none of an empty list

    uint32_t State() const { return _state; }
    int DrawCount() const { return _draws; }

    // What happens in the day, for developers. Lines are written from the first listener on.
    Stream<std::string> OnUpdateLog() {
        _heard = true;
        return _onUpdateLog;
    }
    template <class... A> void Log(const A&... parts) {
        if (_heard) _onUpdateLog.push(str(parts...));
    }

private:
    uint32_t draw();

    uint32_t _state = 0;
    int _draws = 0;
    bool _heard = false;
    Subject<std::string> _onUpdateLog;
};

template <class T> T* RestaurantEngine::Random(const std::vector<T*>& list) {
    T* least = nullptr;
    uint32_t leastKey = 0;
    for (T* element : list)
        if (const uint32_t key = draw() - 1; !least || key < leastKey) {
            least = element;
            leastKey = key;
        }
    return least;
}

// A table from which entries are drawn: one by weight, or each by its own chance in hundredths, thousandths or
// ten-thousandths.
class LootBox {
public:
    enum class TableType { Weight, IndividualPercent, IndividualPerMill, IndividualPerMyriad };
    enum class StockType { Unlimited, Limited }; // Limited: what was drawn is gone
    struct Data {
        int DataId = 0, Value = 0;
    };

    LootBox(std::vector<Data> table, TableType type, StockType stock, RestaurantEngine& engine)
        : _table(std::move(table)), _type(type), _stock(stock), _engine(&engine) {}
    std::vector<int> Draw(float bonusRate = 1); // individual chances from the last entry to the first
    int DrawOne();                              // the first of a draw, 0 when nothing was drawn

private:
    int ValueSize() const;
    void take(size_t at);

    std::vector<Data> _table;
    TableType _type;
    StockType _stock;
    RestaurantEngine* _engine;
};
