/*
 * Checks the two forms in which an object's mesh leaves it: a compressed container in memory, and
 * the STL and CSV files that CommitMesh writes. Container undoes the packing and then hands out
 * the fields one after another, so the first test has to read them in the order in which they were
 * written. The settings are shared by the whole program; the tests fill them in and clear the key,
 * the login and the barcode again.
 */
#include "kiru/history/applicationhooks.h"
#include "kiru/mesh/mesh.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/compression.h"
#include "tests/support/fixtures/files.h"
#include "tests/support/objects.h"

#include <QDir>
#include <gmock/gmock.h>

#include <cstring>

using namespace Kiru;
using testing::ElementsAre;
using testing::StartsWith;

namespace
{

/// Reads a container as the production service does.
class Container
{
public:
    // Takes the bytes by value, as it decodes them in place. They are four bytes of signature, the
    // compressed data combined with the key, and the masked length of the uncompressed data.
    explicit Container(std::vector<unsigned char> bytes, const QByteArray& key, uint32_t nMask)
    {
        EXPECT_EQ(std::memcmp(bytes.data(), "STX\x06", 4), 0);
        uint32_t nLength;
        std::memcpy(&nLength, &bytes[bytes.size() - 4], 4);
        // The length has to be unmasked first, as it gives the size of the buffer to unpack into.
        payload_.resize(nLength ^ nMask);
        // The key starts over every 16 bytes, counted from the end of the signature: byte 4 meets
        // key[0] and byte 20 meets key[0] again.
        for (size_t i = 4; i < bytes.size() - 4; ++i)
            bytes[i] ^= static_cast<unsigned char>(key[static_cast<int>((i - 4) % 16)]);
        // Goes in as the room available and comes back as the number of bytes unpacked.
        nLength = static_cast<uint32_t>(payload_.size());
        EXPECT_TRUE(
            Utils::Uncompress(payload_.data(), &nLength, &bytes[4], static_cast<uint32_t>(bytes.size() - 8)));
        EXPECT_EQ(nLength, payload_.size());
    }

    // Takes the next sizeof(T) bytes as they are, so T must be trivially copyable. memcpy is
    // needed because after a text the position can be anywhere.
    template <typename T>
    T Read()
    {
        T value;
        std::memcpy(&value, &payload_[nNext_], sizeof value);
        nNext_ += sizeof value;
        return value;
    }
    std::string ReadText(uint32_t nLength)
    {
        const auto begin = payload_.begin() + static_cast<std::ptrdiff_t>(nNext_);
        nNext_ += nLength;
        return {begin, begin + nLength};
    }
    bool IsAtEnd() const { return nNext_ == payload_.size(); }

private:
    std::vector<unsigned char> payload_;
    size_t nNext_ = 0;
};

class StlContainer : public testing::Test
{
protected:
    StlContainer()
    {
        // The settings hold the key as hexadecimal text: 16 bytes become 32 digits.
        pSettings->StlxContainer.Key = QString(Key.toHex());
        pSettings->StlxContainer.Mask = Mask;
        pSettings->wsAccountLogin = L"lab";
    }
    ~StlContainer() override
    {
        pSettings->StlxContainer = {};
        pSettings->wsAccountLogin.clear();
    }

    ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    const QByteArray Key = "0123456789abcdef";
    static constexpr uint32_t Mask = 0x12345678;
};

// Installs itself for as long as it lives and reports step 3, the first number in the names of the
// files below.
struct ThirdStep : ApplicationHooks {
    ThirdStep() { Install(this); }
    ~ThirdStep() override { Install(nullptr); }
    int GetCurrentStepIndex() const override { return 3; }
};

} // namespace

TEST_F(StlContainer, HoldsTheMeshAsItStandsInTheWorld)
{
    const auto pObject = MakeObject(Fixtures::Box({0, 0, 0}, {1, 2, 3}));
    pObject->SetType(0x10000);
    pObject->parameters.matrix.Translate(10, 0, 0);
    pObject->vecFaces[5].nSmooth = 0;
    // Old content has to be replaced: the container must begin with its signature at byte 0.
    std::vector<unsigned char> bytes = {1, 2, 3};
    ASSERT_TRUE(pObject->RequestStlData(bytes));

    Container container(bytes, Key, Mask);
    ASSERT_EQ(container.Read<uint32_t>(), 8u);
    ASSERT_EQ(container.Read<uint32_t>(), 12u);
    for (const Geometry::Vertex& vertex : pObject->vecVertices)
        EXPECT_EQ(container.Read<Math::Point>(), vertex.ptPosition + Math::Vector(10, 0, 0));
    // A face is five numbers: three corners, the object's type and the smoothing mark, which was
    // cleared for face 5 alone.
    for (uint32_t f = 0; f < 12; ++f) {
        EXPECT_EQ((container.Read<std::array<uint32_t, 3>>()), pObject->vecFaces[f].nVertices);
        EXPECT_EQ(container.Read<uint32_t>(), 0x10000u);
        EXPECT_EQ(container.Read<uint32_t>(), f == 5 ? 0u : 1u);
    }
    // These two lengths stand together ahead of their texts, while each text further down has its
    // length right before it.
    const auto nFirst = container.Read<uint32_t>(), nSecond = container.Read<uint32_t>();
    EXPECT_EQ(container.ReadText(nSecond), "");
    EXPECT_EQ(container.ReadText(nFirst), ApplicationSettings::GetInstallationId());
    ASSERT_EQ(container.Read<uint32_t>(), 4u);
    for (const char* text : {"lab", "Brisvane", "3.0.14.0", "38"})
        EXPECT_EQ(container.ReadText(container.Read<uint32_t>()), text);
    // Fails if the container holds anything beyond the fields read here.
    EXPECT_TRUE(container.IsAtEnd());
}

TEST_F(StlContainer, NeedsAWholeKey)
{
    const auto pObject = MakeObject(Fixtures::Box({0, 0, 0}, {1, 2, 3}));
    std::vector<unsigned char> bytes = {1, 2, 3};
    // A whole key is 16 bytes; "0123" gives only two, and the last one isn't hexadecimal. A
    // refusal also has to empty the buffer.
    for (const char* key : {"", "0123", "no key at all"}) {
        pSettings->StlxContainer.Key = key;
        EXPECT_FALSE(pObject->RequestStlData(bytes)) << key;
        EXPECT_TRUE(bytes.empty()) << key;
    }
}

TEST(CommitMesh, LeavesTheResultAndAListOfChanges)
{
    const ThirdStep hooks;
    ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    pSettings->wsCaseBarcode = L"case 7";
    pSettings->nMaxillaSnapshotCounter = 1;
    pSettings->nMandibleSnapshotCounter = 1;
    // Asked for after the barcode is set, since the folder belongs to the case.
    const QDir folder(QString::fromStdWString(pSettings->GetBarcodeModelsPath()));

    const auto pObject = MakeObject(Fixtures::OpenCone());
    pObject->SetType(0);
    // No mesh has been built yet, so there is nothing to commit and not even the folder appears.
    pObject->CommitMesh();
    EXPECT_FALSE(folder.exists());

    pObject->BuildMesh();
    Mesh::Mesh* pMesh = pObject->GetMesh();
    const int nFaces = pMesh->GetLiveFaceCount();
    // A copy, because the face is removed before its corners are used again.
    const Mesh::Face face = pMesh->GetFace(0);
    pMesh->RemoveFace(0);
    // One face goes and one comes, so the count stays the same. The new vertex at z = -4 must
    // widen the bounding box.
    pMesh->AddFace(face.nVertices[0], face.nVertices[1], pMesh->AddVertex(0, 0, -4), true);
    pMesh->GetVertex(1).ptPosition.z += 1;
    pObject->CommitMesh();
    EXPECT_EQ(pObject->GetFaceCount(), static_cast<uint32_t>(nFaces));
    EXPECT_EQ(pObject->boundBox.ptMin.z, -4);
    EXPECT_TRUE(pObject->changeReport.empty());
    EXPECT_EQ(Fixtures::ReadFile(folder.filePath("3_1_maxilla.stl")).size(), 84 + 50 * nFaces);
    const QList<QByteArray> lines = Fixtures::ReadFile(folder.filePath("3_1_maxilla.csv")).split('\n');
    // One line for each vertex, the header, and an empty piece after the last line break. With 10
    // vertices that makes 12 pieces; the last vertex is in piece 10 and has index 9.
    ASSERT_EQ(lines.size(), static_cast<int>(pObject->GetVertexCount()) + 2);
    EXPECT_EQ(lines[0], "index,state,origin,position");
    EXPECT_THAT(lines[1].toStdString(), StartsWith("0,unchanged,"));
    EXPECT_THAT(lines[2].toStdString(), StartsWith("1,moved,"));
    // An added vertex has no origin, so that column stays empty.
    EXPECT_EQ(lines[lines.size() - 2],
              QByteArray::number(lines.size() - 3) + ",added,,0.000000 0.000000 -4.000000");

    // The mesh is gone; the next edit starts from the arrays.
    pObject->CommitMesh();
    pObject->BuildMesh();
    pObject->CommitMesh();
    // The lower jaw has a counter of its own and starts at 1 again.
    pObject->SetType(0x10000);
    pObject->BuildMesh();
    pObject->CommitMesh();
    EXPECT_THAT(folder.entryList(QDir::Files),
                ElementsAre("3_1_mandible.csv", "3_1_mandible.stl", "3_1_maxilla.csv", "3_1_maxilla.stl",
                            "3_2_maxilla.csv", "3_2_maxilla.stl"));
    pSettings->wsCaseBarcode.clear();
}
