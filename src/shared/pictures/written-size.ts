import { imageSize } from 'image-size'

/** The largest of usual cameras. Each pixel takes four bytes of memory while a picture is read. */
export const MOST_PICTURE_PIXELS = 120e6

/** The size of a picture as the head of its file tells, before anything is unpacked; 0 × 0 for a file that is no picture. */
export function writtenPictureSize(picture: Uint8Array): { width: number; height: number } {
  try {
    const { width, height } = imageSize(picture)
    return { width, height }
  } catch {
    return { width: 0, height: 0 }
  }
}
