# What can't be tried under Wine.
set(untried
    # A disk that is full.
    FullDisk.* ReplacingFile.OneByteTooLittleRoom* ExportToSTL.AFailureLeavesTheOldFile WholeStudyTest.FailedSave*
    # Servers and programs that the tests make with commands of Linux.
    AccountTest.* APIUtilsTest.* EmailIUtilsTest.* ImageDownloaderTest.* SampleRoad.* ServiceTest.* UpdateTest.*
    UpdaterTest.* UploaderTest.*
    # A home folder that moves while the program runs, and a system that speaks Polish.
    ApplicationSettingsTest.* ZebrisTest.*
    # They take too long there.
    WholeStudyTest.DamagedFile* WholeStudyTest.FileThatIsCut* *Monkey*)
