/*
 * Shows a staff portrait that hops with another face for a while when clicked or told to cheer.
 */
#include "lively.h"

void Lively::created() {
    OnClick().subscribe(mine, [this] { Cheer(); });
}

Call<> Lively::LoadStaff(const std::string& assetId, const std::string& standing, const std::string& face) {
    _face = face;
    return _image->LoadStaff(assetId, standing, face);
}

void Lively::Cheer() { mine.start(cheer()); }

Task<> Lively::cheer() {
    _image->UpdateFace(noticed.toStdString());
    _hop->play("Hop");
    co_await _hop->untilDefault(2);
    // Read after the wait, so a face loaded meanwhile is the one restored.
    _image->UpdateFace(_face);
}

#include "moc_lively.cpp"
