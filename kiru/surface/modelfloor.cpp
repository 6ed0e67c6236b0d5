/*
 * Finds the flat underside of a jaw model and reshapes the model around it: levels it, adds one to
 * an open scan or closes a hollow one. FindFloor feeds the levelling, the wall test and the
 * filling of cavities; the numbers that it returns hold only while the face list stays as it is.
 * Depth is the dot product with a direction, and points are shifted along it, so toFloor needs
 * length 1.
 */
#include "kiru/surface/modelfloor.h"

#include "kiru/math/smoothring.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/holefilling.h"
#include "kiru/surface/repair/holeloops.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <atomic>
#include <cfloat>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

/// To which a face of a plane may look.
constexpr double SameWay = 0.9998;

/// That most of these faces look to exactly.
Math::Vector FindWayOfPlane(std::span<const Vertex> vertices, std::span<const Face> faces,
                            std::span<const uint32_t> numbers)
{
    Math::Vector way;
    // In the first pass the vector is still zero, so 0 >= 0 lets every face in. The second keeps
    // those within about 1.1 degrees of that mean, so that a rounded edge doesn't pull the result
    // aside.
    for (const double fCosine : {0.0, SameWay}) {
        Math::Vector sum;
        for (const uint32_t f : numbers) {
            const Math::Vector outwards = GetOutwards(vertices, faces[f]);
            if (way.Dot(outwards) >= fCosine * outwards.Length())
                sum += outwards;
        }
        way = Math::GetUnit(sum);
    }
    return way;
}

} // namespace

bool HasFloor(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    // In millimetres and square ones. A lid may have single triangles that are larger.
    constexpr float Flat = 0.005f;
    constexpr double SmallestFloor = 150;
    constexpr int FewestFaces = 10, MostTrials = 64;
    double fAll = 0;
    for (const Face& face : faces)
        fAll += GetOutwards(vertices, face).Length();
    // Evenly spread over the surface, so that some lie in a floor.
    const double fStep = std::max(SmallestFloor, fAll / MostTrials);
    std::vector<const Face*> trials;
    // With a total of 19200 the step is 300, and faces are taken where the running sum passes
    // about 150, 450 and so on, at most 64. A face without area doesn't move the sum and isn't
    // picked, so that a trial has a normal.
    double fNext = fStep / 2, fBefore = 0;
    for (const Face& face : faces) {
        fBefore += GetOutwards(vertices, face).Length();
        if (fBefore < fNext)
            continue;
        fNext = fBefore + fStep;
        trials.push_back(&face);
    }
    // The first trial that succeeds ends the loops of the others.
    std::atomic<bool> bFound = false;
    Utils::ForBlocks(trials.size(), 1, [&](size_t nTrial, size_t) {
        const Face& trial = *trials[nTrial];
        const Math::Vector normal = Math::GetUnit(GetOutwards(vertices, trial));
        const auto fHeight = normal.Dot(vertices[trial.nVertices[0]].ptPosition);
        double fFlat = 0;
        int nFaces = 0;
        for (size_t f = 0; f < faces.size() && !bFound; ++f) {
            if (std::ranges::all_of(faces[f].nVertices, [&](uint32_t v) {
                    return std::abs(normal.Dot(vertices[v].ptPosition) - fHeight) < Flat;
                })) {
                fFlat += GetOutwards(vertices, faces[f]).Length();
                // Both bounds have to be passed within one trial: nine faces of 400 in all make no
                // floor, nor do thirty of 100.
                if (++nFaces >= FewestFaces && fFlat > SmallestFloor)
                    bFound = true;
            }
        }
    });
    return bFound;
}

std::vector<uint32_t> FindFloor(std::span<const Vertex> vertices, std::span<const Face> faces,
                                const Math::Vector& toFloor, bool bWithFeet)
{
    // A jaw may stand askew on it.
    constexpr double LeastCosine = 0.9;
    constexpr double SmallestFloor = 150;
    std::vector<uint32_t> numbers;
    std::vector<Face> away;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        const Math::Vector outwards = GetOutwards(vertices, faces[f]);
        if (outwards.Dot(toFloor) > LeastCosine * outwards.Length()) {
            numbers.push_back(f);
            away.push_back(faces[f]);
        }
    }
    // Only faces that look to the floor are joined here, so that it doesn't hang together with the
    // walls. parts[i] belongs to away[i], which is the face numbers[i].
    const std::vector<uint32_t> parts = NumberParts(away, static_cast<uint32_t>(vertices.size()));
    const std::vector<PartSize> sizes = MeasureParts(vertices, away, parts);
    const auto getHeight = [&](const PartSize& part) {
        return part.fArea < SmallestFloor ? -FLT_MAX : static_cast<float>(toFloor.Dot(part.corner));
    };
    const auto farthest = std::ranges::max_element(sizes, {}, getHeight);
    // Pieces that are too small share the lowest height, so one of them wins only if there is no
    // larger one. That is caught here, as is an empty list.
    if (farthest == sizes.end() || farthest->fArea < SmallestFloor)
        return {};
    size_t nFloor = 0;
    for (size_t i = 0; i < numbers.size(); ++i) {
        if (parts[i] == static_cast<uint32_t>(farthest - sizes.begin()))
            numbers[nFloor++] = numbers[i];
    }
    numbers.resize(nFloor);
    if (!bWithFeet)
        return numbers;
    constexpr float Flat = 0.2f;
    // If toFloor were one degree off, depths would differ by about 1 mm across a floor of 60 mm,
    // five times what Flat allows.
    const Math::Vector exactly = FindWayOfPlane(vertices, faces, numbers);
    const auto getDepth = [&](uint32_t v) { return static_cast<float>(exactly.Dot(vertices[v].ptPosition)); };
    float fFloor = -FLT_MAX;
    std::vector<uint8_t> onFloor(faces.size());
    for (const uint32_t f : numbers) {
        onFloor[f] = true;
        for (const uint32_t v : faces[f].nVertices)
            fFloor = std::max(fFloor, getDepth(v));
    }
    for (uint32_t f = 0; f < faces.size(); ++f) {
        // One deeper corner suffices, so the sides of a foot come along with its underside. They
        // are added behind the floor, and the list is then no longer sorted.
        if (!onFloor[f] &&
            std::ranges::any_of(faces[f].nVertices, [&](uint32_t v) { return getDepth(v) > fFloor + Flat; }))
            numbers.push_back(f);
    }
    return numbers;
}

std::optional<Math::Vector> FindWayOfFlatFloor(std::span<const Vertex> vertices, std::span<const Face> faces,
                                               const Math::Vector& toFloor)
{
    const std::vector<uint32_t> floor = FindFloor(vertices, faces, toFloor);
    const Math::Vector way = FindWayOfPlane(vertices, faces, floor);
    double fAll = 0, fFlat = 0;
    for (const uint32_t f : floor) {
        const Math::Vector outwards = GetOutwards(vertices, faces[f]);
        const double fArea = outwards.Length();
        fAll += fArea;
        fFlat += way.Dot(outwards) >= SameWay * fArea ? fArea : 0;
    }
    // Of an area of 1000, 500 isn't enough. Without a floor both sums are 0, which gives nothing
    // too.
    return 2 * fFlat > fAll ? std::optional(way) : std::nullopt;
}

bool LevelFloor(std::vector<Vertex>& vertices, std::span<const Face> faces, const Math::Vector& toFloor)
{
    const auto getDepth = [&](uint32_t v) { return static_cast<float>(toFloor.Dot(vertices[v].ptPosition)); };
    std::vector<uint8_t> onFloor(vertices.size());
    float fFloor = -FLT_MAX;
    for (const uint32_t f : FindFloor(vertices, faces, toFloor)) {
        for (const uint32_t v : faces[f].nVertices) {
            onFloor[v] = true;
            fFloor = std::max(fFloor, getDepth(v));
        }
    }
    if (fFloor == -FLT_MAX)
        return false;
    for (uint32_t v = 0; v < vertices.size(); ++v) {
        // With the level at 30, a floor vertex at 28 moves by 2, and one of a foot at 33 by -3,
        // back up. Faces keep their corners throughout.
        if (onFloor[v] || getDepth(v) > fFloor)
            vertices[v].ptPosition += toFloor * (fFloor - getDepth(v));
    }
    return true;
}

bool AddFloor(std::vector<Vertex>& vertices, std::vector<Face>& faces, const Math::Vector& toFloor)
{
    // In millimetres, below the deepest place.
    constexpr float Thickness = 15;
    constexpr int SmoothingPasses = 10;
    std::list<std::list<uint32_t>> borders = FindBorderLoops(faces, static_cast<uint32_t>(vertices.size()));
    const auto rim = std::ranges::max_element(borders, {}, &std::list<uint32_t>::size);
    // The longest border is that with the most vertices, not millimetres. A closed one repeats its
    // first vertex at the end; an open one can't carry a wall all round.
    if (rim == borders.end() || rim->front() != rim->back())
        return false;
    rim->pop_back();
    const auto getDepth = [&](const Vertex& vertex) {
        return static_cast<float>(toFloor.Dot(vertex.ptPosition));
    };
    const float fFloor = getDepth(*std::ranges::max_element(vertices, {}, getDepth)) + Thickness;
    std::vector<Math::Point> outline;
    for (const uint32_t v : *rim)
        outline.push_back(vertices[v].ptPosition + toFloor * (fFloor - getDepth(vertices[v])));
    // Seen from the floor, a ragged border runs to and fro.
    Math::SmoothRing(outline, SmoothingPasses);

    const auto nFirst = static_cast<uint32_t>(vertices.size()),
               nCount = static_cast<uint32_t>(outline.size());
    for (const Math::Point& p : outline)
        vertices.emplace_back(p);
    // Beginning with the last pair closes the ring in the first pass: with 4 points from 100 on,
    // nBelow is 103 and the next one 100.
    uint32_t nBelow = nFirst + nCount - 1, nFrom = rim->back();
    for (uint32_t& v : *rim) {
        const uint32_t nNextBelow = nFirst + (nBelow - nFirst + 1) % nCount;
        faces.emplace_back().nVertices = {v, nFrom, nBelow};
        faces.emplace_back().nVertices = {v, nBelow, nNextBelow};
        nBelow = nNextBelow;
        // The border now names the lower vertex, while nFrom keeps the upper one for the next
        // strip. So FillHoles finds the edge of the floor in its place.
        nFrom = std::exchange(v, nBelow);
    }
    FillHoles(vertices, faces, std::vector(borders.begin(), borders.end()));
    return true;
}

bool HasRaggedWalls(std::span<const Vertex> vertices, std::span<const Face> faces,
                    const Math::Vector& toFloor)
{
    // In millimetres. Plaster takes up to 1.02 times as long.
    constexpr double Chord = 2, MostDetours = 1.06;
    std::vector<Face> floor;
    for (const uint32_t f : FindFloor(vertices, faces, toFloor))
        floor.push_back(faces[f]);
    double fAlong = 0, fStraight = 0;
    for (const std::list<uint32_t>& outline :
         FindBorderLoops(floor, static_cast<uint32_t>(vertices.size()))) {
        uint32_t nStart = outline.front(), nBefore = nStart;
        double fSince = 0;
        for (const uint32_t v : outline) {
            const Math::Point& p = vertices[v].ptPosition;
            fSince += p.Distance(vertices[std::exchange(nBefore, v)].ptPosition);
            const double fChord = p.Distance(vertices[nStart].ptPosition);
            // Against chords this short the bend of a wall hardly counts: at a radius of 10 mm the
            // arc is only about 0.2 % longer. What remains at the end of an outline, shorter than
            // a chord, enters neither sum.
            if (fChord < Chord)
                continue;
            fAlong += std::exchange(fSince, 0);
            fStraight += fChord;
            nStart = v;
        }
    }
    return fAlong > MostDetours * fStraight;
}

bool FillCavity(MeshArrays& model, const Math::Vector& toFloor)
{
    auto& [vertices, faces] = model;
    const std::vector<uint32_t> floor = FindFloor(vertices, faces, toFloor);
    std::vector<uint8_t> onFloor(faces.size());
    for (const uint32_t f : floor)
        onFloor[f] = true;
    std::vector<Face> solid, above;
    for (size_t f = 0; f < faces.size(); ++f)
        (onFloor[f] ? solid : above).push_back(faces[f]);
    const std::vector<uint32_t> parts = NumberParts(above, static_cast<uint32_t>(vertices.size()));
    const std::vector<PartSize> sizes = MeasureParts(vertices, above, parts);
    for (size_t i = 0; i < parts.size(); ++i) {
        // Without the floor, the outside and a cavity are separate pieces. The surface of a cavity
        // looks inwards, so its volume isn't positive and it is left out.
        if (sizes[parts[i]].fVolume > 0)
            solid.push_back(above[i]);
    }
    // If solid holds all the faces, nothing was dropped. The model is still untouched here.
    if (floor.empty() || solid.size() == faces.size())
        return false;

    const Math::Vector exactly = FindWayOfPlane(vertices, faces, floor);
    const auto getDepth = [&](uint32_t v) { return static_cast<float>(exactly.Dot(vertices[v].ptPosition)); };
    float fFloor = -FLT_MAX;
    for (const uint32_t f : floor) {
        for (const uint32_t v : faces[f].nVertices)
            fFloor = std::max(fFloor, getDepth(v));
    }
    // Gum may be folded, and stays where it is.
    const std::list<std::list<uint32_t>> rims =
        FindBorderLoops(solid, static_cast<uint32_t>(vertices.size()));
    // A vertex that comes up twice is already level the second time and hardly moves again.
    for (const std::list<uint32_t>& rim : rims) {
        // Its edge may be rounded, and the floor is to be flat again.
        for (const uint32_t v : rim)
            vertices[v].ptPosition += exactly * (fFloor - getDepth(v));
    }
    FillHoles(vertices, solid, std::vector(rims.begin(), rims.end()));
    // The faces of the cavity have to be gone first, or its vertices would still count as used.
    faces = std::move(solid);
    RemoveUnusedVertices(vertices, faces);
    return true;
}

} // namespace Kiru::Geometry
