#pragma once

#include <cstdint>

/// The head and the arm of an articulated bracket; invented like the catalogue, and in its frame. The arm's
/// hinge is the origin. Unknown keys give 0, write nothing and draw nothing.
namespace Ambrix
{

struct Keys {
    uint32_t nLibrary = 0;
    /// The length of the arm in millimetres; 0 for the usual one.
    uint32_t nNumber = 0;
    uint32_t nType = 0;
    /// The arm runs along +Y, not -Y.
    bool bFirstFlag = true;
    bool bSecondFlag = true;
};

int GetNumberOfVerticesForHead(const Keys& keys);
void GetVerticeForHeadAtIndex(const Keys& keys, int i, float* x, float* y, float* z);
int GetNumberOfFaceForHead(const Keys& keys);
void GetFaceForHeadAtIndex(const Keys& keys, int i, uint32_t* a, uint32_t* b, uint32_t* c);
// Critical points are those that may touch a tooth.
int GetNumberOfCriticalPointsForHead(const Keys& keys);
void GetCriticalPointsForHeadAtIndex(const Keys& keys, int i, float* x, float* y, float* z);
int GetNumberOfCriticalPointsForArm(const Keys& keys);
void GetCriticalPointsForArmAtIndex(const Keys& keys, int i, float* x, float* y, float* z);

// In the current matrix and colour.
void OGLRenderHead(const Keys& keys);
void OGLRenderArm(const Keys& keys);

} // namespace Ambrix
