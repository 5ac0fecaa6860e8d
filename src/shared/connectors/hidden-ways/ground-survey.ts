import { type CellVerdict, HIDDEN, type SewnGround, WALL } from './cover-grid'

/** What a travel finds at a cell, the best ground first. */
export const DEEP = 0
/** The edge of earlier stitches of the travel's colour. */
export const LANE = 1
/** Hidden, but near to being seen: good enough near an end of the travel. */
export const SHALLOW = 2
/** The same away from the ends, where no travel goes. */
export const RIM = 3
/** Bare cloth, which is good enough near an end. */
export const OPEN = 4
/** Finished stitches of the travel's colour: an end may lie among them, and the way leads out between two rows. */
export const ROWS = 5
export const BLOCKED = 6
export type Ground =
  typeof DEEP | typeof LANE | typeof SHALLOW | typeof RIM | typeof OPEN | typeof ROWS | typeof BLOCKED

/** A cell is deep when everything this near to it is hidden. */
const DEEP_CELLS = 2

/** No travel is sewn after this block. */
const NEVER = -2

/**
 * The ground of a design at one moment of the sewing, for travels in one colour, wherever their ends are. Each cell is
 * looked at once, when somebody first asks for it.
 */
export class GroundSurvey {
  /** How often the survey began anew. */
  moment = 0
  #after = NEVER
  #colour = 0
  /** The ground and the verdict of each cell, with the moment of which they tell. */
  readonly #grounds: Int32Array
  readonly #verdicts: Int32Array
  /** Whether the cell and those this near beside it are hidden, likewise. */
  readonly #stretches: Int32Array

  constructor(readonly grid: SewnGround) {
    this.#grounds = new Int32Array(grid.columns * grid.rows)
    this.#verdicts = new Int32Array(grid.columns * grid.rows)
    this.#stretches = new Int32Array(grid.columns * grid.rows)
  }

  /** After the order of the objects changed. */
  forget(): void {
    this.#after = NEVER
  }

  /** Turns to travels in a colour that are sewn right after a block. */
  turnTo(after: number, colour: number): void {
    if (after === this.#after && colour === this.#colour) return
    this.#after = after
    this.#colour = colour
    this.moment++
  }

  at(cell: number): Ground {
    const known = this.#grounds[cell]
    if (known >> 3 === this.moment) return (known & 7) as Ground
    const ground = this.#lookAt(cell)
    this.#grounds[cell] = (this.moment << 3) | ground
    return ground
  }

  #lookAt(cell: number): Ground {
    const verdict = this.#verdict(cell)
    if (verdict === WALL) return ROWS
    if (verdict !== HIDDEN) return OPEN
    if (this.#isDeep(cell)) return DEEP
    return this.grid.isToCome(cell, this.#after) ? SHALLOW : LANE
  }

  #verdict(cell: number): CellVerdict {
    const known = this.#verdicts[cell]
    if (known >> 2 === this.moment) return (known & 3) as CellVerdict
    const verdict = this.grid.verdict(cell, this.#after, this.#colour)
    this.#verdicts[cell] = (this.moment << 2) | verdict
    return verdict
  }

  #isDeep(cell: number): boolean {
    const { columns, rows } = this.grid
    const column = cell % columns
    const row = (cell - column) / columns
    if (column < DEEP_CELLS || column >= columns - DEEP_CELLS) return false
    if (row < DEEP_CELLS || row >= rows - DEEP_CELLS) return false
    for (let dy = -DEEP_CELLS; dy <= DEEP_CELLS; dy++) {
      if (!this.#isHiddenStretch(cell + dy * columns)) return false
    }
    return true
  }

  /** Five cells share each stretch. */
  #isHiddenStretch(middle: number): boolean {
    const known = this.#stretches[middle]
    if (known >> 1 === this.moment) return (known & 1) === 1
    let isHidden = true
    for (let next = middle - DEEP_CELLS; isHidden && next <= middle + DEEP_CELLS; next++) {
      isHidden = this.#verdict(next) === HIDDEN
    }
    this.#stretches[middle] = (this.moment << 1) | (isHidden ? 1 : 0)
    return isHidden
  }
}
