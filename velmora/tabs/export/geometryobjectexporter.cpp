/*
 * Supplies the base class with the name and the packed STL data of one mesh object. The public
 * methods store object and runner before they start, because the base class calls GetDefaultName
 * and PrepareData without arguments.
 */
#include "velmora/tabs/export/geometryobjectexporter.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/utils/paths.h"

namespace Kiru::Geometry::Exporters
{

bool GeometryObjectExporter::ExportToFile(GeometryObject* pObject, Utils::Progress* pRunner, QWidget* pParent)
{
    pObject_ = pObject;
    pRunner_ = pRunner;
    return ExportFile(pParent);
}

bool GeometryObjectExporter::ExportForUpload(GeometryObject* pObject, Utils::Progress* pRunner,
                                             QWidget* pParent)
{
    pObject_ = pObject;
    pRunner_ = pRunner;
    return ExportFileForUpload(pParent);
}

std::wstring GeometryObjectExporter::GetDefaultName() const
{
    return pObject_ ? Utils::MakeSafeFileName(pObject_->parameters.name) : std::wstring();
}

// No object and empty data both count as failure, even if the packing itself reports success.
bool GeometryObjectExporter::PrepareData(std::vector<unsigned char>& data)
{
    if (!pObject_)
        return false;
    // Meanwhile another thread may write the object to another file.
    if (!pRunner_)
        return pObject_->GetStlData(data) && !data.empty();
    pObject_->SetJobRunner(pRunner_, tr("Exporting STLX file to upload...").toStdWString());
    const bool bPacked = pObject_->RequestStlData(data) && !data.empty();
    // The runner belongs to the caller, so the object lets go of it after a failed packing too.
    pObject_->SetJobRunner(nullptr, {});
    return bPacked;
}

} // namespace Kiru::Geometry::Exporters
