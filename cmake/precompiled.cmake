# Most of the time of a build goes into the headers of the standard library, Qt and GoogleTest. Four sets of them are
# compiled once and shared by all targets. They hold what most files use and no more: a large set takes each file
# longer to load than a small one saves it.
set(precompiled_plain algorithm array atomic cmath cstdint cstring functional limits map memory numbers numeric optional
    set span string unordered_map utility vector)
set(precompiled_core ${precompiled_plain} mutex QCoreApplication QDebug QImage QString)
set(precompiled_widgets ${precompiled_core} QApplication QBoxLayout QLabel QMessageBox QPushButton QWidget)
set(precompiled_tests ${precompiled_core} random QApplication QDir QFile QTemporaryDir QTimer QWidget gtest/gtest.h
    gmock/gmock.h)

# Widgets wait for the user, and tests for the code that they try: neither gains from the optimiser what it costs.
set(precompiled_widgets_options -O1)
set(precompiled_tests_options -O0)

# Qt's headers look at these, so they must be the same wherever a set is used.
add_compile_definitions(QT_CORE_LIB QT_GUI_LIB QT_WIDGETS_LIB QT_NO_DEBUG)
add_compile_options(-fPIC)

if(CMAKE_CXX_COMPILER_ID STREQUAL Clang)
    # CMake would name the header once more, in a form in which the cache doesn't know the path of the tree.
    set(CMAKE_CXX_COMPILE_OPTIONS_USE_PCH -Xclang -include-pch -Xclang <PCH_FILE>)
endif()

function(use_precompiled target set)
    set(owner precompiled_${set})
    if(NOT TARGET ${owner})
        set(source ${CMAKE_BINARY_DIR}/precompiled.cpp)
        file(CONFIGURE OUTPUT ${source} CONTENT "")
        add_library(${owner} OBJECT ${source})
        target_link_libraries(${owner} PRIVATE Qt5::Widgets)
        if(set STREQUAL tests)
            target_link_libraries(${owner} PRIVATE GTest::gmock)
        endif()
        target_compile_options(${owner} PRIVATE ${${owner}_options})
        list(TRANSFORM ${owner} REPLACE "(.+)" "<\\1>" OUTPUT_VARIABLE headers)
        target_precompile_headers(${owner} PRIVATE ${headers})
        # It names the paths of its own tree, so the cache must not hand it to another one.
        set_target_properties(${owner} PROPERTIES CXX_COMPILER_LAUNCHER "")
        foreach(suffix gch pch)
            file(CONFIGURE OUTPUT CMakeFiles/${owner}.dir/cmake_pch.hxx.${suffix}.sum
                CONTENT "${headers} ${Qt5_VERSION} ${GTest_VERSION}" @ONLY)
        endforeach()
    endif()
    target_compile_options(${target} PRIVATE ${${owner}_options})
    target_precompile_headers(${target} REUSE_FROM ${owner})
endfunction()
