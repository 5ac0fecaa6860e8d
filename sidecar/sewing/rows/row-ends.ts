// What happens to the ends of rows: widening against the pull of the thread, jagged and feathered edges.
import type { Body } from '../body'
import type { Jagged } from '../body-settings'
import { outlineSeed, seededNoise } from '../seeded-noise'
import type { RowStyle } from './back-and-forth'
import type { RowEnds, Rows } from './rows'

/** Gaps in a row are never closed further than this by widening. */
const LEAST_GAP = 4

/** How far a feathered row may stop short of the edge. */
const FEATHER = 10

/** Every span lengthened by half the pull at each of its ends. */
export function widenedEnds(rows: Rows, pull: number): RowEnds {
  const half = pull / 2
  if (half <= 0) return rows
  const { v, first } = rows
  const from = rows.from.slice()
  const to = rows.to.slice()
  for (let row = 0; row < v.length; row++) {
    const end = first[row + 1]
    for (let span = first[row]; span < end; span++) {
      if (span === first[row]) from[span] -= half
      if (span === end - 1) {
        to[span] += half
      } else {
        const gap = from[span + 1] - to[span]
        const widened = Math.min(half, Math.max(0, gap - LEAST_GAP) / 2)
        to[span] += widened
        from[span + 1] -= widened
      }
    }
  }
  return { from, to }
}

/** How far the needle points at both edges of a region reach beyond them; nothing for a clean edge. */
export function rowReach(
  { settings, region }: Pick<Body, 'settings' | 'region'>,
  { atHole }: Rows,
): RowStyle['reach'] {
  const { feathered } = settings
  const seed = outlineSeed(region.outlines[0])
  const jags = jaggedReach(settings.jagged, seed)
  if (!jags && !feathered) return undefined
  const noise = seededNoise(seed)
  // Holes keep a clean edge: jags would close them.
  return (turn, low, span) => {
    const jag = jags && !(atHole[span] & (low ? 1 : 2)) ? jags(turn, low, span) : 0
    return jag || (feathered ? -FEATHER * noise(turn) : 0)
  }
}

/** A jagged edge: needle points reach out by changing amounts, long and short in turn. Side 1 is the low one. */
export function jaggedReach(jagged: Jagged | null, seed: number): RowStyle['reach'] {
  if (!jagged) return undefined
  const { sides, depth } = jagged
  const noise = seededNoise(seed)
  // Every other turn lies on the same side.
  return (turn, low) =>
    sides === (low ? 'side2' : 'side1')
      ? 0
      : depth * ((turn >> 1) % 2 ? 0.65 : 0) + depth * 0.35 * noise(turn)
}
