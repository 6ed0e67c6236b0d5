/*
 * Cuts both jaws at their merge planes, or takes that cut back, each as a change that can be
 * undone. When the tab is shown, the planes are set up and doubts about the gum and gaps in the
 * scans are gathered. CutWithPlanesSlot then runs its checks before it changes anything. Whether
 * the cut is done is read from the sections of the document, so undo and redo only need to apply
 * the look again.
 */
#include "velmora/tabs/aligners/alignersmergetab.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/models/mergecut.h"
#include "kiru/aligners/models/mergeplanes.h"
#include "kiru/contours/casecontours.h"
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/holesinteeth.h"
#include "kiru/history/historystack.h"
#include "kiru/studies/study.h"
#include "kiru/utils/parallel.h"
#include "velmora/controller/filecontroler.h"

#include <QBoxLayout>
#include <QPushButton>

namespace Kiru::Tabs
{

namespace
{

void ShowChange(Geometry::Geometry& document)
{
    document.ObjectChanged();
    document.ObjectAppearanceChanged();
    document.ObjectTransformChanged();
}

/// The study has kept the scans, of which the teeth were cut out.
QStringList DescribeGapsInScans(const Geometry::Geometry& setup)
{
    const Contours::CaseContours& jaws =
        Controller::FileControler::GetInstance()->GetStudy()->GetGeometry(0)->GetContours();
    std::array<QStringList, 2> found;
    // The blocks may run at the same time, but each writes only its own entry, so no lock is
    // needed. Joining them afterwards puts the upper jaw first, whichever ends earlier.
    Utils::ForBlocks(2, 1, [&](size_t i, size_t) {
        const bool bUpper = i == 0;
        const Geometry::GeometryObject* pJaw = jaws.FindJaw(bUpper);
        if (pJaw &&
            !setup.GetAligners().GetTeeth(bUpper ? Aligners::UpperJawOnly : Aligners::LowerJawOnly).empty())
            found[i] = Geometry::DescribeGapsOfCutOutTeeth(*pJaw, setup);
    });
    QStringList lines = found[0] + found[1];
    // Added only after real findings, so an empty result still means that there is nothing to
    // show.
    if (!lines.isEmpty())
        lines << AlignersMergeTab::tr("But aligners don't fit where a tooth wasn't scanned.");
    return lines;
}

} // namespace

AlignersMergeTab::AlignersMergeTab(QStackedWidget*, std::wstring title, int tabId)
    : ToolTab(std::move(title), tabId)
{
    QPushButton* pCut = CreateMainButton(tr("Cut"), tr("Cut with planes"), "cut_with_planes");
    QPushButton* pReset = CreateButton({}, tr("Reset section"), "reset_section", 90);
    pReset->hide();
    AddMainRow(pCut, CreateFields({{{}, pReset}}));
    pNotice_ = AddNotice();
    pGaps_ = AddRemark();
    connect(pCut, &QPushButton::clicked, this, &AlignersMergeTab::CutWithPlanesSlot);
    // The lambda drops the bool of clicked, which doesn't fit the pointer parameter, and so calls
    // the slot without a set.
    connect(pReset, &QPushButton::clicked, this, [this] { ResetSectionSlot(); });
}

bool AlignersMergeTab::FinishStep()
{
    // The stage models are cut by the planes, and labelled where the case was cut: the two have to agree.
    const Geometry::Geometry* pDocument = GetDocument();
    // Without a document or a cut there is nothing to match. A cut whose halves are present passes
    // at once; one without halves is made again, and a failed check then keeps the user on this
    // step.
    return !pDocument || !pDocument->GetSections().bSectionsCut || CutWithPlanesSlot();
}

void AlignersMergeTab::RunAfterShow()
{
    ToolTab::RunAfterShow();
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    pDocument->GetSections().ResetMergeCutPlanes();
    QStringList gum, gaps;
    // The two checks don't depend on each other and fill separate lists. The labels are touched
    // only after both have ended, since widgets belong to the GUI thread.
    Utils::ForBlocks(2, 1, [&](size_t i, size_t) {
        if (i == 0)
            gum = Aligners::DescribeDoubtfulGum(*pDocument);
        else
            gaps = DescribeGapsInScans(*pDocument);
    });
    ShowNotices(pNotice_, gum);
    ShowNotices(pGaps_, gaps);
    UpdateGUI();
    UpdateViews();
}

Geometry::StepLook AlignersMergeTab::GetLook() const
{
    Geometry::StepLook look = ToolTab::GetLook();
    look.bStageLock = true;
    look.bTeethAsScanned = true;
    // The document has to be tested first, because IsCutDone uses it without a check.
    look.bMergeCutMode = GetDocument() && !IsCutDone();
    return look;
}

void AlignersMergeTab::AfterUndoRedo()
{
    UpdateGUI();
}

void AlignersMergeTab::UpdateGUI()
{
    ApplyLook();
}

QString AlignersMergeTab::DescribeUnused()
{
    return GetDocument() && !GetDocument()->GetSections().bSectionsCut ? DescribeWholeBases() : QString();
}

// The flag alone isn't enough: sections can be marked as cut while their halves are absent, and
// then the cut has to be made again.
bool AlignersMergeTab::IsCutDone()
{
    const Geometry::CaseSections& sections = GetDocument()->GetSections();
    return sections.bSectionsCut && sections.HasHalves();
}

// All checks come before the first change, so a refusal leaves the case and the history as they
// were. No document, or a cut that is already done, counts as success, so FinishStep can call this
// too.
bool AlignersMergeTab::CutWithPlanesSlot()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument || IsCutDone())
        return true;
    const Geometry::StanceWords stance = Aligners::DescribeSetUpStance(*pDocument);
    // A wrong stance stops the cut, while a mere doubt lets it go ahead and is reported after it.
    if (!stance.wrong.empty()) {
        ReportFailure(QString::fromStdWString(stance.wrong));
        return false;
    }
    for (const bool bUpper : {true, false}) {
        if (Aligners::CheckMergePlane(*pDocument, bUpper).bMissesGum) {
            ReportFailure(bUpper ? tr("The upper plane misses the gum. Place it by a right click.")
                                 : tr("The lower plane misses the gum. Place it by a right click."));
            return false;
        }
    }
    // While the jaws are whole, there is something nearer to the base to click on.
    if (const QString crowns = Aligners::DescribeCutCrowns(*pDocument); !crowns.isEmpty()) {
        ReportFailure(crowns);
        return false;
    }
    auto pSet = std::make_unique<History::HistorySet>();
    // The set collects the changes while the cut is made and goes to the history only afterwards,
    // so both jaws are undone together.
    Aligners::SetMergeCut(*pDocument, true, *pSet);
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    UpdateGUI();
    ShowChange(*pDocument);
    UpdateViews();
    if (!stance.doubt.empty())
        ReportRemark(QString::fromStdWString(stance.doubt));
    return true;
}

void AlignersMergeTab::ResetSectionSlot(History::HistorySet* pSet)
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    auto pOwnSet = std::make_unique<History::HistorySet>();
    // With a set from the caller the changes are recorded there and become part of the caller's
    // undo step.
    Aligners::SetMergeCut(*pDocument, false, pSet ? *pSet : *pOwnSet);
    History::HistoryStack::Instance()->AddSet(std::move(pOwnSet));
    UpdateGUI();
    ShowChange(*pDocument);
    UpdateViews();
}

void AlignersMergeTab::CutWithPlanesGroupBoxClicked(bool bOn)
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    if (bOn) {
        pDocument->GetSections().ResetMergeCutPlanes();
    } else {
        // The cut is taken back while its planes still exist, and only then are they cleared.
        // Switching on prepares the planes but doesn't cut.
        ResetSectionSlot();
        pDocument->GetSections().ClearMergeCutPlanes();
    }
    pDocument->ObjectTransformChanged();
}

} // namespace Kiru::Tabs
