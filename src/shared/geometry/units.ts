/** Every design, stitch and outline is measured in document units: tenths of a millimetre, one step of a machine. */
export const UNITS_PER_MM = 10
