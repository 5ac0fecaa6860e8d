// The harvest and the garden in autumn.
import {
  both,
  corner,
  disc,
  fused,
  half,
  k,
  oval,
  type Piece,
  slot,
  spot,
  stacked,
  stroke,
  taper,
  twig,
} from '../../../drawing'
import { fallenMaple, veinedMaple } from '../../../kits/maple-leaves'

/** A strip of cut corn. */
export const stubble = (): Piece =>
  k`-60 10 c, -60 4 c,
    ${Array.from({ length: 8 }, (_, i) => 56 - 14.4 * (7 - i)).flatMap((x) => [
      corner({ x: x - 7.2, y: 4 }),
      corner({ x: x - 8, y: -4 }),
      corner({ x: x - 3, y: -2.4 }),
      corner({ x: x - 3, y: 4 }),
    ])}, 60 4 c, 60 10 c`

/**
 * The two side leaves take opposite sides of the twig, at 0.26 and 0.5 of it, and the largest one
 * closes the top.
 */
export const mapleSprig = (): Piece =>
  twig(
    k`-26 4, -20 -22, -8 -44, 4 -60`,
    taper(5, 3.8),
    [
      { at: 0.26, side: 1, leaf: veinedMaple(25, 20), lean: 74 },
      { at: 0.5, side: -1, leaf: veinedMaple(24, 20), lean: 76 },
    ],
    { top: veinedMaple(26, 12) },
  )

export const rakeAndLeaves = (): Piece[] => {
  // Polar points about the rake's head at (30, -30), with degrees running clockwise from the right
  // because y grows downwards. The handle leaves that point by (-20, -44), so its line carries on
  // downwards at about 66 degrees, which is the middle of both the plate and the tines.
  const from = (distance: number, degrees: number) => spot(distance, degrees, 30, -30)
  // The plate runs out along 20 degrees, round at radius 19 and back along 112. The ends are
  // corners, while the points between them are plain so that the outer edge bends.
  const plate = k`${[
    corner(from(4, 20)),
    corner(from(19, 22)),
    from(19, 44),
    from(19, 66),
    from(19, 88),
    corner(from(19, 110)),
    corner(from(4, 112)),
  ]}`
  // Each tine starts at radius 15, four units inside the plate's edge at 19, so it has something
  // to fuse with. The last point turns 5 degrees further to hook the tip.
  const tines = [24, 45.5, 66, 86.5, 108].map((turn) =>
    stroke(4, [from(15, turn), from(33, turn), from(37, turn + 5)], 'butt', 'round'),
  )
  const leaves = [
    [-50, -15, -38],
    [-8, -13, 36],
    [-29, -20, -6],
  ].map(([x, y, turn]) => fallenMaple(16).at(x, y, turn))
  // The last two leaves are still in the air, well above the heap's top at y = -28, so they are
  // left out of the stack.
  return [
    ...stacked(
      [
        k`-72 0 c, -68 -12, -50 -22, -28 -28, -6 -22, 10 -10, 16 0 c`,
        ...leaves,
        fused(
          plate,
          tines,
          stroke(
            4.8,
            [from(9, 66), { x: 30, y: -30 }, { x: 10, y: -74 }, { x: -8, y: -112 }],
            'butt',
            'round',
          ),
        ),
      ],
      { gap: 3 },
    ),
    fallenMaple(10).at(-36, -62, -30),
    fallenMaple(9.4).at(-58, -46, 24),
  ]
}

/**
 * The outline is drawn in a box about one unit across and centred on zero, then scaled, so x and y
 * give the fruit's middle. The stem is worked out from the same size: for 28 by 21 at y = -54 it
 * starts at -54 - 7.56 = -61.56, inside the fruit, and ends at -70.5.
 */
const pumpkin = (x: number, y: number, across: number, down: number): Piece =>
  fused(
    half`0 -0.4 c, 0.16 -0.5, 0.36 -0.47, 0.48 -0.25, 0.5 0.04, 0.44 0.3, 0.3 0.48, 0.17 0.43 c, 0 0.48`
      .scaled(across, down)
      .at(x, y),
    stroke(
      4,
      k`${x} ${y - 0.36 * down}, ${x + 1} ${y - 0.5 * down - 3}, ${x + 4} ${y - 0.5 * down - 6}`,
      'butt',
    ),
  )

export const barrowOfPumpkins = (): Piece[] => {
  // Four windows between radius 4 and 8.6 leave a hub, four spokes and a rim 3.4 thick. Each
  // window spans 62 degrees at its outer edge, so 28 degrees remain there for a spoke.
  const wheel = disc(12).holed(
    [0, 90, 180, 270].map(
      (turn) =>
        k`${[spot(4, turn + 18), spot(8.6, turn + 14), spot(8.6, turn + 76), spot(4, turn + 72)].map(corner)}`,
    ),
  )
  // The wheel has radius 12 and its centre at y = -12, so it rests on y = 0 level with the leg's
  // foot, and the strut ends at that centre. The two side pumpkins reach about y = -43.9, just
  // below the tray's rim at -46, which makes them sit in the barrow.
  return stacked([
    pumpkin(-18, -54, 28, 21),
    pumpkin(18, -54, 28, 21),
    pumpkin(0, -60, 36, 26).holed(both(slot(k`5 -68, 7 -60, 5.4 -53`))),
    wheel.at(30, -12),
    fused(
      k`-34 -46 c, 32 -46 c, 24 -22 c, -26 -22 c`,
      stroke(4, k`-30 -36, -58 -46`, 'butt', 'round'),
      stroke(4, k`-20 -24, -24 -2`, 'butt'),
      k`-29 0 c, -27 -3.6 c, -20 -3.6 c, -19 0 c`,
      stroke(4, k`20 -24, 30 -12`, 'butt', 'round'),
    ).holed(slot(k`-24 -40, -18 -28`), slot(k`16 -40, 12 -28`)),
  ])
}

/** Ears that fan out over the tie. */
const stook = (x: number, scale: number): Piece => {
  // The ear is drawn lying along x, hence the 90 taken off each lean: a lean of 0 turns it to -90,
  // straight up, with its tip at -34 - 42 = -76.
  const ear = k`0 -3 c, 15 -5, 30 -5.6, 42 0 c, 30 5.6, 15 5, 0 3 c`
  return fused(
    half`0 -40, 7.6 -38 c, 7.6 -32 c, 11 -20, 18 0 c, 0 0`,
    [-50, -25, 0, 25, 50].map((lean) => ear.at(0, -34, lean - 90)),
  )
    .holed(slot(k`-4.4 -30, 4.4 -30`, 2.8), slot(k`-4 -21, -7 -7`, 2.8), slot(k`4 -21, 7 -7`, 2.8))
    .at(x, 0, 0, scale)
}

/**
 * Each stook has its foot at y = 0, so scaling it keeps it on the ground. The stubble's own points
 * start at y = -4, and the shift of 7.4 brings its tips to 3.4, clear of the feet.
 */
export const cornStooks = (): Piece[] =>
  stacked([stook(-38, 0.86), stook(38, 0.86), stook(0, 1.05), stubble().at(0, 7.4)])

/** An oak on a hill before the full moon. */
export const harvestMoon = (): Piece[] => {
  // The craters are cut after the disc has moved, so their places are in the scene's coordinates
  // and must be shifted along with the moon.
  const moon = disc(36, 30)
    .at(-6, -54)
    .holed(oval(4.4, 3.8).at(-28, -66), oval(3.4, 3).at(-14, -56), oval(2.8, 2.4).at(-1, -46))
  // The hill's crest at y = -27 rises past the moon's lower edge at -18, so the moon seems to
  // stand behind it. The oak's foot meets the slope at about -17, which lets tree and hill fuse
  // into one silhouette.
  return stacked(
    [
      moon,
      fused(
        k`-64 0 c, -64 -6 c, -56 -14, -34 -24, -8 -27, 20 -24, 44 -16, 60 -9, 64 -5 c, 64 0 c`,
        k`35.4 -17 c, 36.4 -28, 35.8 -36, 28 -35, 24 -40 c, 21 -48, 27 -56 c, 30 -66, 40 -66 c, 48 -71,
          54 -64 c, 63 -60, 60 -48 c, 63 -39, 54 -35, 41 -36, 40.6 -28, 41.8 -16 c`,
      ),
    ],
    { gap: 3 },
  )
}
