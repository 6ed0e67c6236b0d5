/*
 * Drives the history of the editor with random loads, edits, undos and redos, and compares the
 * case each time with a text that was recorded when it was last in that state. Describe() makes
 * the text, states_ keeps one for each undo step, and nState_ is the index of the one that should
 * hold now. Load() begins the list anew, Edit() cuts off what could have been redone and appends,
 * and UndoOrRedo() moves the index along with the history. The random numbers depend on the test
 * parameter alone, so a run can be repeated.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/importsettings.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historystack.h"
#include "kiru/math/md5.h"
#include "kiru/studies/study.h"
#include "tests/support/fixtures/surfaces.h"
#include "tests/velmora/editortest.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/workflow.h"

#include <QTest>

#include <numeric>
#include <random>
#include <sstream>

using namespace Kiru;
using namespace Kiru::Controller;
using History::HistoryStack;

namespace
{

/// The history at work in the real editor, in an order that nobody has thought of. Each step has to lead to
/// exactly what was there before it, whatever was loaded, replaced or thrown away meanwhile.
class HistoryOrderTest : public Fixtures::EditorTest, public testing::WithParamInterface<unsigned>
{
protected:
    HistoryOrderTest() : random_(GetParam())
    {
        Fixtures::WriteStl(Fixtures::JawScan(1000, true), Path(L"upper.stl"));
        Fixtures::WriteStl(Fixtures::JawScan(1000, false), Path(L"lower.STL"));
        editor.Start();
        // EXPECT and not ASSERT, because a fatal assertion returns from its function, which
        // googletest doesn't allow in a constructor.
        EXPECT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
        EXPECT_TRUE(files.LoadMandibleFile(Path(L"lower.STL")));
        // The saved case is what Load() opens later as one of its choices.
        files.GetStudy()->SetModelFilePath(Path(L"case.qz7"), nullptr, true);
        EXPECT_TRUE(files.GetStudy()->Save());
        states_ = {Describe()};
    }

    // Gives 0 to nCount - 1, so Pick(6) ends at 5. The count must be above zero, as it is the
    // divisor.
    int Pick(int nCount) { return static_cast<int>(random_() % static_cast<unsigned>(nCount)); }

    std::string Describe() const
    {
        std::ostringstream text;
        text << "step " << Workflow::GetInstance()->GetCurrentStepIndex();
        const Geometry::Geometry* pCase = files.GetGeometry();
        if (!pCase)
            return text.str();
        text << " position " << pCase->currentPositionId << " selected " << pCase->parameters.bObjectSelected
             << pCase->parameters.nSelectedObject << '/' << pCase->parameters.nSelectedGroup;
        for (const auto& pGroup : pCase->vGroups)
            text << "\ngroup " << pGroup->parameters.id << pGroup->parameters.visible;
        for (const Geometry::GeometryObject* pObject : pCase->vObjects) {
            const auto& own = pObject->parameters;
            // The address is part of the text: undoing a removal has to bring back the very same
            // object, not an equal copy, or later commands that refer to it would miss it.
            text << '\n'
                 << pObject << ' ' << pObject->typeCode << " colour " << own.colour.GetRGB() << " shown "
                 << own.visible << " group " << own.groupId << " faces " << pObject->GetFaceCount()
                 << " mesh "
                 << Math::MD5::HexDigest(
                        reinterpret_cast<const char*>(pObject->vecVertices.data()),
                        static_cast<int>(pObject->vecVertices.size() * sizeof(Geometry::Vertex)))
                 << " at";
            // A stream writes six significant digits by default, so the tiny rounding errors of
            // moving there and back mostly don't show.
            for (const double m : own.matrix.m)
                text << ' ' << m;
        }
        return text.str();
    }

    /// Another case is open, or another jaw is in it: the history begins anew.
    void Load()
    {
        switch (Pick(6)) {
        case 0:
            EXPECT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
            break;
        case 1:
            EXPECT_TRUE(files.LoadMandibleFile(Path(L"lower.STL")));
            break;
        case 2:
            EXPECT_TRUE(files.LoadFile(Path(L"case.qz7")));
            break;
        case 3:
            files.RemoveMaxilla();
            break;
        case 4:
            files.RemoveMandible();
            break;
        default:
            files.NewStudy();
        }
        // Or the key of the next step would ask for it.
        editor.TypeBarcode();
        EXPECT_FALSE(HistoryStack::Instance()->CanUndo());
        EXPECT_FALSE(HistoryStack::Instance()->CanRedo());
        // Taken after the barcode has been typed, so that the first state includes whatever that
        // changed.
        states_ = {Describe()};
        nState_ = 0;
    }

    // Finds out from the command id whether the edit left a step in the history. An edit that
    // changed nothing, or that isn't recorded, leaves the list as it is.
    void Edit()
    {
        auto* pHistory = HistoryStack::Instance();
        const uint32_t nBefore = pHistory->GetTopCommandId();
        Geometry::Geometry* pCase = files.GetGeometry();
        if (pCase && !pCase->vObjects.empty())
            Edit(*pCase,
                 *pCase->vObjects[static_cast<size_t>(Pick(static_cast<int>(pCase->vObjects.size())))]);
        const uint32_t nNow = pHistory->GetTopCommandId();
        if (nNow == 0 || nNow == nBefore)
            return;
        // A new step throws away those that could be redone. With five states and index 2, the
        // index becomes 3, states 0 to 2 are kept and the new one is appended as number 3.
        states_.resize(++nState_);
        states_.push_back(Describe());
    }

    void Edit(Geometry::Geometry& document, Geometry::GeometryObject& object)
    {
        // The last part is 1, so the way is never zero and a move does move something.
        const Math::Vector way(static_cast<float>(Pick(5)), static_cast<float>(Pick(5)), 1);
        switch (Pick(11)) {
        case 0:
            object.SetColorWithHistory({static_cast<float>(Pick(10)) / 10, 0, 0, 1}, nullptr, true);
            break;
        case 1:
            object.Translate(way, true, nullptr, false);
            break;
        case 2: {
            // Both moves of all objects go into one set, because Edit() appends a single state for
            // the whole action. As separate steps they would leave states_ too short.
            History::CommandsSet scope(true);
            const float angles[3] = {0, 0, 10};
            for (Geometry::GeometryObject* pObject : document.vObjects) {
                pObject->Rotate(angles, true, &scope, false);
                pObject->Translate(way, true, &scope, false);
            }
            break;
        }
        case 3:
            object.SetVisible(!object.parameters.visible, nullptr, true);
            break;
        case 4:
            document.SelectGeometryObject(static_cast<uint32_t>(object.typeCode));
            break;
        case 5:
            // Unlike the loads in Load(), this one goes through the document and counts as an edit
            // that can be undone.
            document.LoadMaxillaSTL(Path(L"upper.stl"), {}, nullptr);
            break;
        case 6:
            document.RemoveGeometryObjectOfType(static_cast<uint32_t>(object.typeCode), nullptr);
            break;
        case 7:
            // Goes back and forth between 1 and 2; from any other position it goes to 1.
            document.SelectPosition(document.currentPositionId == 1 ? 2 : 1, nullptr);
            break;
        case 8:
            GroupAll(document);
            break;
        case 9: {
            std::vector<uint32_t> faces(20);
            std::iota(faces.begin(), faces.end(), 0);
            document.GetSelection()->SetBrushType(Geometry::SphereBrush);
            object.SetFacesMarked(faces, true);
            document.GetSelection()->RemoveSelectedFaces();
            break;
        }
        default:
            editor.Press(Pick(2) == 0 ? Qt::Key_Left : Qt::Key_Right);
        }
    }

    // Puts all objects into one new group as a single undo step. It does nothing once there is a
    // group, so the fixed id 7 isn't given twice.
    static void GroupAll(Geometry::Geometry& document)
    {
        if (!document.vGroups.empty())
            return;
        auto pSet = std::make_unique<History::HistorySet>();
        const auto pGroup = Utils::MakeRef<Geometry::GeometryGroup>(&document);
        pGroup->parameters.id = 7;
        pGroup->AddObserver(&document);
        for (Geometry::GeometryObject* pObject : document.vObjects) {
            // Has to come before the id is overwritten, or the undo would return to the new group
            // instead of the old one.
            pObject->RecordState(pSet.get());
            pObject->GetGroupIdRef() = 7;
        }
        document.vGroups.push_back(pGroup);
        pSet->Add(std::make_unique<History::Geometry::HistoryCommandGeometryGroup>(pSet.get(), History::Added,
                                                                                   &document, pGroup));
        // The change has been made by hand above; the set just records it.
        HistoryStack::Instance()->AddSet(std::move(pSet));
    }

    // Goes one to six steps in one direction and stops early where the history ends. Before each
    // step the history must agree with the list about what is possible: with four states and index
    // 3 it can undo but not redo.
    void UndoOrRedo()
    {
        auto* pHistory = HistoryStack::Instance();
        const bool bUndo = Pick(2) == 0;
        for (int n = Pick(6); n >= 0; --n) {
            ASSERT_EQ(pHistory->CanUndo(), nState_ > 0);
            ASSERT_EQ(pHistory->CanRedo(), nState_ + 1 < states_.size());
            if (!(bUndo ? pHistory->CanUndo() : pHistory->CanRedo()))
                return;
            bUndo ? pHistory->Undo() : pHistory->Redo();
            bUndo ? --nState_ : ++nState_;
            ASSERT_EQ(Describe(), states_[nState_]);
        }
    }

    Fixtures::Editor editor;
    FileControler& files = *FileControler::GetInstance();

private:
    std::mt19937 random_;
    /// After each undo step of the history, the first one before them all.
    std::vector<std::string> states_;
    // Index into states_ of what the editor shows now; it stays below the size of the list.
    size_t nState_ = 0;

protected:
    void Act()
    {
        // Of twenty numbers, 0 loads, 1 to 12 edit and 13 to 19 undo or redo. Without objects
        // there is little to edit, so 0 to 9 load then.
        const int nAction = Pick(20);
        if (nAction == 0 || (!files.HasObjects() && nAction < 10))
            Load();
        else if (nAction < 13)
            Edit();
        else
            UndoOrRedo();
    }
};

TEST_P(HistoryOrderTest, EveryStepLeadsBackToWhatWasThere)
{
    // A fatal failure leaves just the function it happens in, hence the check here. After one, the
    // list and the history no longer match and further steps would tell nothing.
    for (int i = 0; i < 150 && !HasFatalFailure(); ++i) {
        SCOPED_TRACE(i);
        Act();
    }
}

// The end of the range is left out, so the seeds are 1, 2 and 3.
INSTANTIATE_TEST_SUITE_P(Seeds, HistoryOrderTest, testing::Range(1u, 4u));

} // namespace
