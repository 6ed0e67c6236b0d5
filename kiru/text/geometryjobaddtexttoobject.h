#pragma once

#include "kiru/geometryjob/geometryjob.h"

#include <QStringList>

namespace Kiru::Geometry
{

class Text3D;

/// Engraves or raises texts, each on a target of its own: all of them or, if one fails, none. Their previews
/// are hidden then.
class GeometryJobAddTextToObject : public GeometryJob
{
public:
    /// Without a set nothing is recorded.
    GeometryJobAddTextToObject(Geometry* pDocument, std::vector<Text3D*> textsToAdd,
                               History::HistorySet* pSet);

    void DoThreadJob() override;
    /// A copy of any model, in a case or not, with the text; null when the job has failed at it. Changes
    /// neither, so several may be made at once.
    GeometryObjectRef MergeTextWithObject(const Text3D& text, const GeometryObject& model);
    /// The engraved texts that have come through the wall of their models.
    const QStringList& GetOpeningTexts() const { return opening_; }

protected:
    void Finish() override;

    std::vector<Text3D*> texts;
    History::HistorySet* pHistorySet;

private:
    std::vector<std::pair<GeometryObjectRef, GeometryObjectRef>> results;
    QStringList opening_;
};

/// The two texts of the case, on the chosen jaws, as one undo step. An empty text is left out.
class GJ_Cut3DText final : public GeometryJobAddTextToObject
{
public:
    explicit GJ_Cut3DText(Geometry* pDocument);

private:
    void Finish() override;
};

} // namespace Kiru::Geometry
