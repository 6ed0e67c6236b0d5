#include "kiru/components/controls/doublespinbox.h"
#include "kiru/components/glwidget.h"
#include "kiru/components/layouts/baseviewwidget.h"
#include "kiru/geometry/cuts/caseholder.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/jawturn.h"
#include "kiru/geometryjob/keptscan.h"
#include "kiru/history/historystack.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/utils/paths.h"
#include "tests/support/fixtures/teeth.h"
#include "tests/support/objects.h"
#include "tests/velmora/diagnostics/diagnosticstest.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/workflow.h"

#include <QLabel>
#include <QPushButton>
#include <QScrollBar>
#include <QTest>

using namespace Kiru;
using Axis = Tabs::TransformTab::Axis;
using Geometry::CaseHolder;

namespace
{

class BasesTest : public Fixtures::DiagnosticsTest
{
protected:
    /// On the vertex of the jaw that costs least.
    Math::Point RightClick(bool bUpper, const std::function<float(const Math::Point&)>& getCost,
                           Qt::KeyboardModifiers keys = Qt::NoModifier)
    {
        const Math::Point place = std::ranges::min(GetJaw(bUpper).vecVertices, {}, [&](const auto& v) {
                                      return getCost(v.ptPosition);
                                  }).ptPosition;
        QTest::mouseClick(pView, Qt::RightButton, keys, See(place));
        return place;
    }

    Math::Point PickHeight(float z, Qt::KeyboardModifiers keys = Qt::NoModifier)
    {
        return RightClick(
            z > 0, [z](const Math::Point& p) { return std::abs(p.x) + 4 * std::abs(p.z - z) + p.y / 10; },
            keys);
    }

    float GetHeight(bool bUpper) const
    {
        return pDocument->GetHolder().GetJaw(bUpper).quads[CaseHolder::BaseQuad].centre.z;
    }
    float GetBack() const { return pDocument->GetHolder().GetBackCutPlane().ptOrigin.y; }
    static QScrollBar* GetBar() { return Fixtures::GetShownTab().findChild<QScrollBar*>(); }

    void GoFromScansToBasesAndBack(const QString& upper, const QString& lower, const QString& pictures)
    {
        Start(CheckStep, upper, lower);
        const Fixtures::Surface scans[] = {GetSurface(GetJaw(true)), GetSurface(GetJaw(false))};
        Next();
        Type(Axis::TranslationZ, "-1");
        editor.Click("Slide models to first teeth's contact");
        EXPECT_NEAR(pDocument->fOcclusionOffset, 0, 0.01);
        editor.TakePicture(pictures + "_3_occlusion");
        Next();
        Type(Axis::RotationZ, "2");
        editor.Click("Move both jaws to the center");
        editor.TakePicture(pictures + "_4_positioning");
        Next();
        pView = editor.GetView();
        const float z = PickHeight(11).z;
        EXPECT_NEAR(GetHeight(true), z, 0.5);
        EXPECT_EQ(GetHeight(false), -GetHeight(true));
        const float fBack = GetBack();
        QTest::keyClick(GetBar(), Qt::Key_PageDown);
        EXPECT_NEAR(GetBack(), fBack + 1, 0.001);
        editor.TakePicture(pictures + "_5_planes");
        editor.Click("Process full base creation");
        editor.TakePicture(pictures + "_5_bases");
        EXPECT_EQ(editor.panel.size(), QSize(1366, 768));
        Next();
        EXPECT_FALSE(pDocument->bContourEditing);
        editor.Click("View from the back");
        editor.TakePicture(pictures + "_6_back");
        for (const wchar_t* name : {L"after_base_maxilla.stl", L"after_base_mandible.stl"}) {
            const Fixtures::SurfaceFacts facts = Fixtures::Examine(
                Fixtures::ReadStl(ApplicationSettings::GetInstance()->GetBarcodeModelsPath() + name));
            EXPECT_TRUE(facts.IsSolid() && facts.nParts == 1) << facts;
        }

        for (int i = 0; i < 20 && GetStep() != CheckStep; ++i)
            Undo();
        ASSERT_EQ(GetStep(), CheckStep);
        for (const bool bUpper : {true, false}) {
            const Fixtures::Surface& scan = scans[bUpper ? 0 : 1];
            const Fixtures::Surface now = GetSurface(GetJaw(bUpper));
            EXPECT_TRUE(now.faces == scan.faces);
            EXPECT_TRUE(std::ranges::equal(now.points, scan.points,
                                           [](const auto& a, const auto& b) { return a.IsNear(b, 0.001); }));
        }
    }
};

TEST_F(BasesTest, FromGeneratedScansToBasesAndBack)
{
    GoFromScansToBasesAndBack("upper.stl", "lower.STL", "generated");
}

TEST_F(BasesTest, FromRealScansToBasesAndBack)
{
    if (!FetchRealJaws())
        GTEST_SKIP() << "there are no sample scans beside the checkout";
    GoFromScansToBasesAndBack("real_upper.stl", "real_lower.stl", "real");
}

TEST_F(BasesTest, TheViewOrAKeySaysWhichPlaneAClickPlaces)
{
    Start(BaseStep);
    const float fUpper = GetHeight(true);
    const float z = PickHeight(-13).z;
    EXPECT_NEAR(z, GetHeight(false), 0.5);
    EXPECT_EQ(GetHeight(true), fUpper);
    EXPECT_NEAR(GetBack(), 0, 0.01) << "these scans end there";
    PickHeight(-9, Qt::ShiftModifier);
    EXPECT_LT(GetBack(), 0);

    editor.Click("View from above");
    const auto atMolars = [](const Math::Point& p) {
        return 4 * std::abs(p.y + 8) + std::abs(std::abs(p.x) - 25);
    };
    const float fLower = GetHeight(false);
    const float y = RightClick(false, atMolars).y;
    EXPECT_NEAR(y, GetBack(), 0.5);
    EXPECT_NEAR(GetBar()->value(), (GetBack() - 30) * 1000, 1) << "the bar follows";
    EXPECT_EQ(GetHeight(false), fLower);
    RightClick(false, atMolars, Qt::ControlModifier);
    EXPECT_NE(GetHeight(false), fLower);

    // A crash doesn't move them.
    const float placed[] = {GetHeight(true), GetHeight(false), GetBack()};
    auto* pFiles = Controller::FileControler::GetInstance();
    ASSERT_TRUE(pFiles->GetStudy()->AutoSave());
    ASSERT_TRUE(pFiles->LoadCaseFile(Studies::Study::GetAutoSavePath()));
    Controller::Workflow::GetInstance()->CreateStepsFromStudy();
    pDocument = pFiles->GetGeometry();
    EXPECT_NEAR(GetHeight(true), placed[0], 0.001);
    EXPECT_NEAR(GetHeight(false), placed[1], 0.001);
    EXPECT_NEAR(GetBack(), placed[2], 0.001);
}

TEST_F(BasesTest, OneJawIsStillSeenFromItsTeethByWhoeverHasClickedThere)
{
    Start(BaseStep, "");
    Components::BaseViewWidget* pLayout = editor.GetView()->GetLayout();
    Components::GLWidget* pTeeth = pLayout->GetViews().back();
    const Math::Matrix fromAbove = pTeeth->GetCamera().rotation;
    pLayout->m_pFocusedGLWidget = pTeeth;
    Next();
    Controller::Workflow::GetInstance()->GoToStep(BaseStep);
    EXPECT_EQ(pTeeth->GetCamera().rotation, fromAbove);
}

TEST_F(BasesTest, UndoTakesBackTheLastMoveOfAPlaneBeforeTheBaseItself)
{
    Start(BaseStep);
    const Geometry::GeometryObject* pScan = &GetJaw(true);
    editor.Click("Process full base creation");
    const Geometry::GeometryObject* pBased = &GetJaw(true);
    ASSERT_NE(pBased, pScan);
    const float fBack = GetBack(), fHeight = GetHeight(true);
    PickHeight(9);
    const float fPicked = GetHeight(true);
    ASSERT_NE(fPicked, fHeight);
    for (int i = 0; i < 3; ++i)
        QTest::keyClick(GetBar(), Qt::Key_PageDown);
    ASSERT_NEAR(GetBack(), fBack + 3, 0.01);

    Undo();
    EXPECT_EQ(GetBack(), fBack) << "the keys are one step";
    EXPECT_NEAR(GetBar()->value(), (fBack - 30) * 1000, 1);
    EXPECT_EQ(GetHeight(true), fPicked);
    Undo();
    EXPECT_EQ(GetHeight(true), fHeight);
    EXPECT_FALSE(pDocument->GetHolder().AreMovedSinceBuilt());
    EXPECT_EQ(&GetJaw(true), pBased);
    History::HistoryStack::Instance()->Redo();
    EXPECT_EQ(GetHeight(true), fPicked);
    EXPECT_TRUE(pDocument->GetHolder().AreMovedSinceBuilt());
    Undo();
    Undo();
    EXPECT_EQ(&GetJaw(true), pScan);
}

TEST_F(BasesTest, AnAutomaticRunAndTheFiveHiddenButtonsBuildTheSameBase)
{
    Start(BaseStep, "upper.stl", "");
    Tabs::TabPrototype* pTab = Controller::TabsController::GetInstance()->GetCurrentTab();
    bool& bAddForms = ApplicationSettings::GetInstance()->PrintingsAutoMode_AddForms;
    bAddForms = true;
    EXPECT_TRUE(pTab->RunAutomatically());
    bAddForms = false;
    const Fixtures::SurfaceFacts atOnce = Fixtures::Examine(GetSurface(GetJaw(true)));
    EXPECT_TRUE(atOnce.IsSolid()) << atOnce;
    History::HistoryStack::Instance()->Undo();
    const Geometry::GeometryObject* pScan = &GetJaw(true);
    EXPECT_FALSE(pTab->RunAutomatically());
    EXPECT_EQ(&GetJaw(true), pScan);

    for (QPushButton* pButton : dynamic_cast<QWidget*>(pTab)->findChildren<QPushButton*>()) {
        if (pButton->text().mid(1).startsWith(" - "))
            pButton->click();
    }
    const Fixtures::SurfaceFacts stepwise = Fixtures::Examine(GetSurface(GetJaw(true)));
    EXPECT_TRUE(stepwise.IsSolid()) << stepwise;
    EXPECT_NEAR(stepwise.fVolume / atOnce.fVolume, 1, 0.03);
}

TEST_F(BasesTest, OneJawOnlyAndAPlaneThroughItsTeeth)
{
    Start(OcclusionStep, "upper.stl", "");
    Utils::RemoveFile(ApplicationSettings::GetInstance()->GetBarcodeModelsPath() +
                      L"after_base_mandible.stl");
    EXPECT_FALSE(pDocument->HasOcclusionDistance());
    Next();
    Next();
    const Geometry::GeometryObject* pScan = &GetJaw(true);
    pDocument->GetHolder().PickHeight({0, 0, -20}, true);
    editor.WillAnswer("The bases could not be added.", "OK");
    editor.Click("Process full base creation");
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_EQ(&GetJaw(true), pScan);

    pDocument->GetHolder().PickHeight({0, 0, 12}, true);
    editor.Click("Process full base creation");
    Next();
    const std::wstring snapshots = ApplicationSettings::GetInstance()->GetBarcodeModelsPath();
    EXPECT_TRUE(Fixtures::Examine(Fixtures::ReadStl(snapshots + L"after_base_maxilla.stl")).IsSolid());
    EXPECT_FALSE(Utils::FileExists(snapshots + L"after_base_mandible.stl"));
}

TEST_F(BasesTest, ABaseThatIsAddedLaterIsInTheSnapshotWhicheverWayTheUserGoesOn)
{
    const auto isSolid = [] {
        return Fixtures::Examine(
                   Fixtures::ReadStl(ApplicationSettings::GetInstance()->GetBarcodeModelsPath() +
                                     L"after_base_maxilla.stl"))
            .IsSolid();
    };
    Start(BaseStep, "upper.stl", "");
    Next();
    EXPECT_FALSE(isSolid());
    editor.Click("Go to previous step");
    editor.Click("Process full base creation");
    editor.Click("Go to last step - Upload");
    EXPECT_TRUE(isSolid());
}

TEST_F(BasesTest, WhatABaseLacksIsSaidOnceMoreBeforeTheUpload)
{
    Fixtures::WriteStl(Fixtures::GeneratedTeeth().upper.surface, Path(L"teeth.stl"));
    Start(BaseStep, "teeth.stl", "");
    const auto getNotice = [] {
        Controller::Workflow::GetInstance()->GoToStep(ExportStep);
        const QString text = Fixtures::GetShownTab().findChild<QLabel*>("notice")->text();
        Controller::Workflow::GetInstance()->GoToStep(BaseStep);
        return text;
    };
    const float fBack = GetBack();
    pDocument->GetHolder().PickBack({0, fBack - 15, 0});
    editor.WillAnswer("is cut or covered", "OK");
    editor.Click("Process full base creation");
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_TRUE(getNotice().contains("is cut or covered"));
    const std::wstring copy = Path(L"copy.qz7");
    auto* pFiles = Controller::FileControler::GetInstance();
    pFiles->GetStudy()->SetModelFilePath(copy, nullptr, true);
    ASSERT_TRUE(pFiles->GetStudy()->Save());
    Undo();
    EXPECT_EQ(getNotice(), "");

    pDocument->GetHolder().PickBack({0, fBack, 0});
    editor.Click("Process full base creation");
    EXPECT_EQ(getNotice(), "");
    pDocument->GetHolder().PickBack({0, fBack + 1, 0});
    EXPECT_TRUE(getNotice().contains("Step 5 was changed after"));

    ASSERT_TRUE(pFiles->LoadCaseFile(copy));
    EXPECT_TRUE(getNotice().contains("is cut or covered")) << "of a reopened case";
    Controller::Workflow::GetInstance()->GoToStep(ExportStep);
    editor.WillAnswer("is cut or covered", "No");
    editor.Click("Upload the case for production");
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_FALSE(pFiles->IsUploaded());
}

TEST_F(BasesTest, AScanThatCanGetNoBaseIsToldBeforeTheUploadUntilItIsMended)
{
    Fixtures::Surface scan = Fixtures::GeneratedTeeth().upper.surface;
    const Math::Matrix turn = Geometry::MakeTurn({0, 90, 0});
    for (Math::Point& p : scan.points)
        p = p * turn;
    Fixtures::WriteStl(scan, Path(L"lying.stl"));
    Start(BaseStep, "lying.stl", "");
    const auto getNotice = [] {
        Controller::Workflow::GetInstance()->GoToStep(ExportStep);
        return Fixtures::GetShownTab().findChild<QLabel*>("notice")->text();
    };
    EXPECT_EQ(getNotice().count("lies on its side"), 1) << "without the question for a base";
    Controller::Workflow::GetInstance()->GoToStep(BaseStep);
    editor.WillAnswer("lies on its side", "OK");
    editor.Click("Process full base creation");
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_EQ(getNotice().count("lies on its side"), 1);
    pDocument->ApplyTransform(true, false, Math::Inverse(turn));
    EXPECT_EQ(getNotice(), "");
}

TEST_F(BasesTest, WhoDoesntNeedTheRestOfALastMolarIsAskedOnce)
{
    Fixtures::WriteStl(EndAt(Fixtures::GeneratedTeeth().upper, 27, 0.5f), Path(L"half.stl"));
    Start(BaseStep, "half.stl", "");
    editor.WillAnswer("without the missing parts?", "No");
    editor.Click("Process full base creation");
    EXPECT_TRUE(Geometry::IsOpenScan(GetJaw(true)));
    editor.WillAnswer("ends in the middle of a tooth, on the patient's left", "Yes");
    editor.Click("Process full base creation");
    editor.Click("Process full base creation");
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_FALSE(Geometry::IsOpenScan(GetJaw(true)));
    Studies::Study& study = *Controller::FileControler::GetInstance()->GetStudy();
    study.SetZEVFilePath(Path(L"based.zev"), nullptr);
    ASSERT_TRUE(study.SaveAsZEV());
    for (const bool bReopened : {false, true}) {
        ASSERT_TRUE(!bReopened || Controller::FileControler::GetInstance()->LoadCaseFile(Path(L"based.zev")));
        Controller::Workflow::GetInstance()->GoToStep(ExportStep);
        EXPECT_EQ(Fixtures::GetShownTab().findChild<QLabel*>("notice")->text(), "") << bReopened;
        EXPECT_TRUE(editor.FindShown<QLabel>([](const QLabel& label) {
            return label.text().contains("patient's left wasn't scanned whole");
        })) << bReopened;
    }
}

TEST_F(BasesTest, AScanIsCutWhereItIsToldToBe)
{
    constexpr int LastTooth = 37;
    Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
    Fixtures::LoosenTooth(jaw, LastTooth);
    Fixtures::WriteStl(jaw.surface, Path(L"loose.stl"));
    Start(BaseStep, "", "loose.stl");
    editor.WillAnswer("load it under \"Working models for 3D printing\", cut it in step 3", "OK");
    editor.Click("Process full base creation");
    EXPECT_TRUE(editor.HasAnsweredAll());

    auto* pFiles = Controller::FileControler::GetInstance();
    const auto begin = [&](const QString& workflow, const QString& file) {
        editor.WillAnswer("Do You really want close this case?", "Yes");
        editor.Click("Go to home");
        editor.Start(workflow);
        editor.ChooseFile("Mandible", file);
        pDocument = pFiles->GetGeometry();
    };
    begin("Working models", "loose.stl");
    Next();
    Next();
    editor.Click("Mark area by Brush");
    ASSERT_EQ(GetJaw(false).vecFaces.size(), jaw.labels.size());
    for (size_t f = 0; f < jaw.labels.size(); ++f)
        GetJaw(false).vecFaces[f].nFlags |= jaw.labels[f] == LastTooth ? Geometry::FaceSelected : 0;
    editor.Click("Cut off Selected");
    pFiles->GetStudy()->SetModelFilePath(Path(L"cut.qz7"), nullptr, true);
    ASSERT_TRUE(pFiles->GetStudy()->Save());

    begin("Diagnostic", "cut.qz7");
    while (GetStep() < BaseStep)
        Next();
    editor.Click("Process full base creation");
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_TRUE(Fixtures::Examine(GetSurface(GetJaw(false))).IsSolid());
}

TEST_F(BasesTest, JawsThatWereTurnedAsTheyWereToldAreOnlyToldToGetNewBases)
{
    const Math::Matrix tilt = Geometry::MakeTurn({0, 10, 0});
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const auto& [pJaw, name] : {std::pair(&teeth.upper, L"teeth.stl"), {&teeth.lower, L"others.stl"}}) {
        Fixtures::Surface scan = pJaw->surface;
        for (Math::Point& p : scan.points)
            p = p * tilt;
        Fixtures::WriteStl(scan, Path(name));
    }
    Start(BaseStep, "teeth.stl", "others.stl");
    const auto getNotice = [] {
        Controller::Workflow::GetInstance()->GoToStep(ExportStep);
        const std::string text = Fixtures::GetShownTab().findChild<QLabel*>("notice")->text().toStdString();
        Controller::Workflow::GetInstance()->GoToStep(BaseStep);
        return text;
    };
    editor.WillAnswer("stand askew on their bases", "OK");
    editor.Click("Process full base creation");
    EXPECT_THAT(getNotice(), testing::HasSubstr("turn them by -10\u00B0 around Y in step 4, and make"));
    pDocument->ApplyTransform(true, true, Math::Inverse(tilt));
    EXPECT_THAT(getNotice(), testing::AllOf(testing::HasSubstr("Make its base anew in step 5"),
                                            testing::Not(testing::HasSubstr("urn "))));
    editor.Click("Process full base creation");
    EXPECT_EQ(getNotice(), "");
}

TEST_F(BasesTest, ModelsThatWereMovedAfterTheyGotTheirBasesAreToldBeforeTheUpload)
{
    Fixtures::WriteStl(Fixtures::GeneratedTeeth().upper.surface, Path(L"teeth.stl"));
    Fixtures::WriteStl(Fixtures::GeneratedTeeth().lower.surface, Path(L"others.stl"));
    Start(BaseStep, "teeth.stl", "others.stl");
    const auto makeBases = [this] {
        Controller::Workflow::GetInstance()->GoToStep(BaseStep);
        editor.Click("Process full base creation");
    };
    const auto move = [this](bool bUpper, bool bLower, const std::array<float, 3>& angles, float fForwards) {
        Math::Matrix m = Geometry::MakeTurn(angles);
        m.Translate(0, fForwards, 0);
        pDocument->ApplyTransform(bUpper, bLower, m);
    };
    const auto getNotice = [] {
        Controller::Workflow::GetInstance()->GoToStep(ExportStep);
        return Fixtures::GetShownTab().findChild<QLabel*>("notice")->text();
    };
    makeBases();
    move(true, true, {0, 0, 180}, 0);
    EXPECT_EQ(getNotice().count("turned by 180"), 2);
    Undo();
    EXPECT_EQ(getNotice(), "");
    move(true, true, {0, 0, 8}, 3);
    EXPECT_EQ(getNotice().count("turned by 8"), 2);
    makeBases();
    EXPECT_EQ(getNotice(), "");
    move(false, true, {}, 20);
    EXPECT_TRUE(getNotice().contains("against each other by 20 mm"));
    Undo();
    // Models are put into their bite on the backs of their bases.
    move(true, true, {}, 4.5f);
    move(false, true, {}, 0.3f);
    EXPECT_EQ(getNotice(), "");
    move(false, true, {}, 4.2f);
    EXPECT_TRUE(getNotice().contains("miss each other by 4.5 mm")) << getNotice().toStdString();
    makeBases();
    EXPECT_EQ(getNotice(), "");
    move(true, false, {0, 0, 2}, 0);
    EXPECT_TRUE(getNotice().contains("miss each other by")) << "a corner of them";

    // A better scan in the place of one that had its base, and straight to the last step.
    ASSERT_TRUE(Controller::FileControler::GetInstance()->LoadMandibleFile(Path(L"others.stl")));
    EXPECT_TRUE(getNotice().contains("\"others\" has no base"));
    editor.WillAnswer("\"others\" has no base", "No");
    editor.Click("Upload the case for production");
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_FALSE(Controller::FileControler::GetInstance()->IsUploaded());
}

} // namespace
