/*
 * Finds the loader for a chunk id. Two constant tables, one for the chunks of a model and one for
 * those of the whole study, hold rows of first id, last id, name and loader; each lookup walks its
 * table and gives the row or null. A loader may take the chunk alone, as LoadModelOrigin does, or
 * the LoadedCase as well. Small adapters bring others into that shape: LoadTracing gathers the
 * pictures of other models, and IntoVolume supplies the shared volume. A new id needs its row
 * here, or the lookups give null for it.
 */
#include "kiru/aligners/alignerchunks.h"
#include "kiru/arches/archfiles.h"
#include "kiru/brackets/bracketchunks.h"
#include "kiru/cephalometry/cephalometrychunks.h"
#include "kiru/contours/contourchunks.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/sharedchunks.h"
#include "kiru/images/picturechunks.h"
#include "kiru/implants/implantchunk.h"
#include "kiru/layers/volumechunks.h"
#include "kiru/measurements/files/measurementchunks.h"
#include "kiru/studies/chunks/filechunks.h"
#include "kiru/studies/chunks/groupchunks.h"
#include "kiru/studies/chunks/modelchunks.h"
#include "kiru/studies/chunks/objectchunks.h"
#include "kiru/studies/chunks/originchunk.h"
#include "kiru/studies/chunks/studychunks.h"
#include "kiru/studies/studyfile.h"
#include "kiru/zebris/zebrischunk.h"

#include <algorithm>

namespace Kiru::Studies
{

namespace
{

/// The place of its picture counts through all models.
bool LoadTracing(Geometry::StudyChunk& chunk, LoadedCase& loaded)
{
    // Pictures of the other models, in the order of vGeometries, which matters because places are
    // counted along it. With two such models that have 2 and 3 own pictures, the list has five
    // entries, and the third is the first picture of the second model. The model being read is
    // left out, as it may already stand in vGeometries; the chunk's document gives access to that
    // one.
    Images::PictureList earlier;
    for (const auto& pModel : loaded.vGeometries)
        if (pModel.get() != &chunk.document)
            std::ranges::copy(pModel->GetPictures().GetOwnPictures(), std::back_inserter(earlier));
    // The list is built afresh for each tracing chunk and given away here, so nothing of it is
    // kept from one to the next. It has the models that are in vGeometries at this moment; one
    // added later is not seen.
    return Cephalometry::LoadChunkCEPHALOMETRY(chunk, std::move(earlier));
}

/// It only says something where it was written.
bool PassOverLength(Geometry::StudyChunk& chunk, LoadedCase&)
{
    // Uses up the payload and stores nothing. The row for LENGTHBEFORE is needed all the same:
    // without it the id would be in neither table, and its bytes would be carried into the next
    // file.
    return chunk.Skip(chunk.GetRemaining());
}

// A chunk that is in neither table is carried: kept as bytes, and written back at the end of its section.

constexpr ChunkHandler ModelChunks[] = {
    // The case model itself
    {0x1870, 0x1872, "FC_NEXTGEOMETRY", LoadChunkFC_NEXTGEOMETRY},
    {0x302, 0x303, "GEOMETRY", LoadChunkGEOMETRY},
    {0x4c0, 0x4c0, "GEOMETRY_PICTURES", LoadChunkGEOMETRY_PICTURES},
    {0x4d0, 0x4d0, "GEOMETRY_NAMEDMATRICES", Geometry::LoadChunkGEOMETRY_NAMEDMATRICES},
    {0x960, 0x960, "MODEL_STATE", LoadModelState},
    {0xa00, 0xa00, "GRID", LoadModelState},
    {0xa10, 0xa10, "CASETEXT", LoadModelState},
    {0xb00, 0xb00, "CHECKSUM", LoadChunkCHECKSUM},
    {0xe00, 0xe00, "BARCODE", LoadModelState},
    {0xe10, 0xe10, "IPA", LoadModelState},
    {0x1600, 0x1600, "SEGMENTATION_STEP", LoadModelState},
    {0x1810, 0x1810, "BRACKETSONWIRE", LoadModelState},
    {0x1850, 0x1850, "CONESIZE", LoadModelState},
    {0x1a00, 0x1a00, "GEOMETRY_INSERT_PARAMETERS", LoadModelState},
    {0x1b00, 0x1b00, "CASESTRINGS", LoadModelState},
    {0x1b40, 0x1b41, "BeforeSetupLengths", LoadBeforeSetupLengths},

    // Objects and groups
    {0x300, 0x300, "GEOMETRYOBJECT_OLD", LoadChunkGEOMETRYOBJECT_OLD},
    {0x310, 0x312, "GEOMETRYOBJECT", LoadChunkGEOMETRYOBJECT},
    {0x1650, 0x1650, "GEOMETRYOBJECT", LoadChunkGEOMETRYOBJECT},
    {0x331, 0x331, "GEOMETRYOBJECT_QUENMAR", LoadChunkGEOMETRYOBJECT_QUENMAR},
    {0x340, 0x340, "GEOMETRYOBJECT_QUENMAR_SCALE", LoadChunkGEOMETRYOBJECT_QUENMAR_SCALE},
    {0x350, 0x350, "GEOMETRYOBJECT_NAMEDMATRICES", Geometry::LoadChunkGEOMETRYOBJECT_NAMEDMATRICES},
    {0x360, 0x360, "GEOMETRYOBJECT_TEXTURES", LoadChunkGEOMETRYOBJECT_TEXTURES},
    {0xe20, 0xe20, "GEOMETRYOBJECT_SPECIALPOINT", LoadChunkGEOMETRYOBJECT_SPECIALPOINT},
    {0xe30, 0xe31, "GEOMETRYOBJECT_BEFORETREATMENT", LoadChunkGEOMETRYOBJECT_BEFORETREATMENT},
    {0x1860, 0x1860, "FC_PIVOTPOINTS", LoadChunkFC_PIVOTPOINTS},
    {0x2200, 0x2200, "GEOMETRYOBJECT_ATTACHMENTVECTORS", LoadChunkGEOMETRYOBJECT_ATTACHMENTVECTORS},
    {0x2400, 0x2400, "GEOMETRYOBJECT_PHANTOMS", Geometry::LoadChunkGEOMETRYOBJECT_PHANTOMS},
    {0x2501, 0x2501, "ATTACHMENT_TYPES", Geometry::LoadChunkATTACHMENT_TYPES},
    {Geometry::ObjectHeadId, Geometry::ObjectHeadId, "GEOMETRYOBJECT_HEAD", LoadObjectHead},
    {Geometry::FaceMarksId, Geometry::FaceMarksId, "GEOMETRYOBJECT_FACEMARKS", LoadFaceMarks},
    {Geometry::BrushMarksId, Geometry::BrushMarksId, "GEOMETRYOBJECT_BRUSHMARKS", LoadBrushMarks},
    {Geometry::PickedPointsId, Geometry::PickedPointsId, "GEOMETRYOBJECT_PICKEDPOINTS", LoadPickedPoints},
    {Geometry::ModelOriginId, Geometry::ModelOriginId, "MODELORIGIN", LoadModelOrigin},
    {Geometry::BasePlanesId, Geometry::BasePlanesId, "BASEPLANES", LoadBasePlanes},
    {0x301, 0x301, "GEOMETRYGROUP_OLD", LoadChunkGEOMETRYGROUP_OLD},
    {0x320, 0x324, "GEOMETRYGROUP", LoadChunkGEOMETRYGROUP},

    // Brackets
    {0x958, 0x95a, "LAB_BRACKET", Brackets::LoadChunkLAB_BRACKET},
    {0x1020, 0x1021, "LAB_BRACKET", Brackets::LoadChunkLAB_BRACKET},
    {0x1800, 0x1800, "GLUE_CORRECTIONS", Brackets::LoadGlueCorrections},
    {0x1d60, 0x1d60, "MOTION", Brackets::LoadChunkMOTION},
    {0x2502, 0x2502, "LAB_BRACKET", Brackets::LoadChunkAttachmentBrackets},
    {0x2510, 0x2510, "LAB_BRACKET", Brackets::LoadChunkAttachmentBrackets},

    // Aligners
    {0x2300, 0x2300, "GEOMETRYOBJECT_ALIGNERSMATRICES", Aligners::LoadChunkGEOMETRYOBJECT_ALIGNERSMATRICES},
    {0x2450, 0x2450, "GEOMETRYOBJECT_ALIGNERS_DISTANCES",
     Aligners::LoadChunkGEOMETRYOBJECT_ALIGNERS_DISTANCES},
    {0x2500, 0x2500, "GEOMETRYOBJECT_SETUP_DISTANCES", Aligners::LoadChunkGEOMETRYOBJECT_SETUP_DISTANCES},
    {0x2600, 0x2600, "AlignersParameters", Aligners::LoadKIRUAlignersParameters},
    {Geometry::AlignerModelsId, Geometry::AlignerModelsId, "ALIGNERMODELS", Aligners::LoadAlignerModels},

    // Measurements, planes, symmetry and notes
    {0x400, 0x400, "POINT_TO_POINT_MEASUREMENT_OLD", Measurements::LoadChunkMEASUREMENT},
    {0x401, 0x401, "ANGLE_MEASUREMENT_OLD", Measurements::LoadChunkMEASUREMENT},
    {0x402, 0x402, "POINT_TO_PLANE_MEASUREMENT_OLD", Measurements::LoadChunkMEASUREMENT},
    {0x410, 0x410, "POINT_TO_POINT_MEASUREMENT", Measurements::LoadChunkMEASUREMENT},
    {0x420, 0x420, "ANGLE_MEASUREMENT", Measurements::LoadChunkMEASUREMENT},
    {0x430, 0x430, "POINT_TO_PLANE_MEASUREMENT", Measurements::LoadChunkMEASUREMENT},
    {0x460, 0x460, "OVERJET_MEASUREMENT", Measurements::LoadChunkMEASUREMENT},
    {0x470, 0x470, "OVERBITE_MEASUREMENT", Measurements::LoadChunkMEASUREMENT},
    {0x480, 0x480, "PLANE_TO_PLANE_MEASUREMENT", Measurements::LoadChunkMEASUREMENT},
    {0x490, 0x490, "SEGMENT_MEASUREMENT", Measurements::LoadChunkMEASUREMENT},
    {0x4a0, 0x4a0, "SEGMENT_AREA_MEASUREMENT", Measurements::LoadChunkMEASUREMENT},
    {0x4b0, 0x4b0, "REFERENC_POINT_MEASUREMENT", Measurements::LoadChunkMEASUREMENT},
    {0x440, 0x440, "TOOTH_MEASUREMENT", Measurements::LoadChunkTOOTH_MEASUREMENT},
    {0x1b20, 0x1b20, "TOOTH_MEASUREMENT", Measurements::LoadChunkTOOTH_MEASUREMENT},
    {0x450, 0x450, "POINT_TO_PTP_TOOTH_MEASUREMENT", Measurements::LoadChunkTOOTH_MEASUREMENT},
    {0x500, 0x500, "CUSTOM_PLANE_OLD", Measurements::LoadChunkCUSTOM_PLANE},
    {0x510, 0x511, "CUSTOM_PLANE", Measurements::LoadChunkCUSTOM_PLANE},
    {0xa20, 0xa20, "GUIDELINE", Measurements::LoadChunkGUIDELINE},
    {0xc00, 0xc00, "MACROPROGRAM", Measurements::LoadChunkMACROPROGRAM},
    {0x700, 0x700, "SYMETRY_AXIS_POINTS", Measurements::LoadChunkSYMETRY_POINTS},
    {0x710, 0x710, "SYMETRY_UPPERJAW_POINTS", Measurements::LoadChunkSYMETRY_POINTS},
    {0x720, 0x720, "SYMETRY_LOWERJAW_POINTS", Measurements::LoadChunkSYMETRY_POINTS},
    {0x800, 0x800, "PARINDEX", Measurements::LoadChunkPARINDEX},
    {0x620, 0x623, "REGIONNOTES", Measurements::LoadChunkREGIONNOTES},

    // Arches
    {0x630, 0x630, "MAXILLAARCH", Arches::LoadChunkMAXILLAARCH},
    {0x640, 0x640, "MANDIBLEARCH", Arches::LoadChunkMANDIBLEARCH},
    {0xd00, 0xd00, "FIORELLIARCH_UPPER", Arches::LoadChunkFIORELLIARCH_CURVE},
    {0xd10, 0xd10, "FIORELLIARCH_LOWER", Arches::LoadChunkFIORELLIARCH_CURVE},
    {0xd20, 0xd20, "FIORELLIARCH_POINTS", Arches::LoadChunkFIORELLIARCH_POINTS},
    {0xd30, 0xd30, "FIORELLIARCH_TOOTH_PARAMETERS", Arches::LoadChunkFIORELLIARCH_TOOTH_PARAMETERS},
    {0x2000, 0x2000, "ArchCurve", Arches::LoadArchCurve},
    {0x2100, 0x2100, "ArchCurve", Arches::LoadArchCurve},

    // Contours
    {0x900, 0x900, "TOOTH_CONTOUR", Contours::LoadChunkTOOTH_CONTOUR},
    {0x1700, 0x1700, "TOOTH_CONTOUR", Contours::LoadChunkTOOTH_CONTOUR},
    {0x1750, 0x1750, "TOOTH_CONTOUR", Contours::LoadChunkTOOTH_CONTOUR},
    {Contours::CutContourId, Contours::CutContourId, "TOOTH_CONTOUR", Contours::LoadChunkTOOTH_CONTOUR},
    {Contours::SetupOriginId, Contours::SetupOriginId, "SETUPORIGIN", Contours::LoadSetupOrigin},

    // Pictures and tracings
    {0x600, 0x604, "INTERNALIMAGE", Images::LoadChunkINTERNALIMAGE},
    {Geometry::PictureFactsId, Geometry::PictureFactsId, "PICTUREFACTS", Images::LoadPictureFacts},
    {0x2503, 0x2503, "DSDAdditionalAttachments", Images::LoadDSDAdditionalAttachments},
    {0x2505, 0x2506, "DSDAdditionalAttachments", Images::LoadDSDAdditionalAttachments},
    {0x1100, 0x1101, "CEPHALOMETRY", LoadTracing},
    {0x1200, 0x1202, "CEFALOMETRYPOINT", Cephalometry::LoadChunkCEFALOMETRYPOINT},
    {0x1300, 0x1301, "CEPHALOMETRY_LINE", Cephalometry::LoadChunkCEPHALOMETRY_LINE},
    {0x1400, 0x1401, "CEPHALOMETRY_ITEM", Cephalometry::LoadChunkCEPHALOMETRY_ITEM},
    {0x1500, 0x1500, "CEPHALOMETRY_IMAGE", Cephalometry::LoadChunkCEPHALOMETRY_IMAGE},
    {0x1550, 0x1551, "CEPHALOMETRY_SOFT_TISUE", Cephalometry::LoadChunkCEPHALOMETRY_SOFT_TISUE},
    {0x1560, 0x1560, "CEPHALOMETRY_HELP_LINE", Cephalometry::LoadChunkCEPHALOMETRY_HELP_LINE},
    {0x2504, 0x2504, "CephalometryDiagnosisField", Cephalometry::LoadCephalometryDiagnosisField},

    // Implants
    {0xf01, 0xf09, "IMPLANT", Implants::LoadChunkIMPLANT},

    // Attached files and the jaw motion
    {0x610, 0x610, "ATTACHEDFILES", LoadChunkATTACHEDFILES},
    {0x1900, 0x1900, "GeometryAttachementFiles", LoadChunkGeometryAttachementFiles},
    {0x1000, 0x1000, "ZerbisData", Zebris::LoadZerbisData},
};

// Adapts a volume loader, which takes a LoadedVolume, to the chunk and LoadedCase that a row's
// loader gets. The loader is a template argument, so each one yields a plain function with nothing
// to capture, whose address can stand in a constexpr table. The three rows with LoadPatientText
// share one such function.
template <auto Read>
bool IntoVolume(Geometry::StudyChunk& chunk, LoadedCase& loaded)
{
    // Whichever volume chunk comes first makes the volume, and later ones add to the same object,
    // so no particular one has to lead. Without such a chunk this is never reached, and pVolume
    // stays as it was.
    if (!loaded.pVolume)
        loaded.pVolume = std::make_shared<Layers::LoadedVolume>();
    // A failed Read still leaves the volume in loaded, with what earlier chunks put there.
    return Read(chunk, *loaded.pVolume);
}

// Both ends of a range belong to it. A range can cover several layouts that the loader tells apart
// by chunk.nId: 0x1880 to 0x1882 all reach LoadChunkPersonalInformation, which reads two further
// dates from 0x1881 on. The ids that studychunks.cpp writes must lie within these rows, as 0x1b53
// does in 0x1b50 to 0x1b53; a new layout needs its id both there and here, or a saved chunk finds
// no loader when it is read again. Ranges should not overlap, since the first match wins.
constexpr ChunkHandler StudyChunks[] = {
    {0x202, 0x202, "COMPARISON", LoadChunkCOMPARISON},
    {0x1890, 0x1890, "FC_ZEROMODEL", LoadChunkFC_ZEROMODEL},
    {0x1010, 0x1011, "CustomViewSettings", LoadCustomViewSettings},
    {Geometry::EditorNotesId, Geometry::EditorNotesId, "EDITORNOTES", LoadEditorNotes},
    {Geometry::LengthBeforeId, Geometry::LengthBeforeId, "LENGTHBEFORE", PassOverLength},

    // The volume
    {0x100, 0x100, "DICOMBITMAP", IntoVolume<Layers::LoadChunkDICOMBITMAP>},
    {0x200, 0x200, "VOXELSIZE", IntoVolume<Layers::LoadChunkVOXELSIZE>},
    {0x201, 0x201, "FILTERRANGE", IntoVolume<Layers::LoadChunkFILTERRANGE>},
    {0x203, 0x203, "FIRSTNAME", IntoVolume<Layers::LoadPatientText>},
    {0x204, 0x204, "LASTNAME", IntoVolume<Layers::LoadPatientText>},
    {0x205, 0x205, "BIRTHDATE", IntoVolume<Layers::LoadPatientText>},
    {0x209, 0x209, "SCANDATA", IntoVolume<Layers::LoadChunkSCANDATA>},
    {0x210, 0x210, "FILTERRANGE2", IntoVolume<Layers::LoadChunkFILTERRANGE>},
    {0x1c00, 0x1c00, "LAYER_CONTAINER_PARAMETERS_OLD",
     IntoVolume<Layers::LoadChunkLAYER_CONTAINER_PARAMETERS_OLD>},
    {0x1c10, 0x1c10, "LAYER_CONTAINER_FILES", IntoVolume<Layers::LoadChunkLAYER_CONTAINER_FILES>},
    {0x1d00, 0x1d00, "LAYER_CONTAINER_PARAMETERS", IntoVolume<Layers::LoadChunkLAYER_CONTAINER_PARAMETERS>},
    {0x1d10, 0x1d10, "LAYER_CONTAINER_PARAMETERS_MANDIBLE_OLD",
     IntoVolume<Layers::LoadChunkLAYER_CONTAINER_PARAMETERS_MANDIBLE_OLD>},

    // The patient's records
    {0x1b70, 0x1b70, "StudyInformation", LoadStudyInformation},
    {0x1880, 0x1882, "PersonalInformation", LoadChunkPersonalInformation},
    {0x1b10, 0x1b11, "RusianData", LoadRusianData},
    {0x1b13, 0x1b13, "RusianData", LoadRusianData},
    {0x1b30, 0x1b30, "Interview", LoadInterview},
    {0x1b32, 0x1b32, "Interview", LoadInterview},
    {0x1b50, 0x1b53, "DoctorInterview", LoadDoctorInterview},
    {0x1c50, 0x1c51, "DoctorInterview", LoadDoctorInterviewWithLists},
    {0x1d50, 0x1d51, "Diagnostics", LoadDiagnostics},
};

// Null means that this table has no row for the id, and says nothing about the other one. The
// pointer leads into a constant table that lasts as long as the program, so a caller may keep it
// and must not free it.
const ChunkHandler* Find(std::span<const ChunkHandler> table, uint32_t nId)
{
    // Stops at the first row whose range holds the id. Rows are grouped by subject and not sorted,
    // as 0x1870 stands before 0x302, so a binary search would not work. For 0x1b51 the rows of
    // 0x1b30 and 0x1b32 fail on their last id, then 0x1b50 to 0x1b53 fits and gives
    // LoadDoctorInterview.
    const auto found = std::find_if(table.begin(), table.end(), [nId](const ChunkHandler& row) {
        return row.nFirstId <= nId && nId <= row.nLastId;
    });
    // The end of the table is no row and must not be dereferenced, so it is told apart first.
    return found == table.end() ? nullptr : &*found;
}

} // namespace

// Looks among the model's chunks alone: 0x302 is found here as GEOMETRY, while 0x202, the
// comparison switch, has its row in the other table.
const ChunkHandler* FindModelChunkHandler(uint32_t nId)
{
    return Find(ModelChunks, nId);
}

// Even a study chunk has to come with the right document, since the loader found for COMPARISON
// acts on chunk.document as well as on the LoadedCase.
const ChunkHandler* FindStudyChunkHandler(uint32_t nId)
{
    return Find(StudyChunks, nId);
}

} // namespace Kiru::Studies
