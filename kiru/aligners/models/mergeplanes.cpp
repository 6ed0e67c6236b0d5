#include "kiru/aligners/models/mergeplanes.h"

#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/text/ground.h"

#include <algorithm>
#include <cfloat>
#include <utility>

namespace Kiru::Aligners
{

using Geometry::GeometryObject;
using Types = Geometry::GeometryObjectTypes;

namespace
{

/// An object as it was before it was cut, in the world.
struct Part {
    const GeometryObject* pMesh;
    Math::Matrix toWorld;
    uint32_t nFdiNumber;

    explicit Part(const GeometryObject& object)
        : pMesh(object.sectionOrigin ? object.sectionOrigin.get() : &object),
          nFdiNumber(static_cast<uint32_t>(object.typeCode) >> 8 & 0xFF)
    {
        object.GetWorldMatrix(toWorld);
    }
    /// How far it reaches from the teeth towards the base, first and last.
    std::pair<float, float> GetReach(bool bUpper) const
    {
        const Math::BoundingBox box = pMesh->CalculateTransformedBoundBox(toWorld);
        return bUpper ? std::pair(box.ptMin.z, box.ptMax.z) : std::pair(-box.ptMax.z, -box.ptMin.z);
    }
};

struct Jaw {
    Jaw(const Geometry::Geometry& document, bool bUpper)
    {
        for (const GeometryObject* pObject : document.vObjects) {
            const int code = pObject->typeCode;
            if (bUpper ? Types::IsUpperGingiva(code) : Types::IsLowerGingiva(code))
                gum.emplace(*pObject);
            else if (pObject->IsTooth() && !pObject->IsAttachment() &&
                     (bUpper ? Types::IsUpper(code) : Types::IsLower(code)))
                teeth.emplace_back(*pObject);
        }
    }

    std::vector<Part> teeth;
    std::optional<Part> gum;
};

/// How far from the teeth the floor of the mouth, or the palate, lies under the usual place of a label.
std::optional<float> FindFloor(const Part& gum, bool bUpper)
{
    constexpr float HalfWidth = 14, HalfHeight = 3;
    constexpr int Steps = 7;
    // Its z leads to the teeth.
    Math::Matrix toTeeth;
    toTeeth.RotateX(bUpper ? 180 : 0);
    const Math::Matrix toFrame = Math::Product(toTeeth, gum.toWorld);
    Math::Point middle = gum.pMesh->CalculateTransformedBoundBox(gum.toWorld).GetCenter();
    middle.y -= LabelTowardsIncisors;
    middle = middle * toTeeth;
    std::vector<Math::Point> places;
    for (int i = 0; i < Steps; ++i) {
        for (const float y : {-HalfHeight, 0.0f, HalfHeight})
            places.push_back(middle + Math::Vector(HalfWidth * (2.0f * i / (Steps - 1) - 1), y, 0));
    }
    const std::optional<Text::Ground> floor = Text::Site(*gum.pMesh, toFrame).FindGround(places);
    if (!floor)
        return {};
    return -(floor->GetHeight(middle.x, middle.y) + floor->fLowest);
}

struct Segment {
    float x0, y0, x1, y1;
};

std::vector<Math::Point> GetPlaces(const Part& part)
{
    std::vector<Math::Point> places;
    places.reserve(part.pMesh->vecVertices.size());
    for (const Geometry::Vertex& vertex : part.pMesh->vecVertices)
        places.push_back(vertex.ptPosition * part.toWorld);
    return places;
}

/// All run the same way round the solid.
std::vector<Segment> GetLevelSection(const Part& part, const std::vector<Math::Point>& places, float z)
{
    std::vector<Segment> section;
    for (const Geometry::Face& face : part.pMesh->vecFaces) {
        Math::Point ends[2];
        int nEnds = 0;
        for (int i = 0; i < 3; ++i) {
            const Math::Point &a = places[face.nVertices[i]], &b = places[face.nVertices[(i + 1) % 3]];
            if ((a.z < z) == (b.z < z))
                continue;
            ends[a.z < z] = a + (b - a) * ((z - a.z) / (b.z - a.z));
            ++nEnds;
        }
        if (nEnds == 2)
            section.push_back({ends[0].x, ends[0].y, ends[1].x, ends[1].y});
    }
    return section;
}

/// The flat back of a gum has dents where a ragged border was mended. Returns how far from the teeth they
/// have ended, between the two.
float FindEvenReach(const Part& gum, float fNearest, float fFarthest, bool bUpper)
{
    constexpr float Step = 0.25f;
    constexpr double EvenShare = 0.99;
    const std::vector<Math::Point> places = GetPlaces(gum);
    std::vector<std::pair<float, double>> areas;
    for (float fReach = fFarthest; fReach >= fNearest; fReach -= Step) {
        double fArea = 0;
        for (const auto& [x0, y0, x1, y1] : GetLevelSection(gum, places, bUpper ? fReach : -fReach))
            fArea += (static_cast<double>(x0) * y1 - static_cast<double>(x1) * y0) / 2;
        areas.emplace_back(fReach, std::abs(fArea));
    }
    const double fLargest =
        areas.empty() ? 0 : std::ranges::max(areas, {}, &std::pair<float, double>::second).second;
    for (const auto& [fReach, fArea] : areas) {
        if (fArea >= EvenShare * fLargest)
            return fReach;
    }
    return fFarthest;
}

/// Apart from crumbs.
bool IsOnePiece(const std::vector<Segment>& section)
{
    constexpr float Row = 0.5f, Crumb = 20;
    struct Strip {
        float fFrom, fTo;
        size_t nPiece;
    };
    if (section.empty())
        return true;
    // In square millimetres.
    std::vector<float> pieces;
    std::vector<Strip> above, row;
    const auto [first, last] = std::ranges::minmax(section, {}, &Segment::y0);
    for (float y = first.y0 + Row / 2; y < last.y0; y += Row) {
        std::vector<float> crossings;
        for (const auto& [x0, y0, x1, y1] : section) {
            if ((y0 > y) != (y1 > y))
                crossings.push_back(x0 + (x1 - x0) * (y - y0) / (y1 - y0));
        }
        std::ranges::sort(crossings);
        row.clear();
        for (size_t i = 0; i + 1 < crossings.size(); i += 2) {
            Strip strip{crossings[i], crossings[i + 1], pieces.size()};
            pieces.push_back((strip.fTo - strip.fFrom) * Row);
            for (Strip& other : above) {
                if (other.fFrom > strip.fTo || other.fTo < strip.fFrom || other.nPiece == strip.nPiece)
                    continue;
                const size_t nOld = other.nPiece;
                pieces[strip.nPiece] += std::exchange(pieces[nOld], 0.0f);
                for (std::vector<Strip>* pRow : {&above, &row}) {
                    for (Strip& s : *pRow)
                        s.nPiece = s.nPiece == nOld ? strip.nPiece : s.nPiece;
                }
            }
            row.push_back(strip);
        }
        std::swap(above, row);
    }
    return std::ranges::count_if(pieces, [](float fArea) { return fArea > Crumb; }) <= 1;
}

bool IsWithin(const std::vector<Segment>& section, float x, float y)
{
    bool bWithin = false;
    for (const auto& [x0, y0, x1, y1] : section) {
        if ((y0 > y) != (y1 > y) && x < x0 + (x1 - x0) * (y - y0) / (y1 - y0))
            bWithin = !bWithin;
    }
    return bWithin;
}

/// A root lies in the gum all around.
bool IsCrownCut(const Part& tooth, const std::vector<Segment>& gum, float z)
{
    constexpr size_t LargestShare = 4;
    const std::vector<Segment> section = GetLevelSection(tooth, GetPlaces(tooth), z);
    const auto nOutside = static_cast<size_t>(std::ranges::count_if(
        section, [&gum](const Segment& s) { return !IsWithin(gum, (s.x0 + s.x1) / 2, (s.y0 + s.y1) / 2); }));
    return nOutside * LargestShare > section.size();
}

/// The nearest reach, from the given one on, at which all crowns are whole and no part of the base hangs by a
/// thin skin; at least the crowns, or else the given one.
float FindReachBeyondCrowns(const Jaw& jaw, float fReach, float fFarthest, bool bUpper)
{
    constexpr float Step = 0.5f, ThinnestSkin = 2.5f;
    const std::vector<Math::Point> places = GetPlaces(*jaw.gum);
    const auto getSection = [&](float fTried) {
        return GetLevelSection(*jaw.gum, places, bUpper ? fTried : -fTried);
    };
    const auto leavesCrowns = [&](float fTried) {
        const std::vector<Segment> gum = getSection(fTried);
        return std::ranges::none_of(
            jaw.teeth, [&](const Part& tooth) { return IsCrownCut(tooth, gum, bUpper ? fTried : -fTried); });
    };
    std::optional<float> beyondCrowns;
    for (float fTried = fReach; fTried <= fFarthest; fTried += Step) {
        if (!leavesCrowns(fTried))
            continue;
        if (IsOnePiece(getSection(fTried - ThinnestSkin)))
            return fTried;
        beyondCrowns = beyondCrowns.value_or(fTried);
    }
    return beyondCrowns.value_or(fReach);
}

} // namespace

std::optional<float> ProposeMergeHeight(const Geometry::Geometry& document, bool bUpper)
{
    // In millimetres.
    constexpr float LongestCrown = 11;
    constexpr float ThinnestBase = 3;
    constexpr float LeastCutOff = 0.5f;
    constexpr float FlatBack = 4;
    // Of a back that isn't level.
    constexpr float MostSlant = 12;
    const Jaw jaw(document, bUpper);
    if (jaw.teeth.empty())
        return {};
    float fCrowns = -FLT_MAX;
    for (const Part& tooth : jaw.teeth)
        fCrowns = std::max(fCrowns, tooth.GetReach(bUpper).first + LongestCrown);
    float fReach = fCrowns;
    if (jaw.gum) {
        if (const std::optional<float> fFloor = FindFloor(*jaw.gum, bUpper))
            fReach = std::max(fReach, *fFloor + ThinnestBase);
        const float fEnd = jaw.gum->GetReach(bUpper).second;
        // Within a flat back there would be less room for a label, and hardly less to print.
        if (fReach > fEnd - FlatBack)
            fReach = fEnd - LeastCutOff;
        const float fNearest = std::min(std::max(fCrowns, fEnd - MostSlant), fEnd - FlatBack);
        fReach = FindEvenReach(*jaw.gum, fNearest, fReach, bUpper);
        fReach = FindReachBeyondCrowns(jaw, fReach, fEnd - LeastCutOff, bUpper);
    }
    return bUpper ? fReach : -fReach;
}

MergeCutCheck CheckMergePlane(const Geometry::Geometry& document, bool bUpper)
{
    const Geometry::CaseSections& sections = document.GetSections();
    const std::optional<Geometry::HolderClipPlane>& quad =
        bUpper ? sections.upperMergePlane : sections.lowerMergePlane;
    const Jaw jaw(document, bUpper);
    MergeCutCheck check;
    if (!quad || !jaw.gum)
        return check;
    const float z = quad->centre.z;
    const std::vector<Segment> gum = GetLevelSection(*jaw.gum, GetPlaces(*jaw.gum), z);
    check.bMissesGum = gum.empty();
    for (const Part& tooth : jaw.teeth) {
        if (IsCrownCut(tooth, gum, z))
            check.teeth.push_back((tooth.nFdiNumber / 10 - 1) * 8 + tooth.nFdiNumber % 10 - 1);
    }
    return check;
}

} // namespace Kiru::Aligners
