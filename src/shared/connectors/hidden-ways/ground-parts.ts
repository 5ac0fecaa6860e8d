import type { GroundSurvey } from './ground-survey'
import { LANE } from './ground-survey'

/**
 * The parts into which the ground of a survey falls: a travel can go from one place of a part to every other without
 * crossing shallow or bare ground. Each part is told once, when somebody first asks for one of its cells.
 */
export class GroundParts {
  /** The part of each cell; those of earlier moments have lower numbers than any of now. */
  #parts = new Int32Array(0)
  #moment = 0
  #first = 1
  #count = 0
  #open = new Int32Array(1024)

  constructor(private readonly survey: GroundSurvey) {}

  /** Whether a part reaches from one window of cells to another. */
  join(a: CellWindow, b: CellWindow): boolean {
    const { columns, rows } = this.survey.grid
    // Few designs need them.
    if (!this.#parts.length) this.#parts = new Int32Array(columns * rows)
    if (this.#moment !== this.survey.moment) {
      this.#moment = this.survey.moment
      this.#first = this.#count + 1
    }
    const parts = this.#partsIn(a)
    return parts.size > 0 && [...this.#partsIn(b)].some((part) => parts.has(part))
  }

  #partsIn({ column, row, reach }: CellWindow): Set<number> {
    const { columns, rows } = this.survey.grid
    const parts = new Set<number>()
    const lastRow = Math.min(rows - 1, row + reach)
    const lastColumn = Math.min(columns - 1, column + reach)
    let before = 0
    for (let y = Math.max(0, row - reach); y <= lastRow; y++) {
      for (let x = Math.max(0, column - reach); x <= lastColumn; x++) {
        const cell = y * columns + x
        if (this.survey.at(cell) > LANE) continue
        const part = this.#parts[cell] >= this.#first ? this.#parts[cell] : this.#tellPart(cell)
        if (part !== before) parts.add(part)
        before = part
      }
    }
    return parts
  }

  #tellPart(start: number): number {
    const { columns, rows } = this.survey.grid
    const parts = this.#parts
    const part = ++this.#count
    parts[start] = part
    this.#open[0] = start
    for (let size = 1; size > 0; ) {
      const cell = this.#open[--size]
      const column = cell % columns
      const row = (cell - column) / columns
      if (size + 8 > this.#open.length) this.#open = longer(this.#open)
      for (let y = Math.max(0, row - 1); y <= Math.min(rows - 1, row + 1); y++) {
        for (let x = Math.max(0, column - 1); x <= Math.min(columns - 1, column + 1); x++) {
          const next = y * columns + x
          if (parts[next] === part || this.survey.at(next) > LANE) continue
          parts[next] = part
          this.#open[size++] = next
        }
      }
    }
    return part
  }
}

/** The cells as near as this to one of them. */
export interface CellWindow {
  readonly column: number
  readonly row: number
  readonly reach: number
}

function longer(list: Int32Array<ArrayBuffer>): Int32Array<ArrayBuffer> {
  const twice = new Int32Array(list.length * 2)
  twice.set(list)
  return twice
}
