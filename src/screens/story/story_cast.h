#pragma once
#include "engine/part.h"
#include "story_data.h"
#include <QImage>
#include <QQuickItem>

// A picture of the stage: body and face laid together, then shaded or in sepia. No shader has a part in it, so it
// looks the same with every renderer.
class StoryPicture : public QQuickItem {
    Q_OBJECT
    QML_ELEMENT
    SETTING(bool, _crop, false) // fills the item and loses what is too much; else it is stretched to it
public:
    explicit StoryPicture(QQuickItem* parent = nullptr) : QQuickItem(parent) { setFlag(ItemHasContents); }
    void Show(const QImage& body, const QImage& face = {});
    void SetShade(double light);
    void SetSepia(bool sepia);

protected:
    QSGNode* updatePaintNode(QSGNode* node, UpdatePaintNodeData*) override;

private:
    void compose();
    QImage _body, _face, _shown;
    double _light = 1;
    bool _sepia = false, _changed = false;
};

// One of the three places on the stage, and who stands there. Lengths go from the middle of the place.
class StoryStaff : public QQuickItem {
    Q_OBJECT
    QML_ELEMENT
    PART(StoryPicture, _staffBase)
    PART(QQuickItem, _imageContainer)    // moves and hides
    PART(QQuickItem, _staffFacePosition) // where the camera goes
    SETTING(double, _outLeft, -1500)
    SETTING(double, _outRight, 1500)
    SETTING(double, _inOrigin, 0)
    SETTING(bool, _defaultFlipped, false)
    Q_PROPERTY(double factor MEMBER _scale NOTIFY changed)
    Q_PROPERTY(bool flipped READ flipped NOTIFY changed)
    Q_PROPERTY(bool talks READ talks NOTIFY changed)
public:
    using QQuickItem::QQuickItem;
    bool flipped() const { return _isFlipped != _defaultFlipped; }
    bool talks() const { return _talks; }

    void Reset();
    QPointF InPosition() const { return {_inOrigin + _offset.x(), -_offset.y()}; }
    QPointF GetOutPosition(StoryOutPositionType side) const {
        return {side == StoryOutPositionType::Left ? _outLeft : _outRight, 0};
    }
    void SetInPositionByOffset(double x, double y) {
        _offset = {x, y};
    } // upwards; from the place, not from the last one
    void SetAnchoredPosition(QPointF position) { _imageContainer->setPosition(position); }
    void SetImages(const QImage& base, const QImage& face) { _staffBase->Show(base, face); }
    void SetDisplay(bool shown) { _imageContainer->setVisible(shown); }
    void SetAlpha(double alpha) { _staffBase->setOpacity(alpha); }
    double GetAlpha() const { return _staffBase->opacity(); }
    void SetSepia(bool sepia) { _staffBase->SetSepia(sepia); }
    void SetGrayOut(StoryStaffGrayOutType type);
    void SetScale(double scale);
    void SetFlip(bool flip);
    void SetTalks(bool talks); // nods while its words appear

signals:
    void changed();

private:
    QPointF _offset;
    double _scale = 1;
    bool _isFlipped = false, _talks = false;
};
