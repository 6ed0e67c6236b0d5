#pragma once

#include "kiru/geometry/object/renderable.h"
#include "kiru/math/boundingbox.h"
#include "kiru/math/matrix.h"
#include "kiru/surface/facesearch.h"

#include <memory>
#include <optional>

namespace Kiru::OpenGL
{
class VertexBuffer;
}

namespace Kiru::Implants
{

/// A mesh of an implant, in its frame: the axis is z, and the implant grows down from the origin.
class ImplantMesh : public Geometry::Renderable
{
public:
    ImplantMesh();
    ~ImplantMesh() override;

    Math::Matrix& GetWorldMatrix(Math::Matrix& out) const override { return out = worldMatrix; }
    /// After every change of the arrays.
    void MeshChanged();
    /// All zero without vertices.
    void CalculateBoundingBox();
    /// In the current colour.
    void OGLDraw();
    /// The nearest face at (x, y) if it is nearer than the depth, which it sets.
    bool Pick(float x, float y, const Math::Matrix& toDevice, float& fDepth, Geometry::PickHit& hit,
              const Geometry::PickFilter& accept);

    Math::BoundingBox boundingBox;
    Math::Matrix worldMatrix;

private:
    std::unique_ptr<OpenGL::VertexBuffer> pVertexBuffer_;
    std::optional<Mesh::BoxHierarchy> hierarchy_;
};

/// What a layer is made from, and a file holds of it. Millimetres and degrees.
struct LayerProfile {
    uint32_t nSections = 0;
    /// Of the first ring below the origin.
    double dTopDepth = 0;
    /// At the ends of the sections, from the top down.
    std::vector<double> vecRadii;
    std::vector<double> vecLengths;
    /// Of the first section, towards x.
    double dTiltAngle = 0;
    /// Of the whole layer, about the axis.
    double dRotation = 0;
    bool bHollow = false;
    double dInnerRadius = 0;
    /// The implant makes it from other layers; it isn't saved.
    bool bGenerated = false;
    std::wstring strName;
    /// A packed mesh that came with the case.
    std::vector<unsigned char> storedMesh;
};

/// A body of revolution, or a tube.
class ImplantLayer : public ImplantMesh, public LayerProfile
{
public:
    void SetLengths(std::vector<double> lengths);
    void SetRadii(std::vector<double> radii) { vecRadii = std::move(radii); }
    /// An even number from 10 to 360.
    void SetSegments(int nCount);
    void SetAngleOffset(double dDegrees) { dAngleOffset = dDegrees; }
    void SetInnerRadius(double dRadius);
    void SetGenerated() { bGenerated = true; }
    bool IsGenerated() const { return bGenerated; }

    // 0 for an empty profile.
    double GetLength() const;
    double GetMaxRadius() const;
    double GetTopRadius() const { return vecRadii.empty() ? 0 : vecRadii.front(); }
    double GetBottomRadius() const { return vecRadii.empty() ? 0 : vecRadii.back(); }

    /// The counts fit, and all values and the whole length are finite and below 1000.
    bool IsProfileSound() const;
    /// Closed, and clockwise seen from outside. False, and no change, unless the profile is sound.
    bool GenerateMesh();
    /// Null without stored bytes; empty when they are no mesh.
    ImplantMesh* GetStoredMeshObject();
    /// Not the rings' angles, the matrix or the mesh.
    virtual void CopyFrom(const ImplantLayer& other);

    /// Of each ring.
    uint32_t nSegments = 40;
    double dAngleOffset = 0;

private:
    std::unique_ptr<ImplantMesh> pStoredMeshObject_;
};

/// The sleeve of the drill guide.
class GuidingLayer : public ImplantLayer
{
public:
    void CopyFrom(const ImplantLayer& other) override;
    /// Where the one or two sleeves stand in the frame of the implant.
    std::vector<Math::Matrix> GetSleeveMatrices() const;
    /// Not as STL, but in the container of the production service.
    bool ExportToSTL(Utils::Progress* pProgress) override;

    bool bDoubleSleeve = false;
    /// Between the two axes.
    float fSleeveSpacing = 14.5f;
};

} // namespace Kiru::Implants
