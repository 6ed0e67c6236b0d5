/*
 * Reports where a single point lies in the frame of the case and how far it is from its stored
 * position, as text rather than as one value. GetOffsets does the conversion for GetValueText,
 * which writes one line for each axis below the name.
 */
#include "kiru/measurements/kinds/referencepointmeasurement.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/measurements/figure.h"
#include "kiru/utils/stringutils.h"

#include <QCoreApplication>

namespace Kiru::Measurements
{

void ReferencePointMeasurement::GetOffsets(float& x, float& y, float& z, float& dx, float& dy,
                                           float& dz) const
{
    x = y = z = dx = dy = dz = 0;
    if (!IsMeasurable())
        return;
    const Math::Matrix toCase = Inverse(pOwner->parameters.documentMatrix);
    const Math::Point place = GetPosition(0) * toCase;
    // The stored position goes through the same matrix, so the difference holds only what
    // GetPosition adds to it.
    const Math::Vector way = place - data.points[0].point.ptPosition * toCase;
    // Taken from 0, since a negated 0 would be written with its sign.
    x = 0 - place.x;
    // The axes change places as well as signs: a place of (-3, -5, 2) is reported as x 3, y 2, z
    // 5. The offsets follow the same rule and have to be kept in step.
    y = place.z;
    z = 0 - place.y;
    dx = 0 - way.x;
    dy = way.z;
    dz = 0 - way.y;
}

std::wstring ReferencePointMeasurement::GetValueText() const
{
    float place[3], way[3];
    // Without the point these are all 0, and the three lines are still written.
    GetOffsets(place[0], place[1], place[2], way[0], way[1], way[2]);
    constexpr const wchar_t* Heads[] = {L"\nX:", L"\nY:", L"\nZ:"};
    const std::wstring offset = QCoreApplication::translate("QLabel", "offset").toStdWString();
    std::wstring text = data.name;
    for (size_t i = 0; i < 3; ++i) {
        text += Heads[i] + StringUtils::NumberToWString(place[i], 2) + L" (" + offset + L":" +
                StringUtils::NumberToWString(way[i], 2) + L")";
    }
    return text;
}

void ReferencePointMeasurement::Draw(bool bHighlighted) const
{
    if (IsDrawn())
        GetChain(NoProjection).DrawTwice(GetMeasurementPen(bHighlighted));
}

} // namespace Kiru::Measurements
