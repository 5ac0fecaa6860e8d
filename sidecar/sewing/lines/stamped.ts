// Lines of small drawings that repeat: side strokes, the strands of a stem, links of a chain.
import { COMMERCIAL_DENSITY } from '../../../src/shared/document/settings/densities'
import type { Line } from '../body'
import { type StampPoint, sewPattern } from './repeats'

/** How much larger than usual a line sews its figures: a lighter one has larger ones. */
export const lineFigureScale = ({ settings }: Line): number =>
  Math.min(2.5, Math.max(0.65, COMMERCIAL_DENSITY.RUNNING / settings.density))

/** Strokes are never nearer together than this, in document units. */
const NEAREST_STROKES = 8

const SIDE_STROKE = 12

/** A run with strokes to its sides, left and right in turn. */
export const sewSideStrokes = (line: Line): void =>
  sewPattern(line, {
    reach: SIDE_STROKE,
    drawings: [
      {
        length: Math.max(NEAREST_STROKES, line.settings.pitch),
        needles: ({ index }) => [
          [0, 0],
          [0.5, 0],
          [0.5, index % 2 ? SIDE_STROKE : -SIDE_STROKE],
          [0.5, 0],
          [1, 0],
        ],
      },
    ],
  })

/** The strokes of a stem begin and end this far beside the line. */
const STEM_REACH = 3.5
const STEM_TURN = 0.45

/** Strokes that lean and overlap, like the strands of a cord. The way to each begins under itself. */
export const sewStem = (line: Line): void =>
  sewPattern(line, {
    reach: STEM_REACH,
    drawings: [
      {
        length: Math.max(NEAREST_STROKES, line.settings.pitch),
        turn: STEM_TURN,
        needles: ({ first, last }) => [
          ...(first
            ? [[0, 0] as const]
            : ([
                [0.5, 0],
                [-0.25, STEM_REACH],
              ] as const)),
          last ? [1, 0] : [1.25, -STEM_REACH],
        ],
      },
    ],
  })

const LINK_APART = 24
const LINK_REACH = 9

/** Links that begin inside the one before. One side of each is sewn twice, left and right in turn, to get on. */
export function sewChain(line: Line): void {
  const scale = lineFigureScale(line)
  const reach = LINK_REACH * scale
  sewPattern(line, {
    reach,
    drawings: [
      {
        length: LINK_APART * scale,
        needles({ index, last, small }) {
          const half = (side: number): StampPoint[] =>
            small || scale < 0.9
              ? [[0.6, side]]
              : [
                  [0.3, side * 0.75],
                  [0.8, side],
                ]
          const side = index % 2 ? reach : -reach
          const tip = [last ? 1 : 1.25, 0] as const
          return [[0, 0], ...half(side), tip, ...half(-side).reverse(), [0, 0], ...half(side), tip]
        },
      },
    ],
  })
}
