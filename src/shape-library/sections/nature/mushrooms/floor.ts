// What else grows or lies on the floor of a wood.
import {
  bent,
  fringe,
  fused,
  half,
  k,
  layered,
  type Piece,
  placed,
  strip,
  stroke,
  taper,
  together,
  twig,
} from '../../../drawing'
import { gardenPen } from '../../../kits/pens'
import { mound } from '../../../kits/pots'
import { plainAgaric, youngAgaric } from './toadstools'

const { slot } = gardenPen

/** A frond that stands on the origin; its leaflets get smaller to the tip. */
const frond = (length: number, high: number, pairs: number): Piece =>
  twig(
    k`0 0, 0 ${-0.94 * length}`,
    taper(4, 3),
    Array.from({ length: 2 * pairs }, (_, i) => {
      // Halving the index gives both leaflets of a pair the same share, while odd and even pick
      // the side. The share never reaches 1: with six pairs it ends at 5/6, which puts the last
      // pair at 0.86 of the stalk and leaves room for the tip.
      const share = Math.floor(i / 2) / pairs
      const long = high * (1.5 - 0.95 * share)
      // Fewer pairs make wider leaflets, so a sparse frond still looks full.
      const wide = (0.23 * length) / pairs
      return {
        at: 0.28 + 0.7 * share,
        side: i % 2 ? (1 as const) : (-1 as const),
        lean: 58,
        leaf: half`0 ${-long} c, ${0.8 * wide} ${-0.7 * long}, ${wide} ${-0.4 * long}, ${0.8 * wide} 0 c, 0 0`,
      }
    }),
    { top: half`0 ${-0.14 * length} c, ${0.045 * length} ${-0.05 * length}, 2 2 c, 0 2` },
  )

/**
 * The order runs from left to right, and `woodlandStrip` takes the middle three by index. Adding
 * or reordering entries changes that drawing too.
 */
const FERNS = [
  { degrees: -156, length: 64, high: 12, bend: -26 },
  { degrees: -124, length: 82, high: 14, bend: -14 },
  { degrees: -92, length: 94, high: 15, bend: 4 },
  { degrees: -60, length: 82, high: 14, bend: 16 },
  { degrees: -28, length: 64, high: 12, bend: 26 },
]

/**
 * A frond is built pointing up, which is -90 degrees here, hence the added 90: the one at -92
 * turns by only -2. Bending comes first, while the frond still stands on the origin.
 */
const fronds = (of: typeof FERNS, leaflets: number, size = 1): Piece[] =>
  of.map(({ degrees, length, high, bend }) =>
    bent(frond(size * length, size * high, leaflets), bend).at(0, -3, degrees + 90),
  )

export const fernClump = () => fused(mound([14, 1], [11, -5], -7), fronds(FERNS, 6))

/** A furry carpet that hangs down over one shoulder of a boulder. */
export const mossyStone = () => {
  const top = fringe(k`-62 -40, -52 -60, -30 -75, -2 -79, 24 -74, 44 -60`, 13, 4.4, {
    style: 'mane',
    lean: 0.1,
  })
  // This edge runs from right to left, against the direction of `top`, so that the two close into
  // one outline. The list holds one depth for each of the five tufts; a higher count would read
  // past its end and get undefined.
  const drape = fringe(k`44 -56, 22 -56, 0 -52, -20 -46, -40 -38, -62 -34`, 5, (i) => [4, 14, 5, 17, 8][i], {
    style: 'soft',
  })
  const tuft = strip(3.4, k`-5 -3.4, 0 3, 5 -3.4`).cornered()
  const moss = k`-62 -34 c, -62 -40 c, ${top}, 44 -60 c, 44 -56 c, ${drape}`.holed(
    placed(tuft, k`-46 -50, -27 -58, -5 -64, 18 -64`),
  )
  const stone = k`-58 8, -74 -8, -60 -48, -24 -68, 30 -68, 60 -46, 76 -8, 62 8`
    .straight()
    .holed(
      strip(3.8, k`36 -44, 44 -24, 34 -6`).straight(),
      strip(3.8, k`-58 -14, -42 -8, -34 -14`).straight(),
      strip(3.8, k`-8 -8, 8 -18, 20 -14`).straight(),
    )
  return layered([moss, stone], { gap: 3.2, dropsCutHoles: true })
}

/** It hangs from a twig of needles, its scales in rows. */
export const spruceCone = () => {
  // Every x gets a needle above the twig, but one below only when it is more than 18 from x -4.
  // That drops -18, -4 and 10, where the cone hangs, and leaves four below.
  const needles = [-46, -32, -18, -4, 10, 24, 38].flatMap((x) => [
    stroke(taper(5, 4), k`${x} -106, ${x + 13} -122`),
    ...(Math.abs(x + 4) > 18 ? [stroke(taper(5, 4), k`${x} -106, ${x + 14} -92`)] : []),
  ])
  const flank = fringe(k`20 -84, 23 -62, 20 -38, 10 -14`, 5, 4, { style: 'soft' })
  const cone = half`0 -108, 6 -108 c, 6 -100, 14 -94, 20 -84 c, ${flank}, 10 -14 c, 6 -6, 0 -4`
  // Even rows carry two scales at 8.4 on either side and odd rows one in the middle, so each row
  // sits in the gaps of the one before.
  return fused(stroke(taper(8, 6), k`-62 -104, -20 -108, 20 -107, 58 -100`), needles, cone).holed(
    [-78, -62, -46, -30].flatMap((y, i) => {
      const scale = (x: number) => slot(k`${x - 6.6} ${y - 4}, ${x} ${y + 3}, ${x + 6.6} ${y - 4}`, 3)
      return i % 2 ? [scale(0)] : [scale(-8.4), scale(8.4)]
    }),
  )
}

/**
 * The nut starts at y -60, above the cup's lower edge at about -51, so the cup overlaps it and the
 * gap follows the rim.
 */
export const acornAndCup = () =>
  layered(
    [
      k`-23 -54 c, -22 -65, -14 -74, -3 -79 c, -2 -92 c, 3.5 -92 c, 3.5 -79 c, 14 -74, 22 -65, 23 -54 c, 12 -51.6, 0 -51,
        -12 -51.6`.holed(
        strip(2.6, k`-17 -63, -11.3 -67.5, -5.7 -63, 0 -67.5, 5.7 -63, 11.3 -67.5, 17 -63`).cornered(),
      ),
      half`0 -60, 19 -58, 20 -44, 16 -27, 8 -15, 0 -6 c`,
    ],
    { gap: 2.6 },
  )

export const woodlandStrip = () => {
  const grass = fringe(k`-84 -2, -56 -6, -28 -3, 0 -6, 28 -3, 56 -6, 84 -3`, 10, 2.6, { style: 'soft' })
  // The scales of 0.5 and below shrink the spots too. The holes are set aside in the join below
  // and cut again at the end, so that neither the grass nor the ferns close them.
  const toadstools = [
    plainAgaric().at(-60, -2, 0, 0.5),
    plainAgaric().at(39, -3, 0, 0.44),
    youngAgaric().at(68, -4, 0, 0.42),
  ]
  return fused(
    k`-84 8 c, -84 -2 c, ${grass}, 84 -3 c, 84 8 c`,
    toadstools.map((piece) => piece.whole()),
    together(fronds(FERNS.slice(1, 4), 3, 0.46), -11, 0),
  ).holed(toadstools.flatMap(({ holes }) => holes))
}
