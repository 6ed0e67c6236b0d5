/*
 * Builds the three axis labels, each on the first call of its getter, and hands out references
 * that stay valid until the program ends.
 */
#include "kiru/opengl/axislabel.h"

#include <QCoreApplication>

namespace Kiru::Components
{

namespace
{

// QT_TRANSLATE_NOOP only marks the literals for the translation tools; the lookup happens here. A
// language installed later changes no label already made.
AxisLabel MakeLabel(const Geometry::Colour& colour, const char* longName, const wchar_t* shortName)
{
    const std::wstring translated = QCoreApplication::translate("Axis", longName).toStdWString();
    return {colour, translated, translated + L" (" + shortName + L")", shortName};
}

} // namespace

const AxisLabel& GetAxialAxis()
{
    static const AxisLabel label = MakeLabel({1, 1, 0, 1}, QT_TRANSLATE_NOOP("Axis", "Axial"), L"Z");
    return label;
}

const AxisLabel& GetSagittalAxis()
{
    static const AxisLabel label = MakeLabel({1, 0, 0, 1}, QT_TRANSLATE_NOOP("Axis", "Sagittal"), L"Y");
    return label;
}

const AxisLabel& GetCoronalAxis()
{
    static const AxisLabel label = MakeLabel({0, 0, 1, 1}, QT_TRANSLATE_NOOP("Axis", "Coronal"), L"X");
    return label;
}

} // namespace Kiru::Components
