#pragma once
#include <string>

struct DecorationObjectData { // one placed decoration, as home and sales day draw it
    int Id = 0;
    int DecorationType = 1;
    std::string AssetId;
};
