/*
 * Makes seed inputs for the loading of study files and puts single inputs through it. MakeSeeds
 * saves a small study, splits the saved bytes into chunks and returns the whole file, short files
 * around each chunk, and files with payloads of zeros for chunk ids that have a handler. TryInput
 * writes an input to disk and loads it; what loads is used as a view would use it, saved, and
 * opened again. Both save under the same file name, so the result has to be read back before the
 * next save.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/cephalometry/cephalometry.h"
#include "kiru/history/historystack.h"
#include "kiru/images/casepictures.h"
#include "kiru/implants/caseimplants.h"
#include "kiru/layers/layercontainer.h"
#include "kiru/studies/study.h"
#include "kiru/studies/studydata.h"
#include "kiru/studies/studyfile.h"
#include "tests/fuzz/usedcase.h"
#include "tests/support/fixtures/teethstudy.h"

namespace Kiru::Fuzzing
{

namespace
{

constexpr size_t HeaderSize = 4;
// Bytes directly in front of a payload. MakeSeeds steps back over them to copy a chunk together
// with its head.
constexpr size_t ChunkHeaderSize = 8;

bool Save(Studies::Study& study)
{
    return Fixtures::SaveStudy(study, GetPath(L"saved.zev"));
}

/// A picture with an empty tracing, an implant, and a volume with its curve.
void AddRadiology(Studies::Study& study)
{
    Geometry::Geometry& document = *study.GetCurrentGeometry();
    const auto pPicture = std::make_shared<Images::InternalImage>();
    pPicture->AllocateData("data", L"X-ray", L"");
    pPicture->SetPoints({{1, 2}});
    pPicture->pCephalometry = std::make_shared<Cephalometry::Cephalometry>(&document);
    document.GetPictures().Append(pPicture);

    const auto pImplant = std::make_shared<Implants::Implant>(&document);
    for (const uint32_t nId : {Implants::BodyLayer, Implants::OutlineSourceLayer}) {
        pImplant->model.GetLayer(nId)->SetLengths({2, 1});
        pImplant->model.GetLayer(nId)->SetRadii({2, 2, 1});
    }
    document.GetImplants().vImplants.push_back(pImplant);

    // The study data owns the volume, so this reference holds as long as pVolume is not replaced.
    Layers::LayerContainer& volume = *(study.GetData().pVolume = std::make_shared<Layers::LayerContainer>());
    for (int z = 0; z < 4; ++z)
        volume.AddLayer()->Resize(4, 4, 16);
    for (const Math::Point& point : {Math::Point(3, 1, 0), {0, -1, 0}, {-3, 1, 0}})
        volume.curve.AddPoint(point);
    volume.curve.GetJaw().frameVectors = {{{1, 0, 0}, {0, 1, 0}}};
}

/// What a view does with the volume.
void UseVolume(const Layers::LayerContainer& volume)
{
    // The results are dropped. What counts is that both calls come through with whatever the
    // loaded volume holds.
    std::vector<Layers::CrossSectionFrame> sections;
    volume.CreateCrossSections(nullptr, 1, {}, sections, 0, false);
    Math::VolumePoint hit;
    volume.PickVolumePoint({}, 0, 0, hit);
}

/// A jaw, a molar with its bracket, and an attachment on that.
std::string MakeSmallStudy()
{
    Studies::Study study(true);
    Geometry::Geometry& document = *study.GetCurrentGeometry();
    // The order counts: further down, front() is the jaw, [1] the molar and back() the attachment.
    for (const int code : {0x10000, Fixtures::GetToothCode(16), Fixtures::GetAttachmentCode(16)})
        Fixtures::AddSurface(document, Fixtures::Box({0, 0, 0}, {1, 2, 3}), code);
    document.AddGeometryGroup();
    document.vObjects.back()->parameters.groupId = 0;
    document.vObjects.front()->parameters.attachmentType = 1;
    document.vObjects[1]->parameters.stageMatrices = {{0, {}}, {1, {}}};
    Brackets::ToothBracket& bracket = *document.GetBrackets().EnsureBracket(Fixtures::GetToothIndex(16));
    for (const Math::Point& point : {Math::Point(0, 1, 3), {0.2f, 1, 0}, {0.8f, 1, 0}, {1, 1, 3}})
        bracket.AddBracketPoint({point, Fixtures::GetToothCode(16), 0}, nullptr);
    document.CreateDefaultPositions();
    AddRadiology(study);
    study.GlueAttachmentsAfterOpen();
    Require(Save(study), "the seed can be saved");
    // The history stack is one instance for the whole process, while the study ends with this
    // function, so its steps are dropped first.
    History::HistoryStack::Instance()->Clear();
    return ReadOutput(L"saved.zev");
}

} // namespace

std::vector<std::string> MakeSeeds()
{
    const std::string whole = MakeSmallStudy();
    std::vector<std::string> seeds{whole};
    std::vector<Utils::Chunk> chunks;
    Studies::SplitStudyFile(whole, chunks);

    // Each chunk by itself, where it gets more of the changes, behind what it may speak of.
    std::string objects = whole.substr(0, HeaderSize);
    for (const auto& [nId, payload] : chunks) {
        // The payloads are views into whole, which must therefore outlive chunks, and a step back
        // of 8 bytes lands on the chunk's own head. Chunks of these three kinds stand in front of
        // the tested chunk in the seeds made by add.
        if (nId == 0x311 || nId == 0x604 || nId == 0x1101)
            objects.append(payload.data() - ChunkHeaderSize, payload.size() + ChunkHeaderSize);
    }
    const auto add = [&](uint32_t nId, std::string payload) {
        Utils::ChunkWriter out;
        out.Value(nId);
        out.Blob(payload);
        seeds.push_back(objects + out.GetPayload());
    };
    for (const auto& [nId, payload] : chunks)
        add(nId, {payload.begin(), payload.end()});
    // Zeros make a sound record of most kinds, and what is too much of them is skipped.
    for (uint32_t nId = 0; nId < 0x3000; ++nId) {
        if (!Studies::FindModelChunkHandler(nId) && !Studies::FindStudyChunkHandler(nId))
            continue;
        // Two lengths, so that a handler meets both a short and a long record of zeros.
        for (const size_t nSize : {60, 700})
            add(nId, std::string(nSize, '\0'));
    }
    add(0x1b13, std::string(3825, '\0'));
    return seeds;
}

void TryInput(std::string_view input)
{
    Studies::Study study(false);
    study.SetStudyFileToLoad(WriteInput(L"case.zev", input), nullptr);
    // A refused input is a valid outcome and ends the run here; the checks below concern what has
    // loaded.
    if (!study.Load(nullptr, false, false))
        return;
    study.GlueAttachmentsAfterOpen();
    for (uint32_t i = 0; i < study.GetGeometryCount(); ++i)
        Use(*study.GetGeometry(i));
    if (study.GetData().pVolume)
        UseVolume(*study.GetData().pVolume);
    // The return values are not looked at; these calls just have to come through.
    study.GetSetupGeometry(true);
    study.GetSaveObstacle();
    // An attachment that was placed anew can have come to lie out of reach.
    if (Save(study))
        Require(Fixtures::OpenStudy(study, GetPath(L"saved.zev")), "what was saved opens");
    History::HistoryStack::Instance()->Clear();
}

} // namespace Kiru::Fuzzing
