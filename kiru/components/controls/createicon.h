#pragma once

#include <QIcon>

namespace Kiru::Components
{

/// The icon of a tool button, with a dark and faint picture for the disabled button.
QIcon CreateIcon(const QString& picturePath);

} // namespace Kiru::Components
