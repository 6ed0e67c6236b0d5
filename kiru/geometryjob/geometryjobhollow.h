#pragma once

#include "kiru/geometryjob/geometryjob.h"

namespace Kiru::Geometry
{

/// Hollows the models of the chosen jaws for printing, with the wall that the parameters of the tool give.
/// All of them or, if one fails, none; one undo step.
class GeometryJobHollow final : public GeometryJob
{
public:
    using GeometryJob::GeometryJob;

    void DoThreadJob() override;
};

} // namespace Kiru::Geometry
