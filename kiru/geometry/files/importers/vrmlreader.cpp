/*
 * Turns the nodes of a VRML file into one polygon mesh. ReadVrml checks the header, has the text
 * parsed and hands the nodes to SceneReader, which walks them by the rules of their version:
 * VisitFirst passes one State along from node to node, while VisitSecond passes a matrix down and
 * gathers a State at each Shape. Both end in AddFaces, which places the points and appends the
 * faces. Visits and faces draw on one shared allowance. The spans in a State point into the nodes,
 * which must live until Read returns.
 */
#include "kiru/geometry/files/importers/polygonmesh.h"
#include "kiru/geometry/files/importers/textscanner.h"
#include "kiru/geometry/files/importers/vrmlnodes.h"
#include "kiru/geometry/files/readlimits.h"

#include <cmath>

namespace Kiru::Geometry::Importers
{

using Math::Matrix;
using Math::PointD;
using Numbers = std::span<const double>;

namespace
{

PointD GetPoint(Numbers numbers, const PointD& otherwise = {})
{
    // A longer list gives its first three numbers, which lets AddFaces step through the points
    // with subspan.
    return numbers.size() < 3 ? otherwise : PointD(numbers[0], numbers[1], numbers[2]);
}

Matrix GetShift(const PointD& way)
{
    Matrix shift;
    shift.m[12] = way.x;
    shift.m[13] = way.y;
    shift.m[14] = way.z;
    return shift;
}

/// An axis and an angle in radians.
Matrix GetTurn(Numbers numbers, double sign = 1)
{
    const PointD axis = GetUnit(GetPoint(numbers));
    Matrix turn;
    // With no angle or no axis there is nothing to turn about.
    if (numbers.size() < 4 || axis.LengthSquared() == 0)
        return turn;
    const double cosine = std::cos(numbers[3]);
    const double sine = sign * std::sin(numbers[3]);
    const PointD units[] = {{1, 0, 0}, {0, 1, 0}, {0, 0, 1}};
    for (size_t i = 0; i < 3; ++i) {
        // Rodrigues' formula gives the place that each unit vector is turned to. With the axis (0,
        // 0, 1) and a quarter turn, x goes to (0, 1, 0), which is stored in m[0] to m[2].
        const PointD column =
            units[i] * cosine + axis.Cross(units[i]) * sine + axis * (axis.Dot(units[i]) * (1 - cosine));
        turn.m[4 * i] = column.x;
        turn.m[4 * i + 1] = column.y;
        turn.m[4 * i + 2] = column.z;
    }
    return turn;
}

/// Of a Transform of either version, and of the nodes of version 1 that have one of its fields.
Matrix GetTransform(const VrmlNode& node)
{
    const PointD centre = GetPoint(node.GetNumbers("center"));
    // The field scale comes first, then scaleFactor, and without either the size stays as it is.
    const PointD factors =
        GetPoint(node.GetNumbers("scale"), GetPoint(node.GetNumbers("scaleFactor"), {1, 1, 1}));
    Matrix scale;
    scale.m[0] = factors.x;
    scale.m[5] = factors.y;
    scale.m[10] = factors.z;
    const Numbers orientation = node.GetNumbers("scaleOrientation");
    // The steps run from the outermost to the innermost: a point is first shifted by -centre, then
    // scaled along the turned axes, then rotated, and last shifted back and translated. Those last
    // two are neighbours, so they share one matrix. Another order would turn and scale about the
    // wrong place.
    Matrix m = GetShift(GetPoint(node.GetNumbers("translation")) + centre);
    for (const Matrix& next : {GetTurn(node.GetNumbers("rotation")), GetTurn(orientation), scale,
                               GetTurn(orientation, -1), GetShift(-centre)})
        m.Multiply(next);
    return m;
}

/// Of either version: a surface that isn't written as faces.
bool IsSolidBody(std::string_view type)
{
    constexpr std::string_view Types[] = {"Box",    "Cube",      "Cone",         "Cylinder",
                                          "Sphere", "Extrusion", "ElevationGrid"};
    return std::ranges::find(Types, type) != std::end(Types);
}

/// Normals, colours or texture coordinates, and how the corners come by theirs.
struct Attribute {
    enum Binding { Overall, PerFace, PerVertex };

    /// The corner is a place in the list of indices. Empty where the file has none for it.
    Numbers Get(size_t nWidth, size_t nFace, size_t nCorner, size_t nPoint) const
    {
        // Without a list of indices, a face or a point takes the entry of its own number.
        double index = binding == Overall ? 0 : static_cast<double>(binding == PerFace ? nFace : nPoint);
        // A list that begins with a negative number counts as no list, as does a place past its
        // end. Per vertex, the list runs beside coordIndex with its separators: for 0 1 2 -1 2 1
        // 3, the first corner of the second face is place 4 in both.
        if (const size_t nPlace = binding == PerFace ? nFace : nCorner;
            binding != Overall && nPlace < indices.size() && indices[0] >= 0)
            index = indices[nPlace];
        // Counted in whole entries: 12 values of width 3 make 4, and index 2 gives values 6 to 8.
        // A negative index, one too large or one that is not a number gives an empty span.
        const size_t nCount = values.size() / nWidth;
        return index >= 0 && index < static_cast<double>(nCount)
                   ? values.subspan(static_cast<size_t>(index) * nWidth, nWidth)
                   : Numbers();
    }

    Numbers values;
    Binding binding = PerVertex;
    Numbers indices{};
};

Attribute::Binding GetBinding(std::string_view name, Attribute::Binding otherwise)
{
    // Must be asked before the shorter PER_, which would take it for a binding by face. The ending
    // _INDEXED makes no difference here, because Get looks for the indices itself.
    if (name.starts_with("PER_VERTEX"))
        return Attribute::PerVertex;
    return name.starts_with("PER_") ? Attribute::PerFace : name == "OVERALL" ? Attribute::Overall : otherwise;
}

/// All that a set of faces needs beside its corners. In version 1 the nodes before it have left it.
struct State {
    // Apart from the matrix, a State holds only views and small values, so copying one at each
    // node copies no mesh data.
    Matrix matrix;
    Numbers points;
    Attribute normals;
    Attribute colours{{}, Attribute::Overall};
    Attribute texCoords;
    std::string_view texture;
    bool bClockwise = false;
};

class SceneReader
{
public:
    /// A node can be used any number of times, and so can those that use it: a few lines could ask for more
    /// than any memory holds.
    explicit SceneReader(std::string_view text)
        : text_(text), nAllowance_(std::min(4'000'000 + 8 * text.size(), 8 * MostFaces))
    {
    }

    PolygonMesh Read(const VrmlNode& file, bool bFirstVersion)
    {
        State state;
        // In version 1 all top nodes work on the same state, so what one sets holds for the next.
        // In version 2 each begins with a matrix of its own.
        for (const VrmlNode::Child& child : file.children)
            bFirstVersion ? VisitFirst(*child.pNode, state, 0) : VisitSecond(*child.pNode, {}, 0);
        // An attribute grows only when a corner has one, so it may end short of the last points.
        // Filled up here, it is either empty or complete: normals and colours by point, texture
        // coordinates by corner.
        if (!mesh_.normals.empty())
            mesh_.normals.resize(mesh_.points.size());
        if (!mesh_.colours.empty())
            mesh_.colours.resize(mesh_.points.size());
        if (!mesh_.texCoords.empty())
            mesh_.texCoords.resize(mesh_.corners.size());
        return std::move(mesh_);
    }

private:
    [[noreturn]] void Refuse(Fault fault, const VrmlNode& node) const
    {
        TextScanner(text_, node.nOffset).Refuse(fault);
    }

    void Spend(size_t nWork, const VrmlNode& node)
    {
        // Compared before subtracting, because an unsigned number would wrap around below zero.
        if (nWork > nAllowance_)
            Refuse(Fault::TooLarge, node);
        nAllowance_ -= nWork;
    }

    /// The children that are shown.
    std::span<const VrmlNode::Child> Enter(const VrmlNode& node, std::string_view choiceField, int nDepth)
    {
        constexpr size_t WorkOfNode = 16;
        constexpr double AllChildren = -3;
        // The parser's own limit isn't enough: a USE deep in the scene can bring in a node that is
        // itself deeply nested, and the two depths add up.
        if (nDepth > DeepestVrmlNode)
            Refuse(Fault::NestedTooDeeply, node);
        // The fixed part makes even an empty node cost something each time it is used. One with
        // two children costs 18.
        Spend(WorkOfNode + node.children.size(), node);
        const std::span children(node.children);
        // The first level of detail is the finest.
        if (node.type == "LOD")
            return children.first(std::min<size_t>(children.size(), 1));
        const Numbers choice = node.GetNumbers(choiceField);
        if (node.type != "Switch" || (!choice.empty() && choice[0] == AllChildren))
            return children;
        // Without a choice, or with one out of range, a Switch shows nothing. The negation also
        // catches what is not a number.
        if (choice.empty() || !(choice[0] >= 0 && choice[0] < static_cast<double>(children.size())))
            return {};
        return children.subspan(static_cast<size_t>(choice[0]), 1);
    }

    void NoteOmission(const FormatError& reason)
    {
        // Only the first reason is kept.
        if (mesh_.omission.empty())
            mesh_.omission = reason.what();
    }

    void VisitFirst(const VrmlNode& node, State& state, int nDepth)
    {
        const std::string_view type = node.type;
        // Taken before the children, which change the state itself. A node that isn't a separator
        // lets their changes flow on to the nodes after it.
        const State before = state;
        for (const VrmlNode::Child& child : Enter(node, "whichChild", nDepth))
            VisitFirst(*child.pNode, state, nDepth + 1);

        if (type == "Separator" || type == "WWWAnchor" || type == "LOD") {
            state = before;
        } else if (type == "TransformSeparator") {
            // Only the place is restored; materials, coordinates and bindings set inside stay in
            // force.
            state.matrix = before.matrix;
        } else if (type == "Transform" || type == "Translation" || type == "Rotation" || type == "Scale") {
            state.matrix.Multiply(GetTransform(node));
        } else if (const Numbers entries = node.GetNumbers("matrix");
                   type == "MatrixTransform" && entries.size() == 16) {
            Matrix m;
            std::ranges::copy(entries, m.m.begin());
            state.matrix.Multiply(m);
        } else if (type == "Coordinate3") {
            state.points = node.GetNumbers("point");
        } else if (type == "Normal") {
            state.normals.values = node.GetNumbers("vector");
        } else if (type == "NormalBinding") {
            state.normals.binding = GetBinding(node.GetWord("value"), Attribute::PerVertex);
        } else if (type == "Material") {
            state.colours.values = node.GetNumbers("diffuseColor");
        } else if (type == "MaterialBinding") {
            state.colours.binding = GetBinding(node.GetWord("value"), Attribute::Overall);
        } else if (type == "TextureCoordinate2") {
            state.texCoords.values = node.GetNumbers("point");
        } else if (type == "Texture2") {
            state.texture = node.GetWord("filename");
        } else if (type == "ShapeHints") {
            state.bClockwise = node.GetWord("vertexOrdering") == "CLOCKWISE";
        } else if (type == "IndexedFaceSet") {
            // The indices belong to this face set alone. They are set even when the field is
            // missing, since the state may still hold those of the set before.
            state.normals.indices = node.GetNumbers("normalIndex");
            state.colours.indices = node.GetNumbers("materialIndex");
            state.texCoords.indices = node.GetNumbers("textureCoordIndex");
            AddFaces(node, state);
        } else if (type == "WWWInline") {
            NoteOmission(FormatError::About(Fault::InOtherFile, node.GetWord("name")));
        } else if (IsSolidBody(type)) {
            NoteOmission(FormatError(Fault::OtherShapes));
        }
    }

    // The matrix is a copy, so a Transform moves what is below it and not its neighbours.
    void VisitSecond(const VrmlNode& node, Matrix matrix, int nDepth)
    {
        if (node.type == "Transform")
            matrix.Multiply(GetTransform(node));
        for (const auto& [field, pChild] : Enter(node, "whichChoice", nDepth)) {
            // Other children, such as geometry and appearance, are looked up by name below.
            if (field == "children" || field == "choice" || field == "level")
                VisitSecond(*pChild, matrix, nDepth + 1);
        }
        if (node.type == "Inline")
            NoteOmission(FormatError::About(Fault::InOtherFile, node.GetWord("url")));
        const VrmlNode& faces = node.GetChild("geometry");
        if (IsSolidBody(faces.type))
            NoteOmission(FormatError(Fault::OtherShapes));
        if (node.type != "Shape" || faces.type != "IndexedFaceSet")
            return;
        const VrmlNode& appearance = node.GetChild("appearance");
        // GetChild searches these lists from the start, so their length is paid for with each use
        // of the Shape.
        Spend(faces.children.size() + appearance.children.size(), node);
        const auto getBinding = [&](std::string_view field) {
            return faces.GetWord(field) == "FALSE" ? Attribute::PerFace : Attribute::PerVertex;
        };
        State state{matrix,
                    faces.GetChild("coord").GetNumbers("point"),
                    {faces.GetChild("normal").GetNumbers("vector"), getBinding("normalPerVertex"),
                     faces.GetNumbers("normalIndex")},
                    {faces.GetChild("color").GetNumbers("color"), getBinding("colorPerVertex"),
                     faces.GetNumbers("colorIndex")},
                    {faces.GetChild("texCoord").GetNumbers("point"), Attribute::PerVertex,
                     faces.GetNumbers("texCoordIndex")},
                    appearance.GetChild("texture").GetWord("url"),
                    faces.GetWord("ccw") == "FALSE"};
        // Without colours of its own, the whole set takes the one of its material.
        if (state.colours.values.empty())
            state.colours = {appearance.GetChild("material").GetNumbers("diffuseColor"), Attribute::Overall};
        AddFaces(faces, state);
    }

    void AddFaces(const VrmlNode& node, const State& state)
    {
        const Numbers indices = node.GetNumbers("coordIndex");
        const size_t nPoints = state.points.size() / 3;
        // Paid before anything is appended. The name of the texture counts too, because it is
        // copied for each set.
        Spend(nPoints + indices.size() + state.texture.size(), node);
        // The indices of a set start at 0, but its points follow those of earlier sets. With 100
        // points already there, index 2 becomes 102.
        const size_t nBase = mesh_.points.size();
        for (size_t i = 0; i < nPoints; ++i)
            mesh_.points.emplace_back(GetPoint(state.points.subspan(3 * i)) * state.matrix);

        // Row i of the matrix is where unit vector i is taken, without the translation.
        const auto getAxis = [&](size_t i) { return GetPoint(Numbers(state.matrix.m).subspan(4 * i)); };
        // These take a normal where the matrix takes its surface.
        const PointD across[] = {getAxis(1).Cross(getAxis(2)), getAxis(2).Cross(getAxis(0)),
                                 getAxis(0).Cross(getAxis(1))};
        // This is the sign of the determinant. A scale of (-1, 1, 1) gives -1: the cross products
        // then point the wrong way, and the corners run the other way round.
        const bool bMirrored = across[0].Dot(getAxis(0)) < 0;
        const auto addCorner = [&](size_t nFace, size_t nCorner) {
            // Negative indices end a face and never get here. What is not a number does, and the
            // negated comparison refuses it.
            if (!(indices[nCorner] < static_cast<double>(nPoints)))
                Refuse(Fault::NoSuchVertex, node);
            const auto nPoint = static_cast<size_t>(indices[nCorner]);
            mesh_.corners.push_back(static_cast<uint32_t>(nBase + nPoint));
            if (const Numbers n = state.normals.Get(3, nFace, nCorner, nPoint); !n.empty()) {
                // Points were all added above, so this does its work at the first corner that has
                // a normal and nothing after that.
                mesh_.normals.resize(mesh_.points.size());
                const PointD normal = GetUnit(across[0] * n[0] + across[1] * n[1] + across[2] * n[2]);
                // Corners that share a point add up their normals, while for colours the last
                // corner wins.
                mesh_.normals[nBase + nPoint] += Math::Vector(bMirrored ? -normal : normal);
            }
            if (const Numbers rgb = state.colours.Get(3, nFace, nCorner, nPoint); !rgb.empty()) {
                mesh_.colours.resize(mesh_.points.size());
                mesh_.colours[nBase + nPoint] = MakeColour(rgb[0], rgb[1], rgb[2]);
            }
            if (const Numbers uv = state.texCoords.Get(2, nFace, nCorner, nPoint); !uv.empty()) {
                // The corner has just been added, so the last element is its own; corners before
                // it without coordinates get default ones.
                mesh_.texCoords.resize(mesh_.corners.size());
                mesh_.texCoords.back() = {static_cast<float>(uv[0]), static_cast<float>(uv[1])};
            }
        };

        const size_t nFirstPolygon = mesh_.ends.size();
        // A negative index ends a face; the last one needs none.
        for (size_t nBegin = 0, nEnd = 0; nBegin < indices.size(); nBegin = ++nEnd) {
            // For 0 1 2 -1 2 1 3 the faces are places 0 to 2 and 4 to 6: nBegin steps over the
            // separator, and the end of the list closes the second.
            while (nEnd < indices.size() && !(indices[nEnd] < 0))
                ++nEnd;
            // Clockwise faces and mirrored ones are read backwards; where both hold, they cancel
            // out. Places 4, 5, 6 then come as 6, 5, 4. It is the place that is turned round and
            // not the index, so normals, colours and texture coordinates stay with their corners.
            for (size_t i = nBegin; i < nEnd; ++i)
                addCorner(mesh_.ends.size() - nFirstPolygon,
                          state.bClockwise != bMirrored ? nBegin + nEnd - 1 - i : i);
            mesh_.EndPolygon();
        }
        if (!state.texture.empty() && !state.texCoords.values.empty())
            mesh_.textures.push_back({std::string(state.texture), nFirstPolygon, mesh_.ends.size()});
    }

    std::string_view text_;
    // What is left of the work that the file may ask for. A text of 1,000,000 bytes starts with
    // 12,000,000, unless 8 * MostFaces is less.
    size_t nAllowance_;
    PolygonMesh mesh_;
};

} // namespace

PolygonMesh ReadVrml(std::string_view bytes)
{
    std::string storage;
    const std::string_view text = DecodeText(bytes, storage);
    TextScanner in(text);
    // The header begins with #, so the parser, which starts again at the top of the text, passes
    // over it as a comment.
    in.FindWord();
    const bool bVrml = in.ReadWord() == "#VRML";
    const std::string_view version = in.ReadWord();
    if (!bVrml || (!version.starts_with("V1") && !version.starts_with("V2")))
        in.Refuse(Fault::OtherFormat);
    // The nodes are a temporary that lives until Read has returned, and the mesh holds its own
    // copies of the names.
    return SceneReader(text).Read(ParseVrmlNodes(text).front(), version.starts_with("V1"));
}

} // namespace Kiru::Geometry::Importers
