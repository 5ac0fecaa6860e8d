// Berries and grapes.
import type { Point } from '../../../../shared/geometry/point'
import {
  behind,
  blade,
  corner,
  disc,
  fused,
  grownTogether,
  half,
  k,
  layered,
  type Node,
  type Piece,
  placed,
  spot,
  stroke,
} from '../../../drawing'
import { leaf, leaning } from '../../../kits/food'
import { foodPen } from '../../../kits/pens'

const { dot } = foodPen

export const strawberry = (): Piece[] => {
  // Pairs of direction and length. Directions count from the right, and the added 90 converts them
  // for a blade, which points upwards when unturned.
  const sepals = [
    [158, 20],
    [195, 19],
    [228, 17],
    [312, 17],
    [345, 19],
    [22, 20],
  ].map(([turn, length]) =>
    blade(length, 4.2, k`0.1 0.8, 0.4 1, 0.75 0.6`, { rib: false }).at(0, -63, turn + 90),
  )
  // The greens go first because they lie over the fruit and cut it; the finished list is then
  // reversed.
  return layered([
    fused(stroke(3.6, k`0 -60, 0 -70, 1.5 -79`, 'butt'), sepals),
    half`0 -62, 13 -65, 27 -63, 35 -54, 35.5 -40, 29 -24, 19 -10, 8 -1.5, 0 0`.holed(
      placed(dot(0, 0, 1.9, 3), k`-19 -45, 0 -48, 19 -45, -10 -31, 10 -31, 0 -15`),
    ),
  ]).reverse()
}

/** A leaf of five lobes about its middle. */
const vineLeaf = (): Piece => {
  const lobes = [
    [-145, 14],
    [-90, 16],
    [-35, 14],
    [18, 11],
    [162, 11],
  ]
  // A lobe gives two shoulders, a tip and the bay before the next one. After the last lobe the
  // next angle is smaller, so 360 is added: 162 and -145 meet at 188.5, not at 8.5 on the far
  // side. The bay after lobe 3 goes in to 3.5, which leaves the deep notch at the bottom of the
  // leaf.
  return k`${lobes.flatMap(([turn, reach], i): Node[] => {
    const next = lobes[(i + 1) % lobes.length][0]
    const bay = (turn + (next < turn ? next + 360 : next)) / 2
    return [
      spot(0.8 * reach, turn - 15),
      corner(spot(reach, turn)),
      spot(0.8 * reach, turn + 15),
      corner(spot(i === 3 ? 3.5 : 9.6, bay)),
    ]
  })}`
}

/**
 * Neighbouring grapes are about 18 apart but 20.8 wide, so they overlap and need layering; the
 * list starts with the lowest one, in front.
 */
export const grapes = (): Piece[] => [
  ...layered(
    placed(disc(10.4), k`0 -30, -9 -46, 9 -46, 0 -62, -18 -61, 18 -61, -9 -77, 9 -77, -27 -75, 27 -75`),
  ),
  fused(
    stroke(4, k`0 -90, 1 -98, 6 -108, 14 -114`, 'butt', 'round'),
    stroke(3.6, k`2 -99, -10 -104, -18 -108`),
    vineLeaf().at(-23, -108, -62, 1.9),
  ),
]

/** Rows of drupelets, with a hole where three of them meet; the middle of its top row is the origin. */
const bramble = (rows: readonly number[], radius: number): Piece => {
  // Steps of 1.72 and 1.5 radii are less than a diameter, so the discs overlap and can fuse into
  // one outline. A row may be a fraction, which the gaps make use of.
  const place = (count: number, i: number, row: number): Point => ({
    x: 1.72 * radius * (i - (count - 1) / 2),
    y: 1.5 * radius * row,
  })
  const inRow = (count: number, row: number) => Array.from({ length: count }, (_, i) => place(count, i, row))
  // Here i is the row above, since the first row is skipped. Three discs meet at a third or two
  // thirds of the way down, depending on which row has two of them. Rows of 3 and 4 give 3 gaps at
  // row 2/3; rows of 4 and 3 give 3 at row 1 1/3. Neighbouring rows must differ by one, or the
  // discs do not interlock.
  const gaps = rows.slice(1).flatMap((count, i) => {
    const above = rows[i]
    return count > above ? inRow(above, i + 2 / 3) : inRow(count, i + 1 / 3)
  })
  return fused(placed(disc(radius), rows.flatMap(inRow))).holed(placed(disc(0.3 * radius, 8), gaps))
}

export const blackberryPair = (): Piece[] => {
  const berry = bramble([3, 4, 3, 2], 6.6)
  const [front, back] = [berry.at(-16, -48, 8), berry.at(18, -40, -10)]
  // Four blades fan out about the given turn. The calls below use each berry's own turn and a
  // point 8 above its origin, so moving a berry means moving its hull too.
  const hull = (x: number, y: number, turn: number) =>
    [-84, -48, 48, 84].map((lean) =>
      blade(11, 3.2, k`0.1 0.9, 0.5 0.9`, { rib: false }).at(x, y, turn + lean),
    )
  const toothed = blade(
    36,
    11,
    k`0.1 0.5, 0.22 0.8, 0.3 0.72 c, 0.4 0.95, 0.5 0.85 c, 0.6 0.95, 0.7 0.66 c, 0.8 0.62, 0.9 0.3 c`,
    { rib: false },
  )
  const stem = fused(
    stroke(3.4, k`-16 -54, -12 -70, -1 -82`, 'butt', 'round'),
    stroke(3.2, k`18 -46, 14 -66, 5 -76, -1 -82`, 'butt', 'round'),
    stroke(3.6, k`-1 -82, 3 -91, 6 -99`, 'round', 'butt'),
    hull(-16, -56, 8),
    hull(18, -48, -10),
    leaning(toothed, -10).at(2, -89, -66),
  )
  // The front berry cuts the back one, and both cut the stem, whose ends run into them.
  return [...behind(back, [front], { dropsCutHoles: true }), front, ...behind(stem, [front, back])]
}

export const blueberrySprig = (): Piece[] => {
  // A five-pointed star used as a hole. It is cut before the berry is placed, so the turn of the
  // berry shows in it.
  const crown = (size: number) =>
    k`${[0, 1, 2, 3, 4].flatMap((i) => [corner(spot(4.6, 72 * i - 90)), spot(2.2, 72 * i - 54)])}`.scaled(
      size,
    )
  const berries = layered([
    disc(13).holed(crown(1)).at(6, -30),
    disc(12.5).holed(crown(1)).at(17, -8, -10),
    disc(12).holed(crown(0.95)).at(31, -35, 14),
    disc(11.5).holed(crown(0.92)).at(41, -14, 20),
  ])
  const leafOnTwig = (aside: number) => leaf(30, 8.5, aside, [0.35, 0.8])
  const twig = grownTogether(stroke(3.6, k`-50 -92, -30 -76, -10 -56, 10 -34`, 'round', 'butt'), [
    leafOnTwig(-8).at(-38, -84, -40),
    leafOnTwig(10).at(-26, -71, 36),
    leafOnTwig(-12).at(-14, -60, -112),
  ])
  // The twig ends at 10 -34, inside the first berry, so cutting it by the berries hides its blunt
  // end.
  return [...behind(twig, berries), ...berries]
}
