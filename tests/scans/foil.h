#pragma once

#include "tests/support/fixtures/teeth.h"

#include <QImage>

#include <vector>

/// What hinders a technician who pulls a foil over the printed model of a stage.
namespace Kiru::Scans
{

struct FoilView {
    /// The largest piece of gum that is thinner than a millimetre and stands out of what is beside it, as
    /// seen from the other jaw: its area, in square millimetres, and how high it is.
    double fFin = 0;
    double fFinHeight = 0;
    Math::Point fin;
    /// How much gum stands higher than the teeth beside it, and by how much at most.
    double fHigh = 0;
    double fHighest = 0;
    Math::Point high;
    /// The same beside the last tooth of a side, measured from its upper edge there.
    struct End {
        int nTooth = 0;
        double fHigh = 0;
        double fHighest = 0;
        Math::Point high{};
    };
    std::vector<End> ends;
    /// The tooth that lacks most of the gum that lay within a millimetre of it, in square millimetres.
    double fBare = 0;
    int nBareTooth = 0;
    /// As it is seen: the first in red, the second in blue.
    QImage picture;
};

/// The teeth stand where they were scanned.
FoilView LookAtFoilModel(const Fixtures::Surface& model, const Fixtures::LabelledJaw& scan);

} // namespace Kiru::Scans
