#pragma once

#include "kiru/geometryjob/geometryjobwork.h"

#include <atomic>

namespace Kiru::Geometry
{

/// Hollows the models of the chosen jaws for printing, with the wall that the parameters of the tool give.
/// Another wall takes the place of the one that a model has.
class GeometryJobHollow final : public GeometryJobWork
{
public:
    using GeometryJobWork::GeometryJobWork;

    void DoThreadJob() override;

    /// Nobody waits to hear that a model came hollow from its file. One without room for a cavity stays
    /// solid, and the other jaw gets its own.
    bool bUnattended = false;

private:
    std::optional<ModelWork> ChooseWork(GeometryObject& model) override;

    std::atomic<const GeometryObject*> pGiven_ = nullptr;
    std::atomic<bool> bOthers_ = false;
};

} // namespace Kiru::Geometry
