#pragma once
#include "base/outside.h"
#include "base/record.h"
#include <QImage>

// Sends reports to a team's channel of its chat service. Address, token and channel come from the environment:
// TARVIK_CHAT_URL, TARVIK_CHAT_TOKEN, TARVIK_CHAT_CHANNEL. The token goes into the request and nowhere else.
class SlackConnect {
public:
    enum class SlackApi { ChatPostMessage = 0, FileUpload = 1 };
    struct SlackMessage {
        RECORD_MEMBERS(SlackMessage, (std::string, text), (std::string, channel))
    };
    static inline std::string SlackApiRoot;                 // ends with a slash
    static std::unique_ptr<SlackConnect> FromEnvironment(); // none when something is missing

    SlackConnect(std::string botToken, std::string channelId)
        : _botToken(std::move(botToken)), _channelId(std::move(channelId)) {}
    Stream<bool> OnPostMessage() const { return _onPostMessage; } // whether the service took it
    static std::string GetApiUrl(SlackApi api);
    void SendMessage(const std::string& message);
    void SendFile(const std::string& message, const std::string& fileContent, const std::string& comment);
    void SendMessageAndImage(const std::string& message, const QImage& image, const std::string& comment);

private:
    struct Field {
        std::string name, value, fileName;
    };
    void upload(std::vector<Field> fields);
    Task<> SendRequest(HttpRequest request);
    Owner _mine;
    std::string _botToken, _channelId;
    Subject<bool> _onPostMessage;
};

// Where a report goes that no service takes: a file in the player's folder, with the picture beside it. Returns the
// path; empty when it failed.
std::string WriteReport(const std::string& message, const std::string& content, const std::string& comment,
                        const QImage& picture);
