#pragma once

#include "kiru/geometry/object/modelorigin.h"
#include "velmora/tabs/tooltab.h"

#include <optional>

namespace Kiru::Geometry
{
class GeometryJobWork;
class GeometryObject;
} // namespace Kiru::Geometry

namespace Kiru::Tabs
{

/// A step on the way to printable models.
class PrintTab : public ToolTab
{
    Q_OBJECT

public:
    void RunAfterShow() override;

protected:
    using ToolTab::ToolTab;

    static constexpr float SeeThrough = 0.6f;
    static void ClearMarks(Geometry::Geometry& document);
    /// The look in which the marked faces of a cavity show through the walls.
    Geometry::StepLook GetCavityLook() const;
    /// In that look. A model that still has its planes may come from the step before, with their marks.
    void FollowUndoInCavity();
    /// Says on which sides the red plane would cut a tooth.
    static QStringList DescribeTeethAtBack(const Geometry::GeometryObject& model);
    /// The first one of the chosen jaws to which something was done; null without one.
    static const Geometry::GeometryObject* FindWorkedModel();
    /// The latest work of a kind that was done to that one.
    template <typename Work>
    static std::optional<Work> FindWorkDone()
    {
        const Geometry::GeometryObject* pModel = FindWorkedModel();
        return pModel ? Geometry::FindWork<Work>(*pModel) : std::nullopt;
    }
    /// The models may be those of the other jaw each, or stand askew on their bases.
    static QStringList FindDoubts();
    /// Why the chosen models aren't what their scans and their bases explain.
    static QStringList FindModelFaults(bool bToBeCut = false);
    /// False, and the user knows why, when there is such a fault.
    bool AreModelsSound(bool bToBeCut = false);
    /// Who turns jaws that have their bases already is told so before a step takes their teeth for them.
    bool AreModelsUpright();
    /// False, and the user knows why, when the scans have to be turned before they get their bases.
    bool AreScansLevel();
    /// What of the chosen jaws is marked to be cut off, and wasn't; empty without any.
    static QString DescribeMarksLeft();
    /// It would stay on the models that are made now. False when the user wants to see to it first.
    bool MayDropMarks();
    /// RunJob, after which nothing is selected and the new models have the look of the step.
    bool ChangeModels(Geometry::GeometryJob& job, const QString& label);
    /// The same, unless the user wants to keep what he has changed by hand and can't be done again.
    bool ChangeModels(Geometry::GeometryJobWork& job, const QString& label);
};

} // namespace Kiru::Tabs
