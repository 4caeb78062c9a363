/*
 * Forms every team of a given size from the added units and picks one that reaches the required
 * abilities. Units come first, then UpdateCombinations for each size wanted, then Sort, then
 * CalculateDeck, which takes the first match from the front or the back and so depends on the
 * order Sort has left. Decks name their members by index into the unit list.
 */
#include "automatic_deck_builder.h"
#include <algorithm>
#include <numeric>
#include <ranges>
#include <tuple>

void AutomaticDeckBuilder::Deck::AddAbility(int abilityA, int abilityB, int abilityC, bool skill) {
    AbilityA += abilityA;
    AbilityB += abilityB;
    AbilityC += abilityC;
    HasSkill |= skill;
    Total = AbilityA + AbilityB + AbilityC;
}

int AutomaticDeckBuilder::Deck::CompareTo(const Deck& other) const {
    // Equal totals are decided by length, the longer team ranking higher.
    const auto order = std::pair(Total, Length()) <=> std::pair(other.Total, other.Length());
    return order < 0 ? -1 : order > 0;
}

void AutomaticDeckBuilder::AddUnit(int id, int a, int b, int c, bool hasSkill, int boostA, int boostB, int boostC) {
    _unitList.push_back({id, a, b, c, hasSkill, boostA, boostB, boostC});
}

void AutomaticDeckBuilder::Clear() {
    _unitList.clear();
    _combinations.clear();
}

std::vector<int> AutomaticDeckBuilder::MakeCombination(int k) {
    std::vector<int> first(size_t(std::max(k, 0)));
    std::iota(first.begin(), first.end(), 0);
    return first;
}

// In the order of a dictionary.
std::optional<std::vector<int>> AutomaticDeckBuilder::Successor(const std::vector<int>& combination, int n, int k) {
    if (IsLast(combination, n, k)) return {};
    auto next = combination;
    // Finds the rightmost place that can still rise; place i can hold at most n - k + i. With n =
    // 5 and k = 3, {0, 3, 4} is full at places 2 and 1, so place 0 rises and the rest follow it:
    // {1, 2, 3}.
    int i = k - 1;
    while (i > 0 && next[size_t(i)] == n - k + i) --i;
    std::iota(next.begin() + i, next.end(), next[size_t(i)] + 1);
    return next;
}

int64_t AutomaticDeckBuilder::Choose(int n, int k) {
    if (n < 0 || k < 0 || k > n) return 0;
    int64_t count = 1;
    // Each division is exact, because the count after step i is itself a binomial coefficient. For
    // n = 5 and k = 3 it goes 4 / 1 = 4, then 4 * 5 / 2 = 10.
    for (int i = 1; i <= std::min(k, n - k); ++i) count = count * (std::max(k, n - k) + i) / i;
    return count;
}

void AutomaticDeckBuilder::UpdateCombinations(int k) {
    const int n = int(_unitList.size());
    if (k < 1 || k > n) return;
    // Teams are appended, so calls with different sizes gather in one list. It grows fast: 30
    // units in teams of 5 make 142506.
    _combinations.reserve(_combinations.size() + size_t(Choose(n, k)));
    for (std::optional team = MakeCombination(k); team; team = Successor(*team, n, k))
        _combinations.push_back(CreateDeck(*team));
}

AutomaticDeckBuilder::Deck AutomaticDeckBuilder::CreateDeck(const std::vector<int>& combination) const {
    Deck deck{.Indices = combination};
    const int members = deck.Length();
    for (int index : combination) {
        auto& unit = _unitList[size_t(index)];
        // A unit's party boost counts once for each member of the team: in a team of three,
        // ability 10 with boost 2 adds 16.
        deck.AddAbility(unit.AbilityA + members * unit.PartyBoostA, unit.AbilityB + members * unit.PartyBoostB,
                        unit.AbilityC + members * unit.PartyBoostC, unit.HasSkill);
    }
    return deck;
}

void AutomaticDeckBuilder::Sort(SortType sortType) {
    const auto by = [&](int Deck::* ability) {
        std::ranges::sort(_combinations, {},
                          [=](const Deck& deck) { return std::tuple(deck.*ability, -deck.Total, deck.Length()); });
    };
    switch (sortType) {
    case SortType::AbilityA: return by(&Deck::AbilityA);
    case SortType::AbilityB: return by(&Deck::AbilityB);
    case SortType::AbilityC: return by(&Deck::AbilityC);
    default: std::ranges::sort(_combinations, [](auto& a, auto& b) { return a.CompareTo(b) < 0; });
    }
}

std::optional<AutomaticDeckBuilder::Deck> AutomaticDeckBuilder::CalculateDeck(Condition condition, int requiredA,
                                                                              int requiredB, int requiredC) const {
    const auto enough = [&](const Deck& deck) {
        return deck.IsEnough(requiredA, requiredB, requiredC) && (condition != Condition::Skill || deck.HasSkill);
    };
    const auto pick = [&](auto&& decks) -> std::optional<Deck> {
        auto at = std::ranges::find_if(decks, enough);
        return at == std::ranges::end(decks) ? std::nullopt : std::optional(*at);
    };
    // From the front comes the lowest deck in the sorted order that is enough, from the back the
    // highest. Skill also searches from the front, but passes over decks without a skill.
    switch (condition) {
    case Condition::Least:
    case Condition::Skill: return pick(_combinations);
    case Condition::Maximum: return pick(_combinations | std::views::reverse);
    }
    return {};
}
