#include "kiru/surface/repair/takeofflid.h"

#include "kiru/surface/crowns.h"
#include "kiru/surface/drawnbase.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/lookshollow.h"
#include "kiru/surface/meshbox.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/modelfloor.h"
#include "kiru/surface/repair/cheapestcut.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/thinnestside.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>
#include <unordered_map>

namespace Kiru::Geometry
{

namespace
{

// In millimetres: the border of a scan is never as level as the floor of a model.
constexpr float MostLevel = 1;
// In square ones.
constexpr double SmallestLid = 600;

float GetLongestEdge(std::span<const Vertex> vertices, const Face& face)
{
    const auto& [a, b, c] = face.nVertices;
    const Math::Point &p = vertices[a].ptPosition, &q = vertices[b].ptPosition, &r = vertices[c].ptPosition;
    return std::max({p.Distance(q), q.Distance(r), r.Distance(p)});
}

/// No scanner writes triangles as long, but a lid has them.
bool IsSpan(std::span<const Vertex> vertices, const Face& face)
{
    // In millimetres.
    constexpr float LongestOfScan = 4;
    return GetLongestEdge(vertices, face) > LongestOfScan;
}

/// Where a lid goes up behind the border, it doesn't look away from the teeth.
void AddSpansBeside(std::span<const Vertex> vertices, std::span<const Face> faces,
                    std::vector<uint8_t>& ofLid)
{
    std::vector<uint32_t> numbers;
    std::vector<Face> found;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        if (ofLid[f] || IsSpan(vertices, faces[f])) {
            numbers.push_back(f);
            found.push_back(faces[f]);
        }
    }
    const auto first = std::ranges::find_if(numbers, [&](uint32_t f) { return ofLid[f]; });
    const std::vector<bool> beside = GetPartOfFace(found, static_cast<uint32_t>(vertices.size()),
                                                   static_cast<uint32_t>(first - numbers.begin()));
    for (size_t i = 0; i < numbers.size(); ++i)
        ofLid[numbers[i]] = beside[i];
}

/// Gum and front teeth hang over by less.
bool LooksAlong(const Math::Vector& outwards, const Math::Vector& way)
{
    constexpr double LeastCosine = 0.5;
    return outwards.Dot(way) > LeastCosine * outwards.Length();
}

/// Whether as much as a lid looks out of the opening of a scan. A closed one has none to look out of.
bool MayHaveLid(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    // Of its area. An open scan has several times as much.
    constexpr double LargestOfClosed = 0.05;
    const Extent extent = MeasureExtent(vertices, faces);
    if (extent.opening.Length() <= LargestOfClosed * extent.area)
        return true;
    const Math::Vector way = Math::GetUnit(Math::Vector(extent.opening));
    double fArea = 0;
    for (const Face& face : faces) {
        const Math::Vector outwards = GetOutwards(vertices, face);
        fArea += LooksAlong(outwards, way) ? outwards.Length() : 0;
    }
    return fArea > SmallestLid;
}

/// The largest surface that looks away from the teeth, as hardly anything of a scan does. A lid does over all
/// of the border or a part of it, however fine its triangles are.
std::vector<uint8_t> FindFarSide(std::span<const Vertex> vertices, std::span<const Face> faces,
                                 const Math::Vector& toCusps)
{
    constexpr double SmallestFloor = 150;
    std::vector<uint32_t> numbers;
    std::vector<Face> away;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        const Math::Vector outwards = GetOutwards(vertices, faces[f]);
        if (LooksAlong(outwards, -toCusps)) {
            numbers.push_back(f);
            away.push_back(faces[f]);
        }
    }
    const std::vector<uint32_t> parts = NumberParts(away, static_cast<uint32_t>(vertices.size()));
    const std::vector<PartSize> sizes = MeasureParts(vertices, away, parts);
    const auto lid = std::ranges::max_element(sizes, {}, &PartSize::fArea);
    if (lid == sizes.end() || lid->fArea < SmallestLid)
        return {};
    // What has a floor is a model, and what else looks down may be its cavity.
    std::vector<Math::Vector> outwards(sizes.size());
    for (size_t i = 0; i < away.size(); ++i)
        outwards[parts[i]] += GetOutwards(vertices, away[i]);
    std::ranges::transform(outwards, outwards.begin(),
                           [](const Math::Vector& way) { return Math::GetUnit(way); });
    std::vector<std::pair<float, float>> heights(sizes.size(), {FLT_MAX, -FLT_MAX});
    for (size_t i = 0; i < away.size(); ++i) {
        auto& [fLowest, fHighest] = heights[parts[i]];
        for (const uint32_t v : away[i].nVertices) {
            const auto fHeight = static_cast<float>(outwards[parts[i]].Dot(vertices[v].ptPosition));
            fLowest = std::min(fLowest, fHeight);
            fHighest = std::max(fHighest, fHeight);
        }
    }
    for (size_t nPart = 0; nPart < sizes.size(); ++nPart) {
        if (sizes[nPart].fArea > SmallestFloor && heights[nPart].second - heights[nPart].first < MostLevel)
            return {};
    }
    std::vector<uint8_t> ofLid(faces.size());
    for (size_t i = 0; i < away.size(); ++i)
        ofLid[numbers[i]] = sizes.begin() + parts[i] == lid;
    AddSpansBeside(vertices, faces, ofLid);
    return ofLid;
}

/// In a dense scan, many triangles lie so close together and look the same way that they go together.
uint64_t FindPatch(const Math::Point& middle, const Math::Vector& normal)
{
    constexpr float Size = 0.4f, Directions = 1.2f, Middle = 1 << 14;
    uint64_t nPatch = 0;
    for (const float f : {middle.x / Size, middle.y / Size, middle.z / Size})
        nPatch = nPatch << 16 | static_cast<uint16_t>(std::clamp(std::floor(f) + Middle, 0.0f, 2 * Middle));
    for (const float f : {normal.x, normal.y, normal.z})
        nPatch = nPatch << 2 | static_cast<uint64_t>(std::lround(f * Directions) + 1);
    return nPatch;
}

/// What looks away from the teeth may be gum that hangs over, and where the lid is steep it looks to the
/// side. Between what is certain, it ends along the edge that it makes with the scan. The front needn't be
/// known.
void MoveToBorder(std::span<const Vertex> vertices, std::span<const Face> faces, const Math::Vector& toCusps,
                  const Math::Vector& toFront, std::vector<uint8_t>& ofLid)
{
    // In millimetres. Gum that hangs over is hardly wider.
    constexpr float InDoubt = 4.5f;
    constexpr float TowardsTeeth = 0.35f, AwayFromTeeth = 0.75f;
    // For each square millimetre that looks the wrong way, and each millimetre along the edge.
    constexpr float CostOfArea = 0.2f, LeastCost = 0.03f;
    // The gum below teeth that lean forward or to the cheek does so as well, but none leans back.
    constexpr float OfGum = 0.4f, Back = 0.8f;
    const EdgeTable edges(faces, static_cast<uint32_t>(vertices.size()));
    std::vector<Cusp> rim;
    edges.VisitEdges([&](uint32_t a, uint32_t, std::span<const FaceSide> sides) {
        if (sides.size() == 2 && ofLid[sides[0].GetFace()] != ofLid[sides[1].GetFace()])
            rim.push_back({vertices[a].ptPosition, true, {}});
    });
    std::vector<Math::Point> middles;
    std::vector<Math::Vector> normals;
    for (const Face& face : faces) {
        const auto& [a, b, c] = face.nVertices;
        const Math::Point& corner = vertices[a].ptPosition;
        middles.push_back(corner + ((vertices[b].ptPosition - corner) + (vertices[c].ptPosition - corner)) *
                                       (1 / 3.0f));
        normals.push_back(GetOutwards(vertices, face));
    }
    const std::vector<uint8_t> atRim = FindPlacesNear(middles, rim, InDoubt);
    constexpr uint32_t Certain = UINT32_MAX;
    std::vector<uint32_t> numbers(faces.size(), Certain);
    std::vector<CutNode> nodes;
    std::unordered_map<uint64_t, uint32_t> patches;
    for (size_t f = 0; f < faces.size(); ++f) {
        const auto fArea = static_cast<float>(normals[f].Length());
        normals[f] = Math::GetUnit(normals[f]);
        const auto fUp = static_cast<float>(normals[f].Dot(toCusps));
        if (ofLid[f] ? (atRim[f] || -fUp < AwayFromTeeth) && !IsSpan(vertices, faces[f])
                     : fUp < TowardsTeeth) {
            numbers[f] = patches.try_emplace(FindPatch(middles[f], normals[f]), patches.size()).first->second;
            nodes.resize(patches.size());
            const float fBack = std::max(-normals[f].Dot(toFront), 0.0f);
            CutNode& node = nodes[numbers[f]];
            node.fToLeft += CostOfArea * fArea * std::max(-fUp - OfGum + Back * fBack, 0.0f);
            node.fToRight += CostOfArea * fArea * std::max(fUp, 0.0f);
        }
    }
    std::vector<CutLink> links;
    edges.VisitEdges([&](uint32_t a, uint32_t b, std::span<const FaceSide> sides) {
        if (sides.size() != 2)
            return;
        const uint32_t f = sides[0].GetFace(), g = sides[1].GetFace();
        if (numbers[f] == numbers[g])
            return;
        const bool bHollow = normals[f].Dot(middles[g] - middles[f]) > 0;
        const auto fCost = static_cast<float>(vertices[a].ptPosition.Distance(vertices[b].ptPosition)) *
                           (LeastCost + (bHollow ? 1 : GetEvenness(normals[f], normals[g])));
        if (numbers[f] != Certain && numbers[g] != Certain) {
            links.push_back({numbers[f], numbers[g], fCost});
            return;
        }
        const auto [nOpen, nCertain] = numbers[f] == Certain ? std::pair(g, f) : std::pair(f, g);
        CutNode& node = nodes[numbers[nOpen]];
        (ofLid[nCertain] ? node.fToLeft : node.fToRight) += fCost;
    });
    const std::vector<uint8_t> onRight = FindCheapestCut(nodes, links);
    for (size_t f = 0; f < faces.size(); ++f) {
        if (numbers[f] != Certain)
            ofLid[f] = onRight[numbers[f]];
    }
}

/// Of a lid as fine as the scan.
std::vector<uint8_t> FindSkin(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    // With a floor on any side it is a model. Seen from there, its teeth would pass for a lid.
    if (!MayHaveLid(vertices, faces) || HasFloor(vertices, faces))
        return {};
    // Nor is the other jaw a lid.
    const Relief relief = FindRelief(vertices, faces);
    if (relief.HasWalls() || HoldsBothJaws(relief))
        return {};
    // Its edge is sharp and passes for cusps, so the jaw may not seem to stand as it does. What is left
    // without the lid has to agree.
    constexpr int MostPasses = 3;
    constexpr double Agreeing = 0.98;
    const Math::Vector thinnest =
        FindThinnestSide(relief.samples.places, GetBox(vertices, faces).GetCenter());
    std::vector<Math::Vector> ways{thinnest, -thinnest};
    if (const std::optional<JawStance>& stance = FindStance(relief))
        ways.insert(ways.begin(), stance->toCusps);
    for (Math::Vector toCusps : ways) {
        for (int nPass = 0; nPass < MostPasses; ++nPass) {
            const std::vector<uint8_t> farSide = FindFarSide(vertices, faces, toCusps);
            if (farSide.empty())
                break;
            std::vector<uint8_t> ofLid = farSide;
            MoveToBorder(vertices, faces, toCusps, {}, ofLid);
            std::vector<Face> scan;
            for (size_t f = 0; f < faces.size(); ++f) {
                if (!ofLid[f])
                    scan.push_back(faces[f]);
            }
            const Relief open = FindRelief(vertices, scan);
            const std::optional<JawStance>& stance = FindStance(open);
            if (!stance || !stance->IsFrontCertain())
                break;
            if (stance->toCusps.Dot(toCusps) > Agreeing) {
                ofLid = farSide;
                MoveToBorder(vertices, faces, stance->toCusps, stance->toFront, ofLid);
                return ofLid;
            }
            toCusps = stance->toCusps;
        }
    }
    return {};
}

/// Some of its triangles reach across the arch. They may look to the teeth.
std::vector<uint8_t> FindSpans(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    // In millimetres. Those in the walls of a model don't, or lie in smaller patches.
    constexpr float AcrossArch = 25;
    // A lid hangs on that border, with one place in its middle at most. Walls end somewhere else, or at a
    // floor of small triangles, and look to all sides.
    constexpr uint32_t MostOwnVertices = 1;
    constexpr double LeastToOneSide = 0.3;
    std::vector<Face> spans;
    std::vector<bool> onScan(vertices.size());
    for (const Face& face : faces) {
        if (IsSpan(vertices, face)) {
            spans.push_back(face);
            continue;
        }
        for (const uint32_t v : face.nVertices)
            onScan[v] = true;
    }
    if (spans.empty())
        return {};

    struct Span {
        Math::Vector outwards;
        float fLongest = 0;
        uint32_t nOwnVertices = 0;
        float fLowest = FLT_MAX;
        float fHighest = -FLT_MAX;
    };
    const std::vector<uint32_t> numbers = NumberParts(spans, static_cast<uint32_t>(vertices.size()));
    const std::vector<PartSize> sizes = MeasureParts(vertices, spans, numbers);
    std::vector<Span> parts(sizes.size());
    for (size_t f = 0; f < spans.size(); ++f)
        parts[numbers[f]].outwards += GetOutwards(vertices, spans[f]);
    for (size_t f = 0; f < spans.size(); ++f) {
        Span& part = parts[numbers[f]];
        part.fLongest = std::max(part.fLongest, GetLongestEdge(vertices, spans[f]));
        const Math::Vector outwards = Math::GetUnit(part.outwards);
        for (const uint32_t v : spans[f].nVertices) {
            const auto fHeight = static_cast<float>(outwards.Dot(vertices[v].ptPosition));
            part.fLowest = std::min(part.fLowest, fHeight);
            part.fHighest = std::max(part.fHighest, fHeight);
            // Each is counted once.
            part.nOwnVertices += !onScan[v];
            onScan[v] = true;
        }
    }
    bool bLid = false;
    for (size_t nPart = 0; nPart < parts.size(); ++nPart) {
        const Span& part = parts[nPart];
        bLid |= part.fLongest > AcrossArch && sizes[nPart].fArea > SmallestLid &&
                part.nOwnVertices <= MostOwnVertices && part.fHighest - part.fLowest > MostLevel &&
                part.outwards.Length() > LeastToOneSide * sizes[nPart].fArea;
    }
    if (!bLid)
        return {};
    size_t nSpan = 0;
    std::vector<uint8_t> ofLid(faces.size());
    for (size_t f = 0; f < faces.size(); ++f)
        ofLid[f] = IsSpan(vertices, faces[f]) && parts[numbers[nSpan++]].nOwnVertices <= MostOwnVertices;
    return ofLid;
}

/// Triangles as small as those of the scan hang between it and the others. They go on from these with less of
/// a bend. One row is enough, and does no harm where it is the scan's own.
std::vector<uint8_t> WidenByARow(std::span<const Vertex> vertices, std::span<const Face> faces,
                                 const std::vector<uint8_t>& ofLid)
{
    const EdgeTable edges(faces, static_cast<uint32_t>(vertices.size()));
    std::vector<uint8_t> widened = ofLid;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        const auto& corners = faces[f].nVertices;
        const Math::Vector outwards = Math::GetUnit(GetOutwards(vertices, faces[f]));
        // To the scan and to the lid.
        std::array<float, 2> flattest{-1, -1};
        for (size_t i = 0; i < 3 && !ofLid[f]; ++i) {
            for (const FaceSide side : edges.GetSides(corners[i], corners[(i + 1) % 3])) {
                const uint32_t nOther = side.GetFace();
                float& fFlattest = flattest[ofLid[nOther]];
                if (nOther != f)
                    fFlattest = std::max(fFlattest,
                                         outwards.Dot(Math::GetUnit(GetOutwards(vertices, faces[nOther]))));
            }
        }
        widened[f] |= flattest[true] > flattest[false];
    }
    return widened;
}

} // namespace

bool TakeOffLid(std::vector<Vertex>& vertices, std::vector<Face>& faces)
{
    // The inner side would pass for a lid that bites into the teeth.
    if (IsThinShell(vertices, faces))
        return false;
    std::vector<uint8_t> ofLid = FindSpans(vertices, faces);
    if (ofLid.empty())
        ofLid = FindSkin(vertices, faces);
    else if (HasFloor(vertices, faces))
        return false;
    // The cavity of a printed model passes for teeth, its roof for a lid, and so do long triangles in the rim
    // that it stands on.
    if (ofLid.empty() || LooksHollow(vertices, faces, true) || LooksHollow(vertices, faces, false) ||
        !FindDrawnBase(vertices, faces).faces.empty())
        return false;
    ofLid = WidenByARow(vertices, faces, ofLid);
    DropMarked(faces, ofLid);
    RemoveUnusedVertices(vertices, faces);
    return true;
}

} // namespace Kiru::Geometry
