#pragma once

#include <cstdint>

/// The catalogue of brackets. They are invented: none is a product, and none is for patients.
///
/// A bracket is named by its library, by the index of the tooth that it is made for, and by its torque
/// variant. Its frame, in millimetres, begins in the middle of the slot's floor: X points into the tooth, Z
/// to the gum, Y = Z × X along the slot. Meshes are solids, clockwise seen from outside.
///
/// What isn't in the catalogue gives 0, null or false, writes nothing and draws nothing. All but the drawing
/// may be called from any thread.
namespace Sorvel
{

int GetNumberOfLibrary();
uint32_t GetLibraryID(int nIndex);
const char* GetLibraryName(uint32_t nLibrary);
bool IsBracketAvalible(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork);

const char* GetCatalogNr(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork);
const char* GetCatalogNrAdditonalInfo(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork);
const char* GetNameOfTork(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork);
/// In degrees.
float GetTorkValue(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork);
/// From the biting edge to the bracket.
float GetDistansToEdge(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork);
bool IsLingual(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork);

// The contact points, which are to touch the tooth.
int GetNOCP(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork);
void GetCP(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork, int i, float* x, float* y, float* z);
// The points and faces of the base: the bracket itself.
int GetNOBP(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork);
void GetBP(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork, int i, float* x, float* y, float* z);
int GetNOBF(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork);
void GetBF(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork, int i, int* a, int* b, int* c);
// Those of the jig, which holds the bracket by its slot.
int GetNOJP(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork);
void GetJP(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork, int i, float* x, float* y, float* z);
int GetNOJF(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork);
void GetJF(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork, int i, int* a, int* b, int* c);

/// Draws the base in the current matrix and colour.
void OGLR(uint32_t nLibrary, uint32_t nNumber, uint32_t nTork);

} // namespace Sorvel
