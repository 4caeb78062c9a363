/*
 * Works out the stamina of a given moment from the last report instead of counting up with a
 * timer. Update turns the reported time of full recovery back into the time of the next point, and
 * CalcCurrentStamina counts the steps since then, up to the maximum. SetStaminaData has to come
 * first, because Update reckons with its two numbers.
 */
#include "stamina_status.h"
#include "base/numbers.h"
#include "base/outside.h"

void StaminaStatus::SetStaminaData(int maxStamina, int recoverSec) {
    _maxStamina = maxStamina;
    _secondsForRecover = recoverSec;
}

void StaminaStatus::Update(int current, int staminaFullRecoveredAt) {
    _baseStamina = current;
    _staminaFullRecoveredAt = staminaFullRecoveredAt;
    // With a maximum of 10, 7 points, 300 seconds a point and full recovery at 10000, two points
    // follow the next one, which comes at 10000 - 600 = 9400.
    const int64_t pointsAfterNext = int64_t(_maxStamina) - current - 1;
    _nextRecoverySec =
        staminaFullRecoveredAt == 0 ? 0 : staminaFullRecoveredAt - _secondsForRecover * pointsAfterNext;
}

int StaminaStatus::CalcCurrentStamina(int64_t now) const {
    if (_maxStamina == 0) return 0;
    // The last condition also keeps the division below from a divisor of 0.
    const bool recovering = _baseStamina < _maxStamina && _nextRecoverySec != 0 && _secondsForRecover > 0;
    if (!recovering || now < _nextRecoverySec) return _baseStamina;
    // The + 1 is the point due at _nextRecoverySec itself: 300 seconds after it, at 300 seconds a
    // point, two have come.
    const int64_t points = (now - _nextRecoverySec) / _secondsForRecover + 1;
    return int(std::min<int64_t>(_baseStamina + points, _maxStamina));
}

int64_t StaminaStatus::fullRecovery() const {
    return _nextRecoverySec + int64_t(_secondsForRecover) * (int64_t(_maxStamina) - _baseStamina - 1);
}

int StaminaStatus::CalcRemainNextRecoverSeconds(int64_t now) const {
    if (_baseStamina >= _maxStamina || fullRecovery() < 1 || CalcCurrentStamina(now) >= _maxStamina) return 0;
    return toInt(std::max<int64_t>(fullRecovery() - now, 0));
}

int StaminaStatus::CalcFullRecoverSec() const { return _baseStamina < _maxStamina ? toInt(fullRecovery()) : 0; }

int StaminaStatus::CalcRemainFullRecoverSeconds() const {
    return toInt(std::max<int64_t>(_staminaFullRecoveredAt - outside.now(), 0));
}

int StaminaStatus::CalcCurrentStamina() const { return CalcCurrentStamina(outside.now()); }
int StaminaStatus::CalcRemainNextRecoverSeconds() const { return CalcRemainNextRecoverSeconds(outside.now()); }
bool StaminaStatus::IsHeartMax() const { return CalcCurrentStamina() >= _maxStamina; }

Stamina StaminaStatus::GetStamina() const {
    // The clock is read once for both values, so that they fit together.
    const int64_t now = outside.now();
    return {CalcCurrentStamina(now), _maxStamina, CalcRemainNextRecoverSeconds(now), _staminaFullRecoveredAt};
}
