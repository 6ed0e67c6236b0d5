#pragma once

#include <deque>
#include <map>
#include <span>
#include <string_view>
#include <vector>

namespace Kiru::Geometry::Importers
{

/// A node of either version of VRML. Its texts point into the file.
struct VrmlNode {
    struct Field {
        std::vector<double> numbers;
        /// Its first string or constant.
        std::string_view word;
    };
    /// With the field that came before it, which in version 1 means nothing.
    struct Child {
        std::string_view field;
        const VrmlNode* pNode;
    };

    /// Empty where there is no such field.
    std::span<const double> GetNumbers(std::string_view field) const;
    std::string_view GetWord(std::string_view field) const;
    /// A node without anything where there is none.
    const VrmlNode& GetChild(std::string_view field) const;

    std::string_view type;
    /// Where it begins in the file.
    size_t nOffset = 0;
    std::map<std::string_view, Field> fields;
    /// A node that is used again is the child of several; none is its own.
    std::vector<Child> children;
};

/// No scene comes near, and the stack holds so many calls.
constexpr int DeepestVrmlNode = 200;

/// All nodes of the text, the first being the file itself. Prototypes and routes are passed over, and of the
/// numbers only those of shapes and their places are kept. Throws a FormatError.
std::deque<VrmlNode> ParseVrmlNodes(std::string_view text);

} // namespace Kiru::Geometry::Importers
