#pragma once
#include <algorithm>
#include <climits>
#include <cstdint>

// The nearest 32-bit number. Sums and products of server values are made in 64 bits and stored through this.
inline int toInt(int64_t n) { return int(std::clamp<int64_t>(n, INT_MIN, INT_MAX)); }

// How much of the whole there is; 0 when there is no whole.
inline float fraction(int part, int whole) { return whole > 0 ? float(part) / float(whole) : 0; }

// Toward zero; what does not fit becomes the nearest 32-bit number.
inline int truncated(float x) {
    if (x >= -2147483648.0f && x < 2147483648.0f) return int(x);
    return x > 0 ? INT_MAX : x < 0 ? INT_MIN : 0;
}
