#pragma once
#include <string>

// Where the parts of the game lie, seen from its program: an installed game may be moved. A build folder has the
// same form, by links (install/CMakeLists.txt).
struct Places {
    static std::string content();   // what the content builder made
    static std::string templates(); // the folder of the templates
    static std::string server();    // the program of the local game server
};
