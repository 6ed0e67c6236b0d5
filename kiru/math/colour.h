#pragma once

#include <cstdint>

namespace Kiru::OpenGL
{
class GLContext;
}

namespace Kiru::Geometry
{

/// Red, green, blue and alpha, each meant to lie between 0 and 1. Packed, red is the lowest byte: 0x00BBGGRR
/// or 0xAABBGGRR.
struct Colour {
    float r = 1.0f;
    float g = 1.0f;
    float b = 1.0f;
    float a = 1.0f;

    constexpr Colour() = default;
    constexpr Colour(float red, float green, float blue, float alpha) : r(red), g(green), b(blue), a(alpha) {}

    friend constexpr bool operator==(const Colour&, const Colour&) = default;
    /// The sum is opaque.
    friend constexpr Colour operator+(const Colour& p, const Colour& q)
    {
        return {p.r + q.r, p.g + q.g, p.b + q.b, 1.0f};
    }

    constexpr int GetRed() const { return static_cast<int>(r * 255.0f); }
    constexpr int GetGreen() const { return static_cast<int>(g * 255.0f); }
    constexpr int GetBlue() const { return static_cast<int>(b * 255.0f); }

    constexpr uint32_t GetRGB() const { return Pack(r) | Pack(g) << 8 | Pack(b) << 16; }
    constexpr uint32_t GetRGBA() const { return GetRGB() | Pack(a) << 24; }
    constexpr void SetRGB(unsigned char red, unsigned char green, unsigned char blue)
    {
        r = red / 255.0f;
        g = green / 255.0f;
        b = blue / 255.0f;
    }
    constexpr void SetFromRGB(uint32_t packed)
    {
        SetRGB(packed & 0xFF, packed >> 8 & 0xFF, packed >> 16 & 0xFF);
    }
    constexpr void SetFromRGBA(uint32_t packed)
    {
        SetFromRGB(packed);
        a = (packed >> 24) / 255.0f;
    }

    /// Sets OpenGL's current colour with the given alpha, through the context's colour factors.
    void ApplyToGL(OpenGL::GLContext* pContext, float alpha) const;
    /// The same without the factors.
    void ApplyToGLDirect(float alpha) const;

private:
    static constexpr uint32_t Pack(float channel) { return static_cast<uint32_t>(channel * 255.0); }
};

} // namespace Kiru::Geometry
