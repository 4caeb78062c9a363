#pragma once
#include "api/schema/definition.h"
#include <filesystem>

struct Asked;
struct Reply;

// What the content builder made: the archive of tables and texts, the bundles and the pages.
class Content {
public:
    explicit Content(std::filesystem::path folder); // throws a sentence for people when something is missing
    void refresh();                                 // takes what the builder made since
    std::string newPlayer() const;                  // the record a new account begins with

    std::string archive, archiveHash; // the file itself, and its digest
    int archiveUpdatedAt = 0;
    Definition::Asset bundles; // all of them

    Reply file(const Asked& asked) const; // any file that clients may fetch, else 404

private:
    std::filesystem::path _folder;
    std::filesystem::file_time_type _readAt;
};
