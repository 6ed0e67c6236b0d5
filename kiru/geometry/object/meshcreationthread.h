#pragma once

#include "kiru/utils/ref.h"

#include <QThread>

namespace Kiru::Geometry
{

class GeometryObject;

/// Builds the topology mesh of an object that was just loaded, so that the first tool that needs it finds it
/// ready. Keeps the object alive, and deletes itself when done.
class MeshCreationThread : public QThread
{
public:
    explicit MeshCreationThread(GeometryObject* pObject);
    ~MeshCreationThread() override;

protected:
    void run() override;

private:
    Utils::Ref<GeometryObject> pObject_;
};

} // namespace Kiru::Geometry
