// Notation in straight edges.
import { box, fused, k, oval, type Piece, paned } from '../../../drawing'

/**
 * Both ovals of the half note get the same centre here, so the opening stays in the middle of the
 * head although its lean differs.
 */
const facetedOval = (across: number, down: number, count: number, lean: number): Piece =>
  oval(across, down, count, 0).cornered().at(-8, -20, lean)

export const halfNote = (): Piece =>
  paned(fused(facetedOval(18, 12.5, 16, -20), box(3.6, -106, 9.6, -22)), facetedOval(10, 5, 14, -34))

export const sharpSign = (): Piece => {
  // A slanted bar, 10 thick, that rises 14 from left to right.
  const bar = (y: number) => k`-22 ${y} c, 22 ${y - 14} c, 22 ${y - 4} c, -22 ${y + 10} c`
  return fused(box(-10.2, -104, -5.8, -10), box(5.8, -112, 10.2, -18), bar(-40), bar(-72)).straight()
}

export const flatSign = (): Piece =>
  fused(
    k`-15 -72 c, -9 -72 c, -9 30 c, -15 40 c`,
    k`-12 -8 c, -2 -18, 12 -20, 20 -12, 20 0, 12 16, 0 30, -15 43 c`,
  ).holed(k`-9 -2 c, -3 -10, 5 -12, 9 -7, 8 3, 1 17, -9 27 c`)

export const soundWave = (): Piece => {
  const bars = [8, 16, 28, 40, 30, 46, 34, 22, 30, 14, 8]
  // The upper edge steps up and down for each bar, 6 wide at a pitch of 10. The fourth, with reach
  // 40, stands from x -25 to -19. An added bar also needs the end point at 54 moved.
  const upper = k`-58 -2.5, ${bars.flatMap((reach, i) => [
    ...k`${-55 + 10 * i} -2.5, ${-55 + 10 * i} ${-reach}, ${-49 + 10 * i} ${-reach},
    ${-49 + 10 * i} -2.5`,
  ])}, 54 -2.5`
  return k`${upper}, ${upper.flipped()}`.straight()
}
