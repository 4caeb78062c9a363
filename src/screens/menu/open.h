#pragma once
#include <string>

// Asks for the id and the code of an account on another device, and brings it here.
void OpenMigrateDialog(const std::string& userCode = {}, const std::string& migrationCode = {});
