#pragma once
#include "engine/bundles.h"
#include "ui/living.h"
#include <QImage>
#include <QSGTexture>

// What a small figure's bundle tells: one atlas with all its parts, and how they move.
struct FigureData {
    enum Channel { Turn, X, Y, ScaleX, ScaleY, Alpha };
    struct Look {
        QRectF rect;   // in the atlas
        QPointF pivot; // the joint in it
    };
    struct Part {
        int parent = -1; // -1: the figure itself
        QPointF at;      // the joint, from the parent's
        bool upright = false;
        std::vector<Look> looks;
    };
    struct Key {
        float t, value;
    };
    struct Track {
        int part; // -1: the figure itself
        Channel channel;
        std::vector<Key> keys;
    };
    struct Clip {
        double length = 1;
        std::vector<int> order;              // back to front
        std::vector<std::vector<Key>> looks; // by part: second, look
        std::vector<Track> tracks;
    };
    double scale = 1; // pixels of the atlas for one of the figure
    std::vector<Part> parts;
    std::map<QString, Clip> clips;
    Call<> decoded; // the atlas, on another thread

    FigureData() = default;
    ~FigureData();
    QSGTexture* texture(QQuickWindow* window) const; // one for all figures that look alike

private:
    friend struct AssetType<std::shared_ptr<const FigureData>>;
    Task<> decode();
    Owner _mine;
    QByteArray _picture;
    mutable QImage _atlas; // until it is a texture
    mutable QSGTexture* _texture = nullptr;
    mutable QMetaObject::Connection _end;
};
using Figure = std::shared_ptr<const FigureData>;
template <> struct AssetType<Figure> {
    static QStringList endings() { return {"json"}; }
    static Figure read(const Bundle& bundle, const QString& path, const std::string& name);
};

// A small animated character that stands on its origin: one item, whatever the number of its parts. Things in its
// hands are its children.
class SdCharacter : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    SETTING(double, size, 1)
public:
    explicit SdCharacter(QQuickItem* parent = nullptr) : LivingItem(parent) { setFlag(ItemHasContents); }
    void LoadSkeleton(Figure figure); // until then nothing plays
    bool IsLoaded() const { return bool(_figure); }
    QString PlayingAnimationName() const { return _playingAnimation; } // of the one that runs round and round
    double Pace = 1;                                                   // of its movements
    bool Still = false;                                                // holds its pose

    void Play(const QString& animation,
              bool loop = true); // a running loop goes on; after a single one it stands idle
    void PlayIdleFront() { Play("IdleFront"); }
    void PlayIdleBack() { Play("IdleBack"); }
    void PlayCook() { Play("Cook"); }
    void PlaySnack() { Play("Snack"); }
    void PlayDrink() { Play("Drink"); }
    void PlaySleep() { Play("Sleep"); }
    void PlayWelcome() { Play("WelCome"); }
    void PlayThankYou() { Play("WelCome", false); }
    void PlayMoveFront() { Play("MoveFront"); }
    void PlayMoveBack() { Play("MoveBack"); }
    void PlayBow() { Play("Bow"); }

    // Who stands lower is drawn in front. In steps, since each change stacks all its neighbours anew.
    static void UpdateSortOrder(QQuickItem* standing);

protected:
    QSGNode* updatePaintNode(QSGNode* old, UpdatePaintNodeData*) override;

private:
    struct Pose {
        double turn = 0, x = 0, y = 0, sx = 1, sy = 1, alpha = 1, px = 0, py = 0, sum = 0;
    };
    void pose(double t);
    Task<> live();
    Figure _figure;
    const FigureData::Clip* _clip = nullptr;
    QString _playingAnimation;
    bool _loop = true, _changed = true;
    double _time = 0; // of the clip
    std::vector<Pose> _poses;
    std::vector<int> _looks;
};
