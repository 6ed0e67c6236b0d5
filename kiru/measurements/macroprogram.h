#pragma once

#include "kiru/measurements/measurement.h"

namespace Kiru::Measurements
{

struct MacroProgramStep {
    Utils::Ref<Measurement> measurement;
    // These come from the study file and go back into it.
    Math::Point point1;
    Math::Point point2;
    float scale = 1;
    bool flag1 = true;
    bool flag2 = true;
};

/// Measurements that are to be taken in this order.
struct MacroProgram {
    std::wstring name;
    std::vector<MacroProgramStep> steps;
};

/// The programs of a case model. The mouse works on the current step, and does nothing without one.
struct MacroProgramSet {
    std::vector<MacroProgram> programs;
    uint32_t currentProgram = 0;
    uint32_t currentStep = 0;

    /// Null when there is none.
    Measurement* GetCurrentMeasurement() const;
    bool AddPoint(const Math::GeometryObjectPoint& point) const;
    /// All steps of the current program.
    void Draw() const;
};

} // namespace Kiru::Measurements
