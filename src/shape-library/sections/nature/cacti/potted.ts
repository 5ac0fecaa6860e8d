// Cacti and succulents in pots.
import {
  arc,
  both,
  box,
  disc,
  fused,
  half,
  k,
  layered,
  type Node,
  type Piece,
  placed,
  spot,
  stroke,
} from '../../../drawing'
import { splineWay } from '../../../drawing/lines/spline'
import { placeOn } from '../../../drawing/words/ways'
import { cactusPen } from '../../../kits/pens'
import { flowerpot, mound } from '../../../kits/pots'
import { echeveriaLeaf, haworthiaLeaf, jadeLeaf, leavesFrom, pad, plant } from './leaves'

const { slot, dot } = cactusPen

/** Spines along a straight edge that runs up on the left of a body, or down on its right. They lean forward. */
export const spinyEdge = (from: Node, to: Node, count: number, height: number, width = 3.2): Piece => {
  // `from` and `to` must differ; a length of zero would turn every coordinate into NaN.
  const length = Math.hypot(to.x - from.x, to.y - from.y)
  const [ahead, aside] = [(to.x - from.x) / length, (to.y - from.y) / length]
  // A spine is drawn as if the edge ran along the x axis, with negative y pointing out of the
  // body. The tip sits 0.6 past the middle, which makes it lean forward.
  const spine = (along: number) =>
    k`${along - width / 2} 0 c, ${along + 0.6} ${-height} c, ${along + width / 2} 0 c`
  // Each spine stands in the middle of its equal share: two on a length of 18 sit at 4.5 and 13.5.
  // The move then turns the row onto the real edge. Going up, a height of 3.2 at x -8.5 reaches
  // out to -11.7; going down, it points right. Swapping `from` and `to` would therefore drive the
  // spines into the body.
  return k`${Array.from({ length: count }, (_, i) => [...spine((length * (i + 0.5)) / count)]).flat()}`.moved(
    ({ x, y }) => ({ x: from.x + x * ahead - y * aside, y: from.y + x * aside + y * ahead }),
  )
}

/** The ribs of a globe from one angle to another, between grooves. */
const ribbedArc = (
  [x, y]: readonly [number, number],
  [across, down]: readonly [number, number],
  [from, to]: readonly [number, number],
  ribs: number,
  groove: number,
): Piece => {
  const step = (to - from) / ribs
  // A point on the unit circle is stretched by two radii, so on a flattened globe `degrees` is not
  // the angle you would measure on the page.
  const on = (degrees: number, share: number) => {
    const way = spot(share, degrees)
    return { x: x + across * way.x, y: y + down * way.y }
  }
  const dip = (degrees: number) => ({ ...on(degrees, 1 - groove), corner: true as const })
  // Each rib adds its starting groove and three points of its crest, and the last groove is added
  // once at the end. So 9 ribs have 10 grooves, and neighbours share one instead of doubling it.
  return k`${Array.from({ length: ribs }, (_, i) => from + i * step).flatMap((at) => [
    dip(at),
    on(at + 0.27 * step, 0.985),
    on(at + 0.5 * step, 1),
    on(at + 0.73 * step, 0.985),
  ])}, ${[dip(to)]}`
}

export const moonCactus = () => {
  // The ribs cover only 150 to 390 degrees, over the top of the globe. The three plain points
  // close the underside, where the stock joins.
  const ball = k`${ribbedArc([0, -60], [28, 17], [150, 390], 9, 0.12)}, 17.4 -45.4, 0 -43.3, -17.4 -45.4`
  const stock = k`-8.5 -16 c, ${spinyEdge({ x: -8.5, y: -28 }, { x: -8.5, y: -46 }, 2, 3.2)}, -8.5 -50 c,
    8.5 -50 c, ${spinyEdge({ x: 8.5, y: -46 }, { x: 8.5, y: -28 }, 2, 3.2)}, 8.5 -16 c`
  // the ribs run down from the crown, which leans 28 degrees towards us
  const rib = (longitude: number) =>
    slot(
      [30, 50, 70, 90].map((down) => {
        // `down` is the angle from the crown and `longitude` the angle round the globe; each
        // `spot` only supplies a cosine as x and a sine as y. Tilting the crown forward moves
        // points facing us lower on the page: longitude 20 at 90 down lands near (7.6, -54). The
        // factor 0.794 stays below the grooves' 0.88, which keeps the ribs inside the outline.
        const [level, round, lean] = [spot(1, down), spot(1, longitude), spot(1, 28)]
        return {
          x: 28 * 0.794 * level.y * round.y,
          y: -60 - 17 * 0.794 * (level.x * lean.x - level.y * round.x * lean.y),
        }
      }),
      2.4,
    )
  return layered(
    [
      flowerpot({ high: 27, rim: 22, foot: 13.5, rimDepth: 7 }),
      fused(ball, stock).holed([-70, -20, 20, 70].map(rib)),
    ],
    { gap: 2.8 },
  )
}

export const potCactus = () => {
  // The outline climbs the left side and descends the right, and the two spiny edges run in those
  // same directions, so both rows point outwards.
  const column = k`-11 -18 c, ${spinyEdge({ x: -11, y: -40 }, { x: -11, y: -84 }, 3, 3.6)},
    -10 -92, -6 -99, 0 -101, 6 -99, 10 -92,
    ${spinyEdge({ x: 11, y: -84 }, { x: 11, y: -40 }, 3, 3.6)}, 11 -18 c`
  const cactus = fused(column, stroke(11, k`-6 -30, -16 -36, -21 -44, -22 -52`)).holed(
    slot(k`-4.5 -40, -4.6 -70, -4 -90`, 3.4),
    slot(k`4.5 -40, 4.6 -70, 4 -90`, 3.4),
  )
  return layered([flowerpot({ high: 32, rim: 27, body: 22.5, foot: 16 }), cactus], { gap: 2.8 })
}

export const jadePlant = () => {
  const branches = [
    { way: k`0 -34, -10 -55, -22 -66`, width: 7, leaves: [-197, -140, -83] },
    { way: k`0 -36, 2 -62, 4 -80`, width: 7, leaves: [-139, -84, -29] },
    { way: k`0 -32, 12 -49, 24 -58`, width: 6.5, leaves: [-90, -34, 22] },
  ]
  const tree = fused(
    stroke(10, k`0 -18, 0 -36, -0.5 -46`, 'butt', 'round'),
    branches.flatMap(({ way, width, leaves }) => {
      // Index 2 is the tip only because each `way` has exactly three points; a branch with more
      // would grow its leaves partway along.
      const { x, y } = way.nodes[2]
      return [
        stroke(width, way),
        ...leaves.map((degrees) =>
          jadeLeaf(21, 6.2)
            .at(0, -2)
            .at(x, y, degrees + 90),
        ),
      ]
    }),
  )
  return layered([flowerpot({ high: 28, rim: 24, foot: 15 }), tree], { gap: 2.8 })
}

/** Beads on strings spill over the rim of a hanging pot. */
export const stringOfPearls = () => {
  // The first pearl sits on the start of the line and the last on its end, so 11 pearls stand a
  // tenth apart. At least 2 are needed, since a single one would divide zero by zero.
  const strand = (way: Piece, pearls: number) => {
    const line = splineWay(way, 0.5)
    return Array.from({ length: pearls }, (_, i) => {
      const { point } = placeOn(line, i / (pearls - 1))
      return disc(5.6, 18).at(point.x, point.y)
    })
  }
  // The last strand starts at (-54, -6), where the mirrored strand of 9 ends, so its first pearl
  // coincides with that one and the left side hangs two pearls longer. The local name `plant`
  // hides the imported function inside this drawing.
  const plant = fused(
    half`0 -66, 12 -65, 24 -62, 32 -56, 33 -50 c, 0 -50`,
    placed(disc(6, 18), k`-24 -59, -12 -65, 0 -67, 12 -65, 24 -59`),
    ...both(strand(k`26 -58, 36 -52, 38 -34, 37 22`, 11), strand(k`30 -58, 48 -54, 54 -40, 54 -6`, 9)),
    strand(k`-54 -6, -54 12`, 3),
  )
  const pot = half`0 -44, 29 -44 c, 27 -28, 19 -8 c, 0 -8`
  const cords = both(stroke(5, k`14 -66, 0 -104`))
  return [plant, pot, fused(cords, disc(6, 18).at(0, -106))]
}

export const bunnyEars = () => {
  const pads = [
    [0, -18, 0, 44, 17],
    [-8, -54, -17, 44, 12],
    [8, -54, 17, 44, 12],
  ] as const
  // Shares of half width and length, counted upwards; the scaling by `-length` turns them towards
  // negative y.
  const dots = k`-0.4 0.3, 0.4 0.3, 0 0.5, -0.4 0.7, 0.4 0.7, 0 0.88`
  const grown = pads.map(([x, y, degrees, length, half]) =>
    pad(length, half)
      .holed(placed(dot(0, 0, 1.5), dots.scaled(half, -length)))
      .at(x, y, degrees),
  )
  return layered([flowerpot({ high: 26, rim: 24, foot: 15, rimDepth: 7 }), plant(grown)], {
    gap: 2.8,
    dropsCutHoles: true,
  })
}

/** A flat piece of stem with a tooth on each side. */
const segment = half`0 -26, 3.4 -26, 3.6 -22 c, 11 -23 c, 13.4 -14, 10 -6, 3.6 -3 c, 3.4 0 c, 0 0`
/** A flower that has opened into three points. */
const bloom = half`0 -42 c, 7 -30, 8 -23 c, 14 -29, 22 -31 c, 20 -19, 12 -9, 4 -4, 3 0 c, 0 0`

/** A stem of flat segments, each in its direction, with a flower at its end. */
const flatStem = (x: number, y: number, headings: readonly number[], last: number): Piece[] => {
  // `ends` holds the foot and then the end of each segment, so it is always one longer than
  // `headings`. Steps are 24 while a segment is 26 long, and the overlap of 2 lets them fuse. From
  // (13, -46), a heading of -52 leads to about (27.8, -64.9).
  const ends = [{ x, y }]
  for (const heading of headings) {
    const end = ends[ends.length - 1]
    ends.push(spot(24, heading, end.x, end.y))
  }
  const tip = ends[headings.length]
  // The pieces are drawn pointing up, whereas a heading of 0 points right, hence the added 90.
  // Without headings the flower would sit on the foot itself.
  return [
    ...headings.map((heading, i) => segment.at(ends[i].x, ends[i].y, heading + 90)),
    bloom.at(tip.x, tip.y, last + 90),
  ]
}

export const christmasCactus = () => {
  // Only the right half is described; `both` supplies the left, so the plant stays symmetrical.
  const side = [...flatStem(13, -46, [-52, -2, 58], 84), ...flatStem(4, -50, [-76], -62)]
  return layered(
    [
      flowerpot({ high: 44, rim: 28, body: 24, foot: 18, rimDepth: 10 }),
      fused(mound([20, -38], [16, -48], -54), both(side)),
    ],
    { gap: 3.6 },
  )
}

export const succulentTrio = () => {
  const ball = k`${ribbedArc([-36, -36], [15, 15], [140, 400], 7, 0.13)}, -36 -24`
  const rosette = fused(
    mound([9, -18], [7, -24], -26),
    leavesFrom(echeveriaLeaf, -23, 7, [
      [0, -158, 19],
      [0, -124, 25],
      [0, -90, 28],
      [0, -56, 25],
      [0, -22, 19],
    ]),
  )
  const spikes = fused(
    k`28 -22 c, 30 -29, 36 -31, 42 -29, 44 -22 c`,
    leavesFrom(haworthiaLeaf, -27, 5, [
      [34, -124, 30, 6],
      [35, -102, 42, 3],
      [37, -78, 42, -3],
      [38, -56, 30, -6],
    ]),
  )
  // The pots stand at x -36, 0 and 36, and each plant above repeats its pot's position in its own
  // coordinates. Move a pot and its plant together.
  const pots = [
    flowerpot({ high: 22, rim: 15, body: 12.5, foot: 9, rimDepth: 5 }).at(-36, 0),
    half`0 -24, 15 -24 c, 15 -20 c, 14 -20, 15 -12, 12 -4, 7 0 c, 0 0`,
    k`23 -28 c, 49 -28 c, 49 -23 c, 47 -23 c, 47 0 c, 25 0 c, 25 -23 c, 23 -23 c`,
  ]
  return layered([pots, [ball, rosette, spikes]], { gap: 2.6 })
}

export const terrarium = () => {
  // The first and last points of the arc are dropped because the outlines write those corners out
  // themselves, marked as sharp: radius 46 at -60.4 degrees is the (22.7, -92) of `opening`.
  // Keeping them would double the point.
  const round = (radius: number, from: number, to: number, steps: number) =>
    arc(radius, from, to, steps, 0, -52).nodes.slice(1, -1)
  const opening = k`-22.7 -92 c, 22.7 -92 c, ${round(46, -60.4, 65.9, 8)}, 18.8 -10 c, -18.8 -10 c,
    ${round(46, 114.1, 240.4, 8)}`
  const glass = k`-24 -96 c, -21 -99 c, -24 -103 c, 24 -103 c, 21 -99 c, 24 -96 c, ${round(50, -61.7, 66.9, 8)},
    19.6 -6 c, -19.6 -6 c, ${round(50, 113.1, 241.7, 8)}`
  // Radius 43.4 leaves 2.6 units to the inner edge of the glass at 46, so the sand never touches
  // the wall.
  const sand = k`-37.4 -30 c, -24 -32, -10 -30.5, 6 -32, 22 -30.5, 37.4 -30 c, ${round(43.4, 30.5, 65.2, 3)},
    18.2 -12.6 c, -18.2 -12.6 c, ${round(43.4, 114.8, 149.5, 3)}`
  const plants = fused(
    sand,
    stroke(9.5, k`12 -28, 12 -48, 12 -64`, 'butt', 'round'),
    stroke(6.5, k`14 -40, 21 -42, 24 -47, 24 -54`),
    leavesFrom(echeveriaLeaf, -30, 5.4, [
      [-16, -160, 15],
      [-16, -125, 19],
      [-16, -90, 20],
      [-16, -55, 19],
      [-16, -20, 15],
    ]),
    leavesFrom(haworthiaLeaf, -30, 4, [
      [33, -112, 18, 4],
      [33, -90, 22, 0],
      [33, -68, 18, -4],
    ]),
  )
  return [glass.holed(opening), plants, box(-30, -3.4, 30, 3)]
}
