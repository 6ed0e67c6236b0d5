#include "kiru/geometry/files/importers/importer.h"

#include "kiru/geometry/files/importsettings.h"
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/mesh/stlreader.h"
#include "kiru/utils/log.h"
#include "kiru/utils/paths.h"
#include "kiru/utils/stringutils.h"

#include <QCoreApplication>

#include <algorithm>
#include <cmath>

namespace Kiru::Geometry::Importers
{

namespace
{

/// Reads a scan into an object. On a worker thread where the progress host has one, so it touches nothing of
/// the case.
class StlJob : public Utils::ThreadJob
{
public:
    StlJob(const std::wstring& path, const Studies::ImportSettings& settings, GeometryObject& object,
           Utils::Progress* pHost)
        : path_(path), settings_(settings), object_(object), pHost_(pHost)
    {
        wsDescription = QCoreApplication::translate("Study", "Loading model...").toStdWString();
    }

    bool Run()
    {
        pHost_ ? pHost_->Execute(this) : DoThreadJob();
        return bDone_;
    }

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
        for (size_t i = 0; i < corners.size(); i += 3) {
            if (!std::all_of(&corners[i], &corners[i] + 3, Math::IsFinite<float>))
                continue;
            for (size_t corner = 0; corner < 3; ++corner)
                corners[nKept++] = corners[i + corner] + settings_.offset;
        }
        if (nKept != corners.size())
            Utils::Log("Geometry::LoadSTLFile %zu triangles without a place left out",
                       (corners.size() - nKept) / 3);
        corners.resize(nKept);
        return nKept != 0;
    }

    const std::wstring& path_;
    const Studies::ImportSettings& settings_;
    GeometryObject& object_;
    Utils::Progress* pHost_;
    bool bDone_ = false;
};

class StlImporter : public Importer
{
public:
    StlImporter(const std::wstring& path, Utils::Progress* pHost, Geometry* pDocument,
                const Studies::ImportSettings& settings)
        : path_(path), pHost_(pHost), pDocument_(pDocument), settings_(settings)
    {
    }

    bool Import(std::vector<GeometryObjectRef>& objects) override
    {
        const auto pObject = Utils::MakeRef<GeometryObject>(pDocument_);
        if (!StlJob(path_, settings_, *pObject, pHost_).Run())
            return false;
        objects.push_back(pObject);
        return true;
    }

private:
    const std::wstring& path_;
    Utils::Progress* pHost_;
    Geometry* pDocument_;
    const Studies::ImportSettings& settings_;
};

} // namespace

std::unique_ptr<Importer> CreateStlImporter(const std::wstring& path, Utils::Progress* pHost,
                                            Geometry* pDocument, const Studies::ImportSettings& settings)
{
    return std::make_unique<StlImporter>(path, pHost, pDocument, settings);
}

std::unique_ptr<Importer> CreateImporter(const std::wstring& path, Utils::Progress* pHost,
                                         Geometry* pDocument, const Studies::ImportSettings& settings)
{
    const QString extension = QString::fromStdWString(Utils::GetFileExtension(path)).toLower();
    if (extension == QLatin1String(".stl"))
        return CreateStlImporter(path, pHost, pDocument, settings);
    return nullptr;
}

} // namespace Kiru::Geometry::Importers
