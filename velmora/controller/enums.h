#pragma once

/// The pages of the shell.
namespace Kiru::Enums
{

/// What stands beside the work tab: one of the layouts of 3D views, or a page where files are chosen.
enum ViewEnum : int {
    FileBrowser = 0,
    FileBrowserSecondMode = 1,
    One = 3,
    Four = 4,
    Double = 5,
    RevDouble = 6,
    RevRotDouble = 7,
    ModelFileDialog = 8,
    Occlusion = 9,
    Aligner = 10,
    SingleFileDialog = 11,
};

/// The pages of the main window.
enum ScreenEnum : int {
    StartScreen = 0,
    Workspace = 1,
};

} // namespace Kiru::Enums
