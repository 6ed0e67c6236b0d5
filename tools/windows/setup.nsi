; The installer, for one user and without an administrator's rights. tools/build-windows names the version, the folder
; with the files, the list of them and the program to write.
;   VelmoraSetup-3.0.0.14.exe [/S] [/D=folder]
; With /S it asks nothing. It ends with 2 when the editor is still open after ten minutes.
Unicode true
Target amd64-unicode
!include MUI2.nsh
!include LogicLib.nsh
!include FileFunc.nsh

!define PUBLISHER "Brisvane"
!define UNINSTALL "Software\Microsoft\Windows\CurrentVersion\Uninstall\Velmora"

Name "Velmora"
OutFile "${PROGRAM}"
BrandingText "Velmora ${VERSION}"
RequestExecutionLevel user
; Its pages are drawn sharp on an enlarged screen.
ManifestDPIAware true
SetCompressor /SOLID lzma
InstallDir "$LOCALAPPDATA\Programs\Velmora"
InstallDirRegKey HKCU "${UNINSTALL}" "InstallLocation"
VIProductVersion "${VERSION}"
VIAddVersionKey /LANG=0 "ProductName" "Velmora"
VIAddVersionKey /LANG=0 "CompanyName" "${PUBLISHER}"
VIAddVersionKey /LANG=0 "FileDescription" "Velmora"
VIAddVersionKey /LANG=0 "FileVersion" "${VERSION}"
VIAddVersionKey /LANG=0 "LegalCopyright" "${PUBLISHER}"

!define MUI_ICON "${ICON}"
!define MUI_UNICON "${ICON}"
!define MUI_FINISHPAGE_RUN "$INSTDIR\velmora.exe"
!insertmacro MUI_PAGE_DIRECTORY
!insertmacro MUI_PAGE_INSTFILES
!insertmacro MUI_PAGE_FINISH
!insertmacro MUI_UNPAGE_CONFIRM
!insertmacro MUI_UNPAGE_INSTFILES

!macro Speak LANGUAGE OPEN
    !insertmacro MUI_LANGUAGE "${LANGUAGE}"
    LangString EditorIsOpen ${LANG_${LANGUAGE}} "${OPEN}"
!macroend
!insertmacro Speak English "Velmora is still open. Save your case and close it, then press Retry."
!insertmacro Speak Polish "Velmora jest nadal otwarta. Zapisz przypadek i zamknij program, a potem naciśnij Ponów próbę."
!insertmacro Speak Italian "Velmora è ancora aperto. Salvare il caso e chiuderlo, poi premere Riprova."
!insertmacro Speak Arabic "لا يزال Velmora مفتوحًا. احفظ الحالة وأغلق البرنامج، ثم اضغط على إعادة المحاولة."
!insertmacro Speak Russian "Velmora ещё открыта. Сохраните случай и закройте программу, затем нажмите «Повтор»."
!insertmacro Speak Ukrainian "Velmora ще відкрита. Збережіть випадок і закрийте програму, потім натисніть «Повторити»."
!insertmacro Speak Slovak "Velmora je stále otvorená. Uložte prípad a zatvorte program, potom stlačte Znova."
!insertmacro Speak Czech "Velmora je stále otevřená. Uložte případ a program zavřete, potom stiskněte Opakovat."
!insertmacro Speak Danish "Velmora er stadig åben. Gem din sag og luk programmet, og tryk derefter på Prøv igen."
!insertmacro Speak Vietnamese "Velmora vẫn đang mở. Hãy lưu ca và đóng chương trình, rồi nhấn Thử lại."
!insertmacro Speak French "Velmora est encore ouvert. Enregistrez votre cas et fermez-le, puis appuyez sur Recommencer."
!insertmacro Speak Spanish "Velmora sigue abierto. Guarde el caso y ciérrelo; después pulse Reintentar."
!insertmacro Speak Turkish "Velmora hâlâ açık. Vakayı kaydedip programı kapatın, sonra Yeniden Dene'ye basın."
!insertmacro Speak German "Velmora ist noch geöffnet. Speichern Sie den Fall und schließen Sie das Programm, dann klicken Sie auf Wiederholen."

; Nobody can write to a program that runs.
!macro WaitForEnd PREFIX
Function ${PREFIX}WaitForEnd
    StrCpy $1 0
    ${Do}
        ${IfNot} ${FileExists} "$INSTDIR\$0"
            Return
        ${EndIf}
        ClearErrors
        FileOpen $2 "$INSTDIR\$0" a
        ${IfNot} ${Errors}
            FileClose $2
            Return
        ${EndIf}
        ; The updater that has started this installer ends by itself within seconds.
        ${If} $1 > 12
        ${AndIfNot} ${Silent}
            MessageBox MB_RETRYCANCEL|MB_ICONEXCLAMATION "$(EditorIsOpen)" IDRETRY +2
            Quit
        ${ElseIf} $1 > 1200
            SetErrorLevel 2
            Quit
        ${EndIf}
        IntOp $1 $1 + 1
        Sleep 500
    ${Loop}
FunctionEnd

; The uploader is in the tray from morning to evening. What it was sending goes again when the editor next starts it.
Function ${PREFIX}EndPrograms
    StrCpy $0 "velmora.exe"
    Call ${PREFIX}WaitForEnd
    StrCpy $0 "velmora_updater.exe"
    Call ${PREFIX}WaitForEnd
    nsExec::Exec '"$SYSDIR\taskkill.exe" /F /IM brvupload.exe'
    Pop $0
    StrCpy $0 "brvupload.exe"
    Call ${PREFIX}WaitForEnd
FunctionEnd
!macroend
!insertmacro WaitForEnd ""
!insertmacro WaitForEnd "un."

Section
    Call EndPrograms
    SetOutPath "$INSTDIR"
    File /r "${FILES}\*"
    WriteUninstaller "$INSTDIR\uninstall.exe"
    CreateShortcut "$SMPROGRAMS\Velmora.lnk" "$INSTDIR\velmora.exe"

    WriteRegStr HKCU "${UNINSTALL}" "DisplayName" "Velmora"
    WriteRegStr HKCU "${UNINSTALL}" "Publisher" "${PUBLISHER}"
    WriteRegStr HKCU "${UNINSTALL}" "DisplayVersion" "${VERSION}"
    WriteRegStr HKCU "${UNINSTALL}" "DisplayIcon" "$INSTDIR\velmora.exe"
    WriteRegStr HKCU "${UNINSTALL}" "InstallLocation" "$INSTDIR"
    WriteRegStr HKCU "${UNINSTALL}" "UninstallString" '"$INSTDIR\uninstall.exe"'
    WriteRegStr HKCU "${UNINSTALL}" "QuietUninstallString" '"$INSTDIR\uninstall.exe" /S'
    WriteRegDWORD HKCU "${UNINSTALL}" "NoModify" 1
    WriteRegDWORD HKCU "${UNINSTALL}" "NoRepair" 1
    ${GetSize} "$INSTDIR" "/S=0K" $0 $1 $2
    WriteRegDWORD HKCU "${UNINSTALL}" "EstimatedSize" $0

    ; The editor is of use without the invented cases.
    ExecWait '"$INSTDIR\velmora_samples.exe"'
SectionEnd

; The user's cases stay.
Section Uninstall
    Call un.EndPrograms
    ; What the uploader and the updater leave when they are ended or have done their work.
    Delete "$TEMP\61BB200D-3579-453e-9050-Velmora"
    Delete "$PROFILE\61BB200D-3579-453e-9050-Velmora"
    Delete "$DOCUMENTS\Velmora\upgrade\Velmorainstall.exe"
    Delete "$DOCUMENTS\Velmora\upgrade\updater.lock"
    RMDir "$DOCUMENTS\Velmora\upgrade"
    !include "${REMOVAL}"
    Delete "$INSTDIR\uninstall.exe"
    RMDir "$INSTDIR"
    Delete "$SMPROGRAMS\Velmora.lnk"
    DeleteRegKey HKCU "${UNINSTALL}"
SectionEnd
