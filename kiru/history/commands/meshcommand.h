#pragma once

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/history/historycommand.h"

namespace Kiru::History::Geometry
{

/// Gives an object back the mesh that it had when the command was made. For operations that change a mesh
/// where it is, instead of putting another object in its place.
class HistoryCommandMesh : public HistoryCommand
{
public:
    HistoryCommandMesh(HistorySet* pOwner, Kiru::Geometry::GeometryObject* pTarget);

    void BeginUpdate() override;
    void Apply() override;
    void EndUpdate() override;

private:
    Kiru::Geometry::GeometryObjectRef pTarget_;
    /// Holds the other mesh.
    Kiru::Geometry::GeometryObjectRef pOther_;
};

} // namespace Kiru::History::Geometry
