/*
 * Stores a list's current sort setting in the player's settings, under the list's SaveType.
 */
#include "sortable_data_source.h"
#include "user_manager.h"

void ISortableDataSource::remember() const { UserManager::Instance().User.Sort.SetSortSetting(SaveType, _setting); }
