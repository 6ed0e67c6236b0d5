/*
 * Replaces flat fillings of holes by curved ones that go on from the surface around. RoundFilling
 * takes the filling faces off the end of the list, sorts them by hole and gives each hole to a
 * Patch with the faces that touch it. The patch adds vertices in Refine and moves them in Bend,
 * mostly twice, since both depend on the shape so far. Vertices that were there, with local
 * numbers below nFixed_, stay in place throughout. Append writes the result to the surface; if it
 * is almost flat or a needle, the flat faces go back instead.
 */
#include "kiru/surface/repair/roundfilling.h"

#include "kiru/math/edgekey.h"
#include "kiru/surface/meshparts.h"

#include <algorithm>
#include <cmath>
#include <iterator>
#include <map>
#include <numbers>
#include <unordered_map>
#include <unordered_set>

namespace Kiru::Geometry
{

namespace
{

using Math::PointD;
using Math::VectorD;
using Corners = std::array<uint32_t, 3>;

/// In millimetres. A filling is smoother than a scan.
constexpr double ShortestEdge = 0.7;

/// The filling and the faces of the surface around it.
class Patch
{
public:
    Patch(std::span<const Vertex> vertices, std::span<const Face> filling, std::span<const Face> around);

    /// Adds vertices, until the edges within are about as long as those around. False when there are none.
    bool Refine();
    /// Moves them to where the surface bends least, without a crease at the rim.
    void Bend();

    /// How far it stands out of the flat filling, or dives below it.
    double GetRelief() const { return fRelief_; }
    /// Whether a vertex went further than half a ball over a hole of this size reaches.
    bool IsNeedle() const { return fWay_ * fWay_ * std::numbers::pi > fFlatArea_; }
    void Append(std::vector<Vertex>& vertices, std::vector<Face>& faces, const Face& like) const;

private:
    /// How much the surface bends at a vertex, as a sum over itself and its neighbours.
    struct Bending {
        // By local number. They add up to zero but for rounding, so a shift of all places changes
        // nothing, and Bend may count from the first place.
        std::vector<std::pair<uint32_t, double>> weights;
        double fArea;
    };

    bool SplitFaces();
    bool TurnEdges();
    /// Twice as long as the face is large.
    VectorD GetNormal(const Corners& corners) const;
    /// Of the angle at that corner.
    double GetCotangent(const Corners& corners, size_t nCorner) const;
    std::vector<Bending> MeasureBending() const;

    size_t nFixed_;
    std::vector<PointD> places_;
    /// The length of edges that is wanted at each vertex.
    std::vector<double> lengths_;
    std::vector<Corners> filling_;
    std::vector<Corners> around_;
    /// In the surface, of the vertices that were there.
    std::vector<uint32_t> numbers_;
    /// Across the hole, with the length 1.
    VectorD across_;
    // Before anything is refined. A round hole with a radius of 10 mm has 314 square millimetres,
    // so IsNeedle holds once fWay_ is over 10.
    double fFlatArea_ = 0;
    double fRelief_ = 0;
    /// The furthest that a vertex can have moved.
    double fWay_ = 0;
};

Patch::Patch(std::span<const Vertex> vertices, std::span<const Face> filling, std::span<const Face> around)
{
    // Filling and surroundings get their local numbers from one map, so a vertex at the rim is one
    // place for both, and the bending goes on across it.
    std::unordered_map<uint32_t, uint32_t> locals;
    const auto number = [&](const Face& face) {
        Corners corners{};
        for (size_t i = 0; i < 3; ++i) {
            const auto [at, bNew] =
                locals.try_emplace(face.nVertices[i], static_cast<uint32_t>(places_.size()));
            if (bNew) {
                places_.emplace_back(vertices[face.nVertices[i]].ptPosition);
                numbers_.push_back(face.nVertices[i]);
            }
            corners[i] = at->second;
        }
        return corners;
    };
    for (const Face& face : filling) {
        const Corners corners = number(face);
        filling_.push_back(corners);
        across_ += GetNormal(corners);
        fFlatArea_ += GetNormal(corners).Length() / 2;
    }
    across_ = Math::GetUnit(across_);
    for (const Face& face : around)
        around_.push_back(number(face));
    // Must follow the numbering of both lists and come before Refine adds places.
    nFixed_ = places_.size();
    std::vector<int> counts(nFixed_);
    lengths_.resize(nFixed_);
    for (const Corners& corners : around_) {
        for (size_t i = 0; i < 3; ++i) {
            const uint32_t a = corners[i], b = corners[(i + 1) % 3];
            for (const uint32_t v : {a, b}) {
                lengths_[v] += (places_[a] - places_[b]).Length();
                ++counts[v];
            }
        }
    }
    // A vertex without a face around has a count of zero; the 1 avoids dividing by it, and the
    // vertex gets ShortestEdge. A mean of 0.4 becomes 0.7 as well.
    for (size_t v = 0; v < nFixed_; ++v)
        lengths_[v] = std::max(lengths_[v] / std::max(counts[v], 1), ShortestEdge);
}

bool Patch::SplitFaces()
{
    const size_t nFaces = filling_.size();
    for (size_t f = 0; f < nFaces; ++f) {
        const Corners corners = filling_[f];
        const auto& [a, b, c] = corners;
        const PointD middle = (places_[a] + places_[b] + places_[c]) / 3.0;
        const double fLength = (lengths_[a] + lengths_[b] + lengths_[c]) / 3;
        // Each corner must be far enough from the middle, or narrow faces would be cut into
        // slivers. With 0.7 wanted at all corners, an equilateral face is split from a side of
        // about 0.86.
        const bool bLarge = std::ranges::all_of(corners, [&](uint32_t v) {
            return std::numbers::sqrt2 * (places_[v] - middle).Length() > std::max(fLength, lengths_[v]);
        });
        if (!bLarge)
            continue;
        const auto nNew = static_cast<uint32_t>(places_.size());
        // The new vertex lies within the face, so no edge is cut, and the rim still fits the
        // surface.
        places_.push_back(middle);
        lengths_.push_back(fLength);
        filling_[f] = {a, b, nNew};
        filling_.push_back({b, c, nNew});
        filling_.push_back({c, a, nNew});
    }
    return filling_.size() > nFaces;
}

VectorD Patch::GetNormal(const Corners& corners) const
{
    const auto& [a, b, c] = corners;
    return (places_[b] - places_[a]).Cross(places_[c] - places_[a]);
}

double Patch::GetCotangent(const Corners& corners, size_t nCorner) const
{
    const PointD& at = places_[corners[nCorner]];
    const VectorD u = places_[corners[(nCorner + 1) % 3]] - at, v = places_[corners[(nCorner + 2) % 3]] - at;
    // Only for faces without an area. A lower bound would pull the vertices beside a long edge along it.
    constexpr double Steepest = 1e6;
    const double fSine = u.Cross(v).Length(), fCosine = u.Dot(v);
    // 45 degrees give 1, 90 give 0 and 135 give -1. The comparison comes first, so that a sine of
    // zero is never divided by.
    return fSine * Steepest > std::abs(fCosine) ? fCosine / fSine : std::copysign(Steepest, fCosine);
}

bool Patch::TurnEdges()
{
    // At a square the sum is 0, and rounding could turn its edge back and forth. Two angles of 100
    // degrees give -0.35 and turn; two of 80 give 0.35 and don't.
    constexpr double Slack = 1e-6;
    // Of both lists: a turned edge mustn't join two vertices that have an edge already, even one
    // outside the filling, or too many faces would meet there.
    std::unordered_set<uint64_t> edges;
    std::unordered_map<uint64_t, std::array<uint32_t, 2>> sides;
    for (const auto* pFaces : {&around_, &filling_}) {
        for (const Corners& corners : *pFaces) {
            for (size_t i = 0; i < 3; ++i)
                edges.insert(Math::GetEdgeKey(corners[i], corners[(i + 1) % 3]));
        }
    }
    std::vector<bool> turned(filling_.size());
    bool bTurned = false;
    for (uint32_t f = 0; f < filling_.size(); ++f) {
        for (uint32_t i = 0; i < 3; ++i) {
            const uint64_t nKey = Math::GetEdgeKey(filling_[f][i], filling_[f][(i + 1) % 3]);
            // The first face at an edge is noted with its side, and the second finds it. An edge
            // with only one face in the filling, as at the rim, is left alone.
            const auto [at, bNew] = sides.try_emplace(nKey, std::array{f, i});
            if (bNew)
                continue;
            const auto [g, k] = at->second;
            // What sides has noted no longer fits a face that was turned; it waits for the next
            // call.
            if (turned[f] || turned[g])
                continue;
            // The shared edge runs from a to b; c and d lie across from it in f and g. The
            // insertion comes last in the condition, since it marks the edge from c to d as taken.
            const uint32_t a = filling_[f][i], b = filling_[f][(i + 1) % 3], c = filling_[f][(i + 2) % 3],
                           d = filling_[g][(k + 2) % 3];
            // The two angles across the edge make up more than half a turn.
            if (GetCotangent(filling_[f], (i + 2) % 3) + GetCotangent(filling_[g], (k + 2) % 3) > -Slack ||
                !edges.insert(Math::GetEdgeKey(c, d)).second)
                continue;
            filling_[f] = {a, d, c};
            filling_[g] = {d, b, c};
            turned[f] = turned[g] = bTurned = true;
            break;
        }
    }
    return bTurned;
}

bool Patch::Refine()
{
    constexpr int MostRounds = 12, MostTurns = 30;
    for (int nRound = 0; nRound < MostRounds; ++nRound) {
        // Splitting leaves the old edges long; turning them gives the next round better faces to
        // split. The last round turns edges even if it splits nothing.
        const bool bSplit = SplitFaces();
        for (int nTurn = 0; nTurn < MostTurns && TurnEdges(); ++nTurn) {
        }
        if (!bSplit)
            break;
    }
    return places_.size() > nFixed_;
}

std::vector<Patch::Bending> Patch::MeasureBending() const
{
    // In square millimetres.
    constexpr double SmallestArea = 1e-4;
    std::vector<std::map<uint32_t, double>> weights(places_.size());
    std::vector<double> areas(places_.size());
    // The faces around count too: that ties the bending at the rim to the surface, and so prevents
    // a crease.
    for (const auto* pFaces : {&filling_, &around_}) {
        for (const Corners& corners : *pFaces) {
            const double fArea = GetNormal(corners).Length() / 2;
            for (size_t i = 0; i < 3; ++i) {
                const uint32_t a = corners[i], b = corners[(i + 1) % 3];
                const double fWeight = GetCotangent(corners, (i + 2) % 3) / 2;
                areas[a] += fArea / 3;
                weights[a][b] += fWeight;
                weights[a][a] -= fWeight;
                weights[b][a] += fWeight;
                weights[b][b] -= fWeight;
            }
        }
    }
    std::vector<bool> inFilling(places_.size());
    for (const Corners& corners : filling_) {
        for (const uint32_t v : corners)
            inFilling[v] = true;
    }
    std::vector<Bending> bendings;
    for (size_t v = 0; v < places_.size(); ++v) {
        // The rim is included. The outer corners of the faces around are not, as some of their own
        // faces may not be in the patch.
        if (inFilling[v])
            bendings.push_back({{weights[v].begin(), weights[v].end()}, std::max(areas[v], SmallestArea)});
    }
    return bendings;
}

void Patch::Bend()
{
    constexpr int MostSteps = 3000;
    constexpr double Rest = 1e-8;
    // Measured once and kept while the vertices move. So the forces are linear in the places,
    // which the steps below need.
    const std::vector<Bending> bendings = MeasureBending();
    // The gradient of the sum of all squares.
    const auto getForces = [&](const std::vector<VectorD>& places) {
        std::vector<VectorD> forces(places.size());
        for (const Bending& bending : bendings) {
            VectorD sum;
            for (const auto& [v, w] : bending.weights)
                sum += places[v] * w;
            sum = sum / bending.fArea;
            // The factor 2 of the gradient is left out, which doesn't shift the place of rest.
            // Fixed vertices get no force.
            for (const auto& [v, w] : bending.weights) {
                if (v >= nFixed_)
                    forces[v] += sum * w;
            }
        }
        return forces;
    };
    const auto multiply = [](const std::vector<VectorD>& a, const std::vector<VectorD>& b) {
        double fSum = 0;
        for (size_t i = 0; i < a.size(); ++i)
            fSum += a[i].Dot(b[i]);
        return fSum;
    };
    // Of one vertex alone.
    std::vector<double> stiffness(places_.size());
    for (const Bending& bending : bendings) {
        for (const auto& [v, w] : bending.weights)
            stiffness[v] += w * w / bending.fArea;
    }
    // Evens out the forces, as vertices with small faces are far stiffer than others and would
    // slow down the search.
    const auto soften = [&](std::vector<VectorD> forces) {
        for (size_t v = nFixed_; v < forces.size(); ++v)
            forces[v] = forces[v] / stiffness[v];
        return forces;
    };
    std::vector<VectorD> places;
    for (const PointD& p : places_)
        places.push_back(p - places_.front());
    std::vector<VectorD> rest = getForces(places);
    for (VectorD& force : rest)
        force = -force;
    std::vector<VectorD> soft = soften(rest), way = soft;
    double fRest = multiply(rest, soft);
    // Relative to the start, and of squares: the forces fall to about a ten-thousandth. With no
    // vertex to move both numbers are zero, and the loop doesn't run.
    const double fEnough = Rest * fRest;
    for (int nStep = 0; nStep < MostSteps && fRest > fEnough; ++nStep) {
        // Conjugate gradients: each step goes to the lowest point along way, and the next way
        // keeps a share of the old one, so that earlier steps aren't undone. As way is zero at
        // fixed vertices, this gives just the change of the forces.
        const std::vector<VectorD> forces = getForces(way);
        const double fStep = fRest / multiply(way, forces);
        for (size_t v = nFixed_; v < places.size(); ++v) {
            places[v] += way[v] * fStep;
            rest[v] -= forces[v] * fStep;
        }
        soft = soften(rest);
        const double fNext = multiply(rest, soft);
        for (size_t v = nFixed_; v < places.size(); ++v)
            way[v] = soft[v] + way[v] * (fNext / fRest);
        fRest = fNext;
    }
    double fWay = 0;
    for (size_t v = nFixed_; v < places.size(); ++v) {
        const PointD place = places_.front() + places[v];
        fWay = std::max(fWay, (place - places_[v]).Length());
        fRelief_ = std::max(fRelief_, std::abs(across_.Dot(place - places_[v])));
        places_[v] = place;
    }
    // A sum over the calls: 3 mm in the first and 1 in the second make 4, and no vertex can have
    // gone further.
    fWay_ += fWay;
}

void Patch::Append(std::vector<Vertex>& vertices, std::vector<Face>& faces, const Face& like) const
{
    std::vector<uint32_t> numbers = numbers_;
    for (size_t v = nFixed_; v < places_.size(); ++v) {
        numbers.push_back(static_cast<uint32_t>(vertices.size()));
        vertices.emplace_back(Math::Point(places_[v]));
    }
    for (const Corners& corners : filling_) {
        // Takes over what else a face holds from like, which mustn't lie in faces itself, as
        // growing may move them.
        Face& face = faces.emplace_back(like);
        for (size_t i = 0; i < 3; ++i)
            face.nVertices[i] = numbers[corners[i]];
    }
}

} // namespace

void RoundFilling(std::vector<Vertex>& vertices, std::vector<Face>& faces, size_t nFirstFace)
{
    // In millimetres.
    constexpr double LeastRelief = 0.1;
    const std::vector<Face> filling(faces.begin() + static_cast<std::ptrdiff_t>(nFirstFace), faces.end());
    faces.resize(nFirstFace);
    struct Hole {
        std::vector<Face> filling;
        std::vector<Face> around;
    };
    std::map<uint32_t, Hole> holes;
    constexpr uint32_t None = UINT32_MAX;
    std::vector<uint32_t> holeAt(vertices.size(), None);
    const std::vector<uint32_t> parts = NumberParts(filling, static_cast<uint32_t>(vertices.size()));
    for (size_t f = 0; f < filling.size(); ++f) {
        holes[parts[f]].filling.push_back(filling[f]);
        for (const uint32_t v : filling[f].nVertices)
            holeAt[v] = parts[f];
    }
    for (const Face& face : faces) {
        const auto& [a, b, c] = face.nVertices;
        // It may lie between several.
        const uint32_t first = holeAt[a], second = holeAt[b], third = holeAt[c];
        // Each hole gets a face once, or its edges would weigh double in the bending. With 2, 2
        // and 5 it goes to the holes 2 and 5.
        if (first != None)
            holes[first].around.push_back(face);
        if (second != None && second != first)
            holes[second].around.push_back(face);
        if (third != None && third != first && third != second)
            holes[third].around.push_back(face);
    }
    for (const auto& [nPart, hole] : holes) {
        Patch patch(vertices, hole.filling, hole.around);
        // If nothing was added, the relief stays 0 and the flat faces go back.
        if (patch.Refine()) {
            patch.Bend();
            // A needle may be kilometres long, and would never be fine enough.
            if (!patch.IsNeedle()) {
                patch.Refine();
                patch.Bend();
            }
        }
        if (patch.GetRelief() > LeastRelief && !patch.IsNeedle())
            patch.Append(vertices, faces, hole.filling.front());
        else
            std::ranges::copy(hole.filling, std::back_inserter(faces));
    }
}

} // namespace Kiru::Geometry
