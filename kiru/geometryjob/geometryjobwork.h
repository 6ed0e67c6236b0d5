#pragma once

#include "kiru/geometryjob/geometryjob.h"
#include "kiru/geometryjob/modelworks.h"

#include <QStringList>

#include <optional>

namespace Kiru::Geometry
{

/// Does one work on the models of the chosen jaws, each in its turn. All of them or, if one fails, none; one
/// undo step.
class GeometryJobWork : public GeometryJob
{
public:
    void DoThreadJob() override;
    /// The models that would lose what was changed by hand. To be asked before the job is run.
    QStringList FindLosses();
    /// Whether one of the models has this work already, but not as it would be done now.
    bool IsAskedOtherwise();

protected:
    using GeometryJob::GeometryJob;
    ~GeometryJobWork() = default;

    /// What is to be done to this model; nothing when it is left alone. On any thread.
    virtual std::optional<ModelWork> ChooseWork(GeometryObject& model) = 0;
    /// After the work has made another model.
    virtual void Complete(const GeometryObject& /*before*/, GeometryObject& /*result*/) {}
};

} // namespace Kiru::Geometry
