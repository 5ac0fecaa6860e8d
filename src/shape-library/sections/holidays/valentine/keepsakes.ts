// What is given, locked and sealed for love, in curves.
import {
  both,
  box,
  corner,
  dot,
  fused,
  half,
  k,
  type Piece,
  slot,
  spot,
  stacked,
  stroke,
} from '../../../drawing'
import { seatedTeddy } from '../../../kits/animals/bears'
import { openWing } from '../../../kits/birds'
import { sparkle } from '../../../kits/festive'
import { softHeart } from '../../../kits/holidays'
import { tiedBow } from '../../../kits/ribbons'

/** Its heart is nearly as large as itself. */
export const teddyWithHeart = (): Piece[] => stacked([seatedTeddy, softHeart(16).at(48, -45, 14)])

const keyhole = (): Piece => half`0 -3.6, 2.6 -2.4, 2.9 0, 1.4 1.8 c, 2.2 6.5 c, 0 6.5`

/**
 * Listed from back to front. The shackles pass behind the rail, and their flat lower ends
 * disappear behind the lock bodies: the right one ends at y -42 while its body starts at -47. The
 * heart is placed before it is holed, so its keyhole is given in final coordinates.
 */
export const locksOnRailing = (): Piece[] =>
  stacked([
    stroke(6, k`-18 -50, -18 -74, -15 -82, -8 -85.5, -1 -82, 2 -74, 2 -50`, 'butt'),
    stroke(5.6, k`19 -42, 19 -76, 22 -82, 27 -84, 32 -82, 35 -76, 35 -42`, 'butt'),
    stroke(8, k`-58 -68, 0 -76, 58 -68`, 'butt'),
    softHeart(19)
      .at(-8, -37)
      .holed(keyhole().at(-8, -36, 0, 1.35)),
    k`15 -47 c, 39 -47 c, 40 -44.5, 40 -28, 38 -25.5 c, 16 -25.5 c, 14 -28, 14 -44.5`.holed(
      keyhole().at(27, -38.5, 0, 1.15),
    ),
  ])

export const sealedLetter = (): Piece[] => {
  // Eight lobes of four points, 45 degrees apart. Angles must keep rising for the outline not to
  // fold back: the first lobe runs from -104.5 to -67 and the next starts at -59.5. The corner at
  // radius 12.6 makes the dent between lobes, and the uneven radii after it give the wax an
  // irregular edge.
  const lobes = [0, 1, 2, 3, 4, 5, 6, 7].flatMap((i) => {
    const turn = 45 * i - 82
    return [corner(spot(12.6, turn - 22.5)), spot(14, turn - 9), spot(14.3, turn + 4), spot(13.6, turn + 15)]
  })
  // The heart is cut while the seal is still about the origin, so it moves along to 0, -34, the
  // middle of the envelope.
  return stacked(
    [
      box(-52, -68, 52, 0).holed(both(slot(k`45 -61, 17.4 -43.9`, 3), slot(k`47 -5, 17.4 -24.2`, 3))),
      k`${lobes}`.holed(softHeart(6.6).at(0, -0.5)).at(0, -34),
    ],
    { gap: 3.4 },
  )
}

export const boxOfChocolates = (): Piece[] => {
  const truffle = (x: number, y: number, size: number) => dot(x, y, size, 0.77 * size).detail()
  // Flattened about its own centre before it is placed; the other way round, y would shrink too.
  const sweetheart = (x: number, y: number, size: number) => softHeart(size).scaled(1, 0.78).at(x, y)
  // The sweets are added after the stacking, so they aren't cut against the tray. They have to fit
  // its opening, from y -58.5 to -29.5. The front row is a little larger and wider spread, as the
  // opening widens from 40.5 to 45.5 on each side.
  return [
    ...stacked([
      k`-46 -58 c, 46 -58 c, 40 -112 c, -40 -112 c`.holed(softHeart(14).at(0, -87)),
      k`-44 -62 c, 44 -62 c, 50 -26 c, 50 0 c, -50 0 c, -50 -26 c`.holed(
        k`-40.5 -58.5 c, 40.5 -58.5 c, 45.5 -29.5 c, -45.5 -29.5 c`,
      ),
    ]),
    truffle(-27, -49.5, 6.4),
    sweetheart(-9, -49.5, 6.6),
    truffle(9, -49.5, 6.4),
    sweetheart(27, -49.5, 6.6),
    sweetheart(-30, -37, 7),
    truffle(-10, -37, 6.8),
    sweetheart(10, -37, 7),
    truffle(30, -37, 6.8),
  ]
}

export const dovesWithRibbon = (): Piece => {
  const dove = fused(
    k`30 -3 c, 22 1 c, 16 8, 4 11, -10 9, -46 14 c, -42 5 c, -47 -3 c, -26 -5, -8 -9, 8 -10, 15 -14, 22 -13,
      26 -8`,
    openWing({
      arm: k`8 -4, 2 -22, -12 -42`,
      thick: 10,
      feathers: 6,
      wide: 10,
      first: [24, 176],
      last: [26, 232],
    }),
  ).holed(dot(18.4, -6, 2.7))
  // Places the beak's tip near -10.3, -5.1, where the ribbon's end at -11, -3 overlaps it. The
  // mirrored dove meets the other end, so the fused result holds together.
  const left = dove.at(-40, 0, -4)
  return fused(both(left), stroke(4.8, k`-11 -3, -7 10, 0 14, 7 10, 11 -3`))
}

export const champagneToast = (): Piece[] => {
  // Half the rise of the wine's surface across the glass, about 1.78. It offsets the 16 degree
  // tilt given to the flute below, so the surface comes out nearly level; the two angles must
  // agree.
  const level = 6.2 * Math.tan((16 * Math.PI) / 180)
  const flute = half`0 -72, 9.4 -72 c, 9.8 -58, 8.4 -46, 5 -36, 2.2 -30, 2.2 -8, 5 -3.6, 12 -2.8 c, 12 0 c,
    0 0`
    .holed(
      k`-6.2 -69 c, 6.2 -69 c, 6.4 ${-57 - level} c, -6.4 ${level - 57} c`,
      dot(1.6, -48, 1.8),
      dot(-1.8, -41, 1.6),
    )
    .at(-30, 0, 16)
  return [...both(flute), sparkle(0, -90, 11)]
}

export const heartBalloons = (): Piece[] => {
  // The knot follows the radius but keeps its own size: for 21 it runs from 19.42 to 25.82 below
  // the centre.
  const balloon = (x: number, y: number, radius: number, turn: number) =>
    fused(
      softHeart(radius),
      k`0 ${1.02 * radius - 2} c, 3.4 ${1.02 * radius + 4.4} c, -3.4 ${1.02 * radius + 4.4} c`,
    )
      .holed(
        slot(
          k`${-0.62 * radius} ${-0.1 * radius}, ${-0.66 * radius} ${-0.42 * radius},
            ${-0.44 * radius} ${-0.62 * radius}`,
          2.6,
        ),
      )
      .at(x, y, turn)
  const string = (way: Piece) => stroke(3.4, way, 'round', 'butt')
  // Strings and bow lie at the back and the middle balloon in front. The strings end at y -9,
  // close to the bow's centre at -10, which hides where they meet.
  return stacked(
    [
      fused(
        string(k`-16 -66, -12 -40, -1.6 -9`),
        string(k`16 -66, 12 -40, 1.6 -9`),
        string(k`0 -42, 0 -30, 0 -9`),
        tiedBow().at(0, -10, 0, 0.82),
      ),
      balloon(-22, -88, 19, -14),
      balloon(22, -88, 19, 14),
      balloon(0, -66, 21, 0),
    ],
    { gap: 2.9 },
  )
}
