/*
 * Brings a CT into the open case, makes pictures from it and draws it with OpenGL. LoadDICOM fills
 * a new volume and hands it to the study once the load has succeeded, so a failed load leaves the
 * earlier volume in place; GeneratePicturesFromVolume then swaps the generated pictures. Models
 * name pictures by list index, so these references are turned into pointers before the lists
 * change and back into indexes afterwards.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/images/casepictures.h"
#include "kiru/images/volumepictures.h"
#include "kiru/implants/caseimplants.h"
#include "kiru/layers/dicom/layercontainerdicomloader.h"
#include "kiru/layers/layercontainer.h"
#include "kiru/studies/filejob.h"
#include "kiru/studies/study.h"
#include "kiru/studies/studydata.h"
#include "kiru/utils/log.h"
#include "kiru/utils/paths.h"
#include "kiru/utils/stringutils.h"

#include <GL/gl.h>
#include <QLocale>
#include <QStringList>

#include <algorithm>

namespace Kiru::Studies
{

namespace
{

// Values of sectionSettings.nMode. A mode other than these two is drawn as an implant section,
// turned by 90 degrees.
constexpr uint32_t AlongCurve = 0;
constexpr uint32_t AlongImplant = 1;

std::wstring Describe(const Layers::LayerContainer& volume,
                      const Layers::LayerContainerDICOMLoader::Outcome& outcome)
{
    // A^B=C comes out as "A B / C". Two empty names joined by a space shrink to nothing in
    // simplified(), so they count as not given, too.
    const auto show = [](const std::string& stored) {
        // DICOM puts ^ between the parts of a name, and = between its forms in several scripts.
        const QString text = QString::fromStdWString(StringUtils::FromLocal8Bit(stored))
                                 .replace('^', ' ')
                                 .replace('=', " / ")
                                 .simplified();
        return text.isEmpty() ? QCoreApplication::translate("Study", "not given") : text;
    };
    const auto [x, y, z] = volume.GetSize();
    const Math::Vector vVoxel = volume.GetUsableVoxelSize();
    QStringList lines{
        QCoreApplication::translate("Study", "The CT has joined the case."),
        {},
        QCoreApplication::translate("Study", "Patient: %1")
            .arg(show(volume.sFirstName + ' ' + volume.sLastName)),
        QCoreApplication::translate("Study", "Date: %1").arg(show(volume.sStudyDate)),
        QCoreApplication::translate("Study", "Size: %1 × %2 × %3 voxels").arg(x).arg(y).arg(z),
        QCoreApplication::translate("Study", "Voxel: %1 × %2 × %3 mm")
            .arg(QLocale().toString(vVoxel.x, 'g', 3), QLocale().toString(vVoxel.y, 'g', 3),
                 QLocale().toString(vVoxel.z, 'g', 3)),
        QCoreApplication::translate("Study", "Files passed over: %1").arg(outcome.nFilesPassedOver)};
    if (outcome.bOrderGuessed)
        lines << QString()
              << QCoreApplication::translate(
                     "Study", "The files don't say where their slices lie: the volume may be mirrored.");
    return lines.join('\n').toStdWString();
}

/// One that has stayed is at another place. Those that have gone aren't there any more.
bool HasMoved(const Images::PictureList& before, const Images::PictureList& now)
{
    // Places are compared index by index: with A, B, C before, A, C now gives true, as C went from
    // 2 to 1, while A, B gives false. A new picture isn't found in the old list and doesn't count.
    for (size_t i = 0; i < now.size(); ++i) {
        const auto old = std::ranges::find(before, now[i]);
        if (old != before.end() && old != before.begin() + static_cast<std::ptrdiff_t>(i))
            return true;
    }
    return false;
}

/// Models name pictures by their places in lists, which change when pictures come and go.
class PictureReferences
{
public:
    explicit PictureReferences(const Study& study)
    {
        // All models are gone through, not just the current one, because
        // GeneratePicturesFromVolume removes pictures from each of them.
        for (uint32_t i = 0; i < study.GetGeometryCount(); ++i) {
            Geometry::Geometry& document = *study.GetGeometry(i);
            Images::CasePictures& pictures = document.GetPictures();
            for (int* pIndex : {&document.parameters.nXRayPicture, &document.parameters.nFrontXRayPicture,
                                &pictures.overlay.nPicture})
                Add(*pIndex, pictures, &Images::CasePictures::GetStudyPictures);
            for (int& nIndex : document.parameters.nPlanePictures)
                Add(nIndex, pictures, &Images::CasePictures::GetOwnPictures);
        }
    }

    /// Each names its picture again, or none.
    void Renew() const
    {
        // Call it when the lists have their final form. The pointers to the indexes lead into the
        // models, which must still be there.
        for (const Reference& reference : references_) {
            const Images::PictureList list = (reference.pPictures->*reference.getList)();
            const auto found = std::ranges::find(list, reference.pPicture.get());
            *reference.pIndex = found == list.end() ? -1 : static_cast<int>(found - list.begin());
        }
    }

private:
    using GetList = Images::PictureList (Images::CasePictures::*)() const;
    struct Reference {
        int* pIndex;
        const Images::CasePictures* pPictures;
        GetList getList;
        std::shared_ptr<Images::InternalImage> pPicture;
    };

    void Add(int& nIndex, const Images::CasePictures& pictures, GetList getList)
    {
        // The shared pointer keeps the picture alive while the lists drop it, so its address can't
        // pass to a new picture that Renew would then take for the old one. An index without a
        // picture stores null.
        Images::InternalImage* pPicture = Images::GetPictureAt((pictures.*getList)(), nIndex);
        references_.push_back(
            {&nIndex, &pictures, getList, pPicture ? pPicture->shared_from_this() : nullptr});
    }

    std::vector<Reference> references_;
};

} // namespace

bool Study::LoadDICOM()
{
    Layers::LayerContainerDICOMLoader loader;
    loader.wsPath = wsFileToLoad_;
    loader.bOneFile = bOneFile_;
    loader.pProgress = pProgress_;
    auto pVolume = std::make_shared<Layers::LayerContainer>();
    const auto load = [&] {
        if (!loader.Execute(*pVolume))
            return false;
        // The windows of the settings: a pick passes through air and flesh.
        constexpr uint16_t None = Layers::LayerContainer::NoWindow;
        pVolume->UpdateValueRange(None, None, None, None, false);
        return true;
    };
    if (!FileJob(QT_TRANSLATE_NOOP("Study", "Loading CT"), load).Run(pProgress_)) {
        Utils::Log("Error durring loading DICOMs");
        wsLoadFailure_ = Layers::DescribeFailure(loader.outcome.failure);
        const std::wstring culprit = Utils::GetFileName(loader.outcome.wsFailedFile);
        if (!culprit.empty() && culprit != Utils::GetFileName(wsFileToLoad_))
            wsLoadFailure_ += std::wstring(L"\n") + culprit;
        return false;
    }
    // Must come before the move below, which leaves pVolume empty.
    wsVolumeReport_ = Describe(*pVolume, loader.outcome);
    pData_->pVolume = std::move(pVolume);
    // Without a current model GeneratePicturesFromVolume would return at once.
    if (GetGeometryCount() == 0) {
        AddGeometry();
        SetCurrentGeometry(0);
    }
    GeneratePicturesFromVolume();
    return true;
}

void Study::GeneratePicturesFromVolume()
{
    Geometry::Geometry* pDocument = GetCurrentGeometry();
    if (!pDocument || !pData_->pVolume)
        return;
    // The new pictures are made before the old ones go, so none of them can get the address of an
    // old one and pass for it in HasMoved.
    const auto generated = Images::MakeVolumePictures(*pData_->pVolume);
    const Images::PictureList before = pDocument->GetPictures().GetStudyPictures();
    const PictureReferences references(*this);
    // Generated pictures may hang on whichever model was current at an earlier call, so they are
    // removed everywhere, but the new ones go to the current model alone.
    for (uint32_t i = 0; i < GetGeometryCount(); ++i)
        std::erase_if(GetGeometry(i)->GetPictures().vImages,
                      [](const auto& pPicture) { return Images::IsGenerated(*pPicture); });
    for (const auto& pPicture : generated)
        pDocument->GetPictures().Append(pPicture);
    // Needs the lists as they will stay: a reference to a removed picture becomes -1, the others
    // follow their picture, from 5 to 3 when two before it have gone.
    references.Renew();
    // Undo steps name them by their places, too.
    if (HasMoved(before, pDocument->GetPictures().GetStudyPictures()))
        History::HistoryStack::Instance()->Clear();
    NumberPictures();
    pDocument->ImagesChanged();
    pDocument->ObjectRedraw();
}

// Gives the centre and two further points of the selected implant's section, in the space of the
// volume. All three are left as they were when it returns false.
bool Study::GetImplantSectionFrame(Math::Point& centre, Math::Point& p1, Math::Point& p2) const
{
    const Geometry::Geometry* pDocument = GetCurrentGeometry();
    const Implants::Implant* pImplant = pDocument ? pDocument->GetImplants().GetSelectedImplant() : nullptr;
    if (!pImplant || !pData_->pVolume)
        return false;
    const Layers::SectionSettings& section = pData_->pVolume->sectionSettings;
    // With fAngle 30 the frame is turned by 30 along the implant and by 120 in the other modes.
    const std::array frame =
        pImplant->GetSectionFrame(section.fAngle + (section.nMode == AlongImplant ? 0.0f : 90.0f));
    const auto toVolume = [&](const Math::Point& p) {
        return Layers::SwitchSpace(p * pDocument->parameters.documentMatrix);
    };
    centre = toVolume(frame[0]);
    p1 = toVolume(frame[1]);
    p2 = toVolume(frame[2]);
    return true;
}

void Study::OGLDrawVolume(bool bDrawVolume, bool bDrawSection) const
{
    if (!pData_->pVolume || pData_->pVolume->IsEmpty())
        return;
    const Layers::LayerContainer& volume = *pData_->pVolume;
    glPushAttrib(GL_ENABLE_BIT | GL_CURRENT_BIT | GL_LIGHTING_BIT);
    if (bDrawVolume)
        volume.OGLDrawFramePlanes(false);
    if (bDrawSection && volume.sectionSettings.nMode == AlongCurve) {
        std::vector<Layers::CrossSectionFrame> sections;
        volume.CreateCrossSections(nullptr, 1, {}, sections, 0, false);
        // A first index behind the last section draws nothing; it doesn't fall back to the
        // implant's section.
        if (const size_t nIndex = volume.sectionSettings.nFirstIndex; nIndex < sections.size())
            volume.OGLDrawSectionSquare(sections[nIndex].ptCentre, sections[nIndex].vV, sections[nIndex].vU);
    } else if (Math::Point centre, p1, p2; bDrawSection && GetImplantSectionFrame(centre, p1, p2)) {
        // GetImplantSectionFrame gives points, while the square is drawn from its centre and two
        // vectors.
        volume.OGLDrawSectionSquare(centre, p1 - centre, p2 - centre);
    }
    glPopAttrib();
}

} // namespace Kiru::Studies
