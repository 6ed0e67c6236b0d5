/*
 * Carries labels between a Text3D, which is placed in the document, and a LabelWork, which is kept
 * in the frame of its model. Place and GetLabel are the two directions and must stay inverse to
 * each other. Do makes a passing text from a label, cuts it into the model and notes in the label
 * what went wrong with the letters; DescribeLabelFaults puts that into words.
 */
#include "kiru/text/labels.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/modelworks.h"
#include "kiru/surface/meshparts.h"
#include "kiru/text/casetexts.h"
#include "kiru/text/geometryjobaddtexttoobject.h"
#include "kiru/text/text3d.h"
#include "kiru/text/textsolid.h"

#include <QCoreApplication>

namespace Kiru::Text
{

using namespace Geometry;

namespace
{

void Place(Text3D& text, const LabelWork& label, const GeometryObject& model)
{
    Math::Matrix frame;
    ModelWork moved = label;
    MoveWork(moved, model.GetTransform(frame));
    const auto& placed = std::get<LabelWork>(moved);
    text.SetPlacement(placed.frame, placed.place, false);
}

Text3D MakeText(const LabelWork& label, const GeometryObject& model)
{
    auto pSettings = std::make_unique<Text3DSettings>();
    pSettings->text = QString::fromStdWString(label.text);
    pSettings->font = GetLetterFont(label.fSize);
    pSettings->fDepth = label.fDepth;
    Text3D text(model.owner);
    text.SetSettings(std::move(pSettings));
    Place(text, label, model);
    return text;
}

/// Letters that end in the wall are dents, which change nothing in how a surface hangs together.
bool IsOpened(const GeometryObject& model, const GeometryObject& engraved)
{
    // A solid body has the number 2. A hole bored right through it makes that 0, while a dent
    // leaves it at 2.
    return GetEulerNumber(model.vecFaces, model.GetVertexCount()) !=
           GetEulerNumber(engraved.vecFaces, engraved.GetVertexCount());
}

} // namespace

LabelWork GetLabel(const Text3D& text, const GeometryObject& model)
{
    const Text3DSettings& settings = text.GetSettings();
    LabelWork label;
    // Blanks alone become an empty text, for which Do cuts nothing.
    label.text = settings.text.trimmed().toStdWString();
    label.fSize = static_cast<float>(settings.font.pointSizeF());
    label.fDepth = settings.fDepth;
    text.GetPlacementMatrix(label.frame);
    text.GetPlacementPoint(label.place);
    Math::Matrix frame;
    ModelWork moved = label;
    MoveWork(moved, Math::Inverse(model.GetTransform(frame)));
    return std::get<LabelWork>(moved);
}

void PlaceAsLabelled(Text3D& text, const GeometryObject& model, const LabelWork& label)
{
    text.SetTargetObject(model.typeCode);
    text.SetPreviewType(model.typeCode);
    Place(text, label, model);
}

void KeepOnBase(LabelWork& label, const GeometryObject& model)
{
    Text3D text = MakeText(label, model);
    if (text.LiesOn(model))
        return;
    text.PlaceOnBase(model, model.IsUpperJawObject());
    // The label is replaced as a whole, so its two fault flags go back to their defaults as well.
    label = GetLabel(text, model);
}

bool LacksRoom(const GeometryObject& model)
{
    // Any model that isn't a lower jaw is measured against the other text.
    const Text3D& text = model.owner->GetTexts().GetText(!model.IsLowerJawObject());
    return text.HasSolid() && !text.LiesOn(model, Text3D::Rim);
}

QStringList DescribeLabelFaults(const GeometryObject& model)
{
    const auto label = FindWork<LabelWork>(model);
    if (!label || !(label->bOpensWall || label->bBesideBase))
        return {};
    // Of two faults only the opened wall is told. The letters are put in after the translation,
    // because the sentence with its %1 is the key that is looked up.
    const char* fault =
        label->bOpensWall
            ? QT_TRANSLATE_NOOP("Geometry",
                                "The letters of \"%1\" come through the wall. Undo them, and make "
                                "them less deep, or place them elsewhere by a right click.")
            : QT_TRANSLATE_NOOP("Geometry",
                                "Some letters of \"%1\" lie beside the base or over a hole in it. Undo them, "
                                "and type a shorter text, make them smaller, or place them elsewhere by a "
                                "right click. An empty text leaves the model without.");
    return {QCoreApplication::translate("Geometry", fault).arg(QString::fromStdWString(label->text))};
}

} // namespace Kiru::Text

namespace Kiru::Geometry
{

GeometryObjectRef Do(GeometryJob& job, const GeometryObjectRef& pModel, LabelWork& work)
{
    // The model itself comes back, not a copy, and the fault flags stay as they were.
    if (work.text.empty())
        return pModel;
    const Text3D text = Text::MakeText(work, *pModel);
    // Never run as a job: it has no texts and serves only for its merging. That is why its failure
    // has to be handed on to the outer job below.
    GeometryJobAddTextToObject cut(pModel->owner, {}, nullptr);
    const GeometryObjectRef pLabelled = cut.MergeTextWithObject(text, *pModel);
    if (pLabelled) {
        work.bOpensWall = Text::IsOpened(*pModel, *pLabelled);
        // On ground that isn't quite flat, the one may pass where the other just doesn't.
        work.bBesideBase = !text.LiesOn(*pModel) && !text.LiesOn(*pModel, Text3D::Rim);
    } else {
        job.SetFailure(cut.GetFailure());
    }
    return pLabelled;
}

} // namespace Kiru::Geometry
