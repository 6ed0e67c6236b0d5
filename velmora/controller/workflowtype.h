#pragma once

#include <cstdint>

namespace Kiru::Controller
{

/// Stored with the case.
enum WorkflowType : uint32_t {
    WorkflowNone = 0,
    WorkflowIpa = 1,         ///< indirect bonding of brackets
    WorkflowDiagnostics = 3, ///< diagnostic models
    WorkflowAligners = 4,
    WorkflowPrintModels = 5, ///< working models for 3D printing
    WorkflowThermal = 6,     ///< thermoforming models
};

} // namespace Kiru::Controller
