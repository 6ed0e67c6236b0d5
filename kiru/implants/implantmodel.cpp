/*
 * Derives the profiles of the auxiliary layers from the body and the outline of the sleeve.
 * GenerateSafetyZones settles the outline first, because the drill channel, the cylinder zone and
 * the shell are built from its radii, and then works out the safety zone and the drill path from
 * the body. The safety zone goes through SampleBody and Dilate, which work on evenly spaced radii
 * that MakeSafetyZone turns back into sections. Only profiles are set here; the meshes of the
 * layers stay as they are until GenerateMesh is called.
 */
#include "kiru/implants/implantmodel.h"

#include "kiru/utils/log.h"

#include <algorithm>

namespace Kiru::Implants
{

namespace
{

using Values = std::vector<double>;

/// The safety zone is worked out on samples so far apart.
constexpr double Step = 0.05;
constexpr float NoRadius = 0.0001f;
constexpr double LargestZone = 50;

Values Join(std::initializer_list<Values> parts)
{
    Values joined;
    for (const Values& part : parts)
        joined.insert(joined.end(), part.begin(), part.end());
    return joined;
}

// Radii need one entry more than lengths, or IsProfileSound refuses the layer; two empty lists
// clear it. Tilt, rotation and the number of segments stay.
void SetProfile(ImplantLayer& layer, double dTopDepth, Values lengths, Values radii)
{
    layer.SetGenerated();
    layer.dTopDepth = dTopDepth;
    layer.SetLengths(std::move(lengths));
    layer.SetRadii(std::move(radii));
}

/// The radius from the top down, with so many zeros before and after.
std::vector<float> SampleBody(const ImplantLayer& body, int nPadding)
{
    std::vector<float> samples(nPadding);
    const int nSteps = 1 + static_cast<int>(body.GetLength() / Step);
    size_t s = 0;
    double dStart = 0;
    for (int i = 0; i < nSteps; ++i) {
        const double z = i * Step;
        // The tolerance keeps a sample that falls on a joint in the upper section, where the
        // interpolation ends at the shared radius.
        while (s < body.nSections && dStart + body.vecLengths[s] < z - 1e-9)
            dStart += body.vecLengths[s++];
        const double dRadius =
            s == body.nSections
                ? -1
                : std::lerp(body.vecRadii[s], body.vecRadii[s + 1],
                            body.vecLengths[s] > 1e-9 ? (z - dStart) / body.vecLengths[s] : 0);
        if (dRadius <= -0.5) {
            if (i != nSteps - 1)
                Utils::Log("Safety zones object generate error on step %d from %d", i, nSteps);
            break;
        }
        samples.push_back(static_cast<float>(dRadius));
    }
    samples.resize(samples.size() + nPadding);
    return samples;
}

/// As far as a ball reaches whose middle stays within the profile.
std::vector<float> Dilate(const std::vector<float>& samples, double dRadius)
{
    const auto nReach = static_cast<int>(dRadius / Step + 1e-6);
    const auto nCount = static_cast<int>(samples.size());
    std::vector<float> grown = samples;
    for (int m = 0; m < nCount; ++m) {
        if (samples[m] < NoRadius)
            continue;
        for (int k = std::max(m - nReach, 0); k <= std::min(m + nReach, nCount - 1); ++k) {
            const double dAway = (m - k) * Step;
            const double dAcross = std::sqrt(std::max(dRadius * dRadius - dAway * dAway, 0.0));
            // Reads from the samples and writes to the copy, so growth doesn't build on growth.
            // With a radius of 1.5, a sample 18 steps away lies 0.9 off and gains 1.2.
            grown[k] = std::max(grown[k], static_cast<float>(samples[m] + dAcross));
        }
    }
    return grown;
}

void MakeSafetyZone(ImplantLayer& zone, const ImplantLayer& body, double dSize)
{
    // The padding is longer than the reach of the ball, so the zone can grow beyond both ends of
    // the body without being cut off. A size of 1.5 gives 35 samples.
    const int nPadding = 5 + static_cast<int>(dSize / Step);
    const std::vector<float> grown = Dilate(SampleBody(body, nPadding), dSize);
    const auto isBody = [](float fRadius) { return fRadius >= NoRadius; };
    const auto first = std::ranges::find_if(grown, isBody);

    // A new section begins only where the radius has changed noticeably.
    Values lengths;
    Values radii;
    auto lastCorner = first;
    for (auto sample = first; sample != grown.end() && isBody(*sample); ++sample) {
        if (sample != first && std::abs(*sample - *lastCorner) <= Step)
            continue;
        if (sample != first)
            lengths.push_back(static_cast<double>(sample - lastCorner) * Step);
        radii.push_back(*sample);
        lastCorner = sample;
    }
    // The body begins at sample nPadding. With 35 of them and the first radius at sample 5, the
    // zone starts 30 steps, or 1.5 mm, above it.
    const double dAbove = static_cast<double>(nPadding - (first - grown.begin())) * Step;
    SetProfile(zone, body.dTopDepth - dAbove, lengths, radii);
}

} // namespace

ImplantModel::ImplantModel()
{
    for (uint32_t nId = 0; nId < LayerCount; ++nId)
        layers_[nId] =
            nId == SleeveLayer ? std::make_unique<GuidingLayer>() : std::make_unique<ImplantLayer>();
}

void ImplantModel::CopyFrom(const ImplantModel& other)
{
    strName = other.strName;
    strExtraName1 = other.strExtraName1;
    strExtraName2 = other.strExtraName2;
    colour = other.colour;
    dValue = other.dValue;
    for (uint32_t nId = 0; nId < LayerCount; ++nId)
        layers_[nId]->CopyFrom(*other.layers_[nId]);
}

void ImplantModel::GenerateSafetyZones(double dZoneSize, double dSleeveDiameter, double dSleeveHeight)
{
    const ImplantLayer& body = *layers_[BodyLayer];
    ImplantLayer& outline = *layers_[OutlineLayer];
    if (layers_[OutlineSourceLayer]->nSections > 0) {
        outline.CopyFrom(*layers_[OutlineSourceLayer]);
        // After the copy, which brings the mark of a layer that is saved.
        outline.SetGenerated();
    } else if (body.nSections > 0) {
        // The cylinder stands on the body: a height of 20 over a body of 12 leaves 8 mm, from 8
        // above the top of the body down to it.
        const double dHeight = dSleeveHeight - body.GetLength();
        const double dRadius = dSleeveDiameter / 2 + 0.05f;
        if (dHeight > 0.1 && dSleeveDiameter / 2 > 0.1)
            SetProfile(outline, body.dTopDepth - dHeight, {dHeight}, {dRadius, dRadius});
        else
            SetProfile(outline, body.dTopDepth - dHeight, {}, {});
    }

    if (outline.nSections == 0) {
        for (const LayerId nId : {DrillChannelLayer, CylinderZoneLayer, ShellLayer})
            SetProfile(*layers_[nId], 0, {}, {});
    } else {
        const double r = outline.GetMaxRadius();
        // The section of length 0 makes a flat step from the wide upper part to the outline. For n
        // outline sections there are n + 3 lengths and n + 4 radii.
        SetProfile(*layers_[DrillChannelLayer], outline.dTopDepth - 10,
                   Join({{10, 0}, outline.vecLengths, {10}}),
                   Join({{r + 2.1, r + 2.1}, outline.vecRadii, {outline.GetBottomRadius()}}));
        layers_[DrillChannelLayer]->SetSegments(36);
        // Starts 0.5 above the outline and ends 0.01 below it.
        SetProfile(*layers_[CylinderZoneLayer], outline.dTopDepth - 0.5, {outline.GetLength() + 0.51},
                   {r + 2, r + 2});
        layers_[CylinderZoneLayer]->SetAngleOffset(2);
        SetProfile(*layers_[ShellLayer], outline.dTopDepth, outline.vecLengths, outline.vecRadii);
        // This radius is larger than any of the outline's, so the "inner" wall lies outside;
        // TurnTube corrects the winding for it.
        layers_[ShellLayer]->SetInnerRadius(r + 2);
    }

    if (body.nSections == 0)
        return;
    MakeSafetyZone(*layers_[SafetyZoneLayer], body, dZoneSize > 0 ? std::min(dZoneSize, LargestZone) : 0);
    SetProfile(*layers_[DrillPathLayer], body.dTopDepth - 10, Join({{10, 0}, body.vecLengths}),
               Join({{body.GetTopRadius(), body.GetTopRadius()}, body.vecRadii}));
}

} // namespace Kiru::Implants
