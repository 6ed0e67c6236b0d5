/*
 * Keeps the set-up model in step with the first geometry of the case, from which it is made.
 * FindSetupChanges compares the stored origin with the first geometry as it is now.
 * RenewSetupGeometry acts on the result by building another set-up model and exchanging it through
 * a history command, while KeepSetupGeometry leaves the model alone and only renews its origin.
 * Moves of the jaws take neither way: JawsMoved passes them straight on to the set-up meshes.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/jobs/geometryjobthermalbrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/contours/casecontours.h"
#include "kiru/contours/markedteeth.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/document/jaws.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/studies/setupchanges.h"
#include "kiru/studies/study.h"
#include "kiru/studies/studyobserver.h"
#include "kiru/utils/log.h"

#include <algorithm>
#include <new>

namespace Kiru::Studies
{

namespace
{

/// Not what follows from them: it is calculated for production.
void TakeMarks(const Geometry::Geometry& setup, const Geometry::Geometry& source, uint32_t nTooth)
{
    setup.GetMeasurements().GetToothMeasurement(nTooth)->data =
        source.GetMeasurements().GetToothMeasurement(nTooth)->data;
    // If the source has no bracket for the tooth, the set-up's record is reset to default data, so
    // that its former points don't stay behind.
    const Brackets::ToothBracket* pRecord = source.GetBrackets().GetToothBracket(nTooth);
    if (Brackets::ToothBracket* pOwn = setup.GetBrackets().EnsureBracket(nTooth))
        pOwn->data = pRecord ? pRecord->data : Brackets::BracketData();
}

/// Or had them, until they became a model with their brackets.
bool HasCutTeeth(const Geometry::Geometry& setup, bool bUpper)
{
    return std::ranges::any_of(setup.vObjects, [bUpper](const auto& pObject) {
        return pObject->IsUpperJawObject() == bUpper &&
               (pObject->IsTooth() || Geometry::GeometryJobThermalBrackets::IsThermalModel(*pObject));
    });
}

} // namespace

// Only moves of the first geometry are passed on. If that geometry is itself the set-up model,
// nothing is done, or it would be moved twice.
void Study::JawsMoved(const Geometry::Geometry& document, const Math::Matrix& m, bool bUpper, bool bLower)
{
    Geometry::Geometry* pSetup = &document == GetGeometry(0) ? GetSetupGeometry(false) : nullptr;
    if (pSetup && pSetup != &document)
        pSetup->TransformMeshes(m, bUpper, bLower, nullptr);
}

/// The set-up model has been exchanged for another one.
class Study::SetupCommand : public History::HistoryCommand
{
public:
    SetupCommand(History::HistorySet* pOwner, Study& study, uint32_t nIndex,
                 std::shared_ptr<Geometry::Geometry> pOther)
        : HistoryCommand(pOwner), study_(study), nIndex_(nIndex), pOther_(std::move(pOther))
    {
    }

    // The swap is its own inverse: a second call puts the former model back. Observers are told
    // afterwards, when the study already holds the exchanged model.
    void Apply() override
    {
        std::swap(study_.vGeometries_.at(nIndex_), pOther_);
        Geometry::TellAll(study_.vObservers_, &StudyObserver::CurrentGeometryChanged);
    }

private:
    Study& study_;
    // A position in vGeometries_, so the geometries must keep their order for as long as the
    // command may be applied.
    uint32_t nIndex_;
    // Whichever of the two models is not in the case at the moment; this pointer keeps it alive.
    std::shared_ptr<Geometry::Geometry> pOther_;
};

SetupChanges Study::FindSetupChanges() const
{
    SetupChanges changes;
    const auto found = std::ranges::find_if(vGeometries_, [](const auto& p) { return p->bSetupModel; });
    // If the set-up model is the first geometry, there is no source to compare it with, and the
    // result stays empty.
    if (found == vGeometries_.begin() || found == vGeometries_.end())
        return changes;
    const Geometry::Geometry& setup = **found;
    // One of an older file doesn't tell what it was made from.
    const std::optional<Contours::SetupOrigin>& origin = setup.GetContours().origin;
    if (!origin)
        return changes;
    // Three states are compared: origin is the source as last recorded, now is the source today,
    // and own is the set-up model today.
    const Contours::SetupOrigin now(*vGeometries_.front());
    const Contours::SetupOrigin own(setup);
    const bool bSegmented = setup.IsSegmentationFinished();
    changes.bNoWayBack = bSegmented && vGeometries_.front()->IsSegmentationFinished();
    changes.teeth = origin->FindOtherMarks(now);
    for (const bool bUpper : {false, true}) {
        // A jaw counts as changed when its number of faces differs, say 50000 then and 48000 now.
        // Index 0 is the lower jaw and 1 the upper.
        changes.jaws[bUpper] = now.faceCounts[bUpper] != origin->faceCounts[bUpper];
        // With finished segmentation, the jaw must hold cut teeth to count. Before that, the face
        // counts of both jaws are compared together, so a cut in one jaw of the set-up counts for
        // the other too.
        changes.cutJaws[bUpper] = changes.jaws[bUpper] && (bSegmented ? HasCutTeeth(setup, bUpper)
                                                                      : own.faceCounts != origin->faceCounts);
    }
    // Looks for a tooth that exists as an object but has no cut contour and no marks on either
    // side, which leaves nothing here to get its outline from again.
    for (uint32_t nTooth = 0; bSegmented && nTooth < changes.teeth.size(); ++nTooth) {
        if (setup.GetToothObjectByNumber(Contours::GetFdiNumber(nTooth)) &&
            !setup.GetContours().cutContours.contains(nTooth) && own.marks[nTooth].empty() &&
            now.marks[nTooth].empty())
            changes.bNoWayBack = true;
    }
    changes.bWanted = origin->bMayCutAgain;
    // bWanted and bCutAgain never hold together. Changed marks alone call for another cut only
    // once the teeth have been segmented.
    changes.bCutAgain = !changes.bWanted && (changes.cutJaws.any() || (bSegmented && changes.teeth.any()));
    return changes;
}

// Returns true when there is nothing to renew, and false when memory runs out. The new model is
// built completely before it is exchanged, so running out while building leaves the old one in the
// case.
bool Study::RenewSetupGeometry(History::HistorySet& set)
try {
    const SetupChanges changes = FindSetupChanges();
    if (changes.IsEmpty())
        return true;
    const Geometry::Geometry& source = *vGeometries_.front();
    const auto found = std::ranges::find_if(vGeometries_, [](const auto& p) { return p->bSetupModel; });
    const Geometry::Geometry& old = **found;
    // Undo brings it back, and then the user is asked again.
    old.GetContours().origin->bMayCutAgain = false;
    // Finished teeth stay unless a new cut is wanted; then only changed jaws are exchanged in a
    // copy of the old set-up. If it is wanted, or if jaws changed before segmentation, the copy is
    // made from the source. With changed marks alone before segmentation, the old set-up is copied
    // as it is.
    const bool bKeepsTeeth = old.IsSegmentationFinished() && !changes.bWanted;
    const bool bNewJaws = !bKeepsTeeth && (changes.jaws.any() || old.IsSegmentationFinished());

    const auto pSetup = std::make_shared<Geometry::Geometry>(this);
    pSetup->CopyFrom(bNewJaws ? source : old);
    pSetup->bSetupModel = true;
    for (const bool bUpper : {false, true}) {
        if (bKeepsTeeth && changes.jaws[bUpper])
            Geometry::ExchangeJaw(*pSetup, source, bUpper);
    }
    Contours::CaseContours& contours = pSetup->GetContours();
    if (bNewJaws || bKeepsTeeth) {
        pSetup->GetMeasurements().CopyFrom(old);
        pSetup->GetBrackets().CopyFrom(old);
        contours.CopyFrom(old);
        // Going back to uncut jaws turns the cut contours into tooth contours again, and the
        // exchange leaves the list of cut ones empty.
        if (!bKeepsTeeth && old.IsSegmentationFinished())
            contours.mToothContours = std::exchange(contours.cutContours, {});
        // The changes made by rebinding go into a set that is thrown away, because undo exchanges
        // the whole model anyway.
        History::HistorySet dropped;
        Contours::RebindPickedPoints(*pSetup, dropped);
    }
    // Teeth whose marks are the same keep the set-up's own data and contours.
    for (uint32_t nTooth = 0; nTooth < changes.teeth.size(); ++nTooth) {
        if (!changes.teeth[nTooth])
            continue;
        TakeMarks(*pSetup, source, nTooth);
        contours.TraceAnew(nTooth);
    }
    pSetup->GetMeasurements().FollowMarks(changes.teeth);
    // True if cut teeth are given up now or were in an earlier renewal. It is worked out from the
    // old model, as the origin assigned next is made from the source alone.
    const bool bWereCut =
        !bKeepsTeeth && (old.IsSegmentationFinished() || old.GetContours().origin->bWereCut);
    contours.origin = Contours::SetupOrigin(source);
    contours.origin->bWereCut = bWereCut;
    Adopt(*pSetup);
    auto pCommand = std::make_unique<SetupCommand>(
        &set, *this, static_cast<uint32_t>(found - vGeometries_.begin()), pSetup);
    // Applied by hand before it goes to the history. From here on the command owns the old model.
    pCommand->Apply();
    set.Add(std::move(pCommand));
    return true;
} catch (const std::bad_alloc&) {
    Utils::Log("Study::RenewSetupGeometry Memory error");
    return false;
}

void Study::KeepSetupGeometry()
{
    const Geometry::Geometry* pSetup = GetSetupGeometry(false);
    if (!pSetup || pSetup == GetGeometry(0))
        return;
    // Has to run before the origin is replaced, since it compares against it.
    const SetupChanges changes = FindSetupChanges();
    std::optional<Contours::SetupOrigin>& origin = pSetup->GetContours().origin;
    Contours::SetupOrigin now(*GetGeometry(0));
    now.bWereCut = origin && origin->bWereCut;
    for (const bool bUpper : {false, true}) {
        // A changed jaw that isn't in cutJaws keeps its old count and so goes on being reported.
        // With 50000 recorded and 48000 now, 50000 stays. The origin exists here, because without
        // one no jaw is marked as changed.
        if (changes.jaws[bUpper] && !changes.cutJaws[bUpper])
            now.faceCounts[bUpper] = origin->faceCounts[bUpper];
    }
    origin = std::move(now);
}

} // namespace Kiru::Studies
