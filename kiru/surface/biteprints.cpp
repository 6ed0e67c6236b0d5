#include "kiru/surface/biteprints.h"

#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/crowns.h"

#include <cfloat>
#include <cmath>
#include <numeric>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

constexpr uint32_t None = UINT32_MAX;

/// For each sample of one surface that of the other on which it lies, face to face.
std::vector<uint32_t> FindContacts(const SurfaceSamples& samples, const SurfaceSamples& others)
{
    // In millimetres: a little more than samples are apart, and as exactly as two scans fit on each other.
    constexpr float Reach = 0.6f, Touching = 0.2f;
    constexpr double FaceToFace = -0.9;
    const Mesh::VertexCells cells(others.places, Reach);
    std::vector<uint32_t> contacts(samples.places.size(), None);
    for (size_t i = 0; i < contacts.size(); ++i) {
        const Math::Vector outwards = Math::GetUnit(samples.normals[i]);
        double fNearest = FLT_MAX, fGap = 0;
        cells.VisitWithin(samples.places[i], Reach, [&](uint32_t nOther, const Math::Vector& way) {
            const Math::Vector towards = Math::GetUnit(others.normals[nOther]);
            if (way.Length() >= fNearest || outwards.Dot(towards) > FaceToFace)
                return;
            fNearest = way.Length();
            fGap = way.Dot(outwards - towards) / 2;
            contacts[i] = nOther;
        });
        if (std::abs(fGap) > Touching)
            contacts[i] = None;
    }
    return contacts;
}

} // namespace

bool HoldsPrints(const Relief& first, const Relief& second)
{
    // In square millimetres, how much more of one lies in hollows of the other than the reverse. Teeth that
    // have ground each other down by a millimetre have up to 14.
    constexpr float Least = 18;
    // Where surfaces only cross each other, they touch along a line.
    constexpr float Around = 1, LeastAround = 0.85f;
    constexpr float Curved = 0.05f;
    const SurfaceSamples& samples = first.samples;
    const std::vector<uint32_t> contacts = FindContacts(samples, second.samples);
    const Mesh::VertexCells cells(samples.places, Around);
    float fPrints = 0;
    for (size_t i = 0; i < contacts.size(); ++i) {
        if (contacts[i] == None)
            continue;
        const float fOwn = first.bends[i].fSharpness, fOther = second.bends[contacts[i]].fSharpness;
        const bool bInHollow = fOwn > Curved && fOther < -Curved;
        if (!bInHollow && !(fOwn < -Curved && fOther > Curved))
            continue;
        int nAround = 0, nTouching = 0;
        cells.VisitWithin(samples.places[i], Around, [&](uint32_t nBeside, const Math::Vector&) {
            ++nAround;
            nTouching += contacts[nBeside] != None;
        });
        if (static_cast<float>(nTouching) > LeastAround * static_cast<float>(nAround))
            fPrints += bInHollow ? samples.areas[i] : -samples.areas[i];
    }
    return std::abs(fPrints) > Least;
}

bool IsSlab(const Relief& relief, bool bUpper)
{
    // In millimetres, and of all that looks up.
    constexpr float Thickest = 9, Beside = 0.7f, LeastShare = 0.6f;
    constexpr float LooksUp = 0.5f, LooksDown = -0.3f;
    // Of the whole surface. Front teeth that lean far and were scanned without gum have an underside as well,
    // but are open where their roots begin.
    constexpr float LargestOpening = 0.1f;
    const SurfaceSamples& samples = relief.samples;
    const float fArea = std::reduce(samples.areas.begin(), samples.areas.end());
    const Math::Vector opening =
        std::accumulate(samples.normals.begin(), samples.normals.end(), Math::Vector());
    if (opening.Length() > LargestOpening * fArea)
        return false;
    const float fUp = bUpper ? -1.0f : 1.0f;
    std::vector<Math::Point> below;
    std::vector<float> heights;
    for (size_t i = 0; i < samples.places.size(); ++i) {
        const Math::Point& p = samples.places[i];
        if (fUp * samples.normals[i].z < LooksDown * samples.areas[i]) {
            below.emplace_back(p.x, p.y, 0);
            heights.push_back(fUp * p.z);
        }
    }
    const Mesh::VertexCells cells(below, Beside);
    float fAll = 0, fThin = 0;
    for (size_t i = 0; i < samples.places.size(); ++i) {
        const Math::Point& p = samples.places[i];
        if (fUp * samples.normals[i].z < LooksUp * samples.areas[i])
            continue;
        bool bThin = false;
        cells.VisitWithin({p.x, p.y, 0}, Beside, [&](uint32_t nBelow, const Math::Vector&) {
            const float fThickness = fUp * p.z - heights[nBelow];
            bThin |= fThickness > 0 && fThickness < Thickest;
        });
        fAll += samples.areas[i];
        fThin += bThin ? samples.areas[i] : 0;
    }
    return fThin > LeastShare * fAll;
}

} // namespace Kiru::Geometry
