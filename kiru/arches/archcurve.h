#pragma once

#include "kiru/arches/fiorelliarchtoothparameters.h"
#include "kiru/history/commands/itemcommands.h"

namespace Kiru::Arches
{

/// A smooth curve through a few points that the user drags, with the teeth of a jaw laid along it.
class ArchCurve
{
public:
    struct Data {
        /// From the right end of the jaw to its left, in the frame of its model.
        std::vector<Math::Point> vControlPoints;
        FiorelliArchToothParameters parameters;
    };

    ArchCurve(Geometry::Geometry& document, JawSides sides) : data{{}, {sides}}, document_(document) {}

    void Reset() { data = {{}, {data.parameters.sides}}; }
    /// Five of them, from the measured teeth, when there are none yet and each side has three teeth.
    void DeriveControlPoints();
    /// Sampled.
    Polyline GetCurve() const;
    ToothSegments GetToothSegments() const;

    // The setters record into a set only.
    float GetStripping(uint32_t toothCode, int nSide) const;
    void SetStripping(uint32_t toothCode, int nSide, float fValue, History::HistorySet* pSet);
    float GetStripping1(uint32_t id) const { return data.parameters.GetStripping1(id); }
    float GetStripping2(uint32_t id) const { return data.parameters.GetStripping2(id); }
    float GetToothGap(uint32_t id) const { return data.parameters.GetGap(id); }
    void SetToothGap(uint32_t id, float fValue, History::HistorySet* pSet);

    /// The first one there, or -1.
    int PickControlPoint(float x, float y, const Math::Matrix& view) const;
    uint32_t PickBracket(float x, float y, const Math::Matrix& view) const;
    /// With Shift held, the point across the midline moves as its mirror image.
    void MovePoint(int nIndex, const Math::Vector& delta, bool bRecord);
    /// The matrix leads from its jaw to the world.
    void Draw(const Math::Matrix& jaw);

    Data data;

private:
    void Record(History::HistorySet* pSet);

    Geometry::Geometry& document_;
};

using HistoryCommandArchCurve = History::StateCommand<&ArchCurve::data>;

} // namespace Kiru::Arches
