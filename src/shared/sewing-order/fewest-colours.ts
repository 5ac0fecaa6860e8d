// Every colour run costs a thread change: which sequences of colours need the fewest of them?
import { ColourBoard } from './colour-board'
import type { CoverConstraint } from './coverage'

const MAX_ITEMS = 400
/** More ways to begin than this are not looked at. */
const MAX_STATES = 20_000
const MAX_SEQUENCES = 12

/** The last run of a sequence, and those before it. */
interface Run {
  readonly colour: number
  readonly before: Run | null
}

interface State {
  readonly place: string
  readonly run: Run | null
}

/** Most designs need one run for each colour, or few more: such sequences are soon found, and so it is tried first. */
const FEW_MORE = [0, 2]

/**
 * The shortest sequences of colour runs in which all items can be sewn, each after those that it covers. Null when none
 * has fewer runs than `bound`, or when the search would take too long.
 */
export function fewestColourRunSequences(
  keys: readonly string[],
  covers: readonly CoverConstraint[],
  bound: number,
  maxSequences = MAX_SEQUENCES,
): string[][] | null {
  const names = [...new Set(keys)]
  if (keys.length === 0 || keys.length > MAX_ITEMS || bound <= names.length) return null
  const board = new ColourBoard(
    keys.map((key) => names.indexOf(key)),
    covers,
  )
  const bounds = FEW_MORE.map((more) => names.length + more + 1).filter((few) => few < bound)
  for (const most of [...bounds, bound]) {
    const found = shortestSequences(board, names, most, maxSequences)
    if (found) return found
  }
  return null
}

function shortestSequences(
  board: ColourBoard,
  names: readonly string[],
  bound: number,
  maxSequences: number,
): string[][] | null {
  const seen = new Set<string>()
  let layer: State[] = [{ place: '', run: null }]
  for (let depth = 1; depth < bound && layer.length > 0; depth++) {
    const solutions: string[][] = []
    const next: State[] = []
    for (const { place, run: before } of layer) {
      board.goTo(place)
      for (const colour of board.openColours()) {
        if (colour === before?.colour) continue
        const run = { colour, before }
        board.sewRun(colour)
        if (board.coloursLeft === 0) {
          if (solutions.length < maxSequences) solutions.push(sequence(run, names))
        } else if (depth + board.coloursLeft < bound) {
          const reached = board.place
          if (!seen.has(reached)) next.push({ place: reached, run })
          seen.add(reached)
          if (seen.size > MAX_STATES) return null
        }
        board.unpickRun()
      }
    }
    if (solutions.length > 0) return solutions
    layer = next
  }
  return null
}

function sequence(last: Run, names: readonly string[]): string[] {
  const colours: string[] = []
  for (let run: Run | null = last; run; run = run.before) colours.push(names[run.colour])
  return colours.reverse()
}
