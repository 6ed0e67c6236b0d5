/*
 * Builds jaw surfaces for tests and reads back what DescribeStance and its messages say of them. A
 * surface is made or cut first, then turned, and MakeJaw gives it the type of an upper or lower
 * jaw before it is judged. Surfaces and labelled jaws that get changed are taken by value, so one
 * fixture can serve several cases.
 */
#include "tests/geometryjob/wrongjaws.h"

#include "kiru/geometryjob/jawturn.h"
#include "kiru/geometryjob/wrongscans.h"
#include "tests/geometryjob/jobfixture.h"
#include "tests/support/fixtures/plaster.h"
#include "tests/support/fixtures/teeth.h"

#include <QRegularExpression>
#include <gmock/gmock.h>

namespace Kiru::Geometry
{

Surface Turn(Surface surface, const Math::Matrix& turn)
{
    for (Math::Point& p : surface.points)
        p = p * turn;
    return surface;
}

Surface ToothlessJaw(bool bUpper)
{
    constexpr int Columns = 35, Rows = 28;
    constexpr float Spacing = 2, Ridge = 8, HalfAsWide = 5, Palate = 9;
    Surface jaw;
    std::vector<uint8_t> isInside;
    for (int j = 0; j < Rows; ++j) {
        for (int i = 0; i < Columns; ++i) {
            const float x = Spacing * (static_cast<float>(i) - (Columns - 1) / 2.0f),
                        y = Spacing * static_cast<float>(j);
            // From the middle of the ridge to the outside.
            const float fAside = std::hypot(x, std::min(0.0f, 1.2f * (y - 30))) - 25;
            // Of the columns behind y = 44 only x = 30 and x = 32 are raised, by 3 and 9: at x =
            // 34 fAside is 9, and isInside drops the point.
            const bool bCheek = x > 0 && y > 44 && fAside > 4;
            const float fHeight = Ridge * std::exp(-fAside * fAside / (2 * HalfAsWide * HalfAsWide)) +
                                  (x < 0 ? y / 20 : 0) + (bCheek ? 3 * (fAside - 4) : 0);
            jaw.points.emplace_back(x, y, bUpper ? -fHeight : fHeight);
            isInside.push_back(fAside < Palate && (bUpper || fAside > -Palate));
        }
    }
    // Triangles run clockwise as seen from the side the ridge points to, which is from below for
    // an upper jaw and from above for a lower one. Points outside stay in the list, so that the
    // indexes hold.
    const auto add = [&](int a, int b, int c) {
        if (isInside[a] && isInside[b] && isInside[c])
            jaw.faces.push_back(bUpper ? std::array{a, b, c} : std::array{a, c, b});
    };
    for (int v = 0; v < Columns * (Rows - 1); ++v) {
        if (v % Columns + 1 < Columns) {
            add(v, v + 1, v + Columns);
            add(v + 1, v + Columns + 1, v + Columns);
        }
    }
    return jaw;
}

GeometryObjectRef MakeJaw(const Surface& surface, bool bUpper)
{
    const GeometryObjectRef pJaw = MakeObject(surface);
    pJaw->SetType(bUpper ? GeometryObjectTypes::UpperJawModel : GeometryObjectTypes::GetLowerJawModelType());
    return pJaw;
}

std::string GetWrong(const GeometryObject& jaw)
{
    const GeometryObject* const jaws[] = {&jaw};
    return QString::fromStdWString(DescribeStance(jaws).wrong).toStdString();
}

Surface CutOut(Surface surface, float xLeast, float yLeast, float yMost)
{
    // A triangle is judged by its first corner alone, so the others may lie a little outside the
    // box. The points stay, which keeps the indexes of the remaining faces valid.
    std::erase_if(surface.faces, [&](const auto& face) {
        const Math::Point& p = surface.points[face[0]];
        return p.x < xLeast || p.y < yLeast || p.y > yMost;
    });
    return surface;
}

void ExpectToPassUprightOnly(const Surface& scan, bool bUpper)
{
    for (const float fTurn : {0, 90, 180, 270}) {
        const GeometryObjectRef pScan = MakeJaw(Turn(scan, MakeTurn({0, fTurn, 0})), bUpper);
        const GeometryObject* const jaws[] = {pScan.get()};
        EXPECT_EQ(DescribeStance(jaws).wrong.empty(), fTurn == 0) << "turned by " << fTurn;
    }
}

Surface LeaveTeeth(Fixtures::LabelledJaw jaw, std::span<const int> teeth)
{
    // Teeth to keep are relabelled as gum, 0, before LoseTeeth runs on the rest: with {3} in
    // teeth, both 13 and 23 become 0.
    for (uint8_t& nLabel : jaw.labels) {
        if (std::ranges::count(teeth, nLabel % 10) > 0)
            nLabel = 0;
    }
    Fixtures::LoseTeeth(jaw);
    return jaw.surface;
}

Math::Matrix ReadTurn(const QString& text)
{
    static const QRegularExpression part("(-?[0-9.]+)\u00B0 around ([XYZ])");
    // An axis the text doesn't name stays at 0. "90° around Y" sets angles[1], as 'Y' - 'X' is 1.
    std::array<float, 3> angles{};
    for (auto found = part.globalMatch(text); found.hasNext();) {
        const QRegularExpressionMatch match = found.next();
        angles[match.captured(2).at(0).unicode() - 'X'] = match.captured(1).toFloat();
    }
    return MakeTurn(angles);
}

} // namespace Kiru::Geometry
