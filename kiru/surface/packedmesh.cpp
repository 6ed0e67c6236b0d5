/*
 * Stores a mesh as its differences from a model that it shares with others. Vertices and faces
 * become runs of consecutive records of the model, and whatever isn't identical there is kept
 * whole, together with its place in the mesh. FindVertices matches the vertices first, because
 * faces are looked up by the model's numbers of their corners. Where this saves too little, the
 * mesh becomes its own model with a single run, so Unpack works the same way for both. Unpack
 * copies the runs and then writes the kept records over them, which gives back the order of the
 * mesh.
 */
#include "kiru/surface/packedmesh.h"

#include "kiru/surface/distinctpoints.h"

#include <algorithm>
#include <cstring>
#include <numeric>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

constexpr uint32_t None = 0xFFFFFFFF;

static_assert(sizeof(Vertex) == 13 * sizeof(float), "without gaps, which would differ");

template <typename Record>
bool IsIdentical(const Record& a, const Record& b)
{
    // Compares bits, not values: 0 and -0 differ here, and a NaN equals its own copy. What is left
    // out of the lists must come back exactly.
    return std::memcmp(&a, &b, sizeof(Record)) == 0;
}

/// For each vertex the one of the model that was at its place; none stands for two.
std::vector<uint32_t> FindVertices(const WholeMesh& mesh, const WholeMesh& model)
{
    const auto nModel = static_cast<uint32_t>(model.vertices.size());
    // Most follow each other as they did. A table of the places is made for the first that doesn't.
    std::vector<uint32_t> places, atPlace;
    const auto findAtPlace = [&](size_t v) {
        if (places.empty()) {
            std::vector<Math::Point> points;
            points.reserve(model.vertices.size() + mesh.vertices.size());
            for (const auto* pVertices : {&model.vertices, &mesh.vertices}) {
                for (const Vertex& vertex : *pVertices)
                    points.push_back(vertex.ptPosition);
            }
            places = NumberDistinctPoints(points);
            atPlace.assign(points.size(), None);
            // Runs backwards so that of several model vertices at one place the first remains. The
            // others are only reached by following the one before.
            for (uint32_t i = nModel; i-- > 0;)
                atPlace[places[i]] = i;
        }
        return atPlace[places[nModel + v]];
    };
    std::vector<uint32_t> sources(mesh.vertices.size(), None);
    std::vector<bool> taken(nModel);
    uint32_t nNext = 0;
    for (size_t v = 0; v < sources.size(); ++v) {
        const bool bFollows =
            nNext < nModel && IsIdentical(mesh.vertices[v].ptPosition, model.vertices[nNext].ptPosition);
        const uint32_t nSource = bFollows ? nNext : findAtPlace(v);
        // Unpack keeps a single new number for each model vertex. If two vertices shared a source,
        // the faces of one would end up at the other, so the second is kept whole instead.
        if (nSource == None || taken[nSource])
            continue;
        taken[nSource] = true;
        sources[v] = nSource;
        // Stays where it is when a vertex has no source, so that the run can go on after added
        // vertices. If the mesh has the model's vertices 0, 2 and 3, the table is asked for 2
        // alone, and 3 follows again.
        nNext = nSource + 1;
    }
    return sources;
}

/// Finds a face of the model by its corners.
class FaceFinder
{
public:
    explicit FaceFinder(const WholeMesh& model) : model_(model) {}

    // Corners are given in the model's numbers and must come in the same order: a face that starts
    // at another corner isn't found.
    uint32_t Find(const std::array<uint32_t, 3>& corners, uint32_t nLikely)
    {
        const std::vector<Face>& faces = model_.faces;
        if (nLikely < faces.size() && faces[nLikely].nVertices == corners)
            return nLikely;
        // A new corner can't belong to any face of the model, and None must not become an index
        // into first_.
        if (std::ranges::find(corners, None) != corners.end())
            return None;
        if (first_.empty()) {
            first_.assign(model_.vertices.size(), None);
            next_.resize(faces.size());
            // Chains the faces that share a first corner: first_ holds the head, next_ the one
            // after. Going backwards puts the lowest face at the head.
            for (auto f = static_cast<uint32_t>(faces.size()); f-- > 0;)
                next_[f] = std::exchange(first_[faces[f].nVertices[0]], f);
        }
        uint32_t f = first_[corners[0]];
        while (f != None && faces[f].nVertices != corners)
            f = next_[f];
        return f;
    }

private:
    const WholeMesh& model_;
    /// By first corner. Made when a face doesn't follow the one before.
    std::vector<uint32_t> first_;
    std::vector<uint32_t> next_;
};

template <typename Record>
size_t GetBytes(const std::vector<Record>& records)
{
    return records.size() * sizeof(Record);
}

/// An empty list in braces would leave them their memory.
template <typename Record>
void Free(std::vector<Record>& records)
{
    records = std::vector<Record>();
}

} // namespace

PackedMesh::PackedMesh(WholeMesh&& mesh, std::shared_ptr<const WholeMesh> pModel)
    : pModel_(std::move(pModel)), bTextured_(!mesh.texCoords.empty())
{
    // Done for both ways of storing, since Unpack sets the notes of every face from these runs.
    PackNotes(mesh);
    if (pModel_) {
        const std::vector<uint32_t> sources = FindVertices(mesh, *pModel_);
        PackVertices(mesh, sources);
        PackFaces(mesh, sources);
        constexpr size_t WorthIt = 2;
        // The differences must take less than half of what the vertices and faces take. Otherwise
        // they are dropped below, and the mesh itself is moved into a model of its own.
        if (GetSize() < (GetBytes(mesh.vertices) + GetBytes(mesh.faces)) / WorthIt)
            return;
    }
    vertexRuns_ = {{0, static_cast<uint32_t>(mesh.vertices.size())}};
    faceRuns_ = {{0, static_cast<uint32_t>(mesh.faces.size())}};
    Free(vertices_);
    Free(faces_);
    Free(texCoords_);
    pModel_ = std::make_shared<const WholeMesh>(std::move(mesh));
}

void PackedMesh::Append(std::vector<Run>& runs, uint32_t nSource)
{
    if (!runs.empty()) {
        auto& [nFirst, nCount] = runs.back();
        // The test of nFirst keeps new records apart from the model's: None + 1 wraps to 0, so
        // without it source 0 would seem to continue a run of one new record.
        if (nSource == None ? nFirst == None : nFirst != None && nSource == nFirst + nCount) {
            ++nCount;
            return;
        }
    }
    runs.push_back({nSource, 1});
}

void PackedMesh::PackVertices(const WholeMesh& mesh, const std::vector<uint32_t>& sources)
{
    for (uint32_t v = 0; v < sources.size(); ++v) {
        Append(vertexRuns_, sources[v]);
        // A moved normal or another changed value doesn't break the run; the vertex is just kept
        // as well and replaces the copy.
        if (sources[v] == None || !IsIdentical(mesh.vertices[v], pModel_->vertices[sources[v]]))
            vertices_.push_back({v, mesh.vertices[v]});
    }
}

void PackedMesh::PackFaces(const WholeMesh& mesh, const std::vector<uint32_t>& sources)
{
    FaceFinder finder(*pModel_);
    uint32_t nNext = 0;
    for (uint32_t f = 0; f < mesh.faces.size(); ++f) {
        const Face& face = mesh.faces[f];
        const auto& [a, b, c] = face.nVertices;
        const uint32_t nSource = finder.Find({sources[a], sources[b], sources[c]}, nNext);
        Append(faceRuns_, nSource);
        if (nSource != None)
            nNext = nSource + 1;
        // The corners matched already and the notes have their own runs, so only the normal is
        // left to compare. The face is kept with the numbers of the mesh, not of the model.
        if (nSource == None || !IsIdentical(face.vNormal, pModel_->faces[nSource].vNormal))
            faces_.push_back({f, face});
        if (!mesh.texCoords.empty() && (nSource == None || pModel_->texCoords.empty() ||
                                        !IsIdentical(mesh.texCoords[f], pModel_->texCoords[nSource])))
            texCoords_.push_back({f, mesh.texCoords[f]});
    }
}

void PackedMesh::PackNotes(const WholeMesh& mesh)
{
    for (const Face& face : mesh.faces) {
        const FaceNotes notes{1, face.nSpare, face.nFlags, face.nRegion, face.nSmooth};
        if (!faceNotes_.empty()) {
            FaceNotes& last = faceNotes_.back();
            if (last.nSpare == notes.nSpare && last.nFlags == notes.nFlags && last.nRegion == notes.nRegion &&
                last.nSmooth == notes.nSmooth) {
                ++last.nCount;
                continue;
            }
        }
        faceNotes_.push_back(notes);
    }
}

WholeMesh PackedMesh::Unpack() const
{
    const auto getCount = [](const std::vector<Run>& runs) {
        size_t nCount = 0;
        for (const Run& run : runs)
            nCount += run.nCount;
        return nCount;
    };
    WholeMesh mesh;
    // Leads from a vertex of the model to its number in the mesh. A run of two from vertex 2 that
    // comes after one other vertex sets numbers[2] = 1 and numbers[3] = 2.
    std::vector<uint32_t> numbers(pModel_->vertices.size(), None);
    mesh.vertices.reserve(getCount(vertexRuns_));
    for (const auto& [nFirst, nCount] : vertexRuns_) {
        if (nFirst == None) {
            // Only makes room, so that later runs land at their places. The kept vertices fill it
            // afterwards.
            mesh.vertices.resize(mesh.vertices.size() + nCount);
            continue;
        }
        std::iota(numbers.begin() + nFirst, numbers.begin() + nFirst + nCount,
                  static_cast<uint32_t>(mesh.vertices.size()));
        const auto first = pModel_->vertices.begin() + nFirst;
        mesh.vertices.insert(mesh.vertices.end(), first, first + nCount);
    }
    for (const auto& [nPlace, vertex] : vertices_)
        mesh.vertices[nPlace] = vertex;

    mesh.faces.reserve(getCount(faceRuns_));
    mesh.texCoords.reserve(bTextured_ ? mesh.faces.capacity() : 0);
    for (const auto& [nFirst, nCount] : faceRuns_) {
        const size_t nBegin = mesh.faces.size();
        if (nFirst == None) {
            mesh.faces.resize(nBegin + nCount);
        } else {
            const auto first = pModel_->faces.begin() + nFirst;
            mesh.faces.insert(mesh.faces.end(), first, first + nCount);
            for (size_t f = nBegin; f < mesh.faces.size(); ++f) {
                // Has a number for each corner, as a face is only found in the model if all its
                // corners have a source. The vertex runs must therefore be unpacked first.
                for (uint32_t& v : mesh.faces[f].nVertices)
                    v = numbers[v];
            }
        }
        if (bTextured_ && nFirst != None && !pModel_->texCoords.empty()) {
            const auto first = pModel_->texCoords.begin() + nFirst;
            mesh.texCoords.insert(mesh.texCoords.end(), first, first + nCount);
        }
        // Fills up after each run, not once at the end: where the run brought no coordinates,
        // those of the next would otherwise slip to earlier faces.
        mesh.texCoords.resize(bTextured_ ? mesh.faces.size() : 0);
    }
    // Comes after the renumbering, because these faces already have the numbers of the mesh.
    for (const auto& [nPlace, face] : faces_)
        mesh.faces[nPlace] = face;
    for (const auto& [nPlace, texCoords] : texCoords_)
        mesh.texCoords[nPlace] = texCoords;
    auto face = mesh.faces.begin();
    // Replaces the notes that came with the model's faces. The counts add up to the number of
    // faces, so the runs end with the mesh.
    for (const FaceNotes& notes : faceNotes_) {
        for (const auto end = face + notes.nCount; face != end; ++face) {
            face->nSpare = notes.nSpare;
            face->nFlags = notes.nFlags;
            face->nRegion = notes.nRegion;
            face->nSmooth = notes.nSmooth;
        }
    }
    return mesh;
}

// Leaves out the model, even where it is the mesh itself.
size_t PackedMesh::GetSize() const
{
    return GetBytes(vertexRuns_) + GetBytes(faceRuns_) + GetBytes(faceNotes_) + GetBytes(vertices_) +
           GetBytes(faces_) + GetBytes(texCoords_);
}

} // namespace Kiru::Geometry
