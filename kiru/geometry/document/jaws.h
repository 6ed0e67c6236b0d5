#pragma once

namespace Kiru::Geometry
{

class Geometry;

/// As a whole or in parts, shown or hidden.
bool HasJaw(const Geometry& document, bool bUpper);

/// That jaw of the source takes the place of the document's own one, and of what was marked on it. It can't
/// be undone.
void ExchangeJaw(Geometry& document, const Geometry& source, bool bUpper);

} // namespace Kiru::Geometry
