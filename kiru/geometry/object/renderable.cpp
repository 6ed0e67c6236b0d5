/*
 * Holds the arrays and the texture of a mesh, and writes the mesh as STL in blocks of faces. A
 * picture given as an image is uploaded at once, while encoded bytes wait until PrepareTexture
 * decodes and uploads them; bDecodingPending_ marks that state. Uploading calls OpenGL, and so
 * does the destructor once there is a texture, so both need the context to be current.
 */
#include "kiru/geometry/object/renderable.h"

#include "kiru/opengl/plainpicture.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/log.h"
#include "kiru/utils/picturebytes.h"
#include "kiru/utils/progress.h"
#include "kiru/utils/replacingfile.h"
#include "kiru/utils/stringutils.h"

#include <GL/gl.h>
#include <QBuffer>

#include <algorithm>
#include <cstring>
#include <new>
#include <stdexcept>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

/// The old array survives a failure.
template <typename T>
bool Renew(std::vector<T>& array, unsigned int nCount, const char* name)
{
    try {
        // The new array is complete before the swap, and holds fresh elements with nothing of the
        // old content. An impossible length ends in the handler below just as a lack of memory
        // does.
        std::vector<T> fresh(nCount);
        array.swap(fresh);
        return true;
    } catch (const std::exception&) {
        Utils::Log("Renderable::%s memory error [%u]", name, nCount);
        return false;
    }
}

/// Binary STL: 80 bytes of header and the number of triangles; then for each triangle its normal, three
/// corners and two bytes of attributes.
constexpr size_t HeaderSize = 84;
// Twelve floats make 48 bytes, and the attributes the other two.
constexpr size_t RecordSize = 50;
/// The progress moves after so many faces.
constexpr uint32_t FacesPerStep = 1000;

/// From the model's frame into the scanner's, a mirror image: x is negated, and so is the sense in which the
/// normal follows from the corners.
void WriteRecord(char* pRecord, const Face& face, const std::vector<Vertex>& vertices)
{
    // The corners keep their order, which runs the other way round in the mirror image. The
    // mirrored normal (-x, y, z) is therefore negated as well: (0, 0, 1) becomes (0, 0, -1).
    float values[12] = {face.vNormal.x, -face.vNormal.y, -face.vNormal.z};
    float* pValue = values + 3;
    for (uint32_t v : face.nVertices) {
        const Math::Point& p = vertices[v].ptPosition;
        *pValue++ = -p.x;
        *pValue++ = p.y;
        *pValue++ = p.z;
    }
    // Records of 50 bytes don't keep floats aligned, hence the copy. It fills 48 bytes and leaves
    // the attributes as the caller's buffer has them.
    std::memcpy(pRecord, values, sizeof values);
}

} // namespace

Renderable::~Renderable()
{
    if (nTextureName != 0)
        glDeleteTextures(1, &nTextureName);
}

bool Renderable::CreateVertices(unsigned int nCount)
{
    return Renew(vecVertices, nCount, "CreateVertices");
}

bool Renderable::CreateFaces(unsigned int nCount)
{
    return Renew(vecFaces, nCount, "CreateFaces");
}

bool Renderable::CreateTextureCooridnates(unsigned int nCount)
{
    return Renew(vecTexCoords, nCount, "CreateTextureCooridnates");
}

void Renderable::LoadTexture(const std::wstring& path)
{
    QImage image;
    if (image.load(QString::fromStdWString(path)))
        SetTexture(image);
}

void Renderable::SetTexture(const QImage& image)
{
    imgTexture = image.convertToFormat(QImage::Format_RGBA8888);
    // Old bytes would otherwise be saved instead of the new picture, and a pending decoding would
    // overwrite it.
    encodedTexture_.clear();
    bDecodingPending_ = false;
    UploadTexture();
}

void Renderable::SetEncodedTexture(const std::string& bytes)
{
    // This makes no OpenGL call. Until PrepareTexture runs, imgTexture still holds the former
    // picture.
    encodedTexture_ = QByteArray::fromStdString(bytes);
    bDecodingPending_ = true;
}

bool Renderable::GetEncodedTexture(std::string& bytes) const
{
    QByteArray encoded = encodedTexture_;
    // Bytes that were given go out untouched. With neither bytes nor a picture the result is
    // empty, and still a success.
    if (encoded.isEmpty() && !imgTexture.isNull()) {
        const ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
        const QSize limit(static_cast<int>(pSettings->MaxPicturesWidth),
                          static_cast<int>(pSettings->MaxPicturesHeight));
        // It is scaled when either side is over the limit, and keeps its proportions: 4000 x 1000
        // under a limit of 2000 x 2000 becomes 2000 x 500.
        const bool bScaled =
            !pSettings->DoNotCropPictures && imgTexture.size().boundedTo(limit) != imgTexture.size();
        const QImage picture =
            bScaled ? imgTexture.scaled(limit, Qt::KeepAspectRatio, Qt::SmoothTransformation) : imgTexture;
        QBuffer buffer(&encoded);
        // A quality of -1 is Qt's default, and 100 the best. The buffer writes into the local
        // copy, so the member stays as it is.
        if (!picture.save(&buffer, "JPG", bScaled ? -1 : 100))
            return false;
    }
    bytes = encoded.toStdString();
    return true;
}

void Renderable::CopyTextureFrom(const Renderable& source)
{
    // The texture name isn't copied, because each object deletes its own in the destructor.
    imgTexture = source.imgTexture;
    encodedTexture_ = source.encodedTexture_;
    bDecodingPending_ = source.bDecodingPending_;
}

void Renderable::PrepareTexture()
{
    // The mark is cleared before the decoding, so that bytes which can't be read are tried only
    // once. A decoded picture is uploaded even where a texture exists, since that one shows the
    // former picture.
    const bool bDecoded = std::exchange(bDecodingPending_, false);
    if (bDecoded)
        imgTexture = Utils::DecodePicture(encodedTexture_).convertToFormat(QImage::Format_RGBA8888);
    if ((bDecoded || nTextureName == 0) && !imgTexture.isNull())
        UploadTexture();
}

void Renderable::UploadTexture()
{
    if (nTextureName != 0)
        glDeleteTextures(1, &nTextureName);
    glGenTextures(1, &nTextureName);
    glBindTexture(GL_TEXTURE_2D, nTextureName);
    const QImage texture = OpenGL::FitTexture(imgTexture);
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, texture.width(), texture.height(), 0, GL_RGBA, GL_UNSIGNED_BYTE,
                 texture.constBits());
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
    // OpenGL's default for this filter needs mipmaps, and without them the texture would be
    // incomplete.
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
    glBindTexture(GL_TEXTURE_2D, 0);
    if (glGetError() != GL_NO_ERROR)
        Utils::Log("Error loading texture");
}

bool Renderable::ExportToSTL(Utils::Progress* pProgress)
{
    Utils::ReplacingFile file(wsExportPath);
    if (!file.isOpen()) {
        Utils::Log("Renderable::ExportToSTL Can not open file '%s' for writting",
                   StringUtils::ToUtf8(wsExportPath).c_str());
        return false;
    }
    const uint32_t nFaces = GetFaceCount();
    const Utils::ProgressGuard guard(pProgress, nFaces / FacesPerStep);
    if (pProgress) {
        pProgress->SetRange(0, static_cast<int>(nFaces / FacesPerStep));
        pProgress->SetValue(0);
    }

    std::vector<char> buffer(HeaderSize);
    // The first 80 bytes stay zero, and the number of faces follows them.
    std::memcpy(buffer.data() + 80, &nFaces, sizeof nFaces);
    bool bWritten = file.Write(buffer);
    // The buffer is zeroed once and reused for each block. WriteRecord never touches the attribute
    // bytes, so they stay zero.
    buffer.assign(FacesPerStep * RecordSize, 0);
    for (uint32_t first = 0; bWritten && first < nFaces; first += FacesPerStep) {
        // The last block may be shorter: 2500 faces are written as 1000, 1000 and 500.
        const uint32_t count = std::min(FacesPerStep, nFaces - first);
        for (uint32_t i = 0; i < count; ++i)
            WriteRecord(buffer.data() + i * RecordSize, vecFaces[first + i], vecVertices);
        bWritten = file.Write({buffer.data(), count * RecordSize});
        if (pProgress)
            pProgress->SetValue(static_cast<int>(first / FacesPerStep));
    }
    if (bWritten && file.Commit())
        return true;
    Utils::Log("Renderable::ExportToSTL Write error");
    return false;
}

} // namespace Kiru::Geometry
