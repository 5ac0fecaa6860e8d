import { readFile } from 'node:fs/promises'
import { imageSize } from 'image-size'
import { plan } from '../compute'
import { pictureDataUrl } from '../files/embedded-picture'
import { mainT } from '../localisation'

/** On the largest hoop still 15 pixels to the millimetre. */
const LONGEST_SIDE_PX = 6000
/** The largest of usual cameras. Each pixel takes four bytes of memory while the picture is read. */
const MOST_PIXELS = 120e6

export interface Picture {
  dataUrl: string
  /** As it is shown: cameras may store it lying on its side. */
  width: number
  height: number
}

/** Reads a picture for a design, a very large one made smaller. What can't be shown is an error in the user's words. */
export async function readPicture(filePath: string): Promise<Picture> {
  const bytes = await readFile(filePath)
  const { width, height } = writtenSize(bytes)
  if (width * height > MOST_PIXELS) {
    throw new Error(mainT('files.pictureTooLarge', { width, height, most: MOST_PIXELS / 1e6 }))
  }
  const picture = width && height ? await plan('decodePicture', bytes, LONGEST_SIDE_PX) : null
  if (!picture) throw new Error(mainT('files.notAPicture'))
  const { smaller } = picture
  const dataUrl = smaller
    ? pictureDataUrl(`smaller.${smaller.type}`, smaller.bytes)
    : pictureDataUrl(filePath, bytes)
  return { dataUrl, width: picture.width, height: picture.height }
}

/** As the head of the file tells, before anything is unpacked. */
function writtenSize(picture: Uint8Array): { width: number; height: number } {
  try {
    return imageSize(picture)
  } catch {
    return { width: 0, height: 0 }
  }
}
