import path from 'node:path'
import type { PictureUse } from '../../bridge/import'
import type { PhotoStart } from '../../bridge/photo-stitch'
import type { ChosenPicture } from '../../bridge/pictures'
import { pushToWindow } from '../bridge'
import { pickFile } from '../dialogs/pick-file'
import { tellFailure } from '../dialogs/tell-failure'
import { mainT } from '../localisation'
import { log } from '../log'
import { stagePicture } from '../pictures/pictures-at-work'
import { readPicture } from '../pictures/read-picture'
import { designTabs } from '../tabs/open-designs'
import { areTabsHeld } from '../tabs/tab-holds'

/** Has the window open the screen where the user chooses what becomes of a picture's colours. */
export async function doImportImage(givenPath?: string): Promise<void> {
  const imagePath = givenPath ?? (await pickFile('image', mainT('files.titleDigitizeImage')))
  if (imagePath) pushToWindow('onImportImageSelected', imagePath)
}

/** Has the window open the screen where a photo is sewn in rows of thread. */
export async function doPhotoStitch(start: PhotoStart, givenPath?: string): Promise<void> {
  const imagePath = givenPath ?? (await pickFile('image', mainT('files.titlePhotoStitch')))
  if (imagePath) pushToWindow('onShowPhotoStitch', imagePath, start)
}

const FAILED = { digitize: 'dialogs.importFailedTitle', photoStitch: 'dialogs.photoStitchTitle' } as const

/** What the last screen has asked for. */
let awaited: object | null = null

/** Who closes the screen meanwhile hears no more of it, not even once another picture has a screen. */
export async function readChosenPicture(imagePath: string, use: PictureUse): Promise<ChosenPicture | null> {
  const tab = designTabs.active
  const request = {}
  awaited = request
  const isAwaited = () => awaited === request && areTabsHeld()
  try {
    const { bytes, dataUrl, width, height } = await readPicture(imagePath)
    if (!isAwaited()) return null
    const copyPath = await stagePicture(bytes, path.extname(imagePath)).catch((error) => {
      log.warn(`[import] No copy of the picture, its file is read instead: ${(error as Error).message}`)
      return imagePath
    })
    if (isAwaited()) tab.beginWith(imagePath)
    log.info(`[import] Picture read (${use}): ${imagePath}`)
    return { imagePath, copyPath, imageData: dataUrl, width, height }
  } catch (error) {
    log.error(`[import] Failed to read the picture (${use}, ${imagePath}): ${(error as Error).message}`)
    if (isAwaited()) await tellFailure(error, FAILED[use], 'dialogs.readImageFailedMessage', imagePath)
    return null
  }
}
