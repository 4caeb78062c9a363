/*
 * Declares the two kinds of rows in a challenge list: a task with its receive and hint buttons,
 * and a switch for received tasks. The rows just report clicks as streams and hold no rules about
 * rewards themselves.
 */
#pragma once
#include "ui/pages/challenge_info.h"

class ChallengeCell : public ChallengeInfoCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _beginner)
    PART(QQuickItem, _beginnerTitle)
    PART(UIButton, _receiveButton)
    PART(UIButton, _hintButton)
    PART(QQuickItem, _limitedTime)
    PART(QQuickItem, _limitedText)
    Q_PROPERTY(int status MEMBER _status NOTIFY statusChanged) // a ChallengeStatusType
public:
    using ChallengeInfoCell::ChallengeInfoCell;
    void SetData(const ChallengeCellData& data);
    Stream<int> OnClickReceive() const { return clicks(_receiveButton); }
    Stream<int> OnClickHint() const { return clicks(_hintButton); }

signals:
    void statusChanged();

private:
    // An int copy of the enum for QML; SetData emits statusChanged() after writing it.
    int _status = 0;
};

class ChallengePartCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _button)
    PART(QQuickItem, _buttonLabel)
    Q_PROPERTY(bool shown MEMBER _shown NOTIFY shownChanged)
public:
    using SelectableCell::SelectableCell;
    void SetIsVisible(bool visible);
    Stream<> OnClickButton() const { return _button->OnClickAsObservableSingle(); }

signals:
    void shownChanged();

private:
    // Whether received tasks are on display, as last told by SetIsVisible; a click does not change
    // it here.
    bool _shown = false;
};
