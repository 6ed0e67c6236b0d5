/*
 * Holds a small catalogue of brackets and answers questions about them by library, number and
 * torque variant. At the first lookup Find expands the tables into a map that stays unchanged;
 * nearly all the functions for a single bracket go through it. The mesh of a base is costlier and
 * is made when first asked for, under a once_flag, while all brackets share one jig. Unknown keys
 * give null, 0, false or an empty solid. Numbers run from 0 to 31: divided by 8 they give the
 * quadrant, and the remainder is the place counted from the middle.
 */
#include "platform/sorvel/sorvel.h"

#include "platform/sorvel/cellsolid.h"

#include <cmath>
#include <map>
#include <mutex>
#include <string>

namespace Sorvel
{

namespace
{

// The rows of the tables below are filled in this order, so moving a field changes the meaning of
// every row.
struct Model {
    float fTorque;
    float fWidth;
    float fHeight;
    float fRadiusAlong;
    float fRadiusUp;
    float fFromEdge;
};

/// The upper and the lower jaw, from the central incisor to the second molar.
using Models = std::array<std::array<Model, 7>, 2>;

constexpr Models Labial{{{{{12, 3.6f, 3, 12, 25, 4.5f},
                           {8, 3, 3, 12, 25, 4},
                           {-2, 3.2f, 3, 5, 12, 4.5f},
                           {-7, 3.2f, 3, 5, 12, 4},
                           {-7, 3.2f, 3, 5, 12, 4},
                           {-14, 4, 2.6f, 10, 12, 3.5f},
                           {-14, 4, 2.6f, 10, 12, 3}}},
                         {{{-1, 2.6f, 3, 12, 25, 4},
                           {-1, 2.6f, 3, 12, 25, 4},
                           {-11, 3.2f, 3, 5, 12, 4.5f},
                           {-17, 3.2f, 3, 5, 12, 4},
                           {-22, 3.2f, 3, 5, 12, 4},
                           {-30, 4, 2.6f, 10, 12, 3.5f},
                           {-30, 4, 2.6f, 10, 12, 3}}}}};

// The torques are those of the bracket itself; FillEntry turns their sign for the lean of the pad.
constexpr Models Lingual{{{{{26, 2.8f, 2.4f, 40, 40, 4.5f},
                            {24, 2.6f, 2.4f, 40, 40, 4},
                            {22, 2.8f, 2.4f, 12, 40, 4.5f},
                            {8, 2.8f, 2.4f, 4, 12, 3},
                            {8, 2.8f, 2.4f, 4, 12, 3},
                            {6, 3.6f, 2.4f, 8, 12, 3},
                            {6, 3.6f, 2.4f, 8, 12, 3}}},
                          {{{24, 2.4f, 2.4f, 40, 40, 4},
                            {24, 2.4f, 2.4f, 40, 40, 4},
                            {20, 2.8f, 2.4f, 12, 40, 4.5f},
                            {4, 2.8f, 2.4f, 4, 12, 2.5f},
                            {2, 2.8f, 2.4f, 4, 12, 2.5f},
                            {0, 3.6f, 2.4f, 10, 12, 3},
                            {0, 3.6f, 2.4f, 10, 12, 3}}}}};

struct Library {
    uint32_t nId;
    const char* name;
    const char* prefix;
    // A reference, because FillEntry recognises the lingual table by its address. A copy would
    // count as labial.
    const Models& models;
    // At most 7, the length of a table row. With 5 the molars are left out.
    uint32_t nPositions;
    // Applies to the pad's width and height only, not to its radii, the slot or the distance from
    // the edge.
    float fScale;
    /// Incisors come with a second torque too, so much stronger; 0 for none.
    float fMoreTorque;
};

/// The ids are far from those that other catalogues may have left in a study.
constexpr Library Libraries[] = {{9001, "Sample standard", "SS", Labial, 7, 1, 5},
                                 {9002, "Sample mini", "SM", Labial, 5, 0.85f, 0},
                                 {9003, "Sample lingual", "SL", Lingual, 7, 1, 0}};

constexpr float HalfSlot = 0.28f;

// The slot's floor is at x = 0, the pad behind it and the wings in front. Levels must ascend, so
// 0.4 of the height has to exceed HalfBody: the pad must be higher than 1.75. The lowest here is
// 2.4.
Solid MakeBase(const Pad& pad)
{
    const float w = pad.fWidth, h = pad.fHeight;
    constexpr float HalfBody = 0.7f;
    const auto isInside = [&](const Point& p) {
        const float x = p[0], y = std::abs(p[1]) / w, z = std::abs(p[2]);
        if (x > Pad::Front)
            return true;
        if (x > 0)
            return y < 0.4f && z < HalfBody;
        // Two pairs of wings, with a gap in the middle of the width and the slot between upper and
        // lower. In front of x = -0.5 they reach out to 0.4 of the height, beyond the body.
        return y > 0.12f && y < 0.4f && z > HalfSlot && z < (x < -0.5f ? 0.4f * h : HalfBody);
    };
    const auto bend = [&](Point p) {
        // The tips of the wings curl down to hold a ligature.
        if (p[0] < 0 && std::abs(p[2]) > HalfBody)
            p[0] += p[0] < -0.5f ? 0.3f : 0.15f;
        return pad.Bend(p);
    };
    return MakeCellSolid(
        {{{-0.9f, -0.5f, 0, Pad::Front, Pad::Face},
          {-0.5f * w, -0.4f * w, -0.12f * w, 0, 0.12f * w, 0.4f * w, 0.5f * w},
          {-0.5f * h, -0.4f * h, -HalfBody, -HalfSlot, 0, HalfSlot, HalfBody, 0.4f * h, 0.5f * h}}},
        isInside, bend);
}

// One jig fits all, since the slot isn't scaled. Its blade is 0.5 high in a slot of 0.56 and stops
// 0.03 short of the floor. The handle begins at x = -1, just in front of the wings, which end at
// -0.9.
const Solid& GetJig()
{
    constexpr float Play = 0.03f, HalfBlade = HalfSlot - Play;
    static const Solid jig =
        MakeCellSolid({{{-2.8f, -1, -Play}, {-1, 1}, {-16, -HalfBlade, HalfBlade, 1.4f}}},
                      [](const Point& p) { return p[0] < -1 || std::abs(p[2]) < HalfBlade; });
    return jig;
}

// The once_flag can be neither copied nor moved, so an entry has to be filled where it lies in the
// map. The entries live as long as the program, and so do the pointers and references handed out
// from them.
struct Entry {
    Model model;
    bool bLingual;
    Pad pad;
    std::vector<Point> contacts;
    std::string number;
    std::string info;
    std::string torqueName;

    const Solid& GetBase() const
    {
        // Several threads may ask at once: one builds the mesh and the others wait for it. The
        // members are mutable because the map is const.
        std::call_once(made, [this] { base = MakeBase(pad); });
        return base;
    }
    mutable std::once_flag made;
    mutable Solid base;
};

using Key = std::array<uint32_t, 3>;

// The place, nNumber % 8, must be below 7, which Find ensures through nPositions. Number 10 of the
// first library becomes "SS-23", "Upper left canine"; its high variant would end in H.
void FillEntry(Entry& entry, const Library& library, uint32_t nNumber, uint32_t nTork)
{
    constexpr const char* kinds[] = {"central incisor", "lateral incisor", "canine",      "first premolar",
                                     "second premolar", "first molar",     "second molar"};
    constexpr const char* quadrants[] = {"Upper right ", "Upper left ", "Lower left ", "Lower right "};
    Model& model = entry.model = library.models[nNumber / 16][nNumber % 8];
    // The extra follows the sign, so 12 becomes 17 and -1 becomes -6. It has to be added before
    // the pad and the name are made from the torque.
    if (nTork == 1)
        model.fTorque += std::copysign(library.fMoreTorque, model.fTorque);
    entry.bLingual = &library.models == &Lingual;
    // A lingual bracket sits on the other side of the tooth, so its pad leans the opposite way: a
    // torque of 26 gives a lean of -26.
    entry.pad = {model.fWidth * library.fScale, model.fHeight * library.fScale, model.fRadiusAlong,
                 model.fRadiusUp, entry.bLingual ? -model.fTorque : model.fTorque};
    entry.contacts = entry.pad.GetContactPoints();
    // Quadrant and place become two digits, both counted from 1: number 24 gives 3 * 10 + 0 + 11 =
    // 41.
    entry.number = std::string(library.prefix) + "-" + std::to_string(nNumber / 8 * 10 + nNumber % 8 + 11) +
                   (nTork == 1 ? "H" : "");
    entry.info = std::string(quadrants[nNumber / 8]) + kinds[nNumber % 8];
    entry.torqueName = (nTork == 1 ? "High " : "Standard ") + std::to_string(std::lround(model.fTorque));
}

const Entry* Find(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork)
{
    // Initialising a static is safe among threads, and afterwards the map is only read. Returning
    // it from the lambda doesn't move the entries themselves.
    static const std::map<Key, Entry> entries = [] {
        std::map<Key, Entry> all;
        for (const Library& library : Libraries) {
            for (uint32_t n = 0; n < 32; ++n) {
                if (n % 8 < library.nPositions)
                    FillEntry(all[{library.nId, n, 0}], library, n, 0);
                // Places 0 and 1 are the incisors. Only the first library has a second torque,
                // which adds 8 entries to its 28.
                if (n % 8 < 2 && library.fMoreTorque > 0)
                    FillEntry(all[{library.nId, n, 1}], library, n, 1);
            }
        }
        return all;
    }();
    const auto found = entries.find({nLibrary, nNumber, nTork});
    // The nodes of a map stay where they are, so callers may keep this pointer.
    return found == entries.end() ? nullptr : &found->second;
}

const Solid& FindBase(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork)
{
    const Entry* pEntry = Find(nLibrary, nNumber, nTork);
    return pEntry ? pEntry->GetBase() : NoSolid;
}

const Solid& FindJig(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork)
{
    return Find(nLibrary, nNumber, nTork) ? GetJig() : NoSolid;
}

} // namespace

int GetNumberOfLibrary()
{
    return std::size(Libraries);
}

uint32_t GetLibraryID(int nIndex)
{
    // 0 is free to mean "none", as no library has that id.
    return nIndex >= 0 && nIndex < GetNumberOfLibrary() ? Libraries[nIndex].nId : 0;
}

const char* GetLibraryName(uint32_t nLibrary)
{
    for (const Library& library : Libraries) {
        if (library.nId == nLibrary)
            return library.name;
    }
    return nullptr;
}

bool IsBracketAvalible(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork)
{
    return Find(nLibrary, nNumber, nTork) != nullptr;
}

const char* GetCatalogNr(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork)
{
    const Entry* pEntry = Find(nLibrary, nNumber, nTork);
    // The text belongs to the entry and must not be freed.
    return pEntry ? pEntry->number.c_str() : nullptr;
}

const char* GetCatalogNrAdditonalInfo(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork)
{
    const Entry* pEntry = Find(nLibrary, nNumber, nTork);
    return pEntry ? pEntry->info.c_str() : nullptr;
}

const char* GetNameOfTork(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork)
{
    const Entry* pEntry = Find(nLibrary, nNumber, nTork);
    return pEntry ? pEntry->torqueName.c_str() : nullptr;
}

float GetTorkValue(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork)
{
    const Entry* pEntry = Find(nLibrary, nNumber, nTork);
    // 0 is also a real torque, that of the lower lingual molars. IsBracketAvalible tells the two
    // cases apart.
    return pEntry ? pEntry->model.fTorque : 0;
}

float GetDistansToEdge(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork)
{
    const Entry* pEntry = Find(nLibrary, nNumber, nTork);
    // In the tables this is never 0, so here 0 does mean an unknown bracket.
    return pEntry ? pEntry->model.fFromEdge : 0;
}

bool IsLingual(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork)
{
    const Entry* pEntry = Find(nLibrary, nNumber, nTork);
    return pEntry && pEntry->bLingual;
}

int GetNOCP(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork)
{
    const Entry* pEntry = Find(nLibrary, nNumber, nTork);
    return pEntry ? static_cast<int>(pEntry->contacts.size()) : 0;
}

void GetCP(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork, int i, float* x, float* y, float* z)
{
    if (const Entry* pEntry = Find(nLibrary, nNumber, nTork))
        HandOut(pEntry->contacts, i, x, y, z);
}

int GetNOBP(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork)
{
    // The first call for a bracket builds its mesh; later ones cost a lookup.
    return static_cast<int>(FindBase(nLibrary, nNumber, nTork).points.size());
}

void GetBP(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork, int i, float* x, float* y, float* z)
{
    HandOut(FindBase(nLibrary, nNumber, nTork).points, i, x, y, z);
}

int GetNOBF(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork)
{
    return static_cast<int>(FindBase(nLibrary, nNumber, nTork).faces.size());
}

void GetBF(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork, int i, int* a, int* b, int* c)
{
    // The indices count from 0 and refer to the points that GetBP gives for the same keys.
    HandOut(FindBase(nLibrary, nNumber, nTork).faces, i, a, b, c);
}

int GetNOJP(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork)
{
    return static_cast<int>(FindJig(nLibrary, nNumber, nTork).points.size());
}

void GetJP(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork, int i, float* x, float* y, float* z)
{
    HandOut(FindJig(nLibrary, nNumber, nTork).points, i, x, y, z);
}

int GetNOJF(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork)
{
    return static_cast<int>(FindJig(nLibrary, nNumber, nTork).faces.size());
}

void GetJF(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork, int i, int* a, int* b, int* c)
{
    HandOut(FindJig(nLibrary, nNumber, nTork).faces, i, a, b, c);
}

void OGLR(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork)
{
    // Needs a current OpenGL context. For an unknown bracket Draw returns before touching it.
    FindBase(nLibrary, nNumber, nTork).Draw();
}

} // namespace Sorvel
