#pragma once
#include "player/holdings/decoration_object_data.h"
#include "player/restaurant/restaurant_status.h"
#include "player/views/item_view_data.h"
#include "ui/shell/controllers.h"

struct DecorationData { // one part that can be had now
    ::DecorationObjectData DecorationObjectData;
    int ItemId = 0;
    bool IsUnlocked = false; // the player has it
    bool IsSetting = false;  // it stands in the restaurant
    int Cost = 0;
    std::string Name;
    std::vector<std::pair<int, int>> RequiredMaterialCounts;
    bool CanCraft = false;

    int Id() const { return DecorationObjectData.Id; }
    int DecorationType() const { return DecorationObjectData.DecorationType; }
    const std::string& AssetId() const { return DecorationObjectData.AssetId; }
};

struct DecorationMaterialData {
    int ItemId = 0;
    int Count = 0, CostCount = 0; // owned, needed
    bool EnoughCost() const { return Count >= CostCount; }
};

struct DecorationBonusDialogCellData {
    int Id = 0;
    std::string Title, Description;
    int Count = 0, TargetCount = 0;
    bool Unlocked() const { return Count >= TargetCount; }
};

// What is placed here is sent when the screen closes; what is crafted is the player's at once.
class DecorationModel : public BaseModel {
public:
    enum class Mode { Edit, Craft };
    using Part = std::shared_ptr<DecorationData>;

    std::vector<Part> CraftList, EditList; // of the chosen category: not owned, owned
    std::vector<DecorationMaterialData> MaterialList;
    std::vector<std::pair<int, std::string>> TypeTabList;
    std::map<int, bool> TabCanCrafts;
    int CurrentDecorationType = 0; // 0: all
    int SelectedCraftIndex = 0;    // -1: nothing to craft
    Part Decorated;                // the placed part that shows
    std::string DecoratedName() const { return Decorated ? Decorated->Name : ""; }
    bool IsEditMode() const { return _mode == Mode::Edit; }
    int DefaultDecorationType() const { return TypeTabList.empty() ? 1 : TypeTabList[0].first; }
    Stream<InGameTutorialData> OnInit() const { return _onInit; }
    Stream<bool> OnUpdateData() const { return _onUpdateData; } // whether the lists stand where they stood

    void Init() override;
    void ChangeDecorationType(int decorationType);
    void ToggleMode();
    void SelectCraft(int craftIndex);
    bool Decorate(int dataIndex); // false: it is placed already
    Task<Part> RequestCraft(int dataIndex);
    void RequestUpdateDecorations();
    static std::vector<DecorationBonusDialogCellData> CreateBonusDialogDataList();

private:
    void createParts();
    void createCategories();
    void updateLists();
    void updateCraftFlags();
    std::vector<Part> _source;
    std::map<int, Part> _placed; // by type
    Mode _mode = Mode::Edit;
    Subject<InGameTutorialData> _onInit;
    Subject<bool> _onUpdateData;
};
