// On its way from place to place the needle of a photo goes beneath thread that is sewn later, and a lattice there holds the
// cloth. Where nothing lies over them, as when the user has deleted a colour, both would be seen: the thread is cut there.
import type { Shape } from '../../shared/document/shape'
import { type Point, pointBetween, pointDistance } from '../../shared/geometry/point'
import { polylineLength } from '../../shared/geometry/polyline'
import { UNITS_PER_MM } from '../../shared/geometry/units'

interface Needle extends Point {
  readonly isBeneath: boolean
}

/** The needle points between two cuts. */
type Thread = readonly Needle[]

/** What was made of the same photos before: most edits change something else. */
let last: { readonly photos: readonly Shape[]; readonly cut: ReadonlyMap<Shape, Shape> } = {
  photos: [],
  cut: new Map(),
}

/** The objects of a design as they are sewn. */
export function withoutBareWays(shapes: readonly Shape[]): readonly Shape[] {
  const photos = shapes.filter(({ manualStitches }) => manualStitches)
  if (!photos.some(({ nodesBeneath }) => nodesBeneath)) return shapes
  const isKnown = photos.length === last.photos.length && photos.every((shape, i) => shape === last.photos[i])
  if (!isKnown) last = { photos, cut: cutShapes(photos) }
  return last.cut.size ? shapes.map((shape) => last.cut.get(shape) ?? shape) : shapes
}

function cutShapes(photos: readonly Shape[]): Map<Shape, Shape> {
  const cover = new Cover()
  const cut = new Map<Shape, Shape>()
  for (const shape of photos.toReversed()) {
    const threads = threadsOf(shape)
    for (const thread of threads) cover.lay(thread)
    const isBare = (needle: Needle) => needle.isBeneath && !cover.hides(needle)
    if (threads.some((thread) => thread.some(isBare))) cut.set(shape, cutShape(shape, threads, isBare))
  }
  return cut
}

function threadsOf({ points, stitchBreaks = [], nodesBeneath }: Shape): Thread[] {
  const beneath = new Set(nodesBeneath)
  const needles = points.map(({ x, y }, i) => ({ x, y, isBeneath: beneath.has(i) }))
  const ends = [0, ...stitchBreaks.map(({ index }) => index), points.length]
  return ends.slice(1).map((end, i) => needles.slice(ends[i], end))
}

/** The cloth in squares, half as wide as the rows of a photo may be apart. */
const SQUARE = 0.5 * UNITS_PER_MM

/** Where rows lie on the cloth. */
class Cover {
  readonly #squares = new Set<number>()

  lay(thread: Thread): void {
    for (let i = 1; i < thread.length; i++) {
      const [from, to] = [thread[i - 1], thread[i]]
      if (from.isBeneath || to.isBeneath) continue
      const steps = Math.ceil(pointDistance(from, to) / SQUARE) || 1
      for (let step = 0; step <= steps; step++)
        this.#squares.add(squareAt(pointBetween(from, to, step / steps)))
    }
  }

  /** Whether a row passes through the square of a place or one beside it. */
  hides({ x, y }: Point): boolean {
    const around = [-SQUARE, 0, SQUARE]
    return around.some((dx) => around.some((dy) => this.#squares.has(squareAt({ x: x + dx, y: y + dy }))))
  }
}

const squareAt = ({ x, y }: Point): number => Math.floor(x / SQUARE) * 1e6 + Math.floor(y / SQUARE)

/** So much thread is rather shown than cut, as where the needle goes on to a row near by. */
const WORTH_CUT = 2.4 * UNITS_PER_MM
/** A piece is worth its two cuts when so much of it is seen, or when it is so long that it holds the cloth. */
const WORTH_SEEN = UNITS_PER_MM
const HOLDS_CLOTH = 100 * UNITS_PER_MM

function cutShape(shape: Shape, threads: readonly Thread[], isBare: (needle: Needle) => boolean): Shape {
  const pieces = threads
    .flatMap((thread) => shownPieces(thread, isBare))
    .filter((piece) => {
      const seen = piece.filter(({ isBeneath }) => !isBeneath)
      return polylineLength(seen) >= WORTH_SEEN || polylineLength(piece) >= HOLDS_CLOTH
    })
    .map((piece) => [...tie(piece), ...piece, ...tie(piece.toReversed()).reverse()])
  let index = 0
  const stitchBreaks = pieces.slice(1).map((_, i) => {
    index += pieces[i].length
    return { index, kind: 'trim' as const }
  })
  return { ...shape, points: pieces.flat(), stitchBreaks, nodesBeneath: undefined }
}

function shownPieces(thread: Thread, isBare: (needle: Needle) => boolean): Thread[] {
  const pieces: Needle[][] = [[]]
  thread.forEach((needle, i) => {
    if (isBare(needle)) return
    const before = pieces[pieces.length - 1].at(-1)
    const isCut = before && (before !== thread[i - 1] || isBare(middle(before, needle)))
    if (isCut && pointDistance(before, needle) > WORTH_CUT) pieces.push([])
    pieces[pieces.length - 1].push(needle)
  })
  return pieces
}

const middle = (from: Needle, to: Needle): Needle => ({
  ...pointBetween(from, to, 0.5),
  isBeneath: from.isBeneath || to.isBeneath,
})

/** The thread is held by going a little along its first stitch and back; most pieces already do. */
const TIE = 0.8 * UNITS_PER_MM

function tie([end, next, third]: readonly Point[]): Point[] {
  const length = pointDistance(end, next)
  if (third && pointDistance(end, third) < 1) return []
  const { x, y } = length <= 2 * TIE ? next : pointBetween(end, next, TIE / length)
  return [end, { x: Math.round(x), y: Math.round(y) }]
}
