#pragma once

#include "tests/velmora/aligners/sixsteps.h"
#include "velmora/controller/workflowtype.h"

namespace Kiru::Fixtures
{

/// The usual way through one of the five workflows, on the sample cases, which lie in the test's folder.
class RoadTest : public SixStepsTest, public testing::WithParamInterface<Controller::WorkflowType>
{
public:
    static std::string GetName(const testing::TestParamInfo<ParamType>& info);

protected:
    ~RoadTest() override;

    /// Coarse jaws of which only the front teeth are known: every step is quick on them. With a patient, the
    /// names of the files begin with his.
    void WriteSmallSamples(const QString& patient = {}, int nTriangles = 20000);
    /// Ends the editor without a word, and starts another.
    void Restart(QList<Editor::Answer> answers = {});
    /// From the start screen to the first step.
    void ChooseWork();
    static size_t GetStepCount();
    /// What the current step is there for; in the last one that writes the files. Some go on by themselves.
    void Work();
    /// Does the current step's work and goes to the next step.
    void Advance();
    /// The files that the last step has written are there and whole. Returns those for the service.
    QStringList ExpectFiles();

    /// In the chart of the teeth: the ends of its width, and its anatomical points or only so many.
    void MarkTooth(int nNumber, size_t nBracketPoints = 3);

    /// The teeth of the samples, and whose they are.
    Dentition teeth;
    QString patient;

private:
    void LoadScans();
    void WorkOnPrintModels();
    void WorkOnDiagnostics();
    void WorkOnBonding();
    void WorkOnThermoforming();
    void WorkOnAligners();
};

/// As they stand on the start screen.
inline constexpr Controller::WorkflowType AllWorkflows[] = {
    Controller::WorkflowPrintModels, Controller::WorkflowDiagnostics, Controller::WorkflowIpa,
    Controller::WorkflowThermal, Controller::WorkflowAligners};

} // namespace Kiru::Fixtures
