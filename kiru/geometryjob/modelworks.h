#pragma once

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometry/object/modelorigin.h"

namespace Kiru::Geometry
{

class GeometryJob;

/// The works themselves, each on a model that needn't be in a case. They give a new model, or the same one
/// when there is nothing to do; null when the job has failed. What a work left open is filled in.
GeometryObjectRef Do(GeometryJob& job, const GeometryObjectRef& pModel, BaseWork& work);
GeometryObjectRef Do(GeometryJob& job, const GeometryObjectRef& pModel, PlaneWork& work);
GeometryObjectRef Do(GeometryJob& job, const GeometryObjectRef& pModel, HollowWork& work);
GeometryObjectRef Do(GeometryJob& job, const GeometryObjectRef& pModel, DrainWork& work);
GeometryObjectRef Do(GeometryJob& job, const GeometryObjectRef& pModel, LabelWork& work);

/// Does a work in its turn, as ModelWork lists them, whatever was done to the model since: it begins from the
/// model as it was before the work was done the first time, and before all that comes later, which is then
/// done again as well. Only cuts by planes add up. The same model when this work is done already.
GeometryObjectRef DoInTurn(GeometryJob& job, const GeometryObjectRef& pModel, ModelWork work);
/// The model as this work would find it, where the case has that at hand, or else as it is.
const GeometryObject& SeeBefore(const GeometryObject& model, const ModelWork& work);
/// Changes by hand would go with it, since they can't be done again.
bool LosesHandwork(const GeometryObject& model, const ModelWork& work);

/// The model has such a work already, but another one than this.
bool IsDoneOtherwise(const GeometryObject& model, const ModelWork& wanted);

/// It has a cavity, drained or not. A model that came from a file is judged when it is first asked for.
bool IsHollow(GeometryObject& model);
/// It came closed from a file, with a label.
bool CameLabelled(GeometryObject& model);
/// It stands on a base that is finished: that of a diagnostic model, one that planes have cut, or the one
/// that it came with. The form that a scan gets for printing isn't one yet.
bool HasFinishedBase(GeometryObject& model);

} // namespace Kiru::Geometry
