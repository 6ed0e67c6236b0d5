#pragma once

#include "kiru/math/boundingbox.h"
#include "kiru/math/matrix.h"
#include "kiru/math/meshrecords.h"
#include "kiru/surface/halfteeth.h"
#include "kiru/surface/jawstance.h"
#include "kiru/surface/lastlook.h"
#include "kiru/surface/plasterblock.h"
#include "kiru/surface/ridgestance.h"
#include "kiru/surface/roundholes.h"
#include "kiru/surface/surfacesamples.h"
#include "kiru/utils/kept.h"

#include <array>
#include <optional>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// In millimetres, from the last cusp of a row to the back of its tooth, which may be tilted.
inline constexpr float HalfATooth = 4;
/// From the biting plane to the gum line.
inline constexpr float LongestCrown = 11;

/// In millimetres. Where a plaster model was trimmed, its gum ends at an edge as sharp as a tooth.
inline constexpr float BesideWall = 3;

/// Of a bend. Where teeth bite they have more.
inline constexpr float SharpnessOfCusp = 0.2f;

/// No tooth stands farther beyond the biting plane.
inline constexpr float BeyondBite = 6;

/// A place on a cusp or an edge of a tooth.
struct Cusp {
    Math::Point place;
    /// Else it may be a ridge of gum.
    bool bCertain;
    /// Out of the tooth, as long as the area of its surface here.
    Math::Vector outwards;
};

/// How a surface bends around a sample.
struct Bend {
    /// How far the middle of the surface around lies below the sample: on a sphere with the radius of the
    /// reach it is 1, and in a groove less than 0.
    float fSharpness = 0;
    /// The surface ends beside it.
    bool bAtBorder = false;
    /// It belongs to the walls of a plaster model.
    bool bInWall = false;
};

/// What a scan lacks of its teeth.
struct HolesInTeeth {
    /// Too large to be closed as the tooth was.
    std::vector<RoundHole> holes;
    std::vector<HalfTooth> halfTeeth;
    /// One look showed all that there is of the jaw.
    bool bSeenFromAbove = false;
    /// The scan ends above the gum along the teeth here, in either half of the arch.
    std::vector<Math::Point> unseenSides = {};
};

/// What tells the teeth of a scan that nobody has marked yet. GeometryObject::GetRelief keeps it.
struct Relief {
    /// Plaster, or what a program has drawn.
    bool HasWalls() const { return block || bOnDrawnBase; }
    /// A closed model goes on into its base, whether walls are found there or not.
    bool ShowsEndOfGum() const { return !bClosed && !HasWalls(); }
    /// Whoever takes off its walls and floor says so before anyone asks: the surface doesn't tell it any
    /// more.
    void SetOpened(bool b) const
    {
        wasOpened.Get([b] { return b; });
    }
    bool WasOpened() const
    {
        return wasOpened.Get([] { return false; });
    }
    /// The same for what its base cuts off, in places half a millimetre apart at most.
    void SetFlaps(bool bUpper, std::vector<Math::Point> places) const
    {
        flaps[bUpper].Get([&] { return std::move(places); });
    }
    /// The user goes on without what its last teeth lack. He is asked only once.
    void ForgoRestOfTeeth() const
    {
        isRestForgone.Get([] { return true; });
    }
    bool IsRestForgone() const { return isRestForgone.Find() != nullptr; }

    SurfaceSamples samples;
    /// For each of them.
    std::vector<Bend> bends;
    /// About two to a millimetre. Teeth bend far more sharply than gum does, and lie between grooves. There
    /// can be too many places, but hardly too few.
    std::vector<Cusp> cusps;
    /// Nothing for the scan of a mouth.
    std::optional<PlasterBlock> block;
    /// It has one of FindDrawnBase, of which nothing else here tells.
    bool bOnDrawnBase = false;
    bool bClosed = false;
    /// Of a finished model, which keeps its base: square to that, and out of the model. Else zero.
    Math::Vector toBase{};
    /// Of all that hangs on teeth. A piece of the table, say, may lie loose beside the jaw.
    Math::BoundingBox box;
    /// What the models of the scan have to show, and what its teeth lack: as a lower jaw, and as an upper
    /// one.
    std::array<Utils::Kept<ScanRecord>, 2> records;
    Utils::Kept<std::optional<JawStance>> stance;
    Utils::Kept<std::optional<float>> upperSigns;
    Utils::Kept<std::optional<RidgeStance>> ridge;
    std::array<Utils::Kept<HolesInTeeth>, 2> holesInTeeth;
    /// Those that bite, without the edges of cheek and gum.
    std::array<Utils::Kept<std::vector<Cusp>>, 2> tips;
    /// Cheek and tongue, which no model has, and the records without them.
    std::array<Utils::Kept<std::vector<Math::Point>>, 2> flaps;
    std::array<Utils::Kept<ScanRecord>, 2> recordsWithoutFlaps;
    Utils::Kept<bool> wasOpened;
    Utils::Kept<bool> isRestForgone;
};
/// The faces of what may be a tooth or gum. A crumb is neither, however sharp it is. Takes the numbers of
/// NumberParts, and leaves those of the faces that it returns.
std::vector<Face> DropCrumbs(std::span<const Vertex> vertices, std::span<const Face> faces,
                             std::vector<uint32_t>& parts);

/// Faces run clockwise seen from outside; their normals aren't needed.
Relief FindRelief(std::span<const Vertex> vertices, std::span<const Face> faces);
/// Those that are certain and lie in the biting plane, where folds of the palate don't. The direction leads
/// from the cusps to the roots.
std::vector<Cusp> FindBitingCusps(std::span<const Cusp> cusps, const Math::Vector& toRoots);
/// Those of teeth, which are sharp where they bite. The post of an implant is so on all sides, and tells
/// nothing about the bite, however high it stands.
std::vector<Cusp> DropPosts(std::span<const Cusp> cusps);
/// A scan in bite may have the tips of the other jaw in it, which look the other way.
std::vector<Cusp> DropOtherJaw(std::vector<Cusp> cusps, const Math::Vector& toCusps);
/// Along the direction. A few of them may be the edge of a flap, and don't count; FLT_MAX for none.
float GetHighestTip(std::span<const Cusp> tips, const Math::Vector& toRoots);
/// How far each of them lies above or below the biting plane; nothing where there is none.
std::vector<float> GetDistancesFromBite(std::span<const Cusp> cusps, const Math::Vector& toRoots);

/// In millimetres, as far as a crown reaches.
inline constexpr float AroundCusp = 4;
/// For each place whether there is a cusp within reach. With a direction from the cusps to the roots, what
/// rises above that cusp doesn't count: no tooth does, but a flap of cheek right beside it may.
std::vector<uint8_t> FindPlacesNear(std::span<const Math::Point> places, std::span<const Cusp> cusps,
                                    float fReach, const Math::Vector& toRoots = {});
/// For each vertex whether it is so near to a cusp that it belongs to a tooth.
std::vector<uint8_t> FindVerticesOfCrowns(std::span<const Vertex> vertices, std::span<const Face> faces);

/// By the numbers of NumberParts.
std::vector<uint8_t> FindPartsWithTeeth(std::span<const Vertex> vertices, std::span<const Face> faces,
                                        std::span<const uint32_t> parts, std::span<const Cusp> cusps);
/// Whether each face belongs to a loose part that has no teeth and lies outside the arch, as a piece of the
/// table does. Palate that was scanned by itself doesn't.
std::vector<bool> FindFacesBesideJaw(std::span<const Vertex> vertices, std::span<const Face> faces,
                                     std::span<const Cusp> cusps, const Math::Vector& toRoots);

/// Where the teeth of a scan end, in the frame that the matrix leads to: the patient's right is at +x and the
/// back at +y.
class Crowns
{
public:
    struct RowEnd {
        /// From here on there is no tooth.
        float y;
        /// The last that belongs to a tooth for certain. It may be half a tooth from the end.
        Math::Point lastCusp;
    };

    Crowns(std::span<const Vertex> vertices, std::span<const Cusp> cusps, const Math::Matrix& toFrame);

    /// Of the last tooth on that side of x = 0; nothing where there is none.
    std::optional<RowEnd> GetRowEnd(bool bRight) const;
    /// The gum lines lie no farther along this direction, which leads from the cusps to the roots. Crowns
    /// are taken to have their usual length.
    std::optional<float> GetReach(const Math::Vector& toRoots) const;

private:
    std::vector<Cusp> cusps_;
    /// Of the scan, on the left and on the right.
    std::array<float, 2> scanEnds_;
};

} // namespace Kiru::Geometry
