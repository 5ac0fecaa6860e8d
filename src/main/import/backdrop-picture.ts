import { readFile } from 'node:fs/promises'
import { imageSize } from 'image-size'
import { DEFAULT_GUIDE_OPACITY, traceBackdropPlacement } from '../../shared/document/guide-image'
import { tellFailure } from '../dialogs/tell-failure'
import { pictureDataUrl } from '../files/embedded-picture'
import { pickFile } from '../files/pick-file'
import { mainT } from '../localisation'
import { log } from '../log/log'
import { designTabs } from '../tabs/open-designs'

/** Lays a picture under the design in front, to trace it by hand. */
export async function doImportTraceArtwork(givenPath?: string): Promise<void> {
  const tab = designTabs.active
  const filePath = givenPath ?? (await pickFile('image', mainT('files.titleImportImageDirect')))
  if (!filePath) return
  try {
    const bytes = await readFile(filePath)
    const size = shownSize(bytes)
    if (designTabs.get(tab.id) !== tab) throw new Error(mainT('errors.designClosed'))
    const placement = traceBackdropPlacement(size, tab.bus.getState().hoopSize)
    const undoGroup = `trace-artwork:${Date.now()}`
    const steps = [
      { type: 'SetSourceImage', payload: { imageData: pictureDataUrl(filePath, bytes) } },
      {
        type: 'SetGuideImage',
        payload: {
          guideImage: { ...placement, opacity: DEFAULT_GUIDE_OPACITY, visible: true, locked: false },
        },
      },
    ] as const
    for (const step of steps) {
      const result = tab.bus.dispatch({ ...step, undoGroup })
      if (!result.ok) throw new Error(result.error)
    }
    log.info(`[import] Trace artwork placed: ${filePath} (${size.width}x${size.height} px)`)
  } catch (error) {
    const { message } = error as Error
    log.error(`[import] Failed to read trace artwork (${filePath}): ${message}`)
    await tellFailure(error, 'dialogs.importFailedTitle', 'dialogs.readImageFailedMessage')
  }
}

/** Cameras may store a picture lying on its side, with a note of how it is to be shown. */
const FIRST_TURNED = 5

function shownSize(picture: Uint8Array): { width: number; height: number } {
  try {
    const { width, height, orientation = 1 } = imageSize(picture)
    if (width && height) {
      return orientation >= FIRST_TURNED ? { width: height, height: width } : { width, height }
    }
  } catch {
    // Its words are for programmers.
  }
  throw new Error(mainT('files.notAPicture'))
}
