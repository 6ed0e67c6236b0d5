#pragma once

#include "kiru/geometryjob/geometryjob.h"

namespace Kiru::Geometry
{

/// Gives the chosen jaws that have walls, but nothing flat to stand on, a floor: plaster that was scanned
/// open below, and on demand what came closed but can't be printed as it is, since it stands on a plate or on
/// feet, say. Where a floor isn't all that they lack, it takes the old walls off, and a form begins at the
/// gum.
class GeometryJobOpening final : public GeometryJob
{
public:
    GeometryJobOpening(Geometry* pDocument, bool bClosedToo);

    void DoThreadJob() override;

private:
    bool IsToBeOpened(GeometryObject& jaw) const;

    bool bClosedToo_;
};

} // namespace Kiru::Geometry
