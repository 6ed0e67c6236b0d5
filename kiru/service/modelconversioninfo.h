#pragma once

#include <QDateTime>
#include <QUrl>

namespace Kiru::Components
{

/// Something that the production service has made for an account.
struct ModelConversionInfo {
    enum Type : int32_t { Wafer = 1, DrillGuide = 2, TarnelModel = 3 };

    QUrl url;
    int32_t nType = 0;
    QDateTime date;
};

} // namespace Kiru::Components
