#pragma once

#include <QPointer>

#include <cstddef>
#include <cstdint>
#include <deque>
#include <memory>
#include <string>
#include <vector>

class QGLWidget;
class QThread;

namespace Kiru::OpenGL
{

/// What all OpenGL work shares: the entry points that the system's library doesn't export, the widget whose
/// context is used, the switch that stops the views from drawing, and the colour factors of stereo drawing.
///
/// It has no lock: only the thread on which the shared context is current may use it. That is the GUI thread,
/// or the worker of a job behind the modal progress dialog.
///
/// The operations named after an OpenGL function take its arguments. Where the driver lacks the function they
/// do nothing and return 0.
class GLContext
{
public:
    GLContext();
    ~GLContext();
    GLContext(const GLContext&) = delete;
    GLContext& operator=(const GLContext&) = delete;

    /// The one record of the program, with its entry points as soon as a context is current.
    static GLContext* Instance();

    /// Looks the entry points up, once; without a current context it leaves that to a later call.
    void InitExtensions();
    void ReloadExtensions();

    /// The first registered widget is the current one until a view that paints takes its place.
    void RegisterWidget(QGLWidget* pWidget);
    void SetCurrentWidget(QGLWidget* pWidget);
    /// Null when there is no widget, or none any more.
    QGLWidget* GetCurrentWidget() const;
    void MakeCurrent();
    void DoneCurrent();
    /// Releases the shared context from this thread and gives it to another, which has to make it current.
    void MoveToThread(QThread* pThread);

    /// While updates are off, views neither draw nor react to input.
    void SetUpdatesEnabled(bool bEnabled);
    bool IsUpdatesEnabled() const { return bUpdatesEnabled_; }

    /// Sets the drawing colour, each of red, green and blue times its factor.
    void SetColor(float r, float g, float b, float a);
    void SetColor(const float rgba[4]);
    void SetColorFactors(float red, float green, float blue);
    float GetColorFactorRed() const { return nRedFactor_; }
    float GetColorFactorGreen() const { return nGreenFactor_; }
    float GetColorFactorBlue() const { return nBlueFactor_; }

    std::string GetVendor() const;
    std::string GetRenderer() const;
    /// 1.0 when the driver doesn't say.
    void GetVersion(int& nMajor, int& nMinor) const;
    bool IsVBOSupported() const;
    bool IsTexture3DSupported() const;
    bool IsMultitextureSupported() const;
    /// Whether a QPainter can work on a view, and texts be painted over it.
    bool IsPainterSupported() const { return bPainter_; }
    void LogGPUMemory() const;
    /// Logs the first pending OpenGL error, if there is one, with the place where it was noticed.
    void LogError(const char* place) const;

    /// A buffer released alone is kept and handed out again by a later request for one. Releasing it needs no
    /// context, so it keeps its data until the next request.
    void GenBuffers(int n, uint32_t* pBuffers);
    void DeleteBuffers(int n, const uint32_t* pBuffers);
    void BindBuffer(uint32_t target, uint32_t buffer);
    void BufferData(uint32_t target, std::ptrdiff_t size, const void* data, uint32_t usage);

    void TexImage3D(uint32_t target, int level, int internalFormat, int width, int height, int depth,
                    int border, uint32_t format, uint32_t type, const void* pixels);
    void TexSubImage3D(uint32_t target, int level, int x, int y, int z, int width, int height, int depth,
                       uint32_t format, uint32_t type, const void* pixels);

    uint32_t CreateShader(uint32_t type);
    void ShaderSource(uint32_t shader, int count, const char* const* strings, const int* lengths);
    void CompileShader(uint32_t shader);
    void GetShaderiv(uint32_t shader, uint32_t name, int* value);
    void GetShaderInfoLog(uint32_t shader, int size, int* length, char* log);
    void DeleteShader(uint32_t shader);
    uint32_t CreateProgram();
    void AttachShader(uint32_t program, uint32_t shader);
    void DetachShader(uint32_t program, uint32_t shader);
    void LinkProgram(uint32_t program);
    void UseProgram(uint32_t program);
    void DeleteProgram(uint32_t program);
    int GetUniformLocation(uint32_t program, const char* name);
    void UniformMatrix4fv(int location, int count, bool transpose, const float* value);

    void GenFramebuffers(int n, uint32_t* framebuffers);
    void DeleteFramebuffers(int n, const uint32_t* framebuffers);
    void BindFramebuffer(uint32_t target, uint32_t framebuffer);
    void FramebufferTexture2D(uint32_t target, uint32_t attachment, uint32_t textureTarget, uint32_t texture,
                              int level);
    void ClearBufferfv(uint32_t buffer, int drawBuffer, const float* value);

private:
    struct EntryPoints;

    std::deque<uint32_t> freeBuffers_;
    /// So many at their end still hold data.
    size_t nFullBuffers_ = 0;
    std::unique_ptr<EntryPoints> pEntries_;
    bool bLoaded_ = false;
    bool bKnowsGPUMemory_ = false;
    bool bPainter_ = false;
    bool bUpdatesEnabled_ = true;
    float nRedFactor_ = 1.0f;
    float nGreenFactor_ = 1.0f;
    float nBlueFactor_ = 1.0f;
    QPointer<QGLWidget> pCurrentWidget_;
    std::vector<QPointer<QGLWidget>> widgets_;
};

} // namespace Kiru::OpenGL
