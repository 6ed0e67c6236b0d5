#pragma once

namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::Geometry
{

class Geometry;

/// Turns all views to these angles, with the middle of all objects in theirs, wherever the jaws lie.
void ShowMiddle(Geometry& document, const float angles[3], float fZoom, History::HistorySet* pSet);

} // namespace Kiru::Geometry
