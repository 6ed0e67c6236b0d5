#pragma once

#include "kiru/geometryjob/toolparameters.h"

#include <QString>

#include <memory>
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
    /// What the user has done on the models as they are. With other models in the case it begins anew.
    struct Work {
        bool bUploaded = false;
        /// The planes of the plane cut have been placed.
        bool bCutPlanesSetUp = false;
        Tabs::CutPlanesParameters cutPlanes;
    };

    /// Null before the first case.
    std::unique_ptr<Studies::Study> pStudy;
    /// Where the study comes from, with its name.
    QString studyFilePath;
    // What is remembered of the files that the models came from; the names are without extension.
    QString maxillaName;
    QString mandibleName;
    QString upperPath;
    QString lowerPath;
    /// It names the case's folder.
    std::wstring barcode;
    Work work;
};

} // namespace Kiru::Controller
