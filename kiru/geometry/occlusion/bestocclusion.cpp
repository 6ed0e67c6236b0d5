/*
 * Searches a grid of small moves and turns for the one that brings the target objects closest to
 * the opposite jaw without deep penetration, and applies it as an undo step. FindBestOcclusion
 * collects the targets, lists the steps and runs a Search as a job. Search builds grids of what
 * stands still, then parts the target vertices into those whose score can change and those that
 * add a constant, and finally scores the steps in parallel. The grids must exist before AddMover
 * is called, and all movers before a step is scored. Move then brings the targets to their new
 * places.
 */
#include "kiru/geometry/occlusion/bestocclusion.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/occlusionjob.h"
#include "kiru/history/historystack.h"
#include "kiru/math/boxcorners.h"
#include "kiru/surface/occlusion/occlusiondistances.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/tickcount.h"

#include <QCoreApplication>

#include <algorithm>
#include <mutex>

namespace Kiru::Geometry
{

namespace
{

constexpr OcclusionRule Contact{1.2f, 0.3f};
/// What a vertex scores that has nothing near it, and one that penetrates by more than a scan is off.
constexpr double FarScore = 1.2;
constexpr double PenetrationScore = 4.8;
constexpr double Penetration = -0.1;

double Score(double distance)
{
    return distance >= FarScore ? FarScore : distance < Penetration ? PenetrationScore : distance;
}

// An object in nested groups is compared by its outermost one, so a whole tree of groups is found
// together. The result keeps the document's order and is empty if nothing matches, which must be
// checked before FindPivot is called.
std::vector<GeometryObject*> FindTargets(const Geometry& document,
                                         const OcclusionSearchParameters& parameters)
{
    std::vector<GeometryObject*> targets;
    for (GeometryObject* pObject : document.vObjects) {
        if (parameters.bTargetIsGroup
                ? pObject->IsInGroup() && document.GetRootGroupId(pObject) == parameters.nTargetId
                : static_cast<uint32_t>(pObject->typeCode) == parameters.nTargetId)
            targets.push_back(pObject);
    }
    return targets;
}

// There must be at least one target, because the box starts from the first.
Math::Point FindPivot(const Geometry& document, const std::vector<GeometryObject*>& targets)
{
    if (const Moveable* pSelected = document.GetSelectedMoveable())
        return pSelected->GetPivot();
    Math::BoundingBox box = targets.front()->CalculateWorldBoundBox();
    for (const GeometryObject* pTarget : targets)
        box.Extend(pTarget->CalculateWorldBoundBox());
    return box.GetCenter();
}

/// All combinations; z runs fastest.
std::vector<Math::Vector> ListOffsets(const OcclusionSearchParameters::Moves& moves)
{
    std::array<std::vector<float>, 3> values;
    for (size_t axis = 0; axis < 3; ++axis) {
        // An axis that is off still gets one value, which comes out as 0, so that the nested loops
        // below run once for it.
        const uint32_t n = moves.bOn && moves.bAxes[axis] ? std::max(moves.nCount, 1u) : 1;
        // The values lie evenly around 0: a count of 3 with a step of 0.5 gives -0.5, 0 and 0.5, a
        // count of 4 gives -0.75, -0.25, 0.25 and 0.75. An even count thus has no 0 in it, which
        // is why ListSteps adds the step without a move itself.
        for (uint32_t i = 0; i < n; ++i)
            values[axis].push_back((static_cast<float>(i) - static_cast<float>(n - 1) / 2) * moves.fStep);
    }
    std::vector<Math::Vector> offsets;
    for (const float x : values[0])
        for (const float y : values[1])
            for (const float z : values[2])
                offsets.emplace_back(x, y, z);
    return offsets;
}

/// No move comes first.
std::vector<OcclusionSearchStep> ListSteps(const OcclusionSearchParameters& parameters,
                                           const Math::Point& pivot)
{
    std::vector<OcclusionSearchStep> steps(1);
    const std::vector<Math::Vector> rotations = ListOffsets(parameters.rotation);
    for (const Math::Vector& t : ListOffsets(parameters.translation)) {
        for (const Math::Vector& r : rotations) {
            // With odd counts the grid contains no move as well, and that is already the first
            // step.
            if (t == Math::Vector() && r == Math::Vector())
                continue;
            OcclusionSearchStep& step = steps.emplace_back();
            step.translation = t;
            step.rotation = r;
            // The call made last acts first on a point: the pivot goes to the origin, the turns
            // about x, y and z follow, the pivot goes back, and the translation comes at the end.
            step.matrix.Translate(t.x, t.y, t.z);
            step.matrix.Translate(pivot.x, pivot.y, pivot.z);
            step.matrix.RotateZ(r.z);
            step.matrix.RotateY(r.y);
            step.matrix.RotateX(r.x);
            step.matrix.Translate(-pivot.x, -pivot.y, -pivot.z);
        }
    }
    return steps;
}

// Serves for one search only, since the run appends to the grids and movers and adds to the common
// score. The document and the list of targets are held by reference and must outlive it.
class Search
{
public:
    Search(const Geometry& document, const std::vector<GeometryObject*>& targets,
           std::vector<OcclusionSearchStep> steps)
        : document_(document), targets_(targets), steps_(std::move(steps))
    {
    }

    OcclusionSearchStep ThreadFindBestOcclusion();

private:
    /// The vertices of a target object that one of the moves can bring near the other jaw, in the world.
    struct Mover {
        bool bUpper = false;
        /// From the frame of the moves to the world.
        Math::Matrix frame;
        // Its points and normals have the same indices as the distances.
        OcclusionModel near;
        /// To what moves with them.
        std::vector<float> distances;
    };

    OcclusionGrid MakeGrid(bool bUpper, bool bTargets) const;
    void AddMover(const GeometryObject& target, const OcclusionGrid& companions);
    // The right factor acts first: a world point goes into the frame of the moves, is moved there
    // and comes back.
    Math::Matrix GetMoveInWorld(const Mover& mover, const OcclusionSearchStep& step) const
    {
        return Math::Product(Math::Product(mover.frame, step.matrix), Math::Inverse(mover.frame));
    }
    void ThreadSingleStepFindBestOcclusion(OcclusionSearchStep& step) const;

    const Geometry& document_;
    const std::vector<GeometryObject*>& targets_;
    std::vector<OcclusionSearchStep> steps_;
    /// What stays of the lower and of the upper jaw.
    std::vector<OcclusionGrid> fixed_;
    std::vector<Mover> movers_;
    /// Of the vertices that no move changes anything for.
    double fCommonScore_ = 0;
};

// Merges the world vertices of one jaw into a single grid, either those of the targets or those of
// everything else, as bTargets says.
OcclusionGrid Search::MakeGrid(bool bUpper, bool bTargets) const
{
    OcclusionModel all;
    for (GeometryObject* pObject : document_.vObjects) {
        if (!(bUpper ? pObject->IsUpperJawObject() : pObject->IsLowerJawObject()) ||
            (std::ranges::find(targets_, pObject) != targets_.end()) != bTargets)
            continue;
        const OcclusionModel model = GetWorldModel(*pObject);
        all.points.insert(all.points.end(), model.points.begin(), model.points.end());
        all.normals.insert(all.normals.end(), model.normals.begin(), model.normals.end());
    }
    return {all, Contact};
}

// Needs the complete steps and both fixed grids, because it decides for all steps at once which
// vertices have to be measured again.
void Search::AddMover(const GeometryObject& target, const OcclusionGrid& companions)
{
    Mover& mover = movers_.emplace_back();
    mover.bUpper = target.IsUpperJawObject();
    Math::Matrix world, transform;
    // Taking the object's own transform out of its world matrix leaves the part that lies outside
    // the moves. The call also fills world, which the corners below need.
    mover.frame = Math::Product(target.GetWorldMatrix(world), Math::Inverse(target.GetTransform(transform)));

    // No vertex goes farther than a corner of the box.
    const std::array<Math::Point, 8> corners = GetCorners(target.boundBox, world);
    float fLongestWay = 0;
    for (const OcclusionSearchStep& step : steps_) {
        const Math::Matrix move = GetMoveInWorld(mover, step);
        for (const Math::Point& corner : corners)
            fLongestWay = std::max(fLongestWay, corner.Distance(corner * move));
    }

    const OcclusionModel model = GetWorldModel(target);
    for (size_t v = 0; v < model.points.size(); ++v) {
        // The companions are targets of the other jaw and make the same move, so this distance is
        // the same in each step and is measured just once.
        const float distance = companions.Measure(model.points[v], model.normals[v]);
        // A vertex that is farther from the other jaw than the reach plus the longest way can't
        // come within reach in any step.
        if (fixed_[!mover.bUpper].MayHaveVertexWithin(model.points[v], Contact.fReach + fLongestWay)) {
            mover.near.points.push_back(model.points[v]);
            mover.near.normals.push_back(model.normals[v]);
            mover.distances.push_back(distance);
        } else {
            // Only the companions matter for such a vertex, so its score goes into the sum from
            // which each step starts.
            fCommonScore_ += Score(distance);
        }
    }
}

void Search::ThreadSingleStepFindBestOcclusion(OcclusionSearchStep& step) const
{
    step.fScore = fCommonScore_;
    for (const Mover& mover : movers_) {
        const Math::Matrix move = GetMoveInWorld(mover, step);
        Math::Matrix turn = move;
        // These elements hold the translation. A normal may only be turned, not shifted.
        turn.m[12] = turn.m[13] = turn.m[14] = 0;
        const OcclusionGrid& other = fixed_[!mover.bUpper];
        // The nearer of the companions and the fixed jaw counts. A penetration is negative and so
        // prevails over any gap.
        for (size_t v = 0; v < mover.distances.size(); ++v)
            step.fScore += Score(std::min(mover.distances[v], other.Measure(mover.near.points[v] * move,
                                                                            mover.near.normals[v] * turn)));
    }
}

OcclusionSearchStep Search::ThreadFindBestOcclusion()
{
    const uint32_t nStart = Utils::GetTickCount();
    Utils::Progress* pProgress = document_.GetProgress();
    const Utils::ProgressGuard guard(pProgress, static_cast<uint32_t>(steps_.size()));
    if (pProgress)
        pProgress->SetRange(0, static_cast<int>(steps_.size()));

    const auto hasTarget = [&](bool bUpper) {
        return std::ranges::any_of(targets_, [bUpper](const auto* pTarget) {
            return bUpper ? pTarget->IsUpperJawObject() : pTarget->IsLowerJawObject();
        });
    };
    // Index 0 is the lower jaw and 1 the upper, so that fixed_[!bUpper] is the jaw opposite a
    // mover. A jaw with no target opposite it gets an empty grid, since no mover will measure
    // against it.
    for (const bool bUpper : {false, true})
        fixed_.push_back(hasTarget(!bUpper) ? MakeGrid(bUpper, false) : OcclusionGrid({}, Contact));
    for (const bool bUpper : {false, true}) {
        if (!hasTarget(bUpper))
            continue;
        const OcclusionGrid companions = MakeGrid(!bUpper, true);
        for (const GeometryObject* pTarget : targets_) {
            if (bUpper ? pTarget->IsUpperJawObject() : pTarget->IsLowerJawObject())
                AddMover(*pTarget, companions);
        }
    }

    // A step is summed by one thread, so that its score doesn't depend on how many there are.
    std::mutex progressLock;
    // Each task writes only the score of its own step and otherwise reads what was prepared above,
    // so just the progress needs the lock.
    Utils::ForBlocks(steps_.size(), 1, [&](size_t i, size_t) {
        ThreadSingleStepFindBestOcclusion(steps_[i]);
        const std::lock_guard lock(progressLock);
        if (pProgress)
            pProgress->Increase();
    });
    // There is at least the step without a move, and of equal scores the first is taken, so that
    // one wins a tie.
    const OcclusionSearchStep& best = *std::ranges::min_element(steps_, {}, &OcclusionSearchStep::fScore);
    Utils::Log("The best occlusion found in  %d ms", static_cast<int>(Utils::GetTickCount() - nStart));
    Utils::Log("The best sum: %.2f translate (%.2f, %.2f, %.2f) rotate (%.2f, %.2f, %.2f)", best.fScore,
               best.translation.x, best.translation.y, best.translation.z, best.rotation.x, best.rotation.y,
               best.rotation.z);
    return best;
}

void Move(Geometry& document, const std::vector<GeometryObject*>& targets, const Math::Matrix& move)
{
    auto pSet = std::make_unique<History::HistorySet>();
    // The old state has to be recorded before SetMatrix is called below, or undo would have
    // nothing to go back to.
    document.RecordParameters(pSet.get());
    std::vector<Math::Matrix> places;
    for (GeometryObject* pTarget : targets) {
        Math::Matrix carrier;
        pTarget->GetCarrierMatrix(carrier);
        // The place where the target shall end up, with its carrier's matrix included. All places
        // are worked out before anything moves, because moving a carrier changes this matrix for
        // what it carries.
        places.push_back(Math::Product(move, Math::Product(carrier, pTarget->parameters.matrix)));
        pTarget->RecordState(pSet.get());
    }
    // What the lower jaw carries comes after it, and is moved once.
    for (const bool bCarried : {false, true}) {
        for (size_t i = 0; i < targets.size(); ++i) {
            // Read again on purpose: if the carrier has moved in the first round, its new matrix
            // is taken out here, so that its move isn't added to the target's own.
            Math::Matrix carrier;
            if (targets[i]->GetCarrierMatrix(carrier) == bCarried)
                targets[i]->SetMatrix(Math::Product(Math::Inverse(carrier), places[i]), false);
        }
    }
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
}

} // namespace

std::optional<OcclusionSearchStep> FindBestOcclusion(Geometry& document,
                                                     const OcclusionSearchParameters& parameters)
{
    const std::vector<GeometryObject*> targets = FindTargets(document, parameters);
    if (targets.empty()) {
        Utils::Log("Geometry::ThreadFindBestOcclusion requested geometry object not found");
        return {};
    }
    Search search(document, targets, ListSteps(parameters, FindPivot(document, targets)));
    OcclusionSearchStep best;
    // The result is used right after this call, so the job has to be over when it returns.
    document.RunJob(Geometry::JobFindBestOcclusion,
                    QCoreApplication::translate("Geometry", "Calculating occlusion...").toStdWString(),
                    [&] { best = search.ThreadFindBestOcclusion(); });
    Move(document, targets, best.matrix);
    // Both have to be set before UpdateShownOcclusion, which does no occlusion work unless
    // occlusion colours are shown.
    document.bVertexColoursShown = true;
    document.nColourMode = Geometry::OcclusionColours;
    document.UpdateShownOcclusion();
    return best;
}

} // namespace Kiru::Geometry
