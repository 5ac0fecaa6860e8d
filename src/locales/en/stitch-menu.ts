/**
 * The stitch menu's one text, for values that are not alike.
 */
export const stitchMenu = {
  mixed: 'Mixed…',
}
