/*
 * Holds two lists as macros that take another macro and call it once for each row. Expanding the
 * endpoint list with different helpers gives the enum, the record declarations and the map from
 * endpoint to record types; endpoints.cpp expands it once more into the run-time array. At compile
 * time ask goes from an ApiName to its records through RequestOf and ResponseOf, and at run time
 * exchange finds path and method with the same value through apiInfo. The helpers are undefined at
 * the end, while both lists stay defined for other expansions.
 */
#pragma once
// Every endpoint of the game server, one line each; client, server and tests are made from this table. The records
// bear the endpoint's name (Request::DeckBuild, Response::DeckBuild): include those you need from api/schema/.
#include "base/record.h"
#include <span>

// clang-format off
#define ENDPOINTS(ENDPOINT)                                                            \
    ENDPOINT(AccountRegister, Post, "/register")                                       \
    ENDPOINT(AccountLogin, Post, "/login")                                             \
    ENDPOINT(AccountLogout, Post, "/logout")                                           \
    ENDPOINT(AccountWhoami, Get, "/whoami")                                            \
    ENDPOINT(HelloHello, Get, "/hello")                                                \
    ENDPOINT(HelloFailed, Get, "/failed")                                              \
    ENDPOINT(TutorialComplete, Post, "/tutorial/complete")                             \
    ENDPOINT(TutorialFinish, Post, "/tutorial/finish")                                 \
    ENDPOINT(HomeGet, Get, "/home")                                                    \
    ENDPOINT(HomeRewardForMovie, Post, "/home/reward_for_movie")                       \
    ENDPOINT(StaminaRecoverWithPearl, Post, "/stamina/recover_with_pearl")             \
    ENDPOINT(StaminaRecoverForMovie, Post, "/stamina/recover_for_movie")               \
    ENDPOINT(FarmCompost, Post, "/farm/compost")                                       \
    ENDPOINT(ScenarioGet, Get, "/scenarios")                                           \
    ENDPOINT(ScenarioRead, Post, "/scenario/read")                                     \
    ENDPOINT(ExplorationGet, Get, "/explorations")                                     \
    ENDPOINT(ExplorationBuild, Post, "/exploration/build")                             \
    ENDPOINT(ExplorationCancel, Post, "/exploration/cancel")                           \
    ENDPOINT(ExplorationUnlock, Post, "/exploration/unlock")                           \
    ENDPOINT(ExplorationReceiveTreasure, Post, "/exploration/receive")                 \
    ENDPOINT(ExplorationSkip, Post, "/exploration/skip")                               \
    ENDPOINT(BreakroomGet, Get, "/breakrooms")                                         \
    ENDPOINT(BreakroomEnter, Post, "/breakroom/enter")                                 \
    ENDPOINT(BreakroomBulkEnter, Post, "/breakroom/bulk_enter")                        \
    ENDPOINT(BreakroomUnlock, Post, "/breakroom/unlock")                               \
    ENDPOINT(BreakroomExit, Post, "/breakroom/exit")                                   \
    ENDPOINT(BreakroomBulkExit, Post, "/breakroom/bulk_exit")                          \
    ENDPOINT(BreakroomRecoverSoon, Post, "/breakroom/recover_soon")                    \
    ENDPOINT(BreakroomSkip, Post, "/breakroom/skip")                                   \
    ENDPOINT(ShelfGet, Get, "/shelves")                                                \
    ENDPOINT(ShelfUnlock, Post, "/shelf/unlock")                                       \
    ENDPOINT(ShelfUpdate, Post, "/shelf/update")                                       \
    ENDPOINT(ShelfExpand, Post, "/shelf/expand")                                       \
    ENDPOINT(ShelfConfirm, Get, "/shelf/confirm")                                      \
    ENDPOINT(ShelfLoad, Post, "/shelf/load")                                           \
    ENDPOINT(BazaarGet, Get, "/bazaars")                                               \
    ENDPOINT(BazaarBuy, Post, "/bazaar/buy")                                           \
    ENDPOINT(RestaurantStart, Post, "/restaurant/start")                               \
    ENDPOINT(RestaurantFinish, Post, "/restaurant/finish")                             \
    ENDPOINT(RestaurantCheckForMovie, Post, "/restaurant/check_for_movie")             \
    ENDPOINT(TrayGet, Get, "/tray")                                                    \
    ENDPOINT(TrayReceive, Post, "/tray/receive")                                       \
    ENDPOINT(TrayReceiveEach, Post, "/tray/receive_each")                              \
    ENDPOINT(TrayHistories, Get, "/tray/histories")                                    \
    ENDPOINT(ChallengeGet, Get, "/challenges")                                         \
    ENDPOINT(ChallengeReceive, Post, "/challenge/receive")                             \
    ENDPOINT(ChallengeReceiveEach, Post, "/challenge/receive_each")                    \
    ENDPOINT(ChallengeInitByVersion, Post, "/challenge/init_by_version")               \
    ENDPOINT(DeckGet, Get, "/decks")                                                   \
    ENDPOINT(DeckBuild, Post, "/deck/build")                                           \
    ENDPOINT(DeckUnlockCook, Post, "/deck/unlock_cook")                                \
    ENDPOINT(DeckUnlockSeller, Post, "/deck/unlock_seller")                            \
    ENDPOINT(GachaGet, Get, "/gachas")                                                 \
    ENDPOINT(GachaRate, Get, "/gacha/rate")                                            \
    ENDPOINT(GachaDraw, Post, "/gacha/draw")                                           \
    ENDPOINT(StaffPromote, Post, "/staff/promote")                                     \
    ENDPOINT(StaffJoin, Post, "/staff/join")                                           \
    ENDPOINT(StaffIncreaseLikeability, Post, "/staff/increase_likeability")            \
    ENDPOINT(LikeabilityInitByVersion, Post, "/likeability/init_by_version")           \
    ENDPOINT(EquipmentEquip, Post, "/equipment/equip")                                 \
    ENDPOINT(EquipmentUnequipWithCoin, Post, "/equipment/unequip_with_coin")           \
    ENDPOINT(EquipmentSell, Post, "/equipment/sell")                                   \
    ENDPOINT(EquipmentSellEach, Post, "/equipment/sell_each")                          \
    ENDPOINT(EquipmentLike, Post, "/equipment/like")                                   \
    ENDPOINT(EquipmentUnlike, Post, "/equipment/unlike")                               \
    ENDPOINT(EquipmentReinforce, Post, "/equipment/reinforce")                         \
    ENDPOINT(EquipmentReinforceForPromoted, Post, "/equipment/reinforce_for_promoted") \
    ENDPOINT(FoodGet, Get, "/foods")                                                   \
    ENDPOINT(FoodBuy, Post, "/food/buy")                                               \
    ENDPOINT(FoodCraft, Post, "/food/craft")                                           \
    ENDPOINT(FoodUpdateAutoStocking, Post, "/food/update_auto_stocking")               \
    ENDPOINT(FoodBulkLike, Post, "/food/bulk_like")                                    \
    ENDPOINT(DatatableGet, Get, "/datatable")                                          \
    ENDPOINT(ResourceMetadata, Get, "/resource/metadata")                              \
    ENDPOINT(AssetMetadata, Get, "/asset/metadata")                                    \
    ENDPOINT(ProfileUpdateCostume, Post, "/profile/update_costume")                    \
    ENDPOINT(ProfileUpdateNickname, Post, "/profile/update_nickname")                  \
    ENDPOINT(ShopGet, Get, "/shops")                                                   \
    ENDPOINT(ShopBuy, Post, "/shop/buy")                                               \
    ENDPOINT(MigrationGet, Get, "/migration")                                          \
    ENDPOINT(MigrationUpdate, Post, "/migration/update")                               \
    ENDPOINT(MigrationMigrate, Post, "/migration/migrate")                             \
    ENDPOINT(MigrationCancel, Post, "/migration/cancel")                               \
    ENDPOINT(RoadmapGet, Get, "/roadmaps")                                             \
    ENDPOINT(RoadmapInit, Post, "/roadmap/init")                                       \
    ENDPOINT(RoadmapReceive, Post, "/roadmap/receive")                                 \
    ENDPOINT(AreaGet, Get, "/areas")                                                   \
    ENDPOINT(AreaBuild, Post, "/area/build")                                           \
    ENDPOINT(AreaUnbuild, Post, "/area/unbuild")                                       \
    ENDPOINT(AreaCancel, Post, "/area/cancel")                                         \
    ENDPOINT(FranchiseGet, Get, "/franchises")                                         \
    ENDPOINT(FranchiseUnlock, Post, "/franchise/unlock")                               \
    ENDPOINT(FranchiseUpdateExterior, Post, "/franchise/update_exterior")              \
    ENDPOINT(FranchiseUpdateStaff, Post, "/franchise/update_staff")                    \
    ENDPOINT(DecorationGet, Get, "/decorations")                                       \
    ENDPOINT(DecorationUpdate, Post, "/decoration/update")                             \
    ENDPOINT(DecorationCraft, Post, "/decoration/craft")                               \
    ENDPOINT(ExchangeGet, Get, "/exchanges")                                           \
    ENDPOINT(ExchangeTrade, Post, "/exchange/trade")                                   \
    ENDPOINT(DebugIncreaseGem, Post, "/debug/increase_gem")                            \
    ENDPOINT(DebugRecoverStamina, Post, "/debug/recover_stamina")                      \
    ENDPOINT(DebugIncreaseItems, Post, "/debug/increase_items")                        \
    ENDPOINT(DebugIncreaseGifts, Post, "/debug/increase_gifts")

// What a refused request answers as its code.
#define API_ERRORS(ERROR)                                  \
    ERROR(1001, RequestHeaderHashValidationFailed)         \
    ERROR(1002, RequestSchemaValidationFailed)             \
    ERROR(1003, ResponseSchemaValidationFailed)            \
    ERROR(1004, UnexpectedRecordError)                     \
    ERROR(1005, SemanticVersionFormatInvalid)              \
    ERROR(1006, DeviceLanguageNotSupported)                \
    ERROR(1007, ApiAccessForbidden)                        \
    ERROR(1008, OperationAlreadyInProgress)                \
    ERROR(1011, WeekNumberWrong)                           \
    ERROR(1012, NoRoomToSave)                              \
    ERROR(1101, VirtualCurrencyNotEnough)                  \
    ERROR(1102, VirtualCurrencyInvalid)                    \
    ERROR(1103, PaidVirtualCurrencyMoreThanExpected)       \
    ERROR(1104, VirtualCurrencyIncrementTypeNotFound)      \
    ERROR(1105, VirtualCurrencyDecrementTypeNotFound)      \
    ERROR(1106, PaidVirtualCurrencyCannotBeGiven)          \
    ERROR(2001, AccountRegistrationFailed)                 \
    ERROR(2002, Banned)                                    \
    ERROR(2003, LanguageNotSupported)                      \
    ERROR(2004, LoggedInDateChanged)                       \
    ERROR(2005, ApplicationVersionUpdateRequired)          \
    ERROR(2006, AssetVersionUpdateRequired)                \
    ERROR(2007, ServerResourceUpdateRequired)              \
    ERROR(2008, UserNotFound)                              \
    ERROR(2009, OpenIdInvalid)                             \
    ERROR(2011, MigrationFailed)                           \
    ERROR(2012, MigrationToOlderVersion)                   \
    ERROR(2013, MigrationToOlderSessionKey)                \
    ERROR(2014, MigrationLocked)                           \
    ERROR(2031, AlertTypeInvalid)                          \
    ERROR(2041, DatatableAccessCountOver)                  \
    ERROR(2042, ResourceTypeNotFound)                      \
    ERROR(2051, DatatableNotFound)                         \
    ERROR(2061, ShopNotFound)                              \
    ERROR(2062, ShopNotHeld)                               \
    ERROR(2063, ShopPoolNotFound)                          \
    ERROR(2064, ShopBoughtCountUpperLimit)                 \
    ERROR(2101, StaminaNotEnough)                          \
    ERROR(2102, StaminaRecoveryFailed)                     \
    ERROR(2111, ItemTypeNotFound)                          \
    ERROR(2112, ItemNotEnough)                             \
    ERROR(2113, SkipTicketNotEnough)                       \
    ERROR(2114, RewardTypeNotFound)                        \
    ERROR(2115, DuplicatedStaffNotEnough)                  \
    ERROR(2116, CoinNotEnough)                             \
    ERROR(2117, ItemTypeInvalid)                           \
    ERROR(2118, ItemNotFound)                              \
    ERROR(2121, StaffNotFound)                             \
    ERROR(2122, RarityTypeNotFound)                        \
    ERROR(2123, StaffParameterNotFound)                    \
    ERROR(2124, StaffAlreadyOrganized)                     \
    ERROR(2131, EquipmentAlreadyExists)                    \
    ERROR(2132, EquipmentNotFound)                         \
    ERROR(2133, EquipmentUnavailable)                      \
    ERROR(2134, EquipmentAlreadyUpperLimit)                \
    ERROR(2135, EquipmentMaterialLengthInvalid)            \
    ERROR(2136, EquipmentRateWrong)                        \
    ERROR(2137, EquipmentMaterialNotFound)                 \
    ERROR(2138, EquipmentNotPromotedItem)                  \
    ERROR(2139, EquipmentRarityNotFound)                   \
    ERROR(2141, ItemIdInvalid)                             \
    ERROR(2142, ItemCountInvalid)                          \
    ERROR(2143, ItemNotCompostable)                        \
    ERROR(2151, LoginBonusNotFound)                        \
    ERROR(2152, LoginBonusTypeInvalid)                     \
    ERROR(2153, DailyLoginBonusNotUnique)                  \
    ERROR(2163, ProfileNicknameInvalid)                    \
    ERROR(2171, TutorialAlreadyCompleted)                  \
    ERROR(2172, TutorialNotCompleted)                      \
    ERROR(2173, TutorialSettingTypeNotFound)               \
    ERROR(2181, EquipmentEquippedByStaff)                  \
    ERROR(2182, EquipmentFavorite)                         \
    ERROR(3001, ExplorationNotFound)                       \
    ERROR(3002, ExplorationAlreadyUnlocked)                \
    ERROR(3003, ExplorerAlreadyOrganized)                  \
    ERROR(3004, ExplorableCountUpperLimit)                 \
    ERROR(3005, ExplorerAlreadyStarted)                    \
    ERROR(3006, ExplorationRequiredParameterNotEnough)     \
    ERROR(3007, ExplorationCannotCancel)                   \
    ERROR(3008, ExplorationCannotSkip)                     \
    ERROR(3009, ExplorerLengthInvalid)                     \
    ERROR(3010, ExplorationConditionNotFound)              \
    ERROR(3011, RestaurantTokenInvalid)                    \
    ERROR(3012, RestaurantFoodCountMustBePositive)         \
    ERROR(3021, DeckIdInvalid)                             \
    ERROR(3022, DeckNameInvalid)                           \
    ERROR(3023, DeckCookLengthInvalid)                     \
    ERROR(3024, DeckSellerLengthInvalid)                   \
    ERROR(3025, DeckNotFound)                              \
    ERROR(3026, DeckAlreadyUnlocked)                       \
    ERROR(3027, DeckStaffNotJoined)                        \
    ERROR(3028, DeckConditionNotFound)                     \
    ERROR(3029, DeckConfigurationInvalid)                  \
    ERROR(3031, GiftNotFound)                              \
    ERROR(3041, ChallengeGroupNotFound)                    \
    ERROR(3042, ChallengeTypeNotFound)                     \
    ERROR(3043, ChallengeVersionInvalid)                   \
    ERROR(3044, ChallengeNotFound)                         \
    ERROR(3045, ChallengeLocked)                           \
    ERROR(3046, ChallengeNotAchieved)                      \
    ERROR(3047, ChallengeRewardAlreadyReceived)            \
    ERROR(3048, ChallengeRewardTypeNotFound)               \
    ERROR(3049, ChallengeUnlockedConditionTypeNotExpected) \
    ERROR(3050, ChallengeNeedNotExpected)                  \
    ERROR(3051, ChallengeExpired)                          \
    ERROR(3052, MissionRewardReceiveFailed)                \
    ERROR(3061, GachaEventNotFound)                        \
    ERROR(3062, GachaPoolNotFound)                         \
    ERROR(3063, GachaTypeInvalid)                          \
    ERROR(3064, GachaNotHeld)                              \
    ERROR(3065, GachaCountUpperLimit)                      \
    ERROR(3066, GachaShotTypeNotFound)                     \
    ERROR(3067, GachaPickupTypeInvalid)                    \
    ERROR(3068, GachaPickupPercentageInvalid)              \
    ERROR(3071, BreakroomNotFound)                         \
    ERROR(3072, BreakroomCapacityUpperLimit)               \
    ERROR(3073, BreakroomEmpty)                            \
    ERROR(3074, BreakroomNotEmpty)                         \
    ERROR(3075, BreakroomDuplicated)                       \
    ERROR(3076, BreakroomConditionNotFound)                \
    ERROR(3077, BreakroomAlreadyUnlocked)                  \
    ERROR(3078, BreakroomLengthInvalid)                    \
    ERROR(3081, ShelfConditionNotFound)                    \
    ERROR(3082, ShelfLevelNotFound)                        \
    ERROR(3083, ShelfAlreadyUnlocked)                      \
    ERROR(3084, ShelfCapacityUpperLimit)                   \
    ERROR(3085, ShelfStorageCapacityUpperLimit)            \
    ERROR(3086, ShelfLevelAlreadyAchieved)                 \
    ERROR(3087, ShelfCannotBeEmpty)                        \
    ERROR(3091, SpiritNotEnough)                           \
    ERROR(3092, SpiritLevelAlreadyUpperLimit)              \
    ERROR(3093, StaffNotJoined)                            \
    ERROR(3094, StaffAlreadyJoined)                        \
    ERROR(3095, StaffNotReceived)                          \
    ERROR(3096, StaffJobInvalid)                           \
    ERROR(3097, StaffDuplicated)                           \
    ERROR(3098, StaffAlreadyFullyRecovered)                \
    ERROR(3099, StaffLikeabilityUpperLimit)                \
    ERROR(3101, SkillConditionNotFound)                    \
    ERROR(3121, TreasureTokenInvalid)                      \
    ERROR(3131, CalendarNotFound)                          \
    ERROR(3132, CalendarEventCategoryNotFound)             \
    ERROR(3141, ScenarioAlreadyRead)                       \
    ERROR(3151, BazaarNotFound)                            \
    ERROR(3152, BazaarUnavailable)                         \
    ERROR(3153, BazaarStockNotEnough)                      \
    ERROR(3154, BazaarLocked)                              \
    ERROR(3161, FoodCraftNotFound)                         \
    ERROR(3162, FoodCountInvalid)                          \
    ERROR(3163, FoodBuyLocked)                             \
    ERROR(3164, FoodCraftLocked)                           \
    ERROR(3165, FoodAutoStockingLocked)                    \
    ERROR(3171, MovieNotAvailable)                         \
    ERROR(3172, MovieFrequencyTypeInvalid)                 \
    ERROR(3173, MovieRewardUpperLimit)                     \
    ERROR(3181, RoadmapNotFound)                           \
    ERROR(3182, RoadmapNotAchieved)                        \
    ERROR(3183, RoadmapRewardAlreadyReceived)              \
    ERROR(3191, SoldFoodCountNotEnough)                    \
    ERROR(3201, AreaNotFound)                              \
    ERROR(3202, AreaRequiredParameterNotEnough)            \
    ERROR(3203, AreaAlreadyUnlocked)                       \
    ERROR(3204, AreaExplorerNotBuiltYet)                   \
    ERROR(3205, AreaAlreadyStarted)                        \
    ERROR(3206, AreaCannotCancel)                          \
    ERROR(3207, AreaNotUnlocked)                           \
    ERROR(3208, AreaFunctionNotUnlocked)                   \
    ERROR(3211, FranchiseNotFound)                         \
    ERROR(3212, FranchiseAlreadyUnlocked)                  \
    ERROR(3213, FranchisePopularityNotFound)               \
    ERROR(3214, FranchiseRewardPoolNotFound)               \
    ERROR(3215, FranchiseFunctionNotUnlocked)              \
    ERROR(3221, DecorationNotFound)                        \
    ERROR(3222, DecorationTypeNotFound)                    \
    ERROR(3223, DecorationTypeInvalid)                     \
    ERROR(3224, DecorationAlreadyCrafted)                  \
    ERROR(3231, LikeabilityVersionInvalid)                 \
    ERROR(3271, ExchangeNotFound)                          \
    ERROR(3272, ExchangeCountInvalid)                      \
    ERROR(3273, ExchangeNotHeld)                           \
    ERROR(3274, ExchangeCountAlreadyUpperLimit)
// clang-format on

#define ENDPOINT_NAME(name, method, path) name,
// Only declares the record and ignores method and path. The name is left unqualified, so the same
// helper serves both namespaces: inside Request the row DeckBuild declares Request::DeckBuild,
// inside Response it declares Response::DeckBuild. An incomplete type is enough for the aliases
// below, but creating a record or calling its fields needs the full definition.
#define ENDPOINT_RECORD(name, method, path) struct name;
// Ties one endpoint to its two records. The row DeckGet becomes a specialization for
// ApiName::DeckGet with Request::DeckGet as In and Response::DeckGet as Out. The helper may stand
// above the types it mentions, because a macro's names are looked up where it is expanded; that
// place has to come after the enum, both namespaces and the primary template.
#define ENDPOINT_RECORDS(name, method, path)                                                                         \
    template <> struct EndpointRecords<ApiName::name> {                                                              \
        using In = Request::name;                                                                                    \
        using Out = Response::name;                                                                                  \
    };
// Writes the number out, unlike the endpoint helper, which lets the compiler count. Gaps therefore
// stay gaps: OpenIdInvalid is 2009, MigrationFailed is 2011, and nothing takes 2010. A new row
// moves no other code. Two rows with the same number would still pass in the enum, but errorName
// would no longer compile, since its switch would have the same case twice.
#define ERROR_CODE(code, name) name = code,

// The position in the list is the value: AccountRegister is 0, AccountLogin 1, AccountLogout 2.
// apiInfo uses it as an index into an array made from the same list, so a row may be inserted
// anywhere and both move together. For the same reason the number should not be stored or sent, as
// an inserted row shifts all that follow; what has to last uses the name, as mockKey does.
enum class ApiName { ENDPOINTS(ENDPOINT_NAME) };
// The spelling has to match the second column of the list, because the array is built by putting
// that word after ApiMethod. Both ask and makeRequest test for Post and treat anything else as
// Get, so a third method would be sent with its content in the address until both places know it.
enum class ApiMethod { Get, Post };
// A scoped enum has int beneath it, so read can cast whatever number a server sends, listed or
// not. A code such as 9999 keeps its value: errorName gives an empty name for it and messageOf
// shows the number to the player. No row uses 0, so None cannot be mistaken for a listed code; a
// refusal that carries 0 gets the general message without a number.
enum class ApiErrorCode { None = 0, API_ERRORS(ERROR_CODE) };

namespace Request {
// Declares the request records without defining them, so including this header does not pull in
// every schema. The definition has to stand in this same namespace under the row's name; elsewhere
// it would be a different type, and the one declared here would stay incomplete.
ENDPOINTS(ENDPOINT_RECORD)
}
namespace Response {
// The same rows again, since an endpoint's request and response share a name and differ only in
// their namespace. An endpoint whose answer carries nothing has a response type all the same: if
// that record has no fields, ask tells exchange to expect none, and an empty body then counts as
// success.
ENDPOINTS(ENDPOINT_RECORD)
}

// Declared but never defined, so a value outside the list, such as ApiName(999), stops the
// compiler instead of falling back to some default pair. It has to come before the next line,
// because an explicit specialization may not precede its primary template.
template <ApiName> struct EndpointRecords;
// Gives one specialization for each row. The map exists for the compiler only and costs nothing at
// run time, but it needs an endpoint that is a constant, as in ask with its template parameter.
// Code that learns the endpoint while running can use apiInfo, which knows path and method but not
// the record types.
ENDPOINTS(ENDPOINT_RECORDS)
template <ApiName api> using RequestOf = typename EndpointRecords<api>::In;
// Lets a caller name the endpoint alone: ask for ApiName::DeckGet yields an Answer holding
// Response::DeckGet, so a request cannot be paired with another endpoint's response. The keyword
// typename is there because Out depends on the template parameter.
template <ApiName api> using ResponseOf = typename EndpointRecords<api>::Out;

// One row of the list as a run-time value. The array in endpoints.cpp fills it by position, as
// name, method, path, so the order of the members is part of the contract: name and path have the
// same type, and swapping them would compile and silently mix them up. The views point at string
// literals, so copies of a row stay valid for the whole run.
struct ApiInfo {
    // Made from the row's first word, so it is spelled exactly like the enumerator:
    // ApiName::TrayGet has the name TrayGet. Saved developer switches carry it in their key, so a
    // renamed endpoint no longer finds the switch stored under its old name.
    std::string_view name;
    // Read twice for each request, and both readers have to agree. ask chooses by it between JSON
    // and a query, and makeRequest then puts that text into the body with a content type, or
    // appends it to the address.
    ApiMethod method;
    // Begins with a slash and is joined to the API root with nothing between, so the root has to
    // come without a slash at its end: root S and /tray/receive give S/tray/receive. The signature
    // is made with this path and not with the whole address, so the root does not enter into it.
    std::string_view path;
};
// For code that walks through all endpoints without knowing their number. Element i belongs to
// ApiName(i): element 0 is AccountRegister with Post and /register. The span looks at one static
// constant array, so it can be kept, and repeated calls give the same rows.
std::span<const ApiInfo> apiRegistry(); // in the order of ApiName
// A plain index and no search: AccountWhoami is the fourth row, so its value 3 leads to Get and
// /whoami. The argument has to be one of the enumerators, as the number is used as it is. The
// reference stays valid for the whole run, which lets exchange hold it across its wait and still
// log the path afterwards.
const ApiInfo& apiInfo(ApiName api);
// Chosen by a switch and not by an index, because the codes start at 1001 and have gaps: 2041
// gives DatatableAccessCountOver, None gives an empty view. exchange writes it to the log beside
// the number, so an unlisted code can still be traced there. Players get their text from messageOf
// instead.
std::string_view errorName(ApiErrorCode code); // empty for a code without a name

// The body of a refused request. Only the code is used; the texts help whoever reads a log.
RECORD(ApiError, (int, code), (std::string, name), (std::string, message))

#undef ENDPOINT_NAME
#undef ENDPOINT_RECORD
#undef ENDPOINT_RECORDS
#undef ERROR_CODE
