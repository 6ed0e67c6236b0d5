#pragma once

#include "kiru/geometryjob/toolparameters.h"

#include <QString>

#include <array>
#include <cstdint>
#include <map>
#include <memory>
#include <optional>
#include <string>

namespace Kiru::Studies
{
class Study;
}

namespace Kiru::Controller
{

/// All that speaks of one patient. FileControler holds the one that is open and replaces it whole when
/// another case begins, so nothing that is added here can reach the next patient.
struct OpenCase {
    /// What rests on the models as they are. With other models in the case it begins anew.
    struct Work {
        /// The history's count of edits when each jaw was uploaded, the upper one first. They may go one by
        /// one.
        std::array<std::optional<uint64_t>, 2> jawsUploaded;
        /// The planes of the plane cut have been placed.
        bool bCutPlanesSetUp = false;
        Tabs::CutPlanesParameters cutPlanes;
    };

    /// What a model is called. The proposal is made of it each time that one is needed.
    struct ModelName {
        /// The name that it came with, without extension.
        QString given;
        /// That of a scan. Many patients have one called "upper", so the barcode is to stand before it.
        bool bOfScan = false;
        /// Typed as its label. An empty one leaves the model without.
        std::optional<QString> label = std::nullopt;

        bool IsTyped() const { return label && !label->isEmpty(); }
        /// Without a label a model keeps its own, which its files need.
        const QString& Get() const { return IsTyped() ? *label : given; }
        /// For labels and files, with the barcode as it is now.
        QString Propose(const QString& current) const;
        /// In a case file the name of a scan stands behind the barcode, which may be corrected later.
        void PartFromBarcode(const QString& saved);
    };

    OpenCase();
    ~OpenCase();
    /// What working copies and autosaves keep of it beside the study: the typed texts and the planes.
    std::string WriteNotes() const;
    /// Damaged ones leave the case as it is.
    void ReadNotes(const std::string& notes);

    /// Null before the first case.
    std::unique_ptr<Studies::Study> pStudy;
    /// Where the study comes from, with its name.
    QString studyFilePath;
    /// The upper model first.
    std::array<ModelName, 2> names;
    std::array<QString, 2> scanPaths;
    /// It names the case's folder, once that is known to hold no other case.
    std::wstring barcode;
    bool bFolderClaimed = false;
    /// What was typed over a proposed text, by the field: the names of the files that are to be written.
    std::map<QString, QString> typedTexts;
    /// The upper scan first: whether it was loaded since the scans were put into the folder, and whether the
    /// case has, or had, one on which something may rest.
    std::array<bool, 2> newScans{};
    std::array<bool, 2> earlierScans{};
    /// The history's count of changes up to which scans were loaded, and nothing was done. None when the case
    /// came with its work.
    std::optional<uint64_t> nUntouched;
    /// The same when the case was uploaded.
    std::optional<uint64_t> nUploaded;
    Work work;
};

} // namespace Kiru::Controller
