#pragma once
#include "data/enums.h"
#include <array>

// Each job has three abilities, and each ability equipment that enhances it: their numbers follow from one another.

inline bool hasAbilities(StaffJobType job) { return job >= StaffJobType::Cook && job <= StaffJobType::Explorer; }

inline AbilityType abilityOf(StaffJobType job, int place) { // of the three, from 0; the job must have abilities
    return AbilityType((int(job) - int(StaffJobType::Cook)) * 3 + int(AbilityType::Japanese) + place);
}

inline EnhanceType enhancing(AbilityType ability) {
    const int place = int(ability) - int(AbilityType::Japanese);
    return place < 0 ? EnhanceType::None : EnhanceType(place / 3 * 10 + place % 3 + int(EnhanceType::Japanese));
}

template <class Row> std::array<int, 3> abilitiesIn(const Row& row, StaffJobType job) { // of a table of parameters
    switch (job) {
    case StaffJobType::Cook: return {row.japanese_food, row.western_food, row.oriental_food};
    case StaffJobType::Seller: return {row.hospitality, row.popularity, row.catering};
    case StaffJobType::Explorer: return {row.mind, row.technique, row.power};
    default: return {};
    }
}
