// Animals of the prairie and the desert. They look to the right.
import {
  arc,
  behind,
  corner,
  dot,
  fringe,
  fused,
  half,
  k,
  type Piece,
  rope,
  slot,
  spot,
  stroke,
  taper,
} from '../../../drawing'
import { HEAD, headAt } from '../../../kits/animals/horse-rig'

/** Its hump and its beard make it. */
export const bison = (): Piece[] => {
  // Horn and tail start inside the outline, so fusing leaves no seam. Eye and shoulder line are
  // cut after that, from the joined shape.
  const body = fused(
    k`62 4, 60 -8, 54 -18, 48 -24 c, 44 -32, 34 -37, 24 -47, 8 -52, -8 -47, -22 -35, -38 -30, -52 -25,
      -58 -14, -59 -4, -53 6, -51 14, -55 22, -53 34 c, -43 34 c, -42 24, -36 14, -30 7, -14 8, 0 14, 4 22,
      5 34 c, 15 34 c, 16 24, 20 15, 28 18, 36 20, 42 30 c, 50 22, 51 14, 58 12`,
    stroke(taper(6, 4), k`43 -22, 50 -28, 50 -38`),
    stroke(taper(4, 6), k`-55 -18, -64 -10, -65 6`, 'butt', 'round'),
  ).holed(dot(50, -7, 2.4), slot(k`22 -36, 12 -18, 16 2`, 3))
  // The far legs end at y = 31, 3 above the near hooves at 34, which sets them further back.
  const far = [
    stroke(taper(9, 7), k`26 10, 29 31`, 'round', 'butt'),
    stroke(taper(10, 7), k`-34 6, -31 31`, 'round', 'butt'),
  ]
  return [body, ...far.flatMap((leg) => behind(leg, [body]))]
}

/** It lies in a coil on its rock, head and rattle raised. */
export const rattlesnake = (): Piece[] => {
  // One strand that crosses itself comes back as several pieces, parted where it passes under.
  const coils = rope(
    [
      k`-40 -22, -40 -8, -38 8, -26 20, -2 25, 24 22, 38 10, 34 -3, 16 -9, -4 -8, -18 0, -16 9, 0 11, 12 4,
        13 -8, 8 -20, 10 -32, 22 -40`,
    ],
    { width: 7.6, gap: 2.6, startsUnder: true },
  )
  // The y axis points down, so the highest point has the smallest y.
  const highest = (piece: Piece) => Math.min(...[...piece].map(({ y }) => y))
  // The neck must come first. Pieces that reach beyond x = 12 go ahead of the rest, which rules
  // out the raised tail end at x = -40; among them the one that rises to about y = -40 wins over
  // the outer coil.
  const [neck, ...others] = coils.toSorted(
    (a, b) =>
      (b.nodes.some(({ x }) => x > 12) ? 1 : 0) - (a.nodes.some(({ x }) => x > 12) ? 1 : 0) ||
      highest(a) - highest(b),
  )
  // Placed at 24 -41, the head overlaps the end of the strand at 22 -40 and joins it without a
  // seam.
  const head = fused(neck, k`-6 -3.6, 2 -7.4, 10 -6, 19 0 c, 10 5.4, 2 7, -6 3.6`.at(24, -41, 6)).holed(
    dot(29, -43, 1.9),
  )
  // Its foot comes to y = -27, above the strand's start at -40 -22, so the rattle stays a piece of
  // its own.
  const rattle = half`0 -30, 3.4 -28, 4 -24 c, 7 -21, 5 -17 c, 8.4 -13, 6 -9 c, 8 -6, 6 -3 c, 0 -3`.at(
    -40,
    -24,
  )
  const rock = k`-64 46 c, -58 30, -40 22, -12 26, 16 24, 44 20, 60 32, 66 46 c`
  // The rattle isn't among the cutters, as it ends far above the rock, whose top is at y = 20.
  return [head, ...others, rattle, ...behind(rock, [head, ...others])]
}

export const armadillo = (): Piece =>
  k`74 22, 64 14, 56 6, 52 -2, 50 -14 c, 43 -8, 40 -2 c, 34 -16, 18 -28, -4 -31, -26 -26, -41 -10, -45 8,
    -60 16, -78 28 c, -60 26, -44 20, -40 24, -42 36 c, -27 36 c, -24 27, -8 28, 10 27, 14 36 c, 29 36 c,
    29 27, 40 24, 54 25, 66 27`.holed(
    slot(k`16 -20, 24 -2, 22 18`, 3.2),
    slot(k`2 -24, 10 -2, 8 20`, 3.2),
    slot(k`-12 -24, -5 -2, -7 20`, 3.2),
    slot(k`-26 -18, -20 0, -22 17`, 3.2),
    dot(56, 12, 2),
  )

/** A head thrown back, about its eye: from the nape over the ear and the muzzle to the throat. */
const HOWLING = k`-15 4, -13 -1, -25 -9 c, -11 -11, -5 -10, 4 -17, 12 -28, 17 -36 c, 21.6 -34, 21 -29,
  17 -21 c, 23 -25 c, 24 -20, 18 -9, 12 1, 8 9, 7 17`

export const coyote = (): Piece[] => {
  // The head is spliced in as part of the outline: its first node lands at 7 -58, next to the neck
  // at 3 -54, and its last at 29 -45, above the breast. Moving the head means moving these
  // neighbours and the eye too.
  const dog = k`-58 -4 c, -46 -5, -34 -8, -28 -20, -17 -34, -5 -46, 3 -54, ${HOWLING.at(22, -62)}, 29 -36,
    27 -20, 25 -4, 26 4, 32 7, 32 10 c, 16 10 c, 14 -4 c, 9 3, 10 10 c, -14 10, -34 11, -50 6`.holed(
    dot(21, -63, 2.2),
    slot(k`4 -12, -7 -13, -14 -3`, 2.8),
  )
  const rock = k`-46 44 c, -42 24, -30 14, -8 12, 22 11, 40 14, 46 28, 54 44 c`
  return [dog, ...behind(rock, [dog]), crescent(-40, -50, 17)]
}

/** A moon that opens to the right. */
const crescent = (x: number, y: number, radius: number): Piece => {
  // The long way round, 260 degrees over the left side, in 8 steps. Nodes 0 and 8 are the horns,
  // and they alone become corners.
  const outer = [...arc(radius, -50, -310, 8)].map((node, i) => (i % 8 ? node : corner(node)))
  const horn = spot(radius, 50)
  const middle = 0.418 * radius
  // The angle of the lower horn as seen from the inner circle's centre. For horns at 50 degrees it
  // is about 73.6, and their distance from that centre is 0.799 of the radius, so the inner arc
  // meets both horns.
  const from = (Math.atan2(horn.y, horn.x - middle) * 180) / Math.PI
  // The inner arc runs back from the lower horn to the upper one. Its end nodes would double the
  // horns, so they are dropped.
  return k`${outer}, ${arc(0.799 * radius, from, 360 - from, 6, middle).nodes.slice(1, -1)}`.at(x, y)
}

export const bridledHorse = (): Piece[] => {
  const head = headAt(HEAD, 0, 0, 44, 2.5)
  // The straps take the same turn and scale as the head, so they can be written in the head's own
  // coordinates. The slot is made after scaling, which keeps its width at 2.8.
  const strap = (way: Piece) => slot(way.at(0, 0, 44, 2.5), 2.8)
  const mane = fringe(k`-46 66, -45 44, -36 22, -22 5, -5 -2`, 5, 10, { lean: 0.5, belly: 0.6 })
  const horse = k`${head.under}, -3 36, 0 46, 8 58, 18 70 c, -2 76, -24 76, -46 66 c, ${mane},
    ${head.top.nodes.slice(1)}`.holed(
    head.eye,
    head.nostril,
    strap(k`16.6 -2.2, 16 1.4, 16.6 4.4`),
    strap(k`3.8 -2.4, 3.4 1.6, 2.8 6`),
  )
  // The rein starts 4.2 from the ring's centre, between the hole's 2.2 and the rim's 5.2, so it
  // joins the ring and leaves the hole open.
  const rein = fused(
    dot(28, 47, 5.2).holed(dot(28, 47, 2.2)),
    stroke(4, k`25 50, 10 58, -12 56, -34 44`, 'butt'),
  )
  return [...behind(horse, [rein], { dropsCutHoles: true }), rein]
}

/**
 * Each lower part of a leg starts at the point and with the width where the part above ended, as
 * at 28 17 with 4.6. Move such a joint in both strokes.
 */
export const roadrunner = (): Piece =>
  fused(
    k`72 -30 c, 56 -35, 48 -42, 38 -44, 24 -56 c, 28 -44 c, 16 -48 c, 25 -36, 28 -26, 20 -14, 4 -10, -14 -12,
      -34 -22, -74 -48 c, -78 -39 c, -52 -18, -34 -2, -18 8, 4 12, 24 8, 38 -6, 42 -20, 50 -27, 60 -27`,
    stroke(taper(8, 4.6), k`4 4, 28 17`),
    stroke(4.6, k`28 17, 26 40`),
    stroke(4.6, k`26 40, 38 40`),
    stroke(taper(8, 4.6), k`-6 6, -16 22`),
    stroke(4.6, k`-16 22, -42 25`),
    stroke(4.6, k`-42 25, -49 35`),
  ).holed(dot(44, -34, 2.2), slot(k`14 -4, -4 2, -24 -8`, 3))
