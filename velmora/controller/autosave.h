#pragma once

namespace Kiru::Controller
{

/// Saves the open case for a crash, from the event loop and not before a running job has ended.
void PostAutoSave();

} // namespace Kiru::Controller
