/*
 * Lays two rows of eight teeth along the arch so that their borders fall on deep grooves while
 * their widths stay near the usual ones. The grooves first become a profile of depths in steps of
 * half a millimetre. For each of nine overall sizes, a table for either side, filled from the last
 * tooth to the front, holds the best score for every place where the row may begin. The right side
 * runs through the same code with the arch mirrored. The size and the middle with the highest
 * joint score give the result.
 */
#include "kiru/measurements/teeth/toothgrooves.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <vector>

namespace Kiru::Measurements
{

namespace
{

/// In millimetres.
constexpr float Step = 0.5f;
constexpr float FarthestMiddle = 5, LongestSide = 85, LongestRow = 65;

constexpr int ToSteps(float fLength)
{
    return static_cast<int>(fLength / Step + (fLength < 0 ? -0.5f : 0.5f));
}

/// How deep the grooves are all along the arch: 1 between most teeth.
class Profile
{
public:
    explicit Profile(std::span<const Groove> grooves)
    {
        std::vector<float> sums(2 * Half + 1);
        for (const Groove& groove : grooves) {
            if (const int i = ToSteps(groove.fLength) + Half; i >= 0 && i < std::ssize(sums))
                sums[i] += groove.fDepth;
        }
        // A groove also counts one step beside its place: a lone depth of 4 becomes 1, 2, 1. The
        // two outermost places lack a neighbour and keep their sums.
        depths_ = sums;
        for (size_t i = 1; i + 1 < sums.size(); ++i)
            depths_[i] = (sums[i - 1] + 2 * sums[i] + sums[i + 1]) / 4;
        // As many places lie between teeth.
        constexpr float OnTeeth = 0.88f;
        constexpr int WithTeeth = ToSteps(30);
        std::vector<float> inOrder(depths_.begin() + Half - WithTeeth, depths_.begin() + Half + WithTeeth);
        const auto usual = inOrder.begin() + static_cast<int>(OnTeeth * static_cast<float>(inOrder.size()));
        std::ranges::nth_element(inOrder, usual);
        // With few grooves the usual depth can be 0. The lower bound avoids 0 / 0, so that places
        // without a groove stay at 0.
        const float fUsual = std::max(*usual, FLT_MIN);
        for (float& fDepth : depths_)
            fDepth = std::min(1.0f, fDepth / fUsual);
    }

    /// What a tooth's end there speaks for itself.
    float GetSigns(int nPlace) const
    {
        // A border scores from -1.2 without a groove to 1.8 at a full one. Places outside the
        // profile count as having none.
        constexpr float Weight = 3, None = 0.4f;
        return Weight * ((std::abs(nPlace) <= Half ? depths_[nPlace + Half] : 0) - None);
    }

private:
    static constexpr int Half = ToSteps(LongestRow);
    std::vector<float> depths_;
};

/// The best row on one side for each place where it may begin, built up from its last tooth.
class Side
{
public:
    Side(const Profile& profile, std::span<const float, 8> widths, float fSize, bool bLeft, float fEnd)
    {
        // Of the usual width.
        constexpr float Narrowest = 0.65f, Widest = 1.4f, Deviation = 0.2f;
        const int nEnd = ToSteps(fEnd - 1);
        // Index i stands for the place i + First. The 30 mm in Beyond must hold the widest end
        // tried for a tooth, 1.4 times its scaled width, or the reads at j leave the arrays.
        std::vector<float> behind(Places + Beyond), signs;
        for (int n = First; n < First + Places + Beyond; ++n)
            signs.push_back(n < nEnd ? profile.GetSigns(bLeft ? n : -n) : 0);
        // Here behind[j] is the best score of the teeth after tooth k if they begin at j, which is
        // why the last tooth comes first.
        for (int k = 7; k >= 0; --k) {
            const float fWidth = widths[k] * fSize / Step;
            std::vector<float> best(behind.size());
            next_[k].resize(behind.size());
            for (int i = 0; i < std::ssize(best); ++i) {
                // This stays for a tooth that begins past the row's end: it gets the usual width
                // and scores 0.
                next_[k][i] = i + static_cast<int>(std::lround(fWidth));
                if (i >= Places || i + First > nEnd)
                    continue;
                best[i] = -FLT_MAX;
                for (int j = i + static_cast<int>(Narrowest * fWidth);
                     j <= i + static_cast<int>(Widest * fWidth); ++j) {
                    // With a usual width of 16 steps, an end 20 steps away is off by 1.25
                    // deviations and costs about 0.78.
                    const float fOff = (static_cast<float>(j - i) / fWidth - 1) / Deviation;
                    if (const float f = signs[j] + behind[j] - fOff * fOff / 2; f > best[i]) {
                        best[i] = f;
                        next_[k][i] = j;
                    }
                }
            }
            behind = std::move(best);
        }
        signs_ = std::move(behind);
    }

    // Leaves out the border at nBegin itself. Both sides share it, so the caller adds it once.
    float GetSigns(int nBegin) const { return signs_[nBegin - First]; }
    /// From the front, the middle of each tooth.
    std::array<float, 8> GetTeeth(int nBegin) const
    {
        std::array<float, 8> middles;
        int i = nBegin - First;
        for (int k = 0; k < 8; ++k) {
            const int j = i < std::ssize(next_[k]) ? next_[k][i] : i;
            // With First at -10, the indices 10 and 26 are the places 0 and 16, whose middle is at
            // 4 mm.
            middles[k] = static_cast<float>(i + j + 2 * First) * Step / 2;
            i = j;
        }
        return middles;
    }

private:
    static constexpr int First = ToSteps(-FarthestMiddle), Places = ToSteps(LongestSide) - First,
                         Beyond = ToSteps(30);
    std::vector<float> signs_;
    std::array<std::vector<int>, 8> next_;
};

} // namespace

std::array<float, 16> FindTeethBetweenGrooves(std::span<const Groove> grooves,
                                              std::span<const float, 8> widths, float fRowBegin,
                                              float fRowEnd)
{
    // How far a patient's teeth are from the usual size, and their middle from that of the arch.
    constexpr float OfSize = 0.08f, OfMiddle = 1.2f;
    const Profile profile(grooves);
    std::array<float, 16> teeth{};
    float fMost = -FLT_MAX;
    for (const float fSize : {0.8f, 0.85f, 0.9f, 0.95f, 1.0f, 1.05f, 1.1f, 1.15f, 1.2f}) {
        const Side right(profile, widths, fSize, false, -fRowBegin),
            left(profile, widths, fSize, true, fRowEnd);
        const float fOffSize = (fSize - 1) / OfSize;
        for (int n = ToSteps(-FarthestMiddle); n <= ToSteps(FarthestMiddle); ++n) {
            const float fOffMiddle = static_cast<float>(n) * Step / OfMiddle;
            // The right side is mirrored, so the common border n is -n there. A size of 1.2 costs
            // about 3.1, as does a middle 3 mm off.
            const float fSigns = right.GetSigns(-n) + left.GetSigns(n) + profile.GetSigns(n) -
                                 (fOffSize * fOffSize + fOffMiddle * fOffMiddle) / 2;
            if (fSigns <= fMost)
                continue;
            fMost = fSigns;
            const std::array<float, 8> ofRight = right.GetTeeth(-n), ofLeft = left.GetTeeth(n);
            for (int k = 0; k < 8; ++k) {
                teeth[7 - k] = -ofRight[k];
                teeth[8 + k] = ofLeft[k];
            }
        }
    }
    return teeth;
}

} // namespace Kiru::Measurements
