/**
 * Spanish messages for JPEG data that lacks its SOI or SOF marker.
 */
export const pdf = {
  notJpeg: 'No es un JPEG (falta el marcador SOI)',
  sofNotFound: 'No se ha encontrado el marcador SOF de JPEG',
}
