#include "kiru/surface/crownsurface.h"

#include "kiru/mesh/vertexcells.h"
#include "kiru/utils/parallel.h"

#include <queue>

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <unordered_map>

namespace Kiru::Geometry
{

namespace
{

using Math::Vector;

/// In millimetres, from one sample to the next.
constexpr float Step = 1.1f;

/// To what a sample belongs. Any higher number is a patch of cusps.
enum Owner : uint32_t { Nobody, Gum, DoubtfulCusp, CertainCusp };

/// The gum and the cusps spread over the surface between them, each as far as the other lets it.
class Spread
{
public:
    Spread(const Relief& relief, std::span<const Cusp> cusps, const Vector& toRoots)
        : relief_(relief), samples_(relief.samples), cells_(samples_.places, Step),
          owners_(samples_.places.size()), lengths_(samples_.places.size(), FLT_MAX)
    {
        LinkLargeTriangles();
        FindStarts(cusps, toRoots);
        NumberPatches();
        normals_.resize(samples_.normals.size());
        Utils::ForBlocks(normals_.size(), 4096, [&](size_t begin, size_t end) {
            for (size_t i = begin; i < end; ++i)
                normals_[i] = Math::GetUnit(samples_.normals[i]);
        });
        Fill();
        FreeGum(toRoots);
        Fill();
    }

    std::vector<uint8_t> GetCrowns() const
    {
        std::vector<uint8_t> onCrowns(owners_.size());
        std::ranges::transform(owners_, onCrowns.begin(), [](uint32_t nOwner) { return nOwner > Gum; });
        return onCrowns;
    }

private:
    void VisitNext(uint32_t i, const auto& visit) const
    {
        VisitWithin(i, Step, visit);
        if (const auto links = links_.find(i); links != links_.end()) {
            for (const uint32_t j : links->second)
                visit(j, samples_.places[j] - samples_.places[i]);
        }
    }
    void VisitWithin(uint32_t i, float fReach, const auto& visit) const
    {
        cells_.VisitWithin(samples_.places[i], fReach, [&](uint32_t j, const Vector& way) {
            // The neighbour's side across a narrow gap isn't reached there.
            if (samples_.normals[i].Dot(samples_.normals[j]) >= 0)
                visit(j, way);
        });
    }

    /// From a triangle that is larger than a step the next samples are farther away.
    void LinkLargeTriangles()
    {
        constexpr float Around = 1.5f;
        for (uint32_t i = 0; i < samples_.areas.size(); ++i) {
            const float fReach = Around * std::sqrt(samples_.areas[i]);
            if (samples_.areas[i] < Step * Step)
                continue;
            VisitWithin(i, fReach, [&](uint32_t j, const Vector& way) {
                if (way.Dot(way) > Step * Step) {
                    links_[i].push_back(j);
                    links_[j].push_back(i);
                }
            });
        }
    }

    /// What nobody needs to look at: the cusps, and all that is too far from them for a crown, or where the
    /// scan ends, unless it does so in a tooth.
    void FindStarts(std::span<const Cusp> cusps, const Vector& toRoots)
    {
        // In millimetres.
        constexpr float AtCusp = 0.5f, AboveCusp = 3, BesideCusp = 6, BelowCusp = 7.5f, InTooth = 3;
        std::vector<Math::Point> tips;
        for (const Cusp& cusp : cusps)
            tips.push_back(cusp.place);
        const Mesh::VertexCells cells(tips, AboveCusp);
        Utils::ForBlocks(owners_.size(), 1024, [&](size_t begin, size_t end) {
            for (size_t i = begin; i < end; ++i) {
                bool bNear = false, bCertain = false;
                float fNearest = FLT_MAX;
                cells.VisitNear(samples_.places[i], std::hypot(BelowCusp, BesideCusp),
                                [&](uint32_t from, uint32_t to) {
                                    for (; fNearest > AtCusp * AtCusp && from < to; ++from) {
                                        const Vector way = samples_.places[i] - cells.GetPoints()[from];
                                        const float fBelow = toRoots.Dot(way), fSquare = way.Dot(way);
                                        if (fSquare < fNearest) {
                                            fNearest = fSquare;
                                            bCertain = cusps[cells.GetOrder()[from]].bCertain;
                                        }
                                        bNear |= fBelow > -AboveCusp && fBelow < BelowCusp &&
                                                 fSquare - fBelow * fBelow < BesideCusp * BesideCusp;
                                    }
                                });
                if (fNearest < AtCusp * AtCusp) {
                    owners_[i] = bCertain ? CertainCusp : DoubtfulCusp;
                } else if (!bNear || (relief_.bends[i].bAtBorder && fNearest > InTooth * InTooth)) {
                    owners_[i] = Gum;
                    lengths_[i] = 0;
                }
            }
        });
    }

    void NumberPatches()
    {
        std::vector<uint32_t> patch;
        isCertain_.resize(CertainCusp + size_t{1});
        for (uint32_t i = 0; i < owners_.size(); ++i) {
            if (owners_[i] <= Gum || lengths_[i] == 0)
                continue;
            const uint32_t nKind = owners_[i], nPatch = static_cast<uint32_t>(isCertain_.size());
            isCertain_.push_back(nKind == CertainCusp);
            const auto take = [&](uint32_t j) {
                if (owners_[j] == nKind && lengths_[j] > 0) {
                    owners_[j] = nPatch;
                    lengths_[j] = 0;
                    patch.push_back(j);
                }
            };
            patch.clear();
            take(i);
            for (size_t k = 0; k < patch.size(); ++k)
                VisitNext(patch[k], [&](uint32_t j, const Vector&) { take(j); });
        }
    }

    /// The way from one sample to the next is long where it leads through a furrow.
    float GetLength(uint32_t i, uint32_t j, const Vector& way) const
    {
        constexpr float LeastGroove = 0.03f, LengthOfGrooves = 30;
        constexpr float LeastBend = 0.1f, LengthOfBends = 30;
        const float fWay = way.Length();
        const auto getGroove = [&](uint32_t n) {
            return std::max(0.0f, -relief_.bends[n].fSharpness - LeastGroove);
        };
        const float fBend = fWay > 0 ? (normals_[i] - normals_[j]).Dot(way) / fWay : 0;
        return fWay * (1 + LengthOfGrooves * (getGroove(i) + getGroove(j)) / 2) +
               LengthOfBends * std::max(0.0f, fBend - LeastBend * fWay);
    }

    /// Gives what is nobody's to the nearest owner.
    void Fill()
    {
        struct Visit {
            float fLength;
            uint32_t nSample;
            bool operator>(const Visit& other) const { return fLength > other.fLength; }
        };
        struct Way {
            uint32_t nSample;
            float fLength;
        };
        // From what is nobody's, to itself as well.
        std::vector<std::vector<Way>> ways(owners_.size());
        Utils::ForBlocks(ways.size(), 256, [&](size_t begin, size_t end) {
            for (auto i = static_cast<uint32_t>(begin); i < end; ++i) {
                if (owners_[i] == Nobody)
                    VisitNext(i, [&](uint32_t j, const Vector& way) {
                        ways[i].push_back({j, GetLength(i, j, way)});
                    });
            }
        });
        std::priority_queue<Visit, std::vector<Visit>, std::greater<>> visits;
        const auto reach = [&](uint32_t i, uint32_t j, float fWay) {
            const float fLength = lengths_[i] + fWay;
            if (fLength < lengths_[j]) {
                owners_[j] = owners_[i];
                visits.push({lengths_[j] = fLength, j});
            }
        };
        for (uint32_t j = 0; j < ways.size(); ++j) {
            for (const auto& [i, fWay] : ways[j]) {
                if (ways[i].empty())
                    reach(i, j, fWay);
            }
        }
        while (!visits.empty()) {
            const auto [fLength, i] = visits.top();
            visits.pop();
            if (fLength == lengths_[i]) {
                for (const auto& [j, fWay] : ways[i])
                    reach(i, j, fWay);
            }
        }
    }

    /// Seen from the bite, much of a tooth is its cusps, however long its neck is, and little of a sharp fold
    /// of gum. Where a cusp is in doubt, the surface has to look to several sides as well: a pad of gum
    /// behind the last molar is flat.
    void FreeGum(const Vector& toRoots)
    {
        constexpr float LeastShare = 0.25f, Flattest = 0.78f;
        struct Patch {
            float fArea = 0, fSeen = 0, fCusps = 0;
            Vector outwards;
        };
        std::vector<Patch> patches(isCertain_.size());
        for (size_t i = 0; i < owners_.size(); ++i) {
            Patch& patch = patches[owners_[i]];
            patch.fArea += samples_.areas[i];
            patch.fSeen += std::abs(toRoots.Dot(samples_.normals[i]));
            patch.fCusps += lengths_[i] == 0 ? samples_.areas[i] : 0;
            patch.outwards += samples_.normals[i];
        }
        for (size_t i = 0; i < owners_.size(); ++i) {
            const Patch& patch = patches[owners_[i]];
            const bool bFlat = !isCertain_[owners_[i]] && patch.outwards.Length() > Flattest * patch.fArea;
            if (owners_[i] > Gum && (bFlat || patch.fCusps < LeastShare * patch.fSeen)) {
                owners_[i] = Nobody;
                lengths_[i] = FLT_MAX;
            }
        }
    }

    const Relief& relief_;
    const SurfaceSamples& samples_;
    const Mesh::VertexCells cells_;
    /// Of large triangles, and what lies around them.
    std::unordered_map<uint32_t, std::vector<uint32_t>> links_;
    std::vector<Vector> normals_;
    std::vector<uint32_t> owners_;
    /// From the gum or the cusps to each sample.
    std::vector<float> lengths_;
    /// For each patch of cusps.
    std::vector<uint8_t> isCertain_;
};

} // namespace

std::vector<uint8_t> FindSamplesOfCrowns(const Relief& relief, std::span<const Cusp> cusps,
                                         const Vector& toRoots)
{
    return Spread(relief, cusps, toRoots).GetCrowns();
}

} // namespace Kiru::Geometry
