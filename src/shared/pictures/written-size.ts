import { imageSize } from 'image-size'

/** The largest of usual cameras. Each pixel takes four bytes of memory while a picture is read. */
export const MOST_PICTURE_PIXELS = 120e6

/** What pictures from the web are, whatever their names end in. Others hide how large they are, or are drawings. */
const KINDS = new Set<string | undefined>(['png', 'jpg', 'bmp', 'gif', 'webp', 'avif'])

/** No code of 12 bits stands for more. A damaged picture of a few bytes may claim millions of pixels. */
const MOST_GIF_PIXELS_A_BYTE = 4096

interface Size {
  width: number
  height: number
}

/** The size of a picture as the head of its file tells, before anything is unpacked; 0 × 0 for a file that is no picture. */
export function writtenPictureSize(picture: Uint8Array): Size {
  try {
    const { type, width, height } = imageSize(picture)
    if (!KINDS.has(type)) return { width: 0, height: 0 }
    if (type !== 'gif') return { width, height }
    const frame = firstFrameOfGif(picture)
    const whole = { width: Math.max(width, frame.width), height: Math.max(height, frame.height) }
    const isEmpty = whole.width * whole.height > picture.length * MOST_GIF_PIXELS_A_BYTE
    return isEmpty ? { width: 0, height: 0 } : whole
  } catch {
    return { width: 0, height: 0 }
  }
}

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
