#include "kiru/aligners/models/stagearchive.h"

#include "kiru/aligners/models/stagemodels.h"
#include "kiru/aligners/workerjob.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/replacingfile.h"
#include "platform/ziparchive.h"

#include <QCoreApplication>

#include <atomic>
#include <mutex>
#include <new>

namespace Kiru::Aligners
{

bool WriteStageArchive(const Geometry::Geometry& document, const std::wstring& path,
                       const std::wstring& prefix, Utils::Progress* pHost)
try {
    std::vector<const Geometry::GeometryObject*> models;
    std::vector<Platform::ZipEntry> entries;
    const std::string begin = QString::fromStdWString(prefix).toStdString();
    for (uint32_t i = 0; i < MostStageModels; ++i) {
        for (const bool bUpper : {true, false}) {
            if (const auto* pModel = document.GetGeometryObjectOfType(GetStageModelCode(bUpper, i))) {
                models.push_back(pModel);
                entries.push_back(
                    {begin + (bUpper ? "upperAligner_" : "lowerAligner_") + std::to_string(i) + ".stlx", {}});
            }
        }
    }

    bool bWritten = false;
    std::string error = "a model can't be packed";
    RunBehind(pHost, QCoreApplication::translate("Aligners", "Packing the models..."), [&] {
        // Each is open while it is packed.
        constexpr size_t AtOnce = 2;
        std::mutex progressLock;
        size_t nPacked = 0;
        std::atomic<size_t> nNext = 0;
        Utils::ForBlocks(AtOnce, 1, [&](size_t, size_t) {
            for (size_t i; (i = nNext++) < models.size();) {
                if (!OpenStageModel(*models[i])->GetStlData(entries[i].bytes))
                    return;
                const std::lock_guard lock(progressLock);
                ++nPacked;
                if (pHost)
                    pHost->SetValue(static_cast<int>(95 * nPacked / models.size()));
            }
        });
        if (nPacked != models.size())
            return;
        Utils::ReplacingFile file(path);
        bWritten = Platform::WriteZipArchive(file, entries, error) && file.Commit();
    });
    if (!bWritten)
        Utils::Log("WriteStageArchive %s", error.c_str());
    return bWritten;
} catch (const std::bad_alloc&) {
    Utils::Log("WriteStageArchive Memory error");
    return false;
}

} // namespace Kiru::Aligners
