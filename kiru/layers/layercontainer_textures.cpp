/*
 * Turns the volume into a stack of OpenGL textures along nTextureAxis. Run repeats CreateTextures
 * with a smaller size limit until the driver accepts the textures or they would become too small.
 * Each attempt deletes the previous textures, sizes one working layer and has FillTextures push
 * the slices through it one by one. An OpenGL context must be current on the calling thread.
 */
#include "kiru/layers/layercontainer.h"
#include "kiru/layers/layerfilters.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/utils/log.h"
#include "kiru/utils/tickcount.h"

#include <GL/gl.h>

#include <algorithm>
#include <cstring>

namespace Kiru::Layers
{

namespace
{

/// What the driver has once refused isn't asked of it again. 0 for no limit.
uint32_t nTextureSizeLimit = 0;
// Run gives up once the next limit would be this or less.
constexpr uint32_t UselessSize = 32;

LayerImage MakeGreyRamp()
{
    // Entry i has the value i in its four bytes.
    LayerImage palette(LayerImage::Colour);
    palette.Resize(256, 1);
    for (uint32_t i = 0; i < palette.nWidth; ++i)
        std::memset(palette.GetPixel(i, 0), static_cast<int>(i), 4);
    return palette;
}

bool Upload(uint32_t nName, const LayerImage& image)
{
    glBindTexture(GL_TEXTURE_2D, nName);
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, static_cast<GLsizei>(image.nWidth),
                 static_cast<GLsizei>(image.nHeight), 0, GL_RGBA, GL_UNSIGNED_BYTE, image.pData.get());
    if (const GLenum error = glGetError(); error != GL_NO_ERROR) {
        Utils::Log("OpenGL error glTexImage2D(GL_TEXTURE_2D, ...): 0x%x", error);
        return false;
    }
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP);
    return true;
}

bool FillTextures(LayerContainer& volume, Layer& section, uint32_t nCount)
{
    const Utils::ProgressGuard guard(volume.pProgress, nCount);
    if (volume.pProgress)
        volume.pProgress->SetRange(0, static_cast<int>(nCount));
    const SampleWindow window = volume.volumeWindow;
    LayerFilterRange range;
    range.AddRange(window.nLow, window.nHigh);
    const LayerImage palette = MakeGreyRamp();
    LayerImage image(LayerImage::Colour);
    // The names are stored in the volume before the first upload, so that after a failure
    // CreateTextures can delete them with DeleteTextures.
    volume.vTextureNames.resize(nCount);
    glGenTextures(static_cast<GLsizei>(nCount), volume.vTextureNames.data());
    for (uint32_t i = 0; i < nCount; ++i) {
        volume.CreateCrossLayer(volume.nTextureAxis, i, section, true, nTextureSizeLimit, 0);
        // Samples outside the window become window.nLow, and FromLayer leaves pixels at or below
        // that value zero, alpha included. So they end up transparent.
        range.Apply(section, section);
        if (!image.FromLayer(section, true, nTextureSizeLimit, window.nLow, window.nHigh, &palette) ||
            !Upload(volume.vTextureNames[i], image))
            return false;
        if (volume.pProgress)
            volume.pProgress->SetValue(static_cast<int>(i));
    }
    return true;
}

} // namespace

void LayerContainer::DeleteTextures()
{
    if (!vTextureNames.empty())
        glDeleteTextures(static_cast<GLsizei>(vTextureNames.size()), vTextureNames.data());
    vTextureNames.clear();
}

void LayerContainer::Run()
{
    while (!CreateTextures()) {
        // If a larger side of 256 is refused, the limit becomes 128, then 64. The next would be
        // 32, which ends the attempts. The limit stays for later volumes too.
        const uint32_t nSmaller = std::max(nTextureWidth, nTextureHeight) / 2;
        if (nSmaller <= UselessSize) {
            Utils::Log("Error during creation of textures");
            // Set here as well, so it tells that the attempts are over and not that there are
            // textures.
            bTexturesDone = true;
            return;
        }
        nTextureSizeLimit = nSmaller;
    }
}

// False asks Run for another attempt at a smaller size. An empty volume or a layer that can't be
// had returns true, since Run would otherwise repeat the attempt.
bool LayerContainer::CreateTextures()
{
    OGLInit();
    const OpenGL::GLContext& context = *OpenGL::GLContext::Instance();
    context.LogGPUMemory();
    glPixelStorei(GL_UNPACK_ALIGNMENT, 1);
    // Reading the error also takes it away, so that Upload doesn't blame it on its own call.
    if (const GLenum error = glGetError(); error != GL_NO_ERROR)
        Utils::Log("OpenGL error glPixelStorei(): 0x%x", error);
    glPixelStorei(GL_PACK_ALIGNMENT, 1);
    const uint32_t nStart = Utils::GetTickCount();
    DeleteTextures();

    uint32_t nWidth = 0, nHeight = 0, nBits = 0, nCount = 0;
    if (GetCrossLayerSize(nTextureAxis, nWidth, nHeight, nBits, nCount, true, nTextureSizeLimit) &&
        nCount > 0) {
        nTextureWidth = nWidth;
        nTextureHeight = nHeight;
        nTextureDepth = nTextureSizeLimit != 0 ? std::min(nCount, nTextureSizeLimit) : nCount;
        RoundUpToPowerOfTwo(nTextureDepth);
        if (std::unique_ptr<Layer> pSection = LayerPool::Acquire(nWidth, nHeight, nBits)) {
            const bool bFilled = FillTextures(*this, *pSection, nCount);
            // The layer goes back to the pool before the result is looked at, so a failed attempt
            // returns it too.
            LayerPool::Release(std::move(pSection));
            if (!bFilled) {
                DeleteTextures();
                return false;
            }
        } else {
            Utils::Log("LayerContainer::CreateTextures Error during creation layer");
        }
    }
    Utils::Log("Textures creates %u in %u ms.", nTextureAxis, Utils::GetTickCount() - nStart);
    context.LogGPUMemory();
    bTexturesDone = true;
    return true;
}

} // namespace Kiru::Layers
