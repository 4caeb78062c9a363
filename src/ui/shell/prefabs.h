#pragma once
#include "ui/living.h"
#include <QString>
#include <functional>

// Every screen, dialog and shared widget that code opens by name, and the scenes.
// clang-format off: one name a line
#define PREFABS(X) \
    /* full screens */ \
    X(StoreViewController) \
    X(SortViewController) \
    X(StaffViewController) \
    X(StaffDeckViewController) \
    X(TrayViewController) \
    X(AssetDownloadViewController) \
    X(ShopViewController) \
    X(CalendarViewController) \
    X(ExploreViewController) \
    X(ExploreDeckViewController) \
    X(StaffSelectViewController) \
    X(ChallengeViewController) \
    X(StaffEquipmentViewController) \
    X(StaffEquipmentListViewController) \
    X(EquipmentEnhanceViewController) \
    X(EquipmentEnhanceMaterialViewController) \
    X(EquipmentSellViewController) \
    X(EquipmentSellFilterViewController) \
    X(BreakRoomViewController) \
    X(StaffSpiritViewController) \
    X(FoodDetailViewController) \
    X(HomeMenuViewController) \
    X(CompostViewController) \
    X(CookBookViewController) \
    X(BazaarViewController) \
    X(GachaViewController) \
    X(GachaResultViewController) \
    X(ChallengeEventViewController) \
    X(StoryRecallViewController) \
    X(DecorationViewController) \
    X(AreaViewController) \
    X(CollectionRoomViewController) \
    X(StoryMenuViewController) \
    X(StoryMenuMainEpisodeViewController) \
    X(CharacterRoomViewController) \
    X(RoadmapViewController) \
    /* dialogs and shared widgets */ \
    X(TrayHistoryDialog) \
    X(AsyncConfirmDialog) \
    X(AsyncMessageDialog) \
    X(ConfirmDialog) \
    X(ConfirmDialogLarge) \
    X(ConfirmWithTitleDialog) \
    X(ConfirmWithTitleDialogLarge) \
    X(ConfirmDialogWithItem) \
    X(MessageDialog) \
    X(MessageWithTitleDialog) \
    X(MessageWithTitleDialogNoButton) \
    X(SkillDialog) \
    X(ShopPackageDialog) \
    X(StaffProfileDialog) \
    X(StaffProfilePromoteRewardDialog) \
    X(TreasureReportDialog) \
    X(ExploreReportDialog) \
    X(ExploreGiftedEquipmentDialog) \
    X(ExploreUnlockChallengeDialog) \
    X(FarmReportDialog) \
    X(ReserveReportDialog) \
    X(BreakRoomReportDialog) \
    X(AreaExploreReportDialog) \
    X(FranchiseReportDialog) \
    X(StoreExpandShelfDialog) \
    X(StaffJoinDialog) \
    X(StaffPromoteDialog) \
    X(TitleMenuDialog) \
    X(BrowserDialog) \
    X(CompostConfirmDialog) \
    X(CompostLevelUpDialog) \
    X(GachaInfoDialog) \
    X(HomeOpenConfirm) \
    X(HomeStaminaRecover) \
    X(ChallengeRewardDialog) \
    X(ChallengeRewardExploreDialog) \
    X(ChallengeRewardBazaarDialog) \
    X(ChallengeRewardExploreTeamDialog) \
    X(ChallengeRewardUnlockFranchiseDialog) \
    X(ChallengeRewardUnlockAreaDialog) \
    X(SalesUnlockDialog) \
    X(StaffJoinPortrait) \
    X(GachaBonusMessage) \
    X(UIWebView) \
    X(HomeRewardDialog) \
    X(VirtualCurrencyDialog) \
    X(ChallengeHintDialog) \
    X(TermsOfUseDialog) \
    X(StoreReproductionDialog) \
    X(GachaConfirmPaidOnly) \
    X(GachaConfirm) \
    X(GetRewardsDialog) \
    X(ItemRewardDialog) \
    X(ItemsDetailDialog) \
    X(EquipmentGlueDialog) \
    X(EquipmentEnhanceConfirmDialog) \
    X(EquipmentSellConfirmSingleDialog) \
    X(EquipmentSellConfirmListDialog) \
    X(DecorationCraftDialog) \
    X(DecorationMaterialDialog) \
    X(DecorationBonusDialog) \
    X(DecorationCraftConfirmDialog) \
    X(ExteriorSelectDialog) \
    X(StaffLikeabilityItemDialog) \
    X(StaffLikeabilityLevelUpDialog) \
    X(NewsPopup) \
    X(StaffFullScreenOutfit) \
    X(ReceivedItemsDialog) \
    X(StorySettingDialog) \
    X(StoryMenuReadConfirmDialog) \
    X(StoryMenuScenariosDialog) \
    X(CharacterRoomLikeabilityRewardDialog) \
    X(VoiceDialog) \
    X(CharacterRoomHomeSetDialog) \
    X(CharacterRoomSelectStaffDialog) \
    X(StaffPromoteCostumeDialog) \
    X(StaffPromoteEquipmentDialog) \
    X(LoginBonusDays10) \
    X(LoginBonusDays20) \
    X(ResultDialog) \
    X(MonthlyResultDialog) \
    X(RestaurantLevelupDialog) \
    X(OptionDialog) \
    X(ProfileDialog) \
    X(MigrationDialog) \
    X(MigrationCodeDialog) \
    X(MigrationInputDialog) \
    X(ItemsDialog) \
    X(NameEditDialog) \
    X(StoryRecallsDialog) \
    X(StoreShelfCell) \
    X(CurrencyHeader) \
    X(UIGuide) \
    X(TutorialConfirm) \
    X(TutorialNameEditDialog) \
    X(Help) \
    /* scenes */ \
    X(Title) \
    X(Home) \
    X(Sales) \
    X(Opening) \
    X(TutorialHome) \
    X(TutorialSales) \
    /* dialogs that belong to one screen */ \
    X(AccountDeleteAgreementDialog) \
    X(AccountDeleteConfirmDialog) \
    /* the workshop and its scenes */ \
    X(WidgetPage) \
    X(DebugFilterTextDialog) \
    X(SalesTest) \
    X(GachaTestScene) \
    X(DecorationTestScene) \
    X(LargeAreaTest) \
    X(LongTouchTest) \
    X(TestUICamera) \
    X(RevealTimelineTest) \
    X(VoiceTest) \
    X(StoryTestScene) \
    X(StoryEditScene) \
    X(TutorialTestScene) \
    X(ShopTestScene) \
    X(SkeletonTest) \
    X(UIPrefabScene)
// clang-format on

enum class Prefab {
#define X(name) name,
    PREFABS(X)
#undef X
};

// Features enter their screens themselves, beside the class that the key opens:
//   PREFAB(StoreViewController, "screens/pantry/Store.qml", StoreViewController)
class PrefabRegister {
public:
    struct Entry {
        QString file;
        std::function<std::unique_ptr<Controller>()> make; // none: a template without a controller
    };
    static bool Add(Prefab key, Entry entry);
    static const Entry* Find(Prefab key);
    static std::string Name(Prefab key);
    static std::vector<Prefab> Keys(); // those that have a template, in their fixed order
};
#define PREFAB(key, file, Class)                                                                                     \
    static const bool prefab##key =                                                                                  \
        PrefabRegister::Add(Prefab::key, {file, [] { return std::unique_ptr<Controller>(new Class); }});
#define PREFAB_ITEM(key, file) static const bool prefab##key = PrefabRegister::Add(Prefab::key, {file, {}});
