#pragma once

#include "kiru/arches/fiorelliarchtoothparameters.h"
#include "kiru/history/commands/itemcommands.h"
#include "kiru/math/planes.h"

namespace Kiru::Arches
{

/// An arch design that came with the case: a curve for each jaw and the two ends of each tooth. The user
/// edits only the room that the teeth take. A bracket tooth code is the FDI number, plus 256 in the lower
/// jaw, of one of the first seven teeth of a side.
class FiorelliArch
{
public:
    enum Side { UpperRight, UpperLeft, LowerRight, LowerLeft, SideCount };
    /// For each side two points of each tooth, from the midline outwards; those of a missing one coincide.
    using ToothPoints = std::array<std::vector<Math::Point>, SideCount>;
    struct Parameters {
        FiorelliArchToothParameters upper{UpperSides};
        FiorelliArchToothParameters lower{LowerSides};
    };

    explicit FiorelliArch(Geometry::Geometry& document) : document_(document) {}

    void Assign(const FiorelliArch& other);
    void Reset() { Assign(FiorelliArch(document_)); }
    bool IsCalculated() const;
    void CalculateArches();
    /// Where the teeth lie on the curves, the end nearer to the midline first. Teeth that don't fit are
    /// absent.
    const ToothPoints& GetToothSegments() const { return segments_; }

    // The setters record into a set only.
    float GetStripping(uint32_t toothCode, int nSide) const;
    void SetStripping(uint32_t toothCode, int nSide, float fValue, History::HistorySet* pSet);
    float GetToothGap(uint32_t bracketToothCode) const;
    void SetToothGap(uint32_t bracketToothCode, float fValue, History::HistorySet* pSet);

    /// Of a tooth in these segments; identity when they don't have it.
    Math::Matrix& GetBracketToothFrame(Math::Matrix& out, uint32_t bracketToothCode,
                                       const Math::Plane& occlusal, const ToothPoints& segments) const;
    /// Stays as it is when the design isn't calculated.
    void GetOcclusalPlane(Math::Plane& out) const;

    /// A tooth index, or NothingPicked.
    uint32_t PickBracket(float x, float y, const Math::Matrix& view) const;
    /// The matrix leads from the jaw to the world.
    void DrawUpper(const Math::Matrix& jaw) const { Draw(true, jaw); }
    void DrawLower(const Math::Matrix& jaw) const { Draw(false, jaw); }

    /// From the right end of the jaw to its left, in the frame of its model.
    std::vector<Math::Point> vUpperCurve;
    std::vector<Math::Point> vLowerCurve;
    ToothPoints toothPairs;
    Parameters parameters;

private:
    void Record(History::HistorySet* pSet);
    void Draw(bool bUpper, const Math::Matrix& jaw) const;

    Geometry::Geometry& document_;
    ToothPoints segments_;
};

class HistoryCommandFiorelliArch : public History::StateCommand<&FiorelliArch::parameters>
{
public:
    using StateCommand::StateCommand;

    void Apply() override
    {
        StateCommand::Apply();
        pItem_->CalculateArches();
    }
};

} // namespace Kiru::Arches
