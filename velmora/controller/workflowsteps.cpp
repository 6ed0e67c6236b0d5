/*
 * Turns a workflow type into its ordered list of steps, each with tab, views, overlays, texts and
 * manual page. MakeSteps takes the bare rows of a fixed table and then fills in the strings by
 * position: row i gets text i and the page worked out from i. Inserting, removing or moving a row
 * therefore has to be matched in the texts and in the page numbering. No state is kept here
 * between calls, so translations and the activation server's keys count as they are when the steps
 * are built.
 */
#include "velmora/controller/workflowsteps.h"

#include "kiru/components/layouts/baseviewwidget.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/service/activationserver.h"
#include "velmora/controller/steptexts.h"
#include "velmora/tabs/tabid.h"

#include <QLabel>

namespace Kiru::Controller
{

using namespace Enums;
using Tabs::TabId;

namespace
{

// View first, then camera direction. A step names one of these for each jaw, for when that jaw
// alone is chosen; Bite keeps the Occlusion view even then.
constexpr WorkflowStep::JawView Front{One, Components::FrontView};
constexpr WorkflowStep::JawView Bite{Occlusion, Components::FrontView};
constexpr WorkflowStep::JawView UpperTeeth{One, Components::UpperTeethView};
constexpr WorkflowStep::JawView LowerTeeth{One, Components::LowerTeethView};
constexpr WorkflowStep::JawView UpperBase{One, Components::UpperBaseView};
constexpr WorkflowStep::JawView LowerBase{One, Components::LowerBaseView};

/// Without titles, help and links.
std::vector<WorkflowStep> MakeBareSteps(WorkflowType type)
{
    // clang-format off
    switch (type) {
    // The columns are positional and follow the fields of WorkflowStep: tab, view for both jaws,
    // maxilla, mandible, overlays, automatic.
    case WorkflowIpa:
        return {
            {TabId::LoadZEV, FileBrowser, {FileBrowser, 0}, {FileBrowser, 0}, {}, false},
            {TabId::BracketAcceptingIpa, One, Front, Front, {SameContentOverlay, BracketsOverlay}, false},
            {TabId::WaferGenerationIpa, One, Front, Front, {SameContentOverlay, BracketsOverlay}, false},
            {TabId::CheckJigsIpa, One, Front, Front, {SameContentOverlay, BracketsOverlay}, false},
            {TabId::ExportJigsIpa, One, Front, Front, {SameContentOverlay}, false},
        };
    // A tab may serve several workflows: CheckJigsIpa also stands in WorkflowIpa and
    // WorkflowThermal, but here without BracketsOverlay. Within one workflow each tab stands once,
    // so Workflow::FindStep, which returns the first match, is unambiguous.
    case WorkflowDiagnostics:
        return {
            {TabId::ImportSTL, ModelFileDialog, {ModelFileDialog, 0}, {ModelFileDialog, 0}, {}, false},
            {TabId::Empty, Four, {Four, 0}, {Four, 0}, {SameContentOverlay}, false},
            {TabId::Occlusion, Occlusion, Bite, Bite, {SameContentOverlay}, false},
            {TabId::Positioning, One, Front, Front, {SameContentOverlay}, false},
            {TabId::AddBase, Occlusion, Bite, Bite, {SameContentOverlay}, false},
            {TabId::Measurements, One, UpperTeeth, LowerTeeth, {SameContentOverlay}, false},
            {TabId::ToothSegmentation, One, Front, Front, {SameContentOverlay, ContourPreviewOverlay}, false},
            {TabId::CheckJigsIpa, One, Front, Front, {SameContentOverlay}, false},
            {TabId::MeasurementsSetup, One, UpperTeeth, LowerTeeth, {SameContentOverlay}, false},
            {TabId::ExportZEV, One, Front, Front, {}, false},
        };
    case WorkflowAligners:
        return {
            {TabId::AlignersCheckModel, SingleFileDialog, {SingleFileDialog, 0}, {SingleFileDialog, 0}, {}, false},
            {TabId::AlignersMerge, One, Front, Front, {SameContentOverlay}, false},
            {TabId::AlignersSign, RevRotDouble, UpperBase, LowerBase, {SameContentOverlay, TextsOverlay}, false},
            {TabId::AlignersGenerator, One, Front, Front, {SameContentOverlay}, false},
            {TabId::AlignersPlanning, Aligner, {Aligner, 0}, {Aligner, 0}, {SameContentOverlay}, false},
            {TabId::AlignersExport, One, Front, Front, {SameContentOverlay}, false},
        };
    // The automatic mode may run everything from CutByContour to the end, but neither the import
    // nor the positioning before it.
    case WorkflowPrintModels:
        return {
            {TabId::ImportSTL, ModelFileDialog, {ModelFileDialog, 0}, {ModelFileDialog, 0}, {}, false},
            {TabId::Positioning, One, Front, Front, {SameContentOverlay}, false},
            {TabId::CutByContour, One, Front, Front, {SameContentOverlay}, true},
            {TabId::AddSpoon, Double, UpperTeeth, LowerTeeth, {SameContentOverlay}, true},
            {TabId::CutByPlane, One, Front, Front, {SameContentOverlay}, true},
            {TabId::AddHollow, RevRotDouble, UpperBase, LowerBase, {SameContentOverlay}, true},
            {TabId::AddHoles, RevRotDouble, UpperBase, LowerBase, {SameContentOverlay, HolePointsOverlay}, true},
            {TabId::Add3DText, RevRotDouble, UpperBase, LowerBase, {SameContentOverlay, TextsOverlay}, true},
            {TabId::ExportPrintings, One, Front, Front, {}, true},
        };
    // ExportPrintings isn't automatic here, though it is in WorkflowPrintModels: the flag belongs
    // to the step, not to the tab.
    case WorkflowThermal:
        return {
            {TabId::LoadZEV, FileBrowser, {FileBrowser, 0}, {FileBrowser, 0}, {}, false},
            {TabId::ModelGenerationThermal, One, Front, Front, {SameContentOverlay, BracketsOverlay}, false},
            {TabId::CheckJigsIpa, One, Front, Front, {SameContentOverlay, BracketsOverlay}, false},
            {TabId::ExportPrintings, One, Front, Front, {}, false},
        };
    // WorkflowNone ends here, and so does a stored number that has no case above.
    default:
        return {};
    }
    // clang-format on
}

std::wstring GetManualPage(WorkflowType type, size_t nStep)
{
    // Counted from 0, this is the CheckJigsIpa row of WorkflowDiagnostics. It has to be changed
    // when rows before it are added or removed.
    constexpr size_t StepWithoutPage = 7;
    const auto page = [](const wchar_t* prefix, size_t nNumber) {
        return prefix + std::to_wstring(nNumber) + L".html";
    };
    if (type == WorkflowPrintModels)
        return page(L"PRINTMODELS", nStep + 1);
    if (type == WorkflowAligners)
        return page(L"ALIGNER", nStep + 1);
    // Pages count from 1 and skip the step without one, so later steps use their index unchanged:
    // step 6 gives DIAGNOSTICS7.html, step 7 nothing, step 8 gives DIAGNOSTICS8.html.
    if (type == WorkflowDiagnostics && nStep != StepWithoutPage)
        return page(L"DIAGNOSTICS", nStep < StepWithoutPage ? nStep + 1 : nStep);
    return {};
}

} // namespace

std::vector<WorkflowStep> MakeSteps(WorkflowType type)
{
    std::vector<WorkflowStep> steps = MakeBareSteps(type);
    // Needs at least as many entries as there are steps, since the loop indexes it without a
    // check. For a type without steps it isn't read.
    const std::span<const StepTexts> texts = GetTexts(type);
    for (size_t i = 0; i < steps.size(); ++i) {
        steps[i].title = QLabel::tr(texts[i].title).toStdWString();
        steps[i].help = QLabel::tr(texts[i].help).toStdWString();
        // The extra help needs both a text and keys at this moment; keys that come later show only
        // after the steps are built again.
        if (texts[i].serviceHelp && Components::ActivationServer::HasKeys())
            steps[i].help += L"<br><br>" + QLabel::tr(texts[i].serviceHelp).toStdWString();
        steps[i].manualPage = GetManualPage(type, i);
    }
    return steps;
}

} // namespace Kiru::Controller
