/*
 * Carries out the operations on contours: building or removing that of one tooth, cutting along a
 * previewed loop, and cutting the teeth out of the jaws. SegmentTeeth takes the longest path. It
 * clips the teeth, adds cones to them, looks for torn crowns and puts the outcome into words for
 * the caller. Its steps record into one history set, which goes to FinishStep on success and is
 * executed to take the clipping back when a later step fails. The other operations show their
 * warnings themselves.
 */
#include "kiru/contours/casecontours.h"
#include "kiru/contours/jobs/geometryjobcontour.h"
#include "kiru/contours/jobs/geometryjobsegmentation.h"
#include "kiru/contours/jobs/slabcutjob.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/contours/torncrowns.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometryjob/wrongscans.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historyset.h"
#include "kiru/progressfactory/progressfactory.h"
#include "kiru/utils/trace.h"

#include <QApplication>
#include <QMessageBox>

#include <algorithm>

namespace Kiru::Contours
{

namespace
{

using Geometry::GeometryJobContour;
using Geometry::GeometryJobSegmentation;

std::wstring Translate(const char* text)
{
    return QCoreApplication::translate("Geometry", text).toStdWString();
}

/// The text has "%1" for the names.
std::wstring NameTeeth(const char* text, const std::vector<std::wstring>& names)
{
    QStringList list;
    for (const std::wstring& name : names)
        list << QString::fromStdWString(name);
    // The text is translated while it still has its placeholder, because the translation is looked
    // up by that exact text. The names go in afterwards: 11 and 12 become "11, 12".
    return QString::fromStdWString(Translate(text)).arg(list.join(", ")).toStdWString();
}

void Warn(const std::wstring& text)
{
    QMessageBox::warning(QApplication::activeWindow(),
                         QString::fromStdWString(Translate(QT_TRANSLATE_NOOP("Geometry", "Warning"))),
                         QString::fromStdWString(text));
}

} // namespace

void CaseContours::ColourTeeth()
{
    GeometryJobSegmentation(&document_, GeometryJobSegmentation::ColourAllTeeth, nullptr)
        .Run(nullptr, Translate(QT_TRANSLATE_NOOP("Geometry", "Coloring...")));
}

// Builds the contour of the tooth chosen in the parameters from its picked points. True also comes
// back where there was nothing to build; false means that the job ran and failed.
bool CaseContours::CreateToothContour()
{
    const ToothContour* pContour = GetToothContour(document_.parameters.nContourTooth);
    if (!pContour)
        return true;
    // Three points are refused and four go on. The flag decides the text, so a built contour is
    // reported as created even if it has fewer than four points.
    if (pContour->bBuilt || pContour->aPoints.size() < 4) {
        Warn(Translate(pContour->bBuilt ? QT_TRANSLATE_NOOP("Geometry", "Contour already created")
                                        : QT_TRANSLATE_NOOP("Geometry", "Pick at least 4 points")));
        return true;
    }
    GeometryJobContour job(&document_);
    job.SetParameters({.bManualContour = true}, nullptr, true);
    job.Run(document_.GetProgress(), Translate(QT_TRANSLATE_NOOP("Geometry", "Creating tooth contour...")));
    // The colouring runs before nColoredFaces is read below. A contour that colours no face gets
    // the warning even if its job succeeded, and the result is still true then.
    ColourTeeth();
    if (!job.IsSucceeded() || pContour->nColoredFaces == 0)
        Warn(NameTeeth(QT_TRANSLATE_NOOP("Geometry",
                                         "%1: the contour doesn't close a tooth off. Drag its points, or "
                                         "remove it and pick them in order around the tooth."),
                       {pContour->sName}));
    return job.IsSucceeded();
}

void CaseContours::RemoveToothContour()
{
    ToothContour* pContour = GetToothContour(document_.parameters.nContourTooth);
    if (!pContour)
        return;
    // Resetting the contour and choosing its tooth record into the same set, so they form one step
    // in the history.
    auto pSet = std::make_unique<History::HistorySet>();
    pContour->Reset(pSet.get());
    ChooseTooth(pContour->GetToothIndex(), pSet.get());
    ColourTeeth();
    FinishStep(std::move(pSet));
}

void CaseContours::CutConnectedObjectsBeforeSegmentation()
{
    const auto hasLoop = [](const auto& pObject) { return !pObject->contourPreview.empty(); };
    // One object with a preview is enough to start the cut. Without any, the picked points stay as
    // they are, so the user can go on adding to them.
    if (std::ranges::none_of(document_.vObjects, hasLoop)) {
        // The points that are there may be the first ones of it.
        Warn(Translate(QT_TRANSLATE_NOOP("Geometry", "There is no yellow contour to cut along. Right-click "
                                                     "beside a tooth until one appears.")));
    } else {
        Geometry::SlabCutJob job(&document_);
        job.Run(document_.GetProgress(), Translate(QT_TRANSLATE_NOOP("Geometry", "Cutting...")));
        // The loop had put the other jaw out of the way.
        if (job.IsSucceeded())
            document_.GetSelection()->TakeMarkedFaces(true, true);
        else
            Warn(Translate(QT_TRANSLATE_NOOP("Geometry", "The model could not be cut along this contour.")));
    }
    ColourTeeth();
    ApplicationHooks::Get()->UpdateViews();
}

bool CaseContours::ToothContourClipAndAddCones(std::vector<std::wstring>& errors, History::HistorySet* pSet,
                                               std::vector<uint32_t>* pDivided)
{
    qCDebug(Utils::Trace, "#################### NEW CONTOURING ###########################");
    GeometryJobSegmentation job(&document_, GeometryJobSegmentation::ClipTeeth, pSet);
    job.Run(ProgressFactory::GetModalProgress(), Translate(QT_TRANSLATE_NOOP("Geometry", "Segmentation...")));
    qCDebug(Utils::Trace, "#################### END NEW CONTOURING ###########################");
    // Names are appended, since SegmentTeeth collects those of the clipping and of the cones in
    // one list. They are handed over before the result is returned, so a failed job still tells
    // which teeth it failed on.
    errors.insert(errors.end(), job.aFailedNames.begin(), job.aFailedNames.end());
    // Unlike the names, this list replaces what the caller had; null means that the caller doesn't
    // want it.
    if (pDivided)
        *pDivided = job.aDividedTeeth;
    return job.IsSucceeded();
}

bool CaseContours::AddConesToClipedTeeth(History::HistorySet* pSet, std::vector<std::wstring>& errors,
                                         std::vector<uint32_t>& failedTeeth)
{
    GeometryJobContour job(&document_);
    job.SetParameters({.bAddCones = true}, pSet, true);
    job.Run(ProgressFactory::GetModalProgress(), Translate(QT_TRANSLATE_NOOP("Geometry", "Adding cones...")));
    // The document is told about the change whatever the result, as the names and teeth below are
    // also passed on after a failure.
    document_.ObjectAppearanceChanged();
    document_.ObjectChanged();
    document_.ObjectRedraw();
    errors.insert(errors.end(), job.aFailedNames.begin(), job.aFailedNames.end());
    failedTeeth.insert(failedTeeth.end(), job.aFailedTeeth.begin(), job.aFailedTeeth.end());
    return job.IsSucceeded();
}

// Relies on the bTearsCrown flags, which SegmentTeeth sets just before it calls this. The text is
// empty when no cut contour has the flag.
std::wstring CaseContours::DescribeTornCrowns() const
{
    std::vector<std::wstring> names;
    for (const auto& [nTooth, pContour] : cutContours) {
        if (pContour->bTearsCrown)
            names.push_back(pContour->sName);
    }
    return names.empty() ? L""
                         : NameTeeth(QT_TRANSLATE_NOOP("Geometry", "The contours of these teeth run across a "
                                                                   "crown or into a gap beside it. Undo "
                                                                   "brings them back: drag their points to "
                                                                   "the gum line.\n\n%1"),
                                     names);
}

// False comes with the reason in the message. True may come with a message too, which is then a
// warning about a cut that stands. A segmentation that was already finished gives true and an
// empty message.
bool CaseContours::SegmentTeeth(std::wstring& message)
{
    message.clear();
    if (document_.IsSegmentationFinished())
        return true;
    // The gum is made of one piece, and would lack what belongs to the others.
    std::vector<const Geometry::GeometryObject*> jaws;
    // A jaw that isn't there is left out, so the list holds at most two, the upper one first.
    for (const bool bUpper : {true, false}) {
        if (const Geometry::GeometryObject* pJaw = FindJaw(bUpper))
            jaws.push_back(pJaw);
    }
    // Loose teeth are looked for before the history set exists, so returning here leaves nothing
    // to take back.
    message = Geometry::DescribeLooseTeeth(jaws).toStdWString();
    if (!message.empty())
        return false;
    auto pSet = std::make_unique<History::HistorySet>();
    std::vector<std::wstring> unfinished;
    std::vector<uint32_t> open, torn;
    // No contour helps where the scan is none of a jaw.
    const auto describeScan = [&] {
        // The stance is worked out only if some tooth is unfinished. A scan that merely has to be
        // turned gives no text, and the callers below then go on to their own messages.
        const Geometry::StanceWords stance =
            unfinished.empty() ? Geometry::StanceWords() : Geometry::DescribeStance(jaws);
        return stance.bToBeTurned ? std::wstring() : stance.wrong;
    };
    // What is wrong with the scan takes precedence over the list of contours, because correcting
    // contours wouldn't help there. The teeth that the clipping divided land in torn and are used
    // for the warning at the end.
    if (!ToothContourClipAndAddCones(unfinished, pSet.get(), &torn)) {
        message = describeScan();
        if (message.empty())
            message =
                unfinished.empty()
                    ? Translate(QT_TRANSLATE_NOOP("Geometry",
                                                  "The teeth could not be cut out. Nothing was changed."))
                    : NameTeeth(QT_TRANSLATE_NOOP("Geometry",
                                                  "These contours are open or cross themselves. Correct or "
                                                  "remove them; nothing was changed.\n\n%1"),
                                unfinished);
        return false;
    }
    // Copies the list of references between clipping and cones. FindTornCrowns needs the objects
    // as they were cut out beside those that document_.vObjects holds after the cones; taken
    // later, both lists would be the same.
    const std::vector<Geometry::GeometryObjectRef> cutOut = document_.vObjects;
    // Without picked contours the cones are skipped, which isn't a failure.
    if (!mToothContours.empty() && !AddConesToClipedTeeth(pSet.get(), unfinished, open)) {
        // The clipping has already changed the document, so the recorded set is executed to bring
        // the former state back. Only then are the teeth coloured, to match what was restored.
        pSet->Execute();
        ColourTeeth();
        message =
            Translate(QT_TRANSLATE_NOOP("Geometry", "The cones could not be added. Nothing was changed."));
        return false;
    }
    // Asked a second time because adding the cones may have put more names into unfinished. By now
    // there is a cut to take back.
    if (message = describeScan(); !message.empty()) {
        pSet->Execute();
        ColourTeeth();
        return false;
    }
    // From here on the message only warns, and the function returns true.
    if (!unfinished.empty())
        message =
            NameTeeth(QT_TRANSLATE_NOOP("Geometry", "These did not come out as closed objects of their own. "
                                                    "Undo brings the contours back.\n\n%1"),
                      unfinished);
    // The set keeps the jaws for who undoes it.
    for (const Geometry::GeometryObject* pJaw : jaws) {
        for (const int code : FindTornCrowns(*pJaw, cutOut, document_.vObjects))
            torn.push_back(document_.GetToothSlot(code));
    }
    // Every cut contour gets its flag anew, so one that was set before is also cleared. A tooth
    // counts as torn if the clipping divided it or if FindTornCrowns gave its code.
    for (const auto& [nTooth, pContour] : cutContours)
        pContour->bTearsCrown = std::ranges::find(torn, nTooth) != torn.end();
    // A blank line parts the two warnings only where there are two.
    if (const std::wstring tornCrowns = DescribeTornCrowns(); !tornCrowns.empty())
        message += (message.empty() ? L"" : L"\n\n") + tornCrowns;
    // Mode and tool are recorded before FinishStep takes the set over, so they belong to the same
    // step as the cut.
    SetSegmentationMode(ShowSegmentedJaws, pSet.get(), true);
    document_.SetTool(Geometry::NoTool, pSet.get());
    FinishStep(std::move(pSet));
    return true;
}

} // namespace Kiru::Contours
