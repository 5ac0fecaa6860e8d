// Leaves, stalks and heads.
import {
  blade,
  both,
  disc,
  fringe,
  fused,
  grownTogether,
  half,
  k,
  layered,
  type Node,
  type Piece,
  spot,
  stroke,
  taper,
} from '../../../drawing'
import { LEAF, leaning } from '../../../kits/food'
import { foodPen } from '../../../kits/pens'

const { slot } = foodPen

/** A head of broccoli about its middle: knobs from one angle to another round a full core. */
export const floret = (radius: number, knobs: number, knob: number, from: number, to: number): Piece =>
  fused(
    disc(0.72 * radius),
    Array.from({ length: knobs }, (_, i) => {
      // Knobs sit 0.6 of their radius inside the rim, so they bulge past it by 0.4. The first lies
      // at the start angle and the last at the end angle, which takes at least two knobs because
      // the step divides by one less than their number.
      const { x, y } = spot(radius - 0.6 * knob, from + ((to - from) * i) / (knobs - 1))
      return disc(knob).at(x, y)
    }),
  )

/** A short thick stalk under heads full of small knobs. */
export const broccoli = (): Piece[] => {
  // The heads come before the stalk and so lie over it. Angles run on past 360 to keep a sweep
  // unbroken: 222 to 400 is the mirror image of 140 to 318, both passing over the top.
  return layered(
    [
      floret(28, 7, 8.5, 176, 364).at(0, -62),
      floret(25, 7, 8, 140, 318).at(-31, -46),
      floret(25, 7, 8, 222, 400).at(31, -46),
      half`0 -40, 34 -34 c, 26 -22, 17 -12, 17 4 c, 0 6`.holed(both(slot(k`7 -26, 6 -4`, 3))),
    ],
    { gap: 3, dropsCutHoles: true },
  )
}

export const cabbageHalf = (): Piece => {
  const leafLine = (radius: number, y: number, from: number, to: number, phase: number, waves = 4) => {
    // About one point for every 11 degrees, and never fewer than four steps: the sweep from 196 to
    // 344 gets 13.
    const steps = Math.max(4, Math.round((to - from) / 11))
    const way = Array.from({ length: steps + 1 }, (_, i): Node => {
      const turn = from + ((to - from) * i) / steps
      // The radius swings by 2.6 either way, so a line of radius 17 runs between 14.4 and 19.6.
      // The waves count is per full circle; four means one wave every 90 degrees.
      return spot(radius + 2.6 * Math.sin((Math.PI * (waves * turn + phase)) / 180), turn, 0, y)
    })
    return slot(way, 3)
  }
  // The points go from lower right over the top to lower left in steps of 30 degrees. The 60
  // degrees left open at the bottom hold the stub of the stalk.
  return k`-7 0 c, 7 0 c, 9 -4,
    ${[60, 30, 0, -30, -60, -90, -120, -150, 180, 150, 120].map((turn) => spot(46, turn, 0, -46))},
    -9 -4`.holed(
    half`0 -52 c, 3.4 -42, 5.6 -28, 5.4 -14 c, 0 -12`,
    leafLine(17, -38, 196, 344, 0, 2),
    leafLine(27, -38, 168, 252, 40),
    leafLine(27, -38, 272, 372, 40),
    leafLine(37, -40, 150, 214, 90),
    leafLine(37, -40, 232, 310, 90),
    leafLine(37, -40, 328, 392, 90),
  )
}

export const cosLettuce = (): Piece[] => {
  const vein = slot(k`5 -52, 14 -66`)
  // The leaf is drawn 104 high and then stretched in height only, so a leaf of 90 keeps its full
  // width. Ribs and veins are cut before that and stretch along with it.
  const leaf = (length: number) => {
    const edge = k`-6 0, -8 -24, -15 -46, -23 -72, -19 -92, -8 -100, 0 -103`
    const left = fringe(edge, 7, 2.6, { style: 'soft' })
    // The outline climbs the left edge to the tip and relies on the mirrored edge running back
    // down to the foot.
    return k`-6 0 c, ${left}, 0 -104, ${left.mirrored()}, 6 0 c`
      .holed(k`-2.6 -8 c, 0 -88 c, 2.6 -8 c`, vein, vein.mirrored())
      .scaled(1, length / 104)
  }
  // Front to back, from the short middle leaf to the tall ones; an inner list holds two leaves of
  // the same depth.
  return layered([
    leaf(90),
    [leaf(100).at(-4, 0, -21), leaf(100).at(4, 0, 21)],
    [leaf(114).at(-1, 0, -8), leaf(116).at(1, 0, 9)],
  ])
}

export const asparagus = (): Piece[] => {
  // The tip is measured from the length while the lower stem stays fixed at y -44, so a spear has
  // to be longer than 67 for its outline to keep running downwards. The shortest here is 97.
  const spear = (length: number) => {
    const scale = k`-3.4 3, 0 -4 c, 3.4 3, 0 -0.6 c`
    return half`0 ${-length}, 3 ${2 - length}, 5.4 ${9 - length} c, 5 ${11 - length}, 7.2 ${20 - length} c,
      5.6 ${23 - length}, 5 -44, 4.6 0 c, 0 0`.holed(scale.at(0, 15 - length), scale.at(0, 38 - length))
  }
  const loop = stroke(4, k`0 -31, -10 -41, -17 -34, -11 -27, 0 -31`)
  const end = stroke(4, k`0 -31, -6 -20, -13 -13`)
  // The tie comes first so that its band and bow lie over the spears.
  return layered([
    fused(stroke(5, k`-26 -35, 0 -31, 26 -35`), loop, loop.mirrored(), end, end.mirrored()),
    spear(116),
    [spear(108).at(-9, 0, -5), spear(105).at(9, 0, 5)],
    [spear(97).at(-17, -1, -11), spear(100).at(17, -1, 11)],
  ])
}

export const artichoke = (): Piece[] => {
  const bract = half`0 -19 c, 7 -11, 13 0, 11 12, 0 17`
  // A row spreads into separate layers, so its first bract covers its neighbours. Rows are listed
  // from the bottom up, which makes the lower ones overlap those above.
  const row = (y: number, ...places: readonly [x: number, lean: number][]) =>
    places.map(([x, lean]) => bract.at(x, y, lean))
  return layered([
    ...row(-28, [0, 0], [-17, -16], [17, 16]),
    ...row(-42, [-10, -6], [10, 6], [-27, -24], [27, 24]),
    ...row(-58, [0, 0], [-19, -14], [19, 14]),
    ...row(-73, [-9, -7], [9, 7]),
    ...row(-84, [0, 0]),
    k`-6 -24 c, 6 -24 c, 7 4 c, -7 4 c`,
  ])
}

export const pakChoi = (): Piece[] => {
  const leaf = fused(
    k`-5 -54 c, 5 -54 c, 8 -34, 13 -14, 9 -2, 0 0, -9 -2, -13 -14, -8 -34`,
    half`0 -104, 13 -100, 20 -84, 18 -64, 9 -50, 0 -46`,
  ).holed(slot(k`0 -58, 0 -90`, 3.4), slot(k`4 -68, 11 -77`), slot(k`-4 -68, -11 -77`))
  // One leaf serves for all four; the rear one is raised by 14 to show above the smaller leaves in
  // front.
  return layered([
    leaf.at(0, 0, 0, 0.9),
    [leaf.at(-7, -1, -27, 0.94), leaf.at(7, -1, 27, 0.94)],
    leaf.at(0, -14),
  ])
}

export const celery = (): Piece[] => {
  const leaf = blade(24, 11, k`0.08 0.5, 0.24 0.9, 0.38 0.5 c, 0.54 1, 0.7 0.5 c, 0.86 0.4`, {
    stalk: 9,
    foot: 2.6,
    rib: false,
  })
  // The lean comes last and pivots on the foot, so x is where the stalk stands. The groove ends 6
  // below the top, which needs a length above 18.
  const stalk = (x: number, lean: number, length: number) =>
    fused(
      stroke(taper(14, 9), k`0 0, 0 ${-length / 2}, 0 ${-length}`, 'butt', 'round'),
      [-62, 0, 62].map((turn) => leaf.at(0, -length, turn)),
    )
      .holed(slot(k`0 -12, 0 ${6 - length}`))
      .at(x, 0, lean)
  return layered([stalk(-7, -6, 84), stalk(7, 7, 66), stalk(-20, -19, 60), stalk(20, 21, 58)])
}

export const sproutStalk = (): Piece[] => {
  const leaf = blade(38, 13, LEAF, { stalk: 4, foot: 3, rib: [0.25, 0.75], slot })
  const sprout = disc(13.4).holed(slot(k`-8 6, -6 -4, 3 -8`), slot(k`-1 8, 1 1, 8 -2`))
  // Sprouts in a column are 29 apart and 26.8 across, leaving 2.2 between them. The right column
  // sits 14 higher, so the two interlock, and its other angle keeps the leaf lines from looking
  // alike.
  const left = [-16, -45, -74].map((y) => sprout.at(-16, y, 10))
  const right = [-30, -59, -88].map((y) => sprout.at(16, y, 60))
  return layered([
    [...left, ...right],
    grownTogether(
      stroke(taper(17, 10), k`0 8, 0 -50, 0 -106`, 'butt', 'round'),
      [-66, -24, 20, 62].map((turn) => leaning(leaf, turn / 8).at(0, -102, turn)),
    ),
  ]).map((piece) => piece.turned(6))
}
