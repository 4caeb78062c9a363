/*
 * Records a sales day while it is played. When a scene with a sales controller has loaded, write
 * takes down the state at the start, then each booster with its tick, and the outcome when the
 * sale finishes. Then keep can write it to a file.
 */
#include "day_recorder.h"
#include "base/files.h"
#include "base/json.h"
#include "data/data_manager.h"
#include "screens/sales/sales.h"
#include "support/finger.h"
#include <QDir>
#include <QFileInfo>

void DayRecorder::listen() {
    SceneTransitionManager::Instance().OnSceneLoaded().subscribe(_mine, [this](BaseView* scene) {
        for (auto& controller : scene->controllers())
            if (auto* sales = dynamic_cast<SalesSceneController*>(controller.get())) write(*sales->Model);
    });
}

void DayRecorder::write(SalesModel& model) {
    _day = replay::record(TransitionParameter::Instance().Sales, DataManager::Master);
    model.OnUseBooster().subscribe(_mine, [this, &model](ItemType type) {
        _day.actions.push_back({model.ElapsedTick, type == ItemType::StaffRecovery ? "recover" : "boost"});
    });
    model.OnFinishSale().subscribe(_mine, [this, &model] { _day.outcome = replay::outcomeOf(model); });
}

void DayRecorder::keep(const std::string& file) {
    if (_day.outcome.closing_tick == 0) throw ScriptError("no sales day has ended yet");
    // A record that does not lead to the same outcome again would be worthless as a test, so it is
    // refused before anything is written.
    if (replay::play(_day) != _day.outcome) throw ScriptError("the day ends otherwise when it is played again");
    QDir().mkpath(QFileInfo(QString::fromStdString(file)).path());
    if (!files::write(file, toJson(_day), false)) throw ScriptError("cannot write " + file);
}
