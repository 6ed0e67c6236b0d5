/*
 * Drives whichever target is linked with it. LLVMFuzzerInitialize prepares the process once and
 * may fill the corpus from MakeSeeds; LLVMFuzzerTestOneInput then gives each input to TryInput.
 * The file helpers work in one temporary folder, made at the first call of GetPath, and a check
 * that fails aborts the process.
 */
#include "tests/fuzz/fuzzing.h"

#include "kiru/history/historystack.h"
#include "kiru/utils/chunkstream.h"
#include "kiru/utils/log.h"
#include "tests/support/fixtures/files.h"

#include <QApplication>
#include <QDir>
#include <QTemporaryDir>

#include <clocale>
#include <cstdio>

namespace Kiru::Fuzzing
{

std::wstring GetPath(const std::wstring& name)
{
    static const QTemporaryDir folder;
    return folder.path().toStdWString() + L'/' + name;
}

std::wstring WriteInput(const std::wstring& name, std::string_view bytes)
{
    Require(Fixtures::WriteFile(GetPath(name), bytes), "the input can be written");
    return GetPath(name);
}

std::string ReadOutput(const std::wstring& name)
{
    Utils::FileBytes file;
    Require(file.Read(GetPath(name)), "the output can be read");
    return {file.Get().begin(), file.Get().end()};
}

void Require(bool bIsSo, const char* what)
{
    if (bIsSo)
        return;
    std::fprintf(stderr, "Not so: %s\n", what);
    std::abort();
}

} // namespace Kiru::Fuzzing

/// The fonts' library keeps its configuration where the leak check can't see it.
extern "C" const char* __lsan_default_suppressions()
{
    return "leak:libfontconfig";
}

extern "C" int LLVMFuzzerInitialize(int* pCount, char*** pArguments)
{
    using namespace Kiru;
    const QByteArray home = QString::fromStdWString(Fuzzing::GetPath(L"")).toLocal8Bit();
    // Set before the application object is made, so that Qt finds them from its start.
    for (const char* name : {"HOME", "XDG_RUNTIME_DIR", "XDG_CONFIG_HOME", "XDG_DOCUMENTS_DIR"})
        qputenv(name, home);
    qputenv("QT_QPA_PLATFORM", "offscreen");
    Utils::LogFilePrefix = Fuzzing::GetPath(L"nowhere/Log");
    // It outlives what the library keeps until the end.
    static int nCount = 1;
    [[maybe_unused]] static const auto* volatile pApplication = new QApplication(nCount, *pArguments);
    // On Unix, QApplication takes over the locale of the environment, so this must come after it;
    // otherwise a decimal comma could change how the C functions read numbers.
    std::setlocale(LC_NUMERIC, "C");

    // The last argument is taken for the corpus folder. One that already holds files is left
    // alone.
    const QDir corpus((*pArguments)[*pCount - 1]);
    if (corpus.exists() && corpus.isEmpty()) {
        int nSeed = 0;
        for (const std::string& seed : Fuzzing::MakeSeeds())
            Fixtures::WriteFile(corpus.filePath(QString("seed%1").arg(++nSeed)).toStdWString(), seed);
    }
    return 0;
}

extern "C" int LLVMFuzzerTestOneInput(const uint8_t* pData, size_t nSize)
{
    Kiru::Fuzzing::TryInput({reinterpret_cast<const char*>(pData), nSize});
    Kiru::History::HistoryStack::Instance()->Clear();
    return 0;
}
