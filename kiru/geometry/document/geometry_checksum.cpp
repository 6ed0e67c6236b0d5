/*
 * Reduces the model to an MD5 digest and compares it with a stored one to tell whether the model
 * has changed. CalculateModelChecksum feeds in the parameters, objects and groups, GetModelDigest
 * finishes the digest, and StoreModelDigest keeps it for later calls of IsModelOriginal.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/studychunk.h"
#include "kiru/math/md5.h"
#include "kiru/utils/trace.h"

namespace Kiru::Geometry
{

// The digest depends on the order of its input, so another order of these steps, or of vObjects,
// no longer matches a digest stored before.
void Geometry::CalculateModelChecksum(Math::MD5& digest) const
{
    const GeometryParameters& p = parameters;
    for (const Math::Point& point : {p.ptFirstCondyle, p.ptSecondCondyle})
        for (const float coordinate : {point.x, point.y, point.z})
            digest.UpdateFloat(coordinate);
    for (const float value : {p.fHingeAngle, p.fAngleAboutSecondCondyle, p.fAngleAboutFirstCondyle,
                              p.fTiltOfFirstCondyle, p.fTiltOfSecondCondyle, p.fShiftDistance})
        digest.UpdateFloat(value);
    digest.UpdateInt(p.nMovementMode);
    // A change too small for a float leaves the digest as it was.
    for (const double element : p.documentMatrix.m)
        digest.UpdateFloat(static_cast<float>(element));
    // No file has the merged models, which are made anew.
    for (const GeometryObjectRef& pObject : vObjects) {
        if (!IsMergedStageModel(pObject->typeCode))
            pObject->AddToChecksum(digest);
    }
    for (const auto& pGroup : vGroups)
        pGroup->AddToChecksum(digest);
}

std::array<uint8_t, 16> Geometry::GetModelDigest() const
{
    Math::MD5 digest;
    CalculateModelChecksum(digest);
    std::array<uint8_t, 16> result;
    digest.Final(result.data());
    return result;
}

bool Geometry::IsModelOriginal() const
{
    const std::array<uint8_t, 16> digest = GetModelDigest();
    qCDebug(Utils::Trace).noquote()
        << "Checksum :"
        << QByteArray(reinterpret_cast<const char*>(digest.data()), digest.size()).toHex().toUpper();
    return digest == originalModelDigest;
}

void Geometry::StoreModelDigest()
{
    originalModelDigest = GetModelDigest();
}

} // namespace Kiru::Geometry
