/*
 * Reads the build's description on first use and keeps it for later calls.
 */
#include "build_manifest.h"
#include "base/files.h"
#include "base/json.h"
#include "base/outside.h"

static BuildManifest readManifest() {
    BuildManifest manifest;
    const auto text = files::read(outside.builtinFolder + "/build_manifest.json");
    // A half-parsed manifest must not get out, so failure returns a fresh empty one.
    return text && fromJson(*text, manifest) ? manifest : BuildManifest{};
}

const BuildManifest& BuildManifest::LoadManifest() {
    static const BuildManifest manifest = readManifest();
    return manifest;
}
