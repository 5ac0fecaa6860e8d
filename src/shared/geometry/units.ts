/** Every design, stitch and outline is measured in document units: tenths of a millimetre, one step of a machine. */
export const UNITS_PER_MM = 10

/** Millimetres to the tenth, without trailing zeros. */
export const trimMm = (mm: number): string => `${Math.round(mm * 10) / 10}`
