#pragma once

namespace Kiru::Geometry
{
class Geometry;
}

namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::Aligners
{

/// The objects are whole again, with the stages that were planned for them meanwhile, and then, if asked for,
/// cut by the merge planes. The stage models go, which isn't recorded.
void SetMergeCut(Geometry::Geometry& document, bool bCut, History::HistorySet& set);

} // namespace Kiru::Aligners
