// The mouths of a letter, as in c or e: cloth that it encloses on all sides but one. Without them an e is an o.
import type { Cells } from './cells'

/** A smaller one, as a share of the drawn letter, is only a notch. */
const LEAST_MOUTH = 0.05

/** The cells of each mouth of a drawn letter. */
export function letterMouths({ columns, lines, counts }: Cells): number[][] {
  // From how many sides one comes upon the letter before a cell
  const sides = new Uint8Array(counts.length)
  const look = (from: number, step: number, steps: number) => {
    let isBehind = false
    for (let i = 0, cell = from; i < steps; i++, cell += step) {
      if (counts[cell]) isBehind = true
      else if (isBehind) sides[cell]++
    }
  }
  for (let line = 0; line < lines; line++) {
    look(line * columns, 1, columns)
    look((line + 1) * columns - 1, -1, columns)
  }
  for (let column = 0; column < columns; column++) {
    look(column, columns, lines)
    look((lines - 1) * columns + column, -columns, lines)
  }
  const least = LEAST_MOUTH * counts.reduce((sum, inside) => sum + Math.min(1, inside), 0)
  const mouths: number[][] = []
  for (let first = 0; first < sides.length; first++) {
    if (sides[first] !== 3) continue
    const mouth = [first]
    sides[first] = 0
    for (const cell of mouth) {
      for (const next of [cell + 1, cell - 1, cell + columns, cell - columns]) {
        if (sides[next] !== 3) continue
        sides[next] = 0
        mouth.push(next)
      }
    }
    if (mouth.length >= least) mouths.push(mouth)
  }
  return mouths
}
