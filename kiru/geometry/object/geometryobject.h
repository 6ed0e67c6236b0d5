#pragma once

#include "kiru/geometry/object/geometryobjecttypes.h"
#include "kiru/geometry/object/renderable.h"
#include "kiru/geometry/scene/moveable.h"
#include "kiru/geometry/scene/namedmatrices.h"
#include "kiru/history/historyupdatecounter.h"
#include "kiru/math/boundingbox.h"
#include "kiru/math/planes.h"
#include "kiru/surface/occlusion/occlusioncolours.h"
#include "kiru/surface/vertexweights.h"
#include "kiru/utils/kept.h"
#include "kiru/utils/progress.h"
#include "kiru/utils/ref.h"

#include <array>
#include <functional>
#include <list>
#include <map>
#include <memory>
#include <mutex>
#include <optional>
#include <span>
#include <string>
#include <vector>

namespace Kiru::Math
{
class ClipPlane;
class MD5;
} // namespace Kiru::Math

namespace Kiru::Mesh
{
class BoxHierarchy;
class Mesh;
struct SectionSegment;
} // namespace Kiru::Mesh

namespace Kiru::Measurements
{
class CustomPlane;
}

namespace Kiru::OpenGL
{
class VertexBuffer;
}

namespace Kiru::Geometry
{

struct ModelOrigin;
struct Relief;
class PackedMesh;
struct WholeMesh;
struct ZBuffer;
using GeometryObjectRef = Utils::Ref<GeometryObject>;

/// Told that something of a mesh object changed.
class GeometryObjectObserver
{
public:
    virtual void ObjectTransformChanged() = 0;
    virtual void ObjectChanged() = 0;
    virtual void ObjectAppearanceChanged() = 0;
    virtual void ObjectStateChanged() = 0;
    virtual void ObjectRedraw() = 0;

protected:
    ~GeometryObjectObserver() = default;
};

/// A point picked on an object, with a name or number of its own.
struct LabelledPoint {
    Math::GeometryObjectPoint point;
    std::wstring label;
};

/// All about an object that editing changes, apart from its mesh; undo copies it whole.
struct GeometryObjectParameters : MoveableParameters {
    std::wstring name;
    /// The centre line of a tube, and its radius and sampling step.
    std::vector<Math::Point> specialPoints;
    float specialPointSize = 1.5f;
    /// Kept with the object in the study file.
    bool firstStudyFlag = true;
    bool secondStudyFlag = false;
    bool thirdStudyFlag = false;
    bool attachment = false;
    bool phantom = false;
    uint32_t attachmentType = 0;
    /// -1: drawn in the object's own colour, else in the one that the caller has set.
    int drawingSelector = -1;
    /// Points picked on the object: at most three with the object tool, and those of the hole tool.
    std::vector<Math::GeometryObjectPoint> objectPoints;
    std::vector<Math::GeometryObjectPoint> secondPoints;
    std::array<std::vector<Math::GeometryObjectPoint>, 3> jawModelPoints;
    bool contourClosed = false;
    std::vector<Math::GeometryObjectPoint> contourPoints;
    /// From vertex to vertex of the arrays; a closed one ends where it begins.
    std::vector<uint32_t> contourPath;
    std::vector<LabelledPoint> labelledPoints;
    std::map<uint32_t, Math::Matrix> handleDisplacements;
    /// The tooth that carries an attachment.
    GeometryObject* attachmentOwner = nullptr;
    /// What was done to a model; null for a scan, and for a part of a model.
    std::shared_ptr<const ModelOrigin> origin;

    /// Lower jaws follow the motion; their loaders say so.
    GeometryObjectParameters() { useMotionMatrix = false; }
};

/// A mesh of the case: a jaw scan, a tooth, a base, an attachment. The arrays of Renderable are the truth;
/// the topology mesh is made from them when an algorithm asks for it, and emptied by every change of the
/// arrays.
class GeometryObject : public Utils::RefCounted,
                       public History::HistoryUpdateCounter,
                       public Utils::ThreadJob,
                       public Moveable,
                       public Renderable,
                       public GeometryObjectTypes,
                       public NamedMatrices::NamedMatricesOwner
{
public:
    /// Without a document for objects made for export or as work copies.
    explicit GeometryObject(Geometry* pDocument, bool bTube = false);
    ~GeometryObject() override;

    // geometryobject.cpp
    void RecordState(History::HistorySet* pSet) override;
    /// After undo has exchanged the parameters: what is made from them follows.
    void ParametersChanged();
    /// One undo step that moves the object and its pivot by m.
    void ApplyTransform(const Math::Matrix& m, History::HistorySet* pSet);
    MoveableParameters* GetParameters() override { return &parameters; }
    const MoveableParameters* GetParameters() const override { return &parameters; }
    bool IsVisible() const override;
    /// Of the outermost one; true without a group.
    bool IsGroupVisible() const;
    Math::Matrix& GetParentMatrix(Math::Matrix& out) const override;
    bool GetCarrierMatrix(Math::Matrix& out) const override;
    Math::Point& GetCenter(Math::Point& out) const override;
    Math::Matrix& GetWorldMatrix(Math::Matrix& out) const override;
    void AddToChecksum(Math::MD5& digest) const;
    std::vector<GeometryObject*>& GetAttachments() { return attachments; }
    GeometryObject* GetAttachmentOwner() const { return parameters.attachmentOwner; }

    // geometryobject_types.cpp
    bool IsTooth() const override { return GeometryObjectTypes::IsTooth(typeCode); }
    using GeometryObjectTypes::IsTooth;
    int GetTypeCode() const override { return typeCode; }
    int GetRenderKind() const override;
    bool IsJawObject() const { return IsJawCode(typeCode); }
    bool IsUpperJawObject() const { return IsUpper(typeCode) && !IsAttachment(); }
    bool IsLowerJawObject() const override { return IsLower(typeCode) && !IsAttachment(); }
    bool IsAttachment() const override { return parameters.attachment; }
    bool IsPhantom() const { return parameters.phantom; }
    bool IsJawShown() const;

    // geometryobject_setters.cpp
    void NotifyTransformChanged() override;
    void NotifyStateChanged() override;
    void NotifyAppearanceChanged() override;
    void NotifyChanged() override;
    void NotifyRedraw() override;
    void AddObserver(GeometryObjectObserver* pObserver);
    void ClearObservers() { observers.clear(); }
    void SetColor(const Colour& colour);
    /// Recorded into the set or, with bCommit, as an undo step of its own. Only bCommit notifies.
    void SetColorWithHistory(const Colour& colour, History::HistorySet* pSet, bool bCommit);
    void SetAlpha(float alpha, bool bWithHistory);
    void SetAlphaInSet(float alpha, History::HistorySet* pSet);
    void SetMatrix(const Math::Matrix& matrix, bool bWithHistory);
    void SetMatrix(Math::Matrix& old, const Math::Matrix& value) override;
    Math::Matrix& GetMatrix(Math::Matrix& out) const override { return out = parameters.matrix; }
    void SetName(const std::wstring& name, bool bWithHistory);
    void AssignName(const std::wstring& name) { parameters.name = name; }
    void SetType(int code) { typeCode = code; }
    void SetAttachmentOwner(uint32_t code, GeometryObject* pTooth);
    void SetPhantom(bool bPhantom) { parameters.phantom = bPhantom; }
    void SetActiveHandle(uint32_t nHandle) { activeHandle = nHandle; }
    void SetCurrentShownHole(int nIndex);
    uint32_t CountStagePositions() const;
    /// The last test against another object; the depth of the first one stays, to measure the change from.
    void SetCollisionDepth(int code, float depth, float change);
    void RemoveCollisionDepth(int code);
    void ResetOcclusionRecord() { occlusionRecord = {}; }
    void WriteChangeReport(const std::wstring& path, const char* lineEnd = "\r\n");
    void SwapFirstTwoObjectPoints();

    // geometryobject_mesh.cpp: the link to the topology mesh, and what follows from the arrays
    /// Holds meshLock while it builds; a background thread holds a reference to the object meanwhile.
    void BuildMesh();
    void ReleaseMesh();
    /// For an object that only undo knows: all that can be made anew from its arrays, and takes twice their
    /// memory, goes.
    void ReleaseDerivedData();
    /// The arrays go as well, but for what they have other than the models before and after this one. Nothing
    /// happens to an object of a case.
    void PackMesh();
    /// Before anybody looks at the mesh again. False when memory is short.
    bool UnpackMesh();
    Mesh::Mesh* GetMesh() const { return mesh.get(); }
    /// What a vertex or face of the arrays is in the topology mesh, and the other way round. -1 without a
    /// mesh and for what only one of them has: the mesh merges vertices, leaves out faces without three
    /// different corners, and has what algorithms added to it.
    int GetMeshVertex(uint32_t nVertex) const;
    int GetMeshFace(uint32_t nFace) const;
    int GetArrayVertex(int nMeshVertex) const;
    int GetArrayFace(int nMeshFace) const;
    /// Copies the topology mesh back into the arrays and keeps it.
    void RebuildFromMesh();
    /// After every other change of the arrays: all that was derived from them is made anew or forgotten, the
    /// holes and edge lists too. Who has only added faces can put those back.
    void GeometryChanged();
    void CalculateNormals();
    void CalculateBoundBox();
    Math::BoundingBox CalculateTransformedBoundBox(const Math::Matrix& m) const;
    Math::BoundingBox CalculateWorldBoundBox() const;
    /// Vertices at one place become one.
    bool MergeDuplicateVertices();
    /// The quick way from a file of triangles: three corners for each, those at one place become one vertex.
    /// Faces take them in their order or the reverse.
    bool SetTriangles(std::span<const Math::Point> corners, bool bReverse = false);

    // geometryobject_transform.cpp
    Math::Matrix& GetTransform(Math::Matrix& out) const override;
    /// A tooth on its way from its initial to its planned place, in thousandths; 0xFFFFFFFF for what is
    /// shown.
    Math::Matrix& GetToothFrameMatrix(Math::Matrix& out, uint32_t translationBlend,
                                      uint32_t rotationBlend) const;
    void CalculateAxes() override;
    Math::Point& GetReferencePoint(Math::Point& out) const override;
    /// Adds the loops of the open border, first vertex again at the end; true when there is none.
    bool FindHoles(std::list<std::list<uint32_t>>& loops) const;

    // geometryobject_teeth.cpp: attachments on their tooth, gingiva that follows its teeth, teeth in a scan
    /// Found when somebody asks for it, from any thread, and kept until the mesh changes.
    const Relief& GetRelief() const;
    /// Null until somebody has asked for it.
    std::shared_ptr<const Relief> GetKnownRelief() const;
    /// After a change that has left the teeth alone, as it is known of the scan before.
    void TakeReliefOf(const GeometryObject& scan);
    /// Takes the vertices of a new attachment, given along the axes of its tooth, to the tooth's frame and
    /// the anchor vertex. Without a tooth or this vertex nothing happens.
    void PlaceAttachmentOnOwner();
    /// Of the aligner stages, without those that leave the tooth where it was.
    std::vector<Math::Matrix> GetDistinctStageMatrices() const;
    /// Each handle is a tooth, under its type code. Does nothing when the vertices are tied to some already;
    /// a change of the mesh unties them.
    void BuildVertexInfluences(const std::map<uint32_t, VertexWeights::ControlPoint>& handles);
    /// Bends what is drawn; the stored positions stay.
    void SetHandleDisplacements(const std::map<uint32_t, Math::Matrix>& displacements,
                                History::HistorySet* pSet, bool bWithHistory);
    bool HasVertexInfluences() const { return vertexInfluences.IsBuilt(); }
    void ReleaseVertexInfluences() { vertexInfluences.Clear(); }

    // geometryobject_trials.cpp: experiments of the tab that checks jigs; none can be undone
    /// Colours each region where the neighbours of a vertex are on average more concave than the threshold.
    void SingleToothSegmentationTest(float fThreshold);
    /// Has the document draw the lines between the teeth at this threshold, open at the first labelled point.
    void SendAuxTestValues(float fValue) const;
    /// All faces with a corner within the radius become a new object of the document.
    void ExtractNeighbourhood(const Math::Point& centre, float fRadius, uint32_t nTypeCode,
                              const std::wstring& name);
    /// For the sixteen teeth of an upper jaw.
    void ExtractBracketNeighbourhoods();
    /// Paints vertices red that have a strongly curved neighbourhood, so many edges wide.
    void ColorCurvedVertices(float fThreshold, float fRings);

    // geometryobject_draw.cpp
    /// Its own or, in a group, that of the outermost one, as transparent as its own group.
    Colour GetShownColour() const;
    /// In the colours of the vertices, or all in that of the object or its group.
    void CreateVertexBuffer(bool bVertexColours);
    /// Marked faces and colours of their own show with one of the first three flags only.
    void OGLRender(const double* pDocumentMatrix, const double* pMotionMatrix, bool bVertexColours,
                   bool bRegionColours, bool bForceColours, float alpha, bool bHideWhenHidden,
                   bool bUpperOnly, bool bLowerOnly, bool bNoTransform);
    void OGLDrawBoundingBox() const;
    float GetMaxViewDepth(const double* pDocumentMatrix, const double* pMotionMatrix) const;

    // geometryobject_overlays.cpp: under the object's own matrix
    void OGLDrawContour() const;
    /// The border of the hole that is shown.
    void OGLDrawCurrentHole() const;
    void OGLDrawSecondPoints() const;
    /// Where the section planes cut it, each plane and jaw in a colour of its own.
    void OGLDrawSections(bool bFirst, bool bSecond, bool bThird) const;
    /// How far the object is turned, about the frame of its first jaw model points.
    void OGLDrawRotationSector() const;

    // geometryobject_holes.cpp: edges where the surface isn't whole
    /// Whether two faces meet at every edge. Notes the others, both ways, among the bad edges.
    bool CheckMeshEdges(bool bVerbose);
    /// The same question, whose answer is drawn as lines. With bFix the surface is closed then: the faces
    /// along these edges go, and the holes are filled. Objects of clipped teeth count as whole.
    bool CloseHoles(bool bFix);
    /// Finds the holes with a border of less than 600 mm and shows the first. The longest may be the border
    /// of the whole scan, which is meant to be open.
    void SearchHoles(bool bSkipLongest);
    /// Leaves an empty entry in the list of holes, which the next call for it removes.
    void FillCurrentShownHole();
    /// Much quicker than one after the other.
    void FillAllHoles();

    // geometryobject_upkeep.cpp: the mesh as a whole, and small questions about it
    /// Faces that aren't there don't matter.
    void RemoveFaces(const std::vector<uint32_t>& faces);
    void FlipFaces();
    /// Fewer triangles: short edges, in millimetres, and what is flat within the angle, in degrees, go.
    void OptimizeTriangles(float fShortest, float fFlat, Utils::Progress* pProgress);
    /// From the packed form of ReadMeshBuffer.
    bool LoadFromMeshBuffer(const unsigned char* pData, unsigned int nSize);
    /// Moves the vertices for good and puts the object back where objects stand in the document. What else is
    /// known of its jaw doesn't move with it. A set can take back the object's place, not the mesh.
    void TransformMesh(const Math::Matrix& m, History::HistorySet* pSet = nullptr);
    /// This object becomes all of these, where they are now.
    bool MergeObjects(const std::vector<GeometryObject*>& sources);
    /// A new object of all that hangs together with this face; null when nothing else would be left.
    GeometryObjectRef ExtractConnectedPart(uint32_t nStartFace) const;
    /// The longest open border, edge after edge; false when there is none.
    bool GetOuterBorder(std::vector<EdgeWithAdditionalFlags>& border) const;
    float GetFaceArea(uint32_t nFace) const;
    /// Measures how the surface bends at each vertex, unless that is known, and notes it in the vertices'
    /// alpha, 0 for flat places. False when memory is short.
    bool ShowConcavity();
    /// The same as the weights of the topology mesh.
    void ShowConcavityOnMesh();
    /// What lies where in the mesh, in boxes within boxes around the extent; made when it is asked for.
    const Math::BoxTree& EnsureBoundBoxes();
    Math::BoundingBox& GetBoundBox(Math::BoundingBox& out) const;
    /// The extent at the time of the first call, or of CreateOcclusionBox, with the jaw and part as its id.
    Math::BoundingBox* GetOcclusionBox();
    void CreateOcclusionBox();
    std::wstring& GetName(std::wstring& out) const { return out = parameters.name; }

    // geometryobject_jobs.cpp: long operations, through the job runner where there is one
    void DoThreadJob() override;
    void SetJobRunner(Utils::Progress* pRunner, const std::wstring& description);
    bool ExportToSTL(Utils::Progress* pProgress) override { return Renderable::ExportToSTL(pProgress); }
    bool ExportToSTL(const std::wstring& path);
    /// The content of a .stlx file.
    bool RequestStlData(std::vector<unsigned char>& container);
    /// Adds two new objects: the part that hangs together with the face, and the rest, hidden, with new
    /// groups like those that this object is in. False when there is no rest.
    bool SplitAtFace(uint32_t nFace, std::vector<GeometryObjectRef>& objects,
                     std::vector<Utils::Ref<GeometryGroup>>& groups);

    // geometryobject_making.cpp: new objects, in no document yet; null when there is no memory
    /// Of the faces with this value that aren't deleted; null when there are none. The new numbers of the
    /// vertices stay in their records. The edges, in the old numbers, become the cut edges.
    static GeometryObjectRef CreateObjectFromFaces(const std::vector<FaceWithAdditionalFlags>& faces,
                                                   std::vector<PointWithFlags>& vertices, uint32_t nValue,
                                                   const GeometryObjectParameters& parameters,
                                                   const std::list<EdgeWithAdditionalFlags>& edges,
                                                   Geometry* pOwner);
    static GeometryObjectRef CreateObjectFromFacesWithValue(const std::vector<FaceWithAdditionalFlags>& faces,
                                                            std::vector<VertexWithAdditionalFlags>& vertices,
                                                            uint32_t nValue,
                                                            const GeometryObjectParameters& parameters,
                                                            const std::list<EdgeWithAdditionalFlags>& edges,
                                                            Geometry* pOwner, bool bOnlyUsedVertices);
    /// Of the faces whose bit in the mask is the wanted one.
    GeometryObjectRef CreateObjectFromFaceMask(const std::vector<bool>& mask, bool bWanted) const;
    /// The closed solid between the two; the spacing is that of the columns, rows and levels.
    static GeometryObjectRef CreateObjectFromZTopAndBottomZBuffers(const ZBuffer& top, const ZBuffer& bottom,
                                                                   float fSpacingX, float fSpacingY,
                                                                   float fSpacingZ, Geometry* pOwner);
    /// What lies above the plane, in the frame of the plane; it may be empty. An open cut leaves its edges
    /// with the clip plane, in the numbers of the new object.
    GeometryObjectRef CreateObjectInsideBox(const Math::Matrix& first, const Math::Matrix& second,
                                            Math::ClipPlane& clip, bool bCloseCut);
    /// Adds what lies above the plane and what lies below, both closed there and in this object's place.
    void SplitByClipPlane(const Math::Matrix& first, const Math::Matrix& second, Math::ClipPlane& clip,
                          std::vector<GeometryObjectRef>& results) const;
    /// For a tube: the mesh follows from the special points and their size.
    void CreateTube();

    // geometryobject_copies.cpp
    /// Takes over the mesh of the other object, mirrored in x with the mode 1.
    bool CopyGeometry(const GeometryObject* pSource, uint32_t nMirrorMode);
    Item3D* Duplicate(DuplicateContext& context) override;
    /// Ends an edit of the topology mesh: copies it back, and leaves the result and a list of the changed
    /// vertices in the case's folder of models.
    void CommitMesh();

    // geometryobject_picking.cpp: what lies under a point of a view
    /// The nearest face at (x, y) in the space that the matrix leads to from the world; less z is nearer.
    /// Only one nearer than *pDepth counts, which becomes its depth: so the nearest of several objects is
    /// found by asking one after the other. Hits that accept refuses don't count, and hidden objects have
    /// none. Takes microseconds, but for the first time after a change of the mesh.
    bool Pick(float x, float y, float* pDepth, const Math::Matrix& viewMatrix,
              Math::GeometryObjectPoint* pOut,
              const std::function<bool(const Math::Point&)>& accept = nullptr);
    /// For a background thread, so that the first pick doesn't wait.
    void PreparePicking();
    const Mesh::BoxHierarchy& GetFaceHierarchy();
    /// The first point of the list near (x, y) on the screen; -1 for none.
    int FindContourPointAt(float x, float y, const Math::Matrix& view) const;
    int FindSecondPointAt(float x, float y, const Math::Matrix& view) const;
    int FindObjectPointAt(float x, float y, const Math::Matrix& view) const;

    // geometryobject_points.cpp: the points picked on the object
    /// Three points of a list, 0 to 2, give the jaw plane of the same number.
    void AddJawModelPoint(const Math::GeometryObjectPoint& point, uint32_t nList);
    void ClearJawModelPoints();
    /// The fourth one begins anew.
    void AddObjectPoint(const Math::GeometryObjectPoint& point, bool bWithHistory);
    /// One undo step. With bClose the contour ends where it began, and the point doesn't count.
    void AddContourPoint(const Math::GeometryObjectPoint& point, bool bClose);
    void ClearContour();
    /// The way over the surface from one contour point to the next.
    void ComputeContourPath(bool bClosed);
    /// The line in which a plane through the first three contour points cuts the surface near the first one.
    /// Through two points it stands upright, through one across the row of teeth.
    void UpdateContourPreview();
    /// For drags. A point that isn't there stays so.
    void SetContourPoint(int nIndex, const Math::GeometryObjectPoint& point);
    void SetObjectPoint(int nIndex, const Math::GeometryObjectPoint& point);
    void SetSecondPoint(int nIndex, const Math::GeometryObjectPoint& point);

    // geometryobject_marks.cpp: faces marked by the brush, FaceSelected in their flags
    /// The quick way to mark few faces or to drop their marks: only they are drawn anew. Who changes the
    /// flags directly sets renderDirty.
    void SetFacesMarked(std::span<const uint32_t> faces, bool bMarked);
    void InvertMarkedFaces();
    uint32_t ClearMarkedFaces();
    std::vector<uint32_t> GetMarkedFaces() const;
    /// The faces whose centroids lie within the radius.
    std::vector<uint32_t> FindFacesAround(const Math::Point& centre, float fRadius);
    /// After faces were cut away.
    void SmoothBorder();

    int sourceTypeCode = NoType;
    int typeCode = NoType;
    GeometryObjectParameters parameters;
    bool renderDirty = true;
    bool colourRefreshPending = false;
    /// For a tooth: what is glued to it.
    std::vector<GeometryObject*> attachments;
    std::vector<GeometryObjectObserver*> observers;
    std::list<EdgeWithAdditionalFlags> cutEdges;
    std::list<EdgeWithAdditionalFlags> badEdges;
    std::list<EdgeWithAdditionalFlags> openEdges;
    /// What the segmentation shows of its work, through all else: the first in green, the second in yellow.
    std::list<EdgeWithAdditionalFlags> firstWorkEdges;
    std::list<EdgeWithAdditionalFlags> secondWorkEdges;
    /// For each of the three section planes, in the frame of the mesh; the second ones are drawn brighter.
    std::array<std::vector<Mesh::SectionSegment>, 3> sections;
    std::array<std::vector<Mesh::SectionSegment>, 3> secondSections;
    /// An attachment whose place on its tooth came from the study file.
    bool placementLoaded = false;
    /// The other half of a section cut, and the uncut object that both came from.
    Utils::Ref<GeometryObject> sectionPartner;
    Utils::Ref<GeometryObject> sectionOrigin;
    Utils::Progress* jobRunner = nullptr;
    bool tube = false;
    Math::BoundingBox boundBox;
    /// What PackMesh compares with. A successor takes it over.
    std::weak_ptr<const WholeMesh> undoModel;
    /// After ShowConcavity: for each vertex, 0 in the deepest grooves, 6 on the sharpest ridges.
    std::vector<double> concavity;
    std::map<int, std::pair<float, float>> collisionDepths;
    OcclusionRecord occlusionRecord;
    /// What doesn't count in the bite, as a lower jaw and as an upper one. Kept until the mesh changes.
    std::array<Utils::Kept<std::vector<uint32_t>>, 2> facesOutOfBite;
    /// It draws the sector of its turns itself, and no axis C.
    bool ownSector = false;
    std::string changeReport;
    int currentShownHole = -1;
    std::vector<std::list<uint32_t>> holes;
    std::array<Math::Plane, 3> jawPlanes;
    /// A closed line, without its first point again.
    std::vector<Math::Point> contourPreview;
    /// At the back of the model and at its base; null until the tool that cuts there is used.
    Utils::Ref<Measurements::CustomPlane> redCutPlane;
    Utils::Ref<Measurements::CustomPlane> sideCutPlane;

    /// Taken while the topology mesh is built or the arrays change.
    std::recursive_mutex meshLock;

private:
    static bool IsContourPreviewShown();
    bool RunJob(std::function<bool()> work);
    bool SplitIntoParts(uint32_t nFace, std::vector<GeometryObjectRef>& objects,
                        std::vector<Utils::Ref<GeometryGroup>>& groups);
    /// Held back while the update counter is raised.
    void Notify(void (GeometryObjectObserver::*pNotification)());
    void NotifyColourChanged();
    /// The pivots come along, but for those that nobody has set.
    void MoveTo(const Math::Matrix& matrix);
    void UpdateDerivedData();
    /// All of it but the normals and the box.
    void ForgetDerivedData();
    void DrawFaces(bool bOwnColours, float alpha);
    /// Corner by corner, when there is no memory for the buffer.
    void DrawFacesFromArrays(bool bOwnColours, float alpha) const;
    bool IsSelectedTooth() const;
    void AppendMarkedCorners(uint32_t nFace);
    void DrawMarkedFaces(float alpha);
    int FindPointAt(std::span<const Math::GeometryObjectPoint> points, float x, float y,
                    const Math::Matrix& view, float fTolerance) const;

    std::function<bool()> job;
    bool jobResult = false;
    bool meshBuilt = false;
    std::unique_ptr<Mesh::Mesh> mesh;
    /// Instead of the arrays, after PackMesh.
    std::unique_ptr<const PackedMesh> packedMesh;
    /// The numbers of the arrays' vertices and faces in the mesh, and of its vertices in the arrays.
    std::vector<int> meshVertices;
    std::vector<int> meshFaces;
    std::vector<int> arrayVertices;
    std::unique_ptr<Math::BoxTree> boundBoxes;
    std::optional<Math::BoundingBox> occlusionBox;
    VertexWeights vertexInfluences;
    bool vertexBufferValid = false;
    /// What its colours were made with: the factors of the GL context and the object's alpha.
    Colour vertexBufferTint;
    std::unique_ptr<OpenGL::VertexBuffer> vertexBuffer;
    /// The corners of the marked faces in the vertex buffer.
    std::vector<uint32_t> markedCorners;
    bool markedCornersValid = false;
    /// Of the triangles that stand for all of them while something moves. Made for the first such picture.
    std::vector<uint32_t> coarseCorners;
    /// Made by the first pick.
    std::unique_ptr<Mesh::BoxHierarchy> faceHierarchy;
    std::mutex faceHierarchyLock;
    mutable std::shared_ptr<const Relief> relief;
    mutable std::mutex reliefLock;
};

} // namespace Kiru::Geometry
