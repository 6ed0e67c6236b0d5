#pragma once

namespace Kiru::Tabs
{

/// The running workflow starts again with an empty case. One that wasn't uploaded goes only if the user
/// agrees.
void BeginNewCase();

} // namespace Kiru::Tabs
