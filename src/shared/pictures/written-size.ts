import { imageSize } from 'image-size'
import type { Size } from '../geometry/size'

/** The largest of usual cameras. Each pixel takes four bytes of memory while a picture is read. */
export const MOST_PICTURE_PIXELS = 120e6

/** What pictures from the web are, whatever their names end in. Others hide how large they are, or are drawings. */
const KINDS = new Set(['png', 'jpg', 'bmp', 'gif', 'webp', 'avif'])

/** What they are packed with can't stand for more. A damaged picture of a few bytes may claim millions of pixels. */
const MOST_PIXELS_A_BYTE: { readonly [kind: string]: number | undefined } = { gif: 4096, png: 8 * 1032 }

/** The size of a picture as the head of its file tells, before anything is unpacked; 0 × 0 for a file that is no picture. */
export function writtenPictureSize(picture: Uint8Array): Size {
  try {
    if (isOldBmp(picture)) return { width: numberAt(picture, 18), height: numberAt(picture, 20) }
    const { type, width, height } = imageSize(picture)
    if (!type || !KINDS.has(type)) return { width: 0, height: 0 }
    const frame = type === 'gif' ? firstFrameOfGif(picture) : { width: 0, height: 0 }
    const whole = { width: Math.max(width, frame.width), height: Math.max(height, frame.height) }
    const most = picture.length * (MOST_PIXELS_A_BYTE[type] ?? Infinity)
    return whole.width * whole.height > most ? { width: 0, height: 0 } : whole
  } catch {
    return { width: 0, height: 0 }
  }
}

/** What a picture is that has to be saved as another kind first. Phones hand on such ones as .jpg. */
export function otherPictureKind(file: Uint8Array): string | null {
  try {
    const { type } = imageSize(file)
    return type && !KINDS.has(type) ? type : null
  } catch {
    return null
  }
}

/** The first BMP files had a shorter head, with other places for their numbers. */
const isOldBmp = (picture: Uint8Array): boolean =>
  picture[0] === 0x42 && picture[1] === 0x4d && numberAt(picture, 14) === 12 && numberAt(picture, 16) === 0

const numberAt = (picture: Uint8Array, place: number): number =>
  new DataView(picture.buffer, picture.byteOffset, picture.byteLength).getUint16(place, true)

const EXTENSION = 0x21

/** It may be larger than the picture says that it is, and is unpacked whole. */
function firstFrameOfGif(gif: Uint8Array): Size {
  const view = new DataView(gif.buffer, gif.byteOffset, gif.byteLength)
  const flags = gif[10]
  let at = 13 + (flags & 0x80 ? 3 * 2 ** ((flags & 7) + 1) : 0)
  while (gif[at] === EXTENSION) {
    at += 2
    while (gif[at]) at += gif[at] + 1
    at++
  }
  const [left, top, width, height] = [1, 3, 5, 7].map((place) => view.getUint16(at + place, true))
  return { width: left + width, height: top + height }
}
