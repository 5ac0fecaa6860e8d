// Eggs on a stand and in a barrow, and a bun.
import {
  arc,
  box,
  disc,
  dot,
  fused,
  half,
  k,
  type Piece,
  slot,
  spot,
  stacked,
  strip,
  stroke,
  zigzag,
} from '../../../drawing'
import { egg } from '../../../kits/eggs'

export const barrowOfEggs = (): Piece[] => {
  // The wheel's centre is 13 above the ground, the same as its radius, so the wheel touches y 0.
  // The strut below spells out -36 -13 again and must be changed along with this.
  const [wheelX, wheelY] = [-36, -13]
  const at = (reach: number, degrees: number) => spot(reach, degrees, wheelX, wheelY)
  // Four openings, a quarter turn apart, leave the spokes between them. One opening spans 58
  // degrees, so 32 remain for a spoke, and it reaches 9.6 out of 13, which leaves a rim of 3.4.
  const spokes = [16, 106, 196, 286].map(
    (turn) =>
      k`${[at(4.4, turn), at(9, turn + 4), at(9.6, turn + 29), at(9, turn + 54), at(4.4, turn + 58)]}`,
  )
  // The two upper eggs come first, the three lower ones cover them, and the barrow hides the
  // lowest parts behind its edge at -50.
  return stacked([
    egg(-14, -72, 12, -10).holed(dot(-16, -75, 2.2)),
    egg(9, -73, 12, 8).holed(dot(10, -76, 2.2)),
    egg(-27, -58, 12, -16),
    egg(20, -58, 12, 12),
    egg(-3, -59, 12, 2).holed(slot(k`-9 -60, -3 -63, 3 -60`, 2.6)),
    fused(
      k`-40 -50 c, 36 -50 c, 24 -22 c, -28 -22 c`,
      disc(13, 20).at(wheelX, wheelY),
      stroke(5, k`-36 -13, -29 -25`),
      stroke(4.6, k`14 -24, 18 -2`, 'round', 'butt'),
      box(13, -3.6, 24, 0),
      stroke(4.6, k`30 -42, 48 -38, 62 -34`),
    ).holed(spokes, slot(k`-30 -44, 27 -44`, 2.8)),
  ])
}

/**
 * The stand is last, so its cup covers the bottom of the egg. Its edge dips from -44 at the sides
 * to -36.5 in the middle.
 */
export const eggOnStand = (): Piece[] =>
  stacked([
    egg(0, -62, 32).holed(
      strip(3.2, zigzag(18, 3.4, 6).at(0, -63)).straight(),
      [
        [-9, -76],
        [9, -76],
        [0, -83],
        [-8, -51.5],
        [8, -51.5],
      ].map(([x, y]) => dot(x, y, 2.4)),
    ),
    half`0 -36.5, 9 -38.5, 17 -44 c, 16 -36, 10 -30, 3.6 -27 c, 5.8 -22, 3.6 -17 c, 3.6 -8 c, 11 -5.6, 18 -3 c,
      18 0 c, 0 0`,
  ])

/** Seen from 40 degrees above: what lies on its dome, by its place on the plate. */
const onBun = (x: number, y: number) => {
  // Height of the dome over a plate of radius 42: 24 in the middle, 0 at the edge. Beyond the edge
  // the root would be of a negative number, and the max keeps it at 0 instead of NaN. The middle
  // of the bun thus lands at -0.766 × 24 = -18.4.
  const dome = 24 * Math.sqrt(Math.max(0, 1 - (x * x + y * y) / 42 ** 2))
  return { x, y: 0.643 * y - 0.766 * dome }
}

/** Its cross is left open. */
export const hotCrossBun = (): Piece => {
  // The bar runs further towards the viewer, 34, than away, -26. The far side is foreshortened,
  // and a longer bar would break through the outline there.
  const bar = (degrees: number) =>
    stroke(
      6.4,
      [-26, -17, -8, 0, 8, 17, 26, 34].map((along) => {
        const { x, y } = spot(along, degrees)
        return onBun(x, y)
      }),
      'butt',
    )
  // The upper arc is the outline of the dome seen at this slant: √((0.643 × 42)² + (0.766 × 24)²)
  // is about 32.7. Change the dome or the angle in onBun and this number must follow. The bars are
  // fused first because they cross, which makes the cross a single hole.
  return k`${arc(42, 180, 360, 12, 0, 0, 32.7)}, ${arc(42, 0, 180, 8, 0, 9.2, 14.9)}`.holed(
    fused(bar(40), bar(130)),
  )
}
