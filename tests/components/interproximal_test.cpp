/*
 * Changes values between teeth through the menu and dialog that a right click on a marker opens.
 * The fixture builds a generated case, FindMarker looks for the marker with the same hover test as
 * the mouse, Change plays the user, and the result is read back from the aligners.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/arches/casearches.h"
#include "kiru/components/layouts/oneviewwidget.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "tests/components/shownstudy.h"
#include "tests/support/fixtures/teethstudy.h"

#include <QApplication>
#include <QDialog>
#include <QDoubleSpinBox>
#include <QMenu>

using namespace Kiru;
using Aligners::CaseAligners;
using Fixtures::GetToothCode;

namespace
{

class InterproximalTest : public ShownStudy
{
protected:
    void SetUp() override
    {
        const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth(4000);
        Fixtures::AddTeeth(document, teeth, Fixtures::TeethForm::SeparateTeethOpenGums);
        Fixtures::AddSetUp(document, teeth);
        Fixtures::AddToothWidths(document, teeth);
        aligners.SetStage(Aligners::WholeWay, false);
        // Works from the document as it stands, so teeth, set-up and widths have to be in place
        // before.
        document.parameters.stripping.Calculate(document);
        document.GetArches().bFiorelliDesign = document.GetArches().bFiorelliFirst = true;
        Show<Components::OneViewWidget>(500, 500);
        View().SetViewDirection(5);
        View().repaint();
    }

    /// A pixel over which the mouse finds this marker.
    QPoint FindMarker(int nNumber, CaseAligners::InterproximalKind nKind)
    {
        const Math::Matrix view = View().GetViewMatrix();
        // Tries every sixth pixel, row by row from the top, and returns the first hit. A marker
        // smaller than this grid could be missed.
        for (int y = 0; y < View().height(); y += 6) {
            for (int x = 0; x < View().width(); x += 6) {
                // Pixels become -1 to 1 with y upwards: in a width of 500, x = 250 gives 0, and y
                // = 0 gives 1.
                const auto hit =
                    aligners.ArchHoverTest(2.f * x / View().width() - 1, 1 - 2.f * y / View().height(), view);
                if (hit && hit->nKind == nKind &&
                    hit->toothCode == static_cast<uint32_t>(GetToothCode(nNumber)))
                    return {x, y};
            }
        }
        ADD_FAILURE() << "no marker of " << nNumber;
        return {};
    }

    /// By the right button and the entry with this word, as the user types it.
    void Change(const QPoint& marker, const QString& word, const QString& value, Qt::Key answer)
    {
        QTimer user;
        // Must run before the click, which returns only when menu and dialog are closed. Each tick
        // deals with whichever of them is open.
        QObject::connect(&user, &QTimer::timeout, [&] {
            if (auto* pDialog = qobject_cast<QDialog*>(QApplication::activeModalWidget())) {
                QTest::keyClicks(pDialog->findChild<QDoubleSpinBox*>(), value);
                QTest::keyClick(pDialog, answer);
            } else if (auto* pMenu = qobject_cast<QMenu*>(QApplication::activePopupWidget())) {
                for (QAction* pEntry : pMenu->actions()) {
                    if (pEntry->text().contains(word))
                        pMenu->setActiveAction(pEntry);
                }
                // Posted, so that this timer goes on while the dialog is open.
                const Qt::Key key = pMenu->activeAction() ? Qt::Key_Return : Qt::Key_Escape;
                QApplication::postEvent(pMenu, new QKeyEvent(QEvent::KeyPress, key, Qt::NoModifier));
            }
        });
        user.start(10);
        QTest::mouseClick(&View(), Qt::RightButton, {}, marker);
    }

    CaseAligners& aligners = document.GetAligners();
};

TEST_F(InterproximalTest, TheRightButtonSetsTheValuesOfAMarker)
{
    // The sides are numbered 1 and 2, and mesial is 1 for tooth 34 but 2 for 44. The other side is
    // therefore 3 - nMesial.
    for (const auto& [nNumber, nMesial] : {std::pair{34, 1}, {44, 2}}) {
        const QPoint marker = FindMarker(nNumber, CaseAligners::SideStripping);
        const auto get = [&, code = GetToothCode(nNumber)](int nSide) {
            return aligners.GetInterproximalValue(code, CaseAligners::SideStripping, nSide);
        };
        // Escape must drop this value, which the 0 expected of the distal side proves.
        Change(marker, "distal", "-0.25", Qt::Key_Escape);
        // Typed with a comma, which has to count as a decimal sign.
        Change(marker, "mesial", "-0,5", Qt::Key_Return);
        EXPECT_EQ(get(nMesial), -0.5f) << nNumber;
        EXPECT_EQ(get(3 - nMesial), 0) << nNumber;
    }

    const QPoint contact = FindMarker(35, CaseAligners::MinimumDistance);
    Change(contact, "distance", "1.25", Qt::Key_Return);
    EXPECT_NEAR(aligners.GetStrippingValue(GetToothCode(35)), 1.25, 0.1);
}

} // namespace
