// A small picture for every way to sew. Regions are drawn inside the outline of a block, lines along the middle, borders
// as a band, so that types of one name can be told apart.
import type { CoverType, TackdownType } from '../../../shared/document/settings/applique-attributes'
import type { UnderlayPattern } from '../../../shared/document/settings/sew-attributes'
import type {
  BorderSewType,
  LineSewType,
  PATTERNS,
  RegionSewType,
} from '../../../shared/document/settings/sew-types'
import { each, ellipse, INNER, lattice, line, path, rows, sine, star, steps, zig } from './strokes'

/**
 * `StitchIcon` turns each look into one path element, and a look without a width gets 1.2 there.
 */
interface Look {
  d: string
  width?: number
  opacity?: number
  dash?: string
  /** Ends cut off square, so that dashes keep their length. */
  flat?: true
  /**
   * The path is filled with the current colour and its stroke width becomes 0, so a `width` beside
   * this has no effect.
   */
  filled?: true
}

/** Strokes over one another; a bare path has the common look. */
export type Glyph = readonly (string | Look)[]

const { left, right, top, bottom } = INNER
/**
 * Spans 1.5 to 22.5 across and 1.5 to 14.5 down, which leaves room for half the stroke's width
 * inside the 24 by 16 view.
 */
const BLOCK =
  'M4.1 1.5h15.8a2.6 2.6 0 0 1 2.6 2.6v7.8a2.6 2.6 0 0 1-2.6 2.6H4.1a2.6 2.6 0 0 1-2.6-2.6V4.1a2.6 2.6 0 0 1 2.6-2.6Z'

/**
 * The outline comes first, so that the strokes of the stitch are painted over its faint line.
 */
const inBlock = (...glyph: Glyph): Glyph => [{ d: BLOCK, width: 1, opacity: 0.42 }, ...glyph]

/**
 * Odd rows shift their breaks by 2.3, half the distance of 4.6: even rows break at 5, 9.6, 14.2
 * and 18.8, odd ones at 7.3, 11.9 and 16.5. The fourth break of an odd row, 21.1, lies beyond the
 * box and is dropped by `rows`.
 */
const TATAMI = rows(5, (row) => steps(4, 5 + (row % 2) * 2.3, 4.6))
/**
 * Takes the size first and gives back a mark that `each` can set at every place.
 */
const plus = (reach: number) => (x: number, y: number) =>
  line(x - reach, y, x + reach, y) + line(x, y - reach, x, y + reach)
/**
 * `half` is the reach up and down. With 3.1 and 3.9 around (12, 8) the corners lie at 8.9 and 15.1
 * across, 4.1 and 11.9 down.
 */
const diamond =
  (reach: number, half = reach) =>
  (x: number, y: number) =>
    path(
      [
        [x - reach, y],
        [x, y - half],
        [x + reach, y],
        [x, y + half],
      ],
      true,
    )

/** Courses of bricks; the joints of every other course lie in the middle of its neighbours' bricks. */
const bricks = (joint: number, length: number) =>
  steps(4, top, 2.933)
    .map((y) => line(left, y, right, y))
    .join('') +
  steps(3, 0, 1)
    .flatMap((course) =>
      steps(4, joint + (course % 2) * (length / 2) - length, length)
        .filter((x) => x > left + 1 && x < right - 1)
        .map((x) => line(x, top + course * 2.933, x, top + (course + 1) * 2.933)),
    )
    .join('')

/**
 * Three and a half turns in 84 pieces of 15 degrees, short enough to look round; 85 points are
 * needed to close 84 pieces.
 */
const spiral = path(
  steps(85, 0, (7 * Math.PI) / 84).map((angle) => {
    // Grows evenly from 0 at the centre to 1 at the last point, which keeps the turns equally far
    // apart. At 1 the angle is 7π, so the line ends on the left at (3.7, 8), just inside the box.
    const share = angle / (7 * Math.PI)
    return [12 + 8.3 * share * Math.cos(angle), 8 + 4.3 * share * Math.sin(angle)]
  }),
)

/**
 * Each spoke starts 16% of the way out, so that the twelve don't run into a blot at the centre.
 * The one to the left edge begins at 12 − 8.4 × 0.16, about 10.66.
 */
const spokes = (
  [
    [left, top],
    [right, top],
    [left, bottom],
    [right, bottom],
    [12, top],
    [12, bottom],
    [left, 8],
    [right, 8],
    [7.8, top],
    [16.2, top],
    [7.8, bottom],
    [16.2, bottom],
  ] as const
)
  .map(([x, y]) => line(12 + (x - 12) * 0.16, 8 + (y - 8) * 0.16, x, y))
  .join('')

/** Six corners, flat on top. */
const hexagon = (x: number, y: number) =>
  path(
    steps(6, 0, Math.PI / 3).map((angle) => [x + 3.3 * Math.cos(angle), y + 3.3 * Math.sin(angle)]),
    true,
  )

/**
 * The arcs are relative, so each starts where the last one ended, 4.2 further on, and hangs 2.6
 * below `y`. Four from 3.6 end at 20.4, the full width of the box; a row of three starts 2.1
 * further in, half a scale.
 */
const scales = (count: number, x: number, y: number) => `M${x} ${y}${'a2.1 2.6 0 0 0 4.2 0'.repeat(count)}`

/**
 * Three columns of 5.6 and two rows of 4.4 fill the box of 16.8 by 8.8 exactly, so a change to
 * `INNER` needs new cell sizes here.
 */
const weave = steps(3, 0, 1)
  .flatMap((column) =>
    steps(2, 0, 1).map((row) => {
      const [x, y] = [left + column * 5.6, top + row * 4.4]
      // Cells with an odd sum get upright strokes, the others level ones, so neighbours that share
      // a side always differ.
      return (column + row) % 2
        ? steps(3, x + 1, 1.8)
            .map((at) => line(at, y + 0.5, at, y + 3.9))
            .join('')
        : steps(3, y + 0.7, 1.5)
            .map((at) => line(x + 0.5, at, x + 5.1, at))
            .join('')
    }),
  )
  .join('')

/**
 * `y` is the middle height and `x` the foot of the first stroke. With (7, 2.2, 8, 2.7, 3.6, 3) the
 * first runs from (2.2, 9.5) to (5.8, 6.5) and the last ends at 22. A width above the step makes
 * neighbours overlap.
 */
const slants = (count: number, x: number, y: number, step: number, width: number, height: number) =>
  steps(count, x, step)
    .map((at) => line(at, y + height / 2, at + width, y - height / 2))
    .join('')

/**
 * Where each row breaks, at uneven places so that no seam forms. `longShort` draws six rows and
 * reads one entry for each, so both counts must change together.
 */
const LONG_SHORT = [
  [6.4, 12.8, 17],
  [8.8, 11.8, 18.6],
  [5.6, 10.4, 15.4],
  [7.4, 13.8, 17.6],
  [9.6, 12.4, 16.4],
  [6, 11, 18],
]

/**
 * The record type asks for a picture for every region type, so a new type doesn't compile until it
 * has one here. In `brickwork` the joints of even courses fall at 9.2 and 14.8, those of odd ones
 * at 6.4, 12 and 17.6, half a brick of 5.6 along.
 */
export const FILL: Readonly<Record<RegionSewType, Glyph>> = {
  notSewn: [{ d: BLOCK, width: 1, opacity: 0.8, dash: '2 2' }],
  satin: inBlock({ d: zig(left, right, top, bottom, 12), width: 0.9 }),
  fill: inBlock({ d: TATAMI, width: 1 }),
  programmableFill: inBlock(
    { d: rows(5), opacity: 0.5, width: 0.8 },
    {
      d: `${diamond(3.1, 3.9)(12, 8)}M${left} 4.1L6.7 8 ${left} 11.9M${right} 4.1L17.3 8 ${right} 11.9`,
      width: 1.6,
    },
  ),
  piping: inBlock(
    path([
      [left, top],
      [right, top],
      [right, bottom],
      [left, bottom],
      [left, 6.2],
      [17.8, 6.2],
      [17.8, 9.8],
      [6.2, 9.8],
      [6.2, 8.2],
      [15.2, 8.2],
    ]),
  ),
  motifFill: inBlock(
    each(
      [
        [6, 5.7],
        [12, 5.7],
        [18, 5.7],
        [9, 10.3],
        [15, 10.3],
      ],
      plus(1.6),
    ),
  ),
  crossStitch: inBlock(
    steps(4, 5.7, 4.2)
      .flatMap((x) =>
        [5.8, 10.2].map(
          (y) => line(x - 1.4, y - 1.4, x + 1.4, y + 1.4) + line(x - 1.4, y + 1.4, x + 1.4, y - 1.4),
        ),
      )
      .join(''),
  ),
  concentricCircle: inBlock(ellipse(12, 8, 8.4, 4.5) + ellipse(12, 8, 5.3, 2.9) + ellipse(12, 8, 2.2, 1.2)),
  radial: inBlock({ d: spokes, width: 1 }),
  spiral: inBlock({ d: spiral, width: 1.1 }),
  stippling: inBlock(
    'M4 5.4C5 3.4 8 3.4 7.9 5.5 7.8 7.3 4.2 7 4.3 9.6 4.4 12.6 8.4 12.8 8.9 10.2 9.3 8.2 9 3.9 11.8 3.9 14.4 3.9 13.6 6.9 12.4 8.2 11.2 9.6 11.8 12.2 13.9 12 16.4 11.8 14.6 8.6 16 7 17.2 5.6 16.2 4 18 3.9 20.6 3.8 20.7 6.8 19 8 17.4 9.2 17.6 12.2 20.2 11.8',
  ),
  netFill: inBlock({ d: lattice(4.4, 1.2), width: 1 }),
  zigzagNet: inBlock(
    zig(left, right, 5.8, top, 6) +
      zig(left, right, 10.2, bottom, 6) +
      steps(4, left, 5.6)
        .map((x) => line(x, 5.8, x, 10.2))
        .join(''),
  ),
  gradientFill: inBlock({
    d: steps(7, 0, 1)
      .map((row) => 3.9 + 8.3 * (row / 6) ** 1.5)
      .map((y) => line(left, y, right, y))
      .join(''),
    width: 0.9,
  }),
  waveFill: inBlock(
    steps(4, 4.7, 2.2)
      .map((y) => sine(y, 0.9, 8.4))
      .join(''),
  ),
  herringbone: inBlock(
    steps(4, 4.5, 2.33)
      .map((y) => zig(left, right, y + 0.8, y - 0.8, 6))
      .join(''),
  ),
  corduroy: inBlock({
    d: steps(3, 4.6, 3.4)
      .map((y) => line(left, y - 0.6, right, y - 0.6) + line(left, y + 0.6, right, y + 0.6))
      .join(''),
    width: 0.95,
  }),
  longShort: inBlock({ d: rows(6, (row) => LONG_SHORT[row], 1.1), width: 0.85 }),
  basketWeave: inBlock({ d: weave, width: 1 }),
  chainFill: inBlock(
    each(
      [
        [6.4, 5.8],
        [12, 5.8],
        [17.6, 5.8],
        [9.2, 10.2],
        [14.8, 10.2],
      ],
      (x, y) => ellipse(x, y, 2.8, 1.6),
    ),
  ),
  stemFill: inBlock(slants(6, 3.9, 5.9, 2.5, 3.7, 2.6) + slants(6, 3.9, 10.1, 2.5, 3.7, 2.6)),
  eStitchFill: inBlock(
    [7.3, 12]
      .map(
        (y) =>
          line(left, y, right, y) +
          steps(5, 5.2, 3.4)
            .map((x) => line(x, y, x, y - 2.9))
            .join(''),
      )
      .join(''),
  ),
  honeycomb: inBlock(hexagon(7.05, 6.55) + hexagon(12, 9.4) + hexagon(16.95, 6.55)),
  fishScale: inBlock(scales(4, 3.6, 3.8) + scales(3, 5.7, 6.5) + scales(4, 3.6, 9.2)),
  pebble: inBlock(
    ellipse(6.3, 6.5, 2.7) +
      ellipse(11.2, 5.6, 2.2) +
      ellipse(10.3, 10.2, 2.2) +
      ellipse(15.8, 8.6, 3.3) +
      ellipse(19.2, 4.9, 1.4),
  ),
  brickwork: inBlock(bricks(9.2, 5.6)),
}

const MIDDLE = 'M2 8h20'
/**
 * The path moves back onto the middle line before each stroke; the strokes go up and down in turn,
 * 3.6 long.
 */
const SIDE_STROKES = `${MIDDLE}M4.5 8V4.4M9.5 8v3.6M14.5 8V4.4M19.5 8v3.6`

/**
 * These pictures also serve borders of a line type, and two of them serve the tackdowns. In
 * `steil` the lower points all lie at 13, while the remainder by 5 makes the upper ones uneven:
 * 3.7, 3.35, 3, 4.4 and 4.05, then over again.
 */
export const LINE: Readonly<Record<LineSewType, Glyph>> = {
  running: [{ d: MIDDLE, dash: '3.5 1.5', flat: true }],
  triple: [{ d: MIDDLE, dash: '3.5 1.5', flat: true, width: 2.3 }],
  zigzag: [zig(2, 22, 10.6, 5.4, 8)],
  motifLine: [MIDDLE + diamond(3, 3.4)(7.2, 8) + diamond(3, 3.4)(16.8, 8)],
  stem: [slants(7, 2.2, 8, 2.7, 3.6, 3)],
  candlewicking: [
    { d: MIDDLE, width: 0.9, opacity: 0.5 },
    {
      d: each(
        [4.5, 9.5, 14.5, 19.5].map((x) => [x, 8]),
        (x, y) => ellipse(x, y, 1.7),
      ),
      filled: true,
    },
  ],
  evStitch: [SIDE_STROKES],
  chain: [ellipse(6, 8, 4, 2.5) + ellipse(12, 8, 4, 2.5) + ellipse(18, 8, 4, 2.5)],
  steil: [
    {
      d: path(steps(23, 2, 20 / 22).map((x, i) => [x, i % 2 ? 3 + ((i * 7) % 5) * 0.35 : 13])),
      width: 0.8,
    },
  ],
  cutting: [
    `${ellipse(3.4, 5.6, 1.5)}${ellipse(3.4, 10.4, 1.5)}M4.7 6.5 10.4 10M4.7 9.5 10.4 6`,
    { d: 'M12 8h10', dash: '1.4 1.2', flat: true },
  ],
}

/**
 * The foot stands at (x, 11.6) and the tip at (x + 5, 4.4). With feet 3 apart, as in `ropelock`,
 * each leaf leans over the next.
 */
const leaf = (x: number) =>
  `M${x} 11.6C${x - 0.3} 8.4 ${x + 2} 4.8 ${x + 5} 4.4 ${x + 5.2} 7.8 ${x + 2.8} 11.4 ${x} 11.6Z`
const BASE = 'M2 11.6h20'
/**
 * Sixteen legs of 1.25 each; an even count ends the band at the height where it began.
 */
const SATIN_BAND: Glyph = [{ d: zig(2, 22, 4.4, 11.6, 16), width: 0.9 }]

/**
 * Line types are left out because `GLYPHS` lays this record over `LINE`; an id in both would take
 * its picture from here.
 */
type OwnBorder = Exclude<BorderSewType, LineSewType> | 'notSewn'

/**
 * In `braid` two waves half a turn apart cross every 5 units on the middle line, and 41 points
 * half a unit apart reach from 2 to 22, two whole waves. In `scallop` four arches of 5 cover the
 * same length.
 */
export const BORDER: Readonly<Record<OwnBorder, Glyph>> = {
  notSewn: [{ d: `${ellipse(12, 8, 4.8)}M8.6 11.4l6.8-6.8`, opacity: 0.8 }],
  satin: SATIN_BAND,
  ropelock: [
    {
      d: steps(6, 1.9, 3)
        .map((x) => leaf(Math.round(x * 10) / 10))
        .join(''),
      width: 1,
    },
  ],
  simOverlock: [zig(2, 22, 9.4, 4.4, 11), 'M2 12h20'],
  blanket: [
    BASE +
      steps(7, 3, 3)
        .map((x) => line(x, 11.6, x, 4.4))
        .join(''),
  ],
  chevron: ['M2 11.6h2.4L6.2 4.4h3L11 11.6h2L14.8 4.4h3L19.6 11.6H22'],
  pearl: [
    `${BASE}${each(
      [4.6, 9.5, 14.5, 19.4].map((x) => [x, 8]),
      (x, y) => ellipse(x, y, 2, 3.6),
    )}`,
  ],
  ladder: [
    `M2 4.4h20${BASE}${steps(5, 4, 4)
      .map((x) => line(x, 4.4, x, 11.6))
      .join('')}`,
  ],
  scallop: [`${BASE}M2 11.6${'v-3.6a2.5 3.6 0 0 1 5 0v3.6'.repeat(4)}`],
  braid: [
    [0, Math.PI]
      .map((phase) =>
        path(steps(41, 2, 0.5).map((x) => [x, 8 + 3.6 * Math.sin(((x - 2) / 10) * 2 * Math.PI + phase)])),
      )
      .join(''),
    { d: MIDDLE, width: 0.9 },
  ],
}

/** A check that lacks two opposite corners. */
const check = (x: number, y: number) => `M${x + 1.1} ${y}h2.5v2.5l-1.1 1.1H${x}V${y + 1.1}Z`

/**
 * `standard` has the same drawing as the region type `fill`. In `houndstooth` the checks stand 5.8
 * apart and the second row starts 2.9 further in, half that distance.
 */
export const FILL_PATTERN: Readonly<Record<(typeof PATTERNS.fillPatterns)[number], Glyph>> = {
  standard: inBlock({ d: TATAMI, width: 1 }),
  brick: inBlock(bricks(7.8, 6.4)),
  diamond: inBlock({ d: lattice(4, 0.4), width: 1 }),
  houndstooth: inBlock(
    each(
      [
        [4.4, 4],
        [10.2, 4],
        [16, 4],
        [7.3, 8.5],
        [13.1, 8.5],
      ],
      check,
    ),
  ),
}

/**
 * Centres lie 7 apart, so marks that reach 2.6 to each side leave 1.8 between them. `as const`
 * keeps each place a pair, which `each` requires.
 */
const THREE = [5, 12, 19].map((x) => [x, 8] as const)

/**
 * The star is set 0.3 lower because its top point reaches 3.4 up but its feet only about 2.75
 * down; moved, it spans about 4.9 to 11.05, around the middle at 8. The id `diamond` is also a
 * fill pattern with another picture, so a lookup needs the family too.
 */
export const MOTIF: Readonly<Record<(typeof PATTERNS.motifPatterns)[number], Glyph>> = {
  cross: [each(THREE, plus(2.6))],
  diamond: [each(THREE, diamond(2.6, 3.4))],
  star: [{ d: each(THREE, (x, y) => star(x, y + 0.3, 3.4, 1.4)), width: 1 }],
  arrow: [each(THREE, (x, y) => `M${x - 2.6} ${y}h5.2M${x + 0.2} ${y - 2.4}l2.4 2.4-2.4 2.4`)],
}

export const UNDER_SEW: Readonly<Record<UnderlayPattern, Glyph>> = {
  edges: inBlock({
    d: 'M5 4h14a1 1 0 0 1 1 1v6a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1V5a1 1 0 0 1 1-1Z',
    dash: '2.2 1.4',
    flat: true,
  }),
  grid: inBlock(
    [6.2, 9.8].map((y) => line(left, y, right, y)).join('') +
      [7.4, 12, 16.6].map((x) => line(x, top, x, bottom)).join(''),
  ),
  zigzag: inBlock(zig(left, right, bottom, top, 6)),
  center: inBlock({ d: `M${left} 8H${right}`, dash: '2.2 1.4', flat: true }),
}

/**
 * These are the line pictures themselves, so a change to those shows here as well.
 */
export const TACKDOWN: Readonly<Record<TackdownType, Glyph>> = {
  zigzag: LINE.zigzag,
  running: LINE.running,
}

/**
 * Borrows the satin border's band and the line picture `evStitch`, whose id differs from the one
 * used here.
 */
export const COVER: Readonly<Record<CoverType, Glyph>> = {
  satin: SATIN_BAND,
  eStitch: LINE.evStitch,
}
