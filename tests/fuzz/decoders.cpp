// Whatever bytes arrive: no decoder may crash, hang or take memory without end, and what it accepts it must be able
// to write and read again.
#include "api/schema/all.h"
#include "base/pack.h"
#include "data/data_manager.h"
#include "data/saves.h"
#include "data/tables/bonds.h"
#include "data/tables/challenges.h"
#include "data/text_manager.h"
#include "request_head.h"
#include "support/archive.h"
#include <cstdlib>
#include <filesystem>
#include <fstream>

// Refused bytes are fine. Accepted ones must survive pack and unpack as an equal record; records
// are compared and not bytes, so another spelling of the same record is no failure. The abort is
// what makes the fuzzer report a difference as a crash.
template <class T> static void saved(std::string_view bytes) {
    T record, again;
    if (unpack(bytes, record) && !(unpack(pack(record), again) && again == record)) std::abort();
}

// The same round trip for JSON: text may differ in spacing or order of keys, as long as the record
// read back equals the first.
template <class T> static void received(std::string_view text) {
    T record, again;
    if (fromJson(text, record) && !(fromJson(toJson(record), again) && again == record)) std::abort();
}

// An archive that can be read is carried on into the tables and the texts, so that their parsers
// meet hostile content too. There is nothing to compare here; only a crash, a hang or memory use
// can fail.
static void archive(std::string_view bytes) {
    RemoteMasterData data;
    if (!data.read(std::string(bytes))) return;
    DataTableProperty().Update(data);
    TextManager::Read(data.japanese);
}

// A request ends at the same place however much of the next one is there.
static void request(std::string_view bytes) {
    // head.size spans the whole request with its body. Cut exactly there, the request must read
    // the same; one byte shorter it must be status 0, not finished yet. With a body of "{}" and
    // Content-Length 2, the shorter cut leaves "{" and has to wait.
    const RequestHead head = readHead(bytes);
    if (head.status != 200) return;
    const RequestHead alone = readHead(bytes.substr(0, head.size)), part = readHead(bytes.substr(0, head.size - 1));
    if (alone.status != 200 || alone.body != head.body || part.status != 0) std::abort();
}

// The position in this table is the first byte of an input, so the seeds written below must stand
// in the same order. A new decoder goes in with its seed at the same index.
static constexpr void (*decoders[])(std::string_view) = {
    saved<UserSave>,
    saved<AssetBundleSave>,
    saved<std::vector<ChallengesMaster>>,
    saved<std::vector<LikeabilitySerifsMaster>>,
    saved<TextManager::Texts>,
    received<Response::HomeGet>,
    received<AssetBundleInfo>,
    archive,
    request,
};

extern "C" int LLVMFuzzerTestOneInput(const unsigned char* data, size_t size) {
    // The first byte chooses the decoder and the rest is its input: with nine decoders, byte 7 and
    // byte 16 both reach archive. An empty input has no byte to choose with.
    if (size > 0)
        decoders[data[0] % std::size(decoders)](std::string_view(reinterpret_cast<const char*>(data) + 1, size - 1));
    return 0;
}

// A corpus folder on the command line begins with what the game itself writes.
extern "C" int LLVMFuzzerInitialize(int* count, char*** arguments) {
    // The last argument is taken for the folder. Without arguments that is the program's own name,
    // which is no directory, and nothing is written.
    const std::filesystem::path folder = (*arguments)[*count - 1];
    if (!std::filesystem::is_directory(folder)) return 0;
    UserSave user;
    user.Sort.SetSortSetting(SortSaveType::Explore, {.FilterTypes = {FilterType::Cook}});
    user.News.UpdateNewsPopupNextShowAt(7, 1'700'000'000);
    AssetBundleSave bundles;
    bundles.UpdateManifest(Definition::Asset{.updated_at = 5, .values = {{.size = 9, .key = "food_icon-0a1b-x"}}});
    // The seed for AssetBundleInfo is looked up below by the name food_icon and dereferenced, so
    // this entry has to be there.
    bundles.AddDownloadedAssetBundle({{.name = "food_icon", .assetHash = "0a1b", .crc = 7, .dependency = {"shop"}}});
    const std::string text(200, 'x'), foods = R"({"data":[{"id":1,"item_id":101}]})";
    const std::string seeds[] = {
        pack(user),
        pack(bundles),
        pack(std::vector{ChallengesMaster{.id = 1, .challenge_targets = {1, 2}}}),
        pack(std::vector{LikeabilitySerifsMaster{.id = 1, .face_ids = {"smile", text}}}),
        pack(TextManager::Texts{{{"ui_ok", "はい"}, {"long", text}}}),
        R"({"now":5,"staffs":[{"staff_id":1,"hp":90}],"items":{"coin":7,"foods":[]},"trend":null})",
        toJson(*bundles._downloadedAssets.find("food_icon")),
        archiveOf({{"master/foods.json", foods}, {"text_ui_ja.json", R"({"data":{"ui_ok":"はい"}})"}},
                  folder / "making.zip"),
        "POST /home?a=1 HTTP/1.1\r\nHost: a\r\nContent-Length: 2\r\nConnection: close\r\n\r\n{}",
    };
    // Each seed gets its index in front as the choosing byte: seed7 begins with 7 and goes to
    // archive, seed8 to request.
    for (size_t i = 0; i < std::size(seeds); ++i)
        std::ofstream(folder / ("seed" + std::to_string(i))) << char(i) << seeds[i];
    return 0;
}
