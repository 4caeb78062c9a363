/*
 * Draws the game's own HTML pages in a view and hands other links to the system's browser.
 * OpenWebView pushes the view and Show starts a load; a tapped link is resolved against the page's
 * address, then either loaded in place or opened outside after the view is hidden. Loads share
 * _url and _loading, so the newest one decides what is drawn.
 */
#include "web_view.h"
#include "api/app_environment.h"
#include "base/log.h"
#include "base/outside.h"
#include "data/text_manager.h"
#include "ui/shell/canvas.h"
#include "ui/text.h"
#include <QDesktopServices>
#include <QSysInfo>
#include <QUrl>

bool isOwnPage(const std::string& url) {
    // Not by how the address begins: "https://host.evil.example" begins with "https://host".
    const QUrl page(qt(url)), own(qt(AppEnvironment::NoticeRoot()));
    // The slash keeps out neighbours: with a root path of "/news", "/news/a" is accepted, while
    // "/newsroom" and "/news" itself are not.
    return page.isValid() && page.scheme() == own.scheme() && page.host() == own.host() &&
           page.port() == own.port() && page.userInfo().isEmpty() && page.path().startsWith(own.path() + "/");
}

void openInSystemBrowser(const std::string& url) {
    const QUrl address(qt(url));
    if (address.scheme() != "https" && address.scheme() != "http") return logWarning("not opened: ", url);
    if (qEnvironmentVariable("QT_QPA_PLATFORM") == "offscreen") return logInfo("system browser: ", url);
    QDesktopServices::openUrl(address);
}

bool hasStore() { return QSysInfo::productType() == "android"; }

void openStore() {
    if (hasStore()) QDesktopServices::openUrl(QUrl(qt(AppEnvironment::StoreRoot())));
    else logInfo("a phone would open ", AppEnvironment::StoreRoot());
}

Task<std::string> loadPage(std::string url) {
    const HttpAnswer answer = co_await outside.http({.url = std::move(url)});
    // A failed request and an answer such as 404 both end in the sentence, so callers need no
    // error path.
    const bool there = answer.kind == HttpAnswer::Answered && answer.status == 200;
    co_return there ? answer.body : TextManager::Get("def_no_page");
}

void UIWebView::created() {
    _view = static_cast<WebPageView*>(Root);
    _view->_closeButton->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    if (_view->_reloadButton)
        _view->_reloadButton->OnClickAsObservableSingle().subscribe(mine, [this] { mine.start(load(_url)); });
    _view->OnLink().subscribe(mine, [this](const std::string& link) {
        // Links may be relative: "b.html" tapped on ".../a/x.html" becomes ".../a/b.html".
        const std::string url = QUrl(qt(_url)).resolved(QUrl(qt(link))).toString().toStdString();
        if (isOwnPage(url)) return mine.start(load(url));
        HideBase();
        openInSystemBrowser(url);
    });
}

void UIWebView::Show(const std::string& titleKey, const std::string& url) {
    setText(_view->_title, TextManager::Get(titleKey));
    mine.start(load(url));
}

Task<> UIWebView::load(std::string url) {
    _url = url;
    // Ends the token of the load before; if that page arrives late, its check below drops it
    // instead of drawing over the newer one.
    _loading.renew();
    const auto current = _loading.token();
    const std::string page = co_await loadPage(std::move(url));
    if (!*current) setText(_view->_page, page);
}

UIWebView* OpenWebView(const std::string& url, const std::string& titleKey) {
    auto* view = GlobalCanvas::MainStack()->Push<UIWebView>(Prefab::UIWebView);
    view->Show(titleKey, url);
    return view;
}

PREFAB(UIWebView, "ui/templates/WebPage.qml", UIWebView)
#include "moc_web_view.cpp"
