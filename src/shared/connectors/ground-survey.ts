import { type CoverGrid, HIDDEN, WALL } from './cover-grid'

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
export const BLOCKED = 5
export type Ground = typeof DEEP | typeof LANE | typeof SHALLOW | typeof RIM | typeof OPEN | typeof BLOCKED

/** A cell is deep when everything this near to it is hidden. */
const DEEP_CELLS = 2

/** No travel is sewn after this block. */
const UNKNOWN = -2

/**
 * The ground of a cover grid at one moment of the sewing, for travels in one colour, wherever their ends are. Each cell is
 * looked at once, when somebody first asks for it.
 */
export class GroundSurvey {
  after = UNKNOWN
  colour = 0
  /** How often the survey began anew. */
  moment = 0
  /** The ground of each cell, with the moment of which it tells. */
  readonly #found: Int32Array
  /** The earliest block that is the last one at any place this near to a cell, plus two; 0 where nobody has looked yet. */
  readonly #earliest: Int32Array

  constructor(readonly grid: CoverGrid) {
    this.#found = new Int32Array(grid.last.length)
    this.#earliest = new Int32Array(grid.last.length)
  }

  /** After something else was laid on the grid. */
  forget(): void {
    this.#earliest.fill(0)
    this.after = UNKNOWN
  }

  /** Turns to travels in a colour that are sewn right after a block. */
  turnTo(after: number, colour: number): void {
    if (after === this.after && colour === this.colour) return
    this.after = after
    this.colour = colour
    this.moment++
  }

  at(cell: number): Ground {
    const found = this.#found[cell]
    if (found >> 3 === this.moment) return (found & 7) as Ground
    const ground = this.#lookAt(cell)
    this.#found[cell] = (this.moment << 3) | ground
    return ground
  }

  #lookAt(cell: number): Ground {
    const { grid, after } = this
    const verdict = grid.verdict(cell, after, this.colour)
    if (verdict === WALL) return BLOCKED
    if (verdict !== HIDDEN) return OPEN
    if (this.#isDeep(cell)) return DEEP
    return grid.last[cell] <= after ? LANE : SHALLOW
  }

  #isDeep(cell: number): boolean {
    const { grid, after, colour } = this
    if (this.#earliestNear(cell) > after) return true
    const column = cell % grid.columns
    const row = (cell - column) / grid.columns
    if (column < DEEP_CELLS || column >= grid.columns - DEEP_CELLS) return false
    if (row < DEEP_CELLS || row >= grid.rows - DEEP_CELLS) return false
    for (let dy = -DEEP_CELLS; dy <= DEEP_CELLS; dy++) {
      const middle = cell + dy * grid.columns
      for (let next = middle - DEEP_CELLS; next <= middle + DEEP_CELLS; next++) {
        if (grid.verdict(next, after, colour) !== HIDDEN) return false
      }
    }
    return true
  }

  /** That answers for most cells of all moments. */
  #earliestNear(cell: number): number {
    if (this.#earliest[cell] > 0) return this.#earliest[cell] - 2
    const { columns, rows, last } = this.grid
    const column = cell % columns
    const row = (cell - column) / columns
    let earliest = last[cell]
    if (column < DEEP_CELLS || column >= columns - DEEP_CELLS) earliest = -1
    if (row < DEEP_CELLS || row >= rows - DEEP_CELLS) earliest = -1
    for (let dy = -DEEP_CELLS; dy <= DEEP_CELLS && earliest >= 0; dy++) {
      const middle = cell + dy * columns
      for (let next = middle - DEEP_CELLS; next <= middle + DEEP_CELLS; next++) {
        if (last[next] < earliest) earliest = last[next]
      }
    }
    this.#earliest[cell] = earliest + 2
    return earliest
  }
}
