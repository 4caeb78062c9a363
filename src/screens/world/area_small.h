/*
 * Declares what the map of one country is made of: a clickable item for each branch, the info
 * panel, and the view that holds them. The view passes data down to its items and passes their
 * clicks up as branch ids; the panel does the same for its buttons. QML reads the state through
 * properties that share one changed signal per class.
 */
#pragma once
#include "area_large.h"

// The map of one country: its streets, and our branches there.

class FranchiseLocation : public UIButton {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool locked MEMBER _locked NOTIFY changed)
    Q_PROPERTY(bool staffed MEMBER _staffed NOTIFY changed)
    Q_PROPERTY(bool chosen MEMBER _chosen NOTIFY changed)
    Q_PROPERTY(bool fresh MEMBER _fresh NOTIFY changed) // opened just now
    Q_PROPERTY(QStringList finds MEMBER _finds NOTIFY changed)
    Q_PROPERTY(QPointF place MEMBER _place NOTIFY changed) // of its foot on the map
    PART(QQuickItem, _name)
    PART(QQuickItem, _cost)
    PART(QQuickItem, _image)
    PART(QQuickItem, _baseReward)
    PART(QQuickItem, _jobIcon)
    PART(QQuickItem, _jobReward)
    PART(Traveller, _helper)
public:
    using UIButton::UIButton;
    int RestaurantId = 0;
    void SetData(const FranchiseViewData& data);
    void SetSelected(bool selected);
    Task<> Celebrate();
    // Qt asks this, in the item's own coordinates, whether a pointer hits. The area reaches 90
    // units below the item: at a height of 100, a click at y = 150 still counts, one at y = 200
    // does not.
    bool contains(const QPointF& point) const override { // the house, and its tags below
        return QRectF(0, 0, width(), height() + 90).contains(point);
    }

signals:
    // Assigning a member in C++ does not emit this by itself, so code that changes one must emit
    // it after the last assignment.
    void changed();

private:
    // A location counts as locked and without a helper until SetData has run.
    bool _locked = true, _staffed = false, _chosen = false, _fresh = false;
    QStringList _finds;
    QPointF _place;
};

class FranchiseInfo : public LivingItem { // its house, who helps there, and what that brings
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool locked MEMBER _locked NOTIFY changed)
    Q_PROPERTY(bool staffed MEMBER _staffed NOTIFY changed)
    Q_PROPERTY(int job MEMBER _job NOTIFY changed) // of the helper: cook, seller, explorer; 0: nobody
    Q_PROPERTY(QStringList finds MEMBER _finds NOTIFY changed)
    PART(QQuickItem, _name)
    PART(QQuickItem, _baseReward)
    PART(QQuickItem, _cookReward)
    PART(QQuickItem, _sellerReward)
    PART(QQuickItem, _exploreReward)
    PART(QQuickItem, _exteriorImage)
    PART(QQuickItem, _staffName)
    PART(Traveller, _staffFace)
    PART(QQuickItem, _jobIcon)
    PART(UIButton, _staffSelect)
    PART(UIButton, _staffCancel)
    PART(UIButton, _unlockButton) // says what it costs: nobody asks again
    PART(UIButton, _selectExterior)
public:
    using LivingItem::LivingItem;
    void ShowInfo(const FranchiseViewData& data);
    Stream<int> OnClickUnlock() const { return told(_unlockButton); }
    Stream<int> OnClickStaffSelect() const { return told(_staffSelect); }
    Stream<int> OnClickStaffCancel() const { return told(_staffCancel); }
    Stream<int> OnClickSelectExterior() const { return told(_selectExterior); }

signals:
    void changed();

private:
    // The id is read at the click and not at the subscription, so one subscription serves
    // whichever branch ShowInfo showed last. The stream holds a bare this and must not outlive the
    // panel.
    Stream<int> told(UIButton* button) const {
        return button->OnClickAsObservableSingle().select([this](const Unit&) { return _restaurantId; });
    }
    int _restaurantId = 0, _job = 0;
    bool _locked = false, _staffed = false;
    QStringList _finds;
};

class SmallAreaView : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _areaButton) // to the large map
    PART(FranchiseInfo, _restaurantInfo)
    PART(QQuickItem, _coinCount)
    PART(UIHelpButton, _helpButton)
    PART(QQmlComponent, _locationPrefab)
public:
    using LivingItem::LivingItem;
    Stream<int> OnClickRestaurant() const { return _onClickRestaurant; }
    // Creates the items and connects their clicks; names, prices and places come with UpdateData.
    void LoadRestaurants(const std::vector<FranchiseViewData>& branches, QQuickItem* container,
                         bool largeAreaUnlocked);
    void UpdateData(const std::vector<FranchiseViewData>& branches);
    void SetSelected(int franchiseId);
    void Celebrate(int franchiseId);
    void SetCoinCount(int count);
    void ShowHelp() { _helpButton->ShowHelp(); }
    // Forgets the items without deleting them. It has to run when they go, because UpdateData,
    // SetSelected and Celebrate follow these pointers unchecked.
    void Clear() { _locations.clear(); }

private:
    Subject<int> _onClickRestaurant;
    std::vector<FranchiseLocation*> _locations;
};
