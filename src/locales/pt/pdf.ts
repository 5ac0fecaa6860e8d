/**
 * Holds the Portuguese errors for image data that lacks a JPEG marker: SOI, which opens the
 * stream, or SOF, the frame header that carries the image's dimensions.
 */
export const pdf = {
  notJpeg: 'Não é um JPEG (falta o marcador SOI)',
  sofNotFound: 'Marcador SOF do JPEG não encontrado',
}
