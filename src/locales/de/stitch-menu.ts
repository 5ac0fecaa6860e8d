/**
 * Holds the German label for a choice with mixed values.
 */
export const stitchMenu = {
  mixed: 'Gemischt…',
}
