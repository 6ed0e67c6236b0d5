/*
 * Runs the two bracket jobs that show progress: giving a library to the brackets of the chosen
 * jaws, and writing the brackets to an XML file. Each job gets its parameters before it is run.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/jobs/geometryjobonselectedlibrarytoallbrackets.h"
#include "kiru/brackets/jobs/geometryjobsavebracketsxml.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/progressfactory/progressfactory.h"

#include <QCoreApplication>

namespace Kiru::Brackets
{

bool CaseBrackets::ApplySelectedLibraryToAllBrackets(uint32_t nLibrary, bool bUpper, bool bLower, bool bReset,
                                                     History::HistorySet* pSet)
{
    Geometry::GeometryJobOnSelectedLibraryToAllBrackets job(&document_);
    job.SetParameters(nLibrary, bUpper, bLower, bReset, pSet);
    job.Run(ProgressFactory::GetModalProgress(),
            QCoreApplication::translate("Geometry", "Creating brackets set...").toStdWString());
    // Announced after the run, so that listeners meet the finished brackets.
    document_.ObjectTransformChanged();
    document_.ObjectChanged();
    document_.ObjectRedraw();
    return true;
}

bool CaseBrackets::SaveBracketsXml(const std::wstring& path)
{
    Geometry::GeometryJobSaveBracketsXml job(&document_);
    job.SetFilePath(path);
    job.Run(document_.GetProgress(),
            QCoreApplication::translate("Geometry", "Generating XML...").toStdWString());
    // The job knows only after its run whether it succeeded, so this is asked last.
    return job.IsSucceeded();
}

} // namespace Kiru::Brackets
