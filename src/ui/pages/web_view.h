#pragma once
#include "ui/shell/stack.h"

// Only what the game itself serves is drawn inside it; other addresses go to the system's browser.
bool isOwnPage(const std::string& url);
void openInSystemBrowser(const std::string& url); // http and https only
bool hasStore();                                  // where players write what they think; a desktop has none
void openStore();                                 // the game's own page there
Task<std::string> loadPage(std::string url);      // simple HTML; a sentence when there is none

class WebPageView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _title)
    PART(QQuickItem, _page) // rich text; tells of a link that was tapped
    PART(UIButton, _closeButton)
    OPTIONAL_PART(UIButton, _reloadButton)
public:
    using BaseView::BaseView;
    Stream<std::string> OnLink() const { return _onLink; }
    Q_INVOKABLE void link(const QString& url) { _onLink.push(url.toStdString()); }

private:
    Subject<std::string> _onLink;
};

class UIWebView : public UIStackBase {
public:
    bool accepts(BaseView* view) override { return dynamic_cast<WebPageView*>(view); }
    void created() override;
    void Show(const std::string& titleKey, const std::string& url);

private:
    Task<> load(std::string url);
    WebPageView* _view = nullptr;
    std::string _url;
    CancelSource _loading;
};

UIWebView* OpenWebView(const std::string& url, const std::string& titleKey);

PREFAB_KEYS(UIWebView)
