/*
 * Chooses a reader by the extension of a file, and for STL also by its first bytes, and makes one
 * GeometryObject of what it reads. Import creates the object, runs DoThreadJob through the
 * progress host or directly, and then learns from failure_ how it went. Binary STL goes straight
 * from corners to triangles; the other formats pass through a PolygonMesh and FillObject.
 */
#include "kiru/geometry/files/importers/importer.h"

#include "kiru/geometry/files/importers/polygonmesh.h"
#include "kiru/geometry/files/importers/textscanner.h"
#include "kiru/geometry/files/importsettings.h"
#include "kiru/geometry/files/readlimits.h"
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/mesh/stlreader.h"
#include "kiru/utils/chunkstream.h"
#include "kiru/utils/log.h"
#include "kiru/utils/paths.h"
#include "kiru/utils/stringutils.h"

#include <QCoreApplication>
#include <QFile>

#include <algorithm>
#include <optional>

namespace Kiru::Geometry::Importers
{

namespace
{

// GetFormat never gives BinaryStl. It comes only from CreateStlImporter and skips both the
// extension and the look for text.
enum class Format { BinaryStl, Stl, Obj, Ply, Vrml };

/// Where a binary STL has the number of its triangles.
constexpr size_t StlCountOffset = 80;

std::optional<Format> GetFormat(const std::wstring& path)
{
    const QString extension = QString::fromStdWString(Utils::GetFileExtension(path)).toLower();
    for (const auto& [name, format] : {std::pair(".stl", Format::Stl),
                                       {".obj", Format::Obj},
                                       {".ply", Format::Ply},
                                       {".wrl", Format::Vrml}}) {
        if (extension == QLatin1String(name))
            return format;
    }
    return {};
}

/// Binary files may begin with "solid" too, but no count of triangles is without a zero byte.
bool IsTextStl(const std::wstring& path)
{
    QFile file(QString::fromStdWString(path));
    // 512 bytes take in the count at byte 80, which for 12 triangles is 0C 00 00 00. A file that
    // can't be opened counts as not text, and ReadBinaryStl then reports it.
    const QByteArray head = file.open(QIODevice::ReadOnly) ? file.read(512) : QByteArray();
    std::string storage;
    const std::string_view text = DecodeText({head.data(), static_cast<size_t>(head.size())}, storage);
    return text.find('\0') == std::string_view::npos &&
           QByteArray(text.data(), static_cast<int>(text.size())).trimmed().toLower().startsWith("solid");
}

/// As a file is left when the computer stopped, or the stick was pulled, before its last bytes were written:
/// its length is right, but they are zeros.
bool EndsUnwritten(const std::wstring& path)
{
    constexpr int Sector = 512;
    QFile file(QString::fromStdWString(path));
    // A file shorter than a sector is read from its start and gives fewer bytes than the
    // comparison wants, so it is never taken for unwritten. Nor is one that can't be opened, which
    // is left to the readers.
    return file.open(QIODevice::ReadOnly) && file.seek(std::max<qint64>(file.size() - Sector, 0)) &&
           file.read(Sector) == QByteArray(Sector, '\0');
}

/// Reads a file into one object. On a worker thread where the progress host has one, so it touches nothing of
/// the case.
class FileImporter : public Importer, private Utils::ThreadJob
{
public:
    FileImporter(Format format, const std::wstring& path, Utils::Progress* pHost, Geometry* pDocument,
                 const Studies::ImportSettings& settings)
        : format_(format), path_(path), pHost_(pHost), pDocument_(pDocument), settings_(settings)
    {
        wsDescription = QCoreApplication::translate("Study", "Loading model...").toStdWString();
    }

    // The caller's list grows only on success; after a failure it is as it was.
    bool Import(std::vector<GeometryObjectRef>& objects) override
    {
        pObject_ = Utils::MakeRef<GeometryObject>(pDocument_);
        failure_.clear();
        // Execute must not come back before the job is done, since failure_ and pObject_ are read
        // right after it without a lock.
        pHost_ ? pHost_->Execute(this) : DoThreadJob();
        // An empty text is the only sign of success, so each failure of the job has to leave a
        // text that isn't empty.
        if (failure_.empty()) {
            objects.push_back(pObject_);
            return true;
        }
        Utils::Log("Importer::Import '%s': %s", StringUtils::ToUtf8(path_).c_str(), failure_.c_str());
        if (settings_.pFailure)
            *settings_.pFailure = QString::fromStdString(failure_).toStdWString();
        return false;
    }

private:
    void DoThreadJob() override
    try {
        constexpr int Steps = 2;
        const Utils::ProgressGuard guard(pHost_, Steps);
        if (pHost_)
            pHost_->SetRange(0, Steps);
        // Comes before the choice of a reader because the length of such a file is right, so a
        // check of the size alone would let it pass.
        if (EndsUnwritten(path_))
            throw FormatError(Fault::EndsEarly);
        if (format_ == Format::BinaryStl || (format_ == Format::Stl && !IsTextStl(path_))) {
            ReadBinaryStl();
            return;
        }
        PolygonMesh mesh = ReadPolygons();
        if (pHost_)
            pHost_->Increase();
        if (!mesh.omission.empty()) {
            Utils::Log("Importer::Import '%s': %s", StringUtils::ToUtf8(path_).c_str(),
                       mesh.omission.c_str());
            // What was left out is a failure only if no polygon remains. Otherwise it becomes a
            // remark, and the rest is imported.
            if (mesh.ends.empty()) {
                failure_ = mesh.omission;
                return;
            }
            if (settings_.pRemark)
                *settings_.pRemark = QString::fromStdString(mesh.omission).toStdWString();
        }
        FillObject(std::move(mesh), GetFolder(), settings_, *pObject_);
    } catch (const FormatError& error) {
        failure_ = error.what();
    } catch (const std::bad_alloc&) {
        // The locals of the job are destroyed before this handler runs, so the memory of a
        // half-read mesh is free again when the message is built.
        failure_ = FormatError(Fault::NoMemory).what();
    }

    std::wstring GetFolder() const { return Utils::GetDirectory(path_); }

    PolygonMesh ReadPolygons() const
    {
        Utils::FileBytes file;
        // The bytes live only until this method returns, so the mesh must own whatever it keeps of
        // them.
        if (!file.Read(path_))
            throw FormatError(Fault::CannotRead);
        const std::string_view bytes(file.Get().data(), file.Get().size());
        switch (format_) {
        case Format::Obj:
            return ReadObj(bytes, GetFolder());
        case Format::Ply:
            return ReadPly(bytes);
        case Format::Vrml:
            return ReadVrml(bytes);
        // This is text STL alone, as DoThreadJob has already sent the binary kind elsewhere.
        default:
            return ReadTextStl(bytes);
        }
    }

    void ReadBinaryStl() const
    {
        std::vector<Math::Point> corners;
        switch (Mesh::ReadStl(path_, corners)) {
        case Mesh::StlResult::Read:
            break;
        case Mesh::StlResult::CannotOpen:
            throw FormatError(Fault::CannotRead);
        case Mesh::StlResult::NotValid:
            Utils::Log("Geometry::LoadSTLFile Not valid STL file");
            throw FormatError::AtByte(Fault::SizeDoesNotFit, StlCountOffset);
        case Mesh::StlResult::ReadError:
            Utils::Log("Geometry::LoadSTLFile error");
            throw FormatError(Fault::CannotRead);
        }
        // Three corners make a triangle, so the limit on faces is compared with a third of the
        // array.
        if (corners.size() > 3 * MostFaces)
            throw FormatError(Fault::TooLarge);
        // One corner in the void would take the size, the view and every distance of the case with it.
        size_t nKept = 0;
        // Moves the good triangles forward within the same array. If the second of three is bad,
        // corners 6 to 8 go to 3 to 5; nKept never passes i, so nothing unread is overwritten. A
        // triangle goes as a whole, or the corners behind it would be grouped wrongly. The test is
        // made on the coordinates of the file, before the offset.
        for (size_t i = 0; i < corners.size(); i += 3) {
            if (!std::all_of(&corners[i], &corners[i] + 3,
                             [](const Math::Point& p) { return IsWithinReach(p); }))
                continue;
            for (size_t corner = 0; corner < 3; ++corner)
                corners[nKept++] = corners[i + corner] + settings_.offset;
        }
        if (nKept != corners.size())
            Utils::Log("Geometry::LoadSTLFile %zu triangles without a place left out",
                       (corners.size() - nKept) / 3);
        corners.resize(nKept);
        // A file without a single triangle ends here too.
        if (corners.empty())
            throw FormatError(Fault::NoFaceInReach);
        if (pHost_)
            pHost_->Increase();
        if (!pObject_->SetTriangles(corners, settings_.reverseWinding))
            throw FormatError(Fault::NoMemory);
    }

    Format format_;
    std::wstring path_;
    Utils::Progress* pHost_;
    Geometry* pDocument_;
    Studies::ImportSettings settings_;
    GeometryObjectRef pObject_;
    std::string failure_;
};

} // namespace

bool CanImport(const std::wstring& path)
{
    return GetFormat(path).has_value();
}

std::unique_ptr<Importer> CreateStlImporter(const std::wstring& path, Utils::Progress* pHost,
                                            Geometry* pDocument, const Studies::ImportSettings& settings)
{
    return std::make_unique<FileImporter>(Format::BinaryStl, path, pHost, pDocument, settings);
}

std::unique_ptr<Importer> CreateImporter(const std::wstring& path, Utils::Progress* pHost,
                                         Geometry* pDocument, const Studies::ImportSettings& settings)
{
    const std::optional<Format> format = GetFormat(path);
    // BinaryStl is not among the formats found by extension, so an .stl file made here is still
    // examined for text.
    return format ? std::make_unique<FileImporter>(*format, path, pHost, pDocument, settings) : nullptr;
}

} // namespace Kiru::Geometry::Importers
