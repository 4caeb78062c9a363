#pragma once
#include "screens/pantry/decoration.h"
#include "small_scenes.h"

// Every decoration there is, on the restaurant's own wall. Nobody has to own one, and nothing is kept.

class DecorationTestView : public BaseView { // the room, and what it is like outside
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _room)
    PART(RestaurantBackground, _restaurantBackground)
    PART(DecorationObjectList, _decorationObjectList)
    PART(QQuickItem, _dialogCanvas)
    PART(QQuickItem, _outside) // the buttons
    PART(UIButton, _spring)
    PART(UIButton, _summer)
    PART(UIButton, _autumn)
    PART(UIButton, _winter)
    PART(UIButton, _sunny)
    PART(UIButton, _rainy)
public:
    using BaseView::BaseView;
};

class DecorationTestModel : public BaseModel {
public:
    std::vector<DecorationData> EditList; // of the chosen category
    int CurrentDecorationType = 0;        // 0: all
    Stream<> OnInit() const { return _onInit; }
    Stream<> OnUpdateData() const { return _onUpdateData; }
    void Init() override;
    void ChangeDecorationType(int decorationType);
    std::vector<std::pair<int, std::string>> CreateTabData() const;
    bool Decorate(int dataIndex); // false: it is placed already

private:
    void UpdateDataLists();
    std::vector<DecorationData> _source;
    std::map<int, int> _settingDecorationData; // the placed one of each type
    Subject<> _onInit, _onUpdateData;
};

class DecorationTestViewController : public ViewController<DecorationTestModel, DecorationView>,
                                     ICellContainerDelegate {
public:
    void SetData(DecorationTestView& scene);
    void OnBackKey() override {} // it lies on no stack
    int NumberOfData(Scroller*) override { return int(Model->EditList.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override {
        static_cast<DecorationPartCell*>(cell)->SetEdit(Model->EditList[size_t(dataIndex)]);
    }

protected:
    void SubscribeEvent() override;
    void OnStart() override;

private:
    void ShowUis(bool shown);
    void ShowName(const DecorationData& part);
    DecorationTestView* _scene = nullptr;
};

class DecorationTestScene : public TestScene<DecorationTestView> {
protected:
    void Start() override { mine.start(start()); }

private:
    Task<> start();
};
