#pragma once
#include <cstdint>
#include <optional>
#include <vector>

// Finds a team by trying all: every team of every size asked for is scored, and the first or last that is good enough
// wins. It knows nothing of screens or of the player.
class AutomaticDeckBuilder {
public:
    struct Unit {
        int Id = 0;
        int AbilityA = 0, AbilityB = 0, AbilityC = 0;
        bool HasSkill = false;
        int PartyBoostA = 0, PartyBoostB = 0, PartyBoostC = 0; // for every member of its team
    };
    struct Deck {
        std::vector<int> Indices; // of its units, rising
        int AbilityA = 0, AbilityB = 0, AbilityC = 0;
        bool HasSkill = false;
        int Total = 0;
        int Length() const { return int(Indices.size()); }
        void AddAbility(int abilityA, int abilityB, int abilityC, bool skill);
        bool IsEnough(int requiredA, int requiredB, int requiredC) const {
            return AbilityA >= requiredA && AbilityB >= requiredB && AbilityC >= requiredC;
        }
        int CompareTo(const Deck& other) const; // by total; of equal ones the smaller team comes first
    };
    enum class Condition { Least = 0, Maximum = 1, Skill = 2 };
    enum class SortType { Total = 0, AbilityA = 1, AbilityB = 2, AbilityC = 3 };

    void AddUnit(int id, int abilityA, int abilityB, int abilityC, bool hasSkill, int partyBoostA, int partyBoostB,
                 int partyBoostC);
    void UpdateCombinations(int k); // adds all teams of k units; once for each size
    void Sort(SortType sortType);
    std::optional<Deck> CalculateDeck(Condition condition, int requiredA, int requiredB, int requiredC) const;
    int GetUnitId(int index) const { return _unitList.at(size_t(index)).Id; }
    int DeckCount() const { return int(_combinations.size()); }
    const std::vector<Deck>& Combinations() const { return _combinations; }
    void Clear();

    static std::vector<int> MakeCombination(int k);
    static std::optional<std::vector<int>> Successor(const std::vector<int>& combination, int n, int k);
    static bool IsLast(const std::vector<int>& combination, int n, int k) { return combination[0] == n - k; }
    static int64_t Choose(int n, int k);

private:
    Deck CreateDeck(const std::vector<int>& combination) const;
    std::vector<Unit> _unitList;
    std::vector<Deck> _combinations;
};
