// Garden tools.
import {
  band,
  both,
  box,
  design,
  disc,
  dot,
  figure,
  fused,
  half,
  heart,
  k,
  layered,
  placed,
  rect,
  row,
  slot,
  spot,
  strip,
  stroke,
  taper,
  teardrop,
  trapezoid,
} from '../../../drawing'
import { handFork, wateringCan } from '../../../kits/garden-tools'
import { openHand } from '../../../kits/hands'

/** The D-shaped end of a long handle. */
const grip = () => band(0.1, trapezoid(0.2, 0.24, 0.19)).at(0, -0.74)

/**
 * The rake is built upright and turned by -28 as a whole, so its teeth can be spaced evenly: the
 * first spans -34.4 to -29.2, and six steps of 10.6 put the last at 29.2 to 34.4, under the full
 * width of the head. The shears are one blade with its handle, doubled by both and fused, and only
 * then pierced at the pivot. The twine's threads are written around the middle of the ball and
 * moved by 22 24, the same as the disc.
 */
export const TOOLS = [
  figure('gdnSpade', 'Spade', { soft: true }, () => [
    k`-0.34 0.24, 0.34 0.24, 0.3 0.66, 0.12 0.92, -0.12 0.92, -0.3 0.66`,
    rect(0.08, 0.42).at(0, -0.16),
    grip(),
  ]),
  figure('gdnFork', 'Garden fork', () => [
    rect(0.32, 0.08).at(0, 0.36),
    row(4, 0.18, rect(0.05, 0.28).at(-0.27, 0.66)),
    rect(0.08, 0.46).at(0, -0.12),
    grip(),
  ]),
  design('gdnRake', 'Rake', 'rake, garden rake', () =>
    fused(
      stroke(7, k`0 -72, 0 40`),
      half`0 38 c, 3 38 c, 12 46, 34 46 c, 34 54 c, 0 54 c`,
      row(7, 10.6, box(-34.4, 50, -29.2, 70, 1)),
    ).turned(-28),
  ),
  design('gdnHoe', 'Hoe', 'hoe, garden hoe', () =>
    fused(
      stroke(7.4, k`38 -70, -18 40`),
      stroke(6, k`-17 38, -22 48, -30 50`),
      k`-26 44 c, -50 36 c, -62 66 c, -30 70 c`,
    ),
  ),
  design('gdnShears', 'Shears', 'shears, hedge shears, hedge clippers', () => [
    fused(
      both(
        k`-7 8 c, 6 10 c, 12 -10, 24 -62 c, 16 -62 c, 2 -20`,
        stroke(6, k`-1 2, 12 18, 18 28`),
        stroke(13, k`20 30, 32 56`),
      ),
    ).holed(dot(0, 0, 3.2)),
  ]),
  design('gdnSecateurs', 'Secateurs', 'secateurs, pruners, pruning shears', () => {
    // Blade and handle overlap around the pivot near the origin, which makes them one piece; the
    // blade leans left and the handle goes right.
    const front = fused(
      k`-8 6 c, -18 -18, -14 -42, 4 -62 c, 8 -44, 8 -20, 10 2 c`,
      stroke(12, k`3 0, 18 18, 25 38, 22 60`),
    )
    // Both strokes start at 6 2, so they are sure to join. The blade narrows from 13 to 5.
    const back = fused(
      stroke(taper(13, 5), k`6 2, 24 -14, 30 -34, 22 -54`),
      stroke(12, k`6 2, -14 18, -23 38, -20 60`),
    )
    // The front half comes first and cuts the back one with a gap of 3.4 where they cross. The
    // pivot hole belongs to the front half alone.
    return layered([front.holed(dot(0, -2, 3.4)), back], { gap: 3.4 })
  }),
  figure('gdnWateringCan', 'Watering can', { soft: true }, () => wateringCan()),
  figure('gdnHandFork', 'Hand fork', { soft: true }, () => handFork()),
  figure('gdnWheelbarrow', 'Wheelbarrow', { soft: true }, () => [
    k`-0.7 -0.46, 0.5 -0.46, 0.3 0.14, -0.36 0.14`,
    strip(0.1, k`0.95 -0.42, 0.62 -0.3, 0.2 0.3, -0.5 0.56`),
    disc(0.3, 15).at(-0.56, 0.56).holed(disc(0.12, 9).at(-0.56, 0.56)),
    strip(0.1, k`0.24 0.24, 0.4 0.84, 0.56 0.84`),
  ]),
  design('gdnMower', 'Lawnmower', 'lawnmower, mower, grass', () => {
    // The centre lies one radius above y 51, so wheels of any size stand on the same ground:
    // radius 15 gives 36, radius 18 gives 33. The hub is cut while the wheel is still on the
    // origin.
    const wheel = (x: number, radius: number) =>
      disc(radius, 32)
        .holed(disc(0.34 * radius, 20))
        .at(x, 51 - radius)
    // The wheels share the front layer and cut into the body, which reaches down to y 34. Within
    // the body every part overlaps its neighbour; the engine block, for one, ends at y 10, 2
    // inside the deck.
    return layered(
      [
        [wheel(-38, 15), wheel(22, 18)],
        fused(
          k`-60 34 c, -58 16, -46 8 c, 30 8 c, 42 16, 44 34 c`,
          k`-34 10 c, -32 -8 c, 2 -8 c, 6 10 c`,
          box(-27, -18, -5, -4, 2),
          stroke(6, k`24 12, 56 -50`),
          stroke(8, k`52 -54, 68 -54`),
        ).holed(slot(k`-24 1, -6 1`, 4)),
      ],
      { gap: 3.4 },
    )
  }),
  design('gdnSprinkler', 'Sprinkler', 'sprinkler, lawn sprinkler, water', () => {
    // Each pair is an angle, clockwise from straight up, and a distance. The drop is first moved
    // up by the distance and then turned about the origin, which also points it outwards: 26 and
    // 50 end near 22 -45.
    const drops = [
      [0, 32],
      [0, 54],
      [26, 50],
      [50, 53],
      [80, 56],
      [103, 60],
    ].map(([degrees, far]) => teardrop().scaled(5, 7.6).at(0, -far).at(0, 0, degrees))
    // The first two drops lie on the middle line and are used as they are, since mirroring would
    // double them. The other four are mirrored, which makes ten.
    return [
      fused(half`0 22 c, 9 22 c, 12 34, 34 44, 36 56 c, 0 56 c`, box(-16, 12, 16, 22, 3)),
      both(stroke(4.6, k`9 5, 16 -14, 28 -22`), stroke(4.6, k`17 9, 30 0, 44 0`)),
      stroke(4.6, k`0 5, 0 -18`),
      drops.slice(0, 2),
      both(...drops.slice(2)),
    ]
  }),
  design('gdnHoseReel', 'Hose reel', 'hose, garden hose, coiled hose, water', () => {
    // A spiral around -18 4 with 20 points a turn. The radius grows by 12 a turn, from 14 to 46.4,
    // so a hose 7 thick leaves 5 between its turns. The last angle is 990 degrees, straight up, at
    // about -18 -42, from where the hose runs on to the nozzle.
    const coil = Array.from({ length: 55 }, (_, i) => spot(14 + 0.6 * i, 18 * i + 18, -18, 4))
    // The hose ends at x 18, 4 inside the nozzle that starts at 14, so the two fuse.
    return [
      fused(
        stroke(7, k`${coil}, 2 -43, 18 -44`),
        k`14 -49 c, 20 -49 c, 34 -55 c, 40 -55 c, 40 -33 c, 34 -33 c, 20 -39 c, 14 -39 c`,
      ),
      placed(teardrop().scaled(4.6, 7).turned(-90), k`52 -44, 50 -57, 50 -31, 66 -50, 66 -37`),
    ]
  }),
  design('gdnGloves', 'Garden gloves', 'gardening gloves, gloves', () =>
    both(
      fused(openHand().at(39, 18, 0, 0.66), k`26 0 c, 52 0 c, 52 20 c, 26 20 c`).holed(
        heart().at(39, 2, 0, 8),
      ),
      box(20, 24, 56, 37, 4),
    ),
  ),
  design('gdnDibber', 'Dibber & twine', 'dibber, dibble, twine, string, planting', () => [
    fused(
      box(-66, -66, -18, -53, 6),
      k`-49 -56 c, -35 -56 c, -34 -20, -33 10 c, -42 56 c, -51 10 c, -50 -20`,
    ).holed(placed(slot(k`-3.4 0, 3.4 0`, 3), k`-42 -36, -42 -22, -42 -8, -42 6`)),
    fused(disc(27, 48).at(22, 24), stroke(4.6, k`26 48, 44 55, 60 52, 66 42, 60 34`)).holed(
      [
        k`-20 -10, -4 -17, 12 -18`,
        k`-22 0, -4 -8, 19 -10`,
        k`-21 9, -4 1, 21 -2`,
        k`-10 18, 0 8`,
        k`0 21, 9 6`,
        k`11 18, 17 6`,
      ].map((thread) => slot(thread, 3).at(22, 24)),
    ),
  ]),
]
