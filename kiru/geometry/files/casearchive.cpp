/*
 * Empties, copies and reports on the data that a case only carries along. Clear and CopyFrom
 * assign the ArchiveContent base as a whole, so a field added there is covered by both, while the
 * patient card stands outside it.
 */
#include "kiru/geometry/files/casearchive.h"

#include "kiru/geometry/document/geometry.h"

#include <QCoreApplication>

namespace Kiru::Geometry
{

void CaseArchive::Clear()
{
    ArchiveContent::operator=({});
    pPatientCard.reset();
}

void CaseArchive::CopyFrom(const Geometry& source)
{
    ArchiveContent::operator=(source.GetArchive());
}

void CaseArchive::ListSaveLosses(std::vector<std::wstring>& losses) const
{
    // Both kinds of attachment share one entry, so a case with both names them once.
    if (!vAttachedFiles.empty() || !vAttachementFiles.empty())
        losses.push_back(QCoreApplication::translate("Study", "attached files").toStdWString());
    if (pPatientCard)
        losses.push_back(QCoreApplication::translate("Study", "patient records").toStdWString());
    if (!vCarriedChunks.empty())
        losses.push_back(
            QCoreApplication::translate("Study", "data that this program does not know").toStdWString());
}

} // namespace Kiru::Geometry
