#pragma once

#include "kiru/geometryjob/geometryjob.h"

#include <QStringList>

#include <array>
#include <span>

namespace Kiru::Geometry
{

/// Makes the models that trays are thermoformed on: each jaw with placed brackets becomes one object with
/// their bases grown on, and the brackets stop being set. Those that are left out lose their place, which
/// tells them from the others later. A jaw without any stays as it is. One undo step; a failure changes
/// nothing.
class GeometryJobThermalBrackets final : public GeometryJob
{
public:
    /// Of the placed brackets all grow on, or only those that are accepted.
    GeometryJobThermalBrackets(Geometry* pDocument, bool bOnlyAccepted)
        : GeometryJob(pDocument), bOnlyAccepted_(bOnlyAccepted)
    {
    }

    void DoThreadJob() override;
    /// It is the result of such a job.
    static bool IsThermalModel(const GeometryObject& object);
    static bool HasThermalModel(const Geometry& document);
    /// A working copy keeps no names: gives a jaw its own again when its brackets have grown on.
    static void NameThermalModel(GeometryObject& object);
    /// What to look at, in the user's words. Empty when all came out well.
    QStringList DescribeResult() const { return Describe(jaws); }

private:
    struct Jaw {
        std::vector<uint32_t> brackets;
        /// The jaw model or, without one, the gum.
        GeometryObjectRef pBody;
        GeometryObjectRef pResult;
        /// The brackets of which half has no tooth behind it.
        std::vector<uint32_t> offTooth;
        /// Those of which the gum covers much.
        std::vector<uint32_t> inGum;
    };

    static QStringList Describe(std::span<const Jaw> jaws);
    bool GatherBrackets();
    GeometryObjectRef MakeModel(Jaw& jaw, bool bUpper);
    void Finish() override;

    bool bOnlyAccepted_;
    /// The upper one first.
    std::array<Jaw, 2> jaws;
    std::vector<uint32_t> leftOut_;
};

} // namespace Kiru::Geometry

namespace Kiru::Brackets
{

/// Runs that job behind the document's progress host. The message is in the user's words: the reason of a
/// failure, or what to look at.
bool ThermalBracketJob(Geometry::Geometry& document, std::wstring& message, bool bOnlyAccepted = false);

} // namespace Kiru::Brackets
