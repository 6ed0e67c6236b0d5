#pragma once

#include "velmora/tabs/export/basegeometryexporter.h"

namespace Kiru::Utils
{
class Progress;
}

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Geometry::Exporters
{

/// One mesh object as a .stlx file. The runner, which may be null, shows the progress of packing it.
class GeometryObjectExporter final : public BaseGeometryExporter
{
    Q_DECLARE_TR_FUNCTIONS(Kiru::Geometry::Exporters::GeometryObjectExporter)

public:
    GeometryObjectExporter() = default;
    /// For an upload in steps.
    explicit GeometryObjectExporter(GeometryObject* pObject) : pObject_(pObject) {}

    bool ExportToFile(GeometryObject* pObject, Utils::Progress* pRunner, QWidget* pParent);
    bool ExportForUpload(GeometryObject* pObject, Utils::Progress* pRunner, QWidget* pParent);

private:
    std::wstring GetDefaultName() const override;
    bool PrepareData(std::vector<unsigned char>& data) override;

    // Those of the last export
    GeometryObject* pObject_ = nullptr;
    Utils::Progress* pRunner_ = nullptr;
};

} // namespace Kiru::Geometry::Exporters
