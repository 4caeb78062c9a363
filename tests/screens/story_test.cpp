/*
 * Tests story scenes from the single line up to the list of chapters. RevealedLine cuts marked-up
 * text at a number of letters, StoryAct runs a timed step over frames, and StoryPlayer plays pages
 * made of commands. The player is tested by comparison: each page is either watched to its end or
 * cut short by a touch, and both must leave the same stage. The last test checks which chapters
 * are open and which episode is marked as new.
 */
#include "data/tables/scenarios.h"
#include "screens/story/open.h"
#include "screens/story/story_menu_model.h"
#include "screens/story/story_player.h"
#include "ui/interface.h"

TEST(StoryLine, AppearsLetterByLetterWithWholeMarkup) {
    struct Case {
        const char* line;
        int letters;
        const char* shown;
    };
    // Only visible letters count: the tags in the second line are free, which leaves 9 letters.
    // Tags still open at the cut are closed in reverse order, so each piece is valid markup. A
    // character such as < counts as one letter, though it is written as an entity, and too high a
    // count just gives the whole line.
    for (auto& [line, letters, shown] : std::initializer_list<Case>{
             {"Rice", 0, ""},
             {"Rice", 2, "Ri"},
             {"Rice", 9, "Rice"},
             {"a <b>red</b> hat", 2, "a <b></b>"}, // the tag at the very place belongs to it
             {"a <b>red</b> hat", 4, "a <b>re</b>"},
             {"a <b>red</b> hat", 9, "a <b>red</b> hat"},
             {"<i>a <b>red</b></i>", 3, "<i>a <b>r</b></i>"},
             {"店長！", 2, "店長"},
             {"1 < 2 & 3", 5, "1 &lt; 2"},
         })
        EXPECT_EQ(RevealedLine(line).Shown(letters).toStdString(), shown) << line << " " << letters;
    EXPECT_EQ(RevealedLine("<b></b>").Length(), 0);
}

TEST(StoryLine, LiesThereWholeBeforeItIsSeen) { // else words would jump to the next line
    // The hidden rest is laid out too, in a fully transparent colour. The bold tag is closed at
    // the cut and opened again inside the font tag, so the width of the line stays the same while
    // letters appear.
    EXPECT_EQ(RevealedLine("a <b>red</b> hat").Laid(4).toStdString(),
              "a <b>re</b><font color=\"#00000000\"><b>d</b> hat</font>");
}

TEST(StoryAct, CountsFromTheStartOfEachFrameAndAlwaysEnds) {
    std::vector<double> seen;
    int ended = 0;
    // The third member gets the progress from 0 to 1, the fourth is called once at the end.
    const StoryAct half{0.5, {}, [&](double p) { seen.push_back(p); }, [&] { ended++; }};
    Owner mine;
    mine.start(half.run({}));
    for (int i = 0; i < 4; i++) {
        EXPECT_EQ(ended, 0);
        tasks::frame(0.125);
    }
    // Each frame reports the progress first and adds its own time afterwards. A frame of 0.125 is
    // a quarter of 0.5, so the steps see 0 to 0.75. They never see 1, so a final state has to be
    // set by the end callback.
    EXPECT_EQ(seen, (std::vector<double>{0, 0.25, 0.5, 0.75}));
    EXPECT_EQ(ended, 1);

    CancelSource skip;
    mine.start(half.run(skip.token()));
    tasks::frame(0.125);
    skip.cancel();
    EXPECT_EQ(ended, 1);
    tasks::frame(0.125); // at the next frame, without another step
    EXPECT_EQ(ended, 2);
    // Four steps from the first run and one from the second; the frame after the cancel adds none.
    EXPECT_EQ(seen.size(), 5u);
    // With a token that is already cancelled the end comes at once, without waiting for a frame.
    mine.start(half.run(skip.token())); // cut short before it began
    EXPECT_EQ(ended, 3);
}

struct StoryTest : Ui {
    // All that a page leaves on the stage.
    static std::string stage(StoryPlayer& player) {
        auto* s = player._storyStage;
        std::string all;
        // Rounded to two decimals, so that tiny differences between an animation played out and
        // one cut short do not count.
        const auto add = [&](double value) { all += str(std::round(value * 100) / 100, " "); };
        // Five numbers for each of the three places: position, opacity, direction and visibility.
        for (auto* who : {s->_left, s->_center, s->_right}) {
            for (double value : {who->_imageContainer->x(), who->_imageContainer->y(), who->GetAlpha(),
                                 double(who->flipped()), double(who->_imageContainer->isVisible())})
                add(value);
            all += "| ";
        }
        auto* chat = s->_chat;
        for (double value :
             {chat->_window->opacity(), chat->_center->scale(), double(chat->_center->isVisible()),
              s->_whiteOut->opacity(), s->_frontBlackOut->opacity(), double(s->_blackOut->isVisible()),
              s->_uiCameraRig->_rigRect->scale(), s->_uiCameraRig->_rigRect->x(), s->_uiCameraRig->_rigRect->y()})
            add(value);
        return all + chat->_normalText->property("text").toString().toStdString();
    }
    // Plays all pages and returns the stage after each one. A hurried page gets a touch that
    // completes it, a slow one gets three seconds, so no page may take longer than that. The
    // second touch turns the page, and after the last page it ends the story.
    std::vector<std::string> play(const StoryData& data, bool hurried) {
        StoryPlaying now;
        bool over = false;
        now.player->mine.start(run(*now.player, std::make_shared<const StoryData>(data), over));
        std::vector<std::string> after;
        for (size_t page = 0; page < data.StoryRecords.size(); page++) {
            if (hurried) finger.touch({960, 300}); // to its end
            else finger.step(3);
            // A cut act ends at the next frame, so a few frames have to pass before the stage is
            // read.
            finger.step(0.05);
            after.push_back(stage(*now.player));
            EXPECT_FALSE(over);
            finger.touch({960, 300});
        }
        EXPECT_TRUE(over);
        return after;
    }
    // Sets over only after the player has finished the whole story, which makes it the sign that
    // the last page was left.
    static Task<> run(StoryPlayer& player, StoryPtr story, bool& over) {
        co_await player.Init(story, "<b>Haru");
        co_await player.LoadStoryAsync(true);
        over = true;
    }
};

TEST_F(StoryTest, ATouchLeavesWhatAWholePageLeaves) {
    using enum StoryCommand;
    constexpr auto Left = StoryPositionType::Left, Right = StoryPositionType::Right;
    StoryData story{.ScenarioId = 10001};
    // Commands of one page are given together; later pages build on the stage that earlier ones
    // left, so a difference would also show up further on.
    const auto page = [&](std::vector<StoryAction> actions) { story.StoryRecords.push_back({std::move(actions)}); };
    page({{.Command = ChatTransition, .IntValue = 1},
          {.Command = StaffIn, .PositionType = Left, .IntValue = 1, .IntValue2 = 1},
          {.Command = ChatText, .PositionType = Left}});
    page({{.Command = StaffIn, .PositionType = Right, .IntValue2 = 2},
          {.Command = StaffOpacity, .PositionType = Right, .IntValue = 35}});
    page({{.Command = StaffSwap, .PositionType = Left, .IntValue = 1},
          {.Command = StaffOpacity, .PositionType = Left, .IntValue = 50},
          {.Command = StaffFlip, .PositionType = Left, .IntValue = 1}});
    page({{.Command = StaffStamping, .PositionType = Left},
          {.Command = CameraZoom, .IntValue = 2, .FloatValue = 1.4f},
          {.Command = CenterFoodShow}});
    // Shaking and fading overlap here. A shake cut short must not leave the camera off its place.
    page({{.Command = CameraShake, .IntValue = 1, .IntValue2 = 30, .FloatValue = 20},
          {.Command = CenterHide},
          {.Command = WhiteOut, .IntValue = 1}});
    page({{.Command = StaffOut, .PositionType = Left},
          {.Command = CameraZoom, .IntValue = 1},
          {.Command = BlackOut, .IntValue = 4},
          {.Command = WhiteOut, .IntValue = 2}});
    page({{.Command = StaffPositionOffset, .PositionType = Right, .FloatValue = 260},
          {.Command = BlackOut, .IntValue = 5},
          {.Command = ChatTransition, .IntValue = 2}});
    const auto slow = play(story, false), fast = play(story, true);
    ASSERT_EQ(slow.size(), fast.size());
    for (size_t i = 0; i < slow.size(); i++) EXPECT_EQ(slow[i], fast[i]) << "page " << i;
    // Guards the comparison itself: if the snapshot missed the changes on page 2, every page could
    // look equal and the test would prove nothing.
    EXPECT_NE(slow[2], slow[1]);
}

TEST_F(StoryTest, LeavesNoQuestionBehindWhenItEndsByItself) {
    using enum StoryCommand;
    StoryData story{.ScenarioId = 10001};
    // The flag lets a page go on without a touch, so these five end by themselves.
    for (int i = 0; i < 5; i++) story.StoryRecords.push_back({{{.Command = ChatTransition, .IntValue = 1}}, true});
    StoryPlaying now;
    bool over = false;
    now.player->mine.start(run(*now.player, std::make_shared<const StoryData>(story), over));
    finger.step(1);
    finger.tap("StoryMenu._closedMenu");
    finger.step(0.5);
    // Opens the question whether to skip and leaves it unanswered. The story runs on behind it,
    // and its end must take the question off the stack.
    finger.tap("StoryMenu._skip");
    finger.step(1);
    EXPECT_FALSE(over);
    EXPECT_FALSE(GlobalCanvas::StoryStack()->Empty());
    finger.step(5);
    EXPECT_TRUE(over);
    EXPECT_TRUE(GlobalCanvas::StoryStack()->Empty());
}

TEST(StoryChapters, OpenOneAfterTheOther) {
    // Builds a chapter from its read marks. Episode ids are ten times the chapter plus the
    // position, so chapter 2 starts with 20.
    const auto chapter = [](int id, std::vector<bool> read) {
        StoryMenuMainChapterCellData data(ScenarioMainChaptersMaster{.id = id, .chapter_number = id});
        for (size_t i = 0; i < read.size(); i++)
            data.EpisodeCellDataList.emplace_back(int(10 * id + i), "", read[i], int(i) + 1, false);
        data.SetEpisodeIsNew();
        return data;
    };
    const auto open = [](const StoryMenuModel::Chapters& all) {
        return StoryMenuModel::CreateMainChapterCellDataList(all).size();
    };
    // Nothing is read, yet the first chapter is open. Each later one needs all episodes of the
    // chapter just before it.
    EXPECT_EQ(open({chapter(1, {false, false}), chapter(2, {false}), chapter(3, {false})}), 1u);
    EXPECT_EQ(open({chapter(1, {true, true}), chapter(2, {true, false}), chapter(3, {false})}), 2u);
    EXPECT_EQ(open({chapter(1, {true, false}), chapter(2, {true}), chapter(3, {false})}),
              2u); // only the one before counts
    // Only the first unread episode counts as new, not the ones after it.
    const auto next = chapter(1, {true, false, false}).EpisodeCellDataList;
    EXPECT_FALSE(next[0].IsNew);
    EXPECT_TRUE(next[1].IsNew);
    EXPECT_FALSE(next[2].IsNew);
}
