/*
 * Brings jaws and teeth from mesh files into the case. The jaw loaders choose a type code and a
 * test for the objects that give way; ImportModel or ImportSTL then reads the file, has the mesh
 * repaired, sets type, colour and placement, and hands the objects to TakeStep, which makes one
 * history set of the exchange. LoadTeethModel leaves out the repair and adds its objects one by
 * one, to the caller's history set if there is one. A failed import returns before objects are
 * exchanged.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/importers/importer.h"
#include "kiru/geometry/files/importsettings.h"
#include "kiru/geometry/object/jawsize.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/lastlook.h"
#include "kiru/surface/repair/dropthreads.h"
#include "kiru/surface/repair/droptwins.h"
#include "kiru/surface/repair/flattenspikes.h"
#include "kiru/surface/repair/jointriangles.h"
#include "kiru/surface/repair/secondlayers.h"
#include "kiru/surface/repair/setupteeth.h"
#include "kiru/surface/repair/takeofflid.h"
#include "kiru/surface/repair/unitesolids.h"
#include "kiru/utils/palette.h"
#include "kiru/utils/paths.h"

#include <QCoreApplication>

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// The light of the views makes ivory of it.
uint32_t GetJawColour()
{
    // The call wants a place for the colour's name, which isn't needed here.
    std::wstring name;
    return Utils::GetColor(name, Utils::WhiteColorIndex);
}

/// All that follows needs a surface, not single triangles. Returns places where it was scanned twice, and one
/// of the two scans is wrong.
std::vector<Math::Point> MakeOneSurface(GeometryObject& jaw)
{
    std::vector<Math::Point> wrong;
    // Faces that are there twice would pass for closed teeth, and have no border to join.
    EdgeTable edges(jaw.vecFaces, jaw.GetVertexCount());
    bool bChanged = DropTwins(jaw.vecFaces, edges);
    // The table describes the faces as they were when it was built, so it is made again before
    // OpenTeeth relies on it.
    if (bChanged)
        edges = EdgeTable(jaw.vecFaces, jaw.GetVertexCount());
    // With |= the call on the right runs even when bChanged is already true. Written with ||, the
    // first repair that changed something would keep the later ones from running.
    bChanged |= OpenTeeth(jaw.vecVertices, jaw.vecFaces, edges);
    bChanged |= JoinTriangles(jaw.vecVertices, jaw.vecFaces);
    bChanged |= DropSecondLayers(jaw.vecVertices, jaw.vecFaces, &wrong);
    bChanged |= FlattenSpikes(jaw.vecVertices, jaw.vecFaces);
    // The undersides of a whole row would pass for a lid.
    bChanged |= PartRows(jaw.vecVertices, jaw.vecFaces);
    bChanged |= TakeOffLid(jaw.vecVertices, jaw.vecFaces);
    bChanged |= DropThreads(jaw.vecVertices, jaw.vecFaces);
    bChanged |= UniteSolids(jaw.vecVertices, jaw.vecFaces);
    // The repairs work on the bare vectors, so the object is told once, after the last of them.
    if (bChanged)
        jaw.GeometryChanged();
    return wrong;
}

/// Gum may have moved between the two scans, but no tooth has. In the user's words, empty when all are right.
QString DescribeSecondScan(const GeometryObject& jaw, std::span<const Math::Point> wrong)
{
    // In millimetres around a place, and square ones of a tooth.
    constexpr float Around = 1.5f, LeastOfTooth = 20;
    if (wrong.empty())
        return {};
    const std::vector<ScanPlace>& crowns = GetScanRecord(jaw.GetRelief(), jaw.IsUpperJawObject()).crowns;
    // The cells hold the doubtful places, and the crowns are then looked up among them, rather
    // than comparing each crown with each place.
    const Mesh::VertexCells cells(wrong, Around);
    std::vector<ScanPlace> found;
    for (const ScanPlace& crown : crowns) {
        bool bFound = false;
        cells.VisitWithin(crown.place, Around, [&](uint32_t, const Math::Vector&) { bFound = true; });
        if (bFound)
            found.push_back(crown);
    }
    // Near a crown isn't enough; the worst one found must also be large. With an area of 19
    // nothing is said, with 20 the user is told.
    if (FindWorst(found).fArea < LeastOfTooth)
        return {};
    return QCoreApplication::translate(
        "Importer",
        "Teeth in this file were scanned twice, and the two scans don't agree. The model has the "
        "outer surface of both, so these teeth may be too large. Load a file with one scan of them.");
}

} // namespace

// Gives an imported object its type, colour and place. The type decides whether it follows the
// motion of the lower jaw.
void Geometry::FinishImport(GeometryObject& object, int code, uint32_t nColour)
{
    object.SetType(code);
    object.parameters.colour.SetFromRGB(nColour);
    object.parameters.useMotionMatrix = GeometryObjectTypes::IsLower(code);
    // The object stays where its file has it, wherever the case is placed.
    Math::Matrix matrix = parameters.documentMatrix;
    // The inverse cancels the placement of the case: if the document matrix moves by 10 along x,
    // the object gets a move by -10.
    matrix.Invert();
    object.SetMatrixDirect(matrix);
    object.CalculateAxes();
}

// Exchanges objects and records it in the set, removals before additions, as they happen. Without
// isReplaced nothing is removed. The caller sorts the objects and tells the observers.
void Geometry::TakeImported(const std::vector<GeometryObjectRef>& objects, bool (*isReplaced)(int),
                            History::HistorySet& set)
{
    const auto record = [&](History::CommandKind kind, GeometryObject* pTarget) {
        set.Add(std::make_unique<History::Geometry::HistoryCommandGeometryObject>(&set, kind, this, pTarget));
    };
    // A copy, because RemoveObject changes vObjects while the loop runs. Its references also keep
    // the objects alive until the loop is done.
    const std::vector<GeometryObjectRef> present = vObjects;
    for (const GeometryObjectRef& pOld : present) {
        // Attachments go with their tooth.
        const GeometryObject* pCarrier = pOld->IsAttachment() ? pOld->GetAttachmentOwner() : pOld.get();
        // An attachment is judged by the code of its owner, not by its own. Without an owner it
        // stays, as do objects that belong to no jaw.
        if (!isReplaced || !pCarrier || !pCarrier->IsJawObject() || !isReplaced(pCarrier->typeCode))
            continue;
        record(History::Removed, pOld);
        RemoveObject(pOld);
    }
    for (const GeometryObjectRef& pObject : objects) {
        record(History::Added, pObject);
        AddObject(pObject);
    }
}

bool Geometry::ImportSTL(const std::wstring& path, const Studies::ImportSettings& settings,
                         Utils::Progress* pHost, int code, const std::wstring& name, bool (*isReplaced)(int))
{
    // The extension doesn't matter here: the file is read as STL.
    std::vector<GeometryObjectRef> objects;
    if (!Importers::CreateStlImporter(path, pHost, this, settings)->Import(objects))
        return false;
    // Relies on a successful import having delivered at least one object.
    objects.front()->AssignName(name);
    // The places where two scans disagree are not reported on this way; ImportModel does that.
    MakeOneSurface(*objects.front());
    FinishImport(*objects.front(), code, GetJawColour());
    TakeStep(objects, isReplaced);
    return true;
}

// Makes one step of the history out of the removals and additions. The set goes to the stack when
// it is complete, and the observers are told after the objects are sorted.
void Geometry::TakeStep(const std::vector<GeometryObjectRef>& objects, bool (*isReplaced)(int))
{
    auto pSet = std::make_unique<History::HistorySet>();
    TakeImported(objects, isReplaced, *pSet);
    SortGeometryObjects();
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    ObjectAppearanceChanged();
    ObjectChanged();
}

bool Geometry::ImportModel(const std::wstring& path, const Studies::ImportSettings& settings,
                           Utils::Progress* pHost, int code, bool (*isReplaced)(int))
{
    const auto pImporter = Importers::CreateImporter(path, pHost, this, settings);
    std::vector<GeometryObjectRef> objects;
    // No importer for the file, a failed import and a file without objects all end here, while the
    // present jaw is still in place.
    if (!pImporter || !pImporter->Import(objects) || objects.empty())
        return false;
    for (const GeometryObjectRef& pObject : objects) {
        // A name that came with the file is kept; the file's own name only fills a gap.
        if (pObject->parameters.name.empty())
            pObject->AssignName(Utils::GetFileStem(path));
        // A jaw is ivory whatever its format, and a texture would cover the colours that tools give its
        // vertices.
        pObject->imgTexture = {};
        pObject->vecTexCoords = {};
        const std::vector<Math::Point> second = MakeOneSurface(*pObject);
        // Has to come before the remarks: DescribeSecondScan asks the object which jaw it belongs
        // to, and that needs its type.
        FinishImport(*pObject, code, GetJawColour());
        QString remark = DescribeWrongSize(*pObject);
        // A wrong size goes first, and the second scan is looked into only if the size gave no
        // remark.
        if (remark.isEmpty())
            remark = DescribeSecondScan(*pObject, second);
        // There is room for one remark. When several objects have one, the last stays.
        if (settings.pRemark && !remark.isEmpty())
            *settings.pRemark = remark.toStdWString();
    }
    TakeStep(objects, isReplaced);
    return true;
}

bool Geometry::LoadMaxilla(const std::wstring& path, const Studies::ImportSettings& settings,
                           Utils::Progress* pHost)
{
    // The test for upper codes lets the old upper jaw go, with its teeth and their attachments,
    // and leaves the lower one alone.
    return ImportModel(path, settings, pHost, GeometryObjectTypes::UpperJawModel,
                       GeometryObjectTypes::IsUpper);
}

bool Geometry::LoadMandible(const std::wstring& path, const Studies::ImportSettings& settings,
                            Utils::Progress* pHost)
{
    // The lower type is asked for at each import instead of being a constant like the upper one.
    return ImportModel(path, settings, pHost, GeometryObjectTypes::GetLowerJawModelType(),
                       GeometryObjectTypes::IsLower);
}

// Loads teeth, or free objects when toothCode is NoObject. Nothing that is present gives way, and
// the meshes are taken as the file has them, without the repairs that a jaw gets.
bool Geometry::LoadTeethModel(const std::wstring& path, const Studies::ImportSettings& settings,
                              Utils::Progress* pHost, uint32_t toothCode, const std::wstring& name,
                              History::HistorySet* pSet, bool bPhantom)
{
    const auto pImporter = Importers::CreateImporter(path, pHost, this, settings);
    std::vector<GeometryObjectRef> objects;
    if (!pImporter || !pImporter->Import(objects))
        return false;
    // One object without vertices or faces refuses the whole file, before the first is added.
    if (std::any_of(objects.begin(), objects.end(), [](const auto& pObject) {
            return pObject->vecVertices.empty() || pObject->vecFaces.empty();
        }))
        return false;

    const bool bTooth = toothCode != GeometryObjectTypes::NoObject;
    for (const GeometryObjectRef& pObject : objects) {
        // A tooth is named by its number, whatever name was passed. For other objects the passed
        // name wins over the one in the file, and the file's name comes last.
        if (bTooth) {
            // Codes from 257 on are shown less 256: 273 reads as 17, and 17 stays 17.
            QString toothName = QCoreApplication::translate("QLabel", "Tooth: ") +
                                QString::number(toothCode >= 257 ? toothCode - 256 : toothCode);
            if (bPhantom)
                toothName += ' ' + QCoreApplication::translate("QLabel", "(Phantom)");
            pObject->AssignName(toothName.toStdWString());
            pObject->SetPhantom(bPhantom);
        } else if (!name.empty()) {
            pObject->AssignName(name);
        } else if (pObject->parameters.name.empty()) {
            pObject->AssignName(Utils::GetFileStem(path));
        }
        std::wstring colourName;
        // The tooth code moves up one byte, so 17 (0x11) becomes 0x1100. Several objects in one
        // file of a tooth get the same code, while free objects get one each.
        const uint32_t nCode = bTooth ? toothCode << 8 : GetNextFreeTypeCode();
        FinishImport(*pObject, static_cast<int>(nCode), Utils::GetNextColor(colourName));
        // One after the other: the next free code depends on those before.
        History::HistorySet dropped;
        // Without a set from the caller, the commands go to a local one that ends with this turn
        // of the loop, so the import can't be undone.
        TakeImported({pObject}, nullptr, pSet ? *pSet : dropped);
        // Comes after the object was added, since the measurements are given just its type code.
        // They are recorded in the same set.
        if (bTooth && bPhantom)
            GetMeasurements().SetPhantomMeasuremenst(pObject->typeCode, pSet ? pSet : &dropped);
    }
    ObjectAppearanceChanged();
    ObjectChanged();
    return true;
}

bool Geometry::LoadSTLFile(const std::wstring& path, const Studies::ImportSettings& settings,
                           Utils::Progress* pHost)
{
    // Without a test for replacement the new object is added beside what is there, even a second
    // upper jaw.
    return ImportSTL(path, settings, pHost, GeometryObjectTypes::UpperJawModel, L"Maxilla", nullptr);
}

bool Geometry::LoadMaxillaSTL(const std::wstring& path, const Studies::ImportSettings& settings,
                              Utils::Progress* pHost)
{
    // Unlike LoadSTLFile, this takes the name from the file and replaces the upper jaw.
    return ImportSTL(path, settings, pHost, GeometryObjectTypes::UpperJawModel, Utils::GetFileStem(path),
                     GeometryObjectTypes::IsUpper);
}

bool Geometry::LoadMandibleSTL(const std::wstring& path, const Studies::ImportSettings& settings,
                               Utils::Progress* pHost)
{
    return ImportSTL(path, settings, pHost, GeometryObjectTypes::GetLowerJawModelType(),
                     Utils::GetFileStem(path), GeometryObjectTypes::IsLower);
}

} // namespace Kiru::Geometry
