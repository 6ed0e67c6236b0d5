/*
 * Turns the positions and directions of slices into their order, their spacing and their place in
 * the grid of the volume. OrderSlices measures each slice along the normal, sorts indices instead
 * of the slices themselves, and then judges whether the steps are even. StackLayout works on whole
 * frames: SetDirections matches the axes of the stack to those of the volume, and PlaceFrame
 * writes samples by that match. SetDirections and SetSize therefore both come before PlaceFrame.
 */
#include "kiru/layers/dicom/sliceplacement.h"

#include <algorithm>
#include <numeric>

namespace Kiru::Layers
{

namespace
{

/// Millimetres.
constexpr double SamePlace = 1e-3;
/// Of the median step.
constexpr double StepTolerance = 0.1;

/// The place of the last decimal with which all of these were written, at most.
double GetGrain(std::span<const SlicePlace> slices, float Math::Point::*pCoordinate)
{
    // Tried from coarse to fine: 10.5 and 11 fail for 1.0 and give 0.1. The 0 at the end grants no
    // allowance for rounding.
    for (const double dGrain : {1.0, 0.1, 0.01}) {
        const auto isMultiple = [&](const SlicePlace& slice) {
            const double dSteps = slice.ptPosition.*pCoordinate / dGrain;
            return std::abs(dSteps - std::round(dSteps)) < 0.01;
        };
        if (std::ranges::all_of(slices, isMultiple))
            return dGrain;
    }
    return 0;
}

/// Some scanners write 0.25 mm steps as 0.2 and 0.3. So coarse that a missing slice couldn't be told, the
/// rounding excuses nothing.
bool IsEvenButForRounding(const std::vector<double>& steps, double dGrain)
{
    // Steps must not be empty here, which IsEven sees to. Steps of 0.2 and 0.3 have the mean 0.25:
    // a grain of 0.1 is below 0.125, and both are only 0.05 off.
    const double dMean = std::accumulate(steps.begin(), steps.end(), 0.0) / static_cast<double>(steps.size());
    return dGrain < dMean / 2 && std::ranges::all_of(steps, [&](double dStep) {
               return std::abs(dStep - dMean) < dGrain + SamePlace;
           });
}

bool IsEven(const std::vector<size_t>& order, const std::vector<double>& heights, double dGrain)
{
    std::vector<double> steps;
    for (size_t i = 1; i < order.size(); ++i)
        steps.push_back(heights[order[i]] - heights[order[i - 1]]);
    // A single slice has no steps and counts as even.
    if (steps.empty())
        return true;
    // Sorted, the first and last steps stand for all the others. Steps of 1, 1 and 2 have the
    // median 1, and 2 is beyond 1.1, so a gap is refused.
    std::ranges::sort(steps);
    const double dMedian = steps[(steps.size() - 1) / 2];
    return (dMedian > 0 && steps.front() > dMedian * (1 - StepTolerance) &&
            steps.back() < dMedian * (1 + StepTolerance)) ||
           IsEvenButForRounding(steps, dGrain);
}

} // namespace

bool OrderSlices(std::span<const SlicePlace> slices, const Math::Vector& vNormal, SliceOrder& order)
{
    if (slices.empty())
        return false;
    const Math::VectorD normal = GetUnit(Math::VectorD(vNormal));
    std::vector<double> heights;
    for (const SlicePlace& slice : slices)
        heights.push_back(Math::PointD(slice.ptPosition).Dot(normal));
    const auto [dLowest, dHighest] = std::ranges::minmax(heights);
    const bool bByPosition = dHighest - dLowest > SamePlace;
    // The numbers take the place of the heights, so that the sort and the test of the steps serve
    // both cases.
    if (!bByPosition)
        std::ranges::transform(slices, heights.begin(), &SlicePlace::nNumber);

    std::vector<size_t>& indices = order.vIndices;
    indices.resize(slices.size());
    std::iota(indices.begin(), indices.end(), size_t{0});
    std::ranges::stable_sort(indices, {}, [&](size_t i) { return heights[i]; });
    order.dDistance = 0;
    double dGrain = 0;
    if (bByPosition) {
        const auto isCopy = [&](size_t a, size_t b) {
            return heights[a] == heights[b] && slices[a].nNumber == slices[b].nNumber;
        };
        // Sorting has brought equal heights together, and the stable sort keeps the earliest copy.
        // Slices at one height with different numbers both stay, and their step of 0 fails the
        // tolerance around the median.
        indices.erase(std::unique(indices.begin(), indices.end(), isCopy), indices.end());
        // The heights differ, so at least two indices are left and the divisor isn't 0.
        order.dDistance = (dHighest - dLowest) / static_cast<double>(indices.size() - 1);
        // Rounding of a coordinate shifts the height only as far as the normal leans along it: for
        // a normal along z, only the grain of z counts.
        dGrain = std::abs(normal.x) * GetGrain(slices, &Math::Point::x) +
                 std::abs(normal.y) * GetGrain(slices, &Math::Point::y) +
                 std::abs(normal.z) * GetGrain(slices, &Math::Point::z);
    }
    // The order is filled even when this is false.
    return IsEven(indices, heights, dGrain);
}

bool StackLayout::SetDirections(const Math::Vector& vRow, const Math::Vector& vColumn)
{
    const Math::Vector vNormal = vRow.Cross(vColumn);
    // Written as a negation so that NaN is refused too. Nothing has been stored yet, so a refusal
    // keeps the former layout.
    for (const double dLength : {vRow.Length(), vColumn.Length(), vNormal.Length()})
        if (!(std::abs(dLength - 1) < 0.1))
            return false;

    // The patient's z runs up and that of the volume down. A normal of (0, 0, 1) becomes (0, 0,
    // -1), and the first frame goes to the last slice.
    const auto toVolume = [](const Math::Vector& v) { return std::array{v.x, v.y, -v.z}; };
    const std::array directions{toVolume(vRow), toVolume(vColumn), toVolume(vNormal)};
    // The best of all six, so that no two directions share an axis even at 45 degrees.
    float fBest = -1;
    // Has to start in ascending order, or next_permutation would end before it has gone through
    // all six.
    std::array axes{0, 1, 2};
    do {
        float fAgreement = 0;
        for (int axis = 0; axis < 3; ++axis)
            fAgreement += std::abs(directions[axis][axes[axis]]);
        if (fAgreement > fBest) {
            fBest = fAgreement;
            volumeAxes_ = axes;
        }
    } while (std::next_permutation(axes.begin(), axes.end()));
    for (int axis = 0; axis < 3; ++axis)
        reversed_[axis] = directions[axis][volumeAxes_[axis]] < 0;
    return true;
}

void StackLayout::PlaceFrame(std::span<const uint16_t> frame, uint32_t nPlace,
                             std::span<uint16_t* const> slices) const
{
    const size_t nWidth = GetVolumeSize()[0];
    const uint32_t nColumns = size_[AlongRow];
    std::array<size_t, 3> voxel{};
    // Sets one coordinate of the voxel and leaves the other two. The index must be below the size
    // of its axis, as the subtraction is unsigned: of 100 reversed places, 0 becomes 99.
    const auto moveTo = [&](Axis axis, uint32_t nIndex) {
        voxel[volumeAxes_[axis]] = reversed_[axis] ? size_[axis] - 1 - nIndex : nIndex;
    };
    moveTo(AlongNormal, nPlace);
    for (uint32_t nRow = 0; nRow < size_[DownColumn]; ++nRow) {
        moveTo(DownColumn, nRow);
        const std::span row = frame.subspan(size_t{nRow} * nColumns, nColumns);
        // Such a row lies in one piece in its slice and is copied whole, from column 0 on, so
        // voxel[0] isn't needed.
        if (volumeAxes_[AlongRow] == 0) {
            uint16_t* pTarget = slices[voxel[2]] + voxel[1] * nWidth;
            reversed_[AlongRow] ? std::reverse_copy(row.begin(), row.end(), pTarget)
                                : std::copy(row.begin(), row.end(), pTarget);
            continue;
        }
        for (uint32_t nColumn = 0; nColumn < nColumns; ++nColumn) {
            moveTo(AlongRow, nColumn);
            slices[voxel[2]][voxel[1] * nWidth + voxel[0]] = row[nColumn];
        }
    }
}

} // namespace Kiru::Layers
