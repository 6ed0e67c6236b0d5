/*
 * Turns the catalogue's plain functions into values, point lists and meshes. Lookups for a bracket
 * go through one helper that supplies the library, the bracket number and the tork from the
 * record. Nothing is cached, so a change of those three shows at the next call, and a caller that
 * needs a mesh repeatedly pays for reading it each time.
 */
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/object/geometryobject.h"
#include "platform/sorvel/sorvel.h"

#include <QString>

#include <algorithm>

namespace Kiru::Brackets
{

namespace
{

template <typename Function, typename... More>
auto Ask(const BracketData& data, Function function, More... more)
{
    // The three keys come first and in this order; whatever else a function needs follows them,
    // such as an index and the pointers it writes to.
    return function(data.libraryId, data.bracketNumber, data.tork, more...);
}

template <typename Count, typename Get>
std::vector<Math::Point> ReadPoints(const BracketData& data, Count count, Get get)
{
    std::vector<Math::Point> points;
    // The count is asked for once, and 0 or less gives an empty list.
    for (int i = 0, nCount = Ask(data, count); i < nCount; ++i) {
        Math::Point& p = points.emplace_back();
        Ask(data, get, i, &p.x, &p.y, &p.z);
    }
    return points;
}

template <typename Count, typename Get>
std::vector<std::array<uint32_t, 3>> ReadFaces(const BracketData& data, Count count, Get get)
{
    std::vector<std::array<uint32_t, 3>> faces;
    for (int i = 0, nCount = Ask(data, count); i < nCount; ++i) {
        // The catalogue writes signed integers while the mesh takes unsigned ones, so the corners
        // pass through this array and are converted in the copy.
        std::array<int, 3> corners{};
        Ask(data, get, i, &corners[0], &corners[1], &corners[2]);
        std::copy(corners.begin(), corners.end(), faces.emplace_back().begin());
    }
    return faces;
}

} // namespace

bool ToothBracket::IsInCatalogue() const
{
    return Ask(data, Sorvel::IsBracketAvalible);
}

bool ToothBracket::IsLingual() const
{
    return bLingualOverride || Ask(data, Sorvel::IsLingual);
}

float ToothBracket::GetTorque() const
{
    const float fTorque = Ask(data, Sorvel::GetTorkValue);
    // Asks the method rather than the catalogue, so the override turns the sign as well: 12
    // becomes -12.
    return IsLingual() ? -fTorque : fTorque;
}

const char* ToothBracket::GetCatalogNumber() const
{
    return Ask(data, Sorvel::GetCatalogNr);
}

const char* ToothBracket::GetCatalogNumberAdditionalInfo() const
{
    return Ask(data, Sorvel::GetCatalogNrAdditonalInfo);
}

QString ToothBracket::GetCatalogNumberText() const
{
    return QString::fromUtf8(GetCatalogNumber());
}

QString ToothBracket::GetTorkName() const
{
    return QString::fromUtf8(Ask(data, Sorvel::GetNameOfTork));
}

QString ToothBracket::GetLibraryName() const
{
    return QString::fromUtf8(Sorvel::GetLibraryName(data.libraryId));
}

float ToothBracket::GetLibraryDistanceToEdge() const
{
    return Ask(data, Sorvel::GetDistansToEdge);
}

std::vector<uint32_t> ToothBracket::GetAvailableTeeth(uint32_t nLibrary)
{
    std::vector<uint32_t> numbers;
    for (uint32_t nNumber = 0; nNumber < 32; ++nNumber) {
        // Leaves out 7, 15, 23 and 31, so at most 28 numbers come back. Only tork 0 is asked for;
        // a number that exists with other torks alone isn't listed.
        if (nNumber % 8 < 7 && Sorvel::IsBracketAvalible(nLibrary, nNumber, 0))
            numbers.push_back(nNumber);
    }
    return numbers;
}

std::vector<Math::Point> ToothBracket::GetContactPoints() const
{
    return ReadPoints(data, Sorvel::GetNOCP, Sorvel::GetCP);
}

Geometry::GeometryObjectRef ToothBracket::BuildBaseMesh(const Math::Matrix& frame) const
{
    // Points and faces must come from the same bracket, since the corners of a face are indices
    // into the points.
    return BuildMesh(ReadPoints(data, Sorvel::GetNOBP, Sorvel::GetBP),
                     ReadFaces(data, Sorvel::GetNOBF, Sorvel::GetBF), frame);
}

Geometry::GeometryObjectRef ToothBracket::BuildJigMesh(const Math::Matrix& frame) const
{
    return BuildMesh(ReadPoints(data, Sorvel::GetNOJP, Sorvel::GetJP),
                     ReadFaces(data, Sorvel::GetNOJF, Sorvel::GetJF), frame);
}

float ToothBracket::GetBaseDistanceToPlane(const Math::Matrix& frame, const Math::Plane& plane) const
{
    // Also the upper limit of the result: a plane farther away than this still reads 100000.
    double fNearest = 100000;
    for (const Math::Point& p : ReadPoints(data, Sorvel::GetNOBP, Sorvel::GetBP))
        fNearest = std::min(fNearest, plane.Distance(p * frame));
    return static_cast<float>(fNearest);
}

} // namespace Kiru::Brackets
