#pragma once

class QByteArray;

namespace Kiru::Utils
{

/// To be asked before a QDomDocument is made of the text: its nodes delete each other by recursion, for which
/// the stack may be too small.
bool IsNestedTooDeeply(const QByteArray& xml);

} // namespace Kiru::Utils
