#pragma once

#include "tests/support/fixtures/teeth.h"

#include <QString>

#include <map>

namespace Kiru::Scans
{

struct MeasuredContacts {
    int nAll = 0;
    /// By more than 0.15 mm.
    int nTooLow = 0;
    int nTooHigh = 0;
    /// Though it ought to be more than that.
    int nNone = 0;
};

/// Moves each tooth that was cut out against its neighbour in several ways, and compares the stripping that
/// the aligner plan asks for with how far the scanned crowns would have to be moved apart. Names those that
/// differ; more isn't wrong between turned teeth, where no scanner sees all of what meets.
void TryContacts(const Geometry::Geometry& document, const Fixtures::LabelledJaw& jaw, const QString& title,
                 std::map<QString, MeasuredContacts>& measured);

} // namespace Kiru::Scans
