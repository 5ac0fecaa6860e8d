// Some objects of machine files wait for the user: fabric or foam has to be laid before them. What they carry is for all that
// is sewn after them too, so it stays in the design when they are deleted or sewn at another time.
import { boxesMeet, boxHeight, boxWidth } from '../../geometry/box'
import { nodesBox } from '../nodes-box'
import type { Shape } from '../shape'

/** The edge of a piece of fabric is sewn more than once, each time this near to the same place, in document units. */
const SAME_EDGE = 30
/** Nobody lays a piece of fabric that is smaller than this. */
const LEAST_FABRIC = 100
/** How much the turn of an object weighs that is sewn along the edge of what the machine waits for, or lies on it. */
const ALONG = 1e10
const ON_IT = 1e5

export const waits = ({ stitchLeadKind }: Shape): boolean => stitchLeadKind === 'stop'

/** Whether two objects are sewn along the edge of one piece of fabric. */
function haveOneEdge(a: Shape, b: Shape): boolean {
  const [one, other] = [nodesBox(a), nodesBox(b)]
  if (!one || !other) return false
  return (['minX', 'minY', 'maxX', 'maxY'] as const).every(
    (side) => Math.abs(one[side] - other[side]) <= SAME_EDGE,
  )
}

/** Finds objects with the edge of another one. Most begin elsewhere. */
class Edges {
  readonly #strips = new Map<number, Shape[]>()

  constructor(readonly shapes: readonly Shape[]) {
    for (const shape of shapes) {
      const strip = stripOf(shape)
      const there = this.#strips.get(strip)
      if (there) there.push(shape)
      else this.#strips.set(strip, [shape])
    }
  }

  has(shape: Shape): boolean {
    const strip = stripOf(shape)
    return [strip - 1, strip, strip + 1].some((near) =>
      this.#strips.get(near)?.some((edge) => haveOneEdge(edge, shape)),
    )
  }
}

const stripOf = (shape: Shape): number => Math.floor((nodesBox(shape)?.minX ?? 0) / SAME_EDGE)

/** The lines that show where to lay the fabric for which the machine waits at `place`: what comes next follows them. */
function fabricEdges(shapes: readonly Shape[], place: number): Edges {
  const from = shapes.findLastIndex((shape, i) => i < place && waits(shape))
  const held = new Edges(heldFrom(shapes, place))
  const before = shapes.slice(Math.max(0, from), place)
  return new Edges(before.filter((line) => isFabricLine(line) && held.has(line)))
}

function isFabricLine(line: Shape): boolean {
  const box = nodesBox(line)
  return (
    line.type === 'runningPattern' && box !== null && Math.max(boxWidth(box), boxHeight(box)) >= LEAST_FABRIC
  )
}

/** Whether the machine waits there for fabric, and not for foam or anything else. */
export const isForFabric = (shapes: readonly Shape[], place: number): boolean =>
  fabricEdges(shapes, place).shapes.length > 0

/** Whether a copy has to wait too: not on the same foam, but for fabric of its own, when the line comes with it that shows its place. */
export const copyWaits = (shapes: readonly Shape[], place: number, copied: ReadonlySet<string>): boolean =>
  waits(shapes[place]) && fabricEdges(shapes, place).shapes.some(({ id }) => copied.has(id))

/** Pasted objects as they wait in a design: like other copies, when what they were copied from waits there. */
export const pastedHalts = (shapes: readonly Shape[], pasted: readonly Shape[]): readonly Shape[] =>
  pasted.map((shape, place) =>
    waits(shape) && !isForFabric(pasted, place) && isHeldCopy(shapes, shape) ? withoutHalt(shape) : shape,
  )

function isHeldCopy(shapes: readonly Shape[], { type, points }: Shape): boolean {
  const first = shapes.findIndex(waits)
  const [{ x, y }] = points
  return shapes.some(
    ({ type: own, points: others }, place) =>
      first >= 0 &&
      place >= first &&
      own === type &&
      others.length === points.length &&
      others.every(
        (other, i) =>
          Math.abs(other.x - others[0].x - points[i].x + x) < 0.01 &&
          Math.abs(other.y - others[0].y - points[i].y + y) < 0.01,
      ),
  )
}

/** The objects from the one that waits at `place` up to the next that waits. */
function heldFrom(shapes: readonly Shape[], place: number): readonly Shape[] {
  const next = shapes.findIndex((shape, i) => i > place && waits(shape))
  return shapes.slice(place, next < 0 ? shapes.length : next)
}

/** The edited objects, with the machine waiting wherever it has to after an edit that deleted or reordered some. */
export function withHaltsKept(before: readonly Shape[], after: readonly Shape[]): readonly Shape[] {
  if (before === after || !before.some(waits) || isInTheSameTurn(before, after)) return after
  const old = new Set(before.map(({ id }) => id))
  const places = new Map(after.map(({ id }, place) => [id, place]))
  const left = before.flatMap(({ id }) => places.get(id) ?? [])
  const isReordered = left.some((place, i) => i > 0 && place < left[i - 1])
  const released = new Set<string>()
  const waiting = new Set<string>()
  before.forEach((shape, place) => {
    if (!place || !waits(shape)) return
    const now = after[places.get(shape.id) ?? -1]
    // Whoever changed the object itself has seen to its halt.
    if (now && !waits(now)) return
    released.add(shape.id)
    const first = () => firstHeld(before, place, after, places)
    const next = now
      ? isReordered
        ? first()
        : now.id
      : (replacementOf(before, place, after, { old, places }) ??
        (isStillNeeded(before, place, places) ? first() : null))
    if (next) waiting.add(next)
  })
  return after.map((shape) => {
    if (waiting.has(shape.id)) return waits(shape) ? shape : withHalt(shape)
    return released.has(shape.id) ? withoutHalt(shape) : shape
  })
}

/** The first of the new objects that stand where one was deleted, or that of them which waits already. */
function replacementOf(
  before: readonly Shape[],
  place: number,
  after: readonly Shape[],
  { old, places }: { old: ReadonlySet<string>; places: ReadonlyMap<string, number> },
): string | null {
  const previous = before.slice(0, place).findLast(({ id }) => places.has(id))
  const from = previous ? places.get(previous.id)! + 1 : 0
  const end = after.findIndex(({ id }, i) => i >= from && old.has(id))
  const fresh = after.slice(from, end < 0 ? after.length : end)
  return (fresh.find(waits) ?? fresh[0])?.id ?? null
}

const isInTheSameTurn = (before: readonly Shape[], after: readonly Shape[]): boolean =>
  after.length >= before.length && before.every(({ id }, place) => after[place].id === id)

/** A halt goes with the fabric that it was for: when nothing is left that held this. */
function isStillNeeded(
  before: readonly Shape[],
  place: number,
  places: ReadonlyMap<string, number>,
): boolean {
  const left = heldFrom(before, place).filter(({ id }) => places.has(id))
  const edges = fabricEdges(before, place)
  return edges.shapes.length ? left.some((shape) => edges.has(shape)) : left.length > 0
}

/** The object before which the machine now has to wait: as little as can be is sewn on the wrong side of the halt. */
function firstHeld(
  before: readonly Shape[],
  place: number,
  after: readonly Shape[],
  places: ReadonlyMap<string, number>,
): string | null {
  const carrier = before[place]
  const box = nodesBox(carrier)
  const edges = fabricEdges(before, place)
  const weights = new Float64Array(after.length)
  let wrong = 0
  before.forEach((shape, i) => {
    const now = places.get(shape.id)
    if (now === undefined) return
    const own = nodesBox(shape)
    const isOnIt = box && own && boxesMeet(box, own)
    const weight = edges.has(shape) ? ALONG : isOnIt ? ON_IT : 1
    weights[now] = i < place ? -weight : weight
    if (i < place) wrong += weight
  })
  let least = Number.POSITIVE_INFINITY
  let first: string | null = null
  after.forEach(({ id }, now) => {
    const isBest = wrong < least || (wrong === least && id === carrier.id)
    if (weights[now] > 0 && isBest) {
      least = wrong
      first = id
    }
    wrong += weights[now]
  })
  return first
}

/** Whether its thread has to be cut there is told by where it begins. */
const withHalt = (shape: Shape): Shape => ({
  ...shape,
  stitchLeadKind: 'stop',
  ...(shape.manualStitches && { uncutThread: { from: shape.points[0], ...shape.uncutThread } }),
})

export const withoutHalt = (shape: Shape): Shape => ({
  ...shape,
  stitchLeadKind: shape.manualStitches ? 'trim' : undefined,
})
