#pragma once
#include "ui/controls/touch.h"
#include "ui/motion/animator.h"
#include "ui/restaurant/staff_standing.h"

// A portrait that is glad when somebody notices it.
class Lively : public UIButton {
    Q_OBJECT
    QML_ELEMENT
    PART(StaffStandingImage, _image)
    PART(UIAnimator, _hop)
    SETTING(QString, noticed, "blush") // the face meanwhile
public:
    using UIButton::UIButton;
    Call<> LoadStaff(const std::string& assetId, const std::string& standing = "normal",
                     const std::string& face = "normal");
    void Cheer();

protected:
    void created() override;

private:
    Task<> cheer();
    std::string _face = "normal";
};
