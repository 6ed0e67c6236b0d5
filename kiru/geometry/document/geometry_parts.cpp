#include "kiru/brackets/casebrackets.h"
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"

namespace Kiru::Geometry
{

namespace
{

/// In this order the parts are drawn, read and asked about the mouse.
enum Place : size_t {
    BracketsPlace,
    SectionsPlace,
    PlaceCount,
};

} // namespace

void Geometry::CreateParts()
{
    vParts_.resize(PlaceCount);
    vParts_[BracketsPlace] = std::make_unique<Brackets::CaseBrackets>(*this);
    vParts_[SectionsPlace] = std::make_unique<CaseSections>(*this);
}

void Geometry::CopyPartsFrom(const Geometry& source)
{
    for (const auto& pPart : vParts_)
        pPart->CopyFrom(source);
}

Brackets::CaseBrackets& Geometry::GetBrackets() const
{
    return static_cast<Brackets::CaseBrackets&>(*vParts_[BracketsPlace]);
}

CaseSections& Geometry::GetSections() const
{
    return static_cast<CaseSections&>(*vParts_[SectionsPlace]);
}

} // namespace Kiru::Geometry
