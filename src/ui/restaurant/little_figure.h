#pragma once
#include "figure.h"

// A small figure of the staff, for templates that name it and move it by themselves. It stands on its origin.
class LittleFigure : public SdCharacter {
    Q_OBJECT
    SETTING(QString, asset, "")
    Q_PROPERTY(QString act MEMBER _act WRITE setAct) // IdleFront, IdleBack, WelCome, Cook, …
public:
    using SdCharacter::SdCharacter;
    void setAct(const QString& act);

protected:
    void created() override { mine.start(load()); }

private:
    Task<> load();
    AssetBundleLoader<Figure> _figures;
    QString _act = "IdleFront";
};
