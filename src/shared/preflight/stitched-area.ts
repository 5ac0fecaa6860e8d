// How closely the needle goes down on the cloth that a design covers.
import { MACHINE_MAX_STITCH_MM } from '../document/settings/stitch-lengths'
import type { Shape } from '../document/shape'
import { boxHeight, boxWidth } from '../geometry/box'
import { UNITS_PER_MM } from '../geometry/units'
import type { LaidDesign } from '../machine-files/lay-blocks'
import { designBox } from '../machine-files/machine-design'
import { SMALL_PATCH } from './limits'
import { eachStitch } from './sewn-stitches'

const CELL_MM = 0.5
const CELL = CELL_MM * UNITS_PER_MM
/** Each stitch is looked at so often that it misses none of the cells it passes. */
const SAMPLE_MM = CELL_MM / 2

/** The cells of half a millimetre that stitches pass through. */
class StitchedCells {
  readonly #minX: number
  readonly #minY: number
  readonly #columns: number
  readonly #isStitched: Uint8Array
  count = 0

  constructor(private readonly laid: LaidDesign) {
    const box = designBox(laid)
    this.#minX = box.minX
    this.#minY = box.minY
    this.#columns = Math.floor(boxWidth(box) / CELL) + 1
    this.#isStitched = new Uint8Array(this.#columns * (Math.floor(boxHeight(box) / CELL) + 1))
  }

  get areaMm2(): number {
    return this.count * CELL_MM ** 2
  }

  /** Marks the stitch that leads to a needle point. */
  mark(to: number, lengthMm: number): void {
    const { x, y } = this.laid
    const steps = Math.floor(lengthMm / SAMPLE_MM) + 1
    const stepX = (x[to] - x[to - 1]) / steps
    const stepY = (y[to] - y[to - 1]) / steps
    for (let step = 0; step <= steps; step++) {
      const cell = this.#cellAt(x[to - 1] + stepX * step, y[to - 1] + stepY * step)
      if (this.#isStitched[cell]) continue
      this.#isStitched[cell] = 1
      this.count++
    }
  }

  holds(needle: number): boolean {
    return this.#isStitched[this.#cellAt(this.laid.x[needle], this.laid.y[needle])] === 1
  }

  #cellAt(x: number, y: number): number {
    const column = Math.floor((x - this.#minX) / CELL)
    return Math.floor((y - this.#minY) / CELL) * this.#columns + column
  }
}

/** No machine sews a longer stitch: it is a way to somewhere else and covers nothing. */
function stitchedCells(laid: LaidDesign, counts: (block: number) => boolean = () => true): StitchedCells {
  const cells = new StitchedCells(laid)
  eachStitch(laid, (to, block, mm) => {
    if (mm <= MACHINE_MAX_STITCH_MM && counts(block)) cells.mark(to, mm)
  })
  return cells
}

export const stitchedAreaMm2 = (laid: LaidDesign): number => (laid.count ? stitchedCells(laid).areaMm2 : 0)

export interface JudgedDensity {
  /** Needle points in a square millimetre; 0 where there is too little to judge. */
  readonly density: number
  readonly isLetteringLeftOut: boolean
}

/**
 * Columns are narrow, and narrow satin is dense by nature: they count only where they lie on other thread, and so does satin
 * lettering of every kind. The thread of all other objects is judged as one.
 */
export function judgedDensity(
  laid: LaidDesign,
  objects: readonly { readonly shape: Shape }[],
): JudgedDensity {
  const isNarrow = objects.map(({ shape }) => isNarrowSatin(shape))
  const cells = stitchedCells(laid, (block) => !isNarrow[block])
  let needles = 0
  for (let block = 0; block < objects.length; block++) {
    const end = laid.starts[block + 1] ?? laid.count
    for (let i = laid.starts[block]; i < end; i++) if (!isNarrow[block] || cells.holds(i)) needles++
  }
  const density = cells.areaMm2 ? needles / cells.areaMm2 : 0
  const saysNothing = cells.areaMm2 < SMALL_PATCH.areaMm2 && density <= SMALL_PATCH.density
  return {
    density: saysNothing ? 0 : density,
    isLetteringLeftOut: objects.some(({ shape }, i) => isNarrow[i] && shape.textGroupId !== undefined),
  }
}

const isNarrowSatin = ({ type, textGroupId, sewAttributes }: Shape): boolean =>
  type === 'satinColumn' ||
  (textGroupId !== undefined && type === 'straightBlock' && sewAttributes.sewType === 'satin')
