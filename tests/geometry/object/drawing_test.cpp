/*
 * Draws a mesh object with real OpenGL calls on a small canvas and compares single pixels with the
 * expected colours. The fixture sets up the view, a document and a cube from -2 to 2 on each axis;
 * a test changes fields of either, draws through a Request or through one of the object's own
 * drawing methods, and reads pixels back. GetPixel sees the picture drawn last, so a draw has to
 * come before it. Settings shared beyond the fixture, such as the hole radius and the colour
 * factors, are put back by the tests that change them.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/mesh/planesection.h"
#include "kiru/opengl/glcontext.h"
#include "tests/support/glcanvas.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

using namespace Kiru;
using Geometry::Colour;
using Geometry::GeometryObject;
using Math::Matrix;

namespace
{

// Black is OpenGL's default clear colour, so an untouched pixel compares equal to it. So does one
// that is drawn in black.
const QColor Nothing(Qt::black);
const QColor Red(Qt::red);
const QColor Green(Qt::green);
const QColor Blue(Qt::blue);
const QColor White(Qt::white);

/// How a case asks for one of its objects.
struct Request {
    Matrix document{};
    Matrix motion{};
    bool vertexColours = false;
    bool hideWhenHidden = false;
    bool upperOnly = false;
    bool lowerOnly = false;
    bool noTransform = false;

    void Draw(GeometryObject& object) const
    {
        // The two false and the 1.0f are the same for every case; the other arguments come from
        // the fields.
        object.OGLRender(document.m.data(), motion.m.data(), vertexColours, false, false, 1.0f,
                         hideWhenHidden, upperOnly, lowerOnly, noTransform);
    }
};

/// One pixel for each tenth of a millimetre, seen against the y axis: x to the right, z up.
class MeshObjectDrawing : public testing::Test
{
protected:
    MeshObjectDrawing()
    {
        glMatrixMode(GL_PROJECTION);
        glLoadIdentity();
        glOrtho(-10, 10, -10, 10, -50, 50);
        // glOrtho takes a larger eye z as nearer. The flip reverses that: z = -50 lands at the
        // near end and z = 50 at the far end.
        glScalef(1, 1, -1);
        glMatrixMode(GL_MODELVIEW);
        Matrix front;
        front.RotateX(-90);
        front.RotateZ(180);
        // The half turn about z reverses x; the mirror makes it run to the right again.
        front.Scale(-1, 1, 1);
        glLoadMatrixd(front.m.data());
        glEnable(GL_DEPTH_TEST);
        pObject->SetColor(Colour(1, 0, 0, 1));
    }

    // Clears, draws and returns one pixel. The default point is pixel (105, 98), on the front of
    // the cube but off both diagonals, so it does not fall on the seam between the front's two
    // faces.
    QColor Draw(const Request& request, float x = 0.5f, float z = 0.2f)
    {
        glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);
        // With blue as the current colour, an object that takes its colour from the caller shows
        // up as Blue.
        glColor3f(0, 0, 1);
        request.Draw(*pObject);
        // An OpenGL error raised while drawing fails the test even if the pixel is right.
        EXPECT_EQ(glGetError(), GLenum(GL_NO_ERROR));
        return GetPixel(x, z);
    }
    QColor GetPixel(float x, float z)
    {
        // (5, 0.2) is column 150, row 98. Points have to stay inside the 20 units shown: x = 10
        // would already be column 200 of 0 to 199.
        return canvas.GetPixel(static_cast<int>(100 + 10 * x), static_cast<int>(100 - 10 * z));
    }

    // The order of these members matters. The canvas is made before the object and before the
    // OpenGL calls in the constructor's body, and it is destroyed after the object and the
    // document.
    GLCanvas canvas{200, 200};
    Geometry::Geometry document{nullptr};
    Geometry::GeometryObjectRef pObject = MakeObject(Fixtures::Box({-2, -2, -2}, {2, 2, 2}), &document);
};

} // namespace

TEST_F(MeshObjectDrawing, ShowsWhatTheCaseAsksFor)
{
    Matrix aside;
    aside.Translate(5, 0, 0);
    // A quarter turn about y carries a cube at z = 5 to x = 5. If the motion came before the
    // object's own matrix, the cube would turn on the spot and then rise to z = 3 to 7, away from
    // both pixels.
    Matrix turned;
    turned.RotateY(90);
    // The cube ends at x = 2, so x = 5 is bare unless a case moves the cube there. Two pixels of
    // one picture thus tell apart an object drawn in place, drawn aside and not drawn.
    const struct {
        const char* what;
        std::function<void(GeometryObject&, Geometry::Geometry&)> prepare;
        Request request;
        QColor middle;
        QColor right; ///< at x = 5
    } cases[] = {
        {"plain", [](auto&, auto&) {}, {}, Red, Nothing},
        {"in its vertices' colours", [](auto&, auto&) {}, {.vertexColours = true}, White, Nothing},
        {"in the caller's colour",
         [](auto& o, auto&) { o.parameters.drawingSelector = 3; },
         {},
         Blue,
         Nothing},
        {"hidden", [](auto& o, auto&) { o.parameters.visible = false; }, {}, Nothing, Nothing},
        {"hidden, but the case shows such",
         [](auto& o, auto& d) {
             o.parameters.visible = false;
             d.parameters.bHiddenObjectsDrawn = true;
         },
         {},
         Red,
         Nothing},
        {"hidden, not in this view",
         [](auto& o, auto& d) {
             // The document is set as in the case before; hideWhenHidden in the request overrules
             // it.
             o.parameters.visible = false;
             d.parameters.bHiddenObjectsDrawn = true;
         },
         {.hideWhenHidden = true},
         Nothing,
         Nothing},
        {"an upper jaw among lower ones",
         [](auto& o, auto&) { o.typeCode = 0; },
         {.lowerOnly = true},
         Nothing,
         Nothing},
        {"a lower jaw among upper ones",
         [](auto& o, auto&) { o.typeCode = 0x10000; },
         {.upperOnly = true},
         Nothing,
         Nothing},
        {"placed", [&](auto& o, auto&) { o.parameters.matrix = aside; }, {}, Nothing, Red},
        {"placed by the case, then turned by the motion",
         [](auto& o, auto&) { o.parameters.matrix.Translate(0, 0, 5); },
         {.document = {}, .motion = turned},
         Nothing,
         Red},
        {"in the caller's place",
         [&](auto& o, auto&) { o.parameters.matrix = aside; },
         {.noTransform = true},
         Red,
         Nothing},
        {"in a place that is tried out",
         [&](auto& o, auto& d) {
             // The trial position counts for the lower jaw only, which is code 0x10000 here. With
             // code 0 in the next case, the same document leaves the object where it is.
             o.typeCode = 0x10000;
             d.positioningMatrix = aside;
             d.parameters.bPositioningLower = true;
         },
         {},
         Nothing,
         Red},
        {"the other jaw's trial",
         [&](auto& o, auto& d) {
             o.typeCode = 0;
             d.positioningMatrix = aside;
             d.parameters.bPositioningLower = true;
         },
         {},
         Red,
         Nothing},
    };
    for (const auto& c : cases) {
        // Puts back what an earlier prepare may have changed. positioningMatrix keeps its value,
        // so a case that switches positioning on has to set the matrix as well.
        pObject->parameters = {};
        pObject->parameters.colour = Colour(1, 0, 0, 1);
        pObject->typeCode = GeometryObject::NoType;
        document.parameters = {};
        c.prepare(*pObject, document);
        EXPECT_EQ(Draw(c.request), c.middle) << c.what;
        EXPECT_EQ(GetPixel(5, 0.2f), c.right) << c.what;
    }
}

TEST_F(MeshObjectDrawing, HolesAreAsWideAsTheyWillBeDrilled)
{
    pObject->parameters.secondPoints = {{{0, 0, 0}}};
    // x = 3 lies inside a radius of 4 and outside one of 2. The mesh itself isn't drawn, so the
    // red can only come from the point.
    for (const float fRadius : {4.0f, 2.0f}) {
        Tabs::GetHollowParameters()->fHoleRadius = fRadius;
        glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);
        pObject->OGLDrawSecondPoints();
        EXPECT_EQ(GetPixel(3, 0), fRadius > 3 ? Red : Nothing);
    }
    *Tabs::GetHollowParameters() = {};
}

TEST_F(MeshObjectDrawing, FacesHaveColoursOfTheirOwn)
{
    // The front of the box is two faces; which of them lies at x > z and which at x < z is their business.
    const auto isFront = [](const Geometry::Face& face) { return face.vNormal.y > 0.9f; };
    const auto first = std::find_if(pObject->vecFaces.begin(), pObject->vecFaces.end(), isFront);
    const auto second = std::find_if(first + 1, pObject->vecFaces.end(), isFront);
    ASSERT_NE(second, pObject->vecFaces.end());
    // The mean of the corners is well inside a face: (-2, -2), (2, -2) and (2, 2) give x = 0.67, z
    // = -0.67, clear of the diagonal.
    const auto getMiddle = [this](const Geometry::Face& face) {
        Math::Point sum;
        for (uint32_t v : face.nVertices)
            sum += pObject->vecVertices[v].ptPosition;
        return sum / 3;
    };
    const Math::Point inFirst = getMiddle(*first), inSecond = getMiddle(*second);

    first->nFlags |= Geometry::FaceSelected;
    // A flat face has the mean of its vertices' colours.
    second->nFlags = 0;
    // With two black corners and a blue one the mean is 255 / 3 = 85. The faces share the vertices
    // on the diagonal, but the first one stays green because it is selected.
    for (uint32_t v : second->nVertices)
        pObject->vecVertices[v].colour = Colour(0, 0, 0, 1);
    pObject->vecVertices[second->nVertices[1]].colour = Colour(0, 0, 1, 1);
    // The arrays were changed directly, so the object has to be told before the next draw.
    pObject->renderDirty = true;
    EXPECT_EQ(Draw({.vertexColours = true}, inFirst.x, inFirst.z), Green);
    EXPECT_EQ(GetPixel(inSecond.x, inSecond.z), QColor(0, 0, 85));
    EXPECT_EQ(Draw({}, inFirst.x, inFirst.z), Red) << "marks show with colours only";

    // For the red eye of stereo glasses.
    OpenGL::GLContext::Instance()->SetColorFactors(1, 0, 0);
    // Green times the factors (1, 0, 0) leaves no light at all.
    EXPECT_EQ(Draw({.vertexColours = true}, inFirst.x, inFirst.z), Nothing);
    OpenGL::GLContext::Instance()->SetColorFactors(1, 1, 1);
    EXPECT_EQ(Draw({.vertexColours = true}, inFirst.x, inFirst.z), Green);

    // A group is drawn in the colour of the outermost one.
    for (const int id : {1, 2}) {
        auto pGroup = Utils::MakeRef<Geometry::GeometryGroup>(&document);
        pGroup->parameters.id = static_cast<uint32_t>(id);
        pGroup->parameters.colour = id == 1 ? Colour(0, 0, 1, 1) : Colour(1, 1, 0, 1);
        // Group 1 has no parent and group 2 lies in group 1, so an object in group 2 takes the
        // blue of group 1 and not the yellow of its own group.
        pGroup->parameters.groupId = id == 1 ? -1 : 1;
        document.vGroups.push_back(pGroup);
    }
    pObject->parameters.groupId = 2;
    pObject->CreateVertexBuffer(false);
    // Looks at the second face, as the first is still selected and would show its mark.
    EXPECT_EQ(Draw({.vertexColours = true}, inSecond.x, inSecond.z), Blue);
    // No group has this id, so the object's own colour has to come back.
    pObject->parameters.groupId = 99;
    pObject->CreateVertexBuffer(false);
    EXPECT_EQ(Draw({.vertexColours = true}, inSecond.x, inSecond.z), Red) << "its group is gone";
}

TEST_F(MeshObjectDrawing, ATextureCoversItsFaces)
{
    QImage image(2, 1, QImage::Format_RGB32);
    image.setPixelColor(0, 0, Green);
    image.setPixelColor(1, 0, Blue);
    pObject->CreateTextureCooridnates(pObject->GetFaceCount());
    // u = 0.25 is the centre of the left one of two texels and v = 0.5 that of the only row, so
    // even a filtered lookup gives pure green. All corners share the point, which gives the face a
    // single colour.
    for (Geometry::FaceTexCoords& coords : pObject->vecTexCoords)
        coords.uv = {0.25f, 0.5f, 0.25f, 0.5f, 0.25f, 0.5f};
    pObject->SetTexture(image);
    pObject->renderDirty = true;
    EXPECT_EQ(Draw({.vertexColours = true}), Green);
    // Texturing left on would spill into whatever is drawn next.
    EXPECT_FALSE(glIsEnabled(GL_TEXTURE_2D));
    EXPECT_EQ(Draw({}), Red);

    // A load that fails must keep both the OpenGL texture and the image that are already there.
    const uint32_t nTexture = pObject->nTextureName;
    pObject->LoadTexture(L"missing.png");
    EXPECT_EQ(pObject->nTextureName, nTexture);
    EXPECT_EQ(pObject->imgTexture.width(), 2);
}

TEST_F(MeshObjectDrawing, OpenEdgesStandOutEvenOfAHiddenObject)
{
    // The lines must come out in pure yellow although lighting is on, and lighting must be on
    // again afterwards.
    glEnable(GL_LIGHTING);
    pObject->parameters.visible = false;
    // The edge below lies at z = 2 and this matrix lifts it to z = 5, so the test also shows that
    // open edges follow the object's place.
    pObject->parameters.matrix.Translate(0, 0, 3);
    pObject->vecVertices[0].ptPosition = {-5, 0, 2};
    pObject->vecVertices[1].ptPosition = {5, 0, 2};
    // The cube has 8 vertices. An edge that names vertex 1000 must be passed over, not looked up.
    pObject->openEdges = {{0u, 1u}, {0u, 1000u}};
    EXPECT_EQ(Draw({}, 0, 5), QColor(Qt::yellow));
    EXPECT_TRUE(glIsEnabled(GL_LIGHTING));
}

TEST_F(MeshObjectDrawing, WorkEdgesShowThroughTheSurface)
{
    // These become vertices 8 and 9. They lie at y = 0, two units behind the front of the cube,
    // where depth testing would hide the line between them.
    pObject->vecVertices.emplace_back(Math::Point(-1, 0, 0));
    pObject->vecVertices.emplace_back(Math::Point(1, 0, 0));
    pObject->firstWorkEdges = {{8u, 9u}, {8u, 1000u}};
    EXPECT_EQ(Draw({}, 0, 0), Green);
    // An edge that is in both lists has a colour of its own.
    pObject->secondWorkEdges = pObject->firstWorkEdges;
    EXPECT_EQ(Draw({}, 0, 0), QColor(Qt::yellow));
    EXPECT_TRUE(glIsEnabled(GL_DEPTH_TEST));
}

TEST_F(MeshObjectDrawing, SectionsHaveTheColourOfTheirPlaneAndJaw)
{
    const std::vector<Mesh::SectionSegment> line{{{-5, 0, 0}, {5, 0, 0}}};
    // Draws the sections without the mesh, which would otherwise cover a line at y = 0.
    const auto draw = [&](bool bFirst, bool bSecond, bool bThird) {
        glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);
        pObject->OGLDrawSections(bFirst, bSecond, bThird);
        return GetPixel(0, 0);
    };
    pObject->sections = {line, line, line};
    pObject->SetType(0);
    EXPECT_EQ(draw(false, false, false), Nothing);
    EXPECT_EQ(draw(true, false, false), Red);
    EXPECT_EQ(draw(false, false, true), Blue);
    // Moves the second plane's line into the other set, which has to be drawn under the same
    // switch.
    std::swap(pObject->sections[1], pObject->secondSections[1]);
    EXPECT_EQ(draw(false, true, false), QColor(Qt::cyan));
    pObject->SetType(0x10000);
    EXPECT_EQ(draw(true, false, false), QColor(Qt::yellow));
    EXPECT_EQ(draw(false, false, true), QColor(Qt::magenta));
}

TEST_F(MeshObjectDrawing, TheSelectedToothHasABox)
{
    const QColor frame(102, 178, 102);
    pObject->typeCode = 11 << 8;
    // Without faces only the frame can colour a pixel; z = 2 is the upper edge of the cube's box.
    pObject->vecFaces.clear();
    document.AddObject(pObject);
    document.parameters.nSegmentationStage = 5;
    document.parameters.bObjectSelected = true;
    document.parameters.nSelectedObject = 11 << 8;
    EXPECT_EQ(Draw({}, 0, 2), frame);
    document.bBracketsShown = true;
    EXPECT_EQ(Draw({}, 0, 2), Nothing);
    document.bBracketsShown = false;
    document.parameters.nSelectedObject = 12 << 8;
    EXPECT_EQ(Draw({}, 0, 2), Nothing);
    document.parameters.bObjectSelected = false;
    EXPECT_EQ(Draw({}, 0, 2), Nothing) << "nothing is selected";
    // With no object selected the group decides, although nSelectedObject still names another
    // tooth.
    document.parameters.nSelectedGroup = 4;
    pObject->parameters.groupId = 4;
    EXPECT_EQ(Draw({}, 0, 2), frame);
}

TEST_F(MeshObjectDrawing, TheNearSideIsLit)
{
    glLoadIdentity();
    // The fourth component 0 makes this a direction. OpenGL turns it by the modelview matrix of
    // the moment, so it is set while that is the identity; after the view is loaded it would turn
    // along with it.
    const float away[4] = {0, 0, 1, 0};
    glLightfv(GL_LIGHT0, GL_POSITION, away);
    // The fixture's view without its mirror. A sphere looks the same with left and right swapped.
    Matrix front;
    front.RotateX(-90);
    front.RotateZ(180);
    glLoadMatrixd(front.m.data());
    for (const GLenum state : {GL_CULL_FACE, GL_LIGHTING, GL_LIGHT0, GL_COLOR_MATERIAL})
        glEnable(state);
    pObject = MakeObject(Fixtures::Sphere({0, 0, 0}, 5, 2000));
    // In the middle the surface faces the viewer. At x = 4.8 the cosine is sqrt(25 - 23.04) / 5 =
    // 0.28, so little more than a quarter of the direct light is left.
    EXPECT_GT(Draw({}, 0, 0).red(), 200);
    EXPECT_LT(GetPixel(4.8f, 0).red(), 120);
}

TEST_F(MeshObjectDrawing, DepthGrowsAwayFromTheViewer)
{
    glLoadIdentity();
    glTranslatef(0, 0, 100);
    Matrix document2;
    document2.Translate(0, 0, 10);
    const Matrix motion;
    pObject->parameters.matrix.Translate(0, 0, 1);
    // 100 from the modelview matrix, 10 from the document, 1 from the object's matrix and 2 for
    // the far side of the cube.
    EXPECT_FLOAT_EQ(pObject->GetMaxViewDepth(document2.m.data(), motion.m.data()), 113);
}
