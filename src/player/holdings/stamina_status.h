#pragma once
#include <cstdint>

struct Stamina {
    int Current = 0, Max = 0;
    int TimeToRecoverSec = 0;
    int FullRecoverAt = 0; // Unix seconds; 0: no recovery pending
    bool IsMax() const { return Current >= Max; }
    bool operator==(const Stamina&) const = default;
};

// The server reports stamina now and then; between two reports it recovers by the device's clock.
class StaminaStatus {
public:
    void SetStaminaData(int maxStamina, int recoverSec); // before Update
    void Update(int current, int staminaFullRecoveredAt);

    Stamina GetStamina() const;
    bool IsHeartMax() const;
    int CalcCurrentStamina() const;
    int CalcCurrentStamina(int64_t now) const;
    int CalcRemainNextRecoverSeconds() const;
    int CalcRemainNextRecoverSeconds(int64_t now) const;
    int CalcFullRecoverSec() const;
    int CalcRemainFullRecoverSeconds() const;

private:
    int _baseStamina = 0;
    int _maxStamina = 0;
    int _secondsForRecover = 0;
    int _staminaFullRecoveredAt = 0;
    int64_t _nextRecoverySec = 0; // when the next point comes; 0: never

    int64_t fullRecovery() const;
};
