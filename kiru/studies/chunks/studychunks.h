#pragma once

#include "kiru/studies/studyfile.h"

/// The chunks about the study as a whole: its switches, its custom view and the patient's records.
namespace Kiru::Studies
{

/// It also switches the model that is being read, which a file with sections drops.
bool LoadChunkCOMPARISON(Geometry::StudyChunk& chunk, LoadedCase& loaded);
bool LoadChunkFC_ZEROMODEL(Geometry::StudyChunk& chunk, LoadedCase& loaded);
bool LoadCustomViewSettings(Geometry::StudyChunk& chunk, LoadedCase& loaded);
bool LoadEditorNotes(Geometry::StudyChunk& chunk, LoadedCase& loaded);
bool LoadStudyInformation(Geometry::StudyChunk& chunk, LoadedCase& loaded);
bool LoadChunkPersonalInformation(Geometry::StudyChunk& chunk, LoadedCase& loaded);
bool LoadRusianData(Geometry::StudyChunk& chunk, LoadedCase& loaded);
bool LoadInterview(Geometry::StudyChunk& chunk, LoadedCase& loaded);
bool LoadDoctorInterview(Geometry::StudyChunk& chunk, LoadedCase& loaded);
bool LoadDoctorInterviewWithLists(Geometry::StudyChunk& chunk, LoadedCase& loaded);
bool LoadDiagnostics(Geometry::StudyChunk& chunk, LoadedCase& loaded);

bool SaveChunkCOMPARISON(QIODevice& file, const StudyData& data);
bool SaveChunkFC_ZEROMODEL(QIODevice& file, const StudyData& data);
bool WriteCustomViewSettingsChunk(QIODevice& file, const Study& study);
/// With the first model.
bool SaveEditorNotes(QIODevice& file, const Study& study, const Geometry::Geometry& document);
bool WriteStudyInformationChunk(QIODevice& file, const StudyData& data);
bool SaveChunkPersonalInformation(QIODevice& file, const StudyData& data);
bool SavePatientCard(QIODevice& file, const Geometry::Geometry& document);
/// The records of all four lists.
bool SaveChunkInterviews(QIODevice& file, const StudyData& data);

} // namespace Kiru::Studies
