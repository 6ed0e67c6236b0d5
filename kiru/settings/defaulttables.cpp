/*
 * Fills the tables of ApplicationSettings with default values from the constant arrays below. Each
 * method clears its own container and builds it anew, so a later call drops changes made since.
 * The keys made here also decide what a settings file can alter: on reading, tables such as Colors
 * or Teeth only change entries that exist. SetDefaultColors depends on Layout, which therefore has
 * to be set before it.
 */
#include "kiru/settings/applicationsettings.h"

#include <utility>

namespace Kiru
{

namespace
{

// One row feeds two tables: SetDefaultColors takes the colour, SetDefaultThickness the thickness.
// The position of the row is the key in both and stands as Index in saved files, so a row put in
// between would shift the meaning of the later ones.
struct ElementStyle {
    uint8_t red, green, blue;
    uint8_t thickness; ///< 0 for none of its own
};

/// By element index.
constexpr ElementStyle ElementStyles[] = {
    {0, 0, 0, 0},       // 0: background
    {127, 127, 127, 0}, // 1: grid
    {127, 127, 255, 2}, // 2: upper arch form
    {0, 0, 178, 3},     // 3: upper arch form, second colour
    {127, 255, 127, 2}, // 4: lower arch form
    {0, 76, 0, 3},      // 5: lower arch form, second colour
    {0, 0, 255, 2},     // 6: measurements
    {255, 0, 0, 0},     // 7: measurements between planes, second colour
    {255, 1, 3, 2},     // 8
    {0, 110, 254, 1},   // 9: analyses and symmetry, to 12
    {255, 0, 240, 1},   // 10
    {0, 110, 254, 1},   // 11
    {255, 0, 240, 1},   // 12
    {0, 0, 192, 0},     // 13
    {192, 0, 0, 0},     // 14
    {0, 0, 192, 0},     // 15
    {192, 0, 0, 0},     // 16
    {0, 0, 192, 0},     // 17
    {192, 0, 0, 0},     // 18
    {255, 0, 0, 0},     // 19: tooth contours, to 22
    {0, 0, 255, 2},     // 20
    {0, 255, 0, 2},     // 21
    {20, 152, 69, 0},   // 22
    {0, 0, 0, 1},       // 23: designed arch forms, to 26
    {0, 0, 0, 1},       // 24
    {145, 48, 48, 0},   // 25
    {255, 255, 76, 0},  // 26
    {202, 50, 129, 0},  // 27: overlay of the 3D view
    {255, 0, 0, 2},     // 28: brackets, to 30
    {233, 188, 182, 2}, // 29
    {20, 255, 13, 2},   // 30
    {113, 113, 113, 0}, // 31
    {240, 240, 10, 0},  // 32
};

// The position of a row becomes the Measure of its view: rows 0 to 15 are upper teeth, 16 to 31
// lower ones. There is no depth here, so SetDefaultViews leaves TransZ to the initial value of
// ViewSetting.
struct ToothPose {
    float transX, transY, rotX, rotY, rotZ, scale;
};

/// By tooth index: each tooth large and seen from outside.
constexpr ToothPose ToothPoses[] = {
    {4.16209f, -23.4248f, 4.73312f, -1.1676f, 174.513f, 1.15f},
    {0.370534f, -20.6646f, 4.73312f, -1.1676f, 149.979f, 1.15f},
    {-1.00822f, -18.2494f, 4.73312f, -1.1676f, 134.492f, 1.15f},
    {0.784155f, -19.1465f, 4.73312f, -1.1676f, 119.284f, 1.15f},
    {2.99015f, -19.2155f, 4.73312f, -1.1676f, 108.052f, 1.15f},
    {10.918f, -20.1815f, -4.44775f, 11.361f, 100.108f, 1.15f},
    {19.9488f, -22.9418f, -4.42341f, 23.361f, 99.1398f, 1.15f},
    {26.36f, -23.0798f, -4.42341f, 23.361f, 99.1398f, 1.15f},
    {7.19534f, -22.5968f, 4.73312f, -1.1676f, -154.433f, 1.15f},
    {8.39025f, -19.3765f, 7.03561f, -3.0928f, -140.128f, 1.2f},
    {4.49242f, -18.3184f, 10.7249f, 9.27926f, -140.267f, 1.2f},
    {0.528512f, -18.12f, 5.27935f, 9.56042f, -126.852f, 1.2f},
    {0.990965f, -19.5749f, 5.27935f, 9.56042f, -109.242f, 1.2f},
    {-9.51338f, -18.2522f, 5.27935f, 9.56042f, -109.242f, 1.2f},
    {-18.3661f, -18.9135f, 4.2318f, -7.79752f, -110.734f, 1.2f},
    {-23.9156f, -17.9877f, -7.04624f, -22.1802f, -107.327f, 1.2f},
    {2.37838f, 17.829f, 172.079f, 4.19816f, 161.777f, 1.5f},
    {1.84986f, 17.7232f, -179.516f, -6.69039f, 153.091f, 1.5f},
    {0.158595f, 16.5063f, -178.162f, -7.12775f, 138.654f, 1.5f},
    {-2.00834f, 16.1889f, 176.326f, 11.4764f, 128.289f, 1.5f},
    {-6.02511f, 15.607f, 176.326f, 11.4764f, 119.914f, 1.5f},
    {-14.5343f, 15.3424f, 176.326f, 11.4764f, 111.914f, 1.5f},
    {-21.5107f, 15.7657f, 176.326f, 11.4764f, 111.914f, 1.5f},
    {-28.6986f, 18.8342f, -178.752f, 6.85373f, 107.809f, 1.5f},
    {-2.37831f, 16.9296f, 172.079f, 4.19816f, -166.279f, 1.5f},
    {-5.97225f, 14.6547f, 178.902f, 6.60697f, -135.727f, 1.5f},
    {-6.0251f, 15.7657f, 175.806f, -5.94065f, -113.443f, 1.5f},
    {-0.158523f, 14.8134f, -170.192f, -13.2411f, -113.857f, 1.5f},
    {9.14345f, 15.7128f, 180.0f, 0.0f, -111.471f, 1.5f},
    {19.9253f, 13.385f, 180.0f, 0.0f, -117.971f, 1.5f},
    {33.1383f, 8.99385f, 180.0f, 0.0f, -129.645f, 1.5f},
    {33.1383f, 8.99385f, 180.0f, 0.0f, -129.645f, 1.5f},
};

// The index is written out since the numbers have gaps, such as from 50 to 69. A membership of 2
// keeps a shortcut out of the file, as WriteShortcuts writes only 0 and 1.
struct Shortcut {
    int32_t index;
    const char* keys;
    int32_t membership;
};

// clang-format off
constexpr Shortcut DefaultShortcuts[] = {
    {0, "Ctrl+O", 0}, {1, "Ctrl+P", 0}, {2, "Ctrl+1", 0}, {3, "Ctrl+2", 0}, {4, "Ctrl+3", 0},
    {5, "Ctrl+4", 0}, {6, "Ctrl+S", 0}, {7, "Ctrl+A", 0}, {8, "Ctrl+C", 0}, {9, "Ctrl+E", 0},
    {10, "Ctrl+R", 2}, {11, "Ctrl+I", 2}, {12, "Ctrl+Q", 0}, {13, "", 1}, {14, "Shift+P", 0},
    {15, "Shift+W", 0}, {16, "Shift+O", 1}, {17, "Shift+F", 1}, {18, "Shift+L", 1}, {19, "Shift+R", 1},
    {20, "Shift+T", 1}, {21, "Shift+B", 1}, {22, "Ctrl+B", 1}, {23, "Ctrl+Z", 0}, {24, "Ctrl+X", 0},
    {25, "", 0}, {26, "", 2}, {27, "T", 0}, {28, "R", 0}, {29, "S", 0}, {30, "P", 0}, {31, "", 0},
    {32, "", 0}, {33, "", 0}, {34, "Alt+7", 2}, {35, "Alt+8", 2}, {36, "Alt+6", 1}, {37, "Alt+4", 0},
    {38, "Alt+1", 0}, {39, "Alt+2", 0}, {40, "Ctrl+Alt+O", 0}, {41, "Ctrl+Alt+F", 0}, {42, "Ctrl+Alt+B", 0},
    {43, "Ctrl+Alt+L", 0}, {44, "Ctrl+Alt+R", 0}, {45, "Ctrl+Alt+T", 0}, {46, "Ctrl+Alt+V", 0},
    {47, "Ctrl+Alt+G", 1}, {48, "Ctrl+Alt+S", 0}, {49, "Ctrl+Alt+Z", 0}, {50, "Ctrl+Alt+D", 0}, {69, "", 0},
    {70, "", 0}, {71, "", 0}, {72, "", 0}, {73, "", 0}, {74, "", 0}, {75, "", 0}, {76, "", 0}, {77, "", 0},
    {78, "", 0}, {79, "", 1}, {80, "", 1}, {81, "Shift+M", 1}, {82, "", 1}, {83, "", 0}, {84, "", 1},
    {87, "", 2}, {88, "", 2}, {89, "", 2}, {90, "", 2}, {91, "", 2}, {92, "", 2}, {93, "", 0}, {94, "", 0},
    {95, "Ctrl+H", 0}, {96, "", 1}, {97, "", 0}, {98, "", 0}, {99, "", 1}, {100, "", 1},
    {101, "Ctrl+Shift+A", 0}, {102, "", 0}, {103, "Ctrl+Shift+P", 0}, {104, "", 0}, {105, "", 2},
    {106, "", 0}, {107, "", 2}, {108, "", 2}, {109, "", 0}, {110, "", 0}, {111, "", 0}, {112, "", 0},
    {115, "", 0}, {116, "Ctrl+U", 1}, {117, "Ctrl+N", 1},
};
// clang-format on

} // namespace

void ApplicationSettings::SetDefaultColors()
{
    Colors.clear();
    for (const ElementStyle& style : ElementStyles) {
        Geometry::Colour colour;
        colour.SetRGB(style.red, style.green, style.blue);
        // The size before the insertion is the next free key, so the 33 rows get 0 to 32.
        Colors.emplace(static_cast<int32_t>(Colors.size()), colour);
    }
    // Layout 1 and those above 5 exchange background and grid: entry 0 becomes the grey 127 and
    // entry 1 black. Layouts 2 to 5 replace only entry 27, and 0 keeps the table as it stands.
    if (Layout == 1 || Layout > 5) {
        std::swap(Colors[0], Colors[1]);
        Colors[27].SetRGB(226, 220, 188);
    } else if (Layout != 0) {
        Colors[27].SetRGB(255, 204, 0);
    }
}

void ApplicationSettings::SetDefaultThickness()
{
    Thickness.clear();
    for (int32_t nIndex = 0; const ElementStyle& style : ElementStyles) {
        if (style.thickness != 0)
            Thickness.emplace(nIndex, style.thickness);
        // Counts rows without a thickness too, so that the keys match those of Colors. Rows 0 and
        // 1 give no entry, and the first one is key 2 with thickness 2.
        ++nIndex;
    }
}

void ApplicationSettings::SetDefaultArches()
{
    Arches.clear();
    // Four numbers are left out, so 103 entries arise, each of them switched on.
    for (int32_t nIndex = 1; nIndex <= 107; ++nIndex)
        if (nIndex != 11 && nIndex != 31 && nIndex != 32 && nIndex != 90)
            Arches.emplace(nIndex, true);
}

void ApplicationSettings::SetDefaultPivots()
{
    // By position within a quadrant. Upper values serve the quadrants that start at 0 and 8, lower
    // ones those at 16 and 24: position 3 puts 1.77 at 3 and 11, and 2.01 at 19 and 27. The eighth
    // place of a quadrant, 7, 15, 23 or 31, has no entry.
    constexpr double Upper[] = {1.69, 1.7, 1.91, 1.77, 1.81, 1.92, 1.89};
    constexpr double Lower[] = {1.68, 1.8, 1.74, 2.01, 2.06, 2.11, 2.14};
    PivotMeasurements.clear();
    for (int32_t nPosition = 0; nPosition < 7; ++nPosition) {
        for (const int32_t nQuadrant : {0, 8})
            PivotMeasurements.emplace(nQuadrant + nPosition, Upper[nPosition]);
        for (const int32_t nQuadrant : {16, 24})
            PivotMeasurements.emplace(nQuadrant + nPosition, Lower[nPosition]);
    }
}

void ApplicationSettings::SetDefaultTeeth()
{
    Teeth.clear();
    // Keys follow the two-digit tooth notation, quadrant before position: 11 to 17, 21 to 27, 31
    // to 37 and 41 to 47. They are not the indices from 0 that the pivots and views use.
    for (int32_t nQuadrant = 10; nQuadrant <= 40; nQuadrant += 10)
        for (int32_t nPosition = 1; nPosition <= 7; ++nPosition)
            Teeth.emplace(nQuadrant + nPosition, 2.5);
}

void ApplicationSettings::SetDefaultViews()
{
    Views.clear();
    for (const ToothPose& pose : ToothPoses) {
        // Taken before push_back, so it equals the index of the row. Row 16 is the first with
        // Lower set.
        const auto nTooth = static_cast<int32_t>(Views.size());
        Views.push_back({.Measure = nTooth,
                         .TransX = pose.transX,
                         .TransY = pose.transY,
                         .RotX = pose.rotX,
                         .RotY = pose.rotY,
                         .RotZ = pose.rotZ,
                         .Scale = pose.scale,
                         .Lower = nTooth >= 16,
                         .Upper = nTooth < 16});
    }
}

void ApplicationSettings::SetDefaultShortcuts()
{
    Shortcuts.clear();
    // With emplace the first of two rows with the same index would stay, and the second would be
    // dropped silently.
    for (const Shortcut& shortcut : DefaultShortcuts)
        Shortcuts.emplace(shortcut.index, ShortcutEntry{shortcut.keys, shortcut.membership});
}

} // namespace Kiru
