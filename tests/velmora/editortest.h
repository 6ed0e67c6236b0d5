#pragma once

#include "tests/velmora/editor.h"

#include <QTemporaryDir>

namespace Kiru::Fixtures
{

/// A folder with the scans of two jaws, "upper.stl" and "lower.STL", where the file browsers start, and no
/// autosave.
class EditorTest : public testing::Test
{
protected:
    EditorTest();

    std::wstring Path(const wchar_t* name) const { return folder.path().toStdWString() + L"/" + name; }

    QTemporaryDir folder;
};

} // namespace Kiru::Fixtures
