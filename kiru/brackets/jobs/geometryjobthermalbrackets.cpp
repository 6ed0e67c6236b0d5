/*
 * Unites the placed brackets of each jaw with the jaw's body into one mesh, and adds the teeth
 * where the body is only gum. GatherBrackets sorts the slots by jaw and finds the bodies,
 * MakeModel builds the two jaws in parallel, and Finish puts the results into the document as one
 * undo step. Through all unions each face keeps a number for its origin; the checks for badly
 * seated brackets and loose parts rest on it, and so does the shading.
 */
#include "kiru/brackets/jobs/geometryjobthermalbrackets.h"

#include "kiru/brackets/bracketsurvey.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/history/historyset.h"
#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/surface/meshparts.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"

#include <QCoreApplication>

#include <algorithm>
#include <cfloat>
#include <iterator>
#include <new>
#include <numeric>

namespace Kiru::Geometry
{

namespace
{

using Types = GeometryObjectTypes;

// The names are also the mark by which IsThermalModel knows a finished model.
constexpr const wchar_t* UpperName = L"Upper brackets";
constexpr const wchar_t* LowerName = L"Lower brackets";
// Added to the type code of a jaw model, this gives the body to use when there is no such model.
constexpr int Gum = 0x700;

// Where a face comes from: the base of a slot, its side that is bonded, the tooth of a slot, or a face of the
// jaw's body.
constexpr uint32_t Slots = 32;
// Slot 5 has the origins 5 for its base, 37 for its bonded side and 69 for its tooth, so the
// remainder by Slots gives the slot back. Face 10 of the body has 106.
constexpr uint32_t FirstBond = Slots;
constexpr uint32_t FirstTooth = 2 * Slots;
constexpr uint32_t FirstBodyFace = 3 * Slots;

// A mesh with one origin for each face. Whatever changes faces must change origins along with
// them, as the two are read by the same index.
struct Piece {
    Piece() = default;
    Piece(const GeometryObject& object, const Math::Matrix& place, uint32_t nOrigin)
        : origins(object.vecFaces.size(), nOrigin)
    {
        points.reserve(object.vecVertices.size());
        for (const Vertex& vertex : object.vecVertices)
            points.push_back(vertex.ptPosition * place);
        faces.reserve(object.vecFaces.size());
        for (const Face& face : object.vecFaces)
            faces.push_back(face.nVertices);
    }

    void Append(const Piece& other)
    {
        // Taken before the points are added: behind 100 points, the face 0, 1, 2 of the other
        // piece becomes 100, 101, 102. Nothing is cut here, so the pieces must not overlap.
        const auto nFirst = static_cast<uint32_t>(points.size());
        points.insert(points.end(), other.points.begin(), other.points.end());
        origins.insert(origins.end(), other.origins.begin(), other.origins.end());
        for (const auto& [a, b, c] : other.faces)
            faces.push_back({nFirst + a, nFirst + b, nFirst + c});
    }

    // Becomes the union of both. When the boolean fails, this piece stays as it was; a union
    // without faces counts as a failure too.
    bool Unite(const Piece& other)
    {
        Mesh::BooleanResult result;
        if (!Mesh::ComputeBoolean({points, faces}, {other.points, other.faces}, Mesh::Union, FLT_EPSILON,
                                  result))
            return false;
        std::vector<uint32_t> united(result.faces.size());
        for (size_t i = 0; i < united.size(); ++i) {
            const uint32_t nParent = result.parentFaces[i];
            // Parents are numbered through both inputs, this piece first. With 500 faces here,
            // parent 620 is face 120 of the other. So the origins must be worked out before faces
            // is overwritten below.
            united[i] = nParent < faces.size() ? origins[nParent] : other.origins[nParent - faces.size()];
        }
        origins = std::move(united);
        points.assign(result.points.begin(), result.points.end());
        faces.assign(result.faces.begin(), result.faces.end());
        return !faces.empty();
    }

    std::vector<Math::Point> points;
    std::vector<std::array<uint32_t, 3>> faces;
    std::vector<uint32_t> origins;
};

// The box around a piece, along the axes. Boxes may meet where the pieces themselves don't, which
// costs at most a needless boolean.
struct Extent {
    explicit Extent(const Piece& piece)
    {
        for (const Math::Point& p : piece.points) {
            low = {std::min(low.x, p.x), std::min(low.y, p.y), std::min(low.z, p.z)};
            high = {std::max(high.x, p.x), std::max(high.y, p.y), std::max(high.z, p.z)};
        }
    }
    bool Meets(const Extent& other) const
    {
        // Boxes that merely touch count as meeting.
        return low.x <= other.high.x && low.y <= other.high.y && low.z <= other.high.z &&
               other.low.x <= high.x && other.low.y <= high.y && other.low.z <= high.z;
    }

    // Starts inside out, so that the first point sets both corners.
    Math::Point low{FLT_MAX, FLT_MAX, FLT_MAX};
    Math::Point high{-FLT_MAX, -FLT_MAX, -FLT_MAX};
};

/// Pieces that keep clear of each other are just put together, so a whole arch takes two or three booleans.
bool UniteAll(const std::vector<Piece>& pieces, Piece& all)
{
    struct Batch {
        Piece joined;
        std::vector<Extent> extents;
    };
    std::vector<Batch> batches;
    for (const Piece& piece : pieces) {
        const Extent extent(piece);
        const auto meets = [&extent](const Extent& other) { return extent.Meets(other); };
        // Takes the first batch in which nothing meets the piece. If of three bases in a row only
        // neighbours meet, the first and third share a batch and the second gets its own, which
        // leaves one boolean.
        const auto clear = std::ranges::find_if(
            batches, [&](const Batch& batch) { return std::ranges::none_of(batch.extents, meets); });
        Batch& chosen = clear == batches.end() ? batches.emplace_back() : *clear;
        chosen.joined.Append(piece);
        chosen.extents.push_back(extent);
    }
    // Needs at least one piece. MakeModel sees to that, as it is run only for jaws with brackets
    // and adds a piece for each of them.
    all = std::move(batches.front().joined);
    // Stops at the first union that fails.
    return std::all_of(batches.begin() + 1, batches.end(),
                       [&all](const Batch& batch) { return all.Unite(batch.joined); });
}

using BaseAreas = std::array<double, FirstTooth>;

/// What is seen of the base of each slot, and of its bonded side.
BaseAreas MeasureBases(const Piece& piece)
{
    // Faces of teeth and of the body are passed over; a slot without faces keeps 0.
    BaseAreas areas{};
    for (size_t i = 0; i < piece.faces.size(); ++i) {
        const auto& [a, b, c] = piece.faces[i];
        if (piece.origins[i] < FirstTooth)
            areas[piece.origins[i]] += Math::TriangleArea(piece.points[a], piece.points[b], piece.points[c]);
    }
    return areas;
}

/// The faces that are bonded. They only touch the tooth, and are pushed into it, along the catalogue's X.
std::vector<size_t> ThickenBondingFace(GeometryObject& base, bool bMolar)
{
    constexpr float Thickness = 1;
    // The least cosine between a face's normal and the X axis: 0.8 lets in faces up to about 37
    // degrees off it, 0.7 up to about 46.
    const float fLeastFacing = bMolar ? 0.7f : 0.8f;
    std::vector<Vertex>& vertices = base.vecVertices;
    std::vector<Face> facing;
    std::vector<size_t> numbers, bonded;
    for (size_t i = 0; i < base.vecFaces.size(); ++i) {
        const Face& face = base.vecFaces[i];
        const Math::Point& a = vertices[face.nVertices[0]].ptPosition;
        const Math::Vector inward = Math::GetUnit(
            (vertices[face.nVertices[1]].ptPosition - a).Cross(vertices[face.nVertices[2]].ptPosition - a));
        if (-inward.x > fLeastFacing) {
            facing.push_back(face);
            // Keeps the number that the face has in the base, since facing counts only the chosen
            // ones and the caller needs the base's own numbers.
            numbers.push_back(i);
        }
    }
    if (facing.empty())
        return {};
    // The backs of the wings look the same way, but lie further out.
    const auto deepest = std::ranges::max_element(
        facing, {}, [&](const Face& face) { return vertices[face.nVertices[0]].ptPosition.x; });
    // Starts from the face that reaches furthest along X and leaves out facing parts that don't
    // belong with it.
    const std::vector<bool> bonding =
        GetPartOfFace(facing, base.GetVertexCount(), static_cast<uint32_t>(deepest - facing.begin()));
    std::vector<bool> moved(vertices.size());
    for (size_t i = 0; i < facing.size(); ++i) {
        if (!bonding[i])
            continue;
        bonded.push_back(numbers[i]);
        for (const uint32_t v : facing[i].nVertices) {
            // Neighbouring faces share vertices. Without this mark, a vertex with six bonded faces
            // would be pushed six times as far. Side faces that share a moved vertex are stretched
            // along, so no gap opens.
            if (!moved[v])
                vertices[v].ptPosition.x += Thickness;
            moved[v] = true;
        }
    }
    return bonded;
}

/// Takes out the bubbles and chips that the union has left. Gives the slots whose tooth or base doesn't hang
/// together with the body.
std::vector<uint32_t> TidyParts(GeometryObject& model, const std::vector<uint32_t>& origins)
{
    const std::vector<uint32_t> numbers = NumberParts(model.vecFaces, model.GetVertexCount());
    const std::vector<PartSize> parts = MeasureParts(model.vecVertices, model.vecFaces, numbers);
    if (parts.size() == 1)
        return {};
    std::vector<bool> ofBody(parts.size()), added(parts.size());
    // A part can be both: a bracket that has grown on shares its part with the body.
    for (size_t i = 0; i < numbers.size(); ++i)
        (origins[i] < FirstBodyFace ? added : ofBody)[numbers[i]] = true;

    constexpr double LeastVolume = 0.5, LeastShare = 0.1;
    const double fLargest = std::ranges::max_element(parts, {}, &PartSize::fArea)->fArea;
    std::vector<uint32_t> waste, loose;
    for (uint32_t i = 0; i < numbers.size(); ++i) {
        const PartSize& part = parts[numbers[i]];
        // Waste must be small in both volume and area. If the largest part has an area of 4000,
        // one with volume 0.2 and area 30 goes, but one with area 500 stays. Parts made of body
        // faces alone are neither removed nor reported.
        if (added[numbers[i]] && part.fVolume < LeastVolume && part.fArea < LeastShare * fLargest)
            waste.push_back(i);
        else if (!ofBody[numbers[i]])
            loose.push_back(origins[i] % Slots);
    }
    if (!waste.empty())
        model.RemoveFaces(waste);
    return loose;
}

} // namespace

bool GeometryJobThermalBrackets::IsThermalModel(const GeometryObject& object)
{
    return object.parameters.name == UpperName || object.parameters.name == LowerName;
}

bool GeometryJobThermalBrackets::HasThermalModel(const Geometry& document)
{
    return std::ranges::any_of(document.vObjects,
                               [](const auto& pObject) { return IsThermalModel(*pObject); });
}

// Gives the name back to a jaw model that holds grown-on brackets, which it knows by the state
// that Finish leaves them in. One such bracket in the jaw is enough.
void GeometryJobThermalBrackets::NameThermalModel(GeometryObject& object)
{
    const bool bUpper = object.typeCode == Types::UpperJawModel;
    if (!object.owner || (!bUpper && object.typeCode != Types::GetLowerJawModelType()))
        return;
    // Brackets that have grown on are no longer set, but keep their places.
    const bool bGrown =
        std::ranges::any_of(object.owner->GetBrackets().mapBrackets, [bUpper](const auto& slot) {
            const auto& [nSlot, pBracket] = slot;
            return pBracket && (nSlot < 16) == bUpper && pBracket->data.placed && !pBracket->IsBracketSet();
        });
    if (bGrown)
        object.AssignName(bUpper ? UpperName : LowerName);
}

// Fills leftOut_ and, for each jaw, its brackets and body, on which all later steps build. When it
// gives false, the reason has been set and no model is made.
bool GeometryJobThermalBrackets::GatherBrackets()
{
    const auto fail = [this](const QString& reason) {
        SetFailure(reason.toStdWString());
        return false;
    };
    const Brackets::BracketSurvey survey(*pGeometry);
    if (!survey.foreign.empty())
        return fail(QCoreApplication::translate("Geometry",
                                                "The brackets of these teeth are of an unknown library: %1.")
                        .arg(Brackets::ListTeeth(survey.foreign)));
    if (bOnlyAccepted_)
        leftOut_ = survey.unaccepted;
    // Nothing remains to be added when as many are left out as are placed: 0 of 0, or 6 of 6. This
    // counts on the brackets left out being among the placed ones.
    if (survey.placed.size() == leftOut_.size())
        return fail(
            HasThermalModel(*pGeometry)
                ? QCoreApplication::translate("Geometry", "The models have their brackets already.")
                : QCoreApplication::translate("Geometry", "There are no brackets to add to the models."));
    for (const uint32_t nSlot : survey.placed) {
        // Slot 20 goes to jaws[1], the lower one.
        if (std::ranges::find(leftOut_, nSlot) == leftOut_.end())
            jaws[nSlot / 16].brackets.push_back(nSlot);
    }
    for (Jaw& jaw : jaws) {
        // Such a jaw keeps no body, which is the sign for DoThreadJob to pass it over.
        if (jaw.brackets.empty())
            continue;
        const int code = jaw.brackets.front() < 16 ? Types::UpperJawModel : Types::GetLowerJawModelType();
        jaw.pBody = pGeometry->GetGeometryObjectOfType(code);
        if (!jaw.pBody)
            jaw.pBody = pGeometry->GetGeometryObjectOfType(code + Gum);
        if (!jaw.pBody)
            return fail(QCoreApplication::translate("Geometry", "These teeth have no gum to stand in: %1.")
                            .arg(Brackets::ListTeeth(jaw.brackets)));
    }
    return true;
}

// Gives nothing when a base can't be built, a union fails or parts are loose. Only the last sets
// its own message; DoThreadJob sets one for the others.
GeometryObjectRef GeometryJobThermalBrackets::MakeModel(Jaw& jaw, bool bUpper)
{
    // All is brought into the frame of the body, whose vertices thus stay what they are.
    const GeometryObject& body = *jaw.pBody;
    const int code = bUpper ? Types::UpperJawModel : Types::GetLowerJawModelType();
    // Leads from the object's own frame through the world into that of the body.
    const auto getPlace = [&body](const GeometryObject& object) {
        Math::Matrix from, to;
        return Math::Product(Math::Inverse(body.GetWorldMatrix(to)), object.GetWorldMatrix(from));
    };

    std::vector<Piece> pieces;
    std::array<double, Slots> bonds{};
    for (const uint32_t nSlot : jaw.brackets) {
        const Brackets::ToothBracket& bracket = *pGeometry->GetBrackets().GetToothBracket(nSlot);
        const GeometryObjectRef pBase = bracket.BuildBaseMesh({});
        if (!pBase)
            return {};
        // Has to happen before the base is placed, because the push goes along X of the
        // catalogue's frame.
        const std::vector<size_t> bonded = ThickenBondingFace(*pBase, bracket.IsMolar());
        const Math::Matrix tooth = getPlace(*pGeometry->GetToothObjectByIndex(nSlot));
        Piece& piece =
            pieces.emplace_back(*pBase, Math::Product(tooth, bracket.GetCatalogPointFrame()), nSlot);
        for (const size_t nFace : bonded)
            piece.origins[nFace] = FirstBond + nSlot;
        // The full bonded area before any union, as the measure for how much of it stays uncovered
        // later.
        bonds[nSlot] = MeasureBases(piece)[FirstBond + nSlot];
        StepProgress();
    }
    std::vector<const GeometryObject*> teeth(Slots);
    for (const GeometryObject* pTooth : pGeometry->vObjects) {
        // A body that is already a whole jaw model brings its teeth along, so none are added then.
        // Teeth without faces are left out, which lets the shading below rely on a first face.
        if (body.typeCode == code || !pTooth->IsTooth() || pTooth->IsAttachment() || pTooth->IsPhantom() ||
            pTooth->IsUpperJawObject() != bUpper || pTooth->vecFaces.empty())
            continue;
        const uint32_t nSlot = pGeometry->GetToothSlot(static_cast<uint32_t>(pTooth->typeCode)) % Slots;
        teeth[nSlot] = pTooth;
        pieces.emplace_back(*pTooth, getPlace(*pTooth), FirstTooth + nSlot);
    }

    Piece added, all(body, {}, FirstBodyFace);
    // Each face of the body gets a number of its own, so that its shading can be found again after
    // the cuts.
    std::iota(all.origins.begin(), all.origins.end(), FirstBodyFace);
    // Brackets and teeth are united without the body first, so that what the gum covers can be
    // told from what the teeth cover.
    if (!UniteAll(pieces, added))
        return {};
    StepProgress();
    const BaseAreas whole = MeasureBases(added);
    if (!all.Unite(added))
        return {};
    StepProgress();
    const BaseAreas left = MeasureBases(all);
    // A whole jaw covers their bonding faces.
    constexpr double LeastSeen = 0.75, MostUnbonded = 0.5;
    const auto getSeen = [](const BaseAreas& areas, uint32_t nSlot) {
        return areas[nSlot] + areas[FirstBond + nSlot];
    };
    // Only warnings come from here; the model is made all the same. With a bonded area of 10, more
    // than 5 left open puts the bracket off its tooth. If 20 of a base was seen without the gum
    // and 14 is with it, 14 is less than 15 and the bracket lies in the gum. A slot gets at most
    // one of the two warnings.
    for (const uint32_t nSlot : jaw.brackets) {
        const Brackets::ToothBracket& bracket = *pGeometry->GetBrackets().GetToothBracket(nSlot);
        if (left[FirstBond + nSlot] > MostUnbonded * bonds[nSlot] || bracket.StandsBesideTooth() ||
            (bracket.StandsOverEdge() && !bracket.IsMolar()))
            jaw.offTooth.push_back(nSlot);
        else if (body.typeCode != code && getSeen(left, nSlot) < LeastSeen * getSeen(whole, nSlot))
            jaw.inGum.push_back(nSlot);
    }

    auto pModel = Utils::MakeRef<GeometryObject>(pGeometry);
    pModel->vecVertices.reserve(all.points.size());
    for (const Math::Point& p : all.points)
        pModel->vecVertices.emplace_back(p);
    const Face flat;
    pModel->vecFaces.reserve(all.faces.size());
    for (size_t i = 0; i < all.faces.size(); ++i) {
        // A face is shaded as the one that it was cut from; brackets have edges.
        const uint32_t nOrigin = all.origins[i];
        const Face& parent = nOrigin >= FirstBodyFace ? body.vecFaces[nOrigin - FirstBodyFace]
                             : nOrigin >= FirstTooth  ? teeth[nOrigin - FirstTooth]->vecFaces.front()
                                                      : flat;
        // Copies all that the parent face holds and then replaces only its vertices.
        pModel->vecFaces.emplace_back(parent).nVertices = all.faces[i];
    }
    // Comes after the shading, because removing faces would break the match between the model's
    // faces and their origins.
    if (const std::vector<uint32_t> loose = TidyParts(*pModel, all.origins); !loose.empty()) {
        SetFailure(QCoreApplication::translate("Geometry",
                                               "These teeth or their brackets don't touch the model: %1.")
                       .arg(Brackets::ListTeeth(loose))
                       .toStdWString());
        return {};
    }
    pModel->GeometryChanged();
    TakeOverState(*pModel, body);
    // Set after TakeOverState, so that nothing taken from the body replaces it. A model made from
    // gum thereby becomes a jaw model.
    pModel->SetType(code);
    pModel->AssignName(bUpper ? UpperName : LowerName);
    pModel->parameters.visible = true;
    pModel->parameters.handleDisplacements.clear();
    // The warnings go into the model's origin, so they stay with it after the job.
    if (const QStringList faults = Describe({&jaw, 1}); !faults.isEmpty())
        SetOrigin(*pModel, OtherWork{faults.join('\n').toStdWString()}, jaw.pBody);
    return KeepSolid(pModel, body);
}

void GeometryJobThermalBrackets::DoThreadJob()
{
    if (!GatherBrackets())
        return;
    // Two steps for each of the two jaws: one when its pieces are united, one when the body is.
    // With 14 brackets in each jaw the range is 32.
    constexpr size_t Booleans = 4;
    SetProgressRange(0, static_cast<int>(jaws[0].brackets.size() + jaws[1].brackets.size() + Booleans));
    try {
        // Each jaw writes to its own entry, and the first is the upper one.
        Utils::ForBlocks(jaws.size(), 1, [this](size_t i, size_t) {
            if (jaws[i].pBody)
                jaws[i].pResult = MakeModel(jaws[i], i == 0);
        });
    } catch (const std::bad_alloc&) {
        // The jaws concerned have no result then, which the loop below turns into a failure.
        Utils::Log("GeometryJobThermalBrackets::DoThreadJob Memory error");
    }
    for (const Jaw& jaw : jaws) {
        // Asks for success first, so that a more exact reason from MakeModel isn't overwritten.
        if (jaw.pBody && !jaw.pResult && IsSucceeded())
            SetFailure(QCoreApplication::translate("Geometry", "The brackets can't be united with \"%1\".")
                           .arg(GetShownName(*jaw.pBody))
                           .toStdWString());
    }
}

QStringList GeometryJobThermalBrackets::Describe(std::span<const Jaw> jaws)
{
    QStringList lines;
    // Gathers one kind of fault over all jaws given, so that it takes a single line at most. The
    // texts are only marked for translation where they are passed, and translated here.
    const auto add = [&](std::vector<uint32_t> Jaw::*pBrackets, const char* text) {
        std::vector<uint32_t> brackets;
        for (const Jaw& jaw : jaws)
            std::ranges::copy(jaw.*pBrackets, std::back_inserter(brackets));
        if (!brackets.empty())
            lines << QCoreApplication::translate("Geometry", text).arg(Brackets::ListTeeth(brackets));
    };
    add(&Jaw::offTooth,
        QT_TRANSLATE_NOOP("Geometry", "The brackets of these teeth stand half off them: %1. Open a study in "
                                      "which they stand on their teeth."));
    add(&Jaw::inGum,
        QT_TRANSLATE_NOOP("Geometry", "The brackets of these teeth lie partly in the gum, and a tray won't "
                                      "hold them well: %1. Open a study in which they stand nearer to the "
                                      "biting edges."));
    return lines;
}

void GeometryJobThermalBrackets::Finish()
{
    // After a failure the document stays as it was, even if one of the jaws has a result.
    if (!IsSucceeded())
        return;
    auto pSet = std::make_unique<History::HistorySet>();
    // Must come before the change below, so that undo brings the old value back.
    pGeometry->RecordParameters(pSet.get());
    pGeometry->parameters.nBracketTooth = Types::NoTooth;
    // Brackets that weren't accepted lose their place, in the same undo step.
    for (const uint32_t nSlot : leftOut_) {
        Brackets::ToothBracket& bracket = *pGeometry->GetBrackets().GetToothBracket(nSlot);
        bracket.RecordState(pSet.get());
        bracket.data.placed = false;
    }
    for (const Jaw& jaw : jaws) {
        if (!jaw.pResult)
            continue;
        // They are part of the model now and no longer set; NameThermalModel relies on this.
        for (const uint32_t nSlot : jaw.brackets)
            pGeometry->GetBrackets().GetToothBracket(nSlot)->SetBracketSet(false, pSet.get(), false);
        const auto isOfJaw = jaw.pResult->IsUpperJawObject() ? Types::IsUpper : Types::IsLower;
        // Goes through a copy of the list, since removing objects changes the list itself. The
        // body is spared, as ReplaceObjects needs it below to put the result in its place.
        for (const GeometryObjectRef& pObject : std::vector(pGeometry->vObjects)) {
            // Attachments go with their teeth.
            if (isOfJaw(pObject->typeCode) && pObject->typeCode != jaw.pBody->typeCode &&
                !pObject->IsAttachment())
                pGeometry->RemoveGeometryObjectOfType(static_cast<uint32_t>(pObject->typeCode), pSet.get(),
                                                      false);
        }
        const Geometry::Replacement replacement(jaw.pBody, jaw.pResult);
        pGeometry->ReplaceObjects({&replacement, 1}, *pSet);
    }
    pGeometry->UnselectObject();
    FinishStep(std::move(pSet));
}

} // namespace Kiru::Geometry

namespace Kiru::Brackets
{

// Runs the job for callers that want the outcome at once. The message holds the remarks on the
// result after a success and the reason after a failure; the document is told of a change in both
// cases.
bool ThermalBracketJob(Geometry::Geometry& document, std::wstring& message, bool bOnlyAccepted)
{
    Geometry::GeometryJobThermalBrackets job(&document, bOnlyAccepted);
    job.Run(document.GetProgress(),
            QCoreApplication::translate("Geometry", "Create model for termoforming...").toStdWString());
    message = job.IsSucceeded() ? job.DescribeResult().join('\n').toStdWString() : job.GetFailure();
    document.ObjectChanged();
    document.ObjectTransformChanged();
    return job.IsSucceeded();
}

} // namespace Kiru::Brackets
