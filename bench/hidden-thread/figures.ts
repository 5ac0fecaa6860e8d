// Walks along every stitch of a design, and compares what the picture shows of it with what is seen of it on the cloth.
import { type Box, boxExpanded } from '../../src/shared/geometry/box'
import type { Point } from '../../src/shared/geometry/point'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import { Relief, type Viewport } from '../../src/shared/thread-look/relief'
import { THREAD_COVER } from '../../src/shared/threads/thread-width'
import { laidOrder, type SeenThread } from './needles'
import { BARE, sewnCloth } from './sewn-cloth'

/** Places are 0.05 mm wide. */
const SCALE = 2
const MARGIN = 10
/** Stitches that follow each other so soon share their needle holes, and press against each other. */
const NEXT = 3
/** How near to its middle another stitch must come to cover one, whose own thread would else be seen beside it. */
const COVERING = 1.5
/** Thread that is pressed aside is still seen this near to where it lies. */
const ASIDE = 2
/** Rows sewn to and fro lie on one line, and either is seen. */
const ONE_LINE = 1
/** How far from a travel the rows beside it are looked for. */
const ROW = 4
/** The eye passes over what is shorter. A travel that short is a step from one row to the next. */
const LEAST = 5
const LEAST_TRAVEL = 15

export interface Piece extends Point {
  readonly mm: number
}

export interface Figures {
  /** Covered thread that the picture shows, and thread on top that it hides. */
  readonly shining: readonly Piece[]
  readonly missing: readonly Piece[]
  /** Thread that leads from place to place over the finished rows of a fill. */
  readonly travels: readonly Piece[]
}

export function figuresOf({ lines, objects, isTravel, parts, box }: SeenThread): Figures {
  const frame = frameOf(box)
  const relief = new Relief()
  const reliefParts = parts.map(({ thread }) => ({ thread, colour: 0 }))
  relief.lay(reliefParts, frame)
  const order = laidOrder(parts)
  const shownAt = (place: number) => (relief.ids[place] < 0 ? BARE : order[relief.ids[place]])
  const onTop = sewnCloth(lines, frame, THREAD_COVER / 2)
  const beneath = new Int32Array(onTop.length)
  const covering = sewnCloth(lines, frame, COVERING, beneath)
  const near = placesAround(frame, ASIDE)

  const isAlike = (stitch: number, other: number) =>
    other !== BARE && (Math.abs(other - stitch) <= NEXT || lieOnOneLine(lines, stitch, other))
  const shining: Piece[] = []
  const missing: Piece[] = []
  const travels: Piece[] = []
  for (let stitch = 0; stitch < lines.length / 4; stitch++) {
    const way = new Way(lines, stitch, frame)
    const isShown = (step: number) => [0, 1, -1].some((aside) => shownAt(way.placeAt(step, aside)) === stitch)
    shining.push(
      ...way.pieces((step, place) => {
        if (covering[place] <= stitch + NEXT || !isShown(step)) return false
        return !near.some((away) => isAlike(stitch, onTop[place + away]))
      }),
    )
    missing.push(
      ...way.pieces(
        (step, place) => onTop[place] === stitch && !isShown(step) && !isAlike(stitch, shownAt(place)),
      ),
    )
    if (!isTravel[stitch]) continue
    const isAmongRows = (step: number) =>
      [ROW, -ROW].every((aside) => objects[onTop[way.placeAt(step, aside)]] === objects[stitch])
    // A single row of a fill leads alone as well, but in a place of its own.
    const isOverRows = (place: number) =>
      onTop[place] === stitch && beneath[place] !== BARE && stitch - beneath[place] > NEXT
    travels.push(...way.pieces((step, place) => isOverRows(place) && isAmongRows(step), LEAST_TRAVEL))
  }
  return { shining, missing, travels }
}

/** A stitch, step by step from place to place. */
class Way {
  readonly #x: number
  readonly #y: number
  readonly #dx: number
  readonly #dy: number
  readonly #length: number
  readonly #steps: number

  constructor(
    lines: Float64Array,
    stitch: number,
    readonly frame: Viewport,
  ) {
    const [x, y, toX, toY] = lines.subarray(stitch * 4, stitch * 4 + 4)
    this.#x = x
    this.#y = y
    this.#dx = toX - x
    this.#dy = toY - y
    this.#length = Math.hypot(toX - x, toY - y)
    this.#steps = Math.floor(this.#length * SCALE)
  }

  placeAt(step: number, aside = 0): number {
    const { left, top, width } = this.frame
    const share = (step + 0.5) / this.#steps
    const x = this.#x + this.#dx * share - (this.#dy / this.#length) * aside
    const y = this.#y + this.#dy * share + (this.#dx / this.#length) * aside
    return Math.floor((y - top) * SCALE) * width + Math.floor((x - left) * SCALE)
  }

  /** The parts of the stitch, long enough to be noticed, all along which something is so. */
  pieces(isSo: (step: number, place: number) => boolean, least = LEAST): Piece[] {
    const found: Piece[] = []
    let from = 0
    for (let step = 0; step <= this.#steps; step++) {
      if (step < this.#steps && isSo(step, this.placeAt(step))) continue
      const length = (step - from) / SCALE
      const middle = (from + step) / 2 / this.#steps
      if (length >= least)
        found.push({
          mm: length / UNITS_PER_MM,
          x: this.#x + this.#dx * middle,
          y: this.#y + this.#dy * middle,
        })
      from = step + 1
    }
    return found
  }
}

const lineDistance = (lines: Float64Array, stitch: number, x: number, y: number): number => {
  const [fromX, fromY, toX, toY] = lines.subarray(stitch * 4, stitch * 4 + 4)
  return (
    Math.abs((x - fromX) * (toY - fromY) - (y - fromY) * (toX - fromX)) / Math.hypot(toX - fromX, toY - fromY)
  )
}

const lieOnOneLine = (lines: Float64Array, stitch: number, other: number): boolean => {
  const [x, y, toX, toY] = lines.subarray(stitch * 4, stitch * 4 + 4)
  return lineDistance(lines, other, x, y) <= ONE_LINE && lineDistance(lines, other, toX, toY) <= ONE_LINE
}

function frameOf(box: Box): Viewport {
  const { minX, minY, maxX, maxY } = boxExpanded(box, MARGIN)
  const size = (from: number, to: number) => Math.ceil((to - from) * SCALE)
  return { left: minX, top: minY, scale: SCALE, width: size(minX, maxX), height: size(minY, maxY) }
}

/** The steps to all places that are no further away. */
function placesAround({ width, scale }: Viewport, distance: number): number[] {
  const reach = distance * scale
  const places: number[] = []
  for (let y = -reach; y <= reach; y++) {
    for (let x = -reach; x <= reach; x++) if (x * x + y * y <= reach * reach) places.push(y * width + x)
  }
  return places
}
