// What the cook wears and reads.
import { box, fringe, fused, half, k, layered, oval, type Piece, stroke } from '../../../drawing'
import { foodPen } from '../../../kits/pens'
import { smooth } from '../../../kits/scrolls'

const { slot } = foodPen

export const chefsToque = (): Piece[] => {
  // The puffed edge runs between the same two points, (-45, -78) and (45, -78), that the outline
  // names on either side of it. Move them in both places or the crown gets a step.
  const puffs = fringe(smooth(k`-45 -78, -46 -98, -30 -114, 0 -120, 30 -114, 46 -98, 45 -78`), 3, 9, {
    style: 'soft',
  })
  return [
    k`-30 -28 c, -37 -50, -45 -78, ${puffs}, 45 -78, 37 -50, 30 -28 c, 0 -27.5`.holed(
      slot(k`-15 -44, -21 -88`, 3),
      slot(k`15 -44, 21 -88`, 3),
    ),
    half`0 -24.6, 33 -24 c, 33 0 c, 0 0.4`,
  ]
}

/**
 * The cuff starts 4 below the mitt, which keeps them apart as two pieces. The hanging loop's ends
 * lie 2 inside the cuff, so fusing leaves no seam.
 */
export const ovenMitt = (): Piece[] => [
  k`-22 -26 c, -25 -42, -35 -54, -44 -66, -46 -77, -39 -84, -31 -82, -25.6 -76 c, -27 -94, -20 -110, -2 -118,
    16 -114, 26 -99, 28 -74, 26 -48, 24 -26 c`.holed(
    slot(k`-20.6 -72, -27 -58`, 2.6),
    slot(k`-10 -34, 10 -70`, 2.6),
    slot(k`-1 -72, 12 -98`, 2.6),
  ),
  fused(box(-28, -22, 30, 0), stroke(4, k`-26 -6, -36 -6, -41 -12, -36 -18, -26 -18`, 'butt')),
]

export const bibApron = (): Piece => {
  // One tie serves both sides, the left being its mirror image. It starts within the bib, as the
  // neck loop's ends do, so everything fuses into one piece.
  const tie = k`20 -72, 34 -70, 44 -62, 48 -48`
  return fused(
    half`0 -110, 18 -110 c, 20 -74 c, 24 -70 c, 34 -40, 42 -8, 36 0 c, 0 0`,
    stroke(4.4, k`-14 -108, -16 -124, 0 -132, 16 -124, 14 -108`, 'butt'),
    stroke(5, tie, 'butt', 'round'),
    stroke(5, tie, 'butt', 'round').mirrored(),
  ).holed(slot(k`-19 -44, -16 -22, -10 -17, 10 -17, 16 -22, 19 -44`, 2.6))
}

export const openCookbook = (): Piece[] => {
  const page = k`2 -62 c, 20 -72, 40 -75, 56 -71 c, 56 -16 c, 40 -20, 20 -19, 2 -12 c`
  const spoon = fused(oval(5.4, 7.4).at(-30, -55), stroke(3.4, k`-30 -50, -30 -28`, 'butt', 'round'))
  // Pages and ribbon form a single layer with the cover as the next one. The pages start 2 either
  // side of the centre, which leaves a spine of 4, and the spoon is a hole in the left page.
  return layered([
    [
      page.mirrored().holed(spoon),
      page.holed(slot(k`42 -66, 51 -58`, 2.6)),
      k`-2.8 -10 c, 2.8 -10 c, 4.6 16 c, 0.6 12 c, -2.4 17 c`,
    ],
    half`0 -50 c, 64 -64 c, 64 -4 c, 40 -8, 20 -7, 0 0 c`,
  ])
}
