#pragma once
#include "figure.h"

// A small figure that a template names: it comes by itself, and does one thing over and over.
class SmallPerson : public SdCharacter {
    Q_OBJECT
    Q_PROPERTY(QString clip READ clip WRITE setClip)
    SETTING(QString, who, "") // the asset
public:
    using SdCharacter::SdCharacter;
    QString clip() const { return _clip; }
    void setClip(const QString& clip);

protected:
    void created() override;

private:
    Task<> load();
    AssetBundleLoader<Figure> _loader;
    QString _clip = "WelCome";
};
