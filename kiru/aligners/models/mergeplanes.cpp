/*
 * Works out how far from the teeth a level cut through a jaw may lie, and puts doubts about a
 * set-up into words. Document objects are read as Part and Jaw, from uncut meshes and with the
 * teeth at their start. Levels cuts these at a height, and Slice turns the outlines into rows of
 * strips that it joins into pieces. A reach grows from the teeth towards the base: it is z in the
 * upper jaw and -z in the lower, so one search serves both. Levels and MakeRecipe need a gum,
 * which their callers check beforehand.
 */
#include "kiru/aligners/models/mergeplanes.h"

#include "kiru/aligners/models/gumaround.h"
#include "kiru/brackets/bracketsurvey.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/jawcodes.h"
#include "kiru/geometryjob/jawturn.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/jawstance.h"
#include "kiru/surface/lookshollow.h"
#include "kiru/surface/placeswithin.h"
#include "kiru/utils/parallel.h"

#include <QCoreApplication>

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <numeric>
#include <utility>

namespace Kiru::Aligners
{

using Geometry::GeometryObject;
using Types = Geometry::GeometryObjectTypes;

namespace
{

/// An object as it was before it was cut, in the world. A tooth stands where the gum fits it, before its
/// treatment.
struct Part {
    Geometry::GeometryObjectRef pMesh;
    Math::Matrix toWorld;
    Math::BoundingBox box;
    uint32_t nFdiNumber;
    /// What the treatment adds to its height.
    float fRise = 0;

    // The tooth number is the second lowest byte of the type code: 0x0B00 gives 11.
    explicit Part(GeometryObject& object)
        : pMesh(GetUncut(object)), nFdiNumber(static_cast<uint32_t>(object.typeCode) >> 8 & 0xFF)
    {
        object.GetWorldMatrix(toWorld);
        if (object.IsTooth())
            MoveToStart(object);
        // Only after MoveToStart, or the box of a tooth would enclose its planned place, and every
        // reach taken from it would be off.
        box = pMesh->CalculateTransformedBoundBox(toWorld);
    }
    /// How far it reaches from the teeth towards the base, first and last.
    std::pair<float, float> GetReach(bool bUpper) const
    {
        // A lower part from z = -12 to z = 8 reaches from -8 to 12: the signs turn, and so the two
        // ends change places.
        return bUpper ? std::pair(box.ptMin.z, box.ptMax.z) : std::pair(-box.ptMax.z, -box.ptMin.z);
    }
    /// How far the treatment takes it into the gum.
    float GetIntrusion(bool bUpper) const { return std::max(0.0f, bUpper ? fRise : -fRise); }

private:
    void MoveToStart(const GeometryObject& tooth)
    {
        const Math::Point middle = pMesh->boundBox.GetCenter();
        const Math::Point planned = middle * toWorld;
        Math::Matrix place;
        tooth.GetTransform(place);
        Math::Matrix initial = place;
        // Stays as it is for a tooth that has no axis, and so no treatment.
        tooth.GetToothFrameMatrix(initial, 0, 0);
        // Points are multiplied from the left, so the matrices work in reading order: into the
        // world as planned, back out of the tooth's own transform, then into its initial one.
        // Without an axis both transforms are the same, and toWorld stays as it was but for
        // rounding.
        toWorld = Math::Product(Math::Product(toWorld, Math::Inverse(place)), initial);
        // Measured at the middle of the mesh. Planned at z = 12 and starting at 10, the rise is 2:
        // an upper tooth then has an intrusion of 2, a lower one of 0.
        fRise = planned.z - (middle * toWorld).z;
    }
};

// One jaw of the document, without attachments. Of several gums the last one found stays.
struct Jaw {
    Jaw(const Geometry::Geometry& document, bool bIsUpper) : bUpper(bIsUpper)
    {
        for (const Geometry::GeometryObjectRef& pObject : document.vObjects) {
            const int code = pObject->typeCode;
            if (bUpper ? Types::IsUpperGingiva(code) : Types::IsLowerGingiva(code))
                gum.emplace(*pObject);
            else if (pObject->IsTooth() && !pObject->IsAttachment() &&
                     (bUpper ? Types::IsUpper(code) : Types::IsLower(code)))
                teeth.emplace_back(*pObject);
        }
    }

    bool bUpper;
    // Their order counts: Levels and the margins use the same indices.
    std::vector<Part> teeth;
    std::optional<Part> gum;
};

// A directed piece of an outline, from 0 to 1. Slice tells the way into a solid from the way out
// by this direction.
struct Segment {
    float x0, y0, x1, y1;
};

// In the order of vecVertices, so that the vertex numbers of the faces fit.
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
            // A corner exactly at z counts as above it. So a face is crossed by two of its edges
            // or by none, and the division below never meets two equal heights.
            if ((a.z < z) == (b.z < z))
                continue;
            // A rising edge fills the second end and a falling one the first, which gives all
            // segments a direction that follows from the winding of the faces. With z = 1, an edge
            // from 0 to 4 is met after a quarter of its length.
            ends[a.z < z] = a + (b - a) * ((z - a.z) / (b.z - a.z));
            ++nEnds;
        }
        if (nEnds == 2)
            section.push_back({ends[0].x, ends[0].y, ends[1].x, ends[1].y});
    }
    return section;
}

/// The level section of some solids: strips along x, in rows that lie one behind the other.
class Slice
{
public:
    explicit Slice(const Math::BoundingBox& extent) : yFirst_(extent.ptMin.y)
    {
        // One more than the whole rows, for the rest at the end: an extent of 10 gives 41 rows.
        rows_.resize(static_cast<size_t>((extent.ptMax.y - extent.ptMin.y) / Row) + 1);
    }

    /// All run the same way round their solid.
    void Add(const std::vector<Segment>& section)
    {
        for (const auto& [x0, y0, x1, y1] : section) {
            const bool bForward = y1 > y0;
            const float yLow = std::min(y0, y1), yHigh = std::max(y0, y1);
            // A segment may begin before the first row or end behind the last; what lies outside
            // the extent is left out.
            for (int i = std::max(GetRow(yLow), 0); i < std::ssize(rows_); ++i) {
                const float y = yFirst_ + (static_cast<float>(i) + 0.5f) * Row;
                // With the upper end left out and the lower one included, a corner shared by two
                // segments that run on in y is met once, and a segment along x not at all, so y1 -
                // y0 isn't 0 below. From 0.1 to 0.5 past yFirst_, the row middles 0.125 and 0.375
                // are crossed.
                if (y >= yHigh)
                    break;
                if (y >= yLow)
                    rows_[static_cast<size_t>(i)].crossings.emplace_back(
                        x0 + (x1 - x0) * (y - y0) / (y1 - y0), bForward ? 1 : -1);
            }
        }
    }

    /// After all sections.
    void Connect()
    {
        // To be run once, as another run would add all strips again. Rows go in order, because
        // each one is joined to the strips of the row before it.
        for (size_t i = 0; i < rows_.size(); ++i) {
            std::vector<std::pair<float, int>>& crossings = rows_[i].crossings;
            std::ranges::sort(crossings);
            // Counts how many solids surround the place, so overlapping ones give one strip: ways
            // in at 0 and 3 and ways out at 5 and 8 make a strip from 0 to 8. A hole runs the
            // other way round, brings the count back to 0 and so parts the strips. Only 0 is
            // tested, so the sign of the direction doesn't matter.
            int nDepth = 0;
            for (const auto& [x, nWay] : crossings) {
                const int nBefore = std::exchange(nDepth, nDepth + nWay);
                if (nBefore == 0)
                    rows_[i].strips.push_back({x, x, NewPiece()});
                else if (nDepth == 0)
                    rows_[i].strips.back().fTo = x;
            }
            // Strips of neighbouring rows belong together if they overlap or touch along x. A
            // piece shaped like a U starts as two, and becomes one in the row where its arms meet.
            for (const Strip& strip : rows_[i].strips) {
                areas_[strip.nPiece] += (strip.fTo - strip.fFrom) * Row;
                for (const Strip& other : i > 0 ? rows_[i - 1].strips : std::vector<Strip>()) {
                    if (other.fFrom <= strip.fTo && other.fTo >= strip.fFrom)
                        Unite(other.nPiece, strip.nPiece);
                }
            }
        }
    }

    /// Null outside.
    std::optional<size_t> FindPiece(float x, float y) const
    {
        const int nRow = GetRow(y);
        if (nRow < 0 || nRow >= std::ssize(rows_))
            return {};
        for (const Strip& strip : rows_[static_cast<size_t>(nRow)].strips) {
            if (strip.fFrom <= x && x <= strip.fTo)
                return GetRoot(strip.nPiece);
        }
        return {};
    }
    bool Contains(float x, float y) const { return FindPiece(x, y).has_value(); }
    float GetArea() const { return std::accumulate(areas_.begin(), areas_.end(), 0.0f); }

private:
    static constexpr float Row = 0.25f;
    struct Strip {
        float fFrom, fTo;
        size_t nPiece;
    };
    struct StripRow {
        /// With 1 for the way into a solid, and -1 for the way out of it, or the reverse.
        std::vector<std::pair<float, int>> crossings;
        std::vector<Strip> strips;
    };

    // Rounds down, where a plain cast would round towards 0 and put a place just before yFirst_
    // into row 0 instead of -1.
    int GetRow(float y) const { return static_cast<int>(std::floor((y - yFirst_) / Row)); }
    size_t NewPiece()
    {
        areas_.push_back(0);
        roots_.push_back(roots_.size());
        return roots_.size() - 1;
    }
    // The way to the root ends because Unite lets the higher number point to the lower one. Roots
    // may still change until Connect is through.
    size_t GetRoot(size_t nPiece) const
    {
        while (roots_[nPiece] != nPiece)
            nPiece = roots_[nPiece];
        return nPiece;
    }
    void Unite(size_t a, size_t b)
    {
        a = GetRoot(a);
        b = GetRoot(b);
        roots_[std::max(a, b)] = std::min(a, b);
    }

    float yFirst_;
    std::vector<StripRow> rows_;
    // By the number a strip got first, not by its root. That is enough for GetArea, which adds up
    // all of them.
    std::vector<float> areas_;
    std::vector<size_t> roots_;
};

/// The sections of a jaw at any level.
class Levels
{
public:
    // The extent takes in the teeth as well as the gum, since HoldsAllTeeth puts both into one
    // slice. The vertices are brought into the world once here and used again for each level.
    explicit Levels(const Jaw& jaw) : jaw_(jaw), extent_(jaw.gum->box), gum_(GetPlaces(*jaw.gum))
    {
        for (const Part& tooth : jaw.teeth) {
            extent_.Extend(tooth.box);
            teeth_.push_back(GetPlaces(tooth));
        }
    }

    Slice GetGum(float fReach) const
    {
        Slice slice(extent_);
        slice.Add(GetLevelSection(*jaw_.gum, gum_, GetHeight(fReach)));
        slice.Connect();
        return slice;
    }

    /// How much of its outline lies beside the gum, which a root has all around.
    float GetShareBeside(size_t nTooth, const Slice& gum, float fReach) const
    {
        const std::vector<Segment> section =
            GetLevelSection(jaw_.teeth[nTooth], teeth_[nTooth], GetHeight(fReach));
        // Counts segments, whatever their length, by their middles: 5 of 50 beside the gum give
        // 0.1. A level that doesn't meet the tooth gives 0, the same as a root that lies wholly in
        // the gum.
        const auto nOutside = std::ranges::count_if(section, [&gum](const Segment& s) {
            return !gum.Contains((s.x0 + s.x1) / 2, (s.y0 + s.y1) / 2);
        });
        return section.empty() ? 0 : static_cast<float>(nOutside) / static_cast<float>(section.size());
    }

    /// All teeth stand in one piece of the jaw, and so do these that nobody has cut out.
    bool HoldsAllTeeth(float fReach, std::span<const Math::Point> uncut) const
    {
        constexpr float AboveTip = 0.3f;
        Slice slice(extent_);
        slice.Add(GetLevelSection(*jaw_.gum, gum_, GetHeight(fReach)));
        std::vector<Math::Point> middles(uncut.begin(), uncut.end());
        for (size_t i = 0; i < teeth_.size(); ++i) {
            // For a level past the end of a root, the section just before its tip tells where the
            // tooth stands. With a tip at 15 and a level at 20, that is the section at 14.7.
            const float fTip = jaw_.teeth[i].GetReach(jaw_.bUpper).second - AboveTip;
            const std::vector<Segment> section =
                GetLevelSection(jaw_.teeth[i], teeth_[i], GetHeight(std::min(fReach, fTip)));
            Math::Point sum;
            for (const Segment& s : section)
                sum += Math::Point(s.x0, s.y0, 0);
            middles.push_back(sum / static_cast<float>(std::max<size_t>(section.size(), 1)));
            // Only a tooth that the level really meets may connect pieces of gum. One that ended
            // before it gives its middle and nothing else.
            if (fReach < fTip)
                slice.Add(section);
        }
        slice.Connect();
        std::optional<size_t> held;
        for (const Math::Point& middle : middles) {
            // Where the gum recedes under a short root, there is nothing to find.
            const std::optional<size_t> piece = slice.FindPiece(middle.x, middle.y);
            if (piece && held && *piece != *held)
                return false;
            held = piece ? piece : held;
        }
        // If no middle lies in a piece, nothing is held, so a level without gum or teeth fails
        // too.
        return held.has_value();
    }

private:
    float GetHeight(float fReach) const { return jaw_.bUpper ? fReach : -fReach; }

    // Kept by reference, so the jaw has to outlive this object and keep its teeth as they are.
    const Jaw& jaw_;
    Math::BoundingBox extent_;
    std::vector<Math::Point> gum_;
    std::vector<std::vector<Math::Point>> teeth_;
};

/// Of the outline of a tooth beside the gum: with more of it, its crown is cut.
constexpr float CutCrown = 0.1f;

/// How far from the teeth a crown ends. Nothing while it doesn't.
struct Margin {
    /// But for a corner of the gum line.
    std::optional<float> nearly;
    // Set only after nearly, or together with it. From then on the tooth isn't looked at again.
    std::optional<float> whole;
};

// No end is looked for in this first part of a tooth. Before its tip the section is empty, and its
// share of 0 would pass for a crown that has ended.
constexpr float ShortestCrown = 2;

/// For each tooth, up to this reach. A root may come out of thin gum farther on, so the first end counts.
std::vector<Margin> FindMargins(const Jaw& jaw, const Levels& levels, float fLast)
{
    constexpr float WholeCrown = 0.02f, Step = 0.25f, LastOfCrown = 1.5f;
    // Starts with the tooth that comes first; the others wait in the loop for their own start.
    // Without teeth the loop doesn't run.
    float fFirst = FLT_MAX;
    for (const Part& tooth : jaw.teeth)
        fFirst = std::min(fFirst, tooth.GetReach(jaw.bUpper).first + ShortestCrown);
    std::vector<Margin> margins(jaw.teeth.size());
    const auto isWhole = [](const Margin& margin) { return margin.whole.has_value(); };
    for (float fReach = fFirst; fReach <= fLast && !std::ranges::all_of(margins, isWhole); fReach += Step) {
        const Slice gum = levels.GetGum(fReach);
        for (size_t i = 0; i < margins.size(); ++i) {
            Margin& margin = margins[i];
            if (margin.whole || fReach < jaw.teeth[i].GetReach(jaw.bUpper).first + ShortestCrown)
                continue;
            const float fBeside = levels.GetShareBeside(i, gum, fReach);
            if (!margin.nearly && fBeside <= CutCrown)
                margin.nearly = fReach;
            // If 0.08 of the outline lies beside the gum at 8 and it never gets down to 0.02, the
            // crown counts as ended at 9.5. So a gap that stays in the gum line can't push the end
            // all the way to fLast.
            if (margin.nearly && (fBeside <= WholeCrown || fReach >= *margin.nearly + LastOfCrown))
                margin.whole = fReach;
        }
    }
    return margins;
}

// The gum and the teeth as Part holds them, uncut and at their start, in the form that the
// searches for crowns and gum take.
StageRecipe MakeRecipe(const Jaw& jaw)
{
    const auto getPart = [](const Part& part) {
        return StagePart{.pMesh = part.pMesh, .place = part.toWorld, .nFdiNumber = part.nFdiNumber};
    };
    StageRecipe recipe;
    recipe.gingiva = {getPart(*jaw.gum)};
    std::ranges::transform(jaw.teeth, std::back_inserter(recipe.teeth), getPart);
    return recipe;
}

/// Places on the crowns that nobody has cut out, in the world.
std::vector<Math::Point> FindUncutTeeth(const Jaw& jaw)
{
    // The search gives its places in the gum's own coordinates, so they still have to be brought
    // into the world.
    std::vector<Math::Point> places;
    for (const Geometry::ScanPlace& crown :
         FindUncutCrowns(MakeRecipe(jaw), Geometry::GetWayToRoots(jaw.bUpper)))
        places.push_back(crown.place * jaw.gum->toWorld);
    return places;
}

/// By their indices, from 0 to 31. Those before a doubt are only the ones that sink.
TeethAtGum FindDoubtfulGum(const Jaw& jaw, const std::optional<Geometry::HolderClipPlane>& plane)
{
    if (!jaw.gum || jaw.teeth.empty())
        return {};
    StageRecipe recipe = MakeRecipe(jaw);
    // Only the centre of the plane is used; the direction is the level one of the jaw, whatever
    // way the plane itself is turned.
    if (plane)
        recipe.cut.emplace().SetFromPointAndNormal(plane->centre, Geometry::GetWayToRoots(jaw.bUpper));
    TeethAtGum teeth = FindTeethAtGum(recipe, Geometry::GetWayToRoots(jaw.bUpper));
    // Keeps a tooth that sinks by 0.8 and drops one that sinks by 0.3. This compares tooth
    // numbers, so it has to come before they are turned into indices below.
    std::erase_if(teeth.beforeDoubt, [&jaw](uint32_t nNumber) {
        // In millimetres.
        constexpr float Least = 0.5f;
        return std::ranges::none_of(jaw.teeth, [&](const Part& tooth) {
            return tooth.nFdiNumber == nNumber && tooth.GetIntrusion(jaw.bUpper) > Least;
        });
    });
    for (std::vector<uint32_t>* pTeeth : {&teeth.below, &teeth.besideUncut, &teeth.beforeDoubt})
        std::ranges::transform(*pTeeth, pTeeth->begin(), Geometry::GetIndexOfFdiNumber);
    return teeth;
}

/// The plate of a base begins all at once, and a plane just behind its beginning would leave a skin of it
/// around the model, which breaks off. So far the plane has to move.
float FindWayOffSkin(const Levels& levels, float fReach)
{
    // In millimetres, and square ones: gum alone grows by less.
    constexpr float Skin = 1, LeastPlate = 200;
    // What the section gains over the last millimetre before the level. From 900 at 19 to 2400 at
    // 20 it is 1500, far over the limit, so a plane at 20 has to move.
    const auto getGrowth = [&](float fWay) {
        return levels.GetGum(fReach + fWay).GetArea() - levels.GetGum(fReach + fWay - Skin).GetArea();
    };
    // Moves to where the section grows least, at most 1 towards the teeth or 2 towards the base.
    // Of equal ones the first in the list wins, so a way back towards the teeth is preferred.
    return getGrowth(0) < LeastPlate
               ? 0
               : std::ranges::min({-1.0f, -0.5f, 0.5f, 1.0f, 1.5f, 2.0f}, {}, getGrowth);
}

/// As a scan would show it: what of a tooth lies in the gum isn't seen.
Geometry::GeometryObjectRef JoinParts(const Jaw& jaw)
{
    const auto pWhole = Utils::MakeRef<GeometryObject>(nullptr);
    pWhole->SetType(jaw.bUpper ? Types::UpperJawModel : Types::GetLowerJawModelType());
    std::vector<Geometry::Vertex>& vertices = pWhole->vecVertices;
    std::vector<Geometry::Face>& faces = pWhole->vecFaces;
    const auto add = [&](const Part& part) {
        const auto nFirst = static_cast<uint32_t>(vertices.size());
        for (const Math::Point& place : GetPlaces(part))
            vertices.emplace_back(place);
        for (Geometry::Face face : part.pMesh->vecFaces) {
            // The vertices of a part follow those of the parts before it: behind a tooth with 1000
            // vertices, number 5 becomes 1005.
            for (uint32_t& v : face.nVertices)
                v += nFirst;
            faces.push_back(face);
        }
    };
    std::ranges::for_each(jaw.teeth, add);
    if (jaw.gum) {
        // The gum is searched with its vertices as they are stored, so the teeth have to come into
        // its coordinates.
        const Math::Matrix toGum = Math::Inverse(jaw.gum->toWorld);
        std::vector<Math::Point> places;
        for (const Geometry::Vertex& vertex : vertices)
            places.push_back(vertex.ptPosition * toGum);
        const std::vector<uint8_t> inGum =
            Geometry::FindPlacesWithin(places, jaw.gum->pMesh->vecVertices, jaw.gum->pMesh->vecFaces);
        // A face goes only if all its corners lie in the gum, so those that cross the gum line
        // stay and no gap opens there. The gum is added after this, because inGum knows only the
        // vertices of the teeth.
        std::erase_if(faces, [&](const Geometry::Face& face) {
            return std::ranges::all_of(face.nVertices, [&](uint32_t v) { return inGum[v] != 0; });
        });
        add(*jaw.gum);
    }
    pWhole->CalculateBoundBox();
    return pWhole;
}

// Each jaw has a whole sentence of its own, so that a translation needn't put one together. The
// macro only marks the text; the lookup happens when this is called.
QString DescribeWrongFrame(bool bUpper)
{
    return QCoreApplication::translate(
        "Aligners", bUpper
                        ? QT_TRANSLATE_NOOP("Aligners", "The teeth of the upper jaw don't point down, so its "
                                                        "models can't get a level base. Turn the jaws in the "
                                                        "program that made this set-up, and open it again.")
                        : QT_TRANSLATE_NOOP("Aligners", "The teeth of the lower jaw don't point up, so its "
                                                        "models can't get a level base. Turn the jaws in the "
                                                        "program that made this set-up, and open it again."));
}

QString DescribeHollow(bool bUpper)
{
    return QCoreApplication::translate(
        "Aligners", bUpper ? QT_TRANSLATE_NOOP("Aligners", "The upper jaw of this set-up is hollow, so its "
                                                           "models can't get a base. Make the set-up from "
                                                           "the scan, or from a solid model.")
                           : QT_TRANSLATE_NOOP("Aligners", "The lower jaw of this set-up is hollow, so its "
                                                           "models can't get a base. Make the set-up from "
                                                           "the scan, or from a solid model."));
}

/// Along their row, from one side of the two teeth in the middle to the other.
std::optional<float> FindWidthOfMiddleTeeth(const Jaw& jaw)
{
    const Part* teeth[2] = {};
    for (const Part& tooth : jaw.teeth) {
        const uint32_t nQuadrant = tooth.nFdiNumber / 10;
        // Numbers that end in 1 stand next to the middle. Quadrants 1 and 4 are on one side of the
        // mouth, so 11 and 41 take the second place, 21 and 31 the first.
        if (tooth.nFdiNumber % 10 == 1)
            teeth[nQuadrant == 1 || nQuadrant == 4] = &tooth;
    }
    if (!teeth[0] || !teeth[1])
        return {};
    // The row is taken to run from the middle of one tooth to that of the other, so a jaw that is
    // turned about z gives the same width. If one tooth lies from -8.5 to 0 along it and the other
    // from 0 to 8.5, that is 17.
    const Math::Vector along = Math::GetUnit(teeth[0]->box.GetCenter() - teeth[1]->box.GetCenter());
    double fFirst = DBL_MAX, fLast = -DBL_MAX;
    for (const Part* pTooth : teeth) {
        for (const Math::Point& place : GetPlaces(*pTooth)) {
            const double fPlace = along.Dot(place);
            fFirst = std::min(fFirst, fPlace);
            fLast = std::max(fLast, fPlace);
        }
    }
    return static_cast<float>(fLast - fFirst);
}

} // namespace

// The checks go from the gravest on: a hollow jaw or one scan for both ends them at once, as what
// follows would mean little. A tilted jaw is worded as wrong and a lean only as a doubt, and the
// lean is asked for only if no jaw is tilted.
Geometry::StanceWords DescribeSetUpStance(const Geometry::Geometry& document)
{
    std::array<Geometry::GeometryObjectRef, 2> wholes;
    std::array<bool, 2> hollow{};
    // Both jaws at once, each writing only to its own places: 0 is the upper one, 1 the lower. A
    // jaw without teeth leaves its whole null and takes no part in the comparisons.
    Utils::ForBlocks(wholes.size(), 1, [&](size_t i, size_t) {
        const Jaw jaw(document, i == 0);
        if (jaw.teeth.empty())
            return;
        wholes[i] = JoinParts(jaw);
        hollow[i] = jaw.gum &&
                    Geometry::LooksHollow(jaw.gum->pMesh->vecVertices, jaw.gum->pMesh->vecFaces, !jaw.bUpper);
    });
    // The teeth of a hollow one seem to look anywhere.
    if (const auto first = std::ranges::find(hollow, true); first != hollow.end())
        return {.wrong = DescribeHollow(first == hollow.begin()).toStdWString()};
    std::vector<const GeometryObject*> jaws;
    for (const Geometry::GeometryObjectRef& pWhole : wholes) {
        if (pWhole)
            jaws.push_back(pWhole.get());
    }
    if (Geometry::AreOfOneScan(jaws))
        return {.wrong = QCoreApplication::translate("Aligners", "Both jaws of this set-up have the same "
                                                                 "scan. Make the set-up anew, with the right "
                                                                 "scan for each of them.")
                             .toStdWString()};
    Geometry::StanceWords words;
    QStringList doubts;
    if (const GeometryObject* pTilted = Geometry::FindTiltedJaw(jaws))
        words.wrong = DescribeWrongFrame(pTilted->IsUpperJawObject()).toStdWString();
    else if (!Geometry::DescribeLean(jaws, false).isEmpty())
        doubts << QCoreApplication::translate(
            "Aligners",
            "The jaws of this set-up lean, so their models are much higher on one side than on the "
            "other. To change that, turn the jaws in the program that made this set-up, and open it again.");
    // By nature the upper ones are wider by half.
    const std::optional<float> upper = FindWidthOfMiddleTeeth(Jaw(document, true)),
                               lower = FindWidthOfMiddleTeeth(Jaw(document, false));
    // Needs both middle teeth in both jaws. Widths of 17 above and 11 below raise no doubt, and
    // neither do equal ones.
    if (upper && lower && *lower > *upper)
        doubts << QCoreApplication::translate(
            "Aligners",
            "The jaws of this set-up seem to be exchanged: the lower middle teeth are wider than the "
            "upper ones. If so, make the set-up anew, with the right scan for each of them.");
    words.doubt = doubts.join("\n").toStdWString();
    return words;
}

// Gives the z of the plane in the world, or nothing for a jaw without teeth. First comes the
// nearest reach that spares all crowns, then a search from there towards the base for a level
// where the model holds together.
std::optional<float> ProposeMergeHeight(const Geometry::Geometry& document, bool bUpper)
{
    // In millimetres.
    constexpr float Step = 0.5f;
    constexpr float BelowMargins = 2, ThinnestSkin = 2.5f, LeastCutOff = 0.5f;
    const Jaw jaw(document, bUpper);
    if (jaw.teeth.empty())
        return {};
    // The tip that lies farthest towards the base, as the plane has to pass behind even the
    // shortest tooth.
    float fCrowns = -FLT_MAX;
    for (const Part& tooth : jaw.teeth)
        fCrowns = std::max(fCrowns, tooth.GetReach(bUpper).first);
    if (!jaw.gum)
        return bUpper ? fCrowns + Geometry::LongestCrown : -fCrowns - Geometry::LongestCrown;

    const Levels levels(jaw);
    // Some gum has to remain behind the plane, or there would be nothing to cut off.
    const float fEnd = jaw.gum->GetReach(bUpper).second - LeastCutOff;
    const std::vector<Margin> margins = FindMargins(jaw, levels, fEnd);
    float fNearest = fCrowns + ShortestCrown;
    const std::vector<Math::Point> uncut = FindUncutTeeth(jaw);
    for (const Math::Point& place : uncut)
        fNearest = std::max(fNearest, (bUpper ? place.z : -place.z) + BelowMargins);
    for (size_t i = 0; i < margins.size(); ++i) {
        const float fIntruded = jaw.teeth[i].GetIntrusion(bUpper);
        // A crown that ends at 10 and sinks by 1.5 asks for 13.5, so that it stays clear of the
        // plane at the end of its treatment too. One without an end asks for more than fEnd, and
        // is held back below.
        fNearest = std::max(fNearest, margins[i].whole.value_or(fEnd) + fIntruded + BelowMargins);
    }
    fNearest += FindWayOffSkin(levels, fNearest);
    // After all that adds to the reach, including the way off the skin, so that the plane can't
    // leave the gum.
    fNearest = std::min(fNearest, fEnd);
    for (float fReach = fNearest; fReach <= fEnd; fReach += Step) {
        // The model has to hold together both at the cut and 2.5 before it: a plane at 14 is
        // tested at 14 and at 11.5. Otherwise a thin bridge right at the plane would be enough.
        if (levels.HoldsAllTeeth(fReach, uncut) && levels.HoldsAllTeeth(fReach - ThinnestSkin, uncut))
            return bUpper ? fReach : -fReach;
    }
    // No level holds all teeth, so the nearest one that spares the crowns is still proposed.
    return bUpper ? fNearest : -fNearest;
}

QStringList DescribeDoubtfulGum(const Geometry::Geometry& document)
{
    const Geometry::CaseSections& sections = document.GetSections();
    std::array<TeethAtGum, 2> jaws;
    Utils::ForBlocks(2, 1, [&](size_t i, size_t) {
        const bool bUpper = i == 0;
        jaws[i] = FindDoubtfulGum(Jaw(document, bUpper),
                                  bUpper ? sections.upperMergePlane : sections.lowerMergePlane);
    });
    QStringList lines;
    // Joins the teeth of both jaws, the upper ones first, into one line for each kind of doubt; a
    // kind without teeth gives no line.
    const auto add = [&](std::vector<uint32_t> TeethAtGum::*pTeeth, const char* text) {
        std::vector<uint32_t> teeth = jaws[0].*pTeeth;
        std::ranges::copy(jaws[1].*pTeeth, std::back_inserter(teeth));
        if (!teeth.empty())
            lines += QCoreApplication::translate("Aligners", text).arg(Brackets::ListTeeth(teeth));
    };
    add(&TeethAtGum::below,
        QT_TRANSLATE_NOOP("Aligners",
                          "Next to these teeth, gum, cheek or a tooth that wasn't cut out stands higher "
                          "than they do: %1. An aligner may not fit there. If it is a tooth, make the "
                          "set-up anew and cut it out too, so that the gum around it is trimmed. If it is "
                          "gum or cheek, cut it off the scan, and make the set-up anew."));
    add(&TeethAtGum::besideUncut,
        QT_TRANSLATE_NOOP(
            "Aligners", "Next to these teeth stands one that wasn't cut out, and gum or cheek is higher than "
                        "that: %1. An aligner may not fit there. Make the set-up anew and cut that tooth out "
                        "too, so that the gum around it is trimmed."));
    add(&TeethAtGum::beforeDoubt,
        QT_TRANSLATE_NOOP("Aligners", "What stands behind these teeth sinks with them like gum, but may be a "
                                      "tooth: %1. If it is one, make the set-up anew and cut it out too."));
    return lines;
}

// Without a plane or a gum the result stays as it was made, with no teeth in it.
MergeCutCheck CheckMergePlane(const Geometry::Geometry& document, bool bUpper)
{
    const Geometry::CaseSections& sections = document.GetSections();
    const std::optional<Geometry::HolderClipPlane>& quad =
        bUpper ? sections.upperMergePlane : sections.lowerMergePlane;
    const Jaw jaw(document, bUpper);
    MergeCutCheck check;
    if (!quad || !jaw.gum)
        return check;
    const float fReach = bUpper ? quad->centre.z : -quad->centre.z;
    const Levels levels(jaw);
    const Slice gum = levels.GetGum(fReach);
    check.bMissesGum = gum.GetArea() == 0;
    // Up to the very end of the gum, as a plane set by hand may lie farther out than a proposed
    // one.
    const std::vector<Margin> margins = FindMargins(jaw, levels, jaw.gum->GetReach(bUpper).second);
    for (size_t i = 0; i < jaw.teeth.size(); ++i) {
        const uint32_t nNumber = jaw.teeth[i].nFdiNumber;
        // A crown is cut if the plane lies before its end and enough of the tooth shows beside the
        // gum there. With an end at 9, a plane at 7 and a share of 0.3 the tooth is listed; a
        // plane before its tip meets nothing of it and isn't counted. A tooth without an end
        // compares as false, so it isn't listed either.
        if (margins[i].nearly > fReach && levels.GetShareBeside(i, gum, fReach) > CutCrown)
            check.teeth.push_back(Geometry::GetIndexOfFdiNumber(nNumber));
    }
    return check;
}

// One sentence for both jaws, the upper teeth first, or an empty text if no crown is cut.
QString DescribeCutCrowns(const Geometry::Geometry& document)
{
    std::array<std::vector<uint32_t>, 2> jaws;
    Utils::ForBlocks(2, 1, [&](size_t i, size_t) { jaws[i] = CheckMergePlane(document, i == 0).teeth; });
    std::vector<uint32_t>& teeth = jaws[0];
    teeth.insert(teeth.end(), jaws[1].begin(), jaws[1].end());
    if (teeth.empty())
        return {};
    return QCoreApplication::translate("Aligners", "The planes cut the crowns of these teeth: %1. Place them "
                                                   "nearer to the base by a right click, and cut again.")
        .arg(Brackets::ListTeeth(teeth));
}

} // namespace Kiru::Aligners
