#pragma once

#include "kiru/geometry/document/casepart.h"
#include "kiru/geometry/files/attachedfile.h"

#include <array>

namespace Kiru::Studies
{
struct RusianData;
}

namespace Kiru::Geometry
{

/// A chunk of a study file that has no reader here. It is written back as it came.
struct CarriedChunk {
    uint32_t nId = 0;
    /// Of the header. That of a picture says more than follows.
    uint32_t nDeclaredLength = 0;
    std::string payload;
};

struct ArchiveContent {
    std::vector<AttachedFile> vAttachedFiles;
    std::vector<GeometryAttachementFile> vAttachementFiles;
    std::vector<CarriedChunk> vCarriedChunks;
    std::array<uint32_t, 2> insertValues{};
    std::array<uint32_t, 8> beforeSetupLengths{};
    /// A section of the model file had more than its reader knows.
    bool bTailsSkipped = false;
};

/// What a case model only keeps, from the file that it was read from to the one that it is saved in.
class CaseArchive : public CasePart, public ArchiveContent
{
public:
    using CasePart::CasePart;

    void Clear() override;
    /// The patient has one card, which stays where it is.
    void CopyFrom(const Geometry& source) override;
    /// Appends what a model file can't hold of it, in the user's words.
    void ListSaveLosses(std::vector<std::wstring>& losses) const;

    std::shared_ptr<const Studies::RusianData> pPatientCard;
};

} // namespace Kiru::Geometry
