/*
 * Gathers the stage models that the document holds and writes them, compressed, into one zip.
 * Names and models are listed side by side, and the entries ask the packer for bytes without
 * saying which model they mean, so the writer has to fetch them once each and in the order of the
 * list. Packing runs some models ahead in tasks of its own, while writing waits for the front one.
 */
#include "kiru/aligners/models/stagearchive.h"

#include "kiru/aligners/models/stagemodels.h"
#include "kiru/aligners/workerjob.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/stlxcontainer.h"
#include "kiru/utils/log.h"
#include "kiru/utils/replacingfile.h"
#include "platform/ziparchive.h"

#include <QCoreApplication>

#include <deque>
#include <functional>
#include <future>
#include <new>

namespace Kiru::Aligners
{

namespace
{

/// Packs the models one after the other, and the next ones meanwhile.
class Packer
{
public:
    Packer(std::vector<const Geometry::GeometryObject*> models, Utils::Progress* pHost)
        : models_(std::move(models)), pHost_(pHost)
    {
    }

    /// Of the next one; empty when it can't be packed.
    std::vector<unsigned char> GetNext()
    {
        // Each is open while it is packed.
        constexpr size_t AtOnce = 4;
        // Results are taken from the front in the order in which they were begun, whichever is
        // ready first. With ten models, the first call begins four and waits for the first; the
        // second call begins the fifth. After the last model there is no front to take.
        while (ahead_.size() < AtOnce && nBegun_ < models_.size())
            ahead_.push_back(std::async(std::launch::async, &Packer::Pack, std::cref(*models_[nBegun_++])));
        std::vector<unsigned char> bytes = ahead_.front().get();
        ahead_.pop_front();
        // What is begun and no longer waiting has been handed out: after the third of ten models,
        // 99 * 3 / 10 gives 29.
        if (pHost_)
            pHost_->SetValue(static_cast<int>(99 * (nBegun_ - ahead_.size()) / models_.size()));
        return bytes;
    }

private:
    static std::vector<unsigned char> Pack(const Geometry::GeometryObject& model)
    {
        std::vector<unsigned char> bytes;
        Geometry::GeometryObjectRef pOpen = OpenStageModel(model);
        Math::Matrix world;
        pOpen->GetWorldMatrix(world);
        // To compress it takes longest, and several are at it.
        const bool bPacked = Geometry::PackStlContainer(*pOpen, {&world, 1}, Geometry::ModelContainer, bytes,
                                                        [&pOpen] { pOpen = {}; });
        return bPacked ? bytes : std::vector<unsigned char>();
    }

    std::vector<const Geometry::GeometryObject*> models_;
    Utils::Progress* pHost_;
    size_t nBegun_ = 0;
    // A future of std::async waits for its task when it is destroyed, so no task still reads a
    // model after the packer is gone, even if writing stops early.
    std::deque<std::future<std::vector<unsigned char>>> ahead_;
};

} // namespace

bool WriteStageArchive(const Geometry::Geometry& document, const std::wstring& path,
                       const std::wstring& prefix, Utils::Progress* pHost)
try {
    std::vector<const Geometry::GeometryObject*> models;
    std::vector<std::string> names;
    const std::string begin = QString::fromStdWString(prefix).toStdString();
    for (uint32_t i = 0; i < MostStageModels; ++i) {
        for (const bool bUpper : {true, false}) {
            if (const auto* pModel = document.GetGeometryObjectOfType(GetStageModelCode(bUpper, i))) {
                models.push_back(pModel);
                names.push_back(begin + (bUpper ? "upperAligner_" : "lowerAligner_") + std::to_string(i) +
                                ".stlx");
            }
        }
    }
    Packer packer(std::move(models), pHost);
    std::vector<Platform::ZipEntry> entries;
    for (const std::string& name : names)
        entries.push_back({name, [&packer] { return packer.GetNext(); }});

    bool bWritten = false;
    std::string error;
    RunBehind(pHost, QCoreApplication::translate("Aligners", "Packing the models..."), [&] {
        // Commit is reached only after a complete archive; a failed write skips it.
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
