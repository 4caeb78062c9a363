/*
 * Writes the version with a leading "v", and the id only when there is one.
 */
#include "title_view.h"
#include "ui/text.h"

void TitleView::SetUserInfo(const std::string& version, const std::string& openId) {
    setText(_version, "v" + version);
    setText(_userOpenID, openId.empty() ? "" : "ID " + openId);
}

#include "moc_title_view.cpp"
