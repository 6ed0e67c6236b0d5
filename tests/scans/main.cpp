/*
 * Runs scanned or generated jaws through the application's own print, base, aligner, wafer and
 * thermoforming steps and measures the models that come out. The constructor of the one class
 * loads the jaws twice: as labelled surfaces that stay as a reference, and as STL files that the
 * application reads into its document. The methods that begin with Try drive the application's
 * singletons, and hand the resulting objects to the checks, which compare them with the reference
 * in the same coordinates. Judge and Report print what was measured and remember a failure, which
 * main turns into the exit code. Main has to set the environment, the settings and the options
 * before it calls these methods, as they read them from shared state.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/models/geometryjobmerger.h"
#include "kiru/aligners/models/mergecut.h"
#include "kiru/aligners/models/mergeplanes.h"
#include "kiru/aligners/models/stagelabels.h"
#include "kiru/aligners/models/stagemodels.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/jobs/geometryjobthermalbrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/contours/casecontours.h"
#include "kiru/contours/jobs/gj_segmentation.h"
#include "kiru/geometry/cuts/caseholder.h"
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/geometryjobplanecut.h"
#include "kiru/geometryjob/holesinteeth.h"
#include "kiru/geometryjob/modellook.h"
#include "kiru/geometryjob/modelworks.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/geometryjob/updatecutplanes.h"
#include "kiru/history/historyset.h"
#include "kiru/history/historystack.h"
#include "kiru/mesh/vertexcells.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/placeswithin.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/text/casetexts.h"
#include "kiru/text/textsolid.h"
#include "kiru/wafer/casewafer.h"
#include "tests/scans/foil.h"
#include "tests/scans/measure.h"
#include "tests/scans/scan.h"
#include "tests/support/fixtures/brackets.h"
#include "tests/support/fixtures/outlines.h"
#include "tests/support/fixtures/picture.h"
#include "tests/support/fixtures/plaster.h"
#include "tests/support/fixtures/solidprobes.h"
#include "tests/support/fixtures/teethstudy.h"
#include "tests/support/fixtures/wafers.h"
#include "velmora/components/tabscontainer.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/autosave.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/shellhooks.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/aligners/alignerstabwidget.h"
#include "velmora/tabs/tabprototype.h"

#include <QApplication>
#include <QCommandLineParser>
#include <QDir>
#include <QElapsedTimer>
#include <QFileInfo>
#include <QLabel>
#include <QMessageBox>
#include <QPushButton>
#include <QScopedValueRollback>
#include <QTemporaryDir>
#include <QTimer>
#include <QtMath>

#include <clocale>
#include <cstdio>
#include <ctime>
#include <numeric>
#include <random>
#include <set>
#include <sstream>

/// Does to scans what Auto does, up to the drains, and measures what comes out. What nobody would print
/// stands in a line that begins with FAULT, and ends the program with a failure.
namespace Kiru::Scans
{
namespace
{

using namespace Controller;
using Geometry::GeometryObject;
using Math::Point;

/// As the user counts them.
enum Step : int { Contour = 3, Form, Planes, Hollow, Holes, Labels, Export };

// Works on the study of the FileControler singleton, so two of these can't live side by side. The
// reference surfaces and the document have to stay in the same place: whatever turns or shifts one
// must do so to the other, or the distances that the checks measure mean nothing.
class Trial
{
public:
    // What is done to the scans before the application sees them. For each jaw the constructor
    // applies the change of teeth first, then turns it over, reshapes it, varies it, casts it in
    // plaster and tilts it. Centring comes last, for both jaws together. A zero or an empty string
    // leaves its step out.
    struct Patient {
        // Degrees about x, y and z, separated by commas. Parts that are absent count as 0, so "10"
        // turns about x alone.
        QString tilt;
        unsigned nVariant = 0;
        unsigned nShape = 0;
        bool bOver = false;
        bool bCentred = false;
        QString change;
        QStringList plaster;
    };

    // Opens a new study, prepares each scan in memory, writes it to the temporary folder and lets
    // the document load that file. What the application gets has thus passed through an STL file,
    // without the labels, which stay behind in teeth_.
    Trial(const QStringList& paths, const Patient& patient, QString pictures) : pictures_(std::move(pictures))
    {
        FileControler* pFiles = FileControler::GetInstance();
        pFiles->NewStudy()->AddGeometry();
        pFiles->GetCase().SetBarcode("4711");
        pFiles->SetModelNames("4711_upper", "4711_lower");
        pDocument_ = pFiles->GetGeometry();
        const QStringList angles = patient.tilt.split(',');
        Math::Matrix turn;
        turn.RotateX(angles.value(0).toFloat());
        turn.RotateY(angles.value(1).toFloat());
        turn.RotateZ(angles.value(2).toFloat());
        bool available[2] = {};
        for (const QString& path : paths) {
            // The name decides which jaw a scan is, and the folders in the path are searched too.
            // Turned over, "a_upper.stl" gives true != true, so it fills the lower jaw, while
            // ReadScan below is still told that it was an upper one.
            const bool bUpper = path.contains("upper") != patient.bOver;
            available[bUpper] = true;
            title_ += (title_.isEmpty() ? "" : "+") + QFileInfo(path).baseName();
            Fixtures::LabelledJaw& jaw = bUpper ? teeth_.upper : teeth_.lower;
            jaw = path == "generated_upper" ? Fixtures::GeneratedTeeth().upper
                  : path == "generated_lower"
                      ? Fixtures::GeneratedTeeth().lower
                      : Fixtures::ReadScan(path.toStdWString(), path.contains("upper"));
            // Counted before ChangeTeeth adds faces, since the first face of an added flap has
            // this index. A scan of 90000 faces that gets a cheek has its flap from index 90000
            // on.
            const size_t nScanned = jaw.labels.size();
            if (!ChangeTeeth(jaw, patient.change.toStdString()))
                Report("FAULT: no such teeth");
            // Without one of these three names at its start, a change leaves the entry at
            // SIZE_MAX, and no face counts as part of a flap.
            for (const char* flap : {"cheek", "tongue", "lip"})
                flaps_[bUpper] = patient.change.startsWith(flap) ? nScanned : flaps_[bUpper];
            if (patient.bOver)
                TurnOver(jaw);
            if (patient.nShape > 0)
                Reshape(jaw, patient.nShape);
            if (patient.nVariant > 0)
                Vary(jaw, patient.nVariant);
            // Knives and saws cut teeth as well.
            if (patient.plaster.join(',').contains("above"))
                patient_[bUpper] = jaw;
            // The gum has to be taken before the cast, just as the patient's copy above, because
            // the checks want to know what was there before the plaster changed it.
            if (!patient.plaster.isEmpty()) {
                gum_[bUpper] = TakeGumBesideTeeth(jaw);
                plaster_[bUpper] = Fixtures::CastInPlaster(jaw, patient.plaster);
            }
            // Four surfaces with points of their own are turned by the same matrix. If one were
            // left out, CheckUnseen, ReportLostGum or CheckPlaster would compare things that stand
            // in different places. Surfaces that weren't filled have no points to turn.
            for (Fixtures::Surface* pSurface :
                 {&jaw.surface, &plaster_[bUpper], &gum_[bUpper], &patient_[bUpper].surface}) {
                for (Point& p : pSurface->points)
                    p = p * turn;
            }
            const std::wstring file = scans_.filePath(QFileInfo(path).baseName() + ".stl").toStdWString();
            // Loading isn't tried where the file couldn't be written. A failure is reported and
            // the trial goes on, but the exit code will tell of it.
            if (!WriteStl(jaw.surface, file) || !(bUpper ? pDocument_->LoadMaxillaSTL(file, {}, nullptr)
                                                         : pDocument_->LoadMandibleSTL(file, {}, nullptr)))
                Report("FAULT: can't be read");
        }
        // Waits until both jaws are loaded, as the centre is that of their common box. Centred one
        // by one, they would lose their bite.
        if (patient.bCentred)
            Centre();
        // Names the trial in each line that it prints and in the names of its pictures. Upper.stl
        // and lower.stl with shape 2, seed 5 and a tilt of 10,0,0 give "upper+lower/s2/5/10,0,0".
        // What is reported inside the loop above has just the file names so far.
        title_ += patient.change.isEmpty() ? "" : "/" + patient.change;
        title_ += patient.bOver ? "/over" : "";
        title_ += patient.nShape > 0 ? "/s" + QString::number(patient.nShape) : "";
        title_ += patient.nVariant > 0 ? "/" + QString::number(patient.nVariant) : "";
        title_ += patient.plaster.isEmpty() ? "" : "/" + patient.plaster.join(',');
        title_ += turn.IsIdentity() ? "" : "/" + patient.tilt;
        ApplyToController::GetInstance()->SetAvailableJaws(available[true], available[false]);
    }
    ~Trial() { FileControler::GetInstance()->CloseStudy(); }

    // Prints one line and remembers whether it was a fault. The text has to begin with FAULT for
    // that: the word further on in a line changes nothing. It is const so that const checks can
    // report, which is why the flag is mutable.
    void Report(const QString& text) const
    {
        bFaulty_ |= text.startsWith("FAULT");
        std::printf("%-26s %s\n", qPrintable(title_), qPrintable(text));
    }

    bool IsFaulty() const { return bFaulty_; }

    /// Of the last teeth on each side.
    int nUncut = 0;
    // Lets TryStages leave the merge cut out. Like the count above it has to be set before that
    // call.
    bool bWholeBases = false;

    // Builds the bases of the diagnostic models and checks them against the scans. The first
    // number is added to the base height of both jaws, the second is taken off the back position,
    // both in millimetres. Afterwards the document holds models with bases, which the stages, the
    // wafers, the buttons and Auto can go on with.
    void TryBase(float fNearer = 0, float fBackNearer = 0)
    {
        Workflow::GetInstance()->SetType(WorkflowDiagnostics);
        const ShellHooks hooks;
        for (const GeometryObject* pObject : pDocument_->vObjects)
            Picture(*pObject, "scan");
        Geometry::CaseHolder& holder = pDocument_->GetHolder();
        holder.FollowModels();
        std::wstring message;
        // Who moves the planes has seen the base that they gave before.
        if ((fNearer != 0 || fBackNearer != 0) && !holder.BuildHolder(Geometry::HolderSteps::All(), message))
            Report("FAULT: no first base: " + QString::fromStdWString(message));
        for (const bool bUpper : {true, false})
            holder.GetJaw(bUpper).fBaseHeight += fNearer;
        // The holder takes one back position for both jaws, and the upper jaw's is the one that is
        // read. With 30 there and 2 asked for, the plane goes to 28.
        holder.SetBackPosition(holder.GetJaw(true).fBackPosition - fBackNearer);
        // There are two kinds of message: with a build that failed it is a fault, with one that
        // succeeded it is something that the user would be told, and does not fail the trial.
        if (!holder.BuildHolder(Geometry::HolderSteps::All(), message))
            Report("FAULT: no base: " + QString::fromStdWString(message));
        else if (!message.empty())
            Report("TOLD: " + QString::fromStdWString(message));
        for (const GeometryObject* pObject : pDocument_->vObjects) {
            Picture(*pObject, "base");
            CheckSolid(*pObject, "base");
            CheckTeeth(*pObject, "base");
            CheckPlaster(*pObject, "base");
            ReportLostGum(*pObject, "base");
            // A model may differ from the patient's teeth if the application said so. It counts as
            // said when the message of BuildHolder contains the name of this model.
            CheckUnseen(*pObject, "base", message.find(pObject->parameters.name) != message.npos);
            CheckCheeks(*pObject, "base");
            ReportHeight(*pObject, "base");
            CheckSize(*pObject);
            const double fDent = GetDent(*pObject);
            Judge(fDent < 0.1, *pObject, QString("base has dents of %1 mm").arg(fDent, 0, 'f', 2));
        }
    }

    /// As the segmentation step does.
    Fixtures::Dentition CutOutTeeth()
    {
        // Two sets of labels are needed. What is returned has the labels on the faces of the
        // document's models, as the cut works on those. The other starts as the scan's labels, and
        // gives the points that a user would place.
        Fixtures::Dentition teeth, marked = teeth_;
        for (const GeometryObject* pObject : pDocument_->vObjects) {
            const bool bLower = pObject->IsLowerJawObject();
            Fixtures::LabelledJaw& jaw = bLower ? teeth.lower : teeth.upper;
            Fixtures::LabelledJaw& marks = bLower ? marked.lower : marked.upper;
            // The order matters for uncut_: this call fills it with the scan's faces, and the
            // second call below overwrites it with those of the model. TryStages joins uncut_ with
            // the returned labels face by face, which needs the second.
            ForgetLastTeeth(marks);
            jaw = FindTeeth(*pObject);
            ForgetLastTeeth(jaw);
            // Where a bracket was joined with a tooth, the model's tooth seems to end. Nobody marks the gum
            // line there.
            if (!HoldsSolids(marks))
                marks = jaw;
        }
        // The records, the widths and the contours come from the marks, and the segmentation works
        // from them, so they have to be in the document before it runs.
        Fixtures::AddToothRecords(*pDocument_, marked);
        Fixtures::AddToothWidths(*pDocument_);
        pDocument_->ShowToothContours(true);
        {
            // The job wants a set for the undo history. Nobody will undo here, so the set is
            // dropped at the end of the block.
            History::HistorySet dropped;
            Geometry::GJ_Segmentation(pDocument_, true, true, dropped).Run(nullptr, L"");
        }
        std::wstring message;
        // Success isn't enough: a message that comes with it counts as a fault as well, because
        // these teeth should come out without remarks.
        if (!pDocument_->GetContours().SegmentTeeth(message) || !message.empty())
            Report("FAULT: segmentation: " + QString::fromStdWString(message).replace('\n', ' '));
        for (const GeometryObject* pObject : pDocument_->vObjects) {
            // The segmentation has put new objects into the document. Of these the gum of both
            // jaws is checked here; the teeth show later, in what is made of them.
            if (GeometryObject::IsUpperGingiva(pObject->typeCode) ||
                GeometryObject::IsLowerGingiva(pObject->typeCode)) {
                Picture(*pObject, "gum");
                CheckSolid(*pObject, "gum");
            }
        }
        return teeth;
    }

    /// Of aligners: the scans' own teeth, as they are, and then in as many steps as it takes to move them so
    /// far. As the user gets them who changes nothing that is proposed.
    void TryStages(float fFarthest, float fNearer, unsigned nSeed, const QString& plan, float fStep)
    {
        // References to the uncut models, taken before the document is changed for that of the
        // set-up. They are needed below, to compare the teeth that were cut out with the jaws they
        // came from.
        const std::vector<Geometry::GeometryObjectRef> jaws = pDocument_->vObjects;
        // The study keeps the models beside it.
        pDocument_ = FileControler::GetInstance()->GetStudy()->GetSetupGeometry(true);
        // Works on the set-up already, since pDocument_ was changed in the line above. It stays so
        // for the rest of the trial, and what is called after this method sees the set-up as well.
        Fixtures::Dentition teeth = CutOutTeeth();
        // It gives way to the teeth like all gum.
        for (Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower})
            std::ranges::replace(pJaw->labels, Ridge, uint8_t{0});
        for (const Geometry::GeometryObjectRef& pJaw : jaws) {
            for (const QString& line : Geometry::DescribeGapsOfCutOutTeeth(*pJaw, *pDocument_))
                Report("TOLD: " + line);
        }
        // Without a plan the teeth move at random within the given distance, the same way for the
        // same seed. With a plan the distance and the seed aren't used.
        if (plan.isEmpty())
            SetUp(teeth, fFarthest, nSeed);
        else
            SetUp(teeth, plan);
        if (!pictures_.isEmpty()) {
            // To go on with in the editor.
            const QString path = QDir(pictures_).filePath(QString(title_).replace('/', '_') + ".zev");
            FileControler::GetInstance()->GetStudy()->SetZEVFilePath(path.toStdWString(), nullptr);
            if (!FileControler::GetInstance()->GetStudy()->SaveAsZEV())
                Report("FAULT: the set-up can't be saved");
        }
        // As the step of the planes says it.
        if (const std::wstring doubt = Aligners::DescribeSetUpStance(*pDocument_).doubt; !doubt.empty())
            Report("TOLD: " + QString::fromStdWString(doubt));
        // The second limit follows from the first: steps of 0.25 give 2. So a caller who asks for
        // finer steps gets both finer.
        if (const QString error = pDocument_->GetAligners().CreateSteps(fStep, 8 * fStep, 0.2f);
            !error.isEmpty())
            Report("FAULT: plan: " + error);
        Geometry::CaseSections& sections = pDocument_->GetSections();
        // The proposed planes have to be there before they can be shifted, and the doubts about
        // the gum are asked for while they stand as proposed.
        sections.ResetMergeCutPlanes();
        for (const QString& line : Aligners::DescribeDoubtfulGum(*pDocument_))
            Report("TOLD: " + line);
        for (const bool bUpper : {true, false}) {
            // Nearer to the teeth is down for the upper jaw and up for the lower one, as the roots
            // of the upper teeth point up. With 1 mm asked for, an upper plane at 12 goes to 11
            // and a lower one at -12 goes to -11.
            if (const auto& quad = bUpper ? sections.upperMergePlane : sections.lowerMergePlane; quad)
                sections.PlaceMergeCutPlane(bUpper,
                                            quad->centre + Math::Vector(0, 0, bUpper ? -fNearer : fNearer));
        }
        // Looks at the planes after the shift. A jaw that wasn't scanned has no teeth, and its
        // plane isn't asked about.
        for (const bool bUpper : {true, false}) {
            if (!(bUpper ? teeth.upper : teeth.lower).IsEmpty() &&
                !Aligners::CheckMergePlane(*pDocument_, bUpper).IsGood())
                Report(QString("FAULT: %1 plane of the stages").arg(bUpper ? "upper" : "lower"));
        }
        CheckMargins(teeth);
        if (!bWholeBases) {
            History::HistorySet dropped;
            Aligners::SetMergeCut(*pDocument_, true, dropped);
        }
        // The number and the labels come before the merge, because CheckLabel will look for the
        // letters in the models that are merged.
        pDocument_->GetAligners().sPatientNumber = "12345";
        Aligners::PrepareLabels(*pDocument_, {});
        Geometry::GeometryJobMerger merger(pDocument_);
        merger.mergeAllObjects();
        if (!merger.GetError().isEmpty())
            Report("FAULT: stages: " + merger.GetError());
        // As the upload asks about it.
        for (const QString& line : Tabs::AlignersTabWidget::DescribePlan(pDocument_->GetAligners()))
            Report("TOLD: " + line);
        for (const bool bUpper : {true, false}) {
            // The stage models are stored closed. Each is opened for the checks, while the closed
            // one is kept to tell the first of the jaw from the others.
            for (const GeometryObject* pClosed : Aligners::GetStageModels(*pDocument_, bUpper)) {
                const Geometry::GeometryObjectRef pModel = Aligners::OpenStageModel(*pClosed);
                // The low byte of the type code is the number of the stage, so a code that ends in
                // 0x03 gives "stage3". The name has to begin with "stage", as CheckSolid is more
                // lenient with such steps.
                const QString name = "stage" + QString::number(pModel->typeCode & 0xFF);
                Picture(*pModel, name);
                CheckSolid(*pModel, name);
                CheckLabel(*pModel, name);
                CheckCrowns(*pModel, name);
                CheckCovered(*pModel, bUpper ? teeth.upper : teeth.lower, name);
                CheckStrength(*pModel, name);
                // The foil and the uncut teeth are looked at in the first stage alone. Their
                // labels belong to places in the scan, and in later stages the teeth have moved
                // away from these.
                if (pClosed == Aligners::GetStageModels(*pDocument_, bUpper).front()) {
                    Fixtures::LabelledJaw all = bUpper ? teeth.upper : teeth.lower;
                    // Joins the teeth that were cut out with those that weren't. ForgetLastTeeth
                    // leaves the label of a face in one of the two sets and 0 in the other, so the
                    // bits can't mix: 17 | 0 is 17.
                    for (size_t f = 0; f < all.labels.size(); ++f)
                        all.labels[f] |= uncut_[bUpper].labels[f];
                    CheckFoil(*pModel, all, name);
                    CheckUncut(*pModel, name);
                }
                CheckPlaster(*pModel, name);
                CheckCheeks(*pModel, name);
            }
        }
    }

    /// Without the gum that stands beside the teeth as high as they do, and gives way to a wafer, and without
    /// the small holes and loose scraps that no patient has.
    Fixtures::Surface GetJawUnderWafer(const Fixtures::LabelledJaw& jaw, const Math::Vector& off) const
    {
        // In millimetres. Gum goes if it is farther than 3 from the nearest tooth and less than 2
        // below that tooth's highest cusp. Where the cusp is at 10 along the direction off, gum 4
        // away at a height of 9 goes, while gum at 7 stays, and so does gum at 9 that is just 2.5
        // away.
        constexpr float Beside = 3, BelowCusps = 2;
        std::vector<std::pair<Point, int>> teeth;
        std::map<int, float> heights;
        const auto getMiddle = [&](size_t f) {
            const auto& c = jaw.surface.faces[f];
            return (jaw.surface.points[c[0]] + jaw.surface.points[c[1]] + jaw.surface.points[c[2]]) / 3.0f;
        };
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            if (jaw.labels[f] == 0)
                continue;
            const Point p = getMiddle(f);
            teeth.emplace_back(p, jaw.labels[f]);
            // The first face of a tooth enters a height below whatever can occur, so that the
            // maximum in the next line needs no special case for it.
            float& fHeight = heights.try_emplace(jaw.labels[f], -1e9f).first->second;
            fHeight = std::max(fHeight, off.Dot(p));
        }
        const Geometry::MeshArrays scan = Fixtures::ToArrays(jaw.surface);
        const std::vector<uint32_t> parts =
            Geometry::NumberParts(scan.faces, static_cast<uint32_t>(scan.vertices.size()));
        // The loose parts of the scan that have a tooth on them. The other parts are the scraps
        // that are dropped below.
        std::set<uint32_t> withTeeth;
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            if (jaw.labels[f] != 0)
                withTeeth.insert(parts[f]);
        }
        Fixtures::Surface kept{jaw.surface.points, {}};
        // Stops where a flap of cheek, tongue or lip begins, as its faces stand at the end.
        // Without a flap the bound is SIZE_MAX, and the number of labels decides.
        for (size_t f = 0; f < std::min(jaw.labels.size(), flaps_[jaw.bUpper]); ++f) {
            // Also keeps the search below from an empty list: a face gets past this line only if
            // its part has a tooth, and then there is at least one entry in teeth to be nearest.
            if (!withTeeth.contains(parts[f]))
                continue;
            const Point p = getMiddle(f);
            const auto getDistance = [&](const auto& tooth) { return tooth.first.Distance(p); };
            const auto isHigh = [&] {
                const auto nearest = std::ranges::min_element(teeth, {}, getDistance);
                return getDistance(*nearest) > Beside && off.Dot(p) > heights[nearest->second] - BelowCusps;
            };
            // The label is asked first, so that the search through the whole list of tooth faces
            // is done for gum alone.
            if (jaw.labels[f] != 0 || !isHigh())
                kept.faces.push_back(jaw.surface.faces[f]);
        }
        // Faces were left out, which may have opened the surface further, so the mending comes
        // after the choice and not before it.
        Geometry::MeshArrays whole = Fixtures::ToArrays(kept);
        Geometry::MendSurface(whole.vertices, whole.faces, nullptr, false);
        return Fixtures::ToSurface(whole);
    }

    /// A transfer wafer for each jaw, with a bracket on every tooth but the wisdom teeth. Then one for each
    /// row of so many neighbours alone, if that is asked.
    void TryWafers(int nNeighbours, bool bCutOut)
    {
        // As the study keeps them.
        wholeJaws_.CopyFrom(*pDocument_);
        // Both ways give the document the tooth records that PutBrackets needs. The copy of the
        // whole jaws above had to be made before, since cutting changes the models.
        if (bCutOut)
            CutOutTeeth();
        else
            Fixtures::AddToothRecords(*pDocument_, teeth_);
        Fixtures::PutBrackets(*pDocument_, Fixtures::StandardLibrary, true);
        std::vector<Point> jigs;
        std::vector<uint32_t> bracketed;
        for (const auto& [nSlot, pBracket] : pDocument_->GetBrackets().mapBrackets) {
            // Slots count from 0, eight to a quadrant, so the remainder 7 is the wisdom tooth:
            // slot 7 is tooth 18 and slot 31 is tooth 48. Its bracket is switched off and doesn't
            // begin a row.
            if (nSlot % 8 == 7)
                pBracket->data.bracketSet = false;
            else if (pBracket->IsBracketPlaced())
                bracketed.push_back(nSlot);
            // The place of each bracket's catalogue point in the world, where the wafer should
            // have its hold. The points are gathered once for both jaws and used for each wafer.
            if (const GeometryObject* pJaw = pDocument_->GetToothObjectByIndex(nSlot)) {
                Math::Matrix frame;
                pJaw->GetWorldMatrix(frame).Multiply(pBracket->GetCatalogPointFrame());
                jigs.push_back(Point() * frame);
            }
        }
        for (const bool bUpper : {true, false}) {
            if (!(bUpper ? teeth_.upper : teeth_.lower).IsEmpty())
                TryWafer(bUpper, jigs, "all");
        }
        // Each bracket begins a row of its own, so with 2 neighbours there is one for the teeth 11
        // and 12, the next for 12 and 13. Near the end of the arch the walk stops and the row
        // stays shorter. With 0 asked for, the loop doesn't run.
        for (size_t i = 0; nNeighbours > 0 && i < bracketed.size(); ++i) {
            std::set<uint32_t> row{bracketed[i]};
            for (uint32_t nNext = bracketed[i];
                 std::ssize(row) < nNeighbours && pDocument_->GetNextToothIndexAlongArch(nNext);)
                row.insert(nNext);
            QString names;
            for (const uint32_t nSlot : bracketed) {
                // The flag is written for each bracket and not just for those in the row, as the
                // row before has left its own switched on.
                pDocument_->GetBrackets().GetToothBracket(nSlot)->data.bracketSet = row.contains(nSlot);
                // From slot to tooth number: slot 10 gives 10 / 8 * 10 + 10 % 8 + 11, which is 10
                // + 2 + 11 = 23.
                if (row.contains(nSlot))
                    names += QString(" %1").arg(nSlot / 8 * 10 + nSlot % 8 + 11);
            }
            // The 16 slots of the upper jaw come first. The jaw of the first bracket decides for
            // the whole row.
            TryWafer(bracketed[i] < 16, jigs, names);
        }
    }

    /// The models for thermoforming: each bracket stands out of its jaw.
    void TryThermalModels(bool bCutOut)
    {
        // The brackets go either on teeth that were cut out or on records beside the whole jaw.
        // The job has to cope with both.
        if (bCutOut)
            CutOutTeeth();
        else
            Fixtures::AddToothRecords(*pDocument_, teeth_);
        Fixtures::PutBrackets(*pDocument_, Fixtures::StandardLibrary, true);
        // Points on the base of each bracket, by slot and in the world's coordinates. They are
        // gathered before the job runs, so that what it makes can be held against them.
        std::map<uint32_t, std::vector<Point>> bases;
        for (const auto& [nSlot, pBracket] : pDocument_->GetBrackets().mapBrackets) {
            const GeometryObject* pTooth = pDocument_->GetToothObjectByIndex(nSlot);
            if (!pTooth || !pBracket->IsBracketPlaced())
                continue;
            Math::Matrix frame;
            pTooth->GetWorldMatrix(frame).Multiply(pBracket->GetCatalogPointFrame());
            if (const Geometry::GeometryObjectRef pBase = pBracket->BuildBaseMesh(frame))
                for (const Geometry::Vertex& vertex : pBase->vecVertices)
                    bases[nSlot].push_back(vertex.ptPosition);
        }
        std::wstring message;
        if (!Brackets::ThermalBracketJob(*pDocument_, message)) {
            Report("FAULT: thermal: " + QString::fromStdWString(message));
            return;
        }
        if (!message.empty())
            Report("TOLD: " + QString::fromStdWString(message));
        for (const bool bUpper : {true, false}) {
            // The finished model has the type code 0 for the upper jaw and 0x10000 for the lower
            // one. A jaw that wasn't loaded has none and is passed over.
            const GeometryObject* pModel = pDocument_->GetGeometryObjectOfType(bUpper ? 0 : 0x10000);
            if (!pModel)
                continue;
            const Fixtures::Surface solid = Fixtures::GetWorldSurface(*pModel);
            const Fixtures::SurfaceFacts facts = Examine(solid);
            QString covered;
            for (const auto& [nSlot, points] : bases) {
                if ((nSlot < 16) != bUpper)
                    continue;
                // Counts the points of a base that lie on the surface of the finished model, to a
                // hundredth of a millimetre. Those that don't are buried in it or have been lost.
                // A bracket counts as covered if fewer than half are found: of 100 points 50 are
                // enough, while 49 put " 11:49/100" into the line.
                const auto nBare = std::ranges::count_if(
                    points, [&](const Point& p) { return Fixtures::GetDistance(solid, p) < 0.01f; });
                if (2 * nBare < std::ssize(points))
                    covered += QString(" %1:%2/%3")
                                   .arg(nSlot / 8 * 10 + nSlot % 8 + 11)
                                   .arg(nBare)
                                   .arg(points.size());
            }
            QStringList told = Geometry::DescribePrintFaults(*pModel);
            Judge(facts.nParts == 1 && covered.isEmpty() && told.isEmpty(), *pModel,
                  QString("thermal %1, parts %2, covered%3 %4")
                      .arg(facts.IsSolid() ? "solid" : "open")
                      .arg(facts.nParts)
                      .arg(covered)
                      .arg(told.join(' ')));
            Picture(*pModel, "thermal");
        }
    }

    // Makes the wafer for one jaw with the brackets that are switched on at that moment, and
    // measures how it fits. The callers have to set the brackets first, and the name only serves
    // the report and the picture.
    void TryWafer(bool bUpper, const std::vector<Point>& jigs, const QString& name)
    {
        Wafer::CaseWafer& wafer = pDocument_->GetWafer();
        const Fixtures::LabelledJaw& jaw = bUpper ? teeth_.upper : teeth_.lower;
        // These parameters are shared with the tab, and stay as the last call has left them. Both
        // are written, so that the jaw of the call before doesn't get a wafer again.
        Tabs::GetWaferParameters()->bMaxilla = bUpper;
        Tabs::GetWaferParameters()->bMandible = !bUpper;
        // Puts at least the three points into the document that the plane below is laid through.
        // They are copied before the wafer is made, as they are needed after it.
        wafer.PrepareWaferPoints();
        const std::vector<Point> points = pDocument_->parameters.vWaferPoints;
        if (!wafer.CreateWafers(L"wafer", &wholeJaws_)) {
            Report(QString("FAULT: %1 wafer %2: ").arg(bUpper ? "upper" : "lower", name) +
                   QString::fromStdWString(wafer.GetFailure()));
            // A wafer that failed leaves its points in the document. They go, so that the next row
            // doesn't find them.
            pDocument_->parameters.vWaferPoints.clear();
            return;
        }
        const GeometryObject& object = *wafer.GetWaferOfJaw(bUpper);
        Picture(object, "wafer" + QString(name).replace(' ', '_'));
        const Fixtures::Surface solid = Fixtures::GetWorldSurface(object);
        const Fixtures::SurfaceFacts facts = Examine(solid);
        // The same points as the jaw but only the faces of teeth without the wisdom teeth, which
        // have no bracket. The height over the cusps is measured against these, so that high gum
        // can't pass for a cusp.
        Fixtures::Surface crowns = jaw.surface;
        crowns.faces.clear();
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            if (jaw.labels[f] != 0 && jaw.labels[f] % 10 != 8)
                crowns.faces.push_back(jaw.surface.faces[f]);
        }
        // The normal is turned round for the upper jaw, so that off points from the teeth to the
        // other jaw in both cases. GetJawUnderWafer relies on that when it compares heights.
        Math::Plane plane;
        plane.SetFromPoints(points[0], points[1], points[2]);
        const Math::Vector off = bUpper ? -plane.vNormal : plane.vNormal;
        // A model has a base, and no cheeks.
        const GeometryObject* pModel = pDocument_->GetGeometryObjectOfType(bUpper ? 0 : 0x10000);
        // A closed model is used as it is. An open scan may have cheeks and scraps that a wafer
        // can't rest on, so GetJawUnderWafer takes them away first.
        const bool bHasBase = pModel && Examine(GetSurface(*pModel)).IsSolid();
        const Fixtures::WaferFit fit = MeasureFit(
            solid, bHasBase ? Fixtures::GetWorldSurface(*pModel) : GetJawUnderWafer(jaw, off), off, jigs);
        const double fHeight = MeasureFit(solid, crowns, off, jigs).fHeight;
        const float fWanted = Tabs::GetWaferParameters()->fThickness;
        // Good is one solid piece with less than 1 mm3 of it inside the jaw, and a height over the
        // cusps that is less than 1 mm from the thickness set: with 3 wanted, 3.8 passes and 4.2
        // doesn't. QString::arg fills the lowest number first, so the order of the calls follows
        // the numbers and not the text, where %7 stands at the front.
        Judge(facts.IsSolid() && facts.nParts == 1 && fit.fVolumeInside < 1 &&
                  std::abs(fHeight - fWanted) < 1,
              object,
              QString(
                  "wafer %7: %1, parts %2, %3 mm over the cusps, %4 mm3 and %8 mm in the jaw, gap %5, %6 mm3")
                  .arg(facts.IsSolid() ? "solid" : "OPEN")
                  .arg(facts.nParts)
                  .arg(fHeight, 0, 'f', 2)
                  .arg(fit.fVolumeInside, 0, 'f', 2)
                  .arg(fit.fMedianGap, 0, 'f', 2)
                  .arg(-facts.fVolume, 0, 'f', 0)
                  .arg(name)
                  .arg(fit.fDeepest, 0, 'f', 2));
    }

    /// What planes that a hand has placed take of the teeth has to be said.
    void TryPlanes(GeometryObject& form) const
    {
        // How far the hand moves the planes from where Auto would put them: millimetres towards
        // the teeth, millimetres forwards, and degrees.
        struct Hand {
            int nNearer, nForwards, nInclination;
        };
        // Begins with the planes as proposed, then 1 to 16 mm in each of the two directions, then
        // six inclinations with four distances each: 1 + 32 + 24 are 57 trials for a model.
        std::vector<Hand> hands{{0, 0, 0}};
        for (int i = 1; i <= 16; ++i)
            hands.insert(hands.end(), {{i, 0, 0}, {0, i, 0}});
        for (const int nInclination : {-15, -6, -3, 3, 6, 15}) {
            for (const int nNearer : {0, 1, 2, 4})
                hands.push_back({nNearer, 0, nInclination});
        }
        Tabs::CutPlanesParameters& planes = *Tabs::GetCutPlanesParameters();
        // The tab's parameters are shared, and each trial starts from this copy, so that the
        // shifts don't add up. It is put back at the end, for the next model.
        const Tabs::CutPlanesParameters proposed = planes;
        for (const auto& [nNearer, nForwards, nInclination] : hands) {
            constexpr int Millimetre = Tabs::CutPlanesParameters::StepsPerMillimetre;
            // Nearer means that blue goes down and green goes up by the same way, which narrows
            // the space between them. TryAuto shifts them with the same signs.
            planes.nBluePosition = proposed.nBluePosition - nNearer * Millimetre;
            planes.nGreenPosition = proposed.nGreenPosition + nNearer * Millimetre;
            planes.nRedPosition = proposed.nRedPosition - nForwards * Millimetre;
            planes.nInclination = nInclination;
            // Reads the parameters that were just written and places the planes by them. The
            // planes of the work below are taken from the form, so this has to come first.
            UpdateCutPlanes(form);
            Geometry::PlaneWork work{
                {*GetPlaneInObject(*form.redCutPlane, form), *GetPlaneInObject(*form.sideCutPlane, form)}};
            Geometry::GeometryJobPlaneCut job(pDocument_, true, true, true);
            const Geometry::GeometryObjectRef pForm(&form);
            const Geometry::GeometryObjectRef pCut = Do(job, pForm, work);
            const QString title = QString("planes %1 mm nearer, %2 forwards, %3 degrees:")
                                      .arg(nNearer)
                                      .arg(nForwards)
                                      .arg(nInclination);
            // There are two good ends without a new model: no object at all means that the job
            // refused, and the same object means that the planes met nothing. Nothing has been
            // lost in either, so there is nothing to measure.
            if (!pCut || pCut == pForm) {
                Judge(true, form, title + (pCut ? " nothing to cut" : " told, no model"));
                continue;
            }
            SetOrigin(*pCut, work, pForm);
            const QStringList told = Geometry::DescribePrintFaults(*pCut);
            const auto [fLost, fRidge] = GetLost(*pCut);
            // In square millimetres of the tooth that lost most. Below this a cut may pass without
            // a word. A tooth that lost 20 is a fault only if DescribePrintFaults says nothing
            // about the model; what the ridge lost is just printed.
            constexpr double MostInSilence = 15;
            Judge(fLost < MostInSilence || !told.isEmpty(), form,
                  QString("%1 lost %2 mm2 of a tooth, %3 of the ridge. %4")
                      .arg(title)
                      .arg(fLost, 0, 'f', 0)
                      .arg(fRidge, 0, 'f', 0)
                      .arg(told.join(' ')));
            Picture(*pCut, QString("planes_%1_%2_%3").arg(nNearer).arg(nForwards).arg(nInclination));
        }
        planes = proposed;
    }

    // Goes through the print steps as the user does who presses Auto in each, from the contour to
    // the labels, and checks the models after each step. The thickness is that of the hollow wall;
    // the planes can be shifted towards the teeth, or tried in many places instead of going on.
    void TryAuto(float fThickness, float fNearer, bool bPlanes)
    {
        Workflow& workflow = *Workflow::GetInstance();
        Components::TabsContainer tabs{nullptr};
        workflow.SetType(WorkflowPrintModels);
        workflow.CreateSteps();
        // The enumeration counts from 1 as the user does, while the workflow counts from 0:
        // Contour is 3 and stands at index 2.
        workflow.GoToStep(Contour - 1);
        Tabs::GetHollowParameters()->fThickness = fThickness;
        // Tied to the wall, so that the holes stay higher than it is thick: a wall of 3 mm gives
        // 4.5.
        Tabs::GetHollowParameters()->fHoleHeight = fThickness + 1.5f;

        std::vector<Geometry::GeometryObjectRef> before;
        int nTook = 0, nWorked = 0;
        for (int step = Contour; step <= Labels; ++step) {
            // The tab proposes its planes when it is reached, so they can be shifted only now,
            // after that and before Auto uses them. RunAfterShow lets the tab take up the new
            // numbers.
            if (step == Planes && fNearer != 0) {
                Tabs::CutPlanesParameters& planes = *Tabs::GetCutPlanesParameters();
                const int nSteps = static_cast<int>(fNearer * Tabs::CutPlanesParameters::StepsPerMillimetre);
                planes.nBluePosition -= nSteps;
                planes.nGreenPosition += nSteps;
                tabs.GetCurrentTab()->RunAfterShow();
            }
            // Here the trial of the planes replaces the steps that would follow, so neither the
            // time nor the notices are reported.
            if (step == Planes && bPlanes) {
                for (GeometryObject* pObject : pDocument_->vObjects)
                    TryPlanes(*pObject);
                return;
            }
            QElapsedTimer timer;
            timer.start();
            // On Linux this counts the processor time of all threads together, while the timer
            // counts what the user waits. If the second is 2000 ms and the first 8000, about four
            // cores were busy.
            const std::clock_t work = std::clock();
            if (!TabsController::GetInstance()->RunAutomatically()) {
                // The models are checked even where Auto stopped, as their state mostly tells why.
                // The later steps can't run without this one.
                Report(QString("FAULT: stopped at step %1").arg(step));
                for (const GeometryObject* pObject : pDocument_->vObjects) {
                    Picture(*pObject, "stopped");
                    CheckSolid(*pObject, "stopped");
                    CheckTeeth(*pObject, "stopped");
                }
                return;
            }
            nTook += static_cast<int>(timer.elapsed());
            nWorked += static_cast<int>(1000 * (std::clock() - work) / CLOCKS_PER_SEC);
            const auto& objects = pDocument_->vObjects;
            // The index joins a model with itself before the step, so a step has to keep the
            // number and the order of the objects. The list before is filled at the end of each
            // round, and read from the holes on, when it holds the hollow models.
            for (size_t i = 0; i < objects.size(); ++i) {
                Picture(*objects[i], QString::number(step));
                if (step == Form || step == Planes)
                    CheckSolid(*objects[i], step == Form ? "form" : "planes");
                if (step == Form) {
                    CheckGum(*objects[i]);
                    CheckUnseen(*objects[i], "form", false);
                }
                if (step == Planes)
                    ReportHeight(*objects[i], "planes");
                if (step <= Planes)
                    CheckTeeth(*objects[i], step == Planes ? "planes" : step == Form ? "form" : "contour");
                if (step == Hollow)
                    CheckWall(*objects[i], fThickness);
                // At this step the list before has the hollow models without holes, and at the
                // next one the drained models without letters.
                if (step == Holes)
                    CheckDrains(*before[i], *objects[i]);
                if (step == Labels)
                    CheckEngraving(*before[i], *objects[i]);
            }
            // The references keep the old models alive when the next step puts new ones in their
            // place, which the comparisons need.
            before.assign(objects.begin(), objects.end());
            workflow.Next();
            DiscardAutoSave();
        }
        // After the labels the workflow has gone on to the export, so this is that tab. It has to
        // have a label of this name, as the result is used without asking.
        const auto* pNotice = dynamic_cast<QWidget*>(tabs.GetCurrentTab())->findChild<QLabel*>("notice");
        for (const QString& line : pNotice->text().split('\n', Qt::SkipEmptyParts))
            Report("NOTICE: " + line);
        Report(QString("took %1 ms, on all cores %2").arg(nTook).arg(nWorked));
    }

    /// Finished models that are loaded again: what each button of the print models makes of them.
    void TryButtons()
    {
        Workflow& workflow = *Workflow::GetInstance();
        Components::TabsContainer tabs{nullptr};
        workflow.SetType(WorkflowPrintModels);
        workflow.CreateSteps();
        workflow.GoToStep(Contour - 1);
        // What can be seen in a line for a model: whether it is closed, its volume, its parts and
        // its size. The volume is printed with its sign turned, as Examine counts that of a solid
        // as negative.
        const auto describe = [](const GeometryObject& object) {
            const Fixtures::Surface model = GetSurface(object);
            const Fixtures::SurfaceFacts facts = Examine(model);
            const Math::Vector size = object.boundBox.ptMax - object.boundBox.ptMin;
            return QString("%1 %2 mm3, %3 parts, %4 x %5 x %6")
                .arg(facts.IsSolid() ? "solid" : "OPEN")
                .arg(-facts.fVolume, 0, 'f', 0)
                .arg(facts.nParts)
                .arg(size.x, 0, 'f', 1)
                .arg(size.y, 0, 'f', 1)
                .arg(size.z, 0, 'f', 1);
        };
        for (const GeometryObject* pObject : pDocument_->vObjects)
            Report(QString(pObject->IsLowerJawObject() ? "lower " : "upper ") + "came " + describe(*pObject));
        for (int step = Contour; step <= Labels; ++step) {
            auto* pTab = dynamic_cast<QWidget*>(tabs.GetCurrentTab());
            for (QPushButton* pButton : pTab->findChildren<QPushButton*>()) {
                // Buttons that are switched off can't be clicked by a user either. Those that can
                // be checked choose a mode and make nothing of the model at once.
                if (!pButton->isEnabled() || pButton->isCheckable())
                    continue;
                // The references serve twice: to see which models a button has replaced, and to
                // know when enough has been undone.
                const std::vector<Geometry::GeometryObjectRef> before(pDocument_->vObjects.begin(),
                                                                      pDocument_->vObjects.end());
                std::printf("> step %d: %s\n", step, qPrintable(pButton->toolTip()));
                pButton->click();
                QApplication::processEvents();
                const auto& objects = pDocument_->vObjects;
                for (size_t i = 0; i < std::max(objects.size(), before.size()); ++i) {
                    if (i >= objects.size() || i >= before.size()) {
                        Report("FAULT: a model came or went");
                        continue;
                    }
                    // Objects are compared by identity: a step that changes a model puts a new
                    // object in its place, so the same one means that the button left it alone.
                    if (objects[i] == before[i])
                        continue;
                    Report(QString(objects[i]->IsLowerJawObject() ? "lower " : "upper ") +
                           describe(*objects[i]));
                    Picture(*objects[i], QString("%1_%2").arg(step).arg(pButton->toolTip()));
                }
                // Goes back until the models are those from before the click, so that the next
                // button meets the same ones. One click may have made several entries in the
                // history; the loop also ends when there is nothing left to undo.
                while (!std::ranges::equal(pDocument_->vObjects, before) &&
                       History::HistoryStack::Instance()->CanUndo())
                    History::HistoryStack::Instance()->Undo();
                pTab = dynamic_cast<QWidget*>(tabs.GetCurrentTab());
            }
            // No 1 is taken off here, since the workflow counts from 0: step 3 for the user leads
            // on to index 3, which is the user's step 4.
            workflow.GoToStep(step);
        }
    }

private:
    /// As "Center all" does.
    void Centre()
    {
        // The labelled surfaces get the same shift as the document, or CheckTeeth would take each
        // tooth for lost.
        Math::BoundingBox box;
        const Point centre = pDocument_->GetBoundingBoxOfObjects(box).GetCenter();
        Math::Matrix way;
        way.Translate(-centre.x, -centre.y, -centre.z);
        pDocument_->ApplyTransform(true, true, way);
        for (Fixtures::LabelledJaw* pJaw : {&teeth_.upper, &teeth_.lower}) {
            for (Point& p : pJaw->surface.points)
                p = p * way;
        }
    }

    /// Each tooth goes its own way, as in crowded jaws that are aligned.
    void SetUp(const Fixtures::Dentition& teeth, float fFarthest, unsigned nSeed)
    {
        // A share lies between -1 and 1 in steps of a thousandth: the remainder 0 gives -1, 1000
        // gives 0 and 2000 gives 1. The generator has no other source than the seed, so a set-up
        // that failed can be had again.
        std::mt19937 random(nSeed);
        const auto getShare = [&random] { return static_cast<float>(random() % 2001) / 1000 - 1; };
        pDocument_->CreateDefaultPositions();
        for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
            for (const Fixtures::ToothPoints& tooth : Fixtures::GetToothPoints(*pJaw)) {
                GeometryObject* pTooth =
                    pDocument_->GetGeometryObjectOfType(Fixtures::GetToothCode(tooth.nNumber));
                if (!pTooth)
                    continue;
                // Teeth go outwards or inwards up to the whole distance, along the arch up to a
                // fifth of it, and up or down up to two fifths. With 0.25 that is 0.25, 0.05 and
                // 0.1 mm, and the turns below reach 1.5 and 0.75 degrees.
                const Math::Vector way = (tooth.outward * getShare() + tooth.along * (0.2f * getShare()) +
                                          Math::Vector(0, 0, 0.4f * getShare())) *
                                         fFarthest;
                const Point& c = tooth.centre;
                Math::Matrix movement;
                // The call that comes last acts on a point first: the centre goes to the origin,
                // the tooth is turned there, and comes back to its centre with the way added. In
                // another order the tooth would swing round the origin of the scan.
                movement.Translate(c.x + way.x, c.y + way.y, c.z + way.z);
                movement.RotateZ(6 * fFarthest * getShare());
                movement.RotateX(3 * fFarthest * getShare());
                movement.RotateY(3 * fFarthest * getShare());
                movement.Translate(-c.x, -c.y, -c.z);
                pTooth->SetMatrixDirect(movement);
            }
        }
        // The places that were set directly become those of the current position, from which the
        // plan of the steps is made.
        pDocument_->StoreCurrentMatrices();
    }

    /// As in "11,21:0,0,2/31,41:0,0,-2,10,0,8": these teeth go so far, and are rotated, tipped and torqued by
    /// so many degrees about the middle of their roots. The others stay.
    void SetUp(const Fixtures::Dentition& teeth, const QString& plan)
    {
        // In millimetres from the centre of the crown up into the root for the upper jaw, and down
        // for the lower one. Tooth numbers below 30 are upper ones.
        constexpr float ToRoot = 6;
        std::map<int, Fixtures::ToothPoints> places;
        for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
            for (const Fixtures::ToothPoints& tooth : Fixtures::GetToothPoints(*pJaw))
                places[tooth.nNumber] = tooth;
        }
        pDocument_->CreateDefaultPositions();
        // In "11,21:0,0,2/31:0,0,-2" the slash parts two groups. The first has the numbers 11 and
        // 21 before the colon and the way 0,0,2 behind it. Angles that are left out read as 0.
        for (const QString& group : plan.split('/')) {
            const QStringList way = group.section(':', 1).split(',');
            const auto get = [&way](int i) { return way.value(i).toFloat(); };
            for (const QString& number : group.section(':', 0, 0).split(',')) {
                const int nNumber = number.toInt();
                GeometryObject* pTooth = pDocument_->GetGeometryObjectOfType(Fixtures::GetToothCode(nNumber));
                if (!pTooth || !places.contains(nNumber)) {
                    // A tooth that the plan names but the scan lacks is told without a fault, so
                    // one plan can serve several scans.
                    Report("no tooth " + number);
                    continue;
                }
                const Fixtures::ToothPoints& place = places[nNumber];
                const Point root = place.centre + Math::Vector(0, 0, nNumber < 30 ? ToRoot : -ToRoot);
                // The direction of the tooth's outer side in degrees, as the rotations want them:
                // a front tooth that looks along y gives 90.
                const float fOutward = qRadiansToDegrees(std::atan2(place.outward.y, place.outward.x));
                Math::Matrix movement;
                movement.Translate(root.x + get(0), root.y + get(1), root.z + get(2));
                // Read from the last call to the first: the root goes to the origin, the tooth
                // turns until its outer side looks along x, is turned about y and x there, and
                // goes back with the rotation about its own axis added. That way tip and torque
                // mean the same for teeth all round the arch.
                movement.RotateZ(get(3) + fOutward);
                movement.RotateX(get(4));
                movement.RotateY(get(5));
                movement.RotateZ(-fOutward);
                movement.Translate(-root.x, -root.y, -root.z);
                pTooth->SetMatrixDirect(movement);
            }
        }
        pDocument_->StoreCurrentMatrices();
    }

    // Saves the model as it is at a step, if a folder was given. The slashes of the title would
    // make folders, so they become underscores. The picture needs a display, while the STL file is
    // written without one too.
    void Picture(const GeometryObject& object, const QString& step) const
    {
        if (pictures_.isEmpty())
            return;
        const QString path = QDir(pictures_).filePath(QString(title_).replace('/', '_') +
                                                      (object.IsLowerJawObject() ? "_l_" : "_u_") + step);
        if (!qEnvironmentVariableIsEmpty("DISPLAY"))
            SavePicture(GetSurface(object), (path + ".png").toStdWString());
        WriteStl(GetSurface(object), (path + ".stl").toStdWString());
    }

    /// The model with the labels of the scan that it was made of.
    Fixtures::LabelledJaw FindTeeth(const GeometryObject& model) const
    {
        // The document knows no labels, so they are found again by place. A face is known by the
        // sum of its corners in hundredths of a millimetre, which doesn't depend on which corner
        // comes first. Faces that the scan hadn't, as those of a base, keep the label 0.
        const Fixtures::LabelledJaw& scan = model.IsLowerJawObject() ? teeth_.lower : teeth_.upper;
        Fixtures::LabelledJaw jaw{GetSurface(model), {}, scan.bUpper};
        std::map<std::array<int, 3>, uint8_t> labels;
        const auto getPlace = [](const Fixtures::Surface& surface, size_t f) {
            const auto& c = surface.faces[f];
            const Point sum = surface.points[c[0]] + surface.points[c[1]] + surface.points[c[2]];
            return std::array{qRound(sum.x * 100), qRound(sum.y * 100), qRound(sum.z * 100)};
        };
        for (size_t f = 0; f < scan.labels.size(); ++f)
            labels[getPlace(scan.surface, f)] = scan.labels[f];
        // Corners that had missed each other have moved a little.
        for (size_t f = 0; f < jaw.surface.faces.size(); ++f) {
            const auto [x, y, z] = getPlace(jaw.surface, f);
            uint8_t& nLabel = jaw.labels.emplace_back();
            // Tries the 27 cells round the place until one has a label: i = 0 is the corner
            // -1,-1,-1, i = 13 the cell itself and i = 26 the corner 1,1,1. Without the
            // neighbours, a sum close to the edge of a cell would be missed after the slightest
            // move.
            for (int i = 0; i < 27 && nLabel == 0; ++i) {
                const auto label = labels.find({x + i % 3 - 1, y + i / 3 % 3 - 1, z + i / 9 - 1});
                nLabel = label == labels.end() ? 0 : label->second;
            }
        }
        return jaw;
    }

    /// As who places no points on them.
    void ForgetLastTeeth(Fixtures::LabelledJaw& jaw)
    {
        // Starts with a full copy and then splits the labels: each face keeps its label either in
        // the jaw or in uncut_. Called again for the same jaw, it replaces what the first call had
        // left there.
        uncut_[jaw.bUpper] = jaw;
        std::set<int> forgotten;
        for (const int nSide : {0, 1}) {
            std::set<int> numbers;
            for (const uint8_t nLabel : jaw.labels) {
                // Sorts by the place in the quadrant and not by the quadrant: 17 becomes 717 and
                // 16 becomes 616, so the last tooth of the side stands at the end of the set. The
                // quadrants 1 and 4 make up one side. The ridge is no tooth and can't be
                // forgotten.
                if (nLabel != 0 && nLabel != Ridge && (nLabel / 10 == 1 || nLabel / 10 == 4) == (nSide == 0))
                    numbers.insert(nLabel % 10 * 100 + nLabel);
            }
            // The remainder gives the label back: 717 % 100 is 17. With a count of 1 and teeth up
            // to 17 and 26, these two are forgotten. A side that has fewer teeth than were asked
            // for loses them all.
            for (int i = 0; i < nUncut && !numbers.empty(); ++i) {
                forgotten.insert(*numbers.rbegin() % 100);
                numbers.erase(std::prev(numbers.end()));
            }
        }
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            if (forgotten.contains(jaw.labels[f]))
                jaw.labels[f] = 0;
            else
                uncut_[jaw.bUpper].labels[f] = 0;
        }
    }

    /// What a model lacks of the teeth that nobody has cut out.
    void CheckUncut(const GeometryObject& model, const QString& step) const
    {
        // In millimetres and square millimetres. A tooth may lack less than 5 mm2 of what was
        // scanned, as the cut beside its neighbour takes a little.
        constexpr double Moved = 0.3, MostOfTooth = 5;
        const Fixtures::LabelledJaw& jaw = uncut_[model.IsUpperJawObject()];
        const DistanceTo distance(GetSurface(model));
        std::map<int, std::array<double, 2>> areas;
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            const auto& [a, b, c] = jaw.surface.faces[f];
            const Point &p = jaw.surface.points[a], &q = jaw.surface.points[b], &r = jaw.surface.points[c];
            if (jaw.labels[f] == 0)
                continue;
            const double fArea = (q - p).Cross(r - p).Length() / 2;
            // The first number is the area of the whole tooth and the second what the model lacks
            // of it. Both are printed, so that a small loss can be told from a small tooth.
            areas[jaw.labels[f]][0] += fArea;
            if (distance((p + q + r) / 3.0f, 2 * Moved) > Moved)
                areas[jaw.labels[f]][1] += fArea;
        }
        for (const auto& [nTooth, area] : areas)
            Judge(area[1] < MostOfTooth, model,
                  QString("%1 lacks %2 of %3 mm2 of the uncut %4")
                      .arg(step)
                      .arg(area[1], 0, 'f', 1)
                      .arg(area[0], 0, 'f', 0)
                      .arg(nTooth));
    }

    // Prints what was measured whether it is good or not. FAULT has to come before the name of the
    // jaw, as Report looks at the start of the line.
    void Judge(bool bGood, const GeometryObject& object, const QString& text) const
    {
        Report((bGood ? "" : "FAULT: ") + QString(object.IsLowerJawObject() ? "lower " : "upper ") + text);
    }

    // Asks for one closed piece with at most 1 mm3 of folds and no more through holes than the jaw
    // had when it was first seen. It isn't const because it remembers that number.
    void CheckSolid(const GeometryObject& object, const QString& step)
    {
        const Fixtures::Surface model = GetSurface(object);
        const Fixtures::SurfaceFacts facts = Examine(model);
        const double fFolds = GetFoldVolume(model);
        // Between two teeth the scan itself may have one, as separate teeth do that touch. A cut may add
        // none.
        const int nGenus = 1 - (static_cast<int>(model.points.size()) - facts.nFaces / 2) / 2;
        // For a closed piece of triangles, Euler's formula gives the through holes from corners
        // and faces. A cube has 8 corners and 12 faces: 1 - (8 - 6) / 2 is 0. The first call for a
        // jaw stores its number and later calls find it, so 1 at the base and 2 after a cut is a
        // fault, while the first call can't fail by this. Stages are excused, since their teeth
        // move and may touch.
        const auto before = throughHoles_.try_emplace(object.IsLowerJawObject(), nGenus).first;
        if (!facts.IsSolid()) {
            std::ostringstream text;
            text << facts;
            Report(QString::fromStdString(text.str()));
        }
        Judge(facts.IsSolid() && facts.nParts == 1 && fFolds <= 1 &&
                  (nGenus <= before->second || step.startsWith("stage")),
              object,
              QString("%1 %2, parts %3, through holes %5, folds %4")
                  .arg(step, facts.IsSolid() ? "solid" : "OPEN", DescribeParts(model))
                  .arg(fFolds, 0, 'f', 2)
                  .arg(nGenus));
    }

    /// Flaps of cheek may go, but no ridge without teeth.
    void CheckGum(const GeometryObject& object) const
    {
        // In millimetres and square millimetres, but for the last, which is a share: a face counts
        // as upright if its normal rises by less than a thousandth of its length.
        constexpr double Moved = 0.5, MostInFlaps = 300, LongestOfGum = 5, Upright = 0.001;
        const Fixtures::Surface& scan = (object.IsLowerJawObject() ? teeth_.lower : teeth_.upper).surface;
        const DistanceTo distance(GetSurface(object)), fromPlaster(plaster_[object.IsUpperJawObject()]);
        double fLost = 0;
        for (const auto& face : scan.faces) {
            const Point &a = scan.points[face[0]], &b = scan.points[face[1]], &c = scan.points[face[2]];
            // No gum has triangles as large as the walls of plaster, or as upright as those that were drawn.
            const Math::Vector normal = (b - a).Cross(c - a);
            const bool bInWall = std::max({a.Distance(b), b.Distance(c), c.Distance(a)}) > LongestOfGum ||
                                 std::abs(normal.z) < Upright * normal.Length();
            // A face is lost if it is gone from the model and doesn't lie on the plaster, since
            // walls and floor of a cast are meant to go. Half the length of the cross product is
            // the area of the triangle.
            if (!bInWall && distance((a + b + c) / 3.0f) > Moved && fromPlaster((a + b + c) / 3.0f) > Moved)
                fLost += normal.Length() / 2;
        }
        Judge(fLost <= MostInFlaps, object, QString("form lost %1 mm2 of the scan").arg(fLost, 0, 'f', 0));
    }

    /// Nothing stands so high beside the teeth that the other jaw would bite on it.
    void CheckCheeks(const GeometryObject& object, const QString& step) const
    {
        constexpr float Most = 5;
        const Fixtures::LabelledJaw& jaw = object.IsLowerJawObject() ? teeth_.lower : teeth_.upper;
        // Turns the lower jaw round, so that a smaller number is nearer to the other jaw in both.
        // A lower cusp at 10 becomes -10 and a model that reaches 13 becomes -13: it stands 3 mm
        // above its teeth.
        const float fRoots = jaw.bUpper ? 1.0f : -1.0f;
        float zTips = 1e9f, zModel = 1e9f;
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            if (jaw.labels[f] != 0 && jaw.labels[f] != Ridge)
                zTips = std::min(zTips, jaw.surface.points[jaw.surface.faces[f][0]].z * fRoots);
        }
        for (const Geometry::Vertex& vertex : object.vecVertices)
            zModel = std::min(zModel, vertex.ptPosition.z * fRoots);
        // If no tooth has a label, zTips is still where it began and there is nothing to compare.
        Judge(zTips == 1e9f || zTips - zModel < Most, object,
              QString("%1 stands %2 mm above its teeth").arg(step).arg(zTips - zModel, 0, 'f', 1));
    }

    /// From the highest cusp to the underside.
    void ReportHeight(const GeometryObject& object, const QString& step) const
    {
        const Fixtures::LabelledJaw& jaw = object.IsLowerJawObject() ? teeth_.lower : teeth_.upper;
        const float fRoots = jaw.bUpper ? 1.0f : -1.0f;
        float zTips = 1e9f;
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            if (jaw.labels[f] != 0)
                zTips = std::min(zTips, jaw.surface.points[jaw.surface.faces[f][0]].z * fRoots);
        }
        // The underside is the far end of the model on the side of the roots, with the sign of
        // fRoots applied as for the cusps. An upper jaw with cusps at -2 and a base up to 20 is 22
        // mm high. The line is for reading and can't fail.
        const float zBase = jaw.bUpper ? object.boundBox.ptMax.z : -object.boundBox.ptMin.z;
        Judge(true, object, QString("%1 is %2 mm high").arg(step).arg(zBase - zTips, 0, 'f', 1));
    }

    /// A base is as wide as the jaw asks for, whatever lies beside that.
    void CheckSize(const GeometryObject& object) const
    {
        constexpr float MostBeside = 32;
        const Fixtures::LabelledJaw& jaw = object.IsLowerJawObject() ? teeth_.lower : teeth_.upper;
        // Begin the wrong way round, so that a jaw without labels is known by xLeft > xRight.
        // Teeth from -28 to 28 in a model from -40 to 45 give 12 and 17 mm, of which the larger
        // counts.
        float xLeft = 1e9f, xRight = -1e9f;
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            const float x = jaw.surface.points[jaw.surface.faces[f][0]].x;
            xLeft = jaw.labels[f] != 0 ? std::min(xLeft, x) : xLeft;
            xRight = jaw.labels[f] != 0 ? std::max(xRight, x) : xRight;
        }
        const float fBeside = std::max(xLeft - object.boundBox.ptMin.x, object.boundBox.ptMax.x - xRight);
        Judge(xLeft > xRight || fBeside < MostBeside, object,
              QString("base reaches %1 mm beside the teeth").arg(fBeside, 0, 'f', 1));
    }

    /// What a scanner that only looks from above didn't see comes out as it was, or is told.
    void CheckUnseen(const GeometryObject& object, const QString& step, bool bTold) const
    {
        constexpr double Moved = 0.8, MostOfTooth = 10;
        const Fixtures::LabelledJaw& jaw = patient_[object.IsUpperJawObject()];
        // The copy of the patient is there only if the plaster was seen from above. Without it
        // there is nothing that a scanner could have missed.
        if (jaw.labels.empty())
            return;
        const DistanceTo distance(GetSurface(object));
        std::map<int, double> lost;
        double fFarthest = 0;
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            const auto& [i, j, k] = jaw.surface.faces[f];
            const Point &a = jaw.surface.points[i], &b = jaw.surface.points[j], &c = jaw.surface.points[k];
            if (jaw.labels[f] == 0)
                continue;
            const double fAway = distance((a + b + c) / 3.0f);
            if (fAway > Moved)
                lost[jaw.labels[f]] += (b - a).Cross(c - a).Length() / 2;
            fFarthest = std::max(fFarthest, fAway);
        }
        QString teeth;
        for (const auto& [nNumber, fArea] : lost) {
            // Small patches are left out of the list. A tooth with 12 mm2 that are more than 0.8
            // mm away gets into it, and then the line is a fault unless the application has told
            // of it. The form passes false, so there it is a fault in any case.
            if (fArea > MostOfTooth)
                teeth += QString(" %1:%2").arg(nNumber).arg(fArea, 0, 'f', 0);
        }
        if (!teeth.isEmpty())
            Judge(bTold, object,
                  QString("%1 differs from the patient's teeth by %2 mm, in mm2:%3")
                      .arg(step)
                      .arg(fFarthest, 0, 'f', 1)
                      .arg(teeth));
    }

    // The faces without a label whose first corner is less than 4 mm from a tooth. The points are
    // taken over whole, so that the faces keep their numbers. Without teeth the search finds no
    // nearest one, gives a negative number, and no face is kept.
    static Fixtures::Surface TakeGumBesideTeeth(const Fixtures::LabelledJaw& jaw)
    {
        constexpr float Beside = 4;
        std::vector<Point> teeth;
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            if (jaw.labels[f] != 0)
                teeth.push_back(jaw.surface.points[jaw.surface.faces[f][0]]);
        }
        const Mesh::VertexCells cells(teeth);
        Fixtures::Surface gum{jaw.surface.points, {}};
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            const Point& p = jaw.surface.points[jaw.surface.faces[f][0]];
            const int nNearest = cells.FindNearest(p);
            if (jaw.labels[f] == 0 && nNearest >= 0 && teeth[nNearest].Distance(p) < Beside)
                gum.faces.push_back(jaw.surface.faces[f]);
        }
        return gum;
    }

    /// What the plaster showed of the gum close to the teeth belongs to the model.
    void ReportLostGum(const GeometryObject& object, const QString& step) const
    {
        constexpr double Moved = 0.5;
        const Fixtures::Surface& gum = gum_[object.IsUpperJawObject()];
        if (gum.faces.empty())
            return;
        // Two distances are needed, since a model can't be asked for gum that the plaster had
        // already hidden. Gum 0.1 mm from the plaster and 0.7 mm from the model counts as lost;
        // where the plaster is 0.3 mm away it isn't counted.
        const DistanceTo toPlaster((object.IsUpperJawObject() ? teeth_.upper : teeth_.lower).surface),
            toModel(GetSurface(object));
        double fLost = 0;
        for (const auto& [i, j, k] : gum.faces) {
            const Point &a = gum.points[i], &b = gum.points[j], &c = gum.points[k];
            const Point middle = (a + b + c) / 3.0f;
            if (toPlaster(middle, 1) < Moved / 2 && toModel(middle, 1) > Moved)
                fLost += (b - a).Cross(c - a).Length() / 2;
        }
        // Goes to Report and not to Judge: the number is for comparison and has no limit.
        Report((object.IsUpperJawObject() ? "upper " : "lower ") +
               QString("%1 lacks %2 mm2 of the gum beside its teeth").arg(step).arg(fLost, 0, 'f', 0));
    }

    /// A new base replaces the walls and the floor that a plaster model has. It may go down where they did,
    /// but not with their triangles.
    void CheckPlaster(const GeometryObject& object, const QString& step) const
    {
        constexpr double MostLeft = 350;
        const Fixtures::Surface& plaster = plaster_[object.IsUpperJawObject()];
        if (plaster.faces.empty())
            return;
        // Places are compared in steps of a five-hundredth of a millimetre, so that corners which
        // went through the STL file and the steps are still recognised.
        const auto getPlace = [](const Point& p) {
            constexpr float Exactly = 500;
            return std::array{qRound(p.x * Exactly), qRound(p.y * Exactly), qRound(p.z * Exactly)};
        };
        std::set<std::array<int, 3>> corners;
        for (const auto& face : plaster.faces) {
            for (const int v : face)
                corners.insert(getPlace(plaster.points[v]));
        }
        const Fixtures::Surface model = GetSurface(object);
        const DistanceTo distance(plaster);
        double fLeft = 0;
        for (const auto& face : model.faces) {
            // A face counts as left over if its three corners are corners of the plaster and its
            // middle lies on it as well. The corners alone won't do: a new wall may begin at the
            // old border and join three corners of it across a gap.
            const Point &a = model.points[face[0]], &b = model.points[face[1]], &c = model.points[face[2]];
            if (corners.contains(getPlace(a)) && corners.contains(getPlace(b)) &&
                corners.contains(getPlace(c)) && distance((a + b + c) / 3.0f, 1) < 0.01)
                fLeft += (b - a).Cross(c - a).Length() / 2;
        }
        Judge(fLeft < MostLeft, object,
              QString("%1 has %2 mm2 of the plaster's walls").arg(step).arg(fLeft, 0, 'f', 0));
    }

    /// The middles of the labelled faces that the model has left behind. A rag that hangs at the border of
    /// the scan may end in the wall that begins there.
    void CheckTeeth(const GeometryObject& object, const QString& step) const
    {
        constexpr double Moved = 0.3;
        const Fixtures::LabelledJaw& jaw = object.IsLowerJawObject() ? teeth_.lower : teeth_.upper;
        const DistanceTo distance(GetSurface(object));
        // Corners on the open border of the scan. Faces that touch one are left out below.
        std::set<int> border;
        for (const Mesh::BorderEdge& edge : Fixtures::ToMesh(jaw.surface).GetBorderEdges())
            border.insert(edge.nFrom);
        int nAll = 0;
        double fFarthest = 0;
        std::map<int, int> lost;
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            const auto& c = jaw.surface.faces[f];
            if (jaw.labels[f] == 0 || std::ranges::any_of(c, [&](int v) { return border.contains(v); }))
                continue;
            const double fAway = distance(
                (jaw.surface.points[c[0]] + jaw.surface.points[c[1]] + jaw.surface.points[c[2]]) / 3.0f);
            fFarthest = std::max(fFarthest, fAway);
            // Adds 0 or 1. The entry is made either way, but only teeth with a loss are named
            // later.
            lost[jaw.labels[f]] += fAway > Moved;
            ++nAll;
        }
        int nLost = 0;
        QString teeth;
        for (const auto& [nNumber, nFaces] : lost) {
            nLost += nFaces;
            if (nFaces > 0)
                teeth += QString(" %1:%2").arg(nNumber).arg(nFaces);
        }
        // One lost face is enough for a fault. A jaw without labelled faces has nAll at 0, and the
        // division is left out.
        Judge(nLost == 0, object,
              QString("%1 lost %2 % of the teeth, %3 mm deep%4")
                  .arg(step)
                  .arg(nAll ? 100.0 * nLost / nAll : 0, 0, 'f', 2)
                  .arg(fFarthest, 0, 'f', 2)
                  .arg(teeth));
    }

    /// In square millimetres, of the tooth that has lost most, and of the ridge without teeth.
    std::pair<double, double> GetLost(const GeometryObject& object) const
    {
        constexpr double Moved = 0.3;
        const Fixtures::LabelledJaw& jaw = object.IsLowerJawObject() ? teeth_.lower : teeth_.upper;
        const DistanceTo distance(GetSurface(object));
        // The label is the index, so labels have to stay below 100. Teeth that aren't there keep 0
        // and don't disturb the maximum.
        std::array<double, 100> lost{};
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            const auto& c = jaw.surface.faces[f];
            const Point &p = jaw.surface.points[c[0]], &q = jaw.surface.points[c[1]],
                        &r = jaw.surface.points[c[2]];
            if (jaw.labels[f] != 0 && distance((p + q + r) / 3.0f, 2 * Moved) > Moved)
                lost[jaw.labels[f]] += (q - p).Cross(r - p).Length() / 2;
        }
        // Takes the ridge out of the list while it reads it, or a long ridge would pass for the
        // tooth that lost most.
        const double fRidge = std::exchange(lost[Ridge], 0);
        return {std::ranges::max(lost), fRidge};
    }

    /// How much of the letters, seen from outside, has its floor as deep in the base as was asked, and how
    /// much of the model's outline the base fills.
    void CheckLabel(const GeometryObject& object, const QString& step) const
    {
        const bool bUpper = object.IsUpperJawObject();
        const Geometry::Text3D& text = pDocument_->GetTexts().GetText(bUpper);
        // The underside of the base is the top of an upper model and the bottom of a lower one.
        // Depths are measured from it without a sign.
        const float fBase = bUpper ? object.boundBox.ptMax.z : object.boundBox.ptMin.z;
        const Fixtures::Surface model = GetSurface(object);
        // Gum may lie as deep as the letters.
        constexpr float Beside = 1;
        // The preview of the text tells where the letters are. The floor of the letters is looked
        // for within a millimetre round it.
        const Math::BoundingBox label = text.GetPreview()->CalculateWorldBoundBox();
        const auto isAtLabel = [&](const Point& p) {
            return p.x > label.ptMin.x - Beside && p.x < label.ptMax.x + Beside &&
                   p.y > label.ptMin.y - Beside && p.y < label.ptMax.y + Beside;
        };
        double fFloor = 0, fFlat = 0;
        for (const auto& c : model.faces) {
            const auto getDepth = [&](int i) { return std::abs(model.points[c[i]].z - fBase); };
            const float fDepth = text.GetSettings().fDepth;
            const Math::Vector inwards =
                (model.points[c[1]] - model.points[c[0]]).Cross(model.points[c[2]] - model.points[c[0]]);
            // Faces are wound so that their cross product points into the model. Under an upper
            // base that is down, under a lower one up; faces that look another way belong to
            // neither the underside nor the floor of a letter.
            if ((inwards.z < 0) != bUpper)
                continue;
            const double fArea = inwards.Length() / 2;
            const auto isAt = [&](float fAt) {
                return std::abs(getDepth(0) - fAt) < 0.02f && std::abs(getDepth(1) - fAt) < 0.02f &&
                       std::abs(getDepth(2) - fAt) < 0.02f;
            };
            // A face belongs to a floor if its three corners are as deep as was asked, within 0.02
            // mm. The flat rest of the underside is at depth 0.
            fFloor += isAt(fDepth) && isAtLabel(model.points[c[0]]) ? fArea : 0;
            fFlat += isAt(0) ? fArea : 0;
        }
        const auto& names = bUpper ? pDocument_->GetAligners().mapUpperStageNames
                                   : pDocument_->GetAligners().mapLowerStageNames;
        // Makes the same text anew, one millimetre thick, to know what area it should have. The
        // number of the last stage is one less than that of the names, since stages count from 0:
        // 13 names end with stage 12.
        const Geometry::MeshArrays letters = Text::MakeTextSolid(
            Aligners::GetLabelText(pDocument_->GetAligners().sPatientNumber, bUpper,
                                   static_cast<size_t>(object.typeCode & 0xFF), names.size() - 1),
            text.GetSettings().font, 1);
        double fLetters = 0;
        for (const Geometry::Face& face : letters.faces) {
            const auto getPlace = [&](int i) { return letters.vertices[face.nVertices[i]].ptPosition; };
            // The cross product is twice the area, and front and back of the letters both count,
            // hence the 4. Letters of 50 mm2 give 2 * (50 + 50) / 4 = 50. The side walls stand
            // upright and add nothing.
            fLetters += std::abs((getPlace(1) - getPlace(0)).Cross(getPlace(2) - getPlace(0)).z) / 4;
        }
        // Three per cent either way: with 50 mm2 of letters, the floor has to have between 48.5
        // and 51.5. Less may mean letters over a gap, more that something else lies as deep.
        Judge(fFloor > 0.97 * fLetters && fFloor < 1.03 * fLetters, object,
              QString("%1 label %2 of %3 mm2, base %4 of %5 mm2")
                  .arg(step)
                  .arg(fFloor, 0, 'f', 1)
                  .arg(fLetters, 0, 'f', 1)
                  .arg(fFlat, 0, 'f', 0)
                  .arg(GetOutlineArea(model), 0, 'f', 0));
    }

    /// The planes leave some gum under each crown.
    void CheckMargins(const Fixtures::Dentition& teeth) const
    {
        const Geometry::CaseSections& sections = pDocument_->GetSections();
        for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
            const bool bUpper = pJaw->bUpper;
            const float fBase = (bUpper ? sections.upperMergePlane : sections.lowerMergePlane)->centre.z;
            float fNearest = 1e9f;
            int nNearest = 0;
            for (size_t f = 0; f < pJaw->labels.size(); ++f) {
                for (const int v : pJaw->surface.faces[f]) {
                    // Positive on the side of the crowns in both jaws. An upper plane at 12 and a
                    // crown that ends at 9 give 3 mm; a crown that reaches through the plane gives
                    // less than 0 and a fault.
                    const float z = pJaw->surface.points[v].z, fAway = bUpper ? fBase - z : z - fBase;
                    if (pJaw->labels[f] != 0 && fAway < fNearest) {
                        fNearest = fAway;
                        nNearest = pJaw->labels[f];
                    }
                }
            }
            if (!pJaw->IsEmpty())
                Report(QString("%1%2 crowns end %3 mm before the plane, %4 first")
                           .arg(fNearest < 0 ? "FAULT: " : "", bUpper ? "upper" : "lower")
                           .arg(fNearest, 0, 'f', 1)
                           .arg(nNearest));
        }
    }

    /// A model shows each crown as it was scanned, wherever it has gone: an aligner doesn't seat where gum
    /// covers it. Teeth may have been pushed into each other.
    void CheckCovered(const GeometryObject& model, const Fixtures::LabelledJaw& jaw,
                      const QString& step) const
    {
        constexpr float Tolerated = 0.6f, MostOfTooth = 4;
        // One face in three is looked at to save time, and its area counts three times to make up
        // for it.
        constexpr size_t Sample = 3;
        const DistanceTo distance(GetSurface(model));
        // The document's stage is changed below. These two put back the mode and the stage when
        // the method ends, whichever way it does.
        const QScopedValueRollback mode(pDocument_->bStageMode, true);
        const QScopedValueRollback stage(pDocument_->nCurrentStage);
        std::map<int, Math::Matrix> ways;
        std::map<int, std::vector<Point>> covered;
        std::map<int, std::vector<float>> areas;
        for (size_t f = 0; f < jaw.labels.size(); f += Sample) {
            const int nTooth = jaw.labels[f];
            if (nTooth == 0)
                continue;
            // The way of a tooth is worked out at its first face and used for the others. A tooth
            // without an object of its own keeps the matrix as it was made, so it is looked for
            // where it was scanned.
            const auto [way, bNew] = ways.try_emplace(nTooth);
            const GeometryObject* pTooth =
                bNew ? pDocument_->GetGeometryObjectOfType(Fixtures::GetToothCode(nTooth)) : nullptr;
            if (pTooth) {
                Math::Matrix start, now;
                pDocument_->nCurrentStage = 0;
                pTooth->GetWorldMatrix(start);
                pDocument_->nCurrentStage = model.typeCode & 0xFF;
                // Undoes the place at stage 0 and applies that of this stage. The labelled faces
                // are in the scan's coordinates, so they need the difference between the two and
                // not the whole matrix of the stage.
                way->second = Product(pTooth->GetWorldMatrix(now), Math::Inverse(start));
            }
            const auto& [a, b, c] = jaw.surface.faces[f];
            const Point &p = jaw.surface.points[a], &q = jaw.surface.points[b], &r = jaw.surface.points[c];
            const Point place = (p + q + r) / 3.0f * way->second;
            if (distance(place, 2 * Tolerated) > Tolerated) {
                covered[nTooth].push_back(place);
                areas[nTooth].push_back(Sample * (q - p).Cross(r - p).Length() / 2);
            }
        }
        pDocument_->nCurrentStage = model.typeCode & 0xFF;
        for (const auto& [nTooth, places] : covered) {
            std::vector<float>& left = areas[nTooth];
            // A place that lies inside another tooth of the jaw isn't covered by gum, so its area
            // is set to 0. The tooth as it was before it was cut by planes is asked, if that was
            // kept.
            for (const GeometryObject* pOther : pDocument_->vObjects) {
                if (!pOther->IsTooth() || pOther->typeCode == Fixtures::GetToothCode(nTooth) ||
                    pOther->IsUpperJawObject() != jaw.bUpper)
                    continue;
                // Brings the places into the neighbour's own coordinates, which is less work than
                // moving its whole mesh into the world.
                Math::Matrix toOther;
                pOther->GetWorldMatrix(toOther).Invert();
                std::vector<Point> there;
                std::ranges::transform(places, std::back_inserter(there),
                                       [&](const Point& p) { return p * toOther; });
                const GeometryObject& whole = pOther->sectionOrigin ? *pOther->sectionOrigin : *pOther;
                const auto within = Geometry::FindPlacesWithin(there, whole.vecVertices, whole.vecFaces);
                for (size_t i = 0; i < within.size(); ++i)
                    left[i] = within[i] ? 0 : left[i];
            }
            const float fArea = std::accumulate(left.begin(), left.end(), 0.0f);
            if (fArea <= MostOfTooth)
                continue;
            Point middle;
            // The middle of what is missing, weighted by area: two places with 6 and 2 mm2 count
            // for 0.75 and 0.25. The sum is above 4 here, so it can be divided by.
            for (size_t i = 0; i < places.size(); ++i)
                middle += places[i] * (left[i] / fArea);
            Judge(false, model,
                  QString("%1 lacks %2 mm2 of %3 (%4, %5, %6)")
                      .arg(step)
                      .arg(fArea, 0, 'f', 1)
                      .arg(nTooth)
                      .arg(middle.x, 0, 'f', 1)
                      .arg(middle.y, 0, 'f', 1)
                      .arg(middle.z, 0, 'f', 1));
        }
    }

    /// What stands out of the base of each tooth at its stage has to be there, and so has the gum at their
    /// necks, where the view shows it, but for crumbs that lose their hold at the plane.
    void CheckCrowns(const GeometryObject& model, const QString& step) const
    {
        // A vertex of a tooth that is more than a tenth of a millimetre off the model is one too
        // many, while gum may lose 5 of those that are looked at.
        constexpr double Tolerated = 0.1;
        constexpr int Crumbs = 5;
        const bool bUpper = model.IsUpperJawObject();
        const Geometry::CaseSections& sections = pDocument_->GetSections();
        // The letters may go into roots.
        const float fLetters = pDocument_->GetTexts().GetText(bUpper).GetSettings().fDepth;
        const float fBase = (bUpper ? sections.upperMergePlane : sections.lowerMergePlane)->centre.z +
                            (bUpper ? -fLetters : fLetters);
        const Fixtures::Surface surface = GetSurface(model);
        const DistanceTo distance(surface);
        const QScopedValueRollback mode(pDocument_->bStageMode, true);
        const QScopedValueRollback stage(pDocument_->nCurrentStage, model.typeCode & 0xFF);
        // Puts the teeth where they stand at this stage. The world matrices that are read below
        // depend on it, and on the two values set above.
        pDocument_->GetAligners().CalculateTeethPlacement(true, true, nullptr, false);
        // Farther away it may belong to cheek or tongue.
        constexpr float BesideTooth = 1;
        // The vertices of all teeth of this jaw at this stage. They serve to tell the gum at the
        // necks, within 1 mm, from what lies farther off.
        std::vector<Point> ofTeeth;
        for (const GeometryObject* pTooth : pDocument_->vObjects) {
            if (!pTooth->IsTooth() || pTooth->IsUpperJawObject() != bUpper)
                continue;
            Math::Matrix world;
            pTooth->GetWorldMatrix(world);
            for (const Geometry::Vertex& vertex : pTooth->vecVertices)
                ofTeeth.push_back(vertex.ptPosition * world);
        }
        const Mesh::VertexCells cells(ofTeeth);
        const auto isAtTooth = [&](const Point& p) {
            const int nNearest = cells.FindNearest(p);
            return nNearest >= 0 && ofTeeth[nNearest].Distance(p) < BesideTooth;
        };
        QString cut;
        for (const GeometryObject* pTooth : pDocument_->vObjects) {
            const bool bGum = bUpper ? Geometry::GeometryObjectTypes::IsUpperGingiva(pTooth->typeCode)
                                     : Geometry::GeometryObjectTypes::IsLowerGingiva(pTooth->typeCode);
            if (!bGum && (!pTooth->IsTooth() || pTooth->IsUpperJawObject() != bUpper))
                continue;
            Math::Matrix world;
            pTooth->GetWorldMatrix(world);
            int nLost = 0;
            // A tooth is taken whole, as it was before it was cut by the planes, and the test of
            // the height leaves out what lies behind the base. Gum is taken as it is, for what it
            // lost to the planes isn't missed.
            const GeometryObject& whole = pTooth->sectionOrigin && !bGum ? *pTooth->sectionOrigin : *pTooth;
            // Many lie in a neighbour, which takes long to say.
            for (size_t v = 0; v < whole.vecVertices.size(); v += 10) {
                const Point p = (whole.vecVertices[v].ptPosition + whole.vecVertices[v].vDrawOffset) * world;
                // The quick tests come first and the one that takes long comes last. A vertex that
                // is off the surface but inside the model isn't lost: it lies in a neighbour or in
                // the base.
                nLost += (bUpper ? p.z < fBase : p.z > fBase) && distance(p, 2 * Tolerated) > Tolerated &&
                         (!bGum || isAtTooth(p)) && !Fixtures::IsInside(surface, p);
            }
            if (nLost > (bGum ? Crumbs : 0))
                cut += QString(" %1:%2").arg(pTooth->typeCode >> 8 & 0xFF).arg(nLost);
        }
        if (!cut.isEmpty())
            Judge(false, model, step + " lost vertices of teeth" + cut);
    }

    /// Nothing hinders the foil of an aligner, and it finds each margin.
    void CheckFoil(const GeometryObject& model, const Fixtures::LabelledJaw& jaw, const QString& step) const
    {
        // In square millimetres, but for the height in the middle. A jaw that was given a flap
        // isn't held to the last one, as the flap may hide gum that the scan had.
        constexpr double LargestFin = 1.5, Highest = 1.5, MostBare = 4;
        const FoilView view = LookAtFoilModel(GetSurface(model), jaw);
        const bool bHasFlap = flaps_[jaw.bUpper] != SIZE_MAX;
        Judge(view.fFin < LargestFin && view.fHighest < Highest && (bHasFlap || view.fBare < MostBare), model,
              QString("%1 foil: fin of %2 mm2, %3 mm high (%4, %5)")
                      .arg(step)
                      .arg(view.fFin, 0, 'f', 1)
                      .arg(view.fFinHeight, 0, 'f', 1)
                      .arg(view.fin.x, 0, 'f', 1)
                      .arg(view.fin.y, 0, 'f', 1) +
                  QString(", %1 mm2 above the teeth, %2 mm (%3, %4)")
                      .arg(view.fHigh, 0, 'f', 1)
                      .arg(view.fHighest, 0, 'f', 1)
                      .arg(view.high.x, 0, 'f', 1)
                      .arg(view.high.y, 0, 'f', 1) +
                  QString(", %1 mm2 bare at %2").arg(view.fBare, 0, 'f', 1).arg(view.nBareTooth));
        // The gum behind the last teeth is reported and not judged, so these lines can't fail the
        // trial.
        for (const FoilView::End& end : view.ends)
            Report((jaw.bUpper ? "upper " : "lower ") +
                   QString("%1 gum beside %2: %3 mm2 above its edge, %4 mm (%5, %6)")
                       .arg(step)
                       .arg(end.nTooth)
                       .arg(end.fHigh, 0, 'f', 1)
                       .arg(end.fHighest, 0, 'f', 1)
                       .arg(end.high.x, 0, 'f', 1)
                       .arg(end.high.y, 0, 'f', 1));
        if (!pictures_.isEmpty())
            view.picture.save(QDir(pictures_).filePath(QString(title_).replace('/', '_') +
                                                       (jaw.bUpper ? "_u_foil.png" : "_l_foil.png")));
    }

    /// Nothing breaks off, neither a crown nor one end of the jaw.
    void CheckStrength(const GeometryObject& model, const QString& step) const
    {
        // The first is the width in millimetres below which a neck counts as thin. Up to 25 mm3
        // may hang on such necks, which is little beside a crown.
        constexpr double Neck = 2.5, MostInSpikes = 25;
        const Fixtures::Surface surface = GetSurface(model);
        const double fHeld = GetThinlyHeldVolume(surface, Neck);
        Judge(fHeld <= MostInSpikes, model,
              QString("%1 thinly held %2 mm3 of %3 cm3")
                  .arg(step)
                  .arg(fHeld, 0, 'f', 1)
                  .arg(-Examine(surface).fVolume / 1000, 0, 'f', 1));
    }

    // With 3 mm asked for, the wall has to be at least 2.99 at its thinnest and at most 4 at its
    // thickest. A model without a cavity passes, however it came to that.
    void CheckWall(const GeometryObject& object, float fThickness) const
    {
        const Wall wall = MeasureWall(object);
        // Behind a thick wall there may be no room.
        Judge(wall.nCavities == 0 ||
                  (wall.fThinnest >= fThickness - 0.01 && wall.fThickest <= fThickness + 1),
              object,
              QString("cavities %1, wall %2 %3 %4")
                  .arg(wall.nCavities)
                  .arg(wall.fThinnest, 0, 'f', 2)
                  .arg(wall.fMedian, 0, 'f', 2)
                  .arg(wall.fThickest, 0, 'f', 2));
    }

    void CheckDrains(const GeometryObject& hollow, const GeometryObject& object) const
    {
        const Drained drained = MeasureDrains(hollow, object);
        const double fFolds = GetFoldVolume(GetSurface(object));
        // The places of the drains that the object remembers, or nothing if it has none. They are
        // counted for the line and don't decide.
        const auto drains = Geometry::FindWork<Geometry::DrainWork>(object);
        Judge(drained.facts.IsSolid() && drained.nParts == 1 && drained.fPierced < 0.1 && fFolds <= 1, object,
              QString("drained %1, parts %2, pierced %3 mm2, beside the %6 drains %4, folds %5")
                  .arg(drained.facts.IsSolid() ? "solid" : "OPEN")
                  .arg(drained.nParts)
                  .arg(drained.fPierced, 0, 'f', 2)
                  .arg(drained.fBeside, 0, 'f', 2)
                  .arg(fFolds, 0, 'f', 2)
                  .arg(drains ? drains->places.size() : 0));
    }

    /// What the letters have taken away is as much as they are deep everywhere.
    void CheckEngraving(const GeometryObject& blank, const GeometryObject& object) const
    {
        const Geometry::Text3D& text = pDocument_->GetTexts().GetText(object.IsUpperJawObject());
        const Geometry::GeometryObject& letters = *text.GetPreview();
        const Fixtures::SurfaceFacts facts = Examine(GetSurface(object));
        const double fLetters = -Examine(GetSurface(letters)).fVolume;
        // Volumes of solids are negative here, so what was taken away comes out positive: -19950
        // less -20000 is 50. It is compared with the volume of the letters themselves and may
        // differ by less than 2 per cent. Letters that hang over an edge take less.
        const double fTaken = Examine(GetSurface(object)).fVolume - Examine(GetSurface(blank)).fVolume;
        const double fFolds = GetFoldVolume(GetSurface(object));
        Judge(facts.IsSolid() && facts.nParts == 1 && fFolds <= 1 && std::abs(fTaken / fLetters - 1) < 0.02,
              object,
              QString("labelled %1, parts %2, folds %3, letters %4 %, at %5 of the base, %6 deep")
                  .arg(facts.IsSolid() ? "solid" : "OPEN")
                  .arg(facts.nParts)
                  .arg(fFolds, 0, 'f', 2)
                  .arg(100 * fTaken / fLetters, 0, 'f', 1)
                  .arg(text.GetShareOn(blank), 0, 'f', 2)
                  .arg(text.GetSettings().fDepth, 0, 'f', 2));
    }

    // Empty if no pictures are wanted, which Picture, TryStages and CheckFoil ask first.
    const QString pictures_;
    // Takes the STL files that the document loads. It is removed with the trial.
    const QTemporaryDir scans_;
    QString title_;
    // The scans with their labels, where the document has them. The checks of teeth measure
    // against these, so they aren't changed after the constructor.
    Fixtures::Dentition teeth_;
    // A copy of the document from before the teeth were cut out, which CreateWafers gets beside
    // the current one.
    Geometry::Geometry wholeJaws_{nullptr};
    /// The same, before they were cast in plaster that was scanned from above.
    std::array<Fixtures::LabelledJaw, 2> patient_;
    /// Of the lower and the upper jaw, what is neither teeth nor gum.
    std::array<Fixtures::Surface, 2> plaster_;
    /// The same of the patient's gum, before it was cast in plaster.
    std::array<Fixtures::Surface, 2> gum_;
    /// Of the lower and the upper jaw, where the faces of cheek, tongue or lip begin that it got.
    std::array<size_t, 2> flaps_{SIZE_MAX, SIZE_MAX};
    /// Of the upper and the lower model, when it was looked at first.
    std::map<bool, int> throughHoles_;
    /// Of the lower and the upper jaw, only the teeth that weren't cut out.
    std::array<Fixtures::LabelledJaw, 2> uncut_;
    // Belongs to the study, which the destructor closes. TryStages changes it for the document of
    // the set-up.
    Geometry::Geometry* pDocument_ = nullptr;
    mutable bool bFaulty_ = false;
};

} // namespace
} // namespace Kiru::Scans

// Returns 1 if a fault was reported and 0 otherwise, so that a script can go by it.
int main(int argc, char* argv[])
{
    using namespace Kiru;
    // Sends each line at once, so that the last one before a crash isn't lost when the output goes
    // into a file.
    std::setvbuf(stdout, nullptr, _IOLBF, 0);
    // The application keeps settings and files in the home folder. It gets an empty one for this
    // run, so that the user's own settings neither change the result nor are changed. This has to
    // come before the application object and the settings exist.
    const QTemporaryDir home;
    for (const char* name : {"HOME", "XDG_RUNTIME_DIR", "XDG_CONFIG_HOME"})
        qputenv(name, home.path().toLocal8Bit());
    // Qt can't start without a display unless it is told to draw into memory.
    if (qEnvironmentVariableIsEmpty("DISPLAY"))
        qputenv("QT_QPA_PLATFORM", "offscreen");
    const QApplication application(argc, argv);
    // Has to follow QApplication, which takes over the user's locale on Unix. With a decimal
    // comma, numbers that go through the C library would be read and written wrongly.
    std::setlocale(LC_NUMERIC, "C");

    // Nobody is there to read them.
    QTimer messages;
    // A message box runs an event loop of its own, in which this timer still fires. So a box that
    // would stop the run for ever is closed within about a tenth of a second, and its text is
    // printed.
    QObject::connect(&messages, &QTimer::timeout, [] {
        if (auto* pBox = qobject_cast<QMessageBox*>(QApplication::activeModalWidget())) {
            std::printf("MESSAGE: %s\n", qPrintable(pBox->text().replace('\n', ' ')));
            // Whoever is asked goes on.
            if (QAbstractButton* pYes = pBox->button(QMessageBox::Yes))
                pYes->click();
            else
                pBox->accept();
        }
    });
    messages.start(100);

    QCommandLineParser parser;
    parser.addOption({"thickness", "", "mm", "3"});
    parser.addOption({"radius", "Of the drain holes.", "mm", "4"});
    parser.addOption({"tilt", "", "x,y,z", "0,0,0"});
    parser.addOption({"vary", "Another patient, made of these scans.", "seed", "0"});
    parser.addOption({"shape", "A jaw of another shape.", "seed", "0"});
    parser.addOption({"teeth", "Other teeth, as ChangeTeeth names them.", "which", ""});
    parser.addOption({"over", "The upper jaw as a lower one, and the reverse."});
    parser.addOption(
        {"plaster", "As a plaster model from a desk scanner: see fixtures/plaster.h.", "form,…"});
    parser.addOption({"centre", "As the positioning step does."});
    parser.addOption({"pictures", "And models. Without a display, only those.", "folder"});
    parser.addOption({"base", "The base of the diagnostic models instead."});
    parser.addOption({"finished", "That base first, and then Auto."});
    parser.addOption({"stages", "The stage models of aligners instead."});
    parser.addOption({"buttons", "Each button of the print models, on finished ones that come back."});
    parser.addOption(
        {"uncut", "So many of the last teeth on each side aren't cut out for them.", "count", "0"});
    parser.addOption({"raw", "The same, of scans without a base."});
    parser.addOption({"wafers", "The transfer wafers instead."});
    parser.addOption({"thermal", "The models for thermoforming instead."});
    parser.addOption({"cut", "Of teeth that were cut out."});
    parser.addOption({"neighbours", "And one for each row of so many brackets alone.", "count", "0"});
    parser.addOption({"moves", "How far the teeth go in them.", "mm", "0.25"});
    parser.addOption({"plan", "Instead, how they go, as in 11,21:0,0,2/31,41:0,0,0,8.",
                      "teeth:x,y,z,rotation,tip,torque/…"});
    parser.addOption({"step", "How far a tooth goes from one stage to the next.", "mm", "0.25"});
    parser.addOption({"planes", "Planes as a hand may place them, instead of Auto's."});
    parser.addOption({"whole", "Stage models whose bases the planes don't cut."});
    parser.addOption({"nearer", "The planes, to the teeth.", "mm", "0"});
    parser.addOption({"back", "The back plane of a base, to the front.", "mm", "0"});
    parser.addPositionalArgument(
        "scans", "upper.stl lower.stl, or one of them; generated_upper generated_lower need no file");
    parser.process(application);

    ApplicationSettings& s = *ApplicationSettings::GetInstance();
    // The steps that Auto does are set here one by one, so that the result doesn't depend on what
    // the settings begin with.
    s.PrintingsAutoMode_RemoveSmallObjects = s.PrintingsAutoMode_FillSmallHoles =
        s.PrintingsAutoMode_AlignEdges = true;
    s.PrintingsAutoMode_AddForms = s.PrintingsAutoMode_CutByPlanes = s.PrintingsAutoMode_CreateHollow = true;
    s.PrintingsAutoMode_CutHoles = s.PrintingsAutoMode_Cut3DText = true;

    Tabs::GetHollowParameters()->fHoleRadius = parser.value("radius").toFloat();
    // The values stand in the order of the fields of Patient, with no names to check them by: a
    // new field has to be added at the same place here.
    Scans::Trial trial(parser.positionalArguments(),
                       {parser.value("tilt"), parser.value("vary").toUInt(), parser.value("shape").toUInt(),
                        parser.isSet("over"), parser.isSet("centre"), parser.value("teeth"),
                        parser.value("plaster").split(',', Qt::SkipEmptyParts)},
                       parser.value("pictures"));
    trial.nUncut = parser.value("uncut").toInt();
    trial.bWholeBases = parser.isSet("whole");
    // Raw asks for the stages too, but without building a base first.
    const bool bStages = parser.isSet("stages") || parser.isSet("raw");
    // With the stages, the distance to the teeth is meant for their merge planes, so the base gets
    // 0 and TryStages gets the number. The back plane is moved in either case.
    if ((parser.isSet("base") || parser.isSet("finished") || bStages) && !parser.isSet("raw"))
        trial.TryBase(bStages ? 0 : parser.value("nearer").toFloat(), parser.value("back").toFloat());
    if (bStages)
        trial.TryStages(parser.value("moves").toFloat(), parser.value("nearer").toFloat(),
                        parser.value("vary").toUInt(), parser.value("plan"), parser.value("step").toFloat());
    // Ends here, so that Auto doesn't run on the same models afterwards.
    if (parser.isSet("buttons")) {
        trial.TryButtons();
        return trial.IsFaulty() ? 1 : 0;
    }
    if (parser.isSet("wafers"))
        trial.TryWafers(parser.value("neighbours").toInt(), parser.isSet("cut"));
    if (parser.isSet("thermal"))
        trial.TryThermalModels(parser.isSet("cut"));
    // Auto is what is left when nothing else was asked for. The option for finished models isn't
    // in the list, so that Auto follows on the base which was built for it above.
    if (!parser.isSet("base") && !bStages && !parser.isSet("wafers") && !parser.isSet("thermal"))
        trial.TryAuto(parser.value("thickness").toFloat(), parser.value("nearer").toFloat(),
                      parser.isSet("planes"));
    return trial.IsFaulty() ? 1 : 0;
}
