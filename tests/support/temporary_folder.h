/*
 * Creates a uniquely named folder through mkdtemp and removes it with its contents on destruction;
 * copies are forbidden because each would delete it.
 */
#pragma once
#include <cstdlib>
#include <filesystem>
#include <string>

struct TemporaryFolder { // gone with the test
    std::string path;
    TemporaryFolder() {
        std::string name = std::filesystem::temp_directory_path() / "tarvik-XXXXXX";
        path = mkdtemp(name.data()) ? name : "";
    }
    ~TemporaryFolder() { std::filesystem::remove_all(path); }
    TemporaryFolder(const TemporaryFolder&) = delete;
};
