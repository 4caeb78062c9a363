#pragma once
#include "api/schema/home.h"
#include "player/views/home_view_data.h"
#include "ui/shell/controllers.h"
#include <map>

class GachaModel : public BaseModel {
public:
    std::vector<GachaEventData> GachaEvents; // those that can still be drawn
    int SelectedGachaEventIndex = 0;
    Stream<> OnInit() const { return _onInit; }
    Stream<GachaEventData> OnSelectGachaEvent() const { return _onSelectGachaEvent; }
    Stream<Response::GachaDraw> OnDrawResult() const { return _onDrawResult; }

    void SetGachaEventDataSource(std::vector<GachaEventData> gachaEvents, int startGachaEventId);
    void Init() override;
    void UpdateGachaEventsList(); // after a draw: the same event stays selected as long as it is there
    void SelectGachaEvent(int index);

    void ShowGachaRate();
    void ShowGachaPickupInfo();
    void DrawSingleGacha() { draw(GachaDrawType::Single); }
    void DrawConsecutiveGacha() { draw(GachaDrawType::Consecutive); }
    void DrawPaidSingleGacha() { draw(GachaDrawType::PaidSingle); }
    void DrawPaidConsecutiveGacha() { draw(GachaDrawType::PaidConsecutive); }
    // What the events of a group have in common; empty for one that stands alone.
    std::string GachaGroupNoticeText(const GachaEventData& event, GachaDrawType type) const;

private:
    const GachaEventData* selected() const;
    std::vector<GachaEventData> CreateGachaEvents() const;
    void draw(GachaDrawType type);
    Task<> DrawGacha(GachaEventData event, GachaDrawType type);
    Task<> RequestDraw(int eventId, GachaDrawType type);
    Task<> RequestAndShowGachaRate(GachaEventData event);

    std::vector<GachaEventData> _dataSource;
    int _startGachaEventId = 0;
    std::map<int, Response::GachaRate> _rates; // by event: asked for once a visit
    Subject<> _onInit;
    Subject<GachaEventData> _onSelectGachaEvent;
    Subject<Response::GachaDraw> _onDrawResult;
};
