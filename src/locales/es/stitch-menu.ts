/**
 * Holds the single Spanish label «Mixto…», written in the masculine singular.
 */
export const stitchMenu = {
  mixed: 'Mixto…',
}
