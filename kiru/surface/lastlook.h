#pragma once

#include "kiru/math/boundingbox.h"
#include "kiru/math/meshrecords.h"
#include "kiru/math/planes.h"

#include <span>
#include <vector>

/// One last look at a model, before anything is written: is it what its scan has promised? It compares the
/// two as they are, and knows nothing of how the one was made of the other.
namespace Kiru::Geometry
{

struct Cusp;
struct Relief;

struct ScanPlace {
    Math::Point place;
    /// Of the surface around it, in square millimetres.
    float fArea;
    /// Of a tooth that is separate from the others, counted from 1. The sides of such teeth may lie in each
    /// other and in the gum, as long as half of each is seen.
    uint16_t nTooth = 0;
    /// It belongs to what bites, and may lie in nothing.
    bool bBites = false;
};

/// What each model of a scan has to show where the scan shows it. A model may go on from here when its scan
/// is gone; what moves the one moves the other.
struct ScanRecord {
    /// Each crown down to the gum line, and what stands upon an implant.
    std::vector<ScanPlace> crowns;
    /// What lies between the teeth: the palate, or gum and the floor of the mouth.
    std::vector<ScanPlace> palate;
    /// Its crest, where it has no teeth.
    std::vector<ScanPlace> ridge;
    /// Of the scan, without what lies loose beside the jaw.
    Math::BoundingBox box;
    /// Its triangles are as large as cusps, so that nobody can tell where all its teeth are.
    bool bCoarse = false;
    /// All over it. Nothing thin stands free of them, nor anything at all above it.
    std::vector<Math::Point> surface = {};
    /// Zero where the scan doesn't tell how high its model may be.
    Math::Vector toRoots{};
};
/// To be near to.
std::vector<Cusp> GetCrowns(const ScanRecord& scan);
/// The one with the most of them around it, as far as a tooth is wide, and how much that is.
ScanPlace FindWorst(std::span<const ScanPlace> places);
std::vector<ScanPlace> DropMarked(std::span<const ScanPlace> places, std::span<const uint8_t> isMarked);
/// In square millimetres, what planes may take of a tooth: the gum line is known no better. Nothing has moved
/// there, so it is less than what may be missing elsewhere.
inline constexpr float MostCutOfTooth = 5;
std::vector<ScanPlace> FindPlacesBeyond(std::span<const ScanPlace> places,
                                        std::span<const Math::Plane> planes);
/// The direction leads from the cusps to the roots. Teeth that are set up are scans as well.
ScanRecord RecordScan(const Relief& relief, const Math::Vector& toRoots);
/// The same of a jaw that isn't turned. The relief keeps it.
const ScanRecord& GetScanRecord(const Relief& relief, bool bUpper);

/// The worst first.
enum class ModelFault {
    /// Without faces, with holes, or turned inside out.
    Open,
    InPieces,
    /// Planes have made a hole, a part that would break off or loose pieces of a base that had none, or
    /// opened the palate.
    CutTooClose,
    /// Its surface crosses itself.
    Folded,
    /// A hole leads from the teeth through the base.
    Pierced,
    /// On feet, say, with its base in the air.
    StandsOnLittle,
    /// Its underside is a dome, say, and it wobbles.
    Uneven,
    /// Side teeth have no base below them.
    TeethHang,
    /// A fin or a spike, which the scan doesn't have, would break off.
    Thin,
    /// The scan doesn't show where all its teeth are, so they can't be looked for.
    TooCoarse,
    /// A crown is cut, or lies in the model.
    TeethLost,
    RidgeLost,
    PalateLost,
    /// It reaches farther beyond the scan than its base explains, or towards the other jaw.
    TooLarge,
};

/// What the model is allowed, in millimetres and as a share.
struct ModelLimits {
    /// How far it may reach beyond the box of the scan, along each axis.
    Math::Vector farthest{3, 3, 8};
    /// Of the palate that may be missing. With 1 it isn't looked at.
    float fPalateLost = 0.2f;
    /// Cubic millimetres that its folds may have. Where teeth touch, a scan has some that harm nobody.
    float fFolded = 3;
    /// Square millimetres of the largest hole through it.
    float fPierced = 0.8f;
    /// Cubic millimetres of the largest part that is thin and stands free. Where a skin closes the scan, or
    /// letters are cut, there are some.
    float fThin = 15;
    /// Of its outline, that it has to stand on. Less is feet, or a piece of a wall.
    float fStanding = 0.3f;
    /// And what may be a little above that, as letters are.
    float fUneven = 0.15f;
    /// That it was cut by. It may stand on one of them, however inclined that is.
    std::span<const Math::Plane> cuts = {};
    /// A base close under the teeth has a hole where the palate is high.
    bool bMayBePierced = false;
    /// Whoever has made its base may have left teeth without one.
    bool bMayHang = false;
    /// It has cavities between its teeth and its floor.
    bool bHollow = false;
    /// Somebody has looked already.
    bool bKnownSolid = false;
};

struct ModelFinding {
    ModelFault fault;
    /// How many pieces, how many cubic millimetres of a fold or a thin part or square ones of a hole, a tooth
    /// or ridge, which share of its outline or of the palate, or how far beyond the scan.
    float fAmount;
    /// Where it is worst.
    Math::Point place;
    /// There, if it is separate.
    uint16_t nTooth = 0;
};
/// Empty for a good model. Cavities, drained or not, are no fault. With pHidden, adds the sides of separate
/// teeth that lie in it, unless they are few.
std::vector<ModelFinding> LookAtModel(const ScanRecord& scan, std::span<const Vertex> vertices,
                                      std::span<const Face> faces, const ModelLimits& limits = {},
                                      std::vector<ScanPlace>* pHidden = nullptr);

} // namespace Kiru::Geometry
