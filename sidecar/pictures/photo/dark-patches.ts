// Two threads that are nearly black look alike in hair and clothes, and so a patch of one within the other looks like a hole.
import type { Lab } from '../../../src/shared/threads/colour'
import { connectedParts } from '../connected-parts'
import { NO_THREAD, type PhotoRows } from './photo-rows'

const NEARLY_BLACK = 20
/** How much of a patch's edge lies within the other thread. A head before a black wall has less. */
const ROUND = 0.8
/** Of two areas that lie round each other, only one that is so many times smaller is a patch. */
const SMALLER = 2

/** `tones` has the colour of each thread. */
export function withoutDarkPatches(labels: Uint8Array, { columns }: PhotoRows, tones: readonly Lab[]): void {
  const { parts, sizes, firsts } = connectedParts(columns, labels)
  const threads = firsts.map((first) => labels[first])
  const isDark = threads.map((thread) => thread !== NO_THREAD && tones[thread].L < NEARLY_BLACK)
  /** How much of its edge each dark part shares with each other part. */
  const edges = isDark.map((dark) => (dark ? new Map<number, number>() : null))
  const share = (part: number, other: number) =>
    part !== other && edges[part]?.set(other, (edges[part].get(other) ?? 0) + 1)
  for (const [cell, part] of parts.entries()) {
    for (const next of [(cell + 1) % columns ? cell + 1 : cell, cell + columns]) {
      if (next >= parts.length) continue
      share(part, parts[next])
      share(parts[next], part)
    }
  }
  const round = edges.map((shared, part) => {
    const whole = [...(shared?.values() ?? [])].reduce((sum, length) => sum + length, 0)
    return [...(shared ?? [])].find(
      ([other, length]) => isDark[other] && length >= ROUND * whole && sizes[other] >= SMALLER * sizes[part],
    )?.[0]
  })
  for (const [cell, part] of parts.entries()) labels[cell] = threads[round[part] ?? part]
}
