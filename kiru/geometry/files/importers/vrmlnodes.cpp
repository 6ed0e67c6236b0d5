/*
 * Parses VRML text into a flat deque of nodes that point to each other. Parser takes one token at
 * a time; ReadBody sorts it mostly by its first character and calls ReadNode for a nested node,
 * which calls ReadBody again. Pointers to nodes stay valid because a deque doesn't move its
 * elements when it grows at the end. Types, field names and words are views, so the text must
 * outlive the nodes.
 */
#include "kiru/geometry/files/importers/vrmlnodes.h"

#include "kiru/geometry/files/importers/textscanner.h"

#include <algorithm>

namespace Kiru::Geometry::Importers
{

namespace
{

constexpr std::string_view NumberFields[] = {
    "point",       "coordIndex",   "vector",        "normalIndex",   "color",
    "colorIndex",  "diffuseColor", "materialIndex", "texCoordIndex", "textureCoordIndex",
    "translation", "rotation",     "scale",         "scaleFactor",   "scaleOrientation",
    "center",      "matrix",       "whichChoice",   "whichChild"};

bool IsBlank(char c)
{
    // VRML lets a comma stand wherever a blank may.
    return static_cast<unsigned char>(c) <= ' ' || c == ',';
}

bool IsBracket(char c)
{
    return c == '{' || c == '}' || c == '[' || c == ']';
}

bool BeginsNumber(char c)
{
    return (c >= '0' && c <= '9') || c == '-' || c == '+' || c == '.';
}

class Parser
{
public:
    explicit Parser(std::string_view text) : text_(text) {}

    std::deque<VrmlNode> Parse()
    {
        // The file itself is the body at depth 0, the one depth where the end of the text ends a
        // body and a closing brace is refused.
        ReadBody(nodes_.emplace_back(), 0);
        return std::move(nodes_);
    }

private:
    [[noreturn]] void Refuse(Fault fault) const { TextScanner(text_, nAt_).Refuse(fault); }

    /// The first character of the next token; 0 at the end.
    char Peek()
    {
        while (nAt_ < text_.size()) {
            if (text_[nAt_] == '#')
                nAt_ = std::min(text_.find_first_of("\r\n", nAt_), text_.size());
            else if (IsBlank(text_[nAt_]))
                ++nAt_;
            else
                return text_[nAt_];
        }
        return 0;
    }

    /// A bracket, a word, or a string with its quotation marks. There must be one.
    std::string_view ReadToken()
    {
        const char first = Peek();
        if (first == 0)
            Refuse(Fault::EndsEarly);
        const size_t nBegin = nAt_++;
        if (first == '"') {
            // A backslash takes the next character with it, so an escaped quotation mark doesn't
            // end the string. If the backslash is the last character, nAt_ passes the end, hence
            // the >= below.
            for (; nAt_ < text_.size() && text_[nAt_] != '"'; ++nAt_)
                nAt_ += text_[nAt_] == '\\';
            if (nAt_ >= text_.size()) {
                // Back to the opening quotation mark, so that the error names the line where the
                // string began.
                nAt_ = nBegin;
                Refuse(Fault::EndsEarly);
            }
            ++nAt_;
        } else if (!IsBracket(first)) {
            while (nAt_ < text_.size() && !IsBlank(text_[nAt_]) && !IsBracket(text_[nAt_]) &&
                   text_[nAt_] != '#' && text_[nAt_] != '"')
                ++nAt_;
        }
        return text_.substr(nBegin, nAt_ - nBegin);
    }

    /// One token, or a bracket with all that is in it.
    void SkipValue()
    {
        // A plain token leaves the depth at 0 and ends the loop at once. For [ 1 [ 2 ] ] the depth
        // goes 1, 1, 2, 2, 1, 0.
        int64_t nDepth = 0;
        do {
            const char c = ReadToken()[0];
            nDepth += (c == '[' || c == '{') - (c == ']' || c == '}');
        } while (nDepth > 0);
    }

    /// How many values follow a keyword that says nothing of shapes; 0 for other words.
    static int CountSkipped(std::string_view word)
    {
        // ROUTE is followed by a source, TO and a target; PROTO by a name, a bracketed interface
        // and a body.
        return word == "ROUTE" || word == "PROTO" || word == "EXTERNPROTO" ? 3 : 0;
    }

    const VrmlNode* ReadNode(std::string_view type, int nDepth)
    {
        if (nDepth > DeepestVrmlNode)
            Refuse(Fault::NestedTooDeeply);
        VrmlNode& node = nodes_.emplace_back();
        node.type = type;
        node.nOffset = nAt_;
        if (ReadToken() != "{")
            Refuse(Fault::UnexpectedText);
        ReadBody(node, nDepth);
        return &node;
    }

    /// Which words are fields and which their values shows in how they are written, so no node has to be
    /// known.
    void ReadBody(VrmlNode& node, int nDepth)
    {
        std::string_view field;
        // Where the numbers of the current field go. Null when the field isn't one of
        // NumberFields, and its numbers are then passed over without being parsed. The elements of
        // a map don't move, so the pointer survives the adding of other fields.
        std::vector<double>* pNumbers = nullptr;
        while (nDepth > 0 || Peek() != 0) {
            const std::string_view token = ReadToken();
            const char first = token[0];
            if (BeginsNumber(first)) {
                if (pNumbers && !ParseNumber(token, pNumbers->emplace_back()))
                    Refuse(Fault::NumberExpected);
            } else if (first == '}' && nDepth > 0) {
                return;
            } else if (first == '{' || first == '}') {
                Refuse(Fault::UnexpectedText);
            } else if (IsBracket(first)) {
                continue;
            } else if (const int nSkipped = CountSkipped(token)) {
                for (int i = 0; i < nSkipped; ++i)
                    SkipValue();
            } else if (token == "DEF") {
                const std::string_view name = ReadToken();
                const VrmlNode* pChild = ReadNode(ReadToken(), nDepth + 1);
                // Entered only when the node is complete: a USE inside it can't find it, so
                // following children never leads in a circle. A later DEF of the same name takes
                // over for the USEs after it.
                named_[name] = pChild;
                node.children.push_back({field, pChild});
            } else if (token == "USE") {
                // A script may name a node that it stands in.
                if (const auto found = named_.find(ReadToken()); found != named_.end())
                    node.children.push_back({field, found->second});
            } else if (first != '"' && Peek() == '{') {
                node.children.push_back({field, ReadNode(token, nDepth + 1)});
            } else if (double number; pNumbers && ParseNumber(token, number)) {
                // Not a number, or infinity: the numbers after it keep their places.
                pNumbers->push_back(number);
            } else if (first >= 'a' && first <= 'z' && field != "filename") {
                field = token;
                const bool bKept = std::ranges::find(NumberFields, field) != std::end(NumberFields);
                // A field that is written twice starts empty again instead of adding to its first
                // numbers.
                pNumbers = bKept ? &(node.fields[field] = {}).numbers : nullptr;
            } else if (pNumbers && !pNumbers->empty()) {
                // Passing over a stray word among numbers would shift those after it to wrong
                // places.
                Refuse(Fault::NumberExpected);
            } else {
                std::string_view& word = node.fields[field].word;
                if (word.empty())
                    word = first == '"' ? token.substr(1, token.size() - 2) : token;
                // The one string that version 1 lets begin like a field.
                if (field == "filename")
                    field = {};
            }
        }
    }

    std::string_view text_;
    size_t nAt_ = 0;
    std::deque<VrmlNode> nodes_;
    std::map<std::string_view, const VrmlNode*> named_;
};

} // namespace

std::span<const double> VrmlNode::GetNumbers(std::string_view field) const
{
    const auto found = fields.find(field);
    return found == fields.end() ? std::span<const double>() : found->second.numbers;
}

std::string_view VrmlNode::GetWord(std::string_view field) const
{
    const auto found = fields.find(field);
    return found == fields.end() ? std::string_view() : found->second.word;
}

const VrmlNode& VrmlNode::GetChild(std::string_view field) const
{
    // Static, so the reference stays valid and calls can be chained through children that don't
    // exist.
    static const VrmlNode none;
    const auto found = std::ranges::find(children, field, &Child::field);
    return found == children.end() ? none : *found->pNode;
}

std::deque<VrmlNode> ParseVrmlNodes(std::string_view text)
{
    // Moving the deque out of the parser keeps its elements where they are, so the pointers
    // between nodes still hold.
    return Parser(text).Parse();
}

} // namespace Kiru::Geometry::Importers
