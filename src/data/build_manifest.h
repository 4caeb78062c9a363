#pragma once
#include "base/record.h"

// How this game was built, when its builder says so. The debug tools show it.
struct BuildManifest {
    RECORD_MEMBERS(BuildManifest, (std::string, version), (std::string, buildTarget), (std::string, buildNumber),
                   (std::string, bundleId), (std::string, commitHash), (std::string, branchName),
                   (std::string, useContentCatalog))
    bool IsEmpty() const { return buildNumber.empty(); }
    static const BuildManifest& LoadManifest(); // build_manifest.json among the built-in files, read once
};
