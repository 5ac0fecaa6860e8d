// Notation in straight edges.
import { box, fused, k, oval, type Piece, paned } from '../../../drawing'

const facetedOval = (across: number, down: number, count: number, lean: number): Piece =>
  oval(across, down, count, 0).cornered().at(-8, -20, lean)

export const halfNote = (): Piece =>
  paned(fused(facetedOval(18, 12.5, 16, -20), box(3.6, -106, 9.6, -22)), facetedOval(10, 5, 14, -34))

export const sharpSign = (): Piece => {
  const bar = (y: number) => k`-22 ${y} c, 22 ${y - 14} c, 22 ${y - 4} c, -22 ${y + 10} c`
  return fused(box(-10.2, -104, -5.8, -10), box(5.8, -112, 10.2, -18), bar(-40), bar(-72)).straight()
}

export const flatSign = (): Piece =>
  paned(
    k`-12 -116, -6 -116, -6 -54, 4 -60, 13 -60, 19 -54, 19 -43, 11 -25, -1 -10, -12 -2`,
    k`-6 -46, 3 -53, 10 -53, 12 -47, 8 -35, -6 -18`,
  )

export const soundWave = (): Piece => {
  const bars = [8, 16, 28, 40, 30, 46, 34, 22, 30, 14, 8]
  const upper = k`-58 -2.5, ${bars.flatMap((reach, i) => [
    ...k`${-55 + 10 * i} -2.5, ${-55 + 10 * i} ${-reach}, ${-49 + 10 * i} ${-reach},
    ${-49 + 10 * i} -2.5`,
  ])}, 54 -2.5`
  return k`${upper}, ${upper.flipped()}`.straight()
}
