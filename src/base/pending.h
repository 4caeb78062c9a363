#pragma once
// Held by whatever waits for the real world: an HTTP answer, a picture being read, a worker's job. A stepped test
// serves real events until none is left before it lets game time go on, so nothing depends on how fast a machine is.
struct Pending {
    Pending() { ++count; }
    ~Pending() { --count; }
    Pending(const Pending&) = delete;
    Pending& operator=(const Pending&) = delete;
    static inline int count = 0;
};
