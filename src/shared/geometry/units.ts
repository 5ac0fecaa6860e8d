/** Every design, stitch and outline is measured in document units: tenths of a millimetre, one step of a machine. */
export const UNITS_PER_MM = 10

/** Millimetres to the tenth. */
export const trimMm = (mm: number): number => Math.round(mm * 10) / 10
