// Cones of machine thread.
import { behind, fused, half, k, type Piece, slot, stroke } from '../../../drawing'
import { needle } from './needles'

/** A cone that stands on the origin, without the lines of its thread. */
const CONE = half`0 -110.2, 8 -110, 15 -109.4 c, 15 -101.6 c, 19.6 -99.4, 23.2 -94.6, 24.9 -88 c, 25.35 -17 c,
  27 -14, 30.4 -11.4, 34.8 -9.2 c, 34.8 -5.6 c, 32 -2.8, 25 -1, 13 -0.2, 0 0`

const fullCone = CONE.holed(
  slot(k`-11 -101, 0 -98.6, 11 -101`, 2.8),
  slot(k`-19.4 -15, -12 -13.1, 0 -12.4, 12 -13.1, 19.4 -15`, 2.8),
  [k`-18 -28, 18 -54`, k`-18 -49, 18 -75`, k`-18 -70, 17 -94`].map((line) => slot(line, 2.8)),
)

/** Small cones have room for one turn of their thread. */
export const smallCone = (x: number, y: number, scale: number): Piece =>
  CONE.holed(slot(k`-17.4 -40, 17.4 -66`, 3 / scale)).at(x, y, 0, scale)

export const threadCone = (): Piece => fullCone

export const coneTrio = (): Piece[] => {
  const fronts = [smallCone(-35, 0, 0.84), smallCone(37, 0, 0.78)]
  const back = CONE.holed(
    [k`-6 -40, 9 -51`, k`-6 -61, 9 -72`, k`-14 -86, 14 -97`].map((line) => slot(line, 3)),
  )
  return [...behind(back.at(0, -8), fronts, { gap: 2.8 }), ...fronts]
}

export const coneWithNeedle = (): Piece =>
  fused(
    smallCone(-26, 0, 0.92),
    stroke(
      3.4,
      k`-26 -100, -24 -109, -14 -115, 2 -110, 14 -100, 24 -88, 36 -82, 48 -85, 56 -85, 61 -80.6`,
      'butt',
    ),
    needle(84, 9.6).at(16, -8, -58),
  )
