#pragma once
#include "figure.h"

// A small figure that a template names: it comes by itself, and does one thing over and over.
class SmallPerson : public SdCharacter {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString who READ who WRITE setWho) // the asset
    Q_PROPERTY(QString clip READ clip WRITE setClip)
public:
    using SdCharacter::SdCharacter;
    QString who() const { return _who; }
    void setWho(const QString& who);
    QString clip() const { return _clip; }
    void setClip(const QString& clip);

protected:
    void created() override;

private:
    Task<> load();
    AssetBundleLoader<Figure> _loader;
    QString _who, _clip = "WelCome";
};
