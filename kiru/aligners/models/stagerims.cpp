/*
 * Sorts the faces of each tooth and gum mesh into those apart from the other parts, those hidden
 * inside one and the rims between. The constructor does it all: it places the vertices, grades
 * each one against the cells of the parts near it, and hands the grades to SortFaces. FindDepth
 * serves this grading and can be asked about other places later. The parts keep plain pointers to
 * the cells of the recipe, so these have to outlive the object.
 */
#include "kiru/aligners/models/stagerims.h"

#include "kiru/utils/parallel.h"

#include <algorithm>

namespace Kiru::Aligners
{

using Geometry::SolidCells;

std::vector<Math::Point> PlaceVertices(const Geometry::GeometryObject& mesh, const Math::Matrix& place)
{
    std::vector<Math::Point> points;
    points.reserve(mesh.vecVertices.size());
    for (const Geometry::Vertex& vertex : mesh.vecVertices)
        points.push_back(vertex.ptPosition * place);
    return points;
}

StageRims::Part::Part(const StagePart& part, const Math::BoundingBox& ofPoints)
    : box(ofPoints), toPart(Math::Inverse(part.place)), pCells(part.pCells.get())
{
    // Cells reach beyond the surface they cover. Without this margin Find would answer 0 for
    // places in the outermost ones.
    box.Inflate(2 * SolidCells::Size);
}

StageRims::StageRims(const StageRecipe& recipe) : cut_(recipe.cut)
{
    for (const StagePart& recess : recipe.recesses)
        recesses_.emplace_back(recess, recess.pMesh->CalculateTransformedBoundBox(recess.place));
    std::vector<const StagePart*> parts;
    // Teeth first, then the gum: this order makes the part numbers, and the test for a tooth below
    // relies on it.
    for (const auto* pList : {&recipe.teeth, &recipe.gingiva})
        std::ranges::transform(*pList, std::back_inserter(parts), [](const auto& part) { return &part; });
    // Sized beforehand, so that each parallel block writes only to the elements of its own part.
    points_.resize(parts.size());
    boxes_.resize(parts.size());
    faces_.resize(parts.size());
    shared_.resize(parts.size());
    Utils::ForBlocks(parts.size(), 1, [&](size_t i, size_t) {
        points_[i] = PlaceVertices(*parts[i]->pMesh, parts[i]->place);
        // A mesh without vertices throws here.
        boxes_[i].Set(points_[i].at(0));
        for (const Math::Point& p : points_[i])
            boxes_[i].Extend(p);
    });
    // All parts must stand before the next pass, where each is compared with the others.
    for (size_t i = 0; i < parts.size(); ++i)
        parts_.emplace_back(*parts[i], boxes_[i]);

    Utils::ForBlocks(parts.size(), 1, [&](size_t nPart, size_t) {
        std::vector<size_t> others;
        for (size_t i = 0; i < parts.size(); ++i) {
            if (i != nPart && parts_[i].box.Overlaps(boxes_[nPart]))
                others.push_back(i);
        }
        const bool bTooth = nPart < recipe.teeth.size();
        std::vector<uint8_t> places = parts_[nPart].pCells->GetLargeCorners();
        for (size_t v = 0; v < places.size(); ++v) {
            const Math::Point& place = points_[nPart][v];
            const bool bRim = places[v] || (bTooth && IsCut(place, true));
            // A depth of 0 or 1 is at once the value of Apart or Hidden, so the order of that enum
            // matters. No answer means Rim.
            places[v] = static_cast<uint8_t>(bRim ? Rim : FindDepth(place, others, true).value_or(Rim));
        }
        SortFaces(nPart, *parts[nPart]->pMesh, places);
    });
}

void StageRims::SortFaces(size_t nPart, const Geometry::GeometryObject& mesh, std::span<const uint8_t> places)
{
    std::vector<uint8_t> seen(places.size());
    for (std::vector<uint32_t>& faces : faces_[nPart])
        faces.reserve(mesh.vecFaces.size());
    for (uint32_t f = 0; f < mesh.vecFaces.size(); ++f) {
        const auto& [a, b, c] = mesh.vecFaces[f].nVertices;
        // Corners graded Apart, Apart, Hidden make a rim face, since it must pass through a
        // surface somewhere.
        const bool bSame = places[a] == places[b] && places[b] == places[c];
        const FacePlace place = bSame ? FacePlace{places[a]} : Rim;
        faces_[nPart][place].push_back(f);
        for (const uint32_t v : {a, b, c})
            seen[v] |= 1 << place;
    }
    for (uint32_t v = 0; v < seen.size(); ++v) {
        // Apart sets bit 1 and Rim bit 4, so a shared vertex has 5. One graded Hidden has only
        // hidden and rim faces around it and never gets there.
        if (seen[v] == (1 << Rim | 1 << Apart))
            shared_[nPart].push_back(v);
    }
}

bool StageRims::IsCut(const Math::Point& place, bool bRecessed) const
{
    const auto isNear = [&place](const Part& recess) { return recess.Find(place) != 0; };
    // The plane is positive on the side that goes; the limit lies one cell before it, on the side
    // that stays.
    return (cut_ && cut_->Evaluate(place) > -SolidCells::Size) ||
           (bRecessed && std::ranges::any_of(recesses_, isNear));
}

std::optional<int> StageRims::FindDepth(const Math::Point& place, std::span<const size_t> parts,
                                        bool bRecessed) const
{
    uint8_t nDepth = 0;
    for (const size_t i : parts)
        nDepth = std::max(nDepth, parts_[i].Find(place));
    // The maximum lets one uncertain part outweigh the rest. A place inside a part but near a cut
    // gets no answer either, as the cut may lay it bare.
    if (nDepth == SolidCells::Uncertain || (nDepth > 0 && IsCut(place, bRecessed)))
        return {};
    return nDepth;
}

} // namespace Kiru::Aligners
