/*
 * Draws marigolds, candles, cut-paper flags, animals and pottery for one holiday and registers
 * them as a section. Builder functions return pieces, singly or in lists that may be nested, and
 * `design` ties a builder to an id, a title and search words. Most scenes share `marigold`, whose
 * first piece has to be the outline because `grownWith` fuses stems to that piece alone. Two
 * habits recur: shapes are fused whole and their holes cut again afterwards, and `layered` takes
 * its pieces from front to back. Upwards is negative y.
 */
import {
  arc,
  around,
  badge,
  behind,
  blade,
  both,
  box,
  corner,
  design,
  disc,
  dot,
  fringe,
  fused,
  half,
  k,
  layered,
  lineArt,
  ngon,
  type Piece,
  placed,
  rhomb,
  section,
  slot,
  star,
  stroke,
  taper,
  together,
  twig,
} from '../../drawing'
import { catHead } from '../../kits/animals/cat-heads'
import { openWing } from '../../kits/birds'
import { blossom, petal } from '../../kits/blossoms'
import { steam } from '../../kits/cups'
import { floralRope, ruffled, tallFlame } from '../../kits/festive'

/** A marigold from the front, of rings of ruffled petals; the first piece is its outline. */
const marigold = (x: number, y: number, radius: number): Piece[] => {
  // The shares 0.86 and 0.14 add up to 1, so base radius and bump depth together make up the size
  // asked for.
  const ruffle = (size: number, bumps: number, first: number) =>
    ruffled(0.86 * size, bumps, 0.14 * size, first)
  // Works inwards until the opening would be under 9, then ends with a ring that has a small round
  // hole. A radius of 32 opens at 19.2, the next ring is 16.2 and opens at 9.72, and the last is
  // 6.72, which makes three pieces. The 3 taken off each time is the gap between rings. A radius
  // of 14 would open at 8.4, so it gives a single ring.
  const rings = (size: number, bumps: number, first: number): Piece[] => {
    const opening = 0.6 * size
    if (opening < 9) return [ruffle(size, bumps, first).holed(disc(Math.max(1.8, 0.2 * size), 12))]
    return [
      ruffle(size, bumps, first).holed(ruffle(opening, bumps - 2, first + 20)),
      ...rings(opening - 3, bumps - 3, first + 40),
    ]
  }
  // Rings are built around the origin and moved at the end, so they stay concentric. Small flowers
  // start with fewer bumps.
  return rings(radius, radius < 20 ? 10 : 14, -90).map((ring) => ring.at(x, y))
}

/** What stands behind a flower grows together with it. */
const grownWith = ([outline, ...inner]: readonly Piece[], ...others: readonly Piece[]): Piece[] => [
  fused(outline.whole(), ...others.map((other) => other.whole())).holed(
    outline.holes,
    others.flatMap(({ holes }) => holes),
  ),
  ...inner,
]

/**
 * A toothed leaf edge in shares, not units: first how far along the blade, then how much of its
 * half width. The widest tooth is at 0.42, so the same edge serves blades of different sizes.
 */
const LEAF = k`0.08 0.45, 0.2 0.8 c, 0.28 0.55, 0.42 1 c, 0.52 0.7, 0.66 0.9 c, 0.76 0.58, 0.88 0.5 c`

const marigoldStem = () => {
  const leaf = blade(32, 9, LEAF, { stalk: 2, foot: 1.7, rib: [0.14, 0.62] })
  // The stem ends at y -46, while the flower around 0 -72 with radius 32 reaches down to -40. This
  // overlap lets the two fuse and hides the blunt top.
  const stem = twig(
    k`0 0, 1 -24, 0 -46`,
    4.6,
    [
      { at: 0.24, side: 1, leaf, lean: 54 },
      { at: 0.5, side: -1, leaf, lean: 56, scale: 0.9 },
    ],
    { top: 'butt' },
  )
  return grownWith(marigold(0, -72, 32), stem)
}

/** A marigold from the side: a ruffled dome over its cup. */
const sideBloom = (() => {
  // The arc runs over the top from -17 -12 to 17 -12, the same points the cup uses on either side.
  // Change its radius or centre and the outline has to follow.
  const dome = fringe(arc(17, 180, 360, 8, 0, -12, 21), 8, 2.6, { style: 'soft' })
  return k`-3 0 c, -7 -5, -17 -12 c, ${dome}, 17 -12 c, 7 -5, 3 0 c`
})()

const marigoldBunch = () => {
  const ribs = [slot(k`0 -17, 0 -27`, 2.4), both(slot(k`7 -16, 9 -24`, 2.4))].flat()
  const flower = sideBloom.holed(ribs)
  // The middle flower is drawn a little larger than its neighbours, at 1.15 against 1.05.
  const middle = flower.at(0, -70, 0, 1.15)
  const stems = [
    stroke(3.8, k`0 -71, 0 -30, 0 0`, 'butt'),
    stroke(3.6, k`-21 -59, -2.5 -25, -8 0`, 'butt'),
    stroke(3.6, k`21 -57, 2.5 -25, 8 0`, 'butt'),
  ]
  // The stem runs up behind the bloom, so fusing the two with the ribs already cut could fill
  // them. The ribs are therefore taken from `middle` and cut last.
  const front = fused(middle.whole(), stems).holed(middle.holes)
  // The tie comes first and so lies over the stems where they draw together, around y -25. The
  // side flowers come last and give way to the middle one.
  return layered([
    k`-14 -30 c, 14 -30 c, 12 -20 c, -12 -20 c`,
    front,
    flower.at(-22, -60, -24, 1.05),
    flower.at(22, -58, 22, 1.05),
  ])
}

const marigoldGarland = () => {
  const strung = (places: Piece) => both([...places].flatMap(({ x, y }) => marigold(x, y, 14)))
  const large = [...marigold(0, -40, 17), ...both(marigold(70, -90, 18))]
  // Blooms next to each other on the strand overlap, so they are dealt out to different layers.
  // From the centre outwards the order is large, third, second, third, large, and then third and
  // second down the hanging end. A new bloom has to keep this alternation, or two neighbours would
  // share a layer.
  return layered([large, strung(k`43 -55, 77 -40`), strung(k`24 -44, 56 -72, 76 -63`)], { gap: 2.8 })
}

const marigoldArch = () => {
  const blooms = [marigold(0, -96, 15), marigold(-40, -73, 13), marigold(40, -73, 13)].flat()
  // The curve ends at y -50 and the side ropes start at -51, so they overlap and fuse. The blooms
  // sit on the curve: 0 -96 is exactly its radius of 46 above the centre at 0 -50.
  const arch = fused(
    floralRope(arc(46, 180, 360, 12, 0, -50), 9, 18),
    both(floralRope(k`46 -51, 46 0`, 8, 6)),
  )
  return [blooms, behind(arch, blooms), box(-8, -38, 8, 0), tallFlame(0, -41.5, 19, 9)]
}

/**
 * The flag hangs from its own origin, with its top edge at -2, so placing and tilting it turns it
 * about the cord.
 */
const PICADO_FLAG = half`0 -2, 12 -2 c, 12 32 c, 9 27.8 c, 6 32 c, 3 27.8 c, 0 32 c`
/**
 * One motif per flag, matched by index and centred on y 14. The three rhombs average that too: 11,
 * 11 and 20.
 */
const MOTIFS = [
  [blossom(4, 2.6, petal(2.6, 8.6, 3.3), -45).at(0, 14)],
  placed(rhomb(3.8, 5), k`-5 11, 5 11, 0 20`),
  [star(6, 8.6, 4.8).at(0, 14)],
  [disc(3, 12), ...around(6, disc(1.9, 10), { radius: 7.2 })].map((each) => each.at(0, 14)),
]

const papelBunting = () => {
  // The four places, `MOTIFS` and the list of tilts are read by the same index, so another flag
  // needs an entry in all three.
  const flags = k`-45 -89.5, -15 -84.5, 15 -84.5, 45 -89.5`.nodes.map(({ x, y }, i) =>
    PICADO_FLAG.holed(MOTIFS[i]).at(x, y, [10, 3, -3, -10][i]),
  )
  return fused(
    stroke(3.4, k`-64 -96, -32 -86, 0 -83, 32 -86, 64 -96`),
    flags.map((flag) => flag.whole()),
  ).holed(flags.flatMap(({ holes }) => holes))
}

/** A thick candle whose wax runs down. */
const pillar = (x: number, height: number, width: number) => {
  // The candle is drawn downwards from its top at 0 and then raised by its height, which leaves
  // its foot at y -1. The drips and the wax line have fixed lengths of up to 27, so the height has
  // to stay well above that.
  const side = width / 2
  const body = k`${-side} 1 c, ${-0.4 * side} 3, ${0.4 * side} 3, ${side} 1 c, ${side + 1.6} 7,
    ${side + 1.4} 13, ${side} 15.5 c, ${side} ${height - 1} c, ${-side} ${height - 1} c, ${-side} 10.5 c,
    ${-side - 1.5} 8, ${-side - 1.2} 4`
  // Only the width is scaled, so the wax line fits any candle while its drips keep their length.
  const wax = k`-0.6 12, -0.32 14, -0.27 27, 0.27 27, 0.32 14, 0.6 12`.scaled(side, 1)
  // Flame size is capped at 24 by 11. A width of 22 would give 26.4 by 12.1, so the candles drawn
  // here all get the capped flame.
  return [
    body.holed(slot(wax, 2.3)).at(x, -height),
    tallFlame(x, -height - 1, Math.min(24, 1.2 * width), Math.min(11, 0.55 * width)),
  ]
}

/**
 * The dish starts at y 1.5, which leaves 2.5 below the candle's foot.
 */
const candlePillar = () => [pillar(0, 70, 26), k`-26 1.5 c, 26 1.5 c, 21 7 c, 12 8.6 c, -12 8.6 c, -21 7 c`]
/**
 * Sides of neighbouring candles stand 5 apart, so no layering is needed.
 */
const candleCluster = () => [pillar(-28, 50, 22), pillar(0, 74, 24), pillar(28, 38, 22)]

const marigoldVase = () => {
  const vase = half`0 -48, 10 -48 c, 10 -44 c, 7.5 -40, 15 -32, 20 -21, 18.5 -9, 12 -1.5, 0 -0.5`.holed(
    placed(rhomb(3, 4), k`-9 -23, 0 -23, 9 -23`),
  )
  // The stems end at y -40, below the vase's mouth at -48, where the vase in front covers their
  // ends.
  const stems = fused(
    stroke(3.8, k`0 -80, 0 -40`, 'butt'),
    stroke(3.6, k`-21 -64, -9 -52, -2 -40`, 'butt'),
    stroke(3.6, k`21 -62, 9 -51, 2 -40`, 'butt'),
  )
  // At 15.5 the middle flower is just large enough for a second ring; the side ones at 13 are
  // single.
  return layered([vase, marigold(0, -90, 15.5), marigold(-23, -73, 13), marigold(23, -71, 13), stems])
}

const monarchMarigold = () => {
  const wing = k`0.6 -3 c, 10 -14, 22 -24, 34 -30, 41 -28 c, 39 -19, 33 -8, 26 -2, 16 1.6 c, 24 7, 29 13,
    30 21, 26 28, 15 30, 7 24, 0.8 12`
  // Holes for the right wing only, doubled along with it. The strips left between them are the
  // veins, so moving a cell's edge changes a vein's thickness.
  const cells = [
    k`9 -9, 17 -16.5, 24.5 -21, 22.5 -14.5, 14 -7`,
    k`27 -22.5, 33.5 -26, 36.5 -23, 31 -16, 26 -17.5`,
    k`13 -3, 20.5 -7.5, 28.5 -12, 26 -5, 17.5 -1.4`,
    k`7.5 6, 17.5 7.5, 24 13.5, 18 18, 9 13`,
    k`9.5 18.5, 18 21, 22.5 26, 14.5 26, 9 22.5`,
  ]
  // The wings start at x 0.6 and would not touch their mirror images. The body stroke along the
  // axis bridges that gap and makes the butterfly one piece.
  const butterfly = fused(
    both(wing, stroke(2.4, k`1.4 -12.5, 8 -27`, 'butt'), disc(2.3, 10).at(8.4, -27.6)),
    stroke(taper(5.6, 3.6), k`0 -8, 0 27`),
    disc(3.6, 12).at(0, -10),
  ).holed(both(cells))
  const leaf = blade(18, 5, LEAF, { stalk: 1.5, foot: 1.4, rib: false })
  const stem = twig(k`30 16, 30 -18`, 3.8, [{ at: 0.3, side: 1, leaf, lean: 55 }], { top: 'butt' })
  return [butterfly.at(-22, -78, 18, 1.36), grownWith(marigold(30, -32, 19), stem)]
}

const hummingbird = () => {
  // The beak ends at x 50, just short of the flower, whose left edge is at 70 - 17 = 53. Move
  // either one and this gap changes.
  const bird = fused(
    k`14 -55, 21 -54, 26 -49.5, 27 -45, 25 -40, 22 -34, 18 -26, 11 -18, 1 -11, -8 -6, -20 8 c, -25 3 c,
      -33 4 c, -28 -8, -16 -20, -8 -29, 0 -39, 7 -50`,
    stroke(taper(4.4, 2.8), k`22 -46, 38 -44, 50 -41`, 'butt', 'round'),
    openWing({
      arm: k`6 -36, -6 -50, -13 -68`,
      thick: 8,
      feathers: 6,
      wide: 9,
      first: [18, 190],
      last: [24, 246],
    }),
    k`10 -44 c, 9 -60, 14 -74, 25 -84 c, 29 -72, 26 -60, 20 -50 c`,
  ).holed(dot(19.6, -47, 2.1), slot(k`19 -38, 9 -36, 3 -28`, 2.4))
  const leaf = blade(20, 5.6, LEAF, { stalk: 1.5, foot: 1.5, rib: false })
  const stem = twig(k`64 22, 66 0, 69 -24`, 4, [{ at: 0.4, side: 1, leaf, lean: 52 }], { top: 'butt' })
  return [bird, grownWith(marigold(70, -38, 17), stem)]
}

const catMarigold = () => {
  const head = catHead(26, -59, { scale: 0.92 })
  // The ears are drawn around the head's own origin and later placed with the same 26, -59 and
  // 0.92 as `catHead`. Both calls have to change together, or the ears leave the head.
  const ears = k`-25 2, -29 -5, -28.6 -13, -26 -18 c, -28 -32 c, -15.6 -22 c, -9.4 -31 c, -4.6 -15 c, -2.6 -9,
    -1.6 -5.4, 0.8 -4`
  const cat = k`${head.under}, 14 -42, 16 -32, 15.4 -18, 15 -7, 19 -3, 19 0 c, 7 0 c, 5.5 -6, 3.4 0 c,
    -14 0 c, -20 -8, -19 -22, -11 -38, -3 -48, ${ears.at(26, -59, 0, 0.92)}`
  const tail = stroke(taper(7, 5.4), k`-13 -5, -27 -6, -35 -16, -33 -29, -26 -37`, 'butt', 'round')
  const leaf = blade(20, 5.4, LEAF, { stalk: 1.5, foot: 1.4, rib: false })
  const stem = twig(k`46 0, 46 -34`, 3.8, [{ at: 0.4, side: -1, leaf, lean: 52 }], { top: 'butt' })
  return [fused(cat, tail).holed(head.eye), grownWith(marigold(46, -46, 15), stem)]
}

/**
 * Drawn upright around x 0 so that the halves mirror, then tilted as a whole. The ring around the
 * sound hole covers 300 degrees, from 150 to 450. The remaining 60 form a bridge that holds the
 * band between ring and hole; a full circle would cut it loose.
 */
const guitar = () =>
  fused(
    half`0 -48, 8 -47, 14 -42, 17 -33, 16 -25, 14 -18, 20 -9, 23 2, 21 13, 13 21, 0 24`,
    stroke(6.4, k`0 -46, 0 -92`, 'butt'),
    k`-5 -90 c, 5 -90 c, 7 -112 c, -7 -112 c`,
    both(placed(disc(2.9, 12), k`7.9 -97, 7.9 -106`)),
  )
    .holed(
      disc(6.8, 16).at(0, -22),
      stroke(2.3, arc(11.2, 150, 450, 10, 0, -22), 'butt'),
      box(-8.5, 6, 8.5, 9.4),
    )
    .at(4, -50, 34)

/**
 * The handles start and end inside the body, so they fuse with it and leave an open loop.
 */
const olla = () =>
  fused(
    half`0 -66, 17 -66 c, 17 -62 c, 12.5 -58, 11.5 -52, 18 -46, 27 -36, 31 -24, 29 -12, 22 -4, 12 0, 0 0`,
    both(stroke(4.2, k`10 -53, 24 -55, 30.5 -47, 24 -38`, 'butt')),
  ).holed(placed(rhomb(3.4, 5), k`-20 -30, -10 -30, 0 -30, 10 -30, 20 -30`))

/**
 * With a handle on one side only, the fused cup is not symmetrical, and its outline is written out
 * in full.
 */
const jarrito = () => {
  return [
    fused(
      k`-14 -40 c, 14 -40 c, 12.5 -30, 13.5 -14, 11.5 -4, 8 -0.5 c, -8 -0.5 c, -11.5 -4, -13.5 -14,
        -12.5 -30`,
      box(-16, -44, 16, -39),
      stroke(4.2, k`12 -34, 23 -33, 26 -23, 22 -13, 12.5 -12`, 'butt'),
    ).holed(blossom(5, 2.6, petal(2.6, 8, 3.2)).at(0, -21)),
    together(steam(2, 38), 0, -50, 0, 0.72),
  ]
}

const calavera = () => {
  // Teeth are 5.6 wide and start 9 apart, which leaves 3.4 between them, the same as between the
  // two rows.
  const skull =
    k`39 -54, 40 -64, 36 -79, 20 -92, -4 -96, -28 -89, -43 -71, -44 -51, -37 -37, -26 -30, -14 -28 c, -13 -18,
      -9 -9, 2 0, 16 6, 30 7, 38 3, 40 -6, 41 -18, 41 -27, 42 -33 c, 36 -36, 36 -41, 42 -46 c`.holed(
      ruffled(11.4, 8, 2.2).at(17, -55),
      [3, 12, 21, 30].flatMap((x) => [box(x, -24, x + 5.6, -16), box(x, -12.6, x + 5.6, -4.6)]),
      slot(k`-32 -55, -30 -66, -21 -70, -13 -63, -16 -54, -23 -55`, 3.4),
      petal(0, 15, 4).at(-19, -45, 140),
      petal(0, 15, 4).at(-9, -43, 200),
    )
  const blooms = [marigold(2, -99, 17), marigold(-27, -91, 14), marigold(29, -89, 13)].flat()
  // The blooms lie in front of the skull. The pupil is added after the layering and shares its
  // centre, 17 -55, with the eye hole.
  return [layered([blooms, skull]), disc(5.8, 14).at(17, -55).detail()]
}

const geoPicadoFlag = () => {
  // Fifteen points run from right to left, as the outline does at the bottom: x is 30 at the
  // first, 0 at the eighth and -30 at the last. An odd count puts both ends at y 0 and keeps the
  // edge symmetrical.
  const zigzag = Array.from({ length: 15 }, (_, i) => corner({ x: 30 - (30 * i) / 7, y: i % 2 ? -6 : 0 }))
  return k`-40 -96, 40 -96, 40 -91, 30 -91, ${zigzag}, -30 -91, -40 -91`
    .straight()
    .holed(
      rhomb(13, 20).at(0, -54),
      both(k`24 -85, 13 -85, 24 -72`, k`24 -36, 24 -23, 13 -23`),
      placed(rhomb(2.8, 3.5), k`-16 -17.5, -8 -17.5, 0 -17.5, 8 -17.5, 16 -17.5`),
    )
}

/**
 * The inner cuts lie on the right half only, which sets one side of candle and flame apart as a
 * facet.
 */
const geoCandle = () => [
  k`-14 -74, 0 -70, 14 -74, 14 0, -14 0`.straight().holed(k`3 -63, 10 -65, 10 -5, 3 -5`),
  k`0 -110, 9.6 -89, 6 -78, -6 -78, -9.6 -89`.straight().holed(k`0 -99, 4.6 -88.4, 3 -83, 0 -83`),
]

const geoMarigoldTile = () => {
  const leaf = k`0 0, 6 -9, 0 -20, -6 -9`
  // Within this function the name hides the imported `petal`.
  const petal = k`0 -22, 4 -34, 0 -42, -4 -34`
  // Leaves are spread by quarter turns and then turned by 45 into the tile's corners. Their tips,
  // 67 from the centre, come to about 47 on both axes, inside the frame's inner edge at 53.
  return [
    box(-60, -60, 60, 60).holed(box(-53, -53, 53, 53)),
    star(12, 49, 39).holed(around(12, petal.turned(90)), ngon(12, 15)),
    ngon(12, 11),
    around(4, leaf.turned(90).at(47, 0)).map((piece) => piece.turned(45)),
  ]
    .flat()
    .map((piece) => piece.straight())
}

/**
 * The last four entries draw nothing themselves but name a design by its id, so renaming such an
 * id means changing it there too.
 */
export const shapes = section(
  design(
    'dodMarigold',
    'Mexican marigold on its stem',
    'marigold, cempasuchil, flower, ofrenda, day of the dead',
    marigoldStem,
  ),
  design(
    'dodMarigoldBunch',
    'Bunch of marigolds',
    'marigolds, bunch, cempasuchil, flowers, day of the dead',
    marigoldBunch,
  ),
  design(
    'dodMarigoldGarland',
    'Marigold garland swag',
    'marigold, garland, swag, ofrenda, day of the dead',
    marigoldGarland,
  ),
  design(
    'dodMarigoldArch',
    'Marigold altar arch',
    'marigold, arch, altar, ofrenda, day of the dead',
    marigoldArch,
  ),
  design(
    'dodPapelBunting',
    'Papel picado bunting',
    'papel picado, bunting, cut paper, flags, day of the dead',
    papelBunting,
  ),
  design(
    'dodCandlePillar',
    'Pillar candle with drips',
    'candle, pillar candle, wax, flame, day of the dead',
    candlePillar,
  ),
  design(
    'dodCandleCluster',
    'Cluster of candles',
    'candles, cluster, flames, ofrenda, day of the dead',
    candleCluster,
  ),
  design(
    'dodMarigoldVase',
    'Marigolds in a clay vase',
    'marigolds, vase, clay, ofrenda, day of the dead',
    marigoldVase,
  ),
  design(
    'dodMonarchMarigold',
    'Monarch over a marigold',
    'monarch, butterfly, marigold, flower, day of the dead',
    monarchMarigold,
  ),
  design(
    'dodHummingbird',
    'Hummingbird at a marigold',
    'hummingbird, bird, marigold, flower, day of the dead',
    hummingbird,
  ),
  design(
    'dodCatMarigold',
    'Cat with a marigold',
    'cat, sitting, marigold, flower, day of the dead',
    catMarigold,
  ),
  design('dodGuitar', 'Guitar', 'guitar, music, mariachi, instrument, day of the dead', guitar),
  design('dodOlla', 'Clay pot (olla)', 'olla, clay pot, pottery, kitchen, day of the dead', olla),
  design(
    'dodJarrito',
    'Jarrito of hot chocolate',
    'jarrito, hot chocolate, clay mug, steam, day of the dead',
    jarrito,
  ),
  design(
    'dodCalavera',
    'Calavera in profile with marigolds',
    'calavera, sugar skull, profile, marigolds, day of the dead',
    calavera,
  ),
  design(
    'dodGeoPicadoFlag',
    'Papel picado flag (geometric)',
    'papel picado, flag, cut paper, geometric, day of the dead',
    geoPicadoFlag,
  ),
  design('dodGeoCandle', 'Faceted candle', 'candle, faceted, flame, geometric, day of the dead', geoCandle),
  design(
    'dodGeoMarigoldTile',
    'Marigold rosette tile (geometric)',
    'marigold, rosette, tile, geometric, day of the dead',
    geoMarigoldTile,
  ),
  lineArt('dodOllaLine', 'Clay pot (line art)', 'dodOlla'),
  badge('dodGuitarBadge', 'Guitar in a ring badge', 'dodGuitar', { scale: 0.72 }),
  badge('dodMarigoldBadge', 'Marigold badge', 'dodMarigold', { scale: 0.68 }),
  badge('dodCandleBadge', 'Candle badge', 'dodCandlePillar', { scale: 0.66 }),
)
