#pragma once

class QNetworkReply;

namespace Kiru::Utils
{

/// For replies that are held in memory until they are whole: one that grows beyond any sensible answer ends
/// as a failure.
void LimitReply(QNetworkReply& reply);

} // namespace Kiru::Utils
