#pragma once

#include <QString>

class QWidget;

namespace Kiru::Tabs
{

/// Has the desktop play "<product> - <subject>.mp4" from the movies folder. The videos don't come with the
/// program: without the file, the user is told where it belongs.
void ShowTutorial(QWidget* pParent, const QString& subject);

} // namespace Kiru::Tabs
