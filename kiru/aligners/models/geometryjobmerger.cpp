/*
 * Makes one mesh for each named stage of a jaw, for printing or for viewing, and adds it to the
 * document as a hidden object. Merge collects the parts of the jaws, AddStages turns the stages
 * into recipes, PrepareJaws works out once what the printed stages of a jaw share, and several
 * threads then merge the recipes. If letters make a merge fail, MoveLabel looks for another place
 * or depth and the missing models are built again. The old models are removed at the start and new
 * ones added only when no stage has failed, so a failed run leaves the jaws without models.
 */
#include "kiru/aligners/models/geometryjobmerger.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/models/gumaround.h"
#include "kiru/aligners/models/mergeplanes.h"
#include "kiru/aligners/models/stagelabels.h"
#include "kiru/aligners/models/stagelook.h"
#include "kiru/aligners/models/stagemodels.h"
#include "kiru/aligners/softtissue.h"
#include "kiru/aligners/workerjob.h"
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/scene/jawmotiontransform.h"
#include "kiru/history/historystack.h"
#include "kiru/text/casetexts.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/trace.h"

#include <algorithm>
#include <atomic>
#include <functional>
#include <mutex>
#include <tuple>

namespace Kiru::Geometry
{

using namespace Aligners;

namespace
{

using Types = GeometryObjectTypes;

// An attachment of this type goes to the recesses of a recipe instead of to its teeth.
constexpr uint32_t RecessKind = 2;

/// What a jaw's models are made of.
struct Jaw {
    // One pass over the document's objects; of several matching gingivae the last one is kept. The
    // pointers are only borrowed, so the objects have to outlive the jaw.
    Jaw(const Geometry& document, bool bIsUpper) : bUpper(bIsUpper)
    {
        for (GeometryObject* pObject : document.vObjects) {
            const int code = pObject->typeCode;
            if (bUpper ? Types::IsUpperGingiva(code) : Types::IsLowerGingiva(code))
                pGingiva = pObject;
            else if ((pObject->IsTooth() || pObject->IsAttachment()) &&
                     (bUpper ? Types::IsUpper(code) : Types::IsLower(code)))
                parts.push_back(pObject);
        }
    }
    bool IsEmpty() const { return !pGingiva && parts.empty(); }

    bool bUpper;
    GeometryObject* pGingiva = nullptr;
    /// Teeth and attachments.
    std::vector<GeometryObject*> parts;
};

// One model on its way from recipe to mesh. AddStages fills it by position, so the order of the
// members must stay as it is or be changed there too. A stage that has a mesh is skipped when
// building, and one with a failure ends the run unless MoveLabel can help.
struct Stage {
    bool bUpper;
    uint32_t code;
    QString name;
    QString suffix;
    /// On its base; empty for a model that isn't printed.
    QString label;
    // Starts as the depth of the jaw's own text. MakeLessDeep lowers it for all stages of the jaw
    // together, and FollowDepth hands it back to the text.
    float fLabelDepth;
    GeometryObject* pGingiva;
    StageRecipe recipe;
    /// After its work.
    std::optional<StageMesh> mesh;
    // Taken from the merged object before that is let go, for the object that AddModel puts into
    // the document.
    Math::BoundingBox box;
    // Empty as long as nothing went wrong; otherwise shown to the user behind the name of the
    // stage.
    QString failure;
    /// Letters have weakened it.
    bool bWeak = false;
};

/// Of large models few: each needs hundreds of megabytes while it is made.
size_t CountAtOnce(std::span<const Stage> stages)
{
    // The stage with the most faces decides. With 1,500,000 of them 6,000,000 / 1,500,000 = 4
    // models are made at once; with 8,000,000 the division gives 0, which the clamp lifts to 1.
    constexpr size_t MostFaces = 6'000'000;
    // Not 0, as it is divided by below even when no stage has a face.
    size_t nFaces = 1;
    for (const Stage& stage : stages) {
        size_t nOfStage = 0;
        for (const auto* pParts : {&stage.recipe.teeth, &stage.recipe.gingiva}) {
            for (const StagePart& part : *pParts)
                nOfStage += part.pMesh->vecFaces.size();
        }
        nFaces = std::max(nFaces, nOfStage);
    }
    // The inner maximum keeps the upper bound at 1 for an empty list, since clamp needs bounds in
    // the right order.
    return std::clamp<size_t>(MostFaces / nFaces, 1, std::max<size_t>(stages.size(), 1));
}

/// The teeth of the case stand at a stage for as long as it lives.
class StageView
{
public:
    // Takes the old values and sets the new ones in one go. It writes to the document itself, so
    // views of different stages can't be open on several threads at once.
    StageView(Geometry& document, uint32_t nStage)
        : document_(document), bStageMode_(std::exchange(document.bStageMode, true)),
          nStage_(std::exchange(document.nCurrentStage, static_cast<int>(nStage)))
    {
    }
    ~StageView()
    {
        document_.bStageMode = bStageMode_;
        document_.nCurrentStage = nStage_;
    }
    // A copy would put the old values back a second time, and the first time too early.
    StageView(const StageView&) = delete;
    StageView& operator=(const StageView&) = delete;

private:
    Geometry& document_;
    bool bStageMode_;
    int nStage_;
};

/// The tooth itself when it has no hole, else a copy.
GeometryObjectRef GetClosed(const GeometryObjectRef& pTooth)
{
    if (IsClosed(*pTooth))
        return pTooth;
    // The holes are closed in a copy, so that the mesh handed in stays as it is. The copy gets
    // only vertices, faces and name; type and place have to be read from the original, as
    // AddStages does.
    auto pCopy = Utils::MakeRef<GeometryObject>(nullptr);
    pCopy->vecVertices = pTooth->vecVertices;
    pCopy->vecFaces = pTooth->vecFaces;
    pCopy->AssignName(pTooth->parameters.name);
    pCopy->CloseHoles(true);
    return pCopy;
}

// Puts the jaw's merge plane into the recipe, in the coordinates of the gingiva. Without such a
// plane the recipe stays uncut. The jaw must have a gingiva, which Merge checks beforehand.
void AddCut(StageRecipe& recipe, const Geometry& document, const Jaw& jaw)
{
    const CaseSections& sections = document.GetSections();
    const std::optional<HolderClipPlane>& quad =
        jaw.bUpper ? sections.upperMergePlane : sections.lowerMergePlane;
    if (!quad)
        return;
    // While nobody has cut the base off, the plane only serves to trim the gum, and PrepareJaws
    // drops it afterwards.
    recipe.bKeepsBase = !sections.bSectionsCut;
    Math::Matrix toDocument;
    // Jaw motion and document matrix together lead from the gingiva to where the corners were
    // placed; the inverse brings the corners back.
    JawMotionTransform(&document, JawMotionTransform::All).GetObjectMatrix(toDocument, jaw.pGingiva);
    toDocument.Multiply(document.parameters.documentMatrix);
    toDocument.Invert();
    std::array<Math::Point, 3> places{quad->corners[0], quad->corners[1], quad->corners[2]};
    Math::Plane& cut = recipe.cut.emplace();
    cut.SetFromPoints(places[0], places[1], places[2]);
    // Swapping two corners turns the normal round. PrepareJaws takes it as the direction to the
    // roots, so it has to point up for the upper jaw. A lower plane with z = 0.9 gives true
    // against false, and the corners are swapped.
    if ((cut.vNormal.z > 0) != jaw.bUpper)
        std::swap(places[1], places[2]);
    cut.SetFromPoints(places[0] * toDocument, places[1] * toDocument, places[2] * toDocument);
}

// The jaw's text serves as a pattern for look and place, while words and depth come from the
// stage. A label made after the text has moved therefore stands at the new place, on which
// MoveLabel relies. Null for a stage without a label.
std::shared_ptr<Text3D> MakeLabel(Geometry& document, const Stage& stage)
{
    if (stage.label.isEmpty())
        return {};
    const Text3D& pattern = document.GetTexts().GetText(stage.bUpper);
    auto pSettings = std::make_unique<Text3DSettings>(pattern.GetSettings());
    pSettings->text = stage.label;
    pSettings->fDepth = stage.fLabelDepth;
    auto pLabel = std::make_shared<Text3D>(&document);
    Math::Matrix frame;
    Math::Point point;
    pLabel->SetPlacement(pattern.GetPlacementMatrix(frame), pattern.GetPlacementPoint(point), false);
    pLabel->SetSettings(std::move(pSettings));
    return pLabel;
}

const std::map<uint32_t, std::wstring>& GetStageNames(const Geometry& document, bool bUpper)
{
    return bUpper ? document.GetAligners().mapUpperStageNames : document.GetAligners().mapLowerStageNames;
}

// Appends the stages of one jaw. The meshes are prepared once and shared by all of them; what
// differs from stage to stage is where the parts stand and how the gum is pulled.
void AddStages(std::vector<Stage>& stages, Geometry& document, const Jaw& jaw, bool bForPrinting)
{
    std::vector<GeometryObjectRef> meshes(jaw.parts.size());
    StageRecipe common;
    Math::Matrix place;
    if (jaw.pGingiva)
        common.gingiva = {{bForPrinting ? GetUncut(*jaw.pGingiva) : GeometryObjectRef(jaw.pGingiva),
                           jaw.pGingiva->GetTransform(place)}};
    common.wholeGingiva = common.gingiva;
    // Each block writes to its own slot, so no lock is needed, and a mesh keeps the index of its
    // part. For viewing the objects are taken as they are.
    Utils::ForBlocks(meshes.size(), 1, [&](size_t i, size_t) {
        GeometryObject& part = *jaw.parts[i];
        meshes[i] = !bForPrinting         ? GeometryObjectRef(&part)
                    : part.IsAttachment() ? GetUncut(part)
                                          : GetClosed(GetUncut(part));
    });
    if (bForPrinting) {
        AddCut(common, document, jaw);
    }

    const auto& names = GetStageNames(document, jaw.bUpper);
    // Counts models, not stages, so that the codes have no gap. For viewing, stage 0 is left out
    // and stage 1 gets number 0; for printing, stage 0 itself has number 0.
    uint32_t nModel = 0;
    for (const auto& [nStage, name] : names) {
        if (nStage == 0 && !bForPrinting)
            continue;
        StageRecipe recipe = common;
        recipe.name = name;
        // Has to be open before the transforms and pulls below are read, as they are wanted for
        // this stage.
        const StageView view(document, nStage);
        for (size_t i = 0; i < meshes.size(); ++i) {
            const GeometryObject& part = *jaw.parts[i];
            // Parts are added in the same order at every stage, because CopyCells matches them by
            // index. The number of the tooth is bits 8 to 15 of the type code; the shift comes
            // before the mask, so 0x1234 gives 0x12, which is 18.
            const bool bRecess = part.IsAttachment() && part.parameters.attachmentType == RecessKind;
            (bRecess ? recipe.recesses : recipe.teeth)
                .push_back({.pMesh = meshes[i],
                            .place = part.GetTransform(place),
                            .bAttachment = part.IsAttachment(),
                            .nFdiNumber = static_cast<uint32_t>(part.typeCode) >> 8 & 0xFF});
        }
        if (jaw.pGingiva)
            recipe.pulls = GetPulls(*jaw.pGingiva);
        // For printing, the last model has the number names.size() - 1: of 12 names the numbers
        // run from 0 to 11, and the label text is given both.
        stages.push_back(
            {jaw.bUpper,
             GetStageModelCode(jaw.bUpper, nModel),
             QString::fromStdWString(name),
             jaw.bUpper ? GeometryJobMerger::tr(" upper - merged") : GeometryJobMerger::tr(" lower - merged"),
             bForPrinting
                 ? GetLabelText(document.GetAligners().sPatientNumber, jaw.bUpper, nModel, names.size() - 1)
                 : QString(),
             document.GetTexts().GetText(jaw.bUpper).GetSettings().fDepth,
             jaw.pGingiva,
             std::move(recipe),
             {},
             {},
             {}});
        ++nModel;
    }
}

void AddCells(std::span<StagePart> parts)
{
    Utils::ForBlocks(parts.size(), 1, [&](size_t i, size_t) { Aligners::AddCells(parts[i]); });
}

// Both lists must hold the same parts in the same order, and the second must not be shorter.
void CopyCells(std::span<const StagePart> from, std::span<StagePart> to)
{
    for (size_t i = 0; i < from.size(); ++i)
        to[i].pCells = from[i].pCells;
}

/// What is the same in all stages of a jaw.
void PrepareJaws(Geometry& document, std::vector<Stage>& stages)
{
    // One block for each jaw, which changes only the stages of its own jaw.
    Utils::ForBlocks(2, 1, [&](size_t nJaw, size_t) {
        const bool bUpper = nJaw == 0;
        const auto first = std::ranges::find(stages, bUpper, &Stage::bUpper);
        if (first == stages.end() || first->recipe.gingiva.empty())
            return;
        // The work is done on the first stage's recipe and copied to the others of the jaw at the
        // end.
        StageRecipe& recipe = first->recipe;
        // Kept as a copy, since the cut may be reset further down. Without a plane the roots are
        // taken to lie straight up or straight down.
        const Math::Vector toRoots = recipe.cut ? recipe.cut->vNormal : Math::Vector(0, 0, bUpper ? 1 : -1);
        // A proposed one goes to where it has room.
        if (!document.GetTexts().GetText(bUpper).IsPlaceProposed())
            recipe.pLabel = MakeLabel(document, *first);
        std::vector<ScanPlace> uncut;
        // Also fills the list of uncut places, which RecordCrowns needs later.
        recipe.gingiva[0].pMesh = CutGumAround(recipe, toRoots, &uncut);
        if (recipe.bKeepsBase)
            recipe.cut.reset();
        // Noted before the base is cut off: TieGum builds its weights on the vertices of this
        // mesh.
        recipe.wholeGingiva = recipe.gingiva;
        // The first task changes this copy while the second reads the gum in the recipe at the
        // same time. It goes back into the recipe only when all three tasks are done.
        std::vector<StagePart> gingiva = recipe.gingiva;
        Utils::ForBlocks(3, 1, [&](size_t nTask, size_t) {
            if (nTask == 0) {
                // A failure is noted at the first stage, where Merge looks for it before it
                // builds.
                if (recipe.cut)
                    gingiva = {CutGingiva(recipe, first->failure)};
                AddCells(gingiva);
            } else if (nTask == 1) {
                if (IsClosed(*recipe.gingiva[0].pMesh))
                    recipe.pCrowns = RecordCrowns(recipe, toRoots, uncut);
            } else {
                // The others don't look at the cells.
                AddCells(recipe.teeth);
                AddCells(recipe.recesses);
            }
        });
        recipe.gingiva = std::move(gingiva);
        for (Stage& stage : stages) {
            if (stage.bUpper != bUpper)
                continue;
            CopyCells(recipe.teeth, stage.recipe.teeth);
            CopyCells(recipe.recesses, stage.recipe.recesses);
            stage.recipe.cut = recipe.cut;
            stage.recipe.gingiva = recipe.gingiva;
            stage.recipe.wholeGingiva = recipe.wholeGingiva;
            stage.recipe.pCrowns = recipe.pCrowns;
        }
    });
}

/// Less deep letters can be read as well. Who has chosen their depth keeps it.
bool MakeLessDeep(const Geometry& document, bool bUpper, std::vector<Stage>& stages,
                  const std::function<bool()>& areWhole)
{
    // In millimetres.
    constexpr float Least = 0.5f, Step = 0.25f;
    // Both must hold: the place is still a proposed one and the depth is the default.
    if (!document.GetTexts().GetText(bUpper).IsPlaceProposed() ||
        document.GetAligners().labelSize.fDepth != LabelSize().fDepth)
        return false;
    // From 1 mm it tries 0.75 and 0.5 and then stops, as 0.25 is below the least. At least one
    // stage of this jaw has to be in the list.
    for (float fDepth = std::ranges::find(stages, bUpper, &Stage::bUpper)->fLabelDepth - Step;
         fDepth >= Least; fDepth -= Step) {
        for (Stage& stage : stages) {
            if (stage.bUpper == bUpper)
                stage.fLabelDepth = fDepth;
        }
        if (areWhole())
            return true;
    }
    // The stages keep the last depth tried, and PlaceOnModels goes on with it.
    return false;
}

// Ties the gum to the necks of the teeth, with one set of weights for each jaw, built at its first
// stage that has pulls. It must run after PrepareJaws, which replaces the gum mesh the weights
// belong to.
void TieGum(std::vector<Stage>& stages)
{
    std::array<std::shared_ptr<VertexWeights>, 2> weights;
    for (Stage& stage : stages) {
        if (stage.recipe.pulls.empty())
            continue;
        std::shared_ptr<VertexWeights>& pWeights = weights[stage.bUpper];
        if (!pWeights) {
            pWeights = std::make_shared<VertexWeights>();
            pWeights->Build(stage.recipe.wholeGingiva[0].pMesh->vecVertices, FindNecks(*stage.pGingiva));
        }
        stage.recipe.pPulled = pWeights;
    }
}

/// The case proposes a place on its whole base. Where only some teeth are left, nothing of the models may lie
/// there.
bool PlaceOnModels(Text3D& text, const GeometryObject& base, const Stage& stage,
                   const std::function<bool()>& areWhole)
{
    if (!text.IsPlaceProposed() || stage.recipe.gingiva.empty())
        return false;
    const StagePart& gum = stage.recipe.gingiva[0];
    // A temporary object with the type and parameters of the base but the mesh and place of the
    // model's gum, so that the text can be placed on what will really be there.
    GeometryObject trimmed(base.owner);
    trimmed.typeCode = base.typeCode;
    trimmed.parameters = base.parameters;
    trimmed.parameters.matrix = gum.place;
    trimmed.vecVertices = gum.pMesh->vecVertices;
    trimmed.vecFaces = gum.pMesh->vecFaces;
    trimmed.CalculateBoundBox();
    const auto place = [&](const GeometryObject& model) {
        text.PlaceOnBase(model, stage.bUpper, LabelTowardsIncisors);
        text.SettleOn(model);
    };
    place(trimmed);
    // The cheap question comes first, since areWhole merges models anew.
    if (text.LiesOn(trimmed) && areWhole())
        return true;
    // A failed try leaves the text on the whole base again.
    place(base);
    return false;
}

/// Whether a proposed label leaves a model whole is only seen now that there are stages. It goes to the
/// nearest place at which it does, or gets less deep, and the models of its jaw are made anew. False when it
/// wasn't the label's fault, or neither helps.
bool MoveLabel(Geometry& document, std::vector<Stage>& stages)
{
    // Only the first failed stage is looked at; without a label there is nothing to move.
    const auto failed = std::ranges::find_if(stages, [](const Stage& s) { return !s.failure.isEmpty(); });
    if (failed == stages.end() || failed->label.isEmpty())
        return false;
    const bool bUpper = failed->bUpper;
    Text3D& text = document.GetTexts().GetText(bUpper);
    const GeometryObject* pBase =
        document.GetGeometryObjectOfType(static_cast<uint32_t>(text.GetSettings().nTarget));
    // Trial merges write their failures here, so that the stage keeps its own message for the user
    // if nothing helps.
    QString failure;
    failed->recipe.pLabel = {};
    // A merge without the label shows whether the letters were the cause. If it fails too, moving
    // them is no use.
    if (!pBase || !MergeStage(failed->recipe, failure))
        return false;
    // The mark stays for later calls, so that a new place is tried on all models that letters have
    // broken so far, not just on the latest.
    failed->bWeak = true;
    const auto isWhole = [&](Stage& stage) {
        // Each try is a whole merge, so models of the other jaw and those not known to be weak are
        // passed without one.
        if (stage.bUpper != bUpper || !stage.bWeak)
            return true;
        stage.recipe.pLabel = MakeLabel(document, stage);
        return MergeStage(stage.recipe, failure) != nullptr;
    };
    const auto areWhole = [&] { return std::ranges::all_of(stages, isWhole); };
    // From the mildest remedy to the last: another place on the base, less depth, then a place on
    // the trimmed gum. Each is tried only if the one before didn't help.
    if (!text.FindBetterPlace(*pBase, areWhole) && !MakeLessDeep(document, bUpper, stages, areWhole) &&
        !PlaceOnModels(text, *pBase, *failed, areWhole))
        return false;
    // The label has changed for the whole jaw, so its finished meshes are dropped too. Those of
    // the other jaw stay, and the next build skips them.
    for (Stage& stage : stages) {
        stage.failure.clear();
        if (stage.bUpper == bUpper)
            stage.mesh.reset();
    }
    return true;
}

/// The text says what was cut.
void FollowDepth(Text3D& text, float fDepth)
{
    if (!text.HasSolid() || text.GetSettings().fDepth == fDepth)
        return;
    // Read before the new settings go in and set again afterwards, so that a hidden preview stays
    // hidden.
    const bool bVisible = text.GetPreview()->IsVisible();
    auto pSettings = std::make_unique<Text3DSettings>(text.GetSettings());
    pSettings->fDepth = fDepth;
    text.SetSettings(std::move(pSettings));
    text.SetPreviewState(bVisible);
}

// The stage must have its mesh, which is moved out of it here, so this can be done only once for
// each stage.
void AddModel(Geometry& document, Stage& stage)
{
    const auto pModel = Utils::MakeRef<GeometryObject>(&document);
    GeometryObject& model = *pModel;
    document.AddObject(pModel);
    // The mesh is filed under the same code that the object gets as its type below.
    document.GetAligners().mapStageMeshes.insert_or_assign(stage.code, std::move(*stage.mesh));
    model.boundBox = stage.box;
    model.SetType(static_cast<int>(stage.code));
    model.AssignName((stage.name + stage.suffix).toStdWString());
    model.parameters.visible = false;
    model.parameters.colour = {1, 1, 1, 1};
    model.parameters.useMotionMatrix = stage.pGingiva && stage.pGingiva->parameters.useMotionMatrix;
    // Its vertices stand where the lower jaw has been moved to already.
    model.GetCarrierMatrix(model.parameters.matrix);
    model.parameters.matrix.Invert();
}

} // namespace

GeometryJobMerger::GeometryJobMerger(Geometry* pDocument, Utils::Progress* pHost)
    : pDocument_(pDocument), pHost_(pHost)
{
}

void GeometryJobMerger::mergeAllObjects()
{
    End(Merge({true, false}, true));
}

void GeometryJobMerger::mergeUpperObjects()
{
    End(Merge({true}, false));
}

void GeometryJobMerger::mergeLowerObjects()
{
    End(Merge({false}, false));
}

// Returns an empty text on success, else what to tell the user. The old models of the jaws asked
// for are gone by then, also when it returns early.
QString GeometryJobMerger::Merge(std::initializer_list<bool> jaws, bool bForPrinting)
{
    if (!pDocument_)
        return tr("No geometry loaded");
    Geometry& document = *pDocument_;
    // First, so that the old and the new ones never need memory together.
    std::vector<Jaw> present;
    for (const bool bUpper : jaws) {
        RemoveStageModels(document, bUpper);
        if (Jaw jaw(document, bUpper); !jaw.IsEmpty())
            present.push_back(std::move(jaw));
    }
    if (document.names.size() == 1)
        return tr("No named matrices");
    const bool bUpperAsked = *jaws.begin();
    // Also true when no jaw is present at all, since nothing in an empty list contradicts. A run
    // for the lower jaw alone isn't stopped here.
    if (bUpperAsked && std::ranges::all_of(present, [](const Jaw& jaw) { return jaw.parts.empty(); }))
        return tr("No teeth");

    // A working copy is opened at a later step than that of the labels.
    if (bForPrinting && document.GetTexts().GetText(true).GetSettings().text.isEmpty())
        PrepareLabels(document, document.GetAligners().labelSize);
    // The gum is trimmed down to where they lie, also if nobody cuts the base off there.
    if (bForPrinting && !document.GetSections().bSectionsCut)
        document.GetSections().ResetMergeCutPlanes();
    std::vector<Stage> stages;
    for (const Jaw& jaw : present) {
        const size_t nStages = GetStageNames(document, jaw.bUpper).size();
        // Without teeth nothing moves, and no plane is proposed.
        if (nStages == 0 || (bForPrinting && jaw.parts.empty()))
            continue;
        if (nStages > MostStageModels)
            return tr("A jaw can't have more than %1 models.").arg(MostStageModels);
        if (bForPrinting && !jaw.pGingiva)
            return jaw.bUpper ? tr("The upper jaw has no gingiva.") : tr("The lower jaw has no gingiva.");
        AddStages(stages, document, jaw, bForPrinting);
    }
    // For viewing, an empty list is no error: the run goes through and adds nothing.
    if (bForPrinting && stages.empty())
        return tr("The case has no steps yet.");

    // Stops all workers. Each looks at it before it takes another stage, and a merge already under
    // way is finished.
    std::atomic<bool> bFailed = false;
    std::mutex progressLock;
    // Can be run again after MoveLabel, as stages that have their mesh count as done and are
    // passed over.
    const auto build = [&] {
        auto nDone = static_cast<size_t>(
            std::ranges::count_if(stages, [](const Stage& stage) { return stage.mesh.has_value(); }));
        std::atomic<size_t> nNext = 0;
        // Each block is a worker that draws the next index until none is left. The number of
        // blocks thus limits how many models are in memory while being made.
        Utils::ForBlocks(CountAtOnce(stages), 1, [&](size_t, size_t) {
            for (size_t i; !bFailed && (i = nNext++) < stages.size();) {
                Stage& stage = stages[i];
                if (stage.mesh)
                    continue;
                stage.recipe.pLabel = MakeLabel(document, stage);
                std::vector<uint32_t> covered;
                if (const GeometryObjectRef pModel = MergeStage(stage.recipe, stage.failure, &covered)) {
                    stage.mesh.emplace(*pModel).coveredTeeth = std::move(covered);
                    pModel->CalculateBoundBox();
                    stage.box = pModel->boundBox;
                } else {
                    bFailed = true;
                }
                // The lock guards the count as well as the reports. Multiplying first keeps the
                // whole numbers useful: 3 of 8 stages give 99 * 3 / 8 = 37. The full 100 is left
                // to End.
                const std::lock_guard lock(progressLock);
                reportTitleChange((tr("Merging") + " " + stage.name).toStdWString());
                reportProgress(static_cast<qlonglong>(99 * ++nDone / stages.size()));
            }
        });
    };
    QString fault;
    RunBehind(pHost_, tr("Merging") + "...", [&] {
        // The check of the case runs beside the building, and a fault stops the workers early. The
        // text of the fault is written by the first task alone and read only after both have
        // ended.
        Utils::ForBlocks(2, 1, [&](size_t nTask, size_t) {
            if (nTask == 0) {
                if (bForPrinting && document.GetSections().bSectionsCut) {
                    fault = QString::fromStdWString(DescribeSetUpStance(document).wrong);
                    if (fault.isEmpty())
                        fault = DescribeCutCrowns(document);
                }
                if (!fault.isEmpty())
                    bFailed = true;
                return;
            }
            if (bForPrinting)
                PrepareJaws(document, stages);
            TieGum(stages);
            // With the flag set, the workers below take no stage, and it is up to MoveLabel
            // whether the run goes on.
            if (std::ranges::any_of(stages, [](const Stage& stage) { return !stage.failure.isEmpty(); }))
                bFailed = true;
            build();
        });
        // A fault of the case can't be mended by moving a label. Otherwise this goes on until a
        // build passes or MoveLabel gives up.
        while (fault.isEmpty() && bFailed && MoveLabel(document, stages)) {
            bFailed = false;
            build();
        }
    });
    if (!fault.isEmpty())
        return fault;
    // The first in the order of the list is reported, not the first that failed in time.
    for (const Stage& stage : stages) {
        if (!stage.failure.isEmpty())
            return stage.name + ": " + stage.failure;
    }
    // From here on the document gets its new models, one after the other on a single thread.
    for (Stage& stage : stages) {
        if (bForPrinting)
            FollowDepth(document.GetTexts().GetText(stage.bUpper), stage.fLabelDepth);
        AddModel(document, stage);
        qCDebug(Utils::Trace) << stage.name + stage.suffix + " DONE";
    }
    if (bForPrinting) {
        document.GetAligners().bModelsBuilt = true;
        // Read last, after the texts and objects have been changed above.
        document.GetAligners().builtAfterEdit = History::HistoryStack::Instance()->GetLastEdit();
    } else {
        document.GetAligners().OutdateModels();
    }
    return {};
}

// Each run ends with either returnError or finished, not both, and only a successful one gets to
// 100 percent.
void GeometryJobMerger::End(const QString& error)
{
    error_ = error;
    if (!error.isEmpty()) {
        emit returnError(error);
        return;
    }
    emit setProgress(100);
    emit finished();
}

// Called by the workers one at a time, under the lock in Merge. Without a host only the signal
// tells of the progress.
void GeometryJobMerger::reportProgress(qlonglong nPercent)
{
    if (pHost_)
        pHost_->SetValue(static_cast<int>(nPercent));
    emit setProgress(nPercent);
}

void GeometryJobMerger::reportTitleChange(std::wstring title)
{
    emit setWindowTitle(QString::fromStdWString(title));
}

} // namespace Kiru::Geometry
