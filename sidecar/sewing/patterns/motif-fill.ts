// An open fill of small motifs in staggered rows. Each row is one line threaded through its motifs.
import { boxCentre } from '../../../src/shared/geometry/box'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import type { Body } from '../body'
import { runningPoints } from '../lines/running'
import { MOTIF_SIZE, type Motif, motifNeedles, motifOf } from '../motifs/motif'
import { StraightRows } from '../rows/row-space'
import { cutRows, regionInRows } from '../rows/rows'
import { RUNNING_STITCH } from '../run-stitches'
import { bestPattern, type FigureLie, FigureRoom } from './figure-room'
import { areaFigureScale } from './figure-size'
import { type NetLine, sewNet } from './line-net'
import { regionBox } from './pattern-middle'

/** The room between motifs of the usual size. */
const BETWEEN = 15
/** From a motif to the outline, as a share of its size. */
const CLEAR = 0.12
/** The needle points of smaller motifs would lie too close together. */
const SMALLEST = 0.45
/** Where too few have room smaller ones are tried, by such steps. */
const STEP = 0.8
/** They have room where so much of them lies side by side. */
const ROOM = 1.4
/** One or two are no pattern: the outline is sewn alone. */
const LEAST_MOTIFS = 3

interface MotifPattern {
  /** Where the lines of the rows lie, ascending. */
  rows: number[]
  /** The middles of the motifs. */
  figures: { row: number; u: number }[]
}

export function sewMotifFill(body: Body): void {
  const scale = areaFigureScale(body, ROOM * MOTIF_SIZE, SMALLEST)
  const fitting = scale && fittingPattern(body, scale)
  sewNet(body, fitting ? motifRows(body, fitting.room, fitting.pattern) : [])
}

/** The largest motifs of which several have room. */
function fittingPattern(body: Body, scale: number): { room: MotifRoom; pattern: MotifPattern } | null {
  const room = new MotifRoom(body, scale)
  const pattern = bestPattern((lie) => room.pattern(lie))
  if (pattern && pattern.figures.length >= LEAST_MOTIFS) return { room, pattern }
  return scale > SMALLEST ? fittingPattern(body, Math.max(SMALLEST, scale * STEP)) : null
}

/** Where motifs lie whole inside a region. */
class MotifRoom {
  readonly motif: Motif
  readonly size: number
  readonly #room: FigureRoom
  readonly #slices: { y: number; from: number; to: number }[]
  readonly #box: ReturnType<typeof regionBox>

  constructor({ region, settings }: Body, scale: number) {
    const direction = settings.direction ?? 0
    this.motif = motifOf(settings.patternId)
    this.size = MOTIF_SIZE * scale
    this.#room = new FigureRoom(region, direction)
    this.#slices = motifSlices(this.motif)
    this.#box = regionBox(region, direction)
  }

  has(u: number, v: number): boolean {
    const { size } = this
    return this.#slices.every(({ from, to, y }) =>
      this.#room.has({
        fromU: u + (from - CLEAR) * size,
        toU: u + (to + CLEAR) * size,
        fromV: v + (y - CLEAR) * size,
        toV: v + (y + CLEAR) * size,
      }),
    )
  }

  pattern({ shiftU, shiftV }: FigureLie): MotifPattern {
    const { size } = this
    const { above, below } = this.motif
    const { minX, maxX, minY, maxY } = this.#box
    const middle = boxCentre(this.#box)
    const between = size * (BETWEEN / MOTIF_SIZE)
    const apart = size + between
    const rowsApart = size * (above + below) + between
    const reachV = Math.ceil((maxY - minY) / rowsApart / 2) + 1
    const reachU = Math.ceil((maxX - minX) / apart / 2) + 1
    const rows: number[] = []
    const figures: MotifPattern['figures'] = []
    for (let step = -reachV; step <= reachV; step++) {
      // The motif is centred, not its line.
      const v = middle.y + (step + shiftV) * rowsApart + ((above - below) / 2) * size
      for (let column = -reachU; column <= reachU; column++) {
        const u = middle.x + (column + shiftU + (step & 1) / 2) * apart
        if (this.has(u, v)) figures.push({ row: rows.length, u })
      }
      rows.push(v)
    }
    return { rows, figures }
  }
}

/** How far a motif reaches to both sides of its middle, at several heights. */
function motifSlices({ path, above, below }: Motif): { y: number; from: number; to: number }[] {
  const SLICES = 8
  return Array.from({ length: SLICES + 1 }, (_, i) => {
    const y = -above + ((above + below) * i) / SLICES
    const at = Math.min(below - 1e-6, Math.max(1e-6 - above, y))
    const crossings = path.flatMap((b, k) => {
      const a = path[Math.max(0, k - 1)]
      return a.y < at === b.y < at ? [] : [a.x + ((b.x - a.x) * (at - a.y)) / (b.y - a.y) - 0.5]
    })
    return { y, from: Math.min(...crossings), to: Math.max(...crossings) }
  })
}

/** The lines of the motifs, each from edge to edge. */
function* motifRows(
  { region, settings }: Body,
  room: MotifRoom,
  { rows: heights, figures }: MotifPattern,
): Iterable<NetLine> {
  const { size } = room
  const space = new StraightRows(settings.direction ?? 0)
  const rows = cutRows(regionInRows(region, space), Float64Array.from(heights))
  const place = (u: number, v: number): Point => {
    space.place(u, v)
    return { x: space.x, y: space.y }
  }
  for (let row = 0; row < heights.length; row++) {
    const v = heights[row]
    const inRow = figures.filter((figure) => figure.row === row)
    for (let span = rows.first[row]; span < rows.first[row + 1]; span++) {
      const from = rows.from[span]
      const to = rows.to[span]
      const regular = inRow.filter(({ u }) => u > from && u < to).map(({ u }) => u)
      // Where only one has room it stands in the middle of the place.
      const single = regular.length < 2 ? middleWithRoom(from, to, (u) => room.has(u, v)) : []
      const middles = single.length > 0 ? single : regular
      if (middles.length === 0) continue
      yield {
        points: [place(from, v), place(to, v)],
        needles(stretch) {
          const needles = [stretch[0]]
          const runTo = (end: Point) =>
            needles.push(...runningPoints([needles[needles.length - 1], end], false, RUNNING_STITCH).slice(1))
          // A row that only touches the outline is cut there.
          const [start, end] = [stretch[0], stretch[stretch.length - 1]]
          const length = pointDistance(start, end)
          const isOnStretch = (u: number) =>
            pointDistance(place(u, v), start) < length && pointDistance(place(u, v), end) < length
          for (const u of middles.filter(isOnStretch)) {
            const begin = place(u - size / 2, v)
            runTo(begin)
            needles.push(...motifNeedles(room.motif, begin, place(u + size / 2, v)).slice(1))
          }
          runTo(stretch[stretch.length - 1])
          return needles
        },
      }
    }
  }
}

/** In a narrow place, where the staggered rows put no motif, one may still have room. */
function middleWithRoom(from: number, to: number, hasRoom: (u: number) => boolean): number[] {
  const STEP = 2
  const free: number[] = []
  for (let u = from; u <= to; u += STEP) {
    if (hasRoom(u)) free.push(u)
    else if (free.length > 0) break
  }
  return free.length > 0 ? [(free[0] + free[free.length - 1]) / 2] : []
}
