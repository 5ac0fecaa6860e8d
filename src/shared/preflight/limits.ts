// What the design checks measure against: what machines can do, and what professional designs look like.

/** A shorter stitch lands in the hole of the one before it. */
export const COINCIDENT_MM = 0.1
/** So many short stitches in a row are a streak: the needle sews on the spot. */
export const SHORT_STREAK = 3

/** Measured on 178 families of professional designs. Shares are per cent of all needle points. */
export const CORPUS = {
  subHalfMmPct: { median: 0.78, p90: 4.11 },
  clusteredPct: { max: 0.85 },
  trimsPerColour: { median: 0.8, p75: 1.5, p90: 3 },
} as const

/** Needle points in a square millimetre of stitched cloth. */
export const PRODUCTION_DENSITY = { p75: 3.74, p95: 4.79 } as const
/** On less cloth, ties and edges make up much of the density: only what is beyond any sound patch counts. */
export const SMALL_PATCH = { areaMm2: 400, density: 8 } as const

/** A fill that covers the cloth is one layer of thread. Three are a board that no needle likes. */
export const MAX_THREAD_LAYERS = 2.75

/** A body or a border with more than so many times its usual density is too dense. */
export const OVER_DENSE_FACTOR = 1.25

export const MIN_CLUSTER_STITCHES = 10
export const LONG_SHORT_RUN = 10

/** Smaller regions, in square millimetres, are specks that hold no stitch. */
export const MIN_REGION_AREA_MM2 = 0.3

/** So many needle points in a circle 1 mm wide punch the cloth. */
export const CLUSTER_WARN_POINTS = 10
export const CLUSTER_RADIUS_MM = 0.5
/** Needle points nearer to an edge stand close by nature. */
export const CLUSTER_EDGE_BAND_MM = 0.5

/** The least densities that cover the cloth, each in the unit of its sew type. */
export const FILL_COVERAGE_FLOOR_DENSITY = 2.6
export const SATIN_REGION_COVERAGE_FLOOR_DENSITY = 2
export const COLUMN_CROSSINGS_PER_CYCLE = 2

/** Fills with more short rows than this share are too small for rows. */
export const SHORT_ROW_SHARE = 0.5

/** A longer satin stitch has nothing that holds its middle down. */
export const MAX_UNSUPPORTED_SATIN_MM = 12
/** A satin that is too narrow for a longer share of its length holds no thread. */
export const THIN_SATIN_SHARE = 0.5

/** In lower lettering the strokes of an E or an e run together; where small letters join, a whole name does. */
export const LEAST_LEGIBLE_MM = { apart: 6, joined: 8 }

/** Satin lettering is too dense above so many times what professionals use at its width. */
export const LETTERING_DENSE_FACTOR = 1.5
/** The satin density of 423 professional text designs by column width in millimetres, at the median. */
export const PRO_LETTERING_CYCLES_PER_MM: readonly (readonly [widthMm: number, cyclesPerMm: number])[] = [
  [1, 3.16],
  [1.5, 2.5],
  [3.5, 2.5],
  [4, 2],
  [4.5, 2],
  [5, 1.67],
]
