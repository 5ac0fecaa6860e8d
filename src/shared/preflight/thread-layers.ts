// How thick thread lies: a few covers of thread on one another make a board that no needle likes.
import { COMMERCIAL_DENSITY } from '../document/settings/densities'
import { boxCentre, boxHeight, boxWidth, pointsBox } from '../geometry/box'
import { type Point, pointDistance } from '../geometry/point'
import { UNITS_PER_MM } from '../geometry/units'
import type { LaidDesign } from '../machine-files/lay-blocks'
import { designBox } from '../machine-files/machine-design'
import { MAX_THREAD_LAYERS } from './limits'
import { eachStitch } from './sewn-stitches'

/** Wide enough that it makes no difference how many rows of a fill fall into a cell. */
export const CELL_MM = 2
const CELL = CELL_MM * UNITS_PER_MM
const SAMPLE_MM = 0.5
/** One layer: what a fill lays on a cell. */
const COVER_MM = COMMERCIAL_DENSITY.FILL * CELL_MM ** 2

/**
 * In cells. Where a few strokes end on one another, as in an R on its ground, a machine gets through three layers: they are
 * a fault once they are a patch or a long stroke. Still more thread is one anywhere.
 */
const LARGE_PILE = 8
const THICK_ANYWHERE = 3.75

/** Places this nearly as thick count as one pile, and its middle is told. */
const ALIKE = 0.95

export interface ThreadPile {
  readonly layers: number
  readonly at: Point
  /** The objects that lie there. */
  readonly blocks: readonly number[]
}

/**
 * Where thread lies thickest, when it lies so thick that it is a fault.
 *
 * @param layersOf what each object lays at most; more of its thread, as in the corners of a border, does no harm
 * @param wholes the word or photo that each object is a part of: all its threads count as one
 */
export function thickestPile(
  laid: LaidDesign,
  layersOf: readonly number[],
  wholes: readonly string[],
): ThreadPile | null {
  if (!laid.count) return null
  const { x, y } = laid
  const box = designBox(laid)
  const columns = Math.floor(boxWidth(box) / CELL) + 2
  const cells = columns * (Math.floor(boxHeight(box) / CELL) + 2)

  // The layers of each object, cell by cell
  const layers = new Float32Array(cells)
  const own = new Float32Array(cells)
  const covers: { block: number; cells: Map<number, number> }[] = []
  let touched: number[] = []
  let last = 0
  const endObject = () => {
    const covered = new Map<number, number>()
    for (const cell of touched) {
      const layer = Math.min(layersOf[last], own[cell] / COVER_MM)
      layers[cell] += layer
      covered.set(cell, layer)
      own[cell] = 0
    }
    if (touched.length) covers.push({ block: last, cells: covered })
    touched = []
  }
  eachStitch(laid, (to, block, mm) => {
    if (block !== last) endObject()
    last = block
    if (!layersOf[block]) return
    const pieces = Math.ceil(mm / SAMPLE_MM)
    for (let piece = 0; piece < pieces; piece++) {
      const share = (piece + 0.5) / pieces
      const column = Math.floor((x[to - 1] + (x[to] - x[to - 1]) * share - box.minX) / CELL)
      const cell = Math.floor((y[to - 1] + (y[to] - y[to - 1]) * share - box.minY) / CELL) * columns + column
      if (own[cell] === 0) touched.push(cell)
      own[cell] += mm / pieces
    }
  })
  endObject()

  const piles = piledCells(layers, columns)
  if (!piles.length) return null
  const square = (cell: number) => squareOf(cell, columns)
  // Where it is as thick for 4 mm each way; a long stroke may be narrower than that.
  const depth = (cell: number) =>
    Math.max(MAX_THREAD_LAYERS, Math.min(...square(cell).map((one) => layers[one])))
  const most = Math.max(...piles.flat().map(depth))
  const thickest = piles.flat().filter((cell) => depth(cell) >= most * ALIKE)
  const cornerOf = (cell: number): Point => ({
    x: box.minX + ((cell % columns) + 1) * CELL,
    y: box.minY + (Math.floor(cell / columns) + 1) * CELL,
  })
  const middle = boxCentre(pointsBox(thickest.map(cornerOf))!)
  const distance = (cell: number) => pointDistance(cornerOf(cell), middle)
  const place = thickest.reduce((near, cell) => (distance(cell) < distance(near) ? cell : near))
  // What narrow strokes lay there is less than a layer each, however thick they lie together.
  const laidThere = ({ cells }: (typeof covers)[number]) =>
    square(place).reduce((sum, cell) => sum + (cells.get(cell) ?? 0), 0) / 4
  const together = new Map<string, number>()
  for (const cover of covers) {
    const whole = wholes[cover.block]
    together.set(whole, (together.get(whole) ?? 0) + laidThere(cover))
  }
  const counts = Math.min(0.5, Math.max(...together.values()) / 2)
  return {
    layers: most,
    at: cornerOf(place),
    blocks: wholes.flatMap((whole, block) => ((together.get(whole) ?? 0) > counts ? block : [])),
  }
}

const squareOf = (cell: number, columns: number) => [cell, cell + 1, cell + columns, cell + columns + 1]

/** The cells where thread lies so thick that it is a fault, pile by pile. `layers` are those of cells of 2 mm, row by row. */
function piledCells(layers: ArrayLike<number>, columns: number): number[][] {
  const thick = new Set<number>()
  for (let cell = 0; cell < layers.length - columns - 1; cell++)
    if (layers[cell] >= MAX_THREAD_LAYERS) thick.add(cell)
  const isThickAround = (cell: number) =>
    squareOf(cell, columns).every((one) => layers[one] >= THICK_ANYWHERE)
  return joinedCells(thick, columns).filter((pile) => pile.length >= LARGE_PILE || pile.some(isThickAround))
}

/** Cells that touch, together. */
function joinedCells(cells: ReadonlySet<number>, columns: number): number[][] {
  const left = new Set(cells)
  return [...cells].flatMap((first) => {
    if (!left.delete(first)) return []
    const joined = [first]
    for (const cell of joined) {
      for (const next of [cell - 1, cell + 1, cell - columns, cell + columns])
        if (left.delete(next)) joined.push(next)
    }
    return [joined]
  })
}
