/*
 * Finds the measurement that the two indices lead to, hands picked points to it, and draws the
 * steps of the current program with that one highlighted.
 */
#include "kiru/measurements/macroprogram.h"

namespace Kiru::Measurements
{

Measurement* MacroProgramSet::GetCurrentMeasurement() const
{
    // The program index is tested first, because the second test already uses it to reach the
    // steps.
    if (currentProgram >= programs.size() || currentStep >= programs[currentProgram].steps.size())
        return nullptr;
    return programs[currentProgram].steps[currentStep].measurement;
}

bool MacroProgramSet::AddPoint(const Math::GeometryObjectPoint& point) const
{
    Measurement* pMeasurement = GetCurrentMeasurement();
    return pMeasurement && pMeasurement->AddPoint(point);
}

void MacroProgramSet::Draw() const
{
    if (currentProgram >= programs.size())
        return;
    for (const MacroProgramStep& step : programs[currentProgram].steps) {
        if (step.measurement)
            step.measurement->Draw(step.measurement.get() == GetCurrentMeasurement());
    }
}

} // namespace Kiru::Measurements
