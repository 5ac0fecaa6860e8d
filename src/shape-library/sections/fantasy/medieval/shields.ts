// Shields, alone and before the weapons that they go with.
import {
  around,
  disc,
  dot,
  fused,
  half,
  k,
  layered,
  type Piece,
  placed,
  slot,
  stroke,
} from '../../../drawing'
import { SWORD } from './weapons'

export const HEATER = half`0 -100, 34 -100 c, 35.4 -72, 33 -50, 25 -28, 13 -10, 0 0 c`
const CHEVRON = k`0 -70, 22 -48, 22 -37, 0 -58, -22 -37, -22 -48`.cornered()

export const heaterShield = (): Piece =>
  HEATER.holed(CHEVRON.scaled(0.92, 1).at(0, 10), placed(dot(0, 0, 4.4), k`-18 -82, 0 -82, 18 -82`))

/** Of planks, with a spear that leans behind it. */
export const roundShield = (): Piece[] => {
  const seam = (offset: number) => {
    // Half the chord of a circle of radius 34, the same on which the rivets sit: at offset 22 it
    // is sqrt(1156 - 484), about 25.9. An offset beyond 34 would give NaN.
    const reach = Math.sqrt(34 ** 2 - offset ** 2)
    return slot(k`${offset} ${-reach}, ${offset} ${reach}`).at(0, -50, 40)
  }
  const spear = fused(
    stroke(4.6, k`-50 4, 44 -100`, 'round', 'butt'),
    k`0 0 c, 5 -11, 3 -22, 0 -32 c, -3 -22, -5 -11`.at(41.3, -97, 42),
  )
  const rivets = around(8, dot(0, 0, 2.4), { radius: 34, first: 22.5 }).map((rivet) => rivet.at(0, -50))
  // The board is layered as a full disc and gets its holes afterwards, so the spear is cut back
  // from the whole board and can't show through the seams. This relies on the front piece coming
  // first in the result.
  const [board, ...behind] = layered([disc(44, 36).at(0, -50), spear])
  return [board.holed(dot(0, -50, 12.4), rivets, seam(-22), seam(22)), dot(0, -50, 9).detail(), behind].flat()
}

export const swordsAndShield = (): Piece[] => {
  // Brings the sword's middle, near y -66, to the origin, so that the turns of 38 degrees cross
  // the two swords at their middles.
  const sword = SWORD.at(0, 66)
  const charge = (piece: Piece) => piece.at(0, -37, 0, 0.46)
  return layered([charge(HEATER.holed(CHEVRON)), sword.at(0, -60, 38), sword.at(0, -60, -38)])
}
