#pragma once

#include "kiru/geometryjob/geometryjob.h"

#include <array>

namespace Kiru::Geometry
{

/// Makes the models that trays are thermoformed on: each jaw with placed brackets becomes one object with
/// their bases grown on, and the brackets stop being set. A jaw without any stays as it is. One undo step; a
/// failure changes nothing.
class GeometryJobThermalBrackets final : public GeometryJob
{
public:
    using GeometryJob::GeometryJob;

    void DoThreadJob() override;
    /// It is a jaw on whose model the brackets of its records have grown.
    static bool IsThermalModel(const GeometryObject& object);
    /// Gives it the name that goes with that; others keep theirs.
    static void NameThermalModel(GeometryObject& object);

private:
    struct Jaw {
        std::vector<uint32_t> brackets;
        /// The jaw model or, without one, the gum.
        GeometryObjectRef pBody;
        GeometryObjectRef pResult;
    };

    bool GatherBrackets();
    GeometryObjectRef MakeModel(const Jaw& jaw, bool bUpper);
    void Finish() override;

    /// The upper one first.
    std::array<Jaw, 2> jaws;
};

} // namespace Kiru::Geometry

namespace Kiru::Brackets
{

/// Runs that job behind the document's progress host. The reason of a failure is in the user's words.
bool ThermalBracketJob(Geometry::Geometry& document, std::wstring& failure);

} // namespace Kiru::Brackets
