/*
 * Draws a view's picture with fixed-function OpenGL and paints scales, axes and texts over it with
 * QPainter. glDraw guards and times a picture; paintGL sets the state anew, draws the scene once
 * or once for each eye, and then paints the overlays. Texts added while bDrawing_ is set wait in
 * texts_ until the scene is done. ScreenShot runs the same paintGL tile by tile, with pictureSize_
 * taking the place of the widget's size in the layout. FindPivot draws the scene too, but only to
 * read the depth under the cursor.
 */
#include "kiru/components/glwidget.h"
#include "kiru/components/layouts/baseviewwidget.h"
#include "kiru/components/viewoverlays.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/scene/crosssectionoutline.h"
#include "kiru/layers/layercontainer.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/opengl/plainpicture.h"
#include "kiru/opengl/tilerenderer.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"

#include <GL/gl.h>
#include <GL/glext.h>
#include <QElapsedTimer>
#include <QPainter>

#include <array>
#include <cmath>
#include <numbers>

namespace Kiru::Components
{

using OpenGL::GLContext;
using OpenGL::TileRenderer;

namespace
{

/// How far in front of and behind the middle of the case things are drawn, in millimetres.
constexpr double Depth = 1000;

/// In milliseconds: with these the hand is ahead of the picture.
constexpr int SlowPicture = 50;

/// As the size of a text: its baseline begins at its place, in the font of the widget and on a ground of its
/// own.
constexpr int LineOfNote = -1;

constexpr int BackgroundColour = 0;
constexpr int OverlayColour = 27;

// Alpha is left behind, so the result is opaque; whoever wants a see-through colour sets its alpha
// afterwards.
QColor ToQColor(const Geometry::Colour& colour)
{
    return QColor::fromRgbF(colour.r, colour.g, colour.b);
}

// The red part is in the lowest byte: 0x000000FF comes out as opaque red.
QColor FromPacked(uint32_t nColour)
{
    Geometry::Colour colour;
    colour.SetFromRGB(nColour);
    return ToQColor(colour);
}

struct Light {
    GLenum name;
    /// In eye space, as normals point into the solid: away from where the light comes from.
    float direction[4];
    // Diffuse part, tinted with Ivory.
    float strength;
    // Highlight, a plain grey; it counts only while the model is to shine.
    float shine;
};

/// The first light comes from the viewer, so that nothing turned to him is dark; those from the upper left
/// and from the right model the relief. The second one is for solids whose normals point outwards.
constexpr Light Lights[] = {
    {GL_LIGHT0, {0, 0, 1, 0}, 0.43f, 0.6f},
    {GL_LIGHT1, {0, 0, -1, 0}, 0.90f, 0},
    {GL_LIGHT2, {0.60f, -0.70f, 0.55f, 0}, 0.52f, 1},
    {GL_LIGHT3, {-0.85f, 0.15f, 0.40f, 0}, 0.25f, 0},
};
constexpr float AmbientStrength = 0.08f;
/// Scans are white; the light makes ivory of them.
constexpr Geometry::Colour Ivory(1, 0.94f, 0.85f, 1);
/// The inside of an open scan: dark, so that nobody takes it for the outside.
constexpr float Inside[] = {0.34f, 0.27f, 0.25f, 1};

// Leaves GL_MODELVIEW selected with the identity loaded, and DrawScene builds its model view on
// that.
void SetUpLights(bool bShining)
{
    using Values = std::array<float, 4>;
    const auto grey = [](float f) { return Values{f, f, f, 1}; };
    // A strength of 0.90 becomes about (0.90, 0.85, 0.77).
    const auto ivory = [](float f) { return Values{f * Ivory.r, f * Ivory.g, f * Ivory.b, 1}; };
    glMatrixMode(GL_MODELVIEW);
    // GL transforms a light's position by the model view of the moment. With the identity the
    // lights stay fixed to the viewer and do not turn with the case.
    glLoadIdentity();
    for (const Light& light : Lights) {
        glLightfv(light.name, GL_POSITION, light.direction);
        glLightfv(light.name, GL_AMBIENT, grey(0).data());
        glLightfv(light.name, GL_DIFFUSE, ivory(light.strength).data());
        glLightfv(light.name, GL_SPECULAR, grey(bShining ? light.shine : 0).data());
        glEnable(light.name);
    }
    glLightModelfv(GL_LIGHT_MODEL_AMBIENT, ivory(AmbientStrength).data());
    // Back faces are lit with their normals reversed and take the back material, which is what
    // shows Inside in an open scan.
    glLightModeli(GL_LIGHT_MODEL_TWO_SIDE, 1);

    glMaterialfv(GL_FRONT, GL_SPECULAR, grey(0.16f).data());
    glMaterialf(GL_FRONT, GL_SHININESS, 40);
    // Drivers skip a colour that is already set, though the material may still have another one from the end
    // of the last picture. Switching the link on anew brings them together.
    glDisable(GL_COLOR_MATERIAL);
    // Only the front follows glColor. By default the link covers both sides, and each object's
    // colour would then replace Inside.
    glColorMaterial(GL_FRONT, GL_AMBIENT_AND_DIFFUSE);
    glEnable(GL_COLOR_MATERIAL);
    glMaterialfv(GL_BACK, GL_SPECULAR, grey(0).data());
    glMaterialfv(GL_BACK, GL_AMBIENT_AND_DIFFUSE, Inside);
}

/// All that the scene relies on, since painting texts leaves its own state behind.
void SetUpState()
{
    // GL_NORMALIZE is needed because the model view contains the zoom; without it the scaled
    // normals would change the brightness with every zoom step.
    for (const GLenum state : {GL_DEPTH_TEST, GL_LIGHTING, GL_NORMALIZE, GL_BLEND})
        glEnable(state);
    // On from the beginning, where there is such a thing.
    if (GLContext::Instance()->IsPainterSupported())
        glEnable(GL_MULTISAMPLE);
    for (const GLenum state : {GL_CULL_FACE, GL_TEXTURE_2D, GL_STENCIL_TEST, GL_SCISSOR_TEST})
        glDisable(state);
    glDepthFunc(GL_LESS);
    // glClear obeys the masks and the scissor test, so this function has to run before the buffers
    // are cleared.
    glDepthMask(GL_TRUE);
    glColorMask(GL_TRUE, GL_TRUE, GL_TRUE, GL_TRUE);
    glBlendFunc(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA);
    glShadeModel(GL_SMOOTH);
    glPolygonMode(GL_FRONT_AND_BACK, GL_FILL);
    glLineWidth(1);
    glPointSize(1);
}

} // namespace

// In widget coordinates, not device pixels. While ScreenShot works, this is the whole picture and
// not the tile being drawn.
QSize GLWidget::GetPictureSize() const
{
    return pictureSize_.isEmpty() ? size() : pictureSize_;
}

// The shorter side reaches 1 from the middle, the longer one proportionally more: 800 by 400 gives
// (2, 1). The lower limit of one pixel keeps an empty widget from dividing by zero.
QSizeF GLWidget::GetReach() const
{
    const QSizeF picture = GetPictureSize().expandedTo(QSize(1, 1));
    return picture / std::min(picture.width(), picture.height());
}

// Device y runs upwards and pixel y downwards, hence the reversed sign. In a picture of 800 by
// 400, (0, 0) lands on (400, 200) and (-1, 1) on (0, 0).
QPointF GLWidget::GetPixel(double x, double y) const
{
    const QSizeF picture = GetPictureSize();
    return {(x + 1) / 2 * picture.width(), (1 - y) / 2 * picture.height()};
}

double GLWidget::GetPixelsPerMillimetre() const
{
    const QSize picture = GetPictureSize();
    // The shorter side is 2 long in eye space, so half of its pixels make one unit. At zoom 1 the
    // scale is 2 / 56, and 560 pixels give 10 per millimetre.
    return camera_.GetScale() * std::min(picture.width(), picture.height()) / 2;
}

// The same mapping as the projection and model view in DrawScene, but without the turn for an eye.
// Both have to change together, or texts and mouse positions part from the picture.
Math::Matrix GLWidget::GetViewMatrix()
{
    ResolveFit();
    const QSizeF reach = GetReach();
    Math::Matrix m;
    m.Scale(static_cast<float>(1 / reach.width()), static_cast<float>(1 / reach.height()),
            static_cast<float>(1 / (Depth * camera_.GetScale())));
    m.Multiply(camera_.GetModelView());
    return m;
}

void GLWidget::initializeGL()
{
    Layers::LayerContainer::OGLInit();
}

void GLWidget::glDraw()
{
    if (!GLContext::Instance()->IsUpdatesEnabled())
        return;
    Geometry::Geometry* pDocument = GetGeometry();
    const bool bCoarse = pDocument && bSlow_ && IsMoving();
    // The flag belongs to the document and not to this view, so it is set for this one picture and
    // taken back below.
    if (bCoarse)
        pDocument->bCoarse = true;
    QElapsedTimer timer;
    timer.start();
    QGLWidget::glDraw();
    swapBuffers();
    // Only whole pictures are timed. A coarse one would pass as fast, and the next would be whole
    // again, so a moving view would switch between the two. After a whole picture of 80 ms, moving
    // ones stay coarse until another whole one takes 50 ms or less.
    if (bCoarse)
        pDocument->bCoarse = false;
    else
        bSlow_ = timer.elapsed() > SlowPicture;
}

// Only a view that is still fitted gets a new fit, and it is made with the next picture. A fit
// that is already due stays due.
void GLWidget::resizeEvent(QResizeEvent* /*pEvent*/)
{
    // Every picture sets its own viewport, so the context can stay where it is.
    bFitDue_ = bFitDue_ || bFitted_;
}

void GLWidget::paintGL()
{
    // Comes first, as a due fit changes the camera from which everything below is derived.
    ResolveFit();
    GLContext* pContext = GLContext::Instance();
    pContext->SetCurrentWidget(this);
    SetUpState();
    const Geometry::Colour background = ApplicationSettings::GetInstance()->GetColor(BackgroundColour);
    glClearColor(background.r, background.g, background.b, 1);
    glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);

    // The scene adds its texts anew each time it is drawn, for every tile of a screenshot as well.
    texts_.clear();
    bDrawing_ = true;
    const BaseViewWidget* pLayout = GetLayout();
    if (pLayout && pLayout->state.bFlags[6])
        DrawAnaglyph();
    else
        DrawScene(0);
    bDrawing_ = false;
    pContext->LogError("GLWidget::paintGL");
    ShowOverlays();
}

void GLWidget::DrawAnaglyph()
{
    // The eyes look at the case from this far.
    constexpr double Distance = 600;
    const double eyes = ApplicationSettings::GetInstance()->EyesDistanceInStereoMode;
    // Half the distance between the eyes, seen from Distance: 60 gives atan(30 / 600), about 2.9
    // degrees to either side.
    const float angle = static_cast<float>(std::atan(eyes / 2 / Distance) * 180 / std::numbers::pi);
    glColorMask(GL_TRUE, GL_FALSE, GL_FALSE, GL_TRUE);
    DrawScene(-angle);
    // The texts are the same for both.
    bDrawing_ = false;
    // The first eye's depths would hide parts of the second picture. Its colours stay, since the
    // second pass writes only green and blue.
    glClear(GL_DEPTH_BUFFER_BIT);
    glColorMask(GL_FALSE, GL_TRUE, GL_TRUE, GL_TRUE);
    DrawScene(angle);
    // The overlays follow and need the red channel again.
    glColorMask(GL_TRUE, GL_TRUE, GL_TRUE, GL_TRUE);
}

void GLWidget::DrawScene(float fAboutVertical)
{
    const BaseViewWidget* pLayout = GetLayout();
    if (pLayout)
        pLayout->ApplyColorFactors();
    const qreal ratio = devicePixelRatioF();
    // The viewport is in device pixels and always the widget's, even for a screenshot, where one
    // tile fills the widget while the reach below is that of the whole picture.
    glViewport(0, 0, qRound(width() * ratio), qRound(height() * ratio));
    const QSizeF reach = GetReach();
    // Scaled with the zoom, so that the range stays 1000 mm to either side however large the case
    // is shown.
    const double depth = Depth * camera_.GetScale();
    glMatrixMode(GL_PROJECTION);
    glLoadIdentity();
    TileRenderer::Ortho(-reach.width(), reach.width(), -reach.height(), reach.height(), -depth, depth);
    // Eye space has z pointing away from the viewer, while glOrtho looks along negative z. The
    // flip makes the depth grow with the distance, on which FindPivot relies too.
    glScalef(1, 1, -1);
    SetUpLights(ApplicationSettings::GetInstance()->ShowShiningModel);
    // Stands before the camera's matrix, so it acts after it: the turn is about the vertical of
    // the screen, whichever way the case is turned.
    glRotatef(fAboutVertical, 0, 1, 0);
    glMultMatrixd(camera_.GetModelView().m.data());

    bool bMaxilla = true;
    bool bMandible = true;
    GetShownJaws(bMaxilla, bMandible);
    Geometry::Geometry* pDocument = GetGeometry();
    if (!pDocument)
        return;
    pDocument->OGLDraw(bMaxilla, bMandible);
    pStudy_->OGLDrawVolume(false, true);
    if (pLayout && pLayout->state.bFlags[3] && pDocument->IsXRayVisible()) {
        // The outline lies over the model instead of vanishing inside it. With the test off GL
        // writes no depth either.
        glDisable(GL_DEPTH_TEST);
        glDisable(GL_LIGHTING);
        Geometry::CrossSectionOutline(*pDocument).Draw();
        glEnable(GL_LIGHTING);
        glEnable(GL_DEPTH_TEST);
    }
}

// Chooses the point about which the case turns: the middle of all that is visible if it fits into
// the picture, else the surface under the cursor, else the middle again. With nothing visible it
// is the middle of the view. The result is in the coordinates of the case.
Math::Point GLWidget::FindPivot(const QPoint& position)
{
    const Math::Matrix toEye = camera_.GetModelView();
    Math::Matrix toCase = toEye;
    toCase.Invert();
    Math::BoundingBox box;
    if (!GetVisibleBox(toEye, box))
        return Math::Point() * toCase;
    const QSizeF reach = GetReach();
    const bool bWhole = box.ptMin.x >= -reach.width() && box.ptMax.x <= reach.width() &&
                        box.ptMin.y >= -reach.height() && box.ptMax.y <= reach.height();
    if (bWhole)
        return box.GetCenter() * toCase;

    // Only the pixel under the cursor is drawn, into a picture that nobody sees.
    makeCurrent();
    const qreal ratio = devicePixelRatioF();
    const int x = static_cast<int>(position.x() * ratio);
    // GL counts rows from the bottom: in a widget 400 high, row 0 becomes 399 at a pixel ratio of
    // 1.
    const int y = static_cast<int>((height() - 1 - position.y()) * ratio);
    SetUpState();
    glScissor(x, y, 1, 1);
    // After SetUpState, which turns the test off, and before glClear, so that only this pixel
    // loses its depth.
    glEnable(GL_SCISSOR_TEST);
    glClear(GL_DEPTH_BUFFER_BIT);
    DrawScene(0);
    float fDepth = 1;
    glReadPixels(x, y, 1, 1, GL_DEPTH_COMPONENT, GL_FLOAT, &fDepth);
    glDisable(GL_SCISSOR_TEST);
    // Still the cleared value: there is nothing under the cursor.
    if (fDepth >= 1)
        return box.GetCenter() * toCase;
    const Math::Point place = GetDevicePosition(position);
    // Undoes the projection of DrawScene. A depth of 0.75 gives 2 * 0.75 - 1 = 0.5, that is 500 mm
    // behind the middle, times the scale for eye space.
    return Math::Point(place.x * static_cast<float>(reach.width()),
                       place.y * static_cast<float>(reach.height()),
                       static_cast<float>((2 * fDepth - 1) * Depth * camera_.GetScale())) *
           toCase;
}

void GLWidget::AddText(double x, double y, const std::wstring& text, uint32_t nColour)
{
    // The missing background and the size 0 make PaintOverlays use bold type on a rounded plate.
    if (bDrawing_)
        texts_.push_back({GetPixel(x, y), QString::fromStdWString(text), FromPacked(nColour), {}, 0});
}

void GLWidget::AddTextAtPixel(uint32_t x, uint32_t y, const std::wstring& text, uint32_t nColour)
{
    if (bDrawing_)
        texts_.push_back({QPointF(x, y), QString::fromStdWString(text), FromPacked(nColour), {}, LineOfNote});
}

void GLWidget::AddSegmentText(const Math::PointD& from, const Math::PointD& to, const std::wstring& text,
                              uint32_t nColour, int nSize, uint32_t nBackground)
{
    if (!bDrawing_)
        return;
    const QPointF middle = GetPixel((from.x + to.x) / 2, (from.y + to.y) / 2);
    // Black is 0 and so cannot be asked for here. Either way the colour is valid, which gives the
    // text a filled rectangle instead of a plate.
    const QColor background = nBackground != 0
                                  ? FromPacked(nBackground)
                                  : ToQColor(ApplicationSettings::GetInstance()->GetColor(BackgroundColour));
    texts_.push_back({middle, QString::fromStdWString(text), FromPacked(nColour), background, nSize});
}

void GLWidget::ShowOverlays()
{
    if (GLContext::Instance()->IsPainterSupported()) {
        QPainter painter(this);
        PaintOverlays(painter);
        return;
    }
    const qreal ratio = devicePixelRatioF();
    // Without a painter on the widget, the overlays are made as a transparent image in device
    // pixels and laid over the scene. The pixel ratio set on it lets PaintOverlays go on in widget
    // coordinates.
    QImage overlays(size() * ratio, QImage::Format_RGBA8888_Premultiplied);
    overlays.setDevicePixelRatio(ratio);
    overlays.fill(Qt::transparent);
    {
        // The inner block ends the painter before the image is used.
        QPainter painter(&overlays);
        // A painter on an image does not start with the widget's font, as one on the widget does.
        painter.setFont(font());
        PaintOverlays(painter);
    }
    OpenGL::DrawOverView(overlays);
}

void GLWidget::PaintOverlays(QPainter& painter)
{
    const ApplicationSettings& settings = *ApplicationSettings::GetInstance();
    painter.setRenderHints(QPainter::Antialiasing | QPainter::TextAntialiasing);
    // Everything is laid out for the whole picture and shifted for the tile: with a tile offset of
    // 800, pixel 850 lands on 50.
    if (TileRenderer::IsActive())
        painter.translate(-static_cast<int>(TileRenderer::GetTileOffsetX()),
                          -static_cast<int>(TileRenderer::GetTileOffsetY()));
    const QRectF view(QPointF(), GetPictureSize());

    if (GetGeometry()) {
        if (settings.ShowRuler)
            PaintRuler(painter, view, GetPixelsPerMillimetre(), ToQColor(settings.GetColor(OverlayColour)));
        if (settings.ShowCoordinate)
            PaintAxes(painter, view, camera_.rotation);
    }
    for (const OverlayText& text : texts_) {
        if (text.nSize == LineOfNote) {
            painter.setFont(font());
            painter.setPen(text.colour);
            painter.drawText(text.middle, text.text);
            continue;
        }
        QFont textFont = font();
        if (text.nSize > 0)
            textFont.setPixelSize(text.nSize);
        else
            textFont.setBold(true);
        painter.setFont(textFont);
        // Only the size of this rectangle counts; it is then centred on the text's place.
        QRectF place = painter.boundingRect(QRectF(), Qt::AlignLeft, text.text);
        place.moveCenter(text.middle);
        if (text.background.isValid()) {
            painter.fillRect(place.adjusted(-3, -1, 3, 1), text.background);
        } else {
            // Texts stand on the bright model and on the dark ground beside it.
            QColor plate = qGray(text.colour.rgb()) < 128 ? Qt::white : Qt::black;
            plate.setAlphaF(0.75);
            painter.setPen(Qt::NoPen);
            painter.setBrush(plate);
            painter.drawRoundedRect(place.adjusted(-5, -2, 5, 2), 4, 4);
        }
        painter.setPen(text.colour);
        painter.drawText(place, Qt::AlignCenter, text.text);
    }
    const BaseViewWidget* pLayout = GetLayout();
    // Marks the focused view, which needs no mark where it is the only one and has none in a
    // screenshot.
    if (pLayout && pLayout->GetViews().size() > 1 && pLayout->m_pFocusedGLWidget == this &&
        !TileRenderer::IsActive()) {
        painter.setRenderHint(QPainter::Antialiasing, false);
        painter.setPen(QColor(54, 102, 177));
        painter.setBrush(Qt::NoBrush);
        // A one-pixel outline covers one pixel more than its rectangle, so without the -1 the
        // right and lower edges would fall outside the view.
        painter.drawRect(view.adjusted(0, 0, -1, -1));
    }
}

// Gives a null image when the context is not usable, updates are off or the tiles cannot be set
// up.
QImage GLWidget::ScreenShot(const QSize& size)
{
    const qreal ratio = devicePixelRatioF();
    if (!isValid() || !GLContext::Instance()->IsUpdatesEnabled() ||
        !TileRenderer::Begin(size.width(), size.height(), width(), height()))
        return {};
    QImage picture(size, QImage::Format_RGB32);
    QPainter painter(&picture);
    // Settles a due fit while GetPictureSize still answers with the widget's size.
    ResolveFit();
    pictureSize_ = size;
    // paintGL is called directly here, without glDraw, which otherwise makes the context current.
    makeCurrent();
    do {
        const QPoint offset(static_cast<int>(TileRenderer::GetTileOffsetX()),
                            static_cast<int>(TileRenderer::GetTileOffsetY()));
        paintGL();
        QImage tile = grabFrameBuffer();
        // The tile comes in device pixels. At a ratio of 2, one of 1600 by 1200 covers 800 by 600
        // of the picture.
        tile.setDevicePixelRatio(ratio);
        painter.drawImage(offset, tile);
    } while (TileRenderer::NextTile());
    pictureSize_ = {};
    // The frame buffer has been used for the tiles, so the view is painted again.
    update();
    return picture;
}

} // namespace Kiru::Components
