#include "kiru/geometry/document/geometry.h"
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

std::wstring Translate(const char* text)
{
    return QCoreApplication::translate("Study", text).toStdWString();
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
        if (bLost && std::find(losses.begin(), losses.end(), loss) == losses.end())
            losses.push_back(loss);
    };
    const bool bModelFile = format == FileFormat::ModelFile;
    const std::wstring unknown =
        Translate(QT_TRANSLATE_NOOP("Study", "data that this program does not know"));
    for (const auto& pGeometry : vGeometries_) {
        if (bModelFile) {
            for (const std::wstring& loss : pGeometry->GetSaveLosses(wsMaxillaName, wsMandibleName))
                add(true, loss);
        } else {
            add(HasObjectsBeyondStudyFile(*pGeometry),
                Translate(QT_TRANSLATE_NOOP("Study", "additional models")));
            add(!pGeometry->vCarriedSections.empty() || pGeometry->bSectionsDropped, unknown);
        }
    }
    const StudyData& data = *pData_;
    add(bModelFile && data.pVolume && !data.pVolume->IsEmpty(),
        Translate(QT_TRANSLATE_NOOP("Study", "the CT volume")));
    add(bModelFile && HasPatientRecords(data), Translate(QT_TRANSLATE_NOOP("Study", "patient records")));
    add(bModelFile && !data.vCarriedChunks.empty(), unknown);
    add(data.bEntriesSkipped, Translate(QT_TRANSLATE_NOOP(
                                  "Study", "entries of the opened file that belong to nothing in the case")));
    add(data.bTailsSkipped,
        Translate(QT_TRANSLATE_NOOP("Study", "further fields in the records of the opened file")));
    add(data.bContentWithoutModel,
        Translate(QT_TRANSLATE_NOOP("Study", "what stood before the first model of the opened file")));
    if (losses.empty())
        return {};

    std::wstring text = Translate(
        bModelFile ? QT_TRANSLATE_NOOP("Study", "A model file can't hold all of this case. It would lose:")
                   : QT_TRANSLATE_NOOP("Study", "A study file can't hold all of this case. It would lose:"));
    for (const std::wstring& loss : losses)
        text += L"\n- " + loss;
    return text;
}

} // namespace Kiru::Studies
