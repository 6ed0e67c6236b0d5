#pragma once

#include <cstdint>
#include <iosfwd>
#include <string>

/// Texts of the case files, and conversions between the kinds of string. In a stream, a text is a 32-bit
/// count followed by its bytes, or by one 32-bit code point for each character.
namespace StringUtils
{

/// All of these return whether the stream is still sound. A text that ends early fails the stream and leaves
/// the output as it was.
bool WriteStringToStream(std::ostream& out, const std::string& text);
bool WriteUcs4StringToStream(std::ostream& out, const std::wstring& text);
/// Reads 8-bit text up to its first zero byte; what follows that is skipped.
bool ReadStringFromStream(std::istream& in, std::wstring& out);
/// The same for a caller that has read the length.
bool ReadStringFromStream(std::istream& in, uint32_t nLength, std::wstring& out);
/// Keeps every byte, zeros too.
bool ReadRawStringFromStream(std::istream& in, std::string& out);
bool ReadUcs4StringFromStream(std::istream& in, std::wstring& out);
/// One number for each character, whatever size a wide one has here. What is no code point becomes U+FFFD.
std::u32string ToUcs4(const std::wstring& text);
std::wstring FromUcs4(const std::u32string& codePoints);

/// What the writers above write, to sum up the length of a chunk beforehand.
uint32_t GetStringStreamSize(const std::string& text);
uint32_t GetUcs4StringStreamSize(const std::wstring& text);

/// The 8-bit texts of the case files are Windows-1250, or UTF-8 where that lacks a character. Reading takes
/// what is valid UTF-8 as that; writing chooses so that the text reads back the same. Both end at a zero.
std::wstring FromLocal8Bit(const std::string& text);
std::string ToLocal8Bit(const std::wstring& text);
std::string ToUtf8(const std::wstring& text);

/// Fixed notation in the user's locale.
std::wstring NumberToWString(float fValue, int nDecimals);
std::string NumberToString(float fValue, int nDecimals);

} // namespace StringUtils
