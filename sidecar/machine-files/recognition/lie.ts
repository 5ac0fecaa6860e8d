import type { Row } from './rows'

export interface Lie {
  /** The direction of the rows in degrees, clockwise on screen, 0 to 180. */
  angle: number
  /** 1 when all rows are parallel, less the more they turn. */
  evenness: number
}

/** The mean direction of rows; a row sewn back lies like one sewn forward. */
export function lieOf(rows: readonly Pick<Row, 'length' | 'alongX' | 'alongY'>[]): Lie {
  let cosine = 0
  let sine = 0
  let whole = 0
  for (const { length, alongX, alongY } of rows) {
    cosine += length * (alongX * alongX - alongY * alongY)
    sine += length * 2 * alongX * alongY
    whole += length
  }
  const angle = (Math.atan2(sine, cosine) * 90) / Math.PI
  return { angle: (angle + 180) % 180, evenness: Math.hypot(cosine, sine) / whole }
}

/** The same for rows that follow one another. The shorter they are, the more each leans to the next: two of them don't. */
export function lieOfPairs(rows: readonly Row[]): Lie {
  const pairs = rows.slice(1).map((next, i) => {
    const { length, alongX, alongY } = rows[i]
    const x = length * alongX - next.length * next.alongX
    const y = length * alongY - next.length * next.alongY
    const both = Math.hypot(x, y) || 1
    return { length: both, alongX: x / both, alongY: y / both }
  })
  return lieOf(pairs.length ? pairs : rows)
}

/** Rows of one fill lie in one direction, to this many degrees, and at one distance, to this factor. */
const SAME_ANGLE = 8
const SAME_PITCH = 1.15
/** The distance between a few rows tells less. */
const FEW_ROWS = 12
const SAME_PITCH_OF_FEW = 1.6

export interface Surface {
  rows: Row[]
  /** From row to row, across them. */
  pitch: number
  lie: Lie
}

/** Whether the rows of two surfaces could belong to one fill. */
export function lieAlike(a: Surface, b: Surface): boolean {
  const turn = Math.abs(a.lie.angle - b.lie.angle)
  const pitches = Math.max(a.pitch, b.pitch) / Math.min(a.pitch, b.pitch)
  const few = Math.min(a.rows.length, b.rows.length) < FEW_ROWS
  return Math.min(turn, 180 - turn) <= SAME_ANGLE && pitches <= (few ? SAME_PITCH_OF_FEW : SAME_PITCH)
}
