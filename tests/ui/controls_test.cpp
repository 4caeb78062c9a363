/*
 * Controls are made from a little QML, worked through the finger or their setters, and compared by
 * value, by look and by what their streams told. For sliders, digits, boxes and tabs, a change
 * made by code is expected to stay silent while a touch is told; heard() collects what was told.
 * Where a table of cases shares one control, a row may start from what the row before it left.
 */
#include "interface.h"
#include "ui/controls/controls.h"
#include "ui/controls/list.h"
#include "ui/motion/effects.h"
#include "ui/motion/lights.h"
#include "ui/text.h"
#include <cmath>

namespace {
// Subscribes, runs `act`, ends the subscription and returns the values in the order they came.
// Ending the owner lets the caller pass the same one again without an earlier subscription still
// listening. The list is shared with the callback, so it lives as long as that does.
template <class T>
std::vector<T> heard(Stream<T> stream, Owner& owner, std::function<void()> act) { // what a control told
    auto told = std::make_shared<std::vector<T>>();
    stream.subscribe(owner, [told](const T& value) { told->push_back(value); });
    act();
    owner.end();
    return *told;
}
} // namespace

TEST_F(Ui, ASliderTellsOnlyWhatThePlayerChanged) {
    auto* slider =
        make<UISlider>("UISlider { objectName: \"slider\"; steps: true; width: 572; _maxValue: 10; _stepSize: 3 }");
    Owner listener;
    // Each row starts where the one before ended. Half of the width 572 is 286, which gives 5 of
    // 10, regardless of the step of 3 that the buttons use. SetValue(-4) is clamped to 0, and a
    // range of 1 to 4 pulls 9 down to 4.
    struct {
        const char* what;
        std::function<void()> act;
        int value;
        std::vector<int> told;
    } cases[] = {
        {"minus at the lower end", [&] { finger.tap("_minusButton"); }, 0, {}},
        {"plus", [&] { finger.tap("_plusButton"); }, 3, {3}},
        {"a finger in the middle", [&] { finger.touch({800 + 286, 444}); }, 5, {5}},
        {"a finger that goes beyond the end", [&] { finger.drag("slider", {900, 0}); }, 10, {7, 9, 10}},
        {"plus at the upper end", [&] { finger.tap("_plusButton"); }, 10, {}},
        {"code, beyond the end", [&] { slider->SetValue(-4); }, 0, {}},
        {"a smaller range", [&] { slider->SetValue(9), slider->SetRange(1, 4); }, 4, {}},
        {"switched off", [&] { slider->SetInteractable(false), finger.touch({900, 444}); }, 4, {}},
    };
    for (auto& c : cases) {
        EXPECT_EQ(heard(slider->OnValueChanged(), listener, c.act), c.told) << c.what;
        EXPECT_EQ(slider->Value(), c.value) << c.what;
    }
}

TEST_F(Ui, ASwipeOverASliderScrollsTheListAround) {
    auto* list = make<QQuickItem>(R"(Flickable { width: 600; height: 300; contentHeight: 900
        UISlider { objectName: "slider"; y: 150; width: 572; _maxValue: 10 } })");
    auto* slider = list->findChild<UISlider*>("slider");
    finger.drag("slider", {10, -120});
    EXPECT_GT(list->property("contentY").toDouble(), 50);
    EXPECT_EQ(slider->Value(), 0);
}

TEST_F(Ui, EveryFingerCounts) {
    // Later children lie above earlier ones, so the cover keeps touches from the list but not from
    // the button.
    make<QQuickItem>(R"(Item { width: 600; height: 300
        Flickable { objectName: "list"; anchors.fill: parent; contentWidth: 3000 }
        C.UIBlocker { objectName: "cover"; anchors.fill: parent }
        PushButton { objectName: "add"; width: 200; height: 100; text: "+1" } })");
    int taps = 0;
    Owner listener;
    auto* add = game.window.contentItem()->findChild<UIButton*>("add");
    add->OnClick().subscribe(listener, [&] { ++taps; });
    for (int i = 0; i < 6; i++) finger.touch({900, 450}, 0.02);
    EXPECT_EQ(taps, 6);
    finger.pinch("cover", 2); // neither finger reaches what lies beneath
    EXPECT_EQ(game.window.contentItem()->findChild<QQuickItem*>("list")->property("contentX"), 0);
}

TEST_F(Ui, ADigitTurnsOverAtBothEnds) {
    auto* digit = make<UIDigit>("UIDigit {}");
    Owner listener;
    // Minus turns the 0 into 9 and plus turns it back into 0. SetNumber(4) tells nothing, so the
    // last plus is heard as 5.
    const auto told = heard(digit->OnChangeValue(), listener, [&] {
        finger.tap("_minus");
        finger.tap("_plus");
        digit->SetNumber(4);
        finger.tap("_plus");
    });
    EXPECT_EQ(told, (std::vector{9, 0, 5}));
    EXPECT_EQ(textOf(digit->_numberText), "5");
}

TEST_F(Ui, BoxesAndSwitchesTellATap) {
    for (auto* source : {"UICheckBox { text: \"A\" }", "UIToggle {}"}) {
        auto* box = make<UICheckBox>(source);
        Owner listener;
        EXPECT_EQ(heard(box->OnValueChange(), listener,
                        [&] {
                            box->SetValue(true);
                            finger.touch({830, 430});
                            finger.touch({830, 430});
                        }),
                  (std::vector{false, true}))
            << source;
        close(box);
    }
}

TEST_F(Ui, TheChosenTabCannotBePressed) {
    auto* tabs = make<UIButtonGroup>(R"(C.UIButtonGroup { _selectedImage: mark
        Row { UITab { objectName: "Cook"; text: "A" } UITab { objectName: "Seller"; text: "B" } }
        Item { id: mark } })");
    Owner listener;
    // Choosing by code tells nothing. The tap on A is ignored because Cook is chosen already; the
    // first tap on B tells Seller, the object name and not the label, and so the second tap on B
    // is ignored in turn.
    tabs->SetActiveButton("Cook");
    EXPECT_EQ(heard(tabs->OnClick(), listener,
                    [&] {
                        finger.tap("A");
                        finger.tap("B");
                        finger.tap("B");
                    }),
              std::vector<std::string>{"Seller"});
    EXPECT_TRUE(tabs->GetButton("Cook")->interactable());
    EXPECT_EQ(tabs->_selectedImage->x(), 220);
    for (auto job : {StaffJobType::Cook, StaffJobType::Seller, StaffJobType::Explorer})
        EXPECT_EQ(UIButtonGroup::NameToStaffType(UIButtonGroup::StaffTypeToName(job)), job);
}

TEST_F(Ui, BarsNeverLeaveTheirRange) {
    auto* bar = make<UIProgressBar>("UIProgressBar { thresholds: [0.5, 0.2] }");
    // The state is the index of the first threshold that the rate reaches: 0.3 misses 0.5 but
    // reaches 0.2, which gives 1. The row of 0.1 keeps the 0 of the row before it; NAN and -1 show
    // as 0 and keep the 1 that came with 0.2.
    const struct {
        double rate, shown;
        int state;
    } cases[] = {{0.3, 0.3, 1}, {0.5, 0.5, 0}, {0.1, 0.1, 0}, {1.7, 1, 0}, {0.2, 0.2, 1}, {NAN, 0, 1}, {-1, 0, 1}};
    for (auto& c : cases) { // below all thresholds the state stays
        bar->SetProgress(c.rate);
        EXPECT_EQ(bar->progress(), c.shown) << c.rate;
        EXPECT_EQ(bar->status(), c.state) << c.rate;
    }
    auto* numbered = make<UIProgressBarWithNumber>("UIProgressBarWithNumber {}");
    // What is shown is capped by what is required, so 7 of 5 reads 5/5. A requirement of 0 has to
    // give a rate of 0 and not a division by zero.
    const struct {
        int current, require;
        double shown;
        const char* text;
    } counts[] = {{2, 5, 0.4, "2/5"}, {7, 5, 1, "5/5"}, {0, 0, 0, "0/0"}};
    for (auto& c : counts) {
        numbered->SetProgress(c.current, c.require);
        EXPECT_EQ(numbered->progress(), c.shown);
        EXPECT_EQ(textOf(numbered->_number), c.text);
    }
}

TEST_F(Ui, ANumberEndsOnWhatItWasToldLast) {
    auto* number = make<UIAnimationText>("UIAnimationText {}");
    number->SetValue(500, true);
    finger.step(0.5);
    EXPECT_GT(number->value(), 0);
    EXPECT_LT(number->value(), 500);
    number->SetValue(80, false); // the count to 500 must not go on
    finger.step(2);
    EXPECT_EQ(number->value(), 80);
}

TEST_F(Ui, APartlyFadedPanelNeedsTheRestOfTheTime) {
    auto* panel = make<UICanvasGroupFade>("C.UICanvasGroupFade { opacity: 0.75 }");
    panel->FadeIn(1);
    // A whole fade takes 1 second, so 0.1 seconds add 0.1 to 0.75, and the missing 0.25 are done
    // before 0.3 seconds have passed.
    finger.step(0.1);
    EXPECT_NEAR(panel->opacity(), 0.85, 0.03);
    finger.step(0.2);
    EXPECT_EQ(panel->opacity(), 1);
}

TEST_F(Ui, TheLightFollowsAFinger) {
    auto* mask = make<BackgroundMask>("BackgroundMask { width: 800; height: 400 }");
    mask->SetPosition({100, 100});
    mask->BeginTouch({120, 120}); // on the light: it is taken along
    EXPECT_FALSE(mask->IsMoving());
    // The light moves by the second argument, 100 + 20 = 120, and does not jump to the finger at
    // 140.
    mask->Drag({140, 120}, {20, 0});
    EXPECT_EQ(mask->light().center(), QPointF(120, 100));
    mask->EndTouch();
    mask->BeginTouch({600, 300}); // beside it: it glides there
    EXPECT_TRUE(mask->IsInterpolating());
    finger.step(0.2);
    EXPECT_GT(mask->light().center().x(), 200);
    EXPECT_LT(mask->light().center().x(), 600);
    finger.step(2);
    EXPECT_FALSE(mask->IsInterpolating());
    EXPECT_FALSE(mask->IsNeedInterpolate({600, 300}));
}

TEST(Text, IsShortenedByLetters) {
    // The limit counts letters, not bytes, of which each kana takes three in UTF-8. Five letters
    // fit a limit of 5 and get no ellipsis.
    EXPECT_EQ(TextEllipsis("もりのやど", 4, "…"), "もりのや…");
    EXPECT_EQ(TextEllipsis("もりのやど", 5, "…"), "もりのやど");
}

TEST_F(Ui, WordsAreTakenAsTheyStandExceptForTheirColour) {
    const struct {
        const char *text, *shown;
    } cases[] = {{"<b>Mio</b> & <img src='x'>", "<b>Mio</b> & <img src='x'>"},
                 {"6 <color=#E2483D>(Sat)</color>\n<b>", "6 <font color=\"#E2483D\">(Sat)</font><br>&lt;b&gt;"},
                 {"6 <b>", "6 <b>"}}; // and plain again
    auto* label = make<QQuickItem>("Label {}");
    auto* painted = make<QQuickItem>("OutlineText {}");
    for (auto& c : cases) {
        setText(label, c.text);
        EXPECT_EQ(textOf(label), c.shown);
    }
    setText(painted, cases[1].text);
    EXPECT_EQ(textOf(painted), "6 (Sat)\n");
}
