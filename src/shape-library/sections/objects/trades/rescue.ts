// The fire brigade.
import { behind, box, dot, fused, half, k, slot, spot, stroke, taper } from '../../../drawing'
import { symmetric } from '../../../kits/workshop'

/**
 * The neck overlaps the body and the valve block by 2 each, and the hose ends 2 inside the horn,
 * so everything fuses into one piece.
 */
export const extinguisher = () =>
  fused(
    k`-6 -86 c, 6 -86 c, 14 -80, 17 -70 c, 17 -4 c, 16 0 c, -16 0 c, -17 -4 c, -17 -70 c, -14 -80`,
    box(-5, -96, 5, -84, 1),
    box(-9, -104, 10, -94),
    stroke(4.6, k`-6 -103, 14 -111, 32 -109`, 'butt', 'round'),
    stroke(4.6, k`6 -97, 20 -99.4, 32 -97.4`, 'butt', 'round'),
    stroke(4.6, k`-8 -99, -22 -96, -27.4 -84, -26 -50`, 'butt'),
    k`-29.6 -52 c, -22.4 -52 c, -20.4 -33 c, -31.6 -33 c`,
  ).holed(slot(k`-9 -56, 9 -64`), slot(k`-9 -20, 9 -28`))

/**
 * The slanting slot is not symmetrical, so it is cut from the finished shape and not written into
 * the half.
 */
export const hydrant = () =>
  half`0 -112 c, 4.4 -112 c, 4.4 -106 c, 12 -104, 20 -98, 23 -90 c, 27 -90 c, 27 -84 c, 21 -84 c, 21 -71 c,
    29 -71 c, 29 -74 c, 35 -74 c, 35 -53 c, 29 -53 c, 29 -56 c, 21 -56 c, 21 -18 c, 28 -18 c, 28 -10 c,
    32 -10 c, 32 0 c, 0 0 c`.holed(slot(k`-14 -40, 14 -48`), dot(0, -97, 2.6))

export const crossedAxes = () => {
  const axe = fused(
    k`-5 -106 c, 4 -106.6, 14 -110, 22 -116 c, 25 -107, 26 -98, 25 -89, 22 -80 c, 14 -86, 4 -89.4, -5 -90 c,
      -20 -89, -35 -90.4 c, -36 -93 c, -20 -100`,
    stroke(taper(6, 7.4), k`0 -98, 0 -40, 0 0`, 'butt', 'round'),
  ).turned(36, 0, -50)
  // The axe was turned around a point on the axis x 0, so its mirror image crosses it there, at y
  // -50. The image is the one that gets cut.
  return [behind(axe.mirrored(), [axe]), axe]
}

export const hoseCoil = () => {
  // Sixty steps of 15 degrees make two and a half turns, while the radius grows from 9 to 37.5.
  // That is 11.4 a turn, which leaves 4.4 between windings of a hose 7 wide.
  const coil = Array.from({ length: 61 }, (_, i) => spot(9 + (28.5 * i) / 60, 15 * i, 0, -52))
  const nozzle = fused(
    symmetric(k`0 -5.1 c, 5 -5.1 c, 5 -6.1 c, 10 -6.1 c, 10 -3.7 c, 34 -2.2 c`),
    stroke(3.8, k`13 -2.5, 18 -13`, 'butt', 'round'),
  )
  // The spiral ends at 900 degrees, the same as 180, so at x -37.5, y -52 and heading up. The
  // nozzle continues from there after a gap of 2.6, and has to move if the spiral's radius or
  // turns change.
  return [stroke(7, coil, 'round', 'butt'), nozzle.at(-37.5, -54.6, -90)]
}
