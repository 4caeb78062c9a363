/*
 * Loads the named figure on creation and again whenever the name changes, then repeats its clip.
 * Before the component is complete setWho only stores the name, since created starts the load.
 */
#include "small_person.h"
#include "data/asset_bundles.h"

void SmallPerson::created() {
    SdCharacter::created();
    mine.start(load());
}

Task<> SmallPerson::load() {
    // A copy, because _who may change during the wait and is compared with it afterwards.
    const std::string asset = _who.toStdString();
    const auto figure = co_await _loader.LoadAssetAsync(AssetBundleName::SdCharacter(asset), asset);
    if (asset != _who.toStdString()) co_return; // somebody else was named meanwhile
    LoadSkeleton(figure);
    Play(_clip);
}

void SmallPerson::setWho(const QString& who) {
    if (std::exchange(_who, who) != who && isComponentComplete()) mine.start(load());
}

void SmallPerson::setClip(const QString& clip) {
    _clip = clip;
    if (IsLoaded()) Play(clip);
}

#include "moc_small_person.cpp"
