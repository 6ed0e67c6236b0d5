#pragma once

#include "kiru/implants/implantlayer.h"

#include <array>

namespace Kiru::Implants
{

enum LayerId : uint32_t {
    BodyLayer = 0,
    AngledLayer = 1,
    /// What the outline of the sleeve is copied from.
    OutlineSourceLayer = 2,
    ShellLayer = 3,
    CylinderZoneLayer = 4,
    DrillChannelLayer = 5,
    SafetyZoneLayer = 6,
    DrillPathLayer = 7,
    OutlineLayer = 8,
    SleeveLayer = 9,
    /// Shown lying down.
    ExtraMeshLayer = 11,
    LayerCount = 12,
};

/// The shape of an implant.
class ImplantModel
{
public:
    ImplantModel();

    /// Null for an id that is none.
    ImplantLayer* GetLayer(uint32_t nId) const { return nId < LayerCount ? layers_[nId].get() : nullptr; }
    GuidingLayer& GetSleeve() const { return static_cast<GuidingLayer&>(*layers_[SleeveLayer]); }
    void CopyFrom(const ImplantModel& other);

    /// The profiles of the layers 3 to 8, from the others, which must be sound. Where the model has no
    /// outline of its sleeve, that is a cylinder of this diameter up to this height above the lower end of
    /// the body.
    void GenerateSafetyZones(double dZoneSize, double dSleeveDiameter, double dSleeveHeight);

    std::wstring strName;
    // These are only kept for the study file.
    std::wstring strExtraName1;
    std::wstring strExtraName2;
    Geometry::Colour colour;
    double dValue = 0;

private:
    std::array<std::unique_ptr<ImplantLayer>, LayerCount> layers_;
};

} // namespace Kiru::Implants
