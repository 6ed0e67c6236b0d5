/*
 * Brings a scan from an STL file into the case as a new object. The three loaders differ only in
 * the type code, the name and the rule for which objects give way, and all end in ImportSTL. That
 * runs an ImportJob, which fills an object that isn't in the case yet. Only when this has worked
 * are the old objects taken out and the new one put in, with both recorded in one history set, so
 * a failed read leaves the case's objects as they were.
 */
#include "kiru/geometry/geometry.h"
#include "kiru/geometry/importsettings.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historystack.h"
#include "kiru/mesh/stlreader.h"
#include "kiru/utils/log.h"
#include "kiru/utils/palette.h"
#include "kiru/utils/paths.h"
#include "kiru/utils/stringutils.h"

#include <QCoreApplication>

#include <algorithm>
#include <cmath>

namespace Kiru::Geometry
{

namespace
{

// One coordinate that is infinite or no number rules out the whole point.
bool IsFinite(const Math::Point& p)
{
    return std::isfinite(p.x) && std::isfinite(p.y) && std::isfinite(p.z);
}

/// Reads a scan into an object. On a worker thread where the progress host has one, so it touches nothing of
/// the case.
class ImportJob : public Utils::ThreadJob
{
public:
    // Path, settings and object are held by reference and must outlive the job.
    ImportJob(const std::wstring& path, const Studies::ImportSettings& settings, GeometryObject& object,
              Utils::Progress* pHost)
        : path_(path), settings_(settings), object_(object), pHost_(pHost)
    {
        wsDescription = QCoreApplication::translate("Study", "Loading model...").toStdWString();
    }

    // Without a host the job runs right here. With one, Execute must not come back before the job
    // is done, since bDone_ is read straight after.
    bool Run()
    {
        pHost_ ? pHost_->Execute(this) : DoThreadJob();
        return bDone_;
    }

    // bDone_ stays false when reading or building the mesh fails, and Run passes that on.
    void DoThreadJob() override
    {
        constexpr int Steps = 2;
        const Utils::ProgressGuard guard(pHost_, Steps);
        if (pHost_)
            pHost_->SetRange(0, Steps);
        std::vector<Math::Point> corners;
        if (!ReadCorners(corners))
            return;
        if (pHost_)
            pHost_->Increase();
        bDone_ = object_.SetTriangles(corners, settings_.reverseWinding);
    }

private:
    bool ReadCorners(std::vector<Math::Point>& corners) const
    {
        switch (Mesh::ReadStl(path_, corners)) {
        case Mesh::StlResult::Read:
            break;
        case Mesh::StlResult::CannotOpen:
            Utils::Log("Geometry::LoadSTLFile Can not open file '%s'", StringUtils::ToUtf8(path_).c_str());
            return false;
        case Mesh::StlResult::NotValid:
            Utils::Log("Geometry::LoadSTLFile Not valid STL file");
            return false;
        case Mesh::StlResult::ReadError:
            Utils::Log("Geometry::LoadSTLFile error");
            return false;
        }
        // One corner in the void would take the size, the view and every distance of the case with it.
        size_t nKept = 0;
        // Three corners in a row are one triangle, so the count must be a multiple of three. A
        // triangle goes as a whole, or the later ones would fall out of step: of 9 corners with
        // the fifth infinite, 0 to 2 stay, 6 to 8 move to 3 to 5, and nKept ends at 6.
        for (size_t i = 0; i < corners.size(); i += 3) {
            if (!std::all_of(&corners[i], &corners[i] + 3, IsFinite))
                continue;
            for (size_t corner = 0; corner < 3; ++corner)
                corners[nKept++] = corners[i + corner] + settings_.offset;
        }
        if (nKept != corners.size())
            Utils::Log("Geometry::LoadSTLFile %zu triangles without a place left out",
                       (corners.size() - nKept) / 3);
        corners.resize(nKept);
        // A file with no usable triangle counts as a failed load.
        return nKept != 0;
    }

    const std::wstring& path_;
    const Studies::ImportSettings& settings_;
    GeometryObject& object_;
    Utils::Progress* pHost_;
    bool bDone_ = false;
};

std::wstring GetNameOfFile(const std::wstring& path)
{
    return Utils::ChangeExtension(Utils::GetFileName(path), L"");
}

} // namespace

bool Geometry::ImportSTL(const std::wstring& path, const Studies::ImportSettings& settings,
                         Utils::Progress* pHost, int code, const std::wstring& name, bool (*isReplaced)(int))
{
    const auto pObject = Utils::MakeRef<GeometryObject>(this);
    if (!ImportJob(path, settings, *pObject, pHost).Run())
        return false;
    pObject->AssignName(name);
    pObject->SetType(code);
    std::wstring colourName;
    const uint32_t nColour = Utils::GetColor(colourName, Utils::WhiteColorIndex);
    pObject->parameters.colour.SetFromRGB(nColour);
    pObject->parameters.useMotionMatrix = GeometryObjectTypes::IsLower(code);
    // The inverse of the case's own matrix, so that the two cancel out when multiplied.
    Math::Matrix matrix = parameters.documentMatrix;
    matrix.Invert();
    pObject->SetMatrixDirect(matrix);
    pObject->CalculateAxes();

    auto pSet = std::make_unique<History::HistorySet>();
    const auto record = [&](History::CommandKind kind, GeometryObject* pTarget) {
        pSet->Add(std::make_unique<History::Geometry::HistoryCommandGeometryObject>(pSet.get(), kind, this,
                                                                                    pTarget));
    };
    // A copy, since RemoveObject may change vObjects while the loop runs.
    const std::vector<GeometryObjectRef> present = vObjects;
    for (const GeometryObjectRef& pOld : present) {
        // Attachments go with their tooth.
        const GeometryObject* pCarrier = pOld->IsAttachment() ? pOld->GetAttachmentOwner() : pOld.get();
        // With a null isReplaced nothing goes. An attachment is judged by the type code of the
        // tooth that carries it, and stays when it has no carrier.
        if (!isReplaced || !pCarrier || !pCarrier->IsJawObject() || !isReplaced(pCarrier->typeCode))
            continue;
        // Recorded while the object is still in the case.
        record(History::Removed, pOld);
        RemoveObject(pOld);
    }
    record(History::Added, pObject);
    AddObject(pObject);
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    ObjectAppearanceChanged();
    ObjectChanged();
    return true;
}

bool Geometry::LoadSTLFile(const std::wstring& path, const Studies::ImportSettings& settings,
                           Utils::Progress* pHost)
{
    return ImportSTL(path, settings, pHost, GeometryObjectTypes::UpperJawModel, L"Maxilla", nullptr);
}

bool Geometry::LoadMaxillaSTL(const std::wstring& path, const Studies::ImportSettings& settings,
                              Utils::Progress* pHost)
{
    return ImportSTL(path, settings, pHost, GeometryObjectTypes::UpperJawModel, GetNameOfFile(path),
                     GeometryObjectTypes::IsUpper);
}

bool Geometry::LoadMandibleSTL(const std::wstring& path, const Studies::ImportSettings& settings,
                               Utils::Progress* pHost)
{
    return ImportSTL(path, settings, pHost, GeometryObjectTypes::GetLowerJawModelType(), GetNameOfFile(path),
                     GeometryObjectTypes::IsLower);
}

} // namespace Kiru::Geometry
