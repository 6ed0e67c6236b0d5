#include "kiru/geometryjob/fillholesofscan.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometryjob/holesinteeth.h"
#include "kiru/geometryjob/partswithteeth.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/repair/roundfilling.h"

#include <algorithm>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

/// Which way it opens, as long as it is large.
Math::PointD GetOpening(const GeometryObject& scan, const std::list<uint32_t>& hole)
{
    Math::PointD opening;
    const Math::PointD first(scan.vecVertices[hole.front()].ptPosition);
    uint32_t last = hole.back();
    for (const uint32_t v : hole)
        opening += (Math::PointD(scan.vecVertices[std::exchange(last, v)].ptPosition) - first)
                       .Cross(Math::PointD(scan.vecVertices[v].ptPosition) - first) /
                   2.0;
    return opening;
}

/// The rim opens a scan, and holes take away from that. It needn't be the longest border: slits in the walls
/// of plaster are longer. A ragged one falls into several loops where it touches itself or a crowded edge,
/// and a filling of any of them would span the arch.
void LeaveRimOpen(GeometryObject& scan)
{
    const Extent extent = MeasureExtent(scan.vecVertices, scan.vecFaces);
    if (scan.holes.empty() || !HasRim(extent))
        return;
    const auto getShare = [&](const std::list<uint32_t>& hole) {
        return extent.opening.Dot(GetOpening(scan, hole));
    };
    // However small it is, unless it is too long to be found here.
    const auto rim = std::ranges::max_element(scan.holes, {}, getShare);
    if (getShare(*rim) > 0)
        scan.holes.erase(rim);
    std::erase_if(scan.holes, [&](const std::list<uint32_t>& hole) {
        return getShare(hole) > 0 && !IsSmallHole(scan.vecVertices, hole);
    });
}

/// They would get a flat plate, of which nobody hears when the form closes the rest. So would the gap around
/// a tooth that hangs loose. Returns the last teeth that aren't whole.
std::vector<HalfTooth> LeaveTeethOpen(GeometryObject& scan)
{
    if (HasLooseTeeth(scan)) {
        scan.holes.clear();
        return {};
    }
    std::vector<bool> onRim(scan.GetVertexCount());
    HolesInTeeth found = FindHolesInTeeth(scan);
    for (const RoundHole& hole : found.holes) {
        for (const uint32_t v : hole.rim)
            onRim[v] = true;
    }
    std::erase_if(scan.holes, [&](const std::list<uint32_t>& hole) {
        return std::ranges::all_of(hole, [&](uint32_t v) { return onRim[v]; });
    });
    return std::move(found.halfTeeth);
}

/// A hole behind the last tooth doesn't show any more once it is filled.
void KeepHalfTeeth(const GeometryObject& filled, std::span<const HalfTooth> halfTeeth)
{
    if (halfTeeth.empty())
        return;
    filled.GetRelief().holesInTeeth[filled.IsUpperJawObject()].Get([&] {
        HolesInTeeth found = FindHolesInTeeth(filled);
        found.halfTeeth.assign(halfTeeth.begin(), halfTeeth.end());
        return found;
    });
}

} // namespace

bool FillHolesOfScan(GeometryObject& scan)
{
    scan.SearchHoles(false);
    LeaveRimOpen(scan);
    std::vector<HalfTooth> halfTeeth;
    const size_t nFound = scan.holes.size();
    if (!scan.holes.empty())
        halfTeeth = LeaveTeethOpen(scan);
    if (scan.holes.empty())
        return false;
    const bool bAll = scan.holes.size() == nFound;
    const size_t nFaces = scan.vecFaces.size();
    scan.FillAllHoles();
    RoundFilling(scan.vecVertices, scan.vecFaces, nFaces);
    // A frayed hole falls into several that touch, and so do their fillings. The model would still count as
    // open, and get a second base.
    if (bAll && !HasRim(MeasureExtent(scan.vecVertices, scan.vecFaces)))
        MendSolid(scan.vecVertices, scan.vecFaces, false, &scan.vecTexCoords);
    scan.GeometryChanged();
    KeepHalfTeeth(scan, halfTeeth);
    return true;
}

} // namespace Kiru::Geometry
