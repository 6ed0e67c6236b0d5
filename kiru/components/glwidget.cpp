/*
 * Shows the current case of a study in one view and turns mouse, wheel and keys into camera moves,
 * picks and edits. event() sees input first: it swallows it while updates are disabled and
 * refreshes the modifier keys. A left press is offered to the case's ViewMouse, and what that
 * doesn't take turns the camera. Drags and the wheel call BeginCameraMove() for the undo step and
 * end in CameraMoved(). Fitting is put off: FitToVisibleObjects() sets a flag, and ResolveFit()
 * does the work once the camera is needed.
 */
#include "kiru/components/glwidget.h"

#include "kiru/brackets/casebrackets.h"
#include "kiru/components/interproximalmenu.h"
#include "kiru/components/layouts/baseviewwidget.h"
#include "kiru/components/viewcommands.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/history/historystack.h"
#include "kiru/images/casepictures.h"
#include "kiru/layers/layercontainer.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/studies/studydata.h"
#include "kiru/utils/keyboardmodifiers.h"

#include <QMouseEvent>

#include <cmath>
#include <utility>

namespace Kiru::Components
{

using OpenGL::GLContext;

namespace
{

/// Dragging over the shorter side of the view turns the case half around.
constexpr float DegreesPerLength = 90;
/// One notch of the wheel is 120 units and zooms by a fifth.
constexpr double ZoomPerUnit = 1.0015;

/// Milliseconds after which a turn of the wheel counts as ended.
constexpr int WheelPause = 250;

// Pixels that ResolveFit() keeps free at the lower edge, though at most an eighth of the view's
// height.
constexpr int OverlayHeight = 40;

/// A click may shake by this many pixels.
constexpr int ClickSlack = 3;

// What one press of an arrow key does to the selection, in millimetres and degrees.
constexpr float MoveStep = 0.1f;
// Twenty of these make one MoveStep.
constexpr float FineMoveStep = 0.005f;
constexpr float TurnStep = 0.1f;

bool HasVisibleObject(const Geometry::Geometry& document, bool bLower)
{
    return std::ranges::any_of(document.vObjects, [&](const Geometry::GeometryObjectRef& pObject) {
        return pObject->parameters.visible &&
               (bLower ? pObject->IsLowerJawObject() : pObject->IsUpperJawObject());
    });
}

bool IsInput(QEvent::Type type)
{
    // Each type here belongs to a QInputEvent, which the cast in event() relies on. A type added
    // here must do so too.
    switch (type) {
    case QEvent::MouseButtonPress:
    case QEvent::MouseButtonRelease:
    case QEvent::MouseButtonDblClick:
    case QEvent::MouseMove:
    case QEvent::Wheel:
    case QEvent::KeyPress:
    case QEvent::KeyRelease:
    case QEvent::ContextMenu:
        return true;
    default:
        return false;
    }
}

/// A lower model or gingiva that has moved from there carries most of its jaw. The rest, as teeth without
/// anatomical points, is moved after it. Recorded into a set only.
void TakeLowerJawAlong(const Geometry::GeometryObject& moved, const Math::Matrix& before,
                       History::HistorySet* pSet)
{
    using Types = Geometry::GeometryObjectTypes;
    if (!Types::IsLowerJawModel(moved.typeCode) && !Types::IsLowerGingiva(moved.typeCode))
        return;
    // Takes back the old placement and applies the new one: multiplied with the old matrix, it
    // gives the new one again.
    const Math::Matrix change = Math::Product(moved.parameters.matrix, Math::Inverse(before));
    for (Geometry::GeometryObject* pObject : moved.owner->vObjects) {
        Math::Matrix carrier;
        // An object with a carrier follows the jaw already and would be moved twice.
        if (pObject == &moved || !pObject->IsLowerJawObject() || pObject->GetCarrierMatrix(carrier))
            continue;
        // Before SetMatrix(), so that undo finds the old place.
        if (pSet)
            pObject->RecordState(pSet);
        pObject->SetMatrix(Math::Product(change, pObject->parameters.matrix), false);
    }
}

} // namespace

// The third argument lets the new context share its resources, such as textures, with the widget
// that is current in GLContext.
GLWidget::GLWidget(QWidget* pParent)
    : QGLWidget(QGLFormat(QGL::SampleBuffers), pParent, GLContext::Instance()->GetCurrentWidget())
{
    // Texts are painted over the picture before it is shown.
    setAutoBufferSwap(false);
    setAutoFillBackground(false);
    setFocusPolicy(Qt::StrongFocus);
    // Without tracking, Qt reports moves only while a button is held, and mouseMoveEvent() could
    // not show what the cursor is over.
    setMouseTracking(true);
    setMinimumSize(80, 80);
    wheelTimer_.setSingleShot(true);
    wheelTimer_.setInterval(WheelPause);
    // IsMoving() no longer counts the wheel once the timer has run out, so the view is drawn once
    // more at rest.
    connect(&wheelTimer_, &QTimer::timeout, this, [this] { update(); });
    GLContext::Instance()->RegisterWidget(this);
}

BaseViewWidget* GLWidget::GetLayout() const
{
    return qobject_cast<BaseViewWidget*>(parentWidget());
}

void GLWidget::SetStudy(Studies::Study* pStudy)
{
    pStudy_ = pStudy;
    // A drag begun in the old study must not go on in the new one.
    drag_ = Drag::None;
    ResetView();
}

Geometry::Geometry* GLWidget::GetGeometry() const
{
    return pStudy_ ? pStudy_->GetCurrentGeometry() : nullptr;
}

const GLWidgetCamera& GLWidget::GetCamera()
{
    ResolveFit();
    return camera_;
}

void GLWidget::SetCamera(const GLWidgetCamera& camera)
{
    camera_ = camera;
    CameraMoved();
}

void GLWidget::CameraMoved()
{
    // A camera set on purpose cancels a waiting fit, which would otherwise overwrite it at the
    // next ResolveFit().
    bFitted_ = false;
    bFitDue_ = false;
    update();
}

void GLWidget::RecordCamera(History::HistorySet* pSet)
{
    History::Record(pSet, std::make_unique<History::Components::HistoryCommandGLWidget>(pSet, this));
}

bool GLWidget::BeginCameraMove()
{
    // The fit comes first, so that the history records the camera the user sees and not one still
    // waiting to be fitted.
    ResolveFit();
    // Still due means that nothing is visible, so there is nothing to move around.
    if (bFitDue_)
        return false;
    // A run of camera moves makes one undo step: while the last recorded command is in the top
    // set, no other is added. An id of 0 means that this view has recorded none yet.
    auto* pHistory = History::HistoryStack::Instance();
    // Whoever looks around after an undo still wants to redo.
    if (pHistory->CanRedo() || (nCameraCommand_ != 0 && pHistory->TopSetContainsCommand(nCameraCommand_)))
        return true;
    RecordCamera(nullptr);
    nCameraCommand_ = pHistory->GetTopCommandId();
    return true;
}

void GLWidget::SetViewDirection(uint32_t nPreset)
{
    if (camera_.SetDirection(nPreset))
        FitToVisibleObjects();
}

void GLWidget::SetDefaultDirection(uint32_t nPreset)
{
    nDefaultDirection_ = nPreset;
    ResetView();
}

void GLWidget::ResetView()
{
    SetViewDirection(nDefaultDirection_);
    // A setting of 450 turns by 90 degrees. The fit asked for above is resolved later, so it
    // measures the case with this turn included.
    const uint32_t nTurn = ApplicationSettings::GetInstance()->InitialSagitalViewRotation;
    camera_.rotation.RotateZ(static_cast<float>(nTurn % 360));
}

void GLWidget::FitToVisibleObjects()
{
    bFitted_ = true;
    bFitDue_ = true;
    update();
}

void GLWidget::FitIfLost()
{
    Math::BoundingBox box;
    if (!GetVisibleBox(camera_.GetModelView(), box))
        return;
    // The view reaches from -reach to +reach on both axes. With a width of 50, a box from 60 to 80
    // is lost, while one from 40 to 80 still shows and leaves the camera alone.
    const QSizeF reach = GetReach();
    if (box.ptMin.x > reach.width() || box.ptMax.x < -reach.width() || box.ptMin.y > reach.height() ||
        box.ptMax.y < -reach.height())
        FitToVisibleObjects();
}

void GLWidget::ResolveFit()
{
    if (!bFitDue_)
        return;
    Math::BoundingBox box;
    // With nothing visible the fit stays due and is tried again when the camera is next needed.
    if (!GetVisibleBox(camera_.rotation, box))
        return;
    // The ruler and the axes have the lower edge for themselves.
    const QSizeF reach = GetReach();
    const int nHeight = GetPictureSize().height();
    // Half of the free strip, in the view's units. At 800 pixels the strip is 40 and the edge 0.05
    // of the reach: the box is fitted that much smaller and then moved up by as much, which leaves
    // 0.1 of the reach, or 40 pixels, below it. At 160 pixels the strip is 20.
    const double edge = reach.height() * std::min(OverlayHeight, nHeight / 8) / std::max(nHeight, 1);
    camera_.Fit(box, static_cast<float>(reach.width()), static_cast<float>(reach.height() - edge));
    camera_.Move(0, static_cast<float>(edge));
    bFitDue_ = false;
}

bool GLWidget::GetVisibleBox(const Math::Matrix& matrix, Math::BoundingBox& out)
{
    Geometry::Geometry* pDocument = GetGeometry();
    if (!pDocument)
        return false;
    bool bMaxilla = true;
    bool bMandible = true;
    GetShownJaws(bMaxilla, bMandible);
    pDocument->SetVisibleJaws(bMaxilla, bMandible);
    uint32_t nObjects = 0;
    pDocument->GetBoundingBoxOfVisibleVertices(out, 0, UINT32_MAX, nObjects, matrix);
    // Empty objects are counted too.
    bool bFound = out.ptMin != out.ptMax;
    if (std::array<Math::Point, 4> corners; pDocument->GetPictures().GetXRayCorners(corners)) {
        for (const Math::Point& corner : corners) {
            // If no vertex was found, the first corner replaces what is in the box; the other
            // corners extend it.
            if (!std::exchange(bFound, true))
                out.Set(corner * matrix);
            out.Extend(corner * matrix);
        }
    }
    return bFound;
}

void GLWidget::SetJawsVisible(bool bMaxilla, bool bMandible)
{
    camera_.bMaxilla = bMaxilla;
    camera_.bMandible = bMandible;
    camera_.nBitingJaw = GLWidgetCamera::NoJaw;
}

void GLWidget::SetContent(bool bMaxilla, bool bMandible)
{
    bMaxillaContent_ = bMaxilla;
    bMandibleContent_ = bMandible;
}

void GLWidget::SetDisplayMode(uint32_t nMode)
{
    nDisplayMode_ = nMode;
    update();
}

void GLWidget::GetShownJaws(bool& bMaxilla, bool& bMandible) const
{
    bMaxilla = camera_.bMaxilla;
    bMandible = camera_.bMandible;
    // The content narrows the choice only in mode 0 and only while both jaws are switched on. A
    // view set to one jaw keeps it.
    if (nDisplayMode_ == 0 && bMaxilla && bMandible) {
        bMaxilla = bMaxillaContent_;
        bMandible = bMandibleContent_;
    }
    const Geometry::Geometry* pDocument = GetGeometry();
    if (!pDocument || !bMaxilla || !bMandible)
        return;
    // The other jaw is hidden only if the biting one has something to show, so the view isn't left
    // empty. The Mandible case below mirrors this.
    if (camera_.nBitingJaw == GLWidgetCamera::Maxilla)
        bMandible = !HasVisibleObject(*pDocument, false);
    if (camera_.nBitingJaw == GLWidgetCamera::Mandible)
        bMaxilla = !HasVisibleObject(*pDocument, true);
}

Math::Point GLWidget::GetDevicePosition(const QPointF& position) const
{
    // Pixels become -1 to 1 with y upwards. In a view of 400 by 200, the position (100, 50) gives
    // (-0.5, 0.5).
    return {static_cast<float>(2 * position.x() / width() - 1),
            static_cast<float>(1 - 2 * position.y() / height()), 0};
}

bool GLWidget::event(QEvent* pEvent)
{
    if (IsInput(pEvent->type())) {
        // Input is swallowed here, and a drag under way is dropped so that it doesn't resume
        // later.
        if (!GLContext::Instance()->IsUpdatesEnabled()) {
            drag_ = Drag::None;
            return true;
        }
        auto& keys = Utils::KeyboardModifiers::Instance();
        const auto isPressed = [&] {
            return std::pair(keys.IsPressed(Qt::Key_Shift), keys.IsPressed(Qt::Key_Control));
        };
        // Read before Refresh(), so that the document hears of Shift and Control only when one of
        // them has changed.
        const auto before = isPressed();
        keys.Refresh(*static_cast<QInputEvent*>(pEvent));
        if (Geometry::Geometry* pDocument = GetGeometry()) {
            pDocument->GetSelection()->UpdateBrushModeFromKeyboard();
            if (isPressed() != before)
                pDocument->CtrlShiftChanged();
        }
    }
    // Accepting the override makes Qt deliver the arrow as an ordinary key press instead of
    // triggering a shortcut.
    if (pEvent->type() == QEvent::ShortcutOverride && GetGeometry() &&
        GetGeometry()->GetBrackets().TakesArrowKeys()) {
        const auto* pKey = static_cast<QKeyEvent*>(pEvent);
        if (pKey->key() == Qt::Key_Left || pKey->key() == Qt::Key_Right)
            pEvent->accept();
    }
    // Here, as Tab would move the focus before it came to keyPressEvent.
    if (pEvent->type() == QEvent::KeyPress && OfferKey(*static_cast<QKeyEvent*>(pEvent)))
        return true;
    const bool bTaken = QGLWidget::event(pEvent);
    // While a view waits to be drawn, Qt takes its request for that of the whole window: what moves or
    // appears beside the view meanwhile would wait for ever.
    if (pEvent->type() == QEvent::UpdateRequest) {
        QEvent request(QEvent::UpdateRequest);
        QCoreApplication::sendEvent(window(), &request);
    }
    return bTaken;
}

Geometry::ViewMouse* GLWidget::GetCaseMouse()
{
    Geometry::Geometry* pDocument = GetGeometry();
    // Perhaps a job works on it.
    if (!pDocument || !GLContext::Instance()->IsUpdatesEnabled())
        return nullptr;
    bool bMaxilla = true;
    bool bMandible = true;
    GetShownJaws(bMaxilla, bMandible);
    // The document holds one choice of jaws, while views may show different ones. The handlers
    // therefore fetch the mouse anew for each event, and its hit tests go by the jaws of this
    // view.
    pDocument->SetVisibleJaws(bMaxilla, bMandible);
    return &pDocument->GetMouse();
}

void GLWidget::mousePressEvent(QMouseEvent* pEvent)
{
    lastPosition_ = pEvent->pos();
    bMoved_ = false;
    // A press counts as a click only if no other button is down. Right pressed while left is held
    // gives NoButton, and so a move of the camera below.
    click_ = pEvent->buttons() == pEvent->button() ? pEvent->button() : Qt::NoButton;
    Geometry::ViewMouse* pMouse = GetCaseMouse();
    // A second button ends a drag of the case properly before another drag begins.
    if (drag_ == Drag::Case && pMouse)
        pMouse->Release();
    // Both buttons together move the case, for mice without a middle one.
    drag_ = click_ == Qt::LeftButton ? Drag::Turn : Drag::Move;
    if (click_ == Qt::LeftButton && pMouse &&
        pMouse->Press(GetDevicePosition(pEvent->pos()), GetViewMatrix()))
        drag_ = Drag::Case;
}

void GLWidget::mouseDoubleClickEvent(QMouseEvent* pEvent)
{
    Geometry::ViewMouse* pMouse = GetCaseMouse();
    if (pEvent->buttons() == Qt::LeftButton && pMouse)
        pMouse->DoubleClick(GetDevicePosition(pEvent->pos()), GetViewMatrix());
    else if (pEvent->buttons() == Qt::RightButton && pMouse)
        pMouse->DoubleRightClick(GetDevicePosition(pEvent->pos()), GetViewMatrix());
    // The first click has done all that one does.
    mousePressEvent(pEvent);
    click_ = Qt::NoButton;
}

void GLWidget::leaveEvent(QEvent* pEvent)
{
    QGLWidget::leaveEvent(pEvent);
    if (Geometry::ViewMouse* pMouse = GetCaseMouse())
        pMouse->Leave();
}

void GLWidget::mouseMoveEvent(QMouseEvent* pEvent)
{
    Geometry::ViewMouse* pMouse = GetCaseMouse();
    // The release may have gone elsewhere.
    if (pEvent->buttons() == Qt::NoButton)
        drag_ = Drag::None;
    if (drag_ == Drag::None && pMouse) {
        const bool bOver = pMouse->Hover(GetDevicePosition(pEvent->pos()), GetViewMatrix());
        setCursor(bOver ? Qt::PointingHandCursor : Qt::ArrowCursor);
    }
    // Until the drag starts, lastPosition_ remains where the button went down, so small steps add
    // up. A way of (1, 1) counts 2 and is ignored; (2, 1) counts 3 and starts the drag.
    const QPoint way = pEvent->pos() - lastPosition_;
    if (drag_ == Drag::None || way.isNull() || (!bMoved_ && way.manhattanLength() < ClickSlack))
        return;
    // Once dragged, the release must neither click nor pick.
    click_ = Qt::NoButton;
    if (drag_ == Drag::Case) {
        bMoved_ = true;
        lastPosition_ = pEvent->pos();
        if (pMouse)
            pMouse->Move(GetDevicePosition(pEvent->pos()), GetViewMatrix());
        return;
    }
    if (!BeginCameraMove())
        return;
    // Chosen once per drag, while lastPosition_ is still the place of the press, so the case turns
    // around one point throughout.
    if (!bMoved_ && drag_ == Drag::Turn)
        pivot_ = FindPivot(lastPosition_);
    bMoved_ = true;
    lastPosition_ = pEvent->pos();
    // The shorter side counts as 2. If it has 600 pixels, a drag by 300 gives 1 and turns by 90
    // degrees.
    const float pixel = 2.0f / static_cast<float>(std::min(width(), height()));
    const float right = static_cast<float>(way.x()) * pixel;
    const float up = static_cast<float>(-way.y()) * pixel;
    // The near side follows the cursor.
    if (drag_ == Drag::Turn)
        camera_.Turn(up * DegreesPerLength, -right * DegreesPerLength, pivot_);
    else
        camera_.Move(right, up);
    CameraMoved();
}

void GLWidget::mouseReleaseEvent(QMouseEvent* pEvent)
{
    // With several buttons down, only the release of the last one ends the drag.
    if (pEvent->buttons() != Qt::NoButton)
        return;
    Geometry::ViewMouse* pMouse = GetCaseMouse();
    // What a click starts may open a dialog, or take the mouse away otherwise.
    const Drag drag = std::exchange(drag_, Drag::None);
    const Qt::MouseButton click = std::exchange(click_, Qt::NoButton);
    if (drag == Drag::Case && pMouse)
        pMouse->Release();
    else if (click == Qt::LeftButton && pMouse)
        pMouse->Click(GetDevicePosition(pEvent->pos()), GetViewMatrix());
    else if (click == Qt::RightButton && pMouse)
        Pick(lastPosition_);
    // The drag no longer counts in IsMoving(), so a view with bSlow_ set is drawn again at rest.
    if (bSlow_ && bMoved_)
        update();
}

void GLWidget::Pick(const QPoint& position)
{
    // The caller must have a document, as mouseReleaseEvent() ensures by its mouse. The candidates
    // below are tried in order, and the first that takes the click ends the search: arch marker,
    // case mouse, active tool, surface, then volume.
    Geometry::Geometry& document = *GetGeometry();
    const Math::Point place = GetDevicePosition(position);
    const Math::Matrix view = GetViewMatrix();
    if (const auto marker = document.GetAligners().ArchHoverTest(place.x, place.y, view)) {
        InterproximalMenu(document.GetAligners(), *marker, this).exec(mapToGlobal(position));
        return;
    }
    if (document.GetMouse().RightClick(place, view))
        return;

    const Geometry::MouseRay ray(Geometry::MousePlace{place, view});
    const Geometry::GeometryParameters& state = document.parameters;
    if (document.IsViewPointTool() && (!GetLayout() || GetLayout()->IsOutlineView(this))) {
        emit ViewPointPicked(this, ray.origin, ray.direction);
    } else if (state.nTool == Geometry::ThreePointPlaneTool && state.planePoints.vPoints.size() >= 3) {
        // Fewer than three points define no plane to cut. The line runs through the ray's origin
        // and a second point along its direction.
        emit AdditionalPointPicked(this, state.planePoints.Cut(ray.origin, ray.origin + ray.direction));
    } else if (Math::GeometryObjectPoint hit; document.PickSurface(place.x, place.y, view, hit)) {
        emit GeometryObjectPointPicked(this, hit);
    } else if (document.GetPictures().IsGeneratedPictureShown()) {
        // Voxels aren't drawn: only their picture shows what there is to pick.
        const auto& pVolume = pStudy_->GetData().pVolume;
        if (Math::VolumePoint voxel; pVolume && pVolume->PickVolumePoint(view, place.x, place.y, voxel))
            emit VolumePointPicked(this, voxel);
    }
}

bool GLWidget::OfferKey(const QKeyEvent& event)
{
    // Keys with Control or Alt are left to shortcuts and to Nudge(). GetCaseMouse() also vouches
    // for the document used below.
    if (event.modifiers() & (Qt::ControlModifier | Qt::AltModifier) || drag_ == Drag::Case || !GetCaseMouse())
        return false;
    // Qt reports Shift+Tab as a key of its own, so it is handed on as Tab with Shift.
    if (event.key() == Qt::Key_Backtab)
        return GetGeometry()->PressKey(Qt::Key_Tab, true);
    const bool bShift = event.modifiers() & Qt::ShiftModifier;
    return event.key() == Qt::Key_Tab && !bShift ? GetGeometry()->TabPreesedSoDoChangeInTab()
                                                 : GetGeometry()->PressKey(event.key(), bShift);
}

bool GLWidget::IsMoving() const
{
    // A button held without a move doesn't count. The wheel counts until WheelPause has passed
    // since its last turn, as each turn restarts the timer.
    return ((drag_ == Drag::Turn || drag_ == Drag::Move) && bMoved_) || wheelTimer_.isActive() ||
           (GetGeometry() && GetGeometry()->GetMouse().IsMoving());
}

void GLWidget::wheelEvent(QWheelEvent* pEvent)
{
    const int units = pEvent->angleDelta().y();
    // While an item is dragged, it has the first claim on the wheel; the camera zooms only if it
    // declines.
    if (drag_ == Drag::Case && GetGeometry() && GetGeometry()->GetMouse().Wheel(units))
        return;
    if (units == 0 || !BeginCameraMove())
        return;
    const Math::Point place = GetDevicePosition(pEvent->position());
    const QSizeF reach = GetReach();
    // 120 units give about 1.2, and -120 about 0.84. The cursor's place is scaled to the view's
    // units: 0.5 with a reach of 50 is 25.
    camera_.Zoom(static_cast<float>(std::pow(ZoomPerUnit, units)),
                 place.x * static_cast<float>(reach.width()), place.y * static_cast<float>(reach.height()));
    wheelTimer_.start();
    CameraMoved();
}

void GLWidget::keyPressEvent(QKeyEvent* pEvent)
{
    Geometry::Geometry* pDocument = GetGeometry();
    if (pEvent->key() == Qt::Key_Delete && pDocument && pDocument->GetSelection()->IsBrushActive())
        pDocument->GetSelection()->RemoveSelectedFaces();
    else if (!Nudge(*pEvent))
        QGLWidget::keyPressEvent(pEvent);
}

bool GLWidget::Nudge(const QKeyEvent& event)
{
    Math::Vector direction;
    switch (event.key()) {
    case Qt::Key_Left:
        direction.x = -1;
        break;
    case Qt::Key_Right:
        direction.x = 1;
        break;
    case Qt::Key_Up:
        direction.y = 1;
        break;
    case Qt::Key_Down:
        direction.y = -1;
        break;
    default:
        return false;
    }
    // Shift+Alt turns, Control+Alt moves finely and Shift+Control moves by the full step. Other
    // combinations are declined. The mask drops the keypad flag, which arrow keys may carry.
    const Qt::KeyboardModifiers held =
        event.modifiers() & (Qt::ShiftModifier | Qt::ControlModifier | Qt::AltModifier);
    const bool bTurn = held == (Qt::ShiftModifier | Qt::AltModifier);
    const bool bFine = held == (Qt::ControlModifier | Qt::AltModifier);
    if (!bTurn && !bFine && held != (Qt::ShiftModifier | Qt::ControlModifier))
        return false;

    // From here on the key is taken even if nothing can move, so it isn't passed on to the parent
    // widget.
    Geometry::Geometry* pDocument = GetGeometry();
    Geometry::Moveable* pItem = pDocument ? pDocument->GetSelectedMoveable() : nullptr;
    // Three points of a wafer take the keys for themselves. An aligner stage is changed by a drag alone,
    // whose end plans the stages after it.
    if (!pItem || pItem->IsLocked() || !pDocument->AreManipulatorsEnabled() || pDocument->bStageMode ||
        !pDocument->IsSelectionMoveable())
        return true;

    // From the screen's axes to those in which the case moves its items.
    Math::Matrix toScreen = camera_.rotation;
    toScreen.Multiply(pDocument->parameters.documentMatrix);
    toScreen.Invert();
    // Subtracting the image of the origin removes the shift in the matrix, as a direction has no
    // place. With a shift of 5 along x, (1, 0, 0) becomes 6 - 5 = 1 again.
    const auto toDocument = [&](const Math::Vector& v) { return v * toScreen - Math::Point() * toScreen; };

    auto* pHistory = History::HistoryStack::Instance();
    // Repeated presses make one undo step. Once something else is on top of the history, the next
    // press starts a new one.
    const bool bNewStep = nNudgeCommand_ == 0 || !pHistory->TopSetContainsCommand(nNudgeCommand_);
    auto pSet = std::make_unique<History::HistorySet>();
    const Math::Matrix before = pItem->GetParameters()->matrix;
    if (bTurn) {
        // The axis lies across the arrow: Up turns by 0.1 degrees around the screen's x axis,
        // Right by -0.1 around its y axis.
        const Math::Vector turn = toDocument(Math::Vector(direction.y, -direction.x, 0) * TurnStep);
        const float angles[3] = {turn.x, turn.y, turn.z};
        pItem->Rotate(angles, bNewStep, pSet.get(), false);
    } else {
        pItem->Translate(toDocument(direction * (bFine ? FineMoveStep : MoveStep)), bNewStep, pSet.get(),
                         false);
    }
    if (const Geometry::GeometryObject* pObject = pDocument->GetSelectedObject())
        TakeLowerJawAlong(*pObject, before, bNewStep ? pSet.get() : nullptr);
    if (bNewStep) {
        // Recorded before the stripping is cleared below, so that undo can bring it back. The
        // command's id can be read only after the set has been added.
        pDocument->RecordParameters(pSet.get());
        pHistory->AddSet(std::move(pSet));
        nNudgeCommand_ = pHistory->GetTopCommandId();
    }
    // Cleared at every press, also within a running undo step. The notifications come last, when
    // all matrices are final.
    pDocument->parameters.stripping.Clear();
    pDocument->UpdateShownOcclusion();
    pDocument->ObjectChanged();
    pDocument->ObjectAppearanceChanged();
    pDocument->ObjectTransformChanged();
    return true;
}

void GLWidget::focusInEvent(QFocusEvent* pEvent)
{
    QGLWidget::focusInEvent(pEvent);
    BaseViewWidget* pLayout = GetLayout();
    if (!pLayout || pLayout->m_pFocusedGLWidget == this)
        return;
    // Both frames change.
    pLayout->m_pFocusedGLWidget->update();
    // Replaced only now, as the pointer was needed to repaint the view that loses the focus frame.
    pLayout->m_pFocusedGLWidget = this;
    update();
    emit pLayout->UpdateComponentsSignal();
}

} // namespace Kiru::Components
