// Pictures that cannot be put into a PDF.

export const pdf = {
  notJpeg: 'Not a JPEG (missing SOI marker)',
  sofNotFound: 'JPEG SOF marker not found',
}
