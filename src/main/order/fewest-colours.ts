// Every colour run costs a thread change: which sequences of colours need the fewest of them?
import type { CoverConstraint } from './coverage'

const MAX_ITEMS = 400
/** More ways to begin than this are not looked at. */
const MAX_STATES = 20_000
const MAX_SEQUENCES = 12

/** Some items are sewn, run after run. */
interface State {
  readonly isPlaced: Uint8Array
  readonly sequence: readonly string[]
}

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
  if (keys.length === 0 || keys.length > MAX_ITEMS || bound <= new Set(keys).size) return null
  const uppers = keys.map((): number[] => [])
  for (const { lower, upper } of covers) uppers[lower].push(upper)

  /** How many items each one still waits for. */
  const waits = (isPlaced: Uint8Array) => {
    const counts = new Int32Array(keys.length)
    for (const { lower, upper } of covers) if (!isPlaced[lower]) counts[upper]++
    return counts
  }

  /** A run sews everything in its colour that is free, and what becomes free by that. */
  const withRun = ({ isPlaced, sequence }: State, waiting: Int32Array, key: string): State => {
    const placed = isPlaced.slice()
    const counts = waiting.slice()
    const free = keys.flatMap((other, item) =>
      other === key && !placed[item] && counts[item] === 0 ? item : [],
    )
    for (let item = free.pop(); item !== undefined; item = free.pop()) {
      placed[item] = 1
      for (const upper of uppers[item]) if (--counts[upper] === 0 && keys[upper] === key) free.push(upper)
    }
    return { isPlaced: placed, sequence: [...sequence, key] }
  }

  const seen = new Set<string>()
  let states = 0
  let layer: State[] = [{ isPlaced: new Uint8Array(keys.length), sequence: [] }]
  for (let depth = 1; depth < bound && layer.length > 0; depth++) {
    const solutions: string[][] = []
    const next: State[] = []
    for (const state of layer) {
      const waiting = waits(state.isPlaced)
      const free = keys.filter((_, item) => !state.isPlaced[item] && waiting[item] === 0)
      for (const key of new Set(free)) {
        if (key === state.sequence.at(-1)) continue
        const reached = withRun(state, waiting, key)
        const left = new Set(keys.filter((_, item) => !reached.isPlaced[item])).size
        if (left === 0) {
          if (solutions.length < maxSequences) solutions.push([...reached.sequence])
          continue
        }
        if (depth + left >= bound) continue
        const place = packed(reached.isPlaced)
        if (seen.has(place)) continue
        seen.add(place)
        if (++states > MAX_STATES) return null
        next.push(reached)
      }
    }
    if (solutions.length > 0) return solutions
    layer = next
  }
  return null
}

/** Sixteen flags a character. */
function packed(flags: Uint8Array): string {
  const words = new Uint16Array(Math.ceil(flags.length / 16))
  for (let i = 0; i < flags.length; i++) words[i >> 4] |= flags[i] << (i & 15)
  return String.fromCharCode(...words)
}
