// Pencils and crayons.
import { behind, box, half, k, type Piece, slot, stroke } from '../../../drawing'

/**
 * Barrel, wood and lead overlap along the axis, and each goes behind the next. The turn comes last
 * and is the same for all, so the parts can be measured lying level.
 */
export const colouredPencil = (): Piece[] => {
  const lead = k`48 -3.4 c, 57.6 -0.8 c, 57.6 0.8 c, 48 3.4 c, 45.6 0`
  const wood = k`27 -7.4 c, 52 -2.4 c, 52 2.4 c, 27 7.4 c, 24.4 0`
  const barrel = k`-60 -7.4 c, 34 -7.4 c, 34 7.4 c, -60 7.4 c`.holed(slot(k`-56 0, 16 0`, 2.4))
  return [...behind(barrel, [wood]), ...behind(wood, [lead]), lead].map((piece) => piece.turned(-30))
}

/** The wax stands out of its paper. */
const CRAYON = half`0 -79.4, 2.8 -78.4 c, 6 -67 c, 6 -63 c, 8.2 -61 c, 8.2 0 c, 0 0`.holed(
  [-54, -47, -15, -8].map((y) => slot(k`-4.6 ${y}, 4.6 ${y}`)),
)

/**
 * The outer crayons lean 14 degrees each way and pass behind the middle one, which stands 3
 * higher.
 */
export const crayonTrio = (): Piece[] => {
  const middle = CRAYON.at(0, -3)
  return [...behind(CRAYON.at(-17, 0, -14), [middle]), ...behind(CRAYON.at(17, 0, 14), [middle]), middle]
}

export const sketchbook = (): Piece[] => {
  // Six coils run from -27.5 to 27.5, centred on the page, and cross its top edge at -100.
  const coils = [0, 1, 2, 3, 4, 5].map((i) => {
    const x = -27.5 + 11 * i
    return stroke(3.2, k`${x + 1.2} -104.4, ${x - 1.2} -93`)
  })
  const pencil = k`0 -4.4 c, 50 -4.4 c, 62 -1 c, 62 1 c, 50 4.4 c, 0 4.4 c`.at(4, -14, -40)
  // The page gives way to coils and pencil alike.
  return [...behind(box(-36, -100, 36, 0, 3), [...coils, pencil]), ...coils, pencil]
}
