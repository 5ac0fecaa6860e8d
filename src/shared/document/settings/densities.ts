// How close stitches lie. A density counts stitches, rows or crossings per millimetre, by what is sewn.

/** The default densities of the whole system. */
export const COMMERCIAL_DENSITY = {
  /** Rows per millimetre of a region fill. */
  FILL: 4.5,
  /** Of a satin column zigzag cycles per millimetre; of an area sewn satin see `SATIN_AREA_CROSSINGS`. */
  SATIN: 3,
  /** Zigzag cycles (two crossings each) per millimetre of a lettering column. */
  SATIN_LETTERING: 2.1,
  /** Stitches per millimetre of a running line: 2.2 mm stitches. */
  RUNNING: 0.45,
  /** Stitches per millimetre of a triple line: 2.5 mm stitches. */
  TRIPLE: 0.4,
  /** The unit of bands: see `BAND_CROSSINGS`. */
  SATIN_BORDER: 1.6,
} as const

export const SPIRAL_DEFAULT_DENSITY = 2.5

/** Bands (borders, steil, the cover of an appliqué) lay so many crossings per millimetre for each unit of density. */
export const BAND_CROSSINGS = 3

/**
 * An area sewn satin lays so many crossings per millimetre for each unit of density. With a single one it would be an open
 * zigzag: its stitches turn in one needle point at each edge.
 */
export const SATIN_AREA_CROSSINGS = 1.5

/**
 * How far apart stitches lie. With several crossings for each unit of density they lie in a zigzag, and on an edge only every
 * other one ends.
 */
export const stitchesApartMm = (density: number, crossings: number): number =>
  (crossings === 1 ? 1 : 2) / (density * crossings)

/** Rows further apart than this don't hide what lies beneath. */
export const CLOSED_ROWS_MM = 0.42

export const DENSITY_MIN = 0.2
export const DENSITY_MAX = 20
/** Lines with shorter stitches than about half a millimetre would cut the cloth. */
export const LINE_DENSITY_MAX = 1.9
