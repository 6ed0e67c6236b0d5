#pragma once

#include "tests/support/fixtures/teeth.h"

/// Scans from files, and others made of them that no file has.
namespace Kiru::Scans
{

/// Right and left change places, in the labels too.
void Mirror(Fixtures::LabelledJaw& jaw);
void KeepFaces(Fixtures::LabelledJaw& jaw, const std::vector<bool>& kept);

/// Beside the jaw, as brackets are that another program has planned.
bool HoldsSolids(const Fixtures::LabelledJaw& jaw);

/// The same patient as another scanner might have met him: mirrored, tilted, with notches in the border,
/// holes and loose islands, with less gum or no palate, with finer triangles, or scanned less far on one
/// side. Each seed gives another one, and both jaws of a pair the same place.
void Vary(Fixtures::LabelledJaw& jaw, unsigned nSeed);

/// A jaw of another shape: wider or narrower, with more or less gum, with missing or tilted teeth, turned in
/// its place or only half of it. Each seed gives another one, and both jaws of a pair the same place.
void Reshape(Fixtures::LabelledJaw& jaw, unsigned nSeed);

/// The label of gum where a tooth was lost.
inline constexpr uint8_t Ridge = 90;
/// The same patient with other teeth: "toothless", "onlyr3l3l6" of the right and the left side, with a "gap",
/// with "saddles" behind the front teeth or where the "molars" were, those with the "posts" or the "caps" of
/// implants, a "lastpost" or "postsonly", and with bare "necks" or "lastnecks"; or with a solid of its own
/// beside them: a "retainer", one that is "bonded", an "expander"; or with "cheek15", "tongue15" or a "lip15"
/// that stands 15 mm above them, and may be of a kind of its own, as "cheek15lean", "cheek15fold",
/// "cheek15roll" and "cheek15ragged"; or as a closed "shell"; or cut off 12 mm below their cusps, "cut12",
/// and closed there as well, "floor12"; or with the second tooth of one side "loose2", in a gap that may be 1
/// mm wider, "loose21"; or with a "scrap4" over the jaw, of the gum 4 mm around a place; or with a "layer0.2"
/// of a molar that was scanned twice, so far above it; or with a "crown", a "marker", a "piece" of plaster, a
/// "pin" or a "table" beside the jaw, or the same jaw "twice"; or with four triangles for each, "fine"; or
/// with front teeth that lean farther out, "torque15"; or with no more gum than 1.5 mm beside them,
/// "trim1.5"; or with last teeth that have lost 1.5 mm of their cusps, "worn1.5"; or in "patches40.5", four
/// of them that lie 0.5 mm apart; or only the first to the eighth tooth of the right, the left or both sides,
/// "partr18", and so much of them as is seen from above, "tipsr3.5", or beside a cheek, "outerr4"; or with 60
/// % of the last tooth on the right, "halfr60". False for any other word.
bool ChangeTeeth(Fixtures::LabelledJaw& jaw, const std::string& change);

/// Leaves so much gum beside the teeth, in millimetres.
void TrimGum(Fixtures::LabelledJaw& jaw, float fLeft);
/// An upper jaw becomes a lower one, and the reverse.
void TurnOver(Fixtures::LabelledJaw& jaw);

} // namespace Kiru::Scans
