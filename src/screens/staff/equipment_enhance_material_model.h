#pragma once
#include "equipment_enhance_data.h"
#include "ui/shell/controllers.h"

// What is used up to tune one piece. Others of its kind, and some glue with them; a treasured piece takes orbs only.
// The chances are summed without an end, and the server decides.
class EquipmentEnhanceMaterialModel : public BaseModel {
public:
    EquipmentEnhanceCellData Equipment;
    std::vector<EquipmentCell> SelectList;               // what is offered,
    std::vector<EquipmentMaterialCellData> SelectOrbs;   // for a treasured piece
    std::vector<EquipmentMaterialCellData> SelectedList; // materials or orbs, then the glue
    bool HasRequestEnhance = false;
    bool IsPromoted = false;

    void SetData(const EquipmentEnhanceCellData& selectedEquipment); // before Init
    void Init() override;
    void SelectMaterial(int dataIndex); // of what is offered
    void SelectGlue(const ItemViewData& glue);
    void Remove(int dataIndex); // of what is selected
    void RemoveAll();

    bool HasSelected() const { return !SelectedList.empty(); }
    bool CanSelectMaterial() const;
    bool CanSelectGlue() const { return HasSelected() && _selectedGlue.IsEmpty() && _totalBp < 10000; }
    bool SelectEmpty() const { return IsPromoted ? SelectOrbs.empty() : SelectList.empty(); }
    int TotalBp() const { return _totalBp; }
    std::string SelectedCountText() const;
    std::string Percentage() const;
    int BpOf(const EquipmentCellData& material) const;

    struct Outcome {
        bool succeeded;
        std::string message;
    };
    Task<std::optional<Outcome>> RequestEnhance(); // none: the request failed, and nothing has changed
    void ClearTable();                             // after a tune-up: what was used is gone

    Stream<> OnSelect() const { return _onSelect; } // something was chosen or put back
    Stream<> OnUpdateData() const { return _onUpdateData; }

private:
    void UpdateSelectSource();
    void UpdateSelectionData();
    void UpdateEquipmentData();
    std::vector<EquipmentCell> _selectSource;
    std::vector<EquipmentMaterialCellData> _selectedMaterialList;
    EquipmentMaterialCellData _selectedGlue, _orbCellData;
    int _orbCount = 0, _totalBp = 0;
    Subject<> _onSelect, _onUpdateData;
};
