#pragma once

#include "kiru/math/meshrecords.h"

#include <cstddef>
#include <cstdint>
#include <memory>
#include <vector>

namespace Kiru::Geometry
{

/// All that a mesh consists of.
struct WholeMesh : MeshArrays {
    std::vector<FaceTexCoords> texCoords;
};

/// A mesh that waits to come back just as it was, every bit of it. It holds no more than what it has other
/// than a similar one, which all that are like it share: a cut leaves most of a jaw as it found it.
class PackedMesh
{
public:
    /// The model may be null. A mesh that isn't like it becomes one itself. An exception leaves it as it is.
    PackedMesh(WholeMesh&& mesh, std::shared_ptr<const WholeMesh> pModel);

    WholeMesh Unpack() const;
    /// For those that are packed next.
    const std::shared_ptr<const WholeMesh>& GetModel() const { return pModel_; }
    /// In bytes, without the model.
    size_t GetSize() const;

private:
    /// Records that follow each other in the model too, or that it doesn't have.
    struct Run {
        uint32_t nFirst;
        uint32_t nCount;
    };
    /// What the program notes on faces in passing, and what is the same for many of them.
    struct FaceNotes {
        uint32_t nCount;
        uint32_t nSpare;
        uint8_t nFlags;
        uint8_t nRegion;
        uint8_t nSmooth;
    };
    template <typename Record>
    struct Own {
        uint32_t nPlace;
        Record record;
    };

    static void Append(std::vector<Run>& runs, uint32_t nSource);
    void PackVertices(const WholeMesh& mesh, const std::vector<uint32_t>& sources);
    void PackFaces(const WholeMesh& mesh, const std::vector<uint32_t>& sources);
    void PackNotes(const WholeMesh& mesh);

    std::shared_ptr<const WholeMesh> pModel_;
    bool bTextured_;
    std::vector<Run> vertexRuns_;
    std::vector<Run> faceRuns_;
    std::vector<FaceNotes> faceNotes_;
    std::vector<Own<Vertex>> vertices_;
    std::vector<Own<Face>> faces_;
    std::vector<Own<FaceTexCoords>> texCoords_;
};

} // namespace Kiru::Geometry
