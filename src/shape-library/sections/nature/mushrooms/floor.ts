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
      const share = Math.floor(i / 2) / pairs
      const long = high * (1.5 - 0.95 * share)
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

const FERNS = [
  { degrees: -156, length: 64, high: 12, bend: -26 },
  { degrees: -124, length: 82, high: 14, bend: -14 },
  { degrees: -92, length: 94, high: 15, bend: 4 },
  { degrees: -60, length: 82, high: 14, bend: 16 },
  { degrees: -28, length: 64, high: 12, bend: 26 },
]

const fronds = (of: typeof FERNS, leaflets: number, size = 1): Piece[] =>
  of.map(({ degrees, length, high, bend }) =>
    bent(frond(size * length, size * high, leaflets), bend).at(0, -3, degrees + 90),
  )

export const fernClump = () => fused(mound([14, 1], [11, -5], -7), fronds(FERNS, 6))

export const mossyStone = () => {
  const top = fringe(k`-40 -40, -26 -49, -8 -54, 12 -53, 30 -47, 42 -38`, 8, 3.6, { style: 'soft' })
  const drape = fringe(
    k`42 -32, 28 -37, 10 -41, -10 -42, -27 -38, -41 -33`,
    6,
    (i) => [7, 3, 9, 4, 7, 3][i],
    { style: 'soft' },
  )
  const capsule = (way: Piece) => stroke((share) => 2.8 + 3.4 * Math.max(0, (share - 0.6) / 0.4), way)
  const moss = fused(
    k`-43 -34 c, -43 -38, ${top}, 44 -37, 44 -33 c, ${drape}`,
    capsule(k`-27 -46, -31 -57, -33 -65`),
    capsule(k`-14 -50, -16 -61, -16 -71`),
    capsule(k`1 -52, 2 -63, 3 -74`),
    capsule(k`16 -50, 19 -60, 21 -70`),
    capsule(k`30 -45, 35 -54, 38 -62`),
  )
  const stone = k`-48 0 c, -58 -12 c, -50 -32 c, -28 -46, 0 -49, 30 -45, 48 -30 c, 57 -10 c, 46 0 c`.holed(
    strip(2.8, k`-40 -6, -32 -14, -26 -11, -18 -20`).cornered(),
    strip(2.8, k`22 -8, 30 -14, 38 -10`).cornered(),
  )
  return layered([moss, stone], { gap: 2.6, dropsCutHoles: true })
}

export const spruceCone = () => {
  const needles = fringe(k`-44 -112, -22 -115, 4 -116, 26 -114, 46 -110`, 9, 7.5, {
    style: 'mane',
    lean: 0.42,
  })
  const flank = fringe(k`16 -88, 17 -66, 15 -42, 10 -20`, 6, 2.6, { style: 'soft' })
  const cone = half`0 -108, 4 -108 c, 9 -101, 14 -95, 16 -88 c, ${flank}, 10 -20 c, 6 -11, 0 -7`
  return fused(
    k`-48 -104 c, -48 -111 c, ${needles}, 50 -109 c, 50 -102 c, 26 -105.5, 2 -107, -24 -106`,
    cone,
  ).holed(
    placed(
      slot(k`-3.6 -2.6, -2.3 1.1, 0 2.4, 2.3 1.1, 3.6 -2.6`),
      k`-6 -82, 6 -82, 0 -66, -6 -50, 6 -50, 0 -34`,
    ),
  )
}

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
