/*
 * Declares the home menu as model, view and controller. The view offers its buttons as a single
 * stream of menu types, the controller subscribes to it and opens what was chosen, and the model
 * carries out the requests that follow.
 */
#pragma once
#include "ui/shell/controllers.h"

// The menu of the home: the player's own things, help, and the way to another device.

enum class HomeMenuType {
    Profile = 0,
    Calendar = 1,
    Items = 2,
    CookBook = 3,
    Option = 4,
    Help = 5,
    PrivacyPolicy = 6,
    Migration = 7,
    Title = 8,
    VirtualCurrency = 9,
    // The value 10 is skipped, so the position in the list is not the number.
    Story = 11
};

class HomeMenuModel : public BaseModel {
public:
    void ChangeNickName(const std::string& newName);
    // Starts the task and returns at once, so a click handler can call it without awaiting.
    void IssueMigrationCode() { mine.start(RequestIssueMigrationCode()); }

private:
    Task<> RequestIssueMigrationCode();
};

class HomeMenuView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(UIButton, _profile)
    PART(UIButton, _calendar)
    PART(UIButton, _items)
    PART(UIButton, _cookBook)
    PART(UIButton, _option)
    PART(UIButton, _help)
    PART(UIButton, _privacyPolicy)
    PART(UIButton, _migration)
    PART(UIButton, _goToTitle)
    PART(UIButton, _virtualCurrency)
    PART(UIButton, _story)
public:
    using BaseView::BaseView;
    Stream<HomeMenuType> OnClickButton() const;

private:
    // Kept private: callers see menu types, not the buttons behind them.
    std::vector<std::pair<UIButton*, HomeMenuType>> buttons() const;
};

class HomeMenuViewController : public ViewController<HomeMenuModel, HomeMenuView> {
public:
    void OpenMenu(HomeMenuType menuType);

protected:
    void SubscribeEvent() override;

private:
    void openProfile();
    void openMigration();
};

PREFAB_KEYS(HomeMenuViewController)
