// The settings of a split over several hoopings, and how far they may go. The window reads them without the records'
// schemas.
export interface MultiHoopSettings {
  readonly minOverlapMm: number
  readonly marginMm: number
  readonly pieceOverlapMm: number
  readonly marks: boolean
  readonly markSizeMm: number
  readonly basting: boolean
  readonly routeJoins: boolean
}

export const MULTI_HOOP_DEFAULTS: MultiHoopSettings = Object.freeze({
  minOverlapMm: 15,
  marginMm: 3,
  pieceOverlapMm: 1,
  marks: true,
  markSizeMm: 8,
  basting: true,
  routeJoins: true,
})

export const MULTI_HOOP_LIMITS = Object.freeze({
  minOverlapMm: Object.freeze({ min: 5, max: 60 }),
  marginMm: Object.freeze({ min: 0, max: 10 }),
  pieceOverlapMm: Object.freeze({ min: 0, max: 3 }),
  markSizeMm: Object.freeze({ min: 4, max: 15 }),
  /** Rows or columns of a grid. */
  cells: Object.freeze({ min: 1, max: 10 }),
  /** How far a position may lie from where the size of its frame puts it. */
  correctionMm: Object.freeze({ min: -200, max: 200 }),
})
