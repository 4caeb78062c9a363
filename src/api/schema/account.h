#pragma once
// Account, its transfer, tutorial marks, master data and development help.
#include "definition.h"

namespace Request {
RECORD(AccountRegister, (Definition::Device, device))
RECORD(AccountLogin, (std::string, open_id), (std::string, password), (Definition::Device, device))
RECORD(MigrationMigrate, (std::optional<std::string>, migration_code), (std::string, open_id),
       (std::string, application_version))
RECORD(TutorialFinish, (int, tutorial_id))
RECORD(ResourceMetadata, (std::string, suffix))
RECORD(DatatableGet, (std::string, suffix))
RECORD(DebugIncreaseGem, (int, free_gem_count))

EMPTY_RECORD(AccountLogout)
EMPTY_RECORD(AccountWhoami)
EMPTY_RECORD(HelloHello)
EMPTY_RECORD(HelloFailed)
EMPTY_RECORD(MigrationGet)
EMPTY_RECORD(MigrationUpdate)
EMPTY_RECORD(MigrationCancel)
EMPTY_RECORD(TutorialComplete)
EMPTY_RECORD(AssetMetadata)
EMPTY_RECORD(DebugRecoverStamina)
EMPTY_RECORD(DebugIncreaseItems)
EMPTY_RECORD(DebugIncreaseGifts)
} // namespace Request

namespace Response {
RECORD(AccountRegister, (bool, asset_updated), (bool, resource_updated), (std::string, open_id),
       (std::string, password), (std::optional<Definition::Asset>, asset))
RECORD(AccountLogin, (bool, asset_updated), (bool, resource_updated), (bool, tutorial_completed),
       (std::string, open_id), (std::string, password), (std::string, nickname),
       (std::optional<Definition::VirtualCurrency>, virtual_currency), (std::optional<Definition::Asset>, asset))
RECORD(AccountWhoami, (std::string, open_id))
RECORD(MigrationGet, (std::optional<std::string>, migration_code))
RECORD(MigrationUpdate, (std::optional<std::string>, migration_code))
RECORD(MigrationMigrate, (std::string, open_id), (std::string, password))
RECORD(TutorialComplete, (bool, tutorial_completed), (std::optional<Definition::Items>, items),
       (List<Definition::StaffStatus>, staffs), (List<Definition::Item>, shelves))
RECORD(TutorialFinish, (List<int>, finished_tutorial_ids))
RECORD(ResourceMetadata, (bool, updated), (int, filesize), (int, updated_at), (std::string, download_url),
       (std::string, hashed_value))
RECORD(DatatableGet, (std::optional<Definition::Datatable>, datatable))
RECORD(DebugIncreaseGem, (std::optional<Definition::VirtualCurrency>, vc))
RECORD(DebugRecoverStamina, (int, current_stamina), (int, stamina_recovered_at))
RECORD(DebugIncreaseItems, (List<Definition::Item>, items))

EMPTY_RECORD(AccountLogout)
EMPTY_RECORD(HelloHello)
EMPTY_RECORD(HelloFailed)
EMPTY_RECORD(MigrationCancel)
EMPTY_RECORD(AssetMetadata)
EMPTY_RECORD(DebugIncreaseGifts)
} // namespace Response
