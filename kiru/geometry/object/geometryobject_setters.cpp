/*
 * Changes single properties of an object and tells its observers. Setters that keep history record
 * the state before they touch it and notify when the new value is in place, so observers read the
 * finished state. Changes of the matrix go through one method that carries the pivot points along.
 * During an update the notifications are dropped, except for redrawing.
 */
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/utils/replacingfile.h"

#include <tuple>
#include <utility>

namespace Kiru::Geometry
{

void GeometryObject::NotifyTransformChanged()
{
    Notify(&GeometryObjectObserver::ObjectTransformChanged);
}

void GeometryObject::NotifyStateChanged()
{
    Notify(&GeometryObjectObserver::ObjectStateChanged);
}

void GeometryObject::NotifyAppearanceChanged()
{
    Notify(&GeometryObjectObserver::ObjectAppearanceChanged);
}

void GeometryObject::NotifyChanged()
{
    Notify(&GeometryObjectObserver::ObjectChanged);
}

void GeometryObject::Notify(void (GeometryObjectObserver::*pNotification)())
{
    // Notifications in this time are lost, not queued, so whoever ends the update must see to
    // them.
    if (IsUpdating())
        return;
    for (GeometryObjectObserver* pObserver : observers)
        (pObserver->*pNotification)();
}

void GeometryObject::NotifyRedraw()
{
    // Does not ask IsUpdating, so a redraw is requested even in the middle of an update.
    for (GeometryObjectObserver* pObserver : observers)
        pObserver->ObjectRedraw();
}

void GeometryObject::NotifyColourChanged()
{
    NotifyRedraw();
    NotifyChanged();
    NotifyAppearanceChanged();
}

void GeometryObject::AddObserver(GeometryObjectObserver* pObserver)
{
    // Null is kept out because the loops above call through each pointer unchecked. An observer
    // added twice is told twice.
    if (pObserver)
        observers.push_back(pObserver);
}

void GeometryObject::SetColor(const Colour& colour)
{
    // Only RGB is compared, so a colour that differs in alpha alone changes nothing here.
    if (colour.GetRGB() == parameters.colour.GetRGB())
        return;
    parameters.colour.SetFromRGB(colour.GetRGB());
    renderDirty = true;
    NotifyColourChanged();
}

void GeometryObject::SetColorWithHistory(const Colour& colour, History::HistorySet* pSet, bool bCommit)
{
    if (colour.GetRGB() == parameters.colour.GetRGB())
        return;
    // With neither a set nor a commit the colour changes without a record. With a set but no
    // commit it is recorded, and the caller has to notify.
    if (pSet || bCommit)
        RecordState(pSet);
    parameters.colour.SetFromRGB(colour.GetRGB());
    renderDirty = true;
    if (bCommit)
        NotifyColourChanged();
}

void GeometryObject::SetAlpha(float alpha, bool bWithHistory)
{
    if (bWithHistory)
        RecordState(nullptr);
    // The state was recorded above if wanted; the null set keeps it from being recorded twice.
    SetAlphaInSet(alpha, nullptr);
    NotifyColourChanged();
}

void GeometryObject::SetAlphaInSet(float alpha, History::HistorySet* pSet)
{
    if (pSet)
        RecordState(pSet);
    parameters.colour.a = alpha;
    renderDirty = true;
}

void GeometryObject::SetMatrix(const Math::Matrix& matrix, bool bWithHistory)
{
    if (bWithHistory)
        RecordState(nullptr);
    MoveTo(matrix);
    NotifyRedraw();
    NotifyTransformChanged();
    NotifyChanged();
}

void GeometryObject::SetMatrix(Math::Matrix& old, const Math::Matrix& value)
{
    // Both may be the same variable.
    const Math::Matrix next = value;
    // Exchanges the matrices: the caller gets the one in use until now and can pass it back to
    // return. No observer is told.
    old = parameters.matrix;
    MoveTo(next);
    CalculateAxes();
}

void GeometryObject::MoveTo(const Math::Matrix& matrix)
{
    // The change undoes the old matrix and then applies the new one. If the old one moves by 2
    // along x and the new one by 10, a pivot at x = 5 goes to 5 - 2 + 10 = 13.
    Math::Matrix way = parameters.matrix;
    way.Invert();
    Math::Matrix change = matrix;
    change.Multiply(way);
    for (int i = 0; i < 2; ++i) {
        Math::Point& pivot = parameters.pivotPoints[i];
        // A pivot exactly at the origin counts as not set and must stay there, so that
        // CalculateAxes can still choose one.
        if (pivot != Math::Point())
            pivot = pivot * change;
    }
    parameters.matrix = matrix;
}

void GeometryObject::SetName(const std::wstring& name, bool bWithHistory)
{
    if (name == parameters.name)
        return;
    if (bWithHistory)
        RecordState(nullptr);
    parameters.name = name;
    NotifyChanged();
    NotifyRedraw();
}

void GeometryObject::SetAttachmentOwner(uint32_t code, GeometryObject* pTooth)
{
    parameters.attachment = true;
    parameters.attachmentOwner = pTooth;
    typeCode = static_cast<int>(code);
}

void GeometryObject::SetCollisionDepth(int code, float depth, float change)
{
    // An existing entry keeps its first depth and takes only the new change: 0.2 and 0.1 followed
    // by 0.5 and 0.3 leaves 0.2 and 0.3.
    collisionDepths.try_emplace(code, depth, change).first->second.second = change;
}

void GeometryObject::RemoveCollisionDepth(int code)
{
    collisionDepths.erase(code);
}

void GeometryObject::SetCurrentShownHole(int nIndex)
{
    if (nIndex >= 0 && static_cast<size_t>(nIndex) < holes.size())
        currentShownHole = nIndex;
}

uint32_t GeometryObject::CountStagePositions() const
{
    return static_cast<uint32_t>(GetDistinctStageMatrices().size());
}

void GeometryObject::WriteChangeReport(const std::wstring& path, const char* lineEnd)
{
    // The exchange empties the report, so the next one starts afresh.
    const QByteArray text = QByteArray::fromStdString(std::exchange(changeReport, {})).replace("\n", lineEnd);
    // The log says why it is missing; nobody waits for it.
    std::ignore = Utils::ReplaceFile(path, {text.constData(), static_cast<size_t>(text.size())});
}

void GeometryObject::SwapFirstTwoObjectPoints()
{
    if (parameters.objectPoints.size() < 2)
        return;
    RecordState(nullptr);
    std::swap(parameters.objectPoints[0], parameters.objectPoints[1]);
    NotifyRedraw();
    NotifyAppearanceChanged();
    NotifyChanged();
}

} // namespace Kiru::Geometry
