/*
 * Gives tests a document, a view matrix and the mouse that works on both. A test adds and selects
 * objects, chooses a view and held keys, then sends a press, moves and a release in view
 * coordinates, which See calculates from points of the case. Keys and undo steps are shared by the
 * whole program, so they are reset while the document still exists.
 */
#pragma once

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/history/historystack.h"
#include "kiru/utils/keyboardmodifiers.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

/// A case before a view that is 100 mm wide and high, at first from the front, and the mouse in it.
class HeldCase : public testing::Test
{
protected:
    HeldCase() { LookFrom(-90, 180); }
    ~HeldCase() override
    {
        Hold({});
        history.Clear();
    }

    void LookFrom(float fAboutHorizontal, float fAboutVertical)
    {
        view = {};
        // 100 mm become 2 units, from -1 to 1, so 0.2 in the view is 10 mm.
        view.Scale(0.02f, 0.02f, 0.001f);
        view.RotateX(fAboutHorizontal);
        view.RotateZ(fAboutVertical);
    }

    Kiru::Geometry::GeometryObject* Add(int code, const Kiru::Fixtures::Surface& surface)
    {
        return AddObject(document, code, surface);
    }
    void Select(int code)
    {
        document.SelectItem(static_cast<uint32_t>(code), true, nullptr);
        // Selecting must not count among the steps that a test undoes.
        history.Clear();
    }

    /// These keys and no others.
    void Hold(std::initializer_list<Qt::Key> keys)
    {
        for (const Qt::Key key : {Qt::Key_Control, Qt::Key_Shift, Qt::Key_Alt})
            Kiru::Utils::KeyboardModifiers::Instance().SetPressed(
                key, std::find(keys.begin(), keys.end(), key) != keys.end());
        // Told once, after the state of all three keys is set.
        document.CtrlShiftChanged();
    }

    /// Where the view shows a point of the case.
    Kiru::Math::Point See(const Kiru::Math::Point& p) const
    {
        Kiru::Math::Point place = p * view;
        place.z = 0;
        return place;
    }
    /// Whether the case took it.
    bool Drag(const Kiru::Math::Point& from, const Kiru::Math::Point& to, int nEvents = 10)
    {
        const bool bTaken = mouse.Press(from, view);
        // The last move lands exactly on the end point; with one event the whole way is a single
        // jump.
        for (int i = 1; i <= nEvents; ++i)
            mouse.Move(from + (to - from) * (static_cast<float>(i) / static_cast<float>(nEvents)), view);
        mouse.Release();
        return bTaken;
    }

    static Kiru::Math::Point PlaceOf(const Kiru::Geometry::GeometryObject& object,
                                     const Kiru::Math::Point& p = {})
    {
        Kiru::Math::Matrix m;
        return p * object.GetWorldMatrix(m);
    }

    Kiru::Geometry::Geometry document{nullptr};
    // Taken from the document, which therefore has to be declared before it.
    Kiru::Geometry::ViewMouse& mouse = document.GetMouse();
    Kiru::History::HistoryStack& history = *Kiru::History::HistoryStack::Instance();
    Kiru::Math::Matrix view;
};
