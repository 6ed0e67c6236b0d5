#pragma once

#include "velmora/controller/enums.h"
#include "velmora/controller/workflowtype.h"

#include <cstdint>
#include <string>
#include <vector>

namespace Kiru::Controller
{

/// One step of a workflow: what is shown while it is current.
struct WorkflowStep {
    /// What a step shows when one jaw is chosen. Direction 0 leaves the camera alone.
    struct JawView {
        Enums::ViewEnum view;
        uint32_t direction;
    };

    /// Of Tabs::TabId.
    int tabId;
    /// With both jaws the camera stays where the layout puts it.
    Enums::ViewEnum bothJawsView;
    JawView maxilla;
    JawView mandible;
    /// The overlays that the case draws.
    std::vector<int> visibleCategories;
    /// Whether the automatic mode may run it.
    bool automatic;

    std::wstring title{};
    /// HTML, or plain text.
    std::wstring help{};
    /// The file of the online manual that is about the step; empty where there is none.
    std::wstring manualPage{};
};

/// In the user's language; empty for a type without steps.
std::vector<WorkflowStep> MakeSteps(WorkflowType type);

} // namespace Kiru::Controller
