/*
 * Finds the OpenGL functions that the driver offers, passes calls on to them, and keeps what
 * drawing code shares: widgets, colour factors and spare buffers. Instance tries InitExtensions on
 * each call until a context is current; from then on the table of entry points stays as it is
 * until ReloadExtensions. The wrappers look into that table and skip a null entry. Buffers
 * released one at a time wait in a queue, and the next GenBuffers, which needs a current context,
 * frees their storage before it hands one out.
 */
#include "kiru/opengl/glcontext.h"

#include "kiru/utils/log.h"

#include <GL/gl.h>
#include <GL/glext.h>
#include <QGLWidget>
#include <QOpenGLContext>
#include <QOpenGLFunctions>

#include <cstdio>
#include <utility>

namespace Kiru::OpenGL
{

namespace
{

// Both names are known only to drivers with GL_NVX_gpu_memory_info, so LogGPUMemory checks for
// that extension before it asks.
constexpr GLenum TotalMemory = 0x9048;
constexpr GLenum FreeMemory = 0x9049;

// Calls the function, or returns a zero of its result type if the pointer is null. The decltype
// only names that type and calls nothing; for void the last line is a valid empty result, so one
// template serves both kinds.
template <typename Function, typename... Arguments>
auto Call(Function function, Arguments... arguments)
{
    if (function)
        return function(arguments...);
    return decltype(function(arguments...))();
}

std::string DriverText(GLenum name)
{
    // Null without a current context, and a std::string must not be built from a null pointer.
    const GLubyte* text = glGetString(name);
    return text ? reinterpret_cast<const char*>(text) : "Unknown";
}

} // namespace

// A null member means that the driver doesn't promise the function. The type is completed here so
// that the header can do without the OpenGL headers.
struct GLContext::EntryPoints {
    PFNGLGENBUFFERSPROC GenBuffers = nullptr;
    PFNGLDELETEBUFFERSPROC DeleteBuffers = nullptr;
    PFNGLBINDBUFFERPROC BindBuffer = nullptr;
    PFNGLBUFFERDATAPROC BufferData = nullptr;
    PFNGLVERTEXATTRIBPOINTERPROC VertexAttribPointer = nullptr;
    PFNGLTEXIMAGE3DPROC TexImage3D = nullptr;
    PFNGLTEXSUBIMAGE3DPROC TexSubImage3D = nullptr;
    PFNGLACTIVETEXTUREPROC ActiveTexture = nullptr;
    PFNGLCREATESHADERPROC CreateShader = nullptr;
    PFNGLSHADERSOURCEPROC ShaderSource = nullptr;
    PFNGLCOMPILESHADERPROC CompileShader = nullptr;
    PFNGLGETSHADERIVPROC GetShaderiv = nullptr;
    PFNGLGETSHADERINFOLOGPROC GetShaderInfoLog = nullptr;
    PFNGLDELETESHADERPROC DeleteShader = nullptr;
    PFNGLCREATEPROGRAMPROC CreateProgram = nullptr;
    PFNGLATTACHSHADERPROC AttachShader = nullptr;
    PFNGLDETACHSHADERPROC DetachShader = nullptr;
    PFNGLLINKPROGRAMPROC LinkProgram = nullptr;
    PFNGLUSEPROGRAMPROC UseProgram = nullptr;
    PFNGLDELETEPROGRAMPROC DeleteProgram = nullptr;
    PFNGLGETUNIFORMLOCATIONPROC GetUniformLocation = nullptr;
    PFNGLUNIFORMMATRIX4FVPROC UniformMatrix4fv = nullptr;
    PFNGLGENFRAMEBUFFERSPROC GenFramebuffers = nullptr;
    PFNGLDELETEFRAMEBUFFERSPROC DeleteFramebuffers = nullptr;
    PFNGLBINDFRAMEBUFFERPROC BindFramebuffer = nullptr;
    PFNGLFRAMEBUFFERTEXTURE2DPROC FramebufferTexture2D = nullptr;
    PFNGLCLEARBUFFERFVPROC ClearBufferfv = nullptr;
};

GLContext::GLContext() : pEntries_(std::make_unique<EntryPoints>()) {}

// Defined here because the unique_ptr can only delete EntryPoints where that type is complete.
GLContext::~GLContext() = default;

GLContext* GLContext::Instance()
{
    // Never destroyed: while the program ends, the last mesh objects still give their buffers back.
    static auto* const instance = new GLContext;
    // Costs a single test once the table is loaded. Before that, each call is another chance to
    // find a current context.
    instance->InitExtensions();
    return instance;
}

void GLContext::InitExtensions()
{
    if (bLoaded_)
        return;
    QOpenGLContext* context = QOpenGLContext::currentContext();
    if (!context)
        return;
    // Set only now that there is a context. Set any earlier, a call made before the first view
    // exists would leave the table empty for good.
    bLoaded_ = true;

    int major = 1;
    int minor = 0;
    GetVersion(major, minor);
    // Pairs compare the major number first, then the minor: 2.1 satisfies {1, 5}, while 1.4
    // doesn't.
    const std::pair version(major, minor);
    // The system hands out an address for any name, so the driver has to promise the function too.
    const auto resolve = [&](auto& entry, const char* name, std::pair<int, int> since,
                             const char* extension = nullptr) {
        // Either the version or, where one is named, the extension is enough.
        const bool promised = version >= since || (extension && context->hasExtension(extension));
        entry = promised ? reinterpret_cast<std::decay_t<decltype(entry)>>(context->getProcAddress(name))
                         : nullptr;
    };
    EntryPoints& entries = *pEntries_;
    resolve(entries.GenBuffers, "glGenBuffers", {1, 5});
    resolve(entries.DeleteBuffers, "glDeleteBuffers", {1, 5});
    resolve(entries.BindBuffer, "glBindBuffer", {1, 5});
    resolve(entries.BufferData, "glBufferData", {1, 5});
    resolve(entries.VertexAttribPointer, "glVertexAttribPointer", {2, 0});
    resolve(entries.TexImage3D, "glTexImage3D", {1, 2});
    resolve(entries.TexSubImage3D, "glTexSubImage3D", {1, 2});
    resolve(entries.ActiveTexture, "glActiveTexture", {1, 3});
    resolve(entries.CreateShader, "glCreateShader", {2, 0});
    resolve(entries.ShaderSource, "glShaderSource", {2, 0});
    resolve(entries.CompileShader, "glCompileShader", {2, 0});
    resolve(entries.GetShaderiv, "glGetShaderiv", {2, 0});
    resolve(entries.GetShaderInfoLog, "glGetShaderInfoLog", {2, 0});
    resolve(entries.DeleteShader, "glDeleteShader", {2, 0});
    resolve(entries.CreateProgram, "glCreateProgram", {2, 0});
    resolve(entries.AttachShader, "glAttachShader", {2, 0});
    resolve(entries.DetachShader, "glDetachShader", {2, 0});
    resolve(entries.LinkProgram, "glLinkProgram", {2, 0});
    resolve(entries.UseProgram, "glUseProgram", {2, 0});
    resolve(entries.DeleteProgram, "glDeleteProgram", {2, 0});
    resolve(entries.GetUniformLocation, "glGetUniformLocation", {2, 0});
    resolve(entries.UniformMatrix4fv, "glUniformMatrix4fv", {2, 0});
    // This extension gives its functions the same names as OpenGL 3.0, without a suffix, so one
    // name serves for both.
    constexpr const char* framebuffers = "GL_ARB_framebuffer_object";
    resolve(entries.GenFramebuffers, "glGenFramebuffers", {3, 0}, framebuffers);
    resolve(entries.DeleteFramebuffers, "glDeleteFramebuffers", {3, 0}, framebuffers);
    resolve(entries.BindFramebuffer, "glBindFramebuffer", {3, 0}, framebuffers);
    resolve(entries.FramebufferTexture2D, "glFramebufferTexture2D", {3, 0}, framebuffers);
    // Not part of the framebuffer extension, so only the version counts.
    resolve(entries.ClearBufferfv, "glClearBufferfv", {3, 0});
    bKnowsGPUMemory_ = context->hasExtension("GL_NVX_gpu_memory_info");
    bPainter_ = context->functions()->hasOpenGLFeature(QOpenGLFunctions::Shaders) &&
                context->functions()->hasOpenGLFeature(QOpenGLFunctions::Framebuffers);
}

// For when another context, perhaps with other functions, is in use. Without a current one the old
// entries stay, and the next call of Instance tries again.
void GLContext::ReloadExtensions()
{
    bLoaded_ = false;
    InitExtensions();
}

void GLContext::RegisterWidget(QGLWidget* pWidget)
{
    // The list holds QPointers, which turn null when their widget is destroyed. Such entries stay
    // in the list, so whoever walks it has to test them.
    widgets_.emplace_back(pWidget);
    // Also true when the current widget has been destroyed: the next one registered then takes its
    // place.
    if (!pCurrentWidget_)
        pCurrentWidget_ = pWidget;
}

void GLContext::SetCurrentWidget(QGLWidget* pWidget)
{
    pCurrentWidget_ = pWidget;
}

QGLWidget* GLContext::GetCurrentWidget() const
{
    return pCurrentWidget_;
}

void GLContext::MakeCurrent()
{
    if (pCurrentWidget_)
        pCurrentWidget_->makeCurrent();
}

void GLContext::DoneCurrent()
{
    if (pCurrentWidget_)
        pCurrentWidget_->doneCurrent();
}

void GLContext::MoveToThread(QThread* pThread)
{
    if (!pCurrentWidget_ || !pCurrentWidget_->isValid())
        return;
    // Qt wants a context released before it changes threads, and only the thread that holds it can
    // release it. The receiving thread then calls MakeCurrent.
    DoneCurrent();
    // The widget hands out its context as const, but moving it is a change.
    const_cast<QGLContext*>(pCurrentWidget_->context())->moveToThread(pThread);
}

void GLContext::SetUpdatesEnabled(bool bEnabled)
{
    bUpdatesEnabled_ = bEnabled;
    for (const auto& widget : widgets_) {
        if (widget)
            widget->setUpdatesEnabled(bEnabled);
    }
}

// With the factors 1, 0, 0 the colour (0.4, 0.7, 0.4) becomes (0.4, 0, 0). Alpha has no factor, so
// transparency stays the same.
void GLContext::SetColor(float r, float g, float b, float a)
{
    glColor4f(r * nRedFactor_, g * nGreenFactor_, b * nBlueFactor_, a);
}

void GLContext::SetColor(const float rgba[4])
{
    SetColor(rgba[0], rgba[1], rgba[2], rgba[3]);
}

// Applies to colours set through SetColor from now on; the one already set in OpenGL stays. The
// factors hold until the next call, so 1, 1, 1 has to be set to get plain colours back.
void GLContext::SetColorFactors(float red, float green, float blue)
{
    nRedFactor_ = red;
    nGreenFactor_ = green;
    nBlueFactor_ = blue;
}

std::string GLContext::GetVendor() const
{
    return DriverText(GL_VENDOR);
}

std::string GLContext::GetRenderer() const
{
    return DriverText(GL_RENDERER);
}

void GLContext::GetVersion(int& nMajor, int& nMinor) const
{
    // "4.6 (Compatibility Profile)" gives 4 and 6. "Unknown" gives no number, and a text with only
    // one number may already have changed nMajor, so both are set again.
    if (std::sscanf(DriverText(GL_VERSION).c_str(), "%d.%d", &nMajor, &nMinor) != 2) {
        nMajor = 1;
        nMinor = 0;
    }
}

// Drawing from buffers takes all five functions, so a single missing one means no.
bool GLContext::IsVBOSupported() const
{
    return pEntries_->GenBuffers && pEntries_->BindBuffer && pEntries_->BufferData &&
           pEntries_->DeleteBuffers && pEntries_->VertexAttribPointer;
}

bool GLContext::IsTexture3DSupported() const
{
    return pEntries_->TexImage3D;
}

bool GLContext::IsMultitextureSupported() const
{
    return pEntries_->ActiveTexture;
}

void GLContext::LogGPUMemory() const
{
    if (!bKnowsGPUMemory_)
        return;
    GLint total = 0;
    GLint available = 0;
    glGetIntegerv(TotalMemory, &total);
    glGetIntegerv(FreeMemory, &available);
    Utils::Log("GPU memory %d from %d", available, total);
}

void GLContext::LogError(const char* place) const
{
    // Reading an error also clears it, so a second call doesn't report the same one again.
    if (const GLenum error = glGetError(); error != GL_NO_ERROR)
        Utils::Log("%s : 0x%x", place, error);
}

void GLContext::GenBuffers(int n, uint32_t* pBuffers)
{
    if (!pEntries_->GenBuffers)
        return;
    // Or each case that is opened would leave its meshes on the graphics card.
    for (; nFullBuffers_ > 0; --nFullBuffers_) {
        BindBuffer(GL_ARRAY_BUFFER, freeBuffers_[freeBuffers_.size() - nFullBuffers_]);
        BufferData(GL_ARRAY_BUFFER, 0, nullptr, GL_DYNAMIC_DRAW);
        BindBuffer(GL_ARRAY_BUFFER, 0);
    }
    // The loop above has emptied the whole queue, so the front one holds no old data. A request
    // for several goes to the driver, even if enough are waiting.
    if (n == 1 && !freeBuffers_.empty()) {
        *pBuffers = freeBuffers_.front();
        freeBuffers_.pop_front();
        return;
    }
    pEntries_->GenBuffers(n, pBuffers);
}

void GLContext::DeleteBuffers(int n, const uint32_t* pBuffers)
{
    if (!pEntries_->DeleteBuffers)
        return;
    // Adding at the end keeps the full buffers together there, which GenBuffers relies on. The
    // caller must forget the name, as the next request may get it. Several at once are deleted
    // right away, and that needs a current context.
    if (n == 1) {
        freeBuffers_.push_back(*pBuffers);
        ++nFullBuffers_;
    } else {
        pEntries_->DeleteBuffers(n, pBuffers);
    }
}

void GLContext::BindBuffer(uint32_t target, uint32_t buffer)
{
    Call(pEntries_->BindBuffer, target, buffer);
}

// Works on the buffer last bound to the target. Null data only reserves the size.
void GLContext::BufferData(uint32_t target, std::ptrdiff_t size, const void* data, uint32_t usage)
{
    Call(pEntries_->BufferData, target, size, data, usage);
}

void GLContext::TexImage3D(uint32_t target, int level, int internalFormat, int width, int height, int depth,
                           int border, uint32_t format, uint32_t type, const void* pixels)
{
    Call(pEntries_->TexImage3D, target, level, internalFormat, width, height, depth, border, format, type,
         pixels);
}

void GLContext::TexSubImage3D(uint32_t target, int level, int x, int y, int z, int width, int height,
                              int depth, uint32_t format, uint32_t type, const void* pixels)
{
    Call(pEntries_->TexSubImage3D, target, level, x, y, z, width, height, depth, format, type, pixels);
}

// OpenGL too returns 0 when it can't create a shader, so callers need a single test.
uint32_t GLContext::CreateShader(uint32_t type)
{
    return Call(pEntries_->CreateShader, type);
}

void GLContext::ShaderSource(uint32_t shader, int count, const char* const* strings, const int* lengths)
{
    Call(pEntries_->ShaderSource, shader, count, strings, lengths);
}

void GLContext::CompileShader(uint32_t shader)
{
    Call(pEntries_->CompileShader, shader);
}

// Leaves the value as it was if the function is missing, so the caller should set it beforehand.
void GLContext::GetShaderiv(uint32_t shader, uint32_t name, int* value)
{
    Call(pEntries_->GetShaderiv, shader, name, value);
}

void GLContext::GetShaderInfoLog(uint32_t shader, int size, int* length, char* log)
{
    Call(pEntries_->GetShaderInfoLog, shader, size, length, log);
}

// A shader still attached to a program lives on until it is detached.
void GLContext::DeleteShader(uint32_t shader)
{
    Call(pEntries_->DeleteShader, shader);
}

uint32_t GLContext::CreateProgram()
{
    return Call(pEntries_->CreateProgram);
}

void GLContext::AttachShader(uint32_t program, uint32_t shader)
{
    Call(pEntries_->AttachShader, program, shader);
}

void GLContext::DetachShader(uint32_t program, uint32_t shader)
{
    Call(pEntries_->DetachShader, program, shader);
}

void GLContext::LinkProgram(uint32_t program)
{
    Call(pEntries_->LinkProgram, program);
}

void GLContext::UseProgram(uint32_t program)
{
    Call(pEntries_->UseProgram, program);
}

void GLContext::DeleteProgram(uint32_t program)
{
    Call(pEntries_->DeleteProgram, program);
}

// OpenGL returns -1 for a name that isn't an active uniform of the program, and UniformMatrix4fv
// ignores that location.
int GLContext::GetUniformLocation(uint32_t program, const char* name)
{
    return Call(pEntries_->GetUniformLocation, program, name);
}

// Sets the uniform of the program in use, so UseProgram comes first.
void GLContext::UniformMatrix4fv(int location, int count, bool transpose, const float* value)
{
    Call(pEntries_->UniformMatrix4fv, location, count, GLboolean(transpose), value);
}

// Without the function the names are left unwritten.
void GLContext::GenFramebuffers(int n, uint32_t* framebuffers)
{
    Call(pEntries_->GenFramebuffers, n, framebuffers);
}

void GLContext::DeleteFramebuffers(int n, const uint32_t* framebuffers)
{
    Call(pEntries_->DeleteFramebuffers, n, framebuffers);
}

void GLContext::BindFramebuffer(uint32_t target, uint32_t framebuffer)
{
    Call(pEntries_->BindFramebuffer, target, framebuffer);
}

void GLContext::FramebufferTexture2D(uint32_t target, uint32_t attachment, uint32_t textureTarget,
                                     uint32_t texture, int level)
{
    Call(pEntries_->FramebufferTexture2D, target, attachment, textureTarget, texture, level);
}

void GLContext::ClearBufferfv(uint32_t buffer, int drawBuffer, const float* value)
{
    Call(pEntries_->ClearBufferfv, buffer, drawBuffer, value);
}

} // namespace Kiru::OpenGL
