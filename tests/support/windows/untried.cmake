# What can't be tried under Wine.
set(untried
    # A disk that is full.
    FullDisk.* ReplacingFile.OneByteTooLittleRoom* ExportToSTL.AFailureLeavesTheOldFile WholeStudyTest.FailedSave*
    # Servers that the tests make with commands of Linux, and files that they read with them.
    AccountTest.* APIUtilsTest.* EmailIUtilsTest.* ImageDownloaderTest.* SampleRoad.* ServiceTest.* UpdateTest.*
    UpdaterTest.* UploaderTest.* MergerTest.TheArchiveHolds* ReportTest.*
    # A home folder that moves while the program runs, and a system that speaks Polish.
    ApplicationSettingsTest.* ZebrisTest.*
    # They take too long there.
    ModelFileTest.DamagedFile* WholeStudyTest.DamagedFile* WholeStudyTest.FileThatIsCut* *Monkey*)
