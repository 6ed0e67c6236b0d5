/*
 * Builds a study in memory from plain triangle surfaces, shows it in a real layout window and
 * finds coloured areas in screenshots of it. A test adds objects, calls Show, then works on View
 * and judges Look with FindColour. View and Look go through the layout, so Show has to come before
 * them.
 */
#pragma once

#include "kiru/components/glwidget.h"
#include "kiru/components/layouts/baseviewwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/studies/study.h"
#include "tests/support/fixtures/surfaces.h"

#include <QTest>
#include <gtest/gtest.h>

#include <memory>

/// A study with one case document, and a layout that shows it on the screen.
class ShownStudy : public testing::Test
{
protected:
    // The history is a singleton that outlives the test. This body runs before the members are
    // destroyed, so no step is left that could reach into a study that is gone.
    ~ShownStudy() override { Kiru::History::HistoryStack::Instance()->Clear(); }

    Kiru::Geometry::GeometryObject* Add(int code, const Kiru::Fixtures::Surface& surface,
                                        const Kiru::Geometry::Colour& colour)
    {
        // Shared points are written out once per corner, so a face of three indices adds three
        // entries.
        std::vector<Kiru::Math::Point> corners;
        for (const auto& face : surface.faces) {
            for (int v : face)
                corners.push_back(surface.points[v]);
        }
        const auto pObject = Kiru::Utils::MakeRef<Kiru::Geometry::GeometryObject>(&document);
        pObject->SetTriangles(corners);
        pObject->SetType(code);
        pObject->parameters.colour = colour;
        document.AddObject(pObject);
        return pObject;
    }

    template <typename Layout>
    void Show(int width, int height)
    {
        pLayout = std::make_unique<Layout>(nullptr);
        pLayout->resize(width, height);
        pLayout->SetStudy(&study);
        pLayout->show();
        // A failed ASSERT leaves only Show; the calling test goes on.
        ASSERT_TRUE(QTest::qWaitForWindowExposed(pLayout.get()));
    }
    Kiru::Components::GLWidget& View(int n = 0) { return *pLayout->GetViews()[n]; }
    /// What the view shows now.
    QImage Look(int n = 0) { return View(n).ScreenShot(View(n).size()); }

    Kiru::Studies::Study study{true};
    Kiru::Geometry::Geometry& document = *study.GetCurrentGeometry();
    // Declared last, so that the layout is destroyed before the study it shows.
    std::unique_ptr<Kiru::Components::BaseViewWidget> pLayout;
};

/// The pixels in which one of red, green and blue outweighs the others.
struct Blob {
    int nPixels = 0;
    /// Their middle, from -1 to 1 to the right and up.
    QPointF middle;
    QRect bounds;
};

inline Blob FindColour(const QImage& picture, const QColor& colour)
{
    // Gives 0, 1 or 2 for the dominant channel, or -1. Grey (90, 90, 90) gives -1, since 90 isn't
    // more than 180.
    const auto getStrongest = [](QRgb c) {
        const int channels[] = {qRed(c), qGreen(c), qBlue(c)};
        const int n = static_cast<int>(std::max_element(channels, channels + 3) - channels);
        const int next = std::max(channels[(n + 1) % 3], channels[(n + 2) % 3]);
        return channels[n] > 60 && channels[n] > 2 * next ? n : -1;
    };
    const int nWanted = getStrongest(colour.rgb());
    Blob blob;
    QPointF sum;
    for (int y = 0; y < picture.height(); ++y) {
        for (int x = 0; x < picture.width(); ++x) {
            if (getStrongest(picture.pixel(x, y)) != nWanted)
                continue;
            ++blob.nPixels;
            sum += QPointF(x, y);
            blob.bounds |= QRect(x, y, 1, 1);
        }
    }
    // With no pixel found, middle stays (0, 0), which looks like the centre, so check nPixels
    // first. A mean x of 225 in a width of 300 gives 0.5.
    if (blob.nPixels > 0)
        blob.middle = {2 * sum.x() / blob.nPixels / picture.width() - 1,
                       1 - 2 * sum.y() / blob.nPixels / picture.height()};
    return blob;
}
