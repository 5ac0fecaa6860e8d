/**
 * German messages for JPEG data lacking its SOI or SOF marker.
 */
export const pdf = {
  notJpeg: 'Kein JPEG (SOI-Marker fehlt)',
  sofNotFound: 'JPEG-SOF-Marker nicht gefunden',
}
