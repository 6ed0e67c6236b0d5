#pragma once

#include "kiru/geometryjob/geometryjobwork.h"

#include <array>

namespace Kiru::Geometry
{

class Text3D;

/// Engraves or raises texts, each on a target of its own: all of them or, if one fails, none. Their previews
/// are hidden then.
class GeometryJobAddTextToObject final : public GeometryJob
{
public:
    /// Without a set nothing is recorded.
    GeometryJobAddTextToObject(Geometry* pDocument, std::vector<Text3D*> textsToAdd,
                               History::HistorySet* pSet);

    void DoThreadJob() override;
    /// A copy of any model, in a case or not, with the text; null when the job has failed at it. Changes
    /// neither, so several may be made at once.
    GeometryObjectRef MergeTextWithObject(const Text3D& text, const GeometryObject& model);

private:
    void Finish() override;

    std::vector<Text3D*> texts;
    History::HistorySet* pHistorySet;
    std::vector<std::pair<GeometryObjectRef, GeometryObjectRef>> results;
};

/// Engraves the two texts of the case into the chosen jaws. They take the place of the labels that these
/// have, and so does an empty one.
class GJ_Cut3DText final : public GeometryJobWork
{
public:
    using GeometryJobWork::GeometryJobWork;

    /// What came labelled stays as it is, and so does what came hollow and has no room for a label.
    bool bUnattended = false;

private:
    std::optional<ModelWork> ChooseWork(GeometryObject& model) override;
    void Complete(const GeometryObject& before, GeometryObject& result) override;
    void FinishStep(std::unique_ptr<History::HistorySet> pSet) override;

    // Of the lower jaw and the upper one, which are worked on side by side.
    std::array<Text3D*, 2> cut_{};
};

} // namespace Kiru::Geometry
