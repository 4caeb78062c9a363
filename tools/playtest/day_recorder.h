#pragma once
#include "base/task.h"
#include "support/replay.h"

class SalesModel;

// Writes down every sales day, so that a strange one can become a test.
class DayRecorder {
public:
    void listen();
    void keep(const std::string& file); // the last one that ended

private:
    void write(SalesModel& model);
    replay::Replay _day;
    Owner _mine;
};
