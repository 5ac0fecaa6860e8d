// A walker with a pack on his back.
import { behind, fused, k, type Piece, slot, stroke } from '../../../drawing'
import { arm, athlete, head, leg } from '../../../kits/athletes'

const HAT = fused(stroke(3.6, k`-13 -3.6, 0 -4.6, 14 -3`), k`-8 -4 c, -7 -13, -2 -13.6, 4 -13, 7 -4 c`)

export const hiker = (): Piece[] => {
  // At y -68 the pole is at x 28.2, practically where the near arm ends (28 -68). Move hand and
  // pole together, or the grip is lost.
  const pole = stroke(3.2, k`27 -74, 42 0`, 'butt')
  const walker = athlete({
    trunk: k`5 -84, 0 -55`,
    head: head(11, -104, 4, HAT),
    far: [leg(k`0 -55, -6 -30, -22 -9, -13 -4`)],
    near: [leg(k`0 -55, 16 -34, 14 -5, 24 -5`), arm(k`4 -83, 9 -64, 28 -68`, pole)],
  })
  const pack = k`-6 -94, -1 -90 c, -6 -54 c, -14 -50, -22 -54, -25 -68, -22 -86, -15 -94`.holed(
    slot(k`-20 -72, -11 -70`),
  )
  // The pack yields to the finished walker, so the walker must be built first.
  return [...walker, ...behind(pack, walker)]
}
