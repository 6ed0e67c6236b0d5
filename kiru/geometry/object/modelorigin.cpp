/*
 * Keeps and searches the chain of works that led to a model, from the latest back to the earliest.
 * SetOrigin adds a link, and MoveOrigin gathers in its way how the model was moved after that. The
 * searches go back link by link and multiply these ways, so that what they return fits the model
 * as it stands now. PackFormer uses the same chain to tell which former models must keep their
 * meshes.
 */
#include "kiru/geometry/object/modelorigin.h"

#include "kiru/geometry/object/geometryobject.h"

#include <algorithm>
#include <utility>

namespace Kiru::Geometry
{

void SetOrigin(GeometryObject& model, ModelWork work, const GeometryObjectRef& pBefore)
{
    model.parameters.origin = std::make_shared<const ModelOrigin>(std::move(work), pBefore);
}

const ModelOrigin* GetOriginBefore(const ModelOrigin& origin)
{
    return origin.pBefore ? origin.pBefore->parameters.origin.get() : nullptr;
}

void MoveOrigin(GeometryObject& model, const Math::Matrix& matrix)
{
    // Origins are shared and constant, so a new one takes the place of the old, and whoever else
    // holds that one sees no change. The matrix stands first in the product because it is applied
    // after the earlier way.
    if (auto& pOrigin = model.parameters.origin)
        pOrigin = std::make_shared<const ModelOrigin>(pOrigin->work, pOrigin->pBefore,
                                                      Math::Product(matrix, pOrigin->way));
}

GeometryObject* FindMeshBefore(const ModelOrigin& origin)
{
    GeometryObject* pBefore = origin.pBefore;
    return pBefore && pBefore->UnpackMesh() && pBefore->GetFaceCount() > 0 ? pBefore : nullptr;
}

GeometryObject& FindFirst(GeometryObject& model)
{
    // The walk goes from the latest origin to the earliest, so the list is tried from its back.
    // Where the earliest model has no mesh, the next later one is tried, and at last the model
    // itself is returned.
    std::vector<const ModelOrigin*> origins;
    for (const ModelOrigin* p = model.parameters.origin.get(); p; p = GetOriginBefore(*p))
        origins.push_back(p);
    for (; !origins.empty(); origins.pop_back()) {
        if (GeometryObject* pFirst = FindMeshBefore(*origins.back()))
            return *pFirst;
    }
    return model;
}

void PackFormer(GeometryObject& former, GeometryObject& present)
{
    // Say C was made from B by hand, and B from A by planes. With B as the former and C as the
    // present model, B is packed, but A keeps its mesh because the planes could be applied to it
    // again.
    std::vector<const GeometryObject*> needed{&present};
    for (const ModelOrigin* p = present.parameters.origin.get(); p; p = GetOriginBefore(*p)) {
        // What a hand has changed isn't begun from anew.
        if (!std::holds_alternative<OtherWork>(p->work))
            needed.push_back(p->pBefore);
    }
    auto undoModel = former.undoModel;
    for (GeometryObject* pModel = &former; pModel;) {
        if (std::ranges::find(needed, pModel) == needed.end()) {
            // Each packing starts with the undoModel that the one before it left, so it is set
            // before PackMesh and read back after it. The present model gets the last one.
            pModel->undoModel = undoModel;
            pModel->PackMesh();
            undoModel = pModel->undoModel;
        }
        const ModelOrigin* pOrigin = pModel->parameters.origin.get();
        pModel = pOrigin ? pOrigin->pBefore.get() : nullptr;
    }
    present.undoModel = undoModel;
}

bool IsTurn(const Math::Matrix& way)
{
    constexpr Math::Vector Arrow(1, 2, 3);
    constexpr double Rounded = 0.01;
    // Taking away the moved zero point cancels the shift. A shift by (5, 0, 0) gives (6, 2, 3) -
    // (5, 0, 0), the arrow itself, so it is no turn; half a turn about z gives (-1, -2, 3) and is
    // one.
    return !(Math::Point(Arrow) * way - Math::Point() * way).IsNear(Arrow, Rounded);
}

void MoveWork(ModelWork& work, const Math::Matrix& way)
{
    const auto move = [&way](Math::Point& p) { p = p * way; };
    std::visit(
        [&](auto& known) {
            // The branch is chosen by the names of the members, not by the type. A new kind of
            // work with points also needs plasterEdge and way, and one that has none of these
            // members is left as it is.
            if constexpr (requires { known.points; }) {
                std::ranges::for_each(known.points, move);
                std::ranges::for_each(known.plasterEdge, move);
                known.way = Math::Product(way, known.way);
            } else if constexpr (requires { known.planes; }) {
                for (Math::Plane& plane : known.planes) {
                    const Math::Point place = plane.ptOrigin * way;
                    // The normal is found from its moved tip and its moved foot, so that it turns
                    // with the way but takes no shift.
                    plane.SetFromPointAndNormal(place, (plane.ptOrigin + plane.vNormal) * way - place);
                }
            } else if constexpr (requires { known.places; }) {
                std::ranges::for_each(known.places, move);
            } else if constexpr (requires { known.frame; }) {
                move(known.place);
                // The place has taken the shift already, so the frame gets only the turn. Its
                // inverse is applied before the old frame: a direction that turned with the model
                // gives the same result as before.
                Math::Matrix turn = way;
                turn.m[12] = turn.m[13] = turn.m[14] = 0;
                known.frame.Multiply(Math::Inverse(turn));
            }
        },
        work);
}

std::optional<ModelWork> FindWorkOfKind(const GeometryObject& model, size_t nKind)
{
    Math::Matrix way;
    for (const ModelOrigin* p = model.parameters.origin.get(); p; p = GetOriginBefore(*p)) {
        // The way of this link counts too, since the model was moved by it after the work. The
        // earlier movement is applied first.
        way.Multiply(p->way);
        if (p->work.index() != nKind)
            continue;
        std::optional<ModelWork> found(p->work);
        MoveWork(*found, way);
        return found;
    }
    return {};
}

ModelScan FindScan(const GeometryObject& model)
{
    ModelScan found;
    Math::Matrix way;
    for (const ModelOrigin* p = model.parameters.origin.get(); p; p = GetOriginBefore(*p)) {
        way.Multiply(p->way);
        if (!std::holds_alternative<BaseWork>(p->work))
            continue;
        // The search doesn't stop here: of several bases, the earliest whose model still has a
        // mesh wins.
        if (GeometryObject* pScan = FindMeshBefore(*p))
            found = {pScan, way};
    }
    return found;
}

std::optional<Math::Matrix> FindWaySinceBase(const GeometryObject& model)
{
    Math::Matrix way;
    for (const ModelOrigin* p = model.parameters.origin.get(); p; p = GetOriginBefore(*p)) {
        way.Multiply(p->way);
        // The way leads from the scan to the present, and that of the base from the scan to where
        // it got the base. Undoing the latter first leaves what came since: with shifts of 8 and 5
        // along one axis, 3.
        if (const auto* pBase = std::get_if<BaseWork>(&p->work))
            return Math::Product(way, Math::Inverse(pBase->way));
        if (std::holds_alternative<PlaneWork>(p->work))
            return way;
    }
    return {};
}

} // namespace Kiru::Geometry
