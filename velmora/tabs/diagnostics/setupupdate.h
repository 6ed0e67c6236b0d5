#pragma once

#include <QString>

namespace Kiru::Tabs
{

/// What has changed in the case since its teeth were cut out, in the user's words; empty when the set-up
/// model can take it over without a loss.
QString DescribeSetupLoss();
/// In the user's words, when the teeth can't be cut out anew; else empty.
QString DescribeNoWayBack();
/// The set-up model takes over what was done to the case since it was made, as an undo step. With a loss to
/// which nobody has agreed, nothing happens.
void UpdateSetupModel();

} // namespace Kiru::Tabs
