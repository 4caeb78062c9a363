#include "small_person.h"
#include "data/asset_bundles.h"

void SmallPerson::created() {
    SdCharacter::created();
    mine.start(load());
}

Task<> SmallPerson::load() {
    const std::string asset = who.toStdString();
    LoadSkeleton(co_await _loader.LoadAssetAsync(AssetBundleName::SdCharacter(asset), asset));
    Play(_clip);
}

void SmallPerson::setClip(const QString& clip) {
    _clip = clip;
    if (IsLoaded()) Play(clip);
}

QML_TYPE(SmallPerson)
#include "moc_small_person.cpp"
