#pragma once
#include "api/schema/definition.h"
#include <filesystem>

struct Asked;
struct Reply;

// What the content builder made: the archive of tables and texts, the bundles and the pages.
class Content {
public:
    explicit Content(std::filesystem::path folder); // throws a sentence for people when something is missing
    std::string newPlayer() const;                  // the record a new account begins with

    int archiveSize = 0, archiveUpdatedAt = 0;
    std::string archiveHash;
    Definition::Asset bundles; // all of them

    Reply file(const Asked& asked) const; // any file that clients may fetch, else 404

private:
    std::filesystem::path _folder;
};
