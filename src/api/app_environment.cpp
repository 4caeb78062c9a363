/*
 * Joins the server address from outside with fixed paths, anew at each call, so a changed address
 * takes effect at once.
 */
#include "app_environment.h"
#include "base/outside.h"

std::string AppEnvironment::Version() { return outside.version; }
std::string AppEnvironment::GetApiRoot() { return outside.server; }
std::string AppEnvironment::AssetRoot() { return outside.server + "/bundles/" + Environment + "/assets/android"; }
std::string AppEnvironment::NoticeRoot() { return outside.server + "/notice/" + Environment; }
std::string AppEnvironment::MaintenanceRoot() { return NoticeRoot() + "/maintenance.txt"; }
std::string AppEnvironment::StoreRoot() { return std::string("market://details?id=") + ApplicationId; }

// With the server at S, language ja and name rights give S/notice/prod/ja/rights.html.
std::string AppEnvironment::page(const std::string& language, const std::string& name) {
    return NoticeRoot() + "/" + language + "/" + name + ".html";
}
