#pragma once

#include "velmora/controller/workflowtype.h"

#include <span>

namespace Kiru::Controller
{

/// What a step says to the user, untranslated: its context is "QLabel".
struct StepTexts {
    const char* title;
    /// HTML, or plain text.
    const char* help;
    /// Follows it for those who have a production service.
    const char* serviceHelp = nullptr;
};

/// In the order of the steps; empty for a type without steps.
std::span<const StepTexts> GetTexts(WorkflowType type);

} // namespace Kiru::Controller
