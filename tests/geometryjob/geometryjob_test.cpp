/*
 * Checks that a geometry job leaves its document as it is while its body runs, puts the
 * replacements in once the body has ended, and changes nothing when the body throws. The job under
 * test notes a lifted copy for each applied object and compares what the document has been told
 * before and after. The tests then look at the objects, at attachments and at snapshots around
 * Run, and take the one history step back.
 */
#include "tests/geometryjob/jobfixture.h"

#include <stdexcept>

namespace Kiru::Geometry
{
namespace
{

/// Lifts every object by a millimetre.
struct LiftJob final : GeometryJob {
    using GeometryJob::GeometryJob;
    bool bThrow = false;
    int nToldBefore = 0;

    void DoThreadJob() override
    {
        // The cast is unchecked, so this job may run only on a ToldDocument.
        const auto& told = static_cast<ToldDocument&>(*pGeometry);
        nToldBefore = told.nTold;
        for (GeometryObject* pObject : pGeometry->vObjects) {
            if (!IsApplied(*pObject))
                continue;
            const GeometryObjectRef pCopy = MakeCopy(*pObject);
            for (Vertex& vertex : pCopy->vecVertices)
                vertex.ptPosition.z += 1;
            pCopy->GeometryChanged();
            // The pair is only noted here: the next line still finds the old object under its
            // code.
            ReplaceLater(pObject, pCopy);
            EXPECT_EQ(pGeometry->GetGeometryObjectOfType(static_cast<uint32_t>(pObject->typeCode)), pObject);
        }
        EXPECT_EQ(told.nTold, nToldBefore);
        if (bThrow)
            throw std::runtime_error("No more memory");
    }
};

struct GeometryJobTest : JobTest {
    GeometryObject* pUpper = AddObject(Fixtures::Box({0, 0, 0}, {1, 1, 1}), Upper);
    GeometryObject* pLower = AddObject(Fixtures::Box({0, 0, -2}, {1, 1, -1}), Lower);

    float GetTop(int nType) const
    {
        return document.GetGeometryObjectOfType(static_cast<uint32_t>(nType))->boundBox.ptMax.z;
    }
};

TEST_F(GeometryJobTest, ReplacesObjectsWhenTheBodyHasEnded)
{
    pUpper->parameters.name = L"Maxilla";
    // The top is expected at 2 and not at 6, so the box is that of the mesh, without this matrix.
    pUpper->parameters.matrix.Translate(0, 0, 4);
    pUpper->matrices[3].Translate(1, 0, 0);
    const GeometryObjectRef pGlued = MakeObject(Fixtures::Box({0, 0, 0}, {1, 1, 1}), &document);
    pGlued->SetAttachmentOwner(static_cast<uint32_t>(-7), pUpper);
    pUpper->GetAttachments().push_back(pGlued);

    const Snapshot before(document);
    LiftJob job(&document);
    job.Run(&progress, L"Lifting");
    EXPECT_EQ(job.wsDescription, L"Lifting");
    EXPECT_GT(document.nTold, job.nToldBefore);
    EXPECT_EQ(GetTop(Upper), 2);
    EXPECT_EQ(GetTop(Lower), 0);
    const GeometryObject* pLifted = document.GetGeometryObjectOfType(Upper);
    EXPECT_EQ(pLifted->matrices, pUpper->matrices);
    // A glued object has to follow its owner to the copy, and back to the old object on Undo.
    EXPECT_EQ(pGlued->GetAttachmentOwner(), pLifted);
    CheckOneStepBackTo(before);
    History::HistoryStack::Instance()->Undo();
    EXPECT_EQ(pGlued->GetAttachmentOwner(), pUpper);
}

TEST_F(GeometryJobTest, LeavesTheOtherJawAlone)
{
    bMaxilla = false;
    LiftJob job(&document);
    job.Run(nullptr, L"");
    EXPECT_EQ(document.GetGeometryObjectOfType(Upper), pUpper);
    EXPECT_EQ(GetTop(Lower), 0);
}

TEST_F(GeometryJobTest, ChangesNothingWhenTheBodyFails)
{
    const Snapshot before(document);
    LiftJob job(&document);
    job.bThrow = true;
    EXPECT_THROW(job.Run(&progress, L""), std::runtime_error);
    EXPECT_TRUE(Snapshot(document) == before);
    EXPECT_FALSE(History::HistoryStack::Instance()->CanUndo());
}

} // namespace
} // namespace Kiru::Geometry
