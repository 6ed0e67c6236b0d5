#include "velmora/controller/opencase.h"

#include "kiru/geometry/files/studychunk.h"
#include "kiru/studies/study.h"
#include "kiru/utils/chunkstream.h"
#include "kiru/utils/log.h"

#include <type_traits>

namespace Kiru::Controller
{

namespace
{

template <typename Stream, typename Point>
void TransferPlace(Stream& stream, Point& place)
{
    bool bGiven = place.has_value();
    stream.Flag(bGiven);
    if (!bGiven)
        return;
    if constexpr (Stream::IsReading)
        place.emplace();
    Geometry::TransferNumbers(stream, *place);
}

template <typename Stream, typename Parameters>
void TransferPlanes(Stream& stream, Parameters& planes)
{
    stream.Flag(planes.bRedReversed);
    stream.Flag(planes.bBlueReversed);
    stream.Flag(planes.bGreenReversed);
    stream.Value(planes.nRedPosition, planes.nRotation, planes.nBluePosition, planes.nInclination,
                 planes.nGreenPosition);
    TransferPlace(stream, planes.ptBack);
    TransferPlace(stream, planes.ptUpper);
    TransferPlace(stream, planes.ptLower);
    constexpr size_t ToothSize = 2 + 4 + 12;
    stream.List(planes.lastTeeth, ToothSize, [&](auto& tooth) {
        stream.Flag(tooth.bUpper);
        stream.Flag(tooth.bRight);
        Geometry::TransferNumbers(stream, tooth.yEnd, tooth.lastCusp);
    });
}

template <typename Stream, typename Name>
void TransferName(Stream& stream, Name& name)
{
    std::wstring given = name.given.toStdWString();
    std::wstring label = name.label.value_or(QString()).toStdWString();
    stream.Text(given);
    stream.Flag(name.bOfScan);
    stream.Text(label);
    if constexpr (Stream::IsReading) {
        name.given = QString::fromStdWString(given);
        if (!label.empty())
            name.label = QString::fromStdWString(label);
    }
}

/// New fields are added at the end.
template <typename Stream, typename Case>
bool TransferNotes(Stream& stream, Case& notes)
{
    stream.WhileBytesRemain();
    std::vector<std::pair<std::wstring, std::wstring>> texts;
    for (const auto& [field, text] : notes.typedTexts)
        texts.emplace_back(field.toStdWString(), text.toStdWString());
    stream.List(texts, 2 * sizeof(uint32_t), [&](auto& text) {
        stream.Text(text.first);
        stream.Text(text.second);
    });
    if constexpr (Stream::IsReading) {
        for (const auto& [field, text] : texts)
            notes.typedTexts[QString::fromStdWString(field)] = QString::fromStdWString(text);
    }
    // Earlier versions know no more of a label than that there is none.
    for (auto& name : notes.names) {
        bool bUnlabelled = name.label && name.label->isEmpty();
        stream.Flag(bUnlabelled);
        if constexpr (Stream::IsReading) {
            if (bUnlabelled)
                name.label = QString();
        }
    }
    stream.Flag(notes.work.bCutPlanesSetUp);
    TransferPlanes(stream, notes.work.cutPlanes);
    for (auto& name : notes.names)
        TransferName(stream, name);
    stream.Flag(notes.work.cutPlanes.bMoved);
    return stream.IsSound();
}

} // namespace

QString OpenCase::ModelName::Propose(const QString& current) const
{
    const bool bAlone = IsTyped() || !bOfScan || current.isEmpty() || given.startsWith(current);
    return bAlone ? Get() : current + '_' + given;
}

void OpenCase::ModelName::PartFromBarcode(const QString& saved)
{
    if (saved.isEmpty() || !given.startsWith(saved + '_'))
        return;
    given.remove(0, saved.size() + 1);
    bOfScan = true;
}

OpenCase::OpenCase() = default;
OpenCase::~OpenCase() = default;

std::string OpenCase::WriteNotes() const
{
    Utils::ChunkWriter out;
    TransferNotes(out, *this);
    return out.GetPayload();
}

void OpenCase::ReadNotes(const std::string& notes)
{
    OpenCase read;
    Utils::ChunkReader in(notes);
    if (!TransferNotes(in, read)) {
        Utils::Log("OpenCase::ReadNotes they are damaged");
        return;
    }
    typedTexts = std::move(read.typedTexts);
    work = std::move(read.work);
    for (size_t i = 0; i < names.size(); ++i) {
        if (read.names[i].given.isEmpty())
            names[i].label = read.names[i].label;
        else
            names[i] = std::move(read.names[i]);
    }
}

} // namespace Kiru::Controller
