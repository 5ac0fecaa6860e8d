import type { Box } from '../../../src/shared/geometry/box'
import {
  designBox,
  type MachineDesign,
  type ThreadSpan,
  threadSteps,
} from '../../../src/shared/machine-files/machine-design'
import { lieAlike } from './lie'
import type { Stretch, SurfaceStretch } from './stretches'

/** The side of a cell, in tenths of a millimetre: wider than the rows of a closed surface are apart. */
const CELL = 5
/** Rows farther apart than this show what lies under them. */
const CLOSED_PITCH = 9
/** A surface of fewer rows may be a corner of an under-sew, where its rows run together. */
const SLIGHT_ROWS = 12

/** How much later stitches hide of an under-sew or a travel, and of a surface that nobody would miss. */
const UNDER_SEW_HIDDEN = 0.75
const ALL_HIDDEN = 0.97
const MOSTLY = 0.6

/** Knows which surface lies on top at each place of a design, and so what is hidden. */
export class Cover {
  private readonly box: Box
  private readonly columns: number
  /** The number of the topmost surface in each cell, from 1. */
  private readonly top: Int32Array
  /** For each needle point whether the running stitch there can't be told from the surface that it lies on. */
  private readonly blended: Uint8Array

  /** The colour of each stretch that is sewn so far, from 1. */
  private readonly colours = ['']
  private readonly steps: ThreadSpan[]
  private step = 0

  /** @param stretches those of the whole design, in sewing order; none of them is sewn yet */
  constructor(
    private readonly design: MachineDesign,
    private readonly stretches: readonly Stretch[],
  ) {
    this.box = designBox(design)
    const { minX, minY, maxX, maxY } = this.box
    this.columns = Math.floor((maxX - minX) / CELL) + 1
    this.top = new Int32Array(this.columns * (Math.floor((maxY - minY) / CELL) + 1))
    this.blended = new Uint8Array(design.count)
    this.steps = threadSteps(design)
  }

  /** Sews on, up to the stretch of this number. What comes later hides nothing yet. */
  sewUpTo(next = this.stretches.length): this {
    const { colours, steps } = this
    for (let number = colours.length - 1; number < next; number++) {
      const stretch = this.stretches[number]
      while (stretch.from >= steps[this.step].to) this.step++
      const { color } = steps[this.step].thread
      colours.push(color)
      if (stretch.kind === 'running') {
        for (let i = stretch.from + 1; i <= stretch.to; i++) {
          const onItsColour = this.share(i, (surface) => colours[surface] === color)
          this.blended[i] = onItsColour > MOSTLY ? 1 : 0
        }
      } else if (stretch.pitch <= CLOSED_PITCH) {
        for (const { from, to } of stretch.rows) {
          for (let i = from + 1; i <= to; i++) this.eachCell(i, (cell) => (this.top[cell] = number + 1))
        }
      }
    }
    return this
  }

  /** Whether stretch `number` was sewn to be seen, and not to carry or to reach what comes after it. */
  isSeen(stretch: Stretch, number: number): boolean {
    const slight =
      stretch.kind === 'running' || stretch.pitch > CLOSED_PITCH || stretch.rows.length < SLIGHT_ROWS
    return slight
      ? this.hidden(stretch.from, stretch.to, number) <= UNDER_SEW_HIDDEN
      : this.shows(stretch, number)
  }

  /** Whether anything is seen of it that somebody would miss. */
  shows({ from, to }: Stretch, number: number): boolean {
    return this.hidden(from, to, number) <= ALL_HIDDEN
  }

  /**
   * Whether a few rows of a fill are hidden by no more than its other rows: they lie so close beside one another that they
   * seem to lie on top.
   */
  isBesideItsFill(part: SurfaceStretch, number: number): boolean {
    if (part.rows.length >= SLIGHT_ROWS) return false
    const hides = (surface: number) => {
      const other = this.stretches[surface - 1]
      const isOfFill =
        other.kind === 'fill' && this.colours[surface] === this.colours[number + 1] && lieAlike(part, other)
      return surface > number + 1 && !isOfFill
    }
    let hidden = 0
    for (let i = part.from + 1; i <= part.to; i++) hidden += this.share(i, hides)
    return hidden <= UNDER_SEW_HIDDEN * (part.to - part.from)
  }

  /** The share of the stitches from one needle point to another that can't be seen now. */
  hidden(from: number, to: number, number: number): number {
    let hidden = 0
    for (let i = from + 1; i <= to; i++) {
      hidden += this.blended[i] || this.share(i, (surface) => surface > number + 1)
    }
    return to > from ? hidden / (to - from) : 0
  }

  /** The share of a stitch that lies where the topmost surface is such a one. */
  private share(i: number, suits: (surface: number) => boolean): number {
    let cells = 0
    let suited = 0
    this.eachCell(i, (cell) => {
      cells++
      if (this.top[cell] && suits(this.top[cell])) suited++
    })
    return suited / cells
  }

  /** The cells along the stitch that ends at a needle point. */
  private eachCell(i: number, tell: (cell: number) => void) {
    const { x, y } = this.design
    const { minX, minY } = this.box
    const [dx, dy] = [x[i] - x[i - 1], y[i] - y[i - 1]]
    const steps = Math.ceil(Math.max(Math.abs(dx), Math.abs(dy)) / CELL) || 1
    for (let step = 0; step < steps; step++) {
      const share = (step + 0.5) / steps
      const column = Math.floor((x[i - 1] + dx * share - minX) / CELL)
      const row = Math.floor((y[i - 1] + dy * share - minY) / CELL)
      tell(row * this.columns + column)
    }
  }
}
