import { sectionTexts } from '../localisation'

export const pdf = {
  notJpeg: 'Not a JPEG (missing SOI marker)',
  sofNotFound: 'JPEG SOF marker not found',
}

const text = sectionTexts('pdf', pdf)

export interface JpegInfo {
  /** In pixels. */
  readonly width: number
  readonly height: number
  /** 1 for greys, 3 for colours, 4 for inks. */
  readonly components: number
}

const START_OF_IMAGE = 0xd8
/** Markers between C0 and CF that begin no frame. */
const NO_FRAME = [0xc4, 0xc8, 0xcc]
const hasNoLength = (marker: number) => marker === 0x01 || (marker >= 0xd0 && marker <= START_OF_IMAGE)

/** Reads the head of a JPEG file. */
export function parseJpeg(bytes: Uint8Array): JpegInfo {
  const word = (at: number) => (bytes[at] << 8) | bytes[at + 1]
  if (bytes.length < 4 || word(0) !== 0xff00 + START_OF_IMAGE) {
    throw new Error(text('notJpeg'))
  }
  let at = 2
  while (at + 9 < bytes.length) {
    const marker = bytes[at + 1]
    if (bytes[at] !== 0xff) at++
    else if (marker >= 0xc0 && marker <= 0xcf && !NO_FRAME.includes(marker)) {
      return { height: word(at + 5), width: word(at + 7), components: bytes[at + 9] }
    } else at += hasNoLength(marker) ? 2 : 2 + word(at + 2)
  }
  throw new Error(text('sofNotFound'))
}
