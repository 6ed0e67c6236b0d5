/*
 * Defines the category with info as its lowest level enabled by default.
 */
#include "kiru/utils/trace.h"

namespace Kiru::Utils
{

Q_LOGGING_CATEGORY(Trace, "velmora.trace", QtInfoMsg)

} // namespace Kiru::Utils
