#include "title_view.h"
#include "ui/text.h"

void TitleView::SetUserInfo(const std::string& version, const std::string& openId) {
    setText(_version, "v" + version);
    setText(_userOpenID, openId.empty() ? "" : "ID " + openId);
}

QML_TYPE(TitleView)
#include "moc_title_view.cpp"
