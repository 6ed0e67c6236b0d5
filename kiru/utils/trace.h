#pragma once

#include <QLoggingCategory>

namespace Kiru::Utils
{

/// Lines for developers, as in qCDebug(Utils::Trace) << nFaces. They are off, and what they would print is
/// not even worked out, unless QT_LOGGING_RULES says "velmora.trace=true".
Q_DECLARE_LOGGING_CATEGORY(Trace)

} // namespace Kiru::Utils
