#pragma once
#include "base/crypto.h"
#include "base/outside.h"
#include "base/pack.h"

// Names of the files that the game keeps for its player.
namespace LocalSavePath {
inline const std::string AccountSave = "ac.mb", AccountCopy = "ac2.mb", UserSave = "us.mb", Master = "ms.kvs",
                         AssetBundle = "ab.kvs", FolderMaster = "master", LikeabilitySave = "likeability.mb",
                         Night = "night.mb";
inline std::string Md5Hash(std::string_view bytes) { return crypto::md5(bytes); }
inline std::string DataTableName(const std::string& table) { return crypto::md5(table) + ".kvt"; }
inline std::string PersistentSavePath(const std::string& folder = {}) {
    return folder.empty() ? outside.dataFolder : outside.dataFolder + "/" + folder;
}
} // namespace LocalSavePath

// The encrypted files of the player.
namespace LocalData {
// `flush` waits until the disk has it. False: the old file stays for now; the next save, of any file, tries again.
bool Save(JsonIn record, const std::string& fileName, const std::string& folder, bool flush);
inline bool Save(JsonIn record, const std::string& fileName, bool flush) { return Save(record, fileName, "", flush); }

// Fills `record` when there is a file that can be read. A damaged one is kept aside under another name.
bool LoadInto(JsonOut record, const std::string& fileName, const std::string& folder);
template <class T> T Load(const std::string& fileName, const std::string& folder = {}) {
    T record;
    return LoadInto(record, fileName, folder) ? record : T{};
}

bool Exist(const std::string& fileName);
bool Waits(const std::string& fileName);      // could not be written yet
bool IsFull();                                // the disk: a file waits
bool WasDamaged(const std::string& fileName); // and was kept aside
void Delete(const std::string& fileName);

// A record as text, to hand it from one device to another. Nothing in it is secret.
std::string ToCompressedBase64(JsonIn record);
bool FromCompressedBase64(const std::string& text, JsonOut record);
} // namespace LocalData
