#include "velmora/controller/workflowsteps.h"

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

/// Without titles, help and links.
std::vector<WorkflowStep> MakeBareSteps(WorkflowType type)
{
    // clang-format off
    switch (type) {
    case WorkflowIpa:
        return {
            {TabId::LoadZEV, FileBrowser, {FileBrowser, 0}, {FileBrowser, 0}, {}, false},
            {TabId::BracketAcceptingIpa, One, {One, 1}, {One, 1}, {SameContentOverlay, BracketsOverlay}, false},
            {TabId::WaferGenerationIpa, One, {One, 1}, {One, 1}, {SameContentOverlay, BracketsOverlay}, false},
            {TabId::CheckJigsIpa, One, {One, 1}, {One, 1}, {SameContentOverlay, BracketsOverlay}, false},
            {TabId::ExportJigsIpa, One, {One, 1}, {One, 1}, {SameContentOverlay}, false},
        };
    case WorkflowDiagnostics:
        return {
            {TabId::ImportSTL, ModelFileDialog, {ModelFileDialog, 0}, {ModelFileDialog, 0}, {}, false},
            {TabId::Empty, Four, {Four, 0}, {Four, 0}, {SameContentOverlay}, false},
            {TabId::Occlusion, Occlusion, {Occlusion, 1}, {Occlusion, 1}, {SameContentOverlay}, false},
            {TabId::Positioning, One, {One, 1}, {One, 1}, {SameContentOverlay}, false},
            {TabId::AddBase, Occlusion, {Occlusion, 1}, {Occlusion, 1}, {SameContentOverlay}, false},
            {TabId::Measurements, One, {One, 7}, {One, 5}, {SameContentOverlay}, false},
            {TabId::ToothSegmentation, One, {One, 1}, {One, 1}, {SameContentOverlay, ContourPreviewOverlay}, false},
            {TabId::CheckJigsIpa, One, {One, 1}, {One, 1}, {SameContentOverlay}, false},
            {TabId::MeasurementsSetup, One, {One, 7}, {One, 5}, {SameContentOverlay}, false},
            {TabId::ExportZEV, One, {One, 1}, {One, 1}, {}, false},
        };
    case WorkflowAligners:
        return {
            {TabId::AlignersCheckModel, SingleFileDialog, {SingleFileDialog, 0}, {SingleFileDialog, 0}, {}, false},
            {TabId::AlignersMerge, One, {One, 1}, {One, 1}, {SameContentOverlay}, false},
            {TabId::AlignersSign, RevRotDouble, {One, 19}, {One, 18}, {SameContentOverlay, TextsOverlay}, false},
            {TabId::AlignersGenerator, One, {One, 1}, {One, 1}, {SameContentOverlay}, false},
            {TabId::AlignersPlanning, Aligner, {Aligner, 0}, {Aligner, 0}, {SameContentOverlay}, false},
            {TabId::AlignersExport, One, {One, 1}, {One, 1}, {SameContentOverlay}, false},
        };
    case WorkflowPrintModels:
        return {
            {TabId::ImportSTL, ModelFileDialog, {ModelFileDialog, 0}, {ModelFileDialog, 0}, {}, false},
            {TabId::Positioning, One, {One, 1}, {One, 1}, {SameContentOverlay}, false},
            {TabId::CutByContour, One, {One, 1}, {One, 1}, {SameContentOverlay}, true},
            {TabId::AddSpoon, Double, {One, 7}, {One, 6}, {SameContentOverlay}, true},
            {TabId::CutByPlane, One, {One, 1}, {One, 1}, {SameContentOverlay}, true},
            {TabId::AddHollow, RevRotDouble, {One, 19}, {One, 18}, {SameContentOverlay}, true},
            {TabId::AddHoles, RevRotDouble, {One, 19}, {One, 18}, {SameContentOverlay, HolePointsOverlay}, true},
            {TabId::Add3DText, RevRotDouble, {One, 19}, {One, 18}, {SameContentOverlay, TextsOverlay}, true},
            {TabId::ExportPrintings, One, {One, 1}, {One, 1}, {}, true},
        };
    case WorkflowThermal:
        return {
            {TabId::LoadZEV, FileBrowser, {FileBrowser, 0}, {FileBrowser, 0}, {}, false},
            {TabId::ModelGenerationThermal, One, {One, 1}, {One, 1}, {SameContentOverlay, BracketsOverlay}, false},
            {TabId::CheckJigsIpa, One, {One, 1}, {One, 1}, {SameContentOverlay, BracketsOverlay}, false},
            {TabId::ExportPrintings, One, {One, 1}, {One, 1}, {}, false},
        };
    default:
        return {};
    }
    // clang-format on
}

std::wstring GetManualPage(WorkflowType type, size_t nStep)
{
    constexpr size_t StepWithoutPage = 7;
    const auto page = [](const wchar_t* prefix, size_t nNumber) {
        return prefix + std::to_wstring(nNumber) + L".html";
    };
    if (type == WorkflowPrintModels)
        return page(L"PRINTMODELS", nStep + 1);
    if (type == WorkflowAligners)
        return page(L"ALIGNER", nStep + 1);
    if (type == WorkflowDiagnostics && nStep != StepWithoutPage)
        return page(L"DIAGNOSTICS", nStep < StepWithoutPage ? nStep + 1 : nStep);
    return {};
}

} // namespace

std::vector<WorkflowStep> MakeSteps(WorkflowType type)
{
    std::vector<WorkflowStep> steps = MakeBareSteps(type);
    const std::span<const StepTexts> texts = GetTexts(type);
    for (size_t i = 0; i < steps.size(); ++i) {
        steps[i].title = QLabel::tr(texts[i].title).toStdWString();
        steps[i].help = QLabel::tr(texts[i].help).toStdWString();
        if (texts[i].serviceHelp && Components::ActivationServer::IsSetUp())
            steps[i].help += L"<br><br>" + QLabel::tr(texts[i].serviceHelp).toStdWString();
        steps[i].manualPage = GetManualPage(type, i);
    }
    return steps;
}

} // namespace Kiru::Controller
