#pragma once

#include "kiru/math/meshrecords.h"

#include <QImage>

#include <string>
#include <vector>

namespace Kiru::Math
{
struct Matrix;
}

namespace Kiru::Utils
{
class Progress;
}

namespace Kiru::Geometry
{

/// A triangle mesh in the form in which it is drawn, picked and exported.
class Renderable
{
public:
    Renderable() = default;
    virtual ~Renderable();
    Renderable(const Renderable&) = delete;
    Renderable& operator=(const Renderable&) = delete;

    /// Writes binary STL to the export path. A failure leaves the old file as it was.
    virtual bool ExportToSTL(Utils::Progress* pProgress);
    /// The content of a .stlx file: the mesh in the world, compressed and scrambled for the production
    /// service. Empty on failure.
    bool GetStlData(std::vector<unsigned char>& container) const;
    virtual int GetRenderKind() const { return 0; }
    virtual int GetTypeCode() const { return 0; }
    virtual Math::Matrix& GetWorldMatrix(Math::Matrix& out) const = 0;

    /// Fresh arrays; the old one survives a failure.
    bool CreateVertices(unsigned int nCount);
    bool CreateFaces(unsigned int nCount);
    bool CreateTextureCooridnates(unsigned int nCount);

    void LoadTexture(const std::wstring& path);
    void SetTexture(const QImage& image);
    /// A picture file. It is decoded when it is first drawn, and saved as these very bytes.
    void SetEncodedTexture(const std::string& bytes);
    /// Those bytes, or a JPEG of a picture that came otherwise; false when that can't be made.
    bool GetEncodedTexture(std::string& bytes) const;
    void CopyTextureFrom(const Renderable& source);
    /// Needs the GL context.
    void UploadTexture();
    /// The same unless it is done, or there is no picture.
    void PrepareTexture();

    uint32_t GetVertexCount() const { return static_cast<uint32_t>(vecVertices.size()); }
    uint32_t GetFaceCount() const { return static_cast<uint32_t>(vecFaces.size()); }

    /// Every index of every face is below the number of vertices.
    std::vector<Vertex> vecVertices;
    std::vector<Face> vecFaces;
    /// Empty, or one for each face.
    std::vector<FaceTexCoords> vecTexCoords;
    std::wstring wsExportPath;
    QImage imgTexture;
    uint32_t nTextureName = 0;

private:
    QByteArray encodedTexture_;
    bool bDecodingPending_ = false;
};

} // namespace Kiru::Geometry
