/*
 * Fills places anew where faces lie folded onto one another in a plane. Fill finds the folded
 * faces by the edges they share and, from the largest down, lets each one not yet taken claim all
 * free faces in its plane; what is left of their sides after cancelling goes to the FaceFiller.
 * Unclaimed faces are carried over, and pairs that cover each other back to back are dropped at
 * the end. The old list must stay unchanged until then, since taken_ and folded refer to it by
 * number.
 */
#include "kiru/mesh/boolean/flatplaces.h"

#include "kiru/math/edgekey.h"
#include "kiru/mesh/boolean/facefiller.h"
#include "kiru/mesh/boolean/workingmesh.h"

#include <algorithm>
#include <functional>
#include <map>

namespace Kiru::Mesh::Boolean
{

namespace
{

using Math::PointD;
using Math::VectorD;

/// In millimetres.
constexpr double Flat = 1e-4;

class FlatPlaces
{
public:
    FlatPlaces(std::span<const Math::Point> points, std::vector<ResultFace>& faces)
        : points_(points), faces_(faces), taken_(faces.size())
    {
    }

    void Fill()
    {
        std::vector<std::pair<uint64_t, uint32_t>> atEdges;
        for (uint32_t f = 0; f < faces_.size(); ++f) {
            for (int k = 0; k < 3; ++k)
                atEdges.emplace_back(Math::GetEdgeKey(GetSide(f, k).first, GetSide(f, k).second), f);
        }
        std::ranges::sort(atEdges);
        std::vector<uint32_t> folded;
        for (auto from = atEdges.begin(), to = from; from != atEdges.end(); from = to) {
            to =
                std::find_if(from, atEdges.end(), [from](const auto& at) { return at.first != from->first; });
            // Two faces at an edge are ordinary unless they are folded shut, while more than two
            // always count. A face can get in by several edges; taken_ keeps it from being filled
            // twice.
            if (to - from > 2 || (to - from == 2 && AreFlush(from[0].second, from[1].second))) {
                for (; from != to; ++from)
                    folded.push_back(from->second);
            }
        }
        if (folded.empty())
            return;
        // The largest tell best what is flat.
        std::ranges::sort(folded, std::greater(),
                          [this](uint32_t f) { return std::pair(GetNormal(f).Length(), f); });
        for (const uint32_t f : folded) {
            // Nobody can say where a sliver looks.
            if (!taken_[f] && GetNormal(f).Length() > Flat)
                FillAround(f);
        }
        for (uint32_t f = 0; f < faces_.size(); ++f) {
            if (!taken_[f])
                filling_.push_back(faces_[f]);
        }
        faces_ = std::move(filling_);
        DropOppositeFaces();
    }

private:
    using Side = FaceFiller::Side;

    Side GetSide(uint32_t f, int k) const { return {faces_[f].corners[k], faces_[f].corners[(k + 1) % 3]}; }
    PointD GetPoint(uint32_t v) const { return PointD(points_[v]); }
    VectorD GetNormal(uint32_t f) const
    {
        const auto& [a, b, c] = faces_[f].corners;
        return (GetPoint(b) - GetPoint(a)).Cross(GetPoint(c) - GetPoint(a));
    }

    /// The second lies in the plane of the first.
    bool IsFlat(uint32_t nFirst, uint32_t nSecond) const
    {
        const VectorD normal = GetNormal(nFirst);
        const PointD origin = GetPoint(faces_[nFirst].corners[0]);
        return std::ranges::all_of(faces_[nSecond].corners, [&](uint32_t v) {
            // The dot product is the distance from the plane times the normal's length, so no
            // division is needed. With a normal of length 0 everything would pass, which is why
            // Fill doesn't start from slivers.
            return std::abs(normal.Dot(GetPoint(v) - origin)) <= Flat * normal.Length();
        });
    }
    /// Neighbours that look at each other.
    bool AreFlush(uint32_t f, uint32_t g) const
    {
        // Tested both ways, since a large face can find a small neighbour flat while the small
        // one's plane misses the large one's far corners.
        return GetNormal(f).Dot(GetNormal(g)) < 0 && IsFlat(f, g) && IsFlat(g, f);
    }

    void FillAround(uint32_t nFirst)
    {
        // Where two of them meet, they run against each other, so that only the border is left.
        std::map<Side, int> border;
        // Faces needn't be joined to the first one, and may look either way.
        for (uint32_t f = 0; f < faces_.size(); ++f) {
            if (taken_[f] || !IsFlat(nFirst, f))
                continue;
            taken_[f] = true;
            for (int k = 0; k < 3; ++k) {
                const Side side = GetSide(f, k);
                // A side from 3 to 7 adds 1 to the entry {3, 7} and one from 7 to 3 takes 1 away:
                // 0 means they cancel, 2 that two run the same way.
                border[std::minmax(side.first, side.second)] += side.first < side.second ? 1 : -1;
            }
        }
        filler_.sides.clear();
        // Each face brought a closed round of sides, so even after cancelling as many end at a
        // vertex as begin there, which the filler relies on.
        for (const auto& [side, nTimes] : border)
            filler_.sides.insert(filler_.sides.end(), static_cast<size_t>(std::abs(nTimes)),
                                 nTimes > 0 ? side : Side(side.second, side.first));
        const auto& [a, b, c] = faces_[nFirst].corners;
        filler_.Fill(
            {GetPoint(a), GetPoint(b), GetPoint(c)}, [this](uint32_t v) { return GetPoint(v); },
            [&](const std::array<uint32_t, 3>& corners) {
                filling_.push_back({corners, faces_[nFirst].nParent});
            });
    }

    /// Two with the same corners that look at each other.
    void DropOppositeFaces()
    {
        const auto getKey = [](std::array<uint32_t, 3> corners) {
            // Rotating keeps the direction: {5, 2, 9} becomes {2, 9, 5}, but its opposite {9, 2,
            // 5} becomes {2, 5, 9}.
            std::ranges::rotate(corners, std::ranges::min_element(corners));
            return corners;
        };
        std::map<std::array<uint32_t, 3>, uint32_t> known;
        for (uint32_t f = 0; f < faces_.size(); ++f) {
            const auto& [a, b, c] = faces_[f].corners;
            const auto opposite = known.find(getKey({c, b, a}));
            if (opposite == known.end()) {
                known.emplace(getKey({a, b, c}), f);
            } else {
                // Both are only marked here, by three equal corners, because the numbers in known
                // must hold until the loop is over.
                faces_[f].corners = faces_[opposite->second].corners = {};
                known.erase(opposite);
            }
        }
        std::erase_if(faces_, [](const ResultFace& face) { return IsDegenerate(face.corners); });
    }

    const std::span<const Math::Point> points_;
    std::vector<ResultFace>& faces_;
    std::vector<uint8_t> taken_;
    std::vector<ResultFace> filling_;
    FaceFiller filler_;
};

} // namespace

void FillFlatPlaces(std::span<const Math::Point> points, std::vector<ResultFace>& faces)
{
    FlatPlaces(points, faces).Fill();
}

} // namespace Kiru::Mesh::Boolean
