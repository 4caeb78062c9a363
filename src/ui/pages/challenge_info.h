#pragma once
#include "player/views/goal_view_data.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"

// A task in few words: what it gives and how far it is.
class ChallengeInfoCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(UIItemIcon, _itemIcon)
    PART(UIButton, _itemButton)
    PART(QQuickItem, _challengeTitle)
    PART(UIProgressBar, _progressBar)
    PART(QQuickItem, _progressText)
    PART(QQuickItem, _clear) // its reward was taken
public:
    using SelectableCell::SelectableCell;
    void SetData(const ChallengeCellData& data);
    Stream<int> OnClickItem() const { return clicks(_itemButton); }

    // `measure` is a text as wide as the title of the cell.
    static double CalcHeight(const std::string& title, QQuickItem* measure);

protected:
    Stream<int> clicks(UIButton* button) const {
        return button->OnClickAsObservableSingle().select([this](const Unit&) { return dataIndex; });
    }
};
