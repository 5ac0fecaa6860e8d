// Where the photo on the screen comes from.
import type { ChosenPicture } from '../../bridge/pictures'
import type { PhotoStitchRecord } from '../../shared/document/placed-records'
import { appBridge } from '../bridge'
import { getDesign } from '../document/open-designs'
import { t } from '../localisation'
import { showNotice } from '../notices/notices'
import { plainMessage } from '../notices/plain-message'
import { openScreen } from '../open-screens'

/** Back into the screen for a photo that was placed. */
export function editPhotoStitch(groupId: string): void {
  // A design may have no list of photo stitches, and a group may have no record in it; in both
  // cases no screen opens.
  const photo = getDesign().photoStitches?.find((record) => record.groupId === groupId)
  if (photo) openScreen('photoStitch', { photo })
}

/** Null when it can't be shown: the user has been told why. */
export async function readPhoto(photo: string | PhotoStitchRecord): Promise<ChosenPicture | null> {
  if (typeof photo === 'string') return appBridge.readChosenPicture(photo, 'photoStitch')
  try {
    // Staging the image and measuring it don't depend on each other, so they run side by side; if
    // either fails, the catch below tells the user.
    const [copyPath, size] = await Promise.all([appBridge.photoStitchStage(photo.image), sizeOf(photo)])
    // The record gives no path of a source file here, so the staged copy serves as both paths.
    return { imagePath: copyPath, copyPath, imageData: photo.image, ...size }
  } catch (error) {
    console.error('[photo-stitch] Edit Photo Stitch failed:', error)
    showNotice({ tool: t('app.activeDesignPanel.photoStitch'), text: plainMessage(error), kind: 'error' })
    return null
  }
}

async function sizeOf({ image }: PhotoStitchRecord): Promise<{ width: number; height: number }> {
  const picture = new Image()
  picture.src = image
  // The browser's own decoding error is replaced by a translated one, since the caller shows its
  // message to the user.
  await picture.decode().catch(() => {
    throw new Error(t('problems.pictureDamaged'))
  })
  return { width: picture.naturalWidth, height: picture.naturalHeight }
}
