#pragma once

#include "kiru/arches/toothrow.h"
#include "kiru/history/commands/itemcommands.h"
#include "kiru/math/matrix.h"

#include <array>
#include <memory>
#include <string>

namespace Kiru::Arches
{

class Arch;

/// The form of an arch wire. The program brings none of its own.
class ArchShape
{
public:
    ArchShape(std::wstring name, std::vector<Math::Point> points)
        : name_(std::move(name)), points_(std::move(points))
    {
    }

    const std::wstring& GetName() const { return name_; }
    /// In the arch's own coordinates, from its right end to its left.
    const std::vector<Math::Point>& GetPoints() const { return points_; }
    /// As a band of this height.
    void Draw(const Arch* pArch, float fHeight) const;
    void DrawEndMarkers(const Arch* pArch) const;

private:
    std::wstring name_;
    std::vector<Math::Point> points_;
};

/// All about an arch form that editing changes.
struct ArchData {
    enum LabelMode : uint32_t { NumberLabels = 0, WidthLabels = 1 };

    /// In the list of shapes; without one there is no curve.
    uint32_t nShape = 0;
    bool bLocked = false;
    /// Of the end markers, along the curve from its two ends.
    float fStartDistance = 0;
    float fEndDistance = 0;
    Math::Vector scale{1, 1, 1};
    Math::Point position{0, -20, 0};
    /// Degrees about x, y and z.
    Math::Vector rotation;
    bool bShowTeeth = false;
    float fMidlineShift = 0;
    uint32_t nLabelMode = NumberLabels;
    /// Those of the left side, then those of the right.
    std::array<float, 2 * TeethOfSide> gaps{};
};

/// Lines the teeth of a jaw up along a shape, each as long as it is wide.
class Arch
{
public:
    void Reset();
    const ArchShape* GetCurrentShape() const
    {
        return data.nShape < vShapes.size() ? &vShapes[data.nShape] : nullptr;
    }
    /// A number that no shape has changes nothing.
    void SetCurrentShape(uint32_t nShape);
    /// In the frame of its jaw; empty without a shape.
    Polyline GetCurve() const;
    ToothSegments GetToothSegments() const;
    /// Each width rounded to hundredths.
    float GetTotalToothWidth() const;
    /// As in "18"; empty for a tooth of the other jaw.
    std::wstring GetToothName(uint32_t id) const;

    /// The gap before a tooth.
    float GetParameter(uint32_t id) const;
    /// Recorded into a set only.
    void SetParameter(uint32_t id, float fValue, History::HistorySet* pSet);
    void SetGap(uint32_t id, float fValue);

    /// Without the scale.
    Math::Matrix& GetPlacementMatrix(Math::Matrix& out) const;
    Math::Matrix& GetScaleMatrix(Math::Matrix& out) const;
    Math::Matrix GetMatrix() const;
    /// In the middle of the segment, with x along it and z as near to the arch's own as can be.
    Math::Matrix& GetToothFrame(Math::Matrix& out, const Math::Point& a, const Math::Point& b) const;

    /// A tooth, CurvePicked or NothingPicked.
    uint32_t Pick(float x, float y, const Math::Matrix& view) const;
    /// The curve moves the whole arch, a tooth changes its gap.
    void MovePoint(uint32_t nElement, const Math::Vector& delta, bool bRecord);
    void Draw() const;

    std::vector<ArchShape> vShapes;
    ArchData data;

protected:
    Arch(Geometry::Geometry& document, bool bUpper);

private:
    JawSides GetSides() const { return bUpper_ ? UpperSides : LowerSides; }
    size_t GetGapPlace(uint32_t id) const;
    void DrawPass(float alpha) const;
    void DrawTooth(uint32_t id, const Math::Point& a, const Math::Point& b, float alpha) const;

    Geometry::Geometry& document_;
    bool bUpper_;
};

class ArchMaxilla : public Arch
{
public:
    explicit ArchMaxilla(Geometry::Geometry& document) : Arch(document, true) {}
};

class ArchMandible : public Arch
{
public:
    explicit ArchMandible(Geometry::Geometry& document) : Arch(document, false) {}
};

using HistoryCommandArch = History::StateCommand<&Arch::data>;

} // namespace Kiru::Arches
