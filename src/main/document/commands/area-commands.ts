// Areas: their holes, and objects cut into pieces, merged or clipped by what covers them.
import { withHoles } from '../../../shared/document/edits/node-edits'
import { slicePieceShape } from '../../../shared/document/edits/slice-piece'
import { withHaltOf } from '../../../shared/document/halts'
import type { Shape } from '../../../shared/document/shape'
import { isBlockType } from '../../../shared/document/shape-types'
import { sewnOutline } from '../../../shared/outlines/shape-outline'
import { type CommandHandlers, withShape } from './handler'

const isBlock = (shape: Shape | undefined): shape is Shape => shape !== undefined && isBlockType(shape.type)

export const areaCommands: CommandHandlers<
  'AddHoleToShape' | 'RemoveHole' | 'AssignShapeAsHole' | 'SliceShapes' | 'MergeShapes' | 'BakeOverlapClip'
> = {
  // withHoles takes the whole list of holes, so those already there go in ahead of the new one. An
  // object that is no block comes back as it was.
  AddHoleToShape: (doc, { shapeId, hole }) =>
    withShape(doc, shapeId, (shape) =>
      isBlock(shape) ? withHoles(shape, [...(shape.holes ?? []), hole]) : shape,
    ),

  RemoveHole: (doc, { shapeId, holeIndex }) =>
    withShape(doc, shapeId, (shape) => {
      if (!shape.holes || holeIndex >= shape.holes.length) return shape
      // Both lists lose the same index, so that corner list n still belongs to hole n: without
      // hole 1 of three, the old hole 2 and its corners move up to 1. toSpliced makes copies,
      // since the records of a design are frozen. When the last hole goes, both fields become
      // undefined.
      const holes = shape.holes.toSpliced(holeIndex, 1)
      return {
        ...shape,
        holes: holes.length ? holes : undefined,
        holeCornerNodes: holes.length ? shape.holeCornerNodes?.toSpliced(holeIndex, 1) : undefined,
      }
    }),

  AssignShapeAsHole(doc, { outerShapeId, innerShapeId }) {
    const outer = doc.shapes.find(({ id }) => id === outerShapeId)
    const inner = doc.shapes.find(({ id }) => id === innerShapeId)
    if (!isBlock(outer) || !isBlock(inner) || inner.points.length < 3) return doc
    // a straight block has no curves, so the inner object's are followed point by point
    const hole = outer.type === 'straightBlock' ? sewnOutline(inner) : inner.points
    return {
      ...doc,
      shapes: doc.shapes.flatMap((shape) => {
        // The inner object leaves the design; its outline stays as the newest hole of the outer
        // one.
        if (shape === inner) return []
        return shape === outer ? withHoles(outer, [...(outer.holes ?? []), hole]) : shape
      }),
    }
  },

  /** The pieces sew where the cut object did. */
  SliceShapes(doc, { cuts }) {
    const pieces = new Map(cuts.map((cut) => [cut.shapeId, cut.pieces]))
    return {
      ...doc,
      shapes: doc.shapes.flatMap((shape) => {
        const cut = pieces.get(shape.id)
        if (!cut) return shape
        // The cut object goes, so its halt has to be handed on to the pieces that take its place.
        return withHaltOf(
          cut.map((piece) => slicePieceShape(shape, piece, piece.id)),
          shape.haltAfter,
        )
      }),
    }
  },

  /** The merged outlines take the place, the look and the sewing of the object that sewed first. */
  MergeShapes(doc, { shapeIds, newIds, contours }) {
    const merged = new Set(shapeIds)
    const members = doc.shapes.filter(({ id }) => merged.has(id))
    // The set counts each id once, so fewer members than ids means that an object isn't in the
    // design, and then nothing is merged.
    if (members.length < merged.size) return doc
    // filter keeps the order of the design, so this is the earliest member even when shapeIds
    // names another one first.
    const [template] = members
    const { color, thread, name, groupId, onFoam, sewAttributes, borderAttributes } = template
    const results = contours.map(
      ({ type, points, holes, cornerNodes = [], holeCornerNodes }, i): Shape => ({
        id: newIds[i],
        type: type ?? 'straightBlock',
        points,
        holes: holes?.length ? holes : undefined,
        closed: true,
        color,
        thread,
        name,
        groupId,
        onFoam,
        sewAttributes,
        borderAttributes,
        provenance: 'user',
        ...(type === 'curvedBlock' && { cornersExplicit: true, cornerNodes, holeCornerNodes }),
      }),
    )
    return {
      ...doc,
      shapes: doc.shapes.flatMap((shape) => {
        // All results go in where the template stood, and the other members drop out. The halt
        // comes from the first member that has one, which need not be the template.
        if (shape === template)
          return withHaltOf(results, members.find(({ haltAfter }) => haltAfter)?.haltAfter)
        return merged.has(shape.id) ? [] : shape
      }),
    }
  },

  // The holes of a clip replace those of the object, where AddHoleToShape appends. Each clip works
  // on the design that the one before it left.
  BakeOverlapClip: (doc, { clips }) =>
    clips.reduce(
      (baked, { shapeId, holes }) =>
        withShape(baked, shapeId, (shape) => (isBlock(shape) ? withHoles(shape, holes) : shape)),
      doc,
    ),
}
