// Sun, moon and stars, and the instruments by which they are read.
import { ringArea } from '../../../../shared/geometry/ring'
import {
  arc,
  around,
  behind,
  blunted,
  both,
  corner,
  disc,
  fused,
  joined,
  k,
  type Node,
  ngon,
  oval,
  type Piece,
  rect,
  single,
  slot,
  spot,
  star,
  strip,
  stroke,
  taper,
  windows,
  without,
} from '../../../drawing'
import { sparkle } from '../../../kits/festive'
import { crescentMoon } from '../../../kits/moons'
import { smallGlyphs } from './glyphs'

interface Rays {
  readonly pairs: number
  readonly body: number
  readonly straight: number
  readonly flames: number
  readonly first?: number
}

/** Pointed rays and flames by turns. */
const flamingSun = ({ pairs, body, straight, flames, first = -90 }: Rays): Piece => {
  const step = 180 / pairs
  const high = (share: number) => body + share * (flames - body)
  const nodes = Array.from({ length: 2 * pairs }, (_, i): Node[] => {
    const degrees = first + i * step
    const valley = corner(spot(body, degrees - step / 2))
    if (i % 2 === 0) return [valley, corner(spot(straight, degrees))]
    return [
      valley,
      spot(high(0.3), degrees - 0.3 * step + 4),
      spot(high(0.62), degrees - 0.12 * step - 5),
      corner(spot(flames, degrees + 2)),
      spot(high(0.62), degrees + 0.12 * step - 5),
      spot(high(0.3), degrees + 0.3 * step + 4),
    ]
  })
  return k`${nodes.flat()}`
}

export const radiantSun = () =>
  flamingSun({ pairs: 8, body: 30, straight: 50, flames: 48 }).holed(
    around(8, slot(arc(22, 14, 47, 5), 3), { first: 0 }),
  )

export const crescentSparkles = () => [
  crescentMoon(-6, 0, 44, { towards: -20, shift: 17 / 44, open: 60 }),
  sparkle(26, -10, 17, 0, 0.34),
  sparkle(44, 19, 11, 10, 0.36),
  sparkle(34, 45, 9, -8, 0.38),
]

export const sunCrescent = () => {
  const moon = crescentMoon(-8, 0, 44, { shift: 20 / 44, open: 66 })
  const sun = flamingSun({ pairs: 6, body: 17, straight: 32, flames: 30, first: -75 })
  return [moon, ...behind(sun.holed(disc(7)).at(20, 0), [moon], { gap: 2.6 })]
}

/** The twelve signs in a scalloped ring, Aries on top. */
export const zodiacWheel = () => {
  const rim = Array.from({ length: 12 }, (_, i) => [
    corner(spot(65, 30 * i - 75)),
    spot(68.6, 30 * i - 68),
    spot(70, 30 * i - 60),
    spot(68.6, 30 * i - 52),
  ])
  return [
    k`${rim.flat()}`.holed(disc(60.4, 36)),
    ...smallGlyphs().flatMap((glyph, i) => {
      const { x, y } = spot(45, 30 * i - 90)
      return glyph.map((piece) => piece.at(x, y))
    }),
    sparkle(0, 0, 22, 0, 0.38),
  ]
}

/** Rings about a globe, on a foot. */
export const armillary = () => {
  const band = (across: number, down: number, degrees = 0) =>
    oval(across + 2.2, down + 2.2, 36)
      .holed(oval(across - 2.2, down - 2.2, 36))
      .at(0, 0, degrees)
  const inside = [band(44, 12), band(44, 14, -24), band(14, 44), stroke(4.4, k`0 -50, 0 50`), disc(8)]
  const outline = fused(
    disc(46.5, 36),
    stroke(4.4, k`0 -58, 0 64`),
    disc(4.4).at(0, -60),
    k`-5 -50 c, 5 -50 c, 5 -42 c, -5 -42 c`,
    k`-6 42 c, 6 42 c, 4 56, 8 61, 14 64 c, 24 66 c, 24 72 c, -24 72 c, -24 66 c, -14 64 c, -8 61, -4 56`,
  )
  return outline.holed(windows(disc(41.5, 36), inside, 12))
}

/** Stars by their places and sizes, and the ways that join them. */
const constellation = (
  stars: readonly (readonly [number, number, number?])[],
  ...ways: readonly string[]
) => {
  const at = (i: string): Node => ({ x: stars[Number(i)][0], y: stars[Number(i)][1] })
  const bars = ways.flatMap((way) => {
    const names = way.split(' ')
    return names.slice(1).map((name, i) => strip(3.4, [at(names[i]), at(name)]))
  })
  const tips = stars.map(([x, y, size = 6]) => star(4, 1.5 * size, 0.6 * size).at(x, y))
  return single(joined(...bars, ...tips))
}

export const leoStars = () =>
  constellation(
    [
      [-40, 30, 9],
      [-38, 8],
      [-28, -10, 8],
      [-34, -30],
      [-48, -40],
      [-60, -30],
      [18, -12],
      [56, 28, 8],
      [16, 22],
    ],
    '0 1 2 3 4 5',
    '2 6 7 8 0',
  )

export const scorpiusStars = () =>
  constellation(
    [
      [-44, -46],
      [-52, -28],
      [-44, -10],
      [-28, -24],
      [-14, -14, 9],
      [-6, 6],
      [0, 24],
      [12, 38],
      [28, 44],
      [42, 38],
      [46, 24, 7],
      [40, 12],
    ],
    '0 3',
    '1 3',
    '2 3 4 5 6 7 8 9 10 11',
  )

export const geminiStars = () =>
  constellation(
    [
      [-22, -50, 8],
      [-24, -26],
      [-30, -2],
      [-38, 22],
      [-50, 44],
      [10, -46, 8],
      [8, -22],
      [10, 2],
      [6, 26],
      [14, 46],
      [-10, 48],
    ],
    '0 1 2 3 4',
    '5 6 7 8 9',
    '1 6',
    '8 10',
  )

/** A plate with a scale round its rim; over it lie the ring of the year and the rule. */
export const astrolabe = () => {
  const plate = single(
    joined(ngon(24, 50), k`-17 -42, -10 -62, 10 -62, 17 -42`, ngon(8, 12, -67.5).at(0, -70)),
  )
  const rule = k`-46 0, -34 -5, 34 -5, 46 0, 34 5, -34 5`.turned(-52)
  const year = ngon(20, 25).holed(ngon(20, 19.6)).at(0, 15)
  const bars = [strip(4, k`0 -44, 0 44`), strip(4, k`-44 -14, 44 -14`)]
  const openings = without(ngon(24, 38.4), rule, year, ngon(8, 9, 22.5), ...bars)
  return plate
    .holed(
      openings.filter(({ nodes }) => ringArea(nodes) > 30).map(({ nodes }) => k`${blunted(nodes)}`),
      around(24, rect(2.6, 1.3), { radius: 44, first: -82.5 }),
      ngon(8, 6, -67.5).at(0, -70),
    )
    .straight()
}

/** Two pans hang from a beam on a column. */
export const scales = (): Piece =>
  fused(
    k`-20 -4 c, -12 -8 c, -8 -12 c, 8 -12 c, 12 -8 c, 20 -4 c, 24 0 c, -24 0 c`,
    stroke(taper(6, 5), k`0 -4, 0 -60`, 'butt'),
    stroke(5, k`-46 -58, 46 -58`),
    disc(5.6).at(0, -66),
    both(
      disc(4).at(45, -58),
      strip(3, k`44 -57, 59 -21`),
      strip(3, k`44 -57, 29 -21`),
      k`25 -23 c, 63 -23 c, 58 -14, 50 -11, 38 -11, 30 -14`,
    ),
  )
