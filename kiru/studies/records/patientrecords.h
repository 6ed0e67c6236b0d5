#pragma once

#include "kiru/studies/records/form.h"

#include <array>
#include <optional>

/// What a practice has noted about the patient. It comes with a study file and goes into the next one; no
/// screen shows it.
namespace Kiru::Studies
{

struct PersonalInformation {
    PersonalInformation();

    std::array<std::wstring, 12> texts;
    /// None, today and two years from now at first.
    std::array<QDate, 3> dates;
    /// Encoded, as the file has it.
    std::optional<std::string> Picture;
    bool bFlag = false;
};

struct StudyInformation {
    std::array<std::wstring, 6> texts;
    QDate date;
    QTime time;
};

struct InterviewQuestion {
    std::array<std::wstring, 3> texts;
};

struct Interview {
    /// Of today.
    Interview();

    // Numbers as they were read, whether they make a date or not.
    uint32_t Day;
    uint32_t Month;
    uint32_t Year;
    std::wstring Title;
    /// Set when its lowest byte is 1.
    uint32_t nFlag = 0;
    std::vector<InterviewQuestion> Questions;
};

/// Its second date is five days from now in chunks too old to have it.
struct DoctorInterview : Form {
    DoctorInterview();

    std::wstring Title;
};

struct DoctorInterviewEntry {
    std::array<std::wstring, 2> texts;
    uint32_t Value = 0;
};

struct DoctorInterviewWithLists {
    DoctorInterviewWithLists();

    std::wstring Title;
    QDate Date;
    std::array<std::wstring, 10> texts;
    std::array<uint32_t, 3> values{};
    std::array<uint32_t, 32> table{};
    std::array<std::vector<DoctorInterviewEntry>, 3> lists;
};

struct Diagnostic : Form {
    Diagnostic();

    std::wstring Title;
};

/// The patient card. Its form leaves out some of the chunk, so it is saved as the bytes that it came in.
struct RusianData : Form {
    RusianData();

    uint32_t nChunkId = 0;
    std::string payload;
};

} // namespace Kiru::Studies
