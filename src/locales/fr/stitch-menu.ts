/**
 * Holds the one French label for a stitch choice whose values are mixed.
 */
export const stitchMenu = {
  mixed: 'Divers…',
}
