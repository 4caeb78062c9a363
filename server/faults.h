#pragma once
#include "base/record.h"

struct Reply;

// What a test may do to the next answers.
//
//   silence   the request is carried out, no answer comes        lost     the connection closes, nothing is done
//   delay     the answer comes after `milliseconds`              cut      the answer ends `after` bytes of its body
//   error     500 with the error `code`                          empty    200 without a body
//   bare      500 without a body                                 garbage  200 with something else than JSON
//   closed    503, as in a maintenance                           death    carried out, then the server is killed
struct Fault {
    RECORD_MEMBERS(Fault, (std::string, path), (std::string, kind), (int, after), (int, milliseconds), (int, code),
                   (int, times, 1)) // path "*": every one; times below 0: for ever
    bool prevents() const { return kind == "error" || kind == "bare" || kind == "closed"; }
    Reply reply() const;
};

class Faults {
public:
    void add(Fault fault) { _faults.push_back(std::move(fault)); }
    void clear() { _faults.clear(); }
    Fault take(const std::string& path); // the first that fits; one without a kind when none does

private:
    std::vector<Fault> _faults;
};
