#pragma once

#include "velmora/components/files/filebrowser.h"

namespace Kiru::Components
{

/// The file browser of a step that is done when its file is loaded.
class AgileFileDialog : public FileBrowser
{
    Q_OBJECT

public:
    AgileFileDialog(QWidget* pParent, int nMode);
};

} // namespace Kiru::Components
