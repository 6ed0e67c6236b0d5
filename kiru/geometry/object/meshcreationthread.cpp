/*
 * Prepares an object for picking and then builds its mesh, both away from the thread that calls
 * start().
 */
#include "kiru/geometry/object/meshcreationthread.h"

#include "kiru/geometry/object/geometryobject.h"

namespace Kiru::Geometry
{

MeshCreationThread::MeshCreationThread(GeometryObject* pObject) : pObject_(pObject)
{
    // The thread has to be created with new, since deleteLater frees it.
    connect(this, &QThread::finished, this, &QObject::deleteLater);
}

MeshCreationThread::~MeshCreationThread() = default;

void MeshCreationThread::run()
{
    pObject_->PreparePicking();
    pObject_->BuildMesh();
}

} // namespace Kiru::Geometry
