#pragma once

#include <string>

class QString;

/// What the user is asked before the work on a case would be lost, and told when some of it is.
namespace Kiru::Controller
{

/// Asks whose barcode was typed after the upload. That of the next patient stays, and the case ends.
bool HasNextPatientBegun();
/// Gives the case a barcode that was scanned, or begins the next patient's with it. False when nothing
/// changed.
bool TakeNewBarcode(const QString& barcode);
/// Asks him, if there is work that isn't uploaded.
bool MayCloseCase();
/// Asks him, and says what would be lost.
bool ConfirmClosing();
/// Loads a file that he has picked for a jaw. A scan in the place of an earlier one may be another patient's:
/// that begins another case.
bool PickJawFile(const std::wstring& path, bool bUpper);
/// Of an uploaded case all goes when the next barcode was typed already.
void TakeJawOut(bool bUpper);

/// No dialog is open, no job runs and no step comes or goes.
bool MaySpeakUp();
/// A file of the steps couldn't be written. The work goes on, so he hears it once for each case.
void TellOfLostFile();

} // namespace Kiru::Controller
