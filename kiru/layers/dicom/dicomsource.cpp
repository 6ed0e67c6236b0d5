/*
 * Serves byte ranges of a DICOM file through one window. For bytes in memory the window covers
 * them all; for a file, Get moves it by reading into buffer_. A file that can't be opened keeps
 * the size 0, so Get gives nothing.
 */
#include "kiru/layers/dicom/dicomsource.h"

#include <QFile>

#include <algorithm>

namespace Kiru::Layers
{

namespace
{

/// Holds most headers.
constexpr uint64_t ReadAhead = 8192;

} // namespace

DicomSource::DicomSource(ByteSpan bytes) : nSize_(bytes.size()), window_(bytes) {}

DicomSource::DicomSource(const std::wstring& path)
    : pFile_(std::make_unique<QFile>(QString::fromStdWString(path)))
{
    if (pFile_->open(QIODevice::ReadOnly | QIODevice::Unbuffered))
        nSize_ = static_cast<uint64_t>(pFile_->size());
}

DicomSource::~DicomSource() = default;

bool DicomSource::IsOpen() const
{
    return !pFile_ || pFile_->isOpen();
}

ByteSpan DicomSource::Get(ByteRange range)
{
    // Subtracting instead of adding keeps a huge offset from overflowing.
    if (range.nSize == 0 || range.nOffset > nSize_ || range.nSize > nSize_ - range.nOffset)
        return {};
    // Never true for a source in memory, which has no pFile_ to read from.
    if (range.nOffset < nWindowOffset_ || range.nOffset + range.nSize > nWindowOffset_ + window_.size()) {
        const uint64_t nWanted = std::min(std::max<uint64_t>(range.nSize, ReadAhead), nSize_ - range.nOffset);
        // Dropped before the buffer is overwritten, so that a failed read leaves no window onto
        // wrong bytes.
        window_ = {};
        if (buffer_.size() < nWanted)
            buffer_.resize(nWanted);
        if (!pFile_->seek(static_cast<qint64>(range.nOffset)) ||
            pFile_->read(reinterpret_cast<char*>(buffer_.data()), static_cast<qint64>(nWanted)) !=
                static_cast<qint64>(nWanted))
            return {};
        window_ = ByteSpan(buffer_).first(nWanted);
        nWindowOffset_ = range.nOffset;
    }
    return window_.subspan(range.nOffset - nWindowOffset_, range.nSize);
}

} // namespace Kiru::Layers
