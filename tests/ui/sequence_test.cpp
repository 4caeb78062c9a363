/*
 * Checks the lines of a result, which come one after the other until they are skipped, and the
 * gauge that moves from one score to another. Each test drives time itself, by frames or by calls
 * of OnUpdate, and reads what is left behind.
 */
#include "interface.h"
#include "ui/motion/sequence.h"

namespace {
// A small letter is for the start and the capital of it for the end, so the order of the calls can
// be read from one string.
struct Line : ISequenceRecord { // writes down what it is told
    double seconds;
    std::string& told;
    char name;
    Line(double seconds, std::string& told, char name) : seconds(seconds), told(told), name(name) {}
    double Duration() const override { return seconds; }
    void OnActive() override { told += name; }
    void OnFinishSequence() override { told += char(name - 'a' + 'A'); }
};
} // namespace

TEST_F(Ui, ResultsComeLineByLineUntilSomebodyIsInAHurry) {
    std::string told;
    Line a(0.5, told, 'a'), b(0.5, told, 'b'), c(0, told, 'c'), d(1, told, 'd');
    SequenceManager sequence;
    for (auto* line : {&a, &b, &c, &d}) sequence.AddRecord(line);
    sequence.OnFinish = [&] { told += '.'; };
    sequence.PlaySequence();
    finger.step(0.4);
    EXPECT_EQ(told, "a");
    finger.step(0.2);
    EXPECT_EQ(told, "aAb");
    // Even the lines that had not begun are each started and finished, the one without length too,
    // and OnFinish comes once after them.
    sequence.SkipAll();
    game.frames.test(2);
    EXPECT_EQ(told, "aAbBcCdD.");
    EXPECT_FALSE(sequence.IsPlaying);
}

TEST_F(Ui, AGaugeCrossesTheThresholdsOfItsLevels) {
    const std::vector<ResultGauge::ScoreTable> levels{{1, 0}, {2, 100}, {3, 250}};
    auto* gauge = make<ResultGauge>("C.ResultGauge {}");
    const auto value = [&](const char* name) { return gauge->property(name); };
    // The fill is the way from one threshold to the next: 80 + 50 = 130 is level 2, (130 - 100) /
    // 150 = 0.2 full, with 250 - 130 = 120 remaining. Past the last threshold it is full with
    // nothing remaining; below zero it is empty at level 0.
    const struct {
        int start, gain;
        double seconds, begin, end;
        int level, remaining;
        bool top;
        const char* text;
    } cases[] = {
        {80, 50, 2, 0.8, 0.2, 2, 120, false, "↑50"},
        {120, -40, 2, 20 / 150., 0.8, 1, 20, false, "↓-40"},
        {120, 0, 1.5, 20 / 150., 20 / 150., 2, 130, false, "↓0"},
        {80, 200, 2, 0.8, 1, 3, 0, true, "↑200"},
        {260, 5, 1, 1, 1, 3, 0, true, "↑5"},
        {20, -50, 1.5, 0.2, 0, 0, 0, false, "↓-50"},
    };
    for (auto& c : cases) {
        gauge->SetScore(c.start, c.gain, levels);
        EXPECT_EQ(gauge->Duration(), c.seconds) << c.text;
        gauge->OnActive();
        EXPECT_DOUBLE_EQ(value("fill").toDouble(), c.begin) << c.text;
        // A hundred steps are 3.3 seconds, longer than the longest of the cases.
        for (int i = 0; i < 100; i++) gauge->OnUpdate(1 / 30.);
        gauge->OnFinishSequence();
        EXPECT_DOUBLE_EQ(value("fill").toDouble(), c.end) << c.text;
        EXPECT_EQ(value("level").toInt(), c.level) << c.text;
        EXPECT_EQ(value("remaining").toInt(), c.remaining) << c.text;
        EXPECT_EQ(value("isMaxLevel").toBool(), c.top) << c.text;
        EXPECT_EQ(value("gain").toString(), c.text);
    }
}
