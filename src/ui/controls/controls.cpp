/*
 * Holds the logic of the value controls: bars, slider, digit, check box and button group. Setters
 * bring a value into shape and refresh the display, while the streams are pushed only from the
 * paths a player's input takes. Code can therefore call a setter from inside a subscription
 * without setting off its own stream again. The button group finds its buttons once, in created(),
 * and knows them by object name from then on.
 */
#include "controls.h"
#include "engine/device.h"
#include "player/word.h"
#include "ui/text.h"
#include <algorithm>
#include <cmath>

void UIProgressBar::SetProgress(double rate) {
    // A rate that is no finite number counts as empty, which covers 0 of 0 from the numbered bar.
    _progress = std::isfinite(rate) ? std::clamp(rate, 0., 1.) : 0;
    double best = -1;
    for (int i = 0; i < thresholds.size(); i++) { // the highest that is reached; below all of them the state stays
        const double from = thresholds[i].toDouble();
        // The order of thresholds does not matter: with 0.8, 0 and 0.5 a progress of 0.6 picks
        // index 2. Of equal thresholds the first one wins.
        if (_progress >= from && from > best) best = from, _status = i;
    }
    emit progressChanged();
}

void UIProgressBarWithNumber::SetProgress(int current, int require) {
    // More than required shows as just enough: 12 of 10 reads as 10/10 with a full bar.
    current = std::min(current, require);
    setText(_number, Word::FormatNumber(current) + "/" + Word::FormatNumber(require));
    UIProgressBar::SetProgress(double(current) / require);
}

void UIProgressBarWithNumber::HideNameAndProgress() {
    setText(_number, "？？/？？");
    UIProgressBar::SetProgress(0);
}

void UIDetailProgressBar::SetName(const std::string& name) { setText(_name, name); }

void UIDetailProgressBar::HideNameAndProgress() {
    SetName("？？？？");
    _uiProgressBarWithNumber->HideNameAndProgress();
}

void UISlider::created() {
    SetValue(_minValue);
    if (_minusButton) _minusButton->OnClick().subscribe(mine, [this] { change(_value - _stepSize); });
    if (_plusButton) _plusButton->OnClick().subscribe(mine, [this] { change(_value + _stepSize); });
}

void UISlider::SetValue(int value) {
    // std::clamp needs its upper bound not to be below the lower one; if the range is upside down,
    // the value rests at _minValue.
    _value = std::clamp(value, _minValue, std::max(_minValue, _maxValue));
    emit changed();
}

void UISlider::SetRange(int least, int most) {
    _minValue = least;
    _maxValue = most;
    // Both ends must be in place before the old value is fitted into them.
    SetValue(_value);
}

void UISlider::SetInteractable(bool interactable) {
    _interactable = interactable;
    for (auto* button : {_minusButton, _plusButton})
        if (button) button->setInteractable(interactable);
    emit changed();
}

void UISlider::change(int value) {
    const int before = _value;
    SetValue(value);
    // Compares after clamping, so a plus at the upper end pushes nothing.
    if (_value != before) _onValuedChanged.push(_value);
}

void UISlider::onPress(QPointF point) {
    _finger = point;
    // Each touch starts without a firm grab, so that a list around the slider can still take it
    // over.
    setKeepMouseGrab(false);
}

// Until it goes sideways, the finger may as well want to scroll the list around.
void UISlider::onMove(QPointF point) {
    // The point is also kept in _finger, where onClick() picks it up for a tap on the bar.
    const auto moved = wayTo(_finger = point);
    const bool sideways =
        std::abs(moved.x()) > std::abs(moved.y()) && Device::PixelToCentimeter(std::abs(moved.x())) > 0.1;
    // Once the grab is held, later moves are followed in whatever direction they go.
    if (!keepMouseGrab() && !sideways) return;
    setKeepMouseGrab(true);
    follow(point);
}

void UISlider::follow(QPointF point) {
    if (!_interactable) return;
    // Half a knob is left out at each end: at width 672 and knob 72, x = 336 gives (336 - 36) /
    // 600 = 0.5, which is 5 on a range from 0 to 10. The lower bound of 1 avoids dividing by zero
    // when the knob fills the width.
    const double rate = std::clamp((point.x() - knob / 2) / std::max(1., width() - knob), 0., 1.);
    change(int(std::lround(_minValue + rate * (_maxValue - _minValue))));
}

void UIDigit::created() {
    _plus->OnClick().subscribe(mine, [this] { AddNumber(1); });
    _minus->OnClick().subscribe(mine, [this] { AddNumber(-1); });
}

void UIDigit::SetNumber(int number) {
    Value = number;
    setText(_numberText, std::to_string(number));
}

void UIDigit::AddNumber(int by) {
    // Adding 10 keeps the sum from going negative before the remainder: 0 - 1 + 10 gives 9, and 9
    // + 1 + 10 gives 0. SetNumber() itself does not check the range.
    SetNumber((by + Value + 10) % 10);
    _onChangeValue.push(Value);
}

void UIDigit::SetInteractable(bool interactable) {
    _plus->setInteractable(interactable);
    _minus->setInteractable(interactable);
}

void UICheckBox::created() {
    OnClick().subscribe(mine, [this] {
        SetValue(!_value);
        _onValueChange.push(_value);
    });
}

void UICheckBox::SetValue(bool value) {
    _value = value;
    emit onChanged();
}

void UIButtonGroup::created() {
    // Walks the whole tree below the group, so buttons may sit in nested layouts; those added
    // after created() are not part of it.
    std::function<void(QQuickItem*)> collect = [&](QQuickItem* item) {
        if (auto* button = qobject_cast<UIButton*>(item)) _buttons.push_back(button);
        for (auto* child : item->childItems()) collect(child);
    };
    collect(this);
    for (auto* button : _buttons) {
        button->OnClickAsObservableSingle().subscribe(mine, [this, button] {
            const auto name = button->objectName().toStdString();
            // The choice is shown before the push, so subscribers already find the new tab active.
            if (_autoSetInteractable) SetActiveButton(name);
            _onClick.push(name);
        });
    }
}

void UIButtonGroup::SetActiveButton(const std::string& name) {
    // A name that no button carries leaves all of them pressable and the image where it was.
    for (auto* button : _buttons) button->setInteractable(button->objectName().toStdString() != name);
    auto* chosen = GetButton(name);
    // The button may have another parent than the image, so its corner is mapped into the
    // coordinates of the image's parent.
    if (_selectedImage && chosen)
        _selectedImage->setPosition(_selectedImage->parentItem()->mapFromItem(chosen, {0, 0}));
}

UIButton* UIButtonGroup::GetButton(const std::string& name) const {
    auto at = std::ranges::find_if(_buttons, [&](auto* b) { return b->objectName().toStdString() == name; });
    return at == _buttons.end() ? nullptr : *at;
}

static constexpr std::pair<StaffJobType, const char*> jobs[] = {
    {StaffJobType::Cook, "Cook"}, {StaffJobType::Seller, "Seller"}, {StaffJobType::Explorer, "Explorer"}};

std::string UIButtonGroup::StaffTypeToName(StaffJobType job) {
    for (auto& [type, name] : jobs)
        if (type == job) return name;
    return "";
}
StaffJobType UIButtonGroup::NameToStaffType(const std::string& name) {
    for (auto& [type, tab] : jobs)
        if (tab == name) return type;
    // An unknown name falls back to Cook, so the result alone does not tell whether the name was
    // found.
    return StaffJobType::Cook;
}

#include "moc_controls.cpp"
