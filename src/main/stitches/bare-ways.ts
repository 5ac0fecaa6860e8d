// On its way from place to place the needle of a photo goes beneath thread that is sewn later, and a lattice there holds the
// cloth. Where nothing lies over them, as when the user has deleted a colour, both would be seen: the thread is cut there.
import type { Shape } from '../../shared/document/shape'
import { type Point, pointBetween, pointDistance } from '../../shared/geometry/point'
import { polylineLength } from '../../shared/geometry/polyline'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { remembered, rememberedOfTwo } from '../../shared/remembered'

interface Needle extends Point {
  readonly isBeneath: boolean
}

/** The needle points between two cuts. */
type Thread = readonly Needle[]

const CLOTH: readonly Shape[] = []

/** The same list for as long as its objects stay as they are: most edits change something else. */
const laidOn = rememberedOfTwo((under: readonly Shape[], top: Shape): readonly Shape[] => [top, ...under])

/** The objects of a design as they are sewn. */
export function withoutBareWays(shapes: readonly Shape[]): readonly Shape[] {
  const photos = shapes.filter(({ manualStitches }) => manualStitches)
  if (!photos.some(({ nodesBeneath }) => nodesBeneath)) return shapes
  const cut = cutShapes(photos.reduce((under, top) => laidOn(under, top), CLOTH))
  return cut.size ? shapes.map((shape) => cut.get(shape) ?? shape) : shapes
}

const cutShapes = remembered((fromTop: readonly Shape[]): ReadonlyMap<Shape, Shape> => {
  const threads = new Map(fromTop.map((shape) => [shape, threadsOf(shape)]))
  const [from = { x: 0, y: 0 }] = fromTop[0].points
  const whole = new Cover(FAR_APART, from)
  for (const thread of [...threads.values()].flat()) whole.lay(thread)
  const cover = new Cover(whole.rowsApart, from)
  const cut = new Map<Shape, Shape>()
  for (const [shape, own] of threads) {
    for (const thread of own) cover.lay(thread)
    const isBare = (needle: Needle) => needle.isBeneath && !cover.hides(needle)
    if (own.some((thread) => thread.some(isBare))) cut.set(shape, cutShape(shape, own, isBare))
  }
  return cut
})

function threadsOf({ points, stitchBreaks = [], nodesBeneath }: Shape): Thread[] {
  const beneath = new Set(nodesBeneath)
  const needles = points.map(({ x, y }, i) => ({ x, y, isBeneath: beneath.has(i) }))
  const ends = [0, ...stitchBreaks.map(({ index }) => index), points.length]
  return ends.slice(1).map((end, i) => needles.slice(ends[i], end))
}

/** Rows are nearer to one another, also those of a photo that was made half as large again. */
const FAR_APART = 1.6 * UNITS_PER_MM

/** Where rows lie on the cloth, in squares that move with them. */
class Cover {
  readonly #squares = new Set<number>()
  #length = 0

  constructor(
    private readonly side: number,
    private readonly from: Point,
  ) {}

  /** From one row to the next: the more thread lies on the same cloth, the nearer they are. */
  get rowsApart(): number {
    return (this.#squares.size * this.side ** 2) / this.#length
  }

  lay(thread: Thread): void {
    for (let i = 1; i < thread.length; i++) {
      const [from, to] = [thread[i - 1], thread[i]]
      if (from.isBeneath || to.isBeneath) continue
      const length = pointDistance(from, to)
      const steps = Math.ceil(length / this.side) || 1
      for (let step = 0; step <= steps; step++)
        this.#squares.add(this.#squareAt(pointBetween(from, to, step / steps)))
      this.#length += length
    }
  }

  /** Whether a row passes through the square of a place or one beside it. */
  hides({ x, y }: Point): boolean {
    const around = [-this.side, 0, this.side]
    return around.some((dx) =>
      around.some((dy) => this.#squares.has(this.#squareAt({ x: x + dx, y: y + dy }))),
    )
  }

  #squareAt({ x, y }: Point): number {
    return Math.floor((x - this.from.x) / this.side) * 1e6 + Math.floor((y - this.from.y) / this.side)
  }
}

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
