import { pushToWindow } from '../bridge'
import { tellFailure } from '../dialogs/tell-failure'
import { pickFile } from '../files/pick-file'
import { mainT } from '../localisation'
import { log } from '../log/log'
import { readPicture } from '../pictures/read-picture'

/** Hands a picture to the window, where the user chooses what becomes of its colours. */
export async function doImportImage(givenPath?: string): Promise<void> {
  const imagePath = givenPath ?? (await pickFile('image', mainT('files.titleDigitizeImage')))
  if (!imagePath) return
  try {
    const { dataUrl, width, height } = await readPicture(imagePath)
    pushToWindow('onImportImageSelected', { imagePath, imageData: dataUrl, width, height })
    log.info(`[import] Image loaded: ${imagePath}`)
  } catch (error) {
    log.error(`[import] Failed to read image (${imagePath}): ${(error as Error).message}`)
    await tellFailure(error, 'dialogs.importFailedTitle', 'dialogs.readImageFailedMessage')
  }
}
