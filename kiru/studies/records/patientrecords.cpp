/*
 * Describes the chunks of the patient's records as tables of rows, and sets what a new record
 * starts with. The records built on Form hand it their table, by which it sizes its fields and
 * later reads and writes them. Order and count of the rows are thus the layout of the file: a
 * change to either shifts all that follows. The tables are constants because a form keeps only a
 * span of them, not a copy.
 */
#include "kiru/studies/records/patientrecords.h"

#include <QCoreApplication>

namespace Kiru::Studies
{

namespace
{

using enum FormRow::Kind;

/// One value for each tooth.
constexpr uint32_t Table = 32;

/// After the title.
constexpr FormRow DoctorInterviewRows[] = {
    {Date, 1},
    {Value, 2},
    {Text, 1},
    {Value, Table + 1},
    {Text, 1},
    {Value, 1},
    {Text, 1},
    {Value, 1},
    {Text, 1},
    {Value, 1},
    {Text, 1},
    {Value, 2},
    {Text, 1},
    {Value, 4},
    {Text, 1},
    {Value, 1},
    {Text, 1},
    {Text, 2, 0x1b51},
    {Value, 1, 0x1b52},
    {Text, 1, 0x1b52},
    {Value, 1, 0x1b52},
    {Text, 1, 0x1b52},
    {WideFlag, 2, 0x1b52},
    {Value, Table, 0x1b52},
    {WideFlag, 4, 0x1b52},
    {Text, 1, 0x1b52},
    {Date, 1, 0x1b52},
    {Value, 2 * Table, 0x1b53},
};

/// After the title.
constexpr FormRow DiagnosticRows[] = {
    {Text, 1, 0x1d51}, {Date, 1},      {Value, 2}, {WideFlag, 1}, {Value, 1}, {WideFlag, 1},
    {Value, 1},        {WideFlag, 1},  {Value, 1}, {WideFlag, 1}, {Value, 1}, {WideFlag, 1},
    {Value, 38},       {WideFlag, 13}, {Value, 5}, {WideFlag, 5}, {Value, 1}, {WideFlag, 1},
    {Value, 2},        {WideFlag, 3},  {Value, 1}, {WideFlag, 2}, {Value, 7},
};

// A first id holds for its own row alone. A chunk older than 0x1b11 goes without {Value, 6,
// 0x1b11}, but the {Value, 19} right after it is transferred all the same.
constexpr FormRow CardRows[] = {
    {Text, 3},        {Value, 1},        {Date, 1},          {Text, 8},      {Value, 4},     {Text, 8},
    {Value, 1},       {Text, 2},         {Value, 1},         {ByteFlag, 1},  {Text, 2},      {Value, 1},
    {ByteFlag, 13},   {Text, 2},         {Value, 6},         {ByteFlag, 25}, {Text, 1},      {ByteFlag, 7},
    {Text, 1},        {ByteFlag, 1},     {Value, 3},         {Text, 1},      {Value, 1},     {Text, 1},
    {Value, 2},       {Text, 1},         {Value, 2},         {Text, 1},      {Value, 1},     {Text, 1},
    {Value, 10},      {Text, 1},         {Value, 1},         {Text, 1},      {Value, 1},     {Text, 1},
    {Value, 4},       {Text, 1},         {Value, 3},         {Text, 1},      {Picture, 1},   {Value, 9},
    {Picture, 1},     {Value, 4},        {ByteFlag, 11},     {Value, 2},     {ByteFlag, 7},  {Value, 2},
    {Value, 16 * 12}, {UnusedByte, 38},  {Text, 260},        {Value, 12},    {ByteFlag, 1},  {Value, 2},
    {ByteFlag, 2},    {Value, 1},        {ByteFlag, 1},      {Value, 1},     {ByteFlag, 12}, {Text, 1},
    {ByteFlag, 2},    {Text, 1},         {ByteFlag, 6},      {Value, 2},     {ByteFlag, 7},  {Value, 1},
    {ByteFlag, 2},    {Value, 1},        {ByteFlag, 2},      {Value, 2},     {ByteFlag, 17}, {Value, 2},
    {ByteFlag, 8},    {Date, 1},         {Value, 1},         {ByteFlag, 11}, {Text, 1},      {ByteFlag, 1},
    {Text, 1},        {Date, 1},         {Value, 37},        {ByteFlag, 3},  {Value, 2},     {ByteFlag, 3},
    {Value, 3},       {ByteFlag, 6},     {Value, 6, 0x1b11}, {Value, 19},    {Text, 114},    {Date, 6},
    {Text, 78},       {Value, 1},        {Text, 2},          {Date, 1},      {Time, 1},      {ByteFlag, 50},
    {Text, 20},       {Date, 1, 0x1b13},
};

// Looked up each time a record is made, so the title follows the translation installed at that
// moment and not a later change of language.
std::wstring GetDoctorInterviewTitle()
{
    return QCoreApplication::translate("QLabel", "Doctor interview").toStdWString();
}

} // namespace

// From 29 February, addYears gives 28 February, as there is no leap year two years later.
PersonalInformation::PersonalInformation()
    : dates{QDate(), QDate::currentDate(), QDate::currentDate().addYears(2)}
{
}

Interview::Interview()
{
    // Asked once, so that the three numbers belong to the same day even around midnight. The
    // members have no initialisers of their own and would be indeterminate without this.
    const QDate today = QDate::currentDate();
    Day = static_cast<uint32_t>(today.day());
    Month = static_cast<uint32_t>(today.month());
    Year = static_cast<uint32_t>(today.year());
}

DoctorInterview::DoctorInterview() : Form(DoctorInterviewRows), Title(GetDoctorInterviewTitle())
{
    // This replaces the vector that the form has sized, so it needs as many entries as the rows
    // have dates: one from {Date, 1} and one from {Date, 1, 0x1b52}. With fewer, Transfer would
    // index past the end.
    vDates = {QDate::currentDate(), QDate::currentDate().addDays(5)};
}

DoctorInterviewWithLists::DoctorInterviewWithLists()
    : Title(GetDoctorInterviewTitle()), Date(QDate::currentDate())
{
}

Diagnostic::Diagnostic()
    : Form(DiagnosticRows), Title(QCoreApplication::translate("QLabel", "Diagnostic").toStdWString())
{
    // One entry, for the single date row of the table.
    vDates = {QDate::currentDate()};
}

RusianData::RusianData() : Form(CardRows)
{
    // The last date is the only field of the row from 0x1b13 on, so an older chunk leaves it at
    // today. The ten dates before it start as null.
    vDates.back() = QDate::currentDate();
}

} // namespace Kiru::Studies
