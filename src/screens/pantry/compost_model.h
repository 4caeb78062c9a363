#pragma once
#include "player/sortable_data_source.h"
#include "player/views/item_view_data.h"
#include "player/views/store_view_data.h"
#include "ui/shell/controllers.h"

// The farm grows with what it is fed: foods that have sold often enough.
class CompostModel : public BaseModel {
public:
    struct Result {
        int BeforeLevel = 0, AfterLevel = 0;
        std::vector<ItemViewData> CandidateItems; // what the new levels grow
    };
    CompostModel();
    CompostViewData ViewData;
    SortableDataSource<std::shared_ptr<CompostCellData>> FoodList;
    Stream<CompostViewData> OnUpdateViewData() const { return _onUpdateViewData; }
    Stream<> OnUpdateScroller() const { return _onUpdateScroller; }
    Stream<Result> OnCompleteCompost() const { return _onCompleteCompost; }

    void Init() override;
    void UpdateViewData();
    void ChangeCompostValue(int dataIndex, int compostCount);
    std::vector<ItemViewData> GetCompostItemList() const; // what is chosen and shows
    void ExecuteCompost();
    static std::vector<ItemViewData> CandidateItems(int beforeLevel, int afterLevel);

private:
    void UpdateSourceData();
    void CalculateFarmProgress();
    Task<> RequestCompost();
    Subject<CompostViewData> _onUpdateViewData;
    Subject<> _onUpdateScroller;
    Subject<Result> _onCompleteCompost;
};
