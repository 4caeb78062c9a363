/*
 * Plays the lines of a result screen one after another and works out the numbers they show.
 * Setters store the values beforehand; PlaySequence hides the queued lines, and play() then takes
 * them from the front, activates each, feeds it the time of every frame until its duration is over
 * and puts it in its final state. The gauge cuts a gain or loss into bands, one per level touched,
 * which the frames use up. Its SetScore must come before its turn, because its duration is counted
 * from the bands.
 */
#include "sequence.h"
#include "ui/sounds.h"
#include <algorithm>
#include <cmath>

void ISequenceRecord::show(bool on, bool atOnce) {
    _on = on, _atOnce = atOnce;
    emit changed();
}

void ResultScore::SetScore(int score, bool isNewRecord) {
    _score = score, _isNewRecord = isNewRecord;
    emit changed();
}

void ResultScoreCompare::SetScore(int score, int difference, bool isNewRecord, bool hideDifference) {
    _sign = (difference > 0) - (difference < 0);
    const QString number = QLocale(QLocale::English).toString(difference);
    // A negative number brings its own minus, so only the other signs are put in front: 1200 gives
    // "+1,200", 0 gives "±0", -5 stays "-5".
    _difference = hideDifference ? QString() : (_sign > 0 ? "+" : _sign == 0 ? "±" : "") + number;
    ResultScore::SetScore(score, isNewRecord);
}

void ResultGauge::SetProgress(int remaining, int level, double fill, bool isMaxLevel) {
    _remaining = remaining, _level = level, _fill = fill, _isMaxLevel = isMaxLevel;
    emit changed();
}

void ResultGauge::SetScore(int start, int gain, const std::vector<ScoreTable>& table) {
    _rises = gain >= 1;
    _gain = (_rises ? "↑" : "↓") + QLocale(QLocale::English).toString(gain);
    _bands.clear();
    _final = {};
    const int end = start + gain;
    // The first threshold above the start; the level held now is the row before it, or level 0
    // from score 0 when there is none.
    const auto next = std::ranges::find_if(table, [&](auto& row) { return row.RequiredScore > start; });
    const auto top = [&] { return ScoreData{1, 1, 0, 0, table.empty() ? 0 : table.back().Level, true}; };
    const auto band = [](int from, int to, int lower, int upper, int level) {
        const double width = upper - lower;
        return ScoreData{(from - lower) / width, (to - lower) / width, upper - from, upper - to, level, false};
    };
    if (next == table.end()) {
        _final = top();
        return SetProgress(0, _final.Level, 1, true);
    }
    int at = start;
    if (_rises) {
        int lower = next == table.begin() ? 0 : std::prev(next)->RequiredScore;
        int level = next == table.begin() ? 0 : std::prev(next)->Level;
        // With thresholds 100, 200 and 400, a start of 150 and a gain of 100 give two bands: fill
        // 0.5 to 1 with 50 to 0 remaining, then 0 to 0.25 with 200 to 150 remaining.
        for (auto row = next; row != table.end(); ++row) {
            const int upper = row->RequiredScore;
            _bands.push_back(band(at, std::min(end, upper), lower, upper, level));
            // An end exactly on a threshold does not stop here: the next pass adds a band without
            // length, so the gauge ends empty on the new level.
            if (end < upper) {
                _final = _bands.back();
                return emit changed();
            }
            at = lower = upper, level = row->Level;
        }
        _final = top();
    } else {
        int upper = next->RequiredScore;
        // The same walk downwards: from 250 to 150 the fill goes from 0.25 to 0 in the level that
        // begins at 200, then from 1 to 0.5 in the one at 100.
        for (auto row = next; row != table.begin();) {
            --row;
            const int lower = row->RequiredScore;
            _bands.push_back(band(at, std::max(end, lower), lower, upper, row->Level));
            if (end >= lower) {
                _final = _bands.back();
                break;
            }
            at = upper = lower;
        }
    }
    emit changed();
}

void ResultGauge::showBand(const ScoreData& band, double rate) {
    SetProgress(int(std::floor(band.StartNext + rate * (band.EndNext - band.StartNext))), band.Level,
                band.StartRate + rate * (band.EndRate - band.StartRate), band.IsMaxLevel);
}

void ResultGauge::OnActive() {
    ISequenceRecord::OnActive();
    showBand(_bands.empty() ? _final : _bands.front(), 0);
    if (_bands.empty()) return;
    _fillSound.setClip(AudioClip::builtIn("fill"));
    _fillSound.play();
}

void ResultGauge::OnUpdate(double seconds) {
    _timer += seconds;
    if (_bands.empty()) return _fillSound.stop();
    const double t = _timer / secondsPerBand;
    showBand(_bands.front(), std::min(t, 1.));
    if (t <= 1) return;
    // The time beyond the band is dropped, so a band lasts slightly longer than secondsPerBand.
    // OnFinishSequence shows the end state even if bands are left.
    _timer = 0;
    _bands.pop_front();
}

void ResultGauge::OnFinishSequence() {
    showBand(_final, 1);
    _fillSound.stop();
    ISequenceRecord::OnFinishSequence();
}

void SequenceManager::PlaySequence() {
    for (auto* record : _records) record->SetUp();
    _mine.start(play());
}

void SequenceManager::SkipAll() {
    // Set before the cancel, so that play() finds it when it goes on to the next line.
    _skipAll = true;
    Skip();
}

Task<> SequenceManager::play() {
    IsPlaying = true;
    while (!_records.empty()) {
        auto* record = _records.front();
        _records.pop_front();
        const double duration = record->Duration();
        record->OnActive();
        // OnActive has to run even for a skipped line: ResultActive becomes visible only there.
        if (_skipAll) {
            record->OnFinishSequence();
            continue;
        }
        playSound(DisplayAudioClip);
        // A new source for each line, so a skip ends just the line that was running.
        _step = {};
        try {
            for (double timer = 0, last = tasks::seconds; timer < duration;) {
                co_await nextFrame(_step.token());
                const double passed = tasks::seconds - std::exchange(last, tasks::seconds);
                record->OnUpdate(passed);
                timer += passed;
            }
        } catch (const Cancelled&) {} // the line was skipped
        record->OnFinishSequence();
        // Keeps lines without a duration one frame apart; the skipping branch above passes this by
        // and finishes the rest at once.
        co_await nextFrame();
    }
    // Cleared first, so OnFinish already sees the sequence as ended.
    IsPlaying = false;
    if (OnFinish) OnFinish();
}

#include "moc_sequence.cpp"
