/*
 * Gives each analysis its displayed name and the ids of the measurements it uses, and assigns
 * measurement ids to the upper or lower jaw. The ids are plain numbers shared by all these tables,
 * so renumbering a measurement means changing each range that contains it. The values themselves
 * are read through pOwner; without an owner the readers return false or 0.
 */
#include "kiru/measurements/analyse.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/measurements/casemeasurements.h"

#include <QCoreApplication>

#include <algorithm>

namespace Kiru::Measurements
{

namespace
{

/// Both ends belong to it.
struct Range {
    uint32_t nFirst;
    uint32_t nLast;
};

bool IsAmong(uint32_t id, std::initializer_list<Range> ranges)
{
    return std::ranges::any_of(ranges, [id](const Range& r) { return r.nFirst <= id && id <= r.nLast; });
}

template <typename... Kinds>
std::vector<std::unique_ptr<Analyse>> Create(Geometry::Geometry* pDocument)
{
    // The fold over the comma runs from left to right, so the analyses stand in the order of the
    // template arguments.
    std::vector<std::unique_ptr<Analyse>> analyses;
    (analyses.push_back(std::make_unique<Kinds>(pDocument)), ...);
    return analyses;
}

} // namespace

// The result of the lookup is used at once, so the id must be one for which GetToothMeasurement
// gives an object.
bool Analyse::IsMeasurementComplete(uint32_t id) const
{
    return pOwner && pOwner->GetMeasurements().GetToothMeasurement(id)->IsComplete();
}

float Analyse::GetMeasurementValue(uint32_t id) const
{
    return pOwner ? pOwner->GetMeasurements().GetToothMeasurement(id)->GetValue() : 0;
}

float Analyse::GetMeasurementDistance(uint32_t id) const
{
    const PointToPointMeasurement* pDistance = pOwner ? pOwner->GetMeasurements().GetDistance(id) : nullptr;
    Math::Point a, b;
    // A missing owner, distance or end point gives 0, which a caller can't tell from two points
    // that coincide.
    if (!pDistance || !pDistance->GetWorldPoint(0, a) || !pDistance->GetWorldPoint(1, b))
        return 0;
    // Measured in the x-y plane, without z: from (0, 0, 0) to (3, 4, 12) it is 5, not 13.
    return std::hypot(b.x - a.x, b.y - a.y);
}

std::wstring BoltonAnalyse::GetName() const
{
    // Qt looks a translation up by context and source text together; if either changes without the
    // translation files, the source text is shown.
    return QCoreApplication::translate("QLabel", "Bolton").toStdWString();
}

bool BoltonAnalyse::UsesMeasurement(uint32_t id) const
{
    // The ids below ToothCount count at all times, the ranges only while bArchWidthFocus is set.
    // Ids 59 and 70 are in none of these ranges.
    return id < ToothCount || (pOwner && pOwner->GetMeasurements().state.bArchWidthFocus &&
                               IsAmong(id, {{44, 58}, {60, 69}, {71, 75}}));
}

std::wstring TonnAnalyse::GetName() const
{
    return QCoreApplication::translate("QLabel", "Tonn").toStdWString();
}

bool TonnAnalyse::UsesMeasurement(uint32_t id) const
{
    // The first two ids of each block of eight below 32.
    return IsAmong(id, {{0, 1}, {8, 9}, {16, 17}, {24, 25}});
}

std::wstring AnterioAnalyse::GetName() const
{
    return QCoreApplication::translate("QLabel", "Anterio").toStdWString();
}

bool AnterioAnalyse::UsesMeasurement(uint32_t id) const
{
    // The first five of each block of eight, then pairs that belong in turn to the upper and lower
    // jaw, with 44 to 47 holding one pair of each.
    return IsAmong(id, {{0, 4}, {8, 12}, {16, 20}, {24, 28}, {34, 35}, {40, 41}, {44, 47}});
}

std::wstring LundstromAnalyse::GetName() const
{
    // Not passed through the translation, so it reads the same in every language.
    return L"Lundstrom";
}

bool LundstromAnalyse::UsesMeasurement(uint32_t id) const
{
    return IsAmong(id, {{0, 5}, {8, 13}, {16, 21}, {24, 29}, {32, 43}});
}

std::wstring PontAnalyse::GetName() const
{
    return QCoreApplication::translate("QLabel", "Pont").toStdWString();
}

bool PontAnalyse::UsesMeasurement(uint32_t id) const
{
    // Ids 48 and 49 belong to the upper jaw, 50 and 51 to the lower.
    return IsAmong(id, {{0, 1}, {8, 9}, {48, 51}});
}

std::wstring PopovithAnalyse::GetName() const
{
    return QCoreApplication::translate("QLabel", "Popovich").toStdWString();
}

bool PopovithAnalyse::UsesMeasurement(uint32_t id) const
{
    return IsAmong(id, {{16, 17}, {24, 25}, {44, 47}});
}

std::wstring KorkhausAnalyse::GetName() const
{
    return QCoreApplication::translate("QLabel", "Korkhaus").toStdWString();
}

bool KorkhausAnalyse::UsesMeasurement(uint32_t id) const
{
    return IsAmong(id, {{0, 1}, {8, 9}, {49, 50}, {52, 53}});
}

std::wstring TeethHeightsAnalyse::GetName() const
{
    return QCoreApplication::translate("QLabel", "Teeth heights").toStdWString();
}

bool TeethHeightsAnalyse::UsesMeasurement(uint32_t id) const
{
    // These ids lie beyond both jaw tables below, so GetJawProjectionMode gives NoProjection for
    // them.
    return IsAmong(id, {{76, 107}});
}

std::wstring SymetryAnalyse::GetName() const
{
    return QCoreApplication::translate("QLabel", "Symetry").toStdWString();
}

std::wstring PARIndexAnalyse::GetName() const
{
    return QCoreApplication::translate("QLabel", "PAR Index").toStdWString();
}

bool PARIndexAnalyse::UsesMeasurement(uint32_t id) const
{
    // Eleven ids of the upper jaw, 54 to 64, followed by eleven of the lower.
    return IsAmong(id, {{54, 75}});
}

std::vector<std::unique_ptr<Analyse>> CreateAnalyses(Geometry::Geometry* pDocument)
{
    return Create<BoltonAnalyse, TonnAnalyse, AnterioAnalyse, LundstromAnalyse, PontAnalyse, PopovithAnalyse,
                  KorkhausAnalyse, TeethHeightsAnalyse, SymetryAnalyse, PARIndexAnalyse>(pDocument);
}

bool IsUpperJawToothMeasurement(uint32_t id)
{
    // Together with the lower jaw's table this covers 0 to 75 without gap or overlap; an id moved
    // here has to leave the other.
    return IsAmong(id, {{0, 15}, {32, 37}, {44, 45}, {48, 49}, {53, 64}});
}

bool IsLowerJawToothMeasurement(uint32_t id)
{
    return IsAmong(id, {{16, 31}, {38, 43}, {46, 47}, {50, 52}, {65, 75}});
}

uint32_t GetJawProjectionMode(uint32_t id)
{
    // As no id is in both tables, the order of the tests doesn't matter: 52 gives LowerProjection,
    // 53 UpperProjection and 76 NoProjection.
    return IsUpperJawToothMeasurement(id)   ? UpperProjection
           : IsLowerJawToothMeasurement(id) ? LowerProjection
                                            : NoProjection;
}

} // namespace Kiru::Measurements
