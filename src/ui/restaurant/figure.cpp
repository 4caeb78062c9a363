/*
 * Turns a json file and the png beside it into a shared figure, and draws characters from it as a
 * scene graph of moving parts. Reading starts the decoding of the atlas on another thread; it
 * becomes a texture when a character first draws with it. LoadSkeleton must come before Play,
 * which picks a clip out of the loaded figure. From then on live advances the clip's time and asks
 * for repaints, and updatePaintNode has pose work out the parts and copies the results into the
 * nodes.
 */
#include "figure.h"
#include "engine/worker.h"
#include <QFile>
#include <QJsonArray>
#include <QJsonDocument>
#include <QJsonObject>
#include <QSGImageNode>
#include <cmath>
#include <numbers>

using Value = QJsonValue; // what a loop yields has no operator[]
static QPointF point(const Value& v) { return {v[0].toDouble(), v[1].toDouble()}; }

// Gives an empty figure when a file cannot be opened, there are no parts, or a part has no look.
// The picture's path is the json's with its last four letters exchanged: a.json leads to a.png.
Figure AssetType<Figure>::read(const Bundle&, const QString& path, const std::string&) {
    QFile file(path), picture(path.chopped(4) + "png");
    if (!file.open(QFile::ReadOnly) || !picture.open(QFile::ReadOnly)) return {};
    const auto all = QJsonDocument::fromJson(file.readAll()).object();
    if (!all.contains("parts")) return {};
    auto figure = std::make_shared<FigureData>();
    figure->_picture = picture.readAll();
    figure->decoded = on(figure->_mine, figure->decode());
    figure->scale = all["scale"].toDouble(1);
    QHash<QString, int> parts;
    std::vector<QHash<QString, int>> looks;
    for (auto value : all["parts"].toArray()) {
        const auto one = value.toObject();
        // The parent is looked up among the parts read so far, so it must stand earlier in the
        // file, or the part hangs on the figure itself. pose relies on this order.
        FigureData::Part part{parts.value(one["parent"].toString(), -1), point(one["at"]), one["upright"].toBool()};
        QHash<QString, int> names;
        const auto own = one["looks"].toObject();
        for (auto look = own.begin(); look != own.end(); ++look) {
            const Value about = look.value(), r = about["rect"];
            names[look.key()] = int(part.looks.size());
            part.looks.push_back(
                {QRectF(r[0].toDouble(), r[1].toDouble(), r[2].toDouble(), r[3].toDouble()), point(about["pivot"])});
        }
        if (part.looks.empty()) return {}; // nothing to draw
        parts[one["name"].toString()] = int(figure->parts.size());
        looks.push_back(names);
        figure->parts.push_back(std::move(part));
    }
    if (figure->parts.empty()) return {};
    const auto clips = all["clips"].toObject();
    for (auto c = clips.begin(); c != clips.end(); ++c) {
        const Value about = c.value();
        auto& clip = figure->clips[c.key()];
        clip.length = about["length"].toDouble(1);
        for (const Value name : about["order"].toArray()) clip.order.push_back(parts.value(name.toString(), 0));
        clip.looks.resize(figure->parts.size());
        const auto changes = about["looks"].toObject();
        for (auto l = changes.begin(); l != changes.end(); ++l)
            if (parts.contains(l.key()))
                for (const Value key : l.value().toArray())
                    clip.looks[size_t(parts[l.key()])].push_back(
                        {float(key[0].toDouble()), float(looks[size_t(parts[l.key()])].value(key[1].toString(), 0))});
        const auto tracks = about["tracks"].toObject();
        for (auto t = tracks.begin(); t != tracks.end(); ++t) {
            // These stand in the order of the enum Channel, as the index is cast to it: "arm.sx"
            // gives the part arm and 3, ScaleX. A track whose name is no part's gets -1 and moves
            // the whole figure.
            static const QStringList channels{"r", "x", "y", "sx", "sy", "a"};
            FigureData::Track track{parts.value(t.key().section('.', 0, 0), -1),
                                    FigureData::Channel(channels.indexOf(t.key().section('.', 1)))};
            for (const Value key : t.value().toArray())
                track.keys.push_back({float(key[0].toDouble()), float(key[1].toDouble())});
            if (!track.keys.empty() && track.channel >= 0) clip.tracks.push_back(std::move(track));
        }
    }
    return figure;
}

static QImage read(const QByteArray& picture) {
    return QImage::fromData(picture).convertToFormat(QImage::Format_ARGB32_Premultiplied);
}

Task<> FigureData::decode() {
    _atlas = co_await inBackground([picture = _picture] { return ::read(picture); });
}

// Null until the decoding is done. The atlas is given up once it is a texture, so its pixels are
// not held twice; the png bytes stay, to be decoded again after the scene graph was lost.
QSGTexture* FigureData::texture(QQuickWindow* window) const {
    if (_texture || !decoded.done()) return _texture;
    if (_atlas.isNull()) _atlas = ::read(_picture); // the window lost its textures
    _texture = window->createTextureFromImage(std::exchange(_atlas, {}), QQuickWindow::TextureHasAlphaChannel);
    _end = QObject::connect(window, &QQuickWindow::sceneGraphInvalidated,
                            [this] { delete std::exchange(_texture, nullptr); });
    return _texture;
}

FigureData::~FigureData() {
    QObject::disconnect(_end);
    if (_texture) _texture->deleteLater(); // nodes of the closed scene may still hold it until the next drawing
}

// Only the first figure starts live, which runs on for later ones; a second loop would count the
// passing time twice.
void SdCharacter::LoadSkeleton(Figure figure) {
    if (!figure || figure == _figure) return;
    const bool first = !_figure;
    _figure = std::move(figure);
    _poses.resize(_figure->parts.size());
    _looks.assign(_figure->parts.size(), 0);
    if (first) return mine.start(live());
    _clip = nullptr; // it is the other figure's; this one goes on with the same
    // The name is emptied first, or Play would take the loop for one already running and leave
    // _clip null.
    if (const QString doing = std::exchange(_playingAnimation, {}); !doing.isEmpty()) Play(doing);
    update(); // also while nobody sees it: the other's picture may be gone by then
}

void SdCharacter::Play(const QString& name, bool loop) {
    if (!_figure || (loop && _playingAnimation == name)) return;
    auto clip = _figure->clips.find(name);
    if (clip == _figure->clips.end()) return;
    _clip = &clip->second;
    _playingAnimation = loop ? name : QString();
    _loop = loop;
    // The counter is shared by all characters. As 7 and 10 have no common factor, ten loops in a
    // row start at ten different tenths of their length: 0.7, 0.4, 0.1, 0.8 and so on.
    static unsigned count = 0;
    _time = loop ? clip->second.length * (++count * 7 % 10) / 10 : 0; // never all in step
    _changed = true;
}

Task<> SdCharacter::live() {
    for (double last = tasks::seconds;;) {
        const double passed = tasks::seconds - std::exchange(last, tasks::seconds);
        if (!Still) _time += Pace * passed;
        // A single clip ends here. If the figure has no IdleFront, Play changes nothing and the
        // last pose stays.
        if (!_loop && _clip && _time >= _clip->length) PlayIdleFront();
        if (isVisible()) update();
        co_await nextFrame();
    }
}

static float value(const std::vector<FigureData::Key>& keys, float t) {
    size_t i = 1;
    while (i < keys.size() && keys[i].t <= t) i++;
    if (i >= keys.size()) return keys.back().value;
    auto &a = keys[i - 1], &b = keys[i];
    const float rate = std::clamp((t - a.t) / (b.t - a.t), 0.f, 1.f);
    return a.value + (b.value - a.value) * (1 - std::cos(rate * std::numbers::pi_v<float>)) / 2;
}

void SdCharacter::pose(double t) {
    std::fill(_poses.begin(), _poses.end(), Pose());
    Pose root;
    for (auto& track : _clip->tracks) {
        Pose& p = track.part < 0 ? root : _poses[size_t(track.part)];
        double* channels[] = {&p.turn, &p.x, &p.y, &p.sx, &p.sy, &p.alpha};
        *channels[track.channel] = value(track.keys, float(t));
    }
    root.px = root.x, root.py = root.y, root.sum = root.turn;
    for (size_t i = 0; i < _poses.size(); i++) {
        auto& part = _figure->parts[i];
        Pose& p = _poses[i];
        const Pose& up = part.parent < 0 ? root : _poses[size_t(part.parent)];
        // A child takes over its parent's place and summed turn, but of its scale only sy, and
        // that just for the height of the joint. With a parent at (10, 20) turned by 90 degrees, a
        // joint at (5, 0) lands at (10, 25).
        const double x = part.at.x() + p.x, y = part.at.y() * up.sy + p.y, a = up.sum * std::numbers::pi / 180;
        p.px = up.px + x * std::cos(a) - y * std::sin(a);
        p.py = up.py + x * std::sin(a) + y * std::cos(a);
        p.sum = part.upright ? p.turn : up.sum + p.turn;
        // The last key reached wins, so keys must be in order of time. Before the first one the
        // part keeps the look it had.
        for (auto& key : _clip->looks[i])
            if (key.t <= t) _looks[i] = int(key.value);
    }
}

namespace {
// The node of one drawn part, with an opacity node between it and the image only if the clip fades
// that part. A look of -1 matches none, so a new node gets its rectangles on the first pass.
struct PartNode : QSGTransformNode {
    QSGImageNode* image = nullptr;
    QSGOpacityNode* fade = nullptr;
    int look = -1;
};
} // namespace

QSGNode* SdCharacter::updatePaintNode(QSGNode* old, UpdatePaintNodeData*) {
    auto* texture = _figure && _clip ? _figure->texture(window()) : nullptr;
    if (!texture) return delete old, nullptr;
    const double t = _loop ? std::fmod(_time, _clip->length) : std::min(_time, _clip->length);
    pose(t);
    // Joints are in units of the figure, looks in pixels of the atlas: with scale 100 and size 50,
    // a joint at 0.3 goes to 15 and a look 80 pixels wide becomes 40 wide.
    const double zoom = size / _figure->scale;
    auto* root = static_cast<QSGTransformNode*>(old);
    if (!root) root = new QSGTransformNode, _changed = true;
    if (_changed) {
        while (auto* child = root->firstChild()) delete child;
        for (int i : _clip->order) {
            auto* part = new PartNode;
            part->image = window()->createImageNode();
            part->image->setTexture(texture);
            part->image->setOwnsTexture(false);
            part->image->setFiltering(QSGTexture::Linear);
            part->image->setFlag(QSGNode::OwnedByParent);
            const bool fades = std::ranges::any_of(
                _clip->tracks, [&](auto& k) { return k.part == i && k.channel == FigureData::Alpha; });
            if (fades) {
                part->fade = new QSGOpacityNode;
                part->fade->appendChildNode(part->image);
                part->appendChildNode(part->fade);
            } else part->appendChildNode(part->image);
            root->appendChildNode(part);
        }
        _changed = false;
    }
    // The nodes were made from this same order, so both walks stay in step. That is why Play sets
    // _changed along with a new clip.
    auto* at = static_cast<PartNode*>(root->firstChild());
    for (int i : _clip->order) {
        const Pose& p = _poses[size_t(i)];
        const auto& look = _figure->parts[size_t(i)].looks[size_t(_looks[size_t(i)])];
        if (at->look != _looks[size_t(i)]) {
            at->look = _looks[size_t(i)];
            at->image->setSourceRect(look.rect);
            // This puts the pivot on the node's origin, so that the matrix turns and scales the
            // part around its joint.
            at->image->setRect(QRectF(-look.pivot * zoom, look.rect.size() * zoom));
        }
        const double a = p.sum * std::numbers::pi / 180, c = std::cos(a), s = std::sin(a);
        at->setMatrix(QMatrix4x4(float(c * p.sx), float(-s * p.sy), 0, float(p.px * size), float(s * p.sx),
                                 float(c * p.sy), 0, float(p.py * size), 0, 0, 1, 0, 0, 0, 0, 1));
        if (at->fade) at->fade->setOpacity(p.alpha);
        at = static_cast<PartNode*>(at->nextSibling());
    }
    return root;
}

void SdCharacter::UpdateSortOrder(QQuickItem* standing) {
    // Steps of 16: y = 37 and y = 47 both give 32, and y = 48 gives 48.
    const double z = std::floor(standing->y() / 16) * 16;
    if (z != standing->z()) standing->setZ(z);
}

#include "moc_figure.cpp"
