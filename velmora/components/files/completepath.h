#pragma once

class QString;
class QWidget;

namespace Kiru::Components
{

/// What a dialog proposes for a file of the open case. The case is often called after its barcode, and that
/// may hold a slash.
QString ProposeFileName(const QString& ending);

/// The typed path with its extension. The dialog takes the end of "A.Nowak" for an extension, and doesn't ask
/// about the file that this makes: then the user is asked here. Empty when it has to stay.
QString CompletePath(QWidget* pParent, const QString& title, QString path, const QString& extension);

} // namespace Kiru::Components
