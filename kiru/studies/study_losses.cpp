/*
 * Works out which contents of the case would be lost if it were saved in a given format, and words
 * them as one translated message. Small checks look at a single geometry or at the study data.
 * GetSaveObstacle runs them over the geometries first and the case-wide data second, and gathers
 * the findings in one list. An empty result stands for no loss found, so a caller needs only to
 * test the text.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/casearchive.h"
#include "kiru/geometry/files/studychunk.h"
#include "kiru/layers/layercontainer.h"
#include "kiru/studies/study.h"
#include "kiru/studies/studydata.h"

#include <QCoreApplication>

#include <algorithm>

namespace Kiru::Studies
{

namespace
{

std::wstring Translate(const char* context, const char* text)
{
    return QCoreApplication::translate(context, text).toStdWString();
}

std::wstring Translate(const char* text)
{
    return Translate("Study", text);
}

/// A model file tells the objects of a jaw apart by the parts that they are.
bool HasTwins(const Geometry::Geometry& document)
{
    std::set<int> codes;
    return std::ranges::any_of(document.vObjects, [&](const auto& pObject) {
        const int code = pObject->typeCode;
        // The low byte is masked off before comparing, so 0x10203 and 0x10207 both become 0x10200
        // and count as twins. The tests to the left of the insert keep negative codes, and codes
        // that don't go into a study file, out of the set.
        return code >= 0 && Geometry::IsInStudyFile(code) && !codes.insert(code & ~0xFF).second;
    });
}

bool HasPatientRecords(const StudyData& data)
{
    const PersonalInformation& person = data.personalInformation;
    return data.information || !data.vInterviews.empty() || !data.vDoctorInterviews.empty() ||
           !data.vDoctorInterviewsWithLists.empty() || !data.vDiagnostics.empty() || person.Picture ||
           person.dates[0].isValid() ||
           std::any_of(person.texts.begin(), person.texts.end(),
                       [](const auto& text) { return !text.empty(); });
}

bool HasObjectsBeyondStudyFile(const Geometry::Geometry& document)
{
    // Merged stage models aren't in a study file either, but they are left out here and so not
    // reported as additional models.
    return std::any_of(document.vObjects.begin(), document.vObjects.end(), [](const auto& pObject) {
        return !Geometry::IsInStudyFile(pObject->typeCode) &&
               !Geometry::IsMergedStageModel(pObject->typeCode);
    });
}

} // namespace

std::wstring Study::GetSaveObstacle(FileFormat format) const
{
    std::vector<std::wstring> losses;
    const auto add = [&losses](bool bLost, const std::wstring& loss) {
        // Several geometries can report the same loss. The search by text lists it once, in the
        // place where it was first found.
        if (bLost && std::find(losses.begin(), losses.end(), loss) == losses.end())
            losses.push_back(loss);
    };
    const bool bModelFile = format == FileFormat::ModelFile;
    // Two checks below share this one string, so that add() sees them as the same loss.
    const std::wstring unknown =
        Translate(QT_TRANSLATE_NOOP("Study", "data that this program does not know"));
    for (const auto& pGeometry : vGeometries_) {
        if (bModelFile) {
            // All else goes into it as chunks of a study file.
            std::vector<std::wstring> archived;
            // AutoSave and PackAutoSave raise bAutosaving before they ask, which leaves out what
            // the archive would list, and the patient records below.
            if (!pData_->bAutosaving)
                pGeometry->GetArchive().ListSaveLosses(archived);
            for (const std::wstring& loss : archived)
                add(true, loss);
            add(HasTwins(*pGeometry),
                Translate("Geometry",
                          QT_TRANSLATE_NOOP("Geometry", "two objects of one part, which become one")));
            add(pGeometry->bSectionsDropped,
                Translate(
                    "Geometry",
                    QT_TRANSLATE_NOOP("Geometry", "parts of the older file that this program doesn't read")));
        }
        add(HasObjectsBeyondStudyFile(*pGeometry),
            Translate(QT_TRANSLATE_NOOP("Study", "additional models")));
        // For a study file, dropped sections fall under the general wording; a model file has its
        // own line for them above.
        if (!bModelFile)
            add(!pGeometry->vCarriedSections.empty() || pGeometry->bSectionsDropped, unknown);
    }
    const StudyData& data = *pData_;
    // Kept in a variable because it also decides on the closing advice about the CT files.
    const bool bVolumeLost = bModelFile && data.pVolume && !data.pVolume->IsEmpty();
    add(bVolumeLost, Translate(QT_TRANSLATE_NOOP("Study", "the CT volume")));
    add(bModelFile && !data.bAutosaving && HasPatientRecords(data),
        Translate(QT_TRANSLATE_NOOP("Study", "patient records")));
    add(bModelFile && !data.vCarriedChunks.empty(), unknown);
    // This loss and the next two concern what happened when the file was opened, so they are
    // reported for either format.
    add(data.bEntriesSkipped, Translate(QT_TRANSLATE_NOOP(
                                  "Study", "entries of the opened file that belong to nothing in the case")));
    add(data.bTailsSkipped,
        Translate(QT_TRANSLATE_NOOP("Study", "further fields in the records of the opened file")));
    add(data.bContentWithoutModel,
        Translate(QT_TRANSLATE_NOOP("Study", "what stood before the first model of the opened file")));
    if (losses.empty())
        return {};

    // Both texts stand as literals inside the macro because the translation tools collect literals
    // only; the choice between them is made at run time.
    std::wstring text = Translate(
        bModelFile ? QT_TRANSLATE_NOOP("Study", "A model file can't hold all of this case. It would lose:")
                   : QT_TRANSLATE_NOOP("Study", "A study file can't hold all of this case. It would lose:"));
    for (const std::wstring& loss : losses)
        text += L"\n- " + loss;
    if (bVolumeLost)
        text += L"\n" + Translate(QT_TRANSLATE_NOOP("Study", "Keep the files of the CT, so that you can add "
                                                             "it again in the first step."));
    return text;
}

} // namespace Kiru::Studies
