/*
 * Creates the parts of the case, each of which handles one field of work, and gives typed access
 * to them. All of them sit in one list of base pointers, and a part's place in it serves both as
 * its index and as its rank. Drawing, key presses and picked points walk this list from front to
 * back, and for keys and points the first part that accepts ends the walk. CreateParts must run
 * before any of the getters is used.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/arches/casearches.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/cephalometry/casecephalometry.h"
#include "kiru/contours/casecontours.h"
#include "kiru/geometry/cuts/caseholder.h"
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/casearchive.h"
#include "kiru/geometryjob/caseprinttools.h"
#include "kiru/images/casepictures.h"
#include "kiru/implants/caseimplants.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/text/casetexts.h"
#include "kiru/wafer/casewafer.h"
#include "kiru/zebris/casejawmotion.h"

namespace Kiru::Geometry
{

namespace
{

/// In this order the parts are drawn, read and asked about the mouse.
enum Place : size_t {
    ArchivePlace,
    JawMotionPlace,
    PicturesPlace,
    CephalometryPlace,
    ImplantsPlace,
    AlignersPlace,
    ArchesPlace,
    BracketsPlace,
    WaferPlace,
    MeasurementsPlace,
    ContoursPlace,
    SectionsPlace,
    HolderPlace,
    PrintToolsPlace,
    TextsPlace,
    // Sizes the list and must stay last: with the places counted from 0, texts have 14 and this is
    // 15. A place added above also needs its line in CreateParts, or its slot stays null and the
    // walks over the list fail on it.
    PlaceCount,
};

} // namespace

void Geometry::CreateParts()
{
    // All slots exist from here on but are null until their line below has run. A part's
    // constructor can therefore reach only the parts made before it.
    vParts_.resize(PlaceCount);
    vParts_[ArchivePlace] = std::make_unique<CaseArchive>(*this);
    vParts_[JawMotionPlace] = std::make_unique<Zebris::CaseJawMotion>(*this);
    vParts_[PicturesPlace] = std::make_unique<Images::CasePictures>(*this);
    vParts_[CephalometryPlace] = std::make_unique<Cephalometry::CaseCephalometry>(*this);
    vParts_[ImplantsPlace] = std::make_unique<Implants::CaseImplants>(*this);
    vParts_[AlignersPlace] = std::make_unique<Aligners::CaseAligners>(*this);
    vParts_[ArchesPlace] = std::make_unique<Arches::CaseArches>(*this);
    vParts_[BracketsPlace] = std::make_unique<Brackets::CaseBrackets>(*this);
    vParts_[WaferPlace] = std::make_unique<Wafer::CaseWafer>(*this);
    vParts_[MeasurementsPlace] = std::make_unique<Measurements::CaseMeasurements>(*this);
    vParts_[ContoursPlace] = std::make_unique<Contours::CaseContours>(*this);
    vParts_[SectionsPlace] = std::make_unique<CaseSections>(*this);
    vParts_[PrintToolsPlace] = std::make_unique<CasePrintTools>(*this);
    vParts_[TextsPlace] = std::make_unique<Text::CaseTexts>(*this);
    // Built last, although its place, 12, lies before those of the print tools and the texts.
    // Storing by index lets the order of creation differ from the order of the walks.
    vParts_[HolderPlace] = std::make_unique<CaseHolder>(*this);
}

void Geometry::CopyPartsFrom(const Geometry& source)
{
    // Each part gets the whole source document and takes its own share from there.
    for (const auto& pPart : vParts_)
        pPart->CopyFrom(source);
}

CaseArchive& Geometry::GetArchive() const
{
    // The cast is not checked at run time. It holds because CreateParts puts this very type into
    // this slot, so the two must be changed together; the same goes for the getters below.
    return static_cast<CaseArchive&>(*vParts_[ArchivePlace]);
}

Zebris::CaseJawMotion& Geometry::GetJawMotion() const
{
    return static_cast<Zebris::CaseJawMotion&>(*vParts_[JawMotionPlace]);
}

Aligners::CaseAligners& Geometry::GetAligners() const
{
    return static_cast<Aligners::CaseAligners&>(*vParts_[AlignersPlace]);
}

Images::CasePictures& Geometry::GetPictures() const
{
    return static_cast<Images::CasePictures&>(*vParts_[PicturesPlace]);
}

Cephalometry::CaseCephalometry& Geometry::GetCephalometry() const
{
    return static_cast<Cephalometry::CaseCephalometry&>(*vParts_[CephalometryPlace]);
}

Implants::CaseImplants& Geometry::GetImplants() const
{
    return static_cast<Implants::CaseImplants&>(*vParts_[ImplantsPlace]);
}

Arches::CaseArches& Geometry::GetArches() const
{
    return static_cast<Arches::CaseArches&>(*vParts_[ArchesPlace]);
}

Brackets::CaseBrackets& Geometry::GetBrackets() const
{
    return static_cast<Brackets::CaseBrackets&>(*vParts_[BracketsPlace]);
}

Wafer::CaseWafer& Geometry::GetWafer() const
{
    return static_cast<Wafer::CaseWafer&>(*vParts_[WaferPlace]);
}

Measurements::CaseMeasurements& Geometry::GetMeasurements() const
{
    return static_cast<Measurements::CaseMeasurements&>(*vParts_[MeasurementsPlace]);
}

// Not to be called while CreateParts runs, as this slot is filled at its very end.
CaseHolder& Geometry::GetHolder() const
{
    return static_cast<CaseHolder&>(*vParts_[HolderPlace]);
}

// The last in the list, so its part draws after the others and sees a key or point only if none of
// them took it.
Text::CaseTexts& Geometry::GetTexts() const
{
    return static_cast<Text::CaseTexts&>(*vParts_[TextsPlace]);
}

Contours::CaseContours& Geometry::GetContours() const
{
    return static_cast<Contours::CaseContours&>(*vParts_[ContoursPlace]);
}

CaseSections& Geometry::GetSections() const
{
    return static_cast<CaseSections&>(*vParts_[SectionsPlace]);
}

} // namespace Kiru::Geometry
