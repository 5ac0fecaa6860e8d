// The signs of the zodiac as they are written, some 90 high about the origin.
import { disc, fused, hoop, k, type Piece, stroke } from '../../../drawing'

interface Glyph {
  readonly width: number
  readonly ways: readonly Piece[]
  readonly loop?: readonly [x: number, y: number, radius: number]
  readonly solid?: Piece
}

const ARIES_HORN = k`0 -4, -6 -26, -15 -39, -26 -43, -36 -34, -38 -19, -32 -9`
const PILLAR = k`-16 -40, -16 40`
const GEMINI_BAR = k`-38 -44, -20 -38, 0 -36, 20 -38, 38 -44`
const CANCER_HALF: Glyph = { width: 9, ways: [k`-20 -27, 0 -33, 22 -30, 38 -16`], loop: [-20, -13, 9] }
/** The hook and the first two legs that two signs have in common. */
const LEGS = [
  k`-46 -24, -43 -32, -36 -33, -31 -22`,
  k`-31 -24, -31 42`,
  k`-31 -14, -24 -30, -14 -35, -8 -27, -7 -10, -7 42`,
]
const ZIGZAG = k`-42 -8, -24 -22, -6 -8, 12 -22, 30 -8, 44 -20`
const PISCES_ARC = k`-36 -44, -24 -25, -19 0, -24 25, -36 44`

const zigzag = (down: number): Glyph => {
  const { nodes } = ZIGZAG.at(0, down)
  return { width: 9, ways: nodes.slice(1).map((node, i) => k`${[nodes[i], node]}`) }
}

/** In the order of the year. Some are of two pieces. */
const GLYPHS = {
  aries: [{ width: 10, ways: [ARIES_HORN, ARIES_HORN.scaled(-1, 1), k`0 -12, 0 44`] }],
  taurus: [
    {
      width: 10,
      ways: [k`-33.3 -28.9, -28 -16.7, -19 -7.8, -9 -3, 0 -2, 9 -3, 19 -7.8, 28 -16.7, 33.3 -28.9`],
      loop: [0, 20, 21],
    },
  ],
  gemini: [{ width: 10, ways: [GEMINI_BAR, GEMINI_BAR.scaled(1, -1), PILLAR, PILLAR.scaled(-1, 1)] }],
  cancer: [CANCER_HALF, { ...CANCER_HALF, ways: [CANCER_HALF.ways[0].turned(180)], loop: [20, 13, 9] }],
  leo: [
    {
      width: 10,
      ways: [k`-24 12, -28 -6, -24 -26, -12 -38, 4 -42, 20 -34, 26 -18, 19 10, 17 28, 24 38, 38 37`],
      loop: [-25, 24, 11],
    },
  ],
  virgo: [
    {
      width: 9,
      ways: [
        ...LEGS,
        k`-7 -14, 0 -30, 10 -35, 16 -27, 17 -10, 17 18, 22 34, 32 40, 41 36, 40 28, 26 8`,
        k`26 8, 15 22, 8 44`,
      ],
    },
  ],
  libra: [
    {
      width: 10,
      ways: [
        k`-44 8, -16 8`,
        k`-16 8, -23.6 -2, -24 -13, -16 -24, 0 -28, 16 -24, 24 -13, 23.6 -2, 16 8`,
        k`16 8, 44 8`,
      ],
    },
    { width: 10, ways: [], solid: k`-44 25 c, 44 25 c, 44 35 c, -44 35 c` },
  ],
  scorpio: [
    {
      width: 9,
      ways: [...LEGS, k`-7 -14, 0 -30, 10 -35, 16 -27, 17 -10, 17 24, 22 36, 33 39, 41 32, 42 18`],
      solid: k`42 0 c, 56 24 c, 28 24 c`,
    },
  ],
  sagittarius: [
    { width: 10, ways: [k`-40 40, 26 -26`, k`-24 -6, 8 26`], solid: k`42 -42 c, 36 -8 c, 8 -36 c` },
  ],
  capricorn: [
    {
      width: 9,
      ways: [
        k`-46 -24, -40 -34, -32 -28, -25 -6, -19 34`,
        k`-19 34, -12 -8, -3 -30, 8 -30, 13 -14, 13 14, 17 32, 29 38, 39 28, 36 14, 24 11`,
        k`24 11, 13 26, 2 40, -10 44`,
      ],
    },
  ],
  aquarius: [zigzag(-4), zigzag(26)],
  pisces: [{ width: 10, ways: [PISCES_ARC, PISCES_ARC.scaled(-1, 1), k`-20 0, 20 0`] }],
} satisfies Record<string, readonly Glyph[]>

/** Narrower loops are drawn full. */
const LEAST_EYE = 1.2

function written({ width, ways, loop, solid }: Glyph): Piece {
  const strokes = ways.map((way) => stroke(width, way))
  if (loop) {
    const [x, y, radius] = loop
    const [outer, inner] = [radius + width / 2, radius - width / 2]
    strokes.push((inner > LEAST_EYE ? hoop(outer, inner) : disc(outer)).at(x, y))
  }
  return fused(strokes, solid ?? [])
}

export const aries = () => GLYPHS.aries.map(written)
export const taurus = () => GLYPHS.taurus.map(written)
export const gemini = () => GLYPHS.gemini.map(written)
export const cancer = () => GLYPHS.cancer.map(written)
export const leo = () => GLYPHS.leo.map(written)
export const virgo = () => GLYPHS.virgo.map(written)
export const libra = () => GLYPHS.libra.map(written)
export const scorpio = () => GLYPHS.scorpio.map(written)
export const sagittarius = () => GLYPHS.sagittarius.map(written)
export const capricorn = () => GLYPHS.capricorn.map(written)
export const aquarius = () => GLYPHS.aquarius.map(written)
export const pisces = () => GLYPHS.pisces.map(written)

const SMALL = 0.2
const SMALL_WIDTH = 3.3

/** So small, hooks and short curves would only be lumps. */
const isLong = ({ nodes }: Piece): boolean => {
  const spread = (values: readonly number[]) => Math.max(...values) - Math.min(...values)
  const extent = spread(nodes.map(({ x }) => x)) + spread(nodes.map(({ y }) => y))
  return nodes.length === 2 || extent * SMALL > 2.5 * SMALL_WIDTH
}

/** All twelve, small and equally bold, each about its middle. */
export const smallGlyphs = (): Piece[][] =>
  Object.values(GLYPHS).map((glyph: readonly Glyph[]) =>
    glyph.map(({ ways, ...rest }) =>
      written({ ...rest, ways: ways.filter(isLong), width: SMALL_WIDTH / SMALL }).scaled(SMALL),
    ),
  )
