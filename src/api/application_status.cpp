/*
 * Fills the shared static fields from the window and from server answers, and gathers the device's
 * description for requests.
 */
#include "application_status.h"
#include "app_environment.h"
#include "base/outside.h"
#include "data/text_manager.h"

void ApplicationStatus::LoadDeviceResolution(int width, int height, ScreenArea safeArea) {
    ScreenWidth = width;
    ScreenHeight = height;
    SafeArea = safeArea;
}

void ApplicationStatus::UpdateRemoteStatus(const HttpAnswer& answer) {
    // An answer without this header clears the flag again, so it follows the latest successful
    // answer and not the first demand.
    const auto* wanted = answer.header("x-application-update-required");
    ShouldUpdateApplication = wanted && wanted->find("true") != std::string::npos;
}

Definition::Device ApplicationStatus::ApiDeviceInfo(const std::string& deviceToken) {
    return {.model = outside.deviceModel,
            .os_version = outside.systemVersion,
            .application_version = AppEnvironment::Version(),
            .token = deviceToken,
            .language = Language::Current};
}
