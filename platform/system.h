#pragma once

#include <QString>

class QFile;

/// What the companion programs ask of the operating system.
namespace Kiru::Platform
{

/// Whatever the case of its letters, with ".exe" or without.
bool IsProgramRunning(const QString& name);
/// Makes the file executable and starts it on its own.
bool OpenProgram(const QString& path);
/// The name by which the file was opened still leads to it, and to no other file that has taken its place.
bool IsStillUnderItsName(const QFile& file);

} // namespace Kiru::Platform
