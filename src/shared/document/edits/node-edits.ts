// Edits of an object's nodes. Much of an object is told by the numbers of its nodes: its corners and their settings, where
// sewing enters and leaves, the split of a column's rails, the breaks of raw stitches. All of it follows its nodes here.
import { effectiveCornerNodes } from '../../geometry/curve-corners'
import { type Point, pointBetween, pointDistance } from '../../geometry/point'
import { segmentNearestShare } from '../../geometry/segment'
import { columnRails, encodeSatinColumn, isPairedColumn, railBIndex } from '../satin-column'
import {
  cornersAtDeleted,
  cornersAtInserted,
  cornersAtMoved,
  NODE_FOLLOWS_WITHIN,
  nodesDeleted,
  nodesInserted,
} from '../settings/node-settings'
import type { Shape, StitchBreak, StitchBreakKind } from '../shape'
import { sameRecord } from './same-record'

/** A node that is placed while drawing; `corner` makes it one whatever its angle. */
export interface DrawnNode extends Point {
  corner?: boolean
}

const orNone = <T>(list: readonly T[] | undefined): readonly T[] | undefined =>
  list?.length ? list : undefined

const hasNode = ({ points }: Shape, index: number): boolean => index >= 0 && index < points.length

export function withNodesAppended(shape: Shape, nodes: readonly DrawnNode[]): Shape {
  const first = shape.points.length
  const corners = nodes.flatMap(({ corner }, i) => (corner ? [first + i] : []))
  return {
    ...shape,
    points: [...shape.points, ...nodes.map(({ x, y }) => ({ x, y }))],
    cornerNodes: orNone([...(shape.cornerNodes ?? []), ...corners]),
  }
}

export const withNodeMoved = (shape: Shape, index: number, { x, y }: Point): Shape =>
  hasNode(shape, index) ? { ...shape, points: shape.points.with(index, { x, y }) } : shape

/**
 * The object with a node put in after another one, -1 for before the first. A column whose rails are paired gets the
 * matching node on its other rail.
 */
export function withNodeInserted(shape: Shape, afterIndex: number, point: Point): Shape {
  if (afterIndex < -1 || afterIndex >= shape.points.length) return shape
  return isPairedColumn(shape)
    ? withStationInserted(shape, afterIndex, point)
    : nodeInserted(shape, afterIndex + 1, point)
}

/** The object without a node; a column whose rails are paired loses the matching node of its other rail too. */
export function withNodeDeleted(shape: Shape, index: number): Shape {
  if (!hasNode(shape, index)) return shape
  const rails = columnRails(shape)
  if (!rails) return nodeDeleted(shape, index)

  // a column with a rail of one point could not be sewn
  const { railA, railB } = rails
  const onRailA = index < railA.length
  if ((onRailA ? railA : railB).length <= 2) return shape
  if (!isPairedColumn(shape)) return nodeDeleted(shape, index)
  const partner = railBIndex(shape.points.length, index)
  return nodeDeleted(nodeDeleted(shape, Math.max(index, partner)), Math.min(index, partner))
}

function withStationInserted(shape: Shape, afterIndex: number, point: Point): Shape {
  const { points } = shape
  const count = points.length
  const railSplit = shape.railSplit!
  const onRailA = afterIndex < railSplit - 1
  // the column's ends are straight cuts: a node there would have no partner
  if (afterIndex === -1 || afterIndex === railSplit - 1 || afterIndex === count - 1) return shape

  const share = segmentNearestShare(points[afterIndex], points[afterIndex + 1], point)
  const partner = railBIndex(count, afterIndex)
  const opposite = pointBetween(points[partner], points[partner - 1], share)
  const [a, b] = onRailA ? [point, opposite] : [opposite, point]
  const [afterA, afterB] = onRailA ? [afterIndex, partner - 1] : [partner - 1, afterIndex]
  return nodeInserted(nodeInserted(shape, afterB + 1, b), afterA + 1, a)
}

function nodeInserted(shape: Shape, at: number, { x, y }: Point): Shape {
  const { railSplit, cornerNodes, cornersAt, stitchBreaks, stitchBodyEnd, nodesBeneath } = shape
  const onRailA = railSplit === undefined || at <= railSplit
  const shifted = (index: number | undefined) => (index !== undefined && index >= at ? index + 1 : index)
  return {
    ...shape,
    points: shape.points.toSpliced(at, 0, { x, y }),
    railSplit: railSplit !== undefined && onRailA ? railSplit + 1 : railSplit,
    cornerNodes: cornerNodes && nodesInserted(cornerNodes, at),
    cornersAt: onRailA ? cornersAtInserted(cornersAt, at) : cornersAt,
    entryPointIndex: shifted(shape.entryPointIndex),
    exitPointIndex: shifted(shape.exitPointIndex),
    stitchBreaks: stitchBreaks?.map(({ index, kind }) => ({ index: shifted(index)!, kind })),
    stitchBodyEnd: shifted(stitchBodyEnd),
    nodesBeneath: nodesBeneath && nodesInserted(nodesBeneath, at),
  }
}

function nodeDeleted(shape: Shape, at: number): Shape {
  const { railSplit, cornerNodes, cornersAt, stitchBreaks, stitchBodyEnd, nodesBeneath } = shape
  const left = shape.points.length - 1
  const onRailA = railSplit === undefined || at < railSplit
  const shifted = (index: number | undefined) =>
    index === undefined || index === at ? undefined : index > at ? index - 1 : index
  const bodyEnd = stitchBodyEnd !== undefined && stitchBodyEnd > at ? stitchBodyEnd - 1 : stitchBodyEnd
  return withEnds(
    {
      ...shape,
      points: shape.points.toSpliced(at, 1),
      railSplit: railSplit !== undefined && onRailA ? railSplit - 1 : railSplit,
      cornerNodes: orNone(cornerNodes && nodesDeleted(cornerNodes, at)),
      cornersAt: onRailA ? cornersAtDeleted(cornersAt, at) : cornersAt,
      stitchBreaks: orNone(stitchBreaks && breaksDeleted(stitchBreaks, at, left)),
      stitchBodyEnd: bodyEnd && bodyEnd < left ? bodyEnd : undefined,
      nodesBeneath: orNone(nodesBeneath && nodesDeleted(nodesBeneath, at)),
    },
    shifted(shape.entryPointIndex),
    shifted(shape.exitPointIndex),
  )
}

/** The object entered and left at these nodes; the planner's mark goes with the last of them. */
export const withEnds = (shape: Shape, entry: number | undefined, exit: number | undefined): Shape => ({
  ...shape,
  entryPointIndex: entry,
  exitPointIndex: exit,
  autoEnds: entry === undefined && exit === undefined ? undefined : shape.autoEnds,
})

const STRENGTH: Record<StitchBreakKind, number> = { jump: 0, trim: 1, stop: 2 }

/**
 * The breaks after a needle point went. A break before that point stays before the next one: without it the machine would
 * sew across the gap. Of two breaks that meet the stronger stays.
 */
function breaksDeleted(breaks: readonly StitchBreak[], at: number, left: number): StitchBreak[] {
  const kinds = new Map<number, StitchBreakKind>()
  for (const { index, kind } of breaks) {
    const moved = index > at ? index - 1 : index
    const other = kinds.get(moved)
    // One before the last point has gone with it; one after it stays at the end.
    const isGone = moved < 1 || (moved === left && index <= at)
    if (isGone || (other && STRENGTH[other] >= STRENGTH[kind])) continue
    kinds.set(moved, kind)
  }
  return [...kinds].sort(([a], [b]) => a - b).map(([index, kind]) => ({ index, kind }))
}

/** What the sender of a new outline says of it; whatever it leaves out follows the nodes that stayed. */
export interface NewOutline {
  points: readonly Point[]
  holes?: readonly (readonly Point[])[]
  cornerNodes?: readonly number[]
  holeCornerNodes?: readonly (readonly number[])[]
  entryPointIndex?: number
  exitPointIndex?: number
}

/** The object with another outline. Without new ends the old ones are gone. */
export function withOutline(shape: Shape, outline: NewOutline): Shape {
  const { points } = outline
  const holes = orNone(outline.holes ?? shape.holes)
  const oldHoles = shape.holes ?? []
  const holeCorners = holes?.map((hole, i) => {
    const given = outline.holeCornerNodes?.[i]
    if (given) return nodesWithin(given, hole.length)
    return outline.holeCornerNodes ? [] : nodesFollowed(shape.holeCornerNodes?.[i], oldHoles[i], hole)
  })
  const end = (index: number | undefined) =>
    index !== undefined && index < points.length ? index : undefined
  return withEnds(
    {
      ...shape,
      points,
      holes,
      cornerNodes: orNone(
        outline.cornerNodes
          ? nodesWithin(outline.cornerNodes, points.length)
          : nodesFollowed(shape.cornerNodes, shape.points, points),
      ),
      holeCornerNodes: holeCorners?.some((nodes) => nodes.length > 0) ? holeCorners : undefined,
      cornersAt: cornersAtMoved(shape.cornersAt, shape.points, points),
    },
    end(outline.entryPointIndex),
    end(outline.exitPointIndex),
  )
}

/**
 * The object with other holes. Where the corner lists are the whole corner set, a hole that stays keeps its list and a new
 * one gets the corners that its angles show.
 */
export function withHoles(shape: Shape, holes: readonly (readonly Point[])[]): Shape {
  if (shape.type !== 'curvedBlock' || !shape.cornersExplicit) {
    // Nobody reads these lists; later they would be taken for those of the new holes.
    return { ...shape, holes: orNone(holes), holeCornerNodes: undefined }
  }
  const old = shape.holes ?? []
  const holeCornerNodes = holes.map((hole) => {
    const kept = old.findIndex((other) => sameRecord(other, hole))
    return kept < 0 ? effectiveCornerNodes(hole, true, null, false) : (shape.holeCornerNodes?.[kept] ?? [])
  })
  return { ...shape, holes: orNone(holes), holeCornerNodes: orNone(holeCornerNodes) }
}

/** The column with other rails. Ends that aren't given and corner settings stay with their stations. */
export function withRails(
  shape: Shape,
  railA: readonly Point[],
  railB: readonly Point[],
  ends: Pick<NewOutline, 'entryPointIndex' | 'exitPointIndex'> = {},
): Shape {
  const column = encodeSatinColumn(railA, railB)
  const oldRailA = shape.points.slice(0, shape.railSplit)
  const sameStations = oldRailA.length === railA.length && shape.points.length === column.points.length
  const followed = (index: number | undefined) =>
    index === undefined || sameStations ? index : nodesFollowed([index], shape.points, column.points)[0]
  const given = (index: number | undefined) =>
    index !== undefined && index < column.points.length ? index : undefined
  return withEnds(
    {
      ...shape,
      ...column,
      railsPaired: railA.length === railB.length ? shape.railsPaired : undefined,
      cornersAt: sameStations ? shape.cornersAt : cornersAtMoved(shape.cornersAt, oldRailA, railA),
    },
    given(ends.entryPointIndex) ?? followed(shape.entryPointIndex),
    given(ends.exitPointIndex) ?? followed(shape.exitPointIndex),
  )
}

/** A list of nodes as it is stored: ascending, without repeats and without nodes that there are not. */
export const nodesWithin = (nodes: readonly number[], count: number): number[] =>
  [...new Set(nodes)].filter((node) => node < count).sort((a, b) => a - b)

/** Where the nodes of an old outline are in a new one. An outline of as many nodes has the same ones, moved. */
function nodesFollowed(
  nodes: readonly number[] | undefined,
  before: readonly Point[] | undefined,
  after: readonly Point[],
): readonly number[] {
  if (!nodes || !before) return []
  if (before.length === after.length) return nodes
  const places = nodes.map((node) => {
    const old = before[node]
    return old ? after.findIndex((point) => pointDistance(point, old) <= NODE_FOLLOWS_WITHIN) : -1
  })
  return nodesWithin(
    places.filter((place) => place >= 0),
    after.length,
  )
}
