/*
 * Paints regions onto the faces of the models with a brush, and draws the notes of the regions
 * flat over the view. FindRegionDrag decides what a mouse press takes hold of: a note, or with the
 * region tool the surface. A brush drag calls AddRegionPoint wherever it hits, and EndRegionStroke
 * makes one undo step of the faces collected in pRegionStroke_. A face holds only the id of its
 * region; colour and visibility come from the note when DrawRegions runs. DrawRegions also sets
 * viewport_, by which FindRegionDrag finds the notes, so it has to run first.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/surface/facesearch.h"

#include <GL/gl.h>
#include <QGLContext>
#include <QPaintDevice>

namespace Kiru::Measurements
{

namespace
{

using Geometry::MousePlace;
using History::Geometry::HistoryCommandGeometryObject;

// In the coordinates of the object that is painted, as the hit is.
constexpr float BrushRadius = 1.5f;

class NoteDrag : public Geometry::MouseDrag
{
public:
    explicit NoteDrag(Notes::RegionNote* pNote) : pNote_(pNote) {}

    void Move(const MousePlace& mouse, const Math::Point& from, bool bNewStep) override
    {
        // The shift is added to where the note is now, so from has to be the place of the move
        // before, not that of the press.
        pNote_->SetPosition(pNote_->data.position + mouse.position - from, bNewStep);
    }

private:
    // Keeps the note alive during the drag, even if AddRegion puts another in its place.
    Utils::Ref<Notes::RegionNote> pNote_;
};

class BrushDrag : public Geometry::MouseDrag
{
public:
    explicit BrushDrag(CaseMeasurements& measurements) : measurements_(measurements) {}

    void Press(const MousePlace& mouse) override
    {
        Math::GeometryObjectPoint hit;
        if (measurements_.GetDocument().PickSurface(mouse.position.x, mouse.position.y, mouse.view, hit))
            measurements_.AddRegionPoint(hit);
    }
    void Move(const MousePlace& mouse, const Math::Point&, bool) override { Press(mouse); }
    void Release() override { measurements_.EndRegionStroke(); }

private:
    CaseMeasurements& measurements_;
};

/// Over the faces as they are drawn, so that a stroke of the brush leaves the large buffer alone.
void DrawPaintedFaces(const Geometry::GeometryObject& object, std::span<const Notes::RegionNote* const> notes)
{
    Math::Matrix world;
    glPushMatrix();
    glMultMatrixd(object.GetWorldMatrix(world).m.data());
    const float alpha = object.GetShownColour().a;
    glBegin(GL_TRIANGLES);
    for (const Geometry::Face& face : object.vecFaces) {
        // Null for a region that is hidden or has no note; its faces then keep the look they have.
        const Notes::RegionNote* pNote = notes[face.nRegion];
        // Selected faces are left out, so the paint doesn't cover the way they are drawn.
        if ((face.nFlags & (Geometry::FaceInRegion | Geometry::FaceSelected)) != Geometry::FaceInRegion ||
            !pNote)
            continue;
        pNote->data.colour.ApplyToGL(OpenGL::GLContext::Instance(), alpha);
        for (const uint32_t nVertex : face.nVertices) {
            const Geometry::Vertex& vertex = object.vecVertices[nVertex];
            glNormal3fv(face.nFlags & Geometry::FaceInVertexNormals ? &vertex.vNormal.x : &face.vNormal.x);
            OpenGL::DrawVertex(vertex.ptPosition + vertex.vDrawOffset);
        }
    }
    glEnd();
    glPopMatrix();
}

} // namespace

// The set owns the commands. The map only finds them again, so that an object gets a single
// command in a stroke, however many places the brush touches.
struct CaseMeasurements::RegionStroke {
    std::unique_ptr<History::HistorySet> pSet = std::make_unique<History::HistorySet>();
    std::map<const Geometry::GeometryObject*, HistoryCommandGeometryObject*> commands;
};

Notes::RegionNote* CaseMeasurements::GetRegion(uint8_t id) const
{
    const auto found = mRegions.find(id);
    return found == mRegions.end() ? nullptr : found->second.get();
}

Notes::RegionNote& CaseMeasurements::AddRegion(uint8_t id)
{
    // A note that had this id is replaced; faces painted with the id keep it and take the colour
    // of the new note.
    return *(mRegions[id] = Utils::MakeRef<Notes::RegionNote>(document_));
}

bool CaseMeasurements::AddRegionPoint(const Math::GeometryObjectPoint& point)
{
    const uint8_t nRegion = state.nCurrentRegion;
    const Notes::RegionNote* pNote = GetRegion(nRegion);
    Geometry::GeometryObject* pObject = document_.GetGeometryObjectOfType(point.nObjectId);
    // A region without a note may be painted; a note stops the brush only when it is hidden.
    if ((pNote && !pNote->data.visible) || !pObject)
        return false;
    if (!pRegionStroke_)
        pRegionStroke_ = std::make_shared<RegionStroke>();
    for (const uint32_t nFace :
         Geometry::FindFacesWithCornerAround(pObject->GetFaceHierarchy(), pObject->vecVertices,
                                             pObject->vecFaces, point.ptPosition, BrushRadius)) {
        Geometry::Face& face = pObject->vecFaces[nFace];
        // The places of a brush overlap, and without this a face would be added to the command
        // again at each of them.
        if (face.nFlags & Geometry::FaceInRegion && face.nRegion == nRegion)
            continue;
        HistoryCommandGeometryObject*& pCommand = pRegionStroke_->commands[pObject];
        if (!pCommand) {
            auto pNew = std::make_unique<HistoryCommandGeometryObject>(
                pRegionStroke_->pSet.get(), History::Geometry::FaceFlagsChanged, &document_, pObject);
            pCommand = pNew.get();
            pRegionStroke_->pSet->Add(std::move(pNew));
        }
        // Comes before the flags change, so that the command meets the face in the state that undo
        // has to bring back.
        pCommand->AddFace(nFace);
        face.nFlags |= Geometry::FaceInRegion;
        face.nRegion = nRegion;
    }
    document_.ObjectAppearanceChanged();
    return true;
}

void CaseMeasurements::EndRegionStroke()
{
    // The member is emptied first, so the next press begins a new stroke, and a Release without a
    // stroke does nothing.
    if (const auto pStroke = std::exchange(pRegionStroke_, nullptr))
        History::HistoryStack::Instance()->AddSet(std::move(pStroke->pSet));
}

std::unique_ptr<Geometry::MouseDrag> CaseMeasurements::FindRegionDrag(const MousePlace& mouse)
{
    // The last one lies on top.
    for (auto note = mRegions.rbegin(); note != mRegions.rend(); ++note) {
        if (note->second->HitTest(mouse.position.x, mouse.position.y, viewport_))
            return std::make_unique<NoteDrag>(note->second);
    }
    Math::GeometryObjectPoint hit;
    if (document_.parameters.nTool == Geometry::RegionTool &&
        document_.PickSurface(mouse.position.x, mouse.position.y, mouse.view, hit))
        return std::make_unique<BrushDrag>(*this);
    return nullptr;
}

void CaseMeasurements::DrawRegions()
{
    std::array<const Notes::RegionNote*, 256> shown{};
    for (const auto& [id, pNote] : mRegions)
        shown[id] = pNote->data.visible ? pNote.get() : nullptr;
    glEnable(GL_LIGHTING);
    glEnable(GL_POLYGON_OFFSET_FILL);
    // Pulls the paint a little nearer than the model, whose faces lie at the same depth and would
    // otherwise show through in places.
    glPolygonOffset(-1, -1);
    for (const Geometry::GeometryObjectRef& pObject : document_.vObjects) {
        if (pObject->IsVisible())
            DrawPaintedFaces(*pObject, shown);
    }

    // Texts are placed by the pixels of widgets, of which a fine screen has fewer than OpenGL.
    GLint viewport[4];
    glGetIntegerv(GL_VIEWPORT, viewport);
    const QGLContext* pContext = QGLContext::currentContext();
    const double ratio = pContext && pContext->device() ? pContext->device()->devicePixelRatioF() : 1;
    // A viewport 2880 wide with a ratio of 1.5 gives 1920. Draw2D and HitTest both get this size.
    viewport_ = {qRound(viewport[2] / ratio), qRound(viewport[3] / ratio)};
    glDisable(GL_LIGHTING);
    glDisable(GL_DEPTH_TEST);
    glMatrixMode(GL_PROJECTION);
    glPushMatrix();
    glLoadIdentity();
    // glOrtho refuses a range without width, hence the 1 for an empty view.
    glOrtho(0, std::max(viewport_.nWidth, 1), 0, std::max(viewport_.nHeight, 1), -1, 1);
    glMatrixMode(GL_MODELVIEW);
    glPushMatrix();
    glLoadIdentity();
    glLineWidth(1);
    for (const auto& [id, pNote] : mRegions)
        pNote->Draw2D(viewport_);
    glPopMatrix();
    glMatrixMode(GL_PROJECTION);
    glPopMatrix();
    glMatrixMode(GL_MODELVIEW);
}

} // namespace Kiru::Measurements
