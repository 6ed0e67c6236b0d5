/*
 * Looks up the angles and the factor of a tooth in two tables, one for each jaw.
 */
#include "kiru/brackets/toothprescription.h"

namespace Kiru::Brackets
{

namespace
{

struct Values {
    /// On the patient's left; the right is its mirror image.
    float fTip = 0;
    float fInclination = 0;
    float fFactor = 2;
};

/// From the central incisor to the second molar.
constexpr Values Upper[] = {{5, 33}, {9, 26}, {10, 20}, {0, 4}, {0, 3}, {0, -2}, {0, -1}};
constexpr Values Lower[] = {{0, 17, 1}, {0, 15, 1}, {7, 11}, {0, 0}, {0, -16}, {0, -25}, {0, -25}};

Values GetValues(int nToothCode)
{
    // Code 299 is the lower 43: quadrant 4 and position 2, so Lower[2], whose tip of 7 becomes -7.
    const bool bLower = nToothCode >= 256;
    const int nNumber = bLower ? nToothCode - 256 : nToothCode;
    const int nQuadrant = nNumber / 10, nPosition = nNumber % 10 - 1;
    // Last digits 0, 8 and 9 and other quadrants get the defaults: no angles and factor 2.
    if (nPosition < 0 || nPosition > 6 || nQuadrant < (bLower ? 3 : 1) || nQuadrant > (bLower ? 4 : 2))
        return {};
    Values values = (bLower ? Lower : Upper)[nPosition];
    // Subtracting from 0 keeps a tip of zero from becoming -0.
    if (nQuadrant == 1 || nQuadrant == 4)
        values.fTip = 0 - values.fTip;
    return values;
}

} // namespace

float ToothPrescriptionRoth::GetTipAngle(int nToothCode) const
{
    return GetValues(nToothCode).fTip;
}

float ToothPrescriptionRoth::GetInclinationAngle(int nToothCode) const
{
    return GetValues(nToothCode).fInclination;
}

float ToothPrescriptionRoth::GetFactor(int nToothCode) const
{
    return GetValues(nToothCode).fFactor;
}

} // namespace Kiru::Brackets
