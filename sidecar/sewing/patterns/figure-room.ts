// Where whole figures have room in a region: motifs and crosses are sewn whole or not at all.
import type { FlatRegion } from '../flat-region'
import { StraightRows } from '../rows/row-space'
import { cutRows, type Rows, regionInRows } from '../rows/rows'

/** The region is looked at along lines this far apart, in document units. */
const STEP = 2

/** A box in straight rows: u runs along them, v across. */
export interface FigureBox {
  fromU: number
  toU: number
  fromV: number
  toV: number
}

export class FigureRoom {
  readonly #rows: Rows
  readonly #lowest: number

  constructor(region: FlatRegion, direction: number) {
    const inRows = regionInRows(region, new StraightRows(direction))
    this.#lowest = inRows.lowest
    const lines = Math.max(1, Math.ceil((inRows.highest - inRows.lowest) / STEP))
    this.#rows = cutRows(
      inRows,
      Float64Array.from({ length: lines }, (_, line) => inRows.lowest + (line + 0.5) * STEP),
    )
  }

  /** Whether a box lies inside the region. */
  has({ fromU, toU, fromV, toV }: FigureBox): boolean {
    const { first, from, to } = this.#rows
    const begin = Math.round((fromV - this.#lowest) / STEP)
    const end = Math.max(begin + 1, Math.round((toV - this.#lowest) / STEP))
    if (begin < 0 || end >= first.length) return false
    for (let line = begin; line < end; line++) {
      let span = first[line]
      while (span < first[line + 1] && to[span] < toU) span++
      if (span === first[line + 1] || from[span] > fromU) return false
    }
    return true
  }
}

/** Where the first figure of a pattern is: shares of a repeat along and across the rows. */
export interface FigureLie {
  shiftU: number
  shiftV: number
}

/** Patterns that lie evenly round the middle of their region come first; others have to fill it better by this much. */
const SHIFTS = [0, 0.5, 0.25, 0.75]
const UNEVEN = 0.88

/** The pattern with the most figures; null when there is room for none. */
export function bestPattern<Pattern extends { figures: readonly unknown[] }>(
  patternAt: (lie: FigureLie) => Pattern,
): Pattern | null {
  let best: Pattern | null = null
  let most = 0
  for (const shiftU of SHIFTS) {
    for (const shiftV of SHIFTS) {
      const pattern = patternAt({ shiftU, shiftV })
      const uneven = (shiftU % 0.5 ? UNEVEN : 1) * (shiftV % 0.5 ? UNEVEN : 1)
      const filled = pattern.figures.length * uneven
      if (filled <= most * 1.001) continue
      best = pattern
      most = filled
    }
  }
  return best
}
