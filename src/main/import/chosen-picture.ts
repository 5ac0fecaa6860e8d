import type { PhotoStart } from '../../bridge/photo-stitch'
import type { ChosenPicture } from '../../bridge/pictures'
import { pushToWindow } from '../bridge'
import { pickFile } from '../dialogs/pick-file'
import { tellFailure } from '../dialogs/tell-failure'
import { mainT } from '../localisation'
import { log } from '../log'
import { readPicture } from '../pictures/read-picture'
import { expectDesign } from '../stitches/expect-design'
import { designTabs } from '../tabs/open-designs'

/** Hands a picture to the window, where the user chooses what becomes of its colours. */
export async function doImportImage(givenPath?: string): Promise<void> {
  expectDesign()
  const imagePath = givenPath ?? (await pickFile('image', mainT('files.titleDigitizeImage')))
  if (!imagePath) return
  try {
    const picture = await chosenPicture(imagePath)
    designTabs.active.beginWith(imagePath)
    pushToWindow('onImportImageSelected', picture)
    log.info(`[import] Image loaded: ${imagePath}`)
  } catch (error) {
    log.error(`[import] Failed to read image (${imagePath}): ${(error as Error).message}`)
    await tellFailure(error, 'dialogs.importFailedTitle', 'dialogs.readImageFailedMessage')
  }
}

/** Hands a photo to the window, to be sewn in rows of thread. */
export async function doPhotoStitch(start: PhotoStart, givenPath?: string): Promise<void> {
  const imagePath = givenPath ?? (await pickFile('image', mainT('files.titlePhotoStitch')))
  if (!imagePath) return
  try {
    const photo = await chosenPicture(imagePath)
    designTabs.active.beginWith(imagePath)
    pushToWindow('onShowPhotoStitch', photo, start)
    log.info(`[photo-stitch] Photo picked (${start}): ${imagePath}`)
  } catch (error) {
    log.error(`[photo-stitch] Failed to read the photo (${imagePath}): ${(error as Error).message}`)
    await tellFailure(error, 'dialogs.photoStitchTitle', 'dialogs.readImageFailedMessage')
  }
}

async function chosenPicture(imagePath: string): Promise<ChosenPicture> {
  const { dataUrl, width, height } = await readPicture(imagePath)
  return { imagePath, imageData: dataUrl, width, height }
}
