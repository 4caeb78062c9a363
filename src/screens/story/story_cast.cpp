/*
 * Draws the figures of a story and sets their place, size and highlighting. StoryPicture composes
 * body, face, shade and sepia into one image on the CPU, and the scene graph turns it into a
 * texture at the next paint. StoryStaff passes its looks on to that picture and signals changes of
 * scale, flip and talking to QML.
 */
#include "story_cast.h"
#include <QPainter>
#include <QQuickWindow>
#include <QSGImageNode>
#include <algorithm>

void StoryPicture::Show(const QImage& body, const QImage& face) {
    _body = body, _face = face;
    compose();
}
void StoryPicture::SetShade(double light) {
    if (std::exchange(_light, light) != light) compose();
}
void StoryPicture::SetSepia(bool sepia) {
    if (std::exchange(_sepia, sepia) != sepia) compose();
}

// Needs 32-bit pixels. The weights 77, 151 and 28 add up to 256, so white keeps grey 255 and
// becomes red 255, green 229, blue 175. Red alone has a factor above 256 and is capped at alpha,
// since a premultiplied colour may not exceed it.
static void turnBrown(QImage& image) {
    for (int y = 0; y < image.height(); y++) {
        auto* dot = reinterpret_cast<QRgb*>(image.scanLine(y));
        for (auto* end = dot + image.width(); dot < end; dot++) {
            const int alpha = qAlpha(*dot), grey = (qRed(*dot) * 77 + qGreen(*dot) * 151 + qBlue(*dot) * 28) >> 8;
            *dot = qRgba(std::min(alpha, grey * 270 >> 8), grey * 230 >> 8, grey * 176 >> 8, alpha);
        }
    }
}

void StoryPicture::compose() {
    // Starts from the body each time, so shades don't add up. The copy shares its pixels until it
    // is written to, which leaves _body untouched.
    _shown = _body;
    if (!_shown.isNull() && (!_face.isNull() || _light < 1)) {
        QPainter painter(&_shown);
        painter.drawImage(0, 0, _face);
        painter.setCompositionMode(QPainter::CompositionMode_SourceAtop); // darker, but no less there
        // Light 0.7 lays black with alpha 76 over the picture.
        if (_light < 1) painter.fillRect(_shown.rect(), QColor(0, 0, 0, int(255 * (1 - _light))));
    }
    if (_sepia && !_shown.isNull()) turnBrown(_shown);
    _changed = true;
    update();
}

QSGNode* StoryPicture::updatePaintNode(QSGNode* old, UpdatePaintNodeData*) {
    auto* node = static_cast<QSGImageNode*>(old);
    if (_shown.isNull()) {
        delete node;
        return nullptr;
    }
    if (!node) {
        node = window()->createImageNode();
        node->setOwnsTexture(true);
        node->setFiltering(QSGTexture::Linear);
        // A new node has no texture, even if the picture was uploaded to an earlier one.
        _changed = true;
    }
    // Uploads only after compose; a mere resize reuses the texture.
    if (std::exchange(_changed, false)) node->setTexture(window()->createTextureFromImage(_shown));
    QRectF part(QPointF(), _shown.size());
    if (_crop) {
        // The largest piece with the item's proportions, from the middle: for a 100x100 item and a
        // 200x400 picture it is 200x200, starting at y 100.
        const QSizeF kept = size().scaled(part.size(), Qt::KeepAspectRatio);
        part = QRectF((part.width() - kept.width()) / 2, (part.height() - kept.height()) / 2, kept.width(),
                      kept.height());
    }
    node->setSourceRect(part);
    node->setRect(boundingRect());
    return node;
}

void StoryStaff::Reset() {
    SetInPositionByOffset(0, 0);
    SetAnchoredPosition(GetOutPosition(StoryOutPositionType::Left));
    SetFlip(false);
}
void StoryStaff::SetScale(double scale) {
    if (std::exchange(_scale, scale) != scale) emit changed();
}
void StoryStaff::SetFlip(bool flip) {
    if (std::exchange(_isFlipped, flip) != flip) emit changed();
}
void StoryStaff::SetTalks(bool talks) {
    if (std::exchange(_talks, talks) != talks) emit changed();
}

void StoryStaff::SetGrayOut(StoryStaffGrayOutType type) {
    using enum StoryStaffGrayOutType;
    if (type < DeleteGrayOut || type > GrayOutBright) return;
    // Whoever comes back into the light also comes to the front, one above the highest neighbour.
    // With neighbours at 0 and 2 it ends at 3; adding nothing for itself keeps it from climbing at
    // each call.
    if (type == DeleteGrayOut)
        for (auto* other : parentItem()->childItems()) setZ(std::max(z(), other->z() + (other != this)));
    _staffBase->SetShade(type == DeleteGrayOut ? 1 : type == GrayOutNormal ? 0.4 : 0.7);
    SetAlpha(1);
}

#include "moc_story_cast.cpp"
