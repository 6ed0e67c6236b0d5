/*
 * Builds implant records byte by byte for the format versions 1 to 9, loads them as part of a
 * study and checks both the values read and the chunk written back. The builders have to follow
 * the reader field by field: later versions insert fields in the middle, so the order of the
 * version checks is the format itself. Damaged records must be refused without disturbing the case
 * that is open.
 */
#include "kiru/implants/caseimplants.h"
#include "tests/studies/studybytes.h"

using namespace Kiru;
using namespace Kiru::Fixtures;
using namespace Kiru::Implants;

namespace
{

std::string Doubles(std::initializer_list<double> values)
{
    return {reinterpret_cast<const char*>(values.begin()), values.size() * sizeof(double)};
}

/// A cone of length 10, hollow, with a stored triangle.
Bytes LayerRecord(uint32_t nVersion, int nId, int nSections = 1)
{
    Bytes b;
    // Two radii and one length always describe one section. nSections changes only the stated
    // count, so 3 yields a record that contradicts itself.
    b.I({nId, nSections}).Raw(Doubles({0.5})).I({2}).Raw(Doubles({2, 1.5})).I({1}).Raw(Doubles({10}));
    if (nVersion >= 6)
        b.Raw(Doubles({5, 30}));
    if (nVersion >= 7)
        b.B({1}).Raw(Doubles({0.75}));
    // The sleeve alone has these two fields; in any other layer they would shift what follows.
    if (nVersion >= 7 && nId == SleeveLayer)
        b.F({12}).B({1});
    if (nVersion >= 3)
        b.Text(L"layer").Packed(Bytes().I({3}).Raw(TriangleVertices(1).data).I({1, 0, 1, 2}));
    return b;
}

Bytes ImplantRecord(uint32_t nVersion, const std::vector<Bytes>& layers)
{
    Bytes b;
    // Red is the lowest byte of the colour, so 0xFF is read as (1, 0, 0, 1).
    b.Text(L"Molar").B({1}).I({0x000000FF}).Shift(7).F({1, 2, 3});
    if (nVersion >= 4)
        b.B({1}).I({44});
    if (nVersion >= 5)
        b.B({1});
    if (nVersion >= 8)
        b.I({88});
    if (nVersion >= 2)
        b.Text(L"second").Text(L"third");
    // The first name comes after the other two, since version 1 had only this one.
    b.Text(L"first");
    if (nVersion >= 2)
        b.I({0x0000FF00});
    if (nVersion >= 9)
        b.Raw(Doubles({9.5}));
    b.I({std::ssize(layers)});
    for (const Bytes& layer : layers)
        b.Raw(layer.data);
    return b;
}

Bytes FileWith(uint32_t nVersion, const Bytes& record)
{
    // The version isn't a field of the record but part of the chunk's number: 0xf00 + 8 is version
    // 8.
    Bytes file = StudyHeader();
    return BeginModel(file, L"case").Chunk(0xf00 + nVersion, record);
}

using ImplantChunk = StudyFileTest;

} // namespace

TEST_F(ImplantChunk, EveryVersionLoadsWhatItHasAndIsSavedInTheNewest)
{
    for (uint32_t v = 1; v <= 9; ++v) {
        SCOPED_TRACE(v);
        ASSERT_TRUE(Load(FileWith(v, ImplantRecord(v, {LayerRecord(v, BodyLayer), LayerRecord(v, 40),
                                                       LayerRecord(v, SleeveLayer)}))));
        std::vector<std::string> saved;
        // The first round checks the old record, the second the newest form that was saved from
        // it. Both must give the same values and, in the end, the same bytes.
        for (int nRound = 0; nRound < 2; ++nRound) {
            ASSERT_TRUE(Model().GetImplants().GetSelectedImplant());
            const Implant& implant = *Model().GetImplants().GetSelectedImplant();
            EXPECT_EQ(implant.parameters.strName + implant.model.strName + implant.model.strExtraName2,
                      v >= 2 ? L"Molarfirstthird" : L"Molarfirst");
            EXPECT_EQ(implant.parameters.colour, Geometry::Colour(1, 0, 0, 1));
            EXPECT_EQ(implant.parameters.matrix.m[12], 7);
            EXPECT_EQ(implant.parameters.nImplantValue1, v >= 4 ? 44u : 0u);
            EXPECT_EQ(implant.IsLocked(), v >= 5);
            // Fields that a version lacks get fixed defaults, and -1 rather than 0 stands for no
            // index.
            EXPECT_EQ(implant.parameters.nIndex, v >= 8 ? 88 : -1);
            EXPECT_EQ(implant.model.dValue, v >= 9 ? 9.5 : 0);

            ImplantLayer& body = *implant.model.GetLayer(BodyLayer);
            EXPECT_EQ(body.boundingBox.ptMin.z, -10.5f);
            EXPECT_EQ(body.dRotation, v >= 6 ? 30 : 0);
            EXPECT_EQ(body.dInnerRadius, v >= 7 ? 0.75 : 0);
            EXPECT_EQ(body.GetStoredMeshObject() ? body.GetStoredMeshObject()->GetFaceCount() : 0,
                      v >= 3 ? 1u : 0u);
            // Before version 7 the file has no spacing, and 14.5 is used.
            EXPECT_EQ(implant.model.GetSleeve().fSleeveSpacing, v >= 7 ? 12 : 14.5f);
            EXPECT_FALSE(implant.model.GetLayer(SafetyZoneLayer)->vecFaces.empty());

            const std::string file = Save();
            ASSERT_EQ(FindAll(file, 0xf09).size(), 1u);
            saved.push_back(FindAll(file, 0xf09)[0]);
            ASSERT_TRUE(Load({file}));
        }
        EXPECT_EQ(saved[0], saved[1]);
    }
}

TEST_F(ImplantChunk, ADamagedOneLeavesTheOpenCase)
{
    const Bytes sound = ImplantRecord(8, {LayerRecord(8, BodyLayer)});
    ASSERT_TRUE(Load(FileWith(8, sound)));
    const Implant* pOpen = Model().GetImplants().GetSelectedImplant();

    EXPECT_FALSE(Load(FileWith(8, ImplantRecord(8, {LayerRecord(8, BodyLayer, 3)}))))
        << "more sections than radii";
    Bytes garbled = sound;
    // Flips one bit in the packed mesh at the record's end; the damage has to be noticed even
    // though the length is right.
    garbled.data.back() ^= 1;
    EXPECT_FALSE(Load(FileWith(8, garbled)));
    // Steps of 7 don't line up with fields of 4 or 8 bytes, so the cuts fall inside fields as well
    // as between them. The first is an empty record.
    for (size_t nSize = 0; nSize < sound.data.size(); nSize += 7)
        EXPECT_FALSE(Load(FileWith(8, {sound.data.substr(0, nSize)}))) << nSize;
    // The same address shows that the open case was kept, not replaced by an equal one.
    EXPECT_EQ(Model().GetImplants().GetSelectedImplant(), pOpen);
}
