/*
 * Checks the meshes of an implant's layers, how the implant is drawn, picked and dragged, its
 * label, and the binary file a sleeve is exported to. Layer tests build a profile with
 * MakeCylinder, call GenerateMesh and judge the result by its bounding box or through Examine.
 * Tests on the ImplantTest fixture share one document with one selected implant and a fixed view.
 * They turn model points into pixels and mouse positions through that view, so a change of its
 * matrix shifts the numbers they expect.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/geometry/scene/jawmotiontransform.h"
#include "kiru/history/historystack.h"
#include "kiru/implants/caseimplants.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/chunkstream.h"
#include "kiru/utils/compression.h"
#include "kiru/utils/keyboardmodifiers.h"
#include "tests/support/fixtures/surfaces.h"
#include "tests/support/glcanvas.h"

#include <QFile>
#include <QTemporaryDir>
#include <gtest/gtest.h>

using namespace Kiru;
using namespace Kiru::Implants;
using Math::Point;

namespace
{

// Copies positions and triangles into the plain form that the shared surface checks take, so
// solidity and volume are worked out from the mesh itself and not from anything the layer says
// about it.
Fixtures::SurfaceFacts Examine(const ImplantLayer& layer)
{
    Fixtures::Surface surface;
    for (const Geometry::Vertex& vertex : layer.vecVertices)
        surface.points.push_back(vertex.ptPosition);
    for (const Geometry::Face& face : layer.vecFaces)
        surface.faces.push_back({int(face.nVertices[0]), int(face.nVertices[1]), int(face.nVertices[2])});
    return Fixtures::Examine(surface);
}

// One section is a length with a radius at either end, so a profile of n lengths needs n + 1
// radii. No mesh is built here; that takes GenerateMesh or Generate afterwards.
void MakeCylinder(ImplantLayer& layer, double dRadius, double dLength)
{
    layer.SetLengths({dLength});
    layer.SetRadii({dRadius, dRadius});
}

/// A selected implant of radius 2 and length 10, and a view from the front that reaches 25 mm to each side.
class ImplantTest : public testing::Test
{
protected:
    ImplantTest()
    {
        MakeCylinder(*implant.model.GetLayer(BodyLayer), 2, 10);
        EXPECT_TRUE(implant.Generate());
        implants.nSelectedImplant = 0;
        // Points are row vectors, so the screen gets x' = -0.04 x and y' = 0.04 z, and the depth
        // is 0.04 y. At 25 mm that makes 1, the edge of the view. Model x runs to the left, and a
        // smaller y lies nearer to the viewer.
        view.m = {-0.04, 0, 0, 0, 0, 0, 0.04, 0, 0, 0.04, 0, 0, 0, 0, 0, 1};
    }
    ~ImplantTest() override
    {
        // The history, the key state and the settings are singletons that outlive the fixture.
        // Without this, a held Control key or an undoable step would reach into the next test.
        History::HistoryStack::Instance()->Clear();
        HoldControl(false);
        ApplicationSettings::GetInstance()->MoveAndRotateImplantsIn3DView = false;
    }

    /// As the view tells of it.
    void HoldControl(bool bHeld)
    {
        Utils::KeyboardModifiers::Instance().SetPressed(Qt::Key_Control, bHeld);
        document.CtrlShiftChanged();
    }
    // Drops the depth, since a mouse position has none. What remains lies between -1 and 1 for
    // points within the view.
    Point See(const Point& p) const { return {(p * view).x, (p * view).y, 0}; }
    bool Drag(const Point& from, const Point& to)
    {
        // A press that takes hold of nothing ends the drag here, and no move or release is sent.
        if (!document.GetMouse().Press(See(from), view))
            return false;
        // Three moves make one drag, so a handler that recorded a step for each move would fail in
        // ExpectOneStep.
        for (const float t : {0.3f, 0.6f, 1.0f})
            document.GetMouse().Move(See(from + (to - from) * t), view);
        document.GetMouse().Release();
        return true;
    }
    void Draw()
    {
        glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);
        glMatrixMode(GL_PROJECTION);
        glLoadIdentity();
        glMatrixMode(GL_MODELVIEW);
        // The projection stays the identity and the view goes in as the modelview matrix, so
        // things are drawn exactly where See puts them. With culling and depth test on, a wrong
        // winding shows as a missing or a far wall.
        glLoadMatrixd(view.m.data());
        for (const GLenum state : {GL_DEPTH_TEST, GL_CULL_FACE, GL_LIGHT0, GL_NORMALIZE, GL_COLOR_MATERIAL})
            glEnable(state);
        implants.OGLDraw(Geometry::JawMotionTransform(&document, Geometry::JawMotionTransform::All));
    }
    /// Takes back the last step, which must be the only one.
    void ExpectOneStep()
    {
        History::HistoryStack::Instance()->Undo();
        // Holds only for a drag that started from an unmoved implant, as the matrix must be the
        // identity again after a single undo.
        EXPECT_TRUE(implant.parameters.matrix.IsIdentity());
        EXPECT_FALSE(History::HistoryStack::Instance()->CanUndo());
    }
    // The lower end of the 10 mm body, whose top is at z = 0, carried to where the implant stands
    // now.
    Point GetTip() const { return Point(0, 0, -10) * implant.parameters.matrix; }

    // Members are built in the order they are declared, and the later ones refer into the earlier:
    // implants into document, implant into implants. The canvas is there before the document and
    // goes after it.
    GLCanvas canvas;
    Geometry::Geometry document{nullptr};
    CaseImplants& implants = document.GetImplants();
    // Refers to the implant behind the shared pointer and not to the vector's element, so it stays
    // valid when the vector grows.
    Implant& implant = *implants.vImplants.emplace_back(std::make_shared<Implant>(&document));
    Math::Matrix view;
};

} // namespace

TEST(ImplantLayer, BodiesTubesAndShellsAreClosedAndClockwise)
{
    // Outer radius, length, inner radius and volume. The volume is negative because the faces turn
    // clockwise seen from outside. It is that of a prism with 40 sides: 20 * 2² * sin 9° * 10 =
    // 125.15, a little less than the 125.66 of a round cylinder. In the last case the inner radius
    // is the larger one, and the wall between 1 and 2 has the same volume as the tube before it.
    const std::tuple<double, double, double, double> cases[] = {
        {2, 10, 0, -125.15}, {2, 5, 1, -46.93}, {1, 5, 2, -46.93}};
    for (const auto& [dRadius, dLength, dInner, dVolume] : cases) {
        ImplantLayer layer;
        MakeCylinder(layer, dRadius, dLength);
        if (dInner > 0)
            layer.SetInnerRadius(dInner);
        ASSERT_TRUE(layer.GenerateMesh());
        EXPECT_TRUE(Examine(layer).IsSolid()) << Examine(layer);
        EXPECT_NEAR(Examine(layer).fVolume, dVolume, 0.01);
    }
}

TEST(ImplantLayer, ATiltedTopLeansWhereTheRotationSays)
{
    ImplantLayer layer;
    MakeCylinder(layer, 1, 2);
    layer.dTiltAngle = 30;
    layer.dRotation = 90;
    layer.dTopDepth = 3;
    ASSERT_TRUE(layer.GenerateMesh());
    // The lower end stays centred on the axis at z = -5, and the top at z = -3 is shifted by
    // length * tan(tilt) = 2 * 0.5774 = 1.1547. Rotation 90 sends it towards +y, so y reaches 1 +
    // 1.1547 while x stays within 1.
    EXPECT_TRUE(layer.boundingBox.ptMax.IsNear({1, 2.1547f, -3}, 1e-3));
    EXPECT_TRUE(layer.boundingBox.ptMin.IsNear({-1, -1, -5}, 1e-3));
}

TEST_F(ImplantTest, AProfileThatCannotBeMeantIsRefused)
{
    // Among these are a radius too few and one too many for a single length, a number that is
    // none, and a tilt of 90 degrees, at which the tangent that shifts the top has no finite
    // value.
    const std::function<void(ImplantLayer&)> spoilers[] = {
        [](ImplantLayer& l) { l.nSections = 2; },       [](ImplantLayer& l) { l.vecRadii.pop_back(); },
        [](ImplantLayer& l) { l.vecLengths[0] = 1e9; }, [](ImplantLayer& l) { l.vecRadii[1] = NAN; },
        [](ImplantLayer& l) { l.dTiltAngle = 90; },     [](ImplantLayer& l) { l.vecRadii.push_back(9); },
    };
    for (const auto& spoil : spoilers) {
        MakeCylinder(*implant.model.GetLayer(BodyLayer), 2, 10);
        spoil(*implant.model.GetLayer(BodyLayer));
        // The difference of the addresses is the index of the case, which a failure prints.
        EXPECT_FALSE(implant.Generate()) << &spoil - spoilers;
    }
}

TEST_F(ImplantTest, TheZonesSurroundBodyAndSleeve)
{
    const ImplantLayer& zone = *implant.model.GetLayer(SafetyZoneLayer);
    // The zone starts 1.5 mm above the body and ends 1.5 mm below it: 10 + 2 * 1.5 = 13.
    EXPECT_NEAR(zone.dTopDepth, -1.5, 1e-6);
    EXPECT_NEAR(zone.GetLength(), 13, 1e-6);
    EXPECT_TRUE(Examine(zone).IsSolid());
    int nAlongBody = 0;
    for (const Geometry::Vertex& vertex : zone.vecVertices) {
        const Point& p = vertex.ptPosition;
        // Looks at heights strictly between the ends of the body, where the zone's radius should
        // be near 2 + 1.5 = 3.5. The parts beyond the ends may be narrower.
        if (const float r = std::hypot(p.x, p.y); p.z < 0 && p.z > -10) {
            ++nAlongBody;
            ASSERT_TRUE(r > 3.405f && r < 3.501f) << r;
        }
    }
    // Without this, a zone that had no vertex along the body would pass the loop unchecked.
    EXPECT_GT(nAlongBody, 0);
    EXPECT_EQ(implant.model.GetLayer(DrillPathLayer)->boundingBox.ptMax.z, 10);
    EXPECT_TRUE(implant.model.GetLayer(ShellLayer)->vecFaces.empty());

    implants.display.fSleeveDiameter = 5;
    implants.display.fSleeveHeight = 14;
    // The display values reach the layers when they are generated anew, so the sizes below need
    // this call.
    ASSERT_TRUE(implant.Generate());
    // Half the sleeve diameter is 2.5, and the outline lies 0.05 outside of it. The shell and the
    // cylinder zone reach 2 mm further, to 4.55, and the drill channel 0.1 more than these.
    const std::pair<LayerId, Point> corners[] = {{OutlineLayer, {2.55f, 2.55f, 4}},
                                                 {ShellLayer, {4.55f, 4.55f, 4}},
                                                 {CylinderZoneLayer, {4.55f, 4.55f, 4.5f}},
                                                 {DrillChannelLayer, {4.65f, 4.65f, 14}}};
    for (const auto& [nId, corner] : corners) {
        EXPECT_TRUE(implant.model.GetLayer(nId)->boundingBox.ptMax.IsNear(corner, 0.01)) << nId;
        EXPECT_TRUE(Examine(*implant.model.GetLayer(nId)).IsSolid()) << nId;
    }
}

TEST_F(ImplantTest, ItIsLitFromOutsideAndPickedWhereItStands)
{
    Math::Matrix place;
    place.Translate(10, 0, 0);
    implant.SetMatrix(place, false);
    const auto draw = [&] {
        Draw();
        // A pixel is (50 - 2x, 50 - 2z), so this one looks at x = 10 and z = -5, the middle of the
        // moved body.
        return canvas.GetPixel(30, 60).red();
    };
    const auto pick = [&](const Point& p, Geometry::PickHit& hit) {
        float fDepth = 100;
        return implant.Pick(See(p).x, See(p).y, view, fDepth, hit);
    };
    EXPECT_GT(draw(), 200);
    float fDrawnDepth = 0;
    // OpenGL counts rows from below, so row 39 here is row 60 of GetPixel. The near wall at y = -2
    // has depth 0.5 - 0.04 = 0.46, the far one 0.54.
    glReadPixels(30, 39, 1, 1, GL_DEPTH_COMPONENT, GL_FLOAT, &fDrawnDepth);
    EXPECT_LT(fDrawnDepth, 0.5f) << "the far wall was drawn";
    Geometry::PickHit hit;
    ASSERT_TRUE(pick({10.1f, 0, -4.5f}, hit));
    // The hit is told in the implant's own coordinates: x = 10.1 on the view becomes 0.1, and y =
    // -2 is the wall that faces the viewer.
    EXPECT_TRUE(hit.ptPosition.IsNear({0.1f, -2, -4.5f}, 0.02));
    // Where the body stood before the move, there is nothing to pick any more.
    EXPECT_FALSE(pick({0.1f, 0, -4.5f}, hit));

    implant.parameters.visible = false;
    EXPECT_EQ(draw(), 0);
    EXPECT_FALSE(pick({10.1f, 0, -4.5f}, hit));
}

TEST_F(ImplantTest, ItsAxesAreDashedUpwardFromItsTop)
{
    const QColor green(67, 179, 61), yellow(208, 202, 51), none(0, 0, 0);
    const auto see = [&](float x, float z) {
        EXPECT_TRUE(implant.Generate());
        Draw();
        // The inverse of the view in pixels: x = 0 and z = 18.5 give column 50 and row 13.
        return canvas.GetPixel(static_cast<int>(50 - 2 * x), static_cast<int>(50 - 2 * z));
    };
    implants.nSelectedImplant = -1;
    EXPECT_EQ(see(0, 18.5f), none);
    implants.display.bAxis = implants.display.bTiltAxis = true;
    // The three heights tell a dashed line from a solid one: there is a dash at 18.5 and a gap at
    // 17.5 and at 20.5.
    EXPECT_EQ(see(0, 18.5f), green);
    EXPECT_EQ(see(0, 17.5f), none);
    EXPECT_EQ(see(0, 20.5f), none);

    // The angled part ends 2 mm above the body. Upright, it gets no second line.
    ImplantLayer& angled = *implant.model.GetLayer(AngledLayer);
    MakeCylinder(angled, 1, 2);
    angled.dTopDepth = -4;
    // The angled part reaches from z = 4 down to z = 2. A second line from z = 2 with the same
    // dashes would have one at 2 + 18.5 = 20.5, just in a gap of the first.
    EXPECT_EQ(see(0, 20.5f), none);
    angled.dTiltAngle = 45;
    // At 45 degrees the line goes as far sideways as up: from z = 2 to 18.5 it rises 16.5, so x is
    // 16.5 too. Rotation 180 sends it to the other side.
    EXPECT_EQ(see(16.5f, 18.5f), yellow);
    angled.dRotation = 180;
    EXPECT_EQ(see(-16.5f, 18.5f), yellow);
    implants.display.bAngledPart = false;
    EXPECT_EQ(see(-16.5f, 18.5f), none);
    implants.display.bBody = false;
    // An axis goes with its part: bAxis is still set, but a hidden body takes the green line with
    // it.
    EXPECT_EQ(see(0, 18.5f), none);
}

TEST_F(ImplantTest, ADragByItsHandlesIsOneUndoStep)
{
    const Point pivot = implant.GetPivot();
    const Point onShaft = pivot + Point(0, 0, 12);
    HoldControl(true);
    EXPECT_FALSE(Drag(onShaft, onShaft + Point(2, 0, 3))) << "not without the setting";
    ApplicationSettings::GetInstance()->MoveAndRotateImplantsIn3DView = true;
    ASSERT_TRUE(Drag(onShaft, onShaft + Point(2, 0, 3)));
    // The shaft moves the implant along its axis alone. Of the drag by (2, 0, 3) only the 3
    // counts, and the tip goes from -10 to -7.
    EXPECT_TRUE(GetTip().IsNear({0, 0, -7}, 1e-3));
    ExpectOneStep();

    // A sixth of a turn on the ring that faces the viewer.
    ASSERT_TRUE(Drag(pivot + Point(17.32f, 0, 10), pivot + Point(17.32f, 0, -10)));
    // Both ends of the drag lie 20 mm from the pivot, at 30 degrees above and below it, which
    // makes 60 degrees. The tip swings sideways by its distance from the pivot times sin 60° =
    // 0.866, while the pivot stays.
    EXPECT_NEAR(GetTip().x, (-10 - pivot.z) * 0.866f, 0.2);
    EXPECT_TRUE(implant.GetPivot().IsNear(pivot, 1e-3));
    ExpectOneStep();

    HoldControl(false);
    // The setting is still on here, so it is the released key that keeps the handles from being
    // taken.
    EXPECT_FALSE(Drag(onShaft, onShaft + Point(2, 0, 3)));
}

TEST_F(ImplantTest, ADragByItsSurfaceIsOneUndoStep)
{
    document.SetSegmentationStage(5, nullptr);
    document.idTriple.nDocumentBlend = 1000;
    HoldControl(true);
    // Starts 5 mm beside the axis, outside the radius of 2, and so takes hold of nothing.
    EXPECT_FALSE(Drag({5, 0, -4.5f}, {8, 0, -4.5f}));
    ASSERT_TRUE(Drag({0.1f, 0, -4.5f}, {3.1f, 0, -3.5f}));
    // Grabbed by its body, the implant follows the mouse in the plane of the screen, here by 3 in
    // x and 1 in z.
    EXPECT_TRUE(GetTip().IsNear({3, 0, -9}, 1e-3));
    ExpectOneStep();
}

TEST_F(ImplantTest, TheLabelNamesItsSize)
{
    implant.parameters.strName = L"Cone";
    // The label is made from the profile and not from the mesh, so no Generate is needed. It gives
    // diameters: 2 * 2, the length 10, and 2 * 1.25.
    implant.model.GetLayer(BodyLayer)->vecRadii[1] = 1.25;
    std::wstring label;
    document.GetSelectionLabel(label);
    EXPECT_EQ(label, L"Cone (4.00 \u00d7 10.00 \u00d7 2.50)");
}

TEST(Sleeve, ADoubleOneIsExportedSideBySide)
{
    QTemporaryDir folder;
    GuidingLayer sleeve;
    MakeCylinder(sleeve, 2, 5);
    sleeve.SetInnerRadius(1);
    sleeve.bDoubleSleeve = true;
    sleeve.dRotation = 90;
    ASSERT_TRUE(sleeve.GenerateMesh());
    sleeve.wsExportPath = folder.filePath("missing/sleeve.stlx").toStdWString();
    // A folder that doesn't exist must be reported as a failure to the caller.
    EXPECT_FALSE(sleeve.ExportToSTL(nullptr));
    sleeve.wsExportPath = folder.filePath("sleeve.stlx").toStdWString();
    ASSERT_TRUE(sleeve.ExportToSTL(nullptr));

    QFile file(folder.filePath("sleeve.stlx"));
    ASSERT_TRUE(file.open(QIODevice::ReadOnly));
    EXPECT_EQ(file.read(4), "STX\5");
    const auto& scrambling = ApplicationSettings::GetInstance()->StlxContainer;
    const QByteArray key = QByteArray::fromHex(scrambling.Key.toLatin1());
    std::vector<unsigned char> packed;
    // Between the 4 bytes of the mark and the 4 of the size lies the packed data, combined by XOR
    // with a key that repeats after 16 bytes. The count of bytes so far picks the key byte.
    for (const char nByte : file.read(file.size() - 8))
        packed.push_back(nByte ^ key[int(packed.size() % 16)]);
    uint32_t nSize = 0;
    file.read(reinterpret_cast<char*>(&nSize), 4);
    // The size before packing stands at the end of the file under a mask. It must be unmasked
    // before it sizes the buffer, and Uncompress gets it as the room there is.
    std::vector<char> payload(nSize ^= scrambling.Mask);
    ASSERT_TRUE(Utils::Uncompress(reinterpret_cast<unsigned char*>(payload.data()), &nSize, packed.data(),
                                  uint32_t(packed.size())));

    Utils::ChunkReader in(payload);
    uint32_t nVertices = 0, nFaces = 0;
    std::vector<Point> points;
    std::vector<std::array<uint32_t, 5>> faces;
    ASSERT_TRUE(in.Value(nVertices, nFaces) && in.Array(points, nVertices) && in.Array(faces, nFaces));
    ASSERT_EQ(nFaces, 2 * sleeve.GetFaceCount());
    // The second sleeve is a full copy whose vertices follow those of the first, so its indices
    // are higher by the vertex count of one.
    EXPECT_EQ(faces.back()[0], sleeve.vecFaces.back().nVertices[0] + sleeve.GetVertexCount());
    Point axes[2];
    // Averages each half of the points: 2 * i / nVertices is 0 for the first sleeve and 1 for the
    // second. The mean of the points of a tube lies on its axis.
    for (uint32_t i = 0; i < nVertices; ++i)
        axes[2 * i / nVertices] += points[i] * (2.0f / float(nVertices));
    EXPECT_TRUE((axes[0] - axes[1]).IsNear({0, 14.5f, 0}, 1e-3));

    // nKind starts at 1 so that the 0 expected below must really have been read.
    uint32_t nFirst = 0, nSecond = 0, nKind = 1;
    std::string texts[3];
    // Two byte counts come first, then the blocks they measure, which are passed over. After the
    // three texts nothing may be left.
    EXPECT_TRUE(in.Value(nFirst, nSecond) && in.Skip(nFirst + nSecond) && in.Value(nKind) &&
                in.Blob(texts[0]) && in.Blob(texts[1]) && in.Blob(texts[2]) && !in.HasMore());
    EXPECT_EQ(nKind, 0u);
    EXPECT_EQ(texts[1], "Brisvane");
}
