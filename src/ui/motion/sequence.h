#pragma once
#include "engine/audio_source.h"
#include "ui/living.h"
#include <deque>

// Results that come line by line. A screen adds its lines in their order and plays them once.

// One line: hidden until its turn, then moving for a while.
class ISequenceRecord : public LivingItem {
    Q_OBJECT
    Q_PROPERTY(bool on MEMBER _on NOTIFY changed)         // its turn has come
    Q_PROPERTY(bool atOnce MEMBER _atOnce NOTIFY changed) // it stands as it ends
public:
    using LivingItem::LivingItem;
    virtual double Duration() const { return 0; }
    virtual void SetUp() { show(false, false); }
    virtual void OnActive() { show(true, false); }
    virtual void OnFinishSequence() { show(true, true); }
    virtual void OnUpdate(double) {}

signals:
    void changed();

private:
    void show(bool on, bool atOnce);
    bool _on = false, _atOnce = false;
};

class ResultActive : public ISequenceRecord { // what simply appears: the buttons
    Q_OBJECT
    QML_ELEMENT
public:
    using ISequenceRecord::ISequenceRecord;
    void SetUp() override { setVisible(false); }
    void OnActive() override { setVisible(true); }
};

class ResultScore : public ISequenceRecord {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int score MEMBER _score NOTIFY changed)
    Q_PROPERTY(bool record MEMBER _isNewRecord NOTIFY changed)
    SETTING(double, duration, 1)
public:
    using ISequenceRecord::ISequenceRecord;
    double Duration() const override { return duration; }
    void SetScore(int score, bool isNewRecord);

private:
    int _score = 0;
    bool _isNewRecord = false;
};

// With its difference to another value.
class ResultScoreCompare : public ResultScore {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString difference MEMBER _difference NOTIFY changed) // empty: there is nothing to compare with
    Q_PROPERTY(int sign MEMBER _sign NOTIFY changed)
public:
    using ResultScore::ResultScore;
    void SetScore(int score, int difference, bool isNewRecord, bool hideDifference = false);

private:
    QString _difference;
    int _sign = 0;
};

// A gauge that fills, or drains, across the thresholds of the levels.
class ResultGauge : public ISequenceRecord {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString gain MEMBER _gain NOTIFY changed)
    Q_PROPERTY(bool rises MEMBER _rises NOTIFY changed)
    Q_PROPERTY(int level MEMBER _level NOTIFY changed)
    Q_PROPERTY(int remaining MEMBER _remaining NOTIFY changed) // to the next level
    Q_PROPERTY(double fill MEMBER _fill NOTIFY changed)
    Q_PROPERTY(bool isMaxLevel MEMBER _isMaxLevel NOTIFY changed)
    SETTING(double, secondsPerBand, 0.5)
public:
    struct ScoreTable {
        int Level, RequiredScore; // at which the level begins
    };
    using ISequenceRecord::ISequenceRecord;
    void SetScore(int startScore, int gain, const std::vector<ScoreTable>& table); // in ascending order
    void SetProgress(int remaining, int level, double fill, bool isMaxLevel);
    double Duration() const override { return secondsPerBand * double(_bands.size()) + 1; }
    void OnActive() override;
    void OnUpdate(double seconds) override;
    void OnFinishSequence() override;

private:
    struct ScoreData { // the way within one level
        double StartRate = 0, EndRate = 0;
        int StartNext = 0, EndNext = 0, Level = 0;
        bool IsMaxLevel = false;
    };
    void showBand(const ScoreData& band, double rate);
    std::deque<ScoreData> _bands;
    ScoreData _final;
    double _timer = 0;
    AudioSource _fillSound{AudioGroup::SE, true};
    QString _gain;
    bool _rises = false, _isMaxLevel = false;
    int _level = 0, _remaining = 0;
    double _fill = 0;
};

class SequenceManager {
public:
    bool IsPlaying = false;
    std::function<void()> OnFinish;
    QString DisplayAudioClip; // as each line comes
    void AddRecord(ISequenceRecord* record) { _records.push_back(record); }
    void PlaySequence();
    void Skip() { _step.cancel(); } // the running line
    void SkipAll();                 // and all that follow, silently

private:
    Task<> play();
    std::deque<ISequenceRecord*> _records;
    CancelSource _step;
    bool _skipAll = false;
    Owner _mine;
};
