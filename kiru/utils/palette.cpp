/*
 * Gives out colours from one fixed table, in which the position is the colour's index. White
 * stands last, and two rules rest on that: the round for new objects stops just before it, and a
 * bad index falls back to it.
 */
#include "kiru/utils/palette.h"

#include <QCoreApplication>

#include <atomic>
#include <iterator>

namespace Kiru::Utils
{

namespace
{

struct NamedColor {
    // Not translated yet: the macro only marks the text, and GetColor looks it up at each call.
    const char* name;
    // Red is the lowest byte: Orange, 0x00A5FF, has red 255, green 165 and blue 0.
    uint32_t nPacked;
};

constexpr NamedColor Palette[] = {
    {QT_TRANSLATE_NOOP("QLabel", "Blue"), 0xFF4040},      {QT_TRANSLATE_NOOP("QLabel", "Coral"), 0x507FFF},
    {QT_TRANSLATE_NOOP("QLabel", "Cyan"), 0xFFFF00},      {QT_TRANSLATE_NOOP("QLabel", "Grey"), 0x808080},
    {QT_TRANSLATE_NOOP("QLabel", "Green"), 0x008000},     {QT_TRANSLATE_NOOP("QLabel", "Lime"), 0x00FF00},
    {QT_TRANSLATE_NOOP("QLabel", "Magenta"), 0xFF00FF},   {QT_TRANSLATE_NOOP("QLabel", "Maroon"), 0x000080},
    {QT_TRANSLATE_NOOP("QLabel", "Navy"), 0x800000},      {QT_TRANSLATE_NOOP("QLabel", "Olive"), 0x008080},
    {QT_TRANSLATE_NOOP("QLabel", "Orange"), 0x00A5FF},    {QT_TRANSLATE_NOOP("QLabel", "Orchid"), 0xD670DA},
    {QT_TRANSLATE_NOOP("QLabel", "Pink"), 0xCBC0FF},      {QT_TRANSLATE_NOOP("QLabel", "Plum"), 0xDDA0DD},
    {QT_TRANSLATE_NOOP("QLabel", "Purple"), 0x800080},    {QT_TRANSLATE_NOOP("QLabel", "Red"), 0x0000FF},
    {QT_TRANSLATE_NOOP("QLabel", "Silver"), 0xC0C0C0},    {QT_TRANSLATE_NOOP("QLabel", "Tomato"), 0x4763FF},
    {QT_TRANSLATE_NOOP("QLabel", "Turquoise"), 0xD0E040}, {QT_TRANSLATE_NOOP("QLabel", "Violet"), 0xEE82EE},
    {QT_TRANSLATE_NOOP("QLabel", "Yellow"), 0x00FFFF},    {QT_TRANSLATE_NOOP("QLabel", "White"), 0xFFFFFF},
};
// Fails when a colour is added or removed without a new WhiteColorIndex, but doesn't notice a
// changed order.
static_assert(std::size(Palette) == WhiteColorIndex + 1);

} // namespace

uint32_t GetColor(std::wstring& name, uint32_t nIndex)
{
    if (nIndex >= std::size(Palette))
        return Palette[WhiteColorIndex].nPacked;
    name = QCoreApplication::translate("QLabel", Palette[nIndex].name).toStdWString();
    return Palette[nIndex].nPacked;
}

uint32_t GetNextColor(std::wstring& name)
{
    static std::atomic<uint32_t> nNext = 0; // jobs make objects too
    // The 21st call gets index 20, Yellow, and the 22nd begins again with Blue.
    return GetColor(name, nNext++ % WhiteColorIndex);
}

uint32_t GetToothColor(uint32_t nTooth)
{
    constexpr uint32_t LeftIncisor = 0xF8CADD;
    // Without the exception 8 and 16 would be Blue, as 0 and 24 are.
    return nTooth == 8 || nTooth == 16 ? LeftIncisor : Palette[nTooth % 8].nPacked;
}

} // namespace Kiru::Utils
