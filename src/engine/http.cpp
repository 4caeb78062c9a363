#include "http.h"
#include "base/pending.h"
#include <QCoreApplication>
#include <QNetworkAccessManager>
#include <QNetworkReply>
#include <QPointer>
#include <QTimer>
#include <utility>

namespace {
// When a connection closes before the answer, Qt repeats a request whose body it can read again: a purchase would be
// made twice. This body can be read once only.
struct Once : QIODevice {
    QByteArray bytes;
    qint64 at = 0;
    explicit Once(QByteArray b) : bytes(std::move(b)) { open(ReadOnly | Unbuffered); }
    bool isSequential() const override { return true; }
    bool seek(qint64) override { return false; } // asked before a repetition
    qint64 bytesAvailable() const override { return bytes.size() - at; }
    qint64 readData(char* to, qint64 count) override {
        count = qMin(count, bytes.size() - at);
        memcpy(to, bytes.data() + at, size_t(count));
        at += count;
        return count ? count : -1;
    }
    qint64 writeData(const char*, qint64) override { return -1; }
};

QNetworkAccessManager& manager() {
    static QNetworkAccessManager* manager = nullptr;
    if (!manager) {
        manager = new QNetworkAccessManager;
        // Its thread needs an application, so it goes before that does.
        qAddPostRoutine([] { delete std::exchange(manager, nullptr); });
    }
    return *manager;
}

int running = 0;
double lastEnd = 0; // of an exchange, by the game's clock
bool lost = false;  // one has ended without an answer since connections were made anew

struct Exchange { // ends with the task that waits for it
    QPointer<QNetworkReply> reply;
    QObject listener;
    QTimer silence, whole;
    Pending pending;
    Completion<bool> finished;
    QByteArray body;
    bool tooLarge = false, answered = false;
    Exchange() {
        // Servers and mobile networks forget a quiet connection without a word: what is sent into it is lost. Where
        // that happened to one, the others are dead, too.
        if (running++ > 0 || (!lost && outside.uptime() - lastEnd < 20)) return;
        manager().clearConnectionCache();
        lost = false;
    }
    ~Exchange() {
        --running;
        lastEnd = outside.uptime();
        lost |= !answered;
        if (!reply) return;
        reply->disconnect(&listener); // not Qt's own listeners: one of them gives the connection back
        reply->abort();
        reply->deleteLater();
    }
};
} // namespace

Task<HttpAnswer> httpSend(HttpRequest request) {
    QNetworkRequest head(QUrl(QString::fromStdString(request.url)));
    for (auto& [name, value] : request.headers) head.setRawHeader(name.c_str(), value.c_str());
    auto exchange = std::make_unique<Exchange>();
    auto* e = exchange.get();
    if (request.method == "POST") {
        head.setAttribute(QNetworkRequest::DoNotBufferUploadDataAttribute, true);
        head.setHeader(QNetworkRequest::ContentLengthHeader, qint64(request.body.size()));
        auto* once = new Once(QByteArray::fromStdString(request.body));
        e->reply = manager().post(head, once);
        once->setParent(e->reply);
    } else if (request.method == "HEAD") {
        e->reply = manager().head(head); // a custom request would wait for the body that never comes
    } else {
        e->reply = manager().sendCustomRequest(head, QByteArray::fromStdString(request.method));
    }
    auto* reply = e->reply.data();
    for (auto* timer : {&e->silence, &e->whole}) {
        timer->setSingleShot(true);
        timer->callOnTimeout(reply, &QNetworkReply::abort);
    }
    if (request.timeout > 0) e->whole.start(request.timeout * 1000);
    const auto heard = [e, seconds = request.silence] {
        if (seconds > 0) e->silence.start(seconds * 1000);
    };
    heard();
    QObject::connect(reply, &QNetworkReply::readyRead, &e->listener, [e, heard, most = request.maxSize] {
        heard();
        e->body += e->reply->readAll();
        if (e->body.size() <= most) return;
        e->tooLarge = true;
        e->reply->abort();
    });
    QObject::connect(reply, &QNetworkReply::finished, &e->listener, [e] { e->finished.set(true); });
    co_await e->finished.wait();

    HttpAnswer answer;
    answer.status = reply->attribute(QNetworkRequest::HttpStatusCodeAttribute).toInt();
    // An error with a status below 400 is an answer that broke off.
    const bool whole = reply->error() == QNetworkReply::NoError || answer.status >= 400;
    if (!whole || e->tooLarge) co_return answer;
    e->answered = true;
    answer.kind = HttpAnswer::Answered;
    for (auto& [name, value] : reply->rawHeaderPairs())
        answer.headers.emplace_back(name.toLower().toStdString(), value.toStdString());
    answer.body = (e->body + reply->readAll()).toStdString();
    co_return answer;
}
