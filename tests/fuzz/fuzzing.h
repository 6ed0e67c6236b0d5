#pragma once

#include <string>
#include <string_view>
#include <vector>

/// A fuzz target runs with an application object and a home folder of its own, without a display and without
/// a log. The undo history is cleared after each input.
namespace Kiru::Fuzzing
{

// Each target defines these two.
/// Sound inputs, from which the search begins.
std::vector<std::string> MakeSeeds();
void TryInput(std::string_view input);

/// In the target's own folder.
std::wstring GetPath(const std::wstring& name);
/// Returns the path.
std::wstring WriteInput(const std::wstring& name, std::string_view bytes);
std::string ReadOutput(const std::wstring& name);
/// Ends the run as a crash does when it isn't so.
void Require(bool bIsSo, const char* what);

} // namespace Kiru::Fuzzing
