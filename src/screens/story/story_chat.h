#pragma once
#include "engine/sprite.h"
#include "story_data.h"
#include "ui/controls/list.h"

// A line that appears letter by letter. Markup costs no time, and what shows is always balanced.
class RevealedLine {
public:
    explicit RevealedLine(const QString& line = {});
    qsizetype Length() const { return _plain.size(); }
    QString Shown(qsizetype letters) const;
    QString Laid(qsizetype letters) const; // with the rest of the line there, unseen: no word jumps while it appears

private:
    struct Tag {
        qsizetype position; // letters before it
        QString text;
        bool isEndTag;
    };
    QString part(qsizetype from, qsizetype to, bool hidden, QStringList& open) const;
    QList<uint> _plain;
    QList<Tag> _tags;
};

// The text window, and what shows in the middle over it.
class StoryChat : public QQuickItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _center)
    PART(QQuickItem, _centerImage)
    PART(QQuickItem, _centerNativeSizeImage)
    PART(QQuickItem, _frame)
    PART(QQuickItem, _window)
    PART(QQuickItem, _chatEndMark)
    PART(QQuickItem, _autoMark)
    PART(QQuickItem, _name)
    PART(QQuickItem, _smallText)
    PART(QQuickItem, _normalText)
    PART(QQuickItem, _bigText)
    SETTING(QSizeF, _frameOriginalSize, {})
public:
    using QQuickItem::QQuickItem;
    void Reset() { SetActiveCenter(false); }
    void SetChatWindowAlpha(double alpha);
    void SetSpeaker(const std::string& name, double fromMiddle, StaffJobType job);
    void SetText(const QString& text);
    void SetTextSize(StoryFontSizeType size);
    QString BreakLine(const QString& line,
                      StoryFontSizeType size) const; // Japanese breaks after a mark, not in the middle of a word
    void SetEndMarkActive(bool active) { _chatEndMark->setVisible(active); }
    void SetAutoMark(bool active) { _autoMark->setVisible(active); }

    void SetActiveCenter(bool active) { _center->setVisible(active); }
    void SetCenterScale(double scale) { _center->setScale(scale); }
    void SetDisplaySprite(const Sprite& sprite);
    void SetDisplayNativeSizeSprite(const Sprite& sprite, QSizeF padding);
};

// ---- speech bubbles

class StoryChatCell : public QQuickItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _chatText)
    PART(QQuickItem, _container)
    Q_PROPERTY(bool mirrored MEMBER _right NOTIFY changed) // speaks from the right
    Q_PROPERTY(double shade MEMBER _shade NOTIFY changed)  // 0 in the light, 1 stepped back
public:
    using QQuickItem::QQuickItem;
    void SetSide(StoryPositionType position);
    void SetText(const std::string& text); // takes the room it will need
    void SetTextShown(bool shown) { _chatText->setVisible(shown); }
    void ShowChat(double progress);
    void ShrinkChat(double progress);
    void HideChat(double progress);

signals:
    void changed();

private:
    void setShade(double shade);
    bool _right = false;
    double _shade = 0;
};

// The newest bubble, the one before and the one that leaves. More are never there.
class StoryBubbleChat : public QQuickItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _chatContainer)
    PART(QQuickItem, _chatContainerBack)
    PART(QQuickItem, _position1)
    PART(QQuickItem, _position2)
    PART(QQuickItem, _position3)
    PART(QQmlComponent, _chatCell)
public:
    using QQuickItem::QQuickItem;
    StoryChatCell *ActiveChat = nullptr, *PreviousChat = nullptr, *InActiveChat = nullptr;
    void CreateNewChat(StoryPositionType position);
    void Update(double progress); // of all three, from one line to the next
    void Reset();
};

// ---- the lines so far

struct StoryChatData {
    std::string CharacterName, Text, StaffAsset; // without a name somebody tells
};

class StoryLogCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _name)
    PART(QQuickItem, _text)
    PART(QQuickItem, _emptyNameText)
    PART(QQuickItem, _hasNameObject)
    PART(QQuickItem, _emptyNameObject)
    PART(QQuickItem, _face)
public:
    using SelectableCell::SelectableCell;
    void SetData(const StoryChatData& line);
};

class StoryLog : public LivingItem, ICellContainerDelegate {
    Q_OBJECT
    QML_ELEMENT
    PART(ScrollerCellContainer, _scroller)
    PART(UIButton, _close)
    PART(QQuickItem, _calcSizeText) // as wide as a line of the list
    SETTING(double, _paddingVertical, 44)
    SETTING(double, _characterNameSize, 44)
    SETTING(double, _textLineSize, 44)
public:
    using LivingItem::LivingItem;
    void AddLog(StoryChatData line) { _logs.push_back(std::move(line)); }
    const std::vector<StoryChatData>& Logs() const { return _logs; }
    void Show();
    void Hide() { setVisible(false); }

protected:
    void created() override;
    bool eventFilter(QObject* window, QEvent* event) override; // the back key closes it

private:
    double CalcCellSize(int index) const;
    int NumberOfData(Scroller*) override { return int(_logs.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override {
        static_cast<StoryLogCell*>(cell)->SetData(_logs[size_t(dataIndex)]);
    }
    std::vector<StoryChatData> _logs;
};
