// Dishes, crops and the bird of the feast, in curves.
import {
  arc,
  box,
  corner,
  disc,
  dot,
  each,
  fringe,
  fused,
  half,
  k,
  type Piece,
  placed,
  slot,
  spot,
  stacked,
  stroke,
  taper,
} from '../../../drawing'
import { leg } from '../../../kits/birds'
import { lyingLeaf } from '../../../kits/foliage'
import { roundPumpkin } from '../../../kits/pumpkins'

/** A wattle under its bill, its tail spread. */
export const wildTurkey = (): Piece[] => {
  // Nine feathers, 16.6 degrees apart, turn from 168 to 300.8. Each gives a sharp notch half a
  // step before its middle, then a shoulder, the tip at radius 55 and the other shoulder. No
  // feather adds the notch after itself, so the outline below has to supply the last one.
  const feathers = Array.from({ length: 9 }, (_, i) => {
    const turn = 168 + 16.6 * i
    return [corner(spot(43, turn - 8.3)), spot(52, turn - 5.4), spot(55, turn), spot(52, turn + 5.4)]
  }).flat()
  // The closing notch sits at 168 + 16.6 * 8.5 = 309.1 degrees, and the point 12 14 then brings
  // the outline back under the body. The tail comes first because later pieces lie in front.
  return stacked([
    k`${feathers}, ${[corner(spot(43, 168 + 16.6 * 8.5))]}, 12 14 c`
      .holed(slot(arc(33, 186, 290, 8), 3))
      .at(-6, -50),
    fused(
      k`32 -93, 40 -91, 43 -85 c, 55 -79 c, 43 -77 c, 46 -69, 43 -60, 38 -62, 35 -66, 34 -58, 42 -48, 44 -36,
        36 -22, 20 -15, 2 -14, -14 -20, -22 -36, -12 -50, 6 -56, 18 -62, 24 -72, 24 -86`,
      leg(22, -18, { lean: 3, toes: 10, wide: 4.6 }),
      leg(4, -16, { lean: 3, toes: 10, wide: 4.6 }),
    ).holed(dot(34, -84, 2.6), slot(k`-10 -34, 6 -27, 22 -32, 28 -44`, 3)),
  ])
}

export const latticePie = (): Piece[] => {
  // Eighteen scallops of 20 degrees each: a sharp valley at 44.5, then a crest at 50 halfway to
  // the next valley. The first crest is at -90, the top.
  const crust = Array.from({ length: 18 }, (_, i) => [
    corner(spot(44.5, 20 * i - 100)),
    spot(50, 20 * i - 90),
  ]).flat()
  const window = k`0 -2.8 c, 5 0 c, 0 2.8 c, -5 0 c`
  // The round crust is flattened to 0.46 of its height before the windows are cut, so they keep
  // their own proportions. Windows are 13 apart, and the outer rows are shifted by 6.5 to form the
  // lattice.
  return stacked([
    k`-45 -28 c, -30 -21, 0 -18, 30 -21, 45 -28 c, 41 -6, 37 -1 c, -37 -1 c, -41 -6`,
    k`${crust}`
      .scaled(1, 0.46)
      .at(0, -32)
      .holed(
        placed(
          window.scaled(1, 1.24),
          k`-19.5 -40, -6.5 -40, 6.5 -40, 19.5 -40, -26 -32, -13 -32, 0 -32, 13 -32, 26 -32, -19.5 -24,
            -6.5 -24, 6.5 -24, 19.5 -24`,
        ),
      ),
  ])
}

/**
 * Six windows leave the spokes between them. A window spans 30 degrees near the hub and 42 near
 * the rim, which keeps the spokes from widening too much: for a radius of 17 they are about 2.8
 * wide inside and 3.8 outside.
 */
const wheel = (radius: number): Piece =>
  disc(radius).holed(
    [0, 60, 120, 180, 240, 300].map(
      (turn) =>
        k`${[spot(0.32 * radius, turn + 15), spot(0.72 * radius, turn + 9), spot(0.72 * radius, turn + 51), spot(0.32 * radius, turn + 45)].map(corner)}`,
    ),
  )

export const hayWagon = (): Piece[] => {
  // The top of the load runs from right to left, because the outline reaches it from the right end
  // of its base. The tufts along it cycle through heights of 4, 4.9 and 5.8.
  const crown = k`41.5 -47, 39 -58, 28 -70, 8 -78, -14 -80, -34 -72, -46 -60, -49 -48`
  // Each wheel's centre is as high as its radius, 17 and 14, so both stand on y = 0; change the
  // two together. The long slot is cut after the fusing and passes just above the larger wheel,
  // whose top is at -34.
  return stacked(
    [
      k`-45 -39 c, 37 -39 c, 40.5 -45, ${fringe(crown, 11, (i) => 4 + 0.9 * (i % 3), { lean: 0.3 })},
        -48 -45`.holed(
        slot(k`-39 -50, -36 -56, -33 -63`),
        slot(k`-26 -51, -22 -61, -17 -70`),
        slot(k`-10 -50, -7 -59, -3 -69`),
        slot(k`5 -51, 9 -59, 13 -66`),
        slot(k`20 -50, 24 -56, 27 -60`),
      ),
      fused(
        box(-50, -42, 42, -26),
        wheel(17).at(-30, -17),
        wheel(14).at(24, -14),
        stroke(4.8, k`40 -32, 58 -24, 72 -19`),
      ).holed(slot(k`-38 -35.5, 36 -35.5`, 2.8)),
    ],
    { gap: 2.6 },
  )
}

/**
 * The handle begins and ends at x = -24, inside the bowl, so that it fuses. The foot stops at -14
 * and the saucer starts at -10, so the pieces stay apart without stacking.
 */
export const gravyBoat = (): Piece[] => [
  fused(
    k`-26 -41 c, -8 -38, 10 -41 c, 22 -44, 30 -50, 38 -53 c, 33 -44, 25 -37 c, 20 -26, 6 -19 c, 9 -14 c,
      -13 -14 c, -10 -19 c, -22 -24, -27 -33`,
    stroke(4.8, k`-24 -37, -34 -46, -42 -38, -36 -27, -24 -27`, 'butt'),
  ),
  k`-46 -10 c, -40 -9 c, 42 -9 c, 48 -10 c, 42 -5, 32 -2, -30 -2, -40 -5`,
]

export const pumpkinWithLeaf = (): Piece[] => {
  // Direction and reach of each leaf lobe, symmetrical about -90 and listed in turning order,
  // which the outline relies on.
  const lobes = [
    [-170, 21],
    [-130, 28],
    [-90, 34],
    [-50, 28],
    [-10, 21],
  ]
  const blade = lobes.flatMap(([turn, reach], i) => {
    const next = lobes[i + 1]
    const tip = [
      spot(0.88 * reach, turn - 13),
      corner(spot(1.06 * reach, turn)),
      spot(0.88 * reach, turn + 13),
    ]
    // The notch lies about midway between two lobes and is measured from the shorter one, so it
    // stays inside the shoulders of both. Between the first two it is 0.74 * 21 = 15.54 out, at
    // -149.5 degrees. The last lobe has no successor and adds no notch.
    return next ? [...tip, corner(spot(0.74 * Math.min(reach, next[1]), turn + 20.5))] : tip
  })
  // The base points continue the same turn around the origin: 172 degrees leads into the first
  // lobe, and 8 degrees follows the last.
  const leaf = k`${[spot(15, 150), spot(20, 172)]}, ${blade}, ${[spot(20, 8), spot(15, 30), spot(9, 52)]},
    0 3.5 c, ${[spot(9, 128)]}`
  // Veins serve the three middle lobes only and end well short of their tips. They are cut before
  // the leaf is placed, so they move with it.
  const veins = [-130, -90, -50].map((turn, i) => slot([spot(9, turn), spot([16, 20, 16][i], turn)], 2.8))
  return stacked([
    fused(leaf.holed(veins).at(-36, -64, -52, 0.95), stroke(4, k`-36 -64, -10 -54, 2 -50`, 'round', 'butt')),
    roundPumpkin(4, -32, 40, 31).holed(
      slot(k`-15 -52, -19 -32, -15 -13`, 3),
      slot(k`23 -52, 27 -32, 23 -13`, 3),
      slot(k`3 -48, 4 -32, 3 -12`, 3),
    ),
    fused(
      stroke(taper(8, 6), k`4 -52, 3 -64, 7 -72, 12 -78`, 'butt'),
      stroke(3.6, k`8 -70, 18 -79, 30 -78, 36 -69, 31 -60, 22 -61, 21 -68`),
    ),
  ])
}

/**
 * Drawn at unit size with its widest point at x = 1, so the radius is half the finished width.
 */
const apple = (x: number, y: number, radius: number): Piece =>
  half`0 -0.7 c, 0.3 -0.95, 0.75 -0.86, 1 -0.35, 0.94 0.32, 0.62 0.84, 0.24 0.98, 0 0.9 c`
    .scaled(radius)
    .at(x, y)

/**
 * Listed from back to front: handle, two rear apples, three front ones, then the basket, which
 * hides the lower part of the front row. Those three are 23 apart but 25.2 wide, so they overlap
 * and need the stacking to separate them.
 */
export const basketOfApples = (): Piece[] =>
  stacked([
    stroke(5, k`-41 -40, -42 -76, -26 -97, 0 -103, 26 -97, 42 -76, 41 -40`, 'butt'),
    ...each([-12, 12], (x) =>
      fused(
        apple(x, -67, 12.5),
        stroke(3.6, k`${x} -74, ${x} -80, ${x + 2} -85`, 'butt', 'round'),
        lyingLeaf(13, 4.5).at(x, -79, x < 0 ? -150 : -30),
      ),
    ),
    ...each([-23, 0, 23], (x) => apple(x, -50, 12.6)),
    k`-48 -46 c, 48 -46 c, 46 -39 c, 39 -20, 29 -6, 20 0 c, -20 0 c, -29 -6, -39 -20, -46 -39 c`.holed(
      [
        [-24, -32],
        [-12, -32],
        [0, -32],
        [12, -32],
        [24, -32],
        [-18, -15],
        [-6, -15],
        [6, -15],
        [18, -15],
      ].map(([x, y]) => slot(k`-2.5 -4.5, 2.5 4.5`, 3).at(x, y)),
    ),
  ])

export const cranberrySprig = (): Piece => {
  const leaves = [
    [-32, -16, -110],
    [-38, -12, 62],
    [-6, -33, -105],
    [22, -46, -100],
    [36, -53, 42],
    [46, -58, -20],
  ].map(([x, y, turn]) => lyingLeaf(15, 4.8).at(x, y, turn))
  // Each row gives the stalk's start, the berry's centre and its radius. The stalk ends 1.5 inside
  // the berry so that the two fuse: in the first row at -4 - 7.2 + 1.5 = -9.7, while the berry's
  // top is at -11.2.
  const berries = [
    [-18, -26, -20, -4, 7.2],
    [-4, -34, -3, -12, 7.6],
    [9, -40, 14, -18, 7.8],
    [20, -45, 31, -27, 7.2],
  ].flatMap(([fromX, fromY, x, y, radius]) => [
    stroke(3.4, k`${fromX} ${fromY}, ${x} ${y - radius + 1.5}`, 'round', 'butt'),
    disc(radius, 16).at(x, y),
  ])
  return fused(
    stroke(taper(4.2, 3.4), k`-44 -8, -12 -30, 18 -44, 46 -58`, 'butt', 'round'),
    leaves,
    berries,
  ).whole()
}
