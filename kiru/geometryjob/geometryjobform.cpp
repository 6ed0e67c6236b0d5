/*
 * Gives scans with at least three picked points walls and a base. DoThreadJob collects pairs of a
 * model and a form still to be made, refuses the whole run if a scan is wrong, and then fills in
 * the forms in parallel. The work is done by Do, which copies the model and lets MakeForm change
 * the copy, so the mesh in the document stays until Finish swaps the objects. Pairs without a new
 * form are dropped before that, which is why Finish can use each pair as it stands.
 */
#include "kiru/geometryjob/geometryjobform.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/geometryjob/cutoffflaps.h"
#include "kiru/geometryjob/findopposingjaw.h"
#include "kiru/geometryjob/modelpoints.h"
#include "kiru/geometryjob/modelworks.h"
#include "kiru/geometryjob/sewpalate.h"
#include "kiru/geometryjob/wrongscans.h"
#include "kiru/history/historystack.h"
#include "kiru/surface/addform.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/repair/unfoldsolid.h"
#include "kiru/utils/parallel.h"

#include <QCoreApplication>

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

// Fewer points give no work. More may be there, but AddForm gets the first three.
constexpr size_t PointsOfForm = 3;

// Changes object, the copy, in place and stops at the first step that fails. The copy is then half
// done, and Do drops it.
bool MakeForm(GeometryObject& object, const GeometryObject& scan, std::span<const Math::Point> points,
              const OpposingJaw* pOther)
{
    std::vector<Vertex>& vertices = object.vecVertices;
    std::vector<Face>& faces = object.vecFaces;
    // Read before the mesh is sewn and mended, and written back afterwards, so that these steps
    // can't cost the object this state.
    const bool bOpened = object.GetRelief().WasOpened();
    SewPalate(object);
    if (MendSurface(vertices, faces, &object.vecTexCoords))
        object.GeometryChanged();
    object.GetRelief().SetOpened(bOpened);
    scan.GetRelief().SetFlaps(scan.IsUpperJawObject(), CutOffFlaps(object));
    // Must come before AddForm: the whole face array is marked, and later the new walls and base
    // would be in it too.
    MarkScan(faces);
    const auto& stance = FindStance(scan.GetRelief());
    const bool bPart = stance && stance->IsOfPartAlone();
    if (!AddForm(vertices, faces, object.IsUpperJawObject(), points.first<PointsOfForm>(), pOther, bPart))
        return false;
    // AddForm changes the faces without knowing of the texture coordinates. The repairs below take
    // both arrays, so there has to be one entry for each face again. An empty array means no
    // texture and stays empty.
    if (!object.vecTexCoords.empty())
        object.vecTexCoords.resize(faces.size());
    if (MendSolid(vertices, faces, true, &object.vecTexCoords) == SolidState::Broken)
        return false;
    UnfoldSolid(vertices, faces, &object.vecTexCoords);
    object.GeometryChanged();
    return true;
}

/// Whichever was picked first, that of the front teeth comes last: it lies between the other two.
void PutCrestLast(std::vector<Math::Point>& points)
{
    // Turns the list while the last x lies on the same side of both others. With x at 0, -20 and
    // 20, the 20 is beyond both; one turn gives -20, 20, 0, and 0 lies between. Two turns are
    // enough to try all three. There must be three points at least, which ChooseWork checks first.
    for (int i = 0; i < 2 && (points[2].x < points[0].x) == (points[2].x < points[1].x); ++i)
        std::ranges::rotate(points, points.begin() + 1);
}

bool GrowsOverTeeth(const GeometryObject& scan, const BaseWork& work)
{
    // The base of an upper jaw belongs above it, that of a lower jaw below. An upper jaw whose way
    // has z = -0.9 gives false != true, so its base would go over the teeth; a lower jaw with the
    // same way gives false.
    return (GetWayToBase(work.points).z > 0) != scan.IsUpperJawObject();
}

} // namespace

// Null stands for too few points, a copy that couldn't be made and a form that failed alike.
GeometryObjectRef Do(GeometryJob& job, const GeometryObjectRef& pModel, BaseWork& work)
{
    const GeometryObjectRef pForm = work.points.size() < PointsOfForm ? nullptr : job.MakeCopy(*pModel);
    if (!pForm)
        return {};
    const std::optional<OpposingJaw> other = FindOpposingJaw(*pModel);
    return MakeForm(*pForm, *pModel, work.points, other ? &*other : nullptr) ? pForm : GeometryObjectRef();
}

// Also serves as the test in DoThreadJob of whether an object gets a form at all.
std::optional<ModelWork> GeometryJobForm::ChooseWork(GeometryObject& model)
{
    BaseWork work;
    for (const Math::GeometryObjectPoint& point : model.parameters.objectPoints)
        work.points.push_back(point.ptPosition);
    if (work.points.size() < PointsOfForm)
        return {};
    PutCrestLast(work.points);
    return work;
}

void GeometryJobForm::DoThreadJob()
{
    if (!pGeometry)
        return;
    for (const GeometryObjectRef& pObject : pGeometry->vObjects) {
        if (IsApplied(*pObject) && ChooseWork(*pObject))
            forms.emplace_back(pObject, GeometryObjectRef());
    }
    std::vector<const GeometryObject*> scans;
    // What came closed needs no form, but the next steps need it upright.
    for (const GeometryObjectRef& pObject : pGeometry->vObjects) {
        if (pObject->IsJawObject() && IsApplied(*pObject))
            scans.push_back(pObject.get());
    }
    // One wrong scan stops the work on the others too. With forms empty, Finish has nothing to
    // replace.
    if (const QString wrong = DescribeWrongScans(scans); !wrong.isEmpty()) {
        forms.clear();
        SetFailure(wrong.toStdWString());
        return;
    }
    SetProgressRange(0, static_cast<int>(forms.size()));
    // A block holds one form and writes its own pair alone. The list mustn't change its size until
    // the blocks are through.
    Utils::ForBlocks(forms.size(), 1, [this](size_t i, size_t) {
        auto& [pModel, pForm] = forms[i];
        // The object is in forms because ChooseWork gave a value for it, and its points are
        // unchanged since, so the optional is filled.
        const ModelWork work = *ChooseWork(*pModel);
        // Otherwise the form stays null and is reported below like one that failed.
        if (!GrowsOverTeeth(*pModel, std::get<BaseWork>(work)))
            pForm = DoInTurn(*this, pModel, work);
        // With its points left in, the finished model would be taken for a scan to work on in the
        // next run.
        if (pForm && pForm != pModel)
            pForm->parameters.objectPoints.clear();
        StepProgress();
    });
    // Done after the parallel part, in the order of the list, so the message names the first
    // failed model there and not the one whose thread was quickest. A failure that is already set
    // stays.
    for (const auto& [pModel, pForm] : forms) {
        if (!pForm && GetFailure().empty())
            SetFailure(QCoreApplication::translate(
                           "Geometry", "No closed model can be made of \"%1\". Check its position and the "
                                       "direction of its base, or cut off the ragged parts of its border.")
                           .arg(GetShownName(*pModel))
                           .toStdWString());
    }
    std::erase_if(forms, [](const auto& form) { return !form.second || form.second == form.first; });
}

void GeometryJobForm::Finish()
{
    // Without a document forms is empty, so pGeometry isn't touched then. A set is filled by
    // ReplaceObjects before the history stack takes it over.
    for (const auto& form : forms) {
        pGeometry->parameters.bObjectSelected = true;
        pGeometry->parameters.nSelectedObject = static_cast<uint32_t>(form.second->typeCode);
        auto pSet = std::make_unique<History::HistorySet>();
        pGeometry->ReplaceObjects({&form, 1}, *pSet);
        History::HistoryStack::Instance()->AddSet(std::move(pSet));
    }
    forms.clear();
}

} // namespace Kiru::Geometry
