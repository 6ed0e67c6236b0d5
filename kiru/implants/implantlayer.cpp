/*
 * Turns layer profiles into triangle meshes, and draws, picks and exports them. GenerateMesh
 * checks the profile, has Revolve build the arrays and moves them into the mesh; the setters leave
 * the mesh alone, so it is out of date until the next GenerateMesh. MeshChanged drops or renews
 * what is derived from the arrays, while the vertex buffer and the face hierarchy are built again
 * by the first draw or pick that needs them. A mesh that came with the case takes another path:
 * GetStoredMeshObject unpacks it once and keeps it beside the generated one.
 */
#include "kiru/implants/implantlayer.h"

#include "kiru/geometry/object/meshbuffer.h"
#include "kiru/geometry/object/stlxcontainer.h"
#include "kiru/implants/revolvedmesh.h"
#include "kiru/opengl/vertexbuffer.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/utils/log.h"
#include "kiru/utils/replacingfile.h"
#include "kiru/utils/stringutils.h"

#include <algorithm>
#include <cstring>
#include <numeric>

namespace Kiru::Implants
{

namespace
{

constexpr double Limit = 1000;
/// A safety zone has one for each twentieth of a millimetre at most.
constexpr size_t MostSections = 25000;

bool IsSmall(double dValue)
{
    // NaN fails the comparison as infinity does, so the checks built on this refuse both.
    return std::abs(dValue) < Limit;
}

} // namespace

ImplantMesh::ImplantMesh() = default;
ImplantMesh::~ImplantMesh() = default;

void ImplantMesh::MeshChanged()
{
    // Both were built from the old arrays. If they were kept, the screen would show the former
    // shape and a pick would look up faces that may be gone.
    pVertexBuffer_.reset();
    hierarchy_.reset();
    CalculateBoundingBox();
    Geometry::CalculateMeshNormals(vecVertices, vecFaces);
}

void ImplantMesh::CalculateBoundingBox()
{
    boundingBox.Set(vecVertices.empty() ? Math::Point() : vecVertices.front().ptPosition);
    for (const Geometry::Vertex& vertex : vecVertices)
        boundingBox.Extend(vertex.ptPosition);
}

void ImplantMesh::OGLDraw()
{
    using OpenGL::VertexBuffer;
    constexpr uint32_t Arrays = VertexBuffer::Vertices | VertexBuffer::Normals;
    if (vecFaces.empty())
        return;
    if (!pVertexBuffer_) {
        auto pBuffer = std::make_unique<VertexBuffer>();
        if (!pBuffer->Allocate(Arrays, GetFaceCount()))
            return;
        size_t nNext = 0;
        for (const Geometry::Face& face : vecFaces) {
            for (const uint32_t nVertex : face.nVertices) {
                const Geometry::Vertex& vertex = vecVertices[nVertex];
                std::memcpy(pBuffer->GetArray(VertexBuffer::Vertices) + nNext, &vertex.ptPosition,
                            sizeof(Math::Point));
                // Corners are written out face by face and not shared, since a flat face needs its
                // own normal at a vertex where a smooth one takes the vertex normal.
                std::memcpy(pBuffer->GetArray(VertexBuffer::Normals) + nNext,
                            face.nSmooth ? &vertex.vNormal : &face.vNormal, sizeof(Math::Vector));
                nNext += 3;
            }
        }
        pBuffer->SetTriangleCount(GetFaceCount());
        pBuffer->Upload();
        pVertexBuffer_ = std::move(pBuffer);
    }
    pVertexBuffer_->OGLRender(Arrays);
}

bool ImplantMesh::Pick(float x, float y, const Math::Matrix& toDevice, float& fDepth, Geometry::PickHit& hit,
                       const Geometry::PickFilter& accept)
{
    if (vecFaces.empty())
        return false;
    if (!hierarchy_)
        hierarchy_.emplace(Geometry::MakeFaceHierarchy(vecVertices, vecFaces));
    return Geometry::PickFace(*hierarchy_, vecVertices, vecFaces, x, y, toDevice, fDepth, hit, accept);
}

void ImplantLayer::SetLengths(std::vector<double> lengths)
{
    vecLengths = std::move(lengths);
    nSections = static_cast<uint32_t>(vecLengths.size());
}

void ImplantLayer::SetSegments(int nCount)
{
    // Clearing the lowest bit rounds down: 37 becomes 36, and 5 is first raised to 10. AddCap
    // builds its inner ring only on an even count.
    nSegments = static_cast<uint32_t>(std::clamp(nCount, 10, 360) & ~1);
}

void ImplantLayer::SetInnerRadius(double dRadius)
{
    dInnerRadius = dRadius;
    bHollow = true;
}

double ImplantLayer::GetLength() const
{
    return std::accumulate(vecLengths.begin(), vecLengths.end(), 0.0);
}

double ImplantLayer::GetMaxRadius() const
{
    return vecRadii.empty() ? 0 : std::ranges::max(vecRadii);
}

bool ImplantLayer::IsProfileSound() const
{
    // Absolute values are summed so that a negative length can't cancel a long one: 900 and -900
    // give 1800 and are refused. One NaN spoils the sum and fails too.
    double dWay = 0;
    for (const double dLength : vecLengths)
        dWay += std::abs(dLength);
    // Three sections need four radii, one for each end. The tilt offset has a check of its own
    // because the tangent grows without bound towards 90 degrees, an angle that is itself small
    // enough to pass.
    return nSections == vecLengths.size() && nSections <= MostSections &&
           (nSections == 0 || vecRadii.size() == nSections + 1) && std::ranges::all_of(vecRadii, IsSmall) &&
           std::ranges::all_of(std::array{dWay, dTopDepth, dTiltAngle, dRotation, dInnerRadius}, IsSmall) &&
           IsSmall(GetTiltOffset(*this));
}

bool ImplantLayer::GenerateMesh()
{
    if (!IsProfileSound())
        return false;
    Geometry::MeshArrays mesh = Revolve(*this, nSegments, dAngleOffset);
    vecVertices = std::move(mesh.vertices);
    vecFaces = std::move(mesh.faces);
    MeshChanged();
    return true;
}

ImplantMesh* ImplantLayer::GetStoredMeshObject()
{
    if (!pStoredMeshObject_ && !storedMesh.empty()) {
        pStoredMeshObject_ = std::make_unique<ImplantMesh>();
        ImplantMesh& mesh = *pStoredMeshObject_;
        const auto isNear = [](const Geometry::Vertex& vertex) {
            return IsSmall(vertex.ptPosition.Length());
        };
        // A vertex 1000 or more from the origin empties the mesh, but the object stays, so later
        // calls return it without unpacking again.
        if (Geometry::ReadMeshBuffer(storedMesh, mesh) && !std::ranges::all_of(mesh.vecVertices, isNear)) {
            mesh.vecVertices.clear();
            mesh.vecFaces.clear();
        }
        mesh.MeshChanged();
    }
    return pStoredMeshObject_.get();
}

void ImplantLayer::CopyFrom(const ImplantLayer& other)
{
    static_cast<LayerProfile&>(*this) = other;
    // The unpacked mesh belongs to the bytes just replaced; the next GetStoredMeshObject unpacks
    // the new ones.
    pStoredMeshObject_.reset();
}

void GuidingLayer::CopyFrom(const ImplantLayer& other)
{
    ImplantLayer::CopyFrom(other);
    if (const auto* pSleeve = dynamic_cast<const GuidingLayer*>(&other)) {
        bDoubleSleeve = pSleeve->bDoubleSleeve;
        fSleeveSpacing = pSleeve->fSleeveSpacing;
    }
}

std::vector<Math::Matrix> GuidingLayer::GetSleeveMatrices() const
{
    // The mesh is turned already. The service has always got its sleeves turned twice.
    Math::Matrix turn;
    turn.RotateZ(static_cast<float>(dRotation));
    std::vector matrices(bDoubleSleeve ? 2 : 1, turn);
    if (bDoubleSleeve) {
        matrices[0].Translate(fSleeveSpacing / 2, 0, 0);
        matrices[1].Translate(-fSleeveSpacing / 2, 0, 0);
    }
    return matrices;
}

bool GuidingLayer::ExportToSTL(Utils::Progress*)
{
    Utils::ReplacingFile file(wsExportPath);
    if (!file.isOpen()) {
        Utils::Log("GeometryObject::ExportToSTL Can not open file '%s' for writting",
                   StringUtils::ToUtf8(wsExportPath).c_str());
        return false;
    }
    std::vector<Math::Matrix> places = GetSleeveMatrices();
    for (Math::Matrix& place : places)
        place = Product(worldMatrix, place);
    std::vector<unsigned char> container;
    // The chain stops at the first failure, so Commit runs only after the whole container is
    // packed and written.
    return Geometry::PackStlContainer(*this, places, Geometry::SleeveContainer, container) &&
           file.Write({reinterpret_cast<const char*>(container.data()), container.size()}) && file.Commit();
}

} // namespace Kiru::Implants
