#pragma once

namespace Kiru::Fixtures
{

/// Runs the tests, and returns what the program ends with.
///
/// On a busy machine a test that uses a window may miss its moment. Where VELMORA_SECOND_CHANCES names a
/// file, such a test is run once more, in a process of its own, and the file says which ones needed that. Any
/// other failure stands, and so does the end by a signal.
int RunTests();

} // namespace Kiru::Fixtures
