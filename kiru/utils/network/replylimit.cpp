/*
 * Aborts a reply once more than 32 MiB of it lie unread, so a body that is read at its end can't
 * fill the memory.
 */
#include "kiru/utils/network/replylimit.h"

#include "kiru/utils/log.h"

#include <QNetworkReply>

namespace Kiru::Utils
{

void LimitReply(QNetworkReply& reply)
{
    constexpr qint64 MostBytes = 32 << 20;
    QObject::connect(&reply, &QNetworkReply::readyRead, &reply, [&reply] {
        if (reply.bytesAvailable() <= MostBytes)
            return;
        Log("LimitReply an answer without an end from %s", qUtf8Printable(reply.url().host()));
        // The reply still emits finished, with an error set.
        reply.abort();
    });
}

} // namespace Kiru::Utils
