// Brows are one form without gaps between their hairs. Lids, whites and irises are told better from one another.
import { blurred } from './blurred'
import { levelled } from './extremes'
import type { FaceView } from './face-view'

/** Half as wide as gaps in a brow, in sizes of a face, and how far they are filled. */
const GAP = 0.03
const FILLED = 0.7
/** How far from a place its surroundings are looked at, and by how much more it differs from them. */
const SURROUNDINGS = 0.06
const DARKER = 0.3
const LIGHTER = 0.2

export function clearEyes({ L, eyes, brows, width, height, reach }: FaceView): void {
  const withoutGaps = levelled(L, width, height, [reach(GAP), reach(GAP)])
  brows.forEach((share, at) => {
    L[at] += FILLED * share * (1 - eyes[at]) * (withoutGaps[at] - L[at])
  })
  const near = blurred(L, width, height, reach(SURROUNDINGS), reach(SURROUNDINGS))
  eyes.forEach((share, at) => {
    const off = L[at] - near[at]
    L[at] = Math.max(0, Math.min(100, L[at] + (off < 0 ? DARKER : LIGHTER) * share * off))
  })
}
