import { readWholeFile } from '../../node/read-file'
import { MOST_PICTURE_PIXELS, otherPictureKind, writtenPictureSize } from '../../shared/pictures/written-size'
import { compute } from '../compute'
import { pictureDataUrl } from '../design-file/embedded-picture'
import { mainT } from '../localisation'

/** On the largest hoop still 15 pixels to the millimetre. */
const LONGEST_SIDE_PX = 6000

/** Pictures of other kinds are handed on as PNG: whoever shows them goes by their bytes. */
const NAMED_KINDS = /\.(jpe?g|bmp)$/i

interface Picture {
  /** What the file held. */
  bytes: Uint8Array
  dataUrl: string
  /** As it is shown: cameras may store it lying on its side. */
  width: number
  height: number
}

/** Reads a picture for a design, a very large one made smaller. What can't be shown is an error in the user's words. */
export async function readPicture(filePath: string): Promise<Picture> {
  const bytes = await readWholeFile(filePath)
  const { width, height } = writtenPictureSize(bytes)
  if (width * height > MOST_PICTURE_PIXELS) {
    throw new Error(mainT('problems.pictureTooLarge', { width, height, most: MOST_PICTURE_PIXELS / 1e6 }))
  }
  const picture = width && height ? await compute('decodePicture', bytes, LONGEST_SIDE_PX) : null
  if (!picture) throw new Error(mainT(whyUnreadable(filePath, bytes)))
  const { remade } = picture
  const dataUrl = remade
    ? pictureDataUrl(`remade.${remade.type}`, remade.bytes)
    : pictureDataUrl(NAMED_KINDS.test(filePath) ? filePath : 'picture.png', bytes)
  return { bytes, dataUrl, width: picture.width, height: picture.height }
}

function whyUnreadable(filePath: string, bytes: Uint8Array): string {
  const kind = otherPictureKind(bytes)
  if (!kind) return 'problems.pictureDamaged'
  if (kind !== 'svg') return 'files.otherFiles.otherArtwork'
  return /\.svg$/i.test(filePath) ? 'files.otherFiles.svg' : 'files.namedAsPicture'
}
