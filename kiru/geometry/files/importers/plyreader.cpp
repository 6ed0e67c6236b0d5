/*
 * Reads a PLY model, text or binary, into one PolygonMesh. The header is parsed first into
 * elements with typed properties, and their counts are held against the bytes left before memory
 * is taken. The body is then read in blocks: a binary one straight through, a text cut by lines
 * and handed out through ForBlocks. Both go through ReadBlock, which gets its numbers from a
 * BinarySource or a TextSource, writes vertices to their places in the shared mesh and keeps
 * polygons in the block. Join strings the blocks together in file order and adds colours and
 * texture.
 */
#include "kiru/geometry/files/importers/polygonmesh.h"
#include "kiru/geometry/files/importers/textscanner.h"
#include "kiru/geometry/files/readlimits.h"
#include "kiru/utils/parallel.h"

#include <bit>
#include <cstring>
#include <optional>

namespace Kiru::Geometry::Importers
{

namespace
{

constexpr size_t LinesInBlock = 16384;

enum class Format { Text, LittleEndian, BigEndian };

// The values index TypeSizes and TypeNames, so all three must keep the same order. The floating
// types stay last, as GetFullChannel tells them by type >= Float32.
enum Type : uint8_t { Int8, UInt8, Int16, UInt16, Int32, UInt32, Float32, Float64 };
constexpr size_t TypeSizes[] = {1, 1, 2, 2, 4, 4, 4, 8};
constexpr std::string_view TypeNames[][2] = {{"char", "int8"},     {"uchar", "uint8"},   {"short", "int16"},
                                             {"ushort", "uint16"}, {"int", "int32"},     {"uint", "uint32"},
                                             {"float", "float32"}, {"double", "float64"}};

/// What a property is to us. Those up to Other are single values.
enum Role : uint8_t {
    // getPoint reads a role and the two after it, so X, Y, Z and the three of a normal must stay
    // together and in this order.
    X,
    Y,
    Z,
    NormalX,
    NormalY,
    NormalZ,
    Red,
    Green,
    Blue,
    U,
    V,
    Other,
    Corners,
    CornerTexCoords,
    OtherList
};

// The same name can mean different things alone and as a list: texcoord counts only as a list, red
// only as a single value. An unknown name still gets a role, so that its values are read and the
// next property is found at the right place.
Role GetRole(std::string_view name, bool bList)
{
    if (bList)
        return name == "vertex_indices" || name == "vertex_index" ? Corners
               : name == "texcoord"                               ? CornerTexCoords
                                                                  : OtherList;
    constexpr std::pair<std::string_view, Role> Roles[] = {{"x", X},
                                                           {"y", Y},
                                                           {"z", Z},
                                                           {"nx", NormalX},
                                                           {"ny", NormalY},
                                                           {"nz", NormalZ},
                                                           {"red", Red},
                                                           {"green", Green},
                                                           {"blue", Blue},
                                                           {"diffuse_red", Red},
                                                           {"diffuse_green", Green},
                                                           {"diffuse_blue", Blue},
                                                           {"s", U},
                                                           {"t", V},
                                                           {"u", U},
                                                           {"v", V},
                                                           {"texture_u", U},
                                                           {"texture_v", V}};
    const auto* pFound = std::ranges::find(Roles, name, &std::pair<std::string_view, Role>::first);
    return pFound == std::end(Roles) ? Other : pFound->second;
}

struct Property {
    Role role;
    Type type;
    /// Of a list.
    Type countType;
};

struct Element {
    // A view of the header's bytes, which must outlive the element.
    std::string_view name;
    size_t nCount = 0;
    std::vector<Property> properties;
    /// Where the header names it.
    size_t nOffset = 0;

    bool Has(std::initializer_list<Role> roles) const
    {
        return std::ranges::all_of(roles, [this](Role role) {
            return std::ranges::find(properties, role, &Property::role) != properties.end();
        });
    }
    /// What a colour channel is when it is full.
    double GetFullChannel() const
    {
        // Red must be there, so callers ask Has first. Integer types other than UInt16 are taken
        // as 8 bits deep: an int channel of 51 becomes 51 / 255 = 0.2.
        const Type type = std::ranges::find(properties, Red, &Property::role)->type;
        return type >= Float32 ? 1 : type == UInt16 ? 65535 : 255;
    }
};

struct Header {
    Format format = Format::Text;
    std::vector<Element> elements;
    std::string texture;
    size_t nBody = 0;
};

Type ReadType(std::string_view word, const TextScanner& in)
{
    for (size_t i = 0; i < std::size(TypeNames); ++i) {
        if (word == TypeNames[i][0] || word == TypeNames[i][1])
            return static_cast<Type>(i);
    }
    in.Refuse(Fault::BadHeader);
}

Property ReadProperty(TextScanner& in)
{
    const std::string_view word = in.ReadWord();
    const bool bList = word == "list";
    const Type first = ReadType(bList ? in.ReadWord() : word, in);
    const Type type = bList ? ReadType(in.ReadWord(), in) : first;
    // In "list uchar int vertex_indices" the first type, UInt8, is that of the count and the
    // second, Int32, that of the items. A single value gets its own type in both fields, which
    // CheckCounts relies on when it takes the size from countType.
    return {GetRole(in.ReadWord(), bList), type, first};
}

Header ReadHeader(std::string_view bytes)
{
    TextScanner in(bytes);
    if (in.ReadWord() != "ply")
        in.Refuse(Fault::OtherFormat);
    // The end of the first line tells whether lines end in a lone return. If so, a line feed
    // behind the return of end_header is already the first byte of the body.
    const bool bLoneReturns =
        bytes.substr(in.GetOffset()).starts_with('\r') && !bytes.substr(in.GetOffset()).starts_with("\r\n");
    Header header;
    std::optional<Format> format;
    // The step to the next line is in the loop's head, so the break at end_header leaves the rest
    // of that line to the code below, which has to find the exact start of the body.
    for (;; in.SkipRestOfLine()) {
        if (!in.FindWord())
            in.Refuse(Fault::EndsEarly);
        const std::string_view keyword = in.ReadWord();
        if (keyword == "format") {
            const std::string_view name = in.ReadWord();
            if (name != "ascii" && name != "binary_little_endian" && name != "binary_big_endian")
                in.Refuse(Fault::BadHeader);
            format = name == "ascii"               ? Format::Text
                     : name == "binary_big_endian" ? Format::BigEndian
                                                   : Format::LittleEndian;
        } else if (keyword == "element") {
            const std::string_view name = in.ReadWord();
            const double count = in.ReadNumber();
            // Written so that a NaN is refused as well. The upper limit also keeps the cast to
            // size_t in range.
            if (!(count >= 0 && count <= static_cast<double>(bytes.size())))
                in.Refuse(Fault::CountBeyondFile);
            header.elements.push_back({name, static_cast<size_t>(count), {}, in.GetOffset()});
        } else if (keyword == "property") {
            // A property belongs to the element named last, so one before the first element has no
            // owner.
            if (header.elements.empty())
                in.Refuse(Fault::BadHeader);
            header.elements.back().properties.push_back(ReadProperty(in));
        } else if (keyword == "comment" && in.ReadWord() == "TextureFile") {
            header.texture = in.ReadRestOfLine();
        } else if (keyword == "end_header") {
            break;
        }
    }
    if (!format)
        in.Refuse(Fault::BadHeader);
    header.format = *format;
    // The first byte of a binary body may look like the rest of a line end.
    in.SkipRestOfLine();
    // Steps over two bytes for a return with a line feed, otherwise over one. The minimum is for a
    // file that stops right at end_header: CheckCounts subtracts nBody from the size, which must
    // not wrap round.
    header.nBody = std::min(bytes.size(),
                            in.GetOffset() +
                                (!bLoneReturns && bytes.substr(in.GetOffset()).starts_with("\r\n") ? 2 : 1));
    return header;
}

/// Before memory is taken for them.
void CheckCounts(const Header& header, std::string_view bytes)
{
    // The last number of a text needs nothing behind it.
    size_t nLeft = bytes.size() - header.nBody + (header.format == Format::Text);
    for (const Element& element : header.elements) {
        // The fewest bytes a record can take: in a text a digit and a separator for each property,
        // in a binary body the value itself or, for a list, the count of an empty one. Three
        // floats make 12, so 1200 bytes allow 100 such records.
        size_t nLeast = 0;
        for (const Property& property : element.properties)
            nLeast += header.format == Format::Text ? 2 : TypeSizes[property.countType];
        // Divided rather than multiplied, so that a huge count can't overflow. It also keeps the
        // subtraction below from wrapping round. Elements without properties pass here, but not
        // the next limit.
        if (nLeast != 0 && element.nCount > nLeft / nLeast)
            TextScanner(bytes, element.nOffset).Refuse(Fault::CountBeyondFile);
        if (element.nCount > 3 * MostFaces)
            throw FormatError(Fault::TooLarge);
        nLeft -= element.nCount * nLeast;
    }
}

// Numbers from a binary body, one behind the other without gaps. It has the same calls as
// TextSource, so that ReadBlock can be written once for both.
class BinarySource
{
public:
    BinarySource(std::string_view bytes, size_t nOffset, bool bBigEndian)
        : bytes_(bytes), nOffset_(nOffset), bBigEndian_(bBigEndian)
    {
    }

    // Binary records have no mark at either end, so there is nothing to look for and nothing
    // surplus to notice.
    void BeginRecord() {}
    bool EndRecord() { return true; }
    // A double holds the values of all these types exactly, the 32-bit integers included.
    double Read(Type type)
    {
        switch (type) {
        case Int8:
            return Take<int8_t>();
        case UInt8:
            return Take<uint8_t>();
        case Int16:
            return Take<int16_t>();
        case UInt16:
            return Take<uint16_t>();
        case Int32:
            return Take<int32_t>();
        case UInt32:
            return Take<uint32_t>();
        case Float32:
            return Take<float>();
        default:
            return Take<double>();
        }
    }
    [[noreturn]] void Refuse(Fault fault) const { throw FormatError::AtByte(fault, nLast_); }

private:
    template <typename T>
    T Take()
    {
        // Kept before the offset moves on, so that a value refused later by ReadCount or
        // CheckCorner is reported at its first byte.
        nLast_ = nOffset_;
        if (bytes_.size() - nOffset_ < sizeof(T))
            Refuse(Fault::EndsEarly);
        std::array<char, sizeof(T)> raw;
        // Copied, because a value in the file needn't be aligned for its type.
        std::memcpy(raw.data(), bytes_.data() + nOffset_, sizeof(T));
        nOffset_ += sizeof(T);
        // Right for a machine that keeps the low byte first: 00 00 01 00 from a big-endian file is
        // turned into 00 01 00 00, which it reads as 256.
        if (bBigEndian_)
            std::reverse(raw.begin(), raw.end());
        return std::bit_cast<T>(raw);
    }

    std::string_view bytes_;
    size_t nOffset_;
    size_t nLast_ = 0;
    bool bBigEndian_;
};

/// A line for each record.
class TextSource
{
public:
    TextSource(std::string_view text, size_t nOffset) : in_(text, nOffset) {}

    void BeginRecord() { in_.FindWord(); }
    /// False when the line has more than the header says.
    bool EndRecord()
    {
        const bool bFits = in_.ReadWord().empty();
        in_.SkipStatement();
        return bFits;
    }
    // The declared type isn't looked at, so nothing here holds a number to the range of that type.
    double Read(Type) { return in_.ReadNumber(); }
    [[noreturn]] void Refuse(Fault fault) const { in_.Refuse(fault); }

private:
    TextScanner in_;
};

class PlyReader
{
public:
    explicit PlyReader(std::string_view bytes) : bytes_(bytes), header_(ReadHeader(bytes)) {}

    // Works once, as the mesh is moved out. A file without vertices gives an empty mesh and no
    // fault here; FillObject then throws for want of faces.
    PolygonMesh Read()
    {
        CheckCounts(header_, bytes_);
        const auto vertices = std::ranges::find(header_.elements, "vertex", &Element::name);
        if (vertices == header_.elements.end())
            return {};
        if (!vertices->Has({X, Y, Z}))
            TextScanner(bytes_, vertices->nOffset).Refuse(Fault::BadHeader);
        // Points into header_, whose elements mustn't change from here on. ReadBlock compares with
        // this address, so a second element named vertex is read but not stored.
        pVertices_ = &*vertices;
        // Sized before the body is read, because ReadBlock writes by index and the blocks of a
        // text may run at the same time. An attribute that lacks one of its channels stays empty
        // and is left out as a whole.
        mesh_.points.resize(vertices->nCount);
        mesh_.normals.resize(vertices->Has({NormalX, NormalY, NormalZ}) ? vertices->nCount : 0);
        mesh_.colours.resize(vertices->Has({Red, Green, Blue}) ? vertices->nCount : 0);
        pointTexCoords_.resize(vertices->Has({U, V}) ? vertices->nCount : 0);
        header_.format == Format::Text ? ReadText() : ReadBinary();
        Join();
        return std::move(mesh_);
    }

private:
    /// Records that are read apart from the others.
    struct Block {
        const Element* pElement;
        size_t nFirst;
        size_t nEnd;
        // Where the first record begins in a text. A binary body is read straight on and leaves it
        // at 0.
        size_t nOffset;
        // Corners already number the vertices of the whole file, but the ends count from the
        // block's own start until Join shifts them.
        PolygonMesh polygons{};
        std::vector<Colour> polygonColours{};
        bool bFits = true;
    };

    void ReadBinary()
    {
        // One source goes through all elements, since the start of an element is known only after
        // the lists before it have been read.
        BinarySource in(bytes_, header_.nBody, header_.format == Format::BigEndian);
        for (const Element& element : header_.elements) {
            if (!element.properties.empty())
                ReadBlock(in, blocks_.emplace_back(Block{&element, 0, element.nCount, 0}));
        }
    }

    void ReadText()
    {
        // This pass only walks over the lines and notes where blocks begin: 40000 vertices give
        // blocks from 0, 16384 and 32768.
        TextScanner lines(bytes_, header_.nBody);
        for (const Element& element : header_.elements) {
            for (size_t i = 0; i < element.nCount && !element.properties.empty(); ++i) {
                if (!lines.FindWord())
                    lines.Refuse(Fault::EndsEarly);
                if (i % LinesInBlock == 0)
                    blocks_.push_back(
                        {&element, i, std::min(i + LinesInBlock, element.nCount), lines.GetOffset()});
                lines.SkipStatement();
            }
        }
        // blocks_ no longer grows here, so references into it hold. Each call writes to its own
        // block and its own range of vertices, so no lock is needed.
        Utils::ForBlocks(blocks_.size(), 1, [this](size_t i, size_t) {
            TextSource in(bytes_, blocks_[i].nOffset);
            ReadBlock(in, blocks_[i]);
        });
    }

    template <typename Source>
    void ReadBlock(Source& in, Block& block)
    {
        const Element& element = *block.pElement;
        // Without a list of corners a face element gives no polygons, not even empty ones.
        const bool bFaces = element.name == "face" && element.Has({Corners});
        const bool bStrips = element.name == "tristrips";
        const bool bColours = element.Has({Red, Green, Blue});
        const double full = bColours ? element.GetFullChannel() : 1;
        if (bFaces)
            block.polygons.corners.reserve(std::min(3 * (block.nEnd - block.nFirst), bytes_.size()));
        // A slot for each single role. Names without a role share the slot of Other, and when two
        // names have the same role, the later one counts.
        double values[Other + 1] = {};
        const auto getPoint = [&](Role first) {
            return Math::Point(Math::PointD(values[first], values[first + 1], values[first + 2]));
        };
        const auto getColour = [&] {
            return MakeColour(values[Red] / full, values[Green] / full, values[Blue] / full);
        };
        for (size_t i = block.nFirst; i < block.nEnd; ++i) {
            in.BeginRecord();
            for (const Property& property : element.properties) {
                // Unwanted properties are read too, since the next one begins where they end.
                // Outside faces and strips a list of corners passes as OtherList and is dropped.
                if (property.role <= Other)
                    values[property.role] = in.Read(property.type);
                else if (bStrips && property.role == Corners)
                    ReadStrips(in, property, block.polygons);
                else
                    ReadList(in, property, bFaces ? property.role : OtherList, block.polygons);
            }
            block.bFits &= in.EndRecord();
            if (bFaces) {
                // Done for a face with fewer than three corners as well, so that polygonColours
                // and the polygons keep the same numbering. The resize then adds zeros or cuts off
                // surplus coordinates until there is one for each corner.
                block.polygons.EndPolygon();
                if (!block.polygons.texCoords.empty())
                    block.polygons.texCoords.resize(block.polygons.corners.size());
                if (bColours)
                    block.polygonColours.push_back(getColour());
            } else if (&element == pVertices_) {
                mesh_.points[i] = getPoint(X);
                if (!mesh_.normals.empty())
                    mesh_.normals[i] = getPoint(NormalX);
                if (bColours)
                    mesh_.colours[i] = getColour();
                if (!pointTexCoords_.empty())
                    pointTexCoords_[i] = {static_cast<float>(values[U]), static_cast<float>(values[V])};
            }
        }
    }

    template <typename Source>
    size_t ReadCount(Source& in, const Property& property) const
    {
        // Refuses a NaN and the negative counts that signed types allow. The upper limit keeps the
        // cast in range.
        const double count = in.Read(property.countType);
        if (!(count >= 0 && count <= static_cast<double>(bytes_.size())))
            in.Refuse(Fault::NumberExpected);
        return static_cast<size_t>(count);
    }

    template <typename Source>
    uint32_t CheckCorner(Source& in, double value) const
    {
        // Held against the header's count, so it doesn't matter whether the vertices have been
        // read yet. With 3 vertices 2 passes and 3 doesn't.
        if (!(value >= 0 && value < static_cast<double>(pVertices_->nCount)))
            in.Refuse(Fault::NoSuchVertex);
        return static_cast<uint32_t>(value);
    }

    /// Each corner makes a triangle with the two before it, every other one turned round; a negative one
    /// begins a new strip.
    template <typename Source>
    void ReadStrips(Source& in, const Property& property, PolygonMesh& polygons) const
    {
        // The list 0 1 2 3 -1 4 5 6 gives (0, 1, 2), then (2, 1, 3) turned round, and after the
        // break (4, 5, 6), as the count starts anew.
        const size_t nCount = ReadCount(in, property);
        std::array<uint32_t, 2> last{};
        size_t nInStrip = 0;
        for (size_t i = 0; i < nCount; ++i) {
            const double value = in.Read(property.type);
            // Tested before CheckCorner, which would refuse it. The old corners stay in last, but
            // aren't used until two new ones have replaced them.
            if (value < 0) {
                nInStrip = 0;
                continue;
            }
            const uint32_t nCorner = CheckCorner(in, value);
            // Strips are joined by triangles without an area.
            if (nInStrip >= 2 && last[0] != last[1] && nCorner != last[0] && nCorner != last[1]) {
                const size_t nFirst = nInStrip % 2;
                polygons.corners.insert(polygons.corners.end(), {last[nFirst], last[1 - nFirst], nCorner});
                polygons.EndPolygon();
            }
            // Also after a triangle that was left out, so that the turning stays in step.
            last = {last[1], nCorner};
            ++nInStrip;
        }
    }

    template <typename Source>
    void ReadList(Source& in, const Property& property, Role role, PolygonMesh& polygons) const
    {
        const size_t nCount = ReadCount(in, property);
        // Goes to the first corner of the face being read, whose own end isn't in ends yet. If the
        // face before it had 3 corners and no coordinates, three zeros fill the gap; without them
        // later pairs would belong to the wrong corners.
        if (role == CornerTexCoords)
            polygons.texCoords.resize(polygons.GetFirstCorner(polygons.ends.size()));
        // Coordinates come as u, v, u, v: an even place opens a pair and an odd one completes it.
        // After an odd count the last v stays 0.
        for (size_t i = 0; i < nCount; ++i) {
            const double value = in.Read(property.type);
            if (role == Corners) {
                polygons.corners.push_back(CheckCorner(in, value));
            } else if (role == CornerTexCoords) {
                (i % 2 == 0 ? polygons.texCoords.emplace_back()[0] : polygons.texCoords.back()[1]) =
                    static_cast<float>(value);
            }
        }
    }

    void Join()
    {
        // Asked before the loop, since PaintPolygon fills mesh_.colours itself and would change
        // the answer after the first polygon.
        const bool bPointColours = !mesh_.colours.empty();
        for (const Block& block : blocks_) {
            // Taken before the append, as a block numbers its polygons from 0: behind 100 polygons
            // its number 2 becomes 102.
            const size_t nBase = mesh_.ends.size();
            mesh_.AppendPolygons(block.polygons);
            // In lines that have more than the header says, the corners are clear, but not what follows them.
            for (size_t i = 0; i < block.polygonColours.size() && block.bFits && !bPointColours; ++i)
                mesh_.PaintPolygon(nBase + i, block.polygonColours[i]);
        }
        if (header_.texture.empty())
            return;
        // Coordinates of corners go before those of points, which have to be copied to the corners
        // because the mesh keeps them that way.
        if (mesh_.texCoords.empty() && !pointTexCoords_.empty()) {
            for (const uint32_t nPoint : mesh_.corners)
                mesh_.texCoords.push_back(pointTexCoords_[nPoint]);
        }
        mesh_.textures.push_back({header_.texture, 0, mesh_.ends.size()});
    }

    std::string_view bytes_;
    Header header_;
    const Element* pVertices_ = nullptr;
    std::vector<Block> blocks_;
    std::vector<PolygonMesh::TexCoord> pointTexCoords_;
    PolygonMesh mesh_;
};

} // namespace

PolygonMesh ReadPly(std::string_view bytes)
{
    // Declared here to outlive the reader, which keeps views of the decoded bytes.
    std::string storage;
    return PlyReader(DecodeText(bytes, storage)).Read();
}

} // namespace Kiru::Geometry::Importers
