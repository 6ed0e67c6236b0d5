/*
 * Makes copies of a surface, plain or mirrored, and writes an edited mesh back into the object's
 * arrays. Duplicate lets CopyGeometry bring over the shape, then gives the copy its own name,
 * colour and group, and enters it in the history last. CommitMesh rebuilds the arrays under
 * meshLock, which CopyGeometry also holds while it swaps new ones in, and afterwards saves a
 * numbered snapshot with a report of the changes.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historyset.h"
#include "kiru/mesh/mesh.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/log.h"
#include "kiru/utils/palette.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/paths.h"
#include "kiru/utils/reservefresh.h"

#include <QCoreApplication>

#include <new>
#include <utility>

namespace Kiru::Geometry
{

// The arrays are copied into locals and swapped in later, so running out of memory while copying
// leaves this object's arrays as they were and returns false.
bool GeometryObject::CopyGeometry(const GeometryObject* pSource, uint32_t nMirrorMode)
try {
    if (!pSource)
        return false;
    std::vector<Vertex> vertices;
    std::vector<Face> faces;
    std::vector<FaceTexCoords> texCoords = pSource->vecTexCoords;
    Utils::ForBlocks(2, 1, [&](size_t task, size_t) {
        const auto copy = [](const auto& from, auto& to) {
            Utils::ReserveFresh(to, from.size());
            to = from;
        };
        if (task == 0)
            copy(pSource->vecVertices, vertices);
        else
            copy(pSource->vecFaces, faces);
    });
    // Negating x turns a triangle inside out, so corners 0 and 2 change places to keep its front
    // on the same side: (4, 7, 9) becomes (9, 7, 4). The texture coordinates lie by corner, two
    // values each, so 0 and 1 change places with 4 and 5 to stay with their corners.
    if (nMirrorMode == 1) {
        for (Vertex& vertex : vertices)
            vertex.ptPosition.x = -vertex.ptPosition.x;
        for (Face& face : faces)
            std::swap(face.nVertices[0], face.nVertices[2]);
        for (FaceTexCoords& coordinates : texCoords) {
            std::swap(coordinates.uv[0], coordinates.uv[4]);
            std::swap(coordinates.uv[1], coordinates.uv[5]);
        }
    }

    // The locals are older than the lock and so outlive it: the former arrays, now in them, are
    // freed once it is released.
    const std::lock_guard lock(meshLock);
    vecVertices.swap(vertices);
    vecFaces.swap(faces);
    vecTexCoords.swap(texCoords);
    CopyTextureFrom(*pSource);
    if (nTextureName != 0)
        UploadTexture();
    // The source's box and relief describe the unmirrored shape, so a mirrored copy returns before
    // they are taken over.
    if (nMirrorMode == 1) {
        GeometryChanged();
        return true;
    }
    // The normals came with the mesh.
    ReleaseMesh();
    ForgetDerivedData();
    boundBox = pSource->boundBox;
    const std::lock_guard reliefOfSource(pSource->reliefLock);
    relief = pSource->relief;
    return true;
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::CopyGeometry Memory error");
    return false;
}

Item3D* GeometryObject::Duplicate(DuplicateContext& context)
{
    auto pCopy = Utils::MakeRef<GeometryObject>(owner);
    if (!pCopy->CopyGeometry(this, context.mirror))
        return nullptr;
    pCopy->parameters = parameters;
    pCopy->parameters.name += L' ' + QCoreApplication::translate("QLabel", "Duplicate").toStdWString();
    std::wstring colourName;
    pCopy->parameters.colour.SetFromRGB(Utils::GetNextColor(colourName));
    pCopy->sourceTypeCode = typeCode;
    pCopy->GetGroupIdRef() = static_cast<int>(context.groupIdForCopies);
    // Recorded only now: a failure above leaves no trace in the history.
    if (context.set)
        context.set->Add(std::make_unique<History::Geometry::HistoryCommandGeometryObject>(
            context.set, History::Added, owner, pCopy));
    context.objects.push_back(pCopy);
    return pCopy;
}

void GeometryObject::CommitMesh()
try {
    {
        const std::lock_guard lock(meshLock);
        if (!meshBuilt)
            return;
        // Has to be read before ReleaseMesh below, while the mesh is still there.
        changeReport = mesh->GetChangesCsv();
        RebuildFromMesh();
        // There was no memory for it.
        if (!meshBuilt)
            return;
        ReleaseMesh();
    }

    ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    // Without a folder of its own, the case would mix with others.
    if (pSettings->wsCaseBarcode.empty())
        return;
    const bool bUpper = IsUpperJawObject();
    // Each jaw has its own counter, and the name takes the number before it is raised: in step 3,
    // an upper counter at 0 gives 3_0_maxilla, and the next commit 3_1_maxilla.
    const uint32_t nCommit =
        (bUpper ? pSettings->nMaxillaSnapshotCounter : pSettings->nMandibleSnapshotCounter)++;
    const std::wstring folder = pSettings->GetBarcodeModelsPath();
    Utils::MakePath(folder);
    const std::wstring path = folder + std::to_wstring(ApplicationHooks::Get()->GetCurrentStepIndex()) +
                              L'_' + std::to_wstring(nCommit) + (bUpper ? L"_maxilla" : L"_mandible");
    // The caller may be a job itself, so the job runner must not be asked.
    wsExportPath = path + L".stl";
    if (!Renderable::ExportToSTL(nullptr))
        ApplicationHooks::Get()->StepFileLost();
    WriteChangeReport(path + L".csv", "\n");
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryObject::CommitMesh Memory error");
}

} // namespace Kiru::Geometry
