/*
 * Writes an object as STL with its world matrix applied to the vertices, as the format has no
 * place for a matrix. The object itself keeps its geometry.
 */
#include "velmora/tabs/export/plainstl.h"

#include "kiru/geometry/object/geometryobject.h"

#include <QCoreApplication>

namespace Kiru::Tabs
{

bool WritePlainStl(Geometry::GeometryObject& object, Utils::Progress* pHost, const std::wstring& path)
{
    Geometry::GeometryObjectRef pWritten = &object;
    if (Math::Matrix world; !object.GetWorldMatrix(world).IsIdentity()) {
        pWritten = Utils::MakeRef<Geometry::GeometryObject>(nullptr);
        // The faces can be taken over as they are, because the vertices follow in the same order.
        // The normals are calculated afterwards from the moved positions.
        pWritten->vecFaces = object.vecFaces;
        for (const Geometry::Vertex& vertex : object.vecVertices)
            pWritten->vecVertices.emplace_back(vertex.ptPosition * world);
        pWritten->CalculateNormals();
    }
    pWritten->SetJobRunner(
        pHost, QCoreApplication::translate("Kiru::Tabs::ExportPrintingsTab", "Exporting STL file...")
                   .toStdWString());
    const bool bWritten = pWritten->ExportToSTL(path);
    pWritten->SetJobRunner(nullptr, {});
    return bWritten;
}

} // namespace Kiru::Tabs
