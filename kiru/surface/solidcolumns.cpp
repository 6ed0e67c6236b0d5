/*
 * Describes a solid by upright columns, each with its stretches of air in order from the base, and
 * finds which of these stretches form closed-in cavities. Heights are multiplied by fUp, so the
 * base is below in all steps, whichever way the model stands. The order of the steps is fixed: the
 * base plane gives each column its start, crossings with the surface divide the column into air
 * and solid, and a fill through neighbouring columns then numbers the cavities.
 */
#include "kiru/surface/solidcolumns.h"

#include "kiru/surface/columngrid.h"
#include "kiru/surface/meshbox.h"
#include "kiru/utils/collectinblocks.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <map>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

constexpr float Infinity = std::numeric_limits<float>::infinity();
// Cavities are numbered from 0, so this can't be one of them.
constexpr int Unseen = -3;
constexpr size_t BlockSize = 16384;
/// A smaller cavity is a dent in a steep side.
constexpr size_t FewColumns = 50;

} // namespace

SolidColumns::SolidColumns(std::span<const Vertex> vertices, std::span<const Face> faces, bool bBaseBelow)
    : fUp(bBaseBelow ? 1.0f : -1.0f)
{
    if (faces.empty())
        return;
    const Math::BoundingBox box = GetBox(vertices, faces);
    // A free column all around; and not a whole spacing off, where flat sides like to stand.
    fLeft = box.ptMin.x - 1.237f * Spacing;
    fFront = box.ptMin.y - 1.241f * Spacing;
    constexpr float Largest = 2000;
    // A model 10 spacings wide gives 11.237, so 13 columns, and the last stands 0.763 spacings
    // beyond it. The limit comes before the cast and keeps the product of both counts within an
    // int.
    nColumns = static_cast<int>(std::min((box.ptMax.x - fLeft) / Spacing, Largest)) + 2;
    nRows = static_cast<int>(std::min((box.ptMax.y - fFront) / Spacing, Largest)) + 2;
    FindBase(vertices, faces, box);
    FindAir(vertices, faces);
    FindCavities();
}

/// The plane in which most of the surface lies that looks to the base. Without a flat base it goes level
/// through the end of the model.
void SolidColumns::FindBase(std::span<const Vertex> vertices, std::span<const Face> faces,
                            const Math::BoundingBox& box)
{
    constexpr float SteepestBase = 1.2f, LeastPart = 0.1f;
    fBase = fUp > 0 ? box.ptMin.z : -box.ptMax.z;
    // A tenth of the box as seen from above; the areas below are measured in the same way.
    const float fLeast = LeastPart * (box.ptMax.x - box.ptMin.x) * (box.ptMax.y - box.ptMin.y);
    /// Of one triangle or of several, each with its part of the base.
    struct Plane {
        // The height at x and y is slopeX * x + slopeY * y + base.
        double slopeX = 0;
        double slopeY = 0;
        double base = 0;
        double area = 0;

        void Add(const Plane& other)
        {
            // A mean weighted by area, for which the area has to grow last. An empty plane takes
            // over the other whole; area 3 at base 1 with area 1 at base 2 gives 1.25.
            const double share = other.area / (area + other.area);
            slopeX += (other.slopeX - slopeX) * share;
            slopeY += (other.slopeY - slopeY) * share;
            base += (other.base - base) * share;
            area += other.area;
        }
    };
    const auto pieces = Utils::CollectInBlocks<Plane>(
        faces.size(), BlockSize, [&](size_t begin, size_t end, std::vector<Plane>& found) {
            for (const Face& face : faces.subspan(begin, end - begin)) {
                const Math::Point &a = vertices[face.nVertices[0]].ptPosition,
                                  &b = vertices[face.nVertices[1]].ptPosition,
                                  &c = vertices[face.nVertices[2]].ptPosition;
                // It points into the solid.
                const Math::VectorD normal = Math::VectorD(b - a).Cross(Math::VectorD(c - a));
                const double up = fUp * normal.z;
                // Leaves out what looks away from the base or is steeper than about 50 degrees.
                // Written as a negation, it also drops triangles without area and those that
                // aren't numbers, so no division by zero follows.
                if (!(std::hypot(normal.x, normal.y) < SteepestBase * up))
                    continue;
                const double slopeX = -normal.x / up, slopeY = -normal.y / up;
                // Half the upright part of the normal is the area seen from above.
                found.push_back({slopeX, slopeY, fUp * a.z - slopeX * a.x - slopeY * a.y, up / 2});
            }
        });
    // Triangles of one flat face differ a little, so they are gathered by rounded slope and height
    // before their areas are compared.
    std::map<std::array<int, 3>, Plane> planes;
    for (const Plane& piece : pieces) {
        const auto round = [](double value, double step) {
            return static_cast<int>(std::lround(value / step));
        };
        planes[{round(piece.slopeX, 0.01), round(piece.slopeY, 0.01), round(piece.base, 0.2)}].Add(piece);
    }
    const auto isAtEnd = [&](const Plane& plane) {
        constexpr double Uneven = 0.3;
        // No vertex may lie more than Uneven below the plane.
        return std::ranges::all_of(vertices, [&](const Vertex& vertex) {
            const Math::Point& p = vertex.ptPosition;
            return fUp * p.z > plane.slopeX * p.x + plane.slopeY * p.y + plane.base - Uneven;
        });
    };
    const Plane* pBase = nullptr;
    for (const auto& [key, plane] : planes) {
        if (plane.area > (pBase ? pBase->area : fLeast))
            pBase = &plane;
    }
    // Without a floor, the roof of the cavity may be flat and larger than the rim.
    if (pBase && !isAtEnd(*pBase)) {
        const Plane* pRim = nullptr;
        for (const auto& [key, plane] : planes) {
            // The area is compared first, as isAtEnd may go through all vertices. A rim is narrow,
            // so half the least area will do.
            if (plane.area > (pRim ? pRim->area : fLeast / 2) && isAtEnd(plane))
                pRim = &plane;
        }
        // If no rim is found either, the largest plane stays the base.
        pBase = pRim ? pRim : pBase;
    }
    if (!pBase)
        return;
    fBase = static_cast<float>(pBase->base);
    fSlopeX = static_cast<float>(pBase->slopeX);
    fSlopeY = static_cast<float>(pBase->slopeY);
}

void SolidColumns::FindAir(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    struct Crossing {
        uint32_t nPlace;
        float fHeight;
        int nStep;
    };
    const ColumnGrid grid{fLeft, fFront, Spacing, nColumns, nRows};
    auto crossings = Utils::CollectInBlocks<Crossing>(
        faces.size(), BlockSize, [&](size_t begin, size_t end, std::vector<Crossing>& found) {
            grid.VisitCrossings(vertices, faces.subspan(begin, end - begin),
                                [&](int i, int j, float z, bool bBeginsAbove) {
                                    found.push_back({static_cast<uint32_t>(i * nRows + j), fUp * z,
                                                     bBeginsAbove == (fUp > 0) ? 1 : -1});
                                });
        });
    std::sort(crossings.begin(), crossings.end(), [](const Crossing& a, const Crossing& b) {
        return a.nPlace != b.nPlace ? a.nPlace < b.nPlace : a.fHeight < b.fHeight;
    });

    const auto places = static_cast<uint32_t>(nColumns * nRows);
    // The air of a column goes from its own start to that of the next, so one more entry closes
    // the last column.
    vecStarts.reserve(places + 1);
    size_t next = 0;
    for (uint32_t place = 0; place < places; ++place) {
        vecStarts.push_back(static_cast<uint32_t>(vecAir.size()));
        // Air under the base leads everywhere, and into what was drained.
        const Math::Point base = GetBasePoint(fLeft + static_cast<float>(place / nRows) * Spacing,
                                              fFront + static_cast<float>(place % nRows) * Spacing);
        // Where the solid stands right on the base, this stretch ends below its own start. It is
        // empty then, and hangs together with none that starts at the base.
        vecAir.push_back({GetHeight(base) + Spacing / 4, Infinity, Unseen});
        int depth = 0;
        for (; next < crossings.size() && crossings[next].nPlace == place; ++next) {
            // Parts of a model may overlap, so only the change between none and some counts.
            // Entering at 0 and 2 and leaving at 5 and 8 is solid from 0 to 8.
            const int before = std::exchange(depth, depth + crossings[next].nStep);
            if (before <= 0 && depth > 0)
                vecAir.back().fTo = crossings[next].fHeight;
            else if (before > 0 && depth <= 0)
                vecAir.push_back({crossings[next].fHeight, Infinity, Unseen});
        }
    }
    vecStarts.push_back(static_cast<uint32_t>(vecAir.size()));
}

/// Calls visit with the air of the neighbouring columns that this one hangs together with.
template <typename Visitor>
void SolidColumns::VisitBeside(uint32_t nAir, uint32_t nPlace, const Visitor& visit) const
{
    const auto rows = static_cast<uint32_t>(nRows);
    const uint32_t row = nPlace % rows;
    const auto visitColumn = [&](uint32_t place) {
        for (uint32_t other = vecStarts[place]; other < vecStarts[place + 1]; ++other) {
            if (vecAir[other].fFrom < vecAir[nAir].fTo && vecAir[nAir].fFrom < vecAir[other].fTo)
                visit(other, place);
        }
    };
    // Without these checks the first and last rows would be neighbours of the column before or
    // after.
    if (row > 0)
        visitColumn(nPlace - 1);
    if (row + 1 < rows)
        visitColumn(nPlace + 1);
    if (nPlace >= rows)
        visitColumn(nPlace - rows);
    // There is one start more than there are places, so this is whether the next column exists.
    if (nPlace + rows + 1 < vecStarts.size())
        visitColumn(nPlace + rows);
}

void SolidColumns::FindCavities()
{
    std::vector<std::pair<uint32_t, uint32_t>> part;
    const auto fill = [&](int number) {
        // The list grows while it is walked, hence the index and the copy of each entry. A stretch
        // is marked before it is appended, so it comes only once.
        for (size_t i = 0; i < part.size(); ++i) {
            const auto [air, place] = part[i];
            VisitBeside(air, place, [&](uint32_t other, uint32_t otherPlace) {
                if (vecAir[other].nCavity != Unseen)
                    return;
                vecAir[other].nCavity = number;
                part.emplace_back(other, otherPlace);
            });
        }
    };
    // What is open to the top, and all that hangs together with it.
    const auto places = static_cast<uint32_t>(nColumns * nRows);
    for (uint32_t place = 0; place < places; ++place) {
        vecAir[vecStarts[place + 1] - 1].nCavity = Outside;
        part.emplace_back(vecStarts[place + 1] - 1, place);
    }
    fill(Outside);
    for (uint32_t place = 0; place < places; ++place) {
        // The first stretch of a column begins at the base and so never starts a cavity, but the
        // fill may reach it through a drain.
        for (uint32_t air = vecStarts[place] + 1; air < vecStarts[place + 1]; ++air) {
            if (vecAir[air].nCavity != Unseen)
                continue;
            // Also the index in vecCavities. If the part is given up below, its stretches are
            // marked anew and the next one takes the number.
            const auto number = static_cast<int>(vecCavities.size());
            vecAir[air].nCavity = number;
            part.assign(1, {air, place});
            fill(number);
            // Drains are much narrower than their cavity.
            const auto nOpen = std::ranges::count_if(
                part, [&](const auto& entry) { return entry.first == vecStarts[entry.second]; });
            // Of 100 stretches, 8 that begin at the base are drains, while 60 make it a recess
            // that is open to the base.
            const bool bRecess = 2 * static_cast<size_t>(nOpen) > part.size();
            if (part.size() >= FewColumns && !bRecess) {
                vecCavities.push_back(static_cast<int>(part.size()));
                continue;
            }
            for (const auto& entry : part)
                vecAir[entry.first].nCavity = bRecess ? Recess : Outside;
        }
    }
    // Left over are first stretches that no fill has reached.
    for (Air& air : vecAir)
        air.nCavity = air.nCavity == Unseen ? Recess : air.nCavity;
}

SolidColumns::Column SolidColumns::GetColumn(int nColumn, int nRow) const
{
    // Static, because the column points to it after the call. Beyond the grid there is nothing but
    // air.
    static constexpr Air Free{-Infinity, Infinity, Outside};
    Column column{fLeft + static_cast<float>(nColumn) * Spacing,
                  fFront + static_cast<float>(nRow) * Spacing,
                  {&Free, 1}};
    if (nColumn >= 0 && nRow >= 0 && nColumn < nColumns && nRow < nRows) {
        const auto place = static_cast<size_t>(nColumn * nRows + nRow);
        column.air = {&vecAir[vecStarts[place]], vecStarts[place + 1] - vecStarts[place]};
    }
    return column;
}

} // namespace Kiru::Geometry
