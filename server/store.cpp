/*
 * Keeps the accounts and the last login in one SQLite file. Each statement runs through ask, which
 * prepares, binds, steps and finalizes it, returns the first column of the last row and throws on
 * failure. The constructor opens the file and decides what a failed opening means; after that each
 * call commits by itself. Error codes are read from the connection, so they have to be read before
 * anything else is run on it.
 */
#include "store.h"
#include <sqlite3.h>
#include <stdexcept>

void Store::Closer::operator()(sqlite3* db) const { sqlite3_close(db); }

void Store::open(const std::filesystem::path& file) {
    sqlite3* db = nullptr;
    const int opened = sqlite3_open(file.c_str(), &db);
    // SQLite usually hands out a handle even when opening fails, so it is owned before the check.
    // The message below and the constructor's error code are both read from it.
    _db.reset(db);
    if (opened != SQLITE_OK)
        throw std::runtime_error("The folder " + file.parent_path().string() +
                                 " cannot be used: " + sqlite3_errmsg(db) + ".");
    sqlite3_busy_timeout(db, 2000);         // the server that ran before may still be closing
    ask("PRAGMA locking_mode = EXCLUSIVE"); // two servers on one folder would overwrite each other's players
    ask("PRAGMA journal_mode = WAL");
    // In WAL mode this syncs the log at each commit; with NORMAL the last commits could be lost
    // with the power.
    ask("PRAGMA synchronous = FULL");
    ask("CREATE TABLE IF NOT EXISTS accounts (open_id TEXT PRIMARY KEY, state TEXT NOT NULL) WITHOUT ROWID");
    ask("CREATE TABLE IF NOT EXISTS session (id INTEGER PRIMARY KEY CHECK (id = 1), open_id TEXT NOT NULL)");
}

Store::Store(const std::filesystem::path& folder, bool fresh) {
    std::error_code ignored; // opening the file tells what is wrong
    std::filesystem::create_directories(folder, ignored);
    const auto file = folder / "server.db";
    try {
        open(file);
    } catch (const std::runtime_error&) {
        const int error = sqlite3_errcode(_db.get());
        if (error == SQLITE_BUSY)
            throw std::runtime_error("Another game server is at work in " + folder.string() +
                                     ". Close it, or name another folder with --data DIR.");
        // Comes before the test of fresh, so a full disk or a refused permission never leads to
        // deleting the players.
        if (error != SQLITE_NOTADB && error != SQLITE_CORRUPT) throw;
        if (!fresh)
            throw std::runtime_error(
                "The players in " + file.string() +
                " are damaged. Begin anew with --fresh, or name another folder with --data DIR.");
        // The connection is closed before its files go. The log goes too, since SQLite could
        // otherwise try to apply it to the new database.
        _db.reset();
        for (const char* part : {"", "-wal", "-shm"}) std::filesystem::remove(file.string() + part);
        open(file);
    }
    if (fresh) {
        ask("DELETE FROM accounts");
        ask("DELETE FROM session");
    }
}

std::optional<std::string> Store::ask(const char* sql, const std::string& a, const std::string& b) {
    sqlite3_stmt* statement = nullptr;
    int result = sqlite3_prepare_v2(_db.get(), sql, -1, &statement, nullptr);
    std::optional<std::string> found;
    if (result == SQLITE_OK) {
        const int places = sqlite3_bind_parameter_count(statement);
        // Places count from 1. SQLITE_STATIC makes no copy, which holds because a and b outlive
        // the statement finalized below.
        if (places > 0) sqlite3_bind_text(statement, 1, a.data(), int(a.size()), SQLITE_STATIC);
        if (places > 1) sqlite3_bind_text(statement, 2, b.data(), int(b.size()), SQLITE_STATIC);
        while ((result = sqlite3_step(statement)) == SQLITE_ROW)
            found.emplace(reinterpret_cast<const char*>(sqlite3_column_text(statement, 0)),
                          size_t(sqlite3_column_bytes(statement, 0)));
    }
    // After a failed prepare the statement is null, which SQLite accepts here.
    sqlite3_finalize(statement);
    if (result != SQLITE_DONE)
        throw std::runtime_error(std::string("The players cannot be saved: ") + sqlite3_errmsg(_db.get()) + ".");
    return found;
}

std::optional<std::string> Store::load(const std::string& openId) {
    return ask("SELECT state FROM accounts WHERE open_id = ?", openId);
}

void Store::save(const std::string& openId, const std::string& state) {
    ask("INSERT INTO accounts VALUES (?, ?) ON CONFLICT (open_id) DO UPDATE SET state = excluded.state", openId,
        state);
}

std::string Store::loggedIn() { return ask("SELECT open_id FROM session").value_or(""); }

bool Store::isFull() const { return sqlite3_errcode(_db.get()) == SQLITE_FULL; }

// The fixed id 1 keeps the table at one row: after logins of A and then B, only (1, B) is left.
void Store::setLoggedIn(const std::string& openId) { ask("REPLACE INTO session VALUES (1, ?)", openId); }
