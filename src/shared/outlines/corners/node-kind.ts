// Whether a node of an outline is a corner or smooth, why it cannot change, and the change itself.
import type { Shape } from '../../document/shape'
import { isBlockType } from '../../document/shape-types'
import { CURVE_CORNER_DEG, effectiveCornerNodes, representativeNode } from '../../geometry/curve-corners'
import { sectionTexts } from '../../localisation'

export const curveCorners = {
  already: 'this node is already {{kind}}',
  kinds: {
    smooth: 'smooth',
    aCorner: 'a corner',
  },
  endSharp: 'an open line’s end is always sharp',
  angleSharp: 'this node is sharp because of its angle ({{deg}}° or more)',
  straightBlock: 'a straight block’s nodes are all corners',
}

const text = sectionTexts('curveCorners', curveCorners)

type OutlineShape = Pick<
  Shape,
  'type' | 'points' | 'closed' | 'curved' | 'manualStitches' | 'cornerNodes' | 'cornersExplicit' | 'holes'
>

/** How a shape's nodes behave. Only shapes of a family have corner nodes to change. */
export type NodeFamily = 'curvedBlock' | 'straightBlock' | 'curvedLine'

function nodeKindFamily(
  shape: Pick<Shape, 'type' | 'closed' | 'curved' | 'manualStitches'>,
): NodeFamily | null {
  if (shape.manualStitches) return null
  if (isBlockType(shape.type)) return shape.closed ? shape.type : null
  return shape.type !== 'satinColumn' && shape.curved ? 'curvedLine' : null
}

/** Whether the shape's corner lists may be its whole corner set. */
export const explicitCornersApply = (shape: { type: string; curved?: boolean }): boolean =>
  shape.type === 'curvedBlock' ||
  ((shape.type === 'runningPattern' || shape.type === 'feedPattern') && shape.curved === true)

/** The corner nodes of a shape's outline; null for a shape without a node family. */
export function outlineCornerSet(shape: OutlineShape): Set<number> | null {
  const family = nodeKindFamily(shape)
  if (!family) return null
  if (family === 'straightBlock') return new Set(shape.points.keys())
  return new Set(cornersOf(shape, family, shape.cornerNodes))
}

const cornersOf = (shape: OutlineShape, family: NodeFamily, cornerNodes: readonly number[] | undefined) =>
  effectiveCornerNodes(shape.points, family !== 'curvedLine', cornerNodes, shape.cornersExplicit === true)

export interface NodeKind {
  corner: boolean
  /** why it cannot become a corner, in the user's language */
  cornerBlocked: string | null
  /** why it cannot become smooth */
  smoothBlocked: string | null
}

export function nodeKind(shape: OutlineShape, index: number): NodeKind | null {
  const family = nodeKindFamily(shape)
  if (!family || !Number.isInteger(index) || index < 0 || index >= shape.points.length) return null
  const node = representativeNode(shape.points, family !== 'curvedLine', index)
  const corner = outlineCornerSet(shape)!.has(node)
  return {
    corner,
    cornerBlocked: corner ? already('aCorner') : null,
    smoothBlocked: corner ? sharpReason(shape, family, node) : already('smooth'),
  }
}

const already = (kind: keyof typeof curveCorners.kinds): string =>
  text('already', { kind: text(`kinds.${kind}`) })

/** Why a corner stays sharp whatever the corner list says. A curved block can always switch to explicit corners. */
function sharpReason(shape: OutlineShape, family: NodeFamily, node: number): string | null {
  if (family === 'curvedBlock') return null
  if (family === 'straightBlock') {
    return text('straightBlock')
  }
  const { points } = shape
  const others = shape.cornerNodes?.filter((listed) => !standsFor(shape, listed, node))
  if (!cornersOf(shape, family, others).includes(node)) return null
  if (node === 0 || node === representativeNode(points, false, points.length - 1)) {
    return text('endSharp')
  }
  return text('angleSharp', { deg: CURVE_CORNER_DEG })
}

const standsFor = (shape: OutlineShape, listed: number, node: number): boolean =>
  listed < shape.points.length && representativeNode(shape.points, isBlockType(shape.type), listed) === node

export type CornerNodePatch = Pick<Shape, 'cornerNodes' | 'cornersExplicit' | 'holeCornerNodes'>

/** The fields that make a node a corner or smooth; null when it cannot change. */
export function setNodeCornerPatch(
  shape: OutlineShape,
  index: number,
  corner: boolean,
): CornerNodePatch | null {
  const kind = nodeKind(shape, index)
  if (!kind || (corner ? kind.cornerBlocked : kind.smoothBlocked) !== null) return null
  const closed = isBlockType(shape.type)
  const node = representativeNode(shape.points, closed, index)
  const listed = shape.cornerNodes ?? []
  const without = (nodes: readonly number[]) =>
    ascending(nodes.filter((other) => !standsFor(shape, other, node)))

  if (corner) return { cornerNodes: ascending([...listed, node]) }
  if (!closed || shape.cornersExplicit) return { cornerNodes: without(listed) }

  // the angle test would bring the corner back: from now on the lists name every corner that the block showed
  return {
    cornersExplicit: true,
    cornerNodes: without(effectiveCornerNodes(shape.points, true, listed, false)),
    ...(shape.holes && {
      holeCornerNodes: shape.holes.map((hole) => effectiveCornerNodes(hole, true, null, false)),
    }),
  }
}

const ascending = (nodes: readonly number[]): number[] => [...new Set(nodes)].sort((a, b) => a - b)
