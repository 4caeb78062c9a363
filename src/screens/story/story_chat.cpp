/*
 * Shows what is said in a story: a text window, speech bubbles and a log of past lines.
 * RevealedLine splits markup from letters so that a line can be cut at any letter and still be
 * balanced. The bubbles pass three cells round, moved by a progress from 0 to 1 that the caller
 * supplies. The log measures its lines before the scroller lays them out, with the same stripped
 * text that the cells show.
 */
#include "story_chat.h"
#include "base/utf.h"
#include "engine/sprite_manager.h"
#include "engine/templates.h"
#include "player/word.h"
#include "ui/controls/icons.h"
#include "ui/shell/canvas.h"
#include "ui/text.h"
#include <QRegularExpression>
#include <cmath>
#include <ranges>

// ---- a line that appears

RevealedLine::RevealedLine(const QString& line) {
    static const QRegularExpression markup("<[^>]*?>");
    qsizetype from = 0;
    // Tags are kept apart with the number of letters before them: "a<b>bc</b>" gives the letters
    // "abc" and tags at 1 and 3. Counting in UCS-4 makes a surrogate pair one letter, so it is
    // never cut in half.
    for (auto tags = markup.globalMatch(line); tags.hasNext();) {
        const auto tag = tags.next();
        _plain += line.mid(from, tag.capturedStart() - from).toUcs4();
        _tags.push_back({_plain.size(), tag.captured(), tag.captured().startsWith("</")});
        from = tag.capturedEnd();
    }
    _plain += line.mid(from).toUcs4();
}

// Attributes are dropped. An end tag gives an empty string, as its slash doesn't match, and so
// does br, which has nothing to close.
static QString closing(const QString& tag) {
    static const QRegularExpression word("<([a-zA-Z]+)");
    const QString name = word.match(tag).captured(1);
    return name.isEmpty() || name == "br" ? "" : "</" + name + ">";
}

// Styled text makes a narrow space of a Japanese one. The last letter has no width: a line may end there.
static const QString WideSpace = "&nbsp;&nbsp;&nbsp;&nbsp;\u200B";

// `open` are the tags that hold at `from`; afterwards those at `to`.
QString RevealedLine::part(qsizetype from, qsizetype to, bool hidden, QStringList& open) const {
    QString text;
    // Kept because `from` moves on with the letters, while the test below needs the start.
    const auto begun = from;
    const auto letters = [&](qsizetype end) {
        text += QString::fromUcs4(reinterpret_cast<const char32_t*>(_plain.data()) + from, end - from)
                    .toHtmlEscaped()
                    .replace("　", WideSpace);
        from = end;
    };
    for (auto& tag : _tags) {
        // The visible part has already written the tags that stand exactly at the cut, so the
        // hidden part must not repeat them.
        if (hidden && tag.position <= begun) continue;
        if (tag.position > to) break;
        letters(tag.position);
        // Closes the tag opened last without comparing names, so tags have to be properly nested.
        if (tag.isEndTag && !open.isEmpty()) open.removeLast();
        else if (!tag.isEndTag && !closing(tag.text).isEmpty()) open.push_back(tag.text);
        if (!hidden || !tag.text.contains("font")) text += tag.text; // a colour would show
    }
    letters(to);
    return text;
}

// Tags still open at the cut are closed from the innermost outwards: two letters of "a<b>bc</b>"
// give "a<b>b</b>".
QString RevealedLine::Shown(qsizetype letters) const {
    QStringList open;
    QString text = part(0, std::min(letters, Length()), false, open);
    while (!open.isEmpty()) text += closing(open.takeLast());
    return text;
}

QString RevealedLine::Laid(qsizetype letters) const {
    if (letters >= Length()) return Shown(Length());
    QStringList open;
    QString text = part(0, letters, false, open), rest;
    // Closes them without emptying `open`, since the hidden rest has to open the same tags again.
    // For "a<b>bc</b>" at 2 the visible part is "a<b>b</b>" and the transparent one "<b>c</b>".
    // Bold letters keep their width that way; font tags are left out.
    for (auto i = open.size(); i-- > 0;) text += closing(open[i]);
    for (auto& tag : open)
        if (!tag.contains("font")) rest += tag;
    return text + "<font color=\"#00000000\">" + rest + part(letters, Length(), true, open) + "</font>";
}

// ---- the text window

void StoryChat::SetChatWindowAlpha(double alpha) {
    _window->setOpacity(alpha);
    _window->setVisible(alpha > 0);
}

void StoryChat::SetSpeaker(const std::string& name, double fromMiddle, StaffJobType job) {
    setText(_name, name);
    setProperty("fromMiddle", fromMiddle);
    setProperty("job", int(job));
}

void StoryChat::SetText(const QString& text) {
    // All three sizes hold the text, so SetTextSize only has to switch which one is visible.
    for (auto* each : {_smallText, _normalText, _bigText}) each->setProperty("text", text);
}
void StoryChat::SetTextSize(StoryFontSizeType size) {
    _smallText->setVisible(size == StoryFontSizeType::Small);
    _normalText->setVisible(size == StoryFontSizeType::Normal);
    _bigText->setVisible(size == StoryFontSizeType::Large);
}

QString StoryChat::BreakLine(const QString& line, StoryFontSizeType size) const {
    const auto* text = size == StoryFontSizeType::Small   ? _smallText
                       : size == StoryFontSizeType::Large ? _bigText
                                                          : _normalText;
    static const QRegularExpression japanese("[ぁ-ん]");
    // Reckons 1.06 times the font size per letter: a width of 1100 at size 40 holds 25. A line of
    // 30 may then break from 25 back to 5, so that both halves fit. A line longer than twice that
    // has no such place and stays whole, as does one with markup or without hiragana.
    const auto most = qsizetype(text->width() / (1.06 * text->property("size").toDouble()));
    if (line.size() <= most || line.contains('<') || !line.contains(japanese)) return line;
    // Prefers the latest mark that fits, unless the next line would begin with a mark that belongs
    // to this one.
    for (auto at = most; at >= line.size() - most && at > 0; at--)
        if (QString("、。！？…　").contains(line[at - 1]) && !QString("…。」").contains(line[at]))
            return line.left(at) + "<br>" + line.mid(at);
    // Without a fitting mark the end of a phrase has to do, tried from the back.
    for (const int at : phraseEnds(line.toStdString()) | std::views::reverse)
        if (at <= most && at >= line.size() - most) return line.left(at) + "<br>" + line.mid(at);
    return line;
}

void StoryChat::SetDisplaySprite(const Sprite& sprite) {
    _centerNativeSizeImage->setVisible(false);
    _centerImage->setVisible(true);
    _centerImage->setProperty("source", sprite.source);
    // The frame may still have the size of a native-size sprite shown before.
    _frame->setSize(_frameOriginalSize);
}
void StoryChat::SetDisplayNativeSizeSprite(const Sprite& sprite, QSizeF padding) {
    _centerImage->setVisible(false);
    _centerNativeSizeImage->setVisible(true);
    _centerNativeSizeImage->setProperty("source", sprite.source);
    _centerNativeSizeImage->setSize(sprite.size);
    _frame->setSize(sprite.size + padding);
}

// ---- speech bubbles

void StoryChatCell::SetSide(StoryPositionType position) {
    _right = position == StoryPositionType::Right;
    emit changed();
}
void StoryChatCell::SetText(const std::string& text) { setText(_chatText, text); }
void StoryChatCell::setShade(double shade) {
    _shade = shade;
    emit changed();
}

// Grows past its full size and settles: halfway the scale is about 1.09. Visibility, opacity and
// shade are set as well because the cell may be one that HideChat has faded out.
void StoryChatCell::ShowChat(double progress) {
    const double u = 1 - progress;
    setVisible(true);
    setOpacity(1);
    setShade(0);
    _container->setScale(progress <= 0 ? 0 : progress >= 1 ? 1 : 1 - u * u * (2.70158 * u - 1.70158));
}
void StoryChatCell::ShrinkChat(double progress) { setShade(std::clamp(progress, 0., 1.)); }
void StoryChatCell::HideChat(double progress) {
    setShade(1);
    // The text goes at once while the bubble fades. ShowChat doesn't bring it back, so a reused
    // cell needs SetTextShown(true) from the caller.
    SetTextShown(false);
    setOpacity(1 - progress);
    setVisible(progress < 1);
}

void StoryBubbleChat::CreateNewChat(StoryPositionType position) {
    auto* cell = InActiveChat ? InActiveChat : Templates::make<StoryChatCell>(_chatCell, _chatContainer);
    cell->SetSide(position);
    cell->setParentItem(_chatContainer);
    // Everyone moves one place back: with A active, B previous and C leaving, C is reused as the
    // active one, A becomes previous and B leaves. The first three lines make new cells, later
    // ones none.
    InActiveChat = std::exchange(PreviousChat, std::exchange(ActiveChat, cell));
    for (auto* older : {PreviousChat, InActiveChat})
        if (older) older->setParentItem(_chatContainerBack);
}

// Needs a CreateNewChat before it, as the active bubble is used without a check; the two older
// ones may be missing.
void StoryBubbleChat::Update(double progress) {
    const auto move = [=](StoryChatCell* cell, const QQuickItem* from, const QQuickItem* to) {
        cell->setPosition(from->position() + (to->position() - from->position()) * std::clamp(progress, 0., 1.));
    };
    ActiveChat->ShowChat(progress);
    ActiveChat->setPosition(_position1->position());
    if (PreviousChat) PreviousChat->ShrinkChat(progress), move(PreviousChat, _position1, _position2);
    if (InActiveChat) InActiveChat->HideChat(progress), move(InActiveChat, _position2, _position3);
}

void StoryBubbleChat::Reset() {
    // The pointers are cleared before the cells are closed, so the next line starts with a new
    // one.
    for (auto** cell : {&ActiveChat, &PreviousChat, &InActiveChat})
        if (auto* gone = std::exchange(*cell, nullptr)) close(gone);
}

// ---- the lines so far

void StoryLogCell::SetData(const StoryChatData& line) {
    const std::string text = Word::DeleteRichTextFormat(line.Text);
    setText(_name, line.CharacterName);
    setText(_text, text);
    // Both layouts get the text; whether there is a name decides which one shows.
    setText(_emptyNameText, text);
    _hasNameObject->setVisible(!line.CharacterName.empty());
    _emptyNameObject->setVisible(line.CharacterName.empty());
    const Sprite face = SpriteManager::Instance().GetStaffIcon(line.StaffAsset);
    _face->setVisible(!face.empty());
    setSprite(_face, face);
}

void StoryLog::created() {
    setVisible(false);
    _scroller->Delegate = this;
    _scroller->getCellViewSize = [this](int index) { return CalcCellSize(index); };
    _close->OnClick().subscribe(mine, [this] { Hide(); });
}

void StoryLog::Show() {
    setVisible(true);
    _scroller->ReloadScroller(false);
    // Hide leaves the filter installed, which is why eventFilter looks at the visibility first.
    // Installing it again adds no second one.
    window()->installEventFilter(this);
}
bool StoryLog::eventFilter(QObject*, QEvent* event) {
    return isVisible() && onBackKey(event, [this] { Hide(); });
}

// With the default sizes, three lines of text take 220 with a name and 176 without. The lines are
// counted by laying the text out in _calcSizeText, whose width must therefore match the cells.
double StoryLog::CalcCellSize(int index) const {
    auto& line = _logs[size_t(index)];
    setText(_calcSizeText, Word::DeleteRichTextFormat(line.Text));
    return _textLineSize * _calcSizeText->property("lineCount").toInt() +
           (line.CharacterName.empty() ? 0 : _characterNameSize) + _paddingVertical;
}

#include "moc_story_chat.cpp"
