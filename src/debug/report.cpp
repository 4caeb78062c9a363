/*
 * Posts texts, files and pictures to a Slack channel, or writes a report to disk. FromEnvironment
 * comes first, since it fills the shared SlackApiRoot from which GetApiUrl builds addresses. The
 * send methods put together a JSON or multipart body and start SendRequest as a task, so they
 * return before the outcome is known; it arrives through OnPostMessage. WriteReport works without
 * the class and shares just the file naming and the introduction with it.
 */
#include "report.h"
#include "base/files.h"
#include "base/json.h"
#include "base/log.h"
#include "data/date_util.h"
#include <QBuffer>
#include <QUuid>
#include <cstdlib>

// getenv gives null for an unset variable, and a std::string must not be built from null. Unset
// and empty thus look the same to the caller.
static std::string setting(const char* name) {
    const char* value = std::getenv(name);
    return value ? value : "";
}

std::unique_ptr<SlackConnect> SlackConnect::FromEnvironment() {
    const auto root = setting("TARVIK_CHAT_URL"), token = setting("TARVIK_CHAT_TOKEN"),
               channel = setting("TARVIK_CHAT_CHANNEL");
    if (root.empty() || token.empty() || channel.empty()) return {};
    // GetApiUrl appends the method name directly, so a root ending in "api" becomes "api/" and one
    // ending in "api/" stays as it is.
    SlackApiRoot = root.back() == '/' ? root : root + "/";
    return std::make_unique<SlackConnect>(token, channel);
}

std::string SlackConnect::GetApiUrl(SlackApi api) {
    return api == SlackApi::ChatPostMessage ? SlackApiRoot + "chat.postMessage"
           : api == SlackApi::FileUpload    ? SlackApiRoot + "files.upload"
                                            : "";
}

void SlackConnect::SendMessage(const std::string& message) {
    _mine.start(SendRequest({.method = "POST",
                             .url = GetApiUrl(SlackApi::ChatPostMessage),
                             .headers = {{"Content-Type", "application/json; charset=utf-8"}},
                             .body = toJson(SlackMessage{.text = message, .channel = _channelId})}));
}

// The time is cut to the minute: two calls at 09:30 both end in "_0930", which is why WriteReport
// has to look for a free name.
static std::string fileName(const char* ending) {
    return "tarvik_" + DateUtil::FormatDateTime(DateUtil::UnixTimeNow(), "yyyyMMdd_HHmm") + ending;
}
// Slack shows a line that starts with ">" as a quote; the line break ends the quote before the
// message.
static std::string introduction(const std::string& comment, const std::string& message) {
    return ">" + comment + " \n " + message;
}

void SlackConnect::SendFile(const std::string& message, const std::string& fileContent, const std::string& comment) {
    upload({{"channels", _channelId},
            {"content", fileContent},
            {"filename", fileName(".txt")},
            {"filetype", "text"},
            {"initial_comment", introduction(comment, message)}});
}

void SlackConnect::SendMessageAndImage(const std::string& message, const QImage& image, const std::string& comment) {
    QBuffer jpeg;
    image.save(&jpeg, "JPG");
    upload({{"channels", _channelId},
            {"file", jpeg.data().toStdString(), "image.jpg"},
            {"filename", fileName(".jpg")},
            {"filetype", "jpg"},
            {"initial_comment", introduction(comment, message)}});
}

void SlackConnect::upload(std::vector<Field> fields) {
    // The boundary must not occur inside a value, or the receiver would split the body there. A
    // random id of 32 hex digits makes that practically impossible.
    const std::string boundary = QUuid::createUuid().toString(QUuid::Id128).toStdString();
    std::string body;
    for (auto& field : fields) {
        body += "--" + boundary + "\r\nContent-Disposition: form-data; name=\"" + field.name + "\"";
        if (!field.fileName.empty()) body += "; filename=\"" + field.fileName + "\"";
        body += "\r\n\r\n" + field.value + "\r\n";
    }
    _mine.start(SendRequest({.method = "POST",
                             .url = GetApiUrl(SlackApi::FileUpload),
                             .headers = {{"Content-Type", "multipart/form-data; boundary=" + boundary}},
                             .body = body + "--" + boundary + "--\r\n"}));
}

RECORD(ChatReply, (bool, ok))

Task<> SlackConnect::SendRequest(HttpRequest request) {
    logInfo("Send to slack. ", request.url);
    request.headers.emplace_back("Authorization", "Bearer " + _botToken);
    request.timeout = 0;
    const HttpAnswer answer = co_await outside.http(std::move(request));
    ChatReply reply;
    // Slack can refuse a call and still answer with status 200, so "ok" in the body has to be true
    // as well. The division accepts 200 to 299.
    const bool taken =
        answer.kind == HttpAnswer::Answered && answer.status / 100 == 2 && fromJson(answer.body, reply) && reply.ok;
    if (answer.kind == HttpAnswer::Answered) logInfo(answer.status, " ", answer.body);
    else logError("the chat service did not answer");
    _onPostMessage.push(taken);
}

std::string WriteReport(const std::string& message, const std::string& content, const std::string& comment,
                        const QImage& picture) {
    const std::string first = outside.dataFolder + "/" + fileName("");
    std::string path = first;
    // Tries name, name_2, name_3 and so on. The picture takes the same stem, so the pair stays
    // together.
    for (int i = 2; files::exists(path + ".txt"); ++i) path = str(first, "_", i);
    // The picture goes first: if it can't be saved, no text file is written and the caller gets
    // the empty path.
    if (!picture.isNull() && !picture.save(QString::fromStdString(path + ".jpg"))) return "";
    return files::write(path + ".txt", introduction(comment, message) + "\n" + content, false) ? path + ".txt" : "";
}
