#include "kiru/geometry/cuts/caseholder.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/importsettings.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/mesh/boxhierarchy.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/surface/meshparts.h"
#include "tests/support/fixtures/picture.h"
#include "velmora/components/tabscontainer.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/autosave.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/tabprototype.h"

#include <QApplication>
#include <QCommandLineParser>
#include <QElapsedTimer>
#include <QFileInfo>
#include <QMessageBox>
#include <QTemporaryDir>
#include <QTimer>

#include <clocale>
#include <cmath>
#include <cstdio>
#include <ctime>
#include <limits>

/// Does to two scans what Auto does, up to the drains, and measures what comes out.
namespace Kiru
{
namespace
{

using namespace Controller;
using Math::Point;
using Math::PointD;

/// As the user counts them.
enum Step : int { Contour = 3, Form, Planes, Hollow, Holes };

Fixtures::Surface GetSurface(const Geometry::GeometryObject& object)
{
    Fixtures::Surface surface;
    for (const Geometry::Vertex& vertex : object.vecVertices)
        surface.points.push_back(vertex.ptPosition);
    for (const Geometry::Face& face : object.vecFaces)
        surface.faces.push_back({static_cast<int>(face.nVertices[0]), static_cast<int>(face.nVertices[1]),
                                 static_cast<int>(face.nVertices[2])});
    return surface;
}

/// In cubic millimetres, what lies in the solid more than once, or less than not at all.
double GetFoldVolume(const Fixtures::Surface& surface)
{
    constexpr double Spacing = 0.15;
    PointD low(1e9, 1e9, 0), high(-1e9, -1e9, 0);
    for (const Point& p : surface.points) {
        low = {std::min<double>(low.x, p.x), std::min<double>(low.y, p.y), 0};
        high = {std::max<double>(high.x, p.x), std::max<double>(high.y, p.y), 0};
    }
    // Off any flat side.
    low = low - PointD(0.0712345, 0.0812345, 0);
    const int nx = static_cast<int>((high.x - low.x) / Spacing) + 2;
    const int ny = static_cast<int>((high.y - low.y) / Spacing) + 2;
    std::vector<std::vector<std::pair<float, int>>> columns(static_cast<size_t>(nx) * ny);
    for (const auto& f : surface.faces) {
        const PointD a(surface.points[f[0]]), b(surface.points[f[1]]), c(surface.points[f[2]]);
        const double area = (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);
        if (area == 0)
            continue;
        const int x0 = std::max(0, int((std::min({a.x, b.x, c.x}) - low.x) / Spacing));
        const int x1 = std::min(nx - 1, int((std::max({a.x, b.x, c.x}) - low.x) / Spacing) + 1);
        const int y0 = std::max(0, int((std::min({a.y, b.y, c.y}) - low.y) / Spacing));
        const int y1 = std::min(ny - 1, int((std::max({a.y, b.y, c.y}) - low.y) / Spacing) + 1);
        for (int x = x0; x <= x1; ++x) {
            for (int y = y0; y <= y1; ++y) {
                const double px = low.x + x * Spacing, py = low.y + y * Spacing;
                const double u = ((b.x - px) * (c.y - py) - (b.y - py) * (c.x - px)) / area;
                const double v = ((c.x - px) * (a.y - py) - (c.y - py) * (a.x - px)) / area;
                const double w = 1 - u - v;
                if (u < 0 || v < 0 || w < 0)
                    continue;
                columns[static_cast<size_t>(x) * ny + y].emplace_back(
                    static_cast<float>(u * a.z + v * b.z + w * c.z), area > 0 ? 1 : -1);
            }
        }
    }
    double length = 0;
    for (auto& column : columns) {
        std::sort(column.begin(), column.end());
        int depth = 0;
        for (size_t i = 0; i + 1 < column.size(); ++i) {
            depth += column[i].second;
            if (depth > 1 || depth < 0)
                length += column[i + 1].first - column[i].first;
        }
    }
    return length * Spacing * Spacing;
}

double GetDistance(const Point& at, const PointD& a, const PointD& b, const PointD& c)
{
    const PointD p(at), ab = b - a, ac = c - a, ap = p - a;
    const double d1 = ab.Dot(ap), d2 = ac.Dot(ap);
    if (d1 <= 0 && d2 <= 0)
        return ap.Length();
    const PointD bp = p - b;
    const double d3 = ab.Dot(bp), d4 = ac.Dot(bp);
    if (d3 >= 0 && d4 <= d3)
        return bp.Length();
    const double vc = d1 * d4 - d3 * d2;
    if (vc <= 0 && d1 >= 0 && d3 <= 0)
        return (ap - ab * (d1 / (d1 - d3))).Length();
    const PointD cp = p - c;
    const double d5 = ab.Dot(cp), d6 = ac.Dot(cp);
    if (d6 >= 0 && d5 <= d6)
        return cp.Length();
    const double vb = d5 * d2 - d1 * d6;
    if (vb <= 0 && d2 >= 0 && d6 <= 0)
        return (ap - ac * (d2 / (d2 - d6))).Length();
    const double va = d3 * d6 - d5 * d4;
    if (va <= 0 && d4 - d3 >= 0 && d5 - d6 >= 0)
        return (bp - (c - b) * ((d4 - d3) / (d4 - d3 + d5 - d6))).Length();
    const double sum = va + vb + vc;
    return (ap - ab * (vb / sum) - ac * (vc / sum)).Length();
}

/// How far a point is from a surface.
class DistanceTo
{
public:
    explicit DistanceTo(const Fixtures::Surface& surface) : surface_(surface)
    {
        std::vector<Math::BoundingBox> boxes;
        for (const auto& f : surface.faces) {
            const Point &a = surface.points[f[0]], &b = surface.points[f[1]], &c = surface.points[f[2]];
            Math::BoundingBox box;
            box.ptMin = {std::min({a.x, b.x, c.x}), std::min({a.y, b.y, c.y}), std::min({a.z, b.z, c.z})};
            box.ptMax = {std::max({a.x, b.x, c.x}), std::max({a.y, b.y, c.y}), std::max({a.z, b.z, c.z})};
            boxes.push_back(box);
        }
        boxes_ = Mesh::BoxHierarchy(boxes);
    }
    double operator()(const Point& p, double farthest = 1e9) const
    {
        for (double reach = std::min(1.0, farthest);; reach = std::min(2 * reach, farthest)) {
            double best = reach;
            boxes_.Visit(
                [&](const Math::BoundingBox& box) {
                    const auto outside = [](float low, float v, float high) {
                        return static_cast<double>(std::max({low - v, v - high, 0.0f}));
                    };
                    const PointD d(outside(box.ptMin.x, p.x, box.ptMax.x),
                                   outside(box.ptMin.y, p.y, box.ptMax.y),
                                   outside(box.ptMin.z, p.z, box.ptMax.z));
                    return d.LengthSquared() < best * best;
                },
                [&](uint32_t f) {
                    const auto& c = surface_.faces[f];
                    best = std::min(best, GetDistance(p, PointD(surface_.points[c[0]]),
                                                      PointD(surface_.points[c[1]]),
                                                      PointD(surface_.points[c[2]])));
                });
            if (best < reach || reach >= farthest)
                return best;
        }
    }

private:
    const Fixtures::Surface surface_;
    Mesh::BoxHierarchy boxes_;
};

/// The part with the largest box is the outside, the others are cavities.
std::pair<Fixtures::Surface, Fixtures::Surface> Separate(const Geometry::GeometryObject& object,
                                                         int& nCavities)
{
    const std::vector<uint32_t> parts = Geometry::NumberParts(object.vecFaces, object.GetVertexCount());
    const Fixtures::Surface all = GetSurface(object);
    std::vector<double> areas;
    for (size_t f = 0; f < parts.size(); ++f) {
        areas.resize(std::max<size_t>(areas.size(), parts[f] + 1));
        const auto& c = all.faces[f];
        areas[parts[f]] +=
            (all.points[c[1]] - all.points[c[0]]).Cross(all.points[c[2]] - all.points[c[0]]).Length();
    }
    const auto outer = static_cast<uint32_t>(std::max_element(areas.begin(), areas.end()) - areas.begin());
    nCavities = static_cast<int>(areas.size()) - 1;
    std::pair<Fixtures::Surface, Fixtures::Surface> result;
    result.first.points = result.second.points = all.points;
    for (size_t f = 0; f < parts.size(); ++f)
        (parts[f] == outer ? result.first : result.second).faces.push_back(all.faces[f]);
    return result;
}

Point GetMiddle(const Fixtures::Surface& surface, size_t f)
{
    const auto& c = surface.faces[f];
    return (surface.points[c[0]] + surface.points[c[1]] + surface.points[c[2]]) / 3.0f;
}

void MeasureWall(const Geometry::GeometryObject& object, const std::string& name)
{
    int cavities = 0;
    const auto [outside, cavity] = Separate(object, cavities);
    const DistanceTo distance(outside);
    std::vector<double> walls;
    for (size_t f = 0; f < cavity.faces.size(); ++f) {
        walls.push_back(distance(GetMiddle(cavity, f)));
        walls.push_back(distance(cavity.points[cavity.faces[f][0]]));
    }
    std::sort(walls.begin(), walls.end());
    if (walls.empty()) {
        std::printf("%-22s hollow  NO CAVITY\n", name.c_str());
        return;
    }
    const auto at = [&](double part) { return walls[static_cast<size_t>(part * (walls.size() - 1))]; };
    std::printf("%-22s hollow  cavities %d  wall %.2f %.2f %.2f %.2f %.2f  volume %.0f of %.0f\n",
                name.c_str(), cavities, at(0), at(0.01), at(0.5), at(0.99), at(1), Examine(cavity).fVolume,
                -Examine(outside).fVolume);
}

/// What has gone of the outside but for the base, and how near the drains come to it.
void MeasureDrains(const Geometry::GeometryObject& hollow, const Geometry::GeometryObject& drained,
                   const std::string& name)
{
    int cavities = 0;
    const Fixtures::Surface before = Separate(hollow, cavities).first, after = GetSurface(drained);
    const DistanceTo distance(after);
    const float base = hollow.IsLowerJawObject() ? hollow.boundBox.ptMin.z : hollow.boundBox.ptMax.z;
    double lost = 0, opened = 0;
    Fixtures::Surface rest = before;
    rest.faces.clear();
    for (size_t f = 0; f < before.faces.size(); ++f) {
        const Point middle = GetMiddle(before, f);
        const auto& c = before.faces[f];
        const bool bBase = std::abs(middle.z - base) < 0.01f;
        if (!bBase)
            rest.faces.push_back(c);
        if (distance(middle, 0.05) < 0.01)
            continue;
        const double area = (before.points[c[1]] - before.points[c[0]])
                                .Cross(before.points[c[2]] - before.points[c[0]])
                                .Length() /
                            2;
        (bBase ? opened : lost) += area;
    }
    // The walls of the drains are new.
    const DistanceTo toRest(rest), toBefore(GetSurface(hollow));
    double nearest = 99;
    for (const Point& p : after.points) {
        if (std::abs(p.z - base) > 0.5f && toBefore(p, 0.05) > 0.01)
            nearest = std::min(nearest, toRest(p, 5));
    }
    const Fixtures::SurfaceFacts facts = Examine(after);
    int shells = 0;
    Separate(drained, shells);
    std::printf(
        "%-22s drained %s  parts %d  pierced %.2f mm2  beside the drains %.2f  folds %.2f  genus %d\n",
        name.c_str(), facts.IsSolid() ? "solid" : "OPEN", shells + 1, lost, nearest, GetFoldVolume(after),
        1 - (static_cast<int>(after.points.size()) - facts.nFaces / 2) / 2);
}

} // namespace
} // namespace Kiru

int main(int argc, char* argv[])
{
    using namespace Kiru;
    std::setvbuf(stdout, nullptr, _IOLBF, 0);
    const QTemporaryDir home;
    for (const char* name : {"HOME", "XDG_RUNTIME_DIR", "XDG_CONFIG_HOME"})
        qputenv(name, home.path().toLocal8Bit());
    if (qEnvironmentVariableIsEmpty("DISPLAY"))
        qputenv("QT_QPA_PLATFORM", "offscreen");
    const QApplication application(argc, argv);
    std::setlocale(LC_NUMERIC, "C");

    // Nobody is there to read them.
    QTimer messages;
    QObject::connect(&messages, &QTimer::timeout, [] {
        if (auto* pBox = qobject_cast<QMessageBox*>(QApplication::activeModalWidget())) {
            std::printf("MESSAGE: %s\n", qPrintable(pBox->text().replace('\n', ' ')));
            pBox->accept();
        }
    });
    messages.start(100);

    QCommandLineParser parser;
    parser.addOption({"thickness", "", "mm", "3"});
    parser.addOption({"tilt", "", "x,y,z", "0,0,0"});
    parser.addOption({"pictures", "", "folder"});
    parser.addOption({"base", "The base of the diagnostic models instead."});
    parser.addPositionalArgument("scans", "upper.stl lower.stl, or one of them");
    parser.process(application);

    ApplicationSettings& s = *ApplicationSettings::GetInstance();
    s.PrintingsAutoMode_RemoveSmallObjects = s.PrintingsAutoMode_FillSmallHoles =
        s.PrintingsAutoMode_AlignEdges = true;
    s.PrintingsAutoMode_AddForms = s.PrintingsAutoMode_CutByPlanes = s.PrintingsAutoMode_CreateHollow = true;
    s.PrintingsAutoMode_CutHoles = s.PrintingsAutoMode_Cut3DText = true;

    FileControler* pFiles = FileControler::GetInstance();
    pFiles->NewStudy()->AddGeometry();
    pFiles->SetModelNames("u", "l");
    Geometry::Geometry& document = *pFiles->GetGeometry();
    const QStringList tilt = parser.value("tilt").split(',');
    Math::Matrix turn;
    turn.RotateX(tilt.value(0).toFloat());
    turn.RotateY(tilt.value(1).toFloat());
    turn.RotateZ(tilt.value(2).toFloat());
    bool bUpper = false, bLower = false;
    QString title;
    for (const QString& path : parser.positionalArguments()) {
        const bool bThisUpper = path.contains("upper");
        (bThisUpper ? bUpper : bLower) = true;
        title += (title.isEmpty() ? "" : "+") + QFileInfo(path).baseName();
        if (!(bThisUpper ? document.LoadMaxillaSTL(path.toStdWString(), {}, nullptr)
                         : document.LoadMandibleSTL(path.toStdWString(), {}, nullptr))) {
            std::printf("%s can't be read\n", qPrintable(path));
            return 1;
        }
    }
    document.TransformMeshes(turn, bUpper, bLower, nullptr);
    ApplyToController::GetInstance()->SetAvailableJaws(bUpper, bLower);

    const auto getName = [&](const Geometry::GeometryObject& object) {
        return title.toStdString() + (object.IsLowerJawObject() ? ":l" : ":u") +
               (parser.isSet("tilt") ? "/" + parser.value("tilt").toStdString() : "");
    };
    if (parser.isSet("base")) {
        document.GetHolder().ResetHolderClipPlanes();
        document.GetHolder().CalculaterHolderClipPlanes();
        std::wstring failure;
        if (!document.GetHolder().BuildHolder(Geometry::HolderSteps::All(), failure))
            std::printf("%-22s NO BASE: %ls\n", qPrintable(title), failure.c_str());
        for (const Geometry::GeometryObject* pObject : document.vObjects) {
            const Fixtures::Surface model = GetSurface(*pObject);
            const Fixtures::SurfaceFacts facts = Examine(model);
            if (parser.isSet("pictures"))
                SavePicture(model, (parser.value("pictures") + "/base.png").toStdWString()),
                    WriteStl(model, (parser.value("pictures") + "/base.stl").toStdWString());
            std::printf("%-22s base %s parts %d folds %.2f\n", getName(*pObject).c_str(),
                        facts.IsSolid() ? "solid" : "OPEN", facts.nParts, GetFoldVolume(model));
        }
        pFiles->CloseStudy();
        return 0;
    }

    Workflow& workflow = *Workflow::GetInstance();
    Components::TabsContainer tabs{nullptr};
    workflow.SetType(WorkflowPrintModels);
    workflow.CreateSteps();
    workflow.GoToStep(Contour - 1);
    Tabs::GetHollowParameters()->fThickness = parser.value("thickness").toFloat();
    Tabs::GetHollowParameters()->fHoleHeight = parser.value("thickness").toFloat() + 1.5f;

    std::vector<Geometry::GeometryObjectRef> hollow;
    for (int step = Contour; step <= Holes; ++step) {
        QElapsedTimer timer;
        timer.start();
        const std::clock_t work = std::clock();
        if (!TabsController::GetInstance()->RunAutomatically()) {
            std::printf("%-22s STOPPED at step %d\n", qPrintable(title), step);
            return 1;
        }
        const auto took = timer.elapsed();
        const auto worked = 1000 * (std::clock() - work) / CLOCKS_PER_SEC;
        const auto& objects = document.vObjects;
        for (size_t i = 0; i < objects.size(); ++i) {
            const std::string name = getName(*objects[i]);
            if (step == Form || step == Planes)
                std::printf("%-22s %s folds %.2f  (%d ms)\n", name.c_str(),
                            step == Form ? "form   " : "planes ", GetFoldVolume(GetSurface(*objects[i])),
                            int(took));
            if (step == Hollow)
                MeasureWall(*objects[i], name);
            if (step == Holes)
                MeasureDrains(*hollow[i], *objects[i], name);
            if (parser.isSet("pictures"))
                SavePicture(GetSurface(*objects[i]),
                            (parser.value("pictures") + "/" +
                             QString::fromStdString(name).replace('/', '_').replace(':', '_') + "_" +
                             QString::number(step) + ".png")
                                .toStdWString());
        }
        std::printf("%-22s step %d took %d ms, on all cores %d\n", qPrintable(title), step, int(took),
                    int(worked));
        hollow.assign(objects.begin(), objects.end());
        if (step == Holes)
            break;
        workflow.Next();
        DiscardAutoSave();
    }
    pFiles->CloseStudy();
    return 0;
}
