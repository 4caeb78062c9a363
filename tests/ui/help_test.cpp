/*
 * Checks a help window with two pages and the places where a Message breaks its lines. The first
 * test opens the help through its button, turns the pages by tapping and closes it, which has to
 * leave the stack empty. The second compares the text as it was laid out with the expected line
 * breaks.
 */
#include "interface.h"
#include "ui/pages/help.h"
#include "ui/text.h"

TEST_F(Ui, HelpTurnsItsPagesAndStopsAtBothEnds) {
    auto* button = make<UIHelpButton>("UIHelpButton { _images: [Component { HelpPage { text: \"one\" } }, Component "
                                      "{ HelpPage { text: \"two\" } }] }");
    button->ShowHelp();
    finger.step(0.5);
    auto* view = static_cast<UIHelp*>(stack->Top())->View;
    const struct {
        const char *tap, *page, *text;
        bool previous, next;
    } cases[] = {{nullptr, "1/2", "one", false, true},
                 {"HelpView._next", "2/2", "two", true, false},
                 {"HelpView._previous", "1/2", "one", false, true}};
    // The first row has no tap and checks the page that is open at the start. Page 1 has to hide
    // the way back, and page 2 the way forward.
    for (auto& c : cases) {
        if (c.tap) finger.tap(c.tap);
        finger.step(0.1);
        EXPECT_EQ(textOf(view->_pageNumber), c.page);
        EXPECT_TRUE(finger.shows(c.text));
        EXPECT_EQ(view->_previous->isVisible(), c.previous) << c.page;
        EXPECT_EQ(view->_next->isVisible(), c.next) << c.page;
    }
    finger.tap("HelpView._close");
    finger.step(0.5);
    EXPECT_TRUE(stack->Empty());
}

TEST_F(Ui, MessagesBreakWhereAReaderBreathes) {
    auto* message = make<QQuickItem>("Message { width: 800; size: 38 }");
    const struct {
        const char *text, *shown;
    } cases[] = {
        {"Sold out.", "Sold out."},
        {"The shelves are empty. Guests cannot eat shelves.", "The shelves are empty.\nGuests cannot eat shelves."},
        {"棚が空っぽです。お客さんが棚をほめて帰ってしまいます。",
         "棚が空っぽです。\nお客さんが棚をほめて帰ってしまいます。"},
        {"イベントが終わったので、探索チームがみんな元気にもどりました。",
         "イベントが終わったので、\n探索チームがみんな元気にもどりました。"},
        {"みんなの好きな料理をお店の棚にたくさんならべます。",
         "みんなの好きな料理をお店の\n棚にたくさんならべます。"},
    };
    const auto laid = [](QQuickItem* item, const char* text) {
        setText(item, text);
        return item->property("shown").toString().toStdString();
    };
    for (auto& c : cases) EXPECT_EQ(laid(message, c.text), c.shown);
    auto* speech = make<QQuickItem>("Message { width: 400; size: 28; grows: true }");
    // At a width of 400 and a size of 28, about 14 full-width letters fit in a line. The last two
    // sentences have 16 together, so they part.
    EXPECT_EQ(laid(speech, "おぼんを落としたこと、ないんです。ほめてもいいですよ。"),
              "おぼんを落としたこと、\nないんです。\nほめてもいいですよ。");
    EXPECT_EQ(laid(speech, "Sun! The window seats sell out first."), "Sun!\nThe window seats\nsell out first.");
}
