#pragma once
#include <filesystem>
#include <memory>
#include <optional>
#include <string>

struct sqlite3;

// Accounts on disk, each one text saved whole. When a call returns, the text survives a killed process and a lost
// plug. What cannot be read or written throws std::runtime_error with a sentence for people.
class Store {
public:
    explicit Store(const std::filesystem::path& folder, bool fresh = false); // fresh: without the players it holds
    std::optional<std::string> load(const std::string& openId);
    void save(const std::string& openId, const std::string& state);
    std::string loggedIn(); // who logged in last; empty: nobody
    void setLoggedIn(const std::string& openId);
    bool isFull() const; // the disk, when the last call threw

private:
    struct Closer {
        void operator()(sqlite3* db) const;
    };
    std::unique_ptr<sqlite3, Closer> _db;
    void open(const std::filesystem::path& file);
    std::optional<std::string> ask(const char* sql, const std::string& a = {}, const std::string& b = {});
};
