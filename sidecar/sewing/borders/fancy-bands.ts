// Fancy borders: drawings stamped along the outline, as wide as the band. Each type is a list of drawings that are sewn one
// after another, each once round the object, the companion run first.
import { BAND_CROSSINGS } from '../../../src/shared/document/settings/densities'
import { FANCY_BORDERS, type FancyBorderSewType } from '../../../src/shared/document/settings/sew-types'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import type { Line, LineFamily } from '../body'
import { type Drawing, type Pattern, type Repeat, type StampPoint, sewPattern } from '../lines/repeats'

/** Its inner edge lies `half` to the right of the outline, on the object, its outer edge as far to the left. */
export interface FancyBand {
  half: number
  /** The length of one small repeat, whatever the band's width. */
  repeat: number
  /** The length of one figure, which grows with the band. */
  figure: number
  /** Whether the companion run is sewn. */
  lock: boolean
}

const ALONG_INNER_EDGE: readonly string[] = [
  'ropelock',
  'simOverlock',
  'blanket',
  'ladder',
  'scallop',
] satisfies FancyBorderSewType[]

/** Whether a border begins and ends on its inner edge: a stitch to the outline would lie across it in sight. */
export const beginsInside = (sewType: string): boolean => ALONG_INNER_EDGE.includes(sewType)

/** Repeats are never shorter than this, in document units. */
const SHORTEST_REPEAT = 12

export function fancyBand({ settings }: Line, type: FancyBorderSewType): FancyBand {
  const least = FANCY_BORDERS[type].leastWidthMm * UNITS_PER_MM
  const width = Math.max(settings.width, least)
  // A repeat takes the room of two crossings of a plain band.
  const repeat = Math.max(SHORTEST_REPEAT, (2 * settings.pitch) / BAND_CROSSINGS)
  return {
    half: (width + settings.pull) / 2,
    repeat,
    figure: (repeat * width) / least,
    lock: settings.lock ?? true,
  }
}

const stamped =
  (
    type: FancyBorderSewType,
    drawings: (band: FancyBand) => Drawing[],
    look: Pick<Pattern, 'alike' | 'finer'> = {},
  ): LineFamily =>
  (line) => {
    const band = fancyBand(line, type)
    sewPattern(line, { reach: band.half, mitred: true, ...look, drawings: drawings(band) })
  }

/** A run along the band. */
const rail = (length: number, beside: number): Drawing => ({
  length,
  needles: () => [
    [0, beside],
    [1, beside],
  ],
})

/** Towards corners the strands of a rope rise over so many times their lean, so that none hangs across. */
const RISE = 3

/** The widest place of a small strand lies so far to either side. */
const BULGE = 0.22
/** In a second round, which makes it as solid as the usual ones, it lies farther out. */
const FULL_BULGE = 0.48

/** Leaf-shaped strands that lean and overlap like those of a rope; the companion run goes round each of them. */
const ropeStrands = ({ half, repeat, lock }: FancyBand): Drawing[] => {
  const usual = (1.6 * half) / repeat
  const bottom: StampPoint = [0, half]
  const small = (lean: number, narrow: boolean): StampPoint[] => {
    const round = (bulge: number): StampPoint[] => [
      [lean * 0.5 - bulge, 0],
      [lean, -half],
      [lean * 0.5 + bulge, 0],
      bottom,
    ]
    // Its two halves lie side by side.
    const within: StampPoint[] = narrow && lock ? [[lean, -half], bottom] : round(BULGE)
    return [bottom, ...within, ...(lock ? round(FULL_BULGE) : []), [1, half]]
  }
  const strand = (lean: number): StampPoint[] => {
    const side = (bulge: number): StampPoint[] => [
      [lean * 0.3 + bulge, half * 0.4],
      [lean * 0.7 + bulge, -half * 0.4],
    ]
    const round = (bulge: number) => [
      bottom,
      ...side(-bulge),
      [lean, -half] as const,
      ...side(bulge).reverse(),
      bottom,
    ]
    return [...round(0.15), ...(lock ? round(0.42) : []), [1, half]]
  }
  const leaning = strand(usual)
  const needles = ({ sinceCorner, toCorner, ...repeat }: Repeat) => {
    const lean = Math.min(usual, Math.min(sinceCorner, toCorner) / RISE)
    if (repeat.small) return small(lean, repeat.narrow)
    return lean < usual ? strand(lean) : leaning
  }
  return [{ length: repeat, needles }]
}

export const sewRopelock = stamped('ropelock', ropeStrands, { alike: true })

/** A zigzag over the edge of the cloth, held down by a run along the inner edge. */
export const sewSimOverlock = stamped('simOverlock', ({ half, repeat, lock }) => [
  ...(lock ? [rail(repeat, half)] : []),
  {
    length: repeat,
    needles: () => [
      [0, half * 0.4],
      [0.5, -half],
      [1, half * 0.4],
    ],
  },
])

/** A line along the inner edge with teeth that reach outward. */
export const sewBlanket = stamped('blanket', ({ half, repeat }) => [
  {
    length: repeat,
    needles: () => [
      [0, half],
      [0, -half],
      [0, half],
      [1, half],
    ],
  },
])

/** A run along the inner edge that rises into flat-topped teeth. */
export const sewChevron = stamped(
  'chevron',
  ({ half, figure }) => [
    {
      length: 2 * figure,
      seam: 0.26,
      needles: () => [
        [0, half],
        [0.2, half],
        [0.32, -half],
        [0.68, -half],
        [0.8, half],
        [1, half],
      ],
    },
  ],
  { finer: true },
)

/** Rungs across the band, between two rails. */
export const sewLadder = stamped('ladder', ({ half, repeat, lock }) => [
  ...(lock ? [rail(repeat, half), rail(repeat, -half)] : []),
  {
    length: repeat,
    needles({ index }) {
      const to = index % 2 ? -half : half
      return [
        [0, -to],
        [0, to],
        [1, to],
      ]
    },
  },
])

/** Tall arches side by side on a run along the inner edge. */
export const sewScallop = stamped('scallop', ({ half, repeat, figure, lock }) => {
  const shoulder = Math.min(0, 0.45 * figure - half)
  return [
    ...(lock ? [rail(repeat, half)] : []),
    {
      length: figure,
      needles: () => [
        [0, half],
        [0.06, shoulder],
        [0.3, -half],
        [0.7, -half],
        [0.94, shoulder],
        [1, half],
      ],
    },
  ]
})

/** How far the two threads of a strand lie beside its middle. */
const STRAND = 2

/** Two strands that weave across each other, each of two threads, and a single one along the middle. */
export const sewBraid = stamped('braid', ({ half, repeat, figure }) => {
  const strand = (side: 1 | -1, shift: number): Drawing => ({
    length: 2 * figure,
    // From one crossing of the strands to the next.
    needles: ({ index, small }) =>
      (small ? [0, 2, 4] : [0, 1, 2, 3, 4]).map((i): StampPoint => {
        const away = (half - STRAND) * Math.sin((i * Math.PI) / 4)
        return [i / 4, (index % 2 ? -side : side) * away + shift]
      }),
  })
  return [strand(1, -STRAND), strand(1, STRAND), strand(-1, -STRAND), strand(-1, STRAND), rail(repeat, 0)]
})
