/*
 * Reads the text as blocks of whole lines in two passes. The first counts the points, texture
 * coordinates and normals of each block, so that the second knows where each belongs in the shared
 * arrays and can resolve indices that lead into other blocks. Polygons stay with their block until
 * Join adds them in the order of the file, because a material chosen in one block holds on into
 * the next. The material libraries are read between the second pass and the joining, and a model
 * without them keeps its shape. Colours given with the points are laid over last.
 */
#include "kiru/geometry/files/importers/polygonmesh.h"
#include "kiru/geometry/files/importers/textscanner.h"
#include "kiru/geometry/files/readlimits.h"
#include "kiru/utils/chunkstream.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"

#include <charconv>
#include <map>
#include <optional>
#include <set>
#include <utility>

namespace Kiru::Geometry::Importers
{

namespace
{

constexpr size_t BlockSize = 1 << 20;
// Stands for an index that is missing, badly written or out of range.
constexpr uint32_t NoIndex = 0xFFFFFFFF;
constexpr size_t MostLibraries = 16;

struct Material {
    std::optional<Colour> colour;
    std::string texture;
};
using Materials = std::map<std::string, Material, std::less<>>;

/// Of points, texture coordinates and normals.
struct Counts {
    size_t nPoints = 0;
    size_t nTexCoords = 0;
    size_t nNormals = 0;
};

/// Whole lines, which are read apart from the others.
struct Block {
    size_t nBegin = 0;
    size_t nEnd = 0;
    /// First of its own lines, then of all that came before the line that is read.
    Counts counts;
    PolygonMesh polygons;
    /// For each corner; they end where no later one has any.
    std::vector<uint32_t> texCoords;
    std::vector<uint32_t> normals;
    std::vector<std::pair<uint32_t, Colour>> colours;
    /// From which of its polygons on.
    std::vector<std::pair<size_t, std::string_view>> materials;
    std::vector<std::string_view> libraries;
};

std::vector<Block> CutIntoBlocks(std::string_view text)
{
    std::vector<Block> blocks;
    for (size_t nBegin = 0; nBegin < text.size(); nBegin = blocks.back().nEnd) {
        // Each block but the last has at least BlockSize bytes, so the two looks back from the
        // line end stay inside the text. The line end itself opens the next block.
        size_t nEnd = text.find('\n', nBegin + BlockSize);
        // A backslash before the line end, or before its carriage return, carries the statement
        // on, so the cut has to wait for a later line.
        while (nEnd != std::string_view::npos && (text[nEnd - 1] == '\\' || text[nEnd - 2] == '\\'))
            nEnd = text.find('\n', nEnd + 1);
        Block& block = blocks.emplace_back();
        block.nBegin = nBegin;
        block.nEnd = std::min(nEnd, text.size());
    }
    return blocks;
}

/// Calls read(keyword) for each line, and passes over what it leaves of it.
template <typename Read>
void ForLines(TextScanner& in, Read read)
{
    while (in.FindWord()) {
        const std::string_view keyword = in.ReadWord();
        if (keyword.starts_with('#')) {
            in.SkipRestOfLine();
            continue;
        }
        read(keyword);
        in.SkipStatement();
    }
}

/// Indices count from 1, or backwards from the line. Moves behind the index and its slash.
uint32_t TakeIndex(std::string_view& word, size_t nSoFar, size_t nAll)
{
    // With "7/2/3" the first call gives 6 and leaves "2/3". With 10 points so far, -1 gives 9, the
    // latest one. Zero, an empty field as in "7//3" and a number too large for 64 bits all end at
    // -1, and so at NoIndex.
    int64_t nIndex = 0;
    const char* pEnd = word.data() + word.size();
    const char* pStop = std::from_chars(word.data(), pEnd, nIndex).ptr;
    if (pStop != pEnd && *pStop != '/')
        nIndex = 0;
    word = {pStop == pEnd ? pEnd : pStop + 1, pEnd};
    nIndex += nIndex < 0 ? static_cast<int64_t>(nSoFar) : -1;
    // A positive index may name an entry further down in the file, so it is held against the count
    // of the whole file and not the count so far.
    return nIndex >= 0 && static_cast<size_t>(nIndex) < nAll ? static_cast<uint32_t>(nIndex) : NoIndex;
}

class ObjReader
{
public:
    explicit ObjReader(std::string_view text) : text_(text), blocks_(CutIntoBlocks(text)) {}

    // Works once for each reader: it adds to all_ and moves the mesh out at the end.
    PolygonMesh Read(const std::wstring& folder)
    {
        ForEachBlock(&ObjReader::Count);
        for (Block& block : blocks_) {
            // Trades the block's own counts for the sum of those before it. Blocks of 100 and 50
            // points then begin at 0 and 100.
            const Counts own = std::exchange(block.counts, all_);
            all_ = {all_.nPoints + own.nPoints, all_.nTexCoords + own.nTexCoords,
                    all_.nNormals + own.nNormals};
        }
        // Checked before the arrays are made, so that a huge file is refused without asking for
        // their memory.
        if (std::max({all_.nPoints, all_.nTexCoords, all_.nNormals}) > 3 * MostFaces)
            throw FormatError(Fault::TooLarge);
        mesh_.points.resize(all_.nPoints);
        texCoords_.resize(all_.nTexCoords);
        normals_.resize(all_.nNormals);
        // The arrays have their full size by now and must not grow during this pass, in which each
        // block writes to its own range of them.
        ForEachBlock(&ObjReader::Parse);

        // The pointers that Join hands on lead into this map, so it has to stay unchanged until
        // the last block is joined.
        const Materials materials = ReadLibraries(folder);
        const Material* pMaterial = nullptr;
        for (Block& block : blocks_)
            Join(block, materials, pMaterial);
        // A colour of the point itself says more than that of a material.
        for (const Block& block : blocks_) {
            for (const auto& [nPoint, colour] : block.colours) {
                // Sized only when a point brings a colour, so a file without such colours gets no
                // array here.
                mesh_.colours.resize(all_.nPoints);
                mesh_.colours[nPoint] = colour;
            }
        }
        if (IsCutShort())
            throw FormatError(Fault::EndsEarly);
        return std::move(mesh_);
    }

private:
    /// Nothing in such a file says how much it holds. But it ends in the middle of a line, and the faces of
    /// many points are missing.
    bool IsCutShort() const
    {
        // Up to one unused point in a hundred is let through: of 1000 points, 10 may be unused but
        // 11 may not. It needs the joined corners, so it can't be asked earlier.
        constexpr int FewInAHundred = 1;
        if (text_.ends_with('\n') || text_.ends_with('\r') || mesh_.ends.empty())
            return false;
        std::vector<bool> used(mesh_.points.size());
        for (const uint32_t nPoint : mesh_.corners)
            used[nPoint] = true;
        return std::ranges::count(used, false) * 100 > std::ssize(used) * FewInAHundred;
    }

    // The work for a block may touch only that block and its own range of the shared arrays, so
    // that the order of the blocks doesn't matter.
    void ForEachBlock(void (ObjReader::*pWork)(Block&, TextScanner&))
    {
        Utils::ForBlocks(blocks_.size(), 1, [&](size_t i, size_t) {
            TextScanner in(text_, blocks_[i].nBegin, blocks_[i].nEnd);
            (this->*pWork)(blocks_[i], in);
        });
    }

    // Must count exactly the keywords for which Parse fills a place, as Parse writes without
    // checking the bounds.
    void Count(Block& block, TextScanner& in)
    {
        ForLines(in, [&](std::string_view keyword) {
            block.counts.nPoints += keyword == "v";
            block.counts.nTexCoords += keyword == "vt";
            block.counts.nNormals += keyword == "vn";
        });
    }

    void Parse(Block& block, TextScanner& in)
    {
        ForLines(in, [&](std::string_view keyword) {
            // Without sound normals and texture coordinates the surface is the same.
            double values[3] = {};
            if (keyword == "f") {
                ReadFace(block, in);
            } else if (keyword == "v") {
                ReadPoint(block, in);
            } else if (keyword == "vt") {
                ReadNumbers(in, values);
                // The place is taken even if the numbers are bad, or later indices would name the
                // wrong entry. The same goes for normals.
                texCoords_[block.counts.nTexCoords++] = {static_cast<float>(values[0]),
                                                         static_cast<float>(values[1])};
            } else if (keyword == "vn") {
                const bool bSound = ReadNumbers(in, values);
                normals_[block.counts.nNormals++] =
                    bSound ? Math::Vector(Math::VectorD(values[0], values[1], values[2])) : Math::Vector();
            } else if (keyword == "usemtl") {
                // Keeps the number of polygons finished so far in this block; Join turns it into a
                // place in the whole mesh.
                block.materials.emplace_back(block.polygons.ends.size(), in.ReadRestOfLine());
            } else if (keyword == "mtllib") {
                block.libraries.push_back(in.ReadRestOfLine());
            }
        });
    }

    static bool ReadNumbers(TextScanner& in, double (&values)[3])
    {
        return std::ranges::all_of(values, [&](double& value) { return ParseNumber(in.ReadWord(), value); });
    }

    void ReadPoint(Block& block, TextScanner& in)
    {
        // The count rises with each point, so that a face with backward indices counts from its
        // own line.
        const auto nPoint = static_cast<uint32_t>(block.counts.nPoints++);
        mesh_.points[nPoint] = in.ReadPoint();
        if (double rgb[3]; ReadNumbers(in, rgb)) {
            // If a value is above 1, all three are taken as 0 to 255: 255 51 0 becomes 1, 0.2 and
            // 0. So 1 1 1 is full white.
            const double full = std::max({rgb[0], rgb[1], rgb[2]}) > 1 ? 255 : 1;
            block.colours.emplace_back(nPoint, MakeColour(rgb[0] / full, rgb[1] / full, rgb[2] / full));
        }
    }

    void ReadFace(Block& block, TextScanner& in) const
    {
        std::vector<uint32_t>& corners = block.polygons.corners;
        // Fills the list up to the corner just added, so that the place in the list is that of the
        // corner. If the fifth corner is the first with a normal, four NoIndex go before it. The
        // corner must therefore be pushed before its indices are noted.
        const auto note = [&](std::vector<uint32_t>& indices, uint32_t nIndex) {
            if (nIndex == NoIndex)
                return;
            indices.resize(corners.size(), NoIndex);
            indices.back() = nIndex;
        };
        for (std::string_view word = in.ReadWord(); !word.empty() && word[0] != '#'; word = in.ReadWord()) {
            corners.push_back(TakeIndex(word, block.counts.nPoints, all_.nPoints));
            // Only a bad point makes the face unusable. A bad texture coordinate or normal just
            // leaves the corner without one.
            if (corners.back() == NoIndex)
                in.Refuse(Fault::NoSuchVertex);
            if (word.empty())
                continue;
            note(block.texCoords, TakeIndex(word, block.counts.nTexCoords, all_.nTexCoords));
            note(block.normals, TakeIndex(word, block.counts.nNormals, all_.nNormals));
        }
        block.polygons.EndPolygon();
    }

    // Has to be called block by block in the order of the file, since pMaterial brings along the
    // material that the block before ended with.
    void Join(Block& block, const Materials& materials, const Material*& pMaterial)
    {
        PolygonMesh& polygons = block.polygons;
        for (size_t i = 0; i < block.normals.size(); ++i) {
            mesh_.normals.resize(all_.nPoints);
            // Normals are kept for each point, so those of all corners that share it are added up.
            // The sum is not brought to length 1 here.
            if (block.normals[i] != NoIndex)
                mesh_.normals[polygons.corners[i]] += normals_[block.normals[i]];
        }
        for (const uint32_t nIndex : block.texCoords)
            polygons.texCoords.push_back(nIndex == NoIndex ? PolygonMesh::TexCoord() : texCoords_[nIndex]);

        const size_t nBase = mesh_.ends.size();
        mesh_.AppendPolygons(polygons);
        size_t nFrom = nBase;
        // With 100 polygons before this block and a new material from its 20th on, the old one
        // gets 100 to 119, and the new one gets the rest after the loop. An unknown name leaves
        // its polygons undressed.
        for (const auto& [nFirst, name] : block.materials) {
            Dress(pMaterial, std::exchange(nFrom, nBase + nFirst), nBase + nFirst);
            const auto found = materials.find(name);
            pMaterial = found == materials.end() ? nullptr : &found->second;
        }
        Dress(pMaterial, nFrom, mesh_.ends.size());
    }

    void Dress(const Material* pMaterial, size_t nFirst, size_t nEnd)
    {
        if (!pMaterial || nFirst == nEnd)
            return;
        if (!pMaterial->texture.empty())
            mesh_.textures.push_back({pMaterial->texture, nFirst, nEnd});
        for (size_t i = nFirst; pMaterial->colour && i < nEnd; ++i)
            mesh_.PaintPolygon(i, *pMaterial->colour);
    }

    Materials ReadLibraries(const std::wstring& folder) const
    {
        // A line is one name with blanks in it, or several names.
        std::set<std::string_view> names;
        for (const Block& block : blocks_) {
            for (const std::string_view line : block.libraries) {
                TextScanner in(line);
                // From "my parts.mtl" come the whole line, "my" and "parts.mtl"; those that lead
                // to no readable file are passed over below. The set drops repeated names, and the
                // limit holds for all lines together.
                for (std::string_view name = line; !name.empty() && names.size() < MostLibraries;
                     name = in.ReadWord())
                    names.insert(name);
            }
        }
        Materials materials;
        for (const std::string_view name : names) {
            const std::wstring path = FindBeside(folder, name);
            if (Utils::FileBytes file; !path.empty() && file.Read(path))
                ReadLibrary({file.Get().data(), file.Get().size()}, materials);
        }
        if (!names.empty() && materials.empty())
            Utils::Log("Importer::Import no materials found beside the model");
        return materials;
    }

    static void ReadLibrary(std::string_view bytes, Materials& materials)
    {
        constexpr size_t LongestName = 1024;
        std::string storage;
        TextScanner in(DecodeText(bytes, storage));
        Material* pMaterial = nullptr;
        ForLines(in, [&](std::string_view keyword) {
            if (keyword == "newmtl") {
                // A name that comes again, even in another library, gets the same entry, and later
                // values replace the earlier ones. Lines before the first material have nowhere to
                // go and are ignored.
                pMaterial = &materials[std::string(in.ReadRestOfLine())];
            } else if (double rgb[3]; pMaterial && keyword == "Kd" && ReadNumbers(in, rgb)) {
                pMaterial->colour = MakeColour(rgb[0], rgb[1], rgb[2]);
            } else if (pMaterial && keyword == "map_Kd") {
                const std::string_view rest = in.ReadRestOfLine();
                // After options, the name is the last word.
                pMaterial->texture =
                    rest.substr(rest.starts_with('-') ? rest.find_last_of(" \t") + 1 : 0, LongestName);
            }
        });
    }

    std::string_view text_;
    std::vector<Block> blocks_;
    Counts all_;
    PolygonMesh mesh_;
    std::vector<PolygonMesh::TexCoord> texCoords_;
    std::vector<Math::Vector> normals_;
};

} // namespace

PolygonMesh ReadObj(std::string_view bytes, const std::wstring& folder)
{
    // Must outlive the reader, whose blocks, names and scanners are views that may lead into it.
    std::string storage;
    return ObjReader(DecodeText(bytes, storage)).Read(folder);
}

} // namespace Kiru::Geometry::Importers
