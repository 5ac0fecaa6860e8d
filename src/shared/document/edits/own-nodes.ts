// Much of an object is told by the numbers of its nodes. Where a file or a command names nodes that there are not, those
// numbers are left out, and the others stay.
import { isRecord } from '../is-record'
import { cornerNodeCount } from '../settings/node-settings'

interface Outline {
  readonly type: string
  readonly points: readonly unknown[]
  readonly holes: readonly unknown[]
  readonly railSplit?: number
}

type IsRight = (value: unknown) => boolean

const isFrom =
  (first: number, end: number): IsRight =>
  (node) =>
    Number.isInteger(node) && (node as number) >= first && (node as number) < end

const lengthOf = (list: unknown): number => (Array.isArray(list) ? list.length : 0)

/** The right ones of a list; what is no list is left to the schema. */
const rightOf = (list: unknown, isRight: IsRight): unknown =>
  Array.isArray(list) && !list.every(isRight) ? list.filter(isRight) : list

const rightOfEach = (lists: unknown, isRight: (place: number) => IsRight): unknown => {
  if (!Array.isArray(lists)) return lists
  const right = lists.map((list, place) => rightOf(list, isRight(place)))
  return right.some((list, place) => list !== lists[place]) ? right : lists
}

/** What is right of each field that names nodes. */
const RIGHT: Readonly<Record<string, (value: unknown, outline: Outline) => unknown>> = {
  cornerNodes: (nodes, { points }) => rightOf(nodes, isFrom(0, points.length)),
  holeCornerNodes: (lists, { holes }) => rightOfEach(lists, (hole) => isFrom(0, lengthOf(holes[hole]))),
  cornersAt: (settings, outline) =>
    rightOf(settings, (at) => isRecord(at) && isFrom(0, cornerNodeCount(outline))(at.node)),
  nodesBeneath: (nodes, { points }) => rightOf(nodes, isFrom(0, points.length)),
  // The machine may stop after the last stitch.
  stitchBreaks: (stops, { points }) =>
    rightOf(stops, (stop) => isRecord(stop) && isFrom(1, points.length + 1)(stop.index)),
  entryPointIndex: (node, { points }) => (isFrom(0, points.length)(node) ? node : undefined),
  exitPointIndex: (node, { points }) => (isFrom(0, points.length)(node) ? node : undefined),
  stitchBodyEnd: (end, { points }) => (isFrom(1, points.length + 1)(end) ? end : undefined),
}

/** The object with the nodes that it has; the same record when it names no others. */
export function withOwnNodes<T extends object>(shape: T & { readonly [field: string]: unknown }): T {
  const { type, points, holes, railSplit } = shape
  if (!Array.isArray(points)) return shape
  const outline = {
    type: String(type),
    points,
    holes: Array.isArray(holes) ? holes : [],
    railSplit: typeof railSplit === 'number' ? railSplit : undefined,
  }
  const mended = Object.entries(RIGHT).flatMap(([field, right]) => {
    const value = shape[field]
    const kept = value == null ? value : right(value, outline)
    return kept === value ? [] : [[field, kept]]
  })
  return mended.length ? { ...shape, ...Object.fromEntries(mended) } : shape
}
