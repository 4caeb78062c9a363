/*
 * Deals out the day's chance from one generator state and draws table entries with it. Every
 * random answer goes through draw(), so each draw made, needed or not, shifts the answers that
 * follow. LootBox only points to its engine, which must outlive it.
 */
#include "restaurant_engine.h"
#include <bit>

// An xorshift step: zero would stay zero for ever, while another state never becomes zero, so Init
// replaces a zero seed.
static uint32_t stepped(uint32_t s) {
    s ^= s << 13;
    s ^= s >> 17;
    return s ^ s << 5;
}

void RestaurantEngine::Init(uint32_t seed, const DataTableProperty& master) {
    Master = &master;
    _state = stepped(seed ? seed : 0x6E624EB7);
}

uint32_t RestaurantEngine::draw() {
    ++_draws;
    return std::exchange(_state, stepped(_state));
}

bool RestaurantEngine::Bernoulli(float probability) {
    if (probability >= 1) return true;
    if (!(probability > 0)) return false;
    // The top 23 bits become the fraction of a float in [1, 2); less 1, that is [0, 1).
    return std::bit_cast<float>(0x3F800000 | draw() >> 9) - 1 < probability;
}

int RestaurantEngine::RandomInt(int min, int max) {
    const uint32_t span = uint32_t(max) - uint32_t(min);
    return int(uint32_t(min) + uint32_t(uint64_t(draw()) * span >> 32));
}

int LootBox::ValueSize() const {
    switch (_type) {
    case TableType::IndividualPerMyriad: return 10000;
    case TableType::IndividualPerMill: return 1000;
    default: return 100;
    }
}

void LootBox::take(size_t at) {
    if (_stock == StockType::Limited) _table.erase(_table.begin() + long(at));
}

std::vector<int> LootBox::Draw(float bonusRate) {
    std::vector<int> drawn;
    if (_table.empty()) return drawn;
    if (_type != TableType::Weight) {
        // Backwards, since take() may erase entry i, and only entries already asked move.
        for (size_t i = _table.size(); i-- > 0;)
            if (const auto [id, value] = _table[i];
                _engine->Bernoulli(float(value) / float(ValueSize()) * bonusRate)) {
                drawn.push_back(id);
                take(i);
            }
        return drawn;
    }
    int sum = 0;
    for (auto& entry : _table) sum += entry.Value;
    int left = _engine->RandomInt(0, sum);
    if (sum <= 0) return drawn; // the draw has been made all the same
    for (size_t i = 0; i < _table.size(); ++i) {
        // With weights 60 and 40, a draw of 59 falls below zero at the first entry; 60 reaches 0
        // there and takes the second.
        left -= _table[i].Value;
        if (left >= 0) continue;
        drawn.push_back(_table[i].DataId);
        take(i);
        break;
    }
    return drawn;
}

int LootBox::DrawOne() {
    const auto drawn = Draw();
    return drawn.empty() ? 0 : drawn.front();
}
