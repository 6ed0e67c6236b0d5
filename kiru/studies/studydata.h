#pragma once

#include "kiru/geometry/files/casearchive.h"
#include "kiru/studies/records/patientrecords.h"

namespace Kiru::Layers
{
class LayerContainer;
struct LoadedVolume;
} // namespace Kiru::Layers

namespace Kiru::Studies
{

/// What belongs to a study as a whole, and only a study file holds.
struct StudyData {
    /// Two cases are compared; there is no set-up model then.
    bool bComparison = false;
    /// The set-up model doesn't count until it is asked to be made.
    bool bZeroModel = false;

    /// The CT; null or empty when the case has none.
    std::shared_ptr<Layers::LayerContainer> pVolume;

    PersonalInformation personalInformation;
    std::optional<StudyInformation> information;
    std::vector<Interview> vInterviews;
    std::vector<DoctorInterview> vDoctorInterviews;
    std::vector<DoctorInterviewWithLists> vDoctorInterviewsWithLists;
    std::vector<Diagnostic> vDiagnostics;

    /// Those that stood before the first case model.
    std::vector<Geometry::CarriedChunk> vCarriedChunks;

    /// What the editor remembers of the case beside its models, in a form of its own. Only its model files
    /// have it.
    std::string editorNotes;
    /// An autosave is the case itself, and goes to nobody: it has the patient's records too.
    bool bAutosaving = false;

    // What the file had, and the case has not.
    bool bEntriesSkipped = false;
    bool bTailsSkipped = false;
    bool bContentWithoutModel = false;
};

} // namespace Kiru::Studies
