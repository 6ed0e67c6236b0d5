#pragma once

namespace Kiru::Tabs
{

/// The key of a work tab, used as a plain int.
struct TabId {
    enum Value : int {
        Empty = 0, ///< the page without a tab
        ImportSTL = 1,
        LoadBracketIpa = 2,
        BracketPositioningIpa = 3,
        BracketAcceptingIpa = 4,
        WaferGenerationIpa = 5,
        CheckJigsIpa = 6,
        PlaneSections = 7,
        CutByContour = 8,
        AddSpoon = 10,
        CutByPlane = 11,
        AddHollow = 12,
        AddHoles = 13,
        Positioning = 14,
        Add3DText = 15,
        CuttingTool = 16,
        AddBase = 17,
        MeasurementFB = 18,
        MeasurementMD = 19,
        Measurements = 20,
        MeasurementsSetup = 21,
        Occlusion = 22,
        ToothSegmentation = 23,
        ExportJigsIpa = 24,
        ExportPrintings = 25,
        ExportZEV = 26,
        LoadZEV = 27, ///< a step that shows a file browser and no tab
        ModelGenerationThermal = 28,
        AlignersGenerator = 29,
        AlignersPlanning = 30,
        AlignersMerge = 31,
        AlignersSign = 32,
        AlignersExport = 33,
        AlignersCheckModel = 34,
    };
};

} // namespace Kiru::Tabs
