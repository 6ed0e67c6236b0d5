#pragma once

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometryjob/geometryjob.h"

namespace Kiru::Mesh
{
struct BooleanResult;
}

namespace Kiru::Geometry
{

/// Unites two mesh objects or subtracts one from the other, where they stand in the case. The operands and
/// the document stay as they are: the caller decides what becomes of the result.
class GeometryJobBoolean final : public GeometryJob
{
public:
    /// The tolerance is a length: edges up to twice as long are collapsed.
    GeometryJobBoolean(Geometry* pDocument, double dTolerance);

    /// They must live and stay unchanged while the job runs. The operation is a Mesh::BooleanOperation.
    void SetOperands(const GeometryObject* pFirstObject, const GeometryObject* pSecondObject,
                     unsigned int nOperationCode);
    /// The second mesh lies in the frame of the first, wherever their objects stand, and so does the result.
    void IgnorePlaces() { bPlaced = false; }
    void DoThreadJob() override;
    /// Once; null when there is none. Its vertices stand in the world, its matrix puts them back there.
    GeometryObjectRef TakeResult() { return std::move(pResult); }

private:
    void MakeResult(const Mesh::BooleanResult& result);

    double dTolerance;
    const GeometryObject* pFirst = nullptr;
    const GeometryObject* pSecond = nullptr;
    unsigned int nOperation = 0;
    bool bPlaced = true;
    GeometryObjectRef pResult;
};

} // namespace Kiru::Geometry
