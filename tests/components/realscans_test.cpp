/*
 * Loads real scans of both jaws and checks in rendered pictures that they stand in bite, upper jaw
 * above and the patient's right on the left. The bounds of each jaw are measured with the other
 * one hidden, then the camera closes in on the upper central incisors to find a bump that only one
 * of them has. Without the sample files the test is skipped.
 */
#include "kiru/components/layouts/oneviewwidget.h"
#include "kiru/geometry/files/importsettings.h"
#include "kiru/settings/applicationsettings.h"
#include "tests/components/shownstudy.h"

#include <QFile>

#include <cstring>

using namespace Kiru;
using namespace Kiru::Components;

namespace
{

/// The middle of one tooth in the model frame, from a binary STL in the scanner's frame and the tooth numbers
/// of its triangles.
Math::Point FindTooth(const std::wstring& scan, const std::wstring& labels, char tooth)
{
    QFile scanFile(QString::fromStdWString(scan));
    QFile labelFile(QString::fromStdWString(labels));
    scanFile.open(QIODevice::ReadOnly);
    labelFile.open(QIODevice::ReadOnly);
    // A binary STL begins with 80 bytes of header and 4 of triangle count.
    const QByteArray triangles = scanFile.readAll().mid(84);
    const QByteArray numbers = labelFile.readAll();
    Math::Point sum;
    int n = 0;
    // Each triangle takes 50 bytes and has one byte in the labels. The loop ends with the shorter
    // of the two.
    for (int i = 0; i < numbers.size() && 50 * (i + 1) <= triangles.size(); ++i) {
        if (numbers[i] != tooth)
            continue;
        Math::Point corner;
        // The first corner follows the 12 bytes of the normal. It is copied because it need not be
        // aligned for a float.
        std::memcpy(&corner, triangles.data() + 50 * i + 12, sizeof(corner));
        // The scanner's x runs the other way from the model's.
        sum += {-corner.x, corner.y, corner.z};
        ++n;
    }
    // The number must occur at least once, as the sum is divided by the count.
    return sum / static_cast<float>(n);
}

/// How uneven the brightness is around a place of the picture.
double GetRelief(const QImage& picture, const QPoint& middle, int size)
{
    double sum = 0;
    double squares = 0;
    int n = 0;
    // The square has sides of 2 * size + 1 pixels, 71 for a size of 35, and must lie within the
    // picture.
    for (int y = middle.y() - size; y <= middle.y() + size; ++y) {
        for (int x = middle.x() - size; x <= middle.x() + size; ++x) {
            const double value = qGray(picture.pixel(x, y));
            sum += value;
            squares += value * value;
            ++n;
        }
    }
    // The standard deviation: for values of 100 and 120 the mean square is 12200, the squared mean
    // 12100, and the root of the difference 10.
    return std::sqrt(squares / n - sum * sum / n / n);
}

QRect FindBright(const QImage& picture)
{
    // Starts null, so the first bright pixel sets it, and it stays null if there is none.
    QRect bounds;
    for (int y = 0; y < picture.height(); ++y) {
        for (int x = 0; x < picture.width(); ++x) {
            if (qGray(picture.pixel(x, y)) > 120)
                bounds |= QRect(x, y, 1, 1);
        }
    }
    return bounds;
}

class RealScansTest : public ShownStudy
{
};

} // namespace

TEST_F(RealScansTest, StandInBiteAsThePatientIsMet)
{
    const std::wstring upper = Fixtures::FindSample("jaws/p26_jaw_upper.stl");
    const std::wstring lower = Fixtures::FindSample("jaws/p26_jaw_lower.stl");
    const std::wstring labels = Fixtures::FindSample("jaws/p26_jaw_upper.labels");
    if (upper.empty() || lower.empty() || labels.empty())
        GTEST_SKIP() << "no sample scans here";
    ASSERT_TRUE(document.LoadMaxillaSTL(upper, {}, nullptr));
    ASSERT_TRUE(document.LoadMandibleSTL(lower, {}, nullptr));
    ApplicationSettings::GetInstance()->ShowRuler = false;
    ApplicationSettings::GetInstance()->ShowCoordinate = false;
    Show<OneViewWidget>(1200, 800);

    // Taken before getBounds, which leaves one of the jaws hidden.
    const QImage both = Look();
    const auto getBounds = [&](bool bMaxilla, bool bMandible) {
        View().SetJawsVisible(bMaxilla, bMandible);
        return FindBright(Look());
    };
    const QRect upperJaw = getBounds(true, false);
    const QRect lowerJaw = getBounds(false, true);
    View().SetJawsVisible(true, true);
    EXPECT_LT(upperJaw.center().y(), lowerJaw.center().y());
    // Pixel rows count downwards, so the lower end of the upper jaw lies below the top of the
    // other.
    EXPECT_GT(upperJaw.bottom(), lowerJaw.top()) << "in bite the incisors overlap";
    // Between the canines nothing of the background is left, and all of it is lit.
    int nDark = 0;
    // Leaves out 40 rows at either end: from 100 to 700 it would cover 140 to 660.
    const QRect incisors(upperJaw.center().x() - 150, upperJaw.top() + 40, 300,
                         lowerJaw.bottom() - upperJaw.top() - 80);
    for (int y = incisors.top(); y <= incisors.bottom(); ++y) {
        for (int x = incisors.left(); x <= incisors.right(); ++x)
            nDark += qGray(both.pixel(x, y)) < 90;
    }
    EXPECT_LT(nDark, 0.03 * incisors.width() * incisors.height());

    // The patient's upper right central incisor has a bump towards its neighbour and the edge.
    const Math::Point right = FindTooth(upper, labels, 11);
    const Math::Point left = FindTooth(upper, labels, 21);
    GLWidgetCamera camera = View().GetCamera();
    // Turns the middle between the two teeth into the camera's frame and moves it to the centre.
    camera.pan = -((right + left) / 2 * camera.rotation);
    camera.fZoom = 2.5f;
    View().SetCamera(camera);
    const QImage closeUp = Look();
    const auto getPixel = [&](const Math::Point& tooth, float fTowardsRight) {
        // Goes 1.4 down from the middle of the tooth towards its edge, then from -1 to 1 into
        // pixels with y turned over.
        const Math::Point place = (tooth + Math::Point(fTowardsRight, 0, -1.4f)) * View().GetViewMatrix();
        return QPoint(qRound((place.x + 1) / 2 * closeUp.width()),
                      qRound((1 - place.y) / 2 * closeUp.height()));
    };
    // Mirrored places on the two teeth, each 1.3 towards the other, so that shape and light are
    // comparable.
    const QPoint bump = getPixel(right, -1.3f);
    const QPoint smooth = getPixel(left, 1.3f);
    EXPECT_LT(bump.x(), smooth.x());
    EXPECT_GT(GetRelief(closeUp, bump, 35), 2 * GetRelief(closeUp, smooth, 35));
}
