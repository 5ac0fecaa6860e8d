/** How many running stitches of this length there are in a millimetre. */
export const stitchLengthToDensity = (lengthMm: number): number => 1 / Math.max(0.05, lengthMm)
