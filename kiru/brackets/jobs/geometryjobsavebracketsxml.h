#pragma once

#include "kiru/geometryjob/geometryjob.h"

namespace Kiru::Geometry
{

/// Lists for the laboratory the brackets of all teeth that have a library. When it fails, the old file stays.
class GeometryJobSaveBracketsXml : public GeometryJob
{
public:
    using GeometryJob::GeometryJob;

    void SetFilePath(std::wstring path) { path_ = std::move(path); }
    void DoThreadJob() override;

private:
    std::wstring path_;
};

} // namespace Kiru::Geometry
