/**
 * Holds the French messages for JPEG data that lacks its SOI marker or in which no SOF marker can
 * be found; both are fixed sentences without values to fill in.
 */
export const pdf = {
  notJpeg: "Ce n'est pas un JPEG (le marqueur SOI est absent)",
  sofNotFound: 'Marqueur SOF JPEG introuvable',
}
