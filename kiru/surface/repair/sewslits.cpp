#include "kiru/surface/repair/sewslits.h"

#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/repair/holeloops.h"

#include <algorithm>
#include <cfloat>
#include <limits>
#include <list>
#include <optional>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// In millimetres. Between two borders a piece lies loose, and would be lost.
constexpr float WidestSlit = 3, WidestAroundPiece = 6;
/// The same across the notches of ragged borders.
constexpr float Notched = 1.5f;

struct BorderPlace {
    uint32_t nVertex;
    /// On the same border, as the corners of its faces run.
    uint32_t nNext;
    uint32_t nPrevious;
    uint32_t nLoop;
    /// As the border runs hereabouts, whatever its notches.
    Vector along{};
    /// To where the surface would go on.
    Vector outwards{};
    Vector normal{};
};

/// A place on each side of a slit. One side runs along its border, the other one against it.
struct Rung {
    uint32_t nSide;
    uint32_t nOther;
};

class Borders
{
public:
    Borders(std::span<const Vertex> vertices, std::span<const Face> faces) : vertices_(vertices)
    {
        for (const std::list<uint32_t>& loop : FindBorderLoops(faces, static_cast<uint32_t>(vertices.size())))
            Add(loop);
        FindNormals(faces);
        for (uint32_t i = 0; i < places_.size(); ++i)
            FindWays(i);
    }

    size_t GetCount() const { return places_.size(); }
    const BorderPlace& operator[](uint32_t i) const { return places_[i]; }
    const Point& GetPoint(uint32_t i) const { return vertices_[places_[i].nVertex].ptPosition; }
    uint32_t GetLoop(uint32_t i) const { return places_[i].nLoop; }
    /// In places, of the border that this one is on.
    size_t GetLength(uint32_t i) const { return lengths_[places_[i].nLoop]; }
    float GetWidth(const Rung& rung) const { return GetPoint(rung.nSide).Distance(GetPoint(rung.nOther)); }

    float GetWidest(const Rung& rung) const
    {
        return GetLoop(rung.nSide) == GetLoop(rung.nOther) ? WidestSlit : WidestAroundPiece;
    }

    /// The nearest place from which the surface comes to meet that at this one.
    std::optional<Rung> FindRung(uint32_t i, const Mesh::VertexCells& cells) const
    {
        const BorderPlace& place = places_[i];
        float fNearest = WidestAroundPiece;
        std::optional<Rung> rung;
        cells.VisitWithin(GetPoint(i), WidestAroundPiece, [&](uint32_t j, const Vector& way) {
            const BorderPlace& other = places_[j];
            const float fWidth = way.Length();
            // Half of a right angle, about.
            constexpr float Along = 0.7f;
            if (fWidth < fNearest && fWidth < GetWidest({i, j}) && place.along.Dot(other.along) < -Along &&
                place.normal.Dot(other.normal) > Along && place.outwards.Dot(way) > Along * fWidth &&
                other.outwards.Dot(way) < -Along * fWidth) {
                fNearest = fWidth;
                rung = Rung{i, j};
            }
        });
        return rung;
    }

private:
    /// Crowded edges may leave it open. It doesn't go on from its ends.
    void Add(const std::list<uint32_t>& loop)
    {
        const bool bClosed = loop.front() == loop.back();
        const auto nFirst = static_cast<uint32_t>(places_.size()),
                   nLast = nFirst + static_cast<uint32_t>(loop.size()) - 1 - bClosed;
        for (const uint32_t v : loop) {
            const auto i = static_cast<uint32_t>(places_.size());
            if (i <= nLast)
                places_.push_back({v, i + 1, i - 1, static_cast<uint32_t>(lengths_.size())});
        }
        lengths_.push_back(places_.size() - nFirst);
        places_[nLast].nNext = bClosed ? nFirst : nLast;
        places_[nFirst].nPrevious = bClosed ? nLast : nFirst;
    }

    void FindNormals(std::span<const Face> faces)
    {
        std::vector<Vector> normals(vertices_.size());
        std::vector<uint8_t> onBorder(vertices_.size());
        for (const BorderPlace& place : places_)
            onBorder[place.nVertex] = true;
        for (const Face& face : faces) {
            const auto& [a, b, c] = face.nVertices;
            if (!onBorder[a] && !onBorder[b] && !onBorder[c])
                continue;
            const Vector normal = (vertices_[b].ptPosition - vertices_[a].ptPosition)
                                      .Cross(vertices_[c].ptPosition - vertices_[a].ptPosition);
            for (const uint32_t v : face.nVertices)
                normals[v] = normals[v] + normal;
        }
        for (BorderPlace& place : places_)
            place.normal = Math::GetUnit(normals[place.nVertex]);
    }

    void FindWays(uint32_t i)
    {
        constexpr float Around = 2;
        const auto findEnd = [&](uint32_t BorderPlace::*pNext) {
            uint32_t j = i;
            for (uint32_t next = places_[i].*pNext;
                 next != i && next != j && GetPoint(j).Distance(GetPoint(i)) < Around;
                 next = places_[j].*pNext)
                j = next;
            return GetPoint(j);
        };
        BorderPlace& place = places_[i];
        place.along = Math::GetUnit(findEnd(&BorderPlace::nNext) - findEnd(&BorderPlace::nPrevious));
        place.outwards = Math::GetUnit(place.along.Cross(place.normal));
    }

    const std::span<const Vertex> vertices_;
    std::vector<BorderPlace> places_;
    std::vector<size_t> lengths_;
};

/// How far a walk along a border from some place may go.
std::vector<uint32_t> Walk(const Borders& borders, uint32_t nFrom, uint32_t BorderPlace::*pNext, size_t nMost,
                           std::span<const uint8_t> isSewn)
{
    std::vector<uint32_t> places{nFrom};
    while (places.size() <= nMost) {
        const uint32_t next = borders[places.back()].*pNext;
        if (next == places.back() || isSewn[next])
            break;
        places.push_back(next);
        if (next == nFrom)
            break;
    }
    return places;
}

/// The rungs that lead on as far as can be, each one step from that before on one of the sides. Of all ways
/// there it is that with the shortest ones.
std::vector<Rung> FindRungs(const Borders& borders, std::span<const uint32_t> side,
                            std::span<const uint32_t> other, size_t nMostSteps)
{
    struct Step {
        float fCost = FLT_MAX;
        bool bOnSide = false;
    };
    /// After so many steps, by how many of them were on the side, from the first that can be.
    struct Layer {
        size_t nFirst = 0;
        std::vector<Step> steps;
    };
    const float fWidest = borders.GetWidest({side[0], other[0]});
    std::vector<Layer> layers{{0, {{0, false}}}};
    while (layers.size() <= nMostSteps) {
        const Layer& last = layers.back();
        const size_t nSteps = layers.size();
        Layer next{last.nFirst, std::vector<Step>(last.steps.size() + 1)};
        for (size_t i = 0; i < next.steps.size(); ++i) {
            const size_t nOnSide = next.nFirst + i;
            if (nOnSide >= side.size() || nSteps - nOnSide >= other.size())
                continue;
            const float fWidth = borders.GetWidth({side[nOnSide], other[nSteps - nOnSide]});
            if (fWidth > Notched * fWidest)
                continue;
            const float fOther = i < last.steps.size() ? last.steps[i].fCost : FLT_MAX,
                        fSide = i > 0 ? last.steps[i - 1].fCost : FLT_MAX;
            if (std::min(fOther, fSide) < FLT_MAX)
                next.steps[i] = {std::min(fOther, fSide) + fWidth, fSide < fOther};
        }
        const auto isReached = [](const Step& step) { return step.fCost < FLT_MAX; };
        const auto first = std::ranges::find_if(next.steps, isReached);
        if (first == next.steps.end())
            break;
        next.nFirst += first - next.steps.begin();
        next.steps.erase(next.steps.begin(), first);
        while (!isReached(next.steps.back()))
            next.steps.pop_back();
        layers.push_back(std::move(next));
    }
    const Layer& last = layers.back();
    size_t nOnSide =
        last.nFirst + (std::ranges::min_element(last.steps, {}, &Step::fCost) - last.steps.begin());
    std::vector<Rung> rungs(layers.size());
    for (size_t n = layers.size(); n-- > 0;) {
        rungs[n] = {side[nOnSide], other[n - nOnSide]};
        nOnSide -= layers[n].steps[nOnSide - layers[n].nFirst].bOnSide;
    }
    while (borders.GetWidth(rungs.back()) > fWidest)
        rungs.pop_back();
    return rungs;
}

/// From one end of the slit to the other.
std::vector<Rung> FindSlit(const Borders& borders, const Rung& start, std::span<const uint8_t> isSewn)
{
    constexpr size_t All = std::numeric_limits<uint32_t>::max();
    const auto find = [&](uint32_t BorderPlace::*pOnSide, uint32_t BorderPlace::*pOnOther, size_t nMostOnSide,
                          size_t nMostOnOther) {
        const std::vector<uint32_t> side = Walk(borders, start.nSide, pOnSide, nMostOnSide, isSewn),
                                    other = Walk(borders, start.nOther, pOnOther, nMostOnOther, isSewn);
        // Both may be on one border, and meet where the slit ends.
        const auto meeting = std::ranges::find(side, start.nOther);
        return FindRungs(borders, side, other,
                         meeting == side.end() ? side.size() + other.size() - 2 : meeting - side.begin() - 1);
    };
    std::vector<Rung> rungs = find(&BorderPlace::nNext, &BorderPlace::nPrevious, All, All);
    size_t nOnSide = 0;
    for (size_t i = 1; i < rungs.size(); ++i)
        nOnSide += rungs[i].nSide != rungs[i - 1].nSide;
    // All around a piece, the way back ends where the one there has.
    const size_t nOnOther = rungs.size() - 1 - nOnSide;
    const bool bOneBorder = borders.GetLoop(start.nSide) == borders.GetLoop(start.nOther);
    std::vector<Rung> before = find(&BorderPlace::nPrevious, &BorderPlace::nNext,
                                    bOneBorder ? All : borders.GetLength(start.nSide) - nOnSide,
                                    bOneBorder ? All : borders.GetLength(start.nOther) - nOnOther);
    std::ranges::reverse(before);
    before.pop_back();
    rungs.insert(rungs.begin(), before.begin(), before.end());
    return rungs;
}

} // namespace

std::vector<Face> FindSeamsOfSlits(std::span<const Vertex> vertices, std::span<const Face> faces,
                                   const std::function<bool(const Point&)>& isWanted)
{
    // In millimetres. A hole that is shorter is closed as one.
    constexpr float ShortestSlit = 15;
    const Borders borders(vertices, faces);
    std::vector<Point> points;
    for (uint32_t i = 0; i < borders.GetCount(); ++i)
        points.push_back(borders.GetPoint(i));
    const Mesh::VertexCells cells(points, WidestAroundPiece);
    std::vector<uint8_t> isSewn(borders.GetCount()), isSeen(borders.GetCount());
    std::vector<Face> seams;
    for (uint32_t i = 0; i < borders.GetCount(); ++i) {
        const std::optional<Rung> rung =
            isSeen[i] || !isWanted(points[i]) ? std::nullopt : borders.FindRung(i, cells);
        if (!rung || isSewn[rung->nOther])
            continue;
        const std::vector<Rung> rungs = FindSlit(borders, *rung, isSewn);
        float fSide = 0, fOther = 0;
        std::vector<Face> seam;
        for (size_t n = 1; n < rungs.size(); ++n) {
            const auto [a, b] = rungs[n - 1];
            const auto [c, d] = rungs[n];
            fSide += points[a].Distance(points[c]);
            fOther += points[b].Distance(points[d]);
            Face& face = seam.emplace_back();
            if (a != c)
                face.nVertices = {borders[c].nVertex, borders[a].nVertex, borders[b].nVertex};
            else
                face.nVertices = {borders[b].nVertex, borders[d].nVertex, borders[a].nVertex};
        }
        const bool bSlit = std::min(fSide, fOther) > ShortestSlit;
        for (const Rung& seen : rungs) {
            isSeen[seen.nSide] = isSeen[seen.nOther] = true;
            if (bSlit)
                isSewn[seen.nSide] = isSewn[seen.nOther] = true;
        }
        if (bSlit)
            seams.insert(seams.end(), seam.begin(), seam.end());
    }
    return seams;
}

} // namespace Kiru::Geometry
