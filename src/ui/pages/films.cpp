/*
 * Plays a film above the game and tells the waiting caller whether it ran to its end. A scope
 * object sets the status and pauses the music, and its destructor undoes this however the
 * coroutine ends.
 */
#include "films.h"
#include "engine/audio.h"
#include "engine/templates.h"
#include "ui/shell/scenes.h"

RewardedAdManager& RewardedAdManager::Instance() {
    static RewardedAdManager manager;
    return manager;
}

Task<bool> RewardedAdManager::ShowRewardedAdAsync(bool bypass) {
    if (bypass) co_return true;
    // A second request is refused without touching the status of the film that runs.
    if (PlayStatus == PlayMovieStatus::Playing) co_return false;
    auto* film =
        Templates::make<FilmView>(QString("ui/templates/Film.qml"), GlobalCanvas::Instance()->_overlayContainer);
    if (!film) {
        PlayStatus = PlayMovieStatus::Failed;
        co_return false;
    }
    struct Showing { // ends with whoever waits, too
        RewardedAdManager& manager;
        FilmView* film;
        Showing(RewardedAdManager& m, FilmView* f) : manager(m), film(f) {
            manager.PlayStatus = PlayMovieStatus::Playing;
            AudioManager::Instance().PauseBGM();
        }
        ~Showing() {
            // Still Playing here means that the film was left early or the waiting flow was
            // dropped.
            if (manager.PlayStatus == PlayMovieStatus::Playing) manager.PlayStatus = PlayMovieStatus::Failed;
            close(film);
            AudioManager::Instance().ResumeBGM();
        }
    } showing(*this, film);
    const IgnoreBackKeyScope noWayBack;
    // Declared after `showing`, so it is destroyed before the paused music resumes.
    AudioSource tune(AudioGroup::BGM, true);
    tune.setClip(AudioClip::builtIn("music_sales_1"));
    tune.play();
    bool left = false;
    film->_close->OnClick().subscribe(film->mine, [&left] { left = true; });
    for (double begun = tasks::seconds; !left && tasks::seconds - begun < film->_length;) {
        film->_progress->SetProgress((tasks::seconds - begun) / film->_length);
        co_await nextFrame();
    }
    if (left) co_return false;
    // Must be set before the scope ends, or the destructor would turn it into Failed.
    PlayStatus = PlayMovieStatus::Succeeded;
    co_return true;
}

#include "moc_films.cpp"
