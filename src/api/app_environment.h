#pragma once
#include <string>

// Where this build finds its servers and pages. One server offers all three: the API at its root, notices and pages
// under /notice, content bundles under /bundles.
struct AppEnvironment {
    static constexpr const char* Environment = "prod";
    static constexpr const char* ApplicationId = "org.tarvik.game";

    static std::string Version();
    static std::string GetApiRoot();
    static std::string AssetRoot();
    static std::string NoticeRoot();
    static std::string MaintenanceRoot(); // the notice of a running maintenance
    static std::string StoreRoot();       // where a newer version is found

    // Pages, by the suffix of a language
    static std::string LocalizedNews(const std::string& language) { return page(language, "index"); }
    static std::string LocalizedEventNotice(const std::string& language, const std::string& noticeId) {
        return page(language, "event/" + noticeId);
    }
    static std::string LocalizedHelp(const std::string& language) { return page(language, "help"); }
    static std::string LocalizedCustomerSupport(const std::string& language) { return page(language, "inquiry"); }
    static std::string LocalizedDeviceChangeGuide(const std::string& language) {
        return page(language, "upgradedevice");
    }
    static std::string TermOfUse(const std::string& language) { return page(language, "terms_of_service"); }
    static std::string LocalizePrivacyPolicy(const std::string& language) { return page(language, "privacy_policy"); }
    static std::string Licenses() { return page("ja", "rights"); }
    static std::string ShikinKessai() { return page("ja", "sikinkessaihou"); }
    static std::string TokuteiShoTorihiki() { return page("ja", "tokuteisyoutorihiki"); }

private:
    static std::string page(const std::string& language, const std::string& name);
};
