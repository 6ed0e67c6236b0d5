#pragma once

#include <QString>

namespace Kiru::Tabs
{

/// The set-up model takes over what was done to the case since it was made. Where teeth that are cut out
/// would be lost by it, nothing happens, and the answer says what has changed, in the user's words; else it
/// is empty.
QString UpdateSetupModel();
/// In any case, as an undo step.
void RenewSetupModel();

} // namespace Kiru::Tabs
