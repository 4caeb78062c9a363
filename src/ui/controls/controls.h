#pragma once
#include "data/enums.h"
#include "touch.h"

// Value controls tell only what the player changed; a value set by code is shown silently.

class UIProgressBar : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(double progress READ progress NOTIFY progressChanged)
    Q_PROPERTY(int status READ status NOTIFY progressChanged) // which colour state holds: an index into thresholds
    SETTING(QVariantList, thresholds, {})                     // rates from which a colour state holds
public:
    using LivingItem::LivingItem;
    void SetProgress(double rate);
    double progress() const { return _progress; }
    int status() const { return _status; }

signals:
    void progressChanged();

private:
    double _progress = 0;
    int _status = 0;
};

class UIProgressBarWithNumber : public UIProgressBar {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _number)
public:
    using UIProgressBar::UIProgressBar;
    void SetProgress(int current, int require);
    void HideNameAndProgress();
};

class UIDetailProgressBar : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _name)
    PART(UIProgressBarWithNumber, _uiProgressBarWithNumber)
public:
    using LivingItem::LivingItem;
    void SetName(const std::string& name);
    void SetProgress(int current, int require) { _uiProgressBarWithNumber->SetProgress(current, require); }
    void HideNameAndProgress();
};

// A whole number under a finger, with smaller steps at both ends.
class UISlider : public TouchArea {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int value READ Value NOTIFY changed)
    Q_PROPERTY(double rate READ rate NOTIFY changed) // 0 to 1
    Q_PROPERTY(bool interactable READ interactable NOTIFY changed)
    SETTING(int, _minValue, 0)
    SETTING(int, _maxValue, 1)
    SETTING(int, _stepSize, 1)
    SETTING(double, knob, 72) // its middle travels between the ends
    OPTIONAL_PART(UIButton, _minusButton)
    OPTIONAL_PART(UIButton, _plusButton)
public:
    using TouchArea::TouchArea;
    Stream<int> OnValueChanged() const { return _onValuedChanged; }
    int Value() const { return _value; }
    void SetValue(int value);
    void SetRange(int least, int most);
    void SetInteractable(bool interactable);
    double rate() const { return _maxValue > _minValue ? double(_value - _minValue) / (_maxValue - _minValue) : 0; }
    bool interactable() const { return _interactable; }

signals:
    void changed();

protected:
    void created() override;
    void onPress(QPointF point) override;
    void onMove(QPointF point) override;
    void onClick() override {
        if (!dragged()) follow(_finger);
    }

private:
    void follow(QPointF point);
    void change(int value);
    int _value = 0;
    bool _interactable = true;
    QPointF _finger;
    Subject<int> _onValuedChanged;
};

// One decimal digit that turns over at both ends.
class UIDigit : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _plus)
    PART(UIButton, _minus)
    PART(QQuickItem, _numberText)
public:
    using LivingItem::LivingItem;
    int Value = 0;
    Stream<int> OnChangeValue() const { return _onChangeValue; }
    void SetNumber(int number);
    void AddNumber(int by);
    void SetInteractable(bool interactable);

protected:
    void created() override;

private:
    Subject<int> _onChangeValue;
};

// On or off; drawn as a box with its mark, or as a switch.
class UICheckBox : public UIButton {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool on READ Value NOTIFY onChanged)
public:
    using UIButton::UIButton;
    bool Value() const { return _value; }
    void SetValue(bool value);
    Stream<bool> OnValueChange() const { return _onValueChange; }

signals:
    void onChanged();

protected:
    void created() override;

private:
    bool _value = false;
    Subject<bool> _onValueChange;
};
class UIToggle : public UICheckBox {
    Q_OBJECT
    QML_ELEMENT
public:
    using UICheckBox::UICheckBox;
};

// Tabs, known by their object names. The chosen one cannot be pressed.
class UIButtonGroup : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    OPTIONAL_PART(QQuickItem, _selectedImage) // stands on the chosen one
    SETTING(bool, _autoSetInteractable, true)
public:
    using LivingItem::LivingItem;
    Stream<std::string> OnClick() const { return _onClick; }
    const std::vector<UIButton*>& Buttons() const { return _buttons; }
    void SetActiveButton(const std::string& name);
    UIButton* GetButton(const std::string& name) const;
    static std::string StaffTypeToName(StaffJobType job);
    static StaffJobType NameToStaffType(const std::string& name);

protected:
    void created() override;

private:
    std::vector<UIButton*> _buttons;
    Subject<std::string> _onClick;
};

// The upper left corner of every full screen: the way back and the name of the screen.
class UIBack : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _back)
    OPTIONAL_PART(UIButton, _home)
public:
    using LivingItem::LivingItem;
    Stream<> OnClickBack() const { return _back->OnClickAsObservableSingle(); }
    Stream<> OnClickHome() const { return _home ? _home->OnClickAsObservableSingle() : Stream<>(); }
};
