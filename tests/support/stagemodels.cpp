/*
 * Holds a generated stage model against the case it was made from. The expected places of teeth
 * and attachments are read from the document, which is switched to the stage just for that
 * reading, and compared with the model in world space. For the label the model goes back to the
 * document's space, where the letters are built anew on its rim and their vertices looked for in
 * it. A helper runs another program and returns its output.
 */
#include "tests/support/stagemodels.h"

#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/text/casetexts.h"
#include "tests/support/fixtures/solidprobes.h"
#include "tests/support/objects.h"

#include <QProcess>
#include <QScopedValueRollback>
#include <gtest/gtest.h>

namespace Kiru::Fixtures
{

using Geometry::GeometryObject;
using Math::Point;

Surface GetSurfaceAtStage(const GeometryObject& object, int nStage)
{
    // Both values belong to the owner, so its other objects share them until the rollbacks restore
    // them on return. The matrix has to be taken in between.
    const QScopedValueRollback mode(object.owner->bStageMode, true);
    const QScopedValueRollback stage(object.owner->nCurrentStage, nStage);
    Math::Matrix world;
    object.GetWorldMatrix(world);
    Surface surface = GetSurface(object.sectionOrigin ? *object.sectionOrigin : object);
    for (Point& p : surface.points)
        p = p * world;
    return surface;
}

void ExpectStageModel(const Surface& model, Geometry::Geometry& document, bool bUpper, int nStage,
                      const QString& label)
{
    SCOPED_TRACE(label.toStdString());
    const SurfaceFacts facts = Examine(model);
    ASSERT_TRUE(facts.IsSolid()) << facts;
    const Geometry::CaseSections& sections = document.GetSections();
    const float fBase = (bUpper ? sections.upperMergePlane : sections.lowerMergePlane)->centre.z;
    // Counted from the merge plane towards the teeth, which is down for the upper jaw: with the
    // plane at z = 10, an upper point at 7 and a lower one at 13 both have height 3.
    const auto getHeight = [&](const Point& p) { return bUpper ? fBase - p.z : p.z - fBase; };
    EXPECT_TRUE(std::ranges::none_of(model.points, [&](const Point& p) { return getHeight(p) < -0.001f; }));
    EXPECT_GT(std::ranges::count_if(model.points, [&](const Point& p) { return getHeight(p) < 0.001f; }),
              100);

    for (const GeometryObject* pPart : document.vObjects) {
        if (!pPart->IsTooth() || GeometryObject::IsUpper(pPart->typeCode) != bUpper)
            continue;
        const Surface part = GetSurfaceAtStage(*pPart, nStage);
        if (!pPart->IsAttachment()) {
            EXPECT_GT(GetKeptShare(part.points, model), 0.6) << "tooth " << (pPart->typeCode >> 8 & 0xFF);
            continue;
        }
        // Half of the block is in the tooth, and half outside.
        Point middle;
        for (const Point& p : part.points)
            middle += p / static_cast<float>(part.points.size());
        // Corners are drawn a fifth of the way to the middle, clear of the block's own surface.
        // With attachmentType 2 they must lie outside the model, otherwise inside.
        for (const Point& p : part.points)
            EXPECT_EQ(IsInside(model, middle + (p - middle) * 0.8f), pPart->parameters.attachmentType != 2);
    }

    // The inner ends of the letters, which are half of their vertices, are the floor of the engraving.
    Geometry::Text3D& pattern = document.GetTexts().GetText(bUpper);
    Geometry::Text3D text(&document);
    auto pSettings = std::make_unique<Geometry::Text3DSettings>(pattern.GetSettings());
    pSettings->text = label;
    text.SetSettings(std::move(pSettings));
    Math::Matrix frame;
    Point point;
    text.SetPlacement(pattern.GetPlacementMatrix(frame), pattern.GetPlacementPoint(point), false);
    const Math::Matrix& toWorld = document.parameters.documentMatrix;
    Surface inDocument = model;
    for (Point& p : inDocument.points)
        p = p * Math::Inverse(toWorld);
    // Where the base is looked for at the letters themselves, it may be one of their walls.
    const Geometry::GeometryObjectRef pModel = MakeObject(inDocument);
    const Geometry::GeometryObjectRef pLetters =
        text.CreateSolidFor(*pModel, text.FindGroundOn(*pModel, Geometry::Text3D::Rim));
    // Leaves room for one floor vertex in a hundred: of 2000 vertices 1000 are floor, and 990 must
    // be met.
    EXPECT_GE(GetKeptShare(GetSurface(*pLetters).points, inDocument), 0.495);
}

QString RunProgram(const QString& program, const QStringList& arguments)
{
    QProcess process;
    process.start(program, arguments);
    // Also fails when the program can't be started. The caller still gets the output there was,
    // perhaps none.
    EXPECT_TRUE(process.waitForFinished(120'000) && process.exitCode() == 0) << program.toStdString();
    return QString::fromUtf8(process.readAllStandardOutput());
}

} // namespace Kiru::Fixtures
