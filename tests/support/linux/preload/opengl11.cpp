// Loaded before a program, it leaves it the OpenGL of a Windows without a graphics driver: the 1.1 that is
// part of the system.
//   LD_PRELOAD=build/dev/tests/libopengl11.so build/dev/bin/velmora

#include <GL/gl.h>
#include <GL/glx.h>
#include <dlfcn.h>

#include <algorithm>
#include <string_view>
#include <utility>

namespace
{

/// What Qt looks up of it. All else is linked.
constexpr std::string_view Offered[] = {
    "glBindTexture",       "glBlendFunc",     "glClear",          "glClearColor",
    "glClearDepth",        "glClearStencil",  "glColorMask",      "glCopyTexImage2D",
    "glCopyTexSubImage2D", "glCullFace",      "glDeleteTextures", "glDepthFunc",
    "glDepthMask",         "glDepthRange",    "glDisable",        "glDrawArrays",
    "glDrawElements",      "glEnable",        "glFinish",         "glFlush",
    "glFrontFace",         "glGenTextures",   "glGetBooleanv",    "glGetError",
    "glGetFloatv",         "glGetIntegerv",   "glGetString",      "glGetTexParameterfv",
    "glGetTexParameteriv", "glHint",          "glIsEnabled",      "glIsTexture",
    "glLineWidth",         "glPixelStorei",   "glPolygonOffset",  "glReadPixels",
    "glScissor",           "glStencilFunc",   "glStencilMask",    "glStencilOp",
    "glTexImage2D",        "glTexParameterf", "glTexParameterfv", "glTexParameteri",
    "glTexParameteriv",    "glTexSubImage2D", "glViewport",
};

// glGetIntegerv() reports this limit and glTexImage2D() enforces it, so both have to use the same
// number.
constexpr GLsizei LargestTexture = 1024;

/// Of what the driver behind it would take.
GLenum refusal = GL_NO_ERROR;

// The first argument serves only to deduce the type. RTLD_NEXT searches behind this library and so
// finds the driver's function; a plain call by name would come back to the one defined here.
template <typename Function>
Function* Find(Function*, const char* name)
{
    return reinterpret_cast<Function*>(dlsym(RTLD_NEXT, name));
}

// Keeps the first error until glGetError() fetches it, as OpenGL does with its own. It hands the
// condition back, so that a caller can record the error and skip the driver in one step.
bool Refuse(bool bUnknown, GLenum error)
{
    if (bUnknown && refusal == GL_NO_ERROR)
        refusal = error;
    return bUnknown;
}

// 3D textures came with OpenGL 1.2, multisampling and cube maps with 1.3.
bool IsNewState(GLenum state)
{
    return state == GL_MULTISAMPLE || state == GL_TEXTURE_3D || state == GL_TEXTURE_CUBE_MAP;
}

// A power of two shares no bit with the number below it: 256 & 255 is 0, but 300 & 299 is 296.
// Size 0 passes too.
bool IsWholePower(GLsizei size)
{
    return size <= LargestTexture && (size & (size - 1)) == 0;
}

} // namespace

extern "C" {

// A gl name that isn't in the list gets null, even if the driver has the function.
__GLXextFuncPtr glXGetProcAddressARB(const GLubyte* name)
{
    const std::string_view text(reinterpret_cast<const char*>(name));
    if (!text.starts_with("glX") && std::ranges::find(Offered, text) == std::end(Offered))
        return nullptr;
    // Those of this file come first.
    if (void* pOwn = text.starts_with("glX") ? nullptr : dlsym(RTLD_DEFAULT, text.data()))
        return reinterpret_cast<__GLXextFuncPtr>(pOwn);
    // Here arrive the glX names, and offered ones that the default search doesn't find.
    return Find(&glXGetProcAddressARB, "glXGetProcAddressARB")(name);
}

// Both lookups must give the same answers, or a program could get the newer functions through this
// one.
void (*glXGetProcAddress(const GLubyte* name))()
{
    return glXGetProcAddressARB(name);
}

const GLubyte* glGetString(GLenum name)
{
    const char* text = nullptr;
    switch (name) {
    case GL_VERSION:
        text = "1.1.0";
        break;
    case GL_EXTENSIONS:
        text = "GL_WIN_swap_hint GL_EXT_bgra GL_EXT_paletted_texture";
        break;
    case GL_RENDERER:
        text = "Generic";
        break;
    case GL_VENDOR:
        text = "The system";
        break;
    default:
        return Find(&glGetString, "glGetString")(name);
    }
    return reinterpret_cast<const GLubyte*>(text);
}

// A refusal is reported before the driver's errors and cleared by that. An error waiting in the
// driver comes with the next call.
GLenum glGetError()
{
    const GLenum own = std::exchange(refusal, GL_NO_ERROR);
    return own != GL_NO_ERROR ? own : Find(&glGetError, "glGetError")();
}

void glEnable(GLenum state)
{
    if (!Refuse(IsNewState(state), GL_INVALID_ENUM))
        Find(&glEnable, "glEnable")(state);
}

void glDisable(GLenum state)
{
    if (!Refuse(IsNewState(state), GL_INVALID_ENUM))
        Find(&glDisable, "glDisable")(state);
}

void glGetIntegerv(GLenum name, GLint* values)
{
    // A refused query leaves the caller's values as they were.
    if (Refuse(name == GL_MAX_3D_TEXTURE_SIZE, GL_INVALID_ENUM))
        return;
    Find(&glGetIntegerv, "glGetIntegerv")(name, values);
    if (name == GL_MAX_TEXTURE_SIZE)
        *values = LargestTexture;
}

// The check looks at the value alone, whatever the parameter it is meant for.
void glTexParameteri(GLenum target, GLenum name, GLint value)
{
    if (!Refuse(value == GL_CLAMP_TO_EDGE, GL_INVALID_ENUM))
        Find(&glTexParameteri, "glTexParameteri")(target, name, value);
}

// 512 by 256 goes through. 512 by 300 and 2048 by 2048 leave GL_INVALID_VALUE, and the driver
// doesn't hear of them.
void glTexImage2D(GLenum target, GLint level, GLint inside, GLsizei width, GLsizei height, GLint border,
                  GLenum format, GLenum type, const void* pixels)
{
    if (!Refuse(!IsWholePower(width) || !IsWholePower(height), GL_INVALID_VALUE))
        Find(&glTexImage2D, "glTexImage2D")(target, level, inside, width, height, border, format, type,
                                            pixels);
}

} // extern "C"
