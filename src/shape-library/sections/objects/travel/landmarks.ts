// Famous kinds of buildings.
import {
  arc,
  both,
  box,
  dot,
  fused,
  half,
  k,
  layered,
  type Node,
  row,
  stroke,
  triangle,
} from '../../../drawing'
import { archway } from '../../../kits/castles'
import { ripples, waves } from './waves'

/**
 * The windows lie between -97.6 and -92.4, inside the band from -98 to -92 where the pod is
 * widest, with 3 units of wall between the middle one and its neighbours.
 */
export const obsTower = () =>
  half`0 -132, 1.8 -132 c, 2 -112 c, 4 -110 c, 4 -104 c, 14 -102 c, 17.4 -98, 17.4 -92, 14 -88 c, 5 -86 c, 4.4 -80 c, 10 -78 c,
    10 -74.6 c, 4.4 -72.6 c, 4.6 -40, 6 -16, 8 -7 c, 16 -3 c, 16 0 c, 0 0`.holed(
    box(-2.6, -97.6, 2.6, -92.4, 1),
    both(box(5.6, -97.6, 11.6, -92.4, 1)),
  )

/**
 * The hands are a second piece standing in the clock face, a hole of radius 11. The longer one
 * reaches 7.6 from the centre, so it stays clear of the rim.
 */
export const clockTower = () => [
  fused(
    half`0 -149, 2.1 -149 c, 2.1 -141 c, 6 -140, 11 -135, 13 -128 c, 15 -128 c, 15 -125 c, 13 -125 c, 13 -114 c, 18 -113 c,
      18 -110 c, 17 -110 c, 17 -84 c, 19.4 -83 c, 19.4 -80 c, 15 -80 c, 15 -4 c, 18.4 -4 c, 18.4 0 c, 0 0`,
    dot(0, -151, 3.4),
  ).holed(
    dot(0, -97, 11),
    archway(0, -116.4, 6, 8.2),
    box(-3, -68, 3, -52, 1.4),
    box(-3, -42, 3, -28, 1.4),
    archway(0, -4, 7, 16),
  ),
  fused(stroke(2.6, k`0 -97, 0 -104.6`), stroke(2.6, k`0 -97, 5.4 -94`), dot(0, -97, 2.2)),
]

export const suspensionBridge = () => {
  // A parabola through the middle at -48 and the tower tops at -82, where x is 30 or -30. It holds
  // for the main span only; the side cables are straight.
  const cable = (x: number) => -48 - 34 * (x / 30) ** 2
  const main = Array.from({ length: 9 }, (_, i) => ({ x: 7.5 * i - 30, y: cable(7.5 * i - 30) }))
  const hanger = (x: number, top: number) => stroke(3.4, k`${x} -34, ${x} ${top}`, 'butt')
  // Hangers start at -34, inside the deck, and end in the cable, so everything fuses into one
  // piece. The side hanger's top, -60.7, is worked out by hand from the straight cable, which
  // passes x = 46 at about -59.7.
  return fused(
    box(-64, -36, 64, -30),
    stroke(3.5, main),
    [-10, 0, 10].map((x) => hanger(x, cable(x))),
    both(
      k`26 0 c, 26.6 -84 c, 28.6 -87 c, 31.4 -87 c, 33.4 -84 c, 34 0 c`,
      stroke(3.5, k`30 -82, 63 -36`, 'round', 'butt'),
      hanger(46, -60.7),
      k`27 -84 c, 27 -58 c, 17 -64 c`,
      k`33 -84 c, 41 -72 c, 33 -66 c`,
    ),
  )
}

export const stoneBridge = () => {
  // One arch as a stretch of the bridge's lower edge, from left to right, so the openings are part
  // of the outline and not holes. The crown lies at spring - radius: -30 in the middle and -22 at
  // the sides.
  const span = (x: number, radius: number, spring: number) =>
    k`${x - radius} 0 c, ${arc(radius, 180, 360, 8, x, spring)}, ${x + radius} 0 c`
  return [
    stroke(6, k`-66 -40.6, -40 -48.6, 0 -55.6, 40 -48.6, 66 -40.6`, 'butt'),
    k`-66 0 c, ${span(-41, 15, -7)}, ${span(0, 18, -12)}, ${span(41, 15, -7)}, 66 0 c, 66 -34 c, 40 -42, 0 -49,
      -40 -42, -66 -34 c`,
    ripples(),
  ]
}

/**
 * Nearest pyramid first, as layered takes them from front to back. The sand crests reach -7, which
 * leaves the same 3 units below the bases at -10.
 */
export const pyramids = () => [
  layered(
    [k`52 -34 c, 70 -10 c, 34 -10 c`, k`30 -62 c, 64 -10 c, -4 -10 c`, k`-14 -88 c, 36 -10 c, -64 -10 c`],
    { gap: 3 },
  ),
  waves(-66, 72, 4, -3.6, 3.4, 4),
]

/**
 * Five openings 10 wide at steps of 19 leave columns of 9 between them, and the outer walls from
 * 43 to 52 match that width.
 */
export const temple = () =>
  half`0 -97, 60 -71 c, 60 -66 c, 55 -66 c, 55 -56 c, 52 -56 c, 52 -12 c, 56 -12 c, 56 -8 c, 60 -8 c, 60 -4 c, 64 -4 c, 64 0 c, 0 0`
    .cornered()
    .holed(row(5, 19, box(-43, -53, -33, -15, 1.4)), triangle(30, 7.7).at(0, -78.3))

export const pagoda = () => {
  const tiers = [28, 24, 20, 16, 12]
  const right = tiers.flatMap((wall, i): readonly Node[] => {
    // The offsets must grow by the storey's height plus 11, since each roof ends 11 above its wall
    // top: 14 + 11 = 25, then 25 + 11 + 11 = 47. Change one list and the other has to follow, or
    // the outline jumps between storeys.
    const foot = -5 - [0, 25, 47, 68, 88][i]
    const top = foot - [14, 11, 10, 9, 8][i]
    // The top storey has no successor, so its roof narrows to 3, the half width of the spire.
    const next = tiers[i + 1] ?? 3
    return k`${wall} ${foot} c, ${wall} ${top} c, ${wall + 7} ${top - 1.4}, ${wall + 13} ${top - 6} c, ${wall + 6} ${top - 6.6},
      ${next + 2.4} ${top - 10.4}, ${next} ${top - 11} c`.nodes
  })
  // Storeys are built from the ground up but the outline starts at the spire, hence the reversal.
  return half`0 -128, 3 -128 c, ${right.toReversed()}, 40 -5 c, 40 0 c, 0 0`.holed(
    archway(0, -8, 6, 9),
    box(-3.4, -36, 3.4, -28, 1),
    box(-3, -56.4, 3, -50.4, 1),
  )
}

export const domedHall = () =>
  half`0 -124, 2.4 -124 c, 2.4 -118 c, 5 -118 c, 5 -108 c, 7 -108 c, 16 -104, 23 -96, 26 -86 c, 28.4 -86 c, 28.4 -82 c, 26 -82 c,
    26 -64 c, 57 -64 c, 57 -60 c, 55 -60 c, 55 -4 c, 59 -4 c, 59 0 c, 0 0`.holed(
    [-11, 0, 11].map((x) => archway(x, -68, 3, 11)),
    [-12, 0, 12].map((x) => box(x - 3.4, -52, x + 3.4, -12)),
    [25, 40].flatMap((x) => both(box(x, -52, x + 8, -38, 1.2), box(x, -28, x + 8, -14, 1.2))),
  )

/**
 * The hill rises to -39 and the castle's foot is at -34, so the two overlap on purpose; the castle
 * comes first and stands in front.
 */
export const castleHill = () =>
  layered(
    [
      half`0 -82, 3 -82 c, 3 -86 c, 8 -86 c, 8 -82 c, 12 -82 c, 12 -66 c, 16 -66 c, 16 -80 c, 14.4 -80 c, 24 -106 c, 33.6 -80 c,
      32 -80 c, 32 -34 c, 0 -34`.holed(
        archway(0, -37.4, 6, 14.6),
        box(-3, -77, 3, -69, 1),
        both(box(21.6, -72, 26.4, -58, 1.2)),
      ),
      k`-64 0 c, -60 -12, -52 -27, -40 -36, -20 -39, 20 -39, 40 -36, 52 -27, 60 -12, 64 0 c`,
    ],
    { gap: 2.7 },
  )

export const skyline = () => {
  /** Lit storeys, by the places of their windows and how wide these are. */
  const lit = (wide: number, places: readonly number[], top: number, storeys: number) =>
    Array.from({ length: storeys }, (_, i) => top + 11 * i).flatMap((y) =>
      places.map((x) => box(x, y, x + wide, y + 5.4)),
    )
  // Window places are absolute x positions of left edges. The middle tower is therefore moved to x
  // = -13 before its holes are cut. Neighbouring buildings stand 3 units apart, and seven storeys
  // from -78 put the last row at -12.
  return [
    box(-68, -40, -50, 0).holed(lit(10, [-64], -34, 3)),
    k`-47 -74 c, -29 -62 c, -29 0 c, -47 0 c`.holed(lit(10, [-43], -56, 5)),
    half`0 -118, 2.2 -118 c, 2.2 -100 c, 8 -94 c, 8 -84 c, 13 -84 c, 13 0 c, 0 0`
      .at(-13, 0)
      .holed(lit(6.5, [-21.6, -10.9], -78, 7)),
    box(3, -54, 20, 0).holed(lit(9, [7], -45, 4)),
    k`23 -80 c, 24 -90, 32 -96, 40 -90, 41 -80 c, 41 0 c, 23 0 c`.holed(lit(10, [27], -67, 6)),
    box(44, -40, 68, 0).holed(lit(6, [48, 58], -34, 3)),
    ripples(),
  ]
}
