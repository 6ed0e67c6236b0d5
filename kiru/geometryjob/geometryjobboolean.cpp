/*
 * Cuts or joins two mesh objects and builds a new object out of the outcome. SetOperands stores
 * the pointers and the operation code, DoThreadJob copies both meshes into one shared frame and
 * gives them to Mesh::ComputeBoolean, and MakeResult turns the points, faces and parent numbers
 * that come back into an object. That object waits in pResult until TakeResult moves it out. The
 * shared frame is the world, or that of the first operand after IgnorePlaces, so bPlaced decides
 * both how the operands go in and which matrix the result gets.
 */
#include "kiru/geometryjob/geometryjobboolean.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/scene/jawmotiontransform.h"
#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/surface/edgetable.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/reservefresh.h"
#include "kiru/utils/tickcount.h"

#include <exception>

namespace Kiru::Geometry
{

namespace
{

constexpr size_t BlockSize = 8192;

/// Where the object stands in the world.
Math::Matrix GetPlace(const Geometry& document, const GeometryObject& object)
{
    Math::Matrix world, placement;
    // The jaw motion, the matrix of the document and the object's own transform are joined in this
    // order. Matrix products don't commute, so swapping two of them would put the object
    // elsewhere.
    JawMotionTransform(&document, JawMotionTransform::All).GetObjectMatrix(world, &object);
    world.Multiply(document.parameters.documentMatrix);
    world.Multiply(object.GetTransform(placement));
    return world;
}

// Copies of the points and faces of an operand: the points have to be multiplied by the place, and
// the operand itself must stay as it is.
class PlacedMesh
{
public:
    PlacedMesh(const GeometryObject& object, const Math::Matrix& place)
        : points_(object.GetVertexCount()), faces_(object.GetFaceCount())
    {
        // Both arrays have their full size before the blocks start, and a block writes the indices
        // from begin to end and no others, so the threads need no lock.
        Utils::ForBlocks(points_.size(), BlockSize, [&](size_t begin, size_t end) {
            for (size_t i = begin; i < end; ++i)
                points_[i] = object.vecVertices[i].ptPosition * place;
        });
        Utils::ForBlocks(faces_.size(), BlockSize, [&](size_t begin, size_t end) {
            for (size_t i = begin; i < end; ++i)
                faces_[i] = object.vecFaces[i].nVertices;
        });
    }

    operator Mesh::BooleanOperand() const { return {points_, faces_}; }

private:
    Utils::WorkArray<Math::Point> points_;
    Utils::WorkArray<std::array<uint32_t, 3>> faces_;
};

/// Whether two faces meet at every edge.
bool IsWhole(const GeometryObject& object)
{
    // One side means a border, three or more mean that several sheets meet in the edge. Neither
    // belongs to a closed surface.
    const auto isOpen = [](uint32_t, uint32_t, std::span<const FaceSide> sides) { return sides.size() != 2; };
    bool bWhole = true;
    EdgeTable(object.vecFaces, object.GetVertexCount())
        .VisitEdges(isOpen, [&](uint32_t, uint32_t, std::span<const FaceSide>) { bWhole = false; });
    return bWhole;
}

} // namespace

GeometryJobBoolean::GeometryJobBoolean(Geometry* pDocument, double dLength)
    : GeometryJob(pDocument), dTolerance(dLength)
{
}

// Null is accepted here; DoThreadJob then ends at once.
void GeometryJobBoolean::SetOperands(const GeometryObject* pFirstObject, const GeometryObject* pSecondObject,
                                     unsigned int nOperationCode)
{
    pFirst = pFirstObject;
    pSecond = pSecondObject;
    nOperation = nOperationCode;
}

void GeometryJobBoolean::DoThreadJob()
{
    // Nothing is marked as failed here, so the caller learns from a null TakeResult that there was
    // nothing to do.
    if (!pGeometry || !pFirst || !pSecond)
        return;
    const uint32_t start = Utils::GetTickCount();
    constexpr int Steps = 10;
    const Utils::ProgressGuard guard(pProgress, Steps);
    SetProgressRange(0, Steps);

    // Tells the log how far the job came: 1 while the operands are copied, 2 during the boolean
    // and the making of the result.
    int nPart = 1;
    try {
        const auto getPlace = [this](const GeometryObject& object) {
            return bPlaced ? GetPlace(*pGeometry, object) : Math::Matrix();
        };
        const PlacedMesh first(*pFirst, getPlace(*pFirst)), second(*pSecond, getPlace(*pSecond));
        nPart = 2;
        Mesh::BooleanResult result;
        if (!Mesh::ComputeBoolean(first, second, nOperation, dTolerance, result,
                                  [this] { StepProgress(); })) {
            SetSucceeded(false);
            return;
        }
        // No faces is a valid outcome, as when the second object swallows the first in a
        // subtraction. The job isn't marked as failed then, and pResult stays null.
        if (!result.faces.empty())
            MakeResult(result);
    } catch (const std::exception&) {
        Utils::Log("GeometryJobBoolean::DoThreadJob memory error %d", nPart);
        SetSucceeded(false);
        return;
    }
    Utils::Log("Boolean job time %d ms", static_cast<int>(Utils::GetTickCount() - start));
    StepProgress();
}

// Reads the faces of both operands again, so they must still be those that the boolean has seen.
void GeometryJobBoolean::MakeResult(const Mesh::BooleanResult& result)
{
    auto pObject = Utils::MakeRef<GeometryObject>(pGeometry);
    // One task fills the vertices, the other sizes the face array. The faces need their full
    // number first, because the blocks below write them by index.
    Utils::ForBlocks(2, 1, [&](size_t task, size_t) {
        if (task == 0) {
            Utils::ReserveFresh(pObject->vecVertices, result.points.size());
            for (const Math::Point& p : result.points)
                pObject->vecVertices.emplace_back(p);
        } else {
            Utils::ReserveFresh(pObject->vecFaces, result.faces.size());
            pObject->vecFaces.resize(result.faces.size());
        }
    });
    // Cut faces take after the face that they were cut from.
    Utils::ForBlocks(result.faces.size(), BlockSize, [&](size_t begin, size_t end) {
        const uint32_t firstCount = pFirst->GetFaceCount();
        for (size_t i = begin; i < end; ++i) {
            // Parents are numbered through both operands. If the first has 1000 faces, parent 999
            // is its last face and parent 1000 is face 0 of the second.
            const uint32_t parent = result.parentFaces[i];
            pObject->vecFaces[i] =
                parent < firstCount ? pFirst->vecFaces[parent] : pSecond->vecFaces[parent - firstCount];
            // The copied face still has the vertex numbers of its operand. They must be replaced
            // after the copy, or the face would point at unrelated vertices.
            pObject->vecFaces[i].nVertices = result.faces[i];
        }
    });

    if (bPlaced) {
        // The vertices stand in the world already: the matrix makes up for that of the document.
        pObject->parameters.matrix = pGeometry->parameters.documentMatrix;
        pObject->parameters.matrix.Invert();
    } else {
        // Here the points never left the coordinates of the first operand, so its matrix fits them
        // unchanged.
        pObject->parameters.matrix = pFirst->parameters.matrix;
    }
    pObject->parameters.colour = {1, 0, 0, pObject->parameters.colour.a};
    // Each of the two keeps one thread busy.
    bool bWhole = false;
    Utils::ForBlocks(2, 1, [&](size_t task, size_t) {
        if (task == 0)
            pObject->GeometryChanged();
        else
            bWhole = IsWhole(*pObject);
    });
    pObject->CalculateAxes();
    // CheckMeshEdges is asked only if IsWhole found an edge without exactly two sides. A mesh that
    // fails both is logged and still handed over.
    if (!bWhole && !pObject->CheckMeshEdges(false))
        Utils::Log("Boolean object mesh error");
    pObject->SetType(static_cast<int>(pGeometry->GetNextFreeTypeCode()));
    Utils::Log("Triangles in object: %d", static_cast<int>(pObject->GetFaceCount()));
    // Set last: if a step above throws, DoThreadJob marks the failure and no half-made object gets
    // into pResult.
    pResult = std::move(pObject);
}

} // namespace Kiru::Geometry
