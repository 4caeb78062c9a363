/*
 * Asks the server for newer content, downloads its archive, checks it and hands it to DataManager.
 * Apply is reached only after the body has matched its MD5 hash and been read. A bad download,
 * hash or table ends in failed, which tells the player and leads back to the title.
 */
#include "master_update.h"
#include "api/schema/account.h"
#include "base/crypto.h"
#include "base/outside.h"
#include "data/data_manager.h"
#include "data/local_data.h"
#include "data/text_manager.h"
#include "player/send.h"

static bool failed() {
    const char* why = LocalData::IsFull() ? "def_disk_full" : "def_api_error_connection";
    outside.systemMessage(TextManager::Get(why), [] { outside.toTitle(); });
    return false;
}

Task<bool> UpdateFromRemoteResource() {
    const Held sign = outside.connecting();
    const auto metadata = co_await send<ApiName::ResourceMetadata>({.suffix = Language::Current});
    if (!metadata) co_return false;
    // Having no newer content is a success if tables were taken before, that is, if UpdatedAt is
    // above 0.
    if (!metadata->updated) co_return DataManager::UpdatedAt > 0 || failed(); // nobody can play without any tables
    // 64 << 20 is 67108864, which is 64 MiB.
    constexpr int64_t largest = 64 << 20;
    HttpRequest request{.url = metadata->download_url, .timeout = 0, .silence = 20, .maxSize = largest};
    const HttpAnswer archive = co_await outside.http(std::move(request));
    const bool whole = archive.kind == HttpAnswer::Answered && archive.status == 200 &&
                       crypto::md5(archive.body) == metadata->hashed_value;
    RemoteMasterData data;
    const bool taken = whole && data.read(archive.body) && DataManager::Apply(data, metadata->updated_at);
    co_return taken || failed();
}
