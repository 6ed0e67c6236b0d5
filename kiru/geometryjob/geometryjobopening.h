#pragma once

#include "kiru/geometryjob/geometryjob.h"

namespace Kiru::Geometry
{

/// Takes the old walls and the floor off the chosen jaws that are to get a form in their place, which begins
/// at the gum: plaster that was scanned open below, and on demand what came closed but can't be printed as it
/// is, since it stands on a plate or on feet, say.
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
