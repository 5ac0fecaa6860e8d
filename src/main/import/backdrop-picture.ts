import { DEFAULT_GUIDE_OPACITY, traceBackdropPlacement } from '../../shared/document/guide-image'
import { designFrame, frameCentre } from '../../shared/multi-hoop/design-frame'
import { pickFile } from '../dialogs/pick-file'
import { tellFailure } from '../dialogs/tell-failure'
import { toldOpening } from '../dialogs/told-opening'
import { mainT } from '../localisation'
import { log } from '../log'
import { readPicture } from '../pictures/read-picture'
import { designTabs } from '../tabs/open-designs'

/** Lays a picture under the design in front, to trace it by hand. */
export async function doImportTraceArtwork(givenPath?: string): Promise<void> {
  const tab = designTabs.active
  const filePath = givenPath ?? (await pickFile('image', mainT('files.titleImportImageDirect')))
  if (!filePath) return
  try {
    const picture = await toldOpening(filePath, () => readPicture(filePath))
    if (designTabs.get(tab.id) !== tab) throw new Error(mainT('errors.designClosed'))
    const design = tab.bus.getState()
    const placement = traceBackdropPlacement(picture, designFrame(design), frameCentre(design))
    tab.beginWith(filePath)
    const undoGroup = `trace-artwork:${Date.now()}`
    const steps = [
      { type: 'SetSourceImage', payload: { imageData: picture.dataUrl } },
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
    log.info(`[import] Trace artwork placed: ${filePath} (${picture.width}x${picture.height} px)`)
  } catch (error) {
    const { message } = error as Error
    log.error(`[import] Failed to read trace artwork (${filePath}): ${message}`)
    await tellFailure(error, 'dialogs.importFailedTitle', 'dialogs.readImageFailedMessage', filePath)
  }
}
