/*
 * Turns the findings about a jaw model into translated sentences for the user, each naming the
 * model and mostly ending with what to do. Describe picks the sentence by the kind of fault. Where
 * the cause has to be found first, SayRemedy looks for it in the chain of origins that the model
 * carries: planes that cut it, then work by hand, then the scan or the position. Steps and hints
 * depend on the workflow that the application hooks report. SayRemediesOnce runs last, on the
 * finished list, and recognises remedies by their translated text, so the language must not change
 * in between.
 */
#include "kiru/geometryjob/modelwords.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/geometryjob/modelpoints.h"
#include "kiru/history/applicationhooks.h"

#include <QCoreApplication>
#include <QLocale>

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

// The remedies stay untranslated here, since QT_TRANSLATE_NOOP only marks a text for the
// translators. They are constants because SayRemediesOnce has to find the same sentences again: a
// remedy that several faults can share belongs in its list too.
constexpr const char* UndoCut =
    QT_TRANSLATE_NOOP("Geometry", "Undo the cut in step 5, and place its planes farther away.");
constexpr const char* UndoHandwork = QT_TRANSLATE_NOOP("Geometry", "Undo what was cut off by hand.");
constexpr const char* CheckPosition =
    QT_TRANSLATE_NOOP("Geometry", "Check the position of the jaw and of the planes.");
constexpr const char* CheckScan =
    QT_TRANSLATE_NOOP("Geometry", "Cut off the scan what lies beside the teeth, such as lip or cheek, and "
                                  "check the position of the jaw.");

constexpr const char* CutByBrush = QT_TRANSLATE_NOOP(
    "Geometry", "To cut something off, mark it with the brush in step 3, and click 'Cut off "
                "what is selected'.");
constexpr const char* CutElsewhere = QT_TRANSLATE_NOOP(
    "Geometry", "To cut a scan, load it under \"Working models for 3D printing\", cut it in "
                "step 3 there, and save a working copy (Ctrl+S). That copy can be loaded "
                "here.");

// Looks at vertices only, so in the middle of a large triangle the result is greater than the
// distance to the surface. A mesh without vertices yields FLT_MAX, which counts as very far away.
double GetDistanceToVertices(const Math::Point& place, const GeometryObject& model)
{
    double fNearest = FLT_MAX;
    for (const Vertex& vertex : model.vecVertices)
        fNearest = std::min<double>(fNearest, vertex.ptPosition.Distance(place));
    return fNearest;
}

/// What was at this place went by the brush or the like.
bool WasCutByHand(Math::Point place, const GeometryObject& model)
{
    // In millimetres.
    constexpr double Gone = 0.5;
    const GeometryObject* pAfter = &model;
    // Goes from the newest step to the oldest, comparing the meshes on both sides of each. The
    // first step by hand that moved the surface away from the place settles it.
    for (const ModelOrigin* p = model.parameters.origin.get(); p; p = GetOriginBefore(*p)) {
        const GeometryObject* pBefore = FindMeshBefore(*p);
        // Without the earlier mesh there is nothing to compare with, and the walk can't go on to
        // older steps.
        if (!pBefore)
            return false;
        // The way of a step leads from the earlier mesh to the later one, so its inverse takes the
        // place back. Each distance is then measured in the coordinates of its own mesh.
        const Math::Point before = place * Math::Inverse(p->way);
        // With 0.1 mm before the step, 0.8 mm after it is more than 0.6 and counts as cut, while
        // 0.5 mm doesn't. The margin absorbs small shifts of the vertices.
        if (std::holds_alternative<OtherWork>(p->work) &&
            GetDistanceToVertices(place, *pAfter) > GetDistanceToVertices(before, *pBefore) + Gone)
            return true;
        pAfter = pBefore;
        place = before;
    }
    return false;
}

QString SayRemedy(const ModelFinding& finding, const GeometryObject& model)
{
    // The positive side of a plane is the one that was cut away. A place exactly on the plane
    // doesn't count as beyond it.
    const auto isBeyond = [&finding](const Math::Plane& plane) { return plane.Evaluate(finding.place) > 0; };
    const std::vector<Math::Plane> planes = GetCutPlanes(model);
    // No plane has cut a form that still waits for them.
    const auto base = FindWork<BaseWork>(model);
    const bool bOfScan =
        finding.fault == ModelFault::TeethLost && planes.empty() && base && !base->points.empty();
    // The order matters: a plane explains the loss best and is quick to test, while the search for
    // handwork goes through the vertices of earlier meshes and runs only if no plane fits. The
    // general advice comes last.
    const char* pRemedy = std::ranges::any_of(planes, isBeyond) ? UndoCut
                          : WasCutByHand(finding.place, model)  ? UndoHandwork
                          : bOfScan                             ? CheckScan
                                                                : CheckPosition;
    // The space in front is part of what SayRemediesOnce searches for and removes.
    return ' ' + QCoreApplication::translate("Geometry", pRemedy);
}

bool IsAtFront(const Math::Point& place, const Math::BoundingBox& box)
{
    // In millimetres, half as wide as the incisors.
    constexpr float BesideMiddle = 12;
    // The front is towards smaller y, and the sides are measured from the middle of the box, not
    // from x = 0. With the middle at x = 2, a place at x = 13 is at the front, one at x = 14 no
    // longer.
    const Math::Point middle = box.GetCenter();
    return std::abs(place.x - middle.x) < BesideMiddle && place.y < middle.y;
}

} // namespace

bool IsDiagnostics()
{
    return ApplicationHooks::Get()->GetWorkflowType() == ApplicationHooks::DiagnosticModels;
}

int GetPositioningStep()
{
    return IsDiagnostics() ? 4 : 2;
}

int GetBaseStep()
{
    return IsDiagnostics() ? 5 : 4;
}

// The text must be the untranslated source, marked for the context "Geometry", as the translation
// is looked up by it. Only %1 is filled with the name; a %2 stays for the caller to fill.
QString SayAbout(const char* text, const GeometryObject& model)
{
    return QCoreApplication::translate("Geometry", text).arg(GetShownName(model));
}

QString SayToCut(const char* text, const GeometryObject& model, bool bBrushToo)
{
    using Hooks = ApplicationHooks;
    // With diagnostic models the hint is given whatever bBrushToo says. With print models it
    // depends on the flag, and any other workflow gets the bare sentence.
    const uint32_t nWorkflow = Hooks::Get()->GetWorkflowType();
    const char* pHow = nWorkflow == Hooks::DiagnosticModels           ? CutElsewhere
                       : nWorkflow == Hooks::PrintModels && bBrushToo ? CutByBrush
                                                                      : nullptr;
    return SayAbout(text, model) + (pHow ? ' ' + QCoreApplication::translate("Geometry", pHow) : QString());
}

// Planes of the newest step come first. All are given in the present coordinates of the model, so
// that a place of a finding can be tested against them directly.
std::vector<Math::Plane> GetCutPlanes(const GeometryObject& model)
{
    std::vector<Math::Plane> planes;
    Math::Matrix way;
    for (const ModelOrigin* p = model.parameters.origin.get(); p; p = GetOriginBefore(*p)) {
        // Has to come before MoveWork: a step keeps its planes in the coordinates from before its
        // own way. Those of the last step thus go through one way, those of the step before it
        // through two.
        way.Multiply(p->way);
        // A copy, because MoveWork changes what it is given and the origin must keep its own.
        ModelWork work = p->work;
        MoveWork(work, way);
        if (const auto* pCut = std::get_if<PlaneWork>(&work))
            planes.insert(planes.end(), pCut->planes.begin(), pCut->planes.end());
    }
    return planes;
}

QString Describe(const ModelFinding& finding, const GeometryObject& model)
{
    // Positive x is the patient's right; x = 0 is reported as left.
    const bool bRight = finding.place.x > 0;
    switch (finding.fault) {
    case ModelFault::Open:
        return SayAbout(QT_TRANSLATE_NOOP("Geometry", "\"%1\" isn't closed."), model);
    case ModelFault::InPieces:
        // The button that removes small objects keeps all that has teeth.
        return SayToCut(QT_TRANSLATE_NOOP("Geometry",
                                          "\"%1\" consists of several pieces that don't join. Cut "
                                          "off the loose ones, or scan the jaw anew in one piece."),
                        model, true);
    case ModelFault::CutTooClose:
        return SayAbout(QT_TRANSLATE_NOOP("Geometry",
                                          "The planes lie too close to the teeth of \"%1\": a part of the "
                                          "model is missing, or would break off."),
                        model) +
               ' ' + QCoreApplication::translate("Geometry", UndoCut);
    case ModelFault::Folded:
        return SayToCut(QT_TRANSLATE_NOOP("Geometry",
                                          "The surface of \"%1\" crosses itself. Check its position, "
                                          "or cut the ragged parts off its border."),
                        model);
    case ModelFault::Pierced:
        return SayAbout(QT_TRANSLATE_NOOP("Geometry",
                                          "A hole goes through \"%1\". Check the position of the planes, "
                                          "and the scan for holes."),
                        model);
    case ModelFault::StandsOnLittle:
        return SayAbout(QT_TRANSLATE_NOOP("Geometry",
                                          "\"%1\" would stand on a small part of its base. Cut off what "
                                          "hangs below it, or place the plane of the base nearer to "
                                          "the teeth."),
                        model);
    case ModelFault::Uneven:
        return SayAbout(QT_TRANSLATE_NOOP("Geometry",
                                          "The underside of \"%1\" isn't flat, so that it would wobble. "
                                          "Place the plane of the base nearer to the teeth."),
                        model);
    // If the points are still the proposed ones, the border of the scan is named as the cause,
    // otherwise the points that the user placed. A model without such points is described like one
    // with a thin part.
    case ModelFault::TeethHang:
        // Only a form for printing has points.
        if (const auto base = FindWork<BaseWork>(model); base && !base->points.empty())
            return SayAbout(
                HasProposedForm(model)
                    ? QT_TRANSLATE_NOOP("Geometry", "Teeth of \"%1\" hang beside its base. Cut the "
                                                    "ragged parts off the border of its scan.")
                    : QT_TRANSLATE_NOOP("Geometry", "Teeth of \"%1\" hang beside its base. Undo it, "
                                                    "and place its points at both ends of the arch "
                                                    "and on the front teeth."),
                model);
        [[fallthrough]];
    case ModelFault::Thin:
        // The front is asked first, since a place there also has a side and would otherwise be
        // reported as right or left.
        return SayToCut(
            IsAtFront(finding.place, model.boundBox)
                ? QT_TRANSLATE_NOOP("Geometry", "\"%1\" has a thin part at the front that would break "
                                                "off. Cut the ragged parts off the border of its scan.")
            : bRight
                ? QT_TRANSLATE_NOOP("Geometry", "\"%1\" has a thin part on the patient's right that would "
                                                "break off. Cut the ragged parts off the border of its "
                                                "scan.")
                : QT_TRANSLATE_NOOP("Geometry", "\"%1\" has a thin part on the patient's left that would "
                                                "break off. Cut the ragged parts off the border of its "
                                                "scan."),
            model);
    case ModelFault::TooCoarse:
        return SayAbout(QT_TRANSLATE_NOOP("Geometry",
                                          "The triangles of \"%1\" are too large to show all its teeth. "
                                          "Export the scan anew with a finer resolution."),
                        model);
    case ModelFault::TeethLost:
        return SayAbout(
                   bRight ? QT_TRANSLATE_NOOP("Geometry",
                                              "A tooth of \"%1\" is cut or covered, on the patient's right.")
                          : QT_TRANSLATE_NOOP("Geometry",
                                              "A tooth of \"%1\" is cut or covered, on the patient's left."),
                   model) +
               SayRemedy(finding, model);
    case ModelFault::RidgeLost:
        return SayAbout(QT_TRANSLATE_NOOP("Geometry", "The ridge of \"%1\" is cut where it has no teeth."),
                        model) +
               SayRemedy(finding, model);
    case ModelFault::PalateLost:
        return SayAbout(
                   QT_TRANSLATE_NOOP("Geometry", "Much of what lies between the teeth of \"%1\" is missing."),
                   model) +
               SayRemedy(finding, model);
    case ModelFault::TooLarge:
        // SayAbout has already filled %1, so this arg reaches %2. The amount is rounded to whole
        // millimetres: 12.4 is shown as 12.
        return SayAbout(QT_TRANSLATE_NOOP("Geometry", "\"%1\" reaches %2 mm beyond its scan."), model)
                   .arg(QLocale().toString(finding.fAmount, 'f', 0)) +
               SayRemedy(finding, model);
    }
    // Reached only by a fault that no case names; the caller then gets an empty text.
    return {};
}

// Keeps each remedy at the last fault that ends with it and takes it from the earlier ones, so
// that it is read once, after the faults it applies to. If the first and third of three faults end
// with the same remedy, the first loses it, and the second between them doesn't matter.
void SayRemediesOnce(QStringList& faults)
{
    for (const char* text : {UndoCut, UndoHandwork, CheckPosition, CheckScan, CutByBrush, CutElsewhere}) {
        const QString remedy = ' ' + QCoreApplication::translate("Geometry", text);
        bool bSaid = false;
        for (auto fault = faults.rbegin(); fault != faults.rend(); ++fault) {
            // The exchange runs only when the ending matches. It yields false for the first match
            // from the back, which keeps its remedy, and true for those after it, which are
            // shortened.
            if (fault->endsWith(remedy) && std::exchange(bSaid, true))
                fault->chop(remedy.size());
        }
    }
}

} // namespace Kiru::Geometry
